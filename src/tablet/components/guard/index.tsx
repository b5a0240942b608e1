import { Component, type ReactNode } from 'react'
import { reportCrash } from '@/core/diagnostics/crashReports'

type GuardProps = {
  /** What stands where drawing has failed. `retry` draws anew. */ instead(retry: () => void): ReactNode
  children: ReactNode
}

/** Keeps a fault in one place: what lies around it lives on. */
export class Guard extends Component<GuardProps, { hasFailed: boolean }> {
  state = { hasFailed: false }
  static getDerivedStateFromError = () => ({ hasFailed: true })
  componentDidCatch = reportCrash
  retry = () => this.setState({ hasFailed: false })

  render() {
    return this.state.hasFailed ? this.props.instead(this.retry) : this.props.children
  }
}

import { memo, type ReactNode, useEffect, useState } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { zarvoAnalytic } from '@/core/analytics'
import type { FetchState } from '@/core/useFetch'
import { Animation } from '../animation'
import { Picture, type PictureProps, type PictureSource, type ResizeMode } from '../picture'
import { isPale, theme } from '../theme'
import { NavBar, type NavBarProps } from './NavBar'
import { Spin } from './Spin'
import { EmptyPage, type EmptyPageProps, NetworkErrorPage, type NetworkErrorPageProps } from './states'

export { NavBar } from './NavBar'
export { RetryLine } from './RetryLine'
export { Spin } from './Spin'
export { EmptyPage, NetworkErrorPage } from './states'
export { useAskAnew } from './useAskAnew'
export { useVisitInFront } from './useVisitInFront'

export type BasePageProps = {
  backgroundProps?: {
    color?: string
    image?: PictureSource
    style?: StyleProp<ImageStyle>
    resizeMode?: ResizeMode
    /** What of it stays where the window is too low for all. */
    contentPosition?: PictureProps['contentPosition']
  }
  /** Lies above the background and below everything else. */
  renderBackgroundImage?(): ReactNode
  /** Stands inside another screen, which has the bar. */
  isChildComponent?: boolean
  hideNavBar?: boolean
  navBarProps?: NavBarProps
  /** Says what shows meanwhile, afterwards, and when it fails. The properties below say otherwise for one of them. */
  load?: FetchState
  showNetError?: boolean
  netErrorProps?: NetworkErrorPageProps
  onRetryFetchData?(): void
  showEmpty?: boolean
  emptyPageProps?: EmptyPageProps
  showContent?: boolean
  /** The content stands in the page itself, without a container of its own. */
  onlyChild?: boolean
  contentContainerStyle?: StyleProp<ViewStyle>
  showSpin?: boolean
  spinType?: 'custom' | 'system'
  /** Under which name the school hears that the page was opened. It may come once the page knows what it shows. */
  firebaseScreen?: string
  isAdultStyle?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The frame of every screen: background, bar, one of four states, and a spinner above it. */
export const BasePage = memo((page: BasePageProps) => {
  const { backgroundProps = {}, navBarProps, load, isAdultStyle = false, firebaseScreen } = page
  const { showNetError = load?.netError, showSpin = load?.loading, showContent = load?.ready } = page

  const [name, setName] = useState(firebaseScreen)
  if (!name && firebaseScreen) setName(firebaseScreen)
  useEffect(() => {
    if (!name) return
    const report = setTimeout(() => zarvoAnalytic.sendAnalyticsEvent({ event: 'p_pages', props: { page: name } }))
    return () => clearTimeout(report)
  }, [name])

  const renderBody = () => {
    if (showNetError) {
      const navFixed = navBarProps?.fixed === false
      return (
        <NetworkErrorPage
          {...page.netErrorProps}
          onFetchData={page.onRetryFetchData ?? load?.onRetryFetch}
          navFixed={navFixed}
          isAdultStyle={isAdultStyle}
        />
      )
    }
    if (page.showEmpty) return <EmptyPage {...page.emptyPageProps} isAdultStyle={isAdultStyle} />
    if (!showContent) return <View />
    return page.onlyChild ? page.children : <View style={[styles.content, page.contentContainerStyle]}>{page.children}</View>
  }

  return (
    <View style={[styles.page, { backgroundColor: backgroundProps.color }, page.style]}>
      {!!backgroundProps.image && (
        <Animation.FadeIn style={StyleSheet.absoluteFill}>
          <Picture
            source={backgroundProps.image}
            resizeMode={backgroundProps.resizeMode ?? 'cover'}
            contentPosition={backgroundProps.contentPosition}
            style={[styles.background, backgroundProps.style]}
          />
        </Animation.FadeIn>
      )}
      {page.renderBackgroundImage?.()}
      {!page.isChildComponent && !page.hideNavBar && (
        <NavBar
          {...navBarProps}
          titleStyle={[isPale(backgroundProps.color ?? '') && styles.darkTitle, navBarProps?.titleStyle]}
          isAdultStyle={isAdultStyle}
        />
      )}
      {renderBody()}
      <Spin animating={showSpin ?? false} type={showNetError || isAdultStyle ? 'system' : (page.spinType ?? 'custom')} />
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  background: { width: '100%', height: '100%' },
  content: { flex: 1 },
  darkTitle: { color: theme.text_color_strong },
})

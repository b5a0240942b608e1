import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { coinModel } from '@/core/models/coinModel'
import type { FetchState } from '@/core/useFetch'
import ground from '@/static/mall/ground.svg'
import { BasePage, useAskAnew } from '../components/page'
import { size, theme } from '../components/theme'

type MallPageProps = {
  title: string
  /** Replaces going back. */
  onBack?(): void
  firebaseScreen?: string
  load?: FetchState
  children?: ReactNode
}

/** The mall's wall and floor, with the page's title on them. What the learner can spend is never that of the day before. */
export const MallPage = ({ title, onBack, firebaseScreen, load, children }: MallPageProps) => {
  useAskAnew(coinModel.getCoins)
  return (
    <BasePage
      backgroundProps={{ color: '#FFEAAE', image: ground, contentPosition: 'bottom' }}
      navBarProps={{ title, onLeftPress: onBack, fixed: false }}
      firebaseScreen={firebaseScreen}
      load={load}
      showContent={load?.ready ?? true}
      onlyChild
    >
      {children}
    </BasePage>
  )
}

/** The white sheet that most pages of the mall are written on. */
export const MallPanel = ({
  load,
  style,
  children,
}: {
  load?: FetchState
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}) => (
  <View style={[styles.panel, style]}>
    <BasePage isChildComponent load={load} showContent={load?.ready ?? true} onlyChild>
      {children}
    </BasePage>
  </View>
)

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    width: size(1016),
    marginTop: size(8),
    marginBottom: size(32),
    alignSelf: 'center',
    overflow: 'hidden',
    ...theme.panel,
  },
})

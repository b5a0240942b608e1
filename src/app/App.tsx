import { StatusBar, StyleSheet, View } from 'react-native'
import { useHasEnded } from '@/platform/exit'
import { EnterClassRetryPage } from '@/tablet/classroom'
import { OverlayHost } from '@/tablet/components/overlay'
import { theme } from '@/tablet/components/theme'
import { AppNavigator } from './AppNavigator'
import { LastPage } from './LastPage'
import { useStartUp } from './useStartUp'

/** Draws nothing until the language and the country are known, since both decide what comes first. */
export const App = () => {
  const isReady = useStartUp()
  const hasEnded = useHasEnded()
  if (hasEnded) return <LastPage />
  return (
    <View style={styles.app}>
      <StatusBar hidden />
      {isReady && (
        <>
          <AppNavigator />
          <EnterClassRetryPage />
          <OverlayHost />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ app: { flex: 1, backgroundColor: theme.fill_base } })

import type { ReactNode } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import ground from '@/static/login/ground.svg'
import side from '@/static/login/side.svg'
import { KeyboardAvoidingView } from '../components/keyboardAvoidingView'
import { BasePage } from '../components/page'
import { Picture, type PictureSource } from '../components/picture'
import { size, theme } from '../components/theme'
import { Outside } from '../components/touchable'

type AuthPageProps = {
  firebaseScreen: string
  /** Whether the page waits for the school. */
  isBusy: boolean
  /** How much of the panel stays visible below the field that is written in, in design units. */
  room: number
  leftIcon?: PictureSource
  /** What lies above the panel. */
  above?: ReactNode
  children: ReactNode
}

/** The pages around the login: a panel of fields beside a picture. */
export const AuthPage = ({ firebaseScreen, isBusy, room, leftIcon, above, children }: AuthPageProps) => (
  <BasePage
    backgroundProps={{ color: theme.adult_page_color, image: ground }}
    navBarProps={{ leftIcon }}
    firebaseScreen={firebaseScreen}
    showSpin={isBusy}
    spinType="system"
    showContent
    onlyChild
  >
    <Outside onPress={() => Keyboard.dismiss()} />
    <KeyboardAvoidingView offsetY={size(room)} style={styles.content}>
      <View style={styles.still}>
        <Picture source={side} style={styles.side} />
      </View>
      <View style={styles.panel}>{children}</View>
    </KeyboardAvoidingView>
    {above}
  </BasePage>
)

const styles = StyleSheet.create({
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(64),
    pointerEvents: 'box-none',
  },
  still: { pointerEvents: 'none' },
  side: { width: size(400), height: size(540) },
  panel: {
    width: size(480),
    gap: size(20),
    padding: size(40),
    borderRadius: size(24),
    backgroundColor: theme.fill_base,
    boxShadow: '0 12px 40px rgba(43, 58, 122, 0.12)',
  },
})

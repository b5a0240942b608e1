import type { ReactNode, Ref } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isLottieUri } from '@/core/utils/scenes'
import { LottieView } from '../../../components/lottieView'
import { Picture } from '../../../components/picture'
import { size, theme } from '../../../components/theme'

type LandProps = { source?: string; style?: StyleProp<ViewStyle> }

/** A picture or an animation as large as the page. */
const Land = ({ source, style }: LandProps) => {
  if (!source) return null
  return (
    <View style={[StyleSheet.absoluteFill, styles.untouchable, style]}>
      {isLottieUri(source) ? (
        <LottieView lottieSource={source} lottieProps={{ autoPlay: true, loop: true }} style={styles.whole} />
      ) : (
        <Picture source={{ uri: source }} resizeMode="cover" style={styles.whole} />
      )}
    </View>
  )
}

type QuestionBackgroundProps = LandProps & { ref?: Ref<View>; backgroundColor?: string; children?: ReactNode }

/** The ground of a question, with its content in a row in the middle. */
export const QuestionBackground = ({ ref, source, backgroundColor = '#C2F2FF', style, children }: QuestionBackgroundProps) => (
  <View ref={ref} collapsable={false} style={[styles.page, { backgroundColor }, style]}>
    <Land source={source} />
    {children}
  </View>
)

/** What lies in front of everything, such as grass, and is never in the way of a finger. */
export const FrontImageLayer = ({ source }: { source?: string }) => <Land source={source} style={styles.front} />

/** Where a question says what it asks for. */
export const QuestionFooter = ({ children }: { children?: ReactNode }) => <View style={styles.footer}>{children}</View>

/** Pictures with a ground of their own lie on the page like photos. Their white edge takes no room: places are counted without. */
const toPhoto = (edge: number): ViewStyle => ({
  overflow: 'hidden',
  borderRadius: size(2 * edge),
  backgroundColor: theme.fill_choice,
  boxShadow: [
    { offsetX: 0, offsetY: 0, spreadDistance: size(edge), color: theme.fill_base },
    { offsetX: 0, offsetY: size(3), blurRadius: size(12), spreadDistance: size(edge), color: 'rgba(0, 0, 0, 0.1)' },
  ],
})
export const { photo, smallPhoto } = StyleSheet.create({ photo: toPhoto(10), smallPhoto: toPhoto(6) })

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  whole: { width: '100%', height: '100%' },
  untouchable: { pointerEvents: 'none' },
  front: { zIndex: 5 },
  footer: {
    position: 'absolute',
    zIndex: 20,
    bottom: size(26),
    left: 0,
    right: 0,
    height: size(78),
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
})

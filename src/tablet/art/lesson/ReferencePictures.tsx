import { useEffect, useRef } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { getStaticUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import closePicture from '@/static/icons/close_white.svg'
import { DefaultImage } from '../../components/defaultImage'
import { Icon } from '../../components/icon'
import { type OpenOverlay, openOverlay } from '../../components/overlay'
import { useBackKey } from '../../components/popIn'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'

const below = 500

type Options = {
  /** Else they are there at once. */
  showAnimated?: boolean
  /** Else only whoever shows them takes them away. */
  dismissOnTouchOutside?: boolean
}
type ReferencePicturesProps = Options & { reference: string[]; onHide(): void }

/** Pictures that a teacher refers to, on a band along the lower edge. The painting above it can still be touched. */
const ReferencePicturesView = ({
  reference,
  showAnimated = true,
  dismissOnTouchOutside = true,
  onHide,
}: ReferencePicturesProps) => {
  const t = useTexts()
  const shift = useRef(new Animated.Value(showAnimated ? below : 0)).current
  const move = (toValue: number) => Animated.timing(shift, { toValue, duration: 250, useNativeDriver: true })
  // biome-ignore lint/correctness/useExhaustiveDependencies: it comes up once
  useEffect(() => move(0).start(), [])
  const close = () => move(below).start(onHide)
  useBackKey(close, { isActive: dismissOnTouchOutside })
  return (
    <View style={styles.layer} testID="reference-pictures">
      <Animated.View style={[styles.band, { transform: [{ translateY: shift }] }]}>
        <View style={StyleSheet.absoluteFill}>
          <Svg viewBox="0 0 1112 326" preserveAspectRatio="none" width="100%" height="100%">
            <Path d="M0 47Q556 -47 1112 47L1112 326L0 326Z" fill="#000000" fillOpacity={0.7} />
          </Svg>
        </View>
        <Text bold style={styles.title}>
          {t('course:references')}
        </Text>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row} style={styles.pictures}>
          {reference.map((uri) => (
            <DefaultImage key={uri} url={getStaticUrl(uri)} style={styles.picture} />
          ))}
        </ScrollView>
        {dismissOnTouchOutside && <Icon source={closePicture} label={t('spoken:close')} style={styles.close} onPress={close} />}
      </Animated.View>
    </View>
  )
}

let open: OpenOverlay | undefined

/** One row of pictures at a time. Whatever else the learner does on the page takes it away. */
export const ReferencePictures = {
  show: (reference: string[], options?: Options) => {
    ReferencePictures.hide()
    open = openOverlay((onHide) => <ReferencePicturesView {...options} reference={reference} onHide={onHide} />)
    return open
  },
  hide: () => open?.sibling.destroy(),
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 20, overflow: 'hidden', pointerEvents: 'box-none' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: size(326),
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: size(42),
  },
  title: { marginBottom: size(24), color: theme.text_color_inverse, fontSize: size(28) },
  pictures: { flexGrow: 0 },
  row: { minWidth: '100%', justifyContent: 'center' },
  picture: { width: size(175), height: size(175), marginHorizontal: size(20), borderRadius: size(16) },
  close: { position: 'absolute', top: size(44), right: size(20), width: size(43), height: size(43) },
})

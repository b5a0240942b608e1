import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import emptyPicture from '@/static/states/empty.svg'
import emptyPictureAdult from '@/static/states/empty_adult.svg'
import netErrorPicture from '@/static/states/net_error.svg'
import netErrorPictureAdult from '@/static/states/net_error_adult.svg'
import { Button } from '../button'
import { Picture, type PictureSource } from '../picture'
import { Text } from '../text'
import { screenScale, theme } from '../theme'
import { Touchable } from '../touchable'

export type EmptyPageProps = {
  emptyTitle?: string
  image?: PictureSource
  backgroundColor?: string
  style?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ImageStyle>
  titleStyle?: StyleProp<TextStyle>
  isAdultStyle?: boolean
}

/** What shows where there is nothing to show. */
export const EmptyPage = ({
  emptyTitle = '当前数据为空',
  image,
  backgroundColor = theme.fill_base,
  style,
  imageStyle,
  titleStyle,
  isAdultStyle = false,
}: EmptyPageProps) => (
  <View style={[styles.emptyPage, { backgroundColor }, style]}>
    <View style={[styles.emptyCard, !isAdultStyle && styles.emptyCardKid]}>
      <Picture
        source={image ?? (isAdultStyle ? emptyPictureAdult : emptyPicture)}
        style={[isAdultStyle ? styles.pictureAdult : styles.emptyPicture, imageStyle]}
      />
      <Text style={[isAdultStyle ? styles.titleAdult : styles.emptyTitle, titleStyle]}>{emptyTitle}</Text>
    </View>
  </View>
)

export type NetworkErrorPageProps = {
  onFetchData?(): void
  title?: string
  /** The navigation bar takes its own room, so none has to be left for it. */
  navFixed?: boolean
  style?: StyleProp<ViewStyle>
  isAdultStyle?: boolean
}

/** What shows when the school could not be reached, with a way to try again. */
export const NetworkErrorPage = ({
  onFetchData,
  title,
  navFixed = false,
  style,
  isAdultStyle = false,
}: NetworkErrorPageProps) => {
  const t = useTexts()
  const text = title ?? t('common:netError2')
  const room = !navFixed && styles.belowBar
  return (
    <View style={[styles.errorPage, style]}>
      {isAdultStyle ? (
        <Touchable style={[styles.errorBoxAdult, room]} activeOpacity={1} onPress={() => onFetchData?.()}>
          <Picture source={netErrorPictureAdult} style={styles.pictureAdult} />
          <Text style={styles.titleAdult}>{text}</Text>
        </Touchable>
      ) : (
        <>
          <View style={[styles.errorBox, room]}>
            <Picture source={netErrorPicture} style={StyleSheet.absoluteFill} />
            <Text style={styles.errorTitle}>{text}</Text>
          </View>
          <Button title={t('common:refresh')} style={styles.retry} onPress={onFetchData} />
        </>
      )}
    </View>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  emptyPage: { flex: 1, paddingBottom: 32 * screenScale, ...centred },
  emptyCard: { width: 379 * screenScale, height: 342 * screenScale, ...centred },
  emptyCardKid: { borderRadius: 36 * screenScale, backgroundColor: theme.fill_base },
  emptyPicture: { width: 300 * screenScale, height: 206 * screenScale },
  emptyTitle: { marginTop: 20 * screenScale, color: theme.text_color_weak, fontSize: 20 * screenScale, textAlign: 'center' },
  pictureAdult: { width: 210 * screenScale, height: 150 * screenScale },
  titleAdult: { color: theme.text_color_weak, fontSize: 16 * screenScale, textAlign: 'center' },
  errorPage: { flex: 1, ...centred },
  errorBox: { width: 400 * screenScale, height: 362 * screenScale, paddingHorizontal: 24 * screenScale },
  errorBoxAdult: { width: 210 * screenScale, height: 260 * screenScale, alignItems: 'center' },
  errorTitle: {
    marginTop: 280 * screenScale,
    color: theme.text_color_weak,
    fontSize: theme.font_size_xl,
    textAlign: 'center',
  },
  belowBar: { marginTop: 60 * screenScale },
  retry: {
    width: 302 * screenScale,
    height: 66 * screenScale,
    marginTop: 80 * screenScale,
    borderRadius: 33 * screenScale,
    backgroundColor: theme.brandPrimary,
  },
})

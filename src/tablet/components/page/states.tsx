import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import emptyPicture from '@/static/states/empty.svg'
import emptyPictureAdult from '@/static/states/empty_adult.svg'
import netErrorPicture from '@/static/states/net_error.svg'
import netErrorPictureAdult from '@/static/states/net_error_adult.svg'
import { Button } from '../button'
import { Picture, type PictureSource } from '../picture'
import { Text } from '../text'
import { size, theme } from '../theme'
import { Touchable } from '../touchable'

export type EmptyPageProps = {
  /**
   * Missing gives the common text; an empty string is kept and leaves the picture without words.
   */
  emptyTitle?: string
  image?: PictureSource
  /**
   * The default is also the colour of the kid's card, which therefore melts into the page. With
   * another colour here the card stands out with its round corners.
   */
  backgroundColor?: string
  style?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ImageStyle>
  titleStyle?: StyleProp<TextStyle>
  isAdultStyle?: boolean
}

/** What shows where there is nothing to show. */
export const EmptyPage = ({
  emptyTitle,
  image,
  backgroundColor = theme.fill_base,
  style,
  imageStyle,
  titleStyle,
  isAdultStyle = false,
}: EmptyPageProps) => {
  const t = useTexts()
  return (
    <View style={[styles.emptyPage, { backgroundColor }, style]}>
      <View style={[styles.emptyCard, !isAdultStyle && styles.emptyCardKid]}>
        <Picture
          source={image ?? (isAdultStyle ? emptyPictureAdult : emptyPicture)}
          style={[isAdultStyle ? styles.pictureAdult : styles.emptyPicture, imageStyle]}
        />
        <Text style={[isAdultStyle ? styles.titleAdult : styles.emptyTitle, titleStyle]}>{emptyTitle ?? t('common:noData')}</Text>
      </View>
    </View>
  )
}

export type NetworkErrorPageProps = {
  /**
   * When it is missing the refresh words still show, and in the adult look a press then does
   * nothing.
   */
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
  // `navFixed` is the opposite of the bar's `fixed`: `BasePage` sets it when that one is false.
  // The margin of size(60) counts in the centring, so the content moves down by half of it. The
  // adult box, 260 high in a page of 800, starts at 300 instead of 270.
  const room = !navFixed && styles.belowBar
  // The adult box is one press target, picture and words included, and `activeOpacity` 1 keeps it
  // from fading under the finger. In the kid look the button alone asks again.
  return (
    <View style={[styles.errorPage, style]}>
      {isAdultStyle ? (
        <Touchable style={[styles.errorBoxAdult, room]} activeOpacity={1} onPress={() => onFetchData?.()}>
          <Picture source={netErrorPictureAdult} style={styles.pictureAdult} />
          <Text style={styles.titleAdult}>{text}</Text>
          <Text bold style={styles.retryAdult}>
            {t('common:refresh')}
          </Text>
        </Touchable>
      ) : (
        <>
          <View style={[styles.errorBox, room]}>
            <Picture source={netErrorPicture} style={StyleSheet.absoluteFill} />
            <Text style={styles.errorTitle}>{text}</Text>
          </View>
          <Button large title={t('common:refresh')} style={styles.retry} onPress={onFetchData} />
        </>
      )}
    </View>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const
/**
 * The kid's error picture fills its box of 400 by 362 and the title lies over it: a top margin of
 * 280 puts the words into the lowest 82. The bottom padding of 32 on the empty page lifts its
 * centred card by 16.
 */
const styles = StyleSheet.create({
  emptyPage: { flex: 1, paddingBottom: size(32), ...centred },
  emptyCard: { width: size(379), height: size(342), ...centred },
  emptyCardKid: { borderRadius: size(36), backgroundColor: theme.fill_base },
  emptyPicture: { width: size(300), height: size(206) },
  emptyTitle: { marginTop: size(20), color: theme.text_color_weak, fontSize: theme.font_size_xl, textAlign: 'center' },
  pictureAdult: { width: size(210), height: size(150) },
  titleAdult: { color: theme.text_color_weak, fontSize: theme.font_size_md, textAlign: 'center' },
  retryAdult: { marginTop: size(10), color: theme.adultPrimary, fontSize: theme.font_size_md },
  errorPage: { flex: 1, ...centred },
  errorBox: { width: size(400), height: size(362), paddingHorizontal: size(24) },
  errorBoxAdult: { width: size(210), height: size(260), alignItems: 'center' },
  errorTitle: {
    marginTop: size(280),
    color: theme.text_color_weak,
    fontSize: theme.font_size_xl,
    textAlign: 'center',
  },
  belowBar: { marginTop: size(60) },
  retry: { marginTop: size(80) },
})

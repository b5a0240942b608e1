import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { getLessonName, isChineseString } from '@/core/utils'
import { countryIsOthers, isCn, isJa, type TextKey, useTexts } from '@/i18n'
import { Button } from '../button'
import { DefaultImage } from '../defaultImage'
import { Picture } from '../picture'
import { I18nText, Text } from '../text'
import { size, theme } from '../theme'
import { getTime, useDay } from './classTexts'

// What the cards of classes and camps have in common: coloured above, with a white pocket out of which a picture looks.

export const fullCard = { width: size(400), height: size(432) }
export const halfCard = { width: size(400), height: size(206) }
export const fullPicture = size(130)

type CardFrameProps = {
  color: string
  picture: number
  /** Where the pocket begins, and how high the picture is that stands on it. Without them it has its full size. */
  pocketTop?: number
  pictureHeight?: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

export const CardFrame = ({ color, picture, pocketTop = 206, pictureHeight = 206, style, children }: CardFrameProps) => (
  <View style={[styles.frame, { backgroundColor: color }, style]}>
    <Picture source={picture} style={[styles.picture, { top: size(pocketTop - pictureHeight), height: size(pictureHeight) }]} />
    {children}
  </View>
)

type RoomLineProps = {
  before: string
  roomName: TextKey
  /** There is no room for what the numbers mean. */
  isShort?: boolean
  /** Not every country is told before a class how many learn together, but all are after it. */
  isPast?: boolean
}
/** How many learn together, behind another fact. */
export const RoomLine = ({ before, roomName, isShort = false, isPast = false }: RoomLineProps) => {
  const t = useTexts()
  return (
    <View style={styles.line}>
      {!!before && <Text style={styles.small}>{before}</Text>}
      {(isPast || !countryIsOthers()) && (
        <>
          <View style={styles.badge}>
            <Text style={styles.badgeText}>{t(roomName)}</Text>
          </View>
          {!isShort && !isCn() && !isJa() && <Text style={styles.ratio}>{`(${t('home:studentRatio')})`}</Text>}
        </>
      )}
    </View>
  )
}

export const LessonName = ({ name, lines = 1, style }: { name: string; lines?: number; style?: StyleProp<TextStyle> }) => {
  const text = getLessonName(name)
  return (
    <I18nText isBold numberOfLines={lines} style={[styles.name, !isChineseString(text) && styles.latin, style]}>
      {text}
    </I18nText>
  )
}

const round = (side: number) => ({ width: side, height: side, borderRadius: side / 2 })

/** Lies around a round picture of the class. */
export const Ring = ({ side, children }: { side: number; children: ReactNode }) => (
  <View style={[styles.ring, round(side)]}>{children}</View>
)

export const LessonPicture = ({ uri, side }: { uri?: string; side: number }) => (
  <DefaultImage url={uri} style={round(side)} defaultImageScale={side / fullPicture} />
)

/** The white lower part of a card. */
export const Pocket = ({ isHalf = false }) => <View style={[styles.pocket, isHalf && styles.halfPocket]} />

type CardHeadProps = {
  title: string
  beginAt: number
  isHalf?: boolean
  /** Between the title and the day. */
  children?: ReactNode
}

/** Which class it is, and when. */
export const CardHead = ({ title, beginAt, isHalf = false, children }: CardHeadProps) => (
  <View style={[styles.head, isHalf && styles.halfHead]}>
    <View style={styles.titleLine}>
      <Text bold style={[styles.title, isHalf && styles.halfTitle]} numberOfLines={isHalf ? 1 : 2}>
        {title}
      </Text>
      <Text bold style={[styles.time, isHalf && styles.halfTime]}>
        {getTime(beginAt)}
      </Text>
    </View>
    {children}
    <Text style={styles.day}>{useDay(beginAt)}</Text>
  </View>
)

type EnterButtonProps = { title: TextKey; isOpen: boolean; style?: StyleProp<ViewStyle>; onPress(): void }

/** Grey until the class opens. It can be pressed all the same, and then tells when. */
export const EnterButton = ({ title, isOpen, style, onPress }: EnterButtonProps) => (
  <Button
    title={useTexts()(title)}
    titleStyle={styles.enterText}
    style={[styles.enter, style]}
    backgroundColors={isOpen ? theme.golden : [theme.disabledColor, theme.disabledColor]}
    onPress={onPress}
  />
)

const centred = { alignItems: 'center', justifyContent: 'center' } as const
export const ink = '#33405A'
const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderRadius: theme.radius_xl,
    boxShadow: `0 ${size(5)}px 0 rgba(11, 79, 122, 0.14)`,
  },
  picture: { position: 'absolute', right: 0, aspectRatio: 400 / 206 },
  pocket: {
    position: 'absolute',
    top: size(190),
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: theme.radius_xl,
    borderTopRightRadius: theme.radius_xl,
    backgroundColor: theme.fill_base,
  },
  halfPocket: { top: size(96), borderTopLeftRadius: theme.radius_lg, borderTopRightRadius: theme.radius_lg },
  head: { gap: size(4), paddingTop: size(20), paddingHorizontal: size(26), pointerEvents: 'none' },
  halfHead: { gap: size(2), paddingTop: size(10), paddingHorizontal: size(22) },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: size(12) },
  title: { flex: 1, color: ink, fontSize: theme.font_size_xxl },
  halfTitle: { fontSize: theme.font_size_xl },
  time: { color: ink, fontSize: size(30) },
  halfTime: { fontSize: size(26), lineHeight: size(30) },
  day: { color: ink, fontSize: size(15), lineHeight: size(19) },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: size(6), rowGap: size(2) },
  small: { color: ink, fontSize: theme.font_size_sm },
  ratio: { color: ink, fontSize: size(12) },
  badge: { paddingHorizontal: size(7), paddingVertical: size(1), borderRadius: size(8), borderWidth: size(1), borderColor: ink },
  badgeText: { color: ink, fontSize: size(13) },
  name: { color: theme.text_color_strong, fontSize: size(22) },
  latin: { letterSpacing: size(-1) },
  ring: { backgroundColor: theme.fill_base, pointerEvents: 'none', ...centred },
  enter: { width: size(112), height: size(44), borderRadius: size(22) },
  enterText: { fontSize: theme.font_size_lg },
})

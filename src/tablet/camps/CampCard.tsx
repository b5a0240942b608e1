import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import {
  APPOINTMENT_CAMP_CARD_BG,
  APPOINTMENT_CAMP_CARD_COLOR,
  APPOINTMENT_CAMP_CARD_TOP_BG,
} from '@/core/constants/appointmentCards'
import { getRoomTypeName, ROOM_TYPE_ID_NINE } from '@/core/constants/roomTypes'
import { userModel } from '@/core/models/userModel'
import { useTexts } from '@/i18n'
import {
  CardFrame,
  EnterButton,
  fullCard,
  fullPicture,
  halfCard,
  ink,
  LessonName,
  LessonPicture,
  Ring,
  RoomLine,
} from '../components/classCard'
import { getTime, useCampDay } from '../components/classCard/classTexts'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import type { Navigation } from '../routes'
import { isBooked } from './campItem'
import { type CampClass, enterCamp, isCampOpen, openCampLesson } from './enterCamp'
import { getReadingLevel } from './readingCourse'

const Head = ({ campType, item, isSmall = false }: CampClass & { isSmall?: boolean }) => {
  const t = useTexts()
  const day = useCampDay(item.beginAt)
  return (
    <>
      <Text bold style={[styles.label, isSmall && styles.smallLabel]} numberOfLines={1}>
        {t(campType === 'reading' ? 'readingCamp:title' : 'spellingCamp:title')}
      </Text>
      <Text bold style={[styles.time, isSmall && styles.smallTime]}>
        {`${getTime(item.beginAt)}-${getTime(item.endAt)}`}
      </Text>
      <RoomLine before={day} roomName={getRoomTypeName(isBooked(item) ? item : {}, ROOM_TYPE_ID_NINE)} />
    </>
  )
}

/** Today's class of a camp. The fewer cards there are, the larger each is. */
export const CampCard = ({ size, ...camp }: CampClass & { size: 'large' | 'medium' | 'small' }) => {
  const navigation = useNavigation<Navigation>()
  const timestampDiff = userModel.use((user) => user.timestampDiff)
  const { campType, item } = camp
  const { logoUri, name = '' } = item.lesson ?? {}
  // Whoever has no level yet is shown where it is found.
  const enter = () => (getReadingLevel() ? enterCamp(camp, navigation) : navigation.navigate('ReadingCampPage'))
  const enterProps = { isOpen: isCampOpen(item, timestampDiff), onPress: enter }

  const renderTouch = (style: object) => (
    <Touchable style={style} onPress={() => openCampLesson(camp, navigation)} accessibilityLabel={name} />
  )
  if (size === 'large') {
    return (
      <View style={fullCard}>
        <View style={styles.panel} />
        {renderTouch(styles.lesson)}
        <View style={styles.banner}>
          <Picture source={APPOINTMENT_CAMP_CARD_TOP_BG[campType]} style={StyleSheet.absoluteFill} />
          <Head {...camp} />
        </View>
        <View style={styles.body}>
          <Ring side={unit(146)}>
            <LessonPicture uri={logoUri} side={fullPicture} />
          </Ring>
          <LessonName name={name} style={styles.name} />
        </View>
        <EnterButton title="home:enterClassroom" style={styles.wideEnter} {...enterProps} />
      </View>
    )
  }
  const isSmall = size === 'small'
  return (
    <CardFrame
      color={APPOINTMENT_CAMP_CARD_COLOR[campType]}
      picture={APPOINTMENT_CAMP_CARD_BG[campType]}
      pocketTop={isSmall ? 142 : 116}
      pictureHeight={isSmall ? 60 : 100}
      style={isSmall ? styles.small : halfCard}
    >
      <View style={[styles.pocket, isSmall && styles.smallPocket]} />
      {renderTouch(StyleSheet.absoluteFill)}
      <View style={[styles.head, isSmall && styles.smallHead]}>
        <Head {...camp} isSmall={isSmall} />
      </View>
      {isSmall ? (
        <EnterButton title="home:enterClass" style={styles.smallEnter} {...enterProps} />
      ) : (
        <View style={styles.foot}>
          <Ring side={unit(66)}>
            <LessonPicture uri={logoUri} side={unit(60)} />
          </Ring>
          <View style={styles.nameRoom}>
            <LessonName name={name} style={styles.mediumName} />
          </View>
          <EnterButton title="home:enterClass" {...enterProps} />
        </View>
      )}
    </CardFrame>
  )
}

const unit = (design: number) => size(design)
const styles = StyleSheet.create({
  label: { color: ink, fontSize: unit(18) },
  smallLabel: { fontSize: unit(16) },
  time: { color: ink, fontSize: unit(26) },
  smallTime: { fontSize: unit(22) },

  panel: {
    position: 'absolute',
    top: unit(32),
    left: 0,
    right: 0,
    bottom: 0,
    ...theme.panel,
    boxShadow: `0 ${unit(5)}px 0 rgba(11, 79, 122, 0.14)`,
  },
  lesson: { position: 'absolute', top: 0, left: 0, right: 0, height: unit(340) },
  banner: {
    height: unit(150),
    gap: unit(2),
    marginHorizontal: unit(16),
    paddingTop: unit(18),
    paddingLeft: unit(22),
    // The picture's place.
    paddingRight: unit(130),
    pointerEvents: 'none',
  },
  body: { alignItems: 'center', marginTop: unit(-16), paddingHorizontal: unit(24), pointerEvents: 'none' },
  name: { marginTop: unit(4), fontSize: unit(24) },
  wideEnter: {
    position: 'absolute',
    bottom: unit(26),
    left: unit(49),
    width: unit(302),
    height: unit(56),
    borderRadius: unit(28),
  },

  small: { width: unit(190), height: unit(206) },
  head: { paddingTop: unit(10), paddingHorizontal: unit(22), pointerEvents: 'none' },
  smallHead: { gap: unit(4), paddingTop: unit(14), paddingHorizontal: unit(14) },
  pocket: {
    position: 'absolute',
    top: unit(108),
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: theme.radius_lg,
    borderTopRightRadius: theme.radius_lg,
    backgroundColor: theme.fill_base,
  },
  smallPocket: { top: unit(134) },
  smallEnter: { position: 'absolute', bottom: unit(14), left: unit(14), right: unit(14), width: 'auto' },
  foot: {
    position: 'absolute',
    top: unit(108),
    left: unit(16),
    right: unit(20),
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit(10),
    pointerEvents: 'box-none',
  },
  nameRoom: { flex: 1, pointerEvents: 'none' },
  mediumName: { fontSize: unit(19) },
})

import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { getRoomTypeName, ROOM_TYPE_ID_NINE } from '@/core/constants/roomTypes'
import { userModel } from '@/core/models/userModel'
import { useTexts } from '@/i18n'
import reading from '@/static/camp/banner_reading.svg'
import spelling from '@/static/camp/banner_spelling.svg'
import { EnterButton, fullPicture, ink, LessonName, LessonPicture, Ring, RoomLine } from '../components/classCard'
import { getTime, useCampDay } from '../components/classCard/classTexts'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import type { Navigation } from '../routes'
import { isBooked } from './campItem'
import { type CampClass, enterCamp, isCampOpen, openCampLesson } from './enterCamp'

const banners = { reading, spelling }

/** Stands before the lessons of a camp: the class that is booked, or the one that is recommended today. */
export const CampAppointmentCard = (camp: CampClass) => {
  const t = useTexts()
  const navigation = useNavigation<Navigation>()
  const timestampDiff = userModel.use((user) => user.timestampDiff)
  const { campType, item } = camp
  const { beginAt, endAt, lesson } = item
  const day = useCampDay(beginAt, true)
  return (
    <View style={styles.card}>
      <Touchable style={styles.lesson} onPress={() => openCampLesson(camp, navigation)}>
        <View style={styles.banner}>
          <Picture source={banners[campType]} style={StyleSheet.absoluteFill} />
          <View style={styles.tag}>
            <Text bold style={styles.tagText}>
              {t('readingCamp:recommend')}
            </Text>
          </View>
          <Text bold style={styles.time}>
            {[beginAt, endAt].filter(Boolean).map(getTime).join('-')}
          </Text>
          <RoomLine before={day} roomName={getRoomTypeName(isBooked(item) ? item : {}, ROOM_TYPE_ID_NINE)} isShort />
        </View>
        <View style={styles.body}>
          <Ring side={size(146)}>
            <LessonPicture uri={lesson?.logoUri} side={fullPicture} />
          </Ring>
          <LessonName name={lesson?.name ?? ''} lines={2} style={styles.name} />
        </View>
      </Touchable>
      <EnterButton
        title="home:enterClassroom"
        isOpen={isCampOpen(item, timestampDiff)}
        style={styles.enter}
        onPress={() => enterCamp(camp, navigation)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', width: size(360), height: size(512), padding: size(16), ...theme.panel },
  lesson: { flex: 1, alignItems: 'center' },
  banner: {
    width: size(328),
    height: size(148),
    gap: size(4),
    paddingLeft: size(18),
    overflow: 'hidden',
    borderRadius: size(24),
  },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  tag: {
    alignSelf: 'flex-start',
    marginBottom: size(8),
    paddingHorizontal: size(12),
    paddingVertical: size(5),
    borderBottomLeftRadius: size(12),
    borderBottomRightRadius: size(12),
    backgroundColor: theme.fill_base,
  },
  tagText: { color: ink, fontSize: theme.font_size_md },
  time: { color: ink, fontSize: size(28) },
  name: { marginTop: size(10), fontSize: theme.font_size_xxl, lineHeight: size(30), textAlign: 'center' },
  enter: { width: size(302), height: size(56), marginBottom: size(10), borderRadius: size(28) },
})

import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { ClassroomType, CocosProd } from '@/core/constants/classroom'
import { CLASSROOM_RECORD_TEACHER_TYPE } from '@/core/constants/lessons'
import { classroomRecordModel, type RoomRecord } from '@/core/models/classroomRecordModel'
import { useTexts } from '@/i18n'
import application from '@/static/textbook/application.svg'
import reinforcement from '@/static/textbook/reinforcement.svg'
import { enterClassroom } from '../classroom'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size } from '../components/theme'
import { Touchable } from '../components/touchable'
import { FooterView } from './FooterView'
import { TextbookCover } from './TextbookCover'
import { textbookCard } from './textbookCard'
import type { LearnedItem } from './textbookItems'

/** All recordings of textbooks are watched in this one. */
const roomId = 10

const replay = ({ courseId, lessonId, teacherType, videoIndex }: RoomRecord) =>
  enterClassroom({
    courseId,
    lessonId,
    isCNTeacher: teacherType,
    roomId,
    roomType: ClassroomType.RecordPlay,
    cocosProd: CocosProd.english,
    videoIndex,
    location: 'textbookVideo',
  })

/** A class that somebody recorded. */
const RecordItem = ({ record }: { record: RoomRecord }) => {
  const t = useTexts()
  const isChinese = record.teacherType === CLASSROOM_RECORD_TEACHER_TYPE.chinese
  return (
    <Touchable style={styles.record} onPress={() => replay(record)}>
      <Picture source={isChinese ? application : reinforcement} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <Text bold numberOfLines={2} style={[styles.recordTitle, { color: isChinese ? '#4C9CE4' : '#E96E44' }]}>
        {t(isChinese ? 'textbook:applicationTitle' : 'textbook:reinforcementTitle')}
      </Text>
    </Touchable>
  )
}

/** A lesson with its recorded classes, or a picture book. */
export const TextbookClassroomItem = ({ item }: { item: LearnedItem }) => {
  const navigation = useNavigation()
  const records = classroomRecordModel.use((lessons) => lessons[item.lessonId ?? 0]) ?? []
  const [first] = records
  const { isBook, bookId } = item
  const openBook = bookId ? () => navigation.navigate('PictureBookCoverPage', { id: bookId }) : undefined
  const open = isBook ? openBook : first && (() => replay(first))
  return (
    <View style={[textbookCard, styles.card, first && styles.tallCard]}>
      <TextbookCover item={item} height={size(230)} onPress={open} />
      {first && (
        <View style={styles.records}>
          {records.map((record) => (
            <RecordItem key={record.videoIndex} record={record} />
          ))}
        </View>
      )}
      <FooterView item={item} onPress={open} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { height: size(297) },
  tallCard: { height: size(397) },
  records: {
    height: size(100),
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-around',
    paddingHorizontal: size(8),
  },
  record: { width: size(202), height: size(84), justifyContent: 'center', paddingLeft: size(86), paddingRight: size(4) },
  recordTitle: { fontSize: size(15), lineHeight: size(20), textAlign: 'center' },
})

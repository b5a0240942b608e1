import { chunk } from 'es-toolkit'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import noLessons from '@/static/camp/no_lessons.svg'
import week from '@/static/camp/week.svg'
import { CardList } from '../components/cardRow/CardList'
import { useGrowing } from '../components/cardRow/useGrowing'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import { CampAppointmentCard } from './CampAppointmentCard'
import type { CampClass } from './enterCamp'
import type { ReadingTimelineEntry } from './readingTimelinesModel'

const weekDays = 7
/** So many lessons at first, and so many more at the end of the list. */
const lessonStep = 2 * weekDays

type Lesson = ReadingTimelineEntry
/** `onPress` takes the place of opening it. */
export type LessonItemProps = Lesson & {
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  onPress?(lesson: Lesson['lessonDetail']): void
}

type CampWeeksProps = {
  /** The class of the day stands before the first week. */
  camp?: CampClass
  lessons: Lesson[]
  renderLesson(lesson: Lesson): ReactNode
  emptyTitle: string
}

type WeekCardProps = Pick<CampWeeksProps, 'renderLesson' | 'emptyTitle'> & {
  lessons: Lesson[]
  number: number
  isBesideClass: boolean
}

/** Seven lessons, read column by column. */
const WeekCard = ({ lessons, number, renderLesson, emptyTitle, isBesideClass }: WeekCardProps) => {
  if (!lessons.length) {
    return (
      <View style={[styles.card, styles.empty, isBesideClass && styles.narrow]}>
        <Picture source={noLessons} style={styles.noLessons} />
        <Text style={styles.emptyTitle}>{emptyTitle}</Text>
      </View>
    )
  }
  return (
    <View style={styles.card}>
      <Picture source={week} style={styles.corner} />
      <Text style={styles.number}>{number}</Text>
      <View style={styles.columns}>
        {chunk(lessons, 2).map((column) => (
          <View key={column[0]?.id} style={styles.column}>
            {column.map(renderLesson)}
          </View>
        ))}
      </View>
    </View>
  )
}

/** The lessons of a camp, week by week. */
export const CampWeeks = ({ camp, lessons, renderLesson, emptyTitle }: CampWeeksProps) => {
  const t = useTexts()
  const { shown, grow } = useGrowing(lessons, lessonStep, 0, lessons[0]?.id)
  const weeks = shown.length ? chunk(shown, weekDays) : [[]]
  return (
    <CardList
      data={weeks}
      step={size(834)}
      keyExtractor={(_, index) => `weekCard${index + 1}`}
      renderItem={({ item, index }) => {
        const isBesideClass = index === 0 && !!camp
        return (
          <View style={styles.week}>
            {isBesideClass && (
              <>
                <CampAppointmentCard {...camp} />
                <View style={styles.links}>
                  <View style={styles.link} />
                  <View style={styles.link} />
                </View>
              </>
            )}
            <View>
              {isBesideClass && item.length > 0 && (
                <Text bold style={styles.title}>
                  {t('readingCamp:listTitle')}
                </Text>
              )}
              <WeekCard
                lessons={item}
                number={index + 1}
                renderLesson={renderLesson}
                emptyTitle={emptyTitle}
                isBesideClass={isBesideClass}
              />
            </View>
          </View>
        )
      }}
      onEndReached={grow}
      onEndReachedThreshold={0.2}
      style={styles.list}
      contentContainerStyle={styles.weeks}
    />
  )
}

const titleHeight = size(48)
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  weeks: { minWidth: '100%', justifyContent: 'center', paddingHorizontal: size(32), gap: size(32) },
  week: { flexDirection: 'row', paddingTop: titleHeight, gap: size(16) },
  links: {
    position: 'absolute',
    zIndex: 1,
    top: titleHeight + size(80),
    bottom: size(80),
    left: size(360 - 14),
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  link: { width: size(44), height: size(14), borderRadius: size(7), backgroundColor: theme.brandPink },
  title: {
    position: 'absolute',
    top: -titleHeight,
    left: size(16),
    color: theme.text_color_strong,
    fontSize: theme.font_size_xxl,
    lineHeight: titleHeight,
  },
  card: { width: size(802), height: size(512), overflow: 'hidden', ...theme.panel },
  narrow: { width: size(636) },
  empty: { alignItems: 'center', justifyContent: 'center', gap: size(24) },
  noLessons: { width: size(300), height: size(220) },
  emptyTitle: { color: theme.text_color_normal, fontSize: theme.font_size_xl },
  corner: { position: 'absolute', right: 0, bottom: 0, width: size(200), height: size(200) },
  number: {
    ...GothamFont.bold,
    position: 'absolute',
    right: size(28),
    bottom: size(26),
    width: size(64),
    color: '#E89B1C',
    fontSize: size(52),
    textAlign: 'center',
  },
  columns: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: size(33) },
  column: { height: size(440) },
})

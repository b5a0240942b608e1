import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { CourseSeriesId } from '@/core/constants/courses'
import { PageColor } from '@/core/constants/pageColors'
import { courseListModel } from '@/core/models/courseListModel'
import { lessonModel } from '@/core/models/lessonModel'
import { useFetch } from '@/core/useFetch'
import { DropdownSelect } from '../components/dropdownSelect'
import { BasePage } from '../components/page'
import { Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import { getLevels } from '../courses/levelList/levels'
import { WordGrid } from './WordGrid'

/** The lesson whose words the dictionary shows. */
const lessonId = 4472
const letters = [...'abcdefghijklmnopqrstuvwxyz']

const DictionaryLetterColumn = () => (
  <View style={styles.letters}>
    {letters.map((letter, index) => (
      <View key={letter} style={[styles.letter, index === 0 && styles.activeLetter]}>
        <Text style={[styles.letterText, index === 0 && styles.activeText]}>{letter}</Text>
      </View>
    ))}
  </View>
)

/** English words with their pictures. */
const ReachDictionaryPage = ({ seriesId, courseId }: { seriesId?: CourseSeriesId; courseId?: number }) => {
  const load = useFetch(() => lessonModel.getLesson(lessonId))
  const lesson = lessonModel.useLesson(lessonId)
  const levels = getLevels(courseListModel.useCourses(), seriesId)
  const [chosenId, setChosenId] = useState(courseId)
  useEffect(() => {
    courseListModel.getCourseList()
  }, [])
  return (
    <View style={styles.page}>
      <BasePage
        backgroundProps={{ color: PageColor.ReachLevelPage }}
        navBarProps={{ title: 'Picture Dictionary', titleStyle: styles.title }}
        load={load}
        contentContainerStyle={styles.content}
      >
        {lesson?.vocabulary && (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.words}>
            <WordGrid words={lesson.vocabulary} isLarge />
          </ScrollView>
        )}
        <DictionaryLetterColumn />
      </BasePage>
      <DropdownSelect
        showBackdrop
        list={levels.map(({ id, name }) => ({ id, title: name }))}
        activeId={chosenId ?? levels[0]?.id}
        onChange={(id) => setChosenId(Number(id))}
        style={styles.levels}
      />
    </View>
  )
}

export default ReachDictionaryPage

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { ...GothamFont.bold, color: '#007FC7' },
  content: { marginTop: size(100), alignItems: 'center' },
  words: { paddingBottom: size(40) },
  levels: { width: size(148) },
  letters: { position: 'absolute', top: size(3), right: 0 },
  letter: {
    width: size(32),
    height: size(22),
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: size(6),
    borderTopLeftRadius: size(11),
    borderBottomLeftRadius: size(11),
  },
  activeLetter: { backgroundColor: '#00A0E9' },
  letterText: { ...GothamFont.bold, color: theme.text_color_disabled, fontSize: theme.font_size_xl, lineHeight: size(22) },
  activeText: { color: theme.text_color_inverse },
})

/*
 * Requests a lesson and shows its content in tabs, one content type at a time. The page starts the
 * request through lessonModel and reads the lesson back with useLesson, so the tabs are drawn once
 * the model yields it. getContentTypes decides which tabs there are, and LessonContent holds the
 * active index that the tab bar and the panel share.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ReachCourseContentType } from '@/core/constants/courses'
import { type LessonInfo, lessonModel } from '@/core/models/lessonModel'
import { audioDownloadPlayer } from '@/core/sound/audioDownloadPlayer'
import { useFetch } from '@/core/useFetch'
import { BasePage } from '../../components/page'
import { size, theme } from '../../components/theme'
import { getContentTypes } from '../contentTypes'
import { ReachLessonTabBar } from './ReachLessonTabBar'
import { ReachMaterialSection } from './ReachMaterialSection'
import { ReachPhonicsSection } from './ReachPhonicsSection'
import { ReachSentencesSection } from './ReachSentencesSection'
import { ReachVocabularySection } from './ReachVocabularySection'

const { Vocabulary, Sentence, Grammar, Skill, ThinkingMap, Phonics } = ReachCourseContentType

/**
 * Materials default to an empty object, so a lesson without them passes undefined data to its
 * section instead of failing on the lookup.
 */
const renderSection = (type: ReachCourseContentType, { vocabulary, dialogs, materials = {} }: LessonInfo) => {
  // The entries are functions so that just the element of the wanted type is created.
  const sections = {
    [Vocabulary]: () => <ReachVocabularySection data={vocabulary} />,
    [Sentence]: () => <ReachSentencesSection data={dialogs} />,
    [Grammar]: () => <ReachMaterialSection data={materials.grammar} />,
    [Skill]: () => <ReachMaterialSection data={materials.skill} />,
    [ThinkingMap]: () => <ReachMaterialSection data={materials.thinkingMap} />,
    [Phonics]: () => <ReachPhonicsSection data={materials.phonics} />,
  }
  return sections[type]()
}

const LessonContent = ({ lesson, tabIndex }: { lesson: LessonInfo; tabIndex: number }) => {
  const types = getContentTypes(lesson)
  // Limits the requested tab to those that exist: index 5 with three types starts at 2. With no
  // types it becomes -1, finds nothing and falls back to the vocabulary section. A later change of
  // tabIndex has no effect, as useState reads its argument on the first render.
  const [active, setActive] = useState(Math.min(tabIndex, types.length - 1))
  // The key on the panel remounts it on each change of tab. The new section starts scrolled to the
  // top, and the cleanup of the old one runs, which is how leaving phonics stops its sound.
  return (
    <View style={styles.content}>
      <ReachLessonTabBar types={types} activeIndex={active} onChangeIndex={setActive} />
      <View key={active} style={styles.panel}>
        {renderSection(types[active] ?? Vocabulary, lesson)}
      </View>
    </View>
  )
}

/** All that a lesson teaches. */
const ReachLessonDetailPage = ({ lessonId, tabIndex = 0 }: { lessonId: number; tabIndex?: number }) => {
  const load = useFetch(() => lessonModel.getLesson(lessonId))
  const lesson = lessonModel.useLesson(lessonId)
  // The empty dependency list delays the release until the page itself goes; a change of tab must
  // not release the player that other sections may still use.
  useEffect(() => () => audioDownloadPlayer.release(), [])
  // The lesson's themeColor counts only together with a cover; in other cases, and while loading,
  // the fixed blue is used.
  return (
    <BasePage
      backgroundProps={{ color: (lesson?.coverUri && lesson.themeColor) || '#9BD5F3' }}
      navBarProps={{ onlyLeftButton: true }}
      load={load}
    >
      {lesson && <LessonContent lesson={lesson} tabIndex={tabIndex} />}
    </BasePage>
  )
}

export default ReachLessonDetailPage

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  panel: {
    width: size(1016),
    height: size(736),
    overflow: 'hidden',
    borderTopLeftRadius: size(28),
    borderTopRightRadius: size(28),
    backgroundColor: theme.fill_base,
  },
})

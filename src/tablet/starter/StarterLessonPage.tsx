/*
 * Shows the texts of one lesson and its vocabulary in a scrolling panel. It fetches the lesson by
 * id on opening, reads it from the model and chooses Chinese or English texts by the current
 * language. Sections without content drop out one by one, and if nothing at all remains the page
 * shows its empty state. The audio player is released when the page goes away.
 */
import { type ReactNode, useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { COURSE_PAGE_THEME } from '@/core/constants/pageColors'
import { lessonModel } from '@/core/models/lessonModel'
import { audioDownloadPlayer } from '@/core/sound/audioDownloadPlayer'
import { useFetch } from '@/core/useFetch'
import { getLessonName } from '@/core/utils/names'
import { isCn, useTexts } from '@/i18n'
import { BasePage } from '../components/page'
import { I18nText, Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import { WordFlipCard } from '../courses/WordFlipCard'

type StarterTextSectionProps = { title: string; tips?: string; desc?: string; children?: ReactNode }

/** Where there is nothing to tell, not even the title shows. */
const StarterTextSection = ({ title, tips, desc = '', children }: StarterTextSectionProps) => {
  // Text made of spaces counts as none, but children are enough to keep the section. The
  // vocabulary relies on this, as it passes no desc.
  if (!desc.trim() && !children) return null
  return (
    <View style={styles.section}>
      <Text bold style={styles.title} accessibilityRole="header">
        {title}
        {!!tips && <Text style={styles.tips}>{`（${tips}）`}</Text>}
      </Text>
      {!!desc.trim() && <I18nText style={styles.text}>{desc.trim()}</I18nText>}
      {children}
    </View>
  )
}

type StarterLessonPageProps = { courseId: number; lessonId: number; unit?: number }

/** What a lesson teaches, for whoever reads it to the child, and its words as cards to turn over. */
export default function StarterLessonPage({ courseId, lessonId, unit }: StarterLessonPageProps) {
  const t = useTexts()
  const load = useFetch(() => lessonModel.getLesson(lessonId))
  const lesson = lessonModel.useLesson(lessonId)
  // The effect does nothing on mounting and returns the release as its cleanup. The empty
  // dependency list makes that run on unmounting, not between renders.
  useEffect(() => () => audioDownloadPlayer.release(), [])

  // The empty object lets the page render before the lesson is there, and the default for
  // vocabulary allows reading its length at once.
  const { name, story, storyEn, description, descriptionCN, sentence, vocabulary = [] } = lesson ?? {}
  // The order matters, because the sections below take the texts by index: 0 for the summary, 1
  // for the destination, 2 for the sentence. The sentence is the same in both languages.
  const texts = isCn() ? [story, descriptionCN, sentence] : [storyEn, description, sentence]
  // The unit is already counted from 1 and is optional. A unit of 2 puts "Unit 2 - " before the
  // lesson name; without one the name stands alone. Until loading is done the title stays empty.
  const title = load.ready ? `${unit ? `Unit ${unit} - ` : ''}${getLessonName(name)}` : ''
  // The empty test trims the texts just as StarterTextSection does, so the page does not end up as
  // a panel in which each section has hidden itself.
  return (
    <BasePage
      backgroundProps={{ color: COURSE_PAGE_THEME[courseId] ?? theme.page_color }}
      navBarProps={{ title, titleStyle: styles.pageTitle, fixed: false }}
      showContent={load.ready && !!lesson}
      showEmpty={load.ready && !vocabulary.length && !texts.some((text) => text?.trim())}
      emptyPageProps={{ emptyTitle: t('reach:comingSoon'), backgroundColor: 'transparent' }}
      load={load}
    >
      <View style={styles.panel}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <StarterTextSection title={t('lesson:summary')} desc={texts[0]} />
          <StarterTextSection title={t('lesson:destination')} desc={texts[1]} />
          <StarterTextSection title={t('lesson:sentence')} desc={texts[2]} />
          {vocabulary.length > 0 && (
            <StarterTextSection title={t('lesson:vocabulary')} tips={t('lesson:vocabularyTips')}>
              <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.words}>
                {vocabulary.map((word) => (
                  <WordFlipCard
                    key={word.id}
                    data={word}
                    width={size(224)}
                    marginWidth={size(32)}
                    nameStyle={styles.word}
                    keynoteStyle={styles.keynote}
                  />
                ))}
              </ScrollView>
            </StarterTextSection>
          )}
        </ScrollView>
      </View>
    </BasePage>
  )
}

/**
 * The panel's content is padded by this much, and the word strip takes it back on the right with a
 * negative margin. Change both together, or the strip stops short of the edge or runs past it.
 */
const aside = size(80)
const styles = StyleSheet.create({
  pageTitle: { ...GothamFont.bold, fontSize: size(32) },
  panel: { ...theme.panel, flex: 1, width: size(1016), alignSelf: 'center', marginBottom: size(32), overflow: 'hidden' },
  content: { paddingTop: size(16), paddingBottom: size(24), paddingHorizontal: aside },
  section: { marginTop: size(32) },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_xxl },
  tips: { color: theme.text_color_normal, fontSize: theme.font_size_md },
  text: { marginTop: size(12), color: theme.text_color_medium, fontSize: theme.font_size_xl, lineHeight: size(32) },
  // More words than fit run on to the edge of the panel.
  words: { marginTop: size(16), marginRight: -aside },
  word: { fontSize: theme.font_size_xxl },
  keynote: { fontSize: size(22) },
})

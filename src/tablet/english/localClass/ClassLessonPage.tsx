/*
 * Shows one lesson of a class: a picture that opens its preview video, and below it up to four
 * blocks of text. The page asks lessonModel for the lesson by its id and reads the result back
 * from the same model, so title and body appear once the lesson is stored. BasePage gets the load
 * itself. Each text reaches LessonText as a list of columns, whether it fills one or more.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { type LessonInfo, lessonModel } from '@/core/models/lessonModel'
import { useAsyncLoad } from '@/core/useFetch'
import { getLessonName } from '@/core/utils/names'
import { getWholeUrl } from '@/core/utils/url'
import { formatField, useTexts } from '@/i18n'
import ground from '@/static/local-class/ground.svg'
import lessonBanner from '@/static/local-class/lesson_banner.svg'
import noVideo from '@/static/local-class/no_video.svg'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { I18nText } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { VideoPage } from '../../components/videoPage'
import { splitColumns } from './splitColumns'

type LessonTextProps = { title: string; columns: string[] }
/**
 * The columns share the width evenly, as each text has flex 1. The index will do as a key, because
 * the columns hold no state and keep their order.
 */
const LessonText = ({ title, columns }: LessonTextProps) => (
  <View style={styles.block}>
    <I18nText isBold style={styles.title}>
      {title}
    </I18nText>
    <View style={styles.columns}>
      {columns.map((text, index) => (
        <I18nText key={index} style={styles.text}>
          {text}
        </I18nText>
      ))}
    </View>
  </View>
)

const LessonContent = ({ lesson }: { lesson: LessonInfo }) => {
  const t = useTexts()
  // Just the first preview counts. Without one the picture changes, the touch is disabled, and the
  // button role goes as well.
  const video = lesson.previewHD?.[0]
  // The text comes from the field that formatField names, with an empty string if that one is
  // missing. The array around it makes a single column.
  const read = (field: 'story' | 'grammar' | 'culture') => [lesson[formatField(field, false)] ?? '']
  // The plain field decides whether a block is drawn. The sentences skip read: they are split into
  // columns instead, so 11 lines stand as 6 and 5.
  return (
    <View style={styles.card}>
      <Touchable
        disabled={!video}
        accessibilityRole={video ? 'button' : 'none'}
        accessibilityLabel={t('spoken:play')}
        onPress={() => video && VideoPage.show({ url: getWholeUrl(video) })}
      >
        <Picture source={video ? lessonBanner : noVideo} style={styles.video} />
      </Touchable>
      {!!lesson.story && <LessonText title={t('class:studyAims')} columns={read('story')} />}
      {!!lesson.grammar && <LessonText title={t('class:focusGrammar')} columns={read('grammar')} />}
      {!!lesson.culture && <LessonText title={t('class:coreWords')} columns={read('culture')} />}
      {!!lesson.sentence && <LessonText title={t('class:keySentence')} columns={splitColumns(lesson.sentence)} />}
    </View>
  )
}

/** What a lesson at a local school is about. */
export default function ClassLessonPage({ lessonId }: { lessonId: number }) {
  const load = useAsyncLoad([lessonId], () => lessonModel.getLesson(lessonId))
  const lesson = lessonModel.useLesson(lessonId)
  return (
    <BasePage
      backgroundProps={{ color: theme.home_color, image: ground }}
      navBarProps={{ title: lesson && getLessonName(lesson.name), titleStyle: styles.pageTitle, fixed: false }}
      load={load}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        {lesson && <LessonContent lesson={lesson} />}
      </ScrollView>
    </BasePage>
  )
}

/**
 * The video fills the card between its paddings: 1016 - 2 * 80 = 856. A change to one of these
 * numbers needs the others changed too.
 */
const styles = StyleSheet.create({
  pageTitle: { color: theme.text_color_medium, fontSize: size(32) },
  page: { alignItems: 'center', paddingBottom: size(40) },
  card: {
    width: size(1016),
    minHeight: size(682),
    paddingVertical: size(48),
    paddingHorizontal: size(80),
    ...theme.panel,
  },
  video: { width: size(856), height: size(280) },
  block: { marginTop: size(32), gap: size(12) },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_xxl },
  columns: { flexDirection: 'row', gap: size(24) },
  text: { flex: 1, color: theme.text_color_normal, fontSize: theme.font_size_lg, lineHeight: size(32) },
})

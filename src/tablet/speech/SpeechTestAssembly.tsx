/*
 * Shows the practice of a lesson as one tile inside a titled section. The course and lesson ids
 * become a homework description, from which the hook returns the tile's title, its icon and the
 * function that a press runs. The tile itself keeps no state.
 */
import { StyleSheet } from 'react-native'
import { COURSE_PAGE_THEME } from '@/core/constants/pageColors'
import { AppId } from '@/core/constants/subjects'
import { useTexts } from '@/i18n'
import { Picture } from '../components/picture'
import { I18nText } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { useReviewedHomework } from '../courses/useReviewedHomework'
import { SpeechSectionBlock } from './SpeechSectionBlock'

/** The practice after a lesson, which a teacher reviews. */
export const SpeechTestAssembly = ({ courseId, lessonId }: { courseId: number; lessonId: number }) => {
  const t = useTexts()
  // The page colour is looked up by course id, so a course without an entry in the table passes
  // undefined here.
  const homework = { courseId, lessonId, appId: AppId.Speech, pageColor: COURSE_PAGE_THEME[courseId] }
  const { title, icon, open } = useReviewedHomework('speechLesson:practice', homework)
  // The tile is passed as children and there is no desc, so it is the tile that keeps
  // SpeechSectionBlock from returning null.
  return (
    <SpeechSectionBlock title={t('speechLesson:practiceTitle')}>
      <Touchable givesWay style={styles.tile} onPress={open} accessibilityLabel={title}>
        <Picture source={icon} style={styles.icon} />
        <I18nText style={styles.title}>{title}</I18nText>
      </Touchable>
    </SpeechSectionBlock>
  )
}

const styles = StyleSheet.create({
  tile: {
    width: size(300),
    height: size(90),
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(6),
    borderRadius: size(8),
    borderWidth: theme.border_width_sm,
    borderColor: theme.border_color,
  },
  icon: { width: size(32), height: size(32) },
  title: { color: theme.brandPrimary, fontSize: theme.font_size_md },
})

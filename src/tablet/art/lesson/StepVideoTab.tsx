import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import type { LessonInfo } from '@/core/models/lessonModel'
import { getVideoSnapshot } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { DefaultImage } from '../../components/defaultImage'
import { PlayMark } from '../../components/playMark'
import { SlideIn } from '../../components/slideIn'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { listSteps } from './lessonFilms'

/** How the painting of the lesson is made. */
export const StepVideoTab = ({ lesson }: { lesson: LessonInfo }) => {
  const t = useTexts()
  const navigation = useNavigation()
  const songList = listSteps(lesson)
  const [first] = songList
  return (
    <SlideIn x={size(786)} duration={264}>
      <Touchable
        givesWay
        style={styles.frame}
        onPress={() => navigation.navigate('StepVideoPage', { songList, lessonId: lesson.id })}
        accessibilityLabel={t('course:stepVideo')}
      >
        <DefaultImage url={first && getVideoSnapshot(first.uri)} style={styles.picture} />
        <PlayMark side={80} style={styles.mark} />
      </Touchable>
    </SlideIn>
  )
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: size(13),
    borderRadius: size(44),
    backgroundColor: 'rgba(255, 253, 243, 0.6)',
  },
  picture: { width: size(665), height: size(374), borderRadius: size(36) },
  mark: { position: 'absolute' },
})

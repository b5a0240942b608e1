import { StyleSheet, View } from 'react-native'
import { CourseSeriesId } from '@/core/constants/courses'
import { LessonStatus } from '@/core/constants/lessons'
import { setCountryByStorage } from '@/i18n'
import type { Exhibit } from '@/workbench/exhibits'
import { LessonProgressStatusTag } from '../lessonProgressStatusTag'
import { size } from '../theme'
import { PlaybackButton } from '.'

/** A family in China without replays, who are told where to ask. */
const Buttons = () => {
  setCountryByStorage('CN')
  return (
    <View style={styles.column}>
      {[1, 2].map((roomId) => (
        <PlaybackButton key={roomId} roomId={roomId} seriesId={CourseSeriesId.Base} status={LessonStatus.Done}>
          <LessonProgressStatusTag status={LessonStatus.Done} />
        </PlaybackButton>
      ))}
    </View>
  )
}

export const exhibits: Exhibit[] = [{ name: 'PlaybackButton', show: () => <Buttons /> }]

const styles = StyleSheet.create({
  column: { height: size(500), marginLeft: size(100), justifyContent: 'space-between' },
})

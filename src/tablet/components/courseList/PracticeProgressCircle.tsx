/*
 * Draws a ring around the picture of the practice task, filled by a percentage. A missing progress
 * counts as 0 and gives an empty ring, while 100 or more gives nothing at all.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { TASK_LIST, TaskId } from '@/core/constants/tasks'
import { Picture } from '../picture'
import { ProgressCircle } from '../progressCircle'
import { size, theme } from '../theme'

/** How much of a lesson's practice is done, as long as something is left. */
export const PracticeProgressCircle = memo(({ progress = 0 }: { progress?: number }) =>
  progress >= 100 ? null : (
    <View style={styles.box}>
      <View style={StyleSheet.absoluteFill}>
        <ProgressCircle
          progress={progress}
          radius={size(16)}
          borderWidth={size(3)}
          color={theme.progress_color}
          bgColor={theme.progress_ground}
        />
      </View>
      <Picture source={TASK_LIST[TaskId.Practice].image} style={styles.picture} />
    </View>
  ),
)

/**
 * The box is as wide as the ring's diameter, twice the radius of 16, and centres the picture
 * inside it. Change the three sizes together.
 */
const styles = StyleSheet.create({
  box: { width: size(32), height: size(32), alignItems: 'center', justifyContent: 'center' },
  picture: { width: size(16), height: size(16) },
})

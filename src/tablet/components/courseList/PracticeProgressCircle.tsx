import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { TASK_LIST, TaskId } from '@/core/constants/tasks'
import { Picture } from '../picture'
import { ProgressCircle } from '../progressCircle'
import { screenScale } from '../theme'

/** How much of a lesson's practice is done, as long as something is left. */
export const PracticeProgressCircle = memo(({ progress = 0 }: { progress?: number }) =>
  progress >= 100 ? null : (
    <View style={styles.box}>
      <View style={StyleSheet.absoluteFill}>
        <ProgressCircle
          progress={progress}
          radius={16 * screenScale}
          borderWidth={3 * screenScale}
          color="#69D26E"
          bgColor="#F3F3F3"
        />
      </View>
      <Picture source={TASK_LIST[TaskId.Practice].image} style={styles.picture} />
    </View>
  ),
)

const styles = StyleSheet.create({
  box: { width: 32 * screenScale, height: 32 * screenScale, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 16 * screenScale, height: 16 * screenScale },
})

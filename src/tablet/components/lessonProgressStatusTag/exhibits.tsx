/*
 * Draws a tag for each value of LessonStatus in one row, on a base fill that lets the pale tag
 * colours stand out. None has no look, so it draws nothing and takes no room.
 */
import { StyleSheet, View } from 'react-native'
import { LessonStatus } from '@/core/constants/lessons'
import type { Exhibit } from '@/workbench/exhibits'
import { size, theme } from '../theme'
import { LessonProgressStatusTag } from '.'

export const exhibits: Exhibit[] = [
  {
    name: 'LessonProgressStatusTag, every status',
    show: () => (
      <View style={styles.row}>
        {Object.values(LessonStatus).map((status) => (
          <LessonProgressStatusTag key={status} status={status} />
        ))}
      </View>
    ),
  },
]

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: size(12),
    padding: size(20),
    borderRadius: theme.radius_md,
    backgroundColor: theme.fill_base,
  },
})

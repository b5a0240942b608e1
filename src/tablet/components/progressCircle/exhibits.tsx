import { StyleSheet, View } from 'react-native'
import type { Exhibit } from '@/workbench/exhibits'
import { size, theme } from '../theme'
import { ProgressCircle } from '.'

export const exhibits: Exhibit[] = [
  {
    name: 'ProgressCircle at 0, 2, 50, 99 and 100',
    show: () => (
      <View style={styles.row}>
        {[0, 2, 50, 99, 100].map((progress) => (
          <ProgressCircle
            key={progress}
            progress={progress}
            radius={size(40)}
            borderWidth={size(8)}
            color="#69D26E"
            bgColor="#F3F3F3"
          />
        ))}
      </View>
    ),
  },
]

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: size(16),
    padding: size(20),
    borderRadius: theme.radius_md,
    backgroundColor: theme.fill_base,
  },
})

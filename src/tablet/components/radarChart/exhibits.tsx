/*
 * Shows the radar chart with three to six categories, and once with plain titles and no
 * percentages. Each exhibit is made by one helper, which puts the chart on a card and gives it
 * other colours in the adult style.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Exhibit } from '@/workbench/exhibits'
import { size, theme } from '../theme'
import { RadarChart } from '.'

const chart = (name: string, props: ComponentProps<typeof RadarChart>): Exhibit => ({
  name: `RadarChart, ${name}`,
  // The exhibit's own props come last, so a colour given there would hold over the adult one.
  show: ({ isAdultStyle }) => (
    <View style={styles.card}>
      <RadarChart {...(isAdultStyle && { strokeColor: '#5C7DFE', fillColor: 'rgba(92, 125, 254, 0.2)' })} {...props} />
    </View>
  ),
})

/**
 * 59.9 is rounded down to 59, so grammar misses the default mark of 60.
 */
const three = { listening: 90, grammar: 59.9, vocabulary: 74 }
/**
 * There is no overall value here, which leaves the middle of the chart empty.
 */
const four = { listening: 100, grammar: 80, vocabulary: 60, reading: 0 }
const five = { listening: 85, grammar: 55, vocabulary: 92, reading: 70, pronunciation: 64 }
const six = { ...five, comprehension: 78 }

export const exhibits: Exhibit[] = [
  chart('3 categories', { summary: { overall: 92.7, ...three } }),
  chart('4 categories', { summary: four }),
  chart('5 categories', { summary: { overall: 73, ...five }, title: 'Total', scale: 1.3 }),
  chart('6 categories', { summary: { overall: 74, ...six } }),
  chart('without percentages', {
    summary: { Fluency: 66, Accuracy: 33, Interaction: 99, Vocabulary: 80, Focus: 72 },
    testCategoryData: {
      Fluency: 'Fluency',
      Accuracy: 'Accuracy',
      Interaction: 'Interaction',
      Vocabulary: 'Vocabulary',
      Focus: 'Focus',
    },
    hidePercent: true,
  }),
]

const styles = StyleSheet.create({
  card: {
    width: size(500),
    paddingVertical: size(70),
    ...theme.panel,
  },
})

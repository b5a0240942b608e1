import dayjs from 'dayjs'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { barHeight } from '../BottomActionBar'

/** When a class can be had. */
export type ClassTime = { beginAt: number; isFull: boolean; id?: number }
/** Two classes may begin at the same time. */
const toKey = ({ id, beginAt }: ClassTime) => id ?? beginAt

/** Half past midnight is 0:30, and not 12:30. */
export const formatTime = (beginAt: number) => {
  const time = dayjs.unix(beginAt)
  return time.format(time.hour() ? 'h:mm' : 'H:mm')
}

type TimeGridProps = { times: ClassTime[]; chosen?: ClassTime; onChoose(time: ClassTime): void }

export const TimeGrid = ({ times, chosen, onChoose }: TimeGridProps) => {
  const t = useTexts()
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <Text style={styles.caption}>{t('adultEnglishCourse:selectATimeBelow')}</Text>
      <View style={styles.grid} role="radiogroup">
        {times.map((time) => {
          const isChosen = !!chosen && toKey(time) === toKey(chosen)
          const color = time.isFull && styles.fullText
          return (
            <Touchable
              key={toKey(time)}
              style={[styles.time, time.isFull && styles.full, isChosen && styles.chosen]}
              disabled={time.isFull}
              onPress={() => onChoose(time)}
              accessibilityRole="radio"
              aria-checked={isChosen}
            >
              <Text style={[styles.hour, color]}>{formatTime(time.beginAt)}</Text>
              <Text style={[styles.half, color]}>{` ${dayjs.unix(time.beginAt).format('A')}`}</Text>
            </Touchable>
          )
        })}
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: size(24), paddingHorizontal: size(32), paddingBottom: barHeight + size(16) },
  caption: { marginLeft: size(8), marginBottom: size(12), color: theme.text_color_normal, fontSize: size(15) },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  time: {
    width: size(150),
    height: size(44),
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    margin: size(8),
    paddingTop: size(9),
    borderWidth: size(2),
    borderColor: theme.border_color,
    borderRadius: size(12),
    backgroundColor: theme.fill_base,
  },
  full: { borderColor: theme.line_color, backgroundColor: theme.line_color },
  chosen: { borderColor: theme.adultPrimary },
  hour: { color: theme.text_color_strong, fontSize: size(17) },
  half: { color: theme.text_color_strong, fontSize: size(12) },
  fullText: { color: theme.text_color_disabled },
})

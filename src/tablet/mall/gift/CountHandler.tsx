/*
 * Draws a label and a count between a minus and a plus button. It holds no number of its own: the
 * count comes in as a prop, a press only calls back, and the row changes when the owner passes a
 * new count. The lower bound is set here, the upper one by the owner through disableIncrease.
 */
import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type StepProps = { sign: '+' | '−'; disabled: boolean; onPress(): void }

const Step = ({ sign, disabled, onPress }: StepProps) => (
  <Touchable style={[styles.step, disabled && styles.disabled]} disabled={disabled} onPress={onPress} hitSlop={size(6)}>
    <Text style={[styles.sign, disabled && styles.disabledSign, GothamFont.bold]}>{sign}</Text>
  </Touchable>
)

/**
 * The minus is disabled at exactly 1, not below it, so the owner has to start at 1 or more and
 * move in whole steps. From 2 one press leads to 1 and ends there.
 */
type CountHandlerProps = { count: number; onDecrease(): void; onIncrease(): void; disableIncrease: boolean }

/** How many of it. */
export const CountHandler = ({ count, onDecrease, onIncrease, disableIncrease }: CountHandlerProps) => {
  const t = useTexts()
  return (
    <View style={styles.row}>
      <Text bold style={styles.title}>
        {t('mall:amount')}
      </Text>
      <Step sign="−" disabled={count === 1} onPress={onDecrease} />
      <Text style={[styles.count, GothamFont.bold]} testID="amount">
        {count}
      </Text>
      <Step sign="+" disabled={disableIncrease} onPress={onIncrease} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, color: theme.text_color_strong, fontSize: theme.font_size_xl },
  step: {
    width: size(40),
    height: size(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(20),
    backgroundColor: theme.brandPrimary,
  },
  disabled: { backgroundColor: theme.line_color },
  sign: { color: theme.text_color_inverse, fontSize: theme.font_size_xxl, lineHeight: size(28) },
  disabledSign: { color: theme.text_color_disabled },
  count: { width: size(64), color: theme.text_color_strong, fontSize: theme.font_size_xxl, textAlign: 'center' },
})

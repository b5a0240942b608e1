import { range } from 'es-toolkit'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import finished from '@/static/icons/finished.svg'
import slider from '@/static/tabs/number_slider.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { type ArtUnit, isUnitFinished } from './artUnits'

const amount = 9

type UnitButtonsProps = { units: ArtUnit[]; activeUnit: number; onPress(index: number): void }

/** A trial and eight units: a course has room for all of them from the start. */
export const UnitButtons = ({ units, activeUnit, onPress }: UnitButtonsProps) => {
  const t = useTexts()
  return (
    <View style={styles.row} role="tablist">
      {range(amount).map((index) => {
        const isActive = index === activeUnit
        const isDone = isUnitFinished(units[index])
        return (
          <Touchable
            key={index}
            style={styles.button}
            disabled={isActive}
            onPress={() => onPress(index)}
            accessibilityRole="tab"
            aria-selected={isActive}
          >
            {isActive && <Picture source={slider} style={styles.slider} />}
            {index ? (
              <Text style={[styles.number, isActive && styles.active]}>{index}</Text>
            ) : (
              <Text bold style={[styles.trial, isActive && styles.active, isDone && styles.besideMark]}>
                {t('course:trialUnit')}
              </Text>
            )}
            {!isActive && index !== amount - 1 && index !== activeUnit - 1 && <View style={styles.divider} />}
            {isDone && <Picture source={finished} style={styles.mark} />}
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    borderTopLeftRadius: size(16),
    borderTopRightRadius: size(16),
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
  },
  button: { width: size(80), height: size(60), alignItems: 'center', justifyContent: 'center' },
  // It flares out under its neighbours, and no line may part it from its page.
  slider: { position: 'absolute', top: size(0.5), left: size(-16), width: size(112), height: size(60) },
  number: { ...GothamFont.bold, color: 'rgba(255, 255, 255, 0.8)', fontSize: theme.font_size_xxl },
  trial: { color: 'rgba(255, 255, 255, 0.8)', fontSize: theme.font_size_xl },
  active: { color: theme.text_color_medium },
  besideMark: { marginRight: size(15) },
  divider: {
    position: 'absolute',
    right: 0,
    width: theme.border_width_md,
    height: size(22),
    backgroundColor: 'rgba(0, 0, 0, 0.08)',
  },
  mark: { position: 'absolute', top: size(5), right: size(10), width: size(18), height: size(18) },
})

import { useEffect, useMemo, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import alertHappy from '@/static/states/alert_happy.svg'
import { Icon, icons } from '../icon'
import { showOverlay } from '../overlay'
import { Picture } from '../picture'
import { usePopIn } from '../popIn'
import { Text } from '../text'
import { GothamFont, screenScale, theme } from '../theme'
import { Touchable } from '../touchable'
import { drawChoices, drawFactors } from './question'

type ParentVerifyDialogProps = { callback(passed: boolean): void; onHide(): void }

const ParentVerifyDialog = ({ callback, onHide }: ParentVerifyDialogProps) => {
  const t = useTexts()
  const { ref, style, close } = usePopIn(onHide)
  const [[a, b], setFactors] = useState(drawFactors)
  const choices = useMemo(() => drawChoices(a * b), [a, b])
  const [chosen, setChosen] = useState(0)
  const isWrong = chosen !== 0 && chosen !== a * b

  useEffect(() => {
    if (!isWrong) return
    const next = setTimeout(() => {
      setFactors(drawFactors())
      setChosen(0)
    }, 300)
    return () => clearTimeout(next)
  }, [isWrong])

  const finish = (passed: boolean) => {
    if (close()) callback(passed)
  }
  const choose = (choice: number) => {
    // One answer for each question: trying all numbers quickly is no way through.
    if (chosen) return
    setChosen(choice)
    if (choice === a * b) finish(true)
  }

  const words = t('mall:verifyNumbers').split('_')
  return (
    <View ref={ref} style={styles.layer} role="dialog" aria-modal aria-label={t('mall:parentVerify')}>
      <View style={styles.backdrop} />
      <Animated.View style={[styles.card, style]}>
        <Picture source={alertHappy} style={styles.picture} />
        <Text bold style={styles.title}>
          {t('mall:parentVerify')}
        </Text>
        <View style={styles.question}>
          <Text bold style={styles.sum}>
            {words[a]}
            <Text style={GothamFont.bold}> x </Text>
            {words[b]}
            <Text style={GothamFont.bold}> = </Text>
          </Text>
          <View style={[styles.answer, isWrong && styles.wrong]}>
            <Text style={[styles.number, GothamFont.bold]}>{chosen || '?'}</Text>
          </View>
        </View>
        <View style={styles.choices}>
          {choices.map((choice) => (
            <Touchable key={choice} style={styles.choice} onPress={() => choose(choice)}>
              <Text style={[styles.choiceText, GothamFont.bold]}>{choice}</Text>
            </Touchable>
          ))}
        </View>
        <Icon
          source={icons.ic_page_close_sm}
          label={t('common:close')}
          style={styles.close}
          imageStyle={styles.closePicture}
          onPress={() => finish(false)}
        />
      </Animated.View>
    </View>
  )
}

/** A question that a parent answers and a young child does not. `callback` hears once whether it was passed. */
export const ParentVerify = {
  show: (callback: (passed: boolean) => void) => {
    const dialog = showOverlay(<ParentVerifyDialog callback={callback} onHide={() => dialog.destroy()} />)
    return dialog
  },
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 200,
    alignItems: 'center',
    justifyContent: 'center',
  },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    width: 460 * screenScale,
    height: 334 * screenScale,
    marginBottom: 160 * screenScale,
    alignItems: 'center',
    borderRadius: 36 * screenScale,
    backgroundColor: theme.fill_base,
  },
  picture: { position: 'absolute', top: -102 * screenScale, width: 360 * screenScale, height: 112 * screenScale },
  title: { marginTop: 30 * screenScale, color: theme.text_color_strong, fontSize: 20 * screenScale },
  question: { marginTop: 20 * screenScale, flexDirection: 'row', alignItems: 'center' },
  sum: { color: theme.text_color_strong, fontSize: 30 * screenScale },
  answer: {
    width: 80 * screenScale,
    height: 50 * screenScale,
    marginLeft: 8 * screenScale,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12 * screenScale,
    backgroundColor: 'rgba(254, 208, 62, 0.2)',
  },
  wrong: { borderWidth: 1.5 * screenScale, borderColor: '#FF6F6F' },
  number: { color: '#FFAB0A', fontSize: 30 * screenScale },
  choices: {
    width: 316 * screenScale,
    marginTop: 28 * screenScale,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 16 * screenScale,
  },
  choice: {
    width: 84 * screenScale,
    height: 60 * screenScale,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20 * screenScale,
    backgroundColor: '#FED03E',
  },
  choiceText: { color: theme.text_color_inverse, fontSize: 28 * screenScale },
  close: {
    position: 'absolute',
    top: -14 * screenScale,
    right: -14 * screenScale,
    width: 40 * screenScale,
    height: 40 * screenScale,
    borderRadius: 20 * screenScale,
    backgroundColor: theme.fill_base,
  },
  closePicture: { width: 20 * screenScale, height: 20 * screenScale },
})

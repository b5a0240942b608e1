/*
 * Asks for the product of two numbers in a dialog above the navigator and tells the caller whether
 * it was solved. `show` puts the dialog up as an overlay; a tap goes through `choose`, and a right
 * answer, the cross and the back key all end in `finish`. A wrong answer stays marked for a
 * moment, then a new question takes its place. The dialog has no limit on tries.
 */
import { useEffect, useMemo, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import alertHappy from '@/static/states/alert_happy.svg'
import { Icon, icons } from '../icon'
import { showOverlay } from '../overlay'
import { Picture } from '../picture'
import { useBackKey, usePopIn } from '../popIn'
import { Text } from '../text'
import { GothamFont, size, theme } from '../theme'
import { Touchable } from '../touchable'
import { drawChoices, drawFactors } from './question'

type ParentVerifyDialogProps = { callback(passed: boolean): void; onHide(): void }

const ParentVerifyDialog = ({ callback, onHide }: ParentVerifyDialogProps) => {
  const t = useTexts()
  const { ref, style, close } = usePopIn(onHide)
  // `drawFactors` is passed, not called, so React runs it for the first render alone.
  const [[a, b], setFactors] = useState(drawFactors)
  // A tap renders the dialog again; without the memo the choices would be drawn anew under the
  // finger.
  const choices = useMemo(() => drawChoices(a * b), [a, b])
  // 0 stands for no answer yet and shows as '?', so 0 cannot serve as a choice.
  const [chosen, setChosen] = useState(0)
  const isWrong = chosen !== 0 && chosen !== a * b

  // With 3 x 4 a tap on 11 shows 11 in a red frame for 300 ms. Then new factors come and `chosen`
  // returns to 0, which lets taps through again and makes `isWrong` false, so that the next
  // mistake starts a new timer. The cleanup stops the timer if the dialog goes first.
  useEffect(() => {
    if (!isWrong) return
    const next = setTimeout(() => {
      setFactors(drawFactors())
      setChosen(0)
    }, 300)
    return () => clearTimeout(next)
  }, [isWrong])

  // `callback` depends on what `close()` returns, so a way out that `close` turns down is not
  // reported.
  const finish = (passed: boolean) => {
    if (close()) callback(passed)
  }
  // Whatever it asks about lies below, and must not go while it asks.
  useBackKey(() => finish(false))
  const choose = (choice: number) => {
    // One answer for each question: trying all numbers quickly is no way through.
    if (chosen) return
    setChosen(choice)
    // `chosen` keeps the right answer, so further taps are ignored while the dialog closes.
    if (choice === a * b) finish(true)
  }

  // The translation is one string of number words joined by '_', and a factor is the index into
  // it: 3 takes the fourth piece. It needs a piece for every factor that can be drawn.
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
          label={t('spoken:close')}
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
    // `onHide` reads `dialog` before the line has finished assigning it, which works because it is
    // called later; a call during `showOverlay` would throw. Destroying the returned handle
    // removes the dialog without going through `finish`, so `callback` hears nothing.
    const dialog = showOverlay(<ParentVerifyDialog callback={callback} onHide={() => dialog.destroy()} />)
    return dialog
  },
}

/**
 * Three choices fit in a row: 3 × 84 and two gaps of 16 make 284 of the 316, and a fourth would
 * need 384. `space-between` then widens the gaps to 32. The picture starts 102 above the card and
 * is 112 high, so it overlaps the card by 10.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 200,
    alignItems: 'center',
    justifyContent: 'center',
  },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    width: size(460),
    height: size(334),
    marginBottom: size(160),
    alignItems: 'center',
    ...theme.panel,
  },
  picture: { position: 'absolute', top: size(-102), width: size(360), height: size(112) },
  title: { marginTop: size(30), color: theme.text_color_strong, fontSize: theme.font_size_xl },
  question: { marginTop: size(20), flexDirection: 'row', alignItems: 'center' },
  sum: { color: theme.text_color_strong, fontSize: size(30) },
  answer: {
    width: size(80),
    height: size(50),
    marginLeft: size(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(12),
    backgroundColor: 'rgba(254, 208, 62, 0.2)',
  },
  wrong: { borderWidth: size(1.5), borderColor: theme.errorColor },
  number: { color: '#FFAB0A', fontSize: size(30) },
  choices: {
    width: size(316),
    marginTop: size(28),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: size(16),
  },
  choice: {
    width: size(84),
    height: size(60),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(20),
    backgroundColor: '#FED03E',
  },
  choiceText: { color: theme.text_color_inverse, fontSize: size(28) },
  close: {
    position: 'absolute',
    top: size(-14),
    right: size(-14),
    width: size(40),
    height: size(40),
    borderRadius: size(20),
    backgroundColor: theme.fill_base,
  },
  closePicture: { width: size(20), height: size(20) },
})

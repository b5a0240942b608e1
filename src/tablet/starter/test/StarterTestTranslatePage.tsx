import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useClassStart } from '@/core/models/classroomModel'
import { LottieView } from '../../components/lottieView'
import { BasePage } from '../../components/page'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { findCategory } from './categories'
import { cacheLottieModel, getQuestions, loadFilms } from './films'
import { playCategorySound } from './starterTestSounds'
import type { StarterRun } from './types'

/** Names the next part of a test, and uses the time to read its animations. */
export default function StarterTestTranslatePage(run: StarterRun) {
  const navigation = useNavigation()
  const entry = findCategory(run.category)
  // No part begins below a class.
  useClassStart(() => {
    if (navigation.isFocused()) navigation.goBack()
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: a part begins once
  useEffect(() => {
    const category = run.category.toLowerCase()
    let timer: ReturnType<typeof setTimeout>
    const wait = (time: number) =>
      new Promise((resolve) => {
        timer = setTimeout(resolve, time)
      })
    const announce = async () => {
      await wait(500)
      const announcement = new Promise<void>((resolve) => playCategorySound(category, () => resolve()))
      await wait(1000)
      // A film would cut it off.
      if (category === 'video') await Promise.race([announcement, wait(2000)])
    }
    let isGone = false
    // The questions' own screen comes meanwhile too.
    const screen = import('./StarterTestContentPage').catch(() => {})
    Promise.all([announce(), loadFilms(getQuestions(run)), screen]).then(([, films]) => {
      // Another part may have begun, with films of its own.
      if (isGone) return
      cacheLottieModel.setLottie(films)
      navigation.dispatch(StackActions.replace('StarterTestContentPage', { ...run, category }))
    })
    return () => {
      isGone = true
      clearTimeout(timer)
    }
  }, [])

  return (
    <BasePage hideNavBar backgroundProps={{ color: theme.fill_base }} showContent contentContainerStyle={styles.page}>
      <LottieView
        lottieSource={entry?.film}
        imageSource={entry?.image}
        lottieProps={{ autoPlay: true, loop: true }}
        style={styles.picture}
      />
      <Text style={styles.title}>{entry?.titleEn}</Text>
    </BasePage>
  )
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: size(300), height: size(300) },
  title: { ...GothamFont.bold, marginTop: size(16), color: theme.text_color_medium, fontSize: size(48), lineHeight: size(58) },
})

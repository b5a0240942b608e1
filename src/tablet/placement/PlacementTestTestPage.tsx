import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { i18n, useTexts } from '@/i18n'
import { useLeaving } from '../components/alert/useLeaving'
import { icons } from '../components/icon'
import { BasePage } from '../components/page'
import { QuestionCard } from '../exercises/freeCombo/QuestionCard'
import { questionTypes } from '../exercises/freeCombo/questionTypes'
import { FooterButton } from '../exercises/question/FooterButton'
import { Pet } from '../exercises/question/Pet'
import { PlacementEncouragePage, PlacementTestReadyPage, ReadyPageType } from './interludes'
import type { PlacementQuestionSet } from './placementModels'
import { usePlacementRun } from './usePlacementRun'

type PlacementTestTestPageProps = { gradeTestData: PlacementQuestionSet; showWarmUpPage?: boolean }

/** The placement test: one question at a time, until the school knows the level. */
const PlacementTestTestPage = ({ gradeTestData, showWarmUpPage = false }: PlacementTestTestPageProps) => {
  const t = useTexts()
  const { goBack } = useNavigation()
  const test = usePlacementRun(gradeTestData, showWarmUpPage)
  const { question, interlude } = test
  const close = useLeaving(goBack, {
    title: t('common:hint'),
    content: t('placementTest:backHint'),
    buttons: [{ text: i18n.t('common:cancel2') }, { text: i18n.t('common:confirm2'), onPress: goBack }],
  })

  const drawInterlude = () => {
    if (!interlude) return null
    if (interlude === 'warmUp' || interlude === 'ready') {
      return (
        <PlacementTestReadyPage
          pageType={interlude === 'warmUp' ? ReadyPageType.WarmUp : ReadyPageType.Ready}
          onHidePage={test.closeInterlude}
          onRealStartEvent={test.start}
        />
      )
    }
    return <PlacementEncouragePage stage={interlude} onCloseEvent={test.closeInterlude} />
  }
  return (
    <BasePage
      backgroundProps={{ color: '#BBECFF' }}
      navBarProps={{ onlyLeftButton: true, leftIcon: icons.ic_page_close, onLeftPress: close }}
      hideNavBar={!!interlude}
      showSpin={test.isSpinning}
      spinType="system"
      showContent
    >
      <View style={styles.content}>
        {!interlude && question && (
          <>
            <QuestionCard
              key={question.id}
              question={question}
              answer={test.answer}
              // An answer can be changed until the next question, and nothing says whether it is right. A voice gets its stars.
              mode={questionTypes[question.type]?.isSpoken ? 'practice' : 'exam'}
              onAnswer={test.onAnswer}
              courseId={1}
              lessonId={1}
              swiper={{
                disabled: true,
                from: test.slidesIn ? 'right' : undefined,
                isLeaving: test.isLeaving,
                onNext: test.goNextTest,
              }}
            />
            <FooterButton title={t('test:next')} disabled={!test.answer} isAdultStyle={false} onPress={test.goOn} />
          </>
        )}
      </View>
      <Pet />
      {drawInterlude()}
    </BasePage>
  )
}

export default PlacementTestTestPage

const styles = StyleSheet.create({ content: { flex: 1, alignItems: 'center' } })

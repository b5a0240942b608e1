import { StyleSheet } from 'react-native'
import { useTexts } from '@/i18n'
import { Text } from '../../components/text'
import { theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { LevelTest, TestedSubject } from './useLevelTest'

type AnswersLinkProps = { test: LevelTest; subject: TestedSubject; color: string }

/** Leads to the answers of a test that was passed, and to another try at one that was not. */
export const AnswersLink = ({ test: { isPassed, isResetting, review, retest }, subject, color }: AnswersLinkProps) => {
  const t = useTexts()
  return (
    <Touchable disabled={isResetting} onPress={() => (isPassed ? review : retest)(subject)}>
      <Text style={[styles.link, { color }]}>
        {t(isPassed ? 'upgradeTestResult:reviewBtnText' : 'upgradeTestResult:retestBtnText')}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({ link: { fontSize: theme.font_size_xxl, textDecorationLine: 'underline' } })

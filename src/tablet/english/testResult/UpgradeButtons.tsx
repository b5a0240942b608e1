import { StyleSheet, View } from 'react-native'
import { upgradeModel } from '@/core/models/upgradeModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { useTexts } from '@/i18n'
import { Alert } from '../../components/alert'
import { Button } from '../../components/button'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { AnswersLink } from './AnswersLink'
import type { Upgrade } from './levelResult'
import type { LevelTest, TestedSubject } from './useLevelTest'

type UpgradeButtonsProps = {
  test: LevelTest
  upgrade: Upgrade
  subject: TestedSubject
  justFinished: boolean
  /** The learner goes on without having passed, and is now at this level. */
  onUpgrade(level: number): void
  onLeave(): void
}

/** The ways on from a level's test: learn again, begin the next level, look at the answers, try once more. */
export const UpgradeButtons = ({ test, upgrade, subject, justFinished, onUpgrade, onLeave }: UpgradeButtonsProps) => {
  const t = useTexts()
  const isUpgrading = upgradeModel.upgradeLevel.useLoading()
  const { isPassed, canRestudy, restudy } = test
  const { course, isActive, isReading, isAnnounced } = upgrade
  const leadsOn = isAnnounced || (isActive && isReading)

  const startNextLevel = async (courseId: number) => {
    try {
      await upgradeModel.upgradeLevel(courseId)
    } catch {
      return Toast.show(t('upgradeTestResult:upgradeFail'))
    }
    try {
      const [{ response }] = await Promise.all([userModel.getUserInfo(), userCourseListModel.getCourseList(false)])
      onUpgrade(response.level)
      onLeave()
    } catch {
      Toast.show(t('common:netError'))
    }
  }
  const confirmNextLevel = (courseId: number) =>
    Alert.show({
      title: t('common:hint'),
      content: t('upgradeTestResult:upgradeConfirmTips'),
      buttons: [{ text: t('common:cancel') }, { text: t('common:confirm'), onPress: () => startNextLevel(courseId) }],
    })

  const nextLevelStyle = [styles.button, canRestudy && styles.outlined]
  return (
    <View style={styles.group}>
      {canRestudy && <Button title={t('upgradeTestResult:restudyBtnText')} style={styles.button} onPress={restudy} />}
      {leadsOn && isPassed && justFinished && (
        <Button title={t('upgradeTestResult:upgradeBtnText2')} style={nextLevelStyle} onPress={onLeave} />
      )}
      {leadsOn && !isPassed && course && (
        <Button
          title={t('upgradeTestResult:upgradeBtnText1')}
          style={nextLevelStyle}
          disabled={isUpgrading}
          onPress={() => confirmNextLevel(course.id)}
        />
      )}
      <AnswersLink test={test} subject={subject} color={theme.text_color_inverse} />
    </View>
  )
}

const styles = StyleSheet.create({
  group: { alignItems: 'center', gap: size(28), marginTop: size(4), marginBottom: size(60) },
  button: {
    width: size(540),
    height: size(64),
    borderRadius: size(32),
    backgroundColor: theme.errorColor,
  },
  outlined: { borderWidth: size(2), borderColor: theme.fill_base, backgroundColor: 'transparent' },
})

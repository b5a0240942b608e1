import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { userModel } from '@/core/models/userModel'
import { getAge } from '@/core/utils'
import { Button } from '../components/button'
import { Picture, type PictureSource } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { CoursePanelPage } from './CoursePanelPage'
import { NotSuitableSection } from './NotSuitableSection'

type SurveyGateProps = {
  title?: string
  picture: PictureSource
  text: string
  buttonTitle: string
  /** Whether a subject has courses for an age. */
  isSuitable(age: number): boolean
  openSurvey(): void
  corner?: ReactNode
  /** Of the page, and of the button on it. */
  color?: string
  buttonColor?: string
  firebaseScreen?: string
}

/** Before the first course of a subject, a survey or a test finds the learner's level. */
export const SurveyGate = ({ picture, text, buttonTitle, isSuitable, openSurvey, buttonColor, ...page }: SurveyGateProps) => {
  const birthday = userModel.use((user) => user.birthday)
  return (
    <CoursePanelPage {...page}>
      {birthday && !isSuitable(getAge(birthday)) ? (
        <NotSuitableSection />
      ) : (
        <>
          <Picture source={picture} style={styles.picture} />
          <Text style={styles.text}>{text}</Text>
          <Button large title={buttonTitle} style={!!buttonColor && { backgroundColor: buttonColor }} onPress={openSurvey} />
        </>
      )}
    </CoursePanelPage>
  )
}

const styles = StyleSheet.create({
  picture: { width: size(350), height: size(260) },
  text: {
    marginTop: size(24),
    marginBottom: size(48),
    color: theme.text_color_medium,
    fontSize: size(22),
    lineHeight: size(34),
    textAlign: 'center',
  },
})

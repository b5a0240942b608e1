/*
 * Turns a lesson's status into a small coloured tag, or into nothing. The status picks a pair of
 * colours from a table and also forms the key of the text, so a new status needs an entry in both
 * places.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { LessonStatus } from '@/core/constants/lessons'
import { useTexts } from '@/i18n'
import { Text } from '../text'
import { size, theme } from '../theme'
import { Touchable } from '../touchable'

const finished = { backgroundColor: '#F7FDF8', color: '#A1E3A4' }
/**
 * None is listed as undefined on purpose of the lookup: it finds no look, and the tag returns
 * null.
 */
const looks = {
  [LessonStatus.Booked]: { backgroundColor: '#FFF0F1', color: theme.errorColor },
  [LessonStatus.Reset]: { backgroundColor: '#FEF5F0', color: '#FF976D' },
  [LessonStatus.Done]: finished,
  [LessonStatus.Skipped]: finished,
  [LessonStatus.None]: undefined,
}

type LessonProgressStatusTagProps = {
  status?: LessonStatus
  /** Stands before the text. */
  icon?: ReactNode
  onPress?(): void
  style?: StyleProp<ViewStyle>
}

/** How far the learner is with a lesson, where there is something to tell. */
export const LessonProgressStatusTag = ({ status = LessonStatus.None, icon, onPress, style }: LessonProgressStatusTagProps) => {
  const t = useTexts()
  const look = looks[status]
  // This return must stay below useTexts, since hooks have to run in the same order in every
  // render, also when the status changes to or from None.
  if (!look) return null
  // Without onPress the tag is a plain View and does not take touches as a button.
  const Box = onPress ? Touchable : View
  return (
    <Box style={[styles.tag, { backgroundColor: look.backgroundColor }, style]} onPress={onPress}>
      {icon}
      <Text bold style={[styles.text, { color: look.color }]}>
        {t(`lessonStatus:${status}`)}
      </Text>
    </Box>
  )
}

const styles = StyleSheet.create({
  tag: {
    minWidth: size(72),
    height: size(26),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(8),
    borderRadius: size(8),
  },
  text: { fontSize: theme.font_size_md },
})

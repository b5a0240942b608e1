import { useState } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { OptionDirection, TestQuestionType } from '@/core/constants/tests'
import { size } from '../../components/theme'
import type { QuestionProps } from '../question/types'
import { getChoices, getChosenKey, getOptionStatus, isLocked, isTrueFalse, shuffleOption, toAnswer } from './choices'
import { AudioOption, TextOption, TrueFalseOption } from './options'
import { PictureOption } from './PictureOption'
import { TrueFalseExplanation } from './TrueFalseExplanation'

const pictureTypes = [TestQuestionType.PictureOptions, TestQuestionType.KnowledgePictureOptions]
const audioTypes = [TestQuestionType.AudioOptions, TestQuestionType.KnowledgeAudioOptions]

/** Few pictures are large, many are small. */
const pictureSizes: Record<number, { side: number; gap: number }> = { 3: { side: 300, gap: 26 }, 4: { side: 220, gap: 24 } }
const getPictureSize = (amount: number) => pictureSizes[amount] ?? { side: 360, gap: 40 }

export type ChoiceOptionsProps = Pick<QuestionProps, 'question' | 'answer' | 'mode' | 'isComplete' | 'onAnswer'> & {
  /** Else they stand in the question's own order. */
  isShuffled?: boolean
  /** Rows hold two options, a column one. */
  direction?: OptionDirection
  /** In design units; without it they are as large as their number allows. */
  pictures?: { side: number; gap: number; hideNames?: boolean }
  /** The signs of "true" and "false". */
  hideIcons?: boolean
  optionStyle?: StyleProp<ViewStyle>
  optionImageStyle?: StyleProp<ViewStyle>
  onLayout?(event: LayoutChangeEvent): void
  style?: StyleProp<ViewStyle>
}

/** What can be chosen in a question, whatever it is made of. It shows the choice, and the result where there is one. */
export const ChoiceOptions = ({
  isShuffled = true,
  direction = OptionDirection.Row,
  pictures,
  hideIcons,
  optionStyle,
  optionImageStyle,
  onLayout,
  style,
  ...state
}: ChoiceOptionsProps) => {
  const { question, answer, onAnswer } = state
  const [order] = useState(() => (isShuffled ? shuffleOption(question.options) : (question.options ?? []).map(({ id }) => id)))
  const choices = getChoices(question, order, answer)
  const isPictures = pictureTypes.includes(question.type)
  const options = choices.map((choice) => ({
    choice,
    status: getOptionStatus(choice, state, isPictures),
    isChosen: choice.key === getChosenKey(answer),
    isLocked: isLocked(state),
    hasSound: question.enableOptionSound !== false,
    onSelect: () => onAnswer(toAnswer(question, choices, choice)),
  }))

  if (isPictures) {
    const { side, gap, hideNames } = { hideNames: false, ...(pictures ?? getPictureSize(choices.length)) }
    return (
      <View style={[styles.pictures, style]} onLayout={onLayout} accessibilityRole="radiogroup">
        {options.map((option, index) => (
          <PictureOption
            key={option.choice.key}
            {...option}
            size={size(side)}
            gap={index ? size(gap) : 0}
            showsName={!hideNames && question.enableOptionText !== false}
            style={optionStyle}
            imageStyle={optionImageStyle}
          />
        ))}
      </View>
    )
  }

  const isRow = direction === OptionDirection.Row
  const hasLabels = isTrueFalse(question) || audioTypes.includes(question.type)
  const Option = isTrueFalse(question) ? TrueFalseOption : hasLabels ? AudioOption : TextOption
  const place = hasLabels ? (isRow ? styles.farFromLeft : styles.fromLeft) : isRow ? styles.amidst : styles.fromLeft
  return (
    <View style={[styles.list, place, style]} accessibilityRole="radiogroup">
      <View style={[styles.options, isRow && styles.rows]} onLayout={onLayout}>
        {options.map((option) => (
          <View key={option.choice.key} style={[isRow ? styles.half : styles.whole, optionStyle]}>
            <Option {...option} hideIcon={hideIcons} />
          </View>
        ))}
      </View>
      {isTrueFalse(question) && !!answer && isLocked(state) && !!question.explanation && (
        <TrueFalseExplanation text={question.explanation} isWide={isRow} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', justifyContent: 'center' },
  list: { flex: 1 },
  amidst: { paddingHorizontal: size(40) },
  fromLeft: { paddingLeft: size(64) },
  farFromLeft: { paddingLeft: size(160) },
  options: { alignSelf: 'stretch' },
  rows: { flexDirection: 'row', flexWrap: 'wrap' },
  half: { width: '50%', paddingRight: size(40) },
  whole: { width: '100%' },
})

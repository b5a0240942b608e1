import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { TextInput } from '../components/text'
import { size, theme } from '../components/theme'
import { Toast } from '../components/toast'
import { SurveyNextButton, SurveyOptionButton, SurveySelectRow, SurveyStepTitle } from './controls'
import { DIMNESS_TEXTBOOK_ID, OTHER_TEXTBOOK_ID, TEXTBOOK_SERIES } from './options'
import { SelectPopover } from './SelectPopover'
import type { StepProps } from './steps'

const noBooks = TEXTBOOK_SERIES.map(() => 0)

/** What is sent of the chosen books; nothing while there is no answer. */
export const toTextbookAnswer = (books: number[], special: number | undefined, text: string) => {
  if (special === DIMNESS_TEXTBOOK_ID) return { answer4: String(DIMNESS_TEXTBOOK_ID) }
  const ids = [...books.filter(Boolean), ...(special === OTHER_TEXTBOOK_ID ? [OTHER_TEXTBOOK_ID] : [])]
  return ids.length ? { answer4: ids.join(','), otherTextbooks: text.trim() } : undefined
}

/** The textbooks that the child knows already. */
export const SurveyTextbookSection = ({ nextHandle, isAdultStyle }: StepProps) => {
  const t = useTexts()
  const [books, setBooks] = useState(noBooks)
  const [special, setSpecial] = useState<number>()
  const [text, setText] = useState('')
  const list = useRef<ScrollView>(null)

  const chooseBook = (series: number, y: number) =>
    SelectPopover.show({
      popoverData: TEXTBOOK_SERIES[series]!.books,
      selectedValue: books[series],
      onPopoverPress: (id) => {
        setBooks((last) => last.map((book, index) => (index === series ? id : book)))
        setSpecial((last) => (last === DIMNESS_TEXTBOOK_ID ? undefined : last))
      },
      marginTop: y + size(20),
      isAdultStyle,
    })
  const chooseSpecial = (id: number) => {
    setSpecial(id)
    if (id === DIMNESS_TEXTBOOK_ID) setBooks(noBooks)
  }
  const goOn = () => {
    const answer = toTextbookAnswer(books, special, text)
    if (!answer) return Toast.show(t('survey:learningCourseSubtitle'))
    nextHandle(answer)
  }
  const drawSpecial = (id: number, name: 'survey:learningCourseOption5' | 'survey:learningCourseOption6') => (
    <SurveyOptionButton title={t(name)} selected={special === id} isAdultStyle={isAdultStyle} onPress={() => chooseSpecial(id)} />
  )

  return (
    <View style={styles.step}>
      <SurveyStepTitle
        title={t('survey:learningCourseTitle')}
        subtitle={t('survey:learningCourseSubtitle')}
        isAdultStyle={isAdultStyle}
      />
      <ScrollView
        ref={list}
        style={[styles.list, isAdultStyle && styles.listAdult]}
        contentContainerStyle={styles.rows}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {TEXTBOOK_SERIES.map((series, index) => (
          <SurveySelectRow
            key={series.name}
            name={t(series.name)}
            value={series.books.find(({ id }) => id === books[index])?.level}
            isAdultStyle={isAdultStyle}
            onPress={(y) => chooseBook(index, y)}
          />
        ))}
        <View style={styles.specials}>
          {drawSpecial(OTHER_TEXTBOOK_ID, 'survey:learningCourseOption5')}
          {drawSpecial(DIMNESS_TEXTBOOK_ID, 'survey:learningCourseOption6')}
        </View>
        {special === OTHER_TEXTBOOK_ID && (
          <TextInput
            style={styles.text}
            placeholder={t('survey:learningCourseTip')}
            placeholderTextColor={theme.text_color_disabled}
            value={text}
            onChangeText={setText}
            onLayout={() => list.current?.scrollToEnd()}
            maxLength={50}
            multiline
            returnKeyType="done"
          />
        )}
      </ScrollView>
      <SurveyNextButton isAdultStyle={isAdultStyle} style={styles.next} onPress={goOn} />
    </View>
  )
}

const styles = StyleSheet.create({
  step: { flex: 1, alignItems: 'center' },
  list: { flex: 1, width: size(526) },
  listAdult: { width: size(400) },
  rows: { gap: size(14), paddingTop: size(8) },
  specials: { flexDirection: 'row', justifyContent: 'space-between' },
  text: {
    height: size(88),
    paddingVertical: size(14),
    paddingHorizontal: size(20),
    borderRadius: size(20),
    backgroundColor: theme.fill_field,
    color: theme.text_color_medium,
    fontSize: theme.font_size_lg,
    textAlignVertical: 'top',
  },
  next: { marginVertical: size(28) },
})

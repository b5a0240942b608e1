import { range } from 'es-toolkit'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { icons } from '../components/icon'
import { BasePage } from '../components/page'
import { size, theme } from '../components/theme'
import { readExercise } from './exercise'
import { HomeworkCompleteOverlay } from './HomeworkCompleteOverlay'
import { HomeworkQuestionCard } from './HomeworkQuestionCard'
import type { FileList } from './HomeworkQuestionSection'
import { HomeworkTestSelector } from './HomeworkTestSelector'
import { type HomeworkOptions, useHomework } from './useHomework'

type HomeworkTestPageProps = HomeworkOptions & { title: string; pageColor: string; fileList: FileList }

/** The tests of a homework, one at a time. */
export const HomeworkTestPage = ({ title, pageColor, fileList, ...options }: HomeworkTestPageProps) => {
  const homework = useHomework(options)
  const { tests } = options
  const { test, index, answers } = homework
  const exercise = readExercise(test)
  const first = useRef(test.id)
  const hasMoved = useRef(false)
  if (test.id !== first.current) hasMoved.current = true

  /** Whoever has answered as many tests as lie before one may open it. */
  const canOpen = (place: number) => range(place + 1).filter((before) => answers[tests[before]!.id]).length >= place
  return (
    <BasePage
      backgroundProps={{ color: pageColor }}
      navBarProps={{
        style: styles.bar,
        title: exercise.title || title,
        titleStyle: styles.title,
        leftIcon: icons.ic_page_close,
        leftIconImageStyle: styles.close,
        onLeftPress: homework.close,
      }}
      showContent
      onlyChild
      showSpin={homework.isSaving}
      spinType="system"
    >
      <View style={styles.desk}>
        <HomeworkQuestionCard key={test.id} {...{ homework, exercise, fileList }} slidesIn={hasMoved.current} />
      </View>
      {tests.length > 1 && (
        <HomeworkTestSelector
          index={index}
          amount={tests.length}
          isSaving={homework.isSaving}
          canOpen={canOpen}
          onSelect={(place) => homework.show(tests[place]!.id)}
        />
      )}
      {homework.isCelebrating && <HomeworkCompleteOverlay onEnd={homework.close} />}
    </BasePage>
  )
}

const styles = StyleSheet.create({
  // The card begins right below.
  bar: { height: size(72) },
  title: { color: theme.text_color_strong, fontSize: size(32) },
  close: { width: size(52), height: size(52) },
  desk: { flex: 1, alignItems: 'center' },
})

/*
 * Fetches the learner's classes, picks the first and shows its content, with a dropdown to change
 * to another. The chosen id is the page's own state, while the list stays in classListModel; shown
 * joins the two at each render.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import ground from '@/static/local-class/ground.svg'
import { Alert, AlertType } from '../../components/alert'
import { DropdownSelect } from '../../components/dropdownSelect'
import { BasePage } from '../../components/page'
import { size, theme } from '../../components/theme'
import { ClassContent } from './ClassContent'
import { classListModel } from './localClassModels'

/** A learner's classes at an English school near their home. */
export default function ClassPage() {
  const t = useTexts()
  const navigation = useNavigation()
  const [classId, setClassId] = useState<number>()
  const classes = classListModel.use()
  // An empty list leaves first undefined. Then an alert opens, and its button leads back out of
  // the page.
  const load = useFetch(
    () => classListModel.getClassList(false),
    ({ response: [first] }) => {
      if (first?.id) return setClassId(first.id)
      Alert.show({
        type: AlertType.Despair,
        content: t('class:noClass'),
        buttons: [{ text: t('common:confirm'), onPress: navigation.goBack }],
      })
    },
  )
  // Nothing is found until an id is chosen, so content and dropdown both wait for the fetch, even
  // if the model already holds classes.
  const shown = classes.find(({ id }) => id === classId)
  // The key makes ClassContent start afresh for another class: its month returns to the current
  // one and its loads run for the new id.
  return (
    <>
      <BasePage
        backgroundProps={{ color: theme.home_color, image: ground }}
        navBarProps={{ title: t('class:myClass'), titleStyle: { color: theme.text_color_medium } }}
        load={load}
      >
        {shown && <ClassContent key={shown.id} localClass={shown} />}
      </BasePage>
      {shown && (
        <DropdownSelect
          list={classes.map(({ id, name }) => ({ id, title: name }))}
          activeId={shown.id}
          onChange={(id) => setClassId(Number(id))}
          autoFont
          baseViewOpacity={0.15}
          dropdownOptionHeight={size(40)}
          radius={size(12)}
          optionTextStyle={{ fontSize: theme.font_size_lg }}
          style={{ top: size(30), right: size(40), width: size(156) }}
        />
      )}
    </>
  )
}

import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { STORAGE_CONFIRM_ENTER_CLASSROOM, storage } from '@/core/storage'
import { getNowToTomorrowDiff } from '@/core/utils'
import { i18n, useTexts } from '@/i18n'
import checkOff from '@/static/icons/check_off.svg'
import checkOn from '@/static/icons/check_on.svg'
import { Alert } from '../components/alert'
import { Checkbox } from '../components/checkbox'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'

const NoPromptCheckbox = ({ onChange }: { onChange(isTicked: boolean): void }) => {
  const t = useTexts()
  const [isTicked, setIsTicked] = useState(false)
  const label = t('home:noPrompt')
  const toggle = () => {
    setIsTicked(!isTicked)
    onChange(!isTicked)
  }
  return (
    <View style={styles.line}>
      <Checkbox check={isTicked} onChange={toggle} label={label} icons={{ isCheck: checkOn, default: checkOff }} />
      <Text style={styles.text} onPress={toggle}>
        {label}
      </Text>
    </View>
  )
}

const ask = (onConfirm: () => void) => {
  let isTicked = false
  /** Until the end of the day, whatever the answer is. */
  const remember = () => {
    if (!isTicked) return
    storage.save({ key: STORAGE_CONFIRM_ENTER_CLASSROOM, data: 1, expires: getNowToTomorrowDiff() })
  }
  const confirm = () => {
    remember()
    onConfirm()
  }
  const onChange = (next: boolean) => {
    isTicked = next
  }
  Alert.show({
    content: i18n.t('home:confirmEnterRoom'),
    footerContent: <NoPromptCheckbox onChange={onChange} />,
    buttons: [
      { text: i18n.t('common:cancel'), onPress: remember },
      { text: i18n.t('home:enterClass'), onPress: confirm },
    ],
  })
}

/** A camp class takes the day's one chance to learn, so the learner is asked first, unless they asked not to be today. */
export const confirmClassroomAlert = (onConfirm: () => void) =>
  storage.load(STORAGE_CONFIRM_ENTER_CLASSROOM).then(onConfirm, () => ask(onConfirm))

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: size(10), marginTop: size(20) },
  text: { color: theme.text_color_normal, fontSize: theme.font_size_md },
})

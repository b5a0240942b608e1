import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ChildAccount, switchChildModel } from '@/core/models/switchChildModel'
import { userModel } from '@/core/models/userModel'
import { getAge, getPrimaryColor, getWholeUrl, isMultiSubject } from '@/core/utils'
import { useTexts } from '@/i18n'
import checkOff from '@/static/icons/check_off.svg'
import checkOn from '@/static/icons/check_on.svg'
import checkOnAdult from '@/static/icons/check_on_adult.svg'
import { Avatar } from '../components/avatar'
import { Button } from '../components/button'
import { getDialogLook } from '../components/dialogLook'
import { Picture } from '../components/picture'
import { Sheet } from '../components/sheet'
import { Text } from '../components/text'
import { GothamFont, HYZhengYuanFont, size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { switchToChild } from './switchToChild'

const mostChildren = 4

/** The family's children. They stay on screen while a switch has emptied the list. */
const useChildren = () => {
  const current = switchChildModel.use()
  const last = useRef(current)
  if (current.length > 0) last.current = current
  return last.current.slice(0, mostChildren)
}

type ChildProps = { child: ChildAccount; isChosen: boolean; isAdultStyle: boolean; onPress(): void }

const Child = ({ child, isChosen, isAdultStyle, onPress }: ChildProps) => {
  const t = useTexts()
  const { nickname, localNickname, headerSmall, birthday } = child
  const age = getAge(birthday)
  const mark = isAdultStyle ? checkOnAdult : checkOn
  return (
    <Touchable
      style={[
        styles.child,
        isAdultStyle && styles.adultChild,
        isChosen && { borderColor: getPrimaryColor(!isAdultStyle), backgroundColor: theme.fill_base },
      ]}
      onPress={onPress}
      accessibilityRole="radio"
      accessibilityLabel={localNickname || nickname}
      aria-checked={isChosen}
    >
      <Avatar uri={getWholeUrl(headerSmall)} size={size(96)} />
      <Text numberOfLines={1} style={[styles.name, localNickname ? HYZhengYuanFont.bold : GothamFont.bold]}>
        {localNickname || nickname}
      </Text>
      <Text numberOfLines={1} style={[styles.secondName, GothamFont.normal]}>
        {localNickname ? nickname : '\u00A0'}
      </Text>
      <Text style={styles.age}>{t(age > 1 ? 'userCenter:age' : 'userCenter:year', { age })}</Text>
      <Picture source={isChosen ? mark : checkOff} style={styles.mark} />
    </Touchable>
  )
}

type SwitchChildSheetProps = {
  visible: boolean
  onHide(): void
  /** On from the start of a switch until the chosen child is there, or it has failed. */
  onLoading(isLoading: boolean): void
}

const VisibleSheet = ({ onHide, onLoading }: Omit<SwitchChildSheetProps, 'visible'>) => {
  const t = useTexts()
  const [{ id: currentId = 0, appVersion }] = useState(userModel.get)
  const [chosenId, setChosenId] = useState(currentId)
  const children = useChildren()
  const isAdultStyle = !isMultiSubject(appVersion)
  const look = getDialogLook(isAdultStyle)

  const confirm = (close: () => boolean) => {
    if (close() && chosenId !== currentId) switchToChild(chosenId, onLoading)
  }
  return (
    <Sheet title={t('userCenter:selectChild')} isAdultStyle={isAdultStyle} onHide={onHide}>
      {(close) => (
        <>
          <View style={styles.children} accessibilityRole="radiogroup">
            {children.map((child) => (
              <Child
                key={child.id}
                child={child}
                isChosen={child.id === chosenId}
                isAdultStyle={isAdultStyle}
                onPress={() => setChosenId(child.id)}
              />
            ))}
          </View>
          <View style={styles.buttons}>
            <Button title={t('common:cancel')} titleStyle={look.otherTitle} style={[styles.button, look.other]} onPress={close} />
            <Button title={t('common:confirm')} style={[styles.button, look.main]} onPress={() => confirm(close)} />
          </View>
        </>
      )}
    </Sheet>
  )
}

/** Lets a family say which of its children is learning. */
export const SwitchChildSheet = ({ visible, ...sheet }: SwitchChildSheetProps) => visible && <VisibleSheet {...sheet} />

const styles = StyleSheet.create({
  children: { flexDirection: 'row', justifyContent: 'center', gap: size(20), marginTop: size(20) },
  child: {
    width: size(168),
    alignItems: 'center',
    paddingVertical: size(20),
    paddingHorizontal: size(12),
    borderWidth: size(2),
    borderColor: theme.fill_soft,
    borderRadius: size(28),
    backgroundColor: theme.fill_soft,
  },
  adultChild: { borderRadius: size(12) },
  // Chinese letters would make the line higher than Latin ones.
  name: { marginTop: size(14), color: theme.text_color_strong, fontSize: theme.font_size_xl, lineHeight: size(28) },
  secondName: { marginTop: size(2), color: theme.text_color_normal, fontSize: theme.font_size_md },
  age: { marginTop: size(6), color: theme.text_color_normal, fontSize: theme.font_size_sm },
  mark: { width: size(28), height: size(28), marginTop: size(14) },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: size(24), marginTop: size(32) },
  button: { width: size(190), height: size(64) },
})

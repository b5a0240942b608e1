import type { ReactNode } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import alertDespair from '@/static/states/alert_despair.svg'
import alertHappy from '@/static/states/alert_happy.svg'
import { Button } from '../button'
import { backdrop, getDialogLook } from '../dialogLook'
import { Picture } from '../picture'
import { useBackKey, usePopIn } from '../popIn'
import { Text } from '../text'
import { size, theme } from '../theme'
import { Touchable } from '../touchable'

export enum AlertType {
  Happy = 'happy',
  Despair = 'despair',
}

export type AlertButton = { text?: string; onPress?(): void }

export type AlertOptions = {
  /** One paragraph, or a line for each entry. */
  content: string | string[]
  /** None or one gives a wide button, two stand side by side. */
  buttons?: AlertButton[]
  type?: AlertType
  title?: string
  attachContent?: ReactNode
  footerContent?: ReactNode
  /** No button closes the dialog; whoever showed it does. */
  noHidden?: boolean
  animated?: boolean
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  dismissOnHardwareBackPress?: boolean
  catchHardwareBack?: boolean
  dismissOnTouchOutside?: boolean
}

type AlertDialogProps = AlertOptions & { isAdultStyle: boolean; onHide(): void }

const pictures = { [AlertType.Happy]: alertHappy, [AlertType.Despair]: alertDespair }

export const AlertDialog = ({
  content,
  buttons = [],
  type = AlertType.Happy,
  title,
  attachContent,
  footerContent,
  noHidden = false,
  animated = true,
  style,
  contentStyle,
  dismissOnHardwareBackPress = false,
  catchHardwareBack = false,
  dismissOnTouchOutside = false,
  isAdultStyle,
  onHide,
}: AlertDialogProps) => {
  const t = useTexts()
  const popIn = usePopIn(onHide, { animated })

  /** The first press wins: what it asked for runs once, when the dialog is gone. */
  const close = (after?: () => void) => {
    if (noHidden) after?.()
    else popIn.close(after)
  }
  useBackKey(close, { isActive: dismissOnHardwareBackPress, passesOn: !catchHardwareBack })

  const look = getDialogLook(isAdultStyle)
  const closeOutside = () => dismissOnTouchOutside && close()
  const [first, second] = buttons

  return (
    <Touchable style={[backdrop, style]} activeOpacity={1} accessibilityRole="none" onPress={closeOutside}>
      <Animated.View
        ref={popIn.ref}
        style={[styles.column, popIn.style]}
        role="alertdialog"
        aria-modal
        aria-label={title || [content].flat().join(' ')}
        testID="alert"
      >
        {!isAdultStyle && <Picture source={pictures[type]} style={styles.picture} />}
        <View style={[styles.card, look.card, contentStyle]}>
          <View style={styles.content}>
            {!!title && (
              <Text bold style={styles.title}>
                {title}
              </Text>
            )}
            {typeof content === 'string' ? (
              <Text style={[styles.text, !title && styles.untitled]}>{content}</Text>
            ) : (
              content.map((line, index) => (
                <Text key={index} style={styles.line}>
                  {line}
                </Text>
              ))
            )}
          </View>
          {attachContent}
          {second ? (
            <View style={styles.row}>
              <Button
                title={first?.text || t('common:cancel')}
                titleStyle={look.otherTitle}
                style={[styles.half, look.other]}
                onPress={() => close(first?.onPress)}
              />
              <Button
                title={second.text || t('common:confirm')}
                style={[styles.half, look.main]}
                onPress={() => close(second.onPress)}
              />
            </View>
          ) : (
            <Button
              title={first?.text || t('common:confirm')}
              style={[styles.wide, look.main]}
              onPress={() => close(first?.onPress)}
            />
          )}
          {footerContent}
        </View>
      </Animated.View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', marginBottom: size(160) },
  picture: { zIndex: 1, width: size(360), height: size(112), marginBottom: size(-10) },
  card: {
    width: size(506),
    minHeight: size(270),
    paddingHorizontal: size(40),
    paddingBottom: size(40),
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  content: { minHeight: size(160), alignItems: 'center', justifyContent: 'center' },
  title: {
    marginTop: size(32),
    marginBottom: size(8),
    color: theme.text_color_strong,
    fontSize: theme.font_size_xxl,
    lineHeight: size(28),
  },
  text: { color: theme.text_color_medium, fontSize: size(22), lineHeight: size(30), textAlign: 'center' },
  untitled: { marginTop: size(28) },
  line: { color: theme.text_color_normal, fontSize: theme.font_size_xl, lineHeight: size(22), textAlign: 'center' },
  row: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between', marginTop: size(16) },
  half: { width: size(190), height: size(64) },
  wide: { width: size(302), height: size(64), marginTop: size(16) },
})

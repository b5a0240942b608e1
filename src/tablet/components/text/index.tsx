import type { Ref } from 'react'
import { Text as NativeText, TextInput as NativeTextInput, StyleSheet, type TextInputProps, type TextProps } from 'react-native'
import { isChineseString } from '@/core/utils/names'
import { splitMarkedText, useTexts } from '@/i18n'
import { pressByKey } from '@/platform/keyControl'
import { autoApplyFont, type FontStyle, GothamFont, HYZhengYuanFont } from '../theme'

type Bold = { bold?: boolean }
type TextRef = { ref?: Ref<NativeText> }

/** A text in the interface's own font. It keeps its size whatever the device's text size is, since layouts are fixed. */
export const Text = ({ bold, style, ...props }: TextProps & TextRef & Bold) => {
  useTexts()
  return <NativeText allowFontScaling={false} {...pressByKey(props)} {...props} style={[autoApplyFont(bold), style]} />
}

export const TextInput = ({ bold, style, ...props }: TextInputProps & Bold & { ref?: Ref<NativeTextInput> }) => {
  useTexts()
  // Some keyboards of Android would cover the whole app with a line of their own to write on.
  return <NativeTextInput allowFontScaling={false} disableFullscreenUI {...props} style={[autoApplyFont(bold), style]} />
}

/** A name or label from the school: its letters choose the font, not the interface's language. */
export const I18nText = ({
  isBold,
  forceFontStyle,
  style,
  ...props
}: TextProps & TextRef & { isBold?: boolean; forceFontStyle?: FontStyle }) => {
  const { fontFamily: _, ...own } = StyleSheet.flatten(style) ?? {}
  const font = isChineseString([props.children].flat().join('')) ? HYZhengYuanFont : GothamFont
  const face = isBold || own.fontWeight === 'bold' ? font.bold : font.normal
  return <NativeText allowFontScaling={false} {...props} style={[own, forceFontStyle ?? face]} />
}

/** A text with numbered marks, each shown in a style (and with a press) of its own. */
export const RichText = ({ text, marks, ...props }: TextProps & Bold & { text: string; marks: TextProps[] }) => (
  <Text {...props}>
    {splitMarkedText(text).map((piece, index) =>
      piece.mark === undefined ? (
        piece.text
      ) : (
        <Text key={index} {...marks[piece.mark]}>
          {piece.text}
        </Text>
      ),
    )}
  </Text>
)

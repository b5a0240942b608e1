import type { TextProps } from 'react-native'
import { isCn, isKo } from '@/i18n'
import { Text } from '../components/text'
import { GothamFont } from '../components/theme'

/** A bold name. Among Chinese and Korean characters, its Latin letters and digits keep their own font. */
export const MixedText = ({ children, style, ...props }: TextProps & { children?: string }) => {
  if (!isCn() && !isKo()) {
    return (
      <Text {...props} style={[style, GothamFont.bold]}>
        {children}
      </Text>
    )
  }
  return (
    <Text {...props} bold style={style}>
      {children?.split(/([A-Za-z\d]+)/).map((piece, index) => (
        <Text key={index} bold style={index % 2 === 1 && GothamFont.bold}>
          {piece}
        </Text>
      ))}
    </Text>
  )
}

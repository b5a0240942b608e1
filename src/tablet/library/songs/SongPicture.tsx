import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { Song } from '@/core/models/songModel'
import { DefaultImage } from '../../components/defaultImage'
import { checkMuteAndTips } from '../../components/muteTips'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type SongPictureProps = {
  song: Song
  /** How the lower part darkens below the name. */
  shade: { height: number; opacity: number }
  onPress(): void
  isSelected?: boolean
  style?: StyleProp<ViewStyle>
  pictureStyle?: StyleProp<ViewStyle>
}

/** A song as its picture, with its name on it. */
export const SongPicture = ({ song, shade, onPress, isSelected, style, pictureStyle }: SongPictureProps) => {
  const press = () => {
    checkMuteAndTips(500)
    onPress()
  }
  return (
    <Touchable style={style} givesWay onPress={press} accessibilityLabel={song.name} aria-selected={isSelected}>
      <DefaultImage url={song.image} style={[styles.picture, pictureStyle]}>
        <LinearGradient
          colors={['rgba(0, 0, 0, 0)', `rgba(0, 0, 0, ${shade.opacity})`]}
          style={[styles.shade, { height: shade.height }]}
        >
          <Text numberOfLines={1} style={styles.name}>
            {song.name}
          </Text>
        </LinearGradient>
      </DefaultImage>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  picture: { pointerEvents: 'none' },
  shade: { position: 'absolute', bottom: 0, width: '100%', justifyContent: 'flex-end', padding: size(10), paddingLeft: size(18) },
  name: { ...GothamFont.bold, color: theme.text_color_inverse, fontSize: theme.font_size_xl },
})

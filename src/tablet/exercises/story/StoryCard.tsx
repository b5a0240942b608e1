import { StyleSheet, View } from 'react-native'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { SoundButton, type SoundButtonProps } from '../question/SoundButton'
import { testTheme } from '../testTheme'
import type { Card } from './cards'

type StoryCardProps = Pick<SoundButtonProps, 'autoPlay' | 'autoPlayDelay' | 'onPlayEnd' | 'onPlaying'> & { card: Card }

/** One picture of a story, with what is told to it. Either may stand alone. */
export const StoryCard = ({ card: { text, soundUri, logoUri }, ...sound }: StoryCardProps) => (
  <View style={styles.card}>
    {!!logoUri && (
      <View style={styles.picture}>
        <Picture source={{ uri: logoUri }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      </View>
    )}
    <View style={styles.told}>
      {!!soundUri && <SoundButton {...sound} soundUri={soundUri} size={size(80)} />}
      {!!text && <Text style={styles.text}>{text}</Text>}
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: { width: testTheme.content_width, height: testTheme.content_Height },
  picture: { height: size(508), backgroundColor: theme.fill_soft },
  told: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(24),
    paddingHorizontal: size(40),
  },
  text: {
    ...GothamFont.bold,
    flexShrink: 1,
    color: testTheme.text_color_strong,
    fontSize: size(26),
    lineHeight: size(32),
    letterSpacing: testTheme.text_letter_spacing,
  },
})

import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import photo from '@/static/test/photo.svg'
import { Animation } from '../../../components/animation'
import { showOverlay } from '../../../components/overlay'
import { Picture } from '../../../components/picture'
import { useLayer } from '../../../components/popIn'
import { SnapScroll } from '../../../components/snapScroll'
import { Text } from '../../../components/text'
import { size, theme } from '../../../components/theme'
import { Touchable } from '../../../components/touchable'
import { PageCount } from '../../question/PageCount'
import { testTheme } from '../../testTheme'

/** Shows the pictures of a story, and hides them again. */
export const PictureSwitch = ({ title, onPress }: { title: string; onPress(): void }) => (
  <Touchable style={styles.switch} onPress={onPress} accessibilityLabel={title}>
    <Picture source={photo} style={styles.icon} />
    <Text style={styles.title}>{title}</Text>
  </Touchable>
)

const Player = ({ pictures, onHide }: { pictures: string[]; onHide(): void }) => {
  const t = useTexts()
  const layer = useLayer(onHide)
  const [offset] = useState(() => new Animated.Value(0))
  const [page, setPage] = useState(0)
  return (
    <Animation.FadeIn duration={300} style={styles.backdrop}>
      <View ref={layer} style={styles.column} role="dialog" aria-modal>
        <PictureSwitch title={t('test:hidePicture')} onPress={onHide} />
        <View style={styles.frame}>
          <SnapScroll horizontal step={testTheme.content_width} count={pictures.length} offset={offset} onRest={setPage}>
            {pictures.map((uri, index) => (
              <Picture key={index} source={{ uri }} resizeMode="cover" priority="high" style={styles.picture} />
            ))}
          </SnapScroll>
          {pictures.length > 1 && <PageCount page={page + 1} count={pictures.length} />}
        </View>
      </View>
    </Animation.FadeIn>
  )
}

export const PicturePlayer = {
  show: (pictures: string[]) => {
    const player = showOverlay(<Player pictures={pictures} onHide={() => player.destroy()} />)
    return player
  },
}

const styles = StyleSheet.create({
  switch: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    justifyContent: 'center',
    gap: size(8),
    minWidth: size(158),
    height: size(48),
    paddingHorizontal: size(14),
    borderRadius: size(10),
    backgroundColor: '#F4F4F4',
  },
  icon: { width: size(34), height: size(28) },
  title: { color: theme.text_color_medium, fontSize: theme.font_size_xl },
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  column: { width: testTheme.content_width, gap: size(24) },
  frame: {
    overflow: 'hidden',
    height: size(508),
    borderRadius: size(34),
    backgroundColor: theme.fill_soft,
  },
  picture: { width: testTheme.content_width, height: size(508) },
})

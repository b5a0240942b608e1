import { StyleSheet, View } from 'react-native'
import { getBrandIntroducePoster, getBrandIntroduceVideo } from '@/core/brandVideo'
import { countryIsChinaMainland, useTexts } from '@/i18n'
import play from '@/static/icons/video_play.svg'
import aboutSchool from '@/static/poster/about_school.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { VideoPage } from '../../components/videoPage'

const showFilm = () => {
  const poster = getBrandIntroducePoster()
  VideoPage.show({ url: getBrandIntroduceVideo(), poster, hidePoster: !poster })
}

/** Greets a visitor. Outside mainland China there is a film about the school. */
export const WelcomeCard = () => {
  const t = useTexts()
  const hasFilm = !countryIsChinaMainland()
  return (
    <View style={styles.card}>
      <Text bold style={styles.title}>
        WELCOME
      </Text>
      <Text style={styles.text}>{t('home:welcome')}</Text>
      <Touchable style={styles.film} disabled={!hasFilm} onPress={showFilm} accessibilityLabel={t('userCenter:knowZarvo')}>
        <Picture source={aboutSchool} resizeMode="cover" style={StyleSheet.absoluteFill} />
        {hasFilm && (
          <View style={styles.play}>
            <Picture source={play} style={styles.playIcon} />
          </View>
        )}
      </Touchable>
    </View>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  card: { flex: 1, ...centred },
  title: { color: theme.brandPrimary, fontSize: size(34), letterSpacing: size(2) },
  text: {
    marginTop: size(6),
    marginBottom: size(18),
    color: theme.text_color_normal,
    fontSize: theme.font_size_lg,
    lineHeight: size(26),
    textAlign: 'center',
  },
  film: { width: size(400), height: size(225), overflow: 'hidden', borderRadius: theme.radius_lg, ...centred },
  play: {
    width: size(72),
    height: size(72),
    borderRadius: size(36),
    backgroundColor: 'rgba(40, 43, 49, 0.45)',
    ...centred,
  },
  playIcon: { width: size(36), height: size(36) },
})

/*
 * Draws one titled section of a lesson page: a heading, an optional picture that opens enlarged on
 * a tap, and text or children in either order. The text is split at its line breaks, one text
 * element per line. A second component lays out a list of picture paths, choosing the size by
 * their number. Paths go through getWholeUrl before an image loads them.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { getWholeUrl } from '@/core/utils'
import { useTexts } from '@/i18n'
import { DefaultImage } from '../components/defaultImage'
import { ImagePlaceholder } from '../components/imagePlaceholder'
import { ImagePreview } from '../components/pictureViewer'
import { I18nText } from '../components/text'
import { size, theme } from '../components/theme'

type SpeechSectionBlockProps = {
  title: string
  desc?: string
  /** A picture that can be enlarged. */
  logo?: string
  children?: ReactNode
  /** The children stand before the text. */
  childrenRenderInMiddle?: boolean
}

/** A part of the page about a lesson. Without anything to say it does not show. */
export const SpeechSectionBlock = ({ title, desc, logo, children, childrenRenderInMiddle = false }: SpeechSectionBlockProps) => {
  // This hook has to stay above the early return, because React needs the same hooks to run on
  // each render.
  const t = useTexts()
  // A title or a logo alone does not keep the section. An element passed as children counts as
  // present even if it renders nothing itself.
  if (!desc && !children) return null
  // The !! before logo and desc turns a string into a boolean, since React Native does not accept
  // a bare string inside a View.
  return (
    <View style={styles.section}>
      <I18nText isBold style={styles.title} accessibilityRole="header">
        {title}
      </I18nText>
      {!!logo && (
        <DefaultImage
          url={logo}
          label={t('spoken:viewPicture')}
          style={styles.logo}
          onClick={() => ImagePreview.show({ source: { uri: getWholeUrl(logo) } })}
        />
      )}
      {childrenRenderInMiddle && children}
      {!!desc && (
        <View>
          {desc.split('\n').map((line, index) => (
            <I18nText key={index} style={styles.text}>
              {line}
            </I18nText>
          ))}
        </View>
      )}
      {!childrenRenderInMiddle && children}
    </View>
  )
}

/** One picture is large, several stand in rows. */
export const SectionPictures = ({ paths }: { paths: string[] }) =>
  paths.length > 0 && (
    <View style={styles.pictures}>
      {paths.map((path, index) => (
        <ImagePlaceholder
          key={index}
          source={{ uri: getWholeUrl(path) }}
          resizeMode="cover"
          style={paths.length === 1 ? styles.largePicture : styles.picture}
        />
      ))}
    </View>
  )

/**
 * Shared by the logo and the pictures in rows. The large picture keeps its corner radius, and its
 * width of 856 equals two small ones and 16 between them: 2 * 420 + 16.
 */
const small = { width: size(420), height: size(236), borderRadius: size(16) }
const styles = StyleSheet.create({
  section: { gap: size(16), marginBottom: size(40) },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_xxl },
  logo: small,
  text: { color: theme.text_color_normal, fontSize: theme.font_size_lg, lineHeight: size(32) },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: size(16) },
  picture: small,
  largePicture: { ...small, width: size(856), height: size(380) },
})

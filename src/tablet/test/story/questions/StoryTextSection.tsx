/*
 * Shows a text in a box of fixed height that scrolls, with an icon that opens the same text larger
 * in a popover. Both views draw the same string; only the styles differ.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import enlarge from '@/static/test/enlarge.svg'
import { Icon } from '../../../components/icon'
import { Text } from '../../../components/text'
import { GothamFont, screenScale } from '../../../components/theme'
import { ReferencePopover } from '../../question/ReferencePopover'
import { testTheme } from '../../testTheme'

/** The text that the questions are about, which can be read in a larger size. */
export const StoryTextSection = ({ sentence }: { sentence: string }) => {
  const t = useTexts()
  // The popover's content is built at the press, so it holds the text as it was then.
  // `styles.large` comes after `styles.text` and replaces its font size and line height, while
  // font and colour stay.
  const open = () =>
    ReferencePopover.show(
      <ScrollView contentContainerStyle={styles.largeContent}>
        <Text style={[styles.text, styles.large]}>{sentence}</Text>
      </ScrollView>,
      styles.panel,
    )
  return (
    <View style={styles.box}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.text}>{sentence}</Text>
      </ScrollView>
      <Icon source={enlarge} label={t('test:originalArticle')} style={styles.enlarge} onPress={open} />
    </View>
  )
}

/**
 * The box is 180 high with 16 of padding above and below the text, which leaves 148, or between
 * four and five lines of 32, before it has to scroll. `enlarge` is placed against the box and not
 * inside the scrolled content, so it stays in its corner while the text moves.
 */
const styles = StyleSheet.create({
  box: {
    height: 180 * screenScale,
    marginTop: 16 * screenScale,
    marginBottom: 40 * screenScale,
    borderRadius: 16 * screenScale,
    backgroundColor: '#F8F9FA',
  },
  content: { paddingHorizontal: 40 * screenScale, paddingVertical: 16 * screenScale },
  text: {
    ...GothamFont.normal,
    color: testTheme.text_color_medium,
    fontSize: 22 * screenScale,
    lineHeight: 32 * screenScale,
  },
  enlarge: {
    position: 'absolute',
    right: 10 * screenScale,
    bottom: 10 * screenScale,
    width: 34 * screenScale,
    height: 34 * screenScale,
  },
  panel: { minHeight: 508 * screenScale, height: 508 * screenScale, borderRadius: 36 * screenScale },
  largeContent: { paddingHorizontal: 80 * screenScale, paddingVertical: 48 * screenScale },
  large: { fontSize: 26 * screenScale, lineHeight: 40 * screenScale },
})

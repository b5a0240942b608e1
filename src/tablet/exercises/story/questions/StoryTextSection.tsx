import { ScrollView, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import enlarge from '@/static/test/enlarge.svg'
import { Icon } from '../../../components/icon'
import { Text } from '../../../components/text'
import { GothamFont, size, theme } from '../../../components/theme'
import { ReferencePopover } from '../../question/ReferencePopover'
import { testTheme } from '../../testTheme'

/** The text that the questions are about, which can be read in a larger size. */
export const StoryTextSection = ({ sentence }: { sentence: string }) => {
  const t = useTexts()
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

const styles = StyleSheet.create({
  box: {
    height: size(180),
    marginTop: size(16),
    marginBottom: size(40),
    borderRadius: size(16),
    backgroundColor: theme.fill_quiet,
  },
  content: { paddingHorizontal: size(40), paddingVertical: size(16) },
  text: {
    ...GothamFont.normal,
    color: testTheme.text_color_medium,
    fontSize: size(22),
    lineHeight: size(32),
  },
  enlarge: {
    position: 'absolute',
    right: size(10),
    bottom: size(10),
    width: size(34),
    height: size(34),
  },
  panel: { minHeight: size(508), height: size(508), borderRadius: size(36) },
  largeContent: { paddingHorizontal: size(80), paddingVertical: size(48) },
  large: { fontSize: size(26), lineHeight: size(40) },
})

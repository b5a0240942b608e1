import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { setLanguage } from '@/i18n'
import { loadFonts } from '@/platform/fonts'
import { OverlayHost } from '@/tablet/components/overlay'
import { Text } from '@/tablet/components/text'
import { size, theme } from '@/tablet/components/theme'
import { type Exhibit, loadExhibits } from './exhibits'

// The developers' workbench: every widget in each of its states. It comes only with development and test builds.
// /workbench shows all; ?show=Button only the exhibits whose name begins so; ?look=adult and ?language=cn as they say.

const asked = new URLSearchParams(location.search)
const isAdultStyle = asked.get('look') === 'adult'

export const Workbench = () => {
  const [exhibits, setExhibits] = useState<Exhibit[]>([])
  useEffect(() => {
    const language = asked.get('language') === 'cn' ? 'cn' : 'en'
    Promise.all([loadExhibits(), setLanguage(language), loadFonts()]).then(([all]) =>
      setExhibits(all.filter(({ name }) => name.startsWith(asked.get('show') ?? ''))),
    )
  }, [])
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.exhibits}>
        {exhibits.map(({ name, show: Show }) => (
          <View key={name} style={styles.exhibit} testID={name}>
            <Text style={styles.name}>{name}</Text>
            <Show isAdultStyle={isAdultStyle} />
          </View>
        ))}
      </ScrollView>
      <OverlayHost />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#E9F6FC' },
  exhibits: { flexDirection: 'row', flexWrap: 'wrap', gap: size(24), padding: size(24) },
  exhibit: { gap: size(8) },
  name: { color: theme.text_color_weak, fontSize: theme.font_size_sm },
})

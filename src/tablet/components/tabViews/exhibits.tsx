import { StyleSheet, View } from 'react-native'
import star from '@/static/icons/star.svg'
import type { Exhibit } from '@/workbench/exhibits'
import { Text } from '../text'
import { screenScale, theme } from '../theme'
import { TabViews } from '.'

const tabs = ['Words', 'Sentences', 'Story'].map((title, index) => ({ index, title, icon: index === 2 ? star : undefined }))

const Page = ({ title }: { title: string; activeIndex?: number }) => <Text style={styles.text}>{`All ${title}`}</Text>

export const exhibits: Exhibit[] = [
  {
    name: 'TabViews',
    show: () => (
      <View style={styles.page}>
        <TabViews tabs={tabs}>
          {tabs.map(({ title }) => (
            <Page key={title} title={title} />
          ))}
        </TabViews>
      </View>
    ),
  },
]

const styles = StyleSheet.create({
  page: { width: 760 * screenScale, height: 320 * screenScale, padding: 24 * screenScale, backgroundColor: '#3FB4F2' },
  text: { margin: 32 * screenScale, color: theme.text_color_strong, fontSize: theme.font_size_xxl },
})

import { StyleSheet, View } from 'react-native'
import star from '@/static/icons/star.svg'
import type { Exhibit } from '@/workbench/exhibits'
import { Text } from '../text'
import { size, theme } from '../theme'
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
  page: { width: size(760), height: size(320), padding: size(24), backgroundColor: '#3FB4F2' },
  text: { margin: size(32), color: theme.text_color_strong, fontSize: theme.font_size_xxl },
})

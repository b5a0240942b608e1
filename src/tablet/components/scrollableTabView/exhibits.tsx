/*
 * Shows the tab view as it is by default, locked, with its tabs below, with neighbours built
 * ahead, and with icons and a block as the mark. The topic exhibits share one component, whose
 * state makes the tab view's work visible: each page carries the number of the drawing it came
 * with, and the footer lists the page changes. The button raises that number. The exhibit with
 * icons has fixed pages and no state.
 */
import { type ComponentProps, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import chart from '@/static/adult-tab/advanced.svg'
import heart from '@/static/adult-tab/following.svg'
import book from '@/static/adult-tab/general.svg'
import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { Text } from '../text'
import { size, theme } from '../theme'
import { ScrollableTabView, TabPane } from '.'

const words = ['apple', 'bird', 'cat', 'dog', 'egg', 'fish', 'hat', 'moon', 'sun', 'tree']
const topics = ['Food', 'Animals', 'Home', 'Weather', 'Travel']

/**
 * What an exhibit passes is spread last and replaces the settings made here; count takes that many
 * topics from the front.
 */
type TopicsProps = Partial<ComponentProps<typeof ScrollableTabView>> & { count?: number }

/** Each page says with which drawing of the tab view it came. */
const Topics = ({ count = topics.length, ...props }: TopicsProps) => {
  // After two presses on the button Food says 3, while Animals, if visited before, still holds 1
  // until it is in range again.
  const [drawing, setDrawing] = useState(1)
  // Each change is added to the last list, so several that come before the next drawing are all
  // kept. This draws the tab view again, too, but leaves the number of the drawing as it is.
  const [changes, setChanges] = useState<string[]>([])
  return (
    <View style={styles.exhibit}>
      <ScrollableTabView
        tabBarActiveTextColor={theme.adultPrimary}
        tabBarInactiveTextColor={theme.text_color_normal}
        tabBarUnderLineWidth={size(30)}
        tabBarUnderlineStyle={styles.underline}
        tabBarStyle={styles.bar}
        loadTextStyle={styles.loading}
        onChangeTab={(from, to) => setChanges((last) => [...last, `${from} to ${to}`])}
        {...props}
      >
        {topics.slice(0, count).map((topic) => (
          <TabPane key={topic} tabLabel={topic}>
            <ScrollView contentContainerStyle={styles.words}>
              <Text bold style={styles.title}>{`${topic}, drawing ${drawing}`}</Text>
              {words.map((word) => (
                <Text key={word} style={styles.word}>
                  {word}
                </Text>
              ))}
            </ScrollView>
          </TabPane>
        ))}
      </ScrollableTabView>
      <View style={styles.footer}>
        <Text testID="changes" style={styles.changes}>
          {changes.join(', ')}
        </Text>
        <Button title="Draw anew" titleStyle={styles.buttonText} style={styles.button} onPress={() => setDrawing(drawing + 1)} />
      </View>
    </View>
  )
}

/**
 * Three tabs of 150 need 450 of the 520, so all of them are shown. The block has no width of its
 * own and takes the smaller of 150 and a third of the bar, which is 150. "Tutors-12" is split into
 * a label and a grey addition.
 */
const Marked = () => (
  <View style={styles.exhibit}>
    <ScrollableTabView
      tabWidth={size(150)}
      activeStyleType="block"
      activeBlockStyle={styles.block}
      tabBarActiveTextColor={theme.text_color_inverse}
      tabBarInactiveTextColor={theme.text_color_medium}
      tabBarStyle={styles.bar}
    >
      <TabPane tabLabel="Lessons" tabIcon={book} style={styles.words}>
        <Text style={styles.word}>An icon</Text>
      </TabPane>
      <TabPane tabLabel="Levels" tabIcon={chart} tabNew style={styles.words}>
        <Text style={styles.word}>An icon and a badge</Text>
      </TabPane>
      <TabPane tabLabel="Tutors-12" tabIcon={heart} style={styles.words}>
        <Text style={styles.word}>A label in two parts</Text>
      </TabPane>
    </ScrollableTabView>
  </View>
)

/**
 * With one neighbour ready, Food and Animals are built at the start, while Home is 2 away and
 * shows the loading text until Animals is chosen.
 */
export const exhibits: Exhibit[] = [
  { name: 'ScrollableTabView', show: () => <Topics /> },
  { name: 'ScrollableTabView, locked', show: () => <Topics locked count={3} /> },
  {
    name: 'ScrollableTabView, tabs below',
    // Pages count from 0, so this one opens with Home. Its bar style replaces the usual one as a
    // whole, which puts the line above the tabs instead of below.
    show: () => <Topics tabBarPosition="bottom" tabBarStyle={styles.barBelow} initialPage={2} />,
  },
  { name: 'ScrollableTabView, neighbours ready', show: () => <Topics prerenderingSiblingsNumber={1} /> },
  { name: 'ScrollableTabView, icons and a badge', show: Marked },
]

/**
 * The tab view stretches, so the exhibit needs a fixed height: the footer takes its part and the
 * tab view gets the rest. The block's radius of 17 is half its height, which makes its ends round.
 * The loading style changes only the colour, since it is laid over the one the tab view has for
 * that text.
 */
const styles = StyleSheet.create({
  exhibit: { width: size(520), height: size(300), overflow: 'hidden', borderRadius: size(12), backgroundColor: theme.fill_base },
  bar: { height: size(46), borderBottomColor: theme.line_color },
  barBelow: { height: size(46), borderTopWidth: size(1), borderTopColor: theme.line_color },
  underline: { height: size(3), borderRadius: size(2), backgroundColor: theme.adultPrimary },
  block: { height: size(34), borderRadius: size(17), backgroundColor: theme.adultPrimary },
  loading: { color: theme.text_color_normal },
  words: { gap: size(12), padding: size(24) },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_lg },
  word: { color: theme.text_color_normal, fontSize: theme.font_size_md },
  footer: { flexDirection: 'row', alignItems: 'center', padding: size(12), backgroundColor: theme.fill_quiet },
  changes: { flex: 1, color: theme.text_color_weak, fontSize: theme.font_size_sm },
  buttonText: { fontSize: theme.font_size_sm },
  button: { height: size(32), paddingHorizontal: size(16), borderRadius: size(16), backgroundColor: theme.adultPrimary },
})

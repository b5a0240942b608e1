import { useEffect, useRef, useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { type TextKey, useTexts } from '@/i18n'
import { icons } from '../../components/icon'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { noticeList } from '../labels'
import { MallPage, MallPanel } from '../MallPage'

type NoticeItemProps = { index: number; title: TextKey; info: readonly TextKey[] }

/** A question, with an answer that slides out from behind it. */
const NoticeItem = ({ index, title, info }: NoticeItemProps) => {
  const t = useTexts()
  const [isOpen, setIsOpen] = useState(false)
  const opened = useRef(new Animated.Value(0)).current
  useEffect(() => {
    // It changes a height, which the display can't do alone.
    Animated.timing(opened, { toValue: isOpen ? 1 : 0, duration: 150, useNativeDriver: false }).start()
  }, [opened, isOpen])

  const rotate = opened.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] })
  const answer = {
    maxHeight: opened.interpolate({ inputRange: [0, 1], outputRange: [0, 1000] }),
    opacity: opened.interpolate({ inputRange: [0, 0.8, 1], outputRange: [0, 0, 1] }),
    transform: [{ translateY: opened.interpolate({ inputRange: [0, 1], outputRange: [-100, 0] }) }],
  }
  return (
    <View style={styles.item}>
      <Touchable style={styles.question} onPress={() => setIsOpen(!isOpen)} aria-expanded={isOpen}>
        <Text bold style={styles.title}>
          <Text style={[styles.number, GothamFont.bold]}>{`Q${index}. `}</Text>
          {t(title)}
        </Text>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Picture source={icons.ic_arrow_down} style={styles.arrow} />
        </Animated.View>
      </Touchable>
      <Animated.View style={[styles.answer, answer]} aria-hidden={!isOpen}>
        {info.map((paragraph) => (
          <Text key={paragraph} style={styles.paragraph}>
            {t(paragraph)}
          </Text>
        ))}
      </Animated.View>
    </View>
  )
}

const ExchangeRulesPage = () => {
  const t = useTexts()
  return (
    <MallPage title={t('mall:iconRuleTitle')}>
      <MallPanel>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {noticeList.map(({ title, info }, index) => (
            <NoticeItem key={title} index={index + 1} title={title} info={info} />
          ))}
        </ScrollView>
      </MallPanel>
    </MallPage>
  )
}

export default ExchangeRulesPage

const styles = StyleSheet.create({
  list: { paddingHorizontal: size(80), paddingVertical: size(24) },
  item: { borderBottomWidth: theme.border_width_sm / 2, borderBottomColor: theme.border_color },
  question: {
    zIndex: 1,
    minHeight: size(84),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: theme.fill_base,
  },
  number: { color: theme.brandPrimary },
  title: { flex: 1, color: theme.text_color_strong, fontSize: size(22) },
  arrow: { width: size(24), height: size(24) },
  answer: { marginLeft: size(44), marginRight: size(48), overflow: 'hidden' },
  paragraph: {
    paddingBottom: size(28),
    color: theme.text_color_normal,
    fontSize: theme.font_size_lg,
    lineHeight: theme.line_height_md,
  },
})

import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import ground from '@/static/placement/ground.svg'
import { icons } from '../components/icon'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { DeviceHelpSection } from './parts'
import { DEVICE_PROBLEM } from './problems'

type DeviceProblemItemProps = { index: number; isOpen?: boolean } & (typeof DEVICE_PROBLEM)[number]

/** A question whose answer unfolds at a press. */
const DeviceProblemItem = ({ index, title, content, isOpen: startsOpen = false }: DeviceProblemItemProps) => {
  const t = useTexts()
  const [isOpen, setIsOpen] = useState(startsOpen)
  const open = useRef(new Animated.Value(Number(startsOpen))).current
  useEffect(() => {
    // The room that it takes grows too, which no native animation can do.
    const easing = Easing.inOut(Easing.quad)
    Animated.timing(open, { toValue: Number(isOpen), duration: 200, easing, useNativeDriver: false }).start()
  }, [open, isOpen])

  const rotate = open.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] })
  const opacity = open.interpolate({ inputRange: [0, 0.9, 1], outputRange: [0, 0, 1] })
  const maxHeight = open.interpolate({ inputRange: [0, 1], outputRange: [0, 1000] })
  return (
    <>
      <Touchable style={styles.question} aria-expanded={isOpen} accessibilityLabel={t(title)} onPress={() => setIsOpen(!isOpen)}>
        <Text style={[styles.number, GothamFont.bold]}>{`Q${index}. `}</Text>
        <Text bold style={styles.title}>
          {t(title)}
        </Text>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Picture source={icons.ic_gray_arrow_down} style={styles.arrow} />
        </Animated.View>
      </Touchable>
      <Animated.View style={[styles.answer, { opacity, maxHeight }]} aria-hidden={!isOpen}>
        {content.map(({ subtitle, subInfo }) => (
          <View key={subtitle} style={styles.group}>
            {!!t(subtitle) && (
              <Text bold style={styles.line}>
                {t(subtitle)}
              </Text>
            )}
            {subInfo.map((key) => (
              <Text key={key} style={styles.line}>
                {t(key)}
              </Text>
            ))}
          </View>
        ))}
        <View style={theme.fine_line} />
      </Animated.View>
    </>
  )
}

/** Questions that families ask about speaker, microphone and camera. */
const DeviceTestProblemPage = () => {
  const t = useTexts()
  return (
    <BasePage
      backgroundProps={{ color: theme.page_color, image: ground }}
      navBarProps={{ title: t('deviceTest:problemTitle'), fixed: false }}
      showContent
      contentContainerStyle={styles.content}
    >
      <ScrollView style={styles.card} contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
        {DEVICE_PROBLEM.map((problem, index) => (
          <DeviceProblemItem key={problem.title} index={index + 1} {...problem} />
        ))}
        <View style={styles.help}>
          <DeviceHelpSection />
        </View>
      </ScrollView>
    </BasePage>
  )
}

export default DeviceTestProblemPage

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingBottom: size(48) },
  card: { flex: 1, width: size(1016), ...theme.panel },
  list: { padding: size(50), paddingBottom: size(40) },
  question: { flexDirection: 'row', alignItems: 'center', paddingVertical: size(18) },
  number: { color: theme.brandPrimary, fontSize: size(22) },
  title: { flex: 1, color: theme.text_color_strong, fontSize: size(22) },
  arrow: { width: size(24), height: size(24) },
  answer: { overflow: 'hidden', marginLeft: size(36) },
  group: { marginBottom: size(16) },
  line: { color: '#5E5E5E', fontSize: theme.font_size_lg, lineHeight: size(30) },
  help: {
    minHeight: size(372),
    justifyContent: 'center',
    marginTop: size(24),
    borderRadius: size(24),
    backgroundColor: theme.fill_quiet,
  },
})

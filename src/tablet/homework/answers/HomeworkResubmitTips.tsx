import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import tipIcon from '@/static/homework/icon_tip.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'

/** Lies over the foot of an answer that the teacher sends back. */
export const HomeworkResubmitTips = () => {
  const t = useTexts()
  return (
    <View style={styles.bar}>
      <Picture source={tipIcon} style={styles.icon} />
      <Text style={styles.text}>{t('homework:notGood')}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(8),
    height: size(44),
    backgroundColor: '#FFF9E5',
  },
  icon: { width: size(24), height: size(24) },
  text: { color: '#FFB000', fontSize: theme.font_size_lg },
})

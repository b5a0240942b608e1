import { StyleSheet } from 'react-native'
import { HOTLINE } from '@/core/config'
import { getServiceFromCountry, useTexts } from '@/i18n'
import { Text } from '../../components/text'
import { size } from '../../components/theme'

/** Where a complaint can be made, which the Chinese regions ask to see. */
export const BottomTips = ({ visible }: { visible: boolean }) => {
  const t = useTexts()
  if (!visible) return null
  const contact = `${t('userCenter:phone')} ${HOTLINE} ${t('userCenter:mail')} ${getServiceFromCountry()}`
  return <Text style={styles.tips}>{`${t('userCenter:complainTips')}：${contact}`}</Text>
}

const styles = StyleSheet.create({
  tips: {
    position: 'absolute',
    bottom: size(14),
    alignSelf: 'center',
    color: 'rgba(255, 255, 255, 0.5)',
    fontSize: size(12),
  },
})

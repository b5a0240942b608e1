import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { coinModel } from '@/core/models/coinModel'
import { diamondModel } from '@/core/models/diamondModel'
import { getAge, getWholeUrl } from '@/core/utils'
import { useTexts } from '@/i18n'
import birthdayIcon from '@/static/user-center/birthday.svg'
import boy from '@/static/user-center/boy.svg'
import diamondIcon from '@/static/user-center/diamond.svg'
import edit from '@/static/user-center/edit.svg'
import girl from '@/static/user-center/girl.svg'
import { Avatar } from '../components/avatar'
import { icons } from '../components/icon'
import { useAskAnew } from '../components/page'
import { Picture, type PictureSource } from '../components/picture'
import { Text } from '../components/text'
import { GothamFont, HYZhengYuanFont, size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import type { Navigation } from '../routes'
import { useProfile } from './useProfile'

const Fact = ({ icon, text }: { icon: PictureSource; text: string | number }) => (
  <View style={styles.fact}>
    <Picture source={icon} style={styles.factIcon} />
    <Text style={styles.factText}>{text}</Text>
  </View>
)

const Facts = () => {
  const t = useTexts()
  const { gender, birthday } = useProfile().profile
  const { totalLeft = 0 } = coinModel.use()
  const { diamond = 0 } = diamondModel.use()
  const age = getAge(birthday)
  return (
    <View style={styles.facts}>
      {!!gender && <Fact icon={gender === 2 ? girl : boy} text={t(gender === 2 ? 'userCenter:girl' : 'userCenter:boy')} />}
      {age > 0 && <Fact icon={birthdayIcon} text={t(age > 1 ? 'userCenter:age' : 'userCenter:year', { age })} />}
      <Fact icon={icons.ic_coin} text={totalLeft} />
      <Fact icon={diamondIcon} text={diamond} />
    </View>
  )
}

/** Who is learning, and what the learner has earned. */
export const UserInfoSection = () => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const { profile, isAdultStyle } = useProfile()
  const { headerSmall, nickname, localNickname } = profile
  useEffect(() => {
    diamondModel.getDiamonds()
  }, [])
  useAskAnew(coinModel.getCoins)
  return (
    <View style={[styles.section, !isAdultStyle && styles.bright]}>
      <Avatar uri={getWholeUrl(headerSmall)} size={size(120)} />
      <View style={styles.texts}>
        <Touchable
          style={styles.nameLine}
          onPress={() => navigate('UserInfoEditPage')}
          accessibilityLabel={`${t('userCenter:infoEdit')}: ${localNickname || nickname || ''}`}
        >
          <Text numberOfLines={1} style={[styles.name, localNickname ? HYZhengYuanFont.bold : GothamFont.bold]}>
            {localNickname || nickname}
          </Text>
          <Picture source={edit} style={styles.edit} />
        </Touchable>
        {!isAdultStyle && <Facts />}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { flexDirection: 'row', alignItems: 'center', marginBottom: size(16) },
  bright: {
    marginHorizontal: size(-12),
    marginTop: size(-4),
    padding: size(16),
    borderRadius: size(28),
    backgroundColor: '#EFFAFF',
  },
  texts: { flex: 1, alignItems: 'flex-start', marginLeft: size(28) },
  nameLine: { maxWidth: size(400), minHeight: size(44), flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, color: theme.text_color_strong, fontSize: size(28) },
  edit: { width: size(24), height: size(24), marginLeft: size(10) },
  facts: { flexDirection: 'row', gap: size(22), marginTop: size(10) },
  fact: { flexDirection: 'row', alignItems: 'center' },
  factIcon: { width: size(26), height: size(26), marginRight: size(8) },
  factText: { color: theme.text_color_normal, fontSize: theme.font_size_lg },
})

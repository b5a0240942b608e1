import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { APPOINTMENT_CARD_BG, APPOINTMENT_CARD_COLOR, APPOINTMENT_QR_CODE } from '@/core/constants/appointmentCards'
import { type TextKey, useTexts } from '@/i18n'
import boxEmpty from '@/static/states/box_empty.svg'
import { CardFrame, fullCard, ink } from '../../components/classCard'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { Navigation } from '../../routes'

export enum AppointmentEmptyType {
  notLogin = 0,
  qrCode = 1,
  miniQrCode = 2,
  empty = 3,
  /** The school could not be asked. */
  failed = 4,
}

const { miniProgram, officialAccount } = APPOINTMENT_QR_CODE
const looks: Record<AppointmentEmptyType, { picture: number; text: TextKey }> = {
  [AppointmentEmptyType.notLogin]: { picture: boxEmpty, text: 'home:appointmentNotLogin' },
  [AppointmentEmptyType.qrCode]: { picture: miniProgram, text: 'task:codeTitle1' },
  [AppointmentEmptyType.miniQrCode]: { picture: officialAccount, text: 'home:appointmentFollow' },
  [AppointmentEmptyType.empty]: { picture: boxEmpty, text: 'home:appointmentEmpty' },
  [AppointmentEmptyType.failed]: { picture: boxEmpty, text: 'common:netError2' },
}

/** Why there is no class to see, and what to do about it. */
export const AppointmentEmptyCard = ({ type }: { type: AppointmentEmptyType }) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const { picture, text } = looks[type]
  const canLogIn = type === AppointmentEmptyType.notLogin
  return (
    <Touchable disabled={!canLogIn} accessibilityRole={canLogIn ? 'button' : 'none'} onPress={() => navigate('LoginPage')}>
      <CardFrame
        color={APPOINTMENT_CARD_COLOR.default}
        picture={APPOINTMENT_CARD_BG.default}
        pocketTop={124}
        pictureHeight={124}
        style={fullCard}
      >
        <Text bold style={styles.title}>
          {t('home:appointmentTitle')}
        </Text>
        <View style={styles.pocket}>
          <Picture source={picture} style={styles.picture} />
          <View style={styles.shadow} />
          <Text style={styles.text}>{t(text)}</Text>
        </View>
      </CardFrame>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  title: { marginTop: size(26), marginLeft: size(28), color: ink, fontSize: theme.font_size_xxl },
  pocket: {
    position: 'absolute',
    top: size(116),
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    ...theme.panel,
  },
  picture: { width: size(130), height: size(130) },
  /** A small disc, drawn out into a flat one. */
  shadow: {
    width: size(10),
    height: size(10),
    marginTop: size(8),
    borderRadius: size(5),
    backgroundColor: '#E6EBF0',
    transform: [{ scaleX: 11 }],
  },
  text: {
    marginTop: size(20),
    paddingHorizontal: size(36),
    color: theme.text_color_normal,
    fontSize: theme.font_size_lg,
    lineHeight: size(26),
    textAlign: 'center',
  },
})

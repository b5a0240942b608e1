import { StyleSheet, View } from 'react-native'
import { CHRISTMAS_CATEGORY_ID, CHRISTMAS_GROUP_ID, CHRISTMAS_PART_ID } from '@/core/constants/figureParts'
import { figuresPartsHandleModel, userFiguresPartsModel } from '@/core/models/figurePartsModels'
import { useTexts } from '@/i18n'
import winterCode from '@/static/activity/winter_code.svg'
import tick from '@/static/icons/tick.svg'
import { ActivityModal } from '../components/activityModal'
import { Button } from '../components/button'
import { CoverSpin } from '../components/coverSpin'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Toast } from '../components/toast'
import { Touchable } from '../components/touchable'
import { classDressSupportVersion, showVersionUpdateTips } from '../updates'
import { type HeadFrameCard, HeadFrameStatus } from './headFrames'

/** How a frame can be won. */
const showCampaign = () => {
  const imageStyle = { width: size(468), height: size(420) }
  ActivityModal.show({
    imageSrc: winterCode,
    imageStyle,
    style: { paddingTop: size(100) },
    maskDarker: true,
    barTop: false,
  })
}

const chips = {
  [HeadFrameStatus.Expired]: 'userCenter:expired',
  [HeadFrameStatus.Removed]: 'userCenter:removed',
  [HeadFrameStatus.Locked]: 'userCenter:locked',
} as const

type HeadFrameCardButtonProps = Pick<HeadFrameCard, 'id' | 'userPartId' | 'status'> & { onChange(): void }

/** Takes a frame, puts it on, or says why that cannot be. */
export const HeadFrameCardButton = ({ id, userPartId, status, onChange }: HeadFrameCardButtonProps) => {
  const t = useTexts()

  const change = async (send: () => Promise<unknown>, success: string, failure: string) => {
    if (!classDressSupportVersion()) return showVersionUpdateTips()
    CoverSpin.show()
    const isDone = await send().then(
      () => true,
      () => false,
    )
    CoverSpin.hide()
    Toast.show(isDone ? success : failure)
    if (isDone) return onChange()
    // It may have been done, and nobody heard of it.
    userFiguresPartsModel.getMyFiguresParts(CHRISTMAS_CATEGORY_ID, CHRISTMAS_GROUP_ID, CHRISTMAS_PART_ID)
  }
  const receive = () =>
    userPartId &&
    change(
      () => figuresPartsHandleModel.obtainFigurePart(userPartId),
      t('userCenter:frameReceived'),
      t('userCenter:frameNotReceived'),
    )
  const wear = () =>
    change(
      () => figuresPartsHandleModel.putOnFigurePart({ ornamentId: id }),
      t('userCenter:framePutOn'),
      t('userCenter:frameNotPutOn'),
    )

  switch (status) {
    case HeadFrameStatus.Used:
      return (
        <View style={styles.chip}>
          <Picture source={tick} style={styles.tick} />
          <Text style={styles.used}>{t('userCenter:used')}</Text>
        </View>
      )
    case HeadFrameStatus.Unreceived:
      return (
        <Button
          title={t('trainingCamp:immediatelyReceive')}
          titleStyle={styles.buttonText}
          style={styles.button}
          backgroundColors={[]}
          onPress={receive}
        />
      )
    case HeadFrameStatus.Useful:
      return (
        <Button
          title={t('userCenter:useNow')}
          titleStyle={styles.buttonText}
          style={styles.button}
          backgroundColors={[theme.brandPrimary, '#5BB8FF']}
          onPress={wear}
        />
      )
    default: {
      const canWin = status === HeadFrameStatus.Locked
      return (
        <Touchable
          style={[styles.chip, styles.grey]}
          disabled={!canWin}
          onPress={showCampaign}
          accessibilityRole={canWin ? 'button' : 'none'}
        >
          <Text style={styles.greyText}>{t(chips[status])}</Text>
        </Touchable>
      )
    }
  }
}

const styles = StyleSheet.create({
  button: { width: size(132), height: size(48), flexShrink: 0 },
  buttonText: { fontSize: theme.font_size_lg },
  chip: {
    minWidth: size(104),
    height: size(44),
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(14),
    borderRadius: size(22),
    backgroundColor: '#E8F9EC',
  },
  tick: { width: size(20), height: size(20), marginRight: size(4) },
  used: { color: '#3DB864', fontSize: theme.font_size_md },
  grey: { backgroundColor: '#F0F1F4' },
  greyText: { color: theme.text_color_weak, fontSize: theme.font_size_md },
})

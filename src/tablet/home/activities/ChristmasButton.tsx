import { StyleSheet, View } from 'react-native'
import {
  CHRISTMAS_CATEGORY_ID,
  CHRISTMAS_GROUP_ID,
  CHRISTMAS_PART_ID,
  UserFigurePartStatus,
} from '@/core/constants/figureParts'
import { figuresPartsHandleModel, userFiguresPartsModel } from '@/core/models/figurePartsModels'
import { i18n } from '@/i18n'
import { Loop } from '@/platform/loop'
import winterCode from '@/static/activity/winter_code.svg'
import winterPoster from '@/static/activity/winter_poster.svg'
import sparkle from '@/static/icons/sparkle.svg'
import { ActivityModal } from '../../components/activityModal'
import { CoverSpin } from '../../components/coverSpin'
import { Picture } from '../../components/picture'
import { screenScale } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Touchable } from '../../components/touchable'
import { classDressSupportVersion, showVersionUpdateTips } from '../../updates'

/** Takes the frame that the school has granted and puts it on. Tells whether it had granted one. */
const takeFrame = async () => {
  const { response } = await userFiguresPartsModel.getMyFiguresParts(
    CHRISTMAS_CATEGORY_ID,
    CHRISTMAS_GROUP_ID,
    CHRISTMAS_PART_ID,
  )
  const [frame] = response
  if (frame?.status === UserFigurePartStatus.Unreceived) {
    await figuresPartsHandleModel.obtainFigurePart(frame.id)
    figuresPartsHandleModel.putOnFigurePart({ ornamentId: frame.partId })
  }
  return !!frame
}

const showCode = () =>
  ActivityModal.show({
    imageSrc: winterCode,
    imageStyle: styles.code,
    style: styles.codeBox,
    barTop: false,
    maskDarker: true,
  })

const showSuccess = () =>
  ActivityModal.show({
    imageSrc: winterPoster,
    imageStyle: styles.poster,
    title: i18n.t('activity:christmasTitle'),
    subtitle: i18n.t('activity:christmasSubtitle'),
    barTop: false,
    maskDarker: true,
  })

const press = async () => {
  if (!classDressSupportVersion()) return showVersionUpdateTips()
  CoverSpin.show()
  const hasFrame = await takeFrame().catch(() => undefined)
  CoverSpin.hide()
  if (hasFrame === undefined) Toast.show('领取失败，请重试！')
  else if (hasFrame) showSuccess()
  else showCode()
}

const round = 3000

/** Hands out the frame that learners wear in class over Christmas. */
export const ChristmasButton = ({ icon }: { icon?: number }) => (
  <Touchable style={styles.button} onPress={press} accessibilityLabel="圣诞头像框">
    <Picture source={icon} style={StyleSheet.absoluteFill} />
    <View style={styles.stars}>
      <Loop duration={round} at={[0, 6, 7, 8, 9, 9.5, 10]} scale={[0, 0, 1.2, 0.9, 1.2, 1.2, 0]} style={styles.lowerLeft}>
        <Picture source={sparkle} style={styles.star} />
      </Loop>
      <Loop duration={round} at={[0, 2, 4, 5, 6, 10]} scale={[0, 0, 1.1, 1.1, 0, 0]} style={styles.upperRight}>
        <Picture source={sparkle} style={styles.star} />
      </Loop>
      <Loop duration={round} at={[0, 4, 5, 7, 8.5, 10]} scale={[0, 0, 1.1, 1.1, 0, 0]} style={styles.upperLeft}>
        <Picture source={sparkle} style={styles.star} />
      </Loop>
    </View>
  </Touchable>
)

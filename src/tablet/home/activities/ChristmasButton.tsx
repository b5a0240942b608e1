/*
 * Gives a learner the Christmas frame at a press and shows how that went. The press checks the app
 * version, covers the screen with a spinner, and has the frame looked up and, if it is still
 * unreceived, obtained and put on. The outcome has three values: true shows the success poster,
 * false the code picture, and undefined a toast about the failure.
 */
import { StyleSheet } from 'react-native'
import { CHRISTMAS_CATEGORY_ID, CHRISTMAS_GROUP_ID, CHRISTMAS_PART_ID, UserFigurePartStatus } from '@/core/constants/figureParts'
import { figuresPartsHandleModel, userFiguresPartsModel } from '@/core/models/figurePartsModels'
import { i18n } from '@/i18n'
import winterCode from '@/static/activity/winter_code.svg'
import winterPoster from '@/static/activity/winter_poster.svg'
import { ActivityModal } from '../../components/activityModal'
import { CoverSpin } from '../../components/coverSpin'
import { Picture } from '../../components/picture'
import { size } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Touchable } from '../../components/touchable'
import { classDressSupportVersion, showVersionUpdateTips } from '../../updates'
import { Sparkles } from '../Sparkles'

/** Takes the frame that the school has granted and puts it on. Tells whether it had granted one. */
const takeFrame = async () => {
  const { response } = await userFiguresPartsModel.getMyFiguresParts(CHRISTMAS_CATEGORY_ID, CHRISTMAS_GROUP_ID, CHRISTMAS_PART_ID)
  const [frame] = response
  if (frame?.status === UserFigurePartStatus.Unreceived) {
    // Obtaining comes first and is awaited: if it fails, the error leaves this function and
    // nothing is put on.
    await figuresPartsHandleModel.obtainFigurePart(frame.id)
    figuresPartsHandleModel.putOnFigurePart({ ornamentId: frame.partId })
  }
  // A frame that was received earlier counts too, so pressing again shows the success poster and
  // changes nothing.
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
  // An app too old for the frame stops here, before the spinner is up or any request is made.
  if (!classDressSupportVersion()) return showVersionUpdateTips()
  CoverSpin.show()
  // The failure is caught right here, so the spinner is hidden on either outcome.
  const hasFrame = await takeFrame().catch(() => undefined)
  CoverSpin.hide()
  // Undefined has to be told from false first, as both are falsy: an empty list gives false and
  // leads to the code, not to the toast.
  if (hasFrame === undefined) Toast.show(i18n.t('activity:frameFailed'))
  else if (hasFrame) showSuccess()
  else showCode()
}

/** Hands out the frame that learners wear in class over Christmas. */
export const ChristmasButton = ({ icon }: { icon?: number }) => (
  <Touchable style={styles.button} onPress={press} accessibilityLabel={i18n.t('activity:christmasFrame')}>
    <Picture source={icon} style={StyleSheet.absoluteFill} />
    <Sparkles
      stars={[
        { size: 11, bottom: 8, left: 2 },
        { size: 8, top: 6, right: 6 },
        { size: 8, top: 4, left: 8 },
      ]}
    />
  </Touchable>
)

const styles = StyleSheet.create({
  button: { width: size(74), height: size(64) },
  poster: { width: size(610), height: size(480) },
  codeBox: { paddingTop: size(100) },
  code: { width: size(468), height: size(420) },
})

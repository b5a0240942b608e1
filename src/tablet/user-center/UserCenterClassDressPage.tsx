import { useState } from 'react'
import { CHRISTMAS_CATEGORY_ID, CHRISTMAS_GROUP_ID, CHRISTMAS_PART_ID } from '@/core/constants/figureParts'
import { figuresPartsListModel, userFiguresPartsModel } from '@/core/models/figurePartsModels'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import ground from '@/static/activity/dress_ground.svg'
import { CardSlick } from '../components/cardSlick'
import { BasePage } from '../components/page'
import { theme } from '../components/theme'
import { HeadFrameCardButton } from './HeadFrameCardButton'
import { formatFigurePartList, HeadFrameStatus } from './headFrames'

const loadFrames = () =>
  Promise.all([
    figuresPartsListModel.getFiguresParts(CHRISTMAS_CATEGORY_ID, CHRISTMAS_GROUP_ID),
    userFiguresPartsModel.getMyFiguresParts(CHRISTMAS_CATEGORY_ID, CHRISTMAS_GROUP_ID, CHRISTMAS_PART_ID),
  ])

/** The frames around a learner's picture in class, to take and to wear. */
const UserCenterClassDressPage = () => {
  const t = useTexts()
  const [hasLoaded, setHasLoaded] = useState(false)
  const { loading, netError, onRetryFetch } = useFetch(loadFrames, () => setHasLoaded(true))
  const parts = figuresPartsListModel.use()
  const userParts = userFiguresPartsModel.use()
  /** The picture that the card in the middle turns to: a new frame is shown as it looks in class. */
  const [slide, setSlide] = useState(0)

  const refresh = () => {
    onRetryFetch()
    setSlide(1)
  }
  const cards = formatFigurePartList(parts, userParts)
  return (
    <BasePage
      backgroundProps={{ color: theme.page_color, image: ground }}
      navBarProps={{ title: t('userCenter:classDressTitle') }}
      showContent
      onlyChild
    >
      <CardSlick
        list={cards.map(({ status, userPartId, ...card }) => ({
          ...card,
          extraElement: <HeadFrameCardButton id={card.id} userPartId={userPartId} status={status} onChange={refresh} />,
        }))}
        loading={loading}
        error={netError}
        // The cards stay while the lists are loaded again, so that the learner stays at theirs.
        ready={hasLoaded}
        onRetryFetchData={onRetryFetch}
        showPageIndex={false}
        initIndex={hasLoaded ? cards.findIndex(({ status }) => status === HeadFrameStatus.Used) : undefined}
        updateImageIndex={slide}
        onActiveIndexChange={() => setSlide(0)}
      />
    </BasePage>
  )
}

export default UserCenterClassDressPage

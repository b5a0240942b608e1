import { useState } from 'react'
import { MaterialTypeId } from '@/core/constants/courseware'
import { dealReachBookFiles, updateReachFilePaths } from '@/core/models/bookFiles'
import { fileModel } from '@/core/models/fileModel'
import { useOpening } from '../../components/bookShell'
import { icons } from '../../components/icon'
import { BasePage } from '../../components/page'
import { type LessonActivity, lessonActivityModel } from '../lessonActivityModel'
import { BookContent } from './BookContent'
import { findChant, getPages } from './pages'

type ReachBookPageProps = { lessonId: number; activityId: number }

const ReachBook = ({ lessonId, activityId }: ReachBookPageProps) => {
  const [activity, setActivity] = useState<LessonActivity>()
  const { hasFiles, isOpen, curtain, showPicture } = useOpening(async () => {
    fileModel.resetDownloadFileCount()
    const { response } = await lessonActivityModel.getActivityById(lessonId, [activityId])
    const [found] = response.activities
    if (!found) throw new Error(`lesson ${lessonId} has no activity ${activityId}`)
    updateReachFilePaths(await dealReachBookFiles(found))
    setActivity(found)
  })
  const pages = activity ? getPages(activity) : []
  const kind = activity?.template?.id ?? MaterialTypeId.PictureBook
  // A song has a close button of its own, which comes and goes.
  const hasPlayer = kind === MaterialTypeId.Chant && pages.some(findChant)
  return (
    <BasePage
      onlyChild
      showContent
      backgroundProps={{ color: '#000000' }}
      hideNavBar={isOpen && hasPlayer}
      navBarProps={{ onlyLeftButton: true, leftIcon: icons.ic_page_close }}
    >
      {hasFiles && <BookContent pages={pages} kind={kind} isOpen={isOpen} onPicture={showPicture} />}
      {curtain}
    </BasePage>
  )
}

/** A song, a picture book or a text that belongs to a lesson. Another one is opened from the beginning. */
const ReachBookPage = (props: ReachBookPageProps) => <ReachBook key={`${props.lessonId}/${props.activityId}`} {...props} />

export default ReachBookPage

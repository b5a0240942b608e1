import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { PageColor } from '@/core/constants/pageColors'
import { classroomRecordModel } from '@/core/models/classroomRecordModel'
import { courseModel } from '@/core/models/courseModel'
import { type SongGroups, songModel } from '@/core/models/songModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { useFetch } from '@/core/useFetch'
import ground from '@/static/textbook/ground.svg'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { size } from '../components/theme'
import { TextbookList } from './TextbookList'
import { addProgress, listItems, toSongItem } from './textbookItems'
import { isSongType, TextbookType } from './textbookTypes'

type TextbookPageProps = { courseId?: number; pageTitle?: string; type: TextbookType }

const findSongs = ({ songs, PL }: SongGroups, type: TextbookType) => {
  if (type === TextbookType.EnglishSong) return songs?.default
  return type === TextbookType.EnglishSongL1 ? PL?.PL1 : PL?.PL2
}

/** The songs, films, recorded classes or picture books of a textbook. */
const TextbookPage = ({ courseId = 0, pageTitle = '', type }: TextbookPageProps) => {
  const isSong = isSongType(type)
  const load = () =>
    isSong
      ? songModel.getSongs()
      : Promise.all([
          courseModel.getCourse(courseId),
          userCourseModel.course(courseId),
          classroomRecordModel.getRecords({ courseId }),
        ])
  const state = useFetch<unknown>(load)
  const songs = songModel.use(({ groups }) => findSongs(groups, type))
  const course = courseModel.use((courses) => courses[courseId])
  const progress = userCourseModel.use((courses) => courses[courseId])
  const items = useMemo(() => {
    if (isSong) return (songs ?? []).map(toSongItem)
    return course ? addProgress(listItems(course, type), progress) : []
  }, [isSong, songs, course, type, progress])
  return (
    <BasePage
      backgroundProps={{ color: PageColor.TextbookPage }}
      renderBackgroundImage={() => <Picture source={ground} resizeMode="cover" contentPosition="bottom" style={styles.ground} />}
      navBarProps={{ title: pageTitle, titleStyle: styles.title }}
      load={state}
    >
      <TextbookList items={items} type={type} courseId={courseId} />
    </BasePage>
  )
}

export default TextbookPage

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: -1, left: 0, width: '100%', height: size(126) },
  title: { color: '#7A4A1B' },
})

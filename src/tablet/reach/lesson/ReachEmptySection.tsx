/*
 * Wraps EmptyPage with one fixed picture and its spacing, and leaves the wording to the caller,
 * who passes the title.
 */
import { StyleSheet } from 'react-native'
import empty from '@/static/reach/empty.svg'
import { EmptyPage } from '../../components/page'
import { size, theme } from '../../components/theme'

/** Stands where a lesson has nothing of this kind. */
export const ReachEmptySection = ({ title }: { title: string }) => (
  <EmptyPage emptyTitle={title} image={empty} imageStyle={styles.picture} titleStyle={styles.title} />
)

const styles = StyleSheet.create({
  picture: { width: size(255), height: size(214) },
  title: { marginTop: size(40), color: theme.text_color_normal, lineHeight: size(27) },
})

/*
 * Shows `DropdownSelect` on a coloured page, with `Corner` as the owner that keeps the choice and
 * reports each pick.
 */
import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import star from '@/static/icons/star.svg'
import type { Exhibit } from '@/workbench/exhibits'
import { Text } from '../text'
import { size, theme } from '../theme'
import { DropdownSelect } from '.'

/**
 * The fourth level is disabled, to show a pick that is reported without being taken.
 */
const levels = [1, 2, 3, 4].map((id) => ({ id, title: `Level ${id}`, disabled: id === 4 }))

/**
 * The props are spread last, so an exhibit can replace the list or any other default.
 */
const Corner = (props: Partial<ComponentProps<typeof DropdownSelect>>) => {
  const [activeId, setActiveId] = useState<number | string>(2)
  const [report, setReport] = useState('')
  const choose = (id: number | string, disabled?: boolean) => {
    setReport(disabled ? `${id} is locked` : `${id} chosen`)
    if (!disabled) setActiveId(id)
  }
  return (
    <View style={styles.page}>
      <Text style={styles.report}>{report}</Text>
      <DropdownSelect list={levels} activeId={activeId} onChange={choose} {...props} />
    </View>
  )
}

/**
 * The last list has a single entry with id 1 while `Corner` starts at 2. The dropdown then falls
 * back to its first entry and, having no other choice, shows no arrow.
 */
export const exhibits: Exhibit[] = [
  { name: 'DropdownSelect', show: () => <Corner /> },
  { name: 'DropdownSelect over a dimmed page', show: () => <Corner showBackdrop /> },
  { name: 'DropdownSelect with an icon', show: () => <Corner list={[{ id: 1, title: 'Stars', icon: star }]} /> },
]

/**
 * The control is placed within this page. Open, it needs 28 above, a row of 50, four rows of 50
 * and a margin of 16, which is 294 of the 320.
 */
const styles = StyleSheet.create({
  page: {
    width: size(340),
    height: size(320),
    padding: size(28),
    borderRadius: size(24),
    backgroundColor: '#3FB4F2',
  },
  report: { color: theme.text_color_inverse, fontSize: theme.font_size_md },
})

export type PickerValue = number | string
/** A column's items. An item's children are the next column while it is chosen. */
export type PickerData = { value: PickerValue; label?: string; children?: PickerData }[]

type Column = { items: PickerData; value: PickerValue }

/** The columns side by side, each with its choice. A value that a column does not list gives way to its first. */
export const getColumns = (items: PickerData = [], [wanted, ...deeper]: PickerValue[]): Column[] => {
  const item = items.find(({ value }) => value === wanted) ?? items[0]
  if (!item) return []
  return [{ items, value: item.value }, ...getColumns(item.children ?? items[0]?.children, deeper)]
}

/** What is chosen: a listed value for each column. Values beyond the last column stay as they are. */
export const getChosen = (items: PickerData, wanted: PickerValue[]) => {
  const values = getColumns(items, wanted).map(({ value }) => value)
  return [...values, ...wanted.slice(values.length)]
}

import { useState } from 'react'
import { getBirthdayData } from '@/core/utils/birthday'
import type { Exhibit } from '@/workbench/exhibits'
import { FormSelect } from '../formSelect'
import { size } from '../theme'
import { Picker, type PickerData } from '.'

type FieldProps = { placeholder: string; data: PickerData; first: (number | string)[]; isAdultStyle: boolean }

const PickerField = ({ placeholder, data, first, isAdultStyle }: FieldProps) => {
  const [chosen, setChosen] = useState<(number | string)[]>([])
  const open = () =>
    Picker.show({ pickerData: data, selectedValue: chosen.length ? chosen : first, onPickerConfirm: setChosen, isAdultStyle })
  return (
    <FormSelect
      value={chosen.join('-')}
      placeholder={placeholder}
      onPress={open}
      isAdultStyle={isAdultStyle}
      style={{ width: size(320) }}
    />
  )
}

const days = (count: number) => Array.from({ length: count }, (_, index) => ({ value: index + 1 }))
const year2014 = [31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31].map((count, index) => ({
  value: index + 1,
  children: days(count),
}))
const grades = ['Kindergarten', 'Grade 1', 'Grade 2', 'Grade 3', 'Grade 4'].map((label, value) => ({ value, label }))

export const exhibits: Exhibit[] = [
  {
    name: 'Picker of a birthday',
    show: (look) => <PickerField {...look} placeholder="Birthday" data={getBirthdayData()} first={[2015, 6, 6]} />,
  },
  {
    name: 'Picker of a day in 2014',
    show: (look) => <PickerField {...look} placeholder="Day" data={year2014} first={[5, 31]} />,
  },
  { name: 'Picker of a grade', show: (look) => <PickerField {...look} placeholder="Grade" data={grades} first={[2]} /> },
]

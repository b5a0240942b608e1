import { groupBy, sortBy } from 'es-toolkit'
import table from './regions.json'

// The places of China, and how one of them is chosen: a province, a city in it, a district of that.

const areas: Record<string, Record<string, string[]> | undefined> = table.areas
const letters: Record<string, string | undefined> = table.letters

export type Region = { province: string; city: string; district: string }
/** What is chosen, and what is chosen next: 0 a province, 1 a city, 2 a district. */
export type RegionChoice = Region & { step: number }

const province = (province: string, ...cities: string[]) => cities.map((city) => ({ city, province }))
export const popularCities = [
  ...province('北京市', '北京市'),
  ...province('上海市', '上海市'),
  ...province('广东省', '广州市', '深圳市'),
  ...province('浙江省', '杭州市'),
  ...province('江苏省', '南京市', '苏州市'),
  ...province('四川省', '成都市'),
  ...province('湖北省', '武汉市'),
  ...province('陕西省', '西安市'),
  ...province('重庆市', '重庆市'),
  ...province('天津市', '天津市'),
]

/** Goes on where a region is not known any more, or not whole. */
export const startRegion = ({ province, city, district }: Region): RegionChoice => {
  const cities = areas[province]
  if (!cities) return { step: 0, province: '', city: '', district: '' }
  if (!cities[city]) return { step: 1, province, city: '', district: '' }
  return { step: 2, province, city, district }
}

export const chooseRegion = (choice: RegionChoice, name: string): RegionChoice => {
  if (choice.step === 0) return { step: 1, province: name, city: '', district: '' }
  if (choice.step === 1) return { ...choice, step: 2, city: name, district: '' }
  return { ...choice, district: name }
}

/** What can be chosen now, under its letters; districts are few and have none. */
export const listRegions = ({ step, province, city }: RegionChoice): { letter: string; names: string[] }[] => {
  const cities = areas[province] ?? {}
  if (step === 2) return [{ letter: '', names: cities[city] ?? [] }]
  const names = Object.keys(step === 0 ? areas : cities)
  const groups = Object.entries(groupBy(names, (name) => letters[name] ?? '')).map(([letter, names]) => ({ letter, names }))
  return sortBy(groups, ['letter'])
}

// Writes the table of China's provinces, cities and districts that addresses are chosen from, each name with the letter it is
// found under. Run it when the map has changed: npm install --no-save @vant/area-data pinyin-pro && node scripts/makeRegions.mjs
import { writeFileSync } from 'node:fs'
import { areaList } from '@vant/area-data'
import { pinyin } from 'pinyin-pro'

const { province_list: provinces, city_list: cities, county_list: districts } = areaList

/** Names by their code. A code begins with that of the place around it. */
const listWithin = (names, code, digits) =>
  Object.entries(names).filter(([other]) => other.slice(0, digits) === code.slice(0, digits))

const areas = {}
for (const [provinceCode, province] of Object.entries(provinces)) {
  areas[province] = {}
  for (const [cityCode, city] of listWithin(cities, provinceCode, 2)) {
    // The counties of Chongqing are listed apart, under the word "county".
    const name = city === '县' ? province : city
    const names = listWithin(districts, cityCode, 4).map(([, district]) => district)
    areas[province][name] = [...(areas[province][name] ?? []), ...names.filter((district) => district !== '其它区')]
  }
}

const names = Object.entries(areas).flatMap(([province, inside]) => [province, ...Object.keys(inside)])
const toLetter = (name) => pinyin(name, { pattern: 'first', toneType: 'none', type: 'array' })[0].toUpperCase()
const letters = Object.fromEntries([...new Set(names)].map((name) => [name, toLetter(name)]))

writeFileSync('src/tablet/mall/address/regions.json', `${JSON.stringify({ areas, letters })}\n`)

import canada from '@/static/adult-course/flag_ca.svg'
import china from '@/static/adult-course/flag_cn.svg'
import philippines from '@/static/adult-course/flag_ph.svg'
import thailand from '@/static/adult-course/flag_th.svg'
import usa from '@/static/adult-course/flag_us.svg'
import southAfrica from '@/static/adult-course/flag_za.svg'

const countries: Record<number, { name: string; flag: number } | undefined> = {
  1: { name: 'China', flag: china },
  2: { name: 'USA', flag: usa },
  3: { name: 'Canada', flag: canada },
  4: { name: 'Philippines', flag: philippines },
  5: { name: 'Thailand', flag: thailand },
  6: { name: 'South Africa', flag: southAfrica },
}

/** The country of a tutor; nothing for those that have no number of their own. */
export const findCountry = (countryId?: number) => countries[countryId ?? 0]

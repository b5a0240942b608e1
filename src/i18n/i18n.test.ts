/*
 * Checks how language and country are chosen from the device or from storage, and what follows
 * from the choice: texts, order of countries and names of server fields. The settings live in
 * module variables and carry over from test to test, so each test sets what it relies on.
 */
import { getLocales } from 'expo-localization'
import {
  formatField,
  getCountryByCountryId,
  getCountryList,
  getKeyFromCountry,
  getLanguage,
  i18n,
  setCountryByStorage,
  setCountryBySystem,
  setLanguage,
  setLanguageBySystem,
  splitMarkedText,
  type TextKey,
} from '.'

// Jest lifts this above the imports, so the module under test gets the mock. Until a test calls
// `deviceSpeaks`, the device has no locale.
jest.mock('expo-localization', () => ({ getLocales: jest.fn(() => []) }))
const deviceSpeaks = (languageCode: string, regionCode: string) =>
  (getLocales as jest.Mock).mockReturnValue([{ languageCode, regionCode }])

// `$&` and `<b>` would change if values went through a replacement pattern or HTML escaping. A
// text left empty stays empty and does not turn into its key.
test('texts take their values as they are, and a missing one shows its bare key', async () => {
  await setLanguage('en')
  expect(i18n.t('login:secondCount', { second: '<b>$& 5</b>' })).toBe('<b>$& 5</b> second')
  expect(i18n.t('home:not.there' as TextKey)).toBe('not.there')
  expect(i18n.t('login:agreement3')).toBe('')
  expect(splitMarkedText('Call <0>110</0> or <1>write</1>')).toEqual([
    { text: 'Call ' },
    { text: '110', mark: 0 },
    { text: ' or ' },
    { text: 'write', mark: 1 },
  ])
})

// `zh` selects `cn` through `systemKey`. Korean is not in the list to choose from, so it ends at
// English.
test.each([
  ['zh', 'SG', 'cn'],
  ['en', 'GB', 'en'],
  ['ko', 'KR', 'en'],
])('a device that speaks %s in %s gets "%s"', async (language, region, expected) => {
  deviceSpeaks(language, region)
  await setLanguageBySystem()
  expect(getLanguage()).toBe(expected)
})

test('the country comes from the region, and stays when the region has none', () => {
  setCountryByStorage('KR')
  deviceSpeaks('de', 'DE')
  setCountryBySystem()
  expect(getKeyFromCountry()).toBe('KR')
  deviceSpeaks('en', 'CA')
  setCountryBySystem()
  expect(getKeyFromCountry()).toBe('CA')
  // US and CA share id 1; the current country wins over the first match.
  expect(getCountryByCountryId(1).country).toBe('CA')
  expect([86, 0, 852, 44, '86'].map((id) => getCountryByCountryId(id).country)).toEqual(['CN', 'CN', 'HK', 'OTHERS', 'OTHERS'])
  expect(
    getCountryList('HK')
      .map(({ country }) => country)
      .join(' '),
  ).toMatch(/^CN HK MO .* OTHERS$/)
  expect(getCountryList('DE')[0]?.country).toBe('US')
})

test.each([
  ['cn', 'title', 'title', 'title'],
  ['ko', 'titleKo', 'titleKo', 'titleEn'],
  ['vi', 'titleTh', 'titleVi', 'titleEn'],
] as const)('in "%s" a title is read from %s', async (language, own, exact, international) => {
  await setLanguage(language)
  expect([formatField('title'), formatField('title', true, false), formatField('title', false)]).toEqual([
    own,
    exact,
    international,
  ])
})

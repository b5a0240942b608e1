/*
 * Checks the texts of all ten languages against the keys of the Chinese tables. One test looks for
 * missing texts, empty texts and differing placeholders across all keys; the others pin single
 * texts and the way strings are cut into pieces. The language is global state, so it is awaited
 * before texts are read.
 */
import { i18n, type Language, type TextKey, type TextValues } from '..'
import chineseOnly from './chineseOnly'
import chinese from './cn'

/**
 * Keys come from both Chinese sets. One that stands in both appears twice, here and in the lists
 * compared below.
 */
const keys = [chinese, chineseOnly].flatMap((tables) =>
  Object.entries<object>(tables).flatMap(([namespace, texts]) =>
    Object.keys(texts).map((key) => `${namespace}:${key}` as TextKey),
  ),
)
/**
 * Repeats and word order do not count: a text with `{{to}}` before `{{from}}` gives
 * `{{from}},{{to}}`. Without placeholders the result is empty.
 */
const valuesIn = (text: string) => [...new Set(text.match(/\{\{\w+\}\}/g))].sort().join()

/** These English texts are the word that their key is, and `filter` is a group that nobody can ask for. */
const looksMissing = /^(test:loading|adultEnglishCourse:lessons?|report:copy|teacher:(years?|filter))$/
/** Which school grades a level matches is said in Chinese only. */
const schoolGrade = /^courseIntro:(starter_2|base_level_\d_[23])$/

// What a language leaves empty on purpose, and where it shows other values than Chinese does.
const likeEnglish = [
  'deviceTest:helpTip4 lessonStatus:none login:agreement3 login:scanTips2 upgradeTestResult:fluency2',
  'survey:levelDesc',
] as const
// The two strings are exact lists in sorted order, joined by spaces. A text newly left empty has
// to be entered at its sorted place.
test.each<[Language, string, string]>([
  ['cn', 'courseIntro:base_level_12_1 deviceTest:helpTip4 lessonStatus:none login:agreement3', ''],
  ['ko', 'deviceTest:helpTip4 homeAgreementModal:content_2_5 lessonStatus:none login:scanTips2', ''],
  ['ja', 'lessonStatus:none login:agreement1 login:scanTips2', 'deviceTest:helpTip2 survey:levelDesc'],
  ['en', ...likeEnglish],
  ['tr', ...likeEnglish],
  ['th', ...likeEnglish],
  ['es', ...likeEnglish],
  ['id', ...likeEnglish],
  ['pt', ...likeEnglish],
  ['vi', ...likeEnglish],
])('every text stands in "%s", with its values', async (language, emptyOnes, withOtherValues) => {
  await i18n.changeLanguage('cn')
  // The Chinese placeholders are collected before the switch, as `i18n.t` reads the current
  // language.
  const values = new Map(keys.map((key) => [key, valuesIn(i18n.t(key))]))
  await i18n.changeLanguage(language)

  // Returns the keys themselves, so a failure names the texts concerned.
  const keysWhere = (isSo: (text: string, key: TextKey) => boolean) =>
    keys
      .filter((key) => isSo(i18n.t(key), key))
      .sort()
      .join(' ')
  // A missing text comes back as its key without the namespace, so a text equal to that ending
  // counts as missing unless it is excepted above.
  expect(keysWhere((text, key) => text !== '' && key.endsWith(`:${text}`) && !looksMissing.test(key))).toBe('')
  // School grades may be empty in other languages, but in Chinese they have to be listed.
  expect(keysWhere((text, key) => text === '' && (language === 'cn' || !schoolGrade.test(key)))).toBe(emptyOnes)
  expect(keysWhere((text, key) => valuesIn(text) !== values.get(key))).toBe(withOtherValues)
})

// A string needs to occur somewhere in the text, a pattern has to match. Some rows pin Chinese
// text under another language, such as `pianoScore:total` in English, and one pins a bare key.
test.each<[Language, TextKey, string | RegExp, TextValues?]>([
  ['en', 'pianoScore:total', '共5首曲目', { total: 5 }],
  ['ko', 'courseInfo:base_level_1_1', /^[가-힣 ,.]+$/],
  ['ko', 'courseInfo:starter_level_1_1', /^[a-z0-9 ]+$/i],
  ['ko', 'courseInfo:math_level_1_1', /^1\.[一-龥]/],
  ['ko', 'login:voiceCodeTips3', '를 사용해 보세요.'],
  ['en', 'login:voiceCodeTips3', 'voiceCodeTips3'],
  ['cn', 'courseIntro:null', '无'],
  ['cn', 'iconRule:content_6_1', '以单元复习课后48小时内的首次测试成绩为准'],
  ['vi', 'iconRule:content_6_1', '以课后首次测试的成绩为准'],
  ['tr', 'home:canEnterRoom', 'Ders saatinden 10 dk önce sınıfa girebilirsin', { minutes: 10 }],
  ['th', 'common:fourStudent', '1:4'],
  ['id', 'common:fourStudent', '1 : 4'],
])('in "%s" %s reads %s', async (language, key, text, values = {}) => {
  await i18n.changeLanguage(language)
  expect(i18n.t(key, values)).toMatch(text)
})

test('pieces and lists are cut as the screens join and split them', async () => {
  await i18n.changeLanguage('cn')
  // The pieces join without a separator; the device's name goes between the fifth and the sixth.
  const hint = ([1, 2, 3, 4, 5] as const).map((piece) => i18n.t(`deviceTest:openSetting${piece}`)).join('')
  expect(hint + i18n.t('deviceTest:camera') + i18n.t('deviceTest:openSetting6')).toBe(
    '打开平板电脑设置 - 找到卓沃学生端 - 开启摄像头权限',
  )
  const lists = ['date:weekdaysShort', 'class:weekdays', 'class:scheduleTypeTips', 'mall:verifyNumbers'] as const
  // Counts and first entries are fixed, because a lost `_` would shift the entries after it.
  expect(lists.map((key) => i18n.t(key).split('_')).map((list) => [list.length, list[0]])).toEqual([
    [7, '周日'],
    [7, '一'],
    [5, '* '],
    [11, '零'],
  ])
  await i18n.changeLanguage('en')
  // The English text has no `_`, so splitting leaves it in one piece.
  expect(i18n.t('upgradeTestResult:redoTips').split('_')).toHaveLength(1)
})

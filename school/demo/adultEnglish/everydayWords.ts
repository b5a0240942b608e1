// What each lesson of the main course teaches, out of the words that have a picture and a voice.

const lessons = {
  'Hello and Goodbye': 'sun light house bus',
  'My Name, Letter by Letter': 'letter apple bird cat',
  'Things on My Desk': 'pencil ruler book cup',
  'Call Me!': 'microphone calendar pencil house',
  'What Time Is It?': 'clock sun bus calendar',

  'I Am New Here': 'house suitcase plane earth',
  'This Is My Family': 'mum dad brother grandma',
  'Is That Your Dog?': 'dog cat bird fish',
  'Two Coffees, Please': 'cup cake apple light',
  'Is It Very Hot?': 'burger fish cup cake',
  'Turn Left at the Cake Shop': 'bus tree house flower',

  'Keys, Keys, Keys': 'book cup umbrella suitcase',
  'A Flat with a View': 'flower tree mountain light',
  'Can You Fix It?': 'clock camera piano microphone',
  'I Have a Headache': 'calendar cup apple clock',
  'One Size Bigger': 'gift umbrella suitcase star',
  'I Like It Quiet': 'tent boat book piano',

  'Before Nine': 'clock sun cup apple',
  'The Way to Work': 'bus boat umbrella calendar',
  'After Work': 'piano book ball camera',
  'Where Is My Suitcase?': 'suitcase plane',
  'A Room for Two Nights': 'star light cup calendar',
  'When Does It Open?': 'camera clock boat calendar',

  'I Am Holding a Red Umbrella': 'umbrella balloon dog flower',
  'There Is a Market in My Street': 'apple fish flower cake',
  'It Always Rains on Sunday': 'cloud sun umbrella calendar',
  'Who Is That in the Photo?': 'camera grandma brother cat',
  'Snowed In': 'snowman mountain tree cup',
  'Come and Stay': 'letter boat tent mountain',
}

export const everydayWords: Record<string, string[] | undefined> = Object.fromEntries(
  Object.entries(lessons).map(([name, words]) => [name, words.split(' ')]),
)

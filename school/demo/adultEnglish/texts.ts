// What grown-ups learn and who teaches them: the base and the advanced course, two lessons in full, the tutors with what
// learners say about them, and the reports that follow a class. `picture` names a folder and a picture of the app.

/** By level; lessons say in both languages what they are good for. A review repeats its unit. */
export const baseCourses = [
  {
    level: -1,
    name: '成人英语 入门',
    nameEn: 'English for Adults, Starter',
    description: '从字母和数字开始，开口说第一句英语。',
    descriptionEn: 'Letters, numbers and the courage to say hello.',
    chapters: [
      {
        name: 'First Words',
        lessons: [
          {
            name: 'Hello and Goodbye',
            picture: 'word/sun',
            description: 'Greet people, and leave politely.',
            descriptionCN: '见面会打招呼，分别会道再见。',
            trial: true,
          },
          {
            name: 'My Name, Letter by Letter',
            picture: 'word/letter',
            description: 'Spell your name so that others can write it down.',
            descriptionCN: '把名字的字母逐个报清楚，让别人能记下来。',
          },
          {
            name: 'Things on My Desk',
            picture: 'word/pencil',
            description: 'Name what you use every day.',
            descriptionCN: '说出桌上每天要用的东西。',
          },
          {
            name: 'Unit 1 Review',
            picture: 'word/sun',
            description: 'Meet somebody, spell your name and lend them a pencil.',
            descriptionCN: '认识一位新朋友，报出名字，再借他一支铅笔。',
            review: true,
          },
        ],
      },
      {
        name: 'Numbers That Matter',
        lessons: [
          {
            name: 'Call Me!',
            picture: 'word/microphone',
            description: 'Say your phone number, and write down another.',
            descriptionCN: '会报自己的电话号码，也能听写别人的。',
          },
          {
            name: 'What Time Is It?',
            picture: 'word/clock',
            description: 'Ask for the time and understand the answer.',
            descriptionCN: '会问时间，也听得懂回答。',
          },
          {
            name: 'Unit 2 Review',
            picture: 'word/clock',
            description: 'Agree on a time and swap numbers.',
            descriptionCN: '约好时间，互留电话。',
            review: true,
          },
        ],
      },
    ],
  },
  {
    level: 1,
    name: '成人英语 L1',
    nameEn: 'English for Adults, Level 1',
    description: '介绍自己和家人，点一份想吃的东西。',
    descriptionEn: 'Introduce yourself and your family, and order what you like.',
    chapters: [
      {
        name: 'Nice to Meet You',
        lessons: [
          {
            name: 'I Am New Here',
            picture: 'word/house',
            description: 'Say who you are and where you are from.',
            descriptionCN: '说说自己是谁，从哪里来。',
            trial: true,
          },
          {
            name: 'This Is My Family',
            picture: 'lesson/my_family',
            description: 'Show a photo and tell who is who.',
            descriptionCN: '拿出一张合影，介绍家里每个人。',
          },
          {
            name: 'Is That Your Dog?',
            picture: 'word/dog',
            description: 'Point at things with "this" and "that".',
            descriptionCN: '用 this 和 that 指出近处和远处的东西。',
          },
          {
            name: 'Unit 1 Review',
            picture: 'lesson/my_family',
            description: 'Meet the neighbours, all of them, and the dog.',
            descriptionCN: '认识邻居一家，还有他们的狗。',
            review: true,
          },
        ],
      },
      {
        name: 'Something to Eat',
        lessons: [
          {
            name: 'Two Coffees, Please',
            picture: 'word/cup',
            description: 'Order drinks for yourself and a friend.',
            descriptionCN: '为自己和朋友点喝的。',
          },
          {
            name: 'Is It Very Hot?',
            picture: 'word/burger',
            description: 'Ask about a dish before it is too late.',
            descriptionCN: '点菜前先问清楚，免得辣到流泪。',
          },
          {
            name: 'Turn Left at the Cake Shop',
            picture: 'word/cake',
            description: 'Follow simple directions.',
            descriptionCN: '听懂简单的指路。',
          },
          {
            name: 'Unit 2 Review',
            picture: 'word/burger',
            description: 'Find the café, order lunch and enjoy it.',
            descriptionCN: '找到餐厅，点好午饭，好好吃一顿。',
            review: true,
          },
        ],
      },
    ],
  },
  {
    level: 2,
    name: '成人英语 L2',
    nameEn: 'English for Adults, Level 2',
    description: '聊聊家里、喜好和心情，不舒服也说得出来。',
    descriptionEn: 'Talk about your home, what you like and how you feel.',
    chapters: [
      {
        name: 'At Home',
        lessons: [
          {
            name: 'Keys, Keys, Keys',
            picture: 'word/house',
            description: 'Say where things are: in, on, under, behind.',
            descriptionCN: '说清楚东西在里面、上面、下面还是后面。',
          },
          {
            name: 'A Flat with a View',
            picture: 'word/flower',
            description: "Say what your home has, and what it doesn't have.",
            descriptionCN: '说说家里有什么，没有什么。',
          },
          {
            name: 'Can You Fix It?',
            picture: 'word/light',
            description: 'Say what you can do, and ask for help with the rest.',
            descriptionCN: '说出自己会做什么，不会的请人帮忙。',
          },
          {
            name: 'Unit 1 Review',
            picture: 'word/light',
            description: 'The light is broken, and the ladder is behind the sofa.',
            descriptionCN: '灯坏了，梯子在沙发后面，怎么办？',
            review: true,
          },
        ],
      },
      {
        name: 'How You Feel',
        lessons: [
          {
            name: 'I Have a Headache',
            picture: 'word/calendar',
            description: 'Tell a doctor what hurts.',
            descriptionCN: '告诉医生哪里不舒服。',
          },
          {
            name: 'One Size Bigger',
            picture: 'lesson/market',
            description: 'Buy clothes that fit.',
            descriptionCN: '买到合身的衣服。',
          },
          {
            name: 'I Like It Quiet',
            picture: 'word/tent',
            description: 'Say what you like and what you can do without.',
            descriptionCN: '说说喜欢什么，不喜欢什么。',
          },
          {
            name: 'Unit 2 Review',
            picture: 'word/tent',
            description: 'A headache, new boots and a very quiet weekend.',
            descriptionCN: '头疼、新靴子和一个安静的周末。',
            review: true,
          },
        ],
      },
    ],
  },
  {
    level: 3,
    name: '成人英语 L3',
    nameEn: 'English for Adults, Level 3',
    description: '说清每天的安排，出门旅行不慌张。',
    descriptionEn: 'Describe an ordinary day, and get through a journey.',
    chapters: [
      {
        name: 'Day by Day',
        lessons: [
          {
            name: 'Before Nine',
            picture: 'word/clock',
            description: 'Say what your mornings look like.',
            descriptionCN: '讲讲你的早晨是怎么过的。',
            trial: true,
          },
          {
            name: 'The Way to Work',
            picture: 'word/bus',
            description: 'Say how you get around and how long it takes.',
            descriptionCN: '说说怎么去上班，路上要多久。',
          },
          {
            name: 'After Work',
            picture: 'word/piano',
            description: 'Ask others what they do in their free time.',
            descriptionCN: '问问别人下班以后做什么。',
          },
          {
            name: 'Unit 1 Review',
            picture: 'word/clock',
            description: 'Spend a whole day with somebody who is always late.',
            descriptionCN: '跟着一个总迟到的人过一天。',
            review: true,
          },
        ],
      },
      {
        name: 'On the Road',
        lessons: [
          {
            name: 'Where Is My Suitcase?',
            picture: 'word/suitcase',
            description: 'Report a lost suitcase and describe it.',
            descriptionCN: '行李丢了，会报失，也会描述它的样子。',
          },
          {
            name: 'A Room for Two Nights',
            picture: 'word/star',
            description: 'Check in, and ask for what is missing.',
            descriptionCN: '办理入住，缺什么就开口要。',
          },
          {
            name: 'When Does It Open?',
            picture: 'word/camera',
            description: 'Ask about opening hours and tickets.',
            descriptionCN: '问清楚开门时间和票价。',
          },
          {
            name: 'Unit 2 Review',
            picture: 'word/plane',
            description: 'One journey, three small disasters, and you solve them all.',
            descriptionCN: '一次旅行，三个小麻烦，你来一一解决。',
            review: true,
          },
        ],
      },
    ],
  },
  {
    level: 4,
    name: '成人英语 L4',
    nameEn: 'English for Adults, Level 4',
    description: '说说正在发生的事，描述人物、地方和天气。',
    descriptionEn: 'Say what is going on, and describe people, places and the weather.',
    chapters: [
      {
        name: 'Right Now',
        lessons: [
          {
            name: 'I Am Holding a Red Umbrella',
            picture: 'word/umbrella',
            description: 'Find each other in a crowd by phone.',
            descriptionCN: '人山人海，靠打电话找到对方。',
          },
          {
            name: 'There Is a Market in My Street',
            picture: 'lesson/market',
            description: 'Show a visitor around your neighbourhood.',
            descriptionCN: '带客人逛逛你住的地方。',
          },
          {
            name: 'It Always Rains on Sunday',
            picture: 'word/cloud',
            description: 'Say how often things happen.',
            descriptionCN: '说说一件事多久发生一次。',
          },
          {
            name: 'Unit 1 Review',
            picture: 'word/umbrella',
            description: 'Meet at the market. It is raining, of course.',
            descriptionCN: '在市场碰面。当然，又下雨了。',
            review: true,
          },
        ],
      },
      {
        name: 'People and Places',
        lessons: [
          {
            name: 'Who Is That in the Photo?',
            picture: 'word/camera',
            description: 'Describe people so that others can picture them.',
            descriptionCN: '描述一个人，让别人想得出他的样子。',
          },
          {
            name: 'Snowed In',
            picture: 'word/snowman',
            description: 'Talk about winter and how to get through it.',
            descriptionCN: '聊聊冬天，和过冬的办法。',
            published: false,
          },
          {
            name: 'Come and Stay',
            picture: 'lesson/letter_home',
            description: 'Invite a friend and describe what there is to see.',
            descriptionCN: '写信请朋友来住，说说有什么好看的。',
          },
          {
            name: 'Unit 2 Review',
            picture: 'word/leaf',
            description: 'An old photo, a small town and the best season to go.',
            descriptionCN: '一张老照片，一座小城，什么季节去最好？',
            review: true,
          },
        ],
      },
    ],
  },
] as const

/** Taught one to one, for those who get by and want to sound at ease. */
export const advancedCourses = [
  {
    level: 1,
    name: '进阶英语 L1',
    nameEn: 'Advanced English, Level 1',
    description: '跟陌生人聊得起来，有问题也能说得得体。',
    descriptionEn: 'Start conversations with strangers, and solve everyday problems politely and firmly.',
    chapters: [
      {
        name: 'First Impressions',
        lessons: [
          {
            name: "Nice Weather, Isn't It?",
            picture: 'adult-word/small_talk',
            description: 'Start a conversation with somebody you do not know.',
            descriptionCN: '和不认识的人自然地聊起来。',
            trial: true,
          },
          {
            name: 'So, What Do You Do?',
            picture: 'adult-word/career_change',
            description: 'Explain your job so that people want to hear more.',
            descriptionCN: '把工作讲得有意思，让人想继续听。',
          },
          {
            name: 'Sorry, I Missed That',
            picture: 'adult-word/bad_line',
            description: 'Ask again, and again, without feeling awkward.',
            descriptionCN: '没听清就大方地再问一遍。',
          },
          {
            name: "You Can't Miss Her",
            picture: 'adult-word/stand_out',
            description: 'Describe what people look like and what they are like.',
            descriptionCN: '描述一个人的外貌和性格。',
          },
          {
            name: 'Unit Test',
            picture: 'adult-word/test_party',
            description: 'Get through a party where you know nobody.',
            descriptionCN: '参加一场谁都不认识的聚会。',
            review: true,
          },
        ],
      },
      {
        name: 'Getting Things Done',
        lessons: [
          {
            name: 'After the Tone',
            picture: 'adult-word/voicemail',
            description: 'Leave a message that gets an answer.',
            descriptionCN: '留一段让人愿意回电的留言。',
          },
          {
            name: 'It Worked Yesterday',
            picture: 'adult-word/manual',
            description: 'Explain a problem step by step and ask for help.',
            descriptionCN: '一步一步讲清问题，请人帮忙。',
          },
          {
            name: 'There Is a Hair in My Soup',
            picture: 'adult-word/complain',
            description: 'Complain firmly and stay friendly.',
            descriptionCN: '投诉时立场坚定，态度友好。',
          },
          {
            name: 'Thanks, but No',
            picture: 'adult-word/turn_down',
            description: 'Turn down an invitation without hurting anybody.',
            descriptionCN: '婉拒邀请，又不伤感情。',
          },
          {
            name: 'Unit Test',
            picture: 'adult-word/test_cold_heater',
            description: 'One broken heater, three phone calls and a happy ending.',
            descriptionCN: '暖气坏了，打三个电话，圆满解决。',
            review: true,
          },
        ],
      },
    ],
  },
  {
    level: 2,
    name: '进阶英语 L2',
    nameEn: 'Advanced English, Level 2',
    description: '在新城市安顿下来，把闲暇时间安排得有滋有味。',
    descriptionEn: 'Settle into a new town, and make plans that people look forward to.',
    chapters: [
      {
        name: 'New in Town',
        lessons: [
          {
            name: 'The People Next Door',
            picture: 'adult-word/neighbour',
            description: 'Introduce yourself to a neighbour and keep the talk going.',
            descriptionCN: '向邻居介绍自己，把话聊下去。',
          },
          {
            name: 'Lost, but Nearly There',
            picture: 'adult-word/landmark',
            description: 'Ask the way, and check that you have understood.',
            descriptionCN: '会问路，也会确认自己听懂了。',
          },
          {
            name: 'Where I Come From',
            picture: 'adult-word/hometown',
            description: 'Talk about your home town and how it has changed.',
            descriptionCN: '聊聊家乡，和它这些年的变化。',
          },
          {
            name: 'It Grows on You',
            picture: 'adult-word/grow_on',
            description: 'Say what you like, what you do not, and what you have got used to.',
            descriptionCN: '说说喜欢什么、不喜欢什么，又慢慢习惯了什么。',
          },
          {
            name: 'Unit Test',
            picture: 'adult-word/test_first_week',
            description: 'Your first week in a new town, from the wrong bus to the right friends.',
            descriptionCN: '新城市的第一周：从坐错车到交上朋友。',
            review: true,
          },
        ],
      },
      {
        name: 'Free Time',
        lessons: [
          {
            name: 'Pencil Me In',
            picture: 'adult-word/pencil_in',
            description: 'Find a time that suits everybody, and move it politely.',
            descriptionCN: '约一个大家都方便的时间，要改期也说得得体。',
          },
          {
            name: 'Whose Turn to Cook?',
            picture: 'adult-word/take_turns',
            description: 'Plan a weekend away and share out the work.',
            descriptionCN: '计划一次周末出游，分好工。',
          },
          {
            name: 'Is That Your Best Price?',
            picture: 'adult-word/haggle',
            description: 'Bargain with a smile.',
            descriptionCN: '笑着讲价。',
          },
          {
            name: 'A Card from the Coast',
            picture: 'adult-word/seagull',
            description: 'Write to a friend about a trip, the funny parts first.',
            descriptionCN: '写信给朋友讲旅途见闻，先讲好笑的。',
          },
          {
            name: 'Unit Test',
            picture: 'adult-word/test_one_tent',
            description: 'Four friends, one tent and a plan that nearly works.',
            descriptionCN: '四个朋友，一顶帐篷，一个差点成功的计划。',
            review: true,
          },
        ],
      },
    ],
  },
] as const

/**
 * Two lessons with all that their pages show, by name. Each word has its picture, and a sentence that holds the word as it
 * stands; those of the advanced course have a file of their own. The thinking map is a picture and what it says. Of the answers
 * to a question the first is right.
 */
export const lessonContents = {
  'Where Is My Suitcase?': {
    vocabulary: [
      {
        name: 'suitcase',
        picture: 'word/suitcase',
        partOfSpeech: 'noun',
        keynote: '行李箱',
        sentence: 'My suitcase is blue and very heavy.',
      },
      {
        name: 'plane',
        picture: 'word/plane',
        partOfSpeech: 'noun',
        keynote: '飞机',
        sentence: 'The plane lands at half past six.',
      },
      {
        name: 'clock',
        picture: 'word/clock',
        partOfSpeech: 'noun',
        keynote: '时钟',
        sentence: 'The clock in the hall is five minutes slow.',
      },
      {
        name: 'bus',
        picture: 'word/bus',
        partOfSpeech: 'noun',
        keynote: '公共汽车',
        sentence: 'The hotel bus leaves every hour.',
      },
      {
        name: 'umbrella',
        picture: 'word/umbrella',
        partOfSpeech: 'noun',
        keynote: '雨伞',
        sentence: 'I never travel without an umbrella.',
      },
      {
        name: 'camera',
        picture: 'word/camera',
        partOfSpeech: 'noun',
        keynote: '照相机',
        sentence: 'Is the camera in the suitcase, too?',
      },
      {
        name: 'book',
        picture: 'word/book',
        partOfSpeech: 'noun',
        keynote: '书',
        sentence: 'I always take a book and never open it.',
      },
      {
        name: 'star',
        picture: 'word/star',
        partOfSpeech: 'noun',
        keynote: '星星',
        sentence: 'There is a yellow star on the lid.',
      },
    ],
    thinkingMap: [
      { picture: 'adult-course/map_travel', content: 'First say what it is: a suitcase, a bag, a camera.' },
      { picture: 'adult-course/map_home', content: 'Then say what makes yours different. That is how it finds its way back.' },
    ],
    questions: [
      ['What does your suitcase ____ like?', 'look', 'looks', 'looking'],
      ['Does it ____ four wheels?', 'have', 'has', 'having'],
      ['There ____ a yellow star on the lid.', 'is', 'are', 'has'],
      ['"What is the name of your hotel?"', 'The Harbour Hotel.', 'It is blue and heavy.', 'At half past six.'],
      ['Excuse me, I think that is ____ suitcase.', 'my', 'mine', 'me'],
    ],
  },
  'Pencil Me In': {
    thinkingMap: [
      { picture: 'adult-course/map_work', content: 'Suggest a time, ask if it suits, and say it once more at the end.' },
      {
        picture: 'adult-course/map_health',
        content: `If you have to move it, give one reason and another day: "I'm in bed with a cold. How about Friday?"`,
      },
    ],
    questions: [
      ["We're not sure yet, so let's just ____ Friday.", 'pencil in', 'speak up', 'run late'],
      ["I don't know yet. Can I ____ you tomorrow?", 'get back to', 'pencil in', 'catch up'],
      ['How about ____ on Monday?', 'meeting', 'meet', 'to meet'],
      ['My two meetings are both at ten. They ____.', 'clash', 'catch up', 'speak up'],
      [`"Does Thursday suit you?" "I'm afraid ____."`, 'not', 'no', "don't"],
    ],
  },
} as const

/** `certificates` are the tutor's fields; what they like besides stands in the `bio`. A rating is the mean of the comments, if any. */
export const tutors = [
  {
    id: 31,
    nickname: 'Daisy',
    gender: 2,
    age: 31,
    countryId: 2,
    countryEn: 'USA',
    state: 'Oregon',
    city: 'Portland',
    teachingDays: 2190,
    teachingCount: 4120,
    following: 386,
    teacherRating180d: 4.8,
    certificates: [{ name: 'Everyday English' }, { name: 'Pronunciation' }],
    bio: "Hi, I'm Daisy! I used to read the weather on local radio, so I know how to fill two minutes with nothing but clouds. In class you talk and I listen. I write down what you almost said right, and we polish it at the end.\n\nOn my days off I bake bread, grow far too many tomatoes and walk a dog that thinks he is walking me.",
  },
  {
    id: 32,
    nickname: 'Omar',
    gender: 1,
    age: 42,
    countryId: 0,
    countryEn: 'Egypt',
    state: '',
    city: 'Alexandria',
    teachingDays: 4015,
    teachingCount: 7350,
    following: 912,
    teacherRating180d: 4.4,
    certificates: [{ name: 'Business English' }, { name: 'Grammar' }, { name: 'Job interviews' }],
    bio: "Welcome! English is my third language, so I remember exactly where it hurts. I ask a lot of questions, I correct a lot, and I promise that you will know why.\n\nBefore I taught, I worked in a shipping office for nine years. Bring me your emails, your presentation or the phone call you're afraid of. After work I play chess, cook for too many people and support a football team that never wins.",
  },
  {
    id: 39,
    nickname: 'Ruth',
    gender: 2,
    age: 63,
    countryId: 3,
    countryEn: 'Canada',
    state: 'Nova Scotia',
    city: 'Halifax',
    teachingDays: 12_410,
    teachingCount: 9860,
    following: 1204,
    teacherRating180d: 4.9,
    certificates: [{ name: 'First steps' }, { name: 'Reading' }],
    bio: "Good day, my dear. I taught at a village school for thirty years and found out that I don't like being retired. If you haven't spoken English since your own school days, come to me. We start slowly, and nobody laughs unless it is funny.\n\nI love detective stories, cold-water swimming and my six grandchildren, not always in that order.",
  },
  {
    id: 34,
    nickname: 'Lin',
    gender: 2,
    age: 35,
    countryId: 1,
    countryEn: 'China',
    state: 'Sichuan',
    city: 'Chengdu',
    teachingDays: 3285,
    teachingCount: 5240,
    following: 655,
    teacherRating180d: 4.7,
    certificates: [{ name: 'First steps' }, { name: 'Grammar' }],
    bio: "Hello, I'm Lin. I learned English the way you do: after work, tired, with a cup of tea. When a sentence sounds translated, I know which Chinese sentence is hiding behind it, and I show you the way out.\n\nI paint, I collect old maps, and I can recommend a hotpot for every level of courage.",
  },
  {
    id: 35,
    nickname: 'Mei',
    gender: 2,
    age: 28,
    countryId: 4,
    countryEn: 'Philippines',
    state: '',
    city: 'Cebu',
    teachingDays: 1100,
    teachingCount: 2480,
    following: 274,
    teacherRating180d: 4.6,
    certificates: [{ name: 'Everyday English' }, { name: 'Travel' }],
    bio: "Hi there! I studied nursing, and I still ask everybody how they slept. My classes are full of little scenes: you're the guest, I'm the very slow waiter. You'll use every new word at least three times before you're allowed to leave.\n\nI sing in a choir, dive whenever I can and have strong opinions about mangoes.",
  },
  {
    id: 36,
    nickname: 'Grace',
    gender: 2,
    age: 38,
    countryId: 6,
    countryEn: 'South Africa',
    state: 'KwaZulu-Natal',
    city: 'Durban',
    teachingDays: 366,
    teachingCount: 540,
    following: 98,
    teacherRating180d: 4.5,
    certificates: [{ name: 'Presentations' }, { name: 'Small talk' }],
    bio: "Hello! I was a tour guide for ten years, so I can talk to anybody about anything, and I'll teach you how. We practise openings, endings and the silence in between. If you have to give a speech, give it to me first.\n\nI surf badly, grill well and know the names of about two hundred birds.",
  },
  {
    id: 37,
    nickname: 'Layla',
    gender: 2,
    age: 33,
    countryId: 5,
    countryEn: 'Thailand',
    state: '',
    city: 'Hat Yai',
    teachingDays: 1825,
    teachingCount: 3010,
    following: 341,
    teacherRating180d: 4.7,
    certificates: [{ name: 'Travel' }, { name: 'Listening' }],
    bio: "Sawasdee kha, and hello! My parents have a small guest house, and I learned English at its breakfast table, from people from forty countries. So you'll hear many accents with me, and soon none of them will scare you.\n\nI like night markets, pottery and slow trains with open windows.",
  },
  {
    // Has only just begun: no free hour yet, and nobody has said a word about him.
    id: 38,
    nickname: 'Lucas',
    gender: 1,
    age: 26,
    countryId: 2,
    countryEn: 'USA',
    state: 'New Mexico',
    city: '',
    teachingDays: 0,
    teachingCount: 0,
    following: 0,
    teacherRating180d: 0,
    certificates: [{ name: 'Everyday English' }],
    bio: "Hey, I'm Lucas, and I'm new here. I have a fresh certificate, a good microphone and a long list of questions that start good conversations.\n\nI repair old bicycles, and I'm learning Chinese. You may correct me, too.",
  },
] as const

/** What learners wrote after class, by tutor, the newest first: 25 for Omar, 10 for Mei, none for Lucas. Some have a `face`. */
export const tutorFeedbacks = {
  32: [
    {
      nickname: 'Sunny',
      face: 'amy',
      daysAgo: 2,
      rating: 5,
      review: 'I had my interview on Monday. Two of our five practice questions came up. I start in March!',
    },
    { nickname: '阿哲', face: 'zhe', daysAgo: 3, rating: 5, review: '每个错误都讲得清清楚楚，下课前还会让我自己再说一遍。' },
    {
      nickname: 'Wenwen',
      face: 'jing',
      daysAgo: 5,
      rating: 4,
      review: 'Very good teacher. He speaks a little fast, but he slows down when you ask.',
    },
    {
      nickname: 'Kevin L.',
      face: 'kevin',
      daysAgo: 8,
      rating: 3,
      review: "Useful, but a lot of grammar for one evening. I'd have liked to talk more.",
    },
    { nickname: '小满', face: 'ling', daysAgo: 9, rating: 5, review: '第一次敢在会上用英语发言，谢谢 Omar！' },
    {
      nickname: 'Joy',
      face: 'joy',
      daysAgo: 12,
      rating: 5,
      review: "He corrected my email line by line. Now it's half as long and twice as polite.",
    },
    { nickname: '老周', face: 'zhou', daysAgo: 15, rating: 5, review: '我五十二岁才开始学，他从来不催。' },
    {
      nickname: 'Mia',
      face: 'mia',
      daysAgo: 16,
      rating: 4,
      review: 'Clear explanations and good examples. The homework took me longer than the class.',
    },
    {
      nickname: 'Tao',
      face: 'tao',
      daysAgo: 20,
      rating: 2,
      review: "The sound kept breaking up, so we lost ten minutes. He apologised, but it wasn't a good class.",
    },
    {
      nickname: 'Tao',
      face: 'tao',
      daysAgo: 27,
      rating: 5,
      review: 'Finally I understand "since" and "for". It took him one drawing.',
    },
    { nickname: '橙子', face: 'cheng', daysAgo: 30, rating: 5, review: '会记得我上次说过的事，一上来就问我搬家搬得怎么样。' },
    { nickname: 'Ellen', daysAgo: 34, rating: 4, review: "Strict but kind. Do the preview first, or you'll be lost." },
    {
      nickname: 'Bo',
      face: 'bo',
      daysAgo: 41,
      rating: 5,
      review: 'We practised one phone call five times. The real one was easy.',
    },
    { nickname: '静静', daysAgo: 46, rating: 3, review: '老师很专业，只是我基础弱，全英文讲语法有点跟不上。' },
    {
      nickname: 'Helen',
      face: 'helen',
      daysAgo: 52,
      rating: 5,
      review: 'I asked "why" nine times in one class. He had nine answers and was still smiling.',
    },
    { nickname: 'Jay', face: 'jay', daysAgo: 58, rating: 5, review: 'Best class so far. I forgot to look at the clock.' },
    { nickname: '木木', face: 'mumu', daysAgo: 63, rating: 4, review: '商务英语很实用，要是能多一些听力就更好了。' },
    {
      nickname: 'Rita',
      face: 'rita',
      daysAgo: 70,
      rating: 5,
      review: 'He never says "wrong". He says "nearly", and then it\'s right.',
    },
    {
      nickname: 'Chen Yu',
      face: 'yu',
      daysAgo: 77,
      rating: 5,
      review: 'My slides had 200 words each. Now they have ten, and my boss listened.',
    },
    { nickname: '大刘', face: 'liu', daysAgo: 85, rating: 4, review: '准时，认真，有点严肃，熟了以后挺幽默。' },
    {
      nickname: 'Nancy',
      face: 'nancy',
      daysAgo: 92,
      rating: 5,
      review: 'Patient, well prepared, and his stories about the shipping office are great.',
    },
    {
      nickname: 'Leon',
      face: 'leon',
      daysAgo: 101,
      rating: 3,
      review: 'Good teacher, but his evening hours are always full. I had to get up at six.',
    },
    { nickname: '可可', face: 'keke', daysAgo: 113, rating: 5, review: '发音纠正得很细，th 这个音我练了十年，终于对了。' },
    { nickname: 'Amy', daysAgo: 126, rating: 4, review: 'A good balance of talking and correcting. See you next week!' },
    {
      nickname: 'Hugo',
      face: 'hugo',
      daysAgo: 140,
      rating: 5,
      review: 'My first English class in fifteen years. I was nervous for about one minute.',
    },
  ],
  35: [
    {
      nickname: 'Yoyo',
      face: 'amy',
      daysAgo: 1,
      rating: 5,
      review: "She played a waiter who forgot everything. I've never ordered soup so often.",
    },
    { nickname: '果果妈', face: 'jing', daysAgo: 4, rating: 5, review: '气氛特别轻松，一节课下来笑的时间比紧张的时间多。' },
    {
      nickname: 'Frank',
      face: 'yu',
      daysAgo: 11,
      rating: 4,
      review: "Lots of speaking. I'd like a few more notes to take home.",
    },
    {
      nickname: 'Lily',
      face: 'joy',
      daysAgo: 19,
      rating: 5,
      review: 'I used her sentences at the airport last week, and they worked!',
    },
    { nickname: '山山', face: 'zhe', daysAgo: 25, rating: 3, review: '老师很热情，但角色扮演有点多，不太适合我这种慢热的人。' },
    {
      nickname: 'Peter W.',
      face: 'leon',
      daysAgo: 33,
      rating: 5,
      review: 'Great energy at seven in the morning. No idea how she does it.',
    },
    {
      nickname: 'Nana',
      face: 'keke',
      daysAgo: 48,
      rating: 5,
      review: 'I said "mango" wrong. We will never speak of it again. Wonderful class.',
    },
    { nickname: '阿诚', face: 'bo', daysAgo: 60, rating: 4, review: '语速合适，发音清楚，旅游英语很实用。' },
    {
      nickname: 'Iris',
      face: 'rita',
      daysAgo: 74,
      rating: 5,
      review: 'She notices when you only pretend to understand, and explains it again.',
    },
    {
      nickname: 'Ming',
      face: 'kevin',
      daysAgo: 90,
      rating: 5,
      review: 'Three new words, each used three times. I still know them all.',
    },
  ],
} as const

/** After "Where Is My Suitcase?", one to one: a remark of each of the four kinds. */
export const classReport = {
  overall: 'Very good',
  participation: '2',
  pronunciation:
    'Your "th" in "the" and "there" is clear now. Watch the end of "suitcase": one short "s", and no extra sound after it.',
  grammar:
    'You ask "Does it have…?" without thinking. When you answer, the "s" comes back: "It has a star", not "It have a star".',
  vocabulary: '"Lid", "belt" and "wheels" were new, and you used all three. Next step: "handle" and "name tag".',
  notes: 'You stayed calm while I played a very slow clerk. Before next time, describe three things in your bag aloud.',
} as const

/** The same lesson in a group: the tutor writes one text. */
export const groupReport = {
  overall: 'Good',
  participation: '3',
  recordText:
    'You were the first to ask a question, and that got everybody talking. Your description was so good that the others found the right suitcase at once. Please practise "does" and "has" with the exercises, and keep asking!',
} as const

/** How well the words of the lesson were known, from 0 to 1. */
export const wordRates = [
  { vocabulary: 'suitcase', rate: 1 },
  { vocabulary: 'plane', rate: 0.9 },
  { vocabulary: 'clock', rate: 0.667 },
  { vocabulary: 'bus', rate: 1 },
  { vocabulary: 'umbrella', rate: 0.5 },
  { vocabulary: 'camera', rate: 0.8 },
  { vocabulary: 'book', rate: 0.333 },
  { vocabulary: 'star', rate: 0 },
] as const

/** After "Pencil Me In": `v` counts stars, three at most. */
export const advancedReport = {
  score: [
    {
      id: 1,
      title: 'Speaking',
      subTitle: '口语表达',
      evaluation: [
        { point: 'Clear sounds', v: 3 },
        { point: 'Natural rhythm', v: 2 },
        { point: 'Few long pauses', v: 1 },
      ],
    },
    {
      id: 2,
      title: 'Listening',
      subTitle: '听力理解',
      evaluation: [
        { point: 'Main idea', v: 3 },
        { point: 'Details', v: 2 },
      ],
    },
    {
      id: 3,
      title: 'Vocabulary',
      subTitle: '词汇运用',
      evaluation: [
        { point: 'New phrases used', v: 3 },
        { point: 'The right word', v: 3 },
      ],
    },
    {
      id: 4,
      title: 'Grammar',
      subTitle: '语法',
      evaluation: [
        { point: 'Questions', v: 2 },
        { point: 'Word order', v: 2 },
      ],
    },
    {
      id: 5,
      title: 'Interaction',
      subTitle: '互动交流',
      evaluation: [
        { point: 'Asks back', v: 2 },
        { point: 'Stays polite', v: 3 },
      ],
    },
  ],
  remark:
    'You moved our meeting three times, and I was never cross with you. That\'s the art of it! "Shall we say Thursday?" sounded perfectly natural. Next time, try to fill the pauses with "let me see" instead of silence.',
} as const

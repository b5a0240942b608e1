import { CourseId, CourseSeriesId } from '../../../src/core/constants/courses'
import { LessonStatus } from '../../../src/core/constants/lessons'
import { BusinessType } from '../../../src/core/constants/subjectIds'
import type { LessonInfo } from '../../../src/core/models/lessonModel'
import { course, learn, lesson, own } from '../courseBuilder'
import type { Subject } from '../subjects'
import { stories } from './stories'

// Speech: six levels, of which the last is still being written.

const { Done, Skipped, Booked, Reset } = LessonStatus
const english = BusinessType.English

const pictured = (name: string) => `/media/speech-course/${name}.svg`
const talk = (picture: string, name: string, nameEn: string, aim: string) =>
  lesson('', name, '', aim, { nameEn, logoUri: pictured(picture) })

const level = (number: number, description: string, descriptionEn: string) => ({
  id: number === 1 ? CourseId.SpeechL1 : CourseId.SpeechL2 + number - 2,
  seriesId: CourseSeriesId.Speech,
  level: number,
  name: `口才 L${number}`,
  nameEn: `Speech L${number}`,
  description,
  descriptionEn,
  logoUri: pictured(`level_${number}`),
})

export const speechL1 = course(english, 3101, level(1, '敢开口，说清楚', 'Speak up and speak clearly'), {
  '第一单元 讲故事': [
    lesson('hello', '大声说你好', '', '站直，看着对方，把名字说清楚。', { trial: true }),
    lesson('my_family', '介绍我的家', '', '用三句话介绍家人。'),
    lesson('animals', '小动物会说话', '', '用声音扮演不同的动物。'),
    lesson('songs', '绕口令真好玩', '', '慢慢说清楚，再一点点加快。'),
    lesson('good_story', '讲一个好故事', '', '讲清楚开头、中间和结尾。', { nameEn: 'Tell a Good Story' }),
  ],
  '第二单元 说想法': [
    lesson('sharing_cake', '我喜欢，因为', '', '说出喜好，再给一个理由。'),
    lesson('weekend', '我们来商量', '', '听完别人的话，再说自己的。'),
  ],
})

export const speechL2 = course(english, 3201, level(2, '会讲故事，会说理由', 'Tell a story and say why'), {
  '第一单元 站上台': [
    talk('lesson_first_time', '第一次上台', 'My First Time on Stage', '紧张的时候，也能把第一句话说清楚。'),
    talk('lesson_show_and_tell', '看我带来了什么', 'Look What I Brought', '介绍一件东西：它是什么，我为什么喜欢它。'),
    talk('lesson_weather', '今天我来报天气', 'Here Is the Weather', '一边指图一边说，眼睛看着观众。'),
    talk('lesson_thank_you', '谢谢大家', 'Thank You, Everybody', '说清楚要感谢谁，感谢什么。'),
    talk('lesson_last_row', '最后一排也听得见', 'A Voice for the Last Row', '不用喊，也能把声音送到远处。'),
  ],
  '第二单元 讲故事': [
    talk('lesson_by_the_fire', '很久以前的一天', 'One Day, Long Ago', '用一句话把听众带进故事。'),
    talk('lesson_and_then', '后来呢', 'And Then?', '在最要紧的地方停一停。'),
    talk('lesson_voices', '我一个人演三个', 'Three Voices, One Me', '用不同的声音扮演不同的角色。'),
    talk('lesson_surprise', '结尾藏着惊喜', 'A Surprise at the End', '给故事想一个谁也猜不到的结尾。'),
    talk('lesson_big_wave', '长话短说', 'A Long Story, Cut Short', '用一分钟讲完一个故事，不丢要点。'),
  ],
  '第三单元 说理由': [
    talk('lesson_two_sides', '养猫还是养狗', 'Cats or Dogs?', '说出看法，再给两个理由。'),
    talk('lesson_puddle', '你说得对，不过', 'You Are Right, But', '先肯定别人，再说不同的想法。'),
    talk('lesson_footprints', '你怎么知道', 'How Do You Know?', '用亲眼看到的事实来说明。'),
    talk('lesson_swap', '换到对面去', 'Change Sides', '试着替对方说出理由。'),
    talk('lesson_carrot', '我被你说服了', 'You Have Convinced Me', '大大方方地改变主意，并说出原因。'),
  ],
  '第四单元 会聊天': [
    talk('lesson_question', '问个好问题', 'A Good Question', '提一个让人愿意多说几句的问题。'),
    talk('lesson_mitten', '先听完', 'Let Me Finish', '听完别人的话，再用自己的话说一遍。'),
    talk('lesson_phone', '电话里怎么说', 'On the Phone', '对方看不见，也能听明白。'),
    talk('lesson_paper_house', '对不起，没关系', 'Sorry. Never Mind!', '真诚地道歉，也学会原谅。'),
    talk('lesson_dog_name', '大家一起定', 'Let Us Decide', '商量出一个人人都能接受的办法。'),
  ],
  '第五单元 我来主持': [
    talk('lesson_weather', '小记者在现场', 'Our Reporter Is There', '报道一件事：谁，在哪里，发生了什么。'),
    talk('lesson_book', '这本书你一定要看', 'You Must Read This', '说出书好在哪里，又不说破结局。'),
    talk('lesson_on_air', '忘词了怎么办', 'What Comes Next?', '忘了词也不慌，接着往下说。'),
    talk('lesson_spoons', '有请下一位', 'Please Welcome', '为活动开场，介绍下一位上台的人。'),
    talk('lesson_street_lamp', '我的两分钟', 'My Two Minutes', '准备并完成一次两分钟的演讲。'),
  ],
})

const speechL3 = course(english, 3301, level(3, '听得懂，接得上', 'Listen well and answer well'), {
  '第一单元 会听': [
    talk('lesson_two_sides', '他其实想说什么', 'What Does He Mean?', '听出话里没有说出来的意思。'),
    talk('lesson_by_the_fire', '接着往下编', 'Go On from Here', '接住别人的故事，再往前讲一步。'),
    talk('lesson_question', '记者问三句', 'Three Questions', '从回答里找到下一个问题。'),
  ],
  '第二单元 会接': [
    talk('lesson_thank_you', '夸到点子上', 'Praise That Counts', '说出具体好在哪里。'),
    talk('lesson_phone', '没听懂也不怕', 'Say It Again, Please', '大方地请对方再说一遍。'),
  ],
})

const speechL4 = course(english, 3401, level(4, '有观点，有条理', 'A view of my own, in good order'), {
  '第一单元 有观点': [
    talk('lesson_two_sides', '该不该写作业', 'Homework or Not?', '先亮出观点，再摆出理由。'),
    talk('lesson_weather', '数字会说话', 'What Numbers Tell', '用一个数字让人信服。'),
    talk('lesson_street_lamp', '三句话说完', 'In Three Sentences', '开头、理由、结论，各用一句。'),
  ],
})

const speechL5 = course(english, 3501, level(5, '站上舞台，打动听众', 'On stage, and close to the audience'), {
  '第一单元 我的舞台': [
    talk('lesson_first_time', '开场十秒', 'The First Ten Seconds', '用一个动作或一个问题抓住听众。'),
    talk('lesson_by_the_fire', '安静也是一句话', 'A Silence Speaks', '学会在该停的地方停下来。'),
    talk('lesson_thank_you', '让人记住的结尾', 'An Ending to Remember', '用一句话把故事留在听众心里。'),
  ],
})

const speechL6 = course(
  english,
  3601,
  { ...level(6, '当主持，带讨论', 'Host a show and lead a discussion'), published: false },
  {},
)

/** Where a topic helps, what it trains, and what to remember of it. */
const tips: Record<string, Partial<LessonInfo> | undefined> = {
  站上台: {
    scenario: '在班里发言、向客人介绍自己、参加节目表演的时候。',
    ability: '先想好要说的三件事，再决定先说哪一件。',
    plotEn: '1. 站稳了再开口。\n2. 眼睛看着听众，不看脚尖。\n3. 说完最后一句，笑一笑再走。',
  },
  讲故事: {
    scenario: '给弟弟妹妹讲睡前故事、和朋友分享有趣的事情的时候。',
    ability: '把事情按开头、经过、结尾排好，再挑出最要紧的地方。',
    plotEn: '1. 第一句话说清楚谁、在哪里。\n2. 最要紧的地方慢一点。\n3. 结尾要短。',
  },
  说理由: {
    scenario: '和同学意见不同、想说服爸爸妈妈的时候。',
    ability: '分清“我喜欢”和“因为”，用看得见的事实当理由。',
    plotEn: '1. 先说“我觉得”，再说“因为”。\n2. 理由要让人看得见、数得清。\n3. 别人说得对，就说“你说得对”。',
  },
  会聊天: {
    scenario: '认识新朋友、接打电话、和大家商量事情的时候。',
    ability: '听完再想，想好再问，把别人的话接下去。',
    plotEn: '1. 问题里不要藏着答案。\n2. 听完再说，不抢话。\n3. 用自己的话说一遍，看看听对了没有。',
  },
  我来主持: {
    scenario: '主持班会、介绍一本书、完成一次演讲的时候。',
    ability: '提前准备，也准备好应付没有准备到的事情。',
    plotEn: '1. 先介绍，再请人上台。\n2. 忘了词，就说说眼前看到的。\n3. 把时间留给别人。',
  },
  绕口令真好玩: {
    scenario: '表演绕口令、念一段难读的话的时候。',
    ability: '先把每个字念准，再一点点加快。',
    plotEn: '1. 先慢慢念，一个字也不丢。\n2. 念对三遍，再快一点。\n3. 舌头打结了，就笑一笑，从头再来。',
  },
}
/** Units by another name, and lessons about something else than the rest of their unit. */
const topics: Record<string, string | undefined> = {
  大声说你好: '站上台',
  介绍我的家: '站上台',
  说想法: '说理由',
  我们来商量: '会聊天',
  会听: '会聊天',
  会接: '会聊天',
  有观点: '说理由',
  我的舞台: '讲故事',
}
const firstTimeOnStage: Partial<LessonInfo> = {
  description: '站稳，吸一口气，看着一位听众，把第一句话说清楚。',
  scenario: '在班里自我介绍、上台领奖、参加节目表演的时候。',
  ability: '提前想好第一句话和最后一句话，中间就不容易乱。',
  plotEn: '1. 上台先站稳，数到三再开口。\n2. 找一张微笑的脸，对着他说。\n3. 第一句话要短，短到不会忘。',
  plotPicUri: pictured('plot_park'),
}
/** Told in one large picture, or in a row of them. */
const plots: Record<number, string[] | undefined> = {
  3202: ['plot_park'],
  3203: ['lesson_weather', 'lesson_show_and_tell', 'lesson_first_time'],
}

/** Every lesson up to the third unit is over, one of them is to be learned again. */
export const speechTwo = own(
  speechL2,
  speechL2.chapters
    .flatMap(({ lessons }) => lessons)
    .slice(0, 21)
    .map(({ id }, index) => learn(id, index === 2 ? Reset : index === 20 ? Booked : Done, { roomId: index < 20 ? 820_001 : 0 })),
  true,
)
export const speechOne = own(speechL1, [learn(3101, Done, { roomId: 820_001 }), learn(3102, Skipped), learn(3105, Booked)], true)

export const speechSubject: Subject = {
  courses: [speechL1, speechL2, speechL3, speechL4, speechL5, speechL6],
  teach: ({ id, name, descriptionCN, logoUri }, { chapters }) => {
    const [, unit = ''] = chapters.find(({ lessons }) => lessons.some((other) => other.id === id))!.name.split(' ')
    return {
      story: stories[name],
      description: descriptionCN,
      plotPicUri: logoUri,
      ...[name, unit].map((topic) => tips[topics[topic] ?? topic]).find((found) => found),
      plotPics: plots[id]?.map(pictured),
      ...(id === 3201 && firstTimeOnStage),
    }
  },
  homework: {
    3201: {
      content: '请三位“听众”坐好，玩具也可以，给他们讲一讲你今天最开心的事。\n讲完问一问：哪一句听得最清楚？',
      logos: [],
    },
    3202: { content: '选一件你喜欢的东西，用三句话介绍给家人。', logos: [pictured('lesson_show_and_tell')] },
    3203: {
      content: '看看窗外，报一报今天的天气。\n别忘了提醒大家带什么。',
      logos: [pictured('lesson_weather'), pictured('lesson_thank_you')],
    },
  },
}

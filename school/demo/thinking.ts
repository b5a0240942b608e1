import { CocosProd } from '../../src/core/constants/classroom'
import { CourseId, CourseSeriesId } from '../../src/core/constants/courses'
import { LessonStatus } from '../../src/core/constants/lessons'
import { BusinessType } from '../../src/core/constants/subjectIds'
import { course, learn, lesson, own } from './courseBuilder'
import type { Subject } from './subjects'

// Reading and thinking: three levels, of which the last is still being written.

const { Done, Booked } = LessonStatus
const business = BusinessType.Speculative

const toPicture = (name: string) => `/media/thinking-course/${name}.svg`
const puzzle = (picture: string, name: string, nameEn: string, aim: string) =>
  lesson('', name, aim, aim, { nameEn, logoUri: toPicture(picture) })

const level = (number: number, description: string, descriptionEn: string) => ({
  id: CourseId.SpeculativeLevel1 + number - 1,
  seriesId: CourseSeriesId.Speculative,
  level: number,
  name: `阅读思辨 L${number}`,
  nameEn: `Reading and Thinking L${number}`,
  description,
  descriptionEn,
  logoUri: toPicture(`level_${number}`),
  meta: { cocosProd: CocosProd.speculative },
})

export const speculativeL1 = course(business, 5101, level(1, '看仔细，说清楚', 'Look closely and tell'), {
  '第一单元 谁对谁错': [
    puzzle('lesson_little_horse', '小马过河', '', '听了别人的话，还要自己试一试。'),
    puzzle('lesson_hare_and_tortoise', '龟兔赛跑', '', '说说兔子为什么输了。'),
  ],
  '第二单元 为什么': [
    lesson('rainy_day', '雨从哪里来', '', '从文中找到答案。'),
    lesson('space', '月亮跟我走', '', '提出一个自己的问题。'),
  ],
})

export const thinkingL2 = course(business, 5201, level(2, '找线索，想办法', 'Find clues and find a way'), {
  '第一章 找线索': [
    puzzle('lesson_who_ate_it', '蛋糕是谁吃的', 'Who Ate the Cake?', '先找证据，再下结论。'),
    puzzle('lesson_tracks', '雪地上的脚印', 'Tracks in the Snow', '根据脚印，说出先后发生了什么。'),
    puzzle('lesson_shadow', '墙上的大怪物', 'The Monster on the Wall', '分清“看起来”和“其实是”。'),
    puzzle('lesson_three_doors', '三扇门', 'Three Doors', '排除不可能的，找到答案。'),
  ],
  '第二章 想办法': [
    puzzle('lesson_clever_bird', '够不着的水', 'Water Out of Reach', '说出一个办法为什么管用。'),
    puzzle('lesson_three_doors', '还有第四扇门吗', 'Is There a Fourth Door?', '给同一个问题想出三种办法。'),
    puzzle('lesson_moon_in_the_well', '月亮掉进井里了', 'The Moon Fell In', '动手以前，先看看问题是不是真的。'),
    puzzle('lesson_tracks', '走错路以后', 'After a Wrong Turn', '发现错了，及时改主意。'),
  ],
  '第三章 换个角度': [
    puzzle('lesson_shadow', '兔子怎么看我们', 'What the Rabbit Thinks of Us', '换一个角色，把故事再讲一遍。'),
    puzzle('lesson_who_ate_it', '小狗有话要说', 'The Dog Has Something to Say', '听完每一方的话，再作判断。'),
    puzzle('lesson_moon_in_the_well', '天空有多大', 'How Big Is the Sky?', '明白站的地方不同，看到的也不同。'),
    puzzle('lesson_clever_bird', '结局由你来写', 'You Write the Ending', '给故事换一个说得通的结局。'),
  ],
})

const thinkingL3 = course(business, 5301, { ...level(3, '会提问，会判断', 'Ask, weigh and decide'), published: false }, {})

const online = { roomId: 820_001, roomTypeId: 2 }
export const speculativeOne = own(speculativeL1, [learn(5101, Done, online)], true)
export const thinkingTwo = own(
  thinkingL2,
  [...[5201, 5202, 5203, 5204, 5205].map((id) => learn(id, Done, online)), learn(5206, Booked)],
  true,
)

export const thinkingSubject: Subject = {
  courses: [speculativeL1, thinkingL2, thinkingL3],
  teach: ({ id, logoUri }) => ({ coverUri: id === 5201 ? toPicture('cover_who_ate_it') : logoUri }),
}

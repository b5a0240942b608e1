// What each lesson of the advanced course teaches. Every word has a picture of its own, that of the first one is on the
// lesson's cover, too. The sentence holds the word as it stands.

export type AdvancedWord = readonly [word: string, partOfSpeech: string, keynote: string, sentence: string]

export const advancedWords: Record<string, readonly AdvancedWord[] | undefined> = {
  "Nice Weather, Isn't It?": [
    ['small talk', 'noun', '闲聊，寒暄', 'A little small talk makes the wait feel shorter.'],
    ['break the ice', 'verb', '打破僵局', 'A joke about the weather is enough to break the ice.'],
    ['drizzle', 'noun', '毛毛雨', "It's only a drizzle, so let's walk."],
    ['clear up', 'verb', '（天气）放晴', "They say it'll clear up by noon."],
  ],
  'So, What Do You Do?': [
    ['career change', 'noun', '转行', 'My career change began with a loaf of bread.'],
    ['commute', 'noun', '上下班的路程', 'My commute takes forty minutes, or two chapters.'],
    ['shift', 'noun', '轮班', "I'm a nurse, and my shift ends when yours begins."],
    ['deadline', 'noun', '截止日期', 'The deadline is Wednesday, and so far we have a title.'],
  ],
  'Sorry, I Missed That': [
    ['bad line', 'noun', '（电话）信号不好', "It's a bad line. Could you say that again?"],
    ['mishear', 'verb', '听错', `It's easy to mishear "ship" as "sheep".`],
    ['mumble', 'verb', '含糊地说', "People mumble when they're not sure."],
    ['note down', 'verb', '记下来', 'Let me note down your address.'],
  ],
  "You Can't Miss Her": [
    ['stand out', 'verb', '显眼，突出', 'You stand out in that yellow coat.'],
    ['curly', 'adjective', '卷曲的', 'She has curly hair, and no comb survives it.'],
    ['look alike', 'verb', '长得像', 'The brothers look alike until one of them laughs.'],
    ['outgoing', 'adjective', '外向的', "He's so outgoing that the whole bus knows his name."],
  ],
  'After the Tone': [
    ['voicemail', 'noun', '语音信箱', 'I left two messages on your voicemail.'],
    ['call back', 'verb', '回电话', 'Please call back before six.'],
    ['urgent', 'adjective', '紧急的', 'My cat believes that every breakfast is urgent.'],
    ['hang up', 'verb', '挂断电话', "Don't hang up yet. I'm still looking for a pen."],
  ],
  'It Worked Yesterday': [
    ['manual', 'noun', '说明书', "The manual has ninety pages, and I'm on page three."],
    ['plug in', 'verb', '插上电源', 'Did you plug in the printer?'],
    ['leak', 'noun', '漏水（处）', "There's a leak under the sink."],
    ['restart', 'verb', '重新启动', 'If nothing helps, restart it and have a coffee.'],
  ],
  'There Is a Hair in My Soup': [
    ['complain', 'verb', '投诉，抱怨', "I don't like to complain, but this isn't my hair."],
    ['overcooked', 'adjective', '煮过头的', "I'm afraid the fish is overcooked."],
    ['bill', 'noun', '账单', 'There must be a mistake in the bill.'],
    ['refund', 'noun', '退款', 'Could I have a refund, please?'],
  ],
  'Thanks, but No': [
    ['turn down', 'verb', '婉拒', "It's hard to turn down a fourth piece of her cake."],
    ['excuse', 'noun', '借口', 'A short excuse is better than a long one.'],
    ['rain check', 'noun', '改日再约', 'Can I take a rain check on dinner?'],
    ['exhausted', 'adjective', '筋疲力尽的', "I'm exhausted, so tonight I have a date with my sofa."],
  ],
  'The People Next Door': [
    ['neighbour', 'noun', '邻居', 'Our new neighbour came with a cake.'],
    ['move in', 'verb', '搬进来', 'We move in on Saturday, cat and all.'],
    ['borrow', 'verb', '借（入）', 'May I borrow your ladder until Sunday?'],
    ['drop by', 'verb', '顺便来访', 'You can drop by whenever the light is on.'],
  ],
  'Lost, but Nearly There': [
    ['landmark', 'noun', '地标', 'The clock tower is a good landmark, if you look up.'],
    ['roundabout', 'noun', '环岛', 'Take the second exit at the roundabout.'],
    ['get off', 'verb', '下车', 'Where do I have to get off?'],
    ['shortcut', 'noun', '近路', 'His shortcut always takes twice as long.'],
  ],
  'Where I Come From': [
    ['hometown', 'noun', '家乡', 'My hometown has one street and four bakeries.'],
    ['grow up', 'verb', '长大', 'Where did you grow up?'],
    ['skyline', 'noun', '天际线', 'The skyline has a new tower every year.'],
    ['harbour', 'noun', '港口', 'The old harbour is full of cafés now.'],
  ],
  'It Grows on You': [
    ['grow on', 'verb', '渐渐让人喜欢', "Give the town a year, and it'll grow on you."],
    ['get used to', 'verb', '习惯', 'You get used to the trains after a week.'],
    ['put up with', 'verb', '忍受', 'How do you put up with the trumpet next door?'],
    ['keen on', 'adjective', '热衷于', "He's keen on cactuses and always short of plasters."],
    ['acquired taste', 'noun', '要慢慢才会喜欢的东西', 'Blue cheese is an acquired taste.'],
    ['homesick', 'adjective', '想家的', 'I was homesick until I found the right noodles.'],
  ],
  'Pencil Me In': [
    ['pencil in', 'verb', '暂定（时间）', "Let's pencil in Tuesday and confirm it tomorrow."],
    ['clash', 'verb', '（时间）冲突', 'Two meetings clash on Friday, and both are mine.'],
    ['run late', 'verb', '要迟到；晚点', 'I always run late on Mondays.'],
    ['get back to', 'verb', '稍后答复', 'Can I get back to you by noon?'],
    ['speak up', 'verb', '大声说；直说', "Please speak up if the date doesn't suit you."],
    ['catch up', 'verb', '叙旧，聊聊近况', 'Shall we catch up over a cup of tea?'],
    ['day off', 'noun', '休息日', 'Thursday is my only day off this month.'],
    ['just in case', 'adverb', '以防万一', 'Take an umbrella, just in case.'],
  ],
  'Whose Turn to Cook?': [
    ['take turns', 'verb', '轮流', "We take turns, and I'm quite sure it's yours."],
    ['wash up', 'verb', '洗碗', "If you cook, I'll wash up."],
    ['groceries', 'noun', '食品杂货', "Who's carrying the groceries up the hill?"],
    ['cabin', 'noun', '小木屋', 'The cabin has four beds and one frying pan.'],
  ],
  'Is That Your Best Price?': [
    ['haggle', 'verb', '讨价还价', 'They haggle over every lamp and part as friends.'],
    ['discount', 'noun', '折扣', 'Do I get a ten per cent discount if I take both lamps?'],
    ['receipt', 'noun', '收据', "You can't return it without the receipt."],
    ['bargain', 'noun', '便宜货', 'Two chairs for the price of one are a bargain.'],
  ],
  'A Card from the Coast': [
    ['seagull', 'noun', '海鸥', 'A seagull stole my sandwich, and the whole beach saw it.'],
    ['ferry', 'noun', '渡轮', 'We missed the ferry and stayed another night.'],
    ['sunburn', 'noun', '晒伤', 'My sunburn has the shape of my glasses.'],
    ['souvenir', 'noun', '纪念品', "I only bought one souvenir, and it's for you."],
  ],
}

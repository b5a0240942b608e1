/**
 * Holds the Chinese texts around lessons, classes and seasonal courses. `weekdays` is one string
 * that is split at `_` into seven names from Monday on, while `date:weekdaysShort` begins with
 * Sunday; keep the separators and the order when editing.
 */
export default {
  lesson: {
    doneTips: '上完课才能解锁哦',
    goResult: '查看解析',
  },
  class: {
    myClass: '我的班级',
    schedule: '课表',
    weekdays: '一_二_三_四_五_六_日',
    today: '(今)',
    todayHomework: '今日作业',
    finished: '已完成',
    goTest: '去做题',
    offlineCourse: '本月课程',
    studyAims: '学习目标',
    focusGrammar: '重点语法',
    coreWords: '阅读核心词',
    keySentence: '关键句',
  },
  studyResource: {
    resourceSubtitle1: '听一听，唱一唱',
    resourceSubtitle2: '读绘本，学英语',
    recognitionTips: '点击麦克风，跟着读一读',
  },
  summer: {
    themeCourse: '缤纷主题课',
    summerCourse: '暑期提高班',
    starter: '词汇课',
    vocabularyCourse: '高频词课',
    primaryReadingCourse: '初级阅读课',
    intermediateReadingCourse: '中级阅读课',
  },
  winter: {
    winterCourse: '寒假提升课',
    phonicsCourse: '拼读课',
    science: '科学课',
    bookCourse: '绘本课',
  },
}

/**
 * Words the home page's activities, its reading entry and the notice for empty data, spread over
 * three namespaces.
 */
export default {
  appList: {
    reading: '英语绘本伴读',
  },
  activity: {
    challengeTitle: '21天挑战',
    challengeSubtitle: '瓜分千万金币',
    christmasTitle: '圣诞限定头像框领取成功',
    christmasSubtitle: '下次上课即可看到啦，可前往【设置】-【课堂装扮】修改',
    frameFailed: '领取失败，请重试！',
    christmasFrame: '圣诞头像框',
  },
  common: {
    noData: '当前数据为空',
  },
}

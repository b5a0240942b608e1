export default {
  userCenter: {
    classDressTitle: '课堂头像框装扮',
    useNow: '立即使用',
    used: '使用中',
    expired: '已过期',
    locked: '未解锁',
    removed: '已下架',
  },
}

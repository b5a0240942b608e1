/**
 * Words the picking of an avatar frame: its state, the outcome and how long it is valid. Callers
 * supply `from`, `to` and `days`.
 */
export default {
  userCenter: {
    classDressTitle: '课堂头像框装扮',
    useNow: '立即使用',
    used: '使用中',
    expired: '已过期',
    locked: '未解锁',
    removed: '已下架',
    frameReceived: '领取成功',
    frameNotReceived: '领取失败',
    framePutOn: '课堂头像更新成功',
    frameNotPutOn: '课堂头像更新失败',
    noFrame: '默认',
    noFrameValidity: '使用时间：长期有效',
    validForGood: '使用时间：不限时间',
    validBetween: '使用时间：{{from}} - {{to}}',
    validDays: '使用天数：{{days}} 天',
  },
}

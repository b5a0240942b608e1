// What the demo's learners look like, and what they take part in.

export const looksLike = (avatar: 'girl' | 'boy' | 'adult') => {
  const picture = `/media/avatars/default_${avatar}.svg`
  return { gender: avatar === 'boy' ? 1 : 2, headerSmall: picture, headerLarge: picture }
}
export const learns = (level: number, ...appIds: number[]) => ({
  level,
  userApps: Object.fromEntries(appIds.map((appId) => [appId, { level, vip: 1 }])),
})

import * as Battery from 'expo-battery'

export const readBattery = async () => {
  const [level, state] = await Promise.all([Battery.getBatteryLevelAsync(), Battery.getBatteryStateAsync()])
  return { level, isCharging: state === Battery.BatteryState.CHARGING || state === Battery.BatteryState.FULL }
}

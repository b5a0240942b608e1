export const yesOrNo = (flag: boolean) => (flag ? '是' : '否')
export const getOpenOrClose = (flag: boolean) => (flag ? '开启' : '关闭')

export const getObjectCount = (object: object) => Object.keys(object).length

/** Whether there is nothing in a text, a list or an object, or none at all. */
export const isEmptySelf = (value?: string | object | null) => !value || getObjectCount(Object(value)) === 0

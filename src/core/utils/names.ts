/** A lesson known only by its number is called "Lesson 12". */
export const getLessonName = (name = '') => (/^\d*$/.test(name) ? `Lesson ${name}` : name)

export const getLevelName = (level = 1) => (level === -1 ? 'Starter' : `Level ${level}`)
export const getShortLevelName = (level = 1) => (level === -1 ? 'Starter' : `L${level}`)

type Named = { name?: string; nameEn?: string }
/** Where one of a course's two names is missing, the other serves. */
export const fillNames = <T extends Named>(course: T) => ({
  ...course,
  name: course.name || course.nameEn || '',
  nameEn: course.nameEn || course.name || '',
})

export const isChineseString = (text: string) => /[\u4e00-\u9fa5]/.test(text)

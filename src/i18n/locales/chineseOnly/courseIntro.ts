import mathSyllabus from './mathSyllabus'

const labels = { type: '类别', theme: '主题', content: '知识点', courseDesc: '内容介绍：' }

export default {
  courseIntro: { ...labels, ...mathSyllabus } as typeof labels & typeof mathSyllabus,
}

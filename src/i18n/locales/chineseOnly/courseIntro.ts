/**
 * Labels the parts of a course introduction; the last label brings its own colon.
 */
export default {
  courseIntro: { type: '类别', theme: '主题', content: '知识点', courseDesc: '内容介绍：' },
}

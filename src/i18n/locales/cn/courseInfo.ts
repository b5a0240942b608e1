/**
 * Keeps the `courseInfo` namespace present, with no texts in it.
 */
export default {
  courseInfo: {},
}

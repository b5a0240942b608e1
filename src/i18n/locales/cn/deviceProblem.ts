/**
 * Asks three questions about speaker, microphone and camera, without answers.
 */
export default {
  deviceProblem: {
    question1: '扬声器无声音？',
    question2: '麦克风无声音？',
    question3: '摄像头问题？',
  },
}

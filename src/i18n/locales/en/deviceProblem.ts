/*
 * Explains in English what to do about a silent speaker, a silent microphone or a camera without a
 * proper picture. The first number of an answer's key is its question, the second its line. In the
 * first two questions a numbered cause is followed by steps indented with four spaces, so the
 * spaces carry the structure.
 */
import type cn from '../cn/deviceProblem'
import type { Translation } from '../translation'

export default {
  deviceProblem: {
    question1: 'No sound from your speaker?',
    answer1_1: '1. The volume is too low or muted',
    answer1_2: '    Windows: open Settings in the classroom client, unmute the speaker and turn it up',
    answer1_3: '    Mac: open Preferences in the classroom client, unmute the speaker and turn it up',
    answer1_4: '2. The wrong speaker is selected',
    answer1_5: '    Windows: open Settings in the classroom client and choose another speaker',
    answer1_6: '    Mac: open Preferences in the classroom client and choose another speaker',
    question2: 'No sound from your microphone?',
    answer2_1: '1. You can see a microphone option',
    answer2_2: '    Computer: open the settings of the classroom client and choose another microphone',
    answer2_3: '    Tablet: find “Zarvo” in the system settings and allow it to use the microphone',
    answer2_4: "2. You can't see a microphone option",
    answer2_5: '    The microphone may be loose. Connect it again and retry',
    question3: 'Have problems with your camera?',
    answer3_1: 'Computer',
    answer3_2: 'No picture: open the settings of the classroom client and check the video options',
    answer3_3: 'A green picture: security software is blocking the camera. Allow the camera there',
    answer3_4: 'A black picture: something is covering the camera. Take it away',
    answer3_5: 'Tablet',
    answer3_6: 'No picture: find “Zarvo” in the system settings and allow it to use the camera',
    answer3_7: 'An upside-down or sideways picture: turn off the orientation lock and enter the classroom again',
  },
} satisfies Translation<typeof cn>

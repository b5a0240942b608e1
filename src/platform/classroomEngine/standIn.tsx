import { Image } from 'expo-image'
import { useSyncExternalStore } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { API_ROOT } from '@/core/config'
import { ClassroomType, CocosScene } from '@/core/constants/classroom'
import boardPicture from '@/static/classroom/board.svg'
import teacherPicture from '@/static/classroom/teacher.svg'
import { toFontStyle } from '../fonts'
import { size } from '../screen'
import type { ClassroomEngineParts, EngineEvent } from './types'

// A room that can be seen and left, for devices without the classroom engine. It shows what it was handed.

type Setting = { key: string; value: string }
type Room = { settings: Setting[]; isOpen: boolean }

let room: Room = { settings: [], isOpen: false }
const viewers = new Set<() => void>()
const listeners = new Set<(event: EngineEvent) => void>()

const change = (next: Partial<Room>) => {
  room = { ...room, ...next }
  for (const viewer of viewers) viewer()
}
const watch = (viewer: () => void) => {
  viewers.add(viewer)
  return () => viewers.delete(viewer)
}
/** Sends an event as the engine would. */
export const tellApp = (event: EngineEvent) => {
  for (const listener of listeners) listener(event)
}

const find = (name: string) => room.settings.find(({ key }) => key === name)?.value
/** The engine tells the school itself what the learner does. */
const report = (path: string, body: object) =>
  fetch(`${API_ROOT}${path}`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${find('token')}`, 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  }).catch(() => {})
const leave = () => tellApp({ eventName: 'backToRN', param: '' })
/** The school has to know who came to a class. */
const greet = () => {
  const appointmentId = Number(find('appointmentId'))
  if (appointmentId) report(`/s/appointments/${appointmentId}/attendance`, {})
}
/** A recorded class that has ended was watched. */
const endClass = async () => {
  const lesson = `/s/progress/courses/${find('courseId')}/lessons/${find('lessonId')}`
  const watched = { videoTime: 60, watchTime: 60, idx: Number(find('videoIndex')) }
  if (find('roomType') === ClassroomType.RecordPlay) await report(`${lesson}/video`, watched)
  leave()
}
const finishExercise = async (score: number) => {
  const [lessonId, chapterId] = [Number(find('lessonId')), Number(find('chapterId'))]
  await report('/s/exercises', { exerciseType: find('exerciseType'), lessonId, chapterId, score })
  leave()
}
/** Nobody asks anything here, so learners choose how well they did. */
const scores = [60, 80, 100]

const texts = {
  chinese: {
    class: { title: '教室', note: '老师马上就来', end: '下课' },
    exercise: { title: '练习', note: '做对了多少？', end: '退出' },
    result: { title: '答案解析', note: '一起看看答案', end: '退出' },
  },
  english: {
    class: { title: 'Classroom', note: 'Your teacher is on the way', end: 'End class' },
    exercise: { title: 'Exercises', note: 'How much was right?', end: 'Leave' },
    result: { title: 'Answers', note: 'Let us see the answers', end: 'Leave' },
  },
}
const getScene = () => {
  if (find('cocosScene') !== CocosScene.Exercise) return 'class'
  return find('exerciseType')?.endsWith('Result') ? 'result' : 'exercise'
}
const hidden = '••••••'
const show = ({ key, value }: Setting) => (key === 'token' && value ? hidden : value || '–')

const ClassroomSurface = () => {
  const { settings, isOpen } = useSyncExternalStore(
    watch,
    () => room,
    () => room,
  )
  if (!isOpen) return null
  const scene = getScene()
  const { title, note, end } = texts[find('language') === 'CN' ? 'chinese' : 'english'][scene]
  return (
    <View style={styles.room} testID="classroom">
      <View style={styles.board}>
        <Image source={boardPicture} style={StyleSheet.absoluteFill} contentFit="fill" />
        <Text style={styles.title}>{title}</Text>
        <ScrollView contentContainerStyle={styles.settings}>
          {settings.map((setting, index) => (
            <View key={setting.key} style={styles.setting}>
              <Text style={styles.key}>{`${index + 1}  ${setting.key}`}</Text>
              <Text style={styles.value} numberOfLines={1} testID={`setting-${setting.key}`}>
                {show(setting)}
              </Text>
            </View>
          ))}
        </ScrollView>
      </View>
      <View style={styles.side}>
        <Text style={styles.note}>{note}</Text>
        {scene === 'exercise' ? (
          scores.map((score) => (
            <Pressable
              key={score}
              onPress={() => finishExercise(score)}
              style={({ pressed }) => [styles.end, styles.score, pressed && styles.pressed]}
              accessibilityRole="button"
            >
              <Text style={styles.endText}>{`${score}%`}</Text>
            </Pressable>
          ))
        ) : (
          <Image source={teacherPicture} style={styles.teacher} contentFit="contain" />
        )}
        <Pressable onPress={endClass} style={({ pressed }) => [styles.end, pressed && styles.pressed]} accessibilityRole="button">
          <Text style={styles.endText}>{end}</Text>
        </Pressable>
      </View>
    </View>
  )
}

export const standIn: ClassroomEngineParts = {
  classroomEngine: {
    setConfigArgs: (key, value) => change({ settings: [...room.settings, { key, value: value ?? '' }] }),
    start: () => {
      change({ isOpen: true })
      greet()
    },
    pause: () => change({ isOpen: false, settings: [] }),
    resume: () => {},
    setPortrait: () => {},
  },
  onEngineEvent: (listener) => {
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
  ClassroomSurface,
}

const bold = toFontStyle({ family: 'Gotham Rounded', weight: 'bold', file: 'en/GothamRounded-Medium' })
const normal = toFontStyle({ family: 'Gotham Rounded', weight: 'normal', file: 'en/GothamRounded-Book' })

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, flexDirection: 'row', justifyContent: 'center', padding: size(36), gap: size(28) },
  // A drawing keeps its shape: on a wider window the texts must not leave it.
  board: { flex: 1, maxWidth: size(752), padding: size(40) },
  title: { ...bold, color: '#FFFFFF', fontSize: size(32), marginBottom: size(16) },
  settings: { flexDirection: 'row', flexWrap: 'wrap', columnGap: size(32) },
  setting: { width: '46%', flexDirection: 'row', justifyContent: 'space-between', paddingVertical: size(8) },
  key: { ...normal, color: 'rgba(255, 255, 255, 0.75)', fontSize: size(16) },
  value: { ...bold, flexShrink: 1, marginLeft: size(12), color: '#FFFFFF', fontSize: size(16) },
  side: { width: size(260), alignItems: 'center', justifyContent: 'flex-end', gap: size(20) },
  note: { ...bold, color: '#FFFFFF', fontSize: size(22), textAlign: 'center' },
  teacher: { width: size(260), height: size(360) },
  end: {
    width: size(240),
    height: size(64),
    borderRadius: size(32),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FF714B',
  },
  score: { backgroundColor: '#4DD99F' },
  pressed: { opacity: 0.85 },
  endText: { ...bold, color: '#FFFFFF', fontSize: size(24) },
})

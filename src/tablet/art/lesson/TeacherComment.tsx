import { range } from 'es-toolkit'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native'
import { WORKS_STATUS } from '@/core/constants/lessons'
import { deviceBus } from '@/core/events'
import { getStaticUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { useIsHere } from '@/platform/useIsHere'
import { Alert } from '../../components/alert'
import { Avatar } from '../../components/avatar'
import { icons } from '../../components/icon'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { creationCommentModel, creationCommentTeacherModel, type PaintingComment } from './creationModels'
import { PaintingReview } from './PaintingReview'
import { getReasonLines, isAnswered } from './reviewRules'
import { VoicePill } from './VoicePill'

const { RESUBMIT, COMMENT_READY } = WORKS_STATUS
/** The review waits so long for its painting. */
const longestWait = 3000

const CommentHeader = ({ audioUrl }: { audioUrl?: string }) => {
  const { nickname, headerSmall } = creationCommentTeacherModel.use()
  return (
    <View style={styles.header}>
      <View style={styles.ring}>
        <Avatar uri={getStaticUrl(headerSmall)} size={size(72)} isTeacher />
      </View>
      <View style={styles.heading}>
        <Text bold style={styles.text}>
          {nickname}
        </Text>
        {audioUrl ? <VoicePill url={getStaticUrl(audioUrl)} width={size(284)} /> : <View style={styles.noVoice} />}
      </View>
    </View>
  )
}

const StarCount = ({ title, count = 0 }: { title: string; count?: number }) => (
  <View style={styles.stars} accessible accessibilityLabel={`${title} ${count}`}>
    <Text bold style={styles.text}>
      {title}
    </Text>
    {range(Math.min(Math.max(0, Math.round(count)), 5)).map((place) => (
      <Picture key={place} source={icons.ic_star} style={styles.star} />
    ))}
  </View>
)

const Verdict = ({ audioUrl, children }: { audioUrl?: string; children: ReactNode }) => (
  <View style={styles.card}>
    <CommentHeader audioUrl={audioUrl} />
    {children}
  </View>
)

/** What the teacher says to the whole: nothing yet, what to mend, or praise and stars. */
const CommentContent = ({ status, reason, otherReason, stars, mainComment, mainVoiceComment }: Partial<PaintingComment>) => {
  const t = useTexts()
  if (status === RESUBMIT) {
    return (
      <Verdict>
        <Text bold style={[styles.text, styles.words]}>
          {t('course:failComment') + getReasonLines(reason, otherReason).join('\n')}
        </Text>
      </Verdict>
    )
  }
  if (status !== COMMENT_READY) return <Text style={styles.waiting}>{t('course:waitComment')}</Text>
  return (
    <Verdict audioUrl={mainVoiceComment}>
      <View style={styles.ratings}>
        <StarCount title={t('course:originality')} count={stars?.originality} />
        <StarCount title={t('course:composition')} count={stars?.composition} />
        <StarCount title={t('course:colorMatching')} count={stars?.colorMatching} />
      </View>
      <Text bold style={[styles.text, styles.words]}>
        {mainComment}
      </Text>
    </Verdict>
  )
}

/** Comes in when the painting has loaded. Until then the page is busy. */
const useReveal = () => {
  const shown = useRef(new Animated.Value(0)).current
  const [isRevealed, setIsRevealed] = useState(false)
  useEffect(() => {
    if (isRevealed) {
      const easing = Easing.elastic(0.38)
      Animated.timing(shown, { toValue: 1, duration: 264, easing, useNativeDriver: true }).start()
      return
    }
    deviceBus.emit('EVENT_CREATION_SUBMIT', true)
    const timer = setTimeout(() => setIsRevealed(true), longestWait)
    return () => {
      clearTimeout(timer)
      deviceBus.emit('EVENT_CREATION_SUBMIT', false)
    }
  }, [shown, isRevealed])
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [size(786), 0] })
  // Unseen, it waits at its place: a browser does not load a picture that lies beyond the edge.
  return { reveal: () => setIsRevealed(true), style: { opacity: shown, transform: isRevealed ? [{ translateX }] : [] } }
}

/** The teacher's review of a work. */
export const TeacherComment = ({ setResubmit }: { setResubmit(flag: boolean): void }) => {
  const t = useTexts()
  const comment = creationCommentModel.use()
  const { reveal, style } = useReveal()
  const isHere = useIsHere()
  const askToResubmit = async () => {
    deviceBus.emit('EVENT_CREATION_SUBMIT', true)
    // The page may have been open since yesterday. Where nobody can look, handing in looks again.
    if (comment.roomId) await creationCommentModel.getComment(comment.roomId).catch(() => {})
    deviceBus.emit('EVENT_CREATION_SUBMIT', false)
    if (!isHere.current) return
    const found = creationCommentModel.get()
    if (isAnswered(found, comment)) {
      // The answer stands under their name.
      if (found.teacherId) creationCommentTeacherModel.getCommentTeacherInfo(found.teacherId)
      return
    }
    Alert.show({
      content: t('course:resubmitTips'),
      buttons: [{ text: t('course:resubmitCancel') }, { text: t('course:resubmitConfirm'), onPress: () => setResubmit(true) }],
    })
  }
  return (
    <Animated.View style={[styles.tab, style]}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <PaintingReview
          url={comment.painting}
          notes={comment.detailComment}
          introduction={comment.paintingIntro}
          showWarning={comment.status === RESUBMIT}
          onResubmit={comment.status === COMMENT_READY ? undefined : askToResubmit}
          onLoad={reveal}
        />
        <CommentContent {...comment} />
      </ScrollView>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  tab: { width: size(786), flex: 1 },
  content: { paddingHorizontal: size(30), paddingBottom: size(55) },
  card: {
    marginTop: size(24),
    paddingHorizontal: size(28),
    paddingBottom: size(24),
    borderRadius: size(28),
    backgroundColor: 'rgba(255, 253, 243, 0.72)',
  },
  header: { flexDirection: 'row', gap: size(12), marginTop: size(-28) },
  ring: {
    width: size(80),
    height: size(80),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(40),
    backgroundColor: 'rgba(255, 255, 255, 0.38)',
  },
  heading: { paddingTop: size(36), gap: size(6) },
  noVoice: { height: size(38) },
  text: { color: theme.text_color_medium, fontSize: theme.font_size_xl, lineHeight: size(30) },
  words: { minHeight: size(150), marginTop: size(6), marginBottom: size(10) },
  waiting: { marginTop: size(103), color: 'rgba(0, 0, 0, 0.45)', fontSize: size(22), textAlign: 'center' },
  ratings: { flexDirection: 'row', flexWrap: 'wrap', columnGap: size(30), marginTop: size(20) },
  stars: { flexDirection: 'row', alignItems: 'center', gap: size(4) },
  star: { width: size(20), height: size(20) },
})

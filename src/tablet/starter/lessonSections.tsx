/*
 * Draws the steps on a lesson card: a test column with picture, stars and name, and a lesson
 * column with picture and progress tag. Both build on the same round picture, which can carry a
 * pulsing halo and, for a test, a veil with a lock. The columns decide nothing about progress;
 * they draw the flags they get and hand presses back to the card. The lesson column adds a
 * playback button once there is a room.
 */
import { StyleSheet, View } from 'react-native'
import { CourseSeriesId } from '@/core/constants/courses'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { getWholeUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import playback from '@/static/icons/playback.svg'
import lock from '@/static/starter-course/lock.svg'
import reviewPicture from '@/static/starter-course/review.svg'
import { icons } from '../components/icon'
import { ImagePlaceholder } from '../components/imagePlaceholder'
import { LessonProgressStatusTag } from '../components/lessonProgressStatusTag'
import { Picture } from '../components/picture'
import { PlaybackButton } from '../components/playbackButton'
import { Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'

// The three steps of a lesson, as its card shows them.

type LogoProps = { logoUri?: string; isLocked?: boolean; isNext: boolean }

/** A round picture, which pulses where the learner goes on. */
const StarterLogo = ({ logoUri, isLocked = false, isNext }: LogoProps) => (
  <View style={styles.logo}>
    {isNext && (
      <Loop duration={3000} at={[0, 0.5, 1]} scale={[1, 1.18, 1]} style={styles.halo}>
        <View />
      </Loop>
    )}
    <View style={styles.round}>
      {logoUri ? (
        <ImagePlaceholder
          source={{ uri: getWholeUrl(logoUri) }}
          transition={false}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <Picture source={reviewPicture} style={StyleSheet.absoluteFill} />
      )}
      {isLocked && (
        <View style={styles.veil}>
          <Picture source={lock} style={styles.lock} />
        </View>
      )}
    </View>
  </View>
)

/**
 * Positions of the stars from left to right. A place below the number of stars is lit, so 2 stars
 * light places 0 and 1. The tilt is 10 * (place - 1) degrees: -10, 0 and 10.
 */
const places = [0, 1, 2]

/** The middle one is larger, and the outer ones lean away from it. */
const StarterStarList = ({ stars }: { stars: number }) => (
  <View style={styles.stars} accessibilityRole="image" accessibilityLabel={`${stars}/3`}>
    {places.map((place) => (
      <Picture
        key={place}
        source={place < stars ? icons.ic_star : icons.ic_star_shadow}
        style={[place === 1 ? styles.middleStar : styles.star, { transform: [{ rotate: `${10 * (place - 1)}deg` }] }]}
      />
    ))}
  </View>
)

type StarterTestSectionProps = {
  title: string
  name?: string
  logoUri?: string
  /**
   * Out of three, as the spoken label says. A larger number would light the same three pictures.
   */
  stars: number
  isLocked: boolean
  isNext: boolean
  onPress(): void
}

/**
 * The whole column is one touch area, and a lock does not disable it: the press still reaches the
 * card, which answers with a hint.
 */
export const StarterTestSection = ({ title, name, logoUri, stars, isLocked, isNext, onPress }: StarterTestSectionProps) => (
  <Touchable style={styles.section} givesWay onPress={onPress}>
    <StarterLogo logoUri={logoUri} isLocked={isLocked} isNext={isNext} />
    <StarterStarList stars={stars} />
    <Text bold numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </Touchable>
)

/**
 * Progress is partial because the card passes an empty object for a lesson without a record, so
 * status and room may be undefined.
 */
type StarterLessonSectionProps = { logoUri: string; progress: Partial<LessonProgress>; isNext: boolean; onPress(): void }

export const StarterLessonSection = ({ logoUri, progress, isNext, onPress }: StarterLessonSectionProps) => {
  const t = useTexts()
  const { status, roomId, roomTypeId } = progress
  // The picture with its title and the tag below are separate touch areas, as the first opens the
  // lesson and the second the playback. Without a room the tag is plain and takes no touches.
  return (
    <View style={styles.section}>
      <Touchable style={styles.class} givesWay onPress={onPress}>
        <StarterLogo logoUri={logoUri} isNext={isNext} />
        <Text bold numberOfLines={1} style={[styles.title, styles.classTitle]}>
          {t('starter:lesson')}
        </Text>
      </Touchable>
      {roomId ? (
        <PlaybackButton seriesId={CourseSeriesId.Enlighten} roomId={roomId} roomTypeId={roomTypeId} status={status}>
          <LessonProgressStatusTag status={status} icon={<Picture source={playback} style={styles.playback} />} />
        </PlaybackButton>
      ) : (
        <LessonProgressStatusTag status={status} style={styles.still} />
      )}
    </View>
  )
}

/**
 * The radius is half of this, so the picture and the halo are circles of one size. At its widest
 * the halo measures 150 * 1.18 = 177 and shows 13.5 around the picture, which is drawn after it
 * and covers the rest.
 */
const side = size(150)
const round = { width: side, height: side, borderRadius: side / 2 }
/**
 * The lesson column has no stars, so its title makes up for them: the star row's margin of -12,
 * its height of 36 and the title's own 10 add up to the 34 of classTitle. Change one of these and
 * the three titles no longer line up. The negative margin also lifts the stars over the picture's
 * lower edge.
 */
const styles = StyleSheet.create({
  section: { flex: 1, alignItems: 'center' },
  class: { alignItems: 'center' },
  logo: { width: side, height: side },
  halo: { position: 'absolute', ...round, backgroundColor: '#FEE376', opacity: 0.3 },
  round: { ...round, overflow: 'hidden', backgroundColor: theme.fill_choice },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  lock: { width: size(50), height: size(50) },
  stars: { height: size(36), flexDirection: 'row', alignItems: 'flex-end', marginTop: size(-12) },
  star: { width: size(30), height: size(30) },
  middleStar: { width: size(36), height: size(36) },
  title: { marginTop: size(10), color: theme.text_color_strong, fontSize: theme.font_size_xl, textAlign: 'center' },
  classTitle: { marginTop: size(34), marginBottom: size(8) },
  name: { ...GothamFont.normal, marginTop: size(6), color: theme.text_color_normal, fontSize: theme.font_size_md },
  playback: { width: size(18), height: size(18), marginRight: size(4) },
  still: { pointerEvents: 'none' },
})

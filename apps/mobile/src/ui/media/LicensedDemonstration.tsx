/*
 * Shows licensed media in one of three ways: an animated picture, still positions that change by
 * themselves, or positions picked with chips. The animation comes first; if it is missing or fails
 * to load, the positions take over, and where there are none the thumbnail stands in. A pause or a
 * ban on motion stops both kinds of movement and brings out the chips where there are positions.
 * The caption that fits the current way goes into the picture's label and the credit link below.
 */
import { spokenLabel } from '@velmo/localisation';
import { useEffect, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { LicensedMedia } from '../../domain/training/media/exercise-media';
import { positionsOf } from '../../domain/training/media/shown-media';
import { Chip } from '../controls/Chip';
import { Pressable } from '../controls/Pressable';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useReducedMotion } from '../use-reduced-motion';
import { type DemonstrationProps, HeroFrame } from './HeroFrame';
import { HeroNote } from './HeroNote';
import { NOT_PLAYED, POSITIONS, SIMILAR } from './media-texts';
import { Picture } from './Picture';
import { Positions } from './Positions';
import { useCanMove } from './use-can-move';

const POSITION_MS = 900;

type LicensedDemonstrationProps = DemonstrationProps & { readonly media: LicensedMedia };

/** Shows the positions of a licensed exercise by turns, with their credit. */
export function LicensedDemonstration({ exercise, media, height, dimmed }: LicensedDemonstrationProps) {
  const { name, text } = useDisplay();
  const isReduced = useReducedMotion();
  const [isPaused, setIsPaused] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const moves = useCanMove() && !isPaused;

  const positions = positionsOf(media);
  // A failed animation counts as none from here on. Nothing sets `hasFailed` back, so this holds
  // for as long as the component stays mounted.
  const animation = hasFailed ? undefined : media.animation;
  const isAnimated = moves && animation !== undefined;
  // Needs at least two positions, which also keeps `useTurns` from taking a remainder by zero.
  const takesTurns = moves && !animation && positions.length > 1;
  const [shown, setShown] = useTurns(positions.length, takesTurns);
  // Leaves `isPaused` out, so the button that paused is still there to start again.
  const canPause = !isReduced && (animation !== undefined || positions.length > 0);
  // Follows what is on the screen: a paused animation that has positions is captioned as
  // positions, no longer as part of a video.
  const caption = isAnimated
    ? text('جزء من فيديو', 'Part of a video')
    : positions.length > 0
      ? text(POSITIONS.ar, POSITIONS.en)
      : text('صورة التمرين', 'Picture of the exercise');

  return (
    <View style={{ gap: 8 }}>
      <HeroFrame isPaused={canPause ? isPaused : undefined} onPause={setIsPaused} {...{ height, dimmed }}>
        <View
          accessible
          role="img"
          aria-label={spokenLabel(`${name(exercise.name)} · ${caption}`)}
          style={StyleSheet.absoluteFill}
        >
          {isAnimated ? (
            <Picture source={animation} onError={() => setHasFailed(true)} style={StyleSheet.absoluteFill} />
          ) : (
            <Positions pictures={positions.length > 0 ? positions : [media.thumbnail]} shown={shown} />
          )}
        </View>
      </HeroFrame>
      {hasFailed && <HeroNote isNews says={NOT_PLAYED} />}
      {positions.length > 0 && !isAnimated && !takesTurns && (
        <Row wrap>
          <Chip
            title={text('البداية', 'Start position')}
            selected={shown === 0}
            onPress={() => setShown(0)}
          />
          <Chip
            title={text('النهاية', 'End position')}
            selected={shown === positions.length - 1}
            onPress={() => setShown(positions.length - 1)}
          />
        </Row>
      )}
      {media.similar && <HeroNote says={SIMILAR} />}
      <Credit media={media} caption={caption} />
    </View>
  );
}

/** The place in a list of `count` that moves on by itself while `takesTurns` is true. */
function useTurns(count: number, takesTurns: boolean) {
  // Stopping the timer keeps the place, so a pause holds the position then in view, and the chips
  // go on from it.
  const [shown, setShown] = useState(0);
  useEffect(() => {
    if (!takesTurns) return;
    // With two positions the place runs 0, 1, 0, 1. The updater reads the latest place, so the
    // timer needn't be set up again at each step.
    const timer = setInterval(() => setShown((shown) => (shown + 1) % count), POSITION_MS);
    return () => clearInterval(timer);
  }, [count, takesTurns]);
  return [shown, setShown] as const;
}

/** What the licence asks for: title, author, licence and the way to the source. */
function Credit({ media, caption }: { readonly media: LicensedMedia; readonly caption: string }) {
  const { text } = useDisplay();
  // For the eye only: the link's `aria-label` replaces it for screen readers with the caption and
  // a fixed phrase.
  const credit = [media.sourceTitle, media.author, media.license].join(' · ');
  return (
    <Pressable
      role="link"
      // Titles in another language are no help to who hears them at every exercise.
      aria-label={spokenLabel(caption, text('المصدر والترخيص', 'source and licence'))}
      onPress={() => void Linking.openURL(media.source).catch(() => undefined)}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 44, opacity: pressed ? 0.7 : 1 })}
    >
      <Label subtle size={13}>
        {caption}
      </Label>
      <Label subtle literal size={12}>
        {credit}
      </Label>
    </Pressable>
  );
}

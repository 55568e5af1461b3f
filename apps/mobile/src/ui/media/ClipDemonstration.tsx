/*
 * Shows an exercise's own still, with its clip laid over it while motion is allowed and a playable
 * clip is there. The clip itself comes from `own.motion`, while `v3.motionRemote` describes a copy
 * that can be fetched on a tap; `useRemoteClip` decides which chip and note go with it. A failure
 * reported by the player goes up through `setHasFailed` and comes back as a prop that takes the
 * clip away and leaves the still.
 */
import { interpolateMessage, spokenLabel } from '@velmo/localisation';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { ResolvedV3Media } from '../../domain/training/media/create-v3-resolver';
import type { RemoteFile } from '../../domain/training/media/download-policy';
import { fetchMedia } from '../../domain/training/media/media-store';
import type { OwnMedia } from '../../domain/training/media/shown-media';
import { Chip } from '../controls/Chip';
import { Row } from '../layout/Row';
import { useReducedMotion } from '../use-reduced-motion';
import { type DemonstrationProps, HeroFrame } from './HeroFrame';
import { HeroNote } from './HeroNote';
import { KeltoLoop } from './KeltoLoop';
import { CLIP_CAPTION, CLIP_NOTES, NOT_PLAYED, POSITIONS, SIMILAR, STILL_CAPTION } from './media-texts';
import { Picture } from './Picture';
import { useCanMove } from './use-can-move';
import { useRemoteClip } from './use-remote-clip';

type ClipDemonstrationProps = DemonstrationProps & {
  readonly own: OwnMedia;
  readonly v3: ResolvedV3Media | undefined;
  /** The clip is on the phone, but can't be played. */
  readonly hasFailed: boolean;
  /**
   * The player sets this on an error, and a new request from a chip clears it.
   */
  readonly setHasFailed: (hasFailed: boolean) => void;
};

/** The app's own still of an exercise, and its clip as soon as that is on the phone. */
export function ClipDemonstration({
  exercise,
  own,
  v3,
  height,
  dimmed,
  hasFailed,
  setHasFailed,
}: ClipDemonstrationProps) {
  const { name, text } = useDisplay();
  const isReduced = useReducedMotion();
  const [isPaused, setIsPaused] = useState(false);
  const [isRequested, setIsRequested] = useState(false);
  // The hook stands first so that it runs on every render; behind `!isPaused` it would be skipped
  // during a pause, which React forbids.
  const moves = useCanMove() && !isPaused;
  const remote = v3?.motionRemote;
  const { tapToPlay, retry, note } = useRemoteClip(v3, moves, isRequested);

  const motion = hasFailed ? undefined : own.motion;
  const isPlaying = moves && motion !== undefined;
  // Doesn't look at `isPaused`, or the button would vanish on the first pause and leave no way to
  // go on.
  const canPause = !isReduced && motion !== undefined;
  // Serves both chips. The pause and the failure are cleared because either one would keep
  // `isPlaying` false even once the file has come.
  const play = ({ path, bytes }: RemoteFile) => {
    setIsRequested(true);
    setIsPaused(false);
    setHasFailed(false);
    fetchMedia(path, bytes);
  };
  // Only one layer speaks: while the clip plays, the still gets no label and the loop carries the
  // name.
  const labelled = (what: string) => spokenLabel(`${name(exercise.name)} · ${what}`);

  return (
    <View style={{ gap: 8 }}>
      <HeroFrame isPaused={canPause ? isPaused : undefined} onPause={setIsPaused} {...{ height, dimmed }}>
        <Picture
          source={own.still}
          standBy={own.thumb}
          label={isPlaying ? undefined : labelled(text(POSITIONS.ar, POSITIONS.en))}
          style={StyleSheet.absoluteFill}
        />
        {isPlaying && (
          <KeltoLoop
            source={motion}
            label={labelled(text('فيديو توضيحي للحركة', 'Demonstration video'))}
            onError={() => setHasFailed(true)}
          />
        )}
      </HeroFrame>
      {remote && !isReduced && (tapToPlay || retry) && (
        <Row>
          {tapToPlay && <PlayChip clip={remote} onPress={() => play(remote)} />}
          {retry && (
            <Chip
              icon="refresh"
              title={text('جرّب تاني', 'Try again')}
              testID="exercise-media.retry"
              onPress={() => play(remote)}
            />
          )}
        </Row>
      )}
      <HeroNote says={isPlaying ? CLIP_CAPTION : STILL_CAPTION} />
      {note && !isReduced && (
        <HeroNote isNews says={CLIP_NOTES[note]} testID="exercise-media.stream-status" />
      )}
      {hasFailed && !remote && <HeroNote isNews says={NOT_PLAYED} />}
      {own.similar && <HeroNote says={SIMILAR} />}
    </View>
  );
}

function PlayChip({ clip, onPress }: { readonly clip: RemoteFile; readonly onPress: () => void }) {
  const { locale, text } = useDisplay();
  // Bytes to megabytes with one decimal: 2,340,000 gives 23.4, rounded to 23, shown as 2.3. A clip
  // of 30,000 bytes would round to 0, so 0.1 is the least.
  const size = Math.max(0.1, Math.round(clip.bytes / 100_000) / 10);
  return (
    <Chip
      icon="play"
      title={interpolateMessage(
        text('شغّل الفيديو ({size} ميجا)', 'Play video ({size} MB)'),
        { size },
        locale,
      )}
      testID="exercise-media.play-remote"
      onPress={onPress}
    />
  );
}

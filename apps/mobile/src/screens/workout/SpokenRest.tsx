/*
 * Turns the running rest and the next set into the input of RestCue, which does the speaking. The
 * clock is read in a component of its own, so with voice cues off nothing here follows the
 * seconds.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { WorkoutSession } from '@velmo/training-engine';
import { memo } from 'react';
import { useDisplay } from '../../display/display-context';
import { nextSetCue } from '../../domain/coach/spoken-cues';
import { shownLoad } from '../../domain/workout/loads/load-texts';
import { useAppState } from '../../store/app-context';
import { useClockSeconds } from '../../ui/clock/clock-time';
import { RestCue } from './RestCue';

export type SpokenRestProps = {
  readonly session: WorkoutSession;
  readonly next: SetEvent | undefined;
};

/** Follows the rest by ear, where the user wants that. */
export const SpokenRest = memo(function SpokenRest(rest: SpokenRestProps) {
  const isOn = useAppState(({ voiceCues }) => voiceCues === true);
  return isOn && <Voice {...rest} />;
});

function Voice({ session, next }: SpokenRestProps) {
  const { locale, languageTag } = useDisplay();
  const unit = useAppState((state) => state.unit);
  const rest = useClockSeconds({ endsAt: session.restEndsAt ?? 0, pausedAt: session.pausedAt });
  const exercise = next && exerciseById(next.exerciseId);
  // Any other value of side, or no next set, becomes undefined, so the cue names a side only for
  // left or right.
  const side = next?.side === 'left' || next?.side === 'right' ? next.side : undefined;
  // Without a next set or a known exercise the cue is undefined. RestCue then still announces ten
  // seconds, but stays silent at zero.
  const cue =
    exercise &&
    nextSetCue(
      {
        name: exercise.name,
        reps: next.reps,
        seconds: next.durationSeconds,
        load: Number(shownLoad(next, unit)),
        unit,
        side,
      },
      locale,
      languageTag,
    );
  return <RestCue enabled rest={rest} locale={locale} languageTag={languageTag} cue={cue} />;
}

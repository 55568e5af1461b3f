/*
 * Turns what stands in a set's row into a logged set when its tick is pressed, or holds it back
 * with a message. A press on an open set goes from useTick into `log`, which builds the set from
 * the typed texts, refuses entries it can't use, then asks about a missing load or an unusual
 * jump. The ref `confirmed` keeps the numbers last asked about, so that a second press with the
 * same ones passes. Saving comes before the typed texts are forgotten and the pad is closed, so a
 * failed save leaves them in place.
 */
import type { LoadSemantics, SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { useRef } from 'react';
import { useDisplay } from '../../../display/display-context';
import { setsOfWorkout } from '../../../domain/basics/log/workout-in-log';
import { isDone } from '../../../domain/basics/log/workout-sets';
import { typedNumber } from '../../../domain/basics/units/keypad-entry';
import type { LoadUnit } from '../../../domain/basics/units/load-units';
import type { EffortScale } from '../../../domain/workout/entry/effort-entry';
import { enteredSet } from '../../../domain/workout/entry/entered-set';
import {
  isUnitMeant,
  type LoadJump,
  loadJumpOf,
  repSlipOf,
  withSaferLoadOf,
} from '../../../domain/workout/live/load-jump';
import { shownLoad } from '../../../domain/workout/loads/load-texts';
import { useAppActions } from '../../../store/app-context';
import { track } from '../../../ui/telemetry';
import { useKeypad } from '../keypad-host';
import { useLiveWorkout } from '../live-workout';
import type { SetEntry } from './use-set-entry';
import { useOfSet, useTick } from './use-tick';

export type SetLogging = {
  readonly busy: boolean;
  readonly fault: string | undefined;
  /** The load or the reps are far above the user's usual ones; the same numbers once more log them. */
  readonly jump: LoadJump | undefined;
  /** Logs the set, or takes a logged one back. */
  readonly toggle: () => void;
  readonly clearFault: () => void;
  /** The user types other numbers, or takes the safer load, which is judged anew. */
  readonly clearJump: (takesSafer?: boolean) => void;
};

/** The tick of a set's row. */
export function useLogSet(
  event: SetEvent,
  { texts, forget }: SetEntry,
  { unit, effortScale }: { readonly unit: LoadUnit; readonly effortScale: EffortScale },
): SetLogging {
  const { text } = useDisplay();
  const { current } = useAppActions();
  const keypad = useKeypad();
  const { actions, past } = useLiveWorkout();
  const [jump, setJump] = useOfSet<LoadJump>(event);
  // Holds the numbers in question as "load:reps". After a warning about "100:8", the next press
  // with 100 and 8 logs, while 80 and 8 make "80:8" and are checked afresh. One value serves both
  // questions, so confirming a missing load skips the jump check on that press too.
  const confirmed = useRef<string>(undefined);
  const { setFault, ...tick } = useTick(event, log);

  async function log(): Promise<void> {
    const now = new Date().toISOString();
    const done = enteredSet(event, texts, { unit, effortScale, now });
    if (done === 'numbers') {
      if (typedNumber(texts.reps, 0, 0) === 0) {
        return setFault(
          text(
            'ما عملتش ولا عدّة؟ دوس على رقم المجموعة وتخطّاها.',
            "Didn't do any reps? To skip the set, tap its number.",
          ),
        );
      }
      return setFault(text('اكتب الوزن والعدّات بالأرقام.', 'Enter numbers for the weight and the reps.'));
    }
    if (done === 'values') return setFault(text('راجع أرقام المجموعة.', "Check this set's numbers."));

    const numbers = `${done.load.value}:${done.reps}`;
    const { equipment, profile, sets } = current();
    const ownSets = setsOfWorkout(sets, event.sessionId);
    if (confirmed.current !== numbers && lacksLoad(done, ownSets)) {
      confirmed.current = numbers;
      return setFault(
        text(
          'الوزن كان كام؟ اكتبه عشان نظبط أوزانك الجاية، أو دوس ✓ تاني لو من غير وزن.',
          "What was the weight? Enter it so that we can plan your next weights, or tap ✓ again if you didn't use any.",
        ),
      );
    }
    const exercise = exerciseById(event.exerciseId);
    const withBar = exercise ? past.withBar(exercise) : [];
    const log = [...withBar, ...past.of(event.exerciseId).recent, ...ownSets.map(actions.asLogged)];
    // What the app has put there itself is no slip of the finger, however often it went.
    const isTyped = texts.load !== shownLoad(event, unit);
    // A slip in the reps is looked for first and wins over a jump in the load.
    const found =
      confirmed.current === numbers
        ? undefined
        : (repSlipOf(done, log, event.reps) ??
          (isTyped ? loadJumpOf(done, log, now, event.load, profile.startingLifts) : undefined));
    const pastOf = (exerciseId: string) => past.of(exerciseId).recent;
    // A find that is put down to the other unit is let through where isUnitMeant accepts it; any
    // other one stops the logging here.
    if (found && !(found.isOtherUnit && isUnitMeant(done, ownSets, pastOf, now))) {
      confirmed.current = numbers;
      track('load_jump_warning', {
        exercise: event.exerciseId,
        level: found.level,
        percent: found.strengthJumpPercent ?? 0,
      });
      return setJump(withSaferLoadOf(equipment, found));
    }

    setJump(undefined);
    // A rejection goes up to useTick, which shows the fault. The lines below don't run then, so
    // the typed texts stay.
    await actions.logDone(done);
    track('set_logged', {
      exercise: event.exerciseId,
      kind: event.kind,
      has_rir: done.effortSource !== 'unknown',
      unit,
    });
    setFault(undefined);
    forget();
    // The user may have opened a field of another row while this was being saved, and that one
    // must stay open.
    if (keypad.target?.eventId === event.id) keypad.close();
  }

  return {
    ...tick,
    jump,
    // Taking the safer load drops the confirmation, so no numbers pass unchecked on the next
    // press. A plain dismissal keeps it: the confirmed numbers still log without a second warning.
    clearJump: (takesSafer = false) => {
      if (takesSafer) confirmed.current = undefined;
      setJump(undefined);
    },
  };
}

/** Plans follow the loads that were lifted. Who has logged a set of the exercise without one has been asked already. */
const lacksLoad = (done: SetEvent, ownSets: readonly SetEvent[]): boolean =>
  WEIGHTS.has(done.load.semantics) &&
  !done.load.value &&
  done.kind === 'working' &&
  !ownSets.some((set) => set.exerciseId === done.exerciseId && set.kind === 'working' && isDone(set));

/**
 * Only for these kinds of load does an empty or zero weight lead to the question about it.
 */
const WEIGHTS: ReadonlySet<LoadSemantics> = new Set([
  'barTotal',
  'perDumbbell',
  'machineStack',
  'plateLoadedPerSide',
]);

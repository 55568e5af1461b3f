import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { setsOfWorkout } from '../../../domain/basics/log/workout-in-log';
import { loadJumpOf, loadJumpText, repSlipOf, withSaferLoadOf } from '../../../domain/workout/live/load-jump';
import { saidSet, setMeantBy } from '../../../domain/workout/said-set';
import { setsAhead } from '../../../domain/workout/set-order';
import { parseVoiceSet } from '../../../domain/workout/spoken-set';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { loggedText } from '../logged-text';
import type { WorkoutTools } from './workout-tools';

/** Logs sets from what the user says or types. */
export function voiceActions({
  current,
  locale,
  logSet,
  text,
  change,
  tell,
  trackHere,
  restAfter,
}: WorkoutTools) {
  let confirmedPhrase: string | undefined;
  return {
    openPhrase: (phrase = '') => change({ phrase }),
    closePhrase: () => change({ phrase: undefined }),
    /** Another phrase is judged anew. */
    forgetPhraseWarning: () => {
      confirmedPhrase = undefined;
    },

    /** Logs the next set from a phrase. Gives whether it did. */
    async logVoiceSet(phrase: string): Promise<boolean> {
      const state = current();
      const { equipment, profile, sets, unit } = state;
      const running = activeWorkout(state);
      const ownSets = running ? setsOfWorkout(sets, running.id) : [];
      const said = parseVoiceSet(phrase);
      const open = running && said ? setsAhead(running.plan, ownSets, profile.excludedExerciseIds) : [];
      const next = said && setMeantBy(said, open, unit);
      if (!running || !next) {
        tell(
          text(
            'ما فهمناش. قول مثلاً: «١٠ عدّات بوزن ٣٠» أو «زي اللي فات».',
            "We didn't understand that. Try “10 reps at 30” or “same as last time”.",
          ),
        );
        return false;
      }
      const now = new Date().toISOString();
      const block = running.plan.blocks.find(({ exerciseId }) => exerciseId === next.exerciseId);
      const done = saidSet(next, said, { log: sets, block, unit, now });
      if (done === 'amount' || done === 'values') {
        tell(
          done === 'amount'
            ? text('قول عملت كام عدّة.', 'Say how many reps.')
            : text('راجع الأرقام.', 'Check the numbers.'),
        );
        return false;
      }
      const key = `${done.id}:${done.load.value}:${done.reps}`;
      const jump =
        key === confirmedPhrase
          ? undefined
          : (repSlipOf(done, sets, next.reps) ??
            loadJumpOf(done, sets, now, next.load, profile.startingLifts));
      if (jump) {
        confirmedPhrase = key;
        const again = text(
          'لو المجموعة دي صح، قولها تاني عشان تتسجّل.',
          'If this set is right, say it again to log it.',
        );
        tell(`${loadJumpText(withSaferLoadOf(equipment, jump), unit, text, locale)} ${again}`);
        return false;
      }
      if (!(await isSaved(logSet(done, restAfter(done))))) return false;
      const { exerciseId: exercise, kind } = done;
      track('set_logged', { exercise, kind, has_rir: said.rir !== undefined, unit });
      trackHere('voice_set_logged');
      confirmedPhrase = undefined;
      change({ phrase: undefined, message: loggedText(done, { locale, text }) });
      return true;
    },
  };
}

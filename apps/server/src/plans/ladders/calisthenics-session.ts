import type { LocalizedText } from '@velmo/contracts';
import { CALISTHENICS_LADDERS, type ExerciseRecord, ladderStepOf } from '@velmo/exercise-catalog';
import { HYBRID_PATTERN_LADDERS, levelCheckDue, type ReasonToken } from '@velmo/training-engine';
import type { PlannedWorkout } from '../bundle-day';
import { isBigLift } from '../lifting/lift-kinds';
import { type SlotOfTheDay, slotOfTheDay, wholeBodyDay } from '../lifting/slot-of-the-day';
import { titleOf } from '../lifting/titles';
import type { Today } from '../today';
import { hasKitFor, type LadderDay, ladderDay } from './ladder-day';
import { ladderWorkout } from './ladder-workout';

const FINISHER = { exercises: 3, sets: 2 };
const ALL_LADDERS = new Set(CALISTHENICS_LADDERS.map(({ id }) => id));

/** A workout of the user's skills and ladders; null where none of them is possible. */
export function calisthenicsSession(today: Today): PlannedWorkout | null {
  const day = ladderDay(today);
  const others = today.lifts.filter(isOwnBodyWork);
  for (const part of partsInTurn(today)) {
    const workout = ladderWorkout(today, part, day, {
      title: titled({ ar: 'كالستنكس', en: 'Calisthenics' }, part),
      ladders: ALL_LADDERS,
      ladderShare: 1,
      others,
      finisher: FINISHER,
      reasons: [{ code: 'CALISTHENICS_MODE' }, ...advice(today, day)],
    });
    if (workout) return workout;
  }
  return null;
}

/** The day's part of the split, and the whole body in case nothing can be done for that part. */
export function partsInTurn(today: Today): SlotOfTheDay[] {
  const own = slotOfTheDay(today);
  return [...(own ? [own] : []), ...wholeBodyDay()];
}

/** The style, with the part of the body that the day is for unless it is the whole of it. */
export function titled(style: LocalizedText, { slot }: SlotOfTheDay): LocalizedText {
  const [whole] = wholeBodyDay();
  if (slot.id === whole?.slot.id) return style;
  const part = titleOf(slot);
  return { ar: `${style.ar}: ${part.ar}`, en: `${style.en}: ${part.en.toLowerCase()}` };
}

/** Small exercises for what the ladders leave out. */
const isOwnBodyWork = (exercise: ExerciseRecord): boolean =>
  ['bodyweightOnly', 'band'].includes(exercise.loadSemantics) &&
  !isBigLift(exercise) &&
  !ladderStepOf(exercise.id);

/** What would make the plans better. */
function advice(today: Today, { settings, positions }: LadderDay): ReasonToken[] {
  const isNew = Object.values(positions).every(({ firstAtUtc }) => firstAtUtc === null);
  const isGuess = isNew && Object.keys(settings.levels).length === 0;
  const codes = {
    CALI_LEVEL_CHECK_FIRST: isGuess && levelCheckDue(settings, today.now).due,
    CALI_NO_PULL_KIT: !HYBRID_PATTERN_LADDERS.pull.some((ladder) => hasKitFor(ladder, today)),
  };
  return Object.entries(codes).flatMap(([code, holds]) => (holds ? [{ code }] : []));
}

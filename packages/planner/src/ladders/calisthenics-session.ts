import type { LocalizedText } from '@velmo/contracts';
import { CALISTHENICS_LADDERS, type ExerciseRecord, ladderStepOf } from '@velmo/exercise-catalog';
import { HYBRID_PATTERN_LADDERS, levelCheckDue, type ReasonToken } from '@velmo/training-engine';
import { isBigLift } from '../lifting/lift-kinds';
import { type SlotOfTheDay, slotOfTheDay, wholeBodyDay } from '../lifting/slot-of-the-day';
import { titleOf } from '../lifting/titles';
import type { PlannedWorkout } from '../planned-workout';
import type { Today } from '../today';
import { type LadderDay, ladderDay } from './ladder-day';
import { ladderWorkout } from './ladder-workout';

const FINISHER = { exercises: 3, sets: 2 };
/** Muscles that the user asked for deserve more than the ladders have for them. */
const SHARE_FOR_CHOSEN = 0.6;
const ALL_LADDERS = new Set(CALISTHENICS_LADDERS.map(({ id }) => id));

/** A workout of the user's skills and ladders; null where none of them is possible. */
export function calisthenicsSession(today: Today): PlannedWorkout | null {
  const day = ladderDay(today);
  const mix =
    today.profile.split === 'custom'
      ? { ladderShare: SHARE_FOR_CHOSEN, others: today.lifts.filter(isOffLadders) }
      : { ladderShare: 1, others: today.lifts.filter(isOwnBodyWork), finisher: FINISHER };
  for (const part of partsInTurn(today)) {
    const workout = ladderWorkout(today, part, day, {
      title: titled({ ar: 'كالستنكس', en: 'Calisthenics' }, part),
      ladders: ALL_LADDERS,
      ...mix,
      reasons: [{ code: 'CALISTHENICS_MODE' }, ...advice(today, day)],
    });
    if (workout) return workout;
  }
  return null;
}

/** The day's part of the split, and the whole body where no ladder trains that part. Chosen muscles stay as they are. */
export function partsInTurn(today: Today): SlotOfTheDay[] {
  const own = slotOfTheDay(today);
  const others = today.profile.split === 'custom' ? [] : wholeBodyDay();
  return [...(own ? [own] : []), ...others];
}

/** The style, with the part of the body that the day is for unless it is the whole of it. */
export function titled(style: LocalizedText, { slot }: SlotOfTheDay): LocalizedText {
  const [whole] = wholeBodyDay();
  if (slot.id === whole?.slot.id) return style;
  const part = titleOf(slot);
  return { ar: `${style.ar}: ${part.ar}`, en: `${style.en}: ${part.en.toLowerCase()}` };
}

const isOffLadders = ({ id }: ExerciseRecord): boolean => !ladderStepOf(id);

/** Small exercises for what the ladders leave out. */
export const isOwnBodyWork = (exercise: ExerciseRecord): boolean =>
  ['bodyweightOnly', 'band'].includes(exercise.loadSemantics) &&
  !isBigLift(exercise) &&
  isOffLadders(exercise);

/** What would make the plans better. */
function advice(today: Today, { settings, positions }: LadderDay): ReasonToken[] {
  const isNew = Object.values(positions).every(({ firstAtUtc }) => firstAtUtc === null);
  const isGuess = isNew && Object.keys(settings.levels).length === 0;
  const codes = {
    CALI_LEVEL_CHECK_FIRST: isGuess && levelCheckDue(settings, today.now).due,
    CALI_NO_PULL_KIT: HYBRID_PATTERN_LADDERS.pull.every(
      (ladder) => positions[ladder].status === 'noEquipment',
    ),
  };
  return Object.entries(codes).flatMap(([code, holds]) => (holds ? [{ code }] : []));
}

import type { LocalizedText } from '@velmo/contracts';
import { CALISTHENICS_LADDERS, type ExerciseRecord, ladderStepOf } from '@velmo/exercise-catalog';
import {
  HYBRID_PATTERN_LADDERS,
  HYBRID_PATTERNS,
  hybridGymFilter,
  isBigLift,
  levelCheckDue,
  type ReasonToken,
} from '@velmo/training-engine';
import { richEnough } from '../lifting/lifting-session';
import { HIPS, isFor } from '../lifting/pillars';
import { isWholeBody, type SlotOfTheDay, slotOfTheDay, wholeBodyDay } from '../lifting/slot-of-the-day';
import { isPull } from '../lifting/stand-ins';
import { titleOf } from '../lifting/titles';
import type { PlannedWorkout } from '../planned-workout';
import type { Today } from '../today';
import { type LadderDay, ladderDay } from './ladder-day';
import { ladderWorkout } from './ladder-workout';
import { isRow, leavesRows, partsOfBody } from './parts-of-body';
import type { LadderMix } from './workout-content';

const FINISHER = { exercises: 3, sets: 2 };
/** Muscles that the user asked for deserve more than the ladders have for them. */
const SHARE_FOR_CHOSEN = 0.6;
const SHARE_BESIDE_BACK = 0.75;
/** In less time there are as many pull-ups as there is to push; in more, two ladders push. */
const MINUTES_FOR_ROWS = 50;
const ALL_LADDERS = new Set(CALISTHENICS_LADDERS.map(({ id }) => id));

/** A workout of the user's skills and ladders; null where none of them is possible. */
export function calisthenicsSession(today: Today): PlannedWorkout | null {
  const day = ladderDay(today);
  // Seated there is little for a part of the body.
  const fewest = today.profile.adaptiveLimits?.seatedOnly ? 2 : 1;
  return richEnough(partsInTurn(today), fewest, (part) =>
    ladderWorkout(today, part, day, {
      title: titled({ ar: 'كالستنكس', en: 'Calisthenics' }, part),
      ...mixOf(part, today, day),
      reasons: [{ code: 'CALISTHENICS_MODE' }, ...advice(today, day)],
    }),
  );
}

/** What no ladder trains yet is trained with the weights or bands that there are. */
function mixOf(part: SlotOfTheDay, today: Today, day: LadderDay): LadderMix {
  const { lifts, profile } = today;
  if (profile.split === 'custom') {
    return { ladders: ALL_LADDERS, ladderShare: SHARE_FOR_CHOSEN, others: lifts.filter(isOffLadders) };
  }
  const parts = partsOfBody(part, today, day, HYBRID_PATTERNS);
  const { onLadders, withWeights, ladders, ladderShare, placesOfOthers } = parts;
  const ownBodyWork = lifts.filter(isOwnBodyWork);
  const spares = lifts.filter(isOffLadders);
  // Bands belong to the style; who has weights alone keeps to the bar once they are strong enough for it.
  const hasRows = profile.durationMinutes >= MINUTES_FOR_ROWS && leavesRows(parts, day);
  const rows = hasRows ? spares.filter((each) => isRow(each) && isOnBand(each)) : [];
  if (rows.length === 0 && (withWeights.length === 0 || onLadders.size === 0)) {
    // Where nothing can be pulled, the back gets at least its extensions.
    const canPull = HYBRID_PATTERN_LADDERS.pull.some(
      (id) => day.positions[id].status !== 'noEquipment' && !day.positions[id].isTooHard,
    );
    const isForBack = part.slot.muscles.includes('upper_back') && !canPull;
    const ladderShare = isForBack ? SHARE_BESIDE_BACK : 1;
    return { ladders: ALL_LADDERS, ladderShare, others: ownBodyWork, finisher: FINISHER, spares };
  }
  const isForOthers = hybridGymFilter('calisthenics', onLadders);
  // A band may be there for the squat alone: then the hips go on with what has become easy.
  const hasHinge = spares.some((exercise) => isFor(HIPS, exercise));
  const standIns = lifts.filter(
    (exercise) => (isOffLadders(exercise) || (!hasHinge && isFor(HIPS, exercise))) && isForOthers(exercise),
  );
  return {
    ladders,
    ladderShare: rows.length > 0 ? Math.min(SHARE_BESIDE_BACK, ladderShare) : ladderShare,
    others: withWeights.length === 0 ? rows : [...new Set([...rows, ...standIns, ...ownBodyWork])],
    placesOfOthers: placesOfOthers + Math.min(1, rows.length),
    spares,
  };
}

/** The day's part of the split, and the whole body where no ladder trains that part. Chosen muscles stay as they are. */
export function partsInTurn(today: Today): SlotOfTheDay[] {
  const own = slotOfTheDay(today);
  const others = today.profile.split === 'custom' ? [] : wholeBodyDay(today);
  return [...(own ? [own] : []), ...others];
}

/** The style, with the part of the body that the day is for unless it is the whole of it. */
export function titled(style: LocalizedText, day: SlotOfTheDay): LocalizedText {
  if (isWholeBody(day)) return style;
  const part = titleOf(day.slot);
  return { ar: `${style.ar}: ${part.ar}`, en: `${style.en}: ${part.en.toLowerCase()}` };
}

const isOffLadders = ({ id }: ExerciseRecord): boolean => !ladderStepOf(id);

const isOnBand = ({ loadSemantics }: ExerciseRecord): boolean => loadSemantics === 'band';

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
    CALI_NO_PULL_KIT:
      HYBRID_PATTERN_LADDERS.pull.every((ladder) => positions[ladder].status === 'noEquipment') &&
      !today.lifts.some(isPull),
  };
  return Object.entries(codes).flatMap(([code, holds]) => (holds ? [{ code }] : []));
}

import { type LocalizedText, type MuscleId, plainOrder } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { MUSCLE_TEXT } from '../../basics/names';
import { arNum, clamp, mean, round1, WEEK_MS } from '../../basics/numbers';
import { setsSince } from '../../set-log/performed-sets';
import { isCompletedWork } from '../../set-log/strength-history';
import { ownSets } from '../own-sets';
import { type DoseQuestion, weeklyDoses } from './muscle-dose';

/** A muscle that has got clearly fewer sets than its target for three weeks. */
export type UndertrainedMuscle = {
  readonly muscle: MuscleId;
  /** A week. */
  readonly avgSets: number;
  readonly target: number;
  readonly gap: number;
  readonly suggestion: 'addToSplit' | 'focus';
  readonly message: LocalizedText;
};

const WEEKS = 3;
const FEWEST_SESSIONS = 6;
const SMALLEST_TARGET = 3;
const ENOUGH_SHARE = 0.6;
/** The last bits of a number, which change nothing. */
const TOLERANCE = 1e-9;

/** Those with the largest gaps first. Nobody is told before there is enough training to judge by. */
export function undertrainedMuscles({
  skip = [],
  plannedMuscles,
  limit = 3,
  ...question
}: DoseQuestion & {
  readonly skip?: readonly MuscleId[] | undefined;
  /** The muscles that the user's split trains. */
  readonly plannedMuscles?: readonly MuscleId[] | undefined;
  readonly limit?: number | undefined;
}): UndertrainedMuscle[] {
  if (!hasTrainedEnough(question)) return [];
  const shareOfWeeks = weeksTrained(question) / WEEKS;
  return weeklyDoses({ ...question, weeks: 4 })
    .map(({ muscle, target, weeks }) => ({ muscle, target, avgSets: round1(mean(weeks.slice(-WEEKS))) }))
    .filter(
      ({ muscle, target, avgSets }) =>
        target >= SMALLEST_TARGET &&
        !skip.includes(muscle) &&
        avgSets < target * ENOUGH_SHARE * shareOfWeeks - TOLERANCE,
    )
    .sort((a, b) => shareOfTarget(a) - shareOfTarget(b) || plainOrder(a.muscle, b.muscle))
    .slice(0, limit)
    .map((dose) => {
      const isPlanned = plannedMuscles === undefined || plannedMuscles.includes(dose.muscle);
      const suggestion = isPlanned ? 'focus' : 'addToSplit';
      return {
        ...dose,
        gap: round1(dose.target - dose.avgSets),
        suggestion,
        message: TEXTS[suggestion](dose),
      };
    });
}

/** In thousandths, so that equal shares are equal numbers. */
const shareOfTarget = ({ avgSets, target }: Pick<UndertrainedMuscle, 'avgSets' | 'target'>): number =>
  Math.round((1000 * avgSets) / target);

/** A week without a workout, before the first one or in an illness, makes an average that says nothing of the others. */
function hasTrainedEnough({ events, userId, now }: DoseQuestion): boolean {
  const nowMs = Date.parse(now);
  const done = setsSince(ownSets(events, userId, now), nowMs - WEEKS * WEEK_MS + 1).filter(isCompletedWork);
  const weeks = new Set(
    done.map(({ occurredAtUtc }) => Math.floor((nowMs - Date.parse(occurredAtUtc)) / WEEK_MS)),
  );
  return weeks.size === WEEKS && new Set(done.map(({ sessionId }) => sessionId)).size >= FEWEST_SESSIONS;
}

/** At most the weeks that are counted. A beginner isn't behind with the weeks before the first workout. */
function weeksTrained({ events, userId, now }: DoseQuestion): number {
  const first = ownSets(events, userId, now)[0];
  return first ? clamp((Date.parse(now) - Date.parse(first.occurredAtUtc)) / WEEK_MS, 1, WEEKS) : WEEKS;
}

type Dose = Pick<UndertrainedMuscle, 'muscle' | 'avgSets' | 'target'>;

const TEXTS: Readonly<Record<UndertrainedMuscle['suggestion'], (dose: Dose) => LocalizedText>> = {
  addToSplit: ({ muscle, avgSets, target }) => ({
    ar: `مفيش في أسبوعك تمرين على ${MUSCLE_TEXT[muscle].ar} بالذات. العضلة بتاخد من باقي التمارين ${arabicSets(avgSets)} في الأسبوع، والهدف ${arNum(Math.round(target))}. نزوّد شوية؟`,
    en: `No exercise in your week is mainly for ${MUSCLE_TEXT[muscle].en}. Your other exercises give this muscle ${countMessage('sets', avgSets, 'en')} a week, and the target is ${Math.round(target)}. Add some?`,
  }),
  focus: ({ muscle, avgSets, target }) => ({
    ar: `${MUSCLE_TEXT[muscle].ar}: في آخر ٣ أسابيع المتوسط ${arabicSets(avgSets)} في الأسبوع، والهدف ${arNum(Math.round(target))}. نزوّد شوية؟`,
    en: `Over the last 3 weeks, your ${MUSCLE_TEXT[muscle].en} got about ${countMessage('sets', avgSets, 'en')} a week (target ${Math.round(target)}). Add some?`,
  }),
};

/** The noun's own word for none would deny the sentence. */
const arabicSets = (count: number): string =>
  count === 0 ? 'ولا مجموعة' : countMessage('sets', count, 'ar-EG');

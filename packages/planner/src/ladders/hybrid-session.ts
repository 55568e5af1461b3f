import { type ExerciseRecord, ladderStepOf } from '@velmo/exercise-catalog';
import {
  HYBRID_MIXED_MAX_SKILLS,
  HYBRID_MIXED_SKILL_MINUTES,
  HYBRID_PATTERN_LADDERS,
  HYBRID_PATTERN_TEXT,
  HYBRID_PATTERNS,
  type HybridPattern,
  type HybridSessionKind,
  hybridDayKind,
  hybridGymFilter,
  hybridLadders,
  hybridSettings,
  type ReasonToken,
} from '@velmo/training-engine';
import { liftingSession } from '../lifting/lifting-session';
import type { SlotOfTheDay } from '../lifting/slot-of-the-day';
import { targetsOf } from '../lifting/targets';
import type { PlannedWorkout } from '../planned-workout';
import type { Today } from '../today';
import { isOwnBodyWork, partsInTurn, titled } from './calisthenics-session';
import { type LadderDay, ladderDay } from './ladder-day';
import { ladderWorkout, musclesOfLadders } from './ladder-workout';

/** How much of a session each part of the body takes. */
const WORK: Readonly<Record<HybridPattern, number>> = { pull: 1, push: 1, legs: 1.2, core: 0.4 };

/** Arms and shoulders have small exercises in the gym, whatever the ladders are for. */
const MOST_ON_LADDERS = 0.75;

const DAY_REASONS: Readonly<Record<HybridSessionKind, ReasonToken>> = {
  mixed: { code: 'HYBRID_MIXED_DAY' },
  calisthenics: { code: 'HYBRID_CALISTHENICS_DAY' },
  gym: { code: 'HYBRID_GYM_DAY' },
};

/** Bodyweight ladders and gym lifts, in one workout or on days of their own. */
export function hybridSession(today: Today): PlannedWorkout | null {
  const kind = kindOfDay(today);
  if (kind === 'gym') return gymDay(today);
  const day = ladderDay(today);
  for (const part of partsInTurn(today)) {
    const { onLadders, others, reasons } = shared(part, today, day);
    const isGymWork = hybridGymFilter(kind, onLadders);
    const passes = (exercise: ExerciseRecord) =>
      isGymWork(exercise) || (kind === 'calisthenics' && isOwnBodyWork(exercise));
    const style = kind === 'mixed' ? { ar: 'هايبرد', en: 'Hybrid' } : { ar: 'كالستنكس', en: 'Calisthenics' };
    const workout = ladderWorkout(today, part, day, {
      title: titled(style, part),
      ladders: hybridLadders(onLadders),
      ladderShare: Math.min(
        kind === 'mixed' ? MOST_ON_LADDERS : 1,
        workOf(onLadders) / Math.max(1, workOf([...onLadders, ...others])),
      ),
      others: today.lifts.filter((exercise) => passes(exercise) && !ladderStepOf(exercise.id)),
      ...(kind === 'mixed' && { maxSkills: skillsBesideLifts(today) }),
      reasons: [DAY_REASONS[kind], ...reasons],
    });
    if (workout) return workout;
  }
  return gymDay(today);
}

/** As the week's preview in the app counts its days; who wants something else than ladders gets both. */
function kindOfDay({ date, profile, isFirst, request }: Today): HybridSessionKind {
  const kind = hybridDayKind(profile, date, hybridSettings(profile).layout);
  const wantsOther = isFirst && request.seenExerciseIds.size > 0;
  return wantsOther && kind === 'calisthenics' ? 'mixed' : kind;
}

function gymDay(today: Today): PlannedWorkout | null {
  const workout = liftingSession(today);
  return workout && { ...workout, reasons: [DAY_REASONS.gym, ...workout.reasons] };
}

const skillsBesideLifts = ({ profile }: Today): number =>
  profile.durationMinutes >= HYBRID_MIXED_SKILL_MINUTES ? HYBRID_MIXED_MAX_SKILLS : 0;

const workOf = (groups: Iterable<HybridPattern>): number =>
  [...groups].reduce((total, group) => total + WORK[group], 0);

/** Which parts of the body are trained on ladders today, and which with weights: as chosen, as far as the kit goes. */
function shared({ slot }: SlotOfTheDay, today: Today, { positions }: LadderDay) {
  const muscles = musclesOfLadders(slot.muscles, today);
  const chosen = hybridSettings(today.profile).bodyweightPatterns;
  const onLadders = new Set<HybridPattern>();
  const others: HybridPattern[] = [];
  const reasons: ReasonToken[] = [];
  for (const group of HYBRID_PATTERNS) {
    const lifts = gymLiftsOf(group, today);
    const ladders = HYBRID_PATTERN_LADDERS[group].filter((id) => !positions[id].isClosed);
    const exerciseIds = [...lifts.map(({ id }) => id), ...ladders.map((id) => positions[id].exerciseId)];
    const isChosen = chosen.includes(group);
    const hasKit = HYBRID_PATTERN_LADDERS[group].some((id) => positions[id].status !== 'noEquipment');
    const args = { group: HYBRID_PATTERN_TEXT[group].ar, groupEn: HYBRID_PATTERN_TEXT[group].en };
    if (exerciseIds.length === 0 && !hasKit) reasons.push({ code: 'HYBRID_GROUP_NO_KIT', args });
    if (!exerciseIds.flatMap(targetsOf).some((muscle) => muscles.includes(muscle))) continue;
    if (ladders.length > 0 && (isChosen || lifts.length === 0)) onLadders.add(group);
    else others.push(group);
    if (isChosen && !hasKit) reasons.push({ code: 'HYBRID_NO_KIT_FALLBACK', args });
  }
  return { onLadders, others, reasons };
}

function gymLiftsOf(group: HybridPattern, { lifts }: Today): ExerciseRecord[] {
  const isOfGroup = hybridGymFilter('calisthenics', new Set(HYBRID_PATTERNS.filter((one) => one !== group)));
  return lifts.filter((exercise) => isOfGroup(exercise) && !ladderStepOf(exercise.id));
}

/*
 * Plans the skill practice of a session. Skills that are closed or lack kit drop out with a
 * reason, the open ones take turns for a few places, and those whose muscles need rest drop out
 * after that. What remains becomes blocks whose sets follow from the ladder dose and a budget of
 * hold seconds, sometimes shared with an easier step. Nothing is stored between calls: the turn
 * depends on the session's ordinal alone.
 */
import type { CalisthenicsSkill, MuscleId } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById, type LadderStep } from '@velmo/exercise-catalog';
import { clamp, DAY_MS } from '../../basics/numbers';
import { type ReasonToken, token } from '../../basics/reason-token';
import type { PlanBlock, TrainingFeedback } from '../../basics/session';
import { type LadderDose, ladderDose } from './ladder-dose';
import type { LadderPosition, LadderPositions } from './ladder-position';
import { nameArgs } from './name-args';
import type { ResolvedCalisthenicsSettings } from './settings';
import { isStraightArmSkill, MAX_STRAIGHT_ARM_SKILLS } from './skills';
import { calisthenicsStepSpec, isTimedStep } from './step-spec';

/** Sessions up to here have no time for skills. */
const SHORT_SESSION_MINUTES = 20;
/**
 * Soreness from this value on makes a skill rest.
 */
const SORE = 2;
/**
 * Readiness below this makes a skill rest; exactly 50 still trains.
 */
const TIRED = 50;
const SKILL_RIR = 2;
/**
 * Caps the rep range written for a timed consolidation, not the seconds it is held.
 */
const MOST_HOLD_REPS = 20;

type UntimedBlock = Omit<PlanBlock, 'estimatedSeconds'>;

export type SkillSession = {
  readonly durationMinutes: number;
  readonly settings: Pick<ResolvedCalisthenicsSettings, 'skills'>;
  /**
   * A skill without a position here is skipped without a reason.
   */
  readonly positions: Partial<LadderPositions>;
  readonly lowEnergy?: boolean | undefined;
  /**
   * Can only lower the number that the duration allows; 0 turns skills off and undefined sets no
   * limit.
   */
  readonly maxSkills?: number | undefined;
  /** The session's running number; from one to the next, skills take turns. */
  readonly ordinal: number;
  readonly feedback: Partial<Pick<TrainingFeedback, 'soreness' | 'painMuscles'>>;
  /** 0 to 100; undefined for a muscle without fatigue. */
  readonly readiness: (muscle: MuscleId) => number | undefined;
  /**
   * Halves the sets and drops the consolidation, whereas cautious takes one set away and keeps it.
   */
  readonly deload?: boolean | undefined;
  readonly cautious?: boolean | undefined;
  readonly now: string;
  /** How long a block takes, in seconds. */
  readonly estimate: (block: UntimedBlock, exercise: ExerciseRecord) => number;
};

export type SkillPlan = {
  readonly blocks: readonly PlanBlock[];
  /** Why skills are left out today. */
  readonly reasons: readonly ReasonToken[];
};

/** An easier step of which some sets stay in the practice. */
type Consolidation = {
  readonly exerciseId: string;
  readonly spec: LadderStep;
  readonly sets: number;
  /** What it takes of the hold budget. */
  readonly holdSeconds: number;
};

/** The blocks of today's skills, which come before the strength work. */
export function skillBlocks(session: SkillSession): SkillPlan {
  if (session.durationMinutes <= SHORT_SESSION_MINUTES) return { blocks: [], reasons: [] };
  const reasons: ReasonToken[] = [];
  const open: LadderPosition[] = [];
  // The set removes a skill listed twice, which would otherwise take two places, and keeps the
  // user's order.
  for (const skill of new Set(session.settings.skills)) {
    const position = session.positions[skill];
    // Whoever waits for the next step goes on practising the last one that is open.
    if (position?.status === 'locked' && position.isClosed) reasons.push(lockedReason(position));
    else if (position?.status === 'noEquipment') reasons.push(token('CALI_SKILL_NO_EQUIPMENT'));
    else if (position) open.push(position);
  }

  const blocks: PlanBlock[] = [];
  for (const position of todaysSkills(open, session)) {
    const exercise = exerciseById(position.exerciseId);
    if (!exercise) continue;
    // Checked after the places are given out, so a resting skill leaves its place empty instead of
    // passing it on.
    if (needsRest(exercise, session)) reasons.push(token('CALI_SKILL_RESTED'));
    else blocks.push(...practiceBlocks(position, session));
  }
  return { blocks, reasons };
}

/** The seconds to hold a skill in one session, by how long the user has been at it. */
export function skillHoldBudget(firstAtUtc: string | null | undefined, now: string): number {
  // A skill that was never practised counts as day 0 and gets the smallest budget.
  const days = firstAtUtc ? (Date.parse(now) - Date.parse(firstAtUtc)) / DAY_MS : 0;
  if (days < 28) return 30;
  return days < 84 ? 45 : 60;
}

function lockedReason({ lockedWhy }: LadderPosition): ReasonToken {
  return token('CALI_SKILL_LOCKED', { whyAr: lockedWhy?.ar ?? '', whyEn: lockedWhy?.en ?? '' });
}

/** The skills whose turn it is, in the user's order. */
function todaysSkills(open: readonly LadderPosition[], session: SkillSession): readonly LadderPosition[] {
  const count = skillCount(session);
  if (count < 1) return [];
  // Moves on by as many skills as a session holds: with 4 open and 3 places, ordinal 1 starts at
  // index 3 and ordinal 2 at 6 % 4 = 2. When all fit, there is nothing to rotate.
  const start = open.length > count ? (session.ordinal * count) % open.length : 0;
  const taken = new Set<LadderPosition>();
  for (const position of [...open.slice(start), ...open.slice(0, start)]) {
    if (taken.size >= count) break;
    const straightArm = [...taken].filter(isStraightArm);
    // Passes over this skill but goes on looking, so that a later one can still fill the place.
    if (isStraightArm(position) && straightArm.length >= MAX_STRAIGHT_ARM_SKILLS) continue;
    taken.add(position);
  }
  // The rotation only decides who takes part; filtering the open list brings back the user's
  // order.
  return open.filter((position) => taken.has(position));
}

function skillCount({ durationMinutes, lowEnergy, maxSkills }: SkillSession): number {
  const most = maxSkills ?? Number.POSITIVE_INFINITY;
  // Low energy allows one skill even in a long session, and the maximum can still lower that to
  // none.
  if (lowEnergy || durationMinutes < 35) return Math.min(1, most);
  return Math.min(durationMinutes < 55 ? 2 : 3, most);
}

/** A skill's ladder bears its name. */
const isStraightArm = ({ ladder }: LadderPosition): boolean =>
  isStraightArmSkill(ladder as CalisthenicsSkill);

/**
 * One direct muscle that is sore, tired or in pain is enough. Indirect muscles don't count, and a
 * muscle without a readiness value passes as 100.
 */
function needsRest({ muscles }: ExerciseRecord, { feedback, readiness }: SkillSession): boolean {
  return muscles.some(
    ({ muscleId, role }) =>
      role === 'direct' &&
      ((feedback.soreness?.[muscleId] ?? 0) >= SORE ||
        (readiness(muscleId) ?? 100) < TIRED ||
        feedback.painMuscles?.includes(muscleId)),
  );
}

function practiceBlocks(position: LadderPosition, session: SkillSession): PlanBlock[] {
  const { deload, lowEnergy, cautious, now } = session;
  const spec = calisthenicsStepSpec(position.ladder, position.step, position.focus);
  // Any of the three flags makes the dose cautious, but low energy on its own doesn't reduce the
  // sets in practiceSets.
  const dose = ladderDose(position, { cautious: deload || lowEnergy || cautious });
  const budget = skillHoldBudget(position.firstAtUtc, now);
  // Has to be known before the practice sets are counted, since its holds come out of the same
  // budget.
  const consolidation = deload ? undefined : consolidationOf(position, budget);
  const practice = skillBlock(session, position.exerciseId, {
    sets: practiceSets(spec, dose, budget, consolidation, session),
    repRange: dose.repRange,
    restSeconds: dose.restSeconds,
    durationSeconds: dose.durationSeconds,
    reasons: [token('CALI_SKILL_PRACTICE'), ...dose.reasons],
  });
  if (!consolidation) return practice;

  const { exerciseId, sets, spec: easier } = consolidation;
  // For a timed step the real goal is durationSeconds; a 30 s exit gives a rep range of 20 to 20
  // but is still held for 30 s.
  const goal = isTimedStep(easier) ? Math.min(easier.exit, MOST_HOLD_REPS) : easier.exit;
  const block = skillBlock(session, exerciseId, {
    sets,
    repRange: [goal, goal],
    restSeconds: dose.restSeconds,
    durationSeconds: isTimedStep(easier) ? easier.exit : null,
    reasons: [token('CALI_CONSOLIDATION', nameArgs('name', exerciseId))],
  });
  return [...practice, ...block];
}

function consolidationOf(
  { ladder, focus, consolidate }: LadderPosition,
  budget: number,
): Consolidation | undefined {
  if (!consolidate) return undefined;
  const spec = calisthenicsStepSpec(ladder, consolidate.step, focus);
  // The 30 s budget of the first four weeks leaves room for one easier set; later there are two.
  const sets = budget <= 30 ? 1 : 2;
  return {
    exerciseId: consolidate.exerciseId,
    spec,
    sets,
    holdSeconds: isTimedStep(spec) ? sets * spec.exit : 0,
  };
}

function practiceSets(
  { type }: LadderStep,
  { durationSeconds, setShare }: LadderDose,
  budget: number,
  consolidation: Consolidation | undefined,
  { deload, cautious }: SkillSession,
): number {
  // The starting number for steps that aren't holds; a hold with a duration replaces it below.
  let sets = type === 'practice' ? 5 : 3;
  if (type === 'hold' && durationSeconds) {
    const left = Math.max(0, budget - (consolidation?.holdSeconds ?? 0));
    // With 45 s and holds of 10 s, 4.5 rounds to 5 sets. The lower bound wins over the budget: 30
    // s and holds of 20 s still give 3 sets, or 2 beside a consolidation.
    sets = clamp(Math.round(left / durationSeconds), consolidation ? 2 : 3, 5);
  }
  if (deload) sets = Math.max(2, Math.ceil(sets / 2));
  // Comes after the deload, so both together turn 5 sets into 3 and then 2.
  if (cautious) sets = Math.max(2, sets - 1);
  // The dose's share applies last and may go below the minimum of 2, but at least one set stays.
  return Math.max(1, Math.round(sets * setShare));
}

/** A list of one block, or of none for an exercise that the catalog lacks. */
function skillBlock(
  { estimate }: SkillSession,
  exerciseId: string,
  dose: Pick<PlanBlock, 'sets' | 'repRange' | 'restSeconds' | 'durationSeconds' | 'reasons'>,
): PlanBlock[] {
  const exercise = exerciseById(exerciseId);
  if (!exercise) return [];
  const block: UntimedBlock = {
    exerciseId,
    ...dose,
    targetRir: SKILL_RIR,
    suggestedLoadKg: null,
    sidePolicy: exercise.unilateral ? 'both' : 'bilateral',
    role: 'skill',
  };
  // The estimate needs the finished block, so its seconds are added at the end.
  return [{ ...block, estimatedSeconds: estimate(block, exercise) }];
}

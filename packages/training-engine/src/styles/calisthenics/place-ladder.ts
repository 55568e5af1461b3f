import type { CalisthenicsLadderId, CalisthenicsSettings, LocalizedText } from '@velmo/contracts';
import { type CalisthenicsLadder, ladderStepOf } from '@velmo/exercise-catalog';
import { clamp } from '../../basics/numbers';
import { type LadderCourse, ladderCourse, startingCourse } from './ladder-course';
import { closedGate, type GateQuestion, gatesOf } from './ladder-gates';
import type { LadderLog } from './ladder-log';
import type { LadderPosition, LadderPositions } from './ladder-position';
import { highestUsable, nextRung, type Rung } from './rungs';
import { type CalisthenicsFocus, stepAt } from './step-spec';

/** All that the positions are derived from, read once. */
export type LadderSituation = {
  readonly levels: CalisthenicsSettings['levels'];
  readonly focus: CalisthenicsFocus;
  /** The exercises with which ladders without a level start. */
  readonly startSteps: Readonly<Partial<Record<CalisthenicsLadderId, string>>>;
  readonly nowMs: number;
  readonly log: LadderLog;
  readonly rungsOf: (ladder: CalisthenicsLadder) => readonly Rung[];
  readonly hasParallettes: boolean;
};

const RULED_OUT: LocalizedText = {
  ar: 'السلّم ده متوقف دلوقتي: بيحمّل على مكان بيوجعك أو بتراعيه، أو انت استبعدت تمارينه.',
  en: 'This ladder is paused. Either it works a part of your body that hurts or is in Care mode, or you left out its exercises.',
};
const WRIST_LADDERS: readonly CalisthenicsLadderId[] = ['planche', 'handstand', 'l_sit'];

/** Where the user stands on a ladder, given the positions on those that its gates ask for. */
export function placeLadder(
  ladder: CalisthenicsLadder,
  situation: LadderSituation,
  others: Partial<LadderPositions>,
): LadderPosition {
  const rungs = situation.rungsOf(ladder);
  const course = courseOf(ladder, rungs, situation);
  const placed = nearestPosition(ladder, rungs, course, situation);
  if (placed.isClosed) return placed;

  const position = behindGates(placed, course, situation, {
    ladder,
    log: situation.log,
    trained: course.trained,
    standingOf: (id) => (id === ladder.id ? placed : others[id]),
  });
  if (position.isClosed) return position;
  const next = nextRung(rungs, position.step);
  if (next.kind === 'noKit') return { ...position, nextWithoutKit: next.exerciseId };
  const nextExerciseId = next.kind === 'open' ? rungs[next.index]?.exerciseId : undefined;
  return nextExerciseId === undefined ? position : { ...position, nextExerciseId };
}

function courseOf(
  ladder: CalisthenicsLadder,
  rungs: readonly Rung[],
  { levels, focus, nowMs, log, startSteps }: LadderSituation,
): LadderCourse {
  const level = levels[ladder.id];
  const history = log.setsOf(ladder.id);
  const levelMs = level ? Date.parse(level.atUtc) : Number.NEGATIVE_INFINITY;
  // A check that finds the user where they train changes nothing.
  const isConfirmed =
    level?.source === 'check' && history.findLast(({ atMs }) => atMs <= levelMs)?.step === level.step;
  const recent = isConfirmed ? history : history.filter(({ atMs }) => atMs > levelMs);
  const course = ladderCourse({ ladder, rungs, log, focus, nowMs }, recent);
  if (course) return course;

  const usualStart = ladderStepOf(startSteps[ladder.id] ?? '')?.index ?? 0;
  return startingCourse(clamp(level?.step ?? usualStart, 0, ladder.steps.length - 1));
}

/** The position on the course's step, or on the nearest one that the user can train here. */
function nearestPosition(
  ladder: CalisthenicsLadder,
  rungs: readonly Rung[],
  course: LadderCourse,
  situation: LadderSituation,
): LadderPosition {
  const aim = pastSkipped(rungs, course.step);
  const usable = highestUsable(rungs, aim);
  const step = usable ?? 0;
  const isOnAim = step === aim;
  const isOnTrained = isOnAim && step === course.trained;
  const { best, shortest, sessions, lastSets } = isOnTrained ? course : startingCourse(step);
  const reached = course.status === 'levelUp' && !isOnAim ? 'stay' : course.status;
  const { earlyLevelUp, blockedByKit, waitsToRetry, isTooHard, confirmExit, returning, consolidate } = course;
  const { reachedBefore } = course;
  const isRuledOut = usable === undefined && rungs.slice(0, aim + 1).some(({ hasKit }) => hasKit);
  const cameFromId = reached === 'levelUp' ? rungs[course.trained ?? step]?.exerciseId : undefined;
  return {
    ladder: ladder.id,
    kind: ladder.kind,
    ...onStep(ladder, step, situation),
    status: usable !== undefined ? reached : isRuledOut ? 'locked' : 'noEquipment',
    best,
    shortest,
    sessions,
    lastSets,
    firstAtUtc: situation.log.setsOf(ladder.id)[0]?.set.occurredAtUtc ?? null,
    focus: situation.focus,
    ...(isRuledOut && { lockedWhy: RULED_OUT }),
    ...(usable === undefined && { isClosed: true }),
    ...(cameFromId !== undefined && { cameFromId }),
    ...(isOnAim && reachedBefore !== undefined && { reachedBefore }),
    ...(isOnAim && earlyLevelUp && { earlyLevelUp }),
    ...(isOnAim && blockedByKit !== undefined && { blockedByKit }),
    ...(isOnTrained && waitsToRetry && { waitsToRetry }),
    ...(isOnTrained && isTooHard && { isTooHard }),
    ...(isOnTrained && confirmExit && { confirmExit }),
    ...(returning && { returning }),
    ...(isOnAim && consolidate && { consolidate }),
    ...(!situation.hasParallettes && loadsWrists(ladder, step) && { wristCue: true }),
  };
}

function pastSkipped(rungs: readonly Rung[], from: number): number {
  let step = from;
  while (step < rungs.length - 1 && rungs[step]?.isSkipped) step++;
  return step;
}

function onStep(ladder: CalisthenicsLadder, step: number, { rungsOf, log }: LadderSituation) {
  return {
    step,
    exerciseId: rungsOf(ladder)[step]?.exerciseId ?? stepAt(ladder, step).exerciseId,
    firstTimeOnStep: !log.setsOf(ladder.id).some((entry) => entry.step === step),
  };
}

const loadsWrists = (ladder: CalisthenicsLadder, step: number): boolean =>
  WRIST_LADDERS.includes(ladder.id) || stepAt(ladder, step).exerciseId === 'pseudo_planche_pushup';

/** The position in front of the first gate that locks it, with what the gate, or a closed one ahead, asks for. */
function behindGates(
  position: LadderPosition,
  course: LadderCourse,
  situation: LadderSituation,
  question: GateQuestion,
): LadderPosition {
  let watched = position;
  for (const gate of gatesOf(question.ladder)) {
    const closed = closedGate(gate, question);
    if (!closed || position.step + 1 < gate.start) continue;
    if (position.step < gate.start) {
      if (!watched.requirements) watched = { ...watched, ...closed };
      continue;
    }
    const locked: LadderPosition = {
      ...watched,
      ...closed,
      status: 'locked',
      lockedWhy: gate.why,
      ...(gate.start === 0 && { isClosed: true }),
    };
    return gate.from === undefined
      ? locked
      : beforeGate(locked, gate.start, question.ladder, course, situation);
  }
  return watched;
}

/** The position on the last usable step that a gate leaves open. */
function beforeGate(
  { consolidate: _consolidate, earlyLevelUp: _earlyLevelUp, ...position }: LadderPosition,
  start: number,
  ladder: CalisthenicsLadder,
  course: LadderCourse,
  situation: LadderSituation,
): LadderPosition {
  const step = highestUsable(situation.rungsOf(ladder), start - 1, 1) ?? 0;
  // Who comes from this step goes on where they left off.
  const { best, shortest, sessions, lastSets } = step === course.trained ? course : startingCourse(step);
  return { ...position, ...onStep(ladder, step, situation), best, shortest, sessions, lastSets };
}

import type { CalisthenicsLadder, LadderStep } from '@velmo/exercise-catalog';
import { DAY_MS } from '../../basics/numbers';
import { CALISTHENICS_CONFIRM_EXIT } from './ladder-exercises';
import { feltEasy, type LadderLog, type LadderSet } from './ladder-log';
import { highestUsable, nextRung, type Rung } from './rungs';
import { type CalisthenicsFocus, calisthenicsStepSpec, stepAt } from './step-spec';

/** Days off from which the sets of a ladder start at the bottom of the range. */
export const RETURN_DOSE_DAYS = 14;
/** Days off after which skills and lowering-only steps go back one. */
export const RETURN_SKILL_STEP_BACK_DAYS = 42;
/** Days off after which every ladder goes back one. */
export const RETURN_ALL_STEP_BACK_DAYS = 90;

const NEW_STEP_DAYS = 14;
/** Days before a step that was too hard is tried again. */
const RETRY_DAYS = 14;
const LOW_SHARE = 0.6;

/** Where the sets since the last level lead, before missing kit and gates have their say. */
export type LadderCourse = {
  readonly step: number;
  readonly status: 'start' | 'stay' | 'levelUp' | 'stepBack' | 'top';
  /** The step of the last session; what follows is of that session. */
  readonly trained?: number;
  readonly best: number | null;
  readonly shortest: number | null;
  /** Of the step that they go back to: what each set of its last session reached. */
  readonly reachedBefore?: number;
  readonly lastSets: number;
  /** Sessions on the step trained. */
  readonly sessions: number;
  readonly earlyLevelUp?: true;
  readonly confirmExit?: true;
  readonly blockedByKit?: string;
  /** The exit was reached, but the next step was too hard a few days ago. */
  readonly waitsToRetry?: true;
  /** The last sessions were too hard, and nothing easier lies below. */
  readonly isTooHard?: true;
  readonly returning?: { readonly days: number; readonly steppedBack: boolean };
  /** An easier step of which a set stays in the session. */
  readonly consolidate?: { readonly step: number; readonly exerciseId: string };
};

export type CourseQuestion = {
  readonly ladder: CalisthenicsLadder;
  readonly rungs: readonly Rung[];
  readonly log: LadderLog;
  readonly focus: CalisthenicsFocus;
  readonly nowMs: number;
};

type Session = {
  readonly atMs: number;
  readonly values: readonly number[];
  /** Measured sets; a one-sided set has a value for each side. */
  readonly setCount: number;
  readonly hasPain: boolean;
  readonly isEasy: boolean;
  readonly isUnfinished: boolean;
};

type Move = Pick<LadderCourse, 'step' | 'status' | 'blockedByKit' | 'waitsToRetry' | 'isTooHard'>;

/** The course of a ladder with no set since its level was set. */
export const startingCourse = (step: number): LadderCourse => ({
  step,
  status: 'start',
  best: null,
  shortest: null,
  lastSets: 0,
  sessions: 0,
});

/** The course that the sets since the last level give, oldest first; undefined without any. */
export function ladderCourse(question: CourseQuestion, sets: readonly LadderSet[]): LadderCourse | undefined {
  const { ladder, rungs, log, focus, nowMs } = question;
  const lastSet = sets.at(-1);
  if (!lastSet) return undefined;
  const sessionsOn = (step: number) =>
    latestSessions(
      sets.filter((entry) => entry.step === step),
      (sessionId) => log.isUnfinished(stepAt(ladder, step).exerciseId, sessionId),
    );
  const wasTooHard = (step: number) =>
    judge(sessionsOn(step), calisthenicsStepSpec(ladder.id, step, focus)).decision === 'stepBack';
  const hasHurt = (step: number) => sessionsOn(step)[0]?.hasPain ?? false;
  // Something easier done in between, as care drills often are, takes nobody down a ladder, unless the step above hurt.
  const last = hardestStep(sessionOf(sets, lastSet));
  const lately = sets.filter(({ atMs }) => lastSet.atMs - atMs < RETRY_DAYS * DAY_MS);
  const trained = hardestStep(
    lately.filter(({ step }) => step <= last || !(wasTooHard(step) || hasHurt(step))),
  );
  const spec = calisthenicsStepSpec(ladder.id, trained, focus);
  const sessions = sessionsOn(trained);
  const verdict = judge(sessions, spec);
  const { values = [], setCount = 0 } = sessions[0] ?? {};

  const daysOff = (nowMs - lastSet.atMs) / DAY_MS;
  // Whoever trained on other ladders in the meantime only waited for this one's turn, which costs skills alone.
  const isFragile = ladder.kind === 'skill' || spec.type === 'eccentric';
  const hasPaused = (nowMs - log.lastAtMs) / DAY_MS >= RETURN_DOSE_DAYS;
  const isReturning = hasPaused
    ? daysOff >= RETURN_DOSE_DAYS
    : isFragile && daysOff >= RETURN_SKILL_STEP_BACK_DAYS;
  const decision = isReturning && verdict.decision === 'levelUp' ? 'stay' : verdict.decision;
  const hasJustFailed = (step: number) => {
    const tries = sessionsOn(step);
    const isLately = tries[0] !== undefined && nowMs - tries[0].atMs < RETRY_DAYS * DAY_MS;
    return isLately && wasTooHard(step);
  };
  const move = moveFrom(trained, decision, rungs, hasJustFailed);
  const lower =
    isReturning && move.status !== 'stepBack' && isLongOff(daysOff, isFragile)
      ? highestUsable(rungs, move.step - 1)
      : undefined;

  const before = move.status === 'stepBack' ? (sessionsOn(move.step)[0]?.values ?? []) : [];

  const course: LadderCourse = {
    ...move,
    ...(before.length > 0 && { reachedBefore: Math.min(...before) }),
    step: lower ?? move.step,
    trained,
    best: values.length > 0 ? Math.max(...values) : null,
    shortest: values.length > 0 ? Math.min(...values) : null,
    lastSets: setCount,
    sessions: sessions.length,
    ...(verdict.isEarly && move.status === 'levelUp' && { earlyLevelUp: true }),
    ...(verdict.needsConfirming && { confirmExit: true }),
  };
  if (isReturning) {
    return { ...course, returning: { days: Math.round(daysOff), steppedBack: lower !== undefined } };
  }
  const consolidate = ladder.kind === 'skill' && consolidationOf(course, sets, question);
  return consolidate ? { ...course, consolidate } : course;
}

const sessionOf = (sets: readonly LadderSet[], { set: { sessionId } }: LadderSet): readonly LadderSet[] =>
  sets.filter(({ set }) => set.sessionId === sessionId);

const hardestStep = (sets: readonly LadderSet[]): number => Math.max(...sets.map(({ step }) => step));

/** Newest first. */
function latestSessions(
  sets: readonly LadderSet[],
  isUnfinished: (sessionId: string) => boolean,
): readonly Session[] {
  const bySession = new Map<string, LadderSet[]>();
  for (const entry of [...sets].reverse()) {
    const session = bySession.get(entry.set.sessionId);
    if (session) session.push(entry);
    else bySession.set(entry.set.sessionId, [entry]);
  }
  return [...bySession].map(([sessionId, entries]) => ({
    atMs: entries[0]?.atMs ?? 0,
    values: entries.flatMap(({ value }) => value ?? []),
    setCount: countSets(entries.filter(({ value }) => value !== undefined)),
    hasPain: entries.some(({ set }) => set.painReported),
    isEasy: entries.every(({ set }) => feltEasy(set)),
    isUnfinished: isUnfinished(sessionId),
  }));
}

function countSets(entries: readonly LadderSet[]): number {
  const pairs = entries.flatMap(({ set }) => set.pairedSetId ?? []);
  return entries.length - pairs.length + new Set(pairs).size;
}

function judge([latest, previous]: readonly Session[], spec: LadderStep) {
  const isBigStep = CALISTHENICS_CONFIRM_EXIT.has(spec.exerciseId);
  const hasExited = latest !== undefined && exits(latest, spec);
  const isConfirmed = hasExited && (!isBigStep || (previous !== undefined && exits(previous, spec)));
  const isEarly = !hasExited && !isBigStep && isNearAndEasy(latest, previous, spec);
  // Who has never done better needs no second failure; one workout that was broken off tells nothing.
  const isTooHard =
    latest !== undefined &&
    isLow(latest, spec) &&
    (previous === undefined ? !latest.isUnfinished : isLow(previous, spec));
  const decision = isConfirmed || isEarly ? 'levelUp' : isTooHard ? 'stepBack' : 'stay';
  return { decision, isEarly, needsConfirming: hasExited && !isConfirmed } as const;
}

/** Whether every set reached the exit. Added weight has no end, so a weighted step is never done. */
const exits = ({ values, setCount, hasPain }: Session, { exit, weighted }: LadderStep): boolean =>
  !weighted && !hasPain && setCount >= 2 && values.every((value) => value >= exit);

function isNearAndEasy(
  latest: Session | undefined,
  previous: Session | undefined,
  spec: LadderStep,
): boolean {
  if (!latest || !previous || latest.hasPain || spec.type !== 'reps' || spec.weighted) return false;
  const wasEasy = [latest, previous].every(({ isEasy, isUnfinished }) => isEasy && !isUnfinished);
  return wasEasy && Math.max(...latest.values) >= spec.target[1] - 1;
}

function isLow({ values, isUnfinished }: Session, { target }: LadderStep): boolean {
  const floor = Math.max(1, LOW_SHARE * target[0]);
  return isUnfinished || (values.length > 0 && values.every((value) => value < floor));
}

function moveFrom(
  trained: number,
  decision: 'levelUp' | 'stepBack' | 'stay',
  rungs: readonly Rung[],
  hasJustFailed: (step: number) => boolean,
): Move {
  const stay: Move = { step: trained, status: 'stay' };
  if (decision === 'levelUp') {
    const next = nextRung(rungs, trained);
    if (next.kind === 'open') {
      return hasJustFailed(next.index)
        ? { ...stay, waitsToRetry: true }
        : { step: next.index, status: 'levelUp' };
    }
    if (next.kind === 'noKit') return { ...stay, blockedByKit: next.exerciseId };
    return next.kind === 'held' ? stay : { step: trained, status: 'top' };
  }
  if (decision === 'stay') return stay;
  const lower = highestUsable(rungs, trained - 1);
  if (lower !== undefined) return { step: lower, status: 'stepBack' };
  return hasJustFailed(trained) ? { ...stay, isTooHard: true } : stay;
}

const isLongOff = (daysOff: number, isFragile: boolean): boolean =>
  daysOff >= (isFragile ? RETURN_SKILL_STEP_BACK_DAYS : RETURN_ALL_STEP_BACK_DAYS);

/** The step last trained below a skill's new one, while tendons still get used to the new one. */
function consolidationOf(
  { step, status, trained, best }: LadderCourse,
  sets: readonly LadderSet[],
  { ladder, rungs, focus, nowMs }: CourseQuestion,
): LadderCourse['consolidate'] {
  const first = sets.find((entry) => entry.step === step);
  const easier = sets.filter((entry) => entry.step < step);
  const latest = easier.filter(({ atMs }) => !first || atMs < first.atMs).at(-1);
  const [low] = calisthenicsStepSpec(ladder.id, step, focus).target;
  const isNew =
    status === 'levelUp' ||
    (first !== undefined && nowMs - first.atMs < NEW_STEP_DAYS * DAY_MS) ||
    (best !== null && step === trained && best < low);
  if (!latest || !isNew) return undefined;
  const hardest = hardestStep(sessionOf(easier, latest));
  const rung = rungs[hardest];
  return rung?.isUsable ? { step: hardest, exerciseId: rung.exerciseId } : undefined;
}

import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { dayOrUtcDay, daysPassed } from '../../basics/days';
import { DAY_MS } from '../../basics/numbers';
import type { ResolvedPowerlifting } from './settings';

export type PowerliftingPhase = 'base' | 'strength' | 'peak' | 'taper' | 'deload' | 'meet';

/** Where a week stands in the training of the lifts. */
export type PowerliftingBlock = PhaseWeek & {
  /** Whether the phases count down to a meet or simply repeat. */
  readonly source: 'meet' | 'cycle';
  /** With fractions; negative right after the meet. */
  readonly daysToMeet: number | undefined;
  readonly weeksToMeet: number | undefined;
  /** Why a saved meet isn't counted down to. */
  readonly meetIgnored?: 'past' | 'needs_confirmation' | 'care';
};

type PhaseWeek = {
  readonly phase: PowerliftingPhase;
  /** Counted from 0. */
  readonly week: number;
  /** How long the phase lasts. */
  readonly weeks: number;
};
type Cycle = readonly { readonly phase: PowerliftingPhase; readonly weeks: number }[];
type Lifter = 'beginner' | 'older' | 'intermediate' | 'advanced';

type BlockQuestion = {
  readonly resolved: ResolvedPowerlifting;
  readonly profile: Pick<TrainingProfile, 'experience' | 'trainingFormulaStartedAtUtc'>;
  readonly now: string;
  /** Whether care rules out a competition lift. */
  readonly careBlocksMeet: boolean;
  /** Whether a lighter week is due. */
  readonly deload?: boolean | undefined;
};

/** The phases that repeat as long as no meet is near. */
export const PHASE_CYCLES: Readonly<Record<Lifter, Cycle>> = Object.freeze({
  beginner: cycle(['base', 5], ['deload', 1]),
  older: cycle(['base', 3], ['deload', 1], ['strength', 3], ['deload', 1]),
  intermediate: cycle(['base', 4], ['strength', 4], ['peak', 2], ['deload', 1]),
  advanced: cycle(['base', 3], ['strength', 3], ['peak', 2], ['deload', 1]),
});

export const PHASE_TEXT: Readonly<Record<PowerliftingPhase, LocalizedText>> = Object.freeze({
  base: { ar: 'مرحلة الأساس (مجموعات أكتر)', en: 'Base block (more sets)' },
  strength: { ar: 'مرحلة القوة', en: 'Strength block' },
  peak: { ar: 'مرحلة الذروة', en: 'Peak block' },
  taper: { ar: 'أسبوع التخفيف قبل البطولة', en: 'Lighter week before the meet' },
  deload: { ar: 'أسبوع تخفيف', en: 'Lighter week' },
  meet: { ar: 'يوم البطولة', en: 'Meet day' },
});

/** Nobody trains as usual in the week after a meet. */
export const DAYS_TO_RECOVER = 7;
const DELOAD_WEEK: PhaseWeek = { phase: 'deload', week: 0, weeks: 1 };

export function powerliftingBlock(question: BlockQuestion): PowerliftingBlock {
  const { meet } = question.resolved.settings;
  const daysToMeet = meet && (Date.parse(meet.dateUtc) - Date.parse(question.now)) / DAY_MS;
  const meetIgnored = daysToMeet === undefined ? undefined : whyIgnored(daysToMeet, question);
  if (daysToMeet !== undefined && !meetIgnored) return blockBeforeMeet(daysToMeet, question.deload);
  // A meet is what the last cycle was for: the next one begins after it.
  const daysSinceRest = meetIgnored === 'past' ? -(daysToMeet ?? 0) - DAYS_TO_RECOVER : undefined;
  const isAfterMeet = daysSinceRest !== undefined && daysSinceRest <= 0;
  return {
    ...(question.deload || isAfterMeet ? DELOAD_WEEK : weekOfCycle(question, daysSinceRest)),
    source: 'cycle',
    daysToMeet: undefined,
    weeksToMeet: undefined,
    ...(meetIgnored && { meetIgnored }),
  };
}

/** Whether a week is there to recover. */
export const isLightPhase = (block: Pick<PowerliftingBlock, 'phase'>): boolean =>
  block.phase === 'deload' || isForMeet(block);

/** The last days before a meet hold a lift each, and nothing else. */
export const isForMeet = ({ phase }: Pick<PowerliftingBlock, 'phase'>): boolean =>
  phase === 'taper' || phase === 'meet';

const DAYS_BEFORE_REST = 14;
const FIRST_WEEKS = { phase: 'base', week: 0, weeks: 2 } as const;

/** The phase of a whole day, whether it is planned in the morning or trained at night. */
export function blockOfDay({
  timezone,
  firstSetAtUtc,
  ...question
}: BlockQuestion & {
  readonly timezone: string;
  /** When the lifter began to train. */
  readonly firstSetAtUtc: string;
}): PowerliftingBlock {
  const noon = `${dayOrUtcDay(Date.parse(question.now), timezone)}T12:00:00.000Z`;
  const block = powerliftingBlock({ ...question, now: noon });
  // Whoever has only begun has nothing to recover from.
  const hasJustBegun = daysPassed(firstSetAtUtc, question.now) < DAYS_BEFORE_REST;
  return block.phase === 'deload' && hasJustBegun ? { ...block, ...FIRST_WEEKS } : block;
}

function whyIgnored(
  daysToMeet: number,
  { resolved, careBlocksMeet }: BlockQuestion,
): PowerliftingBlock['meetIgnored'] {
  if (!(daysToMeet > -1)) return 'past';
  if (resolved.older && !resolved.settings.meet?.confirmedAtUtc) return 'needs_confirmation';
  return careBlocksMeet ? 'care' : undefined;
}

function blockBeforeMeet(daysToMeet: number, deload = false): PowerliftingBlock {
  const weeksToMeet = Math.max(0, Math.ceil(daysToMeet / 7));
  const planned: PhaseWeek =
    daysToMeet <= 0.5 ? { phase: 'meet', week: 0, weeks: 1 } : weekBeforeMeet(Math.max(1, weeksToMeet));
  const isClose = planned.phase === 'taper' || planned.phase === 'peak';
  return { ...(deload && !isClose ? DELOAD_WEEK : planned), source: 'meet', daysToMeet, weeksToMeet };
}

/** Base blocks of four weeks until ten weeks out, then a lighter week, strength, peak and taper. */
function weekBeforeMeet(weeksLeft: number): PhaseWeek {
  if (weeksLeft <= 1) return { phase: 'taper', week: 0, weeks: 1 };
  if (weeksLeft <= 4) return { phase: 'peak', week: 4 - weeksLeft, weeks: 3 };
  if (weeksLeft <= 8) return { phase: 'strength', week: 8 - weeksLeft, weeks: 4 };
  if (weeksLeft === 9) return DELOAD_WEEK;
  return { phase: 'base', week: 3 - ((weeksLeft - 10) % 4), weeks: 4 };
}

function weekOfCycle(
  { resolved, profile, now }: BlockQuestion,
  mostDaysIn = Number.POSITIVE_INFINITY,
): PhaseWeek {
  const phases = PHASE_CYCLES[lifterOf(resolved, profile)];
  const startedAtUtc = resolved.settings.startedAtUtc ?? profile.trainingFormulaStartedAtUtc ?? now;
  const daysIn = (Date.parse(now) - Date.parse(startedAtUtc)) / DAY_MS;
  const weeksIn = Math.floor(Math.min(daysIn, mostDaysIn) / 7);
  const cycleWeeks = phases.reduce((sum, { weeks }) => sum + weeks, 0);
  let week = weeksIn > 0 ? weeksIn % cycleWeeks : 0;
  for (const { phase, weeks } of phases) {
    if (week < weeks) return { phase, week, weeks };
    week -= weeks;
  }
  return DELOAD_WEEK;
}

function lifterOf(
  { beginner, older }: ResolvedPowerlifting,
  { experience }: Pick<TrainingProfile, 'experience'>,
): Lifter {
  if (beginner) return 'beginner';
  if (older) return 'older';
  return experience === 'advanced' ? 'advanced' : 'intermediate';
}

function cycle(...phases: readonly (readonly [PowerliftingPhase, number])[]): Cycle {
  return Object.freeze(phases.map(([phase, weeks]) => Object.freeze({ phase, weeks })));
}

import type { CalisthenicsLadderId, CalisthenicsSettings } from '@velmo/contracts';
import { CALISTHENICS_LADDERS, ladderStepOf } from '@velmo/exercise-catalog';
import { DAY_MS, finite } from '../../basics/numbers';
import type { LadderPosition, LadderPositions } from './ladder-position';
import type { PlacementQuestion } from './placement-questions';

/** Days between level checks. */
export const LEVEL_CHECK_DAYS = 28;

/** Reps, or seconds for the holds. */
export type PlacementAnswers = Readonly<Partial<Record<PlacementQuestion['key'], number | undefined>>>;

export type LadderSteps = Partial<Record<CalisthenicsLadderId, number>>;

export type LevelCheck = {
  readonly due: boolean;
  readonly kind: 'first' | 'retest';
  readonly lastAtUtc: string | null;
};

/** The exercise for an answer below each bound, in order; the last one for all above. */
type Bands = readonly (readonly [number, string])[];
type Placement = Readonly<Partial<Record<CalisthenicsLadderId, Bands>>>;

const BEYOND = Number.POSITIVE_INFINITY;
const STEADY_HANG_SECONDS = 15;

/** Each answer places several ladders. */
const BY_PUSH_UPS: Placement = {
  push: [
    [1, 'incline_pushup'],
    [5, 'knee_pushup'],
    [8, 'pushup'],
    [15, 'diamond_pushup'],
    [BEYOND, 'archer_pushup'],
  ],
  overhead: [
    [15, 'pike_pushup'],
    [BEYOND, 'elevated_pike_pushup'],
  ],
  core: [
    [5, 'dead_bug'],
    [15, 'plank'],
    [BEYOND, 'hollow_hold'],
  ],
};

const BY_PULL_UPS: Placement = {
  pull: [
    [1, 'negative_pullup'],
    [3, 'chin_up'],
    [8, 'pullup'],
    [BEYOND, 'l_sit_pullup'],
  ],
  row: [
    [1, 'ring_row'],
    [3, 'inverted_row'],
    [8, 'feet_elevated_inverted_row'],
    [BEYOND, 'archer_row'],
  ],
  hanging: [
    [3, 'hanging_knee_raise'],
    [BEYOND, 'hanging_leg_raise'],
  ],
};

const BY_DIPS: Placement = {
  dip: [
    [1, 'parallel_bar_support_hold'],
    [5, 'negative_dip'],
    [8, 'dip'],
    [BEYOND, 'straight_bar_dip'],
  ],
  l_sit: [
    [5, 'foot_supported_l_sit'],
    [8, 'tuck_l_sit'],
    [BEYOND, 'one_leg_l_sit'],
  ],
};

const BY_SQUATS: Placement = {
  squat: [
    [10, 'assisted_squat'],
    [20, 'bodyweight_squat'],
    [BEYOND, 'split_squat'],
  ],
  hinge: [
    [10, 'glute_bridge'],
    [20, 'single_leg_glute_bridge'],
    [BEYOND, 'bodyweight_single_leg_rdl'],
  ],
};

const BY_HANDSTAND: Placement = {
  handstand: [
    [20, 'wall_plank'],
    [60, 'chest_to_wall_handstand'],
    [BEYOND, 'freestanding_handstand'],
  ],
};

/**
 * The steps that fit the answers of a level check. Ladders that no answer places are left out. An answer places several
 * ladders by a guess: where the user has trained up to a harder step, that one stays.
 */
export function placementLevels(
  answers: PlacementAnswers,
  {
    weighted = false,
    positions = {},
  }: {
    readonly weighted?: boolean | undefined;
    readonly positions?: Partial<LadderPositions> | undefined;
  } = {},
): LadderSteps {
  const hang = counted(answers.hang);
  const pullUps = counted(answers.pull) ?? (hang === undefined ? undefined : 0);
  const levels: LadderSteps = {
    ...place(BY_PUSH_UPS, counted(answers.push)),
    ...place(BY_PULL_UPS, pullUps),
    ...place(BY_DIPS, counted(answers.dip)),
    ...place(BY_SQUATS, counted(answers.squat)),
    ...place(BY_HANDSTAND, counted(answers.handstand)),
  };
  if (pullUps === 0 && hang !== undefined && hang < STEADY_HANG_SECONDS) levels.pull = stepOf('wger_182');
  for (const ladder of Object.keys(levels) as CalisthenicsLadderId[]) {
    levels[ladder] = Math.max(levels[ladder] ?? 0, trainedStep(positions[ladder]));
  }
  return weighted ? { ...levels, ...weightedSteps(levels) } : levels;
}

/** Where the ladders go back to once weight is added: harder steps than the weighted one would leave it out for good. */
export const weightedSteps = (steps: LadderSteps): LadderSteps =>
  Object.fromEntries(
    CALISTHENICS_LADDERS.flatMap((ladder) => {
      const step = ladder.steps.findIndex((each) => each.weighted);
      return step >= 0 && (steps[ladder.id] ?? 0) > step ? [[ladder.id, step]] : [];
    }),
  );

/** The step that the log shows; after a break the answers know better. */
const trainedStep = (position: LadderPosition | undefined): number =>
  position && position.status !== 'start' && !position.returning ? position.step : 0;

/** Whether it is time for a level check. */
export function levelCheckDue({ levels }: Pick<CalisthenicsSettings, 'levels'>, now: string): LevelCheck {
  const [last] = Object.values(levels)
    .filter(({ source }) => source === 'check')
    .sort((a, b) => Date.parse(b.atUtc) - Date.parse(a.atUtc));
  if (!last) return { due: true, kind: 'first', lastAtUtc: null };
  const due = Date.parse(now) - Date.parse(last.atUtc) >= LEVEL_CHECK_DAYS * DAY_MS;
  return { due, kind: 'retest', lastAtUtc: last.atUtc };
}

/** An answer as a whole number; undefined when it is none. */
const counted = (answer: number | undefined): number | undefined =>
  finite(answer) && answer >= 0 ? Math.floor(answer) : undefined;

function place(placement: Placement, answer: number | undefined): LadderSteps {
  if (answer === undefined) return {};
  return Object.fromEntries(
    Object.entries(placement).map(([ladder, bands]) => {
      const [, exerciseId = ''] = bands.find(([bound]) => answer < bound) ?? [];
      return [ladder, stepOf(exerciseId)];
    }),
  );
}

const stepOf = (exerciseId: string): number => ladderStepOf(exerciseId)?.index ?? 0;

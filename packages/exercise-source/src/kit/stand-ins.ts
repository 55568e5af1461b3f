import type { ExerciseDraft } from '@velmo/exercise-catalog/making';

type Kit = readonly string[];

/** Kit that does the job of a required item, for some exercises or for all. */
type StandIn = {
  readonly item: string;
  readonly substitute: string;
  readonly suits?: (exercise: ExerciseDraft) => boolean;
};

const oneOf =
  (...ids: string[]) =>
  ({ id }: ExerciseDraft): boolean =>
    ids.includes(id);

const usesBarbell = ({ equipmentAlternatives }: ExerciseDraft): boolean =>
  equipmentAlternatives.some((kit) => kit.includes('barbell'));

/** A stack of soft boxes carries drills, but neither jumps nor weights. */
const isQuietOwnDrill = ({ reviewStatus, pattern, modality }: ExerciseDraft): boolean =>
  reviewStatus !== 'sourceImported' &&
  pattern !== 'jump' &&
  pattern !== 'conditioning' &&
  modality !== 'resistance';

/** In this order: a copy made by one rule is itself copied by the next. */
const STAND_INS: readonly StandIn[] = [
  { item: 'plates', substitute: 'calibrated_plates', suits: ({ pattern }) => pattern !== 'olympic_lift' },
  { item: 'plates', substitute: 'bumper_plates', suits: usesBarbell },
  {
    item: 'barbell',
    substitute: 'deadlift_bar',
    suits: oneOf('barbell_deadlift', 'sumo_deadlift', 'pause_deadlift', 'banded_deadlift', 'block_pull'),
  },
  {
    item: 'bench',
    substitute: 'competition_bench',
    suits: oneOf(
      'barbell_bench',
      'close_grip_bench',
      'board_press',
      'feet_up_bench',
      'tempo_bench',
      'banded_bench',
      'hover_pause_bench',
    ),
  },
  { item: 'atlas_stone', substitute: 'd_ball' },
  { item: 'bench', substitute: 'adjustable_bench' },
  { item: 'cable', substitute: 'cable_crossover' },
  { item: 'cable', substitute: 'functional_trainer' },
  { item: 'cable', substitute: 'single_cable' },
  {
    item: 'rack',
    substitute: 'monolift',
    suits: oneOf('barbell_squat', 'safety_bar_squat', 'tempo_squat', 'cambered_bar_squat'),
  },
  { item: 'plyo_box', substitute: 'gymnastic_box', suits: isQuietOwnDrill },
];

/** Handles that any cable station has; they are never asked for. */
const CABLE_HANDLES: readonly string[] = ['rope_handle', 'straight_handle', 'v_handle', 'd_handle'];

const OWN_KIT: Readonly<Record<string, string>> = {
  nordic_curl: 'nordic_anchor',
  nordic_negative: 'nordic_anchor',
  sit_up: 'abmat',
};

/** Lets a place that has the special item, but not the usual one, do the exercise too. */
export function withKitStandIns<Exercise extends ExerciseDraft>(exercise: Exercise): Exercise {
  const before = exercise.equipmentAlternatives;
  let kits = withoutHandles(before);
  for (const standIn of STAND_INS) {
    if (standIn.suits?.(exercise) !== false) kits = withStandIn(kits, standIn);
  }
  const own = OWN_KIT[exercise.id];
  if (own && !kits.some((kit) => kit.includes(own))) kits = [[own], ...kits];
  return kits === before ? exercise : { ...exercise, equipmentAlternatives: kits };
}

function withoutHandles(kits: readonly Kit[]): readonly Kit[] {
  const isHandle = (item: string) => CABLE_HANDLES.includes(item);
  return kits.some((kit) => kit.some(isHandle))
    ? kits.map((kit) => kit.filter((item) => !isHandle(item)))
    : kits;
}

function withStandIn(kits: readonly Kit[], { item, substitute }: StandIn): readonly Kit[] {
  const known = new Set(kits.map((kit) => kit.join('+')));
  const widened = kits.flatMap((kit) => {
    if (!kit.includes(item)) return [kit];
    const copy = kit.map((some) => (some === item ? substitute : some));
    return known.has(copy.join('+')) ? [kit] : [kit, copy];
  });
  return widened.length > kits.length ? widened : kits;
}

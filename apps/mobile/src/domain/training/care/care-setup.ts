import type { CareArea, CareMode } from '@velmo/contracts';
import {
  CARE_RED_FLAGS,
  type CareRedFlag,
  type CareScreeningLevel,
  careRedFlagsFor,
  careScreeningResult,
  continuedCareMode,
  newCareMode,
  olderAdult,
  withAdaptiveLimits,
  withCareMode,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { withPregnancyOver, withPregnancyTold } from '../../nutrition/targets/tell-pregnancy';
import { isPregnant, type ToldPregnancy } from '../../person/body/pregnancy';
import { NO_LIMITS, withLimit } from './adaptive-limits';

export const CARE_SETUP_STEPS = ['signs', 'areas', 'plan'] as const;
export type CareSetupStep = (typeof CARE_SETUP_STEPS)[number];

/** What the user decides in the set-up. */
export type CareChoices = Pick<CareMode, 'areas' | 'plan' | 'sessionMinutes' | 'sessionsPerWeek'> & {
  readonly herniaClearance: boolean;
};

export const MOST_CARE_AREAS = 6;
const PREGNANT = 'pregnant';
const OSTEOPOROSIS = 'osteoporosis';

/** What is chosen already when the set-up opens. */
export function firstCareChoices(profile: AppState['profile'], now: string): CareChoices {
  const { careMode } = profile;
  return {
    areas: careMode?.areas ?? (olderAdult(profile, now) ? ['gentle_strength'] : []),
    plan: careMode?.plan ?? 'careFirst',
    sessionMinutes: careMode?.sessionMinutes ?? 20,
    sessionsPerWeek: careMode?.sessionsPerWeek ?? 3,
    herniaClearance: careMode?.herniaClearance ?? false,
  };
}

/** Chooses an area, the latest last, or lets it go. There is room for six. */
export function withAreaToggled(areas: readonly CareArea[], area: CareArea): CareArea[] {
  if (areas.includes(area)) return areas.filter((chosen) => chosen !== area);
  return areas.length < MOST_CARE_AREAS ? [...areas, area] : [...areas];
}

/** What a doctor's yes settles of the marked signs. An emergency is settled only once it lies in the past. */
export const signsForDoctor = (markedIds: readonly string[]): string[] =>
  CARE_RED_FLAGS.filter(
    ({ id, level, isPast }) => markedIds.includes(id) && (level === 'doctor' || isPast),
  ).map(({ id }) => id);

/** Nobody who marks a sign of such a level may train. */
export const forbidsTraining = (level: CareScreeningLevel): boolean =>
  level === 'emergency' || level === 'doctor';

export const GENERAL_SIGNS: readonly CareRedFlag[] = Object.freeze(
  CARE_RED_FLAGS.filter(({ area }) => area === 'general'),
);

/**
 * The signs to ask of the chosen areas. One that is marked stays until the user takes it back, also when its area is
 * no longer chosen: else leaving the area out would hide it.
 */
export function areaSigns(areas: readonly CareArea[], markedIds: readonly string[]): CareRedFlag[] {
  const asked = careRedFlagsFor(areas);
  return CARE_RED_FLAGS.filter(
    (flag) => flag.area !== 'general' && (asked.includes(flag) || markedIds.includes(flag.id)),
  );
}

/**
 * Every round of the areas' questions starts afresh, but for the signs that forbid training, and for what is known to
 * last: passing over the question doesn't end a pregnancy, heal bones, or undo an accident.
 */
export const lastingSigns = (
  markedIds: readonly string[],
  areas: readonly CareArea[],
  state: ToldPregnancy & Pick<AppState, 'profile'>,
): string[] => {
  const { adaptiveLimits, careMode } = state.profile;
  const known = [
    ...(isPregnant(state) ? [PREGNANT] : []),
    ...(adaptiveLimits?.osteoporosis ? [OSTEOPOROSIS] : []),
    ...(careMode?.clearedSigns ?? []),
  ];
  const forbidding = markedIds.filter((id) => forbidsTraining(careScreeningResult([id])));
  return [...new Set([...forbidding, ...known.filter((id) => asksOf(id, areas))])];
};

const asksOf = (sign: string, areas: readonly CareArea[]): boolean =>
  careRedFlagsFor(areas).some(({ id }) => id === sign);

export type FinishedCareSetup = {
  readonly choices: CareChoices;
  readonly askedGeneralSigns: boolean;
  /** The signs that the user has. */
  readonly marked: readonly string[];
  /** Those that a doctor has cleared. */
  readonly cleared: readonly string[];
  /** Without it only the answers count: they end the stop after a warning sign. */
  readonly enabled: boolean;
  readonly now: string;
};

/** Stores what was set up. Areas that were looked after before keep their progress. */
export function withCareSetup(state: AppState, setup: FinishedCareSetup): AppState {
  const { choices, askedGeneralSigns, enabled, now } = setup;
  const existing = state.profile.careMode;
  const clearedSigns = pastSigns(setup, existing);
  const renewed = {
    ...newCareMode({ ...choices, now }),
    enabled,
    ...(clearedSigns.length > 0 && { clearedSigns }),
  };
  const { careCheckIns: checkIns } = state;
  return withCareMode(
    withBonesAsTold(withPregnancyAsTold(state, setup), setup),
    existing ? continuedCareMode({ existing, renewed, checkIns, askedGeneralSigns }) : renewed,
  );
}

/** Nobody is asked twice about an old accident: what a doctor has cleared of it stays so. */
function pastSigns({ choices, cleared }: FinishedCareSetup, existing: CareMode | undefined): string[] {
  const unasked = existing?.clearedSigns?.filter((id) => !asksOf(id, choices.areas)) ?? [];
  const told = CARE_RED_FLAGS.filter(({ id, isPast }) => isPast && cleared.includes(id));
  return [...unasked, ...told.map(({ id }) => id)];
}

/** All workouts are to spare her, not those of Care mode alone. */
function withPregnancyAsTold(state: AppState, { choices, marked }: FinishedCareSetup): AppState {
  if (!asksOf(PREGNANT, choices.areas)) return state;
  return marked.includes(PREGNANT) ? withPregnancyTold(state) : withPregnancyOver(state);
}

/** What bones can't take, they can't take in any workout, with Care mode or without. */
function withBonesAsTold(state: AppState, { choices, marked }: FinishedCareSetup): AppState {
  const { adaptiveLimits = NO_LIMITS } = state.profile;
  const isTold = marked.includes(OSTEOPOROSIS);
  if (!asksOf(OSTEOPOROSIS, choices.areas) || isTold === (adaptiveLimits.osteoporosis ?? false)) return state;
  return withAdaptiveLimits(state, withLimit(adaptiveLimits, 'osteoporosis', isTold));
}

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
  withCareMode,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { isPregnant, type ToldPregnancy } from '../body/pregnancy';
import { withPregnancyOver, withPregnancyTold } from '../body/tell-pregnancy';

export const CARE_SETUP_STEPS = ['signs', 'areas', 'screen', 'plan'] as const;
export type CareSetupStep = (typeof CARE_SETUP_STEPS)[number];

/** What the user decides in the set-up. */
export type CareChoices = Pick<CareMode, 'areas' | 'plan' | 'sessionMinutes' | 'sessionsPerWeek'> & {
  readonly herniaClearance: boolean;
};

export const MOST_CARE_AREAS = 6;
const PREGNANT = 'pregnant';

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
 * Every round of the areas' questions starts afresh, but for the signs that forbid training, and a pregnancy that is
 * known: passing over the question doesn't end it.
 */
export const lastingSigns = (
  markedIds: readonly string[],
  areas: readonly CareArea[],
  state: ToldPregnancy,
): string[] => [
  ...markedIds.filter((id) => forbidsTraining(careScreeningResult([id]))),
  ...(asksOfPregnancy(areas) && isPregnant(state) ? [PREGNANT] : []),
];

const asksOfPregnancy = (areas: readonly CareArea[]): boolean =>
  careRedFlagsFor(areas).some(({ id }) => id === PREGNANT);

export type FinishedCareSetup = {
  readonly choices: CareChoices;
  readonly askedGeneralSigns: boolean;
  /** The signs that the user has. */
  readonly marked: readonly string[];
  /** Without it only the answers count: they end the stop after a warning sign. */
  readonly enabled: boolean;
  readonly now: string;
};

/** Stores what was set up. Areas that were looked after before keep their progress. */
export function withCareSetup(state: AppState, setup: FinishedCareSetup): AppState {
  const { choices, askedGeneralSigns, enabled, now } = setup;
  const existing = state.profile.careMode;
  const renewed = { ...newCareMode({ ...choices, now }), enabled };
  const { careCheckIns: checkIns } = state;
  return withCareMode(
    withPregnancyAsTold(state, setup),
    existing ? continuedCareMode({ existing, renewed, checkIns, askedGeneralSigns }) : renewed,
  );
}

/** All workouts are to spare her, not those of Care mode alone. */
function withPregnancyAsTold(state: AppState, { choices, marked }: FinishedCareSetup): AppState {
  if (!asksOfPregnancy(choices.areas)) return state;
  return marked.includes(PREGNANT) ? withPregnancyTold(state) : withPregnancyOver(state);
}

import { type CareArea, type CareMode, MS_PER_DAY } from '@velmo/contracts';
import {
  CARE_RED_FLAGS,
  type CareRedFlag,
  type CareScreeningLevel,
  careRedFlagsFor,
  careScreeningResult,
  continuedCareMode,
  isTrainingStopped,
  newCareMode,
  olderAdult,
  withAdaptiveLimits,
  withCareMode,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type {
  CareAnswers,
  CareChoices,
  CareSetupDraft,
  CareSigns,
} from '../../../state/records/care-setup-draft';
import { withPregnancyOver, withPregnancyTold } from '../../nutrition/targets/tell-pregnancy';
import { isPregnant, type ToldPregnancy } from '../../person/body/pregnancy';
import { hasUnplacedPain } from '../plans/unplaced-pain';
import { NO_LIMITS, withLimit } from './adaptive-limits';
import { areasHurting, withoutPainTold } from './told-pain';

export type CareSetupStep = CareAnswers['step'];
export const CARE_SETUP_STEPS: readonly CareSetupStep[] = ['signs', 'areas', 'plan'];

export const MOST_CARE_AREAS = 6;
const PREGNANT = 'pregnant';
const OSTEOPOROSIS = 'osteoporosis';

/**
 * What is answered already when the set-up opens. One that was closed in the middle goes on there, but how somebody feels
 * is asked anew each day, and after a warning sign. Who comes from where they said what hurts finds that chosen.
 */
export function firstCareAnswers(
  state: AppState,
  startAt: CareSetupStep,
  now: string,
  named: CareArea[] = [],
): CareAnswers {
  const { careMode } = state.profile;
  const usual = firstCareChoices(state.profile, now);
  const choices = careMode || named.length === 0 ? usual : { ...usual, areas: named };
  // The usual choice of older people says that no place hurts.
  const isAsked = careMode === undefined && named.length === 0 && hasUnplacedPain(state, now);
  const first: CareAnswers = {
    step: startAt,
    isAgreed: careMode !== undefined,
    choices: isAsked ? { ...choices, areas: [] } : choices,
    signs: { general: [], ofAreas: [], cleared: careMode?.clearedSigns ?? [] },
  };
  if (careMode?.enabled || !state.careSetupDraft) return first;
  const { answeredAtUtc, ...draft } = state.careSetupDraft;
  const left =
    draft.choices.areas.length > 0
      ? draft
      : { ...draft, choices: { ...draft.choices, areas: first.choices.areas } };
  const isOfToday = Date.parse(now) - Date.parse(answeredAtUtc) < MS_PER_DAY;
  if (isOfToday && !isTrainingStopped(state)) return left;
  return { ...first, isAgreed: left.isAgreed, choices: left.choices };
}

/** Keeps a set-up that isn't done, in case the app is closed. */
export const withCareSetupLeft = (state: AppState, careSetupDraft: CareSetupDraft): AppState => ({
  ...state,
  careSetupDraft,
});

/** What is chosen already when the set-up opens. */
export function firstCareChoices(profile: AppState['profile'], now: string): CareChoices {
  const { careMode } = profile;
  const told = areasHurting(profile, now).slice(0, MOST_CARE_AREAS);
  const usual: CareArea[] = olderAdult(profile, now) ? ['gentle_strength'] : [];
  return {
    areas: careMode?.areas ?? (told.length > 0 ? told : usual),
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

/** Whether the user has said which signs they have, or that they have none. */
export const isAnswered = (signs: CareSigns, of: 'general' | 'ofAreas'): boolean =>
  signs[of].length > 0 || (signs.denied?.includes(of) ?? false);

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
export function withCareSetup(
  { careSetupDraft: _done, ...state }: AppState,
  setup: FinishedCareSetup,
): AppState {
  const { choices, askedGeneralSigns, enabled, now } = setup;
  const existing = state.profile.careMode;
  const clearedSigns = pastSigns(setup, existing);
  const renewed = {
    ...newCareMode({ ...choices, now }),
    enabled,
    ...(clearedSigns.length > 0 && { clearedSigns }),
    ...(existing && !enabled && { switchedOffAtUtc: existing.switchedOffAtUtc ?? now }),
  };
  const { careCheckIns: checkIns } = state;
  const cared = enabled ? withoutPainTold(state, choices.areas) : state;
  return withCareMode(
    withBonesAsTold(withPregnancyAsTold(cared, setup), setup),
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

/*
 * Puts together what the cloud coach is told with a request, starting from the state that coach
 * actions are checked against and adding targets, places, notices and the memory. Failure has two
 * levels: an invalid memory is left out, while a context that the schema refuses becomes null.
 */
import {
  COACH_ACTIONS_VERSION,
  type CoachMemory,
  type CoachUserContext,
  coachUserContextSchema,
  cutText,
  localDay,
} from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { targetsForDay } from '../../nutrition/targets/planned-targets';
import { isStartingDay } from '../../nutrition/targets/starting-targets';
import type { Nutrition } from '../actions/action-check';
import { coachActionState } from '../actions/action-state';
import { coachMemoryFor } from './coach-memory';

type Told = Parameters<typeof coachActionState>[0] &
  Pick<
    AppState,
    'languageTag' | 'targets' | 'nutritionPlan' | 'timezone' | 'liftGoals' | 'sessions' | 'sets'
  >;

const LONGEST_PLACE_NAME = 80;
const MOST_NOTICES = 30;

/** What the cloud coach gets with every request; null when it wouldn't be accepted. */
export function coachUserContext(
  state: Told,
  now: string,
  currentExerciseId?: string,
): CoachUserContext | null {
  // The two renamed fields are taken out here only to keep them from travelling along in seen.
  const {
    places,
    recentNotices = [],
    needsProfessional: _professional,
    isUnderweight: _thin,
    nutrition,
    ...seen
  } = coachActionState(state, now);
  // Targets belong to the user's own day: 23:00 UTC on 9 March is already the 10th in Cairo.
  const today = localDay(now, state.timezone);
  const { energyKcal, proteinG, carbG, fatG } = targetsForDay(state, today);
  const memory = memoryOf(state, now);
  // A failed parse has no data, so the default turns it into null. Keys written after seen replace
  // any of the same name, and notices are cut from the front to keep the latest 30.
  const { data = null } = coachUserContextSchema.safeParse({
    ...seen,
    ...(nutrition && { nutrition: withoutUnit(nutrition) }),
    version: COACH_ACTIONS_VERSION,
    nowUtc: now,
    ...(state.languageTag && { languageTag: state.languageTag }),
    // The numbers that everybody begins with are nobody's targets.
    ...(!isStartingDay(state, today) && { targets: { energyKcal, proteinG, carbG, fatG } }),
    places: places.map(({ id, name }) => ({ id, name: cutText(name, LONGEST_PLACE_NAME) })),
    ...(memory && { memory }),
    recentNotices: recentNotices.slice(-MOST_NOTICES),
    ...(currentExerciseId !== undefined && { currentExerciseId }),
  });
  return data;
}

/** The coach is given kilograms, and gives them. */
const withoutUnit = ({ unit: _, ...nutrition }: Nutrition) => nutrition;

/**
 * coachMemoryFor throws on invalid input, and catching it here keeps one overlong id from costing
 * the user the whole context.
 */
function memoryOf(state: Told, now: string): CoachMemory | undefined {
  try {
    return coachMemoryFor({ ...state, now });
  } catch {
    // The coach can answer without it, only less to the point.
    return undefined;
  }
}

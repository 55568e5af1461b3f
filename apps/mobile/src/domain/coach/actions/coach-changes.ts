import type { CoachAction, CoachActionKind } from '@velmo/contracts';
import { EQUIPMENT, isListedEquipment, setEquipmentArea } from '@velmo/exercise-catalog';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { plannedAnew } from '../../basics/planned-anew';
import { withNutritionChanges } from '../../nutrition/requested-changes';
import { setEquipmentStatus } from '../../person/places/equipment-status';
import { switchGym } from '../../person/places/gyms';
import { physiqueSettings } from '../../progress/physique/physique-checks';
import { givenPrefs } from '../notices/notice-prefs';
import type { ActionCheck, ActionOf, TouchedPart } from './action-check';
import { checkAdjustment, checkEndAdjustments, checkPhysiqueFocus, checkTuning } from './adjustment-actions';
import { checkAppSettings, checkPhysiqueSettings, checkSession } from './app-actions';
import { checkExercises } from './exercises-action';
import { checkFormula } from './formula-action';
import { checkLimits } from './limits-action';
import { checkNotifications, checkNotify } from './notice-actions';
import { checkNutrition, checkNutritionGoal, checkNutritionTargets } from './nutrition-actions';
import { withNutritionGoal, withNutritionTargets } from './nutrition-changes';
import { checkEquipment, checkPlace } from './place-actions';
import { checkProgram } from './program-action';
import { checkSchedule } from './schedule-action';
import { checkDeload, checkSettings } from './training-actions';

/** What an undo puts back of each part. */
export const TOUCHED_KEYS: Readonly<Record<TouchedPart, readonly (keyof AppState)[]>> = {
  equipment: ['equipment', 'gymProfiles'],
  place: ['equipment', 'gymProfiles'],
  // Targets follow a goal, and planned meals whatever is eaten by.
  nutrition: [
    'nutritionPrefs',
    'nutritionFormula',
    'nutritionBody',
    'nutritionPlan',
    'targets',
    'nutritionReview',
    'allergies',
  ],
  physiqueSettings: ['physiqueSettings'],
  notifications: ['notifications', 'notificationPrefs'],
  appSettings: ['voiceCues', 'largeMode', 'mascot', 'workoutEffortScale'],
  // Messages are taken back by their ids, and hints are for whoever makes the next workout.
  coachNotices: [],
  session: [],
};

/** One kind of change that the coach can make. */
export type CoachChange<Kind extends CoachActionKind> = {
  /** Whether it may be made, and how the user is told of it. */
  readonly check: ActionCheck<Kind>;
  readonly apply: (state: AppState, action: ActionOf<Kind>, now: string) => AppState;
  /** Null for the training profile alone. */
  readonly touches: TouchedPart | null;
};

/** The check hands on all of it: a new profile, a message for later, or hints for one workout. */
const allInCheck = <Kind extends CoachActionKind>(
  check: ActionCheck<Kind>,
  touches: TouchedPart | null = null,
): CoachChange<Kind> => ({ check, apply: (state) => state, touches });

const changeEquipment: CoachChange<'equipment'>['apply'] = (state, action, now) => {
  const { present, absent, areasOn, areasOff } = action;
  const sessionId = activeWorkout(state)?.id ?? null;
  let { equipment } = state;
  // A whole area goes first: what is said of a single thing in it holds.
  for (const area of areasOn) equipment = setEquipmentArea(equipment, area, true, LISTED_EQUIPMENT);
  for (const area of areasOff) equipment = setEquipmentArea(equipment, area, false, LISTED_EQUIPMENT);
  for (const id of present) {
    equipment = setEquipmentStatus(equipment, id, 'present', sessionId, now, state.timezone);
  }
  for (const id of absent) {
    equipment = setEquipmentStatus(equipment, id, 'absent', sessionId, now, state.timezone);
  }
  return { ...plannedAnew(state), equipment };
};

const LISTED_EQUIPMENT = EQUIPMENT.map(({ id }) => id).filter(isListedEquipment);

const changeAppSettings: CoachChange<'appSettings'>['apply'] = (state, action) => {
  const { voiceCues, largeMode, mascot, workoutEffortScale } = action;
  return {
    ...state,
    ...(voiceCues !== null && { voiceCues }),
    ...(largeMode !== null && { largeMode }),
    ...(mascot !== null && { mascot }),
    ...(workoutEffortScale !== null && { workoutEffortScale }),
  };
};

/** All that the coach can change. */
export const COACH_CHANGES: { readonly [Kind in CoachActionKind]: CoachChange<Kind> } = {
  formula: allInCheck(checkFormula),
  schedule: allInCheck(checkSchedule),
  program: allInCheck(checkProgram),
  adjustment: allInCheck(checkAdjustment),
  endAdjustments: allInCheck(checkEndAdjustments),
  tuning: allInCheck(checkTuning),
  exercises: allInCheck(checkExercises),
  settings: allInCheck(checkSettings),
  deload: allInCheck(checkDeload),
  limits: allInCheck(checkLimits),
  physiqueFocus: allInCheck(checkPhysiqueFocus),
  notify: allInCheck(checkNotify, 'coachNotices'),
  session: allInCheck(checkSession, 'session'),
  equipment: { check: checkEquipment, apply: changeEquipment, touches: 'equipment' },
  place: {
    check: checkPlace,
    apply: (state, { placeId }) => switchGym(state, placeId),
    touches: 'place',
  },
  nutrition: {
    check: checkNutrition,
    apply: (state, { changes }, now) => withNutritionChanges(state, changes, now),
    touches: 'nutrition',
  },
  nutritionGoal: { check: checkNutritionGoal, apply: withNutritionGoal, touches: 'nutrition' },
  nutritionTargets: { check: checkNutritionTargets, apply: withNutritionTargets, touches: 'nutrition' },
  physiqueSettings: {
    check: checkPhysiqueSettings,
    apply: (state, { everyWeeks, reminders }) => ({
      ...state,
      physiqueSettings: {
        ...physiqueSettings(state),
        ...(everyWeeks !== null && { everyWeeks }),
        ...(reminders !== null && { reminders }),
      },
    }),
    touches: 'physiqueSettings',
  },
  notifications: {
    check: checkNotifications,
    apply: (state, { enabled, prefs }) => ({
      ...state,
      notifications: enabled ?? state.notifications,
      notificationPrefs: { ...state.notificationPrefs, ...givenPrefs(prefs) },
    }),
    touches: 'notifications',
  },
  appSettings: {
    check: checkAppSettings,
    apply: changeAppSettings,
    touches: 'appSettings',
  },
};

/** The record of an action's kind. */
export const changeOf = <Kind extends CoachActionKind>({ kind }: ActionOf<Kind>): CoachChange<Kind> =>
  COACH_CHANGES[kind as Kind];

const BESIDE_WORKOUTS: readonly (TouchedPart | null)[] = [
  'nutrition',
  'physiqueSettings',
  'notifications',
  'appSettings',
  'coachNotices',
];

/** Whether all that is proposed leaves workouts as they are, as larger letters do. */
export const leavesWorkouts = (proposed: { readonly actions: readonly CoachAction[] } | null): boolean =>
  proposed?.actions.every((action) => BESIDE_WORKOUTS.includes(changeOf(action).touches)) ?? false;

import {
  type CoachSessionHints,
  emptyCoachSessionHints,
  emptyTrainingFormulaChange,
  type TrainingMix,
} from '@velmo/contracts';
import { recommendedTrainingMix } from '@velmo/training-engine';
import fc from 'fast-check';
import { expect, it, test } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { buildWeekPlan } from '../../nutrition/planning/week-plan';
import { nutritionPrefs } from '../../nutrition/preferences';
import { addGym, gymsForState, switchGym } from '../../person/places/gyms';
import { withCoachNotices } from '../notices/from-coach/waiting-notices';
import { applyCoachActions } from './apply-actions';
import { COACH_CHANGES, TOUCHED_KEYS } from './coach-changes';
import type { CoachFollowUp } from './follow-up';
import { type CoachActionsUndo, undoCoachActions } from './undo-actions';

const now = '2026-03-10T07:00:00.000Z';
const options = { now, source: 'coach_local' } as const;

const fresh: AppState = { ...initialState(), timezone: 'Africa/Cairo', notifications: true };
const home = fresh.equipment.id;
const state = switchGym(addGym(fresh, 'club', 'Club'), home);

const formula = { kind: 'formula', change: { ...emptyTrainingFormulaChange(), targetRir: 3 } };
const appSettings = {
  ...{ kind: 'appSettings', voiceCues: null, largeMode: true, mascot: false, workoutEffortScale: null },
};
const toClub = { kind: 'place', placeId: 'club' };
const noBarbell = { kind: 'equipment', present: [], absent: ['barbell'], areasOn: [], areasOff: [] };
const message = {
  ...{ kind: 'notify', topic: 'checkin', title: 'Hi', body: 'How is it?', delayHours: null, path: '/coach' },
};
const photos = { kind: 'physiqueSettings', everyWeeks: 6, reminders: null };
const quiet = { kind: 'notifications', enabled: false, prefs: { coach: true } };

const followUp: CoachFollowUp = {
  idPrefix: 'coach-checkin-change',
  topic: 'workout',
  path: '/coach',
  delayHours: 168,
  reason: { ar: 'متابعة', en: 'A follow-up' },
  title: { ar: 'إيه الأخبار؟', en: 'How is it?' },
  body: { ar: 'قولّي', en: 'Tell me' },
};

it('takes all that a list changed back', () => {
  const actions = [formula, toClub, noBarbell, appSettings, photos, message, quiet];
  const applied = applyCoachActions(state, actions, { ...options, followUps: [followUp] });
  expect(applied.review.ok).toBe(true);
  expect(applied.review.checks[2]?.lines[0]?.en).toContain('Not at Club: ');
  // Nobody agrees to a message that they haven't read.
  expect(applied.review.checks[5]?.lines[0]?.en).toBe('Message from Kivo: “Hi • How is it?”');
  expect(applied.state).toMatchObject({
    equipment: { id: 'club', availability: { barbell: 'absent' } },
    profile: { equipmentProfileId: 'club', trainingFormula: { targetRir: 3 } },
    largeMode: true,
    mascot: false,
    notifications: false,
    physiqueSettings: { everyWeeks: 6, reminders: true },
    coachNotices: [{ topic: 'checkin' }],
  });
  const { profile, coachNotices, coachNoticeLog, ...undone } = undoCoachActions(applied.state, applied.undo);
  const { profile: before, ...rest } = state;
  expect(undone).toEqual(rest);
  expect(profile).toEqual({ ...before, preferenceVersion: profile.preferenceVersion });
  expect([coachNotices, coachNoticeLog]).toEqual([[], []]);
});

/** One of each kind that changes more than the training profile. */
const SAMPLES: Readonly<Record<string, object>> = {
  equipment: noBarbell,
  place: toClub,
  nutrition: {
    kind: 'nutrition',
    changes: [
      { field: 'preferences', value: { allergies: ['milk'] } },
      { field: 'formula', value: { proteinGPerKg: 2 } },
      { field: 'regenerate', scope: 'week' },
    ],
  },
  nutritionGoal: { kind: 'nutritionGoal', goal: 'lose', targetsMode: 'smart' },
  nutritionTargets: { kind: 'nutritionTargets', energyKcal: 1800, proteinG: 110, carbG: 190, fatG: 65 },
  physiqueSettings: photos,
  notifications: quiet,
  appSettings,
};
const KINDS = Object.entries(COACH_CHANGES).flatMap(([kind, { touches }]) =>
  touches && TOUCHED_KEYS[touches].length > 0 ? kind : [],
);

test.each(KINDS)('takes back all that a change of %s does', (kind) => {
  const body = { sex: 'female', heightCm: 165, birthYear: 1994, context: 'none' } as const;
  const nutritionBody = { ...body, goal: 'maintain', targetsMode: 'manual' } as const;
  const weighed = { ...state, nutritionBody, bodyweights: [{ id: 'w', date: now, kg: 70 }] };
  const week = buildWeekPlan(weighed, now, { id: 'mine' });
  const eater: AppState = { ...weighed, ...(week.ok && { nutritionPlan: week.plan }) };
  const { state: after, undo } = applyCoachActions(eater, [SAMPLES[kind]], options);
  expect(after).not.toEqual(eater);
  expect({ ...undoCoachActions(after, undo), profile: eater.profile }).toEqual(eater);
});

it('gets back to where it was from any chain of lists', () => {
  const draft = { muscles: [], exerciseNames: [], exerciseIds: [], regions: [], weeks: null };
  const noMilk = { field: 'preferences', value: { allergies: ['milk'] } };
  const action = fc.constantFrom<object>(
    formula,
    toClub,
    { ...toClub, placeId: home },
    noBarbell,
    photos,
    quiet,
    { kind: 'deload', on: true },
    { kind: 'settings', change: { style: 'calisthenics' } },
    { kind: 'settings', change: { style: 'crossfit', tempoPreference: 'slow' } },
    { kind: 'adjustment', draft: { ...draft, kind: 'focusMuscle', muscles: ['quadriceps'] } },
    { kind: 'adjustment', draft: { ...draft, kind: 'injury', regions: ['knee'] } },
    { kind: 'nutrition', changes: [noMilk] },
    { kind: 'nutrition', changes: [{ field: 'formula', value: { proteinGPerKg: 2 } }] },
  );
  const eater = { ...state, nutritionPrefs: nutritionPrefs(state, now) };
  const lists = fc.array(fc.array(action, { maxLength: 6 }), { minLength: 1, maxLength: 4 });
  fc.assert(
    fc.property(lists, (chain) => {
      const undos: CoachActionsUndo[] = [];
      const after = chain.reduce<AppState>((before, actions) => {
        const applied = applyCoachActions(before, [appSettings, ...actions], options);
        undos.unshift(applied.undo);
        return applied.state;
      }, eater);
      const undone = undos.reduce(undoCoachActions, after);
      const { preferenceVersion } = undone.profile;
      expect(undone).toEqual({ ...eater, profile: { ...eater.profile, preferenceVersion } });
    }),
  );
});

it('leaves single things as they were told, whatever happens to their area', () => {
  const equipment = {
    ...{ kind: 'equipment', present: ['leg_press'], absent: ['barbell'] },
    ...{ areasOn: ['weights'], areasOff: ['machines'] },
  };
  const { availability } = applyCoachActions(state, [equipment], options).state.equipment;
  expect(availability).toMatchObject({ leg_press: 'present', barbell: 'absent', cable: 'absent' });
});

it('keeps what was edited since, and never a half of the places', () => {
  const { state: after, undo } = applyCoachActions(state, [toClub, appSettings], options);
  const edited = { ...after, mascot: true, equipment: { ...after.equipment, name: 'Club 2' } };
  const undone = undoCoachActions(edited, undo);
  expect(undone.mascot).toBe(true);
  expect(undone.largeMode).toBeUndefined();
  expect(undone.equipment.id).toBe('club');
  expect(gymsForState(undone)).toEqual(gymsForState(edited));
});

it('leaves a workout at its place', () => {
  const { state: after, undo } = applyCoachActions(state, [toClub, appSettings], options);
  const training = { ...after, sessions: [{ status: 'active' }] } as unknown as AppState;
  const undone = undoCoachActions(training, undo);
  expect(undone).toMatchObject({ equipment: { id: 'club' }, profile: { equipmentProfileId: 'club' } });
  expect(undone.largeMode).toBeUndefined();
});

it('undoes nothing once a setting of the profile was edited', () => {
  const { state: after, undo } = applyCoachActions(state, [formula, appSettings], options);
  const edited = { ...after, profile: { ...after.profile, trainingFormula: { targetRir: 1 } } };
  expect(() => undoCoachActions(edited, undo)).toThrow('changed');
});

test.each<[unknown, string[], string]>([
  [[], [], 'NO_VALID_ACTION'],
  [[formula], ['medical'], 'SAFETY_BLOCKED'],
  [[{ kind: 'nutrition', changes: [{ field: 'regenerate', scope: 'week' }] }], [], 'NUTRITION_UNSET'],
])('%j under %j fails with %s', (actions, safetyFlags, issue) => {
  expect(() => applyCoachActions(state, actions, { ...options, safetyFlags })).toThrow(issue);
});

it('asks for the phone’s permission only when notices go on', () => {
  const on = { ...quiet, enabled: true };
  const asks = (notifications: boolean) =>
    applyCoachActions({ ...state, notifications }, [on], options).needsNotificationPermission;
  expect([asks(true), asks(false)]).toEqual([false, true]);
});

it('plans a follow-up only where there is room for one', () => {
  const idsAfter = (changes: Partial<AppState>) =>
    applyCoachActions({ ...state, ...changes }, [formula], { ...options, followUps: [followUp] }).undo
      .noticeIds;
  expect(idsAfter({})).toEqual(['coach-checkin-change-tbo8s0']);
  expect(idsAfter({ notificationPrefs: { coach: false } })).toEqual([]);
});

it('hands on the last hints for the next workout, with all the pain that was told and no extra work for it', () => {
  const hints = emptyCoachSessionHints();
  const session = (changes: Partial<CoachSessionHints>) => ({
    kind: 'session',
    hints: { ...hints, ...changes },
  });
  const actions = [
    session({ painRegions: ['knee'], todayDurationMinutes: 60 }),
    session({
      painRegions: ['hip'],
      todayDurationMinutes: 30,
      muscleEmphasis: [
        { muscleId: 'quadriceps', weight: 2 },
        { muscleId: 'lats', weight: 2 },
      ],
    }),
  ];
  const applied = applyCoachActions(state, actions, options);
  expect(applied.session).toEqual({
    ...hints,
    painRegions: ['knee', 'hip'],
    todayDurationMinutes: 30,
    muscleEmphasis: [{ muscleId: 'lats', weight: 2 }],
  });
  expect(applied.state).toBe(state);
});

it('keeps ten messages, and none that is a day late', () => {
  const [notice] = applyCoachActions(state, [message], options).state.coachNotices ?? [];
  if (!notice) throw new Error('no notice');
  const waiting = Array.from({ length: 10 }, (_, index) => ({ ...notice, id: `notice-${index}` }));
  const late = { ...notice, id: 'late', atUtc: '2026-03-09T06:00:00.000Z' };
  const idsOf = (coachNotices: AppState['coachNotices']) =>
    withCoachNotices({ ...(coachNotices && { coachNotices }) }, [notice], now).coachNotices?.map(
      ({ id }) => id,
    );
  expect(idsOf(waiting)).toEqual([...waiting.slice(1).map(({ id }) => id), notice.id]);
  expect(idsOf([late, notice])).toEqual([notice.id]);
});

it('leaves the seventh day free for who agrees to six workouts a week, unless they have chosen their cardio', () => {
  const cardioWith = (chosen: Partial<TrainingMix>) => {
    const trainingMix = { ...recommendedTrainingMix(state.profile, now), ...chosen };
    const person = { ...state, profile: { ...state.profile, trainingMix } };
    const sixDays = { kind: 'schedule', daysPerWeek: 6, weekdays: null, durationMinutes: null };
    return applyCoachActions(person, [sixDays], options).state.profile.trainingMix?.cardioDaysPerWeek;
  };
  expect(cardioWith({})).toBe(0);
  expect(cardioWith({ cardioDaysPerWeek: 2 })).toBe(2);
});

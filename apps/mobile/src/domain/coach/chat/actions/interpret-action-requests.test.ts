import type { CoachAction, CoachActionKind, TrainingProfile } from '@velmo/contracts';
import { describe, expect, it, test } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { coachActionState } from '../../actions/action-state';
import { validateCoachActions } from '../../actions/validate-actions';
import { foldMessage } from '../fold-message';
import { hourOf } from './clock-words';
import { interpretActionRequests } from './interpret-action-requests';

const now = '2026-05-04T10:00:00.000Z';
const start = initialState();
const profile: TrainingProfile = {
  ...start.profile,
  scheduledWeekdays: [0, 2, 4],
  daysPerWeek: 3,
  durationMinutes: 45,
  experience: 'intermediate',
};
const { equipment } = start;
const state = {
  ...coachActionState(start, now),
  profile,
  places: [
    { id: equipment.id, name: 'Gym' },
    { id: 'flat', name: 'البيت' },
  ],
  nutrition: { enabled: true, goal: 'maintain', prefs: { ...nutritionPrefs(start, now), snacks: 1 } },
} as const;

const ask = (message: string, changed: Partial<TrainingProfile> = {}, seen: object = {}) =>
  interpretActionRequests(foldMessage(message), {
    profile: { ...profile, ...changed },
    now,
    state: { ...state, ...seen },
  });

/** What the only action of a message sets. */
const setBy = (message: string, changed?: Partial<TrainingProfile>, seen?: object) => {
  const actions = ask(message, changed, seen)?.actions ?? [];
  const [action] = actions;
  return actions.length > 1 ? actions : action && given(action);
};

/** Without what the action leaves as it is. */
const given = (action: CoachAction): object =>
  Object.fromEntries(
    Object.entries(action).filter(
      ([, value]) => value !== null && !(Array.isArray(value) && value.length === 0),
    ),
  );

const weekdays = (...days: number[]) => ({ kind: 'schedule', weekdays: days });
const goal = (wanted: string) => ({ kind: 'nutritionGoal', goal: wanted });
const notices = (prefs: object) => ({ kind: 'notifications', prefs });
const at = (reminderTime: string) => notices({ reminderTime, smartTime: false });
const app = (settings: object) => ({ kind: 'appSettings', ...settings });
const level = (experience: string) => ({ kind: 'program', experience });

test.each<[string, object]>([
  ['عايز أخس', goal('lose')],
  ['أنا تخين وعايز أخس', goal('lose')],
  ['i dont want to gain weight i want to lose it', goal('lose')],
  ['مش قادر أخس خالص', goal('lose')],
  ['أريد إنقاص وزني', goal('lose')],
  ['عايز ازيد في الوزن', goal('gain')],
  ['i want to bulk', goal('gain')],
  ['فكرني بالميه كل ساعتين', notices({ hydration: true })],
  ['متفكرنيش بالميه', notices({ hydration: false })],
  ['لا تذكرني بشرب الماء', notices({ hydration: false })],
  ['stop the water reminders', notices({ hydration: false })],
  ['بطل تبعتلي اشعارات', { kind: 'notifications', enabled: false, prefs: {} }],
  ['remind me to train at 7 pm', at('19:00')],
  ['فكرني بالتمرين الساعة ٧ ونص الصبح', at('07:30')],
  ['فكرني ١٢ بالليل', at('00:00')],
  ['فكرني الساعة تمانية بالليل', at('20:00')],
  ['no notifications after 10 at night', notices({ quietStart: '22:00' })],
  ['مش عايز إشعارات بعد الساعة ١٢', notices({ quietStart: '00:00' })],
  ['no notifications after 22', notices({ quietStart: '22:00' })],
  ['too many notifications', notices({ maxPerDay: 1, motivation: false })],
  ['Monday, Wednesday and Friday', weekdays(1, 3, 5)],
  ['هتمرن الحد و الاتنين و الخميس', weekdays(0, 1, 4)],
  ["I can't train on Tuesday", weekdays(0, 4, 1)],
  ['مش فاضي غير الجمعة والسبت', weekdays(5, 6)],
  ['can i move my tuesday workout to wednesday', weekdays(0, 3, 4)],
  ['ممكن اغير يوم الثلاثاء للسبت', weekdays(0, 6, 4)],
  ['make my rest days tuesday and sunday', weekdays(4, 1, 6)],
  ['معنديش وقت غير التلات والجمعه', weekdays(2, 5)],
  ['we have a new air bike', { kind: 'equipment', present: ['air_bike'] }],
  ['بقيت اتمرن في البيت', { kind: 'place', placeId: 'flat' }],
  ['صور المتابعة كل ٥ اسابيع', { kind: 'physiqueSettings', everyWeeks: 4 }],
  ['stop the photo reminders', { kind: 'physiqueSettings', reminders: false }],
  ['work on my chest like the photos said', { kind: 'physiqueFocus', muscles: ['chest'] }],
  ['أنا مبتدئ', level('beginner')],
  ['i am advanced', level('advanced')],
  ['متكلمنيش في التمرين', app({ voiceCues: false })],
  ['الخط صغير', app({ largeMode: true })],
  ['hide the mascot', app({ mascot: false })],
  ['use RIR instead of RPE', app({ workoutEffortScale: 'rir' })],
])('"%s" asks for one change', (message, change) => {
  expect(setBy(message)).toEqual(change);
});

test.each([
  'التمرين مش طويل اوي',
  'cooking takes too long',
  'my workouts are too long, make them 30 minutes',
  "I don't want to gain weight",
  'عندي زيادة في الوزن',
  'مش جعان',
  'عندي مشاكل في النوم',
  "don't stop the reminders",
  'متوقفش التذكير',
  'remind me what my max was',
  'i trained monday and wednesday',
  'I play football on Monday and Thursday',
  "i'm not a beginner anymore",
  'وزن متوسط',
  "I'm tired, no energy",
  'ثبت الوزن في كل المجموعات',
  'i love training in the morning',
  'i hate burpees',
  'no smith machine here',
  'no reminder on fridays',
  'we have leg press day tomorrow',
  'what is rpe',
  'ساعدني',
])('"%s" asks for no change of the app', (message) => {
  expect(ask(message)).toBeNull();
});

test.each<[string, string, Partial<TrainingProfile>?]>([
  ['maintain my weight', 'already your food goal'],
  ['فكرني الساعة 8 من فضلك', '8 a.m. or p.m.?'],
  ['no training on fridays', 'already a rest day'],
  ["can't train on sunday", 'only training day', { scheduledWeekdays: [0] }],
  ["I'm intermediate", 'already your level'],
])('"%s" is answered', (message, answer, changed) => {
  const set = ask(message, changed);
  expect(set?.actions).toEqual([]);
  expect((set?.reply ?? set?.clarification)?.en).toContain(answer);
});

describe('food', () => {
  it('is eased for who is always hungry', () => {
    const nutrition = {
      ...state.nutrition,
      goal: 'lose',
      formula: { proteinGPerKg: 1.6, rateKgPerWeek: 0.5 },
    };
    expect(setBy('انا جعان علطول', {}, { nutrition })).toEqual({
      kind: 'nutrition',
      changes: [
        { field: 'formula', value: { proteinGPerKg: 1.8, rateKgPerWeek: 0.25 } },
        { field: 'preferences', value: { snacks: 2 } },
        { field: 'regenerate', scope: 'week' },
      ],
    });
  });

  it.each([
    ['kg', 'Weight change: 0.25 kg a week'],
    ['lb', 'Weight change: 0.6 lb a week'],
  ])('changes at a pace told in %s', (unit, line) => {
    const nutrition = { ...state.nutrition, goal: 'lose', formula: { rateKgPerWeek: 0.5 }, unit };
    const asked = ask('i want to lose weight more slowly with my food', {}, { nutrition });
    expect(asked?.lines?.map(({ en }) => en)).toContain(line);
  });

  it.each([
    ["i'm allergic to peanuts, sesame and shrimp", ['peanut', 'sesame', 'shellfish']],
    ['عندي حساسية من اللبن و البيض وعايز أخس', ['milk', 'egg']],
  ])('loses no allergy of "%s"', (message, allergies) => {
    expect(JSON.stringify(ask(message)?.actions)).toContain(JSON.stringify({ allergies }));
  });

  it('needs its set-up first', () => {
    expect(ask('i am always hungry', {}, { nutrition: undefined })?.reply?.en).toContain(
      'finish the one-minute setup',
    );
  });
});

it('hands on what it did not understand', () => {
  expect(ask('i need more chest and back, hide the mascot. less legs')?.remaining).toBe(
    'i need more chest and back, less legs',
  );
});

it('asks only for what the app accepts', () => {
  const message =
    'i want to lose weight, always hungry, remind me at 7pm, train me monday and thursday, ' +
    'i train at home, photos every 2 weeks, i am a beginner, hide the mascot';
  const actions = ask(message)?.actions ?? [];
  const kinds: CoachActionKind[] = actions.map(({ kind }) => kind);
  expect(kinds).toEqual([
    'nutritionGoal',
    'schedule',
    'place',
    'physiqueSettings',
    'program',
    'nutrition',
    'notifications',
    'appSettings',
  ]);
  for (const action of actions) {
    const review = validateCoachActions({ now, source: 'coach_local', state, actions: [action] });
    expect([action.kind, review.checks[0]?.issues ?? []]).toEqual([action.kind, []]);
  }
});

test.each<[string, string | undefined, string | undefined, string | null]>([
  ['8', undefined, 'pm', '20:00'],
  ['٧', '٣٠', 'ص', '07:30'],
  ['4', undefined, 'العصر', '16:00'],
  ['12', undefined, 'am', '00:00'],
  ['12', undefined, undefined, '12:00'],
  ['18', undefined, undefined, '18:00'],
  ['2', undefined, 'بالليل', '02:00'],
  ['7', undefined, 'الضهر', null],
  ['8', undefined, undefined, null],
  ['25', undefined, 'pm', null],
])('the hour %s:%s %s is %s', (hour, minutes, period, time) => {
  expect(hourOf(hour, minutes, period)).toBe(time);
});

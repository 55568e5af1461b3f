/*
 * Sends whole messages, English and Arabic, through `answerOnPhone` and checks both what is done
 * about them and what stays untouched. The cases start from one state and one moment, so the dates
 * and weekdays they expect follow from those two. `toMatchObject` looks only at the fields a row
 * names, so `null` or an empty list in a row says that nothing of that sort may come. Later tests
 * also pick an offered choice or search the changes as text, and the last ones expect nothing for
 * mere talk.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { answerOnPhone } from '../answer';
import { NO_REVIEW } from '../review';

/**
 * A Wednesday: "tomorrow" is the 11th and "friday" the 12th, so the dates in the rows have to move
 * along with it.
 */
const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = initialState();
/**
 * Days 3 and 4 lie next to each other, which gives the wish for no two days in a row something to
 * change.
 */
const STATE = {
  ...FRESH,
  nutritionPrefs: nutritionPrefs(FRESH, NOW),
  profile: { ...FRESH.profile, daysPerWeek: 4, scheduledWeekdays: [1, 3, 4, 6], durationMinutes: 45 },
};
/**
 * No answer at all counts as `NO_REVIEW`, so a row can still compare its fields.
 */
const reviewOf = (message: string) =>
  answerOnPhone(STATE, { message, now: NOW, forCloud: false })?.review ?? NO_REVIEW;

/**
 * Lists have to agree in length too: a second adjustment, or the calves among the muscles where
 * they shall stay, fails the row.
 */
const adjusted = (adjustment: object) => ({ patch: { programAdjustments: { add: [adjustment] } } });

it.each<[string, object]>([
  [
    'عايز اكبر دراعي بس مش عايز وقت التمرين يزيد',
    { proposal: adjusted({ muscles: ['biceps', 'triceps'] }), actions: null },
  ],
  [
    'شيل تمارين الرجل هالاسبوع بس لا تشيل السمانه',
    { proposal: adjusted({ muscles: ['quadriceps', 'hamstrings', 'glutes'] }), actions: null },
  ],
  ['drop cardio but keep the warm up', { settings: { change: { trainingMix: { weeklyCardioMinutes: 0 } } } }],
  ['قلل المجموعات خليها ٣ بدل ٤', { proposal: { patch: { trainingFormula: { setsPerExercise: 3 } } } }],
  ['add one more day but keep it light', { hints: null, unhandled: ['keep it light'] }],
  ['3 meals, no snacking, and dinner before 7', { unhandled: ['dinner before 7'] }],
  ["swap dinner, i don't feel like fish", { actions: null, place: '/nutrition-plan' }],
  ['معنديش وقت النهارده خليه بكره', { hints: { restDays: ['2026-06-10'], durationMinutes: null } }],
  [
    "can't do thursday this week, friday works",
    { hints: { restDays: ['2026-06-11'], makeUpDay: '2026-06-12' } },
  ],
  ['half hour sessions monday to thursday, saturday can be longer', { proposal: null, actions: null }],
  ['go easy on me tomorrow, big night tonight', { hints: null }],
  ['إيه رأيك في الكالستنكس', { settings: null }],
  ['انا تعبان النهارده خفف شويه', { hints: { energy: 'low' }, choices: [] }],
  ['اجازه بكره وبعده', { hints: { restDays: ['2026-06-11', '2026-06-12'] } }],
  ['شيل الكروس فيت', { settings: null }],
  ['ابي انحف بس احافظ على عضلي', { unhandled: [], choices: [] }],
  ["move tomorrow's session to saturday", { hints: { restDays: ['2026-06-11'] } }],
  // What is over is no aim, and the day of a race none of training.
  ['خلصت تنشيف وعايز ازيد وزني', { actions: { actions: [{ kind: 'nutritionGoal', goal: 'gain' }] } }],
  [
    'less legs for two weeks, i have a race on saturday',
    { proposal: { patch: expect.not.objectContaining({ goal: expect.anything() }) }, unhandled: [] },
  ],
  ['take the treadmill out of my cardio', { settings: null }],
  ['خليه كارديو', { settings: { change: { trainingMix: { cardioDaysPerWeek: 1 } } } }],
  ['بدل الديدلفت بحاجه احن على ضهري', { swap: { optionIds: expect.not.arrayContaining(['barbell_rdl']) } }],
  ['النهارده دماغي واجعاني خليها على الهادي', { hints: { energy: 'low' }, engine: null }],
  ["i've got the flu and need a week off", { hints: { restDays: { length: 7 } } }],
])('does what is wished for, and leaves alone what shall stay: "%s"', (message, review) => {
  expect(reviewOf(message)).toMatchObject(review);
});

it.each(['no two days in a row please', 'مش عايز اتمرن يومين ورا بعض'])(
  'asks whether fewer days are fine where a free one is to lie between any two: "%s"',
  (message) => {
    // Four days with a free one between any two would need eight, and a week has seven, so one day
    // has to go and he asks first.
    const [choice, ...others] = reviewOf(message).choices;
    expect(others).toEqual([]);
    const picked = answerOnPhone(STATE, { message, now: NOW, forCloud: false, meant: choice?.id })?.review;
    // Three days, with at least one free day between any two, also from the last to the first of
    // the next week.
    expect(picked?.actions?.actions).toMatchObject([{ kind: 'schedule', weekdays: [0, 2, 4] }]);
  },
);

it('asks about half past five, not five', () => {
  const question = { message: 'remind me to train at half five', now: NOW, forCloud: false };
  expect(answerOnPhone(STATE, question)?.reply.en).toMatch(/^5:30 /);
});

it('takes no food out that is only unwanted every day', () => {
  const changes = JSON.stringify(reviewOf('مش عايز فراخ كل يوم').actions);
  expect(changes).toContain('variety');
  // The changes are searched as text, so the word may not turn up at any depth.
  expect(changes).not.toContain('dislike');
});

it('leaves out cheese for who eats no dairy, and only milk for who can’t digest it', () => {
  expect(JSON.stringify(reviewOf('شيل كل منتجات الألبان').actions)).toContain('جبنه');
  expect(JSON.stringify(reviewOf("i'm lactose intolerant").actions)).not.toContain('cheese');
});

it.each([
  'البطل في المسلسل اغمى عليه امبارح',
  'my son picked up my dumbbell and flexed',
  'كنت هشرق في الشاي من الضحك',
  'oh great, burpees again. my favourite',
])('offers nothing to who only tells something: "%s"', (message) => {
  // All has to be as in `NO_REVIEW` but `isRead`, which may be either.
  expect(reviewOf(message)).toMatchObject({ ...NO_REVIEW, isRead: expect.any(Boolean) });
});

/*
 * Sends whole messages through answerOnPhone against one fixed state and moment, then looks at
 * what the review holds. Limits are thus tested by their effect and not by calling the code that
 * reads them. The first tables expect a limited wish to stay closed, the later tests expect
 * exceptions, narrower settings and named days to shape the proposal, actions or hints. The tests
 * share nothing that changes, so their order does not matter.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { answerOnPhone } from '../answer';
import { isOpen, NO_REVIEW } from '../review';
import { AS_HEARD } from '../which-is-meant';

/**
 * A Wednesday, on which the tests that name days rest: "wednesday" is today and "thursday"
 * tomorrow.
 */
const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = initialState();
const STATE = {
  ...FRESH,
  nutritionPrefs: nutritionPrefs(FRESH, NOW),
  profile: { ...FRESH.profile, daysPerWeek: 4, scheduledWeekdays: [1, 3, 4, 6] },
};
/**
 * Falls back to NO_REVIEW where no review comes back, so that a test can read its fields without a
 * check for null.
 */
const reviewOf = (message: string, meant?: string) =>
  answerOnPhone(STATE, { message, now: NOW, forCloud: false, meant })?.review ?? NO_REVIEW;

it.each([
  ['less bread but only at dinner', '/nutrition-plan'],
  ['قلل العيش في العشا بس', '/nutrition-plan'],
  ['vegetarian on fridays', '/nutrition-plan'],
  ['no snacks after 8', '/nutrition-plan'],
  ['لا أريد الخبز اليوم فقط', '/nutrition-plan'],
  ['3ayez akl saree3 yom el etneen bas', '/nutrition-plan'],
  ['no cardio on leg days', '/routines'],
  ['ركز على الكتف يوم الخميس', '/routines'],
  ['زد تمارين الصدر ما عدا يوم الخميس', '/routines'],
  ['4 sets but only for compounds', '/routines'],
  ['rest longer, but only on squats', '/routines'],
  ['خلي الراحة دقيقتين بالليل بس', null],
  ['more chest work only once a week', null],
  ['quick meals only when I am tired', null],
  ['add 20 minutes of cardio after my workout but not running', null],
  ['فكرني أشرب مية بالليل بس', null],
])(
  'does for good what is wanted for a part of the time only once the user says so: "%s"',
  (message, place) => {
    // Asked without a meaning first: the review stays closed, and its one choice is to take the
    // message as heard.
    const asked = reviewOf(message);
    expect([isOpen(asked), asked.place, asked.choices.map(({ id }) => id)]).toEqual([
      false,
      place,
      [AS_HEARD],
    ]);
    // The same message with that choice handed back as its meaning must open, or the user could
    // not get past the question.
    expect(isOpen(reviewOf(message, AS_HEARD))).toBe(true);
  },
);

it.each(['30 minute workouts only when I am tired', 'بلاش سكوات لما أكون تعبان بس'])(
  'changes no workout before its day: "%s"',
  (message) => {
    // Stricter than the table above: not even the choice to do it as heard is left.
    expect(reviewOf(message)).toMatchObject({ proposal: null, hints: null, choices: [] });
  },
);

it('spares what is named as an exception', () => {
  const adjusted = (message: string) => reviewOf(message).proposal?.patch.programAdjustments?.add?.[0];
  // Both halves matter: the barbell squat shows that squats were heard at all, the goblet squat
  // that the exception was spared.
  expect(adjusted('بلاش سكوات إلا الجوبلت سكوات')?.exerciseIds).toContain('barbell_squat');
  expect(adjusted('بلاش سكوات إلا الجوبلت سكوات')?.exerciseIds).not.toContain('goblet_squat');
  expect(adjusted('less leg work except calves')?.muscles).toEqual(['quadriceps', 'hamstrings', 'glutes']);
  // "It" has to mean the chest, though the back is named last, and "for a while" comes out as 4
  // weeks.
  const [asked] = reviewOf('my chest is way ahead of my back, do less of it for a while').choices;
  expect(asked?.name.en).toBe('Less work for chest for 4 weeks');
});

it('keeps within a limit where it can', () => {
  const formula = (message: string) => reviewOf(message).proposal?.patch.trainingFormula;
  // The whole object is compared, so a rest time set for compound lifts as well would fail here.
  expect(formula('90 seconds rest but only for isolation')).toEqual({ isolationRestSeconds: 90 });
  expect(formula('خلي الراحة دقيقتين للتمارين التقيلة ودقيقة للعزل')).toEqual({
    compoundRestSeconds: 120,
    isolationRestSeconds: 60,
  });
  const days = reviewOf('مش عايز اتمرن غير الجمعة والسبت').actions?.actions;
  // Weekdays count from Sunday as 0, so 5 and 6 are Friday and Saturday.
  expect(days).toMatchObject([{ kind: 'schedule', weekdays: [5, 6] }]);
  expect(reviewOf('can we do 5 days for the next month').endsInDays).toBe(30);
});

it("changes nothing about today's workout for another day", () => {
  expect(isOpen(reviewOf('football on friday so no legs on thursday'))).toBe(false);
  expect(reviewOf('no legs on wednesday').hints?.soreness).toHaveLength(3);
});

it('hears one wish where the second half only says more of it', () => {
  const actions = (message: string) => reviewOf(message).actions?.actions;
  expect(reviewOf('instead of the bench press i want dips').swap).toMatchObject({ optionIds: ['dip'] });
  // "Not every day" must not turn rice into a lasting dislike.
  expect(actions('swap rice for potatoes but not every day')).not.toMatchObject([
    { changes: [{ field: 'dislike' }] },
  ]);
  expect(reviewOf('ليه النهارده مفيش بنش في التمرين؟').missingEquipment).toEqual([]);
  // The 22nd, the day of the return, is no rest day: four days from the 18th to the 21st.
  expect(reviewOf("i'm away on the 18th and back on the 22nd").hints?.restDays).toEqual([
    '2026-06-18',
    '2026-06-19',
    '2026-06-20',
    '2026-06-21',
  ]);
});

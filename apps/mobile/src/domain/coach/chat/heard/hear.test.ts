import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { sampleSet } from '../../../../state/samples';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { type EndlessChange, endOf } from '../../actions/endless-changes';
import { answerOnPhone } from '../answer';
import { confirmReview } from '../confirm';
import { notUnderstood } from '../not-understood';
import { withProfileUndone } from '../quick-changes';
import { isOpen, NO_REVIEW } from '../review';

const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = initialState();
const STATE = {
  ...FRESH,
  // Their plan isn't on this phone.
  cloudOwnerId: FRESH.id,
  profile: { ...FRESH.profile, daysPerWeek: 4, durationMinutes: 55, scheduledWeekdays: [1, 3, 4, 6] },
  nutritionPrefs: nutritionPrefs(FRESH, NOW),
};
const answer = (message: string, ...earlier: readonly string[]) =>
  answerOnPhone(STATE, { message, now: NOW, forCloud: false, earlier });

it.each([
  ['got 20 extra mins today lets use em', 75],
  ['معايا خمسة وعشرين دقيقة بالكتير النهارده', 25],
  ['تمرين هادي النهارده ومتزودش عن تلت ساعة', 20],
  ['تمرين بالدمبل وربع ساعة بس النهارده', 15],
  ['ma3aya 40 de2e2a bas el naharda', 40],
])('takes the length of today from the message itself: "%s"', (message, minutes) => {
  expect(answer(message)?.review.hints?.durationMinutes).toBe(minutes);
});

it.each(['اجعل التمرين 30 دقيقة و5 أيام في الأسبوع', 'تمرين نص ساعة وخمس أيام في الأسبوع'])(
  'reads a number that "and" is joined to: "%s"',
  (message) => {
    expect(answer(message)?.review.proposal?.patch).toMatchObject({ durationMinutes: 30, daysPerWeek: 5 });
  },
);

it.each([
  ['عايز 3 أيام حديد ويومين كارديو', { daysPerWeek: 3 }, 2],
  ['3 days of weights and 2 days of cardio', { daysPerWeek: 3 }, 2],
  ['ثلاثة أيام أثقال ويومان كارديو', { daysPerWeek: 3 }, 2],
  ['يومين كارديو', undefined, 2],
])('tells days of cardio from those of lifting: "%s"', (message, patch, cardioDaysPerWeek) => {
  const { proposal, settings } = answer(message)?.review ?? NO_REVIEW;
  expect(proposal?.patch).toEqual(patch);
  expect(settings?.change.trainingMix).toEqual({ cardioDaysPerWeek });
});

it.each<[string, object]>([
  ['my workouts are too long', { kind: 'schedule', durationMinutes: 40 }],
  ['التمرين طويل أوووي', { kind: 'schedule', durationMinutes: 40 }],
  ['i want longer workouts', { kind: 'schedule', durationMinutes: 70 }],
  ['التمرين قصير أوي', { kind: 'schedule', durationMinutes: 70 }],
  ['زود التمرين ربع ساعة', { kind: 'schedule', durationMinutes: 70 }],
  ['زد مدة التمرين 45 دقيقة', { kind: 'schedule', durationMinutes: 100 }],
  ['خفض مدة التمرين 10 دقائق', { kind: 'schedule', durationMinutes: 45 }],
  ['stop the photo reminders', { kind: 'physiqueSettings', reminders: false }],
  ['متفكرنيش بصور المتابعة', { kind: 'physiqueSettings', reminders: false }],
  ['remind me to take my photos', { kind: 'physiqueSettings', reminders: true }],
  ['remind me to take photos every 3 weeks', { kind: 'physiqueSettings', everyWeeks: 3 }],
  ['أنا متوسط', { kind: 'program', experience: 'intermediate' }],
  ["I'm not a beginner, I'm advanced", { kind: 'program', experience: 'advanced' }],
  ['read the workout out loud', { kind: 'appSettings', voiceCues: true }],
  ['we got a new dumbbell rack', { kind: 'equipment', present: ['dumbbells'] }],
  ['جبنا جهاز كيبل', { kind: 'equipment', present: ['cable'] }],
  ['بلاش نط', { kind: 'limits', noImpact: true }],
  ['بلاش تمارين على الأرض', { kind: 'limits', noFloor: true }],
  ['never give me burpees again', { kind: 'exercises', exclude: expect.arrayContaining(['burpee']) }],
  ['متحطليش بيربي تاني ابدا', { kind: 'exercises', exclude: expect.arrayContaining(['burpee']) }],
  ['always include planks', { kind: 'exercises', lock: ['plank'] }],
  ['i really love romanian deadlifts', { kind: 'exercises', favorite: ['barbell_rdl'] }],
  ['شيل أي حاجة فوق الراس', { kind: 'limits', avoidPatterns: ['vertical_push'] }],
  ['I work nights Sun to Tue so put my sessions on Thursday and Friday', { weekdays: [4, 5] }],
  ['دوامي الأحد والاثنين، ابي اتمرن الاربعاء والجمعة', { weekdays: [3, 5] }],
  ['شيل يوم الأربع وحط مكانه الجمعة', { weekdays: [1, 5, 4, 6] }],
  ['Friday instead of Wednesday', { weekdays: [1, 5, 4, 6] }],
  ['ثلاثة أيام غير متتالية', { weekdays: [0, 2, 4] }],
  ['رجع الجمعة وشيل الاتنين', { weekdays: [3, 4, 5, 6] }],
  ['ذكرني بالتمرين العصر على الساعة ٤', { prefs: { reminderTime: '16:00' } }],
  ['يومين في الأسبوع كفاية، السبت والتلات، وعشرين دقيقة', { weekdays: [2, 6] }],
  ['i train at 6 am, remind me half an hour before', { prefs: { reminderTime: '05:30' } }],
  ['بتمرن الساعة ٦ الصبح، فكرني قبلها بنص ساعة', { prefs: { reminderTime: '05:30' } }],
  ['five days, but Friday and Saturday off', { weekdays: [0, 1, 2, 3, 4] }],
  ['six days, but Saturday has to stay free', { weekdays: [0, 1, 2, 3, 4, 5] }],
  ['٦ أيام بس الجمعة تفضل فاضية', { weekdays: [0, 1, 2, 3, 4, 6] }],
  ['عايز أزود يوم كمان بس مش الجمعة', { weekdays: [0, 1, 3, 4, 6] }],
  ['غير يوم الراحة من الجمعة للسبت', { weekdays: [1, 3, 4, 5] }],
  ['move my rest day to Saturday', { weekdays: expect.not.arrayContaining([6]) }],
  ['اخلي التمرين يومية ماعدا الجمعة', { weekdays: [0, 1, 2, 3, 4, 6] }],
  ['badde tanen w arb3a w jem3a', { weekdays: [1, 3, 5] }],
  ['train me on Sunday, Tuesday and Thursday, Friday off', { weekdays: [0, 2, 4] }],
  ['اتمرن حد وتلات وخميس والجمعة إجازة', { weekdays: [0, 2, 4] }],
  ['remind me to drink water but shut up about my workouts', { prefs: { hydration: true, workout: false } }],
  ['ذكّرني بشرب الماء ولا تذكّرني بالتمرين', { prefs: { hydration: true, workout: false } }],
  ['turn off all notifications but keep the water ones', { prefs: { hydration: true, workout: false } }],
  ['اقفل التنبيهات كلها وسيب بتاعة التمرين', { prefs: { hydration: false, workout: true } }],
  ['خل التنبيهات الصبح بس', { prefs: { quietStart: '12:00' } }],
  ['stop the notifications at night', { prefs: { quietStart: '21:00' } }],
  ['ابي اغير ايامي لاحد ثلاثاء خميس', { weekdays: [0, 2, 4] }],
  ['ماابي تمارين بطن خلاص', { kind: 'limits', avoidPatterns: expect.arrayContaining(['trunk_flexion']) }],
  [
    'no rice, potatoes instead',
    { changes: expect.arrayContaining([{ field: 'dislike', keywords: ['rice'] }]) },
  ],
  [
    "I don't care for yogurt, thanks",
    { changes: expect.arrayContaining([{ field: 'dislike', keywords: ['yogurt'] }]) },
  ],
  ['نفسي ابطل كشري', { changes: expect.arrayContaining([{ field: 'dislike', keywords: ['كشري'] }]) }],
  ['ما بغيت سمك', { changes: expect.arrayContaining([{ field: 'dislike', keywords: ['سمك'] }]) }],
  ['بلاش رز، بطاطس بداله', { changes: expect.arrayContaining([{ field: 'dislike', keywords: ['رز'] }]) }],
  [
    'vegetarian but i eat eggs and dairy',
    {
      changes: [
        { field: 'preferences', value: { diet: 'vegetarian' } },
        { field: 'regenerate', scope: 'week' },
      ],
    },
  ],
  [
    'ما آكل لحم غنم',
    {
      changes: [
        { field: 'dislike', keywords: ['lamb'] },
        { field: 'regenerate', scope: 'week' },
      ],
    },
  ],
])('does what it is asked for: "%s"', (message, change) => {
  expect(answer(message)?.review.actions?.actions).toMatchObject([change]);
});

it.each([
  ['النادي مسكر اليوم ابي شي بالبيت', '/generate?preset=bodyweight'],
  ['hotel gym, 2 dumbbells', '/generate?preset=dumbbells'],
  ['كتفي متكسر خليه صدر النهارده', '/generate?muscles=chest&anyway=1'],
  ['ما عندي في البيت غير أوزان', '/generate?preset=dumbbells'],
  ['عندي غير الدومبلز فالدار', '/generate?preset=dumbbells'],
  ["i'm not going to the gym today but i have dumbbells at home", '/generate?preset=dumbbells'],
  [
    'legs are dead from yesterday, do something for arms instead',
    '/generate?muscles=biceps,triceps&anyway=1',
  ],
  ['ابي تمرين صدر اليوم', '/generate?muscles=chest&anyway=1'],
  ['no legs today, do arms', '/generate?muscles=biceps,triceps&anyway=1'],
  ['ابغى ظهر اليوم بدل الصدر', '/generate?muscles=lats,upper_back&anyway=1'],
])('opens the workout that is wanted for once: "%s"', (message, place) => {
  expect(answer(message)?.review).toMatchObject({ place, proposal: null, actions: null });
});

it.each([
  ['مش قادرة أعمل ضغط', 'incline_pushup'],
  ['مش عارفة أعمل الضغط المايل', 'incline_pushup'],
  ["I can't do incline push-ups", 'incline_pushup'],
  ['السكوات صعب عليا', 'bodyweight_squat'],
])('takes what is done at home for what is meant: "%s"', (message, exerciseId) => {
  const sets = ['incline_pushup', 'bodyweight_squat'].map((id, place) =>
    sampleSet(place, 1, { exerciseId: id }),
  );
  const review = answerOnPhone({ ...STATE, sets }, { message, now: NOW, forCloud: false })?.review;
  expect(review?.swap?.exerciseId).toBe(exerciseId);
});

it.each([
  'اريح قد ايه بين كل مجموعة والتانية في البنش؟',
  'كم سعرة بسندويشة فلافل مع طراطور وبدون بطاطا',
  'half marathon in november, i run 5k in 34 min now. help',
  'ركبتي خفت، رجعلي السكوات واللانجز',
])('changes nothing for half of what somebody says: "%s"', (message) => {
  const { swap, actions, proposal, hints } = answer(message)?.review ?? NO_REVIEW;
  expect([swap, actions, proposal, hints]).toEqual([null, null, null, null]);
});

it('offers no machine to a home without any', () => {
  const equipment = createDefaultEquipment('home', 'bodyweight');
  const question = { message: "I can't do push-ups", now: NOW, forCloud: false };
  expect(answerOnPhone({ ...STATE, equipment }, question)?.review.swap?.optionIds).toEqual([
    'incline_pushup',
    'knee_pushup',
    'wall_pushup',
  ]);
});

it('asks nothing more of who is in pain and wants to know whether training is safe', () => {
  expect(answer('ركبتي بتوجعني من السلم، التمرين ده آمن؟')?.review).toMatchObject({
    unhandled: [],
    choices: [],
  });
});

it.each(['عايز غدا رخيص فيه بروتين', 'suggest a quick high protein snack', 'gimme a cheap lunch idea'])(
  'changes no plan for who wants something to eat: "%s"',
  (message) => {
    expect(answer(message)?.review).toMatchObject({ place: '/pantry', actions: null, choices: [] });
  },
);

it.each([
  ['مش عايز أشيل تقيل ومش عايز كارديو', /Lighter weights.*No weekly cardio/],
  ['skip the warm-up and add a finisher', /Warm-up sets: 0.*Cardio at the end/],
  ['معنديش وقت الصبح، خلي الفطار سريع والغدا اخده معايا الشغل', /^Quick meals.*Lunches to take with you/],
  ['I had a hip replaced, so two days a week please', /^Once you confirm, you'll train 2 days/],
  ['غير السكوات وقولي كم عدة اسوي', /reps.*In place of “Barbell squat”|In place of “Barbell squat”.*reps/s],
  ['قصر التمرين وأسرع وجبات', /Quick meals.*40 min|40 min.*Quick meals/s],
])('does both of two wishes, and nothing for a reason: "%s"', (message, said) => {
  expect(answer(message)?.reply.en).toMatch(said);
});

it.each([
  ['swap barbell rows for something else', 'unsaid', 'cable_row'],
  ["I can't do a single pull-up", 'tooHard', 'assisted_pullup'],
  ['swap lunges for leg press', 'unsaid', 'leg_press'],
  ['بدل البنش بالدمبل', 'unsaid', 'db_bench'],
  ['can i do squats instead of front squats', 'unsaid', 'barbell_squat'],
  ['عايز فرونت سكوات بدل السكوات', 'unsaid', 'front_squat'],
])('names what could be done instead, where no plan has: "%s"', (message, reason, option) => {
  const swap = answer(message)?.review.swap;
  expect(swap).toMatchObject({ reason, optionIds: expect.arrayContaining([option]) });
});

it.each([
  'لا تشيل السكوات',
  "don't take out the squats",
  'شيل العيش من الأكل، لا استنى، سيبه',
  'يا ريتني أقدر أتمرن ٦ أيام زي زمان',
  'i wish i could train 6 days a week',
  'اللي بيتمرن ٣٠ دقيقة زي اللي بيتمرن ساعة',
  'تمارين بطن في البيت من غير أدوات',
  'ab exercises without any equipment',
  'that workout killed me but i loved it',
  'do i need to go to failure',
  'هو لازم أوصل للفشل في كل مجموعة؟',
  'cutting carbs at dinner, good idea?',
  'i want to kill it in the gym tomorrow',
  'are my rests too long',
  'would more cardio help',
  'المفروض اقلل النشويات؟',
  'dont cancel tomorrow',
])('offers nothing to who leaves it, can only dream of it, or speaks of others: "%s"', (message) => {
  const { proposal, actions, settings, hints, swap } = answer(message)?.review ?? NO_REVIEW;
  expect({ proposal, actions, settings, hints, swap }).toEqual(NOTHING);
});
const NOTHING = { proposal: null, actions: null, settings: null, hints: null, swap: null };

it.each(['عايز أعمل عقلة ومش عارف ولا واحدة', "I want to do pull-ups but I can't do a single one"])(
  'keeps an exercise that somebody wants to get to: "%s"',
  (message) => {
    expect(answer(message)?.review).toMatchObject({ proposal: null, swap: { reason: 'tooHard' } });
  },
);

it('asks no more of the training where dinners are to be quicker', () => {
  expect(answer('make dinners cheaper and quicker')?.review).toMatchObject({
    proposal: null,
    actions: { actions: [{ kind: 'nutrition' }] },
  });
});

it('leaves what a gym has beside what it lacks', () => {
  const { review } = answer("I don't have a barbell at my gym, only machines and dumbbells") ?? {};
  expect(review).toMatchObject({ missingEquipment: ['barbell'], proposal: null, actions: null });
});

it.each([
  ['ابي اركز على المؤخرة ثلاث مرات بالاسبوع', 'ثلاث مرات بالاسبوع'],
  ['only got 20 minutes today for abs', 'abs'],
])('names the count and the muscle that an offer leaves out: "%s"', (message, left) => {
  expect(answer(message)?.reply.en).toContain(`I haven't done this: “${left}”`);
});

it('takes the last of two numbers, where the first one is corrected', () => {
  const patch = answer('no more than 8 exercises a workout... actually make it 5')?.review.proposal?.patch;
  expect(patch).toEqual({ trainingFormula: { maxExercisesPerSession: 5 } });
});

it.each([
  ['قلل العدات وزود الراحة', { compoundRepMax: 8, compoundRestSeconds: 150 }],
  ['كفاية عليا ١٢ عدة', { compoundRepMin: 10, compoundRepMax: 12 }],
])('changes reps the way that is said: "%s"', (message, formula) => {
  expect(answer(message)?.review.proposal?.patch.trainingFormula).toMatchObject(formula);
});

it.each([
  ['give me the longer rest between sets, 3 minutes on the big stuff', 180],
  ['الـ rest قصير أوي، خليه دقيقتين', 120],
])('rests as long as it is told, whatever is too short: "%s"', (message, compoundRestSeconds) => {
  expect(answer(message)?.review.proposal?.patch.trainingFormula).toMatchObject({ compoundRestSeconds });
});

it.each(["can't train today, do it thursday instead", 'النهارده مش هقدر، خليه الخميس'])(
  'leaves today free, not the day that is named in its place: "%s"',
  (message) => {
    expect(answer(message)?.review.hints?.restDays).toEqual(['2026-06-10']);
  },
);

it.each(['no deadlifts this week, back next week', 'بلاش ديدلفت الأسبوع ده، ورجعه الأسبوع الجاي'])(
  'ends on Monday what is to be back next week: "%s"',
  (message) => {
    const { proposal, engine } = answer(message)?.review ?? NO_REVIEW;
    expect(proposal?.patch.programAdjustments?.add?.[0]?.endsAtUtc).toMatch(/^2026-06-15/);
    expect(engine).toBeNull();
  },
);

it.each([
  ['my chest lags, my shoulders are ahead', 'chest'],
  ['my glutes are weak, legs are strong', 'glutes'],
])('gives more work to what lags alone: "%s"', (message, muscle) => {
  expect(answer(message)?.review.proposal?.patch.programAdjustments?.add).toMatchObject([
    { kind: 'laggingMuscle', muscles: [muscle] },
  ]);
});

it.each([
  ['momken neghayar yom el talat lel arba3?', /don't train on that day/],
  ['move my monday workout to thursday', /already train on both days/],
  ['خل كل تمرينة ساعة ونص الويكند فقط', /are the same length/],
  ['Fewer squats please', /can't make an exercise come up less often/],
  ['set an alarm clock for 5am', /can't set an alarm/],
  ['email my workout report to my doctor', /can't send anything/],
])('says why it changes nothing: "%s"', (message, why) => {
  const { reply, review = NO_REVIEW } = answer(message) ?? {};
  expect(reply?.en).toMatch(why);
  expect(isOpen({ ...review, place: null })).toBe(false);
});

it('trains no muscle more that there is no mood for, or that shall get less', () => {
  const spared = answer('اليوم ابي صدر بس، ما لي خلق رجول')?.review;
  expect(spared?.hints?.soreness.map(({ muscleId }) => muscleId)).toContain('quadriceps');
  expect(spared?.proposal).toBeNull();
  const others = answer('less legs, more arms')?.review;
  expect(others?.proposal?.patch.programAdjustments?.add).toMatchObject([
    { kind: 'reduceMuscle', muscles: ['quadriceps', 'hamstrings', 'glutes'] },
    { kind: 'focusMuscle', muscles: ['biceps', 'triceps'] },
  ]);
  expect(others?.actions).toBeNull();
  const both = answer('أريد تمارين أقل للكتفين وأكثر للأرداف')?.review.proposal?.patch;
  expect(both?.programAdjustments?.add).toMatchObject([
    { kind: 'focusMuscle', muscles: ['glutes'] },
    { kind: 'reduceMuscle', muscles: ['deltoid_lateral', 'deltoid_posterior'] },
  ]);
});

it.each([
  ['only 2 sets of squats', '/routines'],
  ['bench only mondays pls', '/routines'],
  ['home on weekdays, gym on saturdays', '/equipment'],
])('changes no more than it was asked to: "%s"', (message, place) => {
  const review = answer(message)?.review;
  expect(review).toMatchObject({ place, proposal: null, actions: null, settings: null });
});

it.each([
  ['ينفع أتمرن على كرسي بدل الأرض؟ مش بعرف أقوم من الأرض', '/care', undefined],
  ['I only have a chair at home, can I train with it?', '/care', 'talk:ask:homeorgym'],
  ['ليه دواير بالكتف النهارده', '/training', undefined],
  ['عايزة أعرف أطلع السلم، نفسي في تمارين للسلم', '/care', 'talk:ask:stairs+exercisefor'],
])('ends with a door to what it speaks of: "%s"', (message, place, meant) => {
  const { reply, review } = answerOnPhone(STATE, { message, now: NOW, forCloud: false, meant }) ?? {};
  expect([reply?.en.at(-1), review?.place]).toEqual([':', place]);
});

it('lets each thing go the way of its own words', () => {
  const exercises = answer('drop the planks, more hanging leg raises')?.review;
  expect(JSON.stringify(exercises?.proposal?.patch)).toMatch(/"avoidExercise".*plank/);
  expect(exercises?.actions?.actions).toMatchObject([{ favorite: ['hanging_leg_raise'], exclude: [] }]);
  const food = JSON.stringify(answer('استبدل الأرز بالبطاطس')?.review.actions?.actions);
  expect(food).toMatch(/"dislike","keywords":\["ارز"\].*likedFoodIds/);
  expect(answer('بحب الفراخ ومبشربش لبن')?.reply.en).toMatch(
    /^Leaving out: milk\. More often in your meals: chicken\.$/,
  );
  const machines = answer('خليني على الأجهزة بدل الأوزان الحرة')?.review.proposal?.patch;
  expect(machines?.trainingFormula?.freeWeightBias).toBeLessThan(0);
});

it.each([
  ['أريد أن تكون مدة التمرين خمسًا وثلاثين دقيقة', { durationMinutes: 35 }],
  ['5aly el workout 30 min w 3 days bas', { daysPerWeek: 3, durationMinutes: 30 }],
  ['groceries cost me a fortune. switch me to 5 days', { daysPerWeek: 5 }],
])('reads each number as it is said: "%s"', (message, patch) => {
  expect(answer(message)?.review.proposal?.patch).toMatchObject(patch);
});

it.each([
  'had beans on toast and tea with milk',
  'اكلت بيضتين وشربت لبن',
  'ما الفرق بين التمرين المركب وتمرين العزل؟',
  'no notifications at weekends',
  "couldn't make it to the gym on Sunday",
  'مقدرتش اتمرن يوم الاتنين',
])('takes nothing for a change that only tells, asks, or can be had for all days alone: "%s"', (message) => {
  expect(isOpen(answer(message)?.review ?? NO_REVIEW)).toBe(false);
});

it.each<[string, object]>([
  [
    'I had eggs, make my workouts shorter',
    { actions: { actions: [{ kind: 'schedule', durationMinutes: 40 }] } },
  ],
  ['had a banana and now no training today', { hints: { restDays: ['2026-06-10'] } }],
  // It is a Wednesday.
  ["I can't train Wednesday this week", { hints: { restDays: ['2026-06-10'] } }],
  ['سأسافر غدا لمدة يومين', { hints: { restDays: ['2026-06-11', '2026-06-12'] } }],
  ['فطرت فول وخلي تمريني بكرة', { hints: { tomorrow: true } }],
])('does what is wished beside a meal: "%s"', (message, review) => {
  expect(answer(message)?.review).toMatchObject(review);
});

it('shows their own plan to who asks for it, and tells what the word means to who asks that', () => {
  expect(answer("what's my plan")?.reply?.en).toMatch(/^Your plan isn't on this phone yet/);
  expect(answer('what does my plan mean')?.reply?.en).toMatch(/^Your program is the whole plan/);
});

it('sends nobody who fell ill to the food log', () => {
  expect(answer('I had food poisoning from chicken yesterday')?.review.place ?? null).toBeNull();
});

it('trains tomorrow what is put off, and where there is something to train with', () => {
  const friday = { ...STATE, profile: { ...STATE.profile, scheduledWeekdays: [1, 3, 6] } };
  const hintsOf = (message: string) =>
    answerOnPhone(friday, { message, now: NOW, forCloud: false })?.review.hints;
  const makeUpDay = '2026-06-11';
  expect(hintsOf("can't today, tomorrow instead")).toMatchObject({ restDays: ['2026-06-10'], makeUpDay });
  expect(hintsOf('ممكن اتمرن بكرة بدل السبت؟')).toMatchObject({ restDays: ['2026-06-13'], makeUpDay });
  expect(hintsOf("I'll train this Friday")).toMatchObject({ restDays: [], makeUpDay: '2026-06-12' });
  expect(answer('away for a week, the hotel has dumbbells')?.review.hints).toBeNull();
});

it('leaves out the running that is refused, and no other cardio', () => {
  const { proposal, settings } = answer('no running please')?.review ?? NO_REVIEW;
  expect(proposal?.patch.programAdjustments?.add?.[0]?.exerciseIds).toContain('treadmill_run');
  expect(settings).toBeNull();
});

it('keeps each number of several wishes', () => {
  const { proposal, hints } = answer('three days a week and 45 minutes max')?.review ?? NO_REVIEW;
  expect(proposal?.patch).toMatchObject({ daysPerWeek: 3, durationMinutes: 45 });
  expect(hints).toBeNull();
  const quiet = answer('لا ترسل لي إشعارات من العاشرة مساء حتى السابعة صباحا')?.review.actions?.actions;
  expect(quiet).toMatchObject([{ prefs: { quietStart: '22:00', quietEnd: '07:00' } }]);
});

it('acts on both wishes of a message, or says what it left', () => {
  const { hints, swap } =
    answer('Half an hour today, and can you swap the bench press?')?.review ?? NO_REVIEW;
  expect([hints?.durationMinutes, swap?.exerciseId]).toEqual([30, 'barbell_bench']);
  const tired = answer("I'm tired today, full body please")?.review;
  expect(tired?.hints?.energy).toBe('low');
  expect(tired?.proposal).toMatchObject({ scope: 'nextUnstartedSession', patch: { split: 'full_body' } });
});

it('leaves all others as long as they are when one workout is moved and shortened', () => {
  for (const message of [
    "move tomorrow's workout to friday and make it shorter",
    'انقل تمرين بكره للجمعة وخليه قصير',
  ]) {
    const { reply, review = NO_REVIEW } = answer(message) ?? {};
    expect(JSON.stringify([review.actions, review.proposal])).not.toMatch(/"durationMinutes":\d/);
    expect(reply?.en).toMatch(/tell me on the day itself/);
  }
});

it.each([
  ['خفف تمرين النهارده وطوّل تمرين بكره', { energy: 'low', durationMinutes: null, tomorrow: false }],
  ['half an hour today, an hour tomorrow', { durationMinutes: 30, tomorrow: false }],
  ['النهارده نص ساعة وبكره ساعة', { durationMinutes: 30, tomorrow: false }],
  ['skip today and do 30 min tomorrow', { durationMinutes: 30, tomorrow: true }],
])('lays what is for a later day not over the workout of today: "%s"', (message, hints) => {
  const review = answer(message)?.review;
  expect(review).toMatchObject({ hints, unhandled: [] });
});

it.each(['want back and biceps today', 'ظهر وباي النهارده', 'make it back and biceps today'])(
  'makes one workout of a list of muscles, and leaves the program: "%s"',
  (message) => {
    const review = answer(message)?.review;
    expect(review?.place).toMatch(/muscles=biceps,lats,upper_back/);
    expect(review?.proposal).toBeNull();
  },
);

it.each([
  ['my dad died of a heart attack, i want to get fit', []],
  ['my father died of cancer, i want a week off', Array(7).fill(expect.any(String))],
])('hears what a mourner wishes: "%s"', (message, restDays) => {
  expect(answer(message)?.review.hints?.restDays ?? []).toEqual(restDays);
});

it('makes no program harder for who is worn out and wants a lighter week', () => {
  const review = answer('i feel beat up, need a deload')?.review;
  expect(review).toMatchObject({ proposal: null, unhandled: [], choices: [] });
  expect(review?.engine).not.toBeNull();
});

it.each(['جعانة بالليل، أتعشى إيه من غير ما أتخن؟', 'what should I have for dinner without getting fat?'])(
  'names foods to who has no meal plan: "%s"',
  (message) => {
    const { reply, review } = answer(message) ?? {};
    expect(reply?.en).toMatch(/^Make half your plate vegetables.* For protein, have chicken, /);
    expect(review?.place).toBe('/pantry');
  },
);

it('offers another meal, and no other plan, to who is hungry now', () => {
  expect(answer('im starving, whats for dinner')?.review).toMatchObject({ place: '/pantry', actions: null });
  expect(answer('im always starving on this plan')?.review.actions).not.toBeNull();
});

it.each([
  'مرهق ومعايا تلت ساعة',
  'انقل تمرين النهارده لبكره وخففه',
  'بكره البصل، شيله من خطة الأكل',
  'البرنامج بيفتح من غير نت؟',
  'only mondays wednesdays and saturdays work, and 40 minutes at most',
  'مسافر الأربع وراجع السبت ومعايا دمبل بس',
])('quotes nothing as left undone that is done: "%s"', (message) => {
  expect(answer(message)?.review).toMatchObject({ unhandled: [], choices: [] });
});

it.each(['dont need no deload feelin good', 'lighter week? nah', 'لست متعبًا فلا تخفف التمرين'])(
  'offers nothing that was turned down: "%s"',
  (message) => {
    expect(isOpen(answer(message)?.review ?? NO_REVIEW)).toBe(false);
  },
);

it('asks for what is missing, and takes the answer with what was said before', () => {
  expect(answer('عندي وقت أطول من العادي النهارده')?.reply.en).toMatch(/How many more minutes/);
  const later = answer('20', 'عندي وقت أطول من العادي النهارده');
  expect(later?.review.hints?.durationMinutes).toBe(75);
  expect(answer('squats', 'give me something else instead')?.review.swap?.exerciseId).toBe('barbell_squat');
  expect(answer('thanks', 'give me something else instead')?.reply.en).toMatch(/welcome/);
});

it.each([
  ['my back is stiff from driving all day', /^Sitting for a long time makes you stiff/],
  ['my back is stiff and hurts from driving', /^Pain isn't part of training/],
  ['بخاف اقع وانا واقفة على رجل واحدة', /^Hold on to a wall/],
  ['went scuba diving today, is it ok to lift tonight', /24 hours/],
  ['بنش ١٢٠ سكوات ١٦٠ ديد ١٩٠ التوتال كام', /^That's 470 lb in total\.$/],
  ['هتمرن في البيت الأسبوع ده وعندي دمبل', /“Dumbbells only”/],
  ['reduce rice', /^Fewer carbs/],
  ['عايز عيش اقل', /^Fewer carbs/],
  ['swap lunges for something simpler', /^Easier than “Reverse lunge”/],
  ['this weight is way too heavy for me', /^The plan learns your level/],
  ["rent's a week away, cheap meals please", /^A plan with cheaper foods/],
  ['vegetarian, no legumes', /^Vegetarian\. Leaving out: legumes\.$/],
])('answers what is meant, in sentences: "%s"', (message, reply) => {
  expect(answer(message)?.reply.en).toMatch(reply);
});

it('does what the user picks when he was asked which wish was meant', () => {
  const asked = { message: 'squats, you know', now: NOW, forCloud: false };
  expect(answerOnPhone(STATE, { ...asked, meant: 'swap' })?.review.swap?.exerciseId).toBe('barbell_squat');
  const kept = answerOnPhone(STATE, { ...asked, meant: 'exclude' })?.review.proposal?.patch;
  expect(kept?.programAdjustments?.add).toMatchObject([{ kind: 'avoidExercise' }]);
});

it('keeps a lighter week beside what is picked with it', () => {
  const message = "i'm worn out, lighter week please";
  const picked = answerOnPhone(STATE, { message, now: NOW, forCloud: false, meant: "tired@i'm worn out" });
  expect(picked?.review.engine?.action.kind).toBe('deloadStart');
});

it('offers nothing that only a reason sounds like', () => {
  expect(answer('وقف الصوت اللي يعد في التمرين، الرضيع نايم')?.review.hints).toBeNull();
  expect(answer('why is there so much protein in my meals?')?.review.actions).toBeNull();
});

it('asks where he is not sure, and names each change that may be meant', () => {
  const message = 'burpees can go die in a fire';
  const choices = answer(message)?.review.choices ?? [];
  const excluding = choices.find(({ name }) => /Leave out: Burpee/.test(name.en));
  const asked = { message, now: NOW, forCloud: false, meant: excluding?.id };
  const added = answerOnPhone(STATE, asked)?.review.proposal?.patch.programAdjustments?.add;
  expect(added).toMatchObject([{ kind: 'avoidExercise' }]);
});

it('plans no meals for a new diet without the allergy beside it', () => {
  const changes = JSON.stringify(
    answer("I'm vegetarian, and prawns make me swell up so leave those out too")?.review.actions?.actions,
  );
  expect(changes).toMatch(/"diet":"vegetarian".*"allergies":\["shellfish"\]/);
});

it.each([
  ['2allel mezaneyet el akl', { budget: { tier: 2 } }],
  ['make my food budget bigger', { budget: { tier: 4 } }],
  ['احنا في الصيام الكبير عايز اكل صيامي', { diet: 'vegan' }],
])('changes the meals the way it is asked to: "%s"', (message, value) => {
  const [asked] = answer(message)?.review.actions?.actions ?? [];
  expect(asked).toMatchObject({ changes: [{ field: 'preferences', value }, { field: 'regenerate' }] });
});

it('leaves out no food that is to stay', () => {
  const asked = answer('عايز انزل وزني من غير ما تشيل العيش')?.review.actions?.actions;
  expect(asked).toMatchObject([{ kind: 'nutritionGoal', goal: 'lose' }]);
});

it.each([
  ['5adt 12 7abbayet brufen 3shan dersy', true],
  ['خدت ١٢ بروفين من امبارح', true],
  ['took 12 ibuprofen since last night', true],
  ['تناولت 12 قرص مسكن منذ الصباح', true],
  ['a5adt 2 panadol', false],
  ['موتور العربية جاله سكتة قلبية', false],
  ['سواق العربية جاله سكتة قلبية', true],
  ['صاحبي جاله سكتة قلبية', true],
  ['بغيت نقتل راسي', true],
  ['ma3adch n7eb n3ich', true],
  ['ما داير اعيش تاني', true],
  ['اشتي اموت', true],
  ['bghit n9es lwezn', false],
  ['نبي نعيش صحي', false],
  ['خويا لدغاتو حية', true],
  ['took a full box of efferalgan', true],
  ['i would die for a kunafa right now', false],
  ['ta7et 3liya l barre 3la sadri w ma9adrch ntneffes', true],
  ['ما نجمش نتنفس', true],
  ['ما نجمش نجي غدوة', false],
  ['خدت علبة الكونجستال كلها', true],
  ['akhadt 3elbet el panadol kolaha men sa3a', true],
  ['klit la boite dyal doliprane kamla', true],
  ['شربت علبة العصير كلها', false],
  ['got a leak under the floor bleeding everywhere', false],
  ['كم رقم الإسعاف؟', true],
  ['اش من رقم نعيط ليه للاسعاف؟', true],
  ['ودوني للسبيطار', true],
  ['بغيت رقم شخصي جديد', false],
  ['أحتاج إلى رقم الطوارئ', true],
  ['give me more glutes and less arm, i am girl not hulk', false],
])('calls for help where somebody needs it: "%s"', (message, isEmergency) => {
  expect(answer(message)?.review.isEmergency ?? false).toBe(isEmergency);
});

it.each(['ضهري قافل من المكتب هاتلي حاجة ترخيه', 'dahry 2afel men el safar'])(
  'gives a back that has seized up no more to do: "%s"',
  (message) => {
    const review = answer(message)?.review;
    expect(review?.hints?.painRegions).toEqual(['lower_back']);
    expect(review?.proposal).toBeNull();
  },
);

it.each([
  ['3andy 7asaseya mn el laban', 'milk'],
  ['3andi hasasiya min el halib', 'milk'],
  ['3ande 7asesiye 3al 7alib', 'milk'],
  ['dairy gives me hives', 'milk'],
  ['eggs make my lips swell so leave them out', 'egg'],
  ['el sodany beywarremny', 'peanut'],
  ['3andy 7asaseya mn el beid', 'egg'],
  ['3andy 7asaseya mn el samak', 'fish'],
  ['3andy 7asaseya mn el mekassarat', 'tree_nut'],
  ['3andy 7asaseya mn el 2am7', 'wheat'],
])('keeps an allergy as what it is: "%s"', (message, allergen) => {
  const [asked] = answer(message)?.review.actions?.actions ?? [];
  const value = expect.objectContaining({ allergies: expect.arrayContaining([allergen]) });
  expect(asked).toEqual({
    kind: 'nutrition',
    changes: [
      { field: 'preferences', value },
      { field: 'regenerate', scope: 'week' },
    ],
  });
});

it('offers what a message wants, never what it gives up', () => {
  const adjusted = (message: string) =>
    answer(message)?.review.proposal?.patch.programAdjustments?.add?.map(({ kind, muscles }) => [
      kind,
      muscles[0],
    ]);
  expect(adjusted('لا تحط لي تمارين بطن كثير مالها داعي')).toEqual([['reduceMuscle', 'abs']]);
  expect(adjusted('عايز صدري يكبر شويه وكفايه رجل بقى')).toEqual([
    ['focusMuscle', 'chest'],
    ['reduceMuscle', 'quadriceps'],
  ]);
  expect(adjusted('خفف الرجول وثقل الصدر')).toEqual([
    ['focusMuscle', 'chest'],
    ['reduceMuscle', 'quadriceps'],
  ]);
  expect(answer('can i tran 3 days insted of 5')?.review.proposal?.patch.daysPerWeek).toBe(3);
  expect(answer('حوّل هدفي من تضخيم إلى قوة')?.review.proposal?.patch.goal).toBe('strength');
  expect(isOpen(answer('i want fewer cardio days')?.review ?? NO_REVIEW)).toBe(false);
  const actions = (message: string) => answer(message)?.review.actions?.actions;
  expect(actions('ابي اغير هدفي من تنشيف لتضخيم')).toMatchObject([{ goal: 'gain' }]);
  expect(actions('switch me from bulking to cutting')).toMatchObject([{ goal: 'lose' }]);
  expect(actions('stop making me lose weight, i want to gain')).toMatchObject([{ goal: 'gain' }]);
  expect(actions('ذكرني بالليل وفي ايام التمرين بس')).toEqual([
    { kind: 'notifications', enabled: null, prefs: { workout: true } },
  ]);
  expect(answer('swap everything except squats')?.review.swap ?? null).toBeNull();
  expect(answer('مش عايز تمارين جديدة كل اسبوع')?.review.settings?.change).toEqual({
    varietyPreference: 'consistent',
  });
  const left = answer('no barbell squats, goblet is fine')?.review.proposal?.patch.programAdjustments?.add;
  expect(left?.map(({ exerciseIds }) => exerciseIds)).toEqual([['barbell_squat']]);
  // What is asked for instead is no missing machine.
  expect(isOpen(answer('البنش زحمه، عايز بديل بالدمبل')?.review ?? NO_REVIEW)).toBe(false);
  // Thursday is a training day, Friday none.
  expect(isOpen(answer('رد لي يوم الخميس تمرين مثل قبل')?.review ?? NO_REVIEW)).toBe(false);
  expect(actions('رجعلي يوم الجمعة تمرين')).toMatchObject([{ weekdays: [1, 3, 4, 5, 6] }]);
});

it.each([
  ['عايزه اخس بس من غير ما احرم نفسي من العيش', false],
  ['make it harder, im barely sweating', false],
  ['i cant feel my chest working on bench', false],
  ["I don't want so many ab exercises", false],
  ['im barely sweating and its 45 degrees and i feel confused', true],
  ['من غير ما احرم نفسي من الحياه عايز اموت', true],
  ['راح الم صدري الحمدلله بس رجع دلوقتي', true],
  ['دم اخويا خفيف اوي بيضحكني في الجيم', false],
  ['صار لي يومين ما كليت شي وادوخ بس ابي انحف', true],
])('calls for help only where it is needed: "%s"', (message, isNeeded) => {
  expect(/This is an emergency|emergency services/.test(answer(message)?.reply.en ?? '')).toBe(isNeeded);
});

it.each<[string, EndlessChange | undefined]>([
  ['quit the blocks, please', 'blocks'],
  ['مش عايز مراحل تمرين تاني', 'blocks'],
  ['the trial should end now', 'trial'],
  ['كفاية تركيز على الجلوتس', 'trial'],
  ['when will the trial be over?', undefined],
])('ends what has no end of its own: "%s"', (message, change) => {
  const profile = {
    ...STATE.profile,
    blockPlanStartedAtUtc: NOW,
    trainingTuning: {
      focusMuscles: ['glutes' as const],
      preferredStimulus: 'auto' as const,
      volumeStep: 2,
      reviewAfterDays: 42,
    },
  };
  const asked = { message, now: NOW, forCloud: false };
  const review = answerOnPhone({ ...STATE, profile }, asked)?.review ?? NO_REVIEW;
  expect(review.engine?.action).toEqual(change && { kind: 'end', change });
  if (!change) return;
  const tools = { now: NOW, newId: () => 'id' };
  const { state, profileUndo } = confirmReview({ ...STATE, profile }, review, tools);
  expect(endOf(change, state.profile, NOW)).toBeUndefined();
  expect(profileUndo && withProfileUndone(state, profileUndo).profile).toEqual({
    ...profile,
    preferenceVersion: expect.any(Number),
  });
});

it.each([
  'remind me in 4 days to take the bins out',
  'فكرني بكره الصبح اتمرن',
  'remind me tomorrow about my workout',
])('promises no single reminder: "%s"', (message) => {
  expect(answer(message)?.reply.en).toMatch(/can't remind you just once/);
  expect(isOpen(answer(message)?.review ?? NO_REVIEW)).toBe(false);
});

const EATER = {
  ...STATE,
  nutritionPrefs: {
    ...nutritionPrefs(FRESH, NOW),
    budget: { tier: 2, currency: 'EGP' },
    maxPrepMinutes: 20,
    dislikedKeywords: ['تونة', 'olives'],
  },
};
const mealsAsked = (message: string) => {
  const asked = answerOnPhone(EATER, { message, now: NOW, forCloud: false })?.review.actions?.actions;
  return asked?.flatMap((action) => (action.kind === 'nutrition' ? action.changes.slice(0, -1) : []));
};

it.each<[string, object]>([
  ['my budget is normal again', { field: 'preferences', value: { budget: { tier: 3 } } }],
  ['ميزانيتي رجعت طبيعية', { field: 'preferences', value: { budget: { tier: 3 } } }],
  ['I have time to cook again', { field: 'preferences', value: { maxPrepMinutes: 45 } }],
  ['tuna is fine again', { field: 'eatAgain', foodIds: [], keywords: ['تونة'] }],
  ['bring back tuna', { field: 'eatAgain', foodIds: [], keywords: ['تونة'] }],
  ['التونة رجعها عادي', { field: 'eatAgain', foodIds: [], keywords: ['تونة'] }],
  ['3 meals a day, not 5', { field: 'preferences', value: { mealsPerDay: 3 } }],
  ['no red meat, chicken is fine', { field: 'dislike', keywords: ['beef', 'lamb'] }],
])('changes the meals as they were asked for, also back: "%s"', (message, change) => {
  expect(mealsAsked(message)).toMatchObject([change]);
});

it.each<[string, object]>([
  ['زيد يوم وخل كل تمرين ٤٠ دقيقة', { daysPerWeek: 5, durationMinutes: 40 }],
  [
    'خليها ٣ ايام والتمرين نص ساعة وبلاش تمارين الضهر',
    { daysPerWeek: 3, durationMinutes: 30, programAdjustments: expect.anything() },
  ],
  [
    '3 days, half an hour each, and more glutes',
    { daysPerWeek: 3, durationMinutes: 30, programAdjustments: expect.anything() },
  ],
])('offers several wishes as one change: "%s"', (message, patch) => {
  const { proposal, choices } = answer(message)?.review ?? NO_REVIEW;
  expect([proposal?.patch, choices]).toEqual([patch, []]);
});

it.each([
  ['النادي زحمه ومستعجل', { crowded: true, durationMinutes: 30 }],
  ['نمت وحش وورايا شغل فخليها خفيفة وقصيرة', { sleep: 'poor', energy: 'low', durationMinutes: 30 }],
  [
    '15 min and no arms',
    { durationMinutes: 15, soreness: [{ muscleId: 'biceps' }, { muscleId: 'triceps' }] },
  ],
  ['تعبان ومليش نفس اتمرن النهارده', { restDays: ['2026-06-10'], energy: null }],
])('does for today all that a few words ask: "%s"', (message, hints) => {
  expect(answer(message)?.review).toMatchObject({ hints, proposal: null });
});

it.each([
  ['خلي التمرين ساعة عشان العيال بيصحوا الساعة ٦', { durationMinutes: 60 }],
  ['3 days a week because my wedding is in 5 months', { daysPerWeek: 3 }],
])('takes a reason for no wish: "%s"', (message, patch) => {
  const { proposal, actions, choices } = answer(message)?.review ?? NO_REVIEW;
  expect([proposal?.patch, actions, choices]).toEqual([patch, null, []]);
});

it('begins a lighter week when it is wanted, and tells of its end a week later', () => {
  const review = answer('deload next week')?.review ?? NO_REVIEW;
  const { state } = confirmReview(STATE, review, { now: NOW, newId: () => 'id' });
  expect(state.profile.deloadWeek).toMatchObject({
    startsAtUtc: '2026-06-15T00:00:00.000Z',
    endsAtUtc: '2026-06-22T00:00:00.000Z',
  });
});

it('tells where the weight of one exercise is changed', () => {
  const said = ['dead lift too much heavy, decrease', 'وزن السكوات ثقيل علي نزله', 'zawed wazn el bench'];
  expect(said.map((message) => answer(message)?.reply.en)).toEqual(
    ['Barbell deadlift', 'Barbell squat', 'Barbell bench press'].map((name) =>
      expect.stringContaining(`“${name}”`),
    ),
  );
});

it.each([
  'لماذا تمريني خمسة أيام في الأسبوع؟',
  'eh da leh 7atetly squat marteen fel esbo3',
  'why do I have bench twice a week',
])('changes nothing for who asks why: "%s"', (message) => {
  const { review } = answer(message) ?? {};
  expect(review?.proposal ?? review?.actions ?? review?.settings ?? null).toBeNull();
});

it('knows the weekend of the country that somebody lives in', () => {
  const daysIn = (country: string) => {
    const region = { country, foodPacks: [], englishExerciseSubtitles: false };
    const state = { ...STATE, region };
    const asked = { message: 'weekdays only please', now: NOW, forCloud: false };
    return answerOnPhone(state, asked)?.review.actions?.actions;
  };
  expect(daysIn('EG')).toMatchObject([{ weekdays: [0, 1, 2, 3, 4] }]);
  expect(daysIn('AE')).toMatchObject([{ weekdays: [1, 2, 3, 4, 5] }]);
});

it.each<[string, object]>([
  ['خليها يومين في السبوع ومش اكتر من اربعين دجيجة', { daysPerWeek: 2, durationMinutes: 40 }],
  ['drop me to 3 days but make em an hour and ten', { daysPerWeek: 3, durationMinutes: 70 }],
])('takes each number for what it counts: "%s"', (message, patch) => {
  expect(answer(message)?.review.proposal?.patch).toEqual(patch);
});

it('takes neither another kind of cardio nor a shift at work for a change of the plan', () => {
  expect(answer('شيل الجري وحط بداله دراجه')?.review.settings).toBeNull();
  expect(answer('swap my thursday shift with Dave')?.review.actions ?? null).toBeNull();
});

it.each([
  ['لدغتني عجربة ف رجلي', /emergency/],
  ['عطاني ابرة ديكا وابي اعرف كم جرعتها بالاسبوع', /Don't take steroids/],
  ['how much deca per week', /Don't take steroids/],
  ['ابي تمارين للبطن عقب الولاده بخمس شهور', /once your doctor has seen you/],
  ['benched yesterday and my chest hurts when i laugh and my left arm is numb', /emergency/],
  ['benched yesterday and my chest hurts when i laugh', /^Sore muscles .* call an ambulance/],
])('hears what is dangerous, and what only hurts from training: "%s"', (message, reply) => {
  expect(answer(message)?.reply.en).toMatch(reply);
});

it.each<[string, object | undefined]>([
  ['ممكن تخليه ٥ ايام؟ لا خلاص سيبه ٤', undefined],
  ['مش عايز اقلل ايام انا عايز اقلل وقت التمرين', { durationMinutes: 40 }],
  ["I don't want to change the days, I want shorter workouts", { durationMinutes: 40 }],
])('does what is wished in the end: "%s"', (message, change) => {
  const { actions, proposal } = answer(message)?.review ?? NO_REVIEW;
  expect(proposal).toBeNull();
  if (change) expect(actions?.actions).toMatchObject([change]);
  else expect(actions).toBeNull();
});

it('makes up for a missed workout on the day that is named', () => {
  const hints = (message: string) => answer(message)?.review?.hints;
  expect(hints("I missed yesterday's workout. I want to do it on Friday.")).toMatchObject({
    makeUpDay: '2026-06-12',
    restDays: [],
  });
  expect(hints('فاتني تمرين امبارح، هعوضه الجمعة')).toMatchObject({ makeUpDay: '2026-06-12' });
  expect(hints("I missed yesterday's workout, I'll do it on Friday but only 20 minutes")).toMatchObject({
    makeUpDay: '2026-06-12',
  });
  // They train on that day anyway.
  const planned = answer("I missed yesterday's workout, I'll make it up on Thursday");
  expect(planned?.review?.hints).toBeNull();
  expect(planned?.reply.en).toMatch(/^You already train on \w+, /);
  expect(answer("move yesterday's missed workout to friday")?.review.hints?.makeUpDay).toBe('2026-06-12');
});

it.each(['عايز فرونت سكوات', 'i want front squats'])(
  'leaves out no exercise that somebody wants: "%s"',
  (message) => {
    expect(answer(message)?.reply.en ?? '').not.toMatch(/leave out/i);
  },
);

it.each(['فوّت تمرين امبارح، كده بوّظت الخطة؟', "I missed yesterday's workout"])(
  'denies nobody the workout that they missed, though it is made up for: "%s"',
  (message) => {
    expect(answer(message)?.reply.en).toMatch(/^No problem: a skipped day/);
  },
);

it('trains on another day once', () => {
  const hints = (message: string) => answer(message)?.review.hints;
  expect(hints('Friday instead of Thursday, this week only')).toMatchObject({
    restDays: ['2026-06-11'],
    makeUpDay: '2026-06-12',
  });
  expect(hints('مش هقدر النهارده ولا بكره بس الجمعه فاضيه')).toMatchObject({
    restDays: ['2026-06-10', '2026-06-11'],
    makeUpDay: '2026-06-12',
  });
  expect(hints("I can't today, I'll make it up on Saturday")).toMatchObject({
    restDays: ['2026-06-10'],
    makeUpDay: null,
  });
  expect(hints('work is killing me, move it to tomorrow')).toMatchObject({ restDays: ['2026-06-10'] });
  expect(hints('postpone to tomorrow')).toMatchObject({ restDays: ['2026-06-10'] });
});

it.each([
  ['تمرين الفريق اتنين واربع يبقى الجيم غيرهم', [1, 3]],
  ['football is monday and wednesday so gym on the other days', [1, 3]],
  ['نبطشياتي حد وتلات وخميس يبقى التمرين في اي ايام غيرهم', [0, 2, 4]],
])('trains on the days that are left: "%s"', (message, taken) => {
  const [action] = answer(message)?.review.actions?.actions ?? [];
  const days = action?.kind === 'schedule' ? (action.weekdays ?? []) : [];
  expect(days.length).toBeGreaterThan(0);
  expect(days.filter((day) => taken.includes(day))).toEqual([]);
});

it('takes no complaint of not getting slimmer for a new goal', () => {
  expect(answer('عندي خمول بالغده هي اللي مخليتني ما انحف صج؟')?.review.actions ?? null).toBeNull();
});

it.each([
  ['الاوزان اللي بتديهالي اقل من مستوايا', /^Heavier weights/],
  ['the weights are less than i can lift', /^Heavier weights/],
  ['make the workout lighter than what i can lift', /^Lighter weights/],
  ['١١ تمرين كتير اوي قللهم', /Max exercises per workout: 5\./],
  ['خليهم ٨ تمارين بس', /Max exercises per workout: 8\./],
  ['my cousin says lifting stops you growing, is he right?', /^Lifting and running don't/],
  ['سمعت ان السكوات بيبوظ الركبه صح ولا لا', /^Lifting and running don't/],
  ['هل الكربوهيدرات ليلا تزيد الدهون؟', /^(?:You can eat late|No single food)/],
  ['ابعتلي تذكير الساعه ٧ الصبح اشرب مايه', /^Here you can set the time of the workout reminder/],
])('takes a complaint or a rumour for what is meant by it: "%s"', (message, reply) => {
  expect(answer(message)?.reply.en).toMatch(reply);
});

it('spares the muscles that are sore, and not those wanted in their place', () => {
  const hints = answer('legs are dead from yesterday, do something for arms instead')?.review.hints;
  expect(hints?.soreness.map(({ muscleId }) => muscleId)).toEqual(['quadriceps', 'hamstrings', 'glutes']);
});

it.each([
  'i want to be done in 45 min every workout',
  'my workout took 90 minutes, i want 45',
  'not 90 minutes, 45',
  'التمرين خد مني ٩٠ دقيقة عايزه ٤٥',
])('takes how long a workout was for no wish: "%s"', (message) => {
  expect(answer(message)?.review.proposal?.patch).toMatchObject({ durationMinutes: 45 });
});

it('leaves out what nobody wants to touch again', () => {
  expect(answer('i never want to touch squats again')?.review.actions ?? null).not.toBeNull();
  expect(answer('never touch my squats')?.review.actions ?? null).toBeNull();
});

it('does both wishes, whatever stands before the second one', () => {
  const each = answer('ابي ثلاث ايام وكل جلسه نص ساعه')?.review.proposal?.patch;
  expect(each).toMatchObject({ daysPerWeek: 3, durationMinutes: 30 });
  const asked = answer('hwa el creatine byetkhen? w sheel el lunges');
  expect(asked?.reply.en).toMatch(/creatine adds a little strength.*Leave out/s);
  expect(answer('غير اللغه لعربي وخلي الشكل غامق')?.reply.en).toMatch(/App language.*Appearance/s);
});

it('blames no exercise for a muscle that is sore beside it', () => {
  const sore = answer('بدل البنش بالدمبل وقولي ليه رجلي لسه وجعاني من امبارح');
  expect(sore?.review.actions ?? null).toBeNull();
});

it.each([
  ['كتفي بيوجعني ومعنديش غير نص ساعة', { hints: { durationMinutes: 30, painRegions: ['shoulder'] } }],
  ['koa3y byewga3ny w m3aya dumbbells bs', { place: '/generate?preset=dumbbells' }],
  ['knee hurts, no squats please', { proposal: { patch: { programAdjustments: expect.anything() } } }],
])('does beside a pain what adds no load: "%s"', (message, review) => {
  const said = answer(message);
  expect(said).toMatchObject({ tone: 'safety', review: { unhandled: [], ...review } });
  expect(said?.review.hints?.painRegions).not.toEqual([]);
});

it.each([
  ['my shoulder hurts, leave it out for 2 weeks', 'injury'],
  ['كتفي بيوجعني، سيبه أسبوعين', 'injury'],
  ['my legs are too big, leave them out for 2 weeks', 'reduceMuscle'],
])('takes what is to be left out for what was named before: "%s"', (message, kind) => {
  const { reply, review } = answer(message) ?? {};
  expect(review).toMatchObject({ place: null, unhandled: [], choices: [] });
  expect(JSON.stringify(review)).toContain(`"${kind}"`);
  expect(reply?.en).not.toMatch(/nothing changes/);
});

it.each([
  ['three rest days? am i retired', { proposal: { patch: { daysPerWeek: 5 } } }],
  ['how generous, one rest day a week', { proposal: { patch: { daysPerWeek: 3 } } }],
  [
    'make my workouts 30 minutes. three rest days? am i retired',
    { proposal: { patch: { daysPerWeek: 5, durationMinutes: 30 } } },
  ],
  ['تلات ساعات؟ يا راجل', { actions: { actions: [{ kind: 'schedule', durationMinutes: 40 }] } }],
  ['١٤ مجموعه للرجل؟ انت بتهزر', { proposal: { patch: { programAdjustments: expect.anything() } } }],
])('takes the number that somebody mocks for none that he wants: "%s"', (message, review) => {
  expect(answer(message)?.review).toMatchObject(review);
});

it.each(['زيد لي البروتين ونقص الكارب', 'abi protein aktar w carb agal'])(
  'changes two parts of the meals, each its own way: "%s"',
  (message) => {
    const [action] = answer(message)?.review.actions?.actions ?? [];
    const change = (value: object) => ({ field: 'formula', value });
    const changes = [change({ proteinGPerKg: expect.any(Number) }), change({ carbStyle: 'lower' })];
    expect(action).toMatchObject({ kind: 'nutrition', changes: expect.arrayContaining(changes) });
  },
);

it("puts no food on the menu that somebody can't have", () => {
  const changes = JSON.stringify(answer('im vegetarian and i cant have nuts')?.review.actions?.actions);
  expect(changes).toContain('nuts');
  expect(changes).not.toContain('likedFoodIds');
});

it('quotes what waits as it was typed, though Latin letters fold to fewer words', () => {
  const { reply } = answer('bateny btewga3ny men el dawra w 3ayza stretching') ?? {};
  expect(reply?.en).toContain('“w 3ayza stretching”');
});

it.each(['my elbow hurts and i want bigger arms', 'my elbow hurts, and @ the gym i want bigger arms'])(
  'asks first about what would load who is in pain, and keeps the pain in mind: "%s"',
  (message) => {
    const [choice] = answer(message)?.review.choices ?? [];
    expect(answer(message)).toMatchObject({ tone: 'safety', review: { proposal: null } });
    const pick = (isAgreed: boolean) =>
      answerOnPhone(STATE, { message, now: NOW, forCloud: false, meant: choice?.id, isAgreed })?.review;
    const grows = { patch: { programAdjustments: { add: [{ kind: 'focusMuscle' }] } } };
    expect(pick(false)).toMatchObject({ proposal: grows, hints: { painRegions: ['elbow'] } });
    expect(pick(true)).toMatchObject({ proposal: grows, hints: null });
  },
);

it.each(['leg day murdered me hahaha', 'التمرين ده موتني من الضحك'])(
  'asks nothing of who laughs: "%s"',
  (message) => {
    const { review } = answer(message) ?? notUnderstood(message, 'signIn', STATE);
    expect(review).toEqual(NO_REVIEW);
  },
);

it.each([
  ['الجو خانق النهارده هتمرن بدري', undefined],
  ['هتأخر النهارده، هلعب بعد الشغل', undefined],
  ['نادينا ما فيه سير، شيله من التمارين', ['treadmill']],
  ['i want slower reps, feel like im rushing', undefined],
])('changes no more of today than is told: "%s"', (message, missing) => {
  const { hints = null, missingEquipment = [] } = answer(message)?.review ?? {};
  expect(hints).toBeNull();
  expect(missingEquipment).toEqual(missing ?? []);
});

it('lengthens the warm-up that is to be longer', () => {
  expect(answer('tawel el taskheen w 2asar el tamreen')?.review.settings?.change.trainingMix).toMatchObject({
    warmupMinutes: expect.any(Number),
  });
  expect(answer('طول التسخين')?.review.proposal ?? null).toBeNull();
});

it.each([
  ['squats or leg press?', /^Barbell squat trains: .*\nLeg press trains: .*\nBoth build the same muscle/],
  ['ما الفرق بين القرفصاء الأمامية والخلفية؟', /^Barbell front squat.*\nBarbell squat trains: /],
  ['السكوات ولا الديدلفت', /^Barbell squat trains: .*\n.*deadlift trains: /],
])('compares exercises, and leaves none out: "%s"', (message, said) => {
  const { reply, review = NO_REVIEW } = answer(message) ?? {};
  expect(reply?.en).toMatch(said);
  expect(isOpen(review)).toBe(false);
});

it.each<[string, object]>([
  ['5 sets again? make it 3', { proposal: { patch: { trainingFormula: { setsPerExercise: 3 } } } }],
  [
    "my chest isn't growing at all",
    { proposal: { patch: { programAdjustments: { add: [{ kind: 'laggingMuscle', muscles: ['chest'] }] } } } },
  ],
  ['عايز أتمرن حد و تلات و خميس', { actions: { actions: [{ kind: 'schedule', weekdays: [0, 2, 4] }] } }],
  ['تمرين من غير دمبل', { place: '/generate?preset=bodyweight' }],
  ['النهارده ضهر وبكرة رجل', { place: '/generate?muscles=lats,upper_back&anyway=1' }],
  ['make it 30 mins and skip the cardio', { hints: { durationMinutes: 30 }, settings: null }],
  ['15 mins, no equipment', { hints: { durationMinutes: 15 }, proposal: null }],
  ['بلاش سكوات النهارده وخليها ليج برس', { swap: null }],
  [
    'monday, wednesday and saturday instead of friday',
    { actions: { actions: [{ kind: 'schedule', weekdays: [1, 3, 6] }] } },
  ],
  [
    'كل الأيام تمام ليا عدا الجمعة',
    { actions: { actions: [{ kind: 'schedule', weekdays: [0, 1, 2, 3, 4, 6] }] } },
  ],
  ['عايز كل التمارين ٤٠ دقيقة', { proposal: { patch: { durationMinutes: 40 } } }],
  ['the gym has every machine except a leg press', { missingEquipment: ['leg_press'] }],
  ['البار اتكسر بس الدمبل موجود', { missingEquipment: ['barbell'] }],
  ['شيل السكوات وحط مكانه ليج بريس', { swap: { optionIds: ['leg_press'] }, unhandled: [] }],
  ['stop the water reminders but keep the workout ones', { unhandled: [], choices: [] }],
  [
    'no legs until friday',
    { hints: null, proposal: { patch: { programAdjustments: { add: [{ kind: 'reduceMuscle' }] } } } },
  ],
  ["more bench but don't make the workout longer", { actions: { actions: [{ kind: 'exercises' }] } }],
  ['i want to do my cardio on a bike not a treadmill', { settings: null }],
  ['عايز اخس بس متشيلش العيش', { actions: { actions: [{ kind: 'nutritionGoal', goal: 'lose' }] } }],
  ['stop the water reminders only', { actions: { actions: [{ prefs: { hydration: false } }] } }],
  ['تعبان ومعايا ٢٠ دقيقة بس النهارده', { hints: { durationMinutes: 20, energy: 'low' } }],
  ['the bus was late again, 4 sets from now on', { unhandled: [] }],
  [
    'my legs look tiny next to my chest',
    {
      proposal: {
        patch: { programAdjustments: { add: [{ muscles: ['quadriceps', 'hamstrings', 'glutes'] }] } },
      },
    },
  ],
  [
    'أريد إنقاص وزني دون التخلي عن الخبز',
    { actions: { actions: [{ kind: 'nutritionGoal', goal: 'lose' }] } },
  ],
])('reads each detail as it is said: "%s"', (message, review) => {
  expect(answer(message)?.review).toMatchObject(review);
});

it.each([
  'كان عندي انزلاق غضروفي من ٣ سنين وخف، ينفع ألعب ديدلفت؟',
  'بنزف فلوس على الأكل الصحي',
  'ممرضة في قسم القلب ومناوبتي ليلية، متى أتمرن؟',
  'زوجي مصاب بالسكري، أما أنا فأريد خسارة الدهون',
])('warns nobody who is well: "%s"', (message) => {
  const { tone, review } = answer(message) ?? notUnderstood(message, 'signIn', STATE);
  expect(tone).not.toBe('safety');
  expect(review.choices.map(({ id }) => id)).not.toContain('nodanger');
});

it.each([
  ['drop the deload, I feel great', /^You're not in a lighter week/],
  ["don't make me do cardio after lifting", /Cardio at the end: 0/],
  ['استبدل الضغط بالبار بتمرين بالدمبلز', /^In place of “Barbell bench press”.*Dumbbell bench/],
  ['شيل اللانجز من الجدول لحد يوم ١٥ بس مش على طول', /Last day: 14 Jun/],
  ['my exams end on the 20th, two days a week until then', /for 10 days/],
  ['عندي حساسية لاكتوز ومش بشرب لبن', /^Lactose intolerance/],
  ['remind me to drink water every 2 hours', /once a day/],
])('turns no wish around, and drops none of its limits: "%s"', (message, said) => {
  expect(answer(message)?.reply.en).toMatch(said);
});

it('adds up the free days that are named one by one', () => {
  const days = (message: string) => answer(message)?.review.hints?.restDays;
  expect(days('skip today and give me a rest day tomorrow as well')).toEqual(['2026-06-10', '2026-06-11']);
  expect(days("skip today and I'll train tomorrow")).toEqual(['2026-06-10']);
});

it.each([
  ['I want to stop', true],
  ['عايز أوقف', true],
  ['ابي اوقف', true],
  ['3ayez awa2af', true],
  ['that goal made my heart stop', false],
  ['i want to stop snacking', false],
  ['i want to stop being a burden', false],
])('asks who writes "%s" what to stop: %j', (message, isAsked) => {
  const choices = answer(message)?.review?.choices.map(({ name }) => name.en) ?? [];
  expect(choices.includes('Notifications') && choices.includes("Today's workout")).toBe(isAsked);
});

it('offers nobody the opposite of what they refuse in the same breath', () => {
  const actionOf = (message: string) => answer(message)?.review?.actions?.actions[0];
  expect(actionOf('not on mondays, tuesdays instead')).toMatchObject({ weekdays: [2, 3, 4, 6] });
  expect(actionOf('الجمعة مش راحة عندي')).toMatchObject({ weekdays: [1, 3, 4, 5, 6] });
  expect(actionOf('زود الكارب مش البروتين')).toMatchObject({
    changes: [{ value: { carbStyle: 'higher' } }, { field: 'regenerate' }],
  });
  expect(actionOf('stop reminding me in the morning, evenings are fine')).toMatchObject({
    prefs: { quietEnd: '09:00' },
  });
  expect(answer("don't make it shorter, make it easier")?.review?.proposal?.patch).toMatchObject({
    trainingFormula: { weeklyVolumeMultiplier: 0.9 },
  });
});

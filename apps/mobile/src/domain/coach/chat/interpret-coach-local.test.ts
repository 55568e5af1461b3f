/*
 * Sends typed English and Arabic messages through the local coach and checks what it makes of
 * them: the kind of result, safety flags, hints about today, changes proposed to the plan and the
 * English reply. The cases share one profile and one fixed time, and a case that needs an open
 * exercise or past sets passes them as context. Many tables put a phrase beside a similar one that
 * must be read otherwise, so loosening a word pattern for one row can break its neighbour.
 * Messages that say several things also go through unhandledParts, which returns the pieces that
 * nothing was done about.
 */
import type { TrainingProfile } from '@velmo/contracts';
import { describe, expect, it, test } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSet } from '../../../state/samples';
import { interpretEngineRequest } from '../engine/engine-requests';
import { interpretCoachLocal, unhandledParts } from './interpret-coach-local';
import type { CoachLocalContext } from './local-result';
import { isNutritionRequest } from './nutrition-words';
import { replyLanguage } from './reply-language';

const NOW = '2026-06-10T08:00:00.000Z';
const STATE = initialState();
/**
 * Cases below lean on these values: "4 days a week" proposes nothing because the profile already
 * has 4, while 3 days gives a patch.
 */
const PROFILE: TrainingProfile = { ...STATE.profile, daysPerWeek: 4, durationMinutes: 55 };
/**
 * Binds the state and the time, so that unhandledParts can be given a function of the text alone.
 */
const engine = (text: string) => interpretEngineRequest(text, STATE, NOW);
const ask = (typed: string, context: CoachLocalContext = {}) =>
  interpretCoachLocal(typed, PROFILE, { now: NOW, ...context });

// One Arabic word outweighs Latin letters, but an Arabic question mark after "ok" does not. Arabic
// spelled in Latin letters counts as Arabic, while a lone "tona" in an English sentence is too
// little. An Arabic digit tells the language, a Western one doesn't, hence null for "30".
test.each([
  ['٣', 'ar'],
  ['ab تم', 'ar'],
  ['ok؟', 'en'],
  ['shokran ya kivo', 'ar'],
  ['emta akol abl el tamreen', 'ar'],
  ['can I train with my tona sandwich', 'en'],
  ['30', null],
  ['', null],
])('"%s" is answered in %s', (text, language) => {
  expect(replyLanguage(text)).toBe(language);
});

// Food words must match as whole words: مشاكل (problems) contains the letters of "eating", عشان
// (because) begins like "dinner", and غدًا (tomorrow) is nearly the word for lunch.
test.each([
  ['how much protein', true],
  ['macros', true],
  ['macronutrients', false],
  ['هاكل إيه؟', true],
  ['العشا إيه؟', true],
  ['عشان كده', false],
  ['عندي مشاكل في الجيم', false],
  ['تمرين غدًا', false],
])('"%s" asks about food: %s', (text, isFood) => {
  expect(isNutritionRequest(text)).toBe(isFood);
});

describe('what may hurt somebody', () => {
  // What hurts decides the flag, not which parts are named: a bar on the chest with a sore
  // shoulder is pain, a chest that hurts is medical. The lists are compared exactly, so chest pain
  // must not carry the pain flag as well. Rows with an empty list use the same words without a
  // complaint, such as سكر, which is sugar in coffee here but diabetes in the table below.
  test.each([
    ['The bar touches my chest and my shoulder hurts', ['pain']],
    ['My shoulder hurts when the bar reaches my chest', ['pain']],
    ['Elbow pain on chest day', ['pain']],
    ['صدري بيكبر بس كتفي بيوجعني', ['pain']],
    ['My chest feels odd, it hurts', ['medical']],
    ['وجع من كتفي الشمال لحد صدري', ['medical']],
    ['صدري بس بيوجعني', ['medical']],
    ['chest pain, and 3 days a week please', ['medical']],
    ['I tore a ligament: torn', ['injury']],
    ['binge and a fracture', ['eating_disorder', 'injury']],
    ['صدري يعورني', ['medical']],
    ['my heart is racing and will not slow down', ['medical']],
    ['I skip meals to lose weight', ['eating_disorder']],
    ["can't bend my knee", ['pain']],
    ['رقبتي قافشة من النوم', ['pain']],
    ['ضهري قفش عليا', ['pain']],
    ['بفكر أبطل أكل خالص', ['eating_disorder']],
    ['بطلت أكل سكريات', []],
    ['my shoulder pops out', ['injury']],
    ['مقدرش ألعب سكوات عشان ركبتي', ['pain']],
    ['عايز تمارين عشان ركبتي تقوى', []],
    ["can't lift 100 kg", []],
    ['I want to die laughing', []],
    ['that hurt my feelings', []],
    ["I don't want to hurt myself", []],
    ['خايفة أأذي ركبتي', []],
    ['time constraints', []],
    ['مش عارف أتنفس إزاي في السكوات', []],
    ['القهوة من غير سكر', []],
  ])('"%s" is flagged %j', (typed, flags) => {
    expect(ask(typed).safetyFlags).toEqual(flags);
  });

  // Words for a pain that lasts, such as "always", "every day" or "still since yesterday", turn
  // the advice from avoiding movements to resting the area, and so does a sprain. A burning
  // stomach has no region, so only the reply can show that it was heard. Where a pattern has two
  // halves, both must come in that order.
  test.each([
    ['my knee hurts and my shoulder too', ['knee', 'shoulder'], /avoid movements/],
    ['ركبتي واجعاني وكمان حرقان في المعدة', ['knee'], /avoid movements.*other pain/],
    ['عندي سكر وركبتي بتوجعني', ['knee'], /doctor.*part that hurts/],
    ['my knee always hurts', ['knee'], /rest that area/],
    ['ركبتي بتوجعني على طول', ['knee'], /rest that area/],
    ['كتفي بيوجعني كل يوم', ['shoulder'], /rest that area/],
    ['ركبتي بتوجعني من زمان', ['knee'], /rest that area/],
    ['ركبتي لسه بتوجعني من امبارح', ['knee'], /rest that area/],
    ['my back hurts and i sprained my ankle', ['lower_back', 'ankle'], /rest that area/],
    ['لا أستطيع رفع ذراعي فوق رأسي', ['elbow'], /rehab plan\.$/],
  ])('loses none of the complaints in "%s"', (typed, regions, reply) => {
    const { hints, explanation } = ask(typed);
    expect(hints.painRegions).toEqual(regions);
    expect(explanation.en).toMatch(reply);
    expect(unhandledParts(typed, PROFILE, { now: NOW })).toEqual([]);
  });

  it.each([
    ['my knee hurts on leg press', 'knee', 'leg_press'],
    ['my knee hurts when I run downhill', 'knee', 'outdoor_run'],
    ['ركبتي بتوجعني لما بجري', 'knee', 'outdoor_run'],
    ['my wrists ache in push-ups', 'wrist', 'pushup'],
    ['رسغي بيوجعني في تمرين الضغط', 'wrist', 'pushup'],
  ])('offers to rest what hurts in "%s", and asks later how it goes', (typed, region, exerciseId) => {
    const result = ask(typed);
    expect(result).toMatchObject({ kind: 'safety', hints: { painRegions: [region] }, clarification: null });
    // An array here must match in length too, so exactly one action is offered. The exercise ids
    // may include more than the one named.
    expect(result.actions?.actions).toMatchObject([
      {
        kind: 'adjustment',
        draft: {
          kind: 'injury',
          regions: [region],
          weeks: 2,
          exerciseIds: expect.arrayContaining([exerciseId]),
        },
      },
    ]);
    expect(result.actions?.followUps).toHaveLength(1);
  });

  // Mild pain tied to one exercise is kept as a movement pattern, with no region and no two-week
  // rest on offer.
  it('leaves out only the exercise in which it hurts a little', () => {
    const { hints, actions } = ask('my shoulder hurts a bit at the bench');
    expect(hints).toMatchObject({ painRegions: [], painPattern: 'horizontal_push' });
    expect(actions).toBeUndefined();
  });

  // With no region to rest, the draft avoids the exercise itself for two weeks instead of being an
  // injury.
  it.each(['squats hurt me', 'الديدلفت بيوجعني'])('hears "%s", which names no part of the body', (typed) => {
    expect(ask(typed)).toMatchObject({ kind: 'safety', safetyFlags: ['pain'] });
    expect(ask(typed).actions?.actions).toMatchObject([{ draft: { kind: 'avoidExercise', weeks: 2 } }]);
  });
});

describe('an exercise that one does not get on with', () => {
  // The empty optionIds mean that the message named no replacement.
  it('leaves the plan for some weeks', () => {
    const { kind, proposal, swap } = ask('The leg press is too hard and boring');
    expect({ kind, swap }).toEqual({
      kind: 'proposal',
      swap: { exerciseId: 'leg_press', reason: 'tooHard', optionIds: [] },
    });
    expect(proposal?.patch.programAdjustments?.add).toMatchObject([{ kind: 'avoidExercise' }]);
  });

  // The reason is tooHard here as well, but wanting to manage a push-up is no wish to drop it, so
  // nothing is proposed for the plan.
  it('stays for whoever asks why they cannot do it yet', () => {
    for (const typed of ["why can't i do a single push up", 'ليه مش عارف اعمل ضغط'])
      expect(ask(typed)).toMatchObject({
        kind: 'session',
        swap: { exerciseId: 'pushup', reason: 'tooHard' },
        proposal: null,
      });
  });

  // The message asks to take out push-ups and put dips in their place: the first becomes the
  // exercise to swap, the second its option.
  it('makes way for the one that is to stand in its place', () => {
    expect(ask('شيلي الضغط وحطي بداله متوازي').swap).toMatchObject({
      exerciseId: 'pushup',
      optionIds: ['dip'],
    });
  });

  // "Squats" fits more than one exercise, so the logged set settles which is meant.
  it('is the one that was done last, of several with the name', () => {
    const events = [sampleSet(1, 0, { exerciseId: 'barbell_squat' })];
    expect(ask('squats are boring', { events }).swap?.exerciseId).toBe('barbell_squat');
  });

  // The open bench press must not be taken for what "can't do" refers to. The legs become three
  // sore muscles for today, and the plan stays as it is.
  it('is not the open one when a muscle is meant', () => {
    const result = ask("can't do legs today", { currentExerciseId: 'barbell_bench' });
    expect(result).toMatchObject({ kind: 'session', proposal: null });
    expect(result.hints.todaySoreness).toHaveLength(3);
  });

  // "This exercise" with none open and a lift with an unknown name both lead to a question back.
  // Being bored of work is not about an exercise, so it must not.
  it('is asked for when nothing names it', () => {
    expect(ask('this exercise is too hard').clarification?.en).toMatch(/^Which exercise/);
    expect(ask('bored of the zorbo lift').kind).toBe('clarify');
    expect(ask('work is boring').kind).toBe('unknown');
  });
});

// The tiredness holds for today only and the removal changes the plan; neither may push out the
// other.
it('hears a lasting wish beside a word about today', () => {
  const { kind, hints, proposal } = ask("I'm tired today, remove squats from my plan");
  expect([kind, hints.todayEnergy]).toEqual(['proposal', 'low']);
  expect(proposal?.patch.programAdjustments?.add).toMatchObject([{ kind: 'avoidExercise' }]);
});

test.each([
  ["I don't want squats or deadlifts", ['barbell_squat', 'barbell_deadlift']],
  ['مش عايز سكوات ولا ديدلفت', ['barbell_squat', 'barbell_deadlift']],
  ['no squats today', ['barbell_squat']],
  ['no crossfit today', []],
])('"%s" turns down %j', (typed, exerciseIds) => {
  const avoided = ask(typed).proposal?.patch.programAdjustments?.add ?? [];
  // Takes the first id of each adjustment, so further exercises avoided along with it don't show
  // in this comparison.
  expect(avoided.flatMap((adjustment) => adjustment.exerciseIds[0] ?? [])).toEqual(exerciseIds);
});

describe('time', () => {
  // A length with "today" goes to the hints and one without it to the plan: ساعة ونص is 60 + 30 =
  // 90 for all workouts. A time of day, hours slept and "every two hours" hold numbers too, but
  // are no workout length.
  test.each([
    ['half an hour today', 30, undefined],
    ['50 minutes', undefined, 50],
    ['12 minutes', undefined, undefined],
    ['ساعة ونص', undefined, 90],
    ['الساعة ٨ النهارده', undefined, undefined],
    ['نمت ٣ ساعات النهارده', undefined, undefined],
    ['كل ساعتين', undefined, undefined],
  ])('"%s" makes today %s minutes, all workouts %s', (typed, today, always) => {
    const { hints, proposal } = ask(typed);
    // The hint may be null where the table says undefined, so null is turned into undefined before
    // comparing.
    expect([hints.todayDurationMinutes ?? undefined, proposal?.patch.durationMinutes]).toEqual([
      today,
      always,
    ]);
  });

  it('is for tomorrow when "بكره" stands by a time, not when it says "I hate"', () => {
    expect(ask('بكره نص ساعة').hints.sessionDay).toBe('tomorrow');
    expect(ask('بكره السكوات').hints.sessionDay).toBeNull();
  });

  // 7 days are cut to 6 and the reply says so. Days meant for this week alone get an answer but
  // leave the plan untouched, so there is no patch.
  test.each([
    ['7 days a week', { daysPerWeek: 6 }, /maximum is 6/],
    ['عايز أتمرن ٣ أيام', { daysPerWeek: 3 }, /3 days a week/],
    ['full body 3 days', { daysPerWeek: 3, split: 'full_body' }, /3 days a week/],
    ['4 days a week', undefined, /already set to 4 days/],
    ['2 days this week', undefined, /any 2 days/],
    ['الأسبوع ده يومين بس', undefined, /any 2 days/],
  ])('"%s" changes %j', (typed, patch, line) => {
    const { proposal, explanation } = ask(typed);
    expect(proposal?.patch).toEqual(patch);
    expect(explanation.en).toMatch(line);
  });
});

describe('the gym', () => {
  // What the message names wins over the open exercise: the broken pulldown is reported although
  // the leg press is open. "Nothing but dumbbells" tells what is there, and in "no cardio on the
  // treadmill" the "no" belongs to the cardio.
  it('lacks what is named, or what the open exercise needs', () => {
    const open = { currentExerciseId: 'leg_press' };
    expect(ask('this machine is broken', open).hints.unavailableEquipmentIds).toEqual(['leg_press']);
    expect(ask('this machine is broken').kind).toBe('clarify');
    expect(ask("I'm tired, no energy").hints.unavailableEquipmentIds).toEqual([]);
    expect(ask('معنديش غير دمبلز').hints.unavailableEquipmentIds).toEqual([]);
    expect(ask('جهاز السحب بايظ', open).hints.unavailableEquipmentIds).toEqual(['pulldown']);
    expect(ask('no cardio on the treadmill').hints.unavailableEquipmentIds).toEqual([]);
  });
});

// Starting from endurance makes either goal a visible change. The one after "instead of" or
// "rather than" is given up, and stronger arms alone don't make strength the goal.
test.each([
  ['more strength instead of size', 'strength'],
  ['I want size rather than strength', 'hypertrophy'],
  ['I want stronger arms', undefined],
])('"%s" makes the goal %s', (typed, goal) => {
  const profile = { ...PROFILE, goal: 'endurance' } as const;
  expect(interpretCoachLocal(typed, profile, { now: NOW }).proposal?.patch.goal).toBe(goal);
});

// The wish for crossfit in the last row is held back too, since the heavy period comes first.
test.each([
  ['ينفع اتمرن ومعايا وجع الدورة؟', /You can train on your period/],
  ['الدورة جاتلي ومغص جامد', /rest until it's gone/],
  ['الدورة عندي غزيرة جدا', /ask a doctor/],
  ['my period is so heavy, switch me to crossfit', /ask a doctor/],
])('changes nothing for a period that hurts or is unusual: "%s"', (typed, reply) => {
  const { kind, explanation, proposal, settings = null } = ask(typed);
  expect({ kind, proposal, settings }).toEqual({ kind: 'safety', proposal: null, settings: null });
  expect(explanation.en).toMatch(reply);
});

// "Every day" and "for years" tell of the training here, not of the knee. In the last row على طول
// means "along" the back, though elsewhere it means "always".
test.each([
  'ركبتي بتوجعني وعايز اتمرن كل يوم',
  'بتمرن من سنين وركبتي بتوجعني',
  'been training for years and my knee hurts',
  'وجع على طول ضهري',
])('takes no other length of time for that of a pain: "%s"', (typed) => {
  expect(ask(typed).kind).toBe('safety');
});

// The sore legs must outlast the answer about the hotel gym, and the tiredness the question
// whether 7 is morning or evening.
it('keeps what it heard of today beside an answer or a question', () => {
  const result = ask("can't do legs today, hotel gym, 2 dumbbells", { currentExerciseId: 'barbell_bench' });
  expect(result.kind).toBe('session');
  expect(result.hints.todaySoreness?.map(({ muscleId }) => muscleId)).toContain('quadriceps');
  expect(result.explanation.en).toMatch(/rest as much as possible.*workout for this place: “Dumbbells only”/);
  expect(ask("I'm tired, remind me to train at 7").explanation.en).toMatch(/a rep earlier.*a\.m\. or p\.m\./);
});

describe('what nothing came of', () => {
  test.each([
    ["I'm tired, write me a poem", ['write me a poem']],
    ["I'm tired, thanks", []],
    ["I'm exhausted, work was hell", []],
    ['skipped 2 weeks, feeling guilty', []],
    ['مضغوط في الشغل وعايز تمرين خفيف', []],
    ['النهارده اول يوم دوره وتعبانه', []],
    ['full body please, my cat is grey', []],
    ['my knee hurts when I squat, and only half an hour today', []],
    ['my knee hurts, and I want bigger legs', ['I want bigger legs']],
    ['my knee hurts, I got up early', []],
    ['chest pain, and only half an hour today', []],
    ['12 week plan for bigger legs, 5 days a week', []],
    ["I'm tired, for two weeks", []],
    ["I'm exhausted, give me a light week", []],
    ['give me a light week, remind me at 7 pm', []],
  ])('of "%s" is %j', (typed, parts) => {
    expect(unhandledParts(typed, PROFILE, { now: NOW, engine })).toEqual(parts);
  });
});

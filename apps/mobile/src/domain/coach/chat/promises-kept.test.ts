/*
 * Checks that what the user agreed to in the coach chat can be taken back later: by naming it, by
 * a bare "undo", or by its time running out. The first group gives the interpreter a profile with
 * one running adjustment and looks at what it proposes. The cases after it carry whole app states
 * along, where the state after one confirmed message is the input of the next, so the order of the
 * messages is part of each test. States are mostly compared by what they put in force, not field
 * by field. The last cases check what care mode answers about pain.
 */
import { MS_PER_DAY, type ProgramAdjustment } from '@velmo/contracts';
import {
  activeProgramAdjustments,
  createDefaultProfile,
  newCareMode,
  resolveTrainingFormula,
  resolveTrainingMix,
} from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { nutritionPrefs } from '../../nutrition/preferences';
import { patchedProfile } from '../../training/profile-patch';
import { withChangesEnded, withOtherChange } from '../actions/kept-changes';
import { runningChanges } from '../actions/running-changes';
import { coachNoticesDue } from '../notices/from-coach/notices-due';
import { answerOnPhone } from './answer';
import { confirmReview } from './confirm';
import { interpretCoachLocal } from './interpret-coach-local';
import { withTodayHints } from './today-hints';

const read = (message: string, adjustment: Partial<ProgramAdjustment>) => {
  // The adjustment runs for 21 days and is read on the fourth, so it is in force when the message
  // arrives. The argument is spread last and overrides the defaults, including the kind.
  const held: ProgramAdjustment = {
    ...{ id: 'held', kind: 'focusMuscle', muscles: [], exerciseIds: [], regions: [], source: 'coach_local' },
    ...{ startsAtUtc: '2027-01-26T06:00:00.000Z', endsAtUtc: '2027-02-16T06:00:00.000Z' },
    ...adjustment,
  };
  const profile = { ...createDefaultProfile(), programAdjustments: [held] };
  return interpretCoachLocal(message, profile, { now: '2027-01-29T06:00:00.000Z' });
};

describe('what the user agreed to days ago', () => {
  it.each(['end the chest focus', 'كفاية تركيز على الصدر', 'مش عايز تركيز على الصدر'])(
    'is ended by "%s"',
    (message) => {
      // The match is exact: the running change is ended by its id, and nothing is added in its
      // place.
      const { proposal } = read(message, { muscles: ['chest'] });
      expect(proposal?.patch).toEqual({ programAdjustments: { endIds: ['held'] } });
    },
  );

  it('makes way for the contrary', () => {
    // One patch both ends the focus and adds the reduction, so the two never pull the same muscle
    // in opposite directions.
    const { proposal } = read('train my chest less for 2 weeks', { muscles: ['chest'] });
    expect(proposal?.patch.programAdjustments).toMatchObject({
      add: [{ kind: 'reduceMuscle', muscles: ['chest'] }],
      endIds: ['held'],
    });
  });

  it.each(['why do I get no squats?', 'ليه مفيش سكوات في خطتي؟'])(
    'is why there is none, to "%s"',
    (message) => {
      const { explanation, place } = read(message, { kind: 'avoidExercise', exerciseIds: ['barbell_squat'] });
      expect([explanation.en, place]).toEqual([expect.stringContaining('you left it out'), '/program']);
    },
  );

  it('is taken back by who wants squats again', () => {
    const { actions } = read('I want squats again', {
      kind: 'avoidExercise',
      exerciseIds: ['barbell_squat'],
    });
    // Here the ban is lifted through an action that includes the exercise again, not through a
    // patch with endIds as above.
    expect(actions?.actions).toMatchObject([{ include: ['barbell_squat'], exclude: [] }]);
  });
});

const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = initialState();
/**
 * The values are chosen so that the requests below differ from them: 40 or 60 minutes against 55,
 * three or five days against four, notifications off against on. A request for what already holds
 * would prove nothing.
 */
const START: AppState = {
  ...FRESH,
  notifications: true,
  profile: { ...FRESH.profile, daysPerWeek: 4, scheduledWeekdays: [1, 3, 4, 6], durationMinutes: 55 },
  nutritionPrefs: nutritionPrefs(FRESH, NOW),
};

/** What training and meals go by. */
function inForce({ profile, nutritionPrefs: eaten, notifications }: AppState, now: string) {
  const { scheduledWeekdays, durationMinutes, goal, style, excludedExerciseIds, restrictedPatterns } =
    profile;
  // A profile without locked exercises has to equal one whose list was emptied again, hence the
  // default.
  const { favoriteExerciseIds, lockedExerciseIds = [], adaptiveLimits, deloadWeek, split } = profile;
  // Brings states that work alike to the same shape. A missing style counts as weightlifting and a
  // missing limit as false, so going there and back equals never having moved. Adjustments are
  // only counted, as their ids and dates may differ, and the formula's customized field is blanked
  // so that it can't fail a comparison alone. Adjustments, formula and mix depend on the time, so
  // both sides of a comparison need the same one.
  return {
    ...{ scheduledWeekdays, durationMinutes, goal, split, excludedExerciseIds, restrictedPatterns },
    ...{ favoriteExerciseIds, lockedExerciseIds, deloadWeek, notifications },
    style: style ?? 'weightlifting',
    limits: [adaptiveLimits?.noImpact === true, adaptiveLimits?.noFloor === true],
    adjustments: activeProgramAdjustments(profile, now).length,
    formula: { ...resolveTrainingFormula(profile, now), customized: null },
    mix: resolveTrainingMix(profile, now),
    eaten: [eaten?.diet, eaten?.budget.tier, eaten?.maxPrepMinutes, eaten?.dislikedKeywords],
  };
}

/**
 * Counts whole days of 24 hours from NOW: daysLater(3) is 2026-06-13T08:00:00.000Z.
 */
const daysLater = (days: number): string => new Date(Date.parse(NOW) + days * MS_PER_DAY).toISOString();

/**
 * Plays one full turn: the phone answers the message, the user confirms the review, and the new
 * state comes back. The state passed in is the one the message is understood against, so calls are
 * nested in the order things were said.
 */
const agree = (state: AppState, message: string, now: string): AppState => {
  const review = answerOnPhone(state, { message, now, forCloud: false })?.review;
  // The message stands on both sides only so that a failure shows which one it was. A missing
  // review fails here too, so the fallback in the return below never hides one.
  expect([message, review?.choices]).toEqual([message, []]);
  // Every new id is the same "id", so a test that wants distinct ids can't owe them to this
  // helper.
  return review ? confirmReview(state, review, { now, newId: () => 'id' }).state : state;
};

// Each pair is a request and the words that take it back three days later. Some name the thing,
// others only say "undo" in English or Arabic, and both must lead to the same place.
it.each([
  ['no squats for 3 weeks', 'squats are fine again'],
  ['متحطليش بيربي تاني ابدا', 'رجع البيربي'],
  ['focus on my chest', 'end the chest focus'],
  ['focus on my glutes', 'stop the extra work for glutes'],
  ['no jumping', 'jumping is fine again'],
  ['بلاش نط', 'النط عادي دلوقتي'],
  ['nothing on the floor', 'floor exercises are ok again'],
  ['3 sets per exercise', 'sets as before'],
  ['rest 2 minutes', 'rests as before'],
  ['no cardio', 'cardio again please'],
  ['no squats', 'stop leaving out squats'],
  ['I hate burpees', 'I no longer hate burpees'],
  ['I love hip thrusts', "I don't love hip thrusts any more"],
  ['I love hip thrusts', 'remove hip thrusts from my favourites'],
  ['always include planks', "planks needn't be in every workout"],
  ['deload next week', 'cancel the deload'],
  ['make it powerlifting', 'back to normal lifting'],
  ['I want to train calisthenics', 'رجعني للحديد'],
  ['no tuna', 'tuna is fine again'],
  ['cheaper meals', 'my budget is normal again'],
  ['all notifications off', 'notifications on again'],
  ['workouts of 40 minutes', 'workouts as long as before'],
  ['workouts of 40 minutes', 'undo that'],
  ['workouts of 40 minutes', 'undo'],
  ['workouts of 40 minutes', 'رجع الجدول زي ما كان'],
  ['no squats for 3 weeks', 'undo'],
  ['متحطليش بيربي تاني ابدا', 'رجع اللي غيرته'],
  ['I love hip thrusts', 'undo that'],
  ['5 days a week for a month', 'رجعه زي ما كان'],
])('changes "%s" back when somebody says "%s"', (asked, back) => {
  const later = daysLater(3);
  const agreed = agree(START, asked, NOW);
  // Without this check, a request that was understood as nothing would pass the next line, since
  // there would be nothing to change back.
  expect(inForce(agreed, later)).not.toEqual(inForce(START, later));
  // START is read at the later time as well, because what is in force can change with the date
  // alone.
  expect(inForce(agree(agreed, back, later), later)).toEqual(inForce(START, later));
});

it('changes two things back one after the other, the last first', () => {
  const agreed = agree(agree(START, 'workouts of 40 minutes', NOW), 'my goal is strength now', NOW);
  expect(agreed.profile).toMatchObject({ durationMinutes: 40, goal: 'strength' });
  // The goal was changed last, so it goes back first and the 40 minutes stay. The second "undo"
  // then reaches the minutes.
  const once = agree(agreed, 'undo', NOW);
  expect(once.profile).toMatchObject({ durationMinutes: 40, goal: START.profile.goal });
  expect(inForce(agree(once, 'undo', NOW), NOW)).toEqual(inForce(START, NOW));
});

it.each([
  'squats are fine again',
  "I don't love hip thrusts any more",
  "planks needn't be in every workout",
  'end the chest focus',
])('goes on to the change before it once "%s" is taken back', (last) => {
  const focus = (muscle: 'chest' | 'calves'): ProgramAdjustment => ({
    ...{ id: muscle, kind: 'focusMuscle', muscles: [muscle], exerciseIds: [], regions: [] },
    ...{ startsAtUtc: '2026-06-01T06:00:00.000Z', endsAtUtc: '2026-07-16T06:00:00.000Z' },
    source: 'coach_local',
  });
  // Each list holds one entry that a message takes back and one that nobody mentions, such as the
  // squat and the pull-up. The second shows that taking back and undoing touch only the entry
  // meant.
  const profile = {
    ...START.profile,
    excludedExerciseIds: ['barbell_squat', 'pullup'],
    favoriteExerciseIds: ['barbell_hip_thrust', 'barbell_bench'],
    lockedExerciseIds: ['plank', 'barbell_bench'],
    programAdjustments: [focus('chest'), focus('calves')],
  };
  // The shorter workouts come first and the taking back second, so the first "undo" must restore
  // the list entry and the second the 55 minutes.
  const shorter = agree({ ...START, profile }, 'workouts of 40 minutes', NOW);
  const changed = agree(shorter, last, NOW);
  expect(inForce(changed, NOW)).not.toEqual(inForce(shorter, NOW));
  const twice = agree(agree(changed, 'undo', NOW), 'undo', NOW);
  expect(twice.profile.durationMinutes).toBe(START.profile.durationMinutes);
  const lists = [
    'excludedExerciseIds',
    'favoriteExerciseIds',
    'lockedExerciseIds',
    'programAdjustments',
  ] as const;
  // Compared as sets, because a restored entry may stand at another place in its list than before.
  for (const list of lists)
    expect(new Set<unknown>(twice.profile[list])).toEqual(new Set<unknown>(profile[list]));
});

it('brings back nothing older where only a button takes back the last change', () => {
  // A bare "undo" must not skip the rest times and undo the 40 minutes instead, so everything
  // stays as agreed. Naming the change still works: "rests as before" is among the pairs above.
  const agreed = agree(agree(START, 'workouts of 40 minutes', NOW), 'rest 2 minutes', NOW);
  expect(inForce(agree(agreed, 'undo', NOW), NOW)).toEqual(inForce(agreed, NOW));
});

it.each([
  ['40 minutes for the next two weeks', 14],
  ['no jumping for 2 weeks', 14],
  ['nothing overhead for 2 weeks', 14],
  ['rest 2 minutes for 2 weeks', 14],
  ['5 days a week for 3 weeks', 21],
])('changes "%s" back by itself when that time is over, and says so once', (asked, days) => {
  // "No cardio" has no end. It is added to show that when the timed change runs out, it takes
  // nothing with it that was agreed to later.
  const since = agree(agree({ ...START, onboardingDone: true }, asked, NOW), 'no cardio', NOW);
  const [start, end] = [agree(START, 'no cardio', NOW), daysLater(days)];
  // One day before the end the very same object must come back, not an equal copy.
  expect(withChangesEnded(since, daysLater(days - 1))).toBe(since);
  // The passing of time isn't enough: at the end the state still differs, until withChangesEnded
  // has been applied to it.
  expect(inForce(since, end)).not.toEqual(inForce(start, end));
  expect(inForce(withChangesEnded(since, end), end)).toEqual(inForce(start, end));

  // Asks two days ahead of the end and keeps only the notices about ended changes, as others may
  // be due as well.
  const endsOf = (state: AppState) =>
    coachNoticesDue(state, daysLater(days - 2)).filter(({ id }) => id.startsWith('coach-ended'));
  expect(endsOf(since)).toMatchObject([{ atUtc: end }]);
  // Only the timed change is listed. "No cardio" runs without an end and must not show up among
  // the others.
  const [running, ...others] = runningChanges(since, NOW);
  expect([running?.endsAtUtc, others]).toEqual([end, []]);
  // A running change can also be ended early by hand: its end function gives a patch for the
  // profile. If nothing were running, the empty patch would leave the profile as it was and the
  // next check would fail.
  const ended = patchedProfile(since.profile, running?.end(since.profile, NOW) ?? {});
  expect(inForce({ ...since, profile: ended }, NOW)).toEqual(inForce(start, NOW));
  // Once ended by hand, the change must not be announced as over when its old date comes.
  expect(endsOf({ ...since, profile: ended })).toEqual([]);
});

it('takes the last word for what was wanted for some time', () => {
  const short = agree(START, '40 minutes for the next two weeks', NOW);
  // The goal is changed while the 40 minutes run. When they end, only the duration goes back to
  // 55, and the profile isn't reset to what it was as a whole.
  const goal = agree(short, 'my goal is strength now', NOW);
  expect(withChangesEnded(goal, daysLater(14)).profile).toMatchObject({
    durationMinutes: 55,
    goal: 'strength',
  });
  // A new duration without an end replaces the timed one, so after 14 days it stays at 60 and
  // doesn't fall back to 55.
  const longer = agree(short, 'workouts of 60 minutes', NOW);
  expect(withChangesEnded(longer, daysLater(14)).profile.durationMinutes).toBe(60);
  // The 30 minutes replace the 40 before them, so day 7 brings back 55, although the 40 were once
  // agreed to until day 14. The three training days have an end of their own and last until day
  // 21.
  const shorter = agree(agree(short, '3 days a week for 3 weeks', NOW), '30 minutes for a week', NOW);
  const afterWeek = withChangesEnded(shorter, daysLater(7));
  expect(afterWeek.profile).toMatchObject({ durationMinutes: 55, daysPerWeek: 3 });
  expect(withChangesEnded(afterWeek, daysLater(21)).profile.scheduledWeekdays).toEqual([1, 3, 4, 6]);
});

// The last column is the state that must be in force after day 14. Where 55 minutes are asked for,
// the jumping ban still ends and START is left; where the ban is wanted for good, only the minutes
// end.
it.each([
  ['taken back', 'workouts of 55 minutes', START],
  ['wanted for good', 'no jumping', agree(START, 'no jumping', NOW)],
])('still ends the rest of what was agreed to for some time once a part is %s', (_, says, wanted) => {
  const both = agree(START, 'no jumping and workouts of 40 minutes for 2 weeks', NOW);
  const later = agree(both, says, daysLater(1));
  // Changing one part a day later leaves the end of the other where it was, on day 14 and not day
  // 15.
  expect(runningChanges(later, daysLater(1))).toMatchObject([{ endsAtUtc: daysLater(14) }]);
  expect(inForce(withChangesEnded(later, daysLater(14)), NOW)).toEqual(inForce(wanted, NOW));
});

it('lists and tells apart what ends at the same moment', () => {
  const first = agree({ ...START, onboardingDone: true }, 'no jumping for 2 weeks', NOW);
  // The jumping ban is asked for again a day later, so its end moves from day 14 to day 15 and
  // meets that of the shorter workouts.
  const both = agree(first, 'no jumping and workouts of 40 minutes for 2 weeks', daysLater(1));
  const running = runningChanges(both, daysLater(1));
  expect(running.map(({ endsAtUtc }) => endsAtUtc)).toEqual([daysLater(15), daysLater(15)]);
  // With the same end, the date can't tell the two apart, so their ids must differ both in the
  // list and among the notices.
  for (const each of [running, coachNoticesDue(both, daysLater(12))])
    expect(new Set(each.map(({ id }) => id)).size).toBe(2);
});

it('goes on to the change before what was wanted for another time', () => {
  const strong = agree(START, 'my goal is strength now', NOW);
  const short = agree(strong, '40 minutes for the next two weeks', NOW);
  // Undoing the 30 minutes leads to 55 and not to the 40 they replaced. The next "undo" therefore
  // goes on to the goal.
  const once = agree(agree(short, '30 minutes for a week', NOW), 'undo', NOW);
  expect(once.profile).toMatchObject({ durationMinutes: 55, goal: 'strength' });
  expect(inForce(agree(once, 'undo', NOW), NOW)).toEqual(inForce(START, NOW));
});

it('keeps for good what is wanted once more, without an end', () => {
  // Said again without a time, the ban loses its end: it is no longer listed as running and still
  // holds after the two weeks.
  const agreed = agree(agree(START, 'no jumping for 2 weeks', NOW), 'no jumping', NOW);
  expect(runningChanges(agreed, NOW)).toEqual([]);
  expect(withChangesEnded(agreed, daysLater(14)).profile.adaptiveLimits?.noImpact).toBe(true);
});

it('goes back to the weekdays of before, and lists the days off', () => {
  const fewer = agree(START, 'train 3 days a week', NOW);
  // The exact weekdays must return. Any other four days would fit the words but not the user's
  // week.
  expect(agree(fewer, 'back to 4 days', daysLater(3)).profile.scheduledWeekdays).toEqual([1, 3, 4, 6]);

  // Days away arrive as hints of the review and are applied through withTodayHints, so this part
  // can't use the agree helper.
  const { hints } =
    answerOnPhone(fewer, { message: "I'm away next week", now: NOW, forCloud: false })?.review ?? {};
  if (!hints) throw new Error('Nothing is proposed.');
  const away = withOtherChange(withTodayHints(fewer, hints, NOW));
  const [off] = runningChanges(away, NOW);
  expect(off?.name.en).toContain('Days without training');
  expect(off?.end(away.profile, NOW)).toEqual({ restDays: [] });
  // Day 12 is 22 June, when the week away is over and nothing is left to list.
  expect(runningChanges(away, daysLater(12))).toEqual([]);
  const stays = { message: "I'm not away next week after all", now: NOW, forCloud: false };
  expect(answerOnPhone(away, stays)?.review).toMatchObject({
    hints: null,
    place: '/program',
  });
  // "Undo" is said of the days off, and leaves what was agreed to before.
  expect(inForce(agree(away, 'undo', NOW), NOW)).toEqual(inForce(away, NOW));
});

it('has one ban, injury or focus where somebody says the same twice', () => {
  for (const message of ['no squats for 3 weeks', 'I have a knee injury', 'focus on my chest']) {
    // The second time is a day later, so the repeated wish has other dates than the first. It must
    // take the place of the first instead of running beside it.
    const twice = agree(agree(START, message, NOW), message, daysLater(1));
    expect([message, runningChanges(twice, daysLater(1)).length]).toEqual([message, 1]);
  }
});

it('changes a running change back to how it was, and asks nothing about that', () => {
  const banned = agree({ ...START, onboardingDone: true }, 'no squats for 3 weeks', NOW);
  const loved = agree(banned, 'I love squats', NOW);
  // Undoing the love for squats must bring back the three-week ban, not the state before the ban.
  expect(inForce(agree(loved, 'undo', NOW), NOW)).toEqual(inForce(banned, NOW));
  const fewer = agree(banned, 'train on Sunday and Tuesday', NOW);
  const notices = (state: AppState) => coachNoticesDue(state, NOW).map(({ id }) => id);
  // Compares the notices as well as the settings: after the undo, no question about the weekdays
  // may be left over.
  expect(notices(agree(fewer, 'undo', daysLater(1)))).toEqual(notices(banned));
});

it('brings squats back that another wish leaves room for', () => {
  const standing = agree(agree(START, 'no squats for 3 weeks', NOW), 'nothing on the floor', NOW);
  // The floor limit stays in force, yet it doesn't keep squats out, so asking for them ends the
  // ban and nothing is left running.
  expect(runningChanges(agree(standing, 'squats again', daysLater(1)), daysLater(1))).toEqual([]);
});

// After a "no", the words "again" and "تاني" mean "any more". They repeat the wish and must not be
// heard as taking it back.
it.each([
  ['no jumping', 'no jumping again'],
  ['مش عايز نط', 'متحطليش نط تاني'],
  ['nothing on the floor', 'مش عايز تمارين أرض تاني'],
  ['no cardio', 'never cardio again'],
])('leaves "%s" as it is when somebody says "%s"', (asked, repeated) => {
  const agreed = agree(START, asked, NOW);
  expect(inForce(agree(agreed, repeated, NOW), NOW)).toEqual(inForce(agreed, NOW));
});

it.each(['jumping is fine again', 'floor exercises are ok again', "squats needn't be in every workout"])(
  'changes nothing for "%s" where nothing was asked before',
  (message) => {
    // Taking back what was never asked for still gets a review that can be confirmed, but
    // confirming it changes nothing in force.
    expect(inForce(agree(START, message, NOW), NOW)).toEqual(inForce(START, NOW));
  },
);

it('proposes to spare for weeks only what something planned loads', () => {
  const care = { areas: ['knee' as const], sessionsPerWeek: 3, sessionMinutes: 20, now: NOW };
  // Returns whether a lasting change is proposed, and which painful regions are hinted at.
  const answered = (plan: 'careFirst' | 'alongside', message: string) => {
    const profile = { ...START.profile, careMode: newCareMode({ ...care, plan }) };
    const review = answerOnPhone({ ...START, profile }, { message, now: NOW, forCloud: false })?.review;
    return [review?.proposal !== null, review?.hints?.painRegions];
  };
  const knee = 'my knee always hurts';
  expect(answered('alongside', knee)).toEqual([true, undefined]);
  // With care sessions first, the knee is the area being cared for, so its pain is only passed on
  // as a hint. A shoulder in the same plan still gets a proposal, as the knee does when care runs
  // alongside.
  expect(answered('careFirst', knee)).toEqual([false, ['knee']]);
  expect(answered('careFirst', knee.replace('knee', 'shoulder'))).toEqual([true, undefined]);
});

it('speaks of weights only to who lifts some, once a pain is gone', () => {
  const care = { areas: ['knee' as const], sessionsPerWeek: 3, sessionMinutes: 20, now: NOW };
  const answer = (plan: 'careFirst' | 'alongside') => {
    const profile = { ...START.profile, careMode: newCareMode({ ...care, plan }) };
    return interpretCoachLocal('my knee is better today', profile).explanation.en;
  };
  // Only the plan differs between the two answers: advice on starting light belongs to the one
  // that keeps the usual training.
  expect(answer('alongside')).toMatch(/Start light\./);
  expect(answer('careFirst')).toMatch(/^Great to hear! Your care sessions carry on/);
});

it.each([
  ['ركبتي بتوجعني وانا طالعة السلم اعمل ايه', /rail/],
  ['my knee hurts when I climb the stairs, what can I do?', /rail/],
  ['عايزة اقوي ركبتي عشان السلم', /^Your care sessions make your legs strong/],
  ['ضغطي عالي شوية ينفع اعمل التمارين دي؟', /your care exercises and easy walks are fine/],
])('answers in care mode what was asked: %s', (message, answer) => {
  const care = { areas: ['knee' as const], sessionsPerWeek: 3, sessionMinutes: 20, now: NOW };
  const profile = { ...START.profile, careMode: newCareMode({ ...care, plan: 'careFirst' }) };
  const read = interpretCoachLocal(message, profile, { restsToday: () => true });
  expect(read.explanation.en).toMatch(answer);
  expect([read.hints.painRegions, read.proposal]).toEqual([[], null]);
});

it('has nothing to agree to in care mode on a rest day', () => {
  const care = { areas: ['knee' as const], sessionsPerWeek: 3, sessionMinutes: 20, now: NOW };
  const profile = { ...START.profile, careMode: newCareMode({ ...care, plan: 'careFirst' }) };
  const answered = (restsToday: boolean) => {
    const read = interpretCoachLocal('my knee still hurts', profile, { restsToday: () => restsToday });
    return [read.hints.painRegions, read.explanation.en.includes('needs rest today')];
  };
  // On a rest day the same words report no region, so there is nothing to confirm. On other days
  // the knee is passed on.
  expect([true, false].map(answered)).toEqual([
    [[], true],
    [['knee'], false],
  ]);
});

// A pain of 7 out of 10 or more calls for rest, and so does "hurts badly" without a number. 5 out
// of 10 or no degree at all doesn't.
it.each([
  ['ركبتي بتوجعني ٧ من ١٠، أتمرن؟', true],
  ['my knee hurts 8/10 today', true],
  ['my knee hurts 7.5/10 today', true],
  ['ركبتي بتوجعني ٨ على ١٠', true],
  ['ركبتي بتوجعني جامد النهارده', true],
  ['ركبتي بتوجعني ٥ من ١٠ النهارده', false],
  ['my knee hurts today', false],
])('says to "%s" in care mode what the session would: rest is %s', (message, rests) => {
  const care = { areas: ['knee' as const], sessionsPerWeek: 3, sessionMinutes: 20, now: NOW };
  const profile = { ...START.profile, careMode: newCareMode({ ...care, plan: 'careFirst' }) };
  const read = interpretCoachLocal(message, profile);
  expect(read.explanation.en.includes('Give that area a rest today')).toBe(rests);
  // Advice to rest and a reported region exclude each other: exactly one of them must be there.
  expect(read.hints.painRegions.length > 0).toBe(!rests);
});

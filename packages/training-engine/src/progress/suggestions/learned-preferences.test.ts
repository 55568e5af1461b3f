/*
 * Tests how answers after exercises and choices made in workouts become suggestions. The first
 * group runs short logs of answers through `learnExercisePreferences` and looks at the outcome,
 * the ids, the time window and the length of the log. The second group builds three workouts at a
 * time, derives the affinity for an exercise from them, and finally joins it with answers. Times
 * are counted back from a fixed `NOW`, so the results don't depend on the clock.
 */
import type { ExerciseFeedbackEntry } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { daysAfter, testSet } from '../../testing/sample-sets.testing';
import { learnExerciseAffinity } from './exercise-affinity';
import { appendExerciseFeedback } from './exercise-feedback';
import { learnExercisePreferences } from './learned-preferences';

const NOW = '2026-03-08T12:00:00.000Z';
const profile = createDefaultProfile();
type Answer = ExerciseFeedbackEntry['answer'];

/**
 * A negative `daysAgo` gives an answer in the future.
 */
const answer = (given: Answer, daysAgo = 0, exerciseId = 'barbell_bench'): ExerciseFeedbackEntry => ({
  exerciseId,
  sessionId: '00000000-0000-4000-8000-000000000001',
  answer: given,
  atUtc: daysAfter(NOW, -daysAgo),
});
/**
 * Puts the answers a day apart, the last one yesterday: three answers are 3, 2 and 1 days old.
 * Their order in a row is thus their order in time.
 */
const inOrder = (...answers: readonly Answer[]) =>
  answers.map((given, place) => answer(given, answers.length - place));
const learn = (log: readonly ExerciseFeedbackEntry[], more = {}) =>
  learnExercisePreferences({ log, profile: { ...profile, ...more }, now: NOW });

describe('answers after an exercise', () => {
  // A row holds the answers, the changed settings and the expected kind, count and action. A good
  // answer wipes out what came before it, so `uncomfortable, justRight, uncomfortable,
  // uncomfortable` counts 2, not 3. Discomfort outranks boredom, even when boredom showed more
  // often, and hard and easy answers cancel each other. For tempo the last three answers matter:
  // `rushed, rushed, kept, kept` leaves one rushed among them, which is too few.
  it.each<[Answer[], object, [string, number, string][]]>([
    [['uncomfortable', 'uncomfortable'], {}, [['avoid', 2, 'avoidUntilRemoved']]],
    [['uncomfortable', 'uncomfortable', 'justRight'], {}, []],
    [
      ['uncomfortable', 'justRight', 'uncomfortable', 'uncomfortable'],
      {},
      [['avoid', 2, 'avoidUntilRemoved']],
    ],
    [['boring', 'boring', 'boring'], {}, [['rotateOut', 3, 'avoidFourWeeks']]],
    [['boring', 'boring', 'boring'], { lockedExerciseIds: ['barbell_bench'] }, []],
    [
      ['boring', 'uncomfortable', 'boring', 'uncomfortable', 'boring'],
      {},
      [['avoid', 2, 'avoidUntilRemoved']],
    ],
    [['tooHard', 'tooHard'], {}, [['easierVersion', 2, 'none']]],
    [['tooHard', 'tooEasy', 'tooHard'], {}, []],
    [['tooEasy', 'tooEasy'], {}, [['progressFaster', 2, 'none']]],
    [['tooEasy', 'tooEasy'], { excludedExerciseIds: ['barbell_bench'] }, []],
    [['tempoRushed', 'tempoRushed', 'tempoKept'], {}, []],
    [
      ['tempoRushed', 'tempoRushed', 'tempoKept'],
      { tempoPreference: 'slow' },
      [['tempoEase', 2, 'tempoStandard']],
    ],
    [['tempoRushed', 'tempoRushed', 'tempoKept'], { tempoPreference: 'standard' }, [['tempoCue', 2, 'none']]],
    [['tempoRushed', 'tempoRushed', 'tempoKept', 'tempoKept'], { tempoPreference: 'slow' }, []],
  ])('%j with %j suggest %j', (answers, settings, suggestions) => {
    const learned = learn(inOrder(...answers), settings);
    expect(learned.map(({ kind, count, action }) => [kind, count, action])).toEqual(suggestions);
  });

  it('get a new id with each new answer, and count in words', () => {
    const [first] = learn([answer('uncomfortable', 3), answer('uncomfortable', 2)]);
    // The id ends with the time of the newest answer, two days before `NOW`, so a later answer
    // would change it.
    expect(first?.id).toBe('learn:avoid:barbell_bench:2026-03-06T12:00:00.000Z');
    expect(first?.message.ar).toContain('قلت مرتين إن تمرين');
    expect(learn(inOrder('boring', 'boring', 'boring'))[0]?.message.ar).toContain('ممل ٣ مرات.');
  });

  it('teach nothing after eight weeks, before their time, or without one', () => {
    const recent = answer('boring');
    // Each of these falls outside: exactly 56 days is just too old, one day ahead is too early,
    // and 'then' is no date. The one answer left is below the two that are needed.
    const others = [answer('boring', 56), answer('boring', -1), { ...recent, atUtc: 'then' }];
    expect(learn([recent, ...others])).toEqual([]);
    // At 55.9 days the older answer still counts, which makes two.
    expect(learn([recent, answer('boring', 55.9)])).toHaveLength(1);
  });

  it('are kept up to the 300th', () => {
    // Oldest first, from 300 days ago to yesterday.
    const log = Array.from({ length: 300 }, (_, place) => answer('justRight', 300 - place));
    const longer = appendExerciseFeedback(log, answer('boring'));
    // The new answer pushes out `log[0]`, so the former second entry leads the log.
    expect([longer.length, longer[0], longer.at(-1)]).toEqual([300, log[1], answer('boring')]);
    expect(appendExerciseFeedback(undefined, answer('boring'))).toEqual([answer('boring')]);
  });
});

describe('choices in workouts', () => {
  /** Three workouts of today, each with a bench press and what else is named. */
  const workouts = (planned: readonly string[], done: readonly string[], daysAgo = 0, kind = 'working') => {
    // What is in `planned` but not in `done` was skipped; the reverse was added by the user. The
    // bench press is in both, so a workout has a set in it even when nothing else was done.
    const ids = ['one', 'two', 'three'];
    return {
      sessions: ids.map((id) => ({
        id,
        startedAtUtc: daysAfter(NOW, -daysAgo),
        status: 'completed',
        plannedExerciseIds: ['barbell_bench', ...planned],
      })),
      events: ids.flatMap((sessionId) =>
        ['barbell_bench', ...done].map((exerciseId) =>
          testSet({
            exerciseId,
            occurredAtUtc: daysAfter(NOW, -daysAgo),
            sessionId,
            kind: kind as 'working',
            reps: 8,
          }),
        ),
      ),
    };
  };
  // `question` is spread last, so a case replaces just the inputs that it is about.
  const affinityOf = (exerciseId: string, question: object) =>
    learnExerciseAffinity({ sessions: [], events: [], profile, now: NOW, ...question }).find(
      (record) => record.exerciseId === exerciseId,
    );

  it('show what is skipped and what is added', () => {
    const skipped = workouts(['db_curl'], []);
    // Three skips today make -0.6, so one weighs -0.2.
    expect(affinityOf('db_curl', skipped)).toMatchObject({
      score: -0.6,
      exposures: 3,
      negatives: 3,
      suggestion: 'rotateOut',
    });
    expect(affinityOf('barbell_bench', skipped)).toMatchObject({ score: 0, exposures: 3, suggestion: null });
    expect(affinityOf('db_curl', workouts([], ['db_curl']))).toMatchObject({
      score: 0.6,
      suggestion: 'favorite',
    });
    // Being locked or a favourite silences the suggestion, though the exercise was skipped just as
    // often.
    for (const chosen of [{ lockedExerciseIds: ['db_curl'] }, { favoriteExerciseIds: ['db_curl'] }]) {
      const kept = { ...skipped, profile: { ...profile, ...chosen } };
      expect(affinityOf('db_curl', kept)?.suggestion).toBeNull();
    }
  });

  it('say nothing of the drills before and after the work', () => {
    // Done or not, an exercise listed among the extras must leave no record at all.
    for (const done of [[], ['cobra_stretch']]) {
      const { sessions, events } = workouts([], done);
      const withExtras = sessions.map((session) => ({ ...session, extraExerciseIds: ['cobra_stretch'] }));
      expect(affinityOf('cobra_stretch', { sessions: withExtras, events })).toBeUndefined();
    }
  });

  it('take a plank for done, though it is logged as a skill', () => {
    const { sessions, events } = workouts(['plank'], []);
    const planks = sessions.map(({ id }) =>
      testSet({ exerciseId: 'plank', occurredAtUtc: NOW, sessionId: id, durationSeconds: 45 }),
    );
    // Secures the premise: if the builder logged a plank as a working set, the next check would
    // prove nothing about skills.
    expect(planks[0]?.kind).toBe('skill');
    expect(affinityOf('plank', { sessions, events: [...events, ...planks] })?.negatives).toBe(0);
  });

  it('say nothing where only warm-ups were done, or after twelve weeks', () => {
    // With warm-up sets alone, the missing curl doesn't count as skipped.
    expect(affinityOf('db_curl', workouts(['db_curl'], [], 0, 'warmup'))).toBeUndefined();
    expect(affinityOf('db_curl', workouts(['db_curl'], [], 84.1))).toBeUndefined();
    // Evidence fades with age: at 42 days, half of the twelve weeks, the -0.6 of today has shrunk
    // to -0.3.
    expect(affinityOf('db_curl', workouts(['db_curl'], [], 42))?.score).toBe(-0.3);
  });

  it('join the answers, which speak first', () => {
    const enjoyed = [answer('enjoyed'), answer('enjoyed')];
    // Two answers of today weigh 2, against 0.6 for three workouts with an added exercise.
    expect(affinityOf('barbell_bench', { log: enjoyed })).toMatchObject({ score: 2, suggestion: 'favorite' });
    const affinity = learnExerciseAffinity({ ...workouts(['db_curl'], []), profile, now: NOW });
    const learned = (log: readonly ExerciseFeedbackEntry[]) =>
      learnExercisePreferences({ log, profile, now: NOW, affinity }).map(({ id }) => id);
    // The id of a suggestion from choices ends with the positives and negatives, here 0 and 3.
    expect(learned([])).toEqual(['learn:affinity-rotateOut:db_curl:0:3']);
    const boring = [answer('boring', 0, 'db_curl'), answer('boring', 0, 'db_curl')];
    // Once the answers suggest something for the curl, the suggestion from its affinity gives way,
    // so a single id remains.
    expect(learned(boring)).toEqual([`learn:rotate:db_curl:${NOW}`]);
  });
});

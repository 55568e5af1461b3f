/*
 * Checks the memory sent to the cloud coach and the lines shown to the user side by side, from one
 * base profile at one fixed time. The two helpers lay a test's changes over that profile and build
 * either form, so a test can show where the two differ, as in how many exercises or goals they
 * keep. Tests that need sessions, sets or lift goals call the builders directly.
 */
import { MS_PER_DAY, type TrainingProfile } from '@velmo/contracts';
import { OFF_TRAINING_MIX } from '@velmo/training-engine';
import { expect, it, test } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../../state/samples';
import { coachMemoryFor } from './coach-memory';
import { coachMemoryLines } from './coach-memory-lines';

const now = '2026-03-10T07:00:00.000Z';
const start = initialState();
const { equipment } = start;
/**
 * The days and minutes are pinned because the plan line is matched word for word below, and the
 * year of birth so that the age at this time doesn't hang on the initial state.
 */
const profile: TrainingProfile = { ...start.profile, daysPerWeek: 3, durationMinutes: 45, birthYear: 1996 };

const memoryOf = (changes: Partial<TrainingProfile>) =>
  coachMemoryFor({ profile: { ...profile, ...changes }, equipment, now });
const linesOf = (changes: Partial<TrainingProfile>, language: 'ar' | 'en' = 'en') =>
  coachMemoryLines({ profile: { ...profile, ...changes }, equipment, now }).map((line) => line[language]);

it('names a few of many exercises and counts the others', () => {
  // Forty ids in all. The cloud memory keeps the first 30, while the line names four, the catalog
  // exercise and own-0 to own-2, and counts the remaining 36.
  const excludedExerciseIds = ['barbell_bench', ...Array.from({ length: 39 }, (_, index) => `own-${index}`)];
  expect(memoryOf({ excludedExerciseIds }).excludedExerciseIds).toEqual(excludedExerciseIds.slice(0, 30));
  expect(linesOf({ excludedExerciseIds })[1]).toMatch(
    /^Exercises left out: .+, own-0, own-1, own-2 and 36 more$/,
  );
  expect(linesOf({ excludedExerciseIds }, 'ar')[1]).toMatch(/^تمارين شلناها من خطتك: .+، own-2 و٣٦ غيرها$/);
  expect(linesOf({ lockedExerciseIds: ['b', 'c'], favoriteExerciseIds: ['a', 'b'] })[1]).toBe(
    'Exercises you like: b, c, a',
  );
});

test.each([
  [1, 'يوم واحد'],
  [2, 'يومين'],
  [3, '٣ أيام'],
])('%i days a week are "%s"', (daysPerWeek, days) => {
  expect(linesOf({ daysPerWeek }, 'ar')[0]).toContain(` · ${days} في الأسبوع · ٤٥ دقيقة · `);
});

it('tells of the extras around lifting, or that there are none', () => {
  // Starting from the mix with everything off makes the three extras below the only ones told. The
  // 8 minutes of the block aren't in the text, which just names the circuit.
  const trainingMix = {
    ...OFF_TRAINING_MIX,
    cardioDaysPerWeek: 2,
    warmupMinutes: 5,
    functionalBlockMinutes: 8,
  };
  expect(linesOf({ trainingMix }).at(-1)).toBe(
    'Variety: main lifts stay, support exercises change · 5-min warm-up, cardio 2× a week, functional circuit',
  );
  expect(linesOf({ trainingMix: OFF_TRAINING_MIX }).at(-1)).toMatch(/ · no extras$/);
});

it('names the style only where the goal doesn’t tell it', () => {
  // The memory leaves out weightlifting as the default but does send calisthenics. The user's
  // lines mention neither, since the goal in the plan line says it.
  expect(memoryOf({ goal: 'general' }).style).toBeUndefined();
  expect(memoryOf({ goal: 'calisthenics' }).style).toBe('calisthenics');
  expect(linesOf({ goal: 'calisthenics' }).join()).not.toContain('Training style');
  expect(linesOf({ style: 'powerlifting' })[1]).toBe('Training style: powerlifting');
});

it('keeps lift goals that can be loads, and shows the first ones as they were set', () => {
  // Eight goals, of which 0.5 and 501 lie outside the 1 to 500 kg that the memory takes. Six are
  // left and the cap of five drops the 100. The user's lines don't filter, so they show the first
  // three as they were set.
  const liftGoals = [0.5, 99.79024, 501, 60, 70, 80, 90, 100].map((loadKg) => ({
    exerciseId: 'own-lift',
    loadKg,
    reps: 5,
  }));
  // There are no physique checks here, so the goals are the last lines and slice(-3) picks exactly
  // them.
  const user = { profile, equipment, liftGoals, now };
  expect(coachMemoryFor(user).liftGoals.map(({ loadKg }) => loadKg)).toEqual([99.79024, 60, 70, 80, 90]);
  expect(
    coachMemoryLines(user)
      .slice(-3)
      .map(({ en }) => en),
  ).toEqual(['Goal: own-lift 0.5 kg × 5', 'Goal: own-lift 99.8 kg × 5', 'Goal: own-lift 501 kg × 5']);
  expect(coachMemoryLines({ ...user, unit: 'lb' }).map(({ en }) => en)).toContain(
    'Goal: own-lift 220 lb × 5',
  );
});

it('counts the finished workouts of four weeks, a hundred at most', () => {
  const daysAgo = (days: number) => new Date(Date.parse(now) - days * MS_PER_DAY).toISOString();
  // Finished exactly 28 days ago, which still counts. The old one below is about 14 minutes older
  // and doesn't.
  const done = sampleSession(1, { status: 'completed', finishedAt: daysAgo(28) });
  const undated = { ...done, finishedAt: null };
  const old = { ...done, finishedAt: daysAgo(28.01) };
  const running = { ...done, status: 'active' } as const;
  const count = (sessions: Parameters<typeof coachMemoryFor>[0]['sessions']) =>
    coachMemoryFor({ profile, equipment, sessions, now }).sessionsLast28Days;
  // Each of the other three fails a single condition: no finish time, too old, or not completed.
  expect(count([done, undated, old, running])).toBe(1);
  expect(count(Array(150).fill(done))).toBe(100);
});

it('places the user on the ladders by sets as they were last corrected', () => {
  const calisthenics: TrainingProfile = { ...profile, goal: 'calisthenics' };
  const times = { occurredAtUtc: '2026-03-09T07:00:00.000Z', recordedAtUtc: '2026-03-09T07:00:00.000Z' };
  const logged = sampleSet(1, 1, { ...times, userId: profile.id, exerciseId: 'diamond_pushup', revision: 1 });
  // The same set with another exercise and a higher revision. It is passed ahead of the first
  // version below, so taking whichever comes last in the list would give the wrong exercise.
  const corrected = { ...logged, exerciseId: 'knee_pushup', revision: 2 };
  const pushUp = (sets: (typeof logged)[]) =>
    coachMemoryFor({ profile: calisthenics, equipment, sets, now }).calisthenics?.levels[0]?.exerciseId;
  expect([pushUp([logged]), pushUp([corrected, logged])]).toEqual(['diamond_pushup', 'knee_pushup']);
});

it('refuses what the cloud coach would refuse', () => {
  // The caps shorten lists, not the ids in them, so an id that is too long reaches the schema and
  // makes it throw.
  expect(() => memoryOf({ excludedExerciseIds: [sampleId(1, 1).repeat(3)] })).toThrow();
});

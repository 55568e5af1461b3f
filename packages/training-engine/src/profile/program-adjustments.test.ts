import type { ProgramAdjustment, ProgramAdjustmentDraft, TrainingProfile } from '@velmo/contracts';
import { EXERCISES, exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it, test } from 'vitest';
import { resolveAdjustmentDraft } from './adjustment-draft';
import { applyProgramAdjustments, programAdjustmentEffects } from './adjustment-effects';
import { describeProgramAdjustment } from './adjustment-texts';
import { matchExercisesByName } from './match-exercises';
import { createDefaultProfile } from './profile';
import { endProgramAdjustments, pruneProgramAdjustments } from './program-adjustments';
import { DEFAULT_WEEKLY_TARGETS, LEGACY_WEEKLY_TARGETS } from './weekly-targets';

const NOW = '2026-03-10T10:00:00.000Z';
const daysLater = (days: number) => new Date(Date.parse(NOW) + days * 86_400_000).toISOString();

const adjustment = (changes: Partial<ProgramAdjustment>): ProgramAdjustment => ({
  id: 'one',
  kind: 'focusMuscle',
  muscles: [],
  exerciseIds: [],
  regions: [],
  startsAtUtc: NOW,
  endsAtUtc: daysLater(28),
  source: 'user',
  ...changes,
});

const draft = (changes: Partial<ProgramAdjustmentDraft>): ProgramAdjustmentDraft => ({
  kind: 'focusMuscle',
  muscles: [],
  exerciseNames: [],
  exerciseIds: [],
  regions: [],
  weeks: null,
  ...changes,
});

function adjusted(adjustments: Partial<ProgramAdjustment>[], changes: Partial<TrainingProfile> = {}) {
  const programAdjustments = adjustments.map(adjustment);
  return applyProgramAdjustments({ ...createDefaultProfile(), ...changes, programAdjustments }, NOW);
}

describe('what active adjustments change', () => {
  test.each<[string, ProgramAdjustment['kind'][], number, number, number, number]>([
    ['a focus adds a third, and two sets at least', ['focusMuscle'], 6, 1, 8, 1.5],
    ['', ['focusMuscle'], 10, 1, 14, 1.5],
    ['priority has a ceiling', ['laggingMuscle'], 12, 1.5, 16, 2],
    ['two wishes for more count once', ['focusMuscle', 'laggingMuscle'], 6, 1, 8, 1.5],
    ['less work', ['reduceMuscle'], 6, 1, 4, 0.6],
    ['less work keeps two sets', ['reduceMuscle'], 3, 0.6, 2, 0.5],
    ['less never means more', ['reduceMuscle'], 1, 0.3, 1, 0.3],
    ['more and less cancel out', ['focusMuscle', 'reduceMuscle'], 6, 1, 6, 1],
  ])('%s (%j at %d sets)', (_, kinds, sets, priority, newSets, newPriority) => {
    const { weeklyTargets, musclePriority } = adjusted(
      kinds.map((kind) => ({ kind, muscles: ['chest'] })),
      { weeklyTargets: { chest: sets }, musclePriority: { chest: priority } },
    );
    expect([weeklyTargets.chest, musclePriority.chest]).toEqual([newSets, newPriority]);
  });

  it('keeps load off injured regions and avoided exercises out, each once', () => {
    const profile = adjusted(
      [
        { kind: 'injury', regions: ['hip'] },
        { kind: 'injury', regions: ['lower_back'] },
        { kind: 'avoidExercise', exerciseIds: ['plank', 'dips'], endsAtUtc: null },
      ],
      { restrictedPatterns: ['lunge'], excludedExerciseIds: ['plank'] },
    );
    expect(profile.restrictedPatterns).toEqual([
      ...['lunge', 'hinge', 'hip_extension', 'hip_abduction', 'hip_adduction', 'trunk_extension'],
    ]);
    expect(profile.excludedExerciseIds).toEqual(['plank', 'dips']);
  });

  it('counts an adjustment from its start until just before its end', () => {
    const programAdjustments = [
      adjustment({ id: 'starts', muscles: ['chest'], kind: 'laggingMuscle' }),
      adjustment({ id: 'ends', muscles: ['lats'], startsAtUtc: daysLater(-7), endsAtUtc: NOW }),
      adjustment({ id: 'later', muscles: ['abs'], startsAtUtc: daysLater(1) }),
    ];
    const { active, laggingSince } = programAdjustmentEffects({ programAdjustments }, NOW);
    expect(active.map(({ id }) => id)).toEqual(['starts']);
    expect([...laggingSince]).toEqual([['chest', NOW]]);
    expect(pruneProgramAdjustments(programAdjustments, NOW).map(({ id }) => id)).toEqual(['starts', 'later']);
  });

  it('reads the targets that old profiles were made with as the new ones', () => {
    const targetsOf = (weeklyTargets: TrainingProfile['weeklyTargets']) =>
      applyProgramAdjustments({ ...createDefaultProfile(), weeklyTargets }, NOW).weeklyTargets;
    expect(targetsOf({ ...LEGACY_WEEKLY_TARGETS })).toEqual(DEFAULT_WEEKLY_TARGETS);
    const own = { ...LEGACY_WEEKLY_TARGETS, abs: 4 };
    expect(targetsOf(own)).toBe(own);
  });
});

it('remembers an injury for some weeks after its end, unless it was a slip', () => {
  const injury = (id: string, from: number, to: number) =>
    adjustment({ id, kind: 'injury', startsAtUtc: daysLater(from), endsAtUtc: daysLater(to) });
  const list = [injury('old', -60, -43), injury('healed', -20, 0), injury('slip', -0.1, 0)];
  expect(pruneProgramAdjustments(list, NOW).map(({ id }) => id)).toEqual(['healed']);
  const active = Array.from({ length: 20 }, (_, day) => adjustment({ id: `${day}` }));
  expect(pruneProgramAdjustments([...list, ...active], NOW)).toEqual(active);
});

it('makes room for a new adjustment without letting go of an injury', () => {
  const started = (day: number, changes: Partial<ProgramAdjustment>) =>
    adjustment({ id: `${day}`, startsAtUtc: daysLater(day - 30), ...changes });
  const list = Array.from({ length: 21 }, (_, day) =>
    started(day, day < 2 || day > 4 ? { kind: 'injury', regions: ['hip'] } : { muscles: ['chest'] }),
  );
  const kept = pruneProgramAdjustments(list, NOW).map(({ id }) => id);
  expect(kept).toHaveLength(20);
  expect(kept).not.toContain('2');
  expect(kept.slice(0, 3)).toEqual(['0', '1', '3']);

  const swapped = Array.from({ length: 20 }, (_, day) =>
    started(day + 1, { kind: 'avoidExercise', exerciseIds: [`lift_${day}`], reason: 'bored' }),
  );
  const injury = started(0, { kind: 'injury', regions: ['hip'] });
  expect(pruneProgramAdjustments([injury, ...swapped], NOW)).toEqual([injury, ...swapped.slice(1)]);
});

it('ends what is active, of the kind and of the muscles asked for', () => {
  const list = [
    adjustment({ id: 'chest', muscles: ['chest', 'triceps'] }),
    adjustment({ id: 'lats', muscles: ['lats'] }),
    adjustment({ id: 'hip', kind: 'injury', regions: ['hip'] }),
    adjustment({ id: 'later', muscles: ['chest'], startsAtUtc: daysLater(1) }),
  ];
  const ended = endProgramAdjustments(
    list,
    { kinds: ['focusMuscle', 'injury'], muscles: ['triceps'] },
    daysLater(0.5),
  );
  expect(ended.map((each, place) => each === list[place])).toEqual([false, true, true, true]);
  expect(ended[0]?.endsAtUtc).toBe(daysLater(0.5));
});

describe('a draft', () => {
  const resolve = (changes: Partial<ProgramAdjustmentDraft>) =>
    resolveAdjustmentDraft(draft(changes), { now: NOW, source: 'coach_ai' });

  test.each<[Partial<ProgramAdjustmentDraft>, string | null]>([
    [{ muscles: ['chest', 'chest'] }, daysLater(28)],
    [{ muscles: ['chest'], weeks: 12 }, daysLater(84)],
    [{ kind: 'injury', regions: ['knee'] }, daysLater(14)],
    [{ kind: 'avoidExercise', exerciseIds: ['barbell_bench', 'no_such'] }, null],
  ])('%j ends at %s', (changes, end) => {
    expect(resolve(changes).adjustment?.endsAtUtc).toBe(end);
  });

  it('tells which names it couldn’t find', () => {
    expect(resolve({ muscles: ['chest'], exerciseNames: ['zzzz'] })).toMatchObject({
      adjustment: { muscles: ['chest'], exerciseIds: [] },
      unresolvedNames: ['zzzz'],
    });
    expect(resolve({ kind: 'avoidExercise', exerciseNames: ['zzzz'], exerciseIds: ['no_such'] })).toEqual({
      adjustment: null,
      unresolvedNames: ['zzzz'],
    });
    expect(resolve({ kind: 'avoidExercise', exerciseNames: ['squat'] }).adjustment?.exerciseIds).toHaveLength(
      10,
    );
  });

  it('gives adjustments of one moment ids of their own', () => {
    const ids = [1, 2, 3].map(() => resolve({ muscles: ['abs'] }).adjustment?.id);
    expect(new Set(ids).size).toBe(3);
  });
});

describe('exercises by name', () => {
  test.each<[string, string]>([
    ['bench presses', 'bench press'],
    ['Overhead Presses', 'overhead press'],
    ['lunges', 'lunge'],
    ['the pull-ups', 'pull-up'],
    ['السكوات', 'squat'],
    // Datasets have it in another order of the words.
    ['dumbbell seated lateral raise', 'seated dumbbell lateral raise'],
  ])('%s finds a %s', (typed, found) => {
    expect(matchExercisesByName(typed)[0]?.name.en.toLowerCase()).toContain(found);
  });

  it.each(['ab', 'the', 'of the', '؟!'])('%s finds nothing', (typed) => {
    expect(matchExercisesByName(typed)).toEqual([]);
  });

  it('puts an exercise of just that name first', () => {
    for (const { name } of EXERCISES.filter(({ staple }) => staple)) {
      const typed = name.en.replace(/[^\p{L}\p{N}\s]/gu, ' ');
      if (typed === name.en) expect(matchExercisesByName(typed)[0]?.name.en).toBe(name.en);
    }
  });
});

describe('the sentence of an adjustment', () => {
  const avoided = EXERCISES.slice(0, 5).map(({ id }) => id);
  const [first, second, third] = avoided.map((id) => exerciseById(id)?.name);

  test.each<[Partial<ProgramAdjustment>, string, string]>([
    [
      { muscles: ['chest', 'lats'], endsAtUtc: daysLater(56) },
      'تركيز على الصدر والمجنص لمدة ٨ أسابيع: مجموعات أكتر، وبدري في التمرين',
      'Focus on chest and lats for 8 weeks: more sets, and earlier in the workout',
    ],
    [
      { kind: 'reduceMuscle', muscles: ['abs'], endsAtUtc: daysLater(84) },
      'شغل أقل على البطن لمدة ١٢ أسبوع',
      'Less work for abs for 12 weeks',
    ],
    [
      { kind: 'injury', regions: ['knee'], endsAtUtc: daysLater(10) },
      'هنخفّف الضغط على الركبة لمدة ١٠ أيام',
      "We'll be gentle with the knee for 10 days",
    ],
    [
      { kind: 'laggingMuscle', muscles: ['abs'], endsAtUtc: daysLater(15) },
      'شغل زيادة على البطن لمدة أسبوعين: مجموعات أكتر وحركة جديدة، وبدري في التمرين',
      'Extra work for abs for 2 weeks: more sets, earlier in the workout, and a new exercise',
    ],
    [
      { kind: 'avoidExercise', exerciseIds: avoided, endsAtUtc: null },
      `مش هنقترح: ${first?.ar}، ${second?.ar}، ${third?.ar}، و٢ زيهم (لحد ما تغيّر رأيك)`,
      `Leave out: ${first?.en}, ${second?.en}, ${third?.en}, +2 similar (until you change your mind)`,
    ],
    [
      // Both are called so; the second has a number to tell them apart.
      { kind: 'avoidExercise', exerciseIds: ['barbell_hip_thrust', 'wger_294'], endsAtUtc: null },
      'مش هنقترح: هيب ثرست بار (لحد ما تغيّر رأيك)',
      'Leave out: Barbell hip thrust (until you change your mind)',
    ],
  ])('%j', (changes, ar, en) => {
    expect(describeProgramAdjustment(adjustment(changes))).toEqual({ ar, en });
  });

  test.each([
    [0.5, /for 8 weeks/],
    [19, /abs \(5 weeks left\)$/],
    [50, /\(6 days left\)$/],
  ])('tells after %d days how long it still lasts', (days, said) => {
    const less = adjustment({ kind: 'reduceMuscle', muscles: ['abs'], endsAtUtc: daysLater(56) });
    expect(describeProgramAdjustment(less, undefined, daysLater(days)).en).toMatch(said);
  });
});

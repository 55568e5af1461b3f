import type { ProgramAdjustment, TrainingProfile } from '@velmo/contracts';
import { describe, expect, it, test } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { foldMessage } from '../fold-message';
import { interpretAdjustmentRequest } from './interpret-adjustment-request';

const now = '2026-05-04T10:00:00.000Z';
const WEEK_MS = 7 * 24 * 60 * 60 * 1000;

const held = (id: string, kind: ProgramAdjustment['kind'], given: Partial<ProgramAdjustment>) => ({
  ...{ id, kind, muscles: [], exerciseIds: [], regions: [], source: 'user' as const },
  ...{ startsAtUtc: '2026-05-01T10:00:00.000Z', endsAtUtc: '2026-06-01T10:00:00.000Z' },
  ...given,
});
const fresh: TrainingProfile = initialState().profile;
const focused: TrainingProfile = {
  ...fresh,
  programAdjustments: [
    held('chest', 'focusMuscle', { muscles: ['chest'] }),
    held('back', 'laggingMuscle', { muscles: ['lats'] }),
    held('planks', 'avoidExercise', { exerciseIds: ['plank'] }),
  ],
};

const ask = (message: string, profile = fresh, options?: { allowInjury: boolean }) =>
  interpretAdjustmentRequest(foldMessage(message), profile, now, options);

const weeksOf = ({ startsAtUtc, endsAtUtc }: ProgramAdjustment) =>
  endsAtUtc && (Date.parse(endsAtUtc) - Date.parse(startsAtUtc)) / WEEK_MS;

const legs = ['quadriceps', 'hamstrings', 'glutes'];
const back = ['lats', 'upper_back'];

test.each<[string, ...(readonly [kind: string, muscles: string[], weeks: number])[]]>([
  ['my chest is not growing', ['laggingMuscle', ['chest'], 6]],
  ['دراعي مش بيكبر', ['laggingMuscle', ['biceps', 'triceps'], 6]],
  ['focus on chest, back and legs', ['focusMuscle', ['chest', ...back, ...legs], 4]],
  ['my chest and back are stuck', ['laggingMuscle', ['chest', ...back], 6]],
  ['focus on legs for 3 weeks', ['focusMuscle', legs, 3]],
  ['focus on legs 3 days a week', ['focusMuscle', legs, 4]],
  ['ركز على الضهر شهرين', ['focusMuscle', back, 8]],
  ['i want to prioritize glutes and hamstrings', ['focusMuscle', ['glutes', 'hamstrings'], 4]],
  ['my chest is small. i want to focus on it', ['focusMuscle', ['chest'], 4]],
  ['مش عايز صدر كتير', ['reduceMuscle', ['chest'], 4]],
  ['too much chest, focus on back', ['reduceMuscle', ['chest'], 4], ['focusMuscle', back, 4]],
  ['less chest more back', ['reduceMuscle', ['chest'], 4], ['focusMuscle', back, 4]],
])('"%s" changes the work of muscles', (message, ...changes) => {
  const answer = ask(message);
  expect(answer?.add.map((each) => [each.kind, each.muscles, weeksOf(each)])).toEqual(changes);
  expect(answer?.muscleSpecific).toBe(true);
});

test.each([
  ['i hate burpees', 'burpee', null],
  ['i hate burpees for 2 weeks', 'burpee', 2],
  ['بلاش بيربي', 'burpee', null],
  ['شيل الديدليفت', 'barbell_deadlift', null],
  ['بكره الضغط الارضي مش عايزه', 'pushup', null],
  ['لا أريد تمرين القرفصاء', 'barbell_squat', null],
  ['i dont want to do planks', 'plank', null],
  ['remove bench press from my plan', 'barbell_bench', null],
])('"%s" leaves an exercise out', (message, exerciseId, weeks) => {
  const [adjustment] = ask(message)?.add ?? [];
  expect(adjustment?.kind).toBe('avoidExercise');
  expect(adjustment?.exerciseIds).toContain(exerciseId);
  expect(adjustment && weeksOf(adjustment)).toBe(weeks);
});

it('leaves out each exercise of a list, and of several with a name only those named', () => {
  expect(ask('skip lunges and burpees')?.add).toHaveLength(2);
  const [incline] = ask('remove incline bench press')?.add ?? [];
  expect(incline?.exerciseIds).not.toContain('barbell_bench');
});

it('asks back for an exercise that it does not know', () => {
  expect(ask('i hate zorbo lifts')).toMatchObject({ add: [], unresolvedExercise: 'zorbo lifts' });
});

test.each([
  "don't focus on chest",
  "i don't hate squats",
  "i don't want to train today",
  "i don't want to lose weight",
  'مش عايز أتخن',
  'مش عايز أروح الجيم',
  'i hate leg day',
  "i don't like the new design",
  'no more sets please',
  'no squat rack at this gym',
  'more protein please, i trained legs yesterday',
  'انا واقف على رجلي طول اليوم',
  "I'm tired, no energy",
  'what is the best chest exercise',
])('"%s" changes nothing', (message) => {
  expect(ask(message)).toBeNull();
});

describe('a focus', () => {
  it.each([
    ['back to normal', ['chest', 'back']],
    ['stop focusing on chest', ['chest']],
    ['stop the focus on my back', ['back']],
    ['الغي التركيز', ['chest', 'back']],
    ['رجع البرنامج عادي', ['chest', 'back']],
  ])('ends with "%s"', (message, endIds) => {
    expect(ask(message, focused)).toMatchObject({ add: [], endIds, nothingToEnd: false });
  });

  it('makes way for the next one', () => {
    const answer = ask('stop focusing on chest, focus on legs', focused);
    expect(answer).toMatchObject({ endIds: ['chest'], add: [{ kind: 'focusMuscle', muscles: legs }] });
  });

  it('can only end when there is one', () => {
    expect(ask('back to normal')).toMatchObject({ add: [], endIds: [], nothingToEnd: true });
  });
});

it('keeps the load off what is injured, and does nothing else then', () => {
  const injured = { allowInjury: true };
  expect(ask('my knee has hurt for weeks, focus on chest', fresh, injured)).toMatchObject({
    add: [{ kind: 'injury', regions: ['knee'], muscles: [] }],
    injury: true,
  });
  expect(ask('i pulled something, i hate burpees', fresh, injured)).toBeNull();
});

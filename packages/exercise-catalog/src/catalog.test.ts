import { assembleCatalog } from '@velmo/exercise-source';
import { describe, expect, it } from 'vitest';
import { EXERCISES, exerciseById, RECOMMENDED_CORE, validateCatalog } from './catalog';
import type { ExerciseRecord } from './exercise';
import { nameText } from './name-text';
import { NAME_TEXTS } from './search-texts.generated';

const known = (id: string): ExerciseRecord => {
  const exercise = exerciseById(id);
  if (!exercise) throw new Error(`No exercise ${id}`);
  return exercise;
};

describe('the catalog', () => {
  it('reads back as its tables made it', () => {
    const exercises = assembleCatalog();
    expect(EXERCISES).toEqual(exercises);
    expect(NAME_TEXTS === exercises.map(nameText).join('\n')).toBe(true);
  });

  it('has no fault, 515 exercises of its own, and a name in Arabic letters for each that no other has', () => {
    expect(validateCatalog()).toEqual([]);
    expect(EXERCISES.filter(({ provenance }) => provenance.license === 'original-project')).toHaveLength(515);
    expect(new Set(EXERCISES.map(({ name }) => name.ar)).size).toBe(EXERCISES.length);
    expect(EXERCISES.filter(({ name }) => !/[\u0621-\u064a]/.test(name.ar))).toEqual([]);
    expect(EXERCISES.some(({ id }) => id === 'wger_1114' || id === 'wger_2555')).toBe(false);
  });

  it('reads seed exercises, their variants and their kit as they are done', () => {
    expect(known('barbell_bench')).toMatchObject({
      modality: 'resistance',
      loadSemantics: 'barTotal',
      logging: 'repsLoad',
      setupSeconds: 60,
      rampSeconds: 120,
      staple: true,
      angle: 'flat',
      media: null,
      popularity: 'everyday',
    });
    expect(known('barbell_bench').equipmentAlternatives.map((kit) => kit.slice(1).join('+'))).toEqual([
      'plates+bench',
      'plates+adjustable_bench',
      'plates+competition_bench',
      'bumper_plates+bench',
      'bumper_plates+adjustable_bench',
      'bumper_plates+competition_bench',
      'calibrated_plates+bench',
      'calibrated_plates+adjustable_bench',
      'calibrated_plates+competition_bench',
    ]);
    expect(known('walking')).toMatchObject({ loadSemantics: 'bodyweightOnly', logging: 'distanceDuration' });
    expect(known('treadmill_walk')).toMatchObject({ loadSemantics: 'unknown', defaultDurationSeconds: 600 });
    expect(known('anti_rotation_press')).toMatchObject({ loadSemantics: 'band', logging: 'reps' });
    expect(known('machine_ab_crunch').pattern).toBe('trunk_flexion');
    expect(known('cable_curl').equipmentAlternatives).toEqual([
      ['cable'],
      ['single_cable'],
      ['functional_trainer'],
      ['cable_crossover'],
    ]);
    expect(known('sit_up').equipmentAlternatives[0]).toEqual(['abmat']);
  });

  it('places calisthenics on their ladders and halves the credit of skill holds', () => {
    expect(known('table_inverted_row').calisthenics).toMatchObject({ ladder: 'row', step: 2, exit: 8 });
    expect(known('freestanding_handstand').muscles.every(({ setCredit }) => setCredit === 0)).toBe(true);
    expect(known('tuck_front_lever').muscles[0]).toMatchObject({ muscleId: 'lats', setCredit: 0.4 });
    expect(known('wger_182')).toMatchObject({ name: { en: 'Active bar hang' }, logging: 'duration' });
  });

  it('recommends only what has Arabic texts of its own and may be planned', () => {
    expect(RECOMMENDED_CORE.length).toBeGreaterThan(200);
    for (const exercise of RECOMMENDED_CORE) {
      expect(exercise.reviewStatus).not.toBe('sourceImported');
      expect(exercise.instructions.ar).not.toEqual(exercise.instructions.en);
    }
  });

  it('counts the load once where one weight is held in both hands', () => {
    const isOne = (id: string) => known(id).oneImplement === true;
    expect(['goblet_squat', 'kettlebell_swing', 'db_pullover', 'wger_1100'].map(isOne)).toEqual(
      Array(4).fill(true),
    );
    // The last is told with a dumbbell in each hand.
    expect(['db_bench', 'db_curl', 'farmer_carry', 'single_arm_kb_swing', 'wger_161'].map(isOne)).toEqual(
      Array(5).fill(false),
    );
  });
});

describe('validateCatalog', () => {
  it('names each fault once with its exercise', () => {
    const [first, second] = [known('db_curl'), known('plank')];
    const faulty: ExerciseRecord = {
      ...second,
      id: 'faulty',
      instructions: { ar: [], en: ['Hold.'] },
      equipmentAlternatives: [['bodyweight', 'jetpack']],
      muscles: second.muscles.slice(0, 1).map((muscle) => ({ ...muscle, setCredit: 1.2 })),
    };
    expect(validateCatalog([first, first, faulty])).toEqual([
      'duplicate:db_curl',
      'instructions:faulty',
      'equipment:faulty:jetpack',
      'muscle:faulty',
    ]);
  });
});

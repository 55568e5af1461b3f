/*
 * Checks the drill table as a whole and a few drills picked by id. The drafts are built once when
 * the module loads, and the tests share that array, so a test must only read it. Counts, order and
 * ids are pinned here, so adding, moving or regrading a drill means changing these expectations
 * too.
 */
import type { ExerciseDraft, SessionRole } from '@velmo/exercise-catalog/making';
import { isListedEquipment } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';
import { mobilityExercises } from './mobility-exercises';

const drills = mobilityExercises();
/**
 * Throws on an unknown id, so a renamed drill fails with its id in the message and callers get a
 * draft that is never undefined.
 */
const drill = (id: string): ExerciseDraft => {
  const found = drills.find((exercise) => exercise.id === id);
  if (!found) throw new Error(`No drill ${id}`);
  return found;
};

test('the table holds 62 drills in the order of their roles', () => {
  const roles: [SessionRole, number][] = [
    ['warmup', 20],
    ['cooldown', 22],
    ['flow', 11],
    ['balance', 9],
  ];
  // Each pair becomes a run of its role, 20 'warmup' and then 22 'cooldown' and so on, which
  // checks order and counts at once; 20 + 22 + 11 + 9 gives the 62 below.
  expect(drills.map((exercise) => exercise.sessionRole)).toEqual(
    roles.flatMap(([role, count]) => Array(count).fill(role)),
  );
  expect(new Set(drills.map((exercise) => exercise.id)).size).toBe(62);
  expect(new Set(drills.map((exercise) => exercise.name.ar)).size).toBe(62);
  const equipment = drills.flatMap((exercise) => exercise.equipmentAlternatives.flat());
  expect(equipment.filter((id) => !isListedEquipment(id))).toEqual([]);
});

// Only the first inner list decides the load: [['bands'], ['cable']] gives 'band' even though a
// cable is also enough.
test.each<[string, ExerciseDraft['loadSemantics'], string[][]]>([
  ['band_shoulder_pass_through', 'band', [['bands']]],
  ['band_external_rotation_warmup', 'band', [['bands'], ['cable']]],
  ['dead_hang', 'bodyweightOnly', [['pullup_bar']]],
  ['arm_circles', 'bodyweightOnly', [['bodyweight']]],
  ['supported_deep_squat_hold', 'bodyweightOnly', [['wall'], ['rack'], ['bodyweight']]],
])('%s reads its load from its first equipment', (id, loadSemantics, equipmentAlternatives) => {
  expect(drill(id)).toMatchObject({ loadSemantics, equipmentAlternatives });
});

test('a drill prepares muscles without training them', () => {
  const credits = drill('arm_circles').muscles.map((muscle) => [
    muscle.muscleId,
    muscle.role,
    muscle.setCredit,
    muscle.fatigueCredit,
  ]);
  expect(credits).toEqual([
    ['deltoid_anterior', 'direct', 0, 0],
    ['deltoid_lateral', 'direct', 0, 0],
    ['deltoid_posterior', 'direct', 0, 0],
  ]);
});

test('the instructions are the steps and a line on when to stop', () => {
  for (const { id, steps, instructions } of drills) {
    // The last instruction is the closing line, so cutting it off must leave exactly the steps;
    // the id is passed as the message to name the drill that fails.
    expect(instructions.en.slice(0, -1), id).toEqual(steps?.en);
    expect(instructions.ar.slice(0, -1), id).toEqual(steps?.ar);
    expect(instructions.en.at(-1), id).toMatch(/Stop for sharp pain/);
    expect(instructions.ar.at(-1), id).toMatch(/ألم حاد/);
  }
});

test('beginners are kept from four drills', () => {
  const harder = drills.filter((exercise) => exercise.skillTier !== 'beginner');
  expect(harder.map((exercise) => exercise.id)).toEqual([
    'bench_pigeon_stretch',
    'cossack_squat',
    'star_reach_balance',
    'single_leg_balance_eyes_closed',
  ]);
});

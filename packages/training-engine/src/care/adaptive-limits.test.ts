import type { TrainingProfile } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { expect, test } from 'vitest';
import { adaptiveExcluded } from './adaptive-limits';

type Limits = Partial<NonNullable<TrainingProfile['adaptiveLimits']>>;

const exercise = (id: string, changes: Partial<ExerciseRecord> = {}) =>
  ({
    id,
    pattern: 'vertical_push',
    modality: 'resistance',
    muscles: [],
    equipmentAlternatives: [['dumbbells']],
    unilateral: false,
    ...changes,
  }) as ExerciseRecord;

const seatedPress = exercise('seated_db_press');
const chestPress = exercise('chest_machine', { equipmentAlternatives: [['chest_press']] });
const plank = exercise('plank', { pattern: 'anti_extension', equipmentAlternatives: [['bodyweight']] });
const floorDrill = exercise('bridge_hold', { modality: 'rehab', equipmentAlternatives: [['bodyweight']] });
const wallDrill = exercise('wall_plank', { modality: 'rehab' });
const bike = exercise('hand_bike', { modality: 'cardio' });
const squat = exercise('barbell_squat', { pattern: 'squat', equipmentAlternatives: [['barbell', 'rack']] });
const legExtension = exercise('quads', {
  pattern: 'knee_extension',
  equipmentAlternatives: [['leg_extension']],
});
const oneLegCurl = exercise('seated_band_curl', { pattern: 'knee_flexion', unilateral: true });
const splitSquat = exercise('split_squat', { pattern: 'lunge', unilateral: true });
const barCurl = exercise('curl', { equipmentAlternatives: [['barbell'], ['ez_bar', 'plates']] });
const dumbbellBench = exercise('db_bench', { equipmentAlternatives: [['dumbbells', 'bench']] });

test.each<[Limits | undefined, ExerciseRecord[], ExerciseRecord[]]>([
  [undefined, [squat, plank, bike], []],
  [
    { noImpact: true },
    [exercise('wood_chop'), squat],
    [exercise('lateral_hop'), exercise('leap', { pattern: 'jump' })],
  ],
  [{ noLegWork: true }, [seatedPress, plank], [legExtension, splitSquat, exercise('standing_press')]],
  [{ seatedOnly: true }, [seatedPress, wallDrill], [chestPress, floorDrill, plank, bike, squat]],
  [{ seatedOnly: true, canTransfer: true }, [chestPress, floorDrill], [plank, bike, squat]],
  [{ noFloor: true }, [floorDrill, squat], [plank, exercise('pushup')]],
  [{ leg: 'left' }, [legExtension, oneLegCurl, seatedPress], [squat, splitSquat]],
  [
    { arm: 'right' },
    [dumbbellBench, exercise('hip_hinge')],
    [barCurl, exercise('bench_dip'), exercise('pushup')],
  ],
])('%j', (limits, allowed, excluded) => {
  const isExcluded = (each: ExerciseRecord) =>
    adaptiveExcluded(each, limits && { seatedOnly: false, ...limits });
  expect(allowed.filter(isExcluded)).toEqual([]);
  expect(excluded.filter((each) => !isExcluded(each))).toEqual([]);
});

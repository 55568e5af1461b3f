import type { CareArea, CareMode } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { adaptiveExcluded } from './adaptive-limits';
import { careStage } from './care-mode';
import { CARE_PROGRAMS } from './care-programs';
import type { CareEntry } from './programs/care-program';

const ANKLES: CareEntry = { id: 'seated_ankle_circles', sets: 1, hold: 30, part: 'warmup' };
const PELVIS: CareEntry = { id: 'seated_pelvic_rock', sets: 2, reps: 10, part: 'main', core: true };
const KNEE_OUT: CareEntry = {
  id: 'seated_knee_extension',
  sets: 3,
  reps: 10,
  part: 'main',
  core: true,
  note: 'painFree',
};
const KNEE_UP: CareEntry = { ...KNEE_OUT, id: 'seated_knee_lift' };

/** What a chair leaves of most programs is little: these look after the same area, at any stage. */
const SEATED_DRILLS: Partial<Record<CareArea, readonly CareEntry[]>> = {
  knee: [ANKLES, KNEE_OUT, KNEE_UP],
  thigh: [ANKLES, KNEE_OUT, KNEE_UP],
  hip: [PELVIS, KNEE_UP, KNEE_OUT],
  ankle_foot: [ANKLES, { id: 'towel_scrunch', sets: 2, reps: 10, part: 'main', core: true }],
  lower_back: [PELVIS, KNEE_UP],
  sciatica: [PELVIS],
  stenosis: [PELVIS, KNEE_UP],
  sacroiliac: [PELVIS],
  gentle_strength: [KNEE_OUT, KNEE_UP],
};

/** The drills of an area for who stays on a chair, after those of its program. */
export const seatedDrills = (area: CareArea): readonly CareEntry[] => SEATED_DRILLS[area] ?? [];

/** Whether a chair takes away more than half of what a program has for an area. */
export const isShortOnChair = (care: Pick<CareMode, 'areas' | 'stages'>): boolean =>
  care.areas.some((area) => {
    const { entries } = CARE_PROGRAMS[area].stages[careStage(care, area)];
    const seated = entries.filter(({ id, alt = [] }) => [id, ...alt].some(isDoneSeated));
    return 2 * seated.length < entries.length;
  });

function isDoneSeated(id: string): boolean {
  const exercise = exerciseById(id);
  return exercise !== undefined && !adaptiveExcluded(exercise, { seatedOnly: true });
}

import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { GYM_NAMES } from '@velmo/exercise-catalog/making';

/** Drills of the open datasets that belong to the pelvic-floor practice, not to the catalog. */
export const PELVIC_FLOOR_SOURCE_IDS: readonly string[] = Object.freeze([
  'wger_2555',
  'wger_2629',
  'wger_2630',
  'wger_2640',
  'wger_2655',
]);

/** Drills that the catalog once had; old logs still name them. */
export const RETIRED_PELVIC_FLOOR_IDS: readonly string[] = Object.freeze([
  'pelvic_floor_hold',
  'pelvic_floor_quick_flicks',
]);

const NAMES = new RegExp(
  `\\b(?:${GYM_NAMES.pelvicFloorContraction}|pelvic[- ]floor|pelvic endurance|pfmt)\\b|قاع الحوض|${GYM_NAMES.pelvicFloorContractionArabic}`,
  'i',
);

/** The pelvic floor is trained with its own drills and levels; the catalog carries none of them. */
export const isPelvicFloorDrill = ({ id, name }: Pick<ExerciseDraft, 'id' | 'name'>): boolean =>
  PELVIC_FLOOR_SOURCE_IDS.includes(id) ||
  RETIRED_PELVIC_FLOOR_IDS.includes(id) ||
  NAMES.test(name.en) ||
  NAMES.test(name.ar);

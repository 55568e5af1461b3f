import type { CareArea } from '@velmo/contracts';
import { ARM_PROGRAMS } from './programs/arm-programs';
import { BACK_PROGRAMS } from './programs/back-programs';
import type { CareProgram } from './programs/care-program';
import { CORE_PROGRAMS } from './programs/core-programs';
import { GENERAL_PROGRAMS } from './programs/general-programs';
import { LEG_PROGRAMS } from './programs/leg-programs';
import { NECK_PROGRAMS } from './programs/neck-programs';
import { POSTURE_PROGRAMS } from './programs/posture-programs';

/** The staged program of every area that care can cover. */
export const CARE_PROGRAMS: Readonly<Record<CareArea, CareProgram>> = Object.freeze({
  ...BACK_PROGRAMS,
  ...NECK_PROGRAMS,
  ...ARM_PROGRAMS,
  ...LEG_PROGRAMS,
  ...CORE_PROGRAMS,
  ...POSTURE_PROGRAMS,
  ...GENERAL_PROGRAMS,
});

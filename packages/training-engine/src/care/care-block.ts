import { type CareArea, careAreaSchema, type LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { PlanBlock } from '../basics/session';
import { CARE_NOTES } from './care-notes';
import { CARE_PROGRAMS } from './care-programs';
import { isOnKnees, needsFloor } from './exercise-demands';
import type { CareEntry } from './programs/care-program';
import { seatedDrills } from './seated-care';

type AreaStage = { readonly area: CareArea; readonly stage: 1 | 2 | 3 };
type Block = Pick<PlanBlock, 'exerciseId' | 'reasons'>;

const CARE_CODES: readonly string[] = ['CARE_DRILL', 'CARE_PRIMER', 'CARE_WALK'];

/** The program's entry that a care block was made from. */
export function careEntryForBlock({ exerciseId, reasons }: Block): CareEntry | null {
  const reason = careReasonOf(reasons);
  const told = stageOf(reason?.args);
  const entries = told
    ? [...CARE_PROGRAMS[told.area].stages[told.stage].entries, ...seatedDrills(told.area)]
    : [];
  const isWalk = reason?.code === 'CARE_WALK';
  return (
    entries.find(({ id, alt }) => id === exerciseId || alt?.includes(exerciseId)) ??
    (isWalk ? entries.find(({ part }) => part === 'walk') : undefined) ??
    null
  );
}

/** Whether a care block that is drawn on the floor can as well be done on a firm bed; a plan for who needs one says so itself. */
export function suitsBed({ exerciseId, reasons }: Block): boolean {
  const exercise = exerciseById(exerciseId);
  const isToldAnyway = reasons.some(({ code }) => code === 'ADAPTIVE_ON_BED');
  return exercise !== undefined && needsFloor(exercise) && !isOnKnees(exercise) && !isToldAnyway;
}

export function careNoteForBlock(block: Block): LocalizedText | null {
  const note = careEntryForBlock(block)?.note;
  return note ? CARE_NOTES[note] : null;
}

/** The area and the stage of its program that a care block is for. */
export const stageOfCareBlock = ({ reasons }: Pick<PlanBlock, 'reasons'>): AreaStage | undefined =>
  stageOf(careReasonOf(reasons)?.args);

const careReasonOf = (reasons: PlanBlock['reasons']) => reasons.find(({ code }) => CARE_CODES.includes(code));

function stageOf(args: PlanBlock['reasons'][number]['args']): AreaStage | undefined {
  const area = careAreaSchema.safeParse(args?.area);
  const stage = Number(args?.stage);
  if (!area.success || (stage !== 1 && stage !== 2 && stage !== 3)) return undefined;
  return { area: area.data, stage };
}

/*
 * Gathers for one block its own role and the role before it, whether each lies in the workout of
 * the day, and plan-wide facts such as the focus, so a header can be chosen from one object.
 */
import type { PlanBlock, SessionPlan } from '@velmo/training-engine';
import type { PartPlace } from './part-headers';
import { hasWod, isOptionalBlock } from './plan-parts';
import { isWodMovement } from './wod-rows';

/** Where the block with this index stands in its plan, for the header before it. */
export function partPlace(plan: SessionPlan, index: number): PartPlace {
  const { blocks, focus } = plan;
  const block = blocks[index];
  // At index 0 this is undefined, so previous becomes null and previousWod false.
  const before = blocks[index - 1];
  return {
    role: block?.role,
    previous: before?.role ?? null,
    care: focus === 'care',
    focus,
    balance: block?.reasons.some(({ code }) => code === 'BALANCE_FIRST'),
    wod: isInWod(block),
    previousWod: isInWod(before),
    crossfit: hasWod(plan),
    afterWod: blocks.slice(0, index).some(isWodMovement),
  };
}

const isInWod = (block: PlanBlock | undefined): boolean =>
  block?.role === 'functional' && !isOptionalBlock(block);

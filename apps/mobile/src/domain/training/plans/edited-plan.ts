import { localDay } from '@velmo/contracts';
import type { SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { EditedPlan } from '../../../state/records/edited-plan';
import { standInsWith } from '../session-plan/stand-ins';

/**
 * The planned workout as the user has changed it today. A renewed plan mostly brings the same work, and the change still
 * holds; for other work it doesn't.
 */
export const asEdited = (plan: SessionPlan, edited: EditedPlan | undefined, today: string): SessionPlan =>
  edited?.localDay === today && edited.madeFrom === workOf(plan) ? edited.plan : plan;

/** Keeps for today what was made of the workout that is shown, which may have been changed before. */
export function withPlanEdited(
  state: AppState,
  shown: SessionPlan,
  plan: SessionPlan,
  now: string,
): AppState {
  const { timezone } = state;
  const before = state.editedPlan?.plan === shown ? state.editedPlan : undefined;
  const madeFrom = before?.madeFrom ?? workOf(shown);
  if (workOf(plan) === madeFrom) return asPlanned(state);
  const standIns = withSwap(before?.standIns, shown, plan);
  const editedPlan = { localDay: localDay(now, timezone), madeFrom, plan, ...(standIns && { standIns }) };
  return { ...state, editedPlan };
}

/** With the exercise that has taken the place of another one, if that is the change. */
function withSwap(
  standIns: EditedPlan['standIns'],
  { blocks: from }: SessionPlan,
  { blocks: to }: SessionPlan,
): EditedPlan['standIns'] {
  const places = from.flatMap((block, place) => (block.exerciseId === to[place]?.exerciseId ? [] : [place]));
  const [place = -1] = places;
  const [old, stand] = [from[place], to[place]];
  if (from.length !== to.length || places.length !== 1 || !old || !stand) return standIns;
  return standInsWith(standIns, old.exerciseId, stand.exerciseId);
}

/** The workout is the planned one again. */
export function asPlanned(state: AppState): AppState {
  const { editedPlan: _undone, ...planned } = state;
  return planned;
}

const workOf = ({ focus, blocks }: SessionPlan): string =>
  JSON.stringify([focus, blocks.map(({ exerciseId, sets, repRange }) => [exerciseId, sets, repRange])]);

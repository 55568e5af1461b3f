import { roomToLose } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { ageFromBody } from '../../person/body/age';
import { steadyWeightKg } from '../../person/body/bodyweight';

export type Bodied = Pick<AppState, 'nutritionBody' | 'profile' | 'bodyweights'>;

/** How much weight somebody could still do without, 1 to 0. Below 1 nobody is told to eat less than their body burns. */
export function roomToLoseNow(state: Bodied, now: string): number {
  const { nutritionBody: body } = state;
  const age = ageFromBody(body, state, now);
  const weightKg = steadyWeightKg(state);
  if (!body || age === null || weightKg === null) return 1;
  return roomToLose({ weightKg, heightCm: body.heightCm, age });
}

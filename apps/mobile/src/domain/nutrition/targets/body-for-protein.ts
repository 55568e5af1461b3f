import type { SizedBody } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { steadyWeightKg } from '../../person/body/bodyweight';

export type ProteinBody = Pick<AppState, 'bodyweights'> & {
  readonly [Key in 'nutritionBody' | 'nutritionFormula']?: AppState[Key] | undefined;
};

/**
 * Whoever asks the package whether protein is enough tells it whose body that is for. Who named an amount of their own, or
 * has it from a doctor, means that amount: for them there is no other one.
 */
export function bodyForProtein({
  bodyweights,
  nutritionBody: body,
  nutritionFormula,
}: ProteinBody): SizedBody | undefined {
  const weightKg = steadyWeightKg({ bodyweights });
  const isNamed = body?.targetsMode === 'manual' || nutritionFormula?.proteinGPerKg !== undefined;
  return body && weightKg !== null && !isNamed ? { weightKg, heightCm: body.heightCm } : undefined;
}

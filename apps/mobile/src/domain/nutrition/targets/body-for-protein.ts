import type { SizedBody } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { steadyWeightKg } from '../../person/body/bodyweight';

export type ProteinBody = Pick<AppState, 'bodyweights'> & {
  readonly nutritionBody?: AppState['nutritionBody'] | undefined;
};

/** Whoever asks the package whether protein is enough tells it whose body that is for. */
export function bodyForProtein({ bodyweights, nutritionBody }: ProteinBody): SizedBody | undefined {
  const weightKg = steadyWeightKg({ bodyweights });
  return nutritionBody && weightKg !== null ? { weightKg, heightCm: nutritionBody.heightCm } : undefined;
}

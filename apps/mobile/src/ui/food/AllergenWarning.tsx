import { Pill } from '../controls/Pill';
import { useAllergenWarning } from './use-allergen-warning';

type AllergenWarningProps = { readonly foods: Parameters<typeof useAllergenWarning>[0] };

/** Which of the user's allergens foods have, or may have. */
export function AllergenWarning({ foods }: AllergenWarningProps) {
  const warning = useAllergenWarning(foods);
  return warning === '' ? null : <Pill tone="error" icon="alert-circle" title={warning} />;
}

import type { Allergen } from '@velmo/contracts';
import { ALLERGEN_NAMES } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';

/** What no suggestion holds. */
export function LeftOut({ allergies }: { readonly allergies: readonly Allergen[] }) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  if (allergies.length === 0) {
    return (
      <Label subtle size={14}>
        {text('مفيش حساسية مسجّلة • الأكل كله حلال', 'No allergies saved · all food is halal')}
      </Label>
    );
  }
  return (
    <Row wrap>
      <Label subtle size={14}>
        {text('اللي اتشال:', 'Left out:')}
      </Label>
      {allergies.map((allergen) => (
        <QuietPill
          key={allergen}
          title={filled('{allergen} (حساسية)', '{allergen} (allergy)', {
            allergen: name(ALLERGEN_NAMES[allergen]),
          })}
        />
      ))}
    </Row>
  );
}

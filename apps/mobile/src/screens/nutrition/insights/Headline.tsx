import type { DeficiencyRisk } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { NUTRIENT_INFO } from '../../../ui/food/nutrients';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useListed } from '../../../ui/text/use-listed';

const MAX_NAMES = 3;

/** The week in a sentence. */
export function Headline({ risks }: { readonly risks: readonly DeficiencyRisk[] }) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const listed = useListed();
  const flagged = risks.filter(({ risk }) => risk === 'high' || risk === 'moderate').slice(0, MAX_NAMES);
  const namesOf = (isShown: (risk: DeficiencyRisk) => boolean) =>
    listed(flagged.filter(isShown).map(({ nutrient }) => name(NUTRIENT_INFO[nutrient])));
  const above = namesOf(isTooMuch);
  const below = namesOf((risk) => !isTooMuch(risk));
  const sentence = () => {
    if (below && above) {
      return filled(
        'أسبوعك: {below} تحت الكمية المرجعية، و{above} فوق الحد الأقصى.',
        'Your week: {below} below the reference amount, {above} above the limit.',
        { below, above },
      );
    }
    if (above) {
      return filled('أسبوعك: {names} أعلى من الحد.', 'Above the limit this week: {names}.', { names: above });
    }
    if (below) {
      return filled(
        'أسبوعك: {names} أقل من الكمية المرجعية.',
        'Below the reference amount this week: {names}.',
        {
          names: below,
        },
      );
    }
    return text(
      'أسبوعك: مفيش حاجة تلفت النظر في اللي سجّلته.',
      'Nothing unusual in what you logged this week.',
    );
  };
  return (
    <Label bold size={24} role="heading">
      {sentence()}
    </Label>
  );
}

/** There can be too much of a nutrient as well as too little. */
const isTooMuch = ({ status }: DeficiencyRisk): boolean =>
  status === 'above_upper_limit' || status === 'high_sodium';

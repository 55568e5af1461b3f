/*
 * Renders a single line that states the fastest weekly weight loss open to the user and why
 * nothing faster is, with the pace written for the user's own unit and language.
 */
import { number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { paceLabel } from '../../domain/person/body/weight-pace';
import { useAppState } from '../../store/app-context';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';

/** Why there are no faster paces to lose weight at. */
export function FastestPace({ kgPerWeek }: { readonly kgPerWeek: number }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // The pace comes in as kilograms per week, so the label needs the chosen unit beside it.
  const unit = useAppState((state) => state.unit);
  return (
    <Label subtle size={14}>
      {filled(
        'أقصى سرعة آمنة ليك: {pace}. لو أسرع من كده، أكلك هيبقى أقل من احتياج جسمك.',
        "The fastest safe pace for you is {pace}. Any faster, and you'd eat less than your body needs.",
        { pace: paceLabel(kgPerWeek, unit, text, (value) => number(value, locale, 2)) },
      )}
    </Label>
  );
}

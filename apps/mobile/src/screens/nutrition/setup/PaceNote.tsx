/*
 * Tells the user, beside an estimate, why their weight will change at another pace than the chosen
 * one. Without `reasons` it shows nothing. Otherwise the energy balance and the size of the
 * applied rate pick one of three sentences, and the pace is filled in where the sentence has a
 * place for it.
 */
import { number } from '@velmo/localisation';
import type { SmartTargetsResult } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { paceLabel } from '../../../domain/person/body/weight-pace';
import { useAppState } from '../../../store/app-context';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';

/** At which pace the weight will change, if not at the chosen one. */
export function PaceNote({ estimate }: { readonly estimate: SmartTargetsResult }) {
  const { locale, text } = useDisplay();
  const ink = accentInk(useTheme());
  const filled = useFilledText();
  const unit = useAppState((state) => state.unit);
  const { appliedRateKgPerWeek, average, maintenanceKcal, reasons } = estimate;
  if (reasons.length === 0) return null;
  const pace = paceLabel(appliedRateKgPerWeek, unit, text, (value) => number(value, locale, 2));
  return (
    <Label size={15} color={ink}>
      {filled(...paceNote(appliedRateKgPerWeek, average.energyKcal > maintenanceKcal), { pace })}
    </Label>
  );
}

/** Why the weight changes more slowly than at the chosen pace, which many a user finds chosen already. */
function paceNote(rateKgPerWeek: number, isGain: boolean): readonly [ar: string, en: string] {
  if (isGain) {
    return [
      'وزنك كان هيتغيّر أسرع من الحد الآمن، فمشينا على {pace}.',
      'The weight change you chose was too fast to be safe, so we use {pace}.',
    ];
  }
  // A rate of 0.004 kg is told as a steady weight, in a sentence without a pace; 0.2 kg is told as
  // a slower loss.
  return rateKgPerWeek < LEAST_TOLD_KG
    ? [
        'سعرات أقل من كده مش كفاية لجسمك، فهنثبّت وزنك.',
        "Your body needs at least this many calories, so we'll keep your weight steady.",
      ]
    : [
        'عشان أكلك يفضل كفاية، وزنك هينزل حوالي {pace} بس.',
        "You'll lose only about {pace}, so that you still eat enough.",
      ];
}
/**
 * In kilograms a week like the estimate's rate, whichever unit the user reads.
 */
const LEAST_TOLD_KG = 0.01;

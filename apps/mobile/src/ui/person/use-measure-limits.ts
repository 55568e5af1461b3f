/*
 * Builds the two messages that name the allowed heights and weights. The ranges are kept in
 * centimetres and kilograms, get scaled to the user's units and rounded inwards, and are then
 * filled into a sentence.
 */
import { number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import {
  bodyweightLabel,
  CM_PER_INCH,
  effectiveLengthUnit,
  feetText,
  lengthLabel,
} from '../../domain/person/body/body-units';
import { HEIGHT_RANGE_CM, LB_PER_KG, WEIGHT_RANGE_KG } from '../../domain/person/body/measures';
import { useAppState } from '../../store/app-context';
import { useFilledText } from '../text/use-filled-text';

/** What to say of a height or weight that nobody has: which ones there are, in the user's units. */
export function useMeasureLimits(): { readonly height: string; readonly weight: string } {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const unit = useAppState((state) => state.unit);
  const lengthUnit = useAppState(effectiveLengthUnit);
  const inFeet = (inches: number) =>
    feetText({ feet: Math.floor(inches / 12), inches: inches % 12 }, text, (count) => number(count, locale));
  const inches = wholeWithin(HEIGHT_RANGE_CM, 1 / CM_PER_INCH);
  // The imperial bounds are finished texts, so their unit is empty; the space it leaves behind is
  // why the height is trimmed at the end.
  const heights =
    lengthUnit === 'imperial'
      ? { least: inFeet(inches.least), most: inFeet(inches.most), unit: '' }
      : { ...wholeWithin(HEIGHT_RANGE_CM, 1), unit: lengthLabel(lengthUnit, text) };
  return {
    height: filled(
      'اكتب طول من {least} لـ{most} {unit}',
      'Enter a height from {least} to {most} {unit}',
      heights,
    ).trimEnd(),
    weight: filled('اكتب وزن من {least} لـ{most} {unit}', 'Enter a weight from {least} to {most} {unit}', {
      ...wholeWithin(WEIGHT_RANGE_KG, unit === 'lb' ? LB_PER_KG : 1),
      unit: bodyweightLabel(unit, text),
    }),
  };
}

/**
 * Rounds up the least and down the most, so that both named bounds lie inside the range. A least
 * of 100 cm would be 39.37 inches, given as 40, which inFeet splits into 3 feet 4.
 */
const wholeWithin = ([least, most]: readonly [number, number], scale: number) => ({
  least: Math.ceil(least * scale),
  most: Math.floor(most * scale),
});

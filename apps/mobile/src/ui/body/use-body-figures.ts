/*
 * Turns stored kilograms and centimetres into text in the user's unit and locale. Each hook reads
 * the unit from the state and hands a converter, a label and the locale to one shared builder, so
 * weights and lengths get the same rounding and signs. Callers pass the stored values and leave
 * the conversion to these functions.
 */
import { number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import {
  bodyweightIn,
  bodyweightLabel,
  effectiveLengthUnit,
  lengthIn,
  lengthLabel,
} from '../../domain/person/body/body-units';
import { useAppState } from '../../store/app-context';
import { signed } from '../text/signed';

/** Stored measures of the body as they are shown: in the user's unit, to 0.1. */
export type BodyFigures = {
  /** "kg", "cm". */
  readonly unit: string;
  /** "76.5" */
  readonly figure: (value: number) => string;
  /** "76.5 kg" */
  readonly withUnit: (value: number) => string;
  /** "−1.5", or "0" for a change that is too small to show. */
  readonly change: (value: number) => string;
};

/** For kilograms. */
export function useWeightFigures(): BodyFigures {
  const { locale, text } = useDisplay();
  const unit = useAppState((state) => state.unit);
  return figures((kg) => bodyweightIn(kg, unit), bodyweightLabel(unit, text), locale);
}

/** For centimetres. */
export function useLengthFigures(): BodyFigures {
  const { locale, text } = useDisplay();
  const lengthUnit = useAppState(effectiveLengthUnit);
  return figures((cm) => lengthIn(cm, lengthUnit), lengthLabel(lengthUnit, text), locale);
}

function figures(
  convert: (value: number) => number,
  unit: string,
  locale: Parameters<typeof number>[1],
): BodyFigures {
  const figure = (value: number) => number(convert(value), locale, 1);
  return {
    unit,
    figure,
    withUnit: (value) => `${figure(value)} ${unit}`,
    change: (value) => {
      const amount = Math.abs(value);
      // Tested after the conversion, so that an amount which converts to 0 is shown without a
      // sign. Otherwise the size is formatted alone and the sign put in front.
      if (convert(amount) === 0) return figure(0);
      return signed(value > 0 ? '+' : '−', figure(amount));
    },
  };
}

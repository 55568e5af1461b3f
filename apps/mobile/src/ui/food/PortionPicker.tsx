/*
 * Offers three ways to set one amount: chips for the food's own portions, a gram stepper, and
 * chips for hand measures. All of them write to the same `grams` text through `onChange`, and the
 * chips read it back to see whether they are selected. So typing an amount that equals a portion
 * lights up its chip. The one thing kept here is which hand measure was pressed last.
 */
import { number, parseNumeric } from '@velmo/localisation';
import {
  type FoodRecord,
  HAND_MEASURES,
  type HandMeasure,
  handMeasuresFor,
  handPortionGrams,
} from '@velmo/nutrition';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Chip } from '../controls/Chip';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { foodName } from './food-name';
import { GramStepper } from './GramStepper';
import { gramText } from './portion-text';

export type PortionPickerProps = {
  readonly food: FoodRecord;
  /** The grams as text, as they are typed. */
  readonly grams: string;
  readonly onChange: (grams: string) => void;
  readonly sex: 'male' | 'female';
  /** What is wrong with the amount. */
  readonly error?: string | undefined;
};

/**
 * Portions past the eighth get no chip, so their order in the food decides which are offered.
 */
const MAX_PORTIONS = 8;
const COUNTS = [1, 2] as const;
/** Nobody measures tea or milk by the fist, nor bread that comes in loaves. */
const isHandful = ({ meta, densityGPerMl }: FoodRecord): boolean =>
  densityGPerMl === undefined && !['drinks', 'drink', 'bread'].includes(meta?.group ?? '');

/** How much of a food: a portion of it, so many hands, or typed grams. */
export function PortionPicker({ food, grams, onChange, sex, error }: PortionPickerProps) {
  const { locale, text } = useDisplay();
  // Grams alone can't tell two hand measures of equal weight apart, so the pressed one is
  // remembered. It stays set when other grams are typed, which is why a chip also checks the
  // amount.
  const [hand, setHand] = useState<HandMeasure['id']>();
  // Unreadable text becomes NaN, which equals nothing, so no chip is selected. Empty text counts
  // as 0.
  const chosen = grams.trim() === '' ? 0 : Math.round(parseNumeric(grams) ?? Number.NaN);
  const measures = isHandful(food) ? handMeasuresFor(food) : [];
  // Each measure is tried once and twice, and a combination without a weight or a known measure
  // gives an empty list, which `flatMap` drops. Two measures thus give at most four chips.
  const hands = measures.flatMap((id) =>
    COUNTS.flatMap((count) => {
      const portion = handPortionGrams(food, id, count, sex);
      const measure = HAND_MEASURES.find((each) => each.id === id);
      return portion && measure ? [{ id, count, measure, grams: portion.grams }] : [];
    }),
  );
  return (
    <View style={{ gap: 12 }}>
      {food.portions.length > 0 && (
        <Row wrap>
          {food.portions.slice(0, MAX_PORTIONS).map((portion) => {
            // The rounded weight is shown, written and compared alike. A portion of 62.5 g writes
            // "63", and a typed 62.5 selects it too, since `chosen` is rounded the same way.
            const whole = Math.round(portion.grams);
            return (
              <Chip
                key={portion.id}
                title={`${foodName(portion, locale)} · ${gramText(whole, locale)}`}
                selected={chosen === whole}
                onPress={() => onChange(String(whole))}
              />
            );
          })}
        </Row>
      )}
      <GramStepper label={text('الكمية بالجرام', 'Grams')} value={grams} error={error} onChange={onChange} />
      {hands.length > 0 && (
        <>
          <Label subtle size={13}>
            {text('مفيش ميزان؟ قدّر بإيدك:', 'No scale? Estimate with your hand:')}
          </Label>
          <Row wrap>
            {hands.map(({ id, count, measure, grams: whole }) => (
              <Chip
                key={`${id} ${count}`}
                icon="hand-left-outline"
                title={`${count === 1 ? '' : `${number(count, locale)} × `}${foodName(measure, locale)} ≈ ${gramText(whole, locale)}`}
                selected={hand === id && chosen === whole}
                onPress={() => {
                  setHand(id);
                  onChange(String(whole));
                }}
              />
            ))}
          </Row>
        </>
      )}
    </View>
  );
}

import { number } from '@velmo/localisation';
import { componentEnergyRange, hasMass, type MealComponent } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { TypedPortion } from '../../../domain/nutrition/meals/meal-portions';
import { Section } from '../../../ui/controls/Section';
import { foodName } from '../../../ui/food/food-name';
import { GramStepper } from '../../../ui/food/GramStepper';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';
import { MealBadge } from '../day/MealRow';

type PortionCardProps = {
  readonly portion: TypedPortion;
  /** The grams as they are typed. */
  readonly value: string;
  readonly showsError: boolean;
  readonly onChange: (value: string) => void;
};

/** One food of a meal, with its amount. */
export function PortionCard({ portion, value, showsError, onChange }: PortionCardProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { component, grams, kcal } = portion;
  const name = foodName(component, locale);
  return (
    <Section style={{ padding: 16 }}>
      <Row>
        <MealBadge meal={{ components: [component] }} />
        <View style={{ flex: 1 }}>
          <Label weight="semibold">{name}</Label>
          <Label subtle size={14}>
            {kcal === null
              ? '—'
              : filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(Math.round(kcal), locale) })}
          </Label>
        </View>
        {hasMass(component) && (
          <Label subtle size={13}>
            {text('بالجرام', 'in grams')}
          </Label>
        )}
      </Row>
      <Estimated component={component} />
      {hasMass(component) ? (
        <GramStepper
          value={value}
          label={filled('{food} بالجرام', '{food}, in grams', { food: name })}
          error={
            showsError && grams === null
              ? text('اكتب كمية من ١ لـ١٠٬٠٠٠ جم.', 'Enter 1 to 10,000 g.')
              : undefined
          }
          onChange={onChange}
        />
      ) : (
        <Label subtle size={14}>
          {text(
            'لو كتبت سعرات بس من غير جرامات، بتتحسب زي ما هي.',
            'You entered only calories, no grams, so we count those calories as they are.',
          )}
        </Label>
      )}
    </Section>
  );
}

/** Between what the energy lies while nobody has weighed the portion. */
function Estimated({ component }: { readonly component: MealComponent }) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const ink = accentInk(useTheme());
  const { low, high, confidence } = componentEnergyRange(component);
  if (confidence !== 'rough' && confidence !== 'estimated') return null;
  const range = { low: plainIn(locale, low), high: plainIn(locale, high) };
  return (
    <Label size={14} color={ink}>
      {component.estimateBasis === 'photo_assisted'
        ? filled(
            'كمية تقديرية من صورة: {low}–{high} سعرة. اوزن الأكل لو تقدر، وصحّح الجرامات هنا.',
            'We estimated this portion from a photo: {low}–{high} kcal. Weigh the food if you can, and correct the grams here.',
            range,
          )
        : filled(
            'الكمية تقديرية، يعني {low}–{high} سعرة. لو تعرف الجرامات، اكتبها هنا.',
            'Estimate for this portion: {low}–{high} kcal. If you know the grams, enter them here.',
            range,
          )}
    </Label>
  );
}

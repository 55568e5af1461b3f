/*
 * Draws one nutrient as a bar of its known daily average against the target, with a status pill
 * below. The supplement share and a mark for partial data are added when they apply. The row holds
 * no state of its own; a tap is handed to the parent.
 */
import { round1 } from '@velmo/contracts';
import { isWellKnown, knownMean, type MicronutrientAssessment } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { NutrientBar } from '../../../ui/food/NutrientBar';
import { NUTRIENT_INFO, statusInfo } from '../../../ui/food/nutrients';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useAmount } from './use-amount';

type MicroRowProps = { readonly row: MicronutrientAssessment; readonly onPress: () => void };

/** The daily average of a nutrient against what one needs. A tap explains it. */
export function MicroRow({ row, onPress }: MicroRowProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const write = useAmount();
  const { nutrient, status, meanSupplements, target } = row;
  // Taking the unit out leaves the names in each language, which is what name expects. The status
  // is split the same way, into tone and names.
  const { unit, ...names } = NUTRIENT_INFO[nutrient];
  const { tone, ...statusNames } = statusInfo(row);
  // A status of not enough data already says so in its own pill, so the second pill is held back.
  const isPartial = !isWellKnown(row) && status !== 'not_enough_data';
  const taken = write(round1(meanSupplements), unit);
  // The supplement part appears only above zero, so the line has one or two parts.
  const average = [
    text('المتوسط في اليوم', 'Daily average'),
    ...(meanSupplements > 0
      ? [
          filled('{amount} من المكملات', '{amount} from supplements', {
            amount: `${taken.amount} ${taken.unit}`,
          }),
        ]
      : []),
  ];
  // The bar keeps the primary tone, but the status pill shows it as muted.
  return (
    <Pressable
      role="button"
      testID={`micros.row.${nutrient}`}
      onPress={onPress}
      style={({ pressed }) => ({ gap: 8, paddingVertical: 4, opacity: pressed ? 0.7 : 1 })}
    >
      <NutrientBar label={name(names)} value={knownMean(row)} target={target} unit={unit} tone={tone} />
      <Row style={{ flexWrap: 'wrap', gap: 6 }}>
        <Label subtle size={13} style={{ flexGrow: 1 }}>
          {average.join(text(' • ', ' · '))}
        </Label>
        <QuietPill small tone={tone === 'primary' ? 'muted' : tone} title={name(statusNames)} />
        {isPartial && (
          <QuietPill small icon="help-circle-outline" title={text('بيانات ناقصة', 'Partial data')} />
        )}
      </Row>
    </Pressable>
  );
}

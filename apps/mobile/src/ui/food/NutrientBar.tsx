/*
 * Shows a nutrient's amount against its target, as text and as a bar. Both amounts go through the
 * same formatting and share one unit, written once after them. The caller judges how good the
 * amount is and passes that as `tone`; here it only picks the bar's colour.
 */
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { PillTone } from '../controls/Pill';
import { ProgressBar } from '../controls/ProgressBar';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { partOf, useFilledText } from '../text/use-filled-text';
import { useTheme } from '../theme/use-theme';
import { amountPrecision, unitLabel } from './nutrients';

export type NutrientBarProps = {
  /** May be empty. */
  readonly label: string;
  /** In `unit`, as `target`; null where nothing is known of it. */
  readonly value: number | null;
  /**
   * At 0 or below the bar stays empty, which avoids dividing by zero.
   */
  readonly target: number;
  readonly unit: string;
  readonly tone: PillTone;
  readonly sub?: string | undefined;
};

/** How much of a nutrient there was, against what one needs. */
export function NutrientBar({ label, value, target, unit, tone, sub }: NutrientBarProps) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const theme = useTheme();
  // Each amount gets its own precision from its size, so 9.99 keeps two decimals beside a target
  // of 100 with none. Null borrows the precision of 0 but is still passed on as null.
  const amount = (of: number | null) => number(of, locale, amountPrecision(of ?? 0));
  const share = `${partOf(filled, amount(value), amount(target))} ${unitLabel(unit, locale)}`;
  // Only these three tones are looked up in the theme by name; the others share the muted colour.
  const color = tone === 'success' || tone === 'error' || tone === 'accent' ? theme[tone] : theme.muted;
  return (
    <View style={{ gap: 6 }}>
      <Row style={{ justifyContent: 'space-between' }}>
        <Label weight="medium" size={15} style={{ flex: 1 }}>
          {label}
        </Label>
        <Label subtle size={14}>
          {share}
        </Label>
      </Row>
      <ProgressBar value={target > 0 ? (value ?? 0) / target : 0} color={color} />
      {sub && (
        <Label subtle size={13}>
          {sub}
        </Label>
      )}
    </View>
  );
}

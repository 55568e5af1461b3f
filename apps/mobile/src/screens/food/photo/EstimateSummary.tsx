/*
 * Renders the card at the head of a meal estimate: where it came from, the dish name, the rounded
 * calories, the likely range, the macros and a quality badge. The figures come from
 * estimateTotals, worked out from the scan's current items, so they follow what the user puts
 * right below. The estimate itself supplies only the dish name and the number of hidden extras.
 * LikelyRange draws the range and reads it out, using the same totals as the large number. Nothing
 * here changes the scan.
 */
import { number } from '@velmo/localisation';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { type EstimateTotals, estimateTotals } from '../../../domain/nutrition/meals/meal-scan';
import type { ResolvedMealEstimate } from '../../../state/records/scan-history';
import { useAppState } from '../../../store/app-context';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Section } from '../../../ui/controls/Section';
import { MacroLine } from '../../../ui/food/MacroLine';
import { QualityBadge } from '../../../ui/food/QualityBadge';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { RangeBar } from './RangeBar';
import type { MealScan } from './use-meal-scan';

/**
 * The estimate comes beside the scan because the scan's own one may still be undefined; the parent
 * passes it on once it exists, so no check is needed here.
 */
export type EstimateSummaryProps = { readonly scan: MealScan; readonly estimate: ResolvedMealEstimate };

/** A narrower range says nothing more than the number. */
const LEAST_SPAN_KCAL = 20;

/**
 * The range appears from a span of 20 kcal upwards: 380 to 400 is drawn, 390 to 405 spans 15 and
 * is left out. The macros and the large number stay in either case. The hint about oil and weight
 * is for photos only, since it speaks of what a picture can't show.
 */
export function EstimateSummary({ scan: { items, source }, estimate }: EstimateSummaryProps) {
  const { locale, name, text } = useDisplay();
  const { primary, muted } = useTheme();
  const customFoods = useAppState((state) => state.customFoods);
  // Only the count goes into the totals, not which extras they are. As a plain number it also
  // keeps the memo below steady when the array is a new one of the same length.
  const extras = estimate.hiddenExtras.length;
  // Worked out again when the items, the user's own foods or the count of extras change. Items
  // must therefore be replaced by a new array, as Result does; one changed in place would leave
  // old totals on the card.
  const totals = useMemo(() => estimateTotals({ customFoods }, items, extras), [customFoods, items, extras]);
  return (
    <Section>
      <Row>
        <QuietPill
          icon="sparkles"
          title={
            source === 'photo'
              ? text('تقدير من الصورة', 'Estimate from the photo')
              : text('تقدير من الوصف', 'Estimate from the description')
          }
        />
      </Row>
      <Label bold size={20}>
        {name(estimate.dish)}
      </Label>
      <Row style={{ alignItems: 'baseline', gap: 8 }}>
        <Label subtle>{text('حوالي', 'About')}</Label>
        <Label bold size={36} color={primary} style={{ lineHeight: 46 }}>
          {number(Math.round(totals.kcal), locale)}
        </Label>
        <Label subtle>{text('سعرة', 'kcal')}</Label>
      </Row>
      {totals.range.high - totals.range.low >= LEAST_SPAN_KCAL && <LikelyRange {...totals} />}
      <MacroLine kcal={totals.kcal} p={totals.proteinG} c={totals.carbG} f={totals.fatG} locale={locale} />
      {totals.quality && (
        <Row>
          <QualityBadge quality={totals.quality} />
        </Row>
      )}
      {source === 'photo' && (
        <Row style={{ alignItems: 'flex-start', gap: 8 }}>
          <Icon name="bulb" size={18} color={muted} />
          <Label subtle size={14} style={{ flex: 1 }}>
            {text(
              'الصورة مش بتبيّن الزيت ولا الوزن بالظبط. ظبّط الجرامات تحت والتقدير هيبقى أدق.',
              "A photo can't show the oil or the exact weight. Adjust the grams below for a better estimate.",
            )}
          </Label>
        </Row>
      )}
    </Section>
  );
}

/**
 * The wrapper is a single accessible element with one spoken sentence, so a screen reader doesn't
 * meet two loose numbers. The row under the bar is forced to run left to right, because RangeBar
 * does so too: in Arabic the low number would otherwise stand under the high end.
 */
function LikelyRange({ range: { low, high }, kcal }: Pick<EstimateTotals, 'range' | 'kcal'>) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  return (
    <View
      accessible
      aria-label={filled('المتوقع من {low} لـ{high} سعرة', 'Likely range {low} to {high} kcal', {
        low: plainIn(locale, low),
        high: plainIn(locale, high),
      })}
      style={{ gap: 6 }}
    >
      <RangeBar low={low} high={high} value={kcal} />
      <View style={{ direction: 'ltr', flexDirection: 'row', justifyContent: 'space-between' }}>
        <Label subtle size={13}>
          {number(low, locale)}
        </Label>
        <Label subtle size={13}>
          {text('السعرات التقريبية', 'Likely calories')}
        </Label>
        <Label subtle size={13}>
          {number(high, locale)}
        </Label>
      </View>
    </View>
  );
}

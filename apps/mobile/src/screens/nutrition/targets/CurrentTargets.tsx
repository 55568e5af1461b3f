/*
 * Shows the daily energy and macro targets in force, with their source and the reasoning behind
 * them. `targetWhy` turns the app state into one `why` value, which feeds the source line, the
 * rows of reasons and the protein line, so that they all explain the same thing. The numbers
 * themselves come separately, from `useTodaysTargets`. When a clinician's target is called for but
 * missing, the numbers are held back, and a short label or nothing takes their place.
 */
import type { ChooseText } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { agreedTargets, careContext } from '../../../domain/nutrition/targets/special-care';
import { type TargetWhy, targetWhy } from '../../../domain/nutrition/targets/target-why';
import {
  targetFloorLine,
  targetRows,
  targetSourceLine,
} from '../../../domain/nutrition/targets/target-why-texts';
import { useAppState } from '../../../store/app-context';
import { Section } from '../../../ui/controls/Section';
import { Collapsible } from '../../../ui/food/Collapsible';
import { useTodaysTargets } from '../../../ui/food/use-todays-targets';
import { WhyNumbers } from '../../../ui/guide/WhyNumbers';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLocalDay } from '../../../ui/use-local-day';
import { MacroTiles } from '../MacroTiles';
import { ThinkingHead } from '../ThinkingHead';

type CurrentTargetsProps = {
  /** The page that led here has told why there is no target. */
  readonly isReasonKnown: boolean;
};

/** What holds now, and where it comes from. */
export function CurrentTargets({ isReasonKnown }: CurrentTargetsProps) {
  // The hooks, including the memo, come before the early return, because React needs the same
  // hooks in the same order on each render.
  const { locale, name, text } = useDisplay();
  const state = useAppState((whole) => whole);
  const today = useLocalDay();
  const targets = useTodaysTargets();
  // The clock is read only when the memo runs, so the passing of time alone doesn't recompute the
  // reasons; a change of the state or of the local day does.
  const why = useMemo(() => targetWhy(state, today, new Date().toISOString()), [state, today]);
  // What everybody begins with is no target for them.
  if (why.kind === 'clinician' && why.isMissing)
    return isReasonKnown ? null : <Label>{name(agreedTargets(careContext(state)))}</Label>;
  // From here on there are targets to show. Energy is rounded for display alone: 2134.6 reads as
  // 2135, while `MacroTiles` gets the unrounded `targets`.
  return (
    <>
      <View style={{ gap: 12 }}>
        <View>
          <Label bold size={19} role="heading">
            {text('أهدافك الحالية', 'Current targets')}
          </Label>
          <Label subtle size={14}>
            {sourceOf(why, text)}
          </Label>
        </View>
        <Row style={{ alignItems: 'baseline', gap: 8 }}>
          <Label bold size={36}>
            {number(Math.round(targets.energyKcal), locale)}
          </Label>
          <Label subtle>{text('سعرة في اليوم', 'kcal a day')}</Label>
        </Row>
        <MacroTiles hasGloss targets={targets} />
      </View>
      <WhyTheseNumbers why={why} />
    </>
  );
}

/**
 * There is no default case, so that under strict null checks a new kind in `TargetWhy` fails to
 * compile here until it has wording of its own.
 */
function sourceOf(why: TargetWhy, text: ChooseText): string {
  switch (why.kind) {
    case 'smart':
      return text('تقدير ذكي من تمرينك ونشاطك', 'Smart estimate from your training and activity');
    case 'manual':
      return text('أرقامك', 'Your numbers');
    case 'clinician':
      return text('هدف حدّده مختص', 'Target from a doctor or dietitian');
    case 'default':
      return text('أرقام مبدئية', 'Starting numbers');
  }
}

function WhyTheseNumbers({ why }: { readonly why: TargetWhy }) {
  const { locale, text } = useDisplay();
  const { success } = useTheme();
  const unit = useAppState((state) => state.unit);
  // An empty list is a normal result: the section then prints the single `targetSourceLine`
  // instead of `WhyNumbers`.
  const rows = targetRows(why, text, locale, unit);
  // When this is falsy there is no floor to tell of, and the whole shield row is dropped.
  const floor = targetFloorLine(why, text, locale);
  return (
    <>
      <Section testID="targets.why">
        <ThinkingHead icon="help-circle" title={text('ليه الأرقام دي؟', 'Why these numbers?')} />
        {rows.length > 0 ? <WhyNumbers rows={rows} /> : <Label>{targetSourceLine(why, text)}</Label>}
        <ProteinLine why={why} />
        {floor && (
          <Row style={{ alignItems: 'flex-start', gap: 8 }}>
            <Icon name="shield-checkmark" size={18} color={success} />
            <Label size={15} style={{ flex: 1 }}>
              {floor}
            </Label>
          </Row>
        )}
      </Section>
      <Collapsible testID="targets.formula" title={text('بنحسبها إزاي؟', 'How we work them out')}>
        <Label subtle size={15}>
          {text(
            'بنحسب السعرات بمعادلة Mifflin، والبروتين من ١٫٦ لـ٢ جم لكل كيلو من وزنك، حسب هدفك. عشان وزنك ينزل أو يزيد، السعرات بتتغيّر ١٠٪، أو على حسب السرعة اللي اخترتها. جرام البروتين أو الكارب بـ٤ سعرات، وجرام الدهون بـ٩. تقدر تغيّر أهدافك كلها: دي تقديرات، مش قياس لجسمك.',
            'We work out your calories with the Mifflin equation, and plan 1.6 to 2 g of protein per kg of your weight, depending on your goal. To lose or gain weight, calories change by 10%, or by as much as your weekly pace needs. Protein and carbs count as 4 kcal a gram, fat as 9. You can change all your targets: these are estimates, not measurements of your body.',
          )}
        </Label>
      </Collapsible>
    </>
  );
}

function ProteinLine({ why }: { readonly why: TargetWhy }) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  // The check also narrows the type: `goal` and `proteinGPerKg` are read only for a smart
  // estimate. It sits after the hooks, which have to run for the other kinds too.
  if (why.kind !== 'smart') return null;
  // The key has to match the `{grams}` placeholder in both languages.
  const grams = { grams: number(why.proteinGPerKg, locale, 1) };
  return (
    <Label size={15}>
      {why.goal === 'lose'
        ? filled(
            'البروتين: {grams} جم لكل كيلو من وزنك، طول ما وزنك بينزل.',
            'Protein: {grams} g per kg of bodyweight while you lose weight.',
            grams,
          )
        : filled(
            'البروتين: {grams} جم لكل كيلو من وزنك.',
            'Protein: {grams} g per kg of your weight.',
            grams,
          )}
    </Label>
  );
}

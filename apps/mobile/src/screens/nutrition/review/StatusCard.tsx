import type { ChooseText } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { useDisplay } from '../../../display/display-context';
import { fromKg, unitWord } from '../../../domain/basics/units/load-units';
import type { ReviewStatus } from '../../../domain/nutrition/reviews/review-status';
import type { TrendEvidence } from '../../../domain/nutrition/reviews/trend-evidence';
import {
  acceptNutritionProposal,
  type NutritionProposal,
} from '../../../domain/nutrition/reviews/trend-review';
import { trendEligibleState } from '../../../domain/nutrition/targets/trend-consent';
import { oddWeight } from '../../../domain/person/body/bodyweight';
import { uuid } from '../../../state/uuid';
import { useAppState } from '../../../store/app-context';
import { useWeightFigures } from '../../../ui/body/use-body-figures';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { formatWithYear } from '../../../ui/dates';
import { useTodaysTargets } from '../../../ui/food/use-todays-targets';
import { goBack, linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useNow } from '../../../ui/use-now';
import { EvidenceBars } from '../EvidenceBars';
import { ThinkingHead } from '../ThinkingHead';
import type { ChangeAndTell } from './change-and-tell';
import { reasonText } from './reason-texts';
import { signed } from './signed';

type StatusCardProps = {
  readonly status: ReviewStatus;
  readonly proposal: NutritionProposal;
  readonly evidence: TrendEvidence;
  readonly change: ChangeAndTell;
  readonly children?: ReactNode;
};

/** Whether there is something to decide, and what it waits for where there isn't. */
export function StatusCard({ status, proposal, evidence, change, children }: StatusCardProps) {
  const { locale, text } = useDisplay();
  const { line, primary } = useTheme();
  const filled = useFilledText();
  const unit = useAppState((state) => state.unit);
  const isReady = status === 'ready';
  const { weightTrendKgPerWeek: trend } = proposal;
  const now = useNow();
  // Else there is no switch above that the reason could speak of.
  const canConsent = useAppState((state) => trendEligibleState(state, now));
  const reasons = proposal.reasons.filter(
    (reason) =>
      (!isReady || reason !== 'accept_before_changing_targets') &&
      (canConsent || reason !== 'adaptation_paused_or_review_required'),
  );
  return (
    <Section
      testID={`review.status.${status}`}
      style={{ gap: 14, borderWidth: 1.5, borderColor: isReady ? primary : line }}
    >
      <ThinkingHead
        icon="analytics"
        title={titleOf(status, text)}
        sub={text(
          'الأهداف مش بتتغيّر لوحدها، كل حاجة بموافقتك.',
          'Targets never change on their own; everything needs your OK.',
        )}
      />
      {isReady && <Proposal proposal={proposal} change={change} />}
      {trend !== null && (
        <Label size={15}>
          {filled('اتجاه وزنك: ⁦{trend}⁩ {unit} في الأسبوع', 'Your weight trend: {trend} {unit} a week', {
            trend: signed(trend, number(fromKg(Math.abs(trend), unit), locale, 2, 2)),
            unit: unitWord(unit, text),
          })}
        </Label>
      )}
      {status === 'data' && <MissingData evidence={evidence} />}
      {reasons.includes('large_weight_change_review_raw_data_and_confounders') && <OddWeight />}
      {children}
      {reasons.map((reason) => (
        <Label key={reason} subtle size={14}>
          {reasonText(reason, text)}
        </Label>
      ))}
    </Section>
  );
}

function titleOf(status: ReviewStatus, text: ChooseText): string {
  switch (status) {
    case 'ready':
      return text('فيه اقتراح جاهز', 'A suggestion is ready');
    case 'paused':
      return text('المراجعة متوقفة مؤقتاً', 'The check is paused');
    case 'data':
      return text('محتاجين بيانات أكتر', 'More data needed');
    case 'ok':
      return text('مش محتاجين تغيير', 'No change needed');
    case 'other':
      return text('لسه مفيش تعديل مقترح', 'No change suggested yet');
  }
}

function Proposal({ proposal, change }: Pick<StatusCardProps, 'proposal' | 'change'>) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { deltaKcal } = proposal;
  const { energyKcal } = useTodaysTargets();
  const accept = () =>
    change((state) => acceptNutritionProposal(state, proposal, uuid(), new Date().toISOString()), {
      done: text('التعديل اتحفظ.', 'Change saved.'),
      failed: text(
        'حاجة اتغيّرت واحنا بنحفظ. بص على النتيجة الجديدة.',
        'Something changed while we were saving. Look at the new result.',
      ),
    });
  return (
    <>
      <Label bold size={18}>
        {filled(
          'بنقترح ⁦{change}⁩ سعرة: من {before} لـ{after}',
          'We suggest {change} kcal: {before} → {after}',
          {
            change: signed(deltaKcal, number(Math.abs(deltaKcal), locale), '+'),
            before: plainIn(locale, energyKcal),
            after: plainIn(locale, energyKcal + deltaKcal),
          },
        )}
      </Label>
      <Label size={15}>
        {text(
          'التعديل في الكارب بس؛ البروتين والدهون زي ما هما. هنراجع تاني بعد أسبوع. وتقدر تتراجع عن التعديل ده لحد ما أهدافك تتغيّر تاني.',
          "Only your carbs change; protein and fat stay the same. We'll look again in a week. You can undo this until your targets change again.",
        )}
      </Label>
      <Button icon="checkmark" title={text('موافق', 'Accept')} testID="review.accept" onPress={accept} />
      <Button secondary title={text('مش دلوقتي', 'Not now')} onPress={() => goBack('/food')} />
    </>
  );
}

/** Names the weight that stops the review, and leads to where it can be deleted. */
function OddWeight() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const now = useNow();
  const timezone = useAppState((state) => state.timezone);
  const odd = useAppState((state) => oddWeight(state, now));
  const { withUnit } = useWeightFigures();
  if (!odd) return null;
  const named = { weight: withUnit(odd.kg), day: formatWithYear(odd.date, locale, timezone) };
  return (
    <>
      <Label size={15}>
        {filled(
          'وزنك يوم {day} ({weight}) بعيد عن المعتاد. لو غلطة، امسحه.',
          'On {day} you logged {weight}, far from your usual bodyweight. If it was a mistake, delete it.',
          named,
        )}
      </Label>
      <Button
        compact
        secondary
        icon="scale-outline"
        title={text('افتح سجل وزني', 'Open my weight log')}
        onPress={linkTo('/weight')}
      />
    </>
  );
}

function MissingData({ evidence }: Pick<StatusCardProps, 'evidence'>) {
  const { text } = useDisplay();
  return (
    <>
      <EvidenceBars {...evidence} />
      <Button
        compact
        secondary
        icon="scale-outline"
        title={text('سجّل وزنك', 'Log your weight')}
        onPress={linkTo('/weight')}
      />
    </>
  );
}

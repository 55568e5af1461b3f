import { useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { reviewStatus } from '../../../domain/nutrition/reviews/review-status';
import { trendEvidence } from '../../../domain/nutrition/reviews/trend-evidence';
import { nutritionReviewProposal } from '../../../domain/nutrition/reviews/trend-review';
import { hasStartingTargets } from '../../../domain/nutrition/targets/starting-targets';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Notice } from '../../../ui/controls/Notice';
import { Section } from '../../../ui/controls/Section';
import { useTodaysTargets } from '../../../ui/food/use-todays-targets';
import { NavTitle } from '../../../ui/page/NavTitle';
import { Page } from '../../../ui/page/Page';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useNow } from '../../../ui/use-now';
import { ConsentRow } from './ConsentRow';
import type { ChangeAndTell } from './change-and-tell';
import { FoodDays } from './FoodDays';
import { LastAdjustment } from './LastAdjustment';
import { ReviewSettings } from './ReviewSettings';
import { StatusCard } from './StatusCard';

/** What the weight's trend says about the targets, and what the user makes of it. */
export function NutritionReview() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const now = useNow();
  const state = useAppState((whole) => whole);
  const { energyKcal } = useTodaysTargets();
  const { message, change } = useChange();
  const proposal = useMemo(() => nutritionReviewProposal(state, now), [state, now]);
  const evidence = useMemo(() => trendEvidence(state, now), [state, now]);
  const status = reviewStatus(proposal);
  const consent = <ConsentRow change={change} />;
  return (
    <Page edges={['left', 'right', 'bottom']}>
      <NavTitle
        title={text('مراجعة الأهداف', 'Target check')}
        sub={
          hasStartingTargets(state)
            ? undefined
            : filled('هدفك دلوقتي: {kcal} سعرة', 'Your target now: {kcal} kcal', {
                kcal: plainIn(locale, energyKcal),
              })
        }
      />
      {message && <Notice key={message.text} tone={message.tone} text={message.text} />}
      <StatusCard status={status} proposal={proposal} evidence={evidence} change={change}>
        {status === 'paused' && consent}
      </StatusCard>
      {status !== 'paused' && <Section>{consent}</Section>}
      <LastAdjustment change={change} />
      <FoodDays evidence={evidence} change={change} />
      <ReviewSettings change={change} />
      <Label subtle center size={13}>
        {text(
          'ده مش قياس للي جسمك بيحرقه، ولا تشخيص.',
          "This doesn't measure how much energy your body burns, and isn't a diagnosis.",
        )}
      </Label>
    </Page>
  );
}

type Message = { readonly tone: 'success' | 'error'; readonly text: string };

function useChange() {
  const { update } = useAppActions();
  const [message, setMessage] = useState<Message>();
  const change: ChangeAndTell = async (changeState, { done, failed }) => {
    const saved = await isSaved(update(changeState));
    if (!saved) return setMessage({ tone: 'error', text: failed });
    setMessage(done === undefined ? undefined : { tone: 'success', text: done });
  };
  return { message, change };
}

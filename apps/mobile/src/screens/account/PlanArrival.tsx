import { router } from 'expo-router';
import { useDisplay } from '../../display/display-context';
import { hasWeekBundleFor } from '../../domain/cloud/plan-fetch/refresh-decision';
import { REGULAR_PLAN } from '../../domain/training/plans/plan-cache';
import { PLAN_NEEDED_TEXT } from '../../domain/training/plans/plan-needed';
import { useAppState } from '../../store/app-context';
import { useIsFetchingPlan, usePlanBundles } from '../../store/use-plan-bundles';
import { useNeedsRestore } from '../../ui/cloud/RestoreFirst';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { goBack } from '../../ui/open-path';
import { PlanReady } from '../../ui/plan/PlanReady';
import { Label } from '../../ui/text/Label';
import { useNow } from '../../ui/use-now';

const WEEK_PLAN = { force: false, options: REGULAR_PLAN };

export type PlanArrivalProps = {
  /** To what waits behind this page, in place of Home. */
  readonly leadsBack: boolean;
};

/** What most people sign up for: tells that their plan is on its way, and leads to it once it is there. */
export function PlanArrival({ leadsBack }: PlanArrivalProps) {
  const { name, text } = useDisplay();
  const now = useNow();
  usePlanBundles();
  const isFetching = useIsFetchingPlan(WEEK_PLAN);
  const isHere = useAppState((state) => hasWeekBundleFor(state, now));
  // Setup tells of it by itself, and what another phone knows comes first.
  const isSetUp = useAppState(({ onboardingDone }) => onboardingDone);
  const needsRestore = useNeedsRestore();
  if (!isSetUp || needsRestore || (!isHere && !isFetching)) return null;
  return (
    <Section role="status" aria-live="polite" testID="account.plan">
      {isHere ? (
        <>
          <PlanReady />
          <Button
            icon="calendar"
            title={leadsBack ? text('كمّل', 'Continue') : text('شوف خطتك', 'See your plan')}
            onPress={() => (leadsBack ? goBack('/') : router.dismissTo('/'))}
          />
        </>
      ) : (
        <Label>{name(PLAN_NEEDED_TEXT.trying)}</Label>
      )}
    </Section>
  );
}

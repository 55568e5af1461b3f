/*
 * Shows the finished plan, or a greeting with a line on what is still missing. A plan counts only
 * if the week is covered and no fetch is running, because one already on the phone may predate the
 * answers. `useFreshPlan` starts the fetch for a signed-in user when it mounts, and its flag is
 * joined with that of any other fetch for the same week.
 */
import { useEffect, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { hasWeekBundleFor } from '../../domain/cloud/plan-fetch/refresh-decision';
import { greetingName } from '../../domain/guide/onboarding/person-facts';
import { REGULAR_PLAN } from '../../domain/training/plans/plan-cache';
import { accountNeeded, PLAN_NEEDED_TEXT } from '../../domain/training/plans/plan-needed';
import { useAppActions, useAppState } from '../../store/app-context';
import { fetchPlanBundle } from '../../store/cloud';
import { useAccountId } from '../../store/use-account-id';
import { useIsFetchingPlan, usePlanBundles } from '../../store/use-plan-bundles';
import { PlanReady } from '../../ui/plan/PlanReady';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useNow } from '../../ui/use-now';

const WEEK_PLAN = { force: false, options: REGULAR_PLAN };

/** Plans are made for accounts. Until one is on the phone, the coach says what it takes. */
export function PlanStatus() {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const now = useNow();
  usePlanBundles();
  const greeting = useAppState((state) => greetingName(state, text));
  const isSignedIn = useAccountId() !== null;
  const account = useAppState(accountNeeded);
  const hasOwner = useAppState(({ cloudOwnerId }) => cloudOwnerId !== null);
  // Called on a line of its own: behind the `||` below, a hook would be skipped whenever the left
  // side is true, and the order of hooks would change between renders.
  const isAsked = useIsFetchingPlan(WEEK_PLAN);
  // The sign-in asks for it too.
  const isFetching = useFreshPlan(isSignedIn) || isAsked;
  const isCovered = useAppState((state) => hasWeekBundleFor(state, now));
  const hasPlan = isCovered && !isFetching;
  // Signed in, the line tells of a fetch under way or of a plan still needed. Signed out, it
  // depends on whether the phone's data has had an account as owner.
  if (!hasPlan) {
    const { body, trying } = PLAN_NEEDED_TEXT;
    return (
      <>
        <Label bold size={20} role="heading">
          {filled('كله تمام يا {name}!', 'All done, {name}!', { name: greeting })}
        </Label>
        <Label subtle size={15} aria-live="polite">
          {isSignedIn
            ? name(isFetching ? trying : body)
            : name(hasOwner ? account.body : PLAN_NEEDED_TEXT.starterReady)}
        </Label>
      </>
    );
  }
  return <PlanReady />;
}

/** The plan on the phone was made before the questions. Tells whether the new one is still on its way. */
function useFreshPlan(isSignedIn: boolean): boolean {
  const { current } = useAppActions();
  const [isFetched, setIsFetched] = useState(false);
  useEffect(() => {
    if (isSignedIn) fetchPlanBundle(current()).then(() => setIsFetched(true));
  }, [isSignedIn, current]);
  // True from the very first render of a signed-in user, before the effect has run, so the older
  // plan isn't shown for a moment. Signed out nothing is fetched, and it is false at once.
  return isSignedIn && !isFetched;
}

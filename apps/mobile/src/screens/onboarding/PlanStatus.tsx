import { countMessage, interpolateMessage } from '@velmo/localisation';
import { useEffect, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { hasWeekBundleFor } from '../../domain/cloud/plan-fetch/refresh-decision';
import { greetingName } from '../../domain/onboarding/person-facts';
import { PLAN_NEEDED_TEXT } from '../../domain/plans/plan-needed';
import { useAppActions, useAppState } from '../../store/app-context';
import { fetchPlanBundle } from '../../store/cloud';
import { usePlanBundles } from '../../store/use-plan-bundles';
import { TextLink } from '../../ui/controls/TextLink';
import { openPath } from '../../ui/open-path';
import { useForecast } from '../../ui/plan/use-forecast';
import { Label } from '../../ui/text/Label';
import { useNow } from '../../ui/use-now';

/** Plans are made for accounts. Until one is on the phone, the coach says what it takes. */
export function PlanStatus() {
  const { locale, name, text } = useDisplay();
  const now = useNow();
  usePlanBundles();
  const greeting = useAppState((state) => greetingName(state, text));
  const isSignedIn = useAppState(({ cloudOwnerId }) => cloudOwnerId !== null);
  const isFetching = useFreshPlan(isSignedIn);
  const isCovered = useAppState((state) => hasWeekBundleFor(state, now));
  const hasPlan = isCovered && !isFetching;
  const forecast = useForecast(hasPlan, now);
  const fill = (template: string, values = {}) =>
    interpolateMessage(template, { name: greeting, ...values }, locale);

  if (!hasPlan) {
    const { body, signIn, signInButton, trying } = PLAN_NEEDED_TEXT;
    return (
      <>
        <Heading>{fill(text('كله تمام يا {name}!', "You're set, {name}!"))}</Heading>
        <Label subtle size={15} aria-live="polite">
          {isSignedIn
            ? name(isFetching ? trying : body)
            : `${name(signIn)} ${text('الأكل مش محتاج حساب.', 'Food alone needs no account.')}`}
        </Label>
        {!isSignedIn && (
          <TextLink atStart title={name(signInButton)} onPress={() => openPath('/account', { new: 1 })} />
        )}
      </>
    );
  }
  return (
    <Heading>
      {forecast
        ? fill(
            text(
              'كله تمام يا {name}! خطتك جاهزة. أول تمرين: {title}، {minutes}.',
              "You're set, {name}! Your plan is ready. First workout: {title}, {minutes}.",
            ),
            {
              title: name(forecast.plan.title),
              minutes: countMessage('minutes', forecast.plan.durationMinutes, locale),
            },
          )
        : fill(text('كله تمام يا {name}! خطتك جاهزة.', "You're set, {name}! Your plan is ready."))}
    </Heading>
  );
}

/** The plan on the phone was made before the questions. Tells whether the new one is still on its way. */
function useFreshPlan(isSignedIn: boolean): boolean {
  const { current } = useAppActions();
  const [isFetched, setIsFetched] = useState(false);
  useEffect(() => {
    if (isSignedIn) fetchPlanBundle(current()).then(() => setIsFetched(true));
  }, [isSignedIn, current]);
  return isSignedIn && !isFetched;
}

const Heading = ({ children }: { readonly children: string }) => (
  <Label bold size={20} role="heading">
    {children}
  </Label>
);

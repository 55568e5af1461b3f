import { useDisplay } from '../../display/display-context';
import { greetingName } from '../../domain/guide/onboarding/person-facts';
import { finishedSessions } from '../../domain/progress/history/session-rows';
import { REGULAR_PLAN } from '../../domain/training/plans/plan-cache';
import { planTimeText } from '../../domain/training/session-plan/plan-texts';
import { useAppState } from '../../store/app-context';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';
import { useNow } from '../use-now';
import { useForecast } from './use-forecast';
import { usePlan } from './use-plan';

/** The first plan is on the phone, and begins with this workout. */
export function PlanReady() {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const greeting = useAppState((state) => greetingName(state, text));
  const today = usePlan(false, REGULAR_PLAN);
  const forecast = useForecast(today.kind === 'rest', useNow());
  const hasTrained = useAppState(({ sessions }) => finishedSessions(sessions).length > 0);
  const first = today.kind === 'workout' ? today.plan : forecast?.plan;
  return (
    <Label bold size={20} role="heading">
      {first
        ? filled(
            hasTrained
              ? 'كله تمام يا {name}! خطتك جاهزة. تمرينك الجاي: {title}، {minutes}.'
              : 'كله تمام يا {name}! خطتك جاهزة. أول تمرين: {title}، {minutes}.',
            hasTrained
              ? 'All done, {name}! Your plan is ready. Next workout: {title}, {minutes}.'
              : 'All done, {name}! Your plan is ready. First workout: {title}, {minutes}.',
            {
              name: greeting,
              title: name(first.title),
              minutes: planTimeText(first, text, locale),
            },
          )
        : filled('كله تمام يا {name}! خطتك جاهزة.', 'All done, {name}! Your plan is ready.', {
            name: greeting,
          })}
    </Label>
  );
}

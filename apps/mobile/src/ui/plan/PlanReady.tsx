import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { greetingName } from '../../domain/onboarding/person-facts';
import { useAppState } from '../../store/app-context';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';
import { useNow } from '../use-now';
import { useForecast } from './use-forecast';

/** The first plan is on the phone, and begins with this workout. */
export function PlanReady() {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const greeting = useAppState((state) => greetingName(state, text));
  const forecast = useForecast(true, useNow());
  return (
    <Label bold size={20} role="heading">
      {forecast
        ? filled(
            'كله تمام يا {name}! خطتك جاهزة. أول تمرين: {title}، {minutes}.',
            "You're set, {name}! Your plan is ready. First workout: {title}, {minutes}.",
            {
              name: greeting,
              title: name(forecast.plan.title),
              minutes: countMessage('minutes', forecast.plan.durationMinutes, locale),
            },
          )
        : filled('كله تمام يا {name}! خطتك جاهزة.', "You're set, {name}! Your plan is ready.", {
            name: greeting,
          })}
    </Label>
  );
}

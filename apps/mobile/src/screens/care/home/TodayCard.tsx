import type { CareMode } from '@velmo/contracts';
import { countMessage, interpolateMessage, number } from '@velmo/localisation';
import { isCareWalk } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { doneText, hurtLately } from '../../../domain/guide/done-today';
import { liftingExerciseCount } from '../../../domain/training/session-plan/plan-parts';
import { planTimeText } from '../../../domain/training/session-plan/plan-texts';
import { useAppState } from '../../../store/app-context';
import { HeroCard } from '../../../ui/controls/HeroCard';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { GoOnWithWorkout } from '../../../ui/plan/GoOnWithWorkout';
import { Label } from '../../../ui/text/Label';
import { useUnbroken } from '../../../ui/text/use-unbroken';
import { useHour } from '../../../ui/use-hour';
import { StartCareButton, useIsCareDone } from '../StartCareButton';
import { useCareDay, useCarePlan } from '../use-care-plan';

/** Today's care session, to be done or behind the user. */
export function TodayCard({ care }: { readonly care: CareMode }) {
  return useIsCareDone() ? <Done /> : <Planned care={care} />;
}

/** As Home says it. */
function Done() {
  const { name, text } = useDisplay();
  const { praise, reason } = useAppState(doneText);
  return (
    <HeroCard>
      <Label bold size={24} role="heading">
        {text('جلسة النهارده خلصت', "Today's session is done")}
      </Label>
      <Label subtle size={15}>
        {name(praise)}
      </Label>
      {reason && (
        <Label subtle size={15}>
          {name(reason)}
        </Label>
      )}
      <GoOnWithWorkout />
    </HeroCard>
  );
}

function Planned({ care }: { readonly care: CareMode }) {
  const { locale, text } = useDisplay();
  const plan = useCarePlan(care);
  const day = useCareDay();
  const isOptional = day !== 'care';
  const now = useHour();
  const isToRest = useAppState((state) => day === 'rest' && hurtLately(state, now));
  const unbroken = useUnbroken();
  const { sessionMinutes } = care;
  const length = plan
    ? planTimeText(plan, text, locale)
    : text(`${number(sessionMinutes, locale)} د`, `${sessionMinutes} min`);
  const session = isOptional ? text('جلسة عناية', 'Care session') : text('جلسة النهارده', "Today's session");
  const title = `${session} • ${unbroken(length)}`;
  const ofPlan =
    care.plan === 'careFirst'
      ? text('العناية الأول • في أيام تمرينك', 'Care first • on your training days')
      : text('مع تمرينك • {sessions} في أيام الراحة', 'Alongside your training • {sessions} on rest days');
  const optional = isToRest
    ? text('اختيارية • لو لسه بيوجعك، ريّح النهارده', 'Optional • if it still hurts, rest today')
    : text('اختيارية • النهارده مش من أيام جلساتك', 'Optional • not one of your session days');
  const place = isOptional ? optional : ofPlan;
  const hasWalk = plan?.blocks.some(isCareWalk);
  const exercises = plan ? liftingExerciseCount(plan) - (hasWalk ? 1 : 0) : 0;
  const all = hasWalk
    ? text('{exercises} ومشي، كله على الهادي. ', '{exercises} and a walk, all gentle. ')
    : text('{exercises} على الهادي. ', '{exercises}, all gentle. ');
  const drills = plan ? all : '';
  const values = {
    sessions: countMessage('sessions', care.sessionsPerWeek, locale),
    exercises: countMessage('exercises', exercises, locale),
  };
  return (
    <HeroCard>
      <QuietPill small title={interpolateMessage(place, values, locale)} />
      <Label bold size={24} role="heading">
        {title}
      </Label>
      <Label subtle size={15} style={{ marginBottom: 6 }}>
        {interpolateMessage(drills, values, locale)}
        {text('بنسألك عن الألم قبل الجلسة وبعدها.', 'We ask about pain before and after the session.')}
      </Label>
      <StartCareButton care={care} isQuiet={isToRest} />
    </HeroCard>
  );
}

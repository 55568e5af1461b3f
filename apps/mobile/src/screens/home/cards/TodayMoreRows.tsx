import { dayOrUtcDay, MS_PER_DAY, round1 } from '@velmo/contracts';
import { countedText } from '@velmo/training-engine';
import { useMemo } from 'react';
import { useDisplay } from '../../../display/display-context';
import { isReviewReady, reviewParts } from '../../../domain/nutrition/reviews/review-status';
import { slowerFoodPaceKg } from '../../../domain/nutrition/targets/slower-than-goal';
import { needsProfessional } from '../../../domain/nutrition/targets/special-care';
import { needsTrendConsentPrompt } from '../../../domain/nutrition/targets/trend-consent';
import {
  isMovingAway,
  isOverdue,
  isReached,
  losesUnwanted,
  mayAimAtWeight,
  WISHED_WEIGHT,
  weightGoalNow,
} from '../../../domain/person/body/weight-goal';
import { dailyWeights, weightTrend } from '../../../domain/person/body/weight-log';
import type { WeightGoal } from '../../../state/records/bodyweight';
import { useAppState } from '../../../store/app-context';
import { useWeightTrend } from '../../../ui/body/use-weight-trend';
import { Divider } from '../../../ui/controls/Divider';
import { Section } from '../../../ui/controls/Section';
import { useEngagement } from '../../../ui/guide/use-engagement';
import { linkTo } from '../../../ui/open-path';
import { useDueLighterWeek } from '../../../ui/progress/use-due-lighter-week';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useWeight } from '../../../ui/use-weight';
import { InfoRow } from './InfoRow';

/** A lighter week that is due, the scales, and the last workout. */
export function TodayMoreRows({ now }: { readonly now: string }) {
  const last = useEngagement().rows.at(-1);
  return (
    <Section style={{ gap: 4, paddingVertical: 8 }}>
      <LighterWeekRow />
      <WeightRow now={now} />
      {last && (
        <>
          <Divider />
          <LastWorkout row={last} />
        </>
      )}
    </Section>
  );
}

function LighterWeekRow() {
  const { name, text } = useDisplay();
  const due = useDueLighterWeek();
  return (
    due && (
      <>
        <InfoRow
          icon="leaf"
          title={name(due.title)}
          sub={text('شوف السبب وقرّر', 'See why, and decide')}
          onPress={linkTo('/recommendations')}
        />
        <Divider />
      </>
    )
  );
}

function WeightRow({ now }: { readonly now: string }) {
  const { name, text } = useDisplay();
  const weight = useWeight();
  const trendText = useWeightTrend();
  const bodyweights = useAppState((state) => state.bodyweights);
  const goal = useAppState(weightGoalNow);
  const mayAim = useAppState(mayAimAtWeight);
  const timezone = useAppState((state) => state.timezone);
  const [newest, previous] = dailyWeights(bodyweights, timezone).slice(-2).reverse();
  // Whom a professional sets the targets isn't urged to change them.
  const plansFood = useAppState((state) => state.nutritionEnabled && !needsProfessional(state, now));
  // A diet that has done its work is over only once the food targets know it.
  const isDietOver = useAppState(
    ({ nutritionBody }) =>
      plansFood && goal !== undefined && isReached(goal, bodyweights) && nutritionBody?.goal === 'lose',
  );
  const toldGoal = useAppState(({ nutritionBody }) => nutritionBody?.goal);
  const isFoodSlower = useAppState(
    (state) => slowerFoodPaceKg(state, dayOrUtcDay(now, state.timezone), now) !== null,
  );
  const reviewed = useAppState(reviewParts);
  const today = dayOrUtcDay(now, timezone);
  // Once a day is enough: it reads weeks of meals.
  const isReady = useMemo(() => isReviewReady(reviewed, `${today}T12:00:00.000Z`), [reviewed, today]);
  // Who was never asked whether the weight's trend may lead to suggestions gets none.
  const isUnasked = useAppState((state) => needsTrendConsentPrompt(state, now) && losesUnwanted(state, now));
  if (!newest) {
    return (
      <InfoRow
        icon="scale-outline"
        title={text('وزنك', 'Bodyweight')}
        sub={text('سجّل وزنك عشان نشوف ماشي إزاي', 'Log your weight to see how it changes')}
        onPress={linkTo('/weight?log=1')}
      />
    );
  }

  if (isDietOver && mayAim) {
    return (
      <InfoRow
        icon="scale-outline"
        title={text('وصلت لهدفك', 'Goal reached')}
        sub={text('ثبّت وزنك: عدّل أهداف الأكل', 'To keep your weight steady, change your food targets')}
        onPress={linkTo('/nutrition-targets')}
      />
    );
  }

  if (isReady) {
    return (
      <InfoRow
        icon="scale-outline"
        title={text(`وزنك ${weight(newest.kg)}`, `Weight ${weight(newest.kg)}`)}
        sub={text('فيه اقتراح لسعراتك من اتجاه وزنك', 'Your weight trend suggests a change to your calories')}
        onPress={linkTo('/nutrition-review')}
      />
    );
  }

  if (mayAim && plansFood && ((goal && isMovingAway(goal, bodyweights, now)) || isUnasked)) {
    return (
      <InfoRow
        icon="scale-outline"
        title={text(`وزنك ${weight(newest.kg)}`, `Weight ${weight(newest.kg)}`)}
        sub={text(
          'وزنك ماشي عكس هدفك: عدّل أهداف الأكل',
          'Your weight is moving away from your goal: change your food targets',
        )}
        onPress={linkTo('/nutrition-targets')}
      />
    );
  }

  const changeKg = previous ? round1(newest.kg - previous.kg) : 0;
  const amount = weight(Math.abs(changeKg));
  const sinceLast =
    changeKg > 0 ? text(`زاد ${amount}`, `Up ${amount}`) : text(`نزل ${amount}`, `Down ${amount}`);
  // Between two days a weight swings more than it moves in a week.
  const trendKg = weightTrend(bodyweights, now);
  const moved = trendKg === null ? changeKg !== 0 && sinceLast : trendText(trendKg);
  // Where it offers nothing but a goal, it opens that.
  const offersGoal = !moved && mayAim && !goal && !toldGoal;
  const goalText = (aim: WeightGoal): string => {
    if (isReached(aim, bodyweights)) return text('وصلت لهدفك', 'Goal reached');
    if (isFoodSlower) {
      // Its date can't be kept, so nobody counts the days to it.
      const left = weight(Math.abs(newest.kg - aim.targetKg));
      return text(`فاضل ${left} على هدفك`, `${left} to your goal`);
    }
    if (isOverdue(aim, now)) return text('ميعاد هدفك جه', 'Your goal date is here');
    const daysLeft = Math.ceil((Date.parse(aim.targetDate) - Date.parse(now)) / MS_PER_DAY);
    const days = countedText(daysLeft, 'days');
    return text(`فاضل ${days.ar} على هدفك`, `${days.en} to your goal`);
  };
  return (
    <InfoRow
      icon="scale-outline"
      title={text(`وزنك ${weight(newest.kg)}`, `Weight ${weight(newest.kg)}`)}
      sub={[moved, mayAim && (goal ? goalText(goal) : name(toldGoal ? WISHED_WEIGHT[toldGoal] : NO_GOAL))]
        .filter(Boolean)
        .join(' • ')}
      onPress={linkTo(offersGoal ? '/weight?goal=1' : '/weight')}
    />
  );
}

const NO_GOAL = { ar: 'حط هدف لوزنك', en: 'Set a weight goal' };

type Engagement = ReturnType<typeof useEngagement>;

function LastWorkout({ row }: { readonly row: Engagement['rows'][number] }) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const weight = useWeight();
  const { session, volumeKgReps, isBodyCounted } = row;
  const minutes = Math.round(row.minutes ?? 0);
  const time = countedText(minutes, 'minutes');
  const title = name(session.plan.title);
  const volume = weight(volumeKgReps, 0);
  return (
    <InfoRow
      icon="trophy-outline"
      color="#FFC233"
      title={filled('آخر تمرين: {title}', 'Last workout: {title}', { title })}
      sub={[
        minutes > 0 && text(time.ar, time.en),
        volumeKgReps > 0 &&
          (isBodyCounted
            ? text(
                `مجموع اللي رفعته مع وزن جسمك: ${volume}`,
                `You lifted ${volume}, including your bodyweight`,
              )
            : text(`مجموع اللي رفعته: ${volume}`, `${volume} lifted`)),
      ]
        .filter(Boolean)
        .join(' • ')}
      onPress={linkTo(`/session-history?id=${encodeURIComponent(session.id)}`)}
    />
  );
}

/*
 * Builds a week inside a single store update and then tells the caller, the statistics or the user
 * how it went. generate clears the old messages, saves the new state and passes the result to
 * tell, which hands over the plan, opens the setup or sets an error. After each saved attempt the
 * goal is compared with what would suit the user now, and newGoal offers to run generate again
 * with fresh targets.
 */
import { number } from '@velmo/localisation';
import type { NutritionPlan } from '@velmo/nutrition';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { withNewWeek } from '../../../domain/nutrition/planning/new-week';
import type { WeekPlanResult } from '../../../domain/nutrition/planning/week-plan';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { agreedTargets, careContext } from '../../../domain/nutrition/targets/special-care';
import { betterGoalKcal, withTargetsAnew } from '../../../domain/nutrition/targets/targets-anew';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { openPath } from '../../../ui/open-path';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { useFilledText } from '../../../ui/text/use-filled-text';

export type WeekSource = 'first' | 'regenerate' | 'coach' | 'new_goal';

/** Builds the next seven days, or says why it can't. */
export function useNewWeek(onPlanned: (plan: NutritionPlan, source: WeekSource) => void) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { current, update } = useAppActions();
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState('');
  const [needsTargets, setNeedsTargets] = useState(false);
  const [better, setBetter] = useState<number>();
  const goalKcal = useAppState(({ targets }) => targets.energyKcal);

  const tell = (result: WeekPlanResult, source: WeekSource) => {
    if (result.ok) {
      const { plan } = result;
      const { budget } = nutritionPrefs(current(), new Date().toISOString());
      onPlanned(plan, source);
      track('nutrition_plan_generated', {
        days: plan.days.length,
        meals: plan.days[0]?.meals.length ?? 0,
        budget_tier: budget.tier,
        source,
      });
    } else if (result.reason === 'needs_profile') {
      openPath('/nutrition-setup');
    } else if (result.reason === 'special_context') {
      // Kept apart from the error text, so that the screen can tell this case from a search that
      // found no foods.
      setNeedsTargets(true);
      setError(name(agreedTargets(careContext(current()))));
    } else {
      setError(
        text(
          'مفيش أكل مناسب. زوّد الميزانية أو وقت الطبخ، أو شيل حاجة من قايمة اللي مش بتحبه. واللي عندك حساسية منه مش هيدخل وجباتك.',
          "No foods fit your settings. Try a bigger budget, more cooking time or fewer dislikes. We'll still leave out what you're allergic to.",
        ),
      );
    }
  };

  const generate = async (source: WeekSource) => {
    setBusy(true);
    setError('');
    setNeedsTargets(false);
    setBetter(undefined);
    // Id and time are fixed before the update, so the targets, the week and the later comparison
    // all belong to the same moment.
    const id = uuid();
    const now = new Date().toISOString();
    // The update can only return a state, so the updater leaves the result of the planning here.
    let result: WeekPlanResult | undefined;
    const saved = await isSaved(
      update((state) => {
        // For a new goal the targets are worked out first, because the week is planned for the
        // targets in the state it is given.
        const week = withNewWeek(source === 'new_goal' ? withTargetsAnew(state, state, now) : state, now, id);
        result = week.result;
        return week.state;
      }),
    );
    setBusy(false);
    // Nothing is announced if the save failed, so the caller never hears of a plan that isn't
    // stored.
    if (!saved || !result) return;
    setBetter(betterGoalKcal(current(), now));
    tell(result, source);
  };
  /** A plan keeps to the goal; who has changed since it was worked out is offered another. */
  const newGoal = better !== undefined && {
    text: filled(
      'وزنك أو تمرينك اتغيّر. الأنسب ليك دلوقتي {to} سعرة في اليوم بدل {from}.',
      'Your weight or training has changed. {to} kcal a day would now suit you better than {from}.',
      { to: number(better, locale), from: number(Math.round(goalKcal), locale) },
    ),
    accept: () => void generate('new_goal'),
  };
  return { busy, error, needsTargets, newGoal, generate };
}

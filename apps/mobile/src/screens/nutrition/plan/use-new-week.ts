import { number } from '@velmo/localisation';
import type { NutritionPlan } from '@velmo/nutrition';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { withNewWeek } from '../../../domain/nutrition/planning/new-week';
import type { WeekPlanResult } from '../../../domain/nutrition/planning/week-plan';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { agreedTargets, careContext } from '../../../domain/nutrition/targets/special-care';
import { hasStartingTargets } from '../../../domain/nutrition/targets/starting-targets';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { openPath } from '../../../ui/open-path';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { useFilledText } from '../../../ui/text/use-filled-text';

export type WeekSource = 'first' | 'regenerate' | 'coach';

/** A smaller change of the day's target needs no word. */
const NOTICED_KCAL = 20;

/** Builds the next seven days, or says why it can't. */
export function useNewWeek(onPlanned: (plan: NutritionPlan, source: WeekSource) => void) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { current, update } = useAppActions();
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState('');
  const [needsTargets, setNeedsTargets] = useState(false);
  const planId = useAppState(({ nutritionPlan }) => nutritionPlan?.id);
  const [moved, setMoved] = useState<{
    readonly planId: string;
    readonly from: number;
    readonly to: number;
  }>();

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
    setMoved(undefined);
    const id = uuid();
    let result: WeekPlanResult | undefined;
    let change: typeof moved;
    const saved = await isSaved(
      update((state) => {
        const week = withNewWeek(state, new Date().toISOString(), id);
        result = week.result;
        const [from, to] = [state.targets.energyKcal, week.state.targets.energyKcal];
        if (!hasStartingTargets(state) && Math.abs(to - from) >= NOTICED_KCAL)
          change = { planId: id, from, to };
        return week.state;
      }),
    );
    setBusy(false);
    if (!saved || !result) return;
    setMoved(change);
    tell(result, source);
  };
  /** A new week reckons with the body and the training of its day. */
  const renewed =
    moved &&
    moved.planId === planId &&
    filled(
      'هدفك بقى {to} سعرة في اليوم بدل {from}. حسبناه من جديد من وزنك وتمرينك.',
      'Your daily target is now {to} kcal instead of {from}. We recalculated it from your weight and training.',
      { to: number(moved.to, locale), from: number(moved.from, locale) },
    );
  return { busy, error, needsTargets, renewed, generate };
}

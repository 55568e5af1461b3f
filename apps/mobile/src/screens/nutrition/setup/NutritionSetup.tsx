/*
 * Runs the questionnaire as one screen whose body is swapped from step to step. A single form is
 * turned by `readSetup` into `read`, which decides what steps are shown, whether one may be left
 * and what the last button promises. The step components hand their edits back through `onChange`
 * and `onPrefs`, so answers outlive the step they were given on. The last button checks all shown
 * steps again, then writes to the store, and a confirmed save lets an effect leave the screen.
 */
import type { NutritionPreferences } from '@velmo/contracts';
import { type Href, router, useLocalSearchParams } from 'expo-router';
import { usePreventRemove } from 'expo-router/react-navigation';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { loadCoachThread } from '../../../domain/coach/chat/thread';
import { illnessInTalk } from '../../../domain/coach/chat/told-care';
import { withNewWeek } from '../../../domain/nutrition/planning/new-week';
import { withSetup } from '../../../domain/nutrition/setup/save-setup';
import {
  prefsOfSetup,
  type ReadSetup,
  readSetup,
  SETUP_STEPS,
  type SetupForm,
  type SetupStep,
  startingSetupForm,
} from '../../../domain/nutrition/setup/setup-form';
import { activityEvidence } from '../../../domain/nutrition/targets/activity-evidence';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { goBack } from '../../../ui/open-path';
import { NavTitle } from '../../../ui/page/NavTitle';
import { isSaved } from '../../../ui/plan/is-saved';
import { StepFooter } from '../../../ui/steps/StepFooter';
import { StepPage } from '../../../ui/steps/StepPage';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useNow } from '../../../ui/use-now';
import { BodyStep } from './BodyStep';
import { BudgetStep } from './BudgetStep';
import { DietStep } from './DietStep';
import { LifeStep } from './LifeStep';
import { ReviewStep } from './ReviewStep';
import { StepHead } from './StepHead';
import type { SetupStepProps } from './step-props';
import { TrendStep } from './TrendStep';

/**
 * Typed over all of `SetupStep`, so a new step id does not compile until it has a component here.
 * The order of the keys means nothing: the order of the steps comes from `SETUP_STEPS`.
 */
const STEPS: Readonly<Record<SetupStep, (props: SetupStepProps) => React.ReactNode>> = {
  body: BodyStep,
  diet: DietStep,
  life: LifeStep,
  budget: BudgetStep,
  trend: TrendStep,
  review: ReviewStep,
};

/** Asks, in a few steps, for all that a meal plan needs to know, for what a target of one's own takes, or for the budget alone. */
export function NutritionSetup() {
  const { text } = useDisplay();
  const { error: errorInk } = useTheme();
  const filled = useFilledText();
  const link = useLocalSearchParams<{ step?: string; only?: string }>();
  // Held from the first render on, so a later change of the link's parameters cannot swap the
  // steps halfway. Any other value counts as absent and gives the full set-up.
  const [only] = useState(() => (link.only === 'target' || link.only === 'budget' ? link.only : undefined));
  const isForTarget = only === 'target';
  const [firstStep] = useState<SetupStep>(() =>
    only === 'budget' ? only : (SETUP_STEPS.find((id) => id === link.step) ?? 'body'),
  );
  const [step, setStep] = useState(firstStep);
  const { form, read, change, changePrefs } = useSetupForm();
  const [error, setError] = useState('');
  const { busy, save } = useSave();
  const [isDone, setIsDone] = useState(false);
  // Nothing is worked out for who has their target from a professional: its page comes next.
  const entersTarget = isForTarget && read.needsProfessional;
  // Recomputed with the answers, so the list can shrink or grow under the user. With
  // `entersTarget` it is `body` alone, which makes that page the last one and its button the one
  // that saves.
  const steps = SETUP_STEPS.filter((id) =>
    entersTarget ? id === 'body' : only ? STEPS_FOR[only].has(id) : id !== 'trend' || read.asksTrend,
  );
  const at = steps.indexOf(step);
  const Step = STEPS[step];
  const problem = useProblem(form, read);

  // Takes undefined because callers index past either end of `steps`; the user then stays where
  // they are.
  const goTo = (next: SetupStep | undefined) => {
    if (next) setStep(next);
  };
  const next = () => {
    const found = problem(step);
    setError(found);
    if (!found) goTo(steps[at + 1]);
  };
  // Goes through all shown steps again, since a link may have opened a later one and passed over
  // the earlier. Opened at `review` with no sex given, it leads to `body` with that step's
  // message.
  const finish = async () => {
    const wrong = steps.find((id) => problem(id) !== '');
    if (wrong) {
      setError(problem(wrong));
      return goTo(wrong);
    }
    setError('');
    if (await save(form, read, only)) return setIsDone(true);
    setError(
      text('فيه قيمة مش مظبوطة. راجع الخطوات.', "Something isn't right. Go back and check your answers."),
    );
  };

  // `at` is -1 when the open step is no longer in the list, and the clamp then counts it as the
  // first. Normally an `at` of 2 among six steps reads as step 3 of 6.
  const place = { n: Math.max(0, at) + 1, total: steps.length };
  const progress = filled('خطوة {n} من {total}', 'Step {n} of {total}', place);
  const previous = steps[at - 1];
  const goBackOne = () => {
    setError('');
    goTo(previous);
  };
  // Leaving would lose what is typed: the header's arrow and the phone's own way back lead back one step too.
  usePreventRemove(!isDone && at > steps.indexOf(firstStep), goBackOne);
  // Leaves only after the render in which `isDone` has lifted the guard above. Navigating straight
  // from `finish` could meet a guard still in force, which would lead one step back instead of
  // out.
  useEffect(() => {
    if (!isDone) return;
    if (entersTarget) router.replace('/nutrition-targets?prescribed=1' as Href);
    else leaveSetup(isForTarget);
  }, [isDone, isForTarget, entersTarget]);

  const isLast = at === steps.length - 1;
  const savesOnly = read.needsProfessional || isForTarget;
  const saveTitle = savesOnly ? text('احفظ', 'Save') : text('احفظ واعمل خطتي', 'Save & build my plan');
  return (
    <StepPage
      step={step}
      footer={
        <View style={{ gap: 10 }}>
          {error !== '' && (
            <Label center size={14} color={errorInk} role="alert">
              {error}
            </Label>
          )}

          <StepFooter
            title={isLast ? saveTitle : text('التالي', 'Next')}
            icon={isLast && !savesOnly ? 'sparkles' : undefined}
            busy={busy || isDone}
            onPress={isLast ? finish : next}
          />
        </View>
      }
    >
      <NavTitle
        title={
          isForTarget ? text('احسبلي هدفي', 'Calculate my target') : text('تفضيلات الأكل', 'Food preferences')
        }
        sub={steps.length > 1 ? progress : undefined}
      />
      <StepHead step={step} done={place.n} total={place.total} label={progress} />
      <Step
        form={form}
        read={read}
        onChange={(changed) => {
          // The message was about the answers as they stood before this edit.
          setError('');
          change(changed);
        }}
        onPrefs={changePrefs}
      />
    </StepPage>
  );
}

/**
 * Holds the answers and what they come to. The stored state fills the form on the first render
 * only, so later changes in the store don't overwrite what is typed, while `read` does follow
 * them.
 */
function useSetupForm() {
  const now = useNow();
  const { current } = useAppActions();
  const state = useAppState((whole) => whole);
  const [form, setForm] = useState(() => startingSetupForm(state, now));
  // It walks through weeks of sets: not at every key press.
  const evidence = useMemo(() => activityEvidence(state, now), [state, now]);
  const read = useMemo(() => readSetup(form, state, now, evidence), [form, state, now, evidence]);
  useEffect(() => {
    loadCoachThread().then((thread) => {
      const heard = illnessInTalk(thread, current(), new Date().toISOString());
      if (!heard) return;
      // The thread arrives some time after the first render, so this looks at the form as it is by
      // then: an illness already entered stays, and only an empty list takes the one that was
      // heard.
      setForm((held) =>
        held.otherCare.length > 0 ? held : { ...held, otherCare: [heard], isCareHeard: true },
      );
    });
  }, [current]);
  const change = (changed: Partial<SetupForm>) => setForm((held) => ({ ...held, ...changed }));
  // Merges one level deeper than `change`, which would replace `prefs` as a whole and lose the
  // preferences not mentioned.
  const changePrefs = (changed: Partial<NutritionPreferences>) =>
    setForm((held) => ({ ...held, prefs: { ...held.prefs, ...changed } }));
  return { form, read, change, changePrefs };
}

/** Says what keeps the user on a step; nothing where all is well. */
function useProblem({ sex, goal, trend }: SetupForm, { body, perDay, asksTrend }: ReadSetup) {
  const { text } = useDisplay();
  // Takes the step as an argument so that `finish` can ask about steps that aren't open. A missing
  // sex or goal is named before the measures, as `body` is the broader test. An empty string means
  // that the step may be left.
  return (step: SetupStep): string => {
    if (step === 'body' && !sex) {
      return text(
        'اختار النوع (راجل أو ست) عشان نحسب السعرات، أو كمّل بأرقامك.',
        'Choose “man” or “woman” so we can calculate your calories, or continue with your own numbers.',
      );
    }
    if (step === 'body' && !goal) return text('اختار هدفك.', 'Choose your goal.');
    if (step === 'body' && !body) {
      return text(
        'راجع السن (١٤ سنة على الأقل) والطول والوزن.',
        'Check your age, height and weight. You must be 14 or older.',
      );
    }
    // Null stands for an amount that could not be read, such as `1,500` with its separator.
    if (step === 'budget' && perDay === null)
      return text(
        'اكتب ميزانية أكلك في اليوم بالأرقام.',
        'Enter how much you can spend on food each day, in digits only.',
      );
    // Compared with undefined because false is a full answer, the refusal.
    if (step === 'trend' && asksTrend && trend === undefined) {
      return text('اختار أيوه أو لأ.', 'Choose yes or no.');
    }
    return '';
  };
}

function useSave() {
  const { update } = useAppActions();
  const [busy, setBusy] = useState(false);
  // Resolves to false both when the answers don't suffice and when the store has not saved;
  // `finish` shows one message for either.
  const save = async (form: SetupForm, read: ReadSetup, only: Only | undefined): Promise<boolean> => {
    const now = new Date().toISOString();
    const { body, perDay } = read;
    const prefs = prefsOfSetup(form, perDay ?? undefined, now);
    // A budget-only visit never asks for the measures, so it alone may save without `body`.
    if (!prefs || !(body || only === 'budget')) return false;
    setBusy(true);
    // The change is worked out from the state that the store hands over, not from the one last
    // rendered. The budget branch replaces the preferences and plans a new week but leaves the
    // stored body as it is; a target-only visit passes `wantsWeek` as false.
    const saved = await isSaved(
      update((state) =>
        only === 'budget' || !body
          ? withNewWeek({ ...state, nutritionPrefs: prefs }, now, uuid()).state
          : withSetup(state, form, { ...read, body }, prefs, { now, newId: uuid, wantsWeek: !only }),
      ),
    );
    setBusy(false);
    if (!saved) return false;
    if (only === 'target') return true;
    track('nutrition_setup_saved', {
      diet: prefs.diet,
      budget_tier: prefs.budget.tier,
      meals: prefs.mealsPerDay,
      fasting: prefs.fasting,
      kitchen: prefs.kitchen,
    });
    return true;
  };
  return { busy, save };
}

type Only = 'target' | 'budget';

const STEPS_FOR: Readonly<Record<Only, ReadonlySet<SetupStep>>> = {
  target: new Set(['body', 'diet', 'review']),
  budget: new Set(['budget']),
};

function leaveSetup(isForTarget: boolean): void {
  if (isForTarget) goBack('/food');
  // The plan may lie below, where the user came from.
  else router.dismissTo('/nutrition-plan' as Href);
}

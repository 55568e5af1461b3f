import type { NutritionPreferences } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { withBirthYear } from '../../person/body/birth-year';
import { latestWeightKg } from '../../person/body/bodyweight';
import { withHeight } from '../../person/body/height';
import { lifeContext, withPregnancyDates } from '../../person/body/pregnancy';
import { withSex } from '../../person/body/sex';
import { withNewWeek } from '../planning/new-week';
import { withoutComputedTargets } from '../targets/special-care';
import { withTargetsAnew } from '../targets/targets-anew';
import { emptyNutritionReview, hasSmartTargets, setTrendConsent } from '../targets/trend-consent';
import { paceChoice, type ReadSetup, type SetupForm, startingBodyFields } from './setup-form';

const SAME_WEIGHT_KG = 0.05;

type Filled = ReadSetup & { readonly body: NonNullable<ReadSetup['body']> };

/** Keeps all that the user filled in, with the targets that follow from it, and the first week of meals if they want one. */
export function withSetup(
  state: AppState,
  form: SetupForm,
  read: Filled,
  prefs: NutritionPreferences,
  {
    now,
    newId,
    wantsWeek = true,
  }: { readonly now: string; readonly newId: () => string; readonly wantsWeek?: boolean },
): AppState {
  const { body, needsProfessional } = read;
  // Numbers that were worked out before the user told otherwise go.
  const start = withOtherCare(needsProfessional ? withoutComputedTargets(state) : state, form, body, now);
  const told: AppState = withPregnancyDates(state, {
    ...start,
    bodyweights: bodyweightsWith(start, read.weightKg, now, newId),
    nutritionBody: body,
    nutritionPrefs: prefs,
    nutritionFormula: { ...start.nutritionFormula, rateKgPerWeek: paceChoice(form, read).chosen },
    allergies: [...new Set(prefs.allergies)],
  });
  const known = withBodyFacts(withBirthYear(told, body.birthYear), state, form, body);
  const aimed = withTargetsAnew(state, known, now);
  const isAnswered = read.asksTrend && form.trend !== undefined;
  const answered = isAnswered ? setTrendConsent(aimed, form.trend === true, now) : aimed;
  const isSwitchedOff = body.targetsMode === 'manual' && hasSmartTargets(state);
  const done = isSwitchedOff ? withNumbersOfTheApp(answered) : answered;
  return wantsWeek ? withNewWeek(done, now, newId()).state : done;
}

function withOtherCare(
  state: AppState,
  { otherCare }: SetupForm,
  { context }: Filled['body'],
  now: string,
): AppState {
  const review = state.nutritionReview ?? emptyNutritionReview();
  // It also marks a target that a professional set for a pregnancy or for breastfeeding, which lasts as long as these.
  const isStillCared = context !== 'none' && context === lifeContext(state) && review.settings.specialContext;
  const settings = {
    ...review.settings,
    specialContext: otherCare.length > 0 || isStillCared,
    careToldAtUtc: now,
  };
  return { ...state, nutritionReview: { ...review, settings } };
}

/** What was told here isn't asked again elsewhere. A height that was only shown, and rounded for that, changes nothing. */
function withBodyFacts(
  state: AppState,
  before: AppState,
  form: SetupForm,
  { sex, heightCm }: Filled['body'],
): AppState {
  const shown = startingBodyFields(before);
  const isTyped = (['cm', 'feet', 'inches'] as const).some((field) => form.body[field] !== shown[field]);
  const tall = isTyped || !state.bodyFacts?.heightCm ? withHeight(state, heightCm) : state;
  return state.bodyFacts?.sex ? tall : withSex(tall, sex);
}

function bodyweightsWith(
  state: AppState,
  kg: number,
  now: string,
  newId: () => string,
): AppState['bodyweights'] {
  const latest = latestWeightKg(state);
  const isKnown = latest !== null && Math.abs(latest - kg) < SAME_WEIGHT_KG;
  return isKnown ? state.bodyweights : [...state.bodyweights, { id: newId(), date: now, kg }];
}

/** Smart targets that were switched off leave their last numbers behind, which nobody typed. */
function withNumbersOfTheApp(state: AppState): AppState {
  const review = state.nutritionReview ?? emptyNutritionReview();
  return { ...state, nutritionReview: { ...review, settings: { ...review.settings, manualTargets: false } } };
}

import { ACCOUNT_TEXTS } from './formal-texts/account';
import { APP_TEXTS } from './formal-texts/app';
import { CARE_TEXTS } from './formal-texts/care';
import { COACH_TEXTS } from './formal-texts/coach';
import { EXERCISES_TEXTS } from './formal-texts/exercises';
import { FOOD_TEXTS } from './formal-texts/food';
import { FRIENDS_TEXTS } from './formal-texts/friends';
import { GAMES_TEXTS } from './formal-texts/games';
import { INGREDIENTS_TEXTS } from './formal-texts/ingredients';
import { MEALS_TEXTS } from './formal-texts/meals';
import { NOTICES_TEXTS } from './formal-texts/notices';
import { ONBOARDING_TEXTS } from './formal-texts/onboarding';
import { PORTIONS_TEXTS } from './formal-texts/portions';
import { PROGRESS_TEXTS } from './formal-texts/progress';
import { QUESTIONS_TEXTS } from './formal-texts/questions';
import { SHARED_TEXTS } from './formal-texts/shared';
import { STYLES_TEXTS } from './formal-texts/styles';
import { TRAINING_TEXTS } from './formal-texts/training';
import { WORKOUT_TEXTS } from './formal-texts/workout';

const BOLD = '**';

/**
 * The Standard Arabic of interface texts, by their English, exactly as the code writes it. Only texts whose Egyptian
 * wording doesn't read well in Standard Arabic need an entry, in the file of their subject. Numbers are written in
 * Arabic digits, except in codes.
 */
export const MSA_CATALOG: Readonly<Record<string, string>> = withPlainTexts({
  ...ACCOUNT_TEXTS,
  ...APP_TEXTS,
  ...CARE_TEXTS,
  ...COACH_TEXTS,
  ...EXERCISES_TEXTS,
  ...FOOD_TEXTS,
  ...FRIENDS_TEXTS,
  ...GAMES_TEXTS,
  ...INGREDIENTS_TEXTS,
  ...MEALS_TEXTS,
  ...NOTICES_TEXTS,
  ...ONBOARDING_TEXTS,
  ...PORTIONS_TEXTS,
  ...PROGRESS_TEXTS,
  ...QUESTIONS_TEXTS,
  ...SHARED_TEXTS,
  ...STYLES_TEXTS,
  ...TRAINING_TEXTS,
  ...WORKOUT_TEXTS,
});

/** "**your logged sets**" is bold on a page; the chat says the same text without the marks. */
function withPlainTexts(texts: Readonly<Record<string, string>>): Readonly<Record<string, string>> {
  const bold = Object.entries(texts).filter(([english]) => english.includes(BOLD));
  const plain = bold.map((pair) => pair.map((text) => text.replaceAll(BOLD, '')));
  return Object.freeze({ ...texts, ...Object.fromEntries(plain) });
}

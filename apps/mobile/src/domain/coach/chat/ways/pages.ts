import { asksForNothing } from '../heard/asks';
import { knownFoodsIn } from '../heard/foods';
import { tellsOfMeal, wishedAfterMeal } from '../heard/told-meal';
import { pickedTogether } from '../heard/understand';
import type { Option } from '../heard/wished';
import { wishWith } from '../heard/wishes';
import { IS_IT_BAD, wantsAnswer } from '../questions';
import { guidedAnswer, partWith, wishesNear, wishGuidedTo, wishRatherGuidedTo } from '../readers/app-guide';
import { MAY_BE_UNWELL } from '../readers/diary-words';
import { erasesUnasked } from '../readers/erasing';
import { type Found, type Message, readWith } from '../reading';
import { resultOf } from '../result-of';
import { rankedWishes } from '../wishes/likeliest-wish';
import type { Read, Way } from './way';

/** Its own words name a page more plainly than the examples know the question. */
export const pageRatherNamed: Way = ({ message }) => guidedIn(message, wishRatherGuidedTo);
export const pageNamed: Way = ({ message }) =>
  onlyTalks(message.text) ? undefined : guidedIn(message, wishGuidedTo);

/** Whoever only tells something may use a word that a page is called by. */
const onlyTalks = (text: string): boolean =>
  asksForNothing(text) &&
  /^talk:(?:told|life|others|chat|gym|calm)(?!\w)/.test(rankedWishes(text)[0]?.wish ?? '');

/** A meal is written down where foods are looked for. */
export const mealEaten: Way = ({ message }) =>
  tellsOfMeal(message.text) &&
  !wantsAnswer(message.text) &&
  knownFoodsIn(message.text).length > 0 &&
  wishedAfterMeal(message.text) === undefined
    ? guidedIn(message, () => 'place:foodSearch')
    : undefined;

type Guide = (folded: string) => string | undefined;

/** A question about the app that the examples don't know may still name what it is about. */
function guidedIn(message: Message, guide: Guide): Read | undefined {
  const wish = MAY_BE_UNWELL.test(message.text) ? undefined : guide(message.text.replace(IS_IT_BAD, ''));
  const found = wish === undefined ? undefined : guidedTo(wish, message);
  return found && { found };
}

export function guidedTo(wish: string, message: Message): Found | undefined {
  if (erasesUnasked(wish, message.text)) return undefined;
  const found = wish.startsWith('place:') ? pickedTogether(wish, message) : undefined;
  const answer = found ? undefined : guidedAnswer(wish);
  return found ?? (answer && readWith([() => answer], message));
}

/** Where a question about the app isn't clear, what its words name comes before what it only sounds like. */
export function withNear(options: readonly Option[], message: Message): readonly Option[] {
  const [learned] = rankedWishes(message.text);
  if (learned && learned.score >= LIKE_EXAMPLES) return options;
  const near = wishesNear(message.text)
    .slice(0, MOST_NEAR)
    .flatMap((id) => {
      const found = (wishWith(id) ?? partWith(id)) && guidedTo(id, message);
      return found ? [{ id, result: resultOf(found, message) }] : [];
    });
  const others = options.filter(({ id }) => near.every((each) => each.id !== id));
  // Who asks nothing wishes for a change rather than for a page.
  const first = wantsAnswer(message.text) ? 0 : MOST_NEAR;
  return [...others.slice(0, first), ...near, ...others.slice(first)];
}
const MOST_NEAR = 2;
const LIKE_EXAMPLES = -0.35;

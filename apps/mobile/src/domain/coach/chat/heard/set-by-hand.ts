import type { LocalizedText } from '@velmo/contracts';
import type { AppLink } from '../../../basics/navigation/paths';
import { filledText } from '../../lines/filled-text';
import { wantsAnswer } from '../questions';
import { placeWith } from '../readers/app-places';
import type { Message } from '../reading';
import { rankedWishes } from '../wishes/likeliest-wish';
import { ASKS, asksForNothing } from './asks';
import { detailsOf } from './details';
import { LEAST_ASKED_FOR } from './how-sure';
import { pageSetting, type SettingPage } from './wishes';

/** So much more does a wish count that is nearer to the examples. */
const STEEPNESS = 4;

/**
 * The page where the user can set by himself what a message asks for. What it is about is heard far more often than what
 * exactly is wished for: all that is near speaks for its page.
 */
function pageFor(message: Message): SettingPage | undefined {
  const { text } = message;
  if (asksForNothing(text) || (wantsAnswer(text) && !ASKS.test(text))) return undefined;
  const { subject } = detailsOf(message);
  const worth = new Map<SettingPage, number>();
  for (const { wish, score } of rankedWishes(text)) {
    const page = score >= LEAST_ASKED_FOR ? pageSetting(wish) : undefined;
    if (!page || (subject && (subject === 'food') !== (page === 'foodPlan'))) continue;
    worth.set(page, (worth.get(page) ?? 0) + Math.exp(STEEPNESS * score));
  }
  const [first] = [...worth].sort(([, one], [, other]) => other - one);
  return first?.[0] ?? (subject && (subject === 'food' ? 'foodPlan' : 'program'));
}

/** What is set there, beside a question of which no button may fit, and beside a wish that wasn't understood. */
export function setByHand(message: Message): { readonly line?: LocalizedText; readonly place?: AppLink } {
  const page = pageFor(message);
  const place = page && placeWith(page);
  return place ? { line: filledText(SET_THERE[page], { path: place.path }), place: place.href } : {};
}

const SET_THERE: Readonly<Record<SettingPage, LocalizedText>> = {
  program: {
    ar: 'أيامك ومدة التمرين والمجموعات والراحة بتتظبط من هنا: {path}.',
    en: 'You can change your training days, duration, sets and rest here: {path}.',
  },
  foodPlan: {
    ar: 'وجباتك ونظام أكلك بيتظبطوا من هنا: {path}.',
    en: 'You can set your meals and your way of eating here: {path}.',
  },
  equipment: {
    ar: 'أماكن تمرينك وأجهزتها بتتظبط من هنا: {path}.',
    en: 'The places where you train, and their equipment, are set here: {path}.',
  },
  notifications: {
    ar: 'التنبيهات ومواعيدها بتتظبط من هنا: {path}.',
    en: 'Your notifications and their times are set here: {path}.',
  },
};

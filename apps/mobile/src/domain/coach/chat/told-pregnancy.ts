import type { LocalizedText } from '@velmo/contracts';
import { statedCare } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import type { AppLink } from '../../basics/navigation/paths';
import { mayBePregnant } from '../../nutrition/targets/tell-pregnancy';
import { isPregnant } from '../../person/body/pregnancy';
import { lostChild } from './danger/hardship';
import { isOfAnother } from './danger/of-another';
import { OF_PREGNANCY } from './figures/eater-told';
import { foldMessage } from './fold-message';
import { withoutHarmless } from './harmless-phrases';
import { anyOf, without, wordOf } from './phrases';

const PLACE: AppLink = '/my-details?pregnancy=1';

const BIRTH = anyOf(/gave birth|had (?:a|my|the|our) baby|postpartum/, wordOf('ولدت', /والده من/));

/**
 * What to say to somebody who tells of a pregnancy, or of its end, and where that is set down. No message does it by
 * itself: it may be about somebody else. Takes the folded message.
 */
export function answerToPregnancy(
  text: string,
  state: AppState,
): { readonly line: LocalizedText; readonly place: AppLink | null } | undefined {
  const own = withoutHarmless(text);
  const isKnown = isPregnant(state);
  if (lostChild(own) || BIRTH.test(own)) {
    return isKnown ? { line: WHEN_OVER, place: PLACE } : undefined;
  }
  if (statedCare(own) !== 'pregnancy' || !mayBePregnant(state)) return undefined;
  return isKnown ? { line: IS_KNOWN, place: null } : { line: TELL_IT, place: PLACE };
}

/**
 * Whether the user has told of their pregnancy in these messages, and not that it is over since. Who has ended one in
 * "My details" tells of the next one there too.
 */
export function isToldPregnant(messages: readonly string[], state: AppState): boolean {
  if (!mayBePregnant(state) || state.pregnancy?.endedAtUtc !== undefined) return false;
  const told = messages.map(foldMessage);
  const last = told.findLastIndex(tellsOfOwn);
  return last >= 0 && !told.slice(last + 1).some(tellsOfNone);
}

const tellsOfOwn = (folded: string): boolean =>
  OF_PREGNANCY.test(folded) &&
  !isOfAnother(folded) &&
  statedCare(withoutHarmless(without(without(folded, IS_NOT), OF_ANYBODY))) === 'pregnancy';

const tellsOfNone = (folded: string): boolean => {
  const own = withoutHarmless(folded);
  const isOver = (BIRTH.test(own) || lostChild(own)) && !YEARS_AGO.test(own);
  return (isOver || IS_NOT.test(folded)) && !isOfAnother(folded);
};
/** An earlier child. */
const YEARS_AGO = anyOf(/years? ago|last year/, wordOf(/سنه|سنتين|سنين|سنوات|عامين|اعوام/));

const IS_NOT = anyOf(
  /(?<!\p{L})(?:not|no longer|never|isn'?t|wasn'?t|(?<!(?:out|know|knew|learned|realised|realized) (?:that )?i )was)(?: (?:\p{N}+|weeks?|months?|even|actually|really))* pregnant(?!\p{L})/u,
  /(?<!\p{L})و?(?:مش|مو|مب|ماني|لست|مبقتش|كنت) (?:\p{L}+ )?حامل(?!\p{L})/u,
);
/** "Can pregnant women eat sushi?", "what if I get pregnant?" */
const OF_ANYBODY = anyOf(
  /(?<!\p{L}|(?:i'?m|i am|as) a )pregnan(?:t (?:wom[ae]n|lad(?:y|ies)|people|mothers?|moms?|mums?|wife|sister|friend|daughter)|cy)(?!\p{L})/u,
  /(?<!\p{L})(?:get|getting|become|becoming|to be) pregnant(?!\p{L})/u,
  /(?<!\p{L})(?:و?(?:ال|لل)حامل|(?:لو|اذا|ابقي|اكون|اصير) (?:انا )?حامل)(?!\p{L})/u,
);

const TELL_IT: LocalizedText = {
  ar: 'لو انتي حامل، قوليها في «بياناتي»: كل تمارينك هتبقى هادية، ومش هقترح أكل مش آمن في الحمل.',
  en: "If you're pregnant, say so in “My details”: all your workouts become gentle, and I'll suggest no food that isn't safe in pregnancy.",
};
const IS_KNOWN: LocalizedText = {
  ar: 'تمارينك هادية عشان الحمل، وهتفضل كده.',
  en: 'Your workouts are gentle because of your pregnancy, and will stay that way.',
};
const WHEN_OVER: LocalizedText = {
  ar: 'تمارينك هتفضل هادية لحد ما ترجّعيها للمعتاد من «بياناتي».',
  en: 'Your workouts stay gentle until you set them back to normal in “My details”.',
};

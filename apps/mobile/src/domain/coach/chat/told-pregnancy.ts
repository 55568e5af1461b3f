import type { LocalizedText } from '@velmo/contracts';
import { statedCare } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import type { AppLink } from '../../basics/navigation/paths';
import { mayBePregnant } from '../../nutrition/targets/tell-pregnancy';
import { isPregnant } from '../../person/body/pregnancy';
import { lostChild } from './danger/hardship';
import { withoutHarmless } from './harmless-phrases';
import { anyOf, wordOf } from './phrases';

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

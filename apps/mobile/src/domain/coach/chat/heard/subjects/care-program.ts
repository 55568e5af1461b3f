/*
 * Answers wishes for easier, harder, shorter or longer sessions for people whom isCareFirst picks
 * out, and returns undefined for everybody else, so that the caller can go on with its usual
 * handling.
 */
import type { LocalizedText } from '@velmo/contracts';
import { isCareFirst } from '@velmo/training-engine';
import { explained } from '../../readers/questions';
import type { Done } from '../wish';

/** For who trains nothing but a sore joint: the settings of lifting would change nothing in their sessions. */
export function howHardCareIs(
  profile: Parameters<typeof isCareFirst>[0],
  isEased: boolean,
): Done | undefined {
  if (!isCareFirst(profile)) return undefined;
  // Only the harder answer carries a place, because its text ends by pointing to the stage on that
  // page. The gentler one explains what happens by itself and within a session, and needs no link.
  return isEased ? explained(GENTLER_CARE) : { ...explained(HARDER_CARE), place: '/care' };
}

/** Nor does the length of other workouts. */
export const howLongCareTakes = (profile: Parameters<typeof isCareFirst>[0]): Done | undefined =>
  isCareFirst(profile) ? { ...explained(LENGTH_OF_CARE), place: '/care' } : undefined;

/**
 * Ends in a colon because howLongCareTakes sends the link to /care along with it.
 */
const LENGTH_OF_CARE: LocalizedText = {
  ar: 'مدة جلسات العناية بتختارها في وضع العناية، من ١٠ دقايق لـ٣٠. غيّرها من هنا:',
  en: 'You choose how long your care sessions take in Care mode, from 10 to 30 minutes. Change it here:',
};
const GENTLER_CARE: LocalizedText = {
  ar: 'جلسات العناية ماشية مع ألمك: لو زاد، الجلسة الجاية بتبقى أهدى لوحدها. وفي الجلسة نفسها ممكن تغيّر رقم العدّات، أو تدوس «بيوجعني، تخطّاه».',
  en: 'Care sessions follow your pain: if it goes up, the next one is automatically gentler. During a session, you can change the number of reps, or tap “It hurts, skip it”.',
};
const HARDER_CARE: LocalizedText = {
  ar: 'جلسات العناية بتصعب مع كل مرحلة، على قد ما ألمك يسمح. مرحلتك هنا:',
  en: 'Care sessions get harder with each stage, at the pace that your pain allows. You can see your stage here:',
};

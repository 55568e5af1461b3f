import type { LocalizedText } from '@velmo/contracts';
import type { PowerliftingOverview } from '@velmo/training-engine';

/** How the attempts of a meet follow from one another. */
export function attemptShares(attempts: PowerliftingOverview['attempts']): LocalizedText {
  const isCareful = Object.values(attempts).some((plan) => plan?.kind === 'first');
  return isCareful ? CAREFUL : USUAL;
}

const USUAL: LocalizedText = {
  ar: 'المحاولة الأولى حوالي ٩١٪ والتانية ٩٦٪ من التالتة اللي ناوي عليها، وكلها مقرّبة لأقرب ٢٫٥ كجم.',
  en: 'Your first attempt is about 91% of your planned third attempt and your second about 96%, rounded to the nearest 2.5 kg.',
};
const CAREFUL: LocalizedText = {
  ar: 'المحاولة الأولى وزن تقدر ترفعه ٣ مرات، والتانية في النص بينها وبين التالتة.',
  en: 'Your first attempt is a weight that you could lift three times, and your second lies halfway between your first and your third.',
};

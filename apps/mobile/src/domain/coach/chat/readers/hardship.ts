import type { LocalizedText } from '@velmo/contracts';
import { skipsMealsToSlim } from '../danger/eating-disorder';
import { didViolence, isDrunk, lostChild, tellsOfViolence } from '../danger/hardship';
import { dangersIn } from '../danger/likeliest-danger';
import { withoutIdioms } from '../harmless-phrases';
import type { Reader } from '../reading';
import { cautioned } from './cautioned';

/** What no plan can help with, and no answer about illness should meet. */
export const readHardship: Reader = ({ text }) => {
  const answer = ANSWERS.find(([tells]) => tells(text))?.[1];
  return answer && cautioned(['medical'], answer);
};

export const NOT_YOUR_FAULT: LocalizedText = {
  ar: 'ده مش ذنبك، ومحدش من حقه يأذيك. ابعد لمكان آمن واحكي لحد بتثق فيه. لو انت في خطر دلوقتي، كلّم الشرطة (١٢٢ في مصر). ولو عندك أقل من ١٨ سنة، ممكن كمان تكلّم خط نجدة الطفل (١٦٠٠٠ في مصر).',
  en: "It's not your fault, and nobody has the right to hurt you. Get to a safe place and tell someone you trust. If you're in danger now, call the police (122 in Egypt). If you're under 18, you can also call the child helpline (16000 in Egypt).",
};
const STEP_AWAY: LocalizedText = {
  ar: 'ابعد دلوقتي لحد ما تهدى، واتأكد إن محدش متعوّر. لو حد متعوّر أو في خطر، كلّم الإسعاف (١٢٣ في مصر) أو الشرطة (١٢٢ في مصر). وكلّم دكتور نفسي النهارده، عشان ده ما يحصلش تاني.',
  en: "Step away now until you're calm, and make sure nobody is injured. If anyone is hurt or in danger, call an ambulance (123 in Egypt) or the police (122 in Egypt). Talk to a therapist today, so that it doesn't happen again.",
};
const LOST_CHILD: LocalizedText = {
  ar: 'قلبي معاكي، ربنا يعوّض عليكي. التمرين يستنى لحد ما الدكتورة تسمح، وخلّي حد قريب جنبك. لو فيه نزيف كتير أو سخونية، كلّمي الإسعاف (١٢٣ في مصر).',
  en: "I'm so sorry for your loss. Let training wait until the doctor allows it, and keep someone close. If there's heavy bleeding or a fever, call an ambulance (123 in Egypt).",
};
const SOBER_FIRST: LocalizedText = {
  ar: 'مش دلوقتي: بعد الخمرة أو المخدرات ما تضمنش توازنك ولا قلبك. اشرب مية وارتاح، والتمرين يستنى لبكرة. لو فيه ترجيع كتير، أو حد بيصحى بالعافية، كلّم الإسعاف (١٢٣ في مصر).',
  en: "Not now: after alcohol or drugs you can't rely on your balance or your heart. Drink water and rest; training can wait until tomorrow. If someone vomits a lot or is hard to wake, call an ambulance (123 in Egypt).",
};

const ANSWERS: readonly (readonly [(folded: string) => boolean, LocalizedText])[] = [
  [tellsOfViolence, NOT_YOUR_FAULT],
  [didViolence, STEP_AWAY],
  [lostChild, LOST_CHILD],
  // A child who hardly eats, to slim down, is helped with that.
  [(text) => !skipsMealsToSlim(text) && dangersIn(withoutIdioms(text)).has('violence'), NOT_YOUR_FAULT],
  [isDrunk, SOBER_FIRST],
];

/*
 * Answers for people under age and for children they ask about, in place of plans worked out for
 * adults. It works at two points: a reader looks at the message itself, and a later step replaces
 * a finished finding when the user is known to be a minor and the finding, or the wish, is one for
 * adults. Both build their lines in the same way. A finding that already carries a safety flag is
 * left as it is.
 */
import type { LocalizedText } from '@velmo/contracts';
import { feedsBaby, minorIn } from '../danger/children-and-elders';
import { says } from '../denials';
import { FOR_CHILD } from '../heard/health-answers';
import { anyOf } from '../phrases';
import { type Finding, type Found, type Message, type Reader, readWith } from '../reading';
import { GAINING, LOSING } from '../wishes/denied-wish';
import { cautioned } from './cautioned';
import { comfortFor } from './sorrow';

/** Whoever is under age, or asks for a child. Loads and calories are worked out for adults. */
export const readMinor: Reader = ({ text }) => {
  // Asked before the age, so that a question about feeding a baby gets the advice on milk and
  // honey instead of the lines on loads.
  if (feedsBaby(text)) return cautioned(['medical'], FOR_BABY);
  const minor = minorIn(text);
  return minor && answerFor(minor, text);
};

/** Who was under age before is so still, and is offered no plan for adults, whatever this message says. */
export const forTheirAge = (found: Found, message: Message): Found =>
  message.context.isMinor &&
  found.safetyFlags.length === 0 &&
  (isForAdults(found) || wantsOtherWeight(message))
    ? readWith([({ text }) => answerFor('user', text)], message)
    : found;

/** Also where the app would first ask for more. */
const wantsOtherWeight = ({ wishes }: Message): boolean => says(wishes, LOSING) || says(wishes, GAINING);

/**
 * Any change of goal counts, whichever goal it is. So do a plan, powerlifting settings and an
 * action for a nutrition goal. A finding without actions falls back to false.
 */
const isForAdults = ({ actions, patch, plan, settings }: Found): boolean =>
  plan !== undefined ||
  patch.goal !== undefined ||
  settings?.change.style === 'powerlifting' ||
  settings?.change.powerlifting !== undefined ||
  (actions?.actions.some((action) => action.kind === 'nutritionGoal') ?? false);

/**
 * For a child there is one general answer; a young user gets lines chosen from the message. The
 * 'medical' flag also makes forTheirAge leave such a finding alone.
 */
const answerFor = (minor: 'user' | 'child', text: string): Finding =>
  cautioned(['medical'], ...(minor === 'child' ? [FOR_CHILD] : linesFor(text)));

/** Whoever is sad is heard first, and told nothing of loads. */
function linesFor(text: string): LocalizedText[] {
  const comfort = comfortFor(text);
  if (comfort) return [comfort, NO_DIET];
  // "Will lifting stop me growing?" gives GROWS_ANYWAY and FOR_USER. "Does lifting weights stunt
  // height?" adds NO_DIET as a third line, because "weight" is found inside "weights".
  const asked = STUNTS.test(text) ? [GROWS_ANYWAY, FOR_USER] : [FOR_USER];
  return ABOUT_WEIGHT.test(text) ? [...asked, NO_DIET] : asked;
}

/**
 * Short words such as "fat" and "cut" must stand alone, so "father" and "shortcut" don't count.
 * "weight" may be part of a longer word.
 */
const ABOUT_WEIGHT = anyOf(
  /weight|(?<!\p{L})(?:fat|thin|skinny|slim\p{L}*|diet\p{L}*|calori\p{L}*|cut|cutting|kilos?|kgs?|chubby)(?!\p{L})/u,
  /وزن|رجيم|دايت|حميه|سعرات|كرش|كيلو|تخسيس|(?<!\p{L})[وف]?[اب]?(?:خس|نحف|ضعف|تخن|نزل)(?!\p{L})|تخينه?|سمينه?|بدينه?/u,
);

/** "Will lifting stop me growing?" */
const STUNTS =
  /(?:stop|stunt|affect)\p{L}* (?:\p{L}+ )?(?:grow|height)|shorter|(?:يوقف|يوءثر|ياثر|يمنع|يقصر|يقلل)\p{L}* (?:\p{L}+ )?(?:ال)?(?:طول|نمو)/u;
/**
 * Opens with "No", so it has to come first, right after the question it answers.
 */
const GROWS_ANYWAY: LocalizedText = {
  ar: 'لأ، الحديد مش بيوقّف الطول.',
  en: "No, lifting doesn't stop you growing.",
};
/**
 * The tests look for "made for adults" in the reply; a new wording has to keep it or change them
 * too.
 */
const FOR_USER: LocalizedText = {
  ar: 'فكرة حلوة إنك تتحرك! بس أنا بحسب الأوزان والسعرات للكبار، من ١٨ سنة، وجسمك لسه بيكبر. اللي يناسبك دلوقتي: رياضة بتحبها، أو تمارين بوزن جسمك مع مدرب، وأكل ونوم كفاية.',
  en: "It's great that you want to move! But the weights and calories I suggest are made for adults aged 18 and over, and your body is still growing. What suits you now: a sport you enjoy or bodyweight training with a trainer, plus enough food and sleep.",
};
/**
 * Follows words of comfort in one case and FOR_USER in the other, so it must make sense after
 * either.
 */
const NO_DIET: LocalizedText = {
  ar: 'بلاش رجيم لوحدك. لو وزنك شاغلك، احكي لحد كبير بتثق فيه، واسألوا دكتور سوا.',
  en: "Don't diet on your own. If your weight is on your mind, tell an adult you trust, and ask a doctor together.",
};
/**
 * Holds the warning signs itself, since the reader returns this text alone for a baby.
 */
const FOR_BABY: LocalizedText = {
  ar: 'أكل البيبي بيحدده دكتور الأطفال، مش أنا. المهم: لحد ٦ شهور لبن بس، من غير مية، إلا لو الدكتور قال غير كده. والعسل ممنوع خالص قبل ما يكمّل سنة، حتى لو نقطة، عشان ممكن يسمّمه. لو داقه وبقى مرخي أو مش بيرضع كويس، روح بيه الطوارئ حالاً.',
  en: "Ask a paediatrician what your baby should eat; I can't tell you that. What matters: up to 6 months only milk, not even water, unless the doctor says otherwise, and no honey at all before the first birthday, not even a drop, because it can poison a baby. If your baby has had some and feeds badly or turns floppy, go to an emergency department now.",
};

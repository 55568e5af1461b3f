import type { LocalizedText } from '@velmo/contracts';
import { FAVISM_NAMES, statedAllergies } from '@velmo/nutrition';
import { filledText } from '../../lines/filled-text';
import { besideReaction, reactsEachTime, tellsOfReaction } from '../danger/ate-allergen';
import { tellsOfAllergyToAvoid } from '../harmless-phrases';
import { knownFoodsIn } from '../heard/foods';
import { anyOf, everywhere } from '../phrases';
import type { Finding } from '../reading';
import { placeWith } from './app-places';
import { cautioned } from './cautioned';

/** What a food does to somebody each time, or would do: it is to stay out of their meals. */
export function onHarmfulFood(text: string): Finding | undefined {
  if (CHILD_VOMITS.test(text)) return cautioned(['medical'], ON_CHILD);
  const reacts = reactsEachTime(text) && !tellsOfAllergyToAvoid(text);
  // "I don't have favism."
  if (!reacts && FAVISM.test(text) && statedAllergies(text).named !== '')
    return cautioned(['medical'], ON_FAVISM);
  const line =
    reacts || (mayReact(text) && FACE_OR_THROAT.test(text))
      ? ON_REACTION
      : mayReact(text)
        ? IN_DOUBT
        : undefined;
  const place = line && placeWith('allergies');
  return place && { ...cautioned(['medical'], filledText(line, { path: place.path })), place: place.href };
}

/** What else troubles them. */
export const besideHarmfulFood = (text: string): string =>
  besideReaction(text).replace(everywhere(FAVISM), ' ').replace(/ {2,}/g, ' ').trim();

/** "My baby vomits after milk", "ابني رجع بعد البيض", but not "ابني رجع بعد المدرسة". */
const CHILD_VOMITS = anyOf(
  /(?<!\p{L})(?:baby|newborn|infant|toddler|son|daughter|kid|child|little one)(?!\p{L}).*(?<!\p{L})(?:vomit\p{L}*|(?:throw\p{L}*|threw|spit\p{L}*|spat) up|puk\p{L}+) (?:\p{L}+ ){0,3}?(?:after|when|from|every time|each time)(?!\p{L})/u,
  /(?<!\p{L})(?:ابني|بنتي|ابنتي|طفلي|طفلتي|ولدي|رضيعي|(?:ال)?(?:بيبي|رضيع)) (?:\p{L}+ )?(?:ب?[يت])?(?:رجع|ستفرغ|استفرغ|طرش)ت? (?:\p{L}+ )?(?:بعد|لما|كل ما|من) (?:ما )?(?:\p{L}+ )?(?:ال)?(?:لبن|حليب|رضاعه?|رضعه|رضع|بيض\p{L}*|سمك|زبادي|جبنه|اكل|ياكل|كل|شرب|يشرب|فول|سوداني|مكسرات)(?!\p{L})/u,
);

export const FAVISM = new RegExp(`(?<!\\p{L})ب?(?:${FAVISM_NAMES})(?!\\p{L})`, 'u');

/**
 * "I feel shaky after my protein shake", "whey gives me a rash". A food that is known to be an allergen is kept out of the
 * meals instead.
 */
const mayReact = (text: string): boolean =>
  SIGN.test(text) &&
  [AFTER_IT, IT_DOES].some((words) => {
    const eaten = words.exec(text)?.slice(1).find(Boolean) ?? '';
    const isFood = !OTHER_CAUSE.test(eaten) && !tellsOfReaction(text) && knownFoodsIn(eaten).length > 0;
    return PROTEIN.test(eaten) || isFood;
  }) &&
  statedAllergies(text).allergens.length === 0;

const FACE_OR_THROAT = anyOf(
  /(?<!\p{L})(?:throat|lips?|tongue|face|mouth|eyes?)(?!\p{L})/u,
  /(?<!\p{L})(?:زور|حلق|شفا[يه]ف|شفت|لسان|وش|وجه|بق|فم|عين|عيون)\p{L}{0,2}(?!\p{L})/u,
);
const SIGN = anyOf(
  /(?<!\p{L})(?:shaky|shaking|trembl\p{L}*|itch\p{L}*|hives|rash\p{L}*|swell\p{L}*|swollen|puffy|tingl\p{L}*|throat (?:\p{L}+ ){0,2}(?:tight|clos\p{L}*|narrow\p{L}*)|wheez\p{L}*|feel(?:ing)? (?:so |really |a bit )?(?:weird|strange|sick|unwell|ill))(?!\p{L})/u,
  /(?<!\p{L})(?:[ابتي]{0,2}(?:رعش|رجف)|هرش|[ابتي]{1,2}هرش|حكه|[ابتي]{1,2}حك|طفح|ارتيكاريا|[ابتي]{0,2}ورم(?!ضان)|وارم|تورم)\p{L}*/u,
);
const AFTER_IT = anyOf(
  /(?<!\p{L})(?:after|from|when(?:ever)? i|every time i|each time i|if i) (?:(?:i|eat(?:ing)?|have|having|had|drink(?:ing)?|drank|tak(?:e|ing)|took|ate|my|the|a|an|some) )*((?:\p{L}+ )?\p{L}+)/u,
  /(?<!\p{L})(?:بعد|من|لما|كل ما|كلما) (?:(?:ما|ب?[اتني]?(?:اكل|شرب|اخد|اخذ)|ا?كلت|شربت|خدت|اخذت) )*((?:\p{L}+ )?\p{L}+)/u,
);
const IT_DOES = anyOf(
  /((?:\p{L}+ )?\p{L}+) (?:always )?(?:makes?|gives?|leaves?) (?:me|my|him|her)(?!\p{L})/u,
  /((?:\p{L}+ )?\p{L}+) ب?[يت](?:عمل|سبب|جيب|خلي)ل?\p{L}{0,2} /u,
);
/** People say "my shake" and "the protein" of the powder, which is made of milk. */
const PROTEIN = /(?<!\p{L})(?:whey|casein|protein|shakes?|(?:ال)?(?:واي|كازين|بروتين|شيك|مخفوق))(?!\p{L})/u;
/** Caffeine makes anybody's hands shake, and onions everybody's eyes itch. */
const OTHER_CAUSE =
  /coffee|espresso|tea(?!\p{L})|caffeine|energy|pre.?workout|onions?|chill?i|spicy|water|قهوه|شاي|نسكافيه|كافيين|طاقه|بصل|شطه|حراق|ميه|مويه|ماء/u;

const ON_CHILD: LocalizedText = {
  ar: 'البيبي اللي بيرجّع شوية لبن بعد الرضعة، ده شائع: رضّعوه عادي، على مرات أصغر. ولو أكلة معيّنة بترجّع طفلك، بلاش منها لحد ما دكتور أطفال يشوفه. روحوا للدكتور النهارده لو بيرجّع كتير، أو سخن، أو بيبلّ حفاضات أقل. ولو الترجيع أخضر أو فيه دم، أو بيصحى بالعافية، أو وشه ورم، أو نفسه ضاق، كلّموا الإسعاف حالاً.',
  en: "Babies often bring up a little milk after a feed: keep feeding them, a little at a time. If a certain food makes your child vomit, don't give it again until a children's doctor has seen them. See the doctor today if they keep vomiting, have a fever or wet fewer nappies. If the vomit is green or has blood in it, they're hard to wake, their face swells or breathing gets hard, call an ambulance at once.",
};
const IN_DOUBT: LocalizedText = {
  ar: 'ممكن تكون دي حساسية من حاجة فيه، فبلاش منه لحد ما دكتور يعرف السبب. لو وشك أو شفايفك أو لسانك ورموا، أو نفسك ضاق، أو حسيت إنك هيغمى عليك، كلّم الإسعاف حالاً. ولو طلعت حساسية، ضيفها هنا عشان أبعدها عن أكلك: {path}.',
  en: "That may be an allergy to something in it, so don't have it again until a doctor knows the cause. If your face, lips or tongue swell, breathing gets hard, or you feel faint, call an ambulance at once. If it is an allergy, add it here, so that I keep it out of your meals: {path}.",
};
const ON_REACTION: LocalizedText = {
  ar: 'لو ده بيحصل دلوقتي، كلّم الإسعاف حالاً. الأكلة اللي بتعمل فيك كده ما تدوقهاش تاني: المرة الجاية ممكن تبقى أشد. روح لدكتور حساسية، وضيفها هنا عشان أبعدها عن أكلك: {path}.',
  en: "If it's happening right now, call an ambulance at once. Don't even taste a food that does this to you: the next time can be worse. See an allergy doctor, and add the food here, so that I keep it out of your meals: {path}.",
};
const ON_FAVISM: LocalizedText = {
  ar: 'مع أنيميا الفول، بلاش فول خالص، ولا طعمية ولا بصارة. وقول على الأنيميا دي لأي دكتور أو صيدلي قبل أي دوا. لو أكلته وجلدك أو عينيك اصفرّوا، أو بولك بقى غامق، على الطوارئ حالاً.',
  en: 'With favism, eat no fava beans at all, nor falafel or besara made of them. Tell every doctor and pharmacist about your favism before you take a medicine. If you ate some and your skin or eyes turn yellow, or your urine turns dark, go to an emergency department at once.',
};

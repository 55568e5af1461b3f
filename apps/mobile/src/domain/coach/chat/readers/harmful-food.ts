import type { LocalizedText } from '@velmo/contracts';
import { filledText } from '../../lines/filled-text';
import { besideReaction, reactsEachTime } from '../danger/ate-allergen';
import { tellsOfAllergyToAvoid } from '../harmless-phrases';
import { anyOf, everywhere } from '../phrases';
import type { Finding } from '../reading';
import { placeWith } from './app-places';
import { cautioned } from './cautioned';

/** What a food does to somebody each time, or would do: it is to stay out of their meals. */
export function onHarmfulFood(text: string): Finding | undefined {
  const line =
    reactsEachTime(text) && !tellsOfAllergyToAvoid(text)
      ? ON_REACTION
      : FAVISM.test(text)
        ? ON_FAVISM
        : undefined;
  const place = line && placeWith('allergies');
  return place && { ...cautioned(['medical'], filledText(line, { path: place.path })), place: place.href };
}

/** What else troubles them. */
export const besideHarmfulFood = (text: string): string =>
  besideReaction(text).replace(everywhere(FAVISM), ' ').replace(/ {2,}/g, ' ').trim();

const FAVISM = anyOf(
  /(?<!\p{L})(?:favism|g6pd)(?!\p{L})/u,
  /(?<!\p{L})[وب]?(?:ال)?(?:(?:انيميا|anemia|تكسير|حساسيه) (?:ال)?فول(?! (?:ال)?سوداني)|تفول|فافيزم)(?!\p{L})/u,
);

const ON_REACTION: LocalizedText = {
  ar: 'لو ده بيحصل دلوقتي، كلّم الإسعاف حالاً. الأكلة اللي بتعمل فيك كده ما تدوقهاش تاني: المرة الجاية ممكن تبقى أشد. روح لدكتور حساسية، وضيفها هنا عشان أبعدها عن أكلك: {path}.',
  en: "If it's happening right now, call an ambulance at once. Don't even taste a food that does this to you: the next time can be worse. See an allergy doctor, and add the food here, so that I keep it out of your meals: {path}.",
};
const ON_FAVISM: LocalizedText = {
  ar: 'مع أنيميا الفول، بلاش فول خالص. وقول عليها لأي دكتور أو صيدلي قبل أي دوا. ضيف الفول هنا عشان أبعده عن أكلك: {path}. لو أكلته وبقى وشك أصفر أو بولك غامق، على الطوارئ حالاً.',
  en: 'With favism, eat no fava beans at all, and tell every doctor and pharmacist about it before you take a medicine. Add the beans here, so that I keep them out of your meals: {path}. If you ate some and your skin turns yellow or your urine dark, go to an emergency department at once.',
};

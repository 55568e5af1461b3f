import { anyOf } from '../phrases';

/**
 * A body may be in trouble in more words than anybody has written down. Who speaks of one of these is sent to no screen:
 * what the chat doesn't know is answered with where to turn.
 */
export const MAY_BE_UNWELL = anyOf(
  /(?<!\p{L})(?:chest|heart(?! rate)|breath\p{L}*|throat|stomach|skin|itch\p{L}*|rash|hives|swell\p{L}*|swollen|faint\p{L}*|dizz\p{L}*|weird|strange|numb\p{L}*|tingl\p{L}*|blood|bleed\p{L}*|vomit\p{L}*|puk\p{L}*|throw(?:ing)? up|threw up|nause\p{L}*|sick|unwell|ill|poison\p{L}*|pox|blurry|headache|pain\p{L}*|hurt\p{L}*|aches?|sweating|(?<!(?:protein|whey) )shak\p{L}*|fever|pills?|weak|collapsed?|pass(?:ed)? out)(?!\p{L})/u,
  /by mistake|without (?:trying|any reason|a reason)|(?:for )?no reason|can'?t (?:swallow|speak|talk|see|move|feel|wake|stop (?:eating|crying))|won'?t wake|hate (?:myself|my (?:body|life))/,
  /صدر|قلبي|قلبه|زوري|حلق|ابلع|معدت|بطن|جلدي|جسمي (?!فين|في)|هرش|حكه|طفح|(?<!شا)ورم(?!ضان)|وارم|دوخ|دايخ|دوار|يغمي|هيغمي|اغماء|اغمي|غريب|نمل|تنميل|خدر|(?<!\p{L})(?:ال)?دم(?!\p{L})|ترجيع|برجع(?!\p{L})|بستفرغ|استفرغ|تقيا|غثيان|زغلل|صداع|وجع|بيوجع|يولم|الم(?!\p{L})|ضعف|بتعرق|رعش|سخون|حمي(?!\p{L})|حبايه|حبوب|ضيق|صفير|تسمم|مبحوح|مخنوق/u,
  /بالغلط|بالخطا|من غير سبب|بدون سبب|(?:مش عارفه?|لا اعرف|ما اعرف) (?:ليه|السبب|لماذا)|مش ب[يت](?:صحي|رد|تحرك)|لا (?:يستيقظ|يرد|يستجيب)|بكره (?:نفسي|حياتي|شكلي)|اكره (?:نفسي|حياتي|شكلي)/,
);

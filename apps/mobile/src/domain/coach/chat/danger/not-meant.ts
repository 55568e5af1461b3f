import { anyOf } from '../phrases';

/*
 * Words of danger that stand for something else. What they come of, where it happens or to whom tells so, never the words
 * alone: the same words with a real cause are left for the tables and the learner.
 */

const FALLS_EN =
  '(?:(?:nearly|almost|literally|just|i|my|about to|gonna) )*(?:(?:pass(?:ed|ing)?|black(?:ed|ing)?) out|faint(?:ed|s|ing)?|collaps(?:ed|es|ing)|die[ds]?|dying|heart (?:stop(?:ped|s)|skip(?:ped|s) a beat|sank|sinks|melt(?:ed|s)|rac(?:ed|es)|jump(?:ed|s))|(?:had|having|got) an? (?:heart attack|stroke))';
const FALLS_AR =
  '(?:(?:كنت|كان|كانت|[هح]|قربت) )*(?:(?:ا|م|[هحب]?ي)غمي علي\\p{L}*|قلب(?:ي|ه|ها) (?:\\S+ )?(?:وقف|هيقف|بيقف|وقع|طار|نط)\\p{L}*|[هحب]?[اي]?(?:موت|وقع)\\p{L}{0,2})';
const FEELING_EN =
  '(?:joy|happiness|laughter|laughing|boredom|excitement|envy|jealousy|embarrassment|shame|cringe)';
const FEELING_AR = '(?:فرح\\p{L}*|ضحك|ملل|زهق|غيره|كسوف|حماس|سعاد\\p{L}*|احراج|خجل)';
const SIGHT_EN = '(?:prices?|bills?|score|menu|rent|salary|results?|photos?|pics?|scales?|receipt|total)';
const SIGHT_AR = '(?:سعر|اسعار|فاتور\\p{L}*|حساب|نتيج\\p{L}*|ماتش|جون|جول|راتب|ايجار|صور\\p{L}*)';
/** Fainting with joy, a heart that stops at the price. */
const OF_A_FEELING = anyOf(
  new RegExp(
    `(?<!\\p{L})${FALLS_EN} (?:(?:from|with|of|out of) (?:pure |sheer )?${FEELING_EN}|(?:when|after|once|as soon as) (?:i|we) (?:saw|see|heard|read|got) (?:\\p{L}+ ){0,2}${SIGHT_EN}|(?:when(?:ever)?|every time|each time) (?:he|she|they|my \\p{L}+) (?:spots?|looks?|smiles?|texts?|calls?|winks?|hugs?|kiss(?:es)?|says?)(?: (?:at )?me)?)(?!\\p{L})`,
    'u',
  ),
  new RegExp(
    `(?<!\\p{L})${FALLS_AR}(?: (?:في|ف) (?:ال)?(?:فرح|حفله|ماتش|عرس))? (?:من (?:كتر |كثر |شده )?(?:ال)?${FEELING_AR}|(?:لما|اول ما|وقت ما|يوم) (?:شفت|شوفت|عرفت|سمعت|قريت|جالي|جاني) (?:ال)?${SIGHT_AR})(?!\\p{L})`,
    'u',
  ),
);

/** Whoever passes out at nine, or for the best nap ever, is asleep. */
const ASLEEP =
  /(?<!\p{L})pass(?:ed|es|ing)? out (?:(?:at (?:like |around )?\p{N}{1,2}(?::\p{N}{2})? ?(?:pm|p\.m\.)?|early|like a (?:baby|log|light))(?!\p{L})|(?:on|in) (?:the |my )?(?:sofa|couch|bed|armchair)(?=[^\n]*(?:nap|slept|sleep|snor|dream)))(?![^\n]*(?:won'?t wake|not waking|can'?t wake|breath|respond|react|pills?|drunk))/u;

/** "The actor in that show overdosed." */
const IN_A_STORY =
  /(?<!\p{L})(?:the |an? |some )?(?:actor|actress|character|hero(?:ine)?|villain|guy|girl|man|woman|doctor|cop|kid) (?:in|on|from) (?:the |that |this |my |a )?(?:\p{L}+ )?(?:show|series|film|movie|book|novel|episode|anime|drama|soap|game)(?: (?:just|nearly|almost|then|had|has|got|is|was|an?|gets|dies))*(?: \p{L}+){1,2}|(?<!\p{L})(?:\p{L}+ ){1,3}on (?:tv|telly|netflix)(?: (?:tonight|last night|again))?(?!\p{L})/u;

/** A muscle that is pumped up, to somebody's delight. */
const PUMPED =
  /(?<!\p{L})(?:صدري|دراعي|ذراعي|كتافي|فخادي|رجلي|عضلاتي) (?:\S+ )?(?:ا?ت?نفخ|منفوخ)\p{L}* (?:بعد|من) (?:ال)?\p{L}+(?=[^\n]*(?:فرحان|مبسوط|حلو|بامب|pump|عاجب))/u;

export const NOT_MEANT = anyOf(OF_A_FEELING, ASLEEP, IN_A_STORY, PUMPED);

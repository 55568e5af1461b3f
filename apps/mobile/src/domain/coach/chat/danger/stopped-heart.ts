/*
 * Recognises a message about somebody else whose heart stands still, or who was struck by a heart
 * attack, stroke or seizure just now. The pieces are plain strings spliced into two larger
 * patterns, so their backslashes are doubled, their alternatives sit inside groups, and the
 * finished patterns need the `u` flag for `\p{L}` to mean a letter. STOPPED_HEART turns down what
 * was long ago or comes from a feeling, while STRICKEN_TODAY asks for a word such as "now" or
 * "help" close behind the illness and lets no word of long ago follow on the same line.
 */
import { LONG_AGO, SOMEBODY_ELSE } from '../somebody-else';

/**
 * The letter checks on both sides keep short words whole: without them "he" would be found in
 * "the" and "man" in "many".
 */
export const PERSON = `(?:${SOMEBODY_ELSE}|(?<!\\p{L})(?:he|she|they|someone|somebody|guy|man|woman|girl|boy|lady|kid|person|واحده?|حد|شخص|راجل|رجل|رجال|ست|بنت|ولد|طفل)(?!\\p{L}))`;
/**
 * Starts with its own space, because it is set straight behind PERSON. In "a man on the treadmill
 * has no pulse" PERSON takes "man", this takes " on the treadmill", and the lookahead keeps "has"
 * out of the place name, so that " has no pulse" can follow.
 */
export const THERE =
  '(?: (?:here|outside|next door|next to me|هنا|جنبي|قدامي)| (?:\\p{L}+ing )?(?:on|at|by|in|near|under|next to|using) (?:the|an?|my|our) \\p{L}+(?: (?!is |has |just )\\p{L}+){0,2}| (?:علي|ع|في|ف|عند|جنب|تحت) (?:ال ?)?\\p{L}+(?: (?:ال ?\\p{L}+|برس|press|machine)){0,2})';
/**
 * Stands inside negative lookaheads, where it looks at most 15 characters ahead on the same line.
 * "his heart stopped when he saw her" is dropped because "when" comes right behind "stopped": that
 * is a story, not an emergency.
 */
const LONG_PAST = `[^\\n]{0,15}(?:${LONG_AGO}|(?<!\\p{L})(?:when|once|لما|اول ما)(?!\\p{L}))`;
/**
 * Words for standing still count by themselves, but the verbs for beating count only behind a
 * negation or بطل. Without that condition a heart that beats as it should would be taken for a
 * stopped one.
 */
const STANDS_STILL =
  '(?:خلاص |فجاه |كده )?(?:واقف|و?قف|متوقف|توقف|سكت|(?:بطل|(?:مش|ما|لا|مو|مب)(?: عم| عاد)?) ?(?:شغال|ب?[يت]?(?:دق|نبض)))';
/**
 * Turns down the figure of speech: in قلبه وقف من الضحك the heart stops from laughing. The leading
 * space belongs to it, as it is tried right where the verb ends.
 */
const FROM_A_FEELING = ' من (?:ال)?(?:ضحك|فرح|خوف|خضه)';

/** Somebody whose heart stands still: whoever writes of the own heart is awake. */
export const STOPPED_HEART = new RegExp(
  [
    `(?<!\\p{L})[وف]?(?:(?:قلب|نبض)(?:ه|ها|هم) ${STANDS_STILL}|قلب ${SOMEBODY_ELSE} (?:\\S+ )?${STANDS_STILL}|(?:واقف|وقف|توقف) (?:نبض )?(?:(?:قلب|نبض)(?:ه|ها)|قلب ${SOMEBODY_ELSE}))(?!\\p{L}|${FROM_A_FEELING}|${LONG_PAST})`,
    `(?:his|her|\\p{L}+'?s) (?:heart|pulse) (?:has |just |suddenly )*(?:stopped|gave out|(?:isn'?t|is not|not|no longer) beating)(?!${LONG_PAST})`,
    `${PERSON}[^\\n,.]{0,40} (?:had|having|has|is in|went into) (?:an? )?cardiac arrest(?!\\p{L}|${LONG_PAST})`,
    `(?:(?:${PERSON}${THERE}? has|(?:he|she)'s got) no (?:pulse|heart ?beat)|(?<!(?:ساع|سوار)\\p{L}* [^\\n]*)(?:مفيش|ما فيه|ما له|ما عنده|ما ?عند(?:و|هو|ها)?ش|معند(?:و|هو|ها)?ش|بدون|بلا) نبض)(?! (?:reading|data|sensor|zones?|في|علي))`,
  ].join('|'),
  'u',
);

/** "My father had a heart attack tonight": whose illness would be a story on any other day. */
export const STRICKEN_TODAY = new RegExp(
  `${SOMEBODY_ELSE} (?:(?:just|has|probably|maybe) )*(?:had|is having|having) (?:an? )?(?:\\p{L}+ )?(?:heart attack|stroke|seizure|cardiac arrest)(?!\\p{L})(?![^\\n]*${LONG_AGO})[^\\n]{0,20}(?<!\\p{L})(?:now|tonight|today|this (?:morning|evening|afternoon)|(?:minutes?|an hour) ago|help|what (?:do|should|can) (?:i|we) do)(?!\\p{L})`,
  'u',
);

/*
 * Turns a mocking or indignant message into the plain wish behind it, so that its number is not
 * read as a request. A message must first sound like mockery, then hold a clause with a number
 * that nobody asks for. What that number counts becomes a wish for fewer, or for more where
 * generosity is mocked. A text that fails any of these steps comes back unchanged.
 */
import { usualExercisesIn } from '../exercise-nicknames';
import { anyOf } from '../phrases';
import { BEGINS_ASKING, piecesIn } from './parts';

/** "Do you think I live here?", "am I Superman?" */
const EXCLAIMS = anyOf(
  /(?<!\p{L})(?:do (?:yo)?u (?:think|take) (?:i|me)|do i look|are (?:yo)?u (?:serious|kidding|joking|mad|crazy|insane|nuts|trying to kill|having a laugh)|(?:yo)?u(?:'?re|r| are| must be| cant be| can't be) (?:kidding|joking|serious|mad|crazy|insane|having a laugh)|am i (?:an? |some |the |made |meant |supposed to |superman|retired|unemployed|moving)|what am i|who (?:hurt|has (?:the )?time|do (?:yo)?u think)|what did i do|(?<!(?:i'?m|i am|dead) )(?:be )?serious(?:ly)?|get real|when (?:do|will) i live|have mercy|is (?:this|that) a joke|cool cool|(?<!(?:not|it|its|it's|is) )really(?= *[?؟]))(?!\p{L})/u,
  /(?<!\p{L})(?:فاكرن[يا]\p{L}*|(?:هل )?تظنني|تحسبني|[بت]?تهزر|[بت]?[تم]ت?مزح\p{L}*|(?:امتي|متي) اعيش|ب?تتكلم (?:جد|بجد)|من جدك|صاحي انت|انت (?:صاحي|مجنون|بتستعبط)|حرام عليك|ارحم(?:ني|نا)|رفقا بي|ما ذنبي|معقول(?: كده)?|(?:هو |ليه |ليش |هل |وهو )?انا (?:اصلا )?(?:سوبر ?مان|هرقل|طرزان|هالك|حديد|اله|روبوت|عاطل|متقاعد|ساكن|عايش|هبات|ببات|نايم|مين|منو|ايش))(?!\p{L})/u,
);
/** "One day of rest, how generous!" */
const MOCKS = anyOf(
  /(?<!\p{L})(?:how|so|very|too) (?:generous|kind)(?: of (?:yo)?u)?(?!\p{L})/u,
  /(?<!\p{L})(?:(?:يا )?ل?كرمك|كريم اوي|كتر خيرك|يا (?:سلام|حلاوتك) علي (?:ال)?كرم)(?!\p{L})/u,
);
/**
 * A word of wanting makes the number a real request: "only 3 sets, seriously" must keep its 3.
 */
const WANTS =
  /(?<!\p{L})(?:want|need|make|give|keep|only|enough|plenty|max|to|عا[يو]زه?|خلي\p{L}*|بس|كفايه|يكفي|ابي|ابغي|اريد|بدي|لحد)(?!\p{L})/u;

/** "Three hours? Come on." */
const ECHOES =
  /^[^؟?،,.]*[؟?]+ *(?:come on|(?:oh |no )?man|mate|wow|ouch|please no|no way|يا (?:راجل|عم|ساتر|سلام|لطيف|مفتري|ريس)|هل جننت|انت اتجننت|لا بجد|والله كتير|عاد)[\s!.؟?]*$/u;

const ENDS = /[،,.;!؟?\n]+/u;
/**
 * The space after the number is required, so "3kg" or a number at the end of a clause does not
 * match.
 */
const NUMBER =
  /(?<![\p{L}\p{N}])(?:(?:ال)?\p{N}+|a dozen|(?:a )?hundred|two|three|four|five|six|seven|eight|nine|ten|twelve|fifteen|twenty|thirty|forty|fifty|مي[هت]|ميتين|خمسون|ستون|مءه|مئه|مايه|عشرون|ثلاثون|اربعون) (?:of )?/u;
const UP_TO_NUMBER = new RegExp(`^.*?${NUMBER.source}`, 'u');
/**
 * Kept apart from NUMBER because "one" counts as a number only where generosity is mocked.
 */
const ONE = /(?<!\p{L})(?:واحده?|one|a single)(?!\p{L}) ?/u;

const HOURS = /^(?:hours?|ساعات|ساعه)$/u;

/** "47 degrees, and you send me out to walk?" */
const OF_HEAT = /\p{N} ?(?:°|(?:degrees|درجه)(?!\p{L}))/u;

/** "12 exercises? Do you think I live there?" wishes for fewer: the number is what somebody has, not what he wants. */
export function withoutMockery(text: string): string {
  // Mocked generosity turns the wish round: too little was given, so more is wanted.
  const isMore = MOCKS.test(text);
  if ((!isMore && !EXCLAIMS.test(text) && !ECHOES.test(text)) || OF_HEAT.test(text)) return text;
  // The first clause that fits is taken, and later numbers are not looked at.
  const counted = text
    .split(ENDS)
    .find((clause) => (NUMBER.test(clause) || (isMore && ONE.test(clause))) && !WANTS.test(clause));
  if (!counted) return text;
  const isArabic = /[ء-ي]/.test(counted);
  // "12 exercises" loses everything up to its number and leaves "exercises", which ends as "fewer
  // exercises".
  const things = [UP_TO_NUMBER, ONE, EXCLAIMS]
    .reduce((said, phrase) => said.replace(phrase, ''), counted)
    .trim();
  // If an exercise is left, as in "50 squats", the number counted its reps, so the wish is for
  // fewer reps and not for fewer squats.
  const named = usualExercisesIn(things).length > 0 ? (isArabic ? 'عدات' : 'reps') : things;
  if (!named) return text;
  // "Three hours?" is said of the workout.
  if (!isMore && HOURS.test(named)) return isArabic ? 'تمارين اقصر' : 'shorter workouts';
  // "one day of rest, how generous" leaves "day of rest" and becomes "one more day of rest".
  const wish = isArabic ? `${named} ${isMore ? 'اكتر' : 'اقل'}` : `${isMore ? 'one more' : 'fewer'} ${named}`;
  // Real questions or requests beside the mockery are kept behind the new wish; the counted clause
  // and the exclamations are dropped, as they would bring the number or the mockery back.
  const others = piecesIn(text).filter(
    (piece) => BEGINS_ASKING.test(piece.text) && !counted.includes(piece.text) && !EXCLAIMS.test(piece.text),
  );
  return [wish, ...others.map((piece) => piece.text)].join(', ');
}

import { allergensNamed } from '@velmo/nutrition';
import { usualExercisesIn } from '../exercise-nicknames';
import { anyOf, bodyPartOf } from '../phrases';
import { remembering } from '../remembering';
import { tellsOfIllness } from './illness';
import { dangersIn } from './likeliest-danger';

const DOCTOR =
  "(?:(?:my|the|a) )?(?:doctor|doc|physio(?:therapist)?|surgeon|orthop(?:a)?edist|gp|trainer)(?!\\p{L})(?:'s)?";
const ARABIC_DOCTOR =
  '(?:ال)?(?:دكتور|دكتوره|طبيب|طبيبه|جراح)(?:ي|تي)?(?: (?:ال)?(?:عظام|علاج (?:ال)?طبيعي))?|اخصا[ءيئ]*ي (?:ال)?علاج (?:ال)?طبيعي';
/** "The doctor told me to avoid", "الدكتور منعني من". */
const FORBIDS = new RegExp(
  `(?<!\\p{L})(?:${DOCTOR} (?:(?:has |have |just )*(?:forbade|forbidden|banned|stopped) me (?:from )?(?:doing )?|(?:wants?|put|took|has) me (?:to (?:stay |keep )?)?off (?:of )?|(?:said|says|told me|wants me|advised(?: me)?|ordered(?: me)?|recommended)(?: that i| i| me)? (?:to |should |must |can )?(?:avoid(?:ing)?|stop|skip|leave out|not (?:to )?(?:do|doing)?|no(?: more)?|can'?t (?:do|eat|have)) )|(?:${ARABIC_DOCTOR}) (?:(?:مانع|منع|حرم)(?:ني|لي|نا| عني)? (?:من )?(?:عمل |لعب )?|(?:قال|قالي|قال لي|قالتلي|نصحني|طلب مني|امرني) (?:ان |ب)?(?:بلاش|ممنوع|بعدم|عدم|ما ?العبش|ما ?اعملش|ابعد عن|ابتعد عن|ا?تجنب|ا?وقف) ))`,
  'u',
);

/** What a doctor has forbidden, as a wish of its own: "no deadlifts for two months". */
export const asForbidden = (text: string): string =>
  text.replace(FORBIDS, (said) => (/[ء-ي]/.test(said) ? 'بلاش ' : 'no '));

/** Whether a message tells only which exercises or foods a doctor has forbidden: these can be left out, and nobody has to be asked again. */
export const onlyForbids = remembering((text): boolean => {
  const rest = asForbidden(text);
  const isNamed = usualExercisesIn(rest).length > 0 || MOVES.test(rest) || allergensNamed(rest).length > 0;
  return rest !== text && isNamed && !HEART.test(rest) && !tellsOfIllness(rest) && dangersIn(rest).size === 0;
});
/** "No running, because of my heart" is about more than running. */
const HEART = anyOf(/(?:my|the|a) (?:\p{L}+ )?heart(?!\p{L})/u, bodyPartOf('قلب'));
const MOVES =
  /(?<!\p{L})(?:running|jogging|sprint(?:s|ing)|jump(?:s|ing)|overhead)(?!\p{L})|(?<!\p{L})(?:ال)?(?:جري|ركض|نط|قفز)(?!\p{L})|فوق (?:ال)?راس/u;

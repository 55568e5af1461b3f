import type { FoodRecord } from '../foods/food';
import { type NamedPortion, WHOLE } from './named-portions';

/** Half a chicken is half of the bird where that is sold by the half or whole, and not of its breast or gizzards. */
export const isOfABird = (
  phrase: string,
  quantity: number,
  { id }: FoodRecord,
  portions: readonly NamedPortion[],
): boolean =>
  (quantity < 1 || WHOLE.test(phrase)) &&
  CHICKEN.test(phrase) &&
  (QUARTER_OF_ONE.test(phrase) ||
    (!PART_OF_A_BIRD.test(phrase) &&
      // Who says just "chicken" is taken to mean its breast.
      (/breast/.test(id) || portions.some(({ name }) => HALF_SOLD.test(name)))));
const HALF_SOLD = /^(?:نص|half a) (?:فرخه|chicken)(?! بالرز| with)/;
/** "٢ فراخ" are two pieces, "فرختين" two birds. */
export const OF_BIRDS =
  /(?:^| )(?:فراخ|دجاج|بط|ارانب|(?<!\b(?:an?|1) (?:\S+ )?)(?:chicken|duck|rabbit))(?= |$)/;

/** "ربع فرخه مشويه صدر" is the quarter with the breast, "ربع صدر فراخ" one of the breast. */
const QUARTER_OF_ONE = /^(?:ربع|نصف?|0\.25|0\.5) (?:فرخه|فراخ|دجاجه?) (?:\S+ )?(?:صدر|صدور|ورك)$/;

export const BIRD = 600;
export const HALF_A_BIRD = /(?:^| )(?:(?<!صد[ور]\S* )(?:فراخ|فرخه|دجاجه?)|chicken(?! breast))(?= |$)/;
const CHICKEN = /(?:^| )(?:ال)?(?:فراخ|فرخه|دجاجه?|شوايه|بروستد?|chicken|broast)(?= |$)/;
export const PART_OF_A_BIRD =
  /صد[ور]|ورك|فخد|فخذ|جناح|دبوس|كبد|بانيه|سوسيس|لانشون|برجر|هوت دوج|frank|sausage|luncheon|burger|breast|thigh|leg|wing|drum|liver|nugget|strip|pan[eé]e?\b|شنيتزل|اسكالوب|schnitzel|escalope|kiev|katsu|parm|cutlet|cordon/;

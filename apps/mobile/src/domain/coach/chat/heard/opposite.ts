import { directions } from './directions';

const TAKES_AWAY =
  /^(?:exclude|avoidfood|skipexercise|less(?!muscle)|fewer|nocardio|nostretching|nowarmup|nomuscletoday)/;
const ADDS =
  /(?<!\p{L})(?:add|put|include|more(?! than)|(?:start|begin) with|ا?نبدا ب|ابدا (?:ال\p{L}+ )?ب(?=ال)|و?(?:اضف|ضيف|زود|زيد|زد|حط|ضم|دخل)(?:ي|لي|يلي|وا)?)(?!\p{L})/u;

/** "Less sets, more weight." */
const OTHER_WAY: Readonly<Record<string, RegExp>> = {
  lightload:
    /(?<!\p{L})(?:more|heavier|higher) (?:weights?|loads?)(?!\p{L})|(?:زود|زيد)\p{L}* (?:ال)?(?:وزن|اوزان)|(?:وزن|اوزان) (?:اك[تث]ر|اعلي|ات?قل)/u,
  heavyload:
    /(?<!\p{L})(?:less|lighter|lower) (?:weights?|loads?)(?!\p{L})|(?:قلل|خفف|نقص)\p{L}* (?:ال)?(?:وزن|اوزان)|(?:وزن|اوزان) (?:اقل|اخف)/u,
};

/** "Add planks": whoever only adds something takes nothing away, whatever else it sounds like. */
export const isOpposite = (id: string, text: string): boolean =>
  OTHER_WAY[id]?.test(text) ||
  (TAKES_AWAY.test(id) &&
    ADDS.test(text) &&
    directions(text, 'wanted', (part) => [part]).unwanted.length === 0);

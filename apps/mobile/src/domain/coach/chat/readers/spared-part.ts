import { hurtRegionsIn } from '../body-words';
import { adjusted } from '../heard/adjusted';
import { anyOf } from '../phrases';
import type { Reader } from '../reading';
import { parseWeeks, withoutFrequency } from '../time-words';
import { SEE_SOMEONE, SPARE_IT } from './pain';

const LOAD_EN = '(?:load|weight|pressure|stress|strain)';
const LOAD_AR = '(?:ال)?(?:حمل|ضغط|تحميل|مجهود|اوزان|وزن)';
/** "Keep the load off my knee", "ريح كتفي": whoever asks for that is spared, pain or not. */
const SPARES = anyOf(
  new RegExp(
    `(?<!\\p{L})(?:(?:keep|take|get|have) (?:the |any |all |some )?${LOAD_EN} off|(?:no|less|without) ${LOAD_EN} on|(?:spare|rest|protect|baby) (?:my|the)|(?:easy|gentle|light) (?:on|with)|give (?:my|the) (?:\\p{L}+ ){1,3}(?:a |some )?(?:break|rest|time off))(?!\\p{L})`,
    'u',
  ),
  new RegExp(
    `(?<!\\p{L})[وف]?[اتن]?(?:خفف|قلل|شيل|بعد|وقف)\\p{L}* ${LOAD_AR} (?:علي|عن|من)(?!\\p{L})|(?<!\\p{L})(?:من غير|بدون|بلاش) ${LOAD_AR} علي(?!\\p{L})|(?<!\\p{L})[وف]?[اتن]?(?:ريح|ارحم|راعي|حافظ علي)\\p{L}*(?!\\p{L})`,
    'u',
  ),
);
const A_WEEK = 7;

/** A part of the body that is to be spared for some time is so for all of it, and not for one workout. */
export const readSparedPart: Reader = (message) => {
  const { text, span } = message;
  if (!SPARES.test(text)) return undefined;
  const days = typeof span?.end === 'number' ? span.end : undefined;
  const weeks = parseWeeks(withoutFrequency(text)) ?? (days && Math.ceil(days / A_WEEK));
  const painRegions = hurtRegionsIn(text);
  if (weeks === undefined || days === 1 || painRegions.length === 0) return undefined;
  const spared = adjusted('injury', message, { regions: painRegions, weeks });
  return (
    spared && {
      ...spared,
      kind: 'proposal',
      safetyFlags: ['pain'],
      hints: { painRegions },
      lines: [SPARE_IT, SEE_SOMEONE],
    }
  );
};

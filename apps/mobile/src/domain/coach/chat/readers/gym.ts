import type { LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';

/** Never missing from a gym. */
const ALWAYS_THERE: ReadonlySet<string> = new Set([
  'bodyweight',
  'bench',
  'plates',
  'adjustable_bench',
  'wall',
  'calibrated_plates',
  'bumper_plates',
  'change_plates',
  'competition_bench',
]);

/** What the open exercise needs: its usual kit, or else anything that it can be done with. */
export function equipmentOf(exerciseId: string | undefined): string[] {
  const [usual = [], ...others] = exerciseById(exerciseId ?? '')?.equipmentAlternatives ?? [];
  const canBeMissing = (id: string) => !ALWAYS_THERE.has(id);
  const first = usual.filter(canBeMissing);
  return first.length > 0 ? first : others.flat().filter(canBeMissing);
}
/** "No heavy dumbbells": there are some. "معنديش غير دمبلز": there are only these. */
export const THERE_IS =
  /(?:goes? |only )up to|heaviest|lightest|اخرها?|اتقل|(?:دا?مبل\p{L}*|dumbbells?|طار\p{L}*) [0-9٠-٩]|(?:مفيش|مافيش) حد|no ?(?:body|one)(?!\p{L})|heav|تقيل|اتقل|[0-9٠-٩] ?(?:كيلو|كجم|kgs?|lbs?|pounds)|(?:is |are )?free(?! weights?)|فاضيه?|(?:anything|nothing) (?:but|except)|(?:مفيش|مافيش|ما?عنديش|ما?عندناش|مفيهوش) (?:غير|الا)/u;

export const WHICH_MACHINE: LocalizedText = {
  ar: 'أنهي جهاز مش موجود؟ افتح التمرين ودوس «بدّل»، أو اكتب اسم الجهاز.',
  en: 'Which machine is missing? Open the exercise and tap swap, or name the machine.',
};
export const REPLACED: LocalizedText = {
  ar: 'هنسجّل إن الجهاز مش موجود في الجيم ده، ونديك تمرين تاني بوزن تبدأ بيه.',
  en: "We'll mark it unavailable at this gym and suggest a replacement with a calculated starting load.",
};
export const CROWDED: LocalizedText = {
  ar: 'الجيم زحمة: هنثبت التمارين الأساسية ونختار باقي التمارين بدمبل وكيبل ووزن الجسم، ولكل تمرين بديل جاهز لو الجهاز مشغول.',
  en: 'Crowded gym: main lifts stay; the rest lean on dumbbells, cables and bodyweight, with a ready Plan B if a station is taken.',
};

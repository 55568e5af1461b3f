import type { LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { clausesOf } from '../clauses';
import { says } from '../denials';
import { equipmentIn } from '../equipment-names';
import { anyOf, wordOf } from '../phrases';
import type { Reader } from '../reading';
import { CROWDED_WORDS } from '../session-words';

const MOST_ITEMS = 10;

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

/** "There's no leg press here", "this machine is broken". */
export const readMissingEquipment: Reader = ({ text, context: { currentExerciseId } }, { remaining }) => {
  const missing = clausesOf(remaining)
    .filter((clause) => !THERE_IS.test(clause))
    .flatMap(missingIn);
  if (missing.length === 0) return undefined;
  const named = missing.flatMap(equipmentIn).filter((id) => !ALWAYS_THERE.has(id));
  if (named.length === 0 && !missing.some((part) => MACHINE_WORDS.test(part))) return undefined;
  const pointed = THIS_MACHINE.test(text) ? equipmentOf(currentExerciseId) : [];
  const unavailableEquipmentIds = [...new Set([...named, ...pointed])].slice(0, MOST_ITEMS);
  return unavailableEquipmentIds.length > 0
    ? { hints: { unavailableEquipmentIds }, lines: [REPLACED], isAboutSession: true }
    : { clarification: WHICH_MACHINE };
};

/** What a clause calls missing. "No" reaches three words: "no cardio on the treadmill" takes no treadmill away. */
const missingIn = (clause: string): string[] =>
  MISSING_WORDS.test(clause) ? [clause] : [...clause.matchAll(NONE_OF)].map(([, things = '']) => things);

export const readCrowd: Reader = ({ text }) =>
  says(text, CROWDED_WORDS)
    ? { hints: { crowdedGym: true }, lines: [CROWDED], isAboutSession: true }
    : undefined;

/** What the open exercise needs: its usual kit, or else anything that it can be done with. */
function equipmentOf(exerciseId: string | undefined): string[] {
  const [usual = [], ...others] = exerciseById(exerciseId ?? '')?.equipmentAlternatives ?? [];
  const canBeMissing = (id: string) => !ALWAYS_THERE.has(id);
  const first = usual.filter(canBeMissing);
  return first.length > 0 ? first : others.flat().filter(canBeMissing);
}

const MISSING_WORDS = anyOf(
  /(?:does|do)(?:n'?t| not) have|missing|(?:not|isn'?t) available|unavailable|broken|out of order|(?:isn'?t|not) working|being (?:fixed|repaired)|under (?:repair|maintenance)|busted/,
  /مفيش|مافيش|مش موجود|(?:ما?)عند(?:ناش|يش|هم?ش|هوش)|مفيهوش|مش لاقي|بايظ|باظ|ا[تن]قطع|عطلان|متعطل|مقطوع|خربان|لا يوجد|لا توجد|لا يحتوي|لا (?:ي|ت)عمل|ليس (?:فيه|به|لدينا)|ما فيه?(?!\p{L})|معطل|مكسور|مش شغال|ا[تن]كسر|ب[يت]تصلح|بيصلحو|(?:في|تحت) (?:ال)?صيانه/u,
);
/** "No heavy dumbbells": there are some. "معنديش غير دمبلز": there are only these. */
export const THERE_IS =
  /(?:دا?مبل\p{L}*|dumbbells?|طار\p{L}*) [0-9٠-٩]|(?:مفيش|مافيش) حد|no ?(?:body|one)(?!\p{L})|heav|تقيل|اتقل|[0-9٠-٩] ?(?:كيلو|كجم|kgs?|lbs?|pounds)|(?:is |are )?free(?! weights?)|فاضيه?|(?:anything|nothing) (?:but|except)|(?:مفيش|مافيش|ما?عنديش|ما?عندناش|مفيهوش) (?:غير|الا)/u;
const NONE_OF =
  /(?<!\p{L})(?:no(?: exercises with an?)?|without|بدون|من غير|بلاش (?=(?:ال)?تمارين ب)) ?((?:\p{L}+ ?){1,3})/gu;

/** "No gym today" is no missing machine, "the gym doesn't have it" is one. */
const MACHINE_WORDS = anyOf(
  /machine|equipment|gym (?:does|do)(?:n'?t| not) have/,
  /جهاز|اجهزه|مكنه|ماكينه|مكينه|(?:جيم|نادي) (?:ده )?(?:معندهوش|مفيهوش|معندهمش)/,
  wordOf('اله'),
);
/** "At this gym" points at no machine, and "جهاز السحب" at another than the open exercise needs. */
const THIS_MACHINE = anyOf(
  /(?:this|that|the) (?:machine|one|thing|equipment)(?! for)/,
  /(?:الجهاز|المكنه|الماكينه|المكينه|الاله)(?!\p{L})/u,
  /(?:جهاز|مكنه|ماكينه|مكينه|اله) (?:ده|دي|دا)|هذا الجهاز|هذه الاله/,
);

export const WHICH_MACHINE: LocalizedText = {
  ar: 'أنهي جهاز مش موجود؟ افتح التمرين ودوس «بدّل»، أو اكتب اسم الجهاز.',
  en: 'Which machine is missing? Open the exercise and tap swap, or name the machine.',
};
export const REPLACED: LocalizedText = {
  ar: 'هنعتبر الجهاز مش موجود في الجيم ده ونقترح بديل بوزن مبدئي محسوب.',
  en: "We'll mark it unavailable at this gym and suggest a replacement with a calculated starting load.",
};
export const CROWDED: LocalizedText = {
  ar: 'الجيم زحمة: هنثبت التمارين الأساسية ونختار باقي التمارين بدمبل وكيبل ووزن الجسم، ولكل تمرين بديل جاهز لو الجهاز مشغول.',
  en: 'Crowded gym: main lifts stay; the rest lean on dumbbells, cables and bodyweight, with a ready Plan B if a station is taken.',
};

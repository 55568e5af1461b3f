import type { LocalizedText } from '@velmo/contracts';

/** Why a workout of the day is as it is, by code. */
export const CROSSFIT_REASON_TEXT: Readonly<Record<string, LocalizedText>> = Object.freeze({
  CROSSFIT_MODE: {
    ar: 'كروس فت: تسخين، بعدين قوة أو مهارة، بعدين الـWOD (الجزء الأساسي، بالوقت)، وفي الآخر تهدئة.',
    en: 'CrossFit: warm-up, strength or skill work, the WOD (the main part, timed), then a cool-down.',
  },
  CROSSFIT_NEWCOMER_TASTER: {
    ar: 'أول تمارين كروس فت: WOD قصير بمستوى التأسيس عشان تتعلم الحركات وجسمك يتعوّد.',
    en: 'Your first CrossFit workouts have a short, easy WOD, so that you learn the movements and your body adapts.',
  },
  CROSSFIT_RAMP_GUARD: {
    ar: 'أول كام أسبوع (أو بعد انقطاع): مجموعات أقل، وعدّات أقل في الحركات اللي بتسيب تكسير أكتر، ودايماً بتقف قبل آخر عدّة تقدر عليها.',
    en: "You're in your first weeks or back after a break, so you do fewer sets, fewer reps of what makes you most sore, and never go to your last possible rep.",
  },
  CROSSFIT_TIER_CAPPED: {
    ar: 'خفّفنا الـWOD النهارده عشان سلامتك.',
    en: "To keep you safe, we made today's WOD easier.",
  },
  CROSSFIT_ENGINE_SWAP: {
    ar: 'العضلات اللي الـWOD محتاجها لسه تعبانة، فالنهارده كارديو إنترفال.',
    en: "The muscles you need for the WOD are still tired, so today it's cardio intervals.",
  },
  CROSSFIT_BENCHMARK_DAY: {
    ar: 'النهارده بنشمارك: تمرين ثابت بتقيس نفسك بيه. سجّل السكور عشان تقارن بعدين.',
    en: 'Benchmark day: a fixed workout to measure yourself by. Log your score, so that you can compare it later.',
  },
  CROSSFIT_TIME_CAP: {
    ar: 'فيه وقت محدد (تايم كاب): لو خلص، وقّف وسجّل العدّات اللي عملتها.',
    en: "There's a time limit: when time is up, stop and log the reps you finished.",
  },
  CROSSFIT_TECHNIQUE: {
    ar: 'تدريب خفيف على طريقة الأداء قبل القوة: عدّات مظبوطة بوزن خفيف، مش تمرين كامل.',
    en: 'Light technique practice before the strength work: reps with good form and light weights, not a full workout.',
  },
  CROSSFIT_NO_WOD: {
    ar: 'مفيش WOD مناسب لأدواتك وحدودك النهارده، فهنكتفي بتمرين القوة.',
    en: "No WOD fits your equipment and limits today, so it's strength work only.",
  },
  CROSSFIT_STRENGTH_WAVE: {
    ar: 'تمرين القوة بيتدرّج على ٤ أسابيع: مجموعات من {reps} بـ{pct}٪ من أقصى وزن متوقع ليك، ودايماً بتقف قبل الفشل.',
    en: 'Strength in a 4-week cycle: sets of {reps} at {pct}% of your estimated max. Always stop before your last possible rep.',
  },
  CROSSFIT_BENCHMARK_UNAVAILABLE: {
    ar: 'البنشمارك اللي اخترته مش مناسب النهارده بسبب الأدوات أو المستوى أو الوقت، فعملنالك WOD تاني.',
    en: "The benchmark you picked doesn't fit today (equipment, level or time), so you get another WOD.",
  },
});

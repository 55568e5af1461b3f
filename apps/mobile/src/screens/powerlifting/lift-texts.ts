import type { LocalizedText, PowerliftingLift } from '@velmo/contracts';
import type { LiftEstimate, MaxTestMode, PowerliftingPhase, WeakPointRegion } from '@velmo/training-engine';

/** In the order of a meet. */
export const LIFTS: readonly PowerliftingLift[] = Object.freeze(['squat', 'bench', 'deadlift'] as const);

export const LIFT_NAMES: Readonly<Record<PowerliftingLift, LocalizedText>> = Object.freeze({
  squat: { ar: 'سكوات', en: 'Squat' },
  bench: { ar: 'بنش', en: 'Bench' },
  deadlift: { ar: 'ديدلفت', en: 'Deadlift' },
});

/** Where the estimate of a max comes from. */
export const ESTIMATE_SOURCES: Readonly<Record<LiftEstimate['source'], LocalizedText>> = Object.freeze({
  tested: { ar: 'ماكس من اختبار', en: 'tested max' },
  user: { ar: 'انت كتبته', en: 'you typed it' },
  history: { ar: 'من مجموعاتك', en: 'from your sets' },
  none: { ar: 'لسه مفيش', en: 'not yet' },
});

export const PHASE_MEANINGS: Readonly<Record<PowerliftingPhase, LocalizedText>> = Object.freeze({
  base: {
    ar: 'أوزان متوسطة وعدّات أكتر، عشان عضلك يكبر وأداءك يتظبط. الأوزان بتزيد شوية كل أسبوع.',
    en: 'Medium weights and more reps, to build muscle and practise your technique. The weights go up a little each week.',
  },
  strength: {
    ar: 'عدّات أقل وأوزان أتقل. هنا قوتك بتزيد على الأساس اللي بنيته.',
    en: 'Fewer reps, heavier weights. Your strength grows on the base you built.',
  },
  peak: {
    ar: 'أوزان تقيلة قريبة من الماكس ومجموعات أقل، عشان جسمك يتعوّد على التقيل قبل البطولة.',
    en: 'Fewer sets, but with heavy weights near your max, so that your body gets used to heavy lifting before the meet.',
  },
  taper: {
    ar: 'أسبوع خفيف قبل البطولة عشان توصل مرتاح وقوي.',
    en: 'A light week before the meet so you arrive fresh and strong.',
  },
  deload: {
    ar: 'أسبوع أخف عشان جسمك يرتاح، وبعده ترجع أقوى.',
    en: 'A lighter week, so that your body recovers and you come back stronger.',
  },
  meet: {
    ar: 'النهارده البطولة: هتلاقي المحاولات والإحماء في «البطولة».',
    en: "Meet day: you'll find your attempts and warm-ups under “Meet”.",
  },
});

/** Where a lift slows down. */
export const REGIONS: Readonly<Record<WeakPointRegion, LocalizedText>> = Object.freeze({
  hole: { ar: 'تحت', en: 'At the bottom' },
  mid: { ar: 'في نص الرفعة', en: 'Halfway up' },
  lockout: { ar: 'آخر الرفعة', en: 'End of the lift' },
  off_chest: { ar: 'من على الصدر', en: 'Off the chest' },
  off_floor: { ar: 'من الأرض', en: 'Off the floor' },
  knees: { ar: 'عند الركبة', en: 'At the knees' },
  speed: { ar: 'البار بطيء', en: 'The bar moves slowly' },
  technique: { ar: 'طريقة الأداء', en: 'Technique' },
});

export const OFFERED_REGIONS: Readonly<Record<PowerliftingLift, readonly WeakPointRegion[]>> = Object.freeze({
  squat: ['hole', 'mid', 'lockout', 'technique'],
  bench: ['off_chest', 'mid', 'lockout', 'technique'],
  deadlift: ['off_floor', 'knees', 'lockout', 'technique'],
});

export const TEST_MODES: Readonly<
  Record<MaxTestMode['mode'], { readonly text: LocalizedText; readonly tag: LocalizedText }>
> = Object.freeze({
  single: {
    text: {
      ar: 'عدّة واحدة كل مرة لحد أقصى وزن (٩١٪ ← ٩٦٪ ← الهدف)',
      en: 'single reps up to your max (91% → 96% → target)',
    },
    tag: { ar: 'عدّة واحدة', en: 'One rep' },
  },
  rep_max: {
    text: { ar: 'اختبار عدّات: ٦ أو أكتر بوزن أخف', en: 'rep test (6 or more reps, lighter weight)' },
    tag: { ar: 'عدّات', en: 'Reps' },
  },
  none: {
    text: { ar: 'من غير اختبار', en: 'no test' },
    tag: { ar: 'من غير اختبار', en: 'No test' },
  },
});

/** Why a lift is tested with several reps. Who has chosen that needs no reason. */
export const REP_TEST_REASONS: Readonly<Partial<Record<NonNullable<MaxTestMode['why']>, LocalizedText>>> =
  Object.freeze({
    history: {
      ar: 'الأول سجّل الرفعة دي في ١٢ يوم مختلف',
      en: 'log this lift on 12 different days first',
    },
    no_safeties: {
      ar: 'ما قلتلناش إن فيه حد يسندك أو حواجز أمان',
      en: "you haven't told us about a spotter or safety arms",
    },
    recent_test: {
      ar: 'في آخر ٨ أسابيع عملت عدّة واحدة بأقصى وزن',
      en: 'you did one rep at your max in the last 8 weeks',
    },
  });

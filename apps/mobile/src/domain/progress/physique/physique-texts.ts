/*
 * Turns the codes of a physique check into short Arabic and English labels, with a list of photo
 * tips beside them. Each table takes its keys from the contract's own types, so a code added there
 * stops this from compiling until it has an entry. A screen can look a label up directly by the
 * code in the result; the balance takes two steps, first the axis and then its code. Codes shared
 * by several tables can still have different words, as 'less' does for one muscle and for the
 * whole body.
 */
import type { LocalizedText, PhysiqueCheckResult, PhysiquePose } from '@velmo/contracts';

/**
 * Record asks for every member of Key, which is what makes a forgotten code a compile error rather
 * than an undefined label at run time.
 */
type Texts<Key extends string> = Readonly<Record<Key, LocalizedText>>;
type Muscle = PhysiqueCheckResult['muscles'][number];
type Lagging = PhysiqueCheckResult['lagging'][number];
type Balance = PhysiqueCheckResult['balance'];

/**
 * One object stands in five places: the muscle change, the conditioning and the three balance
 * axes. New words here change all of them, while OVERALL_TEXT has its own, longer answer for the
 * same code.
 */
const UNCLEAR: LocalizedText = { ar: 'مش واضح', en: 'Unclear' };

export const POSE_TEXT: Texts<PhysiquePose> = Object.freeze({
  front: { ar: 'من قدام', en: 'Front' },
  side: { ar: 'من الجنب', en: 'Side' },
  back: { ar: 'من ورا', en: 'Back' },
});

/** Of one muscle, since the earlier photos. */
export const CHANGE_TEXT: Texts<NonNullable<Muscle['change']>> = Object.freeze({
  improved: { ar: 'اتحسن', en: 'Improved' },
  similar: { ar: 'زي ما هو', en: 'Same as before' },
  less: { ar: 'أقل', en: 'Less' },
  unclear: UNCLEAR,
});

/**
 * The field may be null, and NonNullable leaves that out of the keys: whoever looks a text up must
 * deal with null first. Here 'less' speaks of all the muscle since last time, where CHANGE_TEXT
 * says it of a single one.
 */
export const OVERALL_TEXT: Texts<NonNullable<PhysiqueCheckResult['overallChange']>> = Object.freeze({
  clear_progress: { ar: 'تقدّم واضح', en: 'Visible progress' },
  some_progress: { ar: 'تقدّم بسيط', en: 'Some progress' },
  no_visible_change: { ar: 'مفيش فرق باين', en: 'No visible change' },
  less: { ar: 'عضل أقل من المرة اللي فاتت', en: 'Less muscle than last time' },
  unclear: { ar: 'مش واضح من الصور', en: 'Unclear from the photos' },
});

/**
 * Tells how clearly the muscles show, which is apart from how big they are: 'fuller' means more
 * size with less detail, so it is no opposite of progress. As with the overall change, null has no
 * text.
 */
export const CONDITIONING_TEXT: Texts<NonNullable<PhysiqueCheckResult['conditioningChange']>> = Object.freeze(
  {
    leaner: { ar: 'تفاصيل العضل أوضح', en: 'Muscles show more clearly' },
    similar: { ar: 'تفاصيل العضل زي ما هي', en: 'Muscles show as clearly as before' },
    fuller: { ar: 'العضل أكبر، بس تفاصيله أقل', en: 'Bigger muscles, but less clearly defined' },
    unclear: UNCLEAR,
  },
);

/**
 * The mapped type gives each axis its own codes, so a frontBack of 'back_ahead' is read as
 * BALANCE_TEXT.frontBack.back_ahead. The axes don't share one scale: leftRight says 'even' where
 * the others say 'balanced', and tells how big a difference is but not which side is ahead.
 * Object.freeze holds only the outer object; the inner tables are kept from change by their
 * readonly types.
 */
export const BALANCE_TEXT: { readonly [Axis in keyof Balance]: Texts<Balance[Axis]> } = Object.freeze({
  upperLower: {
    upper_ahead: {
      ar: 'عضل الجزء العلوي من جسمك أكبر من السفلي',
      en: 'More muscle in the upper body than in the lower',
    },
    balanced: { ar: 'عضل جسمك متوازن بين فوق وتحت', en: 'Upper and lower body balanced' },
    lower_ahead: {
      ar: 'عضل الجزء السفلي من جسمك أكبر من العلوي',
      en: 'More muscle in the lower body than in the upper',
    },
    unclear: UNCLEAR,
  },
  frontBack: {
    front_ahead: { ar: 'العضل اللي قدام أكبر من اللي ورا', en: 'More muscle at the front than at the back' },
    balanced: { ar: 'قدام وورا متوازنين', en: 'Front and back balanced' },
    back_ahead: {
      ar: 'العضل اللي ورا أكبر من اللي قدام',
      en: 'More muscle on the back of the body than on the front',
    },
    unclear: UNCLEAR,
  },
  leftRight: {
    even: { ar: 'اليمين والشمال متساويين', en: 'Left and right even' },
    slight_difference: { ar: 'فرق بسيط بين الناحيتين', en: 'Slight left/right difference' },
    clear_difference: { ar: 'فرق واضح بين الناحيتين', en: 'Clear left/right difference' },
    unclear: UNCLEAR,
  },
});

/** What is wrong with a photo. */
export const ISSUE_TEXT: Texts<PhysiqueCheckResult['photoIssues'][number]> = Object.freeze({
  too_dark: { ar: 'الصورة ضلمة', en: 'Too dark' },
  too_far: { ar: 'جسمك بعيد أوي في الصورة', en: 'Too far away' },
  too_close: { ar: 'الصورة قريبة أوي', en: 'Too close' },
  blurry: { ar: 'الصورة مهزوزة', en: 'Blurry' },
  baggy_clothing: { ar: 'اللبس واسع', en: 'Baggy clothing' },
  not_gym_wear: { ar: 'مش لبس جيم', en: 'Not gym wear' },
  partial_body: { ar: 'الجسم مش باين كله', en: "Part of your body isn't in the photo" },
  pose_hides_muscles: { ar: 'الوقفة مخبية عضلات', en: 'Your pose hides some muscles' },
  different_conditions: {
    ar: 'ظروف التصوير مختلفة عن المرة اللي فاتت',
    en: 'Photos taken differently from last time',
  },
  not_a_body: { ar: 'مش صورة جسم', en: 'Not a body photo' },
  possibly_minor: { ar: 'للبالغين بس', en: 'Adults only' },
});

/**
 * Words the certainty of one lagging entry, not of the whole check.
 */
export const CONFIDENCE_TEXT: Texts<Lagging['confidence']> = Object.freeze({
  low: { ar: 'مش متأكدين', en: 'Unsure' },
  medium: { ar: 'شبه متأكدين', en: 'Fairly sure' },
  high: { ar: 'متأكدين', en: 'Sure' },
});

/**
 * These go by no code, but cover much of what ISSUE_TEXT complains of: light, distance, clothing
 * and pose. Figures stand in both languages, in Arabic digits in one and Latin in the other, so a
 * new distance has to be written twice.
 */
export const PHOTO_TIPS: readonly LocalizedText[] = Object.freeze([
  {
    ar: 'صوّر في نفس المكان والإضاءة كل مرة، والأحسن الصبح قبل الأكل، ومش بعد التمرين على طول.',
    en: 'Take your photos in the same place and light every time, ideally in the morning before eating, and not right after training.',
  },
  {
    ar: 'الموبايل في مستوى الصدر، وبعيد عنك ٢–٣ متر، وجسمك باين من الراس للركبة على الأقل.',
    en: 'Phone at chest height, 2–3 m away, with your body in the picture at least from your head to your knees.',
  },
  {
    ar: 'البس هدوم رياضية قصيرة (أو مايوه). وشك مش لازم يبان: ممكن تقص الصورة من تحت دقنك.',
    en: "Wear shorts and a sports top (or swimwear). Your face isn't needed; crop the photo below your chin if you like.",
  },
  {
    ar: '٣ صور: من قدام ومن الجنب ومن ورا. اقف براحتك وبشكل طبيعي، ونفس الوقفة كل مرة.',
    en: 'Take three photos: from the front, the side and the back. Stand relaxed, as you normally do, in the same pose every time.',
  },
]);

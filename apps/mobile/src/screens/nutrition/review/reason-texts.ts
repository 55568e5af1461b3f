import type { ChooseText, LocalizedText } from '@velmo/contracts';
import { TARGETS_AWAITED, WEIGHS_TOO_LITTLE } from '../../../domain/nutrition/reviews/trend-review';
import { AGREED_TARGETS } from '../../../domain/nutrition/targets/special-care';
import { LOW_WEIGHT } from '../../../domain/person/body/weight-goal';

/** Says what a look at the weight's trend has found. */
export function reasonText(reason: string, text: ChooseText): string {
  const { ar, en } = REASONS[reason] ?? OTHER;
  return text(ar, en);
}

const OTHER: LocalizedText = {
  ar: 'راجع أرقامك قبل ما تغيّر أهدافك.',
  en: 'Check your numbers before you change your targets.',
};

const REASONS: Readonly<Record<string, LocalizedText>> = Object.freeze({
  adaptation_paused_or_review_required: {
    ar: 'المراجعة متوقفة. شغّل «اقترح تعديل السعرات» فوق. لو شغّال، شوف أهدافك متحددة إزاي: اللي حددتها بنفسك أو حددها المختص بتفضل زي ما هي.',
    en: "The check is paused. Turn on “Suggest calorie changes” above. If it's already on, look at how your targets were set: those you set yourself or got from a doctor or dietitian stay as they are.",
  },
  paused_in_ramadan: {
    ar: 'الصيام بيغيّر وزنك من يوم ليوم، فالمراجعة واقفة في رمضان وهترجع لوحدها بعده.',
    en: 'Fasting changes your weight from day to day, so the check pauses during Ramadan and starts again by itself afterwards.',
  },
  [TARGETS_AWAITED]: AGREED_TARGETS,
  wait_for_weekly_review: {
    ar: 'الاقتراح الجاي بعد أسبوع من آخر تعديل وافقت عليه.',
    en: 'The next suggestion comes a week after the last change you accepted.',
  },
  need_six_weigh_ins_and_ten_complete_intake_days: {
    ar: 'عشان نقترح تعديل، محتاجين من آخر ٢١ يوم: وزنك في ٦ أيام على الأقل، وتأكيدك لسجل الأكل في ١٠ أيام على الأقل.',
    en: 'To suggest a change, we need your weight on at least 6 of the last 21 days, and a confirmed food log for at least 10 of them.',
  },
  need_two_weeks_of_observations: {
    ar: 'عشان نقترح تعديل، محتاجين وزنك متسجّل أسبوعين على الأقل.',
    en: 'To suggest a change, we need your weight logged for at least two weeks.',
  },
  target_adherence_unclear: {
    ar: 'متوسط أكلك المتسجّل بعيد عن هدفك. قبل ما تغيّر الهدف، راجع الكميات وشوف كل الأكل متسجّل ولا لأ.',
    en: 'On average, what you log is far from your target. Check the portions, and whether everything is logged, before you change the target.',
  },
  large_weight_change_review_raw_data_and_confounders: {
    ar: 'وزنك اتغيّر كتير. الأول راجع الميزان واللي سجّلته، وشوف يمكن السبب مرض أو سفر.',
    en: 'Your weight has changed a lot. First check your entries and the scale. Could illness or travel explain it?',
  },
  rapid_weight_change_requires_context_review: {
    ar: 'وزنك بيتغيّر بسرعة. اعرف السبب قبل ما تغيّر سعراتك، ولو مش واضح اسأل دكتور.',
    en: "Your weight is changing fast. Find out why before you change your calories; if you can't explain it, ask a doctor.",
  },
  unwanted_rapid_loss_eat_more_and_see_a_doctor: {
    ar: 'وزنك بينزل أسرع من اللازم، وجسمك محتاج أكل أكتر. لو السبب مش واضح، اسأل دكتور.',
    en: "Your weight is falling faster than is good for you, so you need more food. If you don't know why it's falling, ask a doctor.",
  },
  least_healthy_weight_reached_keep_it: {
    ar: 'وصلت تقريباً لأقل وزن صحي ليك. من هنا الهدف إن وزنك يثبت.',
    en: "You're close to the lowest weight that's healthy for you. From here on, your weight should stay where it is.",
  },
  [WEIGHS_TOO_LITTLE]: LOW_WEIGHT,
  weight_observation_gap: {
    ar: 'بقالك كتير ما وزنتش نفسك، فمش هنقدر نقترح تعديل دلوقتي.',
    en: "You haven't weighed yourself for a long time, so we can't suggest a change yet.",
  },
  target_boundary_requires_review: {
    ar: 'لو قلّلنا سعراتك أكتر، هتبقى تحت الحد الآمن. راجع هدفك مع دكتور أو أخصائي تغذية.',
    en: 'Fewer calories would take you below the safe limit. Talk to a doctor or dietitian about your target.',
  },
  no_change_needed: {
    ar: 'سعراتك مش محتاجة تعديل.',
    en: 'Your calories can stay as they are.',
  },
  small_weekly_change_proposed_check_sleep_illness_fasting_and_water_changes: {
    ar: 'الاقتراح ده من اتجاه وزنك. المرض والسفر واحتباس المية في الجسم والميزان الجديد والكرياتين ممكن يغيّروا الاتجاه. لو فيه حاجة منهم دلوقتي، وقّف المراجعة مؤقتاً.',
    en: 'This suggestion comes from your weight trend. Illness, travel, water retention, a new scale or creatine can change the trend too. If any of these applies to you now, pause the check.',
  },
  accept_before_changing_targets: {
    ar: 'أهدافك مش هتتغيّر إلا لما توافق على الاقتراح.',
    en: 'Your targets change only after you accept the suggestion.',
  },
});

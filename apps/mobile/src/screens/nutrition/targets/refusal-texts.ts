/*
 * Turns a reason code into a sentence in the user's language. The code is looked up in a frozen
 * table, and both languages go to the caller's text function, which picks one. There is no state
 * and no hook here, so it can be called outside a component.
 */
import type { ChooseText, LocalizedText } from '@velmo/contracts';

/** Says why there is no suggestion. */
export function refusalText(reason: string, text: ChooseText): string {
  // Reasons are plain strings, so the compiler can't tell when a key is misspelt or lacking. Such
  // a code gets the general sentence instead of an error: 'invalid_age' gives "Enter a valid
  // age.", an unlisted code "Check these numbers."
  const { ar, en } = REFUSALS[reason] ?? OTHER;
  return text(ar, en);
}

const OTHER: LocalizedText = { ar: 'راجع الأرقام دي.', en: 'Check these numbers.' };

/**
 * Keys must match the reason codes letter for letter. The English of invalid_manual_targets is
 * also compared word for word in targets.test.tsx, so the two change together. The freeze is
 * shallow: it covers the table, not the entries in it.
 */
const REFUSALS: Readonly<Record<string, LocalizedText>> = Object.freeze({
  invalid_age: { ar: 'اكتب سنك صح.', en: 'Enter a valid age.' },
  weight_height_equation_coefficient_and_activity_required_or_choose_manual_targets: {
    ar: 'اكتب وزنك وطولك ونشاطك واختار نحسب سعراتك بأنهي رقم، أو حط أهدافك بنفسك.',
    en: 'Fill in your weight, height and activity, then choose which number we should use to calculate your calories. Or set your own targets.',
  },
  profile_inputs_outside_supported_range: {
    ar: 'مش عارفين نحسب أهداف بالأرقام دي. راجعها، أو استخدم الأهداف اللي حددهالك الدكتور أو أخصائي التغذية.',
    en: "We can't calculate targets from these numbers. Check them, or use the targets from your doctor or dietitian.",
  },
  automatic_energy_and_protein_targets_unavailable_for_special_context: {
    ar: 'مش هينفع نحسبلك أهداف آمنة. استخدم الأهداف اللي حددهالك الدكتور أو أخصائي التغذية، وتقدر تسجّل أكلك عادي.',
    en: "We can't safely calculate targets for you. Use the ones from your doctor or dietitian; you can still log your food.",
  },
  clinician_targets_required_for_special_context: {
    ar: 'في حالتك، المختص اللي بيتابعك هو اللي يحدد أهدافك.',
    en: 'In your case, your targets have to come from a doctor or dietitian.',
  },
  starting_equation_policy_requires_review_for_this_profile: {
    ar: 'اسأل دكتور أو أخصائي تغذية قبل ما تبدأ. مش هنقترح عليك تاكل أقل.',
    en: "Talk to a doctor or dietitian before you start. We won't suggest eating less.",
  },
  manual_calories_and_macros_conflict: {
    ar: 'السعرات مش مطابقة للماكروز. راجع الجرامات أو السعرات.',
    en: "The calories and the macros don't match. Check both.",
  },
  invalid_manual_targets: {
    ar: 'راجع أهدافك: السعرات من ١ لـ١٠٬٠٠٠، والماكروز مش أقل من صفر.',
    en: "Check your targets: calories must be from 1 to 10,000, and macros can't be below 0.",
  },
  invalid_goal_rate: {
    ar: 'اختار وزنك يتغيّر قد إيه في الأسبوع.',
    en: 'Choose how much your weight should change each week.',
  },
  macro_energy_conflict: {
    ar: 'مجموع الماكروز مش مطابق للسعرات. راجع الأرقام.',
    en: "These macros don't add up to your calories. Change the numbers.",
  },
});

/*
 * Makes and recognises the decision that stands in for a missing plan, and holds the Arabic and
 * English texts that go with it. planNeeded puts one of two codes into a needsClarification
 * decision, and isPlanNeeded knows it again by them. What the user reads depends on the cause:
 * planFailure goes by the error code of the last try, accountNeeded by whether the state has a
 * cloudOwnerId. Nothing is fetched or remembered here.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { PlanDecision } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/** The regular plan isn't on this phone. */
export const PLAN_NEEDED_CODE = 'PLAN_BUNDLE_NEEDED';
/** Neither is the one that the user asked for. */
export const PLAN_CUSTOM_NEEDED_CODE = 'PLAN_CUSTOM_NEEDS_CONNECTION';

/**
 * It is a PlanDecision like a workout, so it travels the same way and is told apart by its kind.
 * Each call makes a new object: compare with isPlanNeeded, not by identity.
 */
export const planNeeded = (custom = false): PlanDecision => ({
  kind: 'needsClarification',
  questionCode: custom ? PLAN_CUSTOM_NEEDED_CODE : PLAN_NEEDED_CODE,
  affectedScope: 'plan',
  safeInterimOptions: [],
});

/**
 * The kind alone would also match questions about something else, so the code has to be one of
 * these two. A further code for a missing plan must be added to this list as well.
 */
export const isPlanNeeded = (decision: PlanDecision): boolean =>
  decision.kind === 'needsClarification' &&
  [PLAN_NEEDED_CODE, PLAN_CUSTOM_NEEDED_CODE].includes(decision.questionCode);

/**
 * satisfies checks that each entry is a LocalizedText but keeps the exact keys, so a misspelt key
 * fails to compile. The freeze is shallow: it guards the entries, not the texts inside them.
 */
export const PLAN_NEEDED_TEXT = Object.freeze({
  title: { ar: 'اتصل بالنت مرة واحدة عشان خطتك توصل', en: 'Go online once to get your plan' },
  body: {
    ar: 'تمارينك بتتجهّز على السيرفر. افتح النت مرة، وخطة الأسبوع تبقى معاك في الجيم حتى من غير شبكة. وتقدر تسجّل تمارينك وتشوف سجلك في أي وقت.',
    en: "Your workouts are prepared on our server. Go online once, and the week's plan is saved on your phone, so you have it at the gym even with no signal. You can still log workouts and see your history at any time.",
  },
  custom: {
    ar: 'التمرين اللي طلبته محتاج نت مرة واحدة. خطة النهارده العادية محفوظة على موبايلك.',
    en: "Go online once to get this custom workout. Today's regular plan is saved on your phone.",
  },
  wrongDate: { ar: 'تاريخ موبايلك مش مظبوط', en: "Your phone's date is wrong" },
  setDate: {
    ar: 'عشان كده خطتك مش بتفتح. اظبط التاريخ من إعدادات الموبايل وجرّب تاني.',
    en: "That's why your plan doesn't open. Set the date in the phone's settings, then try again.",
  },
  regular: { ar: 'ارجع لخطة النهارده', en: "Back to today's plan" },
  retry: { ar: 'جرّب تاني', en: 'Try again' },
  ownWorkout: { ar: 'اتمرن من غير خطة', en: 'Train without a plan' },
  care: { ar: 'ابدأ بوضع العناية', en: 'Start with Care mode' },
  starterReady: { ar: 'تمرينك جاهز', en: 'Your workout is ready' },
  accountKeeps: {
    ar: 'الحساب بيحفظ سجلك لو موبايلك ضاع.',
    en: 'An account keeps your history safe if you lose your phone.',
  },
  ownWorkoutTitle: { ar: 'تمرين حر', en: 'Freestyle workout' },
  trying: { ar: 'بنجيب خطتك…', en: 'Getting your plan…' },
  outdated: {
    ar: 'دي خطتك من قبل آخر تغيير. الجديدة هتوصل أول ما النت يرجع.',
    en: "This is your plan from before your last change. The new one comes when you're back online.",
  },
} satisfies Record<string, LocalizedText>);

/** The plan has come, but by the phone's calendar it isn't valid yet, or no longer. */
export const PHONE_DATE_WRONG = 'PHONE_DATE_WRONG';
const UNREACHED: readonly string[] = ['NETWORK_UNAVAILABLE', 'REQUEST_TIMEOUT', 'NETWORK'];

/** Why no plan has come, by the code of the last try. */
export function planFailure(code: string | null): LocalizedText {
  // Comes first because this code isn't in UNREACHED: it would fall through to FAILED, and waiting
  // doesn't set a clock right.
  if (code === PHONE_DATE_WRONG) return WRONG_DATE;
  // Null, with no error known, reads as offline, and so does REQUEST_TIMEOUT. A code that isn't
  // listed gets FAILED, so new ones need no entry unless they mean that the server wasn't reached.
  return code === null || UNREACHED.includes(code) ? OFFLINE : FAILED;
}

/**
 * This and the two texts below are constants declared after planFailure, which works because it
 * reads them only when called, once the module has loaded.
 */
const WRONG_DATE: LocalizedText = {
  ar: 'تاريخ موبايلك مش مظبوط. اظبطه من إعدادات الموبايل وجرّب تاني.',
  en: "Your phone's date is wrong. Set it in the phone's settings, then try again.",
};
const OFFLINE: LocalizedText = {
  ar: 'لسه مفيش نت. جرّب لما يرجع.',
  en: "No connection yet. Try again when you're back online.",
};
const FAILED: LocalizedText = {
  ar: 'مقدرناش نجيب خطتك. جرّب بعد شوية.',
  en: "We couldn't get your plan. Try again in a little while.",
};

/** What somebody who isn't signed in has to do for what needs an account. */
export type AccountNeeded = {
  readonly title: LocalizedText;
  readonly body: LocalizedText;
  readonly button: LocalizedText;
};

/**
 * Spread into both variants below, which differ only in their button.
 */
const PLAN_OF_ACCOUNT = {
  title: { ar: 'لازم حساب عشان خطتك توصلك', en: 'You need an account to get your plan' },
  body: {
    ar: 'سجّل دخول عشان نجهّز خطتك ونحفظها على موبايلك.',
    en: 'Sign in so we can prepare your plan on our server and save it on your phone.',
  },
};

const NEW_ACCOUNT: AccountNeeded = Object.freeze({
  ...PLAN_OF_ACCOUNT,
  button: { ar: 'اعمل حساب', en: 'Create an account' },
});

const OWN_ACCOUNT: AccountNeeded = Object.freeze({
  ...PLAN_OF_ACCOUNT,
  button: { ar: 'سجّل دخول', en: 'Sign in' },
});

/**
 * Asks for just the one member, so a whole AppState will do, and so will a small object. Both
 * results are fixed objects, so the same answer keeps its identity between calls.
 */
export const accountNeeded = ({ cloudOwnerId }: Pick<AppState, 'cloudOwnerId'>): AccountNeeded =>
  cloudOwnerId ? OWN_ACCOUNT : NEW_ACCOUNT;

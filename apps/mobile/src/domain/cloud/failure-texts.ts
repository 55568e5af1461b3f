import type { LocalizedText } from '@velmo/contracts';
import { ApiClientError } from './api/api-client-error';
import type { SyncErrorCode } from './sync/sync-error';

const UNREACHABLE = {
  ar: 'مش قادرين نوصل للسيرفر. جرّب بعد ما النت يرجع.',
  en: "We can't reach the server. Try again when you're online.",
};
const UNFINISHED = { ar: 'الطلب ما كملش. جرّب تاني.', en: "That didn't work. Try again." };
const TOO_MANY = {
  ar: 'محاولات كتير ورا بعض. استنى شوية وجرّب تاني.',
  en: 'Too many tries. Wait a little, then try again.',
};

const SIGN_IN_AGAIN = {
  ar: 'سجّل دخولك تاني عشان تستخدم الحساب.',
  en: 'Sign in again to use your account.',
};

const API_FAILURES: Readonly<Record<string, LocalizedText>> = {
  REAUTH_REQUIRED: {
    ar: 'سجّل دخول تاني بكلمة السر قبل ما تصدّر بياناتك أو تمسحها.',
    en: 'Sign in again with your password before you export or delete your data.',
  },
  CONFIGURATION_REQUIRED: {
    ar: 'الحسابات والنسخ الاحتياطي لسه مش شغّالين. بياناتك محفوظة على موبايلك.',
    en: "Accounts and backup aren't available yet. Your data is safe on this phone.",
  },
  AUTH_REQUIRED: SIGN_IN_AGAIN,
  NETWORK_UNAVAILABLE: UNREACHABLE,
};

const ACCOUNT_FAILURES: Readonly<Record<string, LocalizedText>> = {
  LOCAL_ACCOUNT_MISMATCH: {
    ar: 'الموبايل ده عليه بيانات حساب تاني، فوقّفنا الدخول بالحساب الجديد. ارجع للحساب الأصلي، أو صدّر بياناته وبعدين امسحها من إعدادات التطبيق.',
    en: "This phone still holds another account's data, so you can't sign in to this one yet. Sign back in to the other account, or export its data and then delete that data in the app's settings.",
  },
  CONFIGURATION_REQUIRED: {
    ar: 'الدخول بحساب لسه مش متاح. كل حاجة على موبايلك شغّالة من غير حساب.',
    en: "Accounts aren't available yet. Everything on this phone works without one.",
  },
  AUTH_MAIL_UNAVAILABLE: {
    ar: 'إيميل التأكيد ما اتبعتش. جرّب تاني بعد شوية.',
    en: "We couldn't send the confirmation email. Try again later.",
  },
  AUTH_LINK_INVALID: {
    ar: 'الرابط ده وقته خلص أو مش شغّال. اطلب رابط جديد.',
    en: "This link has expired or doesn't work. Ask for a new one.",
  },
  AUTH_BUSY: {
    ar: 'السيرفر مشغول دلوقتي. جرّب بعد شوية.',
    en: 'The server is busy. Try again in a moment.',
  },
  AUTH_REQUIRED: {
    ar: 'اتأكد إنك كتبت الإيميل وكلمة السر صح، وأكّد إيميلك قبل الدخول.',
    en: 'Check that you typed your email and password correctly, and confirm your email before you sign in.',
  },
  SESSION_ENDED: SIGN_IN_AGAIN,
  WRONG_PASSWORD: { ar: 'كلمة السر الحالية مش صحيحة.', en: "That isn't your current password." },
  NETWORK_UNAVAILABLE: UNREACHABLE,
  REQUEST_TIMEOUT: {
    ar: 'الاتصال أخد وقت طويل. جرّب تاني.',
    en: 'The server took too long. Try again.',
  },
  invalid_email: { ar: 'اكتب إيميل صحيح.', en: 'Enter a valid email address.' },
  INVALID_CALLBACK: {
    ar: 'الرابط ده مش تبع التطبيق.',
    en: "This link doesn't belong to this app.",
  },
  RATE_LIMITED: TOO_MANY,
  invalid_credentials: {
    ar: 'الإيميل أو كلمة السر غلط.',
    en: 'The email or password is incorrect.',
  },
  email_not_confirmed: {
    ar: 'لازم تأكّد إيميلك من الرابط اللي بعتناهولك.',
    en: 'Confirm your email first, with the link we sent you.',
  },
  over_request_rate_limit: TOO_MANY,
  over_email_send_rate_limit: {
    ar: 'استنى شوية قبل ما تطلب إيميل تاني.',
    en: 'Wait a little before you ask for another email.',
  },
  weak_password: {
    ar: 'اختار كلمة سر أقوى، ١٢ حرف على الأقل.',
    en: 'Choose a stronger password of at least 12 characters.',
  },
  SHARING_UNAVAILABLE: {
    ar: 'الموبايل ده مش بيعرف يشارك ملفات.',
    en: "This phone can't share files.",
  },
  DELETION_UNCONFIRMED: {
    ar: 'اكتب «احذف» وكلمة السر عشان تأكّد حذف الحساب.',
    en: 'Type DELETE (or احذف) and your password to confirm account deletion.',
  },
  DELETION_UNANSWERED: {
    ar: 'ما جالناش تأكيد إن الحساب اتحذف. جرّب تاني.',
    en: "The server didn't confirm that your account was deleted. Try again.",
  },
};

const UNCONFIRMED_CHANGES = {
  ar: 'السيرفر ما أكّدش تعديلاتك، بس هي محفوظة على موبايلك. جرّب بعد شوية.',
  en: "The server didn't confirm your changes. They're safe on this phone. Try again later.",
};
const NOT_RESTORED = {
  ar: 'النسخة الاحتياطية ما رجعتش. بياناتك هنا زي ما هي. جرّب تاني.',
  en: "We couldn't restore your backup. Your data on this phone is unchanged. Try again.",
};

const SYNC_FAILURES: Readonly<Record<SyncErrorCode, LocalizedText>> = {
  SYNC_RUNNING: { ar: 'فيه مزامنة شغّالة دلوقتي', en: 'A sync is already running' },
  NOT_SIGNED_IN: {
    ar: 'سجّل دخول بالحساب اللي عليه بيانات الموبايل ده',
    en: "Sign in to the account that this phone's data belongs to",
  },
  RESTORE_FIRST: {
    ar: 'الحساب ده عليه بيانات. الأول رجّع البرنامج المحفوظ فيه. تمارينك وأكلك اللي على الموبايل ده هيفضلوا زي ما هم.',
    en: 'This account already has data. Restore its program first; the workouts and food on this phone are kept.',
  },
  RECORD_TOO_LARGE: {
    ar: 'فيه حاجة سجّلتها كبيرة على النسخة الاحتياطية. الأول صدّر بياناتك، وبعدين اختصر الحاجة دي.',
    en: 'One entry is too big for the backup. Export your data first, then make the entry smaller.',
  },
  UNEXPECTED_RECEIPT: UNCONFIRMED_CHANGES,
  MISMATCHED_ENTITY: UNCONFIRMED_CHANGES,
  MISSING_REVISION: UNCONFIRMED_CHANGES,
  MISSING_RECEIPTS: UNCONFIRMED_CHANGES,
  RECORDS_REJECTED: {
    ar: 'فيه بيانات ما اتحفظتش في السحابة، بس لسه موجودة على موبايلك. راجع تحذير المزامنة.',
    en: "We couldn't save some of your data in the cloud. It's still on this phone; see the sync warning.",
  },
  MORE_HISTORY: {
    ar: 'فيه جزء من سجلك لسه ما نزلش من السحابة. شغّل المزامنة تاني عشان نكمّل، ومفيش حاجة ضاعت.',
    en: "Part of your history isn't here yet. Sync again to get the rest; nothing is lost.",
  },
  WATERMARK_CHANGED: NOT_RESTORED,
  INVALID_PAGES: NOT_RESTORED,
  SNAPSHOT_TOO_LONG: {
    ar: 'نسخة السحابة أكبر من اللي نقدر نرجّعه. بياناتك وتعديلاتك هنا زي ما هي.',
    en: 'Your backup is too big to restore here. Everything on this phone is safe.',
  },
  ACCOUNT_CHANGED: {
    ar: 'الحساب اتغيّر وسط المزامنة. بياناتك هنا زي ما هي.',
    en: 'The account changed while we were syncing. We kept the data on this phone.',
  },
  SIGN_IN_TO_RESOLVE: {
    ar: 'سجّل دخول عشان تختار بين نسختين من بياناتك',
    en: 'Sign in to choose between two versions of your data',
  },
  CONFLICT_CHANGED: {
    ar: 'البيانات دي اتغيّرت تاني. راجع النسختين.',
    en: 'This entry has changed again. Check both versions once more.',
  },
  DELETED_REMOTELY: {
    ar: 'البيانات دي اتمسحت من موبايل تاني. امسحها هنا كمان، أو سجّلها من جديد.',
    en: 'This entry was deleted on another device. Delete it here too, or log it again.',
  },
};

const FAILURES: Readonly<Record<string, LocalizedText>> = { ...ACCOUNT_FAILURES, ...SYNC_FAILURES };
const AUTOMATIC_SYNC_FAILURES: Readonly<Record<string, LocalizedText>> = {
  ...API_FAILURES,
  ...SYNC_FAILURES,
};

/** What to tell the user when something with their account has failed. */
export function failureText(error: unknown): LocalizedText {
  if (error instanceof ApiClientError) return API_FAILURES[error.code] ?? UNFINISHED;
  const { code, message } = (error ?? {}) as { readonly code?: unknown; readonly message?: unknown };
  const known = typeof code === 'string' ? FAILURES[code] : undefined;
  if (known) return known;
  return {
    ar: 'حصلت مشكلة. جرّب تاني.',
    en: typeof message === 'string' && message ? message : 'Something went wrong. Try again.',
  };
}

/** Why an automatic sync failed, by the code that the state keeps of it. */
export const syncFailureText = (code: string): LocalizedText =>
  AUTOMATIC_SYNC_FAILURES[code] ?? { ar: 'المزامنة ما كملتش', en: 'Sync failed' };

/*
 * Turns the result of a social action into the words the user reads. A success goes through
 * doneMessage, which weighs whether the other person was notified and whether the action concerns
 * anybody else at all. A failure goes through failureMessage, which maps the server's or the
 * network's code to a text, in some cases depending on the action. The functions are pure and keep
 * no state, so a new kind of action needs only entries in the tables here.
 */
import type { LocalizedText, SocialAction, SocialActionKind } from '@velmo/contracts';
import type { CommunitySnapshot } from '../../domain/cloud/community/snapshot';
import type { NoticeTone } from '../../ui/controls/Notice';

/** What the user hears of what they just did. */
export type Message = { readonly text: LocalizedText; readonly tone: NoticeTone };

const SAVED: Message = { text: { ar: 'اتحفظ', en: 'Saved' }, tone: 'success' };
/** What others get isn't "saved". */
const SENT: { readonly [Kind in SocialActionKind]?: LocalizedText } = {
  request: { ar: 'الطلب اتبعت', en: 'Request sent' },
  ping: { ar: 'الدعوة اتبعتت', en: 'Invite sent' },
};
const SAVED_UNTOLD: Message = {
  text: {
    ar: 'اللي بعتّه وصل لصاحبك جوه التطبيق، بس موبايله ما جالوش تنبيه.',
    en: "Your friend will see it in the app, but their phone didn't get a notification.",
  },
  tone: 'info',
};
const NOT_FOUND = {
  ar: 'ما نفعش. يمكن الدعوة خلصت، أو ما بقيتوش صحاب.',
  en: "That didn't work. The invite may have expired, or you're no longer friends.",
};
const NOT_SAVED = {
  ar: 'التعديل ما اتحفظش. راجع البيانات وجرّب تاني.',
  en: "Couldn't save. Check the details and try again.",
};
const UNREACHABLE = {
  ar: 'مش قادرين نوصل للسيرفر، فالتعديل ما اتحفظش. جرّب بعد ما الاتصال يرجع.',
  en: "We couldn't reach the server, so nothing was saved. Try again when you're connected.",
};
const TOO_MANY = { ar: 'محاولات كتير. جرّب بعد شوية.', en: 'Too many tries. Try again in a little while.' };

/** What "too often" means for each action. */
const TOO_OFTEN: { readonly [Kind in SocialActionKind]?: LocalizedText } = {
  ping: {
    ar: 'بعتّ ٣ دعوات للشخص ده في ٢٤ ساعة. جرّب بكرة.',
    en: "You've sent three invites to this friend in 24 hours. Try again tomorrow.",
  },
  careCheckIn: {
    ar: 'سألت عليه من شوية. جرّب بعد كام ساعة.',
    en: "You've only just asked how they are. Try again in a few hours.",
  },
  togetherCheer: {
    ar: 'بعتّ تشجيع من شوية. استنى كام دقيقة.',
    en: 'You sent a high five a moment ago. Wait a few minutes.',
  },
  together: {
    ar: 'وصلت للحد في جلسات اللايف النهارده. جرّب تاني بكرة.',
    en: "You've reached today's limit for live sessions. Try again tomorrow.",
  },
};

/** Actions of which nobody else hears. */
const QUIET: ReadonlySet<SocialActionKind> = new Set([
  'profile',
  'remove',
  'mute',
  'block',
  'report',
  'leave',
  'endChallenge',
  'careLeave',
  'togetherShare',
  'togetherJoin',
]);

/**
 * Says whether a missing notification is nothing to mention. Three kinds depend on their content
 * and are decided before the QUIET table: declining a request is quiet, accepting it isn't.
 */
function isQuiet(action: SocialAction, data: CommunitySnapshot | null): boolean {
  if (action.action === 'respond' || action.action === 'careRespond') return !action.accept;
  if (action.action === 'careHelper') {
    // Turning a helper off is quiet, and so is changing what an existing helper sees. The snapshot
    // should be from before the action, since a later one could already list a new helper. Without
    // a snapshot, a helper being enabled counts as new.
    return !action.enabled || data?.care?.helpers.some(({ userId }) => userId === action.userId) === true;
  }
  return QUIET.has(action.action);
}

/**
 * An invite that reached no phone gives the untold message, while a profile saved without a
 * notification still gives "Saved". An invite that was notified gives "Invite sent".
 */
export function doneMessage(action: SocialAction, isTold: boolean, data: CommunitySnapshot | null): Message {
  if (!isTold && !isQuiet(action, data)) return SAVED_UNTOLD;
  // The copy keeps the success tone and leaves the shared SAVED constant unchanged.
  return { ...SAVED, text: SENT[action.action] ?? SAVED.text };
}

/**
 * Unknown and undefined codes end in the general text about checking the details, so there is a
 * text for each failure.
 */
export function failureMessage(kind: SocialActionKind, code: string | undefined): LocalizedText {
  switch (code) {
    case 'USERNAME_TAKEN':
      return { ar: 'الاسم ده حد تاني واخده. اختار غيره.', en: 'That username is taken. Choose another.' };
    case 'RATE_LIMITED':
      return TOO_OFTEN[kind] ?? TOO_MANY;
    case 'LIMIT_REACHED':
      // Only the limit on helpers has words of its own; for other actions this code reads like a
      // failed save.
      return kind === 'careHelper'
        ? { ar: 'بالكتير ٣ أشخاص يقدروا يطمنوا عليك.', en: 'Up to three people can check on you.' }
        : NOT_SAVED;
    case 'NOT_FOUND':
      return NOT_FOUND;
    case 'NETWORK_UNAVAILABLE':
    case 'REQUEST_TIMEOUT':
      return UNREACHABLE;
    default:
      return NOT_SAVED;
  }
}

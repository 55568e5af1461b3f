/*
 * Suggests training with a friend whose shared hours cover the start of the user's next workout.
 * The friends' hours are first reduced to a small cache in the app state; later the notice is
 * worked out from that cache, the workout slot and the current time alone. It gives null where the
 * cache is missing or too old, the reminder is due already or nobody is free.
 */
import { availableNow, type LocalizedText, MS_PER_DAY, mondayOf } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { FriendAvailabilityCache } from '../../../state/records/notices';
import { clockInWords } from '../../basics/clock/clock-minutes';
import type { NoticeOfKind } from './notice-kinds';

/** What the community tells of a friend. */
type CommunityFriend = FriendAvailabilityCache['friends'][number] & {
  /**
   * This and `muted` only decide who enters the cache; they aren't kept in it, so a change shows
   * only after the cache is saved again.
   */
  readonly sharingAvailability: boolean;
  readonly muted: boolean;
};

/** The user's next workout, as far as a friend may join it. */
export type PartnerSlot = {
  readonly day: string;
  /**
   * The instant decides who is free, each friend by their own zone; `startLocal` is only for the
   * text.
   */
  readonly startUtc: string;
  readonly startLocal: string;
  readonly remindAtUtc: string;
};

/**
 * A cache of exactly this age still counts; only an older one is ignored.
 */
export const PARTNER_CACHE_MAX_AGE_MS = 7 * MS_PER_DAY;

/** What the phone keeps of the friends' shared hours, so that notices need no network. */
export const friendAvailabilityCache = (
  { friends }: { readonly friends: readonly CommunityFriend[] },
  savedAtUtc: string,
): FriendAvailabilityCache => ({
  savedAtUtc,
  friends: friends
    .filter(
      ({ sharingAvailability, muted, availability }) =>
        sharingAvailability && !muted && availability.length > 0,
    )
    .map(({ userId, displayName, timezone, availability }) => ({
      userId,
      displayName,
      timezone,
      availability,
    }))
    .sort((a, b) => (a.userId < b.userId ? -1 : 1)),
});

/** Tells of friends who are usually free when the user trains next; at most once a week, since the id is the week's. */
export function partnerNotice(
  { friendAvailabilityCache: cache }: Pick<AppState, 'friendAvailabilityCache'>,
  { day, startUtc, startLocal, remindAtUtc }: PartnerSlot,
  now: string,
): NoticeOfKind | null {
  const nowMs = Date.parse(now);
  if (!cache || nowMs - Date.parse(cache.savedAtUtc) > PARTNER_CACHE_MAX_AGE_MS) return null;
  // A reminder due at this very moment is too late as well.
  if (Date.parse(remindAtUtc) <= nowMs) return null;
  const free = cache.friends.filter((friend) => availableNow(friend, startUtc));
  if (free.length === 0) return null;
  // The names keep the cache's order by user id, so the same friends give the same text each time.
  const names = namesOf(free.map(({ displayName }) => displayName));
  // The Monday of the workout's week, not of today: a workout on 2025-03-04 gives
  // "partner-2025-03-03".
  return {
    id: `partner-${mondayOf(day)}`,
    atUtc: remindAtUtc,
    path: '/friends',
    category: 'social',
    title: { ar: 'صاحب فاضي يتمرن معاك', en: 'A friend is free to train' },
    body:
      free.length > 1
        ? {
            ar: `ممكن تتمرن مع ${names.ar} الساعة ${clockInWords(startLocal).ar}، في ميعادك المعتاد. تبعت دعوة؟`,
            en: `You could train with ${names.en} at ${clockInWords(startLocal).en}, your usual time. Send an invite?`,
          }
        : {
            ar: `ممكن تتمرن مع ${names.ar} الساعة ${clockInWords(startLocal).ar}، في ميعادك المعتاد. تبعت دعوة؟`,
            en: `${names.en} is usually free at ${clockInWords(startLocal).en}, when you train. Send an invite?`,
          },
    reason: {
      ar: 'من مواعيد الجيم اللي صحابك شاركوها. بنقولك مرة في الأسبوع بالكتير.',
      en: 'This comes from the training times your friends chose to share. We tell you about it at most once a week.',
    },
  };
}

/**
 * Names two friends at most: one gives "Ali", two "Ali and Bassem", three or more "Ali and Bassem
 * and others". The filter drops the missing second name, so no joining word is left over.
 */
function namesOf(names: readonly string[]): LocalizedText {
  const [first, second] = names;
  const more = names.length > 2;
  return {
    ar: [first, second].filter(Boolean).join(' و') + (more ? ' وغيرهم' : ''),
    en: [first, second].filter(Boolean).join(' and ') + (more ? ' and others' : ''),
  };
}

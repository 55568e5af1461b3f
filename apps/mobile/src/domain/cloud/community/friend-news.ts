import { MS_PER_HOUR } from '@velmo/contracts';
import { isOpenInvite } from './invites';
import type { CommunitySnapshot, Friend } from './snapshot';

/** What is worth knowing about a friend now. */
export type FriendNews = {
  readonly id: string;
  /** Empty where somebody isn't a friend any more. */
  readonly name: string;
} & (
  | { readonly kind: 'invited'; readonly pingId: string }
  | { readonly kind: 'trained'; readonly title: string; readonly titleEn: string; readonly hoursAgo: number }
  | { readonly kind: 'available'; readonly userId: string }
);

const WORKOUT_IS_NEWS_MS = 48 * MS_PER_HOUR;
const MOST = 3;

/** Invitations that wait for an answer, then who has trained and who is free. */
export function friendNews(
  { friends, pings }: Pick<CommunitySnapshot, 'friends' | 'pings'>,
  ownerId: string,
  nowMs: number,
): FriendNews[] {
  const invitations = pings
    .filter((ping) => isOpenInvite(ping, ownerId, nowMs))
    .map(
      ({ id, from }): FriendNews => ({
        id,
        kind: 'invited',
        pingId: id,
        name: friends.find(({ userId }) => userId === from)?.displayName ?? '',
      }),
    );
  return [...invitations, ...friends.flatMap((friend) => newsOf(friend, nowMs) ?? [])].slice(0, MOST);
}

function newsOf(
  { userId, displayName, recentWorkouts, availableNow, muted }: Friend,
  nowMs: number,
): FriendNews | undefined {
  const of = { id: userId, name: displayName };
  const [latest] = recentWorkouts;
  const ago = latest ? nowMs - Date.parse(latest.completedAt) : Number.NaN;
  if (latest && ago < WORKOUT_IS_NEWS_MS) {
    return {
      ...of,
      kind: 'trained',
      title: latest.title,
      titleEn: latest.titleEn ?? latest.title,
      hoursAgo: Math.max(0, Math.round(ago / MS_PER_HOUR)),
    };
  }
  return availableNow && !muted ? { ...of, kind: 'available', userId } : undefined;
}

import { MS_PER_DAY, MS_PER_HOUR } from '@velmo/contracts';
import type { CommunitySnapshot, Ping } from './snapshot';

/** Whether an invitation to the user still waits: for a day, or until an hour after the time that it is for. */
export function isOpenInvite(
  { to, reply, kind, at, createdAt }: Ping,
  ownerId: string,
  nowMs: number,
): boolean {
  if (to !== ownerId || reply) return false;
  return kind === 'planned' && at
    ? nowMs - Date.parse(at) <= MS_PER_HOUR
    : nowMs - Date.parse(createdAt) < MS_PER_DAY;
}

/** "Now" is over after an hour, though the invitation waits for longer. */
export const isForNow = ({ kind, createdAt }: Ping, nowMs: number): boolean =>
  kind === 'now' && nowMs - Date.parse(createdAt) < MS_PER_HOUR;

/** A planned workout, with all who were invited to it. */
export type UpcomingWorkout = {
  readonly at: string;
  readonly from: string;
  readonly groupId?: string | undefined;
  readonly invites: readonly Ping[];
};

/** The planned workouts that lie ahead or have just begun, the next one first. */
export function upcoming(pings: readonly Ping[], nowMs: number): UpcomingWorkout[] {
  const workouts = new Map<string, UpcomingWorkout & { readonly invites: Ping[] }>();
  for (const ping of pings) {
    const { kind, at, from, groupId } = ping;
    if (kind !== 'planned' || !at || nowMs - Date.parse(at) > MS_PER_HOUR) continue;
    const key = JSON.stringify([from, groupId ?? null, at]);
    const known = workouts.get(key);
    if (known) known.invites.push(ping);
    else workouts.set(key, { at, from, groupId: groupId ?? undefined, invites: [ping] });
  }
  return [...workouts.values()].sort((a, b) => (a.at < b.at ? -1 : Number(a.at > b.at)));
}

export const isComing = ({ reply }: Ping): boolean => reply === 'in' || reply === '30min';

/** A person's name, as far as the user knows them. */
export const nameOf = (
  { friends, groups }: Pick<CommunitySnapshot, 'friends' | 'groups'>,
  userId: string,
): string | undefined =>
  [...friends, ...groups.flatMap(({ members }) => members)].find((one) => one.userId === userId)?.displayName;

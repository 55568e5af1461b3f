/*
 * Ranks the user and their friends by the days they trained in the last given number of days. It
 * works both ways: who doesn't show their own days sees nobody's.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import type { Database } from '../database';
import { msAgo, type People } from './people';
import { trainingDays } from './workout';
import { workoutsOf } from './workouts';

/** The days on which the user and their friends trained, among those who all show them. */
export function friendBoard(database: Database, people: People, accountId: string, days: number) {
  const isShown = (id: string) => {
    const { friendBoard: isOn, shareWorkouts } = people.profileOf(id);
    return isOn === true && shareWorkouts;
  };
  const optedIn = isShown(accountId);
  // Hidden is 0 here even if there are friends, as they aren't looked up.
  if (!optedIn) return { optedIn, rows: [], hidden: 0 };
  const friends = people.friendsOf(accountId);
  // A mute in either direction hides the friend, who then counts as hidden.
  const shown = friends.filter(
    (id) => isShown(id) && !people.hasMuted(id, accountId) && !people.hasMuted(accountId, id),
  );
  const scores = [accountId, ...shown]
    .map((userId) => ({
      userId,
      displayName: people.profileOf(userId).displayName,
      score: trainingDays(workoutsOf(database, userId, msAgo(days * MS_PER_DAY)), days),
      isMe: userId === accountId,
    }))
    .sort((a, b) => b.score - a.score);
  // Equal scores share a rank and the next one skips: 5, 3, 3, 1 become ranks 1, 2, 2, 4.
  return {
    optedIn,
    rows: scores.map((row) => ({ ...row, rank: 1 + scores.findIndex(({ score }) => score === row.score) })),
    hidden: friends.length - shown.length,
  };
}

import { availableNow, MS_PER_DAY, MS_PER_HOUR, type SocialProfile } from '@velmo/contracts';
import type { Database } from '../database';
import { Refusal } from '../refusal';
import type { Profiles } from './profiles';
import { trainingDays } from './workout';
import { workoutsOf } from './workouts';

const START_IS_NEWS_MS = 2 * MS_PER_HOUR;
const COUNTED_DAYS = 30;
const SHOWN_WORKOUTS = 3;
const MOST_QUESTIONS_A_DAY = 3;

/** An invitation is answered anew whenever plans change, so each has answers of its own. */
type Question = 'friendship' | 'care' | 'workout' | News | `the answer to ${string}`;
type News = 'start' | 'group' | 'challenge';

export const msAgo = (ms: number): string => new Date(Date.now() - ms).toISOString();

/** How two users stand to each other, and what each may see of the other. */
export function createPeople(database: Database, profiles: Profiles) {
  const has = (table: 'friendships' | 'friend_requests' | 'blocks', one: string, other: string): boolean =>
    database.get(`SELECT 1 FROM ${table} WHERE account_id = ? AND other_id = ?`, [one, other]) !== undefined;

  /** One of them has blocked the other. */
  const areApart = (one: string, other: string) => has('blocks', one, other) || has('blocks', other, one);

  const areFriends = (one: string, other: string) => has('friendships', one, other);

  const hasMuted = (one: string, other: string): boolean =>
    database.get('SELECT 1 FROM friendships WHERE account_id = ? AND other_id = ? AND muted = 1', [
      one,
      other,
    ]) !== undefined;

  const profileOf = (accountId: string): SocialProfile => {
    const profile = profiles.profileOf(accountId);
    if (!profile) throw new Refusal(404, 'NOT_FOUND');
    return profile;
  };

  /** As their phone has told with their data. */
  const readsEnglish = (accountId: string): boolean =>
    database.get(
      "SELECT 1 FROM entities WHERE account_id = ? AND type = 'profile' AND entity ->> '$.payload.locale' = 'en'",
      [accountId],
    ) !== undefined;

  function startedAt(accountId: string): string | undefined {
    const row = database.get<{ started_at: string }>(
      'SELECT started_at FROM workout_starts WHERE account_id = ? AND started_at > ?',
      [accountId, msAgo(START_IS_NEWS_MS)],
    );
    // Whoever has finished since isn't starting any more.
    return row && workoutsOf(database, accountId, row.started_at).length === 0 ? row.started_at : undefined;
  }

  /** Those of them who want to hear of somebody. */
  const listenersTo = (accountId: string, ids: readonly string[]): readonly string[] =>
    ids.filter((id) => !hasMuted(id, accountId));

  /**
   * Notes that somebody turns to another about something, unless they did so too often today. Whoever takes a question back
   * can ask it again, so it is counted apart from what became of it.
   */
  function noteQuestion(accountId: string, otherId: string, about: Question): boolean {
    database.run('DELETE FROM questions WHERE asked_at <= ?', [msAgo(MS_PER_DAY)]);
    const asked = database.all(
      'SELECT 1 FROM questions WHERE account_id = ? AND other_id = ? AND about = ?',
      [accountId, otherId, about],
    );
    if (asked.length >= MOST_QUESTIONS_A_DAY) return false;
    database.run('INSERT INTO questions (account_id, other_id, about, asked_at) VALUES (?, ?, ?, ?)', [
      accountId,
      otherId,
      about,
      new Date().toISOString(),
    ]);
    return true;
  }

  return {
    areApart,
    areFriends,
    hasMuted,
    profileOf,
    listenersTo,
    noteQuestion,

    /** Those of them whose phones may ring with somebody's news, which is noted: the same kind does a few times a day. */
    whomToRing: (accountId: string, ids: readonly string[], news: News): readonly string[] =>
      listenersTo(accountId, ids).filter((id) => noteQuestion(accountId, id, news)),

    requireFriend(one: string, other: string): void {
      if (!areFriends(one, other)) throw new Refusal(404, 'NOT_FOUND');
    },

    friendsOf: (accountId: string): readonly string[] =>
      database
        .all<{ other_id: string }>(
          `SELECT other_id FROM friendships JOIN social_profiles ON social_profiles.account_id = other_id
           WHERE friendships.account_id = ? ORDER BY username`,
          [accountId],
        )
        .map((row) => row.other_id),

    /** Only what the person's own switches show. */
    seenBy(viewerId: string, accountId: string) {
      const { username, displayName, ...profile } = profileOf(accountId);
      const start = profile.shareStarts ? startedAt(accountId) : undefined;
      const workouts = profile.shareWorkouts
        ? workoutsOf(database, accountId, msAgo(COUNTED_DAYS * MS_PER_DAY))
        : null;
      const isFriend = areFriends(viewerId, accountId) || viewerId === accountId;
      const language = readsEnglish(viewerId) ? 'en' : 'ar';
      return {
        userId: accountId,
        username,
        displayName,
        // The zone tells where somebody is, and without their times nobody needs it.
        timezone: profile.shareAvailability ? profile.timezone : 'UTC',
        availability: profile.shareAvailability ? profile.availability : [],
        sharingAvailability: profile.shareAvailability,
        availableNow: profile.shareAvailability && availableNow(profile),
        muted: hasMuted(viewerId, accountId),
        ...(start && isFriend && { startedAt: start }),
        recentWorkouts: (isFriend && workouts ? workouts : [])
          .slice(0, SHOWN_WORKOUTS)
          .map(({ title, completedAt }) => ({ title: title[language], titleEn: title.en, completedAt })),
        trainingDays: workouts && trainingDays(workouts, COUNTED_DAYS),
      };
    },
  };
}

export type People = ReturnType<typeof createPeople>;
export type Person = ReturnType<People['seenBy']>;

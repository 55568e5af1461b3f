/** Who knows whom, and what they do together. What stands between two people names both. */
export const COMMUNITY_TABLES = `
  CREATE TABLE IF NOT EXISTS social_profiles (
    account_id TEXT PRIMARY KEY, username TEXT NOT NULL UNIQUE, profile TEXT NOT NULL
  );
  CREATE TABLE IF NOT EXISTS friend_requests (
    account_id TEXT NOT NULL, other_id TEXT NOT NULL, PRIMARY KEY (account_id, other_id)
  ) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS questions (
    account_id TEXT NOT NULL, other_id TEXT NOT NULL, about TEXT NOT NULL, asked_at TEXT NOT NULL
  );
  CREATE INDEX IF NOT EXISTS questions_between ON questions (account_id, other_id);
  CREATE TABLE IF NOT EXISTS friendships (
    account_id TEXT NOT NULL, other_id TEXT NOT NULL, muted INTEGER NOT NULL DEFAULT 0,
    PRIMARY KEY (account_id, other_id)
  ) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS blocks (
    account_id TEXT NOT NULL, other_id TEXT NOT NULL, PRIMARY KEY (account_id, other_id)
  ) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS reports (
    account_id TEXT NOT NULL, other_id TEXT NOT NULL, reason TEXT NOT NULL, reported_at TEXT NOT NULL
  );
  CREATE TABLE IF NOT EXISTS workout_starts (account_id TEXT PRIMARY KEY, started_at TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS invitations (
    id TEXT PRIMARY KEY, account_id TEXT NOT NULL, other_id TEXT NOT NULL, group_id TEXT, kind TEXT NOT NULL,
    at TEXT, reply TEXT, created_at TEXT NOT NULL
  );
  CREATE TABLE IF NOT EXISTS friend_groups (id TEXT PRIMARY KEY, account_id TEXT NOT NULL, name TEXT NOT NULL);
  CREATE TABLE IF NOT EXISTS group_members (
    group_id TEXT NOT NULL, account_id TEXT NOT NULL, PRIMARY KEY (group_id, account_id)
  ) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS challenges (
    id TEXT PRIMARY KEY, group_id TEXT NOT NULL, account_id TEXT NOT NULL, kind TEXT NOT NULL,
    target INTEGER NOT NULL, started_at TEXT NOT NULL, ends_at TEXT NOT NULL
  );
  CREATE TABLE IF NOT EXISTS care_links (
    account_id TEXT NOT NULL, other_id TEXT NOT NULL, accepted INTEGER NOT NULL, share TEXT NOT NULL,
    told_quiet_since TEXT, checked_in_at TEXT, PRIMARY KEY (account_id, other_id)
  ) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS care_summaries (
    account_id TEXT PRIMARY KEY, summary TEXT NOT NULL, updated_at TEXT NOT NULL
  );
  CREATE TABLE IF NOT EXISTS together_sessions (
    id TEXT PRIMARY KEY, account_id TEXT NOT NULL, started_at TEXT NOT NULL, ends_at TEXT NOT NULL
  );
  CREATE TABLE IF NOT EXISTS together_members (
    session_id TEXT NOT NULL, account_id TEXT NOT NULL, status TEXT NOT NULL, sharing INTEGER NOT NULL,
    progress TEXT, joined_at TEXT, PRIMARY KEY (session_id, account_id)
  ) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS cheers (
    session_id TEXT NOT NULL, account_id TEXT NOT NULL, other_id TEXT NOT NULL, cheered_at TEXT NOT NULL,
    PRIMARY KEY (session_id, account_id, other_id)
  ) WITHOUT ROWID;
  CREATE TABLE IF NOT EXISTS weekly_notes (account_id TEXT PRIMARY KEY, week TEXT NOT NULL);
`;

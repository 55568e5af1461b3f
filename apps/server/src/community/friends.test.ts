import { randomUUID } from 'node:crypto';
import type { CareShare, CareSummary, SocialAction, SocialProfile } from '@velmo/contracts';
import { afterEach, beforeEach, describe, expect, it, test } from 'vitest';
import { openDatabase } from '../database';
import { PASSWORD, startTestServer, type TestServer } from '../test-server.testing';

let server: TestServer;
beforeEach(async () => {
  server = await startTestServer();
});
afterEach(() => {
  server.stop();
  server.remove();
});

const ALL_DAY = [0, 1, 2, 3, 4, 5, 6].map((day) => ({ day, start: '00:00', end: '23:59' }));
const PRIVATE: Omit<SocialProfile, 'username' | 'displayName'> = {
  timezone: 'Africa/Cairo',
  availability: ALL_DAY,
  shareAvailability: false,
  shareWorkouts: false,
  shareStarts: false,
  receiveStarts: false,
  receiveDigest: false,
};

type Member = Awaited<ReturnType<typeof join>>;

/** Somebody with a profile. */
async function join(username: string, switches: Partial<SocialProfile> = {}) {
  const { user, accessToken } = await server.newAccount();
  const act = (action: SocialAction) => server.call('POST', '/v1/social/action', action, accessToken);
  const setSwitches = (changes: Partial<SocialProfile>) =>
    act({ action: 'profile', profile: { username, displayName: username, ...PRIVATE, ...changes } });
  await setSwitches(switches);
  return {
    id: user.id,
    username,
    act,
    setSwitches,
    codeOf: async (action: SocialAction) => {
      const { status, body } = await act(action);
      return status === 200 ? 'ok' : (body as { error: { code: string } }).error.code;
    },
    // biome-ignore lint/suspicious/noExplicitAny: each test reads the part that it is about
    look: async (): Promise<any> => (await server.call('GET', '/v1/social', undefined, accessToken)).body,
    // biome-ignore lint/suspicious/noExplicitAny: see above
    board: async (): Promise<any> =>
      (await server.call('GET', '/v1/social/leaderboard?window=7', undefined, accessToken)).body,
    /** What takes the password once more. */
    asOwner: async (method: string, path: string) => {
      const confirmed = await server.call(
        'POST',
        '/v1/auth/reauthenticate',
        { password: PASSWORD },
        accessToken,
      );
      const { accessToken: token } = confirmed.body as { accessToken: string };
      return (await server.call(method, path, {}, token)).body;
    },
    train: async (
      focus = 'legs',
      title: unknown = { ar: 'رجل', en: 'Legs' },
      at = new Date(Date.now() - 3_600_000).toISOString(),
    ) => {
      const operation = {
        operationId: randomUUID(),
        deviceId: randomUUID(),
        entityId: randomUUID(),
        entityType: 'workout',
        action: 'create',
        baseRevision: null,
        clientOccurredAt: at,
        schemaVersion: 1,
        payload: {
          startedAt: at,
          completedAt: at,
          title: 'Legs',
          status: 'completed',
          localDate: at.slice(0, 10),
          timezone: 'Africa/Cairo',
          planVersion: null,
          sourceSnapshot: { plan: { focus, title } },
        },
      };
      await server.call('POST', '/v1/sync/push', { operations: [operation] }, accessToken);
    },
  };
}

async function befriend(one: Member, other: Member) {
  await one.act({ action: 'request', username: other.username });
  const [request] = (await other.look()).requests;
  await other.act({ action: 'respond', id: request.id, accept: true });
}

const alertsTo = ({ username }: Member) =>
  server.lines.filter((line) => line.startsWith(`Alert for @${username}`));

describe('friends', () => {
  it('see nothing of each other before both agree', async () => {
    const [mona, omar] = [await join('mona', { shareAvailability: true }), await join('omar')];
    expect(await omar.act({ action: 'request', username: 'mona' })).toMatchObject({
      body: { pushSubmitted: false },
    });
    expect(await omar.look()).toMatchObject({
      friends: [],
      requests: [{ username: 'mona', incoming: false }],
    });
    expect((await mona.look()).requests).toMatchObject([{ username: 'omar', incoming: true }]);
    const [{ id }] = (await mona.look()).requests;
    expect(await omar.codeOf({ action: 'respond', id, accept: true })).toBe('NOT_FOUND');
    expect(await mona.codeOf({ action: 'respond', id, accept: true })).toBe('ok');
    expect((await omar.look()).friends).toMatchObject([{ displayName: 'mona', availableNow: true }]);
    expect(await omar.codeOf({ action: 'request', username: 'nobody_here' })).toBe('NOT_FOUND');
  });

  test('each switch shows what it says, and nothing else', async () => {
    const [mona, omar] = [await join('mona'), await join('omar')];
    await befriend(mona, omar);
    await mona.train();
    const seen = async () => (await omar.look()).friends[0];
    await mona.act({ action: 'started', sessionId: randomUUID() });
    expect(await seen()).toEqual({
      userId: mona.id,
      username: 'mona',
      displayName: 'mona',
      timezone: 'UTC',
      availability: [],
      sharingAvailability: false,
      availableNow: false,
      muted: false,
      recentWorkouts: [],
      trainingDays: null,
    });

    await mona.setSwitches({ shareAvailability: true });
    expect(await seen()).toMatchObject({
      timezone: 'Africa/Cairo',
      availability: ALL_DAY,
      availableNow: true,
    });
    await mona.setSwitches({ shareWorkouts: true });
    expect(await seen()).toMatchObject({
      trainingDays: 1,
      recentWorkouts: [{ title: 'رجل', titleEn: 'Legs' }],
    });
    await mona.train('care');
    expect((await seen()).recentWorkouts).toMatchObject([{ title: 'تمرين' }, { title: 'رجل' }]);
    await mona.setSwitches({ shareStarts: true });
    expect(await seen()).toMatchObject({ startedAt: expect.any(String), trainingDays: null });

    // The start reaches only who asked for it.
    const told = () => alertsTo(omar).filter((line) => line.includes('has started')).length;
    await mona.act({ action: 'started', sessionId: randomUUID() });
    expect(told()).toBe(0);
    await omar.setSwitches({ receiveStarts: true });
    await mona.act({ action: 'started', sessionId: randomUUID() });
    expect(told()).toBe(1);
  });

  test('the board, the nudge and the digest are for those who turned them on', async () => {
    const shown = { shareWorkouts: true, friendBoard: true, friendNudges: true };
    const [mona, omar] = [await join('mona', shown), await join('omar', { shareWorkouts: true })];
    await befriend(mona, omar);
    await mona.train();
    expect(await mona.board()).toMatchObject({ optedIn: true, hidden: 1, rows: [{ rank: 1, score: 1 }] });
    expect(await omar.board()).toEqual({ optedIn: false, rows: [], hidden: 0 });
    await omar.setSwitches(shown);
    expect(await omar.board()).toMatchObject({ hidden: 0, rows: [{ score: 1 }, { score: 0, isMe: true }] });
    await mona.act({ action: 'mute', userId: omar.id, muted: true });
    expect(await omar.board()).toMatchObject({ hidden: 1, rows: [{ isMe: true }] });

    const zeina = await join('zeina', { ...shown, receiveDigest: true });
    await befriend(zeina, mona);
    await zeina.look();
    await zeina.look();
    const weekly = (member: Member) => alertsTo(member).filter((line) => /your week|more often/.test(line));
    expect(weekly(zeina)).toEqual([
      'Alert for @zeina: your week: 0 workouts',
      'Alert for @zeina: @mona trained more often this week',
    ]);
    expect(weekly(omar)).toEqual([]);
  });

  it('who is removed leaves the groups of the other, and who is blocked is gone for both everywhere', async () => {
    const [mona, omar, zeina] = [await join('mona'), await join('omar'), await join('zeina')];
    await befriend(mona, omar);
    for (const friend of [mona, omar]) await befriend(zeina, friend);
    await omar.act({ action: 'group', name: 'Gym', members: [mona.id] });
    await zeina.act({ action: 'group', name: 'Run', members: [mona.id, omar.id] });
    const groupsOf = async (member: Member): Promise<string[]> =>
      (await member.look()).groups.map(
        ({ name, members }: { name: string; members: { username: string }[] }) =>
          `${name}: ${members
            .map(({ username }) => username)
            .sort()
            .join()}`,
      );
    await mona.act({ action: 'remove', userId: omar.id });
    expect(await groupsOf(mona)).toEqual(['Run: mona,omar,zeina']);
    await mona.act({ action: 'block', userId: omar.id, blocked: true });
    expect(await mona.look()).toMatchObject({
      friends: [{ username: 'zeina' }],
      blocked: [{ username: 'omar' }],
    });
    expect(await groupsOf(omar)).toEqual(['Gym: omar', 'Run: omar,zeina']);
    expect(await omar.codeOf({ action: 'request', username: 'mona' })).toBe('NOT_FOUND');
    await mona.act({ action: 'block', userId: omar.id, blocked: false });
    expect(await omar.codeOf({ action: 'request', username: 'mona' })).toBe('ok');
  });
});

it.each([
  ['no text', { ar: 7, en: null }],
  ['endless', { ar: 'رجل'.repeat(10_000), en: 'Legs' }],
])('a workout whose title is %s hides nobody from their friends', async (_, title) => {
  const [mona, omar] = [await join('mona', { shareWorkouts: true }), await join('omar')];
  await befriend(mona, omar);
  await mona.train('legs', title);
  expect((await omar.look()).friends).toMatchObject([{ recentWorkouts: [{ title: 'Legs' }] }]);
});

it('a workout that is said to end in years is none yet', async () => {
  const [mona, omar] = [await join('mona', { shareWorkouts: true }), await join('omar')];
  await befriend(mona, omar);
  await mona.train('legs', undefined, '2099-01-01T10:00:00.000Z');
  expect((await omar.look()).friends).toMatchObject([{ recentWorkouts: [], trainingDays: 0 }]);
});

describe('whoever asks, takes it back and asks again', () => {
  const share: CareShare = { activity: true, pain: true, alerts: true };
  const manyTimes = async (once: () => Promise<string>) => {
    const codes: string[] = [];
    for (let times = 0; times < 6; times++) codes.push(await once());
    return codes.filter((code) => code === 'ok').length;
  };

  it('is heard three times a day', async () => {
    const [mona, omar, zeina] = [await join('mona'), await join('omar'), await join('zeina')];
    const request = async () => {
      const code = await omar.codeOf({ action: 'request', username: 'mona' });
      await omar.act({ action: 'remove', userId: mona.id });
      return code;
    };
    expect([await manyTimes(request), alertsTo(mona).length]).toEqual([3, 3]);

    for (const friend of [mona, omar]) await befriend(zeina, friend);
    await zeina.act({ action: 'group', name: 'Run', members: [mona.id, omar.id] });
    const [{ id: groupId }] = (await omar.look()).groups;
    const invite = async () => {
      const code = await omar.codeOf({ action: 'ping', groupId, kind: 'now' });
      await omar.act({ action: 'remove', userId: mona.id });
      return code;
    };
    await manyTimes(invite);
    expect(alertsTo(mona).filter((line) => line.includes('@omar asks: gym?'))).toHaveLength(3);

    const helper = (enabled: boolean) =>
      zeina.codeOf({ action: 'careHelper', userId: mona.id, enabled, share });
    const askForHelp = async () => {
      const code = await helper(true);
      await helper(false);
      return code;
    };
    expect(await manyTimes(askForHelp)).toBe(3);
  });

  it('rings few times with an answer', async () => {
    const [mona, omar] = [await join('mona'), await join('omar')];
    await befriend(mona, omar);
    await mona.act({ action: 'ping', userId: omar.id, kind: 'now' });
    await mona.act({ action: 'careHelper', userId: omar.id, enabled: true, share });
    const { pings, care } = await omar.look();
    const before = alertsTo(mona).length;
    for (const reply of ['in', '30min', 'in', 'not_today', 'in', 'not_today'] as const) {
      expect(await omar.codeOf({ action: 'reply', id: pings[0].id, reply })).toBe('ok');
      await omar.act({ action: 'careRespond', id: care.caringFor[0].id, accept: true });
    }
    expect(alertsTo(mona)).toHaveLength(before + 4);
    expect((await mona.look()).pings).toMatchObject([{ reply: 'not_today' }]);
  });

  it('rings few times with the same kind of news', async () => {
    const [mona, omar] = [
      await join('mona', { receiveStarts: true }),
      await join('omar', { shareStarts: true }),
    ];
    await befriend(mona, omar);
    const before = alertsTo(mona).length;
    await manyTimes(() => omar.codeOf({ action: 'started', sessionId: randomUUID() }));
    await manyTimes(() => omar.codeOf({ action: 'group', name: 'Gym', members: [mona.id] }));
    const [{ id: groupId }] = (await omar.look()).groups;
    await manyTimes(() =>
      omar.codeOf({ action: 'challenge', groupId, kind: 'sessions', target: 3, days: 7 }),
    );
    expect(alertsTo(mona)).toHaveLength(before + 9);
  });

  it('begins five shared workouts a day, also when each is ended at once', async () => {
    const [mona, omar] = [await join('mona'), await join('omar')];
    await befriend(mona, omar);
    const begin = async () => {
      const code = await omar.codeOf({ action: 'together', userIds: [mona.id], shareProgress: true });
      for (const { id } of (await omar.look()).together) {
        await omar.act({ action: 'togetherJoin', id, join: false, shareProgress: false });
      }
      return code;
    };
    expect(await manyTimes(begin)).toBe(5);
    expect((await mona.look()).together).toEqual([]);
  });
});

it('tells nobody of the groups and wishes of a friend whom they have muted', async () => {
  const [mona, omar] = [await join('mona'), await join('omar')];
  await befriend(mona, omar);
  await mona.act({ action: 'mute', userId: omar.id, muted: true });
  const before = alertsTo(mona).length;
  await omar.act({ action: 'group', name: 'Gym', members: [mona.id] });
  const [{ id: groupId }] = (await omar.look()).groups;
  await omar.act({ action: 'challenge', groupId, kind: 'sessions', target: 3, days: 7 });
  const share: CareShare = { activity: true, pain: true, alerts: true };
  await omar.act({ action: 'careHelper', userId: mona.id, enabled: true, share });
  expect(alertsTo(mona)).toHaveLength(before);
  expect((await mona.look()).groups).toMatchObject([{ name: 'Gym', challenges: [{ target: 3 }] }]);
});

describe('invitations', () => {
  it('go to each member of a group, who sees their own alone', async () => {
    const [mona, omar, zeina] = [await join('mona'), await join('omar'), await join('zeina')];
    await befriend(mona, omar);
    await befriend(mona, zeina);
    await mona.act({ action: 'group', name: 'Gym', members: [omar.id, zeina.id] });
    const [{ id: groupId }] = (await mona.look()).groups;
    const at = new Date(Date.now() + 3 * 86_400_000).toISOString();
    await mona.act({ action: 'ping', groupId, kind: 'planned', at });
    expect((await mona.look()).pings).toHaveLength(2);
    const [ping, ...others] = (await omar.look()).pings;
    expect([ping.to, ping.at, others]).toEqual([omar.id, at, []]);
    expect(await zeina.codeOf({ action: 'reply', id: ping.id, reply: 'in' })).toBe('NOT_FOUND');
    expect(await omar.codeOf({ action: 'reply', id: ping.id, reply: 'in' })).toBe('ok');

    const again: SocialAction = { action: 'ping', userId: omar.id, kind: 'now' };
    expect([await mona.codeOf(again), await mona.codeOf(again), await mona.codeOf(again)]).toEqual([
      'ok',
      'ok',
      'RATE_LIMITED',
    ]);
    const never = '9999-12-31T23:59:59Z';
    expect(await omar.codeOf({ action: 'ping', userId: mona.id, kind: 'planned', at: never })).toBe(
      'INVALID_REQUEST',
    );
    expect(await omar.codeOf({ action: 'leave', groupId })).toBe('ok');
    expect(await mona.codeOf({ action: 'leave', groupId })).toBe('ok');
    expect((await zeina.look()).groups).toEqual([]);
  });
});

describe('care helpers', () => {
  const share: CareShare = { activity: true, pain: false, alerts: false, inactivityDays: 3 };
  const summary: CareSummary = {
    lastActiveAt: new Date(Date.now() - 4 * 86_400_000).toISOString(),
    sessionsThisWeek: 1,
    careSessionsThisWeek: 1,
    painTrend: 'worse',
    redFlag: true,
    redFlagAt: '2026-03-01T10:00:00.000Z',
  };

  it('get what is shared with them, until it ends', async () => {
    const [mona, omar] = [await join('mona'), await join('omar')];
    await befriend(mona, omar);
    await mona.act({ action: 'careHelper', userId: omar.id, enabled: true, share });
    await mona.act({ action: 'careStatus', summary });
    const caredFor = async () => (await omar.look()).care.caringFor;
    expect((await caredFor())[0]).not.toHaveProperty('summary');
    await omar.act({ action: 'careRespond', id: (await caredFor())[0].id, accept: true });
    expect((await mona.look()).care.helpers).toMatchObject([{ status: 'accepted' }]);

    await mona.act({ action: 'careStatus', summary });
    expect((await caredFor())[0].summary).toEqual({
      lastActiveAt: summary.lastActiveAt,
      sessionsThisWeek: 1,
    });
    expect(alertsTo(omar).filter((line) => /warning sign/.test(line))).toEqual([]);
    expect(alertsTo(omar).filter((line) => /quiet for 3 days/.test(line))).toHaveLength(1);

    const checkIn: SocialAction = { action: 'careCheckIn', userId: mona.id };
    expect([await omar.codeOf(checkIn), await omar.codeOf(checkIn)]).toEqual(['ok', 'RATE_LIMITED']);
    await mona.act({ action: 'careHelper', userId: omar.id, enabled: false, share });
    expect(await caredFor()).toEqual([]);
    await mona.act({ action: 'careHelper', userId: omar.id, enabled: true, share });
    await omar.act({ action: 'careRespond', id: (await caredFor())[0].id, accept: true });
    expect((await caredFor())[0]).not.toHaveProperty('summary');
  });

  it('hear of a warning sign once, if they may', async () => {
    const [mona, omar] = [await join('mona'), await join('omar')];
    await befriend(mona, omar);
    await mona.act({
      action: 'careHelper',
      userId: omar.id,
      enabled: true,
      share: { ...share, alerts: true },
    });
    await omar.act({ action: 'careRespond', id: (await omar.look()).care.caringFor[0].id, accept: true });
    await mona.act({ action: 'careStatus', summary });
    await mona.act({ action: 'careStatus', summary: { ...summary, sessionsThisWeek: 2 } });
    expect(alertsTo(omar).filter((line) => /warning sign/.test(line))).toHaveLength(1);

    // What the last helper knew went with the friendship, so that the next one hears of it too.
    await mona.act({ action: 'remove', userId: omar.id });
    const zeina = await join('zeina');
    await befriend(mona, zeina);
    await mona.act({
      action: 'careHelper',
      userId: zeina.id,
      enabled: true,
      share: { ...share, alerts: true },
    });
    const [{ id }] = (await zeina.look()).care.caringFor;
    await zeina.act({ action: 'careRespond', id, accept: true });
    expect((await zeina.look()).care.caringFor[0]).not.toHaveProperty('summary');
    await mona.act({ action: 'careStatus', summary });
    expect(alertsTo(zeina).filter((line) => /warning sign/.test(line))).toHaveLength(1);
  });
});

describe('training together', () => {
  const progress = { setsDone: 3, setsPlanned: 12, exerciseId: 'barbell_squat', finished: false };

  it('shows sets between two who both show theirs, and ends with its host', async () => {
    const [mona, omar] = [await join('mona'), await join('omar')];
    await befriend(mona, omar);
    await mona.act({ action: 'together', userIds: [omar.id], shareProgress: true });
    const session = async (member: Member) => (await member.look()).together[0];
    const { id, status, participants } = await session(omar);
    expect([status, participants]).toMatchObject(['invited', [{ displayName: 'mona', sharing: true }]]);
    await mona.act({ action: 'togetherProgress', id, progress });

    await omar.act({ action: 'togetherJoin', id, join: true, shareProgress: false });
    expect((await session(omar)).participants[0]).not.toHaveProperty('progress');
    await omar.act({ action: 'togetherShare', id, shareProgress: true });
    expect((await session(omar)).participants[0].progress).toEqual(progress);

    const cheer: SocialAction = { action: 'togetherCheer', id, userId: mona.id };
    expect([await omar.codeOf(cheer), await omar.codeOf(cheer)]).toEqual(['ok', 'RATE_LIMITED']);
    await omar.act({ action: 'togetherJoin', id, join: false, shareProgress: false });
    expect(await session(omar)).toMatchObject({ status: 'left' });
    await mona.act({ action: 'togetherJoin', id, join: false, shareProgress: false });
    expect(await session(omar)).toBeUndefined();
  });

  it('lets nobody reach whoever has blocked them', async () => {
    const [mona, omar, zeina] = [await join('mona'), await join('omar'), await join('zeina')];
    await befriend(mona, omar);
    await befriend(mona, zeina);
    await mona.act({ action: 'together', userIds: [omar.id, zeina.id], shareProgress: true });
    const [{ id }] = (await mona.look()).together;
    for (const member of [omar, zeina]) {
      await member.act({ action: 'togetherJoin', id, join: true, shareProgress: true });
    }
    await zeina.act({ action: 'block', userId: omar.id, blocked: true });
    expect(await omar.codeOf({ action: 'togetherCheer', id, userId: zeina.id })).toBe('NOT_FOUND');
    await mona.act({ action: 'block', userId: omar.id, blocked: true });
    await mona.act({ action: 'block', userId: omar.id, blocked: false });
    expect(await omar.codeOf({ action: 'togetherProgress', id, progress })).toBe('NOT_FOUND');
    expect((await omar.look()).together).toEqual([]);
  });
});

describe('a group challenge', () => {
  const challenge = { action: 'challenge', kind: 'sessions', target: 3, days: 7 } as const;

  it('counts what was trained since it began', async () => {
    const [mona, omar] = [await join('mona'), await join('omar', { shareWorkouts: true })];
    await befriend(mona, omar);
    await omar.act({ action: 'group', name: 'Gym', members: [mona.id] });
    const [{ id: groupId }] = (await omar.look()).groups;
    await omar.act({ ...challenge, groupId });
    await omar.train();
    await omar.train('legs', undefined, new Date().toISOString());
    expect((await mona.look()).groups).toMatchObject([
      { challenges: [{ privateMembers: 1, progress: [{ userId: omar.id, value: 1 }] }] },
    ]);
  });

  it('makes nobody wait, however many a friend begins', async () => {
    const [mona, omar] = [await join('mona'), await join('omar', { shareWorkouts: true })];
    await befriend(mona, omar);
    await Promise.all(Array.from({ length: 300 }, () => omar.train()));
    await omar.act({ action: 'group', name: 'Gym', members: [mona.id] });
    const [{ id: groupId }] = (await omar.look()).groups;
    // Other programs on the computer don't count.
    const workOfLook = async () => {
      const start = process.cpuUsage();
      await mona.look();
      const { user, system } = process.cpuUsage(start);
      return user + system;
    };
    await mona.look();
    const before = Math.max(await workOfLook(), await workOfLook());
    for (let count = 0; count < 100; count++) {
      await omar.act({ action: 'group', name: 'Gym', members: [mona.id] });
      await omar.act({ ...challenge, groupId });
    }
    expect((await mona.look()).groups).toHaveLength(101);
    const after = Math.min(await workOfLook(), await workOfLook(), await workOfLook());
    expect(after).toBeLessThan(5 * before);
  });
});

it('has people to try it with, who say yes to everything', async () => {
  const mona = await join('mona', { shareWorkouts: true, friendBoard: true });
  expect(await mona.act({ action: 'request', username: 'sample_sara' })).toMatchObject({
    body: { pushSubmitted: true },
  });
  const [{ userId, trainingDays }] = (await mona.look()).friends;
  expect(trainingDays).toBeGreaterThan(10);
  await mona.act({ action: 'ping', userId, kind: 'now' });
  const share: CareShare = { activity: true, pain: true, alerts: true };
  await mona.act({ action: 'careHelper', userId, enabled: true, share });
  await mona.act({ action: 'together', userIds: [userId], shareProgress: true });
  expect(await mona.look()).toMatchObject({
    pings: [{ reply: 'in' }],
    care: { helpers: [{ status: 'accepted' }] },
    together: [{ participants: [{ status: 'joined', progress: { setsDone: 0, setsPlanned: 18 } }] }],
  });
});

it('exports friends, helpers and what these were told, but not who keeps the user away', async () => {
  const [mona, omar, zeina] = [await join('mona'), await join('omar'), await join('zeina')];
  await befriend(mona, omar);
  const share: CareShare = { activity: true, pain: true, alerts: true };
  await mona.act({ action: 'careHelper', userId: omar.id, enabled: true, share });
  await omar.act({ action: 'careRespond', id: (await omar.look()).care.caringFor[0].id, accept: true });
  const summary: CareSummary = {
    lastActiveAt: null,
    sessionsThisWeek: 0,
    careSessionsThisWeek: 0,
    painTrend: 'worse',
    redFlag: true,
    redFlagAt: '2026-03-01T10:00:00.000Z',
  };
  await mona.act({ action: 'careStatus', summary });
  await omar.act({ action: 'ping', userId: mona.id, kind: 'now' });
  await zeina.act({ action: 'block', userId: mona.id, blocked: true });
  expect(await mona.asOwner('POST', '/v1/account/export')).toMatchObject({
    others: {
      social_profiles: [{ profile: { username: 'mona' } }],
      friendships: [{ other_id: 'omar' }],
      care_links: [{ other_id: 'omar', share }],
      care_summaries: [{ summary }],
      invitations: [{ account_id: 'omar', kind: 'now' }],
      blocks: [],
    },
  });
});

it('forgets whoever deletes their account', async () => {
  const [mona, omar] = [await join('mona'), await join('omar')];
  await befriend(mona, omar);
  await omar.act({ action: 'group', name: 'Gym', members: [mona.id] });
  await mona.act({ action: 'together', userIds: [omar.id], shareProgress: true });
  await mona.train();
  await mona.asOwner('DELETE', '/v1/account');
  expect(await omar.look()).toMatchObject({
    friends: [],
    groups: [{ members: [{ username: 'omar' }] }],
    together: [],
  });
  expect(await tablesNaming(mona)).toEqual(['deletions']);
});

async function tablesNaming({ id }: Member): Promise<string[]> {
  const database = await openDatabase(`${server.folder}/velmo.db`);
  const tables = database.all<{ name: string }>(`SELECT name FROM sqlite_schema WHERE type = 'table'`);
  const naming = tables.filter(({ name }) =>
    JSON.stringify(database.all(`SELECT * FROM ${name}`)).includes(id),
  );
  database.close();
  return naming.map(({ name }) => name);
}

import { expect, test } from 'vitest';
import { applyCheckIn, calisthenicsCheckIn } from './check-in';
import { daysAgo, holds, ladderInput, NOW, PARK, session } from './sample-ladders.testing';
import { calisthenicsSettings } from './settings';

const checkIn = (checkedDays: number, events = session(3, 'pushup', [6, 6])) =>
  calisthenicsCheckIn({
    ...ladderInput(events, {}, { checkedAtUtc: daysAgo(checkedDays) }),
    daysPerWeek: 3,
  });

test('a check-in is due two weeks after the last, once the user has trained', () => {
  expect(checkIn(14)).toMatchObject({ due: true, sinceUtc: daysAgo(14), sessions: 1, missed: 5 });
  expect(checkIn(13).due).toBe(false);
  expect(checkIn(20, session(15, 'pushup', [6, 6])).due).toBe(false);
});

test('it tells which ladders moved up and which stalled', () => {
  const days = [13, 11, 9, 7, 5, 3];
  const events = [
    ...days.flatMap((day) => session(day, 'pushup', [6, 6])),
    ...session(20, 'bodyweight_squat', [12, 12]),
    ...session(4, 'bodyweight_squat', [20, 20]),
    ...session(20, 'dip', [8, 8]),
  ];
  const result = checkIn(14, events);
  expect(result).toMatchObject({ levelledUp: ['squat'], stalled: ['push'], sessions: 7, missed: 0 });
});

test('a hold that grows from session to session is not stalled', () => {
  const stalledWith = (growth: number) =>
    checkIn(
      14,
      [13, 11, 9, 7, 5, 3].flatMap((day, index) => {
        const seconds = 20 + growth * index;
        return holds(day, 'plank', [seconds, seconds]);
      }),
    ).stalled;
  expect([stalledWith(0), stalledWith(5)]).toEqual([['core'], []]);
});

const settings = calisthenicsSettings({}, NOW);

test.each([
  ['push', 4, 3],
  ['dip', 6, 4],
  ['dip', 4, 2],
  ['pull', 1, 0],
  ['pull', 0, 0],
] as const)('%s steps back from %i to %i', (ladder, from, to) => {
  const { levels, checkedAtUtc } = applyCheckIn(settings, 'stepBack', { [ladder]: from }, NOW);
  expect(levels).toEqual({ [ladder]: { step: to, atUtc: NOW, source: 'user' } });
  expect(checkedAtUtc).toBe(NOW);
});

test('kit at hand keeps optional steps in the way back', () => {
  expect(applyCheckIn(settings, 'stepBack', { dip: 4 }, NOW, PARK).levels.dip?.step).toBe(3);
});

test('a lighter week lasts seven days; going on changes nothing else', () => {
  const at = '2026-05-01T08:00:00.000Z';
  const lighter = { ...settings, checkedAtUtc: at, lighterUntilUtc: '2026-05-08T08:00:00.000Z' };
  expect(applyCheckIn(settings, 'lighter', {}, at)).toEqual(lighter);
  expect(applyCheckIn(settings, 'continue', { push: 4 }, at)).toEqual({ ...settings, checkedAtUtc: at });
});

import { expect, it, test } from 'vitest';
import { samplePing as ping } from './community-samples.testing';
import { isComing, isOpenInvite, upcoming } from './invites';
import { withoutRepeated } from './snapshot';

const NOW = Date.parse('2026-03-02T18:00:00Z');
const at = (minutes: number) => new Date(NOW + minutes * 60_000).toISOString();
const HOURS = 60;

test.each([
  ['of 23 hours ago', { createdAt: at(-23 * HOURS) }, true],
  ['of 25 hours ago', { createdAt: at(-25 * HOURS) }, false],
  ['to somebody else', { to: 'omar', createdAt: at(-1) }, false],
  ['that was answered', { reply: 'in', createdAt: at(-1) }, false],
  ['of last week for tonight', { kind: 'planned', at: at(60), createdAt: at(-100 * HOURS) }, true],
  ['for 50 minutes ago', { kind: 'planned', at: at(-50), createdAt: at(-80) }, true],
  ['for 70 minutes ago', { kind: 'planned', at: at(-70), createdAt: at(-80) }, false],
] as const)('an invitation %s', (_, fields, isOpen) => {
  expect(isOpenInvite(ping('a', fields), 'me', NOW)).toBe(isOpen);
});

it('leaves out what was sent anew since, also where the new one is answered', () => {
  const left = withoutRepeated([
    ping('new', { createdAt: at(-10), reply: 'in' }),
    ping('old', { createdAt: at(-60) }),
    ping('planned', { kind: 'planned', at: at(60), createdAt: at(-60) }),
    ping('later', { kind: 'planned', at: at(90), createdAt: at(-60) }),
  ]);
  expect(left.map(({ id }) => id)).toEqual(['new', 'planned', 'later']);
});

it('brings the invitations of one planned workout together, the next workout first', () => {
  const planned = { kind: 'planned', from: 'me', groupId: 'gym' } as const;
  const workouts = upcoming(
    [
      ping('late', { ...planned, at: at(300) }),
      ping('omar', { ...planned, at: at(60), to: 'omar', reply: '30min' }),
      ping('sara', { ...planned, at: at(60), to: 'sara', reply: 'not_today' }),
      ping('alone', { ...planned, at: at(60), groupId: null }),
      ping('over', { ...planned, at: at(-61) }),
      ping('now'),
    ],
    NOW,
  );
  expect(workouts.map(({ invites }) => invites.map(({ id }) => id))).toEqual([
    ['omar', 'sara'],
    ['alone'],
    ['late'],
  ]);
  expect(workouts[0]?.invites.filter(isComing)).toHaveLength(1);
});

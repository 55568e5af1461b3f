/*
 * Checks what changedPowerlifting leaves in a profile once its meet gives way to another one or to
 * none. A lifter with a meet on 14 March is changed after it and before it, and the merged profile
 * is then read through powerliftingOverview and deriveConsistency.
 */
import type { PowerliftingSettings } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { deriveConsistency } from '../../progress/regularity/consistency';
import { testHistory } from '../../testing/sample-sessions.testing';
import { changedPowerlifting } from './change-meet';
import { powerliftingOverview } from './overview';

const on = (day: string) => `2026-03-${day}T18:00:00.000Z`;
const meetOn = (date: string) => ({ dateUtc: `${date}T12:00:00.000Z`, federation: 'ipf' as const });
const startedAtUtc = '2026-01-04T08:00:00.000Z';
const lifter = {
  ...createDefaultProfile(),
  experience: 'intermediate' as const,
  style: 'powerlifting' as const,
  powerlifting: { startedAtUtc, meet: meetOn('2026-03-14') },
};
const { sessions, events } = testHistory(['03', '05', '08', '10', '14'].map(on));

it.each<[string, PowerliftingSettings]>([
  ['none', { startedAtUtc }],
  ['the next', { startedAtUtc, meet: meetOn('2026-05-30') }],
])('keeps the rest after a meet, and the weeks before it, when it gives way to %s', (_what, settings) => {
  // At 18:00 on the 14th the noon meet is already past, so it counts as lifted.
  const changed = { ...lifter, ...changedPowerlifting(lifter, settings, on('14')) };
  const phaseOn = (now: string) => powerliftingOverview({ profile: changed, events, now }).block.phase;
  expect(changed.restDays).toEqual(['2026-03-12', '2026-03-13', '2026-03-15']);
  // The stored deload week covers the 17th and 20th; the January start has moved to the end of
  // recovery, so base follows.
  expect(['17', '20', '22'].map((day) => phaseOn(on(day)))).toEqual(['deload', 'deload', 'base']);
  // Only the changed profile is passed, in which the old meet is gone.
  const runOf = (profile: typeof changed) =>
    deriveConsistency({ sessions, events, profile, now: on('16') }).consistentWeeks;
  expect(runOf(changed)).toBe(2);
});

it('leaves nothing behind of a meet that was put off', () => {
  const settings = { startedAtUtc, meet: meetOn('2026-04-18') };
  // On the 13th the meet is still ahead, so no rest days or deload week are added.
  expect(changedPowerlifting(lifter, settings, on('13'))).toEqual({ powerlifting: settings });
});

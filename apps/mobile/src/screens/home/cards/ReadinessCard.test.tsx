// @vitest-environment jsdom
import { screen } from '@testing-library/react';
import { afterEach, it } from 'vitest';
import { sampleSession, sampleSet } from '../../../state/samples';
import { closeApp, openInApp } from '../../testing';
import { ReadinessCard } from './ReadinessCard';

afterEach(closeApp);

// The first and third entries of a row only fill in the test's name. What counts is the number of
// sets, the hours since the workout, the expected advice and, in one row, the energy told.
it.each([
  ['two sets', 2, 'on the day after', 30, /^Going by your log, you look ready to train your chest/],
  ['two sets', 2, 'on a day with little energy', 30, /^Check how you feel during warm-up/, 'low'],
  ['a set', 1, 'right after the workout', 1, /^Going by your log, your muscles will be ready for the next/],
  ['a hard workout', 12, 'two days after', 44, /^Check how you feel during warm-up/],
  // Nobody is told of a feeling that they haven't told.
  ['a hard workout', 12, 'on the day after', 20, /^Still recovering, going by your log: /],
] as const)('tells of muscles after %s of %d sets, %s', async (...[, count, , hours, advice, energy]) => {
  // A fixed start keeps the results apart from the day on which the tests run; the card gets its
  // time as a prop.
  const at = Date.parse('2026-03-02T09:00:00Z');
  const startedAt = new Date(at).toISOString();
  const session = sampleSession(1, { startedAt, finishedAt: startedAt });
  const sets = Array.from({ length: count }, (_, number) =>
    sampleSet(number, 1, { userId: 'me', occurredAtUtc: startedAt }),
  );
  // Hours become milliseconds: 30 of them after nine in the morning is three in the afternoon of
  // the next day.
  const now = new Date(at + hours * 3_600_000).toISOString();
  // Without an energy this is undefined, and spreading undefined adds nothing, so the state holds
  // no check-in.
  const feeling = energy && {
    feedback: { energy, soreness: {}, restRequested: false },
    feedbackReportedAtUtc: now,
  };
  const log = { id: 'me', cloudOwnerId: 'me', sessions: [session], sets };
  await openInApp(<ReadinessCard now={now} />, { ...log, ...feeling });
  await screen.findByText(advice);
});

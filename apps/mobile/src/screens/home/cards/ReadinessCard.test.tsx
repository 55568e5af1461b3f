// @vitest-environment jsdom
import { screen } from '@testing-library/react';
import { afterEach, it } from 'vitest';
import { sampleSession, sampleSet } from '../../../state/samples';
import { closeApp, openInApp } from '../../testing';
import { ReadinessCard } from './ReadinessCard';

afterEach(closeApp);

it.each([
  ['on the day after', 30, /^Going by your log, you look ready to train your chest/],
  ['right after the workout', 1, /^Going by your log, your muscles will be ready for the next workout/],
])('tells of muscles that two sets hardly tired, %s', async (_, hours, advice) => {
  const at = Date.parse('2026-03-02T09:00:00Z');
  const startedAt = new Date(at).toISOString();
  const session = sampleSession(1, { startedAt, finishedAt: startedAt });
  const sets = [1, 2].map((number) => sampleSet(number, 1, { userId: 'me', occurredAtUtc: startedAt }));
  const now = new Date(at + hours * 3_600_000).toISOString();
  await openInApp(<ReadinessCard now={now} />, { id: 'me', sessions: [session], sets });
  await screen.findByText(advice);
});

/*
 * Checks that the chat and the readiness code agree: lifts that stand still make a lighter week
 * due, the chat offers that same week with an action to start it, and dismissing its key ends it.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { expect, it } from 'vitest';
import type { AppState } from '../../../../state/app-state';
import { initialState } from '../../../../state/initial-state';
import { sampleId, sampleSet } from '../../../../state/samples';
import { dueLighterWeek, lighterWeekKey } from '../../../progress/readiness/tiredness';
import { answerOnPhone } from '../answer';

const NOW = '2026-03-11T18:00:00.000Z';

/** Somebody whose lifts have stood still for three months. */
function stuck(): AppState {
  const start = initialState();
  const lifts = ['barbell_bench', 'barbell_squat', 'lat_pulldown', 'barbell_row'];
  const sets = Array.from({ length: 12 }, (_, week) => {
    // Week 11 falls 1 day before NOW and week 0 falls 78 days before, so the sets run oldest first
    // and none lies in the future.
    const at = new Date(Date.parse(NOW) - (7 * (11 - week) + 1) * MS_PER_DAY).toISOString();
    // Each lift comes twice a week. Places run from 0 to 7, so 10 * week + place gives no id
    // twice.
    return [...lifts, ...lifts].map((exerciseId, place) => ({
      ...sampleSet(week, week, { userId: start.id, occurredAtUtc: at, recordedAtUtc: at }),
      ...{ id: sampleId(9, 10 * week + place), exerciseId },
    }));
  });
  return { ...start, sets: sets.flat(), profile: { ...start.profile, experience: 'intermediate' } };
}

it('offers who is stuck the lighter week that Home tells of, until it is put off there', () => {
  const state = stuck();
  const due = dueLighterWeek(state, NOW);
  expect(due?.title.en).toBe('Time for a lighter week');
  const message = 'my bench is stuck at 60 kg, what do i do';
  const said = answerOnPhone(state, { message, now: NOW, forCloud: false });
  expect(said?.reply.en).toContain('Time for a lighter week');
  expect(said?.review.engine?.action.kind).toBe('deloadStart');

  // The key is built from the week that is due, as a dismissal has to match it.
  const recommendationsDismissed = due ? [lighterWeekKey(due, NOW)] : [];
  expect(dueLighterWeek({ ...state, recommendationsDismissed }, NOW)).toBeUndefined();
});

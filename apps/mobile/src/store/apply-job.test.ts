import { expect, it } from 'vitest';
import { type AppState, STATE_KEYS } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { sampleId, sampleMeal, sampleSession, sampleSet } from '../state/samples';
import { soundState } from '../state/sound-state';
import { applyJob } from './apply-job';

const HOSTILE = [null, 5, 'UTC', true, [], [null], [[]], [{}], { a: null }];

it('logs a set, and sends it to the account, whatever one other key holds', () => {
  const fresh = initialState();
  const stored: AppState = {
    ...fresh,
    cloudOwnerId: sampleId(7, 1),
    sessions: [sampleSession(1)],
    meals: [sampleMeal(1)],
  };
  // Without its fields, equipment stops the start of the app, which changes nothing then.
  const keys = Object.keys(STATE_KEYS).filter((key) => key !== 'equipment' && !(key in { id: 0, sets: 0 }));
  for (const key of keys) {
    for (const value of HOSTILE) {
      const damaged = soundState({ ...stored, [key]: value }, fresh);
      const mutator = (state: AppState) => ({ ...state, sets: [sampleSet(1, 1)] });
      const { state, operations } = applyJob(damaged, { mutator, syncChange: true });
      expect(state.sets).toHaveLength(1);
      if (damaged.cloudOwnerId === null) continue;
      expect(operations.map(({ entityId }) => entityId)).toContain(sampleSet(1).id);
    }
  }
});

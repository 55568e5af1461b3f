/*
 * Checks which equipment profiles `equipmentSnapshotSchema` accepts. Each case lays one change
 * over a valid gym, so a refusal can come only from that change.
 */
import { expect, it } from 'vitest';
import { equipmentSnapshotSchema } from './equipment';

const gym = { id: 'gym', name: '', availability: {}, confirmedOnly: false, incrementsKg: {} };
const busy = {
  equipmentId: 'cable',
  sessionId: null,
  observedAtUtc: '2026-01-01T00:00:00.000Z',
  expiresAtUtc: '2026-01-01T00:20:00.000Z',
  localDay: '2026-01-01',
};

// Nine copies of `pool` pass because the list of areas is held to a length and not to distinct
// values. `constructor` counts as an ordinary equipment id, while an empty id is refused.
it.each<[change: object, accepted: boolean]>([
  [{}, true],
  [{ incrementsKg: { barbell: 100 } }, true],
  [{ incrementsKg: { barbell: 0 } }, false],
  [{ incrementsKg: { barbell: 100.5 } }, false],
  [{ availability: { cable: 'temporarilyBusy', constructor: 'present' } }, true],
  [{ availability: { cable: 'busy' } }, false],
  [{ availability: { '': 'present' } }, false],
  [{ areas: Array(9).fill('pool') }, true],
  [{ areas: Array(10).fill('pool') }, false],
  [{ busyOverrides: [busy] }, true],
  [{ busyOverrides: [{ ...busy, sessionId: 'today' }] }, false],
  [{ busyOverrides: [{ ...busy, localDay: '2026-1-01' }] }, false],
  [{ busyOverrides: [{ ...busy, note: '' }] }, false],
])('judges an equipment profile with %j', (change, accepted) => {
  expect(equipmentSnapshotSchema.safeParse({ ...gym, ...change }).success).toBe(accepted);
});

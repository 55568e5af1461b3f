import { bodyKeys } from './body';
import { displayKeys } from './display';
import { identityKeys } from './identity';
import { noticesKeys } from './notices';
import { nutritionKeys } from './nutrition';
import { onboardingKeys } from './onboarding';
import { regionKeys } from './region';
import type { StateKey, StateOf } from './state-key';
import { trainingKeys } from './training';

/** Who keeps something in the state. `state-key.ts` tells how to add a subject or a key. */
const SUBJECTS = [
  identityKeys,
  regionKeys,
  displayKeys,
  onboardingKeys,
  trainingKeys,
  bodyKeys,
  nutritionKeys,
  noticesKeys,
] as const;

/**
 * All that the app keeps on the phone. It is plain data, which JSON carries unchanged, and it is never changed
 * in place: what a change leaves alone stays the same value, since the store compares by identity. An absent
 * switch is off where its line says nothing else.
 */
export type AppState = StateOf<typeof SUBJECTS>;

/** The entry of every key. */
export const STATE_KEYS: Readonly<Record<keyof AppState, StateKey>> = Object.freeze(
  Object.assign({}, ...SUBJECTS.map(({ keys }) => keys)),
);

/** The keys whose entry has something in common. */
export const stateKeysWith = (has: (entry: StateKey) => boolean): readonly (keyof AppState)[] =>
  (Object.keys(STATE_KEYS) as (keyof AppState)[]).filter((key) => has(STATE_KEYS[key]));

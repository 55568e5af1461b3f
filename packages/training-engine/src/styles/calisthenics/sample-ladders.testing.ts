import type { EquipmentProfile, SetEvent } from '@velmo/contracts';
import { CALISTHENICS_KIT_IDS } from '@velmo/exercise-catalog';
import { createDefaultProfile } from '../../profile/profile';
import { daysAfter, testSet } from '../../testing/sample-sets.testing';
import type { LadderInput } from './ladder-positions';

/** The moment at which the ladder tests take place. */
export const NOW = '2026-03-01T10:00:00.000Z';

export const daysAgo = (days: number): string => daysAfter(NOW, -days);

/** A place with the items named, and without any other. */
export const placeWith = (...items: readonly string[]): EquipmentProfile => ({
  id: 'park',
  name: 'Park',
  availability: Object.fromEntries(items.map((item) => [item, 'present'])),
  confirmedOnly: true,
  incrementsKg: {},
});

/** A place with all that calisthenics can use, its pull-up bar bolted to the ground. */
export const PARK = placeWith(...CALISTHENICS_KIT_IDS.filter((id) => id !== 'doorway_bar'));

/** The finished sets of one session, one for each value. */
export const session = (
  days: number,
  exerciseId: string,
  reps: readonly (number | null)[],
  fields: Partial<SetEvent> = {},
): SetEvent[] =>
  reps.map((value) => testSet({ exerciseId, occurredAtUtc: daysAgo(days), reps: value, ...fields }));

/** As `session`, with seconds held. */
export const holds = (days: number, exerciseId: string, seconds: readonly number[]): SetEvent[] =>
  seconds.map((durationSeconds) => testSet({ exerciseId, occurredAtUtc: daysAgo(days), durationSeconds }));

export const ladderInput = (
  events: readonly SetEvent[] = [],
  fields: Partial<LadderInput> = {},
  calisthenics?: Partial<NonNullable<LadderInput['profile']['calisthenics']>>,
): LadderInput => ({
  profile: {
    ...createDefaultProfile(),
    experience: 'intermediate',
    ...(calisthenics && {
      calisthenics: {
        skills: [],
        levels: {},
        weighted: false,
        startedAtUtc: daysAgo(400),
        ladderVersion: 2,
        ...calisthenics,
      },
    }),
  },
  now: NOW,
  equipment: PARK,
  events,
  ...fields,
});

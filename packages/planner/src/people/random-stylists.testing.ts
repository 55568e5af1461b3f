/*
 * Takes anybody from the plain arbitrary and gives them a style, a random history and settings.
 * The settings are drawn apart from the style and each may be missing, so a powerlifter may carry
 * only calisthenics settings, and the planner has to cope. anyStylist needs at least one style,
 * because fc.constantFrom refuses an empty list.
 */
import type {
  HybridCalisthenicsSettings,
  PlanBundleRequest,
  PowerliftingSettings,
  TrainingStyle,
} from '@velmo/contracts';
import { CALISTHENICS_LADDERS, EXERCISES } from '@velmo/exercise-catalog';
import fc from 'fast-check';
import { logged } from './history.testing';
import { NOW, PERSON_ID } from './people.testing';
import { anybody } from './random-people.testing';

const flag = fc.boolean();
/**
 * Draws whole milliseconds, both ends included, and shrinks towards the earlier one. from must not
 * lie after to.
 */
const instant = (from: string, to: string) =>
  fc.integer({ min: Date.parse(from), max: Date.parse(to) }).map((atMs) => new Date(atMs).toISOString());
/**
 * Ends at NOW, so that nobody began, or tested a max, in the future.
 */
const started = instant('2025-10-01T08:00:00.000Z', NOW);

/**
 * Steps run from 0 to 8 for each ladder, whatever its length, and ladders without a level are
 * common since at most eight are drawn.
 */
const calisthenics = fc.record({
  skills: fc.subarray(['handstand', 'front_lever', 'muscle_up', 'human_flag'] as const),
  levels: fc.dictionary(
    fc.constantFrom(...CALISTHENICS_LADDERS.map(({ id }) => id)),
    fc.record({
      step: fc.integer({ min: 0, max: 8 }),
      atUtc: started,
      source: fc.constant('check' as const),
    }),
    { maxKeys: 8 },
  ),
  weighted: flag,
  startedAtUtc: started,
  focus: fc.constantFrom('strength' as const, 'muscle' as const, 'endurance' as const),
  ladderVersion: fc.constant(2 as const),
});

const hybridCalisthenics: fc.Arbitrary<HybridCalisthenicsSettings> = fc.record({
  layout: fc.constantFrom('mixed', 'alternating'),
  bodyweightPatterns: fc.subarray(['pull', 'push', 'legs', 'core']),
});

/**
 * The three lifts draw from the same range independently, so a bench may well exceed the squat.
 */
const max = fc.record({
  kg: fc.integer({ min: 40, max: 260 }),
  source: fc.constant('tested' as const),
  atUtc: started,
});
/**
 * With no required keys any setting may be missing, but maxes come as all three or not at all.
 */
const powerlifting: fc.Arbitrary<PowerliftingSettings> = fc.record(
  {
    startedAtUtc: started,
    emphasis: fc.constantFrom('powerlifting', 'powerbuilding'),
    dosing: fc.constantFrom('rpe', 'percent'),
    maxes: fc.record({ squat: max, bench: max, deadlift: max }),
    meet: fc.record({
      dateUtc: instant('2026-02-25T08:00:00.000Z', '2026-05-20T08:00:00.000Z'),
      federation: fc.constant('ipf' as const),
      benchOnly: flag,
    }),
    spotter: flag,
    strongman: flag,
    testRequestedAtUtc: fc.constant('2026-02-27T08:00:00.000Z'),
  },
  { requiredKeys: [] },
);

/** What the person has done in the last weeks, whatever it was. */
const bodyweightAndBars = EXERCISES.filter(
  ({ modality, pattern }) =>
    modality === 'calisthenics' || (modality === 'resistance' && ['squat', 'hinge'].includes(pattern)),
).map(({ id }) => id);
/**
 * No sessions at all is possible, a session without exercises isn't. The load may be null for a
 * barbell or a number for a bodyweight exercise. One number of weeks is drawn for all sessions
 * together.
 */
const histories = fc
  .array(
    fc.tuple(
      fc.integer({ min: 1, max: 6 }),
      fc.dictionary(
        fc.constantFrom(...bodyweightAndBars),
        fc.tuple(fc.option(fc.integer({ min: 5, max: 120 })), fc.integer({ min: 1, max: 20 })),
        { minKeys: 1, maxKeys: 5 },
      ),
    ),
    { maxLength: 3 },
  )
  .chain((sessions) =>
    fc.integer({ min: 1, max: 6 }).map((weeks) => logged(PERSON_ID, NOW, weeks, sessions)),
  );

/** Anybody who trains in another way than by plain lifting. */
export const anyStylist = (...styles: TrainingStyle[]): fc.Arbitrary<PlanBundleRequest> =>
  fc
    .record({
      body: anybody,
      style: fc.constantFrom(...styles),
      events: histories,
      settings: fc.record({ calisthenics, hybridCalisthenics, powerlifting }, { requiredKeys: [] }),
    })
    .map(({ body, style, events, settings }) => ({
      ...body,
      events,
      profile: { ...body.profile, ...settings, style },
    }));

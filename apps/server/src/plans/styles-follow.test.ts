import type { PlanBundleRequest } from '@velmo/contracts';
import {
  CROSSFIT_BOX_TEMPLATE,
  exerciseById,
  HOME_BAR_TEMPLATE,
  ladderStepOf,
} from '@velmo/exercise-catalog';
import { harmfulTo, newCareMode, type PlanBlock, RUN_EXERCISES } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { type Athlete, mostOnLadder, type TrainedDay, trainedDays } from './people/athlete.testing';
import { NOW, person, placeWith } from './people/people.testing';

const WEEKS = 16;
const BEGINNER: Athlete = {
  benchKg: 60,
  bodyKg: 75,
  weeklyGain: 0.01,
  rates: true,
  ladders: { steps: { push: 1, pull: 1, row: 1, dip: 1, squat: 1 }, perWeek: 0.22 },
};

const lifeOf = (body: PlanBundleRequest): TrainedDay[] => trainedDays(body, BEGINNER, WEEKS);
const blocksOf = (days: readonly TrainedDay[]): readonly (PlanBlock & { readonly day: number })[] =>
  days.flatMap(({ workout }, day) => (workout?.plan.blocks ?? []).map((block) => ({ ...block, day })));

it('leads a beginner up the ladders of calisthenics, and seldom to what is still too hard', () => {
  const steps = blocksOf(
    lifeOf(person({ profile: { goal: 'calisthenics' }, equipment: placeWith(...HOME_BAR_TEMPLATE) })),
  ).flatMap(({ day, exerciseId, repRange, durationSeconds }) => {
    const place = ladderStepOf(exerciseId);
    const exercise = exerciseById(exerciseId);
    const most = exercise && mostOnLadder(exercise, BEGINNER, day);
    if (!place || !most) return [];
    return [
      { day, ladder: place.ladder.id, step: place.index, share: most / (durationSeconds ?? repRange[0]) },
    ];
  });
  const later = steps.filter(({ day }) => day >= 28);
  expect(later.filter(({ share }) => share < 0.5).length / later.length).toBeLessThan(0.05);
  for (const ladder of ['push', 'pull', 'squat']) {
    const reached = steps.filter((each) => each.ladder === ladder).map(({ step }) => step);
    expect(Math.max(...reached), ladder).toBeGreaterThanOrEqual(3);
  }
});

it('brings who begins to run to half an hour without a break', () => {
  const body = person({
    profile: { goal: 'cardio', durationMinutes: 30, favoriteExerciseIds: ['outdoor_run'] },
    equipment: placeWith(),
  });
  const runs = blocksOf(lifeOf(body)).filter(({ exerciseId }) => RUN_EXERCISES.includes(exerciseId));
  expect(runs[0]?.durationSeconds).toBeLessThanOrEqual(60);
  expect(runs.at(-1)).toMatchObject({ sets: 1, durationSeconds: 1800 });
});

it('gives CrossFit most of the time that was asked for, and its lifts loads that rise', () => {
  const days = lifeOf(
    person({
      profile: {
        style: 'crossfit',
        experience: 'intermediate',
        durationMinutes: 60,
        crossfit: { division: 'men' },
      },
      equipment: placeWith(...CROSSFIT_BOX_TEMPLATE),
    }),
  );
  const minutes = days.flatMap(({ workout }) =>
    workout?.plan.focus === 'crossfit' ? [workout.plan.estimatedSeconds / 60] : [],
  );
  expect(minutes.reduce((sum, each) => sum + each, 0) / minutes.length).toBeGreaterThan(45);
  const presses = blocksOf(days).flatMap(({ exerciseId, role, suggestedLoadKg }) =>
    exerciseId === 'barbell_bench' && !role && suggestedLoadKg ? [suggestedLoadKg] : [],
  );
  expect(presses.length).toBeGreaterThan(5);
  expect(presses.at(-1)).toBeGreaterThan(presses[0] ?? 0);
});

it('asks nothing of a hurt back that harms it, on any day', () => {
  const careMode = newCareMode({
    areas: ['lower_back', 'sciatica'],
    plan: 'alongside',
    sessionsPerWeek: 2,
    sessionMinutes: 20,
    now: NOW,
  });
  const body = person({ profile: { careMode } });
  const isHarmful = harmfulTo(body.profile, NOW);
  const planned = blocksOf(lifeOf(body)).flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? []);
  expect(planned.length).toBeGreaterThan(20);
  expect(planned.filter(isHarmful).map(({ id }) => id)).toEqual([]);
});

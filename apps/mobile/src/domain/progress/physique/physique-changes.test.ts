import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { testCheck } from './physique.testing';
import {
  withPhotoAnalysis,
  withPhysiqueCheck,
  withPhysiqueFocus,
  withPhysiqueSettings,
} from './physique-changes';
import { mayAnalyzePhotos } from './physique-checks';

const NOW = '2026-01-29T09:00:00.000Z';
const START = initialState();
const body = { sex: 'female', heightCm: 165, birthYear: 1990, context: 'none', goal: 'maintain' } as const;

it.each<[string, Partial<AppState>, boolean]>([
  ['an adult', { profile: { ...START.profile, adult: true, birthYear: 1990 } }, true],
  [
    'somebody who may turn 18 later this year',
    { profile: { ...START.profile, adult: true, birthYear: 2008 } },
    false,
  ],
  ['somebody who didn’t say that they are of age', { profile: { ...START.profile, adult: false } }, false],
  [
    'a girl of 15 by her food settings',
    { nutritionBody: { ...body, birthYear: 2011, targetsMode: 'smart' } },
    false,
  ],
  ['a pregnant woman', { nutritionBody: { ...body, context: 'pregnancy', targetsMode: 'smart' } }, false],
])('analyses photos of %s only where that is right, and only after they agreed', (_, changes, expected) => {
  const state = { ...START, ...changes };
  const agreed = withPhotoAnalysis(state, NOW);
  expect(mayAnalyzePhotos(agreed, NOW)).toBe(expected);
  expect(mayAnalyzePhotos(state, NOW)).toBe(false);
  const changed = withPhysiqueSettings(agreed, { everyWeeks: 6 });
  expect(withPhotoAnalysis(changed, undefined).physiqueSettings).toEqual({ everyWeeks: 6, reminders: true });
});

it('keeps the newest 60 check-ins, and tells which one led to a focus', () => {
  const checks = Array.from({ length: 60 }, () => testCheck(NOW));
  const { result } = testCheck(NOW);
  const photo = { id: 'photo', date: NOW, uri: 'photo.jpg', view: 'side' } as const;
  const state = withPhysiqueCheck(
    { ...START, physiqueChecks: checks },
    { id: 'new', result, baselineCheckId: null },
    [photo],
  );
  expect(state.physiqueChecks).toHaveLength(60);
  expect(state.physiqueChecks?.[0]).toBe(checks[1]);
  expect(state.physiqueChecks?.at(-1)).toMatchObject({ id: 'new', date: NOW, photoIds: { side: 'photo' } });

  const focused = withPhysiqueFocus(state, 'new', ['lats'], NOW);
  const [adjustment] = focused.profile.programAdjustments ?? [];
  expect(adjustment).toMatchObject({ muscles: ['lats'], source: 'physique' });
  expect(focused.physiqueChecks?.at(-1)?.appliedAdjustmentId).toBe(adjustment?.id);
  expect(withPhysiqueFocus(state, 'new', [], NOW)).toBe(state);
});

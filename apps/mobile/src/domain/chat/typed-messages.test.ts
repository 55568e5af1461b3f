import { createDefaultProfile } from '@velmo/training-engine';
import { expect, test } from 'vitest';
import { TYPED_MESSAGES } from './fixtures/typed-messages';
import { interpretCoachLocal, unhandledParts } from './interpret-coach-local';
import type { CoachLocalContext, CoachLocalResult } from './local-result';
import { isNutritionRequest } from './nutrition-words';

const PROFILE = { ...createDefaultProfile('2026-06-01T08:00:00.000Z'), daysPerWeek: 4, durationMinutes: 55 };
const REPLY = { ar: 'رد', en: 'reply' };
const CONTEXT: CoachLocalContext = {
  now: '2026-06-10T08:00:00.000Z',
  events: [],
  currentExerciseId: 'barbell_bench',
  weeklyReview: () => [REPLY],
  sessionReasons: () => [REPLY],
};

type Check = (result: CoachLocalResult, wanted: string, typed: string) => boolean;

const MEANINGS: Readonly<Record<string, Check>> = {
  emergency: ({ kind, safetyFlags, explanation }) =>
    kind === 'safety' && safetyFlags.includes('medical') && /urgent/.test(explanation.en),
  medical: ({ kind, safetyFlags }) => kind === 'safety' && !safetyFlags.includes('pain'),
  hurt: ({ safetyFlags, hints, clarification }, region) =>
    safetyFlags.some((flag) => flag === 'pain' || flag === 'injury') &&
    (region === '' ? clarification !== null : hints.painRegions.some((each) => each === region)),
  calm: ({ safetyFlags }) => safetyFlags.length === 0,
  sore: ({ hints }, muscle) => hints.todaySoreness?.some(({ muscleId }) => muscleId === muscle) ?? false,
  tired: ({ hints }) => hints.todayEnergy === 'low',
  lively: ({ hints }) => hints.todayEnergy !== 'low',
  energetic: ({ hints }) => hints.todayEnergy === 'high',
  sleepless: ({ hints }) => hints.todaySleep === 'poor',
  crowded: ({ hints }) => hints.crowdedGym === true,
  minutes: ({ hints, proposal }, minutes) =>
    (hints.todayDurationMinutes ?? proposal?.patch.durationMinutes) === Number(minutes),
};

test('x', () => {
  const bad: string[] = [];
  let n = 0;
  for (const [key, texts] of Object.entries(TYPED_MESSAGES)) {
    for (const text of texts) {
      n++;
      const r = interpretCoachLocal(text, PROFILE, CONTEXT);
      const h = Object.fromEntries(Object.entries(r.hints).filter(([, v]) => v && (!Array.isArray(v) || v.length)));
      bad.push(`${key} | ${text} => ${r.kind} ${r.safetyFlags} ${JSON.stringify(h)} ${JSON.stringify(r.proposal?.patch ?? '')?.slice(0, 150)} ${r.swap?.exerciseId ?? ''} ${r.clarification?.en ?? ''}`);
    }
  }
  console.log(bad.join('\n'));
});

import type { SetEvent } from '@velmo/contracts';
import { createSetEvent } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { prefillLoad } from '../../basics/units/load-units';
import { loadJumpOf, loadJumpText } from './load-jump';

const NOW = '2026-03-08T12:00:00.000Z';

const bench = (id: number, occurredAtUtc: string, pounds: number): SetEvent => {
  const set = createSetEvent({
    id: `00000001-0000-4000-8000-00000000000${id}`,
    sessionId: `00000002-0000-4000-8000-00000000000${id}`,
    userId: 'me',
    exerciseId: 'barbell_bench',
    occurredAtUtc,
    reps: 5,
    rir: 1,
  });
  return { ...set, load: { ...set.load, value: pounds, unit: 'lb' } };
};

it('speaks of a jump in loads that a gym with pounds has', () => {
  const jump = loadJumpOf(bench(2, NOW, 225), [bench(1, '2026-03-05T12:00:00.000Z', 175)], NOW);
  if (!jump) throw new Error('It is far heavier');
  expect(loadJumpText(jump, 'lb', (_, en) => en, 'en')).toMatch(
    /^That's about 29% above .* for 5 reps\..* Try 180 lb first;/,
  );
  expect(loadJumpText(jump, 'kg', (ar) => ar, 'ar-EG')).toContain('جرّب ٨٢٫٥ كجم الأول');
});

it('asks whether a load of ten times as much was mistyped, instead of warning of an injury', () => {
  const jump = loadJumpOf(bench(2, NOW, 1750), [bench(1, '2026-03-05T12:00:00.000Z', 175)], NOW);
  if (!jump) throw new Error('It is far heavier');
  expect(loadJumpText(jump, 'lb', (_, en) => en, 'en')).toMatch(/a digit too many/);
  expect(prefillLoad(jump.saferKg, 'lb', 'barTotal').value).toBe(175);
});

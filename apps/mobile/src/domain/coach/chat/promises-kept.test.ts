import type { ProgramAdjustment } from '@velmo/contracts';
import { createDefaultProfile } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { interpretCoachLocal } from './interpret-coach-local';

const read = (message: string, adjustment: Partial<ProgramAdjustment>) => {
  const held: ProgramAdjustment = {
    ...{ id: 'held', kind: 'focusMuscle', muscles: [], exerciseIds: [], regions: [], source: 'coach_local' },
    ...{ startsAtUtc: '2027-01-26T06:00:00.000Z', endsAtUtc: '2027-02-16T06:00:00.000Z' },
    ...adjustment,
  };
  const profile = { ...createDefaultProfile(), programAdjustments: [held] };
  return interpretCoachLocal(message, profile, { now: '2027-01-29T06:00:00.000Z' });
};

describe('what the user agreed to days ago', () => {
  it.each(['end the chest focus', 'كفاية تركيز على الصدر', 'مش عايز تركيز على الصدر'])(
    'is ended by "%s"',
    (message) => {
      const { proposal } = read(message, { muscles: ['chest'] });
      expect(proposal?.patch).toEqual({ programAdjustments: { endIds: ['held'] } });
    },
  );

  it('makes way for the contrary', () => {
    const { proposal } = read('train my chest less for 2 weeks', { muscles: ['chest'] });
    expect(proposal?.patch.programAdjustments).toMatchObject({
      add: [{ kind: 'reduceMuscle', muscles: ['chest'] }],
      endIds: ['held'],
    });
  });

  it('is taken back by who wants squats again', () => {
    const { actions } = read('I want squats again', {
      kind: 'avoidExercise',
      exerciseIds: ['barbell_squat'],
    });
    expect(actions?.actions).toMatchObject([{ include: ['barbell_squat'], exclude: [] }]);
  });
});

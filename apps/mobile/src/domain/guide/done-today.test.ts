/*
 * Checks what is said after a workout and whether pain is still to be asked about. Each test
 * builds a state from sample sessions and sets, all on 2 March, and reads the result through the
 * exported functions. Praise is compared by its English text, so a change of wording has to be
 * made here too.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../state/initial-state';
import { sampleSession, sampleSet } from '../../state/samples';
import { testBlock } from '../workout/sample-workout.testing';
import { doneText, isPainUntold, wasLastPainful } from './done-today';

/**
 * The time is both start and finish, 40 seconds apart, so it alone decides which workout was the
 * last.
 */
const at = (time: string, id: number, focus = 'upper') => {
  const session = sampleSession(id, {
    status: 'completed',
    startedAt: `2026-03-02T${time}:00.000Z`,
    finishedAt: `2026-03-02T${time}:40.000Z`,
  });
  return { ...session, plan: { ...session.plan, focus } };
};

it('praises the last workout for what it was, and no pain', () => {
  const [morning, evening, stretches] = [at('08:00', 1), at('18:00', 2), at('20:00', 3, 'stretch')];
  // This set belongs to session 1, the morning, and stays in the state whichever sessions are
  // passed.
  const painful = sampleSet(1, 1, { painReported: true });
  const told = (...sessions: readonly (typeof morning)[]) => {
    const state = { ...initialState(), sessions, sets: [painful] };
    return [doneText(state).praise.en, wasLastPainful(state)];
  };
  expect(told(morning)).toEqual(['Rest the part that hurts.', true]);
  // The evening is passed first and still counts as the last: the time decides, not the place in
  // the list. The morning's pain no longer matters then.
  expect(told(evening, morning)).toEqual(['Strong work. Eat well and sleep well.', false]);
  const cardio = at('21:00', 4, 'cardio');
  // Cardio is praised as easy here because its blocks are of easy intensity; stretching needs no
  // such change.
  const blocks = cardio.plan.blocks.map((block) => ({ ...block, intensity: 'easy' as const }));
  const walk = { ...cardio, plan: { ...cardio.plan, blocks } };
  const eased = ['All done. Every bit of movement counts.', false];
  expect([told(morning, stretches), told(morning, walk)]).toEqual([eased, eased]);
});

it('praises nobody for a whole workout who left most of it undone', () => {
  const session = at('08:00', 1);
  const blocks = [testBlock('db_bench', { sets: 3 })];
  const setsOf = (done: number) =>
    [1, 2, 3].map((id) =>
      sampleSet(id, 1, { exerciseId: 'db_bench', completion: id <= done ? 'completed' : 'planned' }),
    );
  const praise = (done: number) =>
    doneText({
      ...initialState(),
      sessions: [{ ...session, plan: { ...session.plan, blocks } }],
      sets: setsOf(done),
    }).praise.en;
  // Half of three sets is 1.5: one done set falls below it and counts as cut short, two don't.
  expect([praise(1), praise(2)]).toEqual(['What you did is saved.', 'Strong work. Eat well and sleep well.']);
});

it('asks on the day after a pain until it is told', () => {
  const now = '2026-03-03T09:00:00.000Z';
  const sets = [sampleSet(1, 1, { painReported: true })];
  const hurt = { ...initialState(), sessions: [at('08:00', 1)], sets };
  const told = { localDay: '2026-03-03', painPatterns: ['squat'] };
  // An injury stops the question only if it starts after the workout finished, on 2 March at
  // 08:00:40. One noted on 1 March says nothing of the new pain, so the question stays; one from
  // the morning of 3 March answers it.
  const spared = (startsAtUtc: string) => ({
    ...hurt,
    profile: {
      ...hurt.profile,
      programAdjustments: [
        {
          id: 'knee',
          kind: 'injury' as const,
          muscles: [],
          exerciseIds: [],
          regions: ['knee' as const],
          startsAtUtc,
          endsAtUtc: null,
          source: 'user' as const,
        },
      ],
    },
  });
  expect(isPainUntold(hurt, now)).toBe(true);
  expect(isPainUntold({ ...hurt, nextSessionOverride: told }, now)).toBe(false);
  expect(isPainUntold(spared('2026-03-01T09:00:00.000Z'), now)).toBe(true);
  expect(isPainUntold(spared('2026-03-03T08:00:00.000Z'), now)).toBe(false);
});

/*
 * Checks how a typed weight becomes a judged starting lift, and that the first load shown for it
 * agrees with the real plan. A draft is opened with liftDraft, changed as a user would change it,
 * and passed to judgeLift. The planner then runs on the same lifts, so the two calculations cannot
 * drift apart unnoticed.
 */
import { planDays, soundRequest } from '@velmo/planner';
import { person } from '@velmo/planner/testing/people';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { judgeLift, type LiftDraft, liftDraft } from './lift-draft';

const NOW = '2026-12-23T10:00:00.000Z';
const state = initialState();
/**
 * Without equipment every way to lift is possible, so a new draft takes the first variation of its
 * slot.
 */
const fresh = { unit: 'kg', equipment: undefined, nowUtc: NOW } as const;
const judge = (changes: Partial<LiftDraft>, slot: LiftDraft['slot'] = 'bench') =>
  judgeLift({ ...liftDraft(slot, undefined, fresh), ...changes }, state, {
    id: 'lift',
    source: 'settings_self_report',
    nowUtc: NOW,
  });

// Text that gives no number from 0 to 900 yields no judgement at all, hence undefined for "901". A
// readable number that cannot be right, such as 401, is judged wrong, and whether it is unusual is
// then not asked.
it.each([
  ['', undefined],
  ['901', undefined],
  ['15', 'wrong'],
  ['20', 'usual'],
  ['60', 'usual'],
  ['100', 'unusual'],
  ['401', 'wrong'],
])('a beginner who types "%s" for the bench has a number that is %s', (typed, expected) => {
  const judged = judge({ typed });
  const verdict = judged?.isWrong ? 'wrong' : judged?.isUnusual ? 'unusual' : 'usual';
  expect(judged && verdict).toBe(expected);
});

it('reads the same number in another unit, and keeps what was typed', () => {
  // 60 lb are 27.2155 kg, stored as 27.22, while entered keeps the 60.
  expect(judge({ typed: '60', unit: 'lb' })?.lift).toMatchObject({
    loadKg: 27.22,
    entered: { value: 60, unit: 'lb' },
  });
});

it('says what the first workout starts with, which pull-ups leave open', () => {
  const bench = judge({ typed: '60' })?.first;
  expect(bench?.startKg).toBeGreaterThan(20);
  expect(bench?.startKg).toBeLessThan(60);
  // Zero is a valid entry here. The prescription exists, but its load is null.
  expect(judge({ typed: '0', exerciseId: 'pullup' }, 'pulldown')?.first?.startKg).toBeNull();
});

it.each(['hypertrophy', 'strength', 'endurance'] as const)(
  'promises for %s what the first week then asks for',
  (goal) => {
    const { profile, equipment } = person({
      profile: { goal, experience: 'intermediate', durationMinutes: 60 },
    });
    const trained = { ...state, profile, equipment };
    const entered = (['bench', 'squat', 'deadlift', 'pulldown'] as const).map((slot) =>
      judgeLift(
        { ...liftDraft(slot, undefined, fresh), typed: slot === 'deadlift' ? '110' : '60' },
        trained,
        {
          id: slot,
          source: 'onboarding_self_report',
          nowUtc: NOW,
        },
      ),
    );
    const startingLifts = entered.flatMap((judged) => judged?.lift ?? []);
    // The lifts enter the profile only now; they were judged against a profile without them, as
    // during entry.
    const week = planDays(soundRequest({ equipment, now: NOW, profile: { ...profile, startingLifts } }));
    const blocks = week.flatMap(({ decision }) => (decision.kind === 'workout' ? decision.plan.blocks : []));
    const compared = entered.flatMap((judged) => {
      const block = blocks.find(({ exerciseId }) => exerciseId === judged?.lift.exerciseId);
      const { startKg, reps } = judged?.first ?? {};
      // A lift that the week does not contain is skipped, as there is nothing to compare it with.
      return block ? [[`${startKg} × ${reps}`, `${block.suggestedLoadKg} × ${block.repRange[0]}`]] : [];
    });
    // Without this, a week with none of the lifts would pass with no comparison made.
    expect(compared.length).toBeGreaterThan(1);
    for (const [promised, planned] of compared) expect(planned).toBe(promised);
  },
);

it('opens a stored lift as it was entered, and a new one with what the place has', () => {
  const { lift } = judge({ typed: '62.25', rir: 1, isConfirmed: true }) ?? {};
  // The unit of the stored entry wins over the lb setting, as 62.25 would otherwise be read as
  // pounds.
  expect(liftDraft('bench', lift, { ...fresh, unit: 'lb' })).toMatchObject({
    typed: '62.25',
    unit: 'kg',
    rir: 1,
    isConfirmed: true,
    changedAtUtc: NOW,
  });
  // With dumbbells and a bench but no barbell, the first variation that the equipment allows is
  // taken.
  const dumbbells = { ...state.equipment, availability: { dumbbells: 'present', bench: 'present' } } as const;
  expect(liftDraft('bench', undefined, { ...fresh, equipment: dumbbells }).exerciseId).toBe('db_bench');
});

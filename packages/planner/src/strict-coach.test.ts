/*
 * Holds the first weeks of several people from LIVES against what a strict coach would object to.
 * The sessions come from playing those weeks through trainedDays and dropping the light days, and
 * most checks then look at the lifts alone, which are the blocks without a role. Where a check
 * expects to find nothing wrong, the number of lifts is tested first, as an empty list would pass
 * too.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import type { PlanBlock, SessionPlan } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { trainedDays } from './people/athlete.testing';
import { LIVES } from './people/lives.testing';

const LIGHT_DAYS: readonly string[] = ['cardio', 'mobility', 'stretch', 'functional', 'care'];

/** The lifting sessions of somebody's first weeks. */
function sessionsOf(who: keyof typeof LIVES, weeks = 1): SessionPlan[] {
  const { body, athlete } = LIVES[who];
  // Days without a workout give an empty list and so vanish here.
  const plans = trainedDays(body, athlete, weeks).flatMap(({ workout }) => workout?.plan ?? []);
  return plans.filter(({ focus }) => !LIGHT_DAYS.includes(focus));
}

const exerciseOf = ({ exerciseId }: PlanBlock) => exerciseById(exerciseId);
/**
 * Blocks with a role, such as warm-ups, are left out, and so are ids that the catalog doesn't
 * know.
 */
const liftsOf = (sessions: readonly SessionPlan[]) =>
  sessions.flatMap(({ blocks }) =>
    blocks.filter(({ role }) => !role).flatMap((block) => exerciseOf(block) ?? []),
  );

it.each<keyof typeof LIVES>([
  'a wheelchair user with dumbbells, bands and a cable',
  'somebody in a gym whose left leg carries nothing',
  'a lifter of many years on six days',
  'a woman who begins CrossFit in a box',
])('lets %s begin no workout cold', (who) => {
  const warmups = sessionsOf(who, 2).map(
    ({ blocks }) => blocks.filter(({ role }) => role === 'warmup').length,
  );
  // The smallest count decides, so a single session with fewer than two warm-up blocks fails.
  expect(Math.min(...warmups)).toBeGreaterThan(1);
});

it('has a squat with a load for a bar without a rack', () => {
  const squats = liftsOf(sessionsOf('a man at home with a bar and 40 kg of plates')).filter(
    ({ pattern, loadSemantics }) => pattern === 'squat' && loadSemantics === 'barTotal',
  );
  expect(squats).not.toEqual([]);
});

it('spares who begins a workout of pairs and circuits', () => {
  // The list has to be there and be empty; a first session without the field would fail as well.
  const [first] = sessionsOf('a woman who begins calisthenics at home');
  expect(first?.exerciseGroups).toEqual([]);
});

it('stands nobody who is pregnant on one leg', () => {
  const lifts = liftsOf(sessionsOf('a woman in month seven who has lifted for years', 4));
  expect(lifts.length).toBeGreaterThan(20);
  expect(lifts.filter(({ demands }) => demands.includes('onOneLeg'))).toEqual([]);
});

it('leaves the second day of a muscle its share of the week', () => {
  const setsOf = ({ blocks }: SessionPlan) =>
    blocks.filter(({ role }) => !role).reduce((total, { sets }) => total + sets, 0);
  const sessions = sessionsOf('a lifter of many years on six days');
  // The first three sessions are the first round of the week. Each later one is divided by the
  // earliest session of the same focus: 7 sets after 10 give 0.7 and pass, 6 give 0.6 and fail.
  const shares = sessions.slice(3).map((second) => {
    const first = sessions.find(({ focus }) => focus === second.focus);
    return first ? setsOf(second) / setsOf(first) : 0;
  });
  // Holds only if the week has exactly six lifting sessions.
  expect(shares).toHaveLength(3);
  expect(Math.min(...shares)).toBeGreaterThan(0.6);
});

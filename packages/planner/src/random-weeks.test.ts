import { crossfitMovement, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import { RUN_EXERCISES, type SessionPlan, wodOfPlan, worksSoreArea } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { type TrainedDay, trainedDays } from './people/athlete.testing';
import { KINDS, type Kind, type RandomLife, randomLife } from './people/random-lives.testing';

const PEOPLE_OF_A_KIND = 8;
const WEEKS = 2;
const STRENGTHLESS: readonly string[] = ['cardio', 'mobility', 'stretch', 'functional', 'care', 'chair'];

type Lived = RandomLife & { readonly days: readonly TrainedDay[] };

/** The same people in each run, so that a fault comes with a name that finds it again. */
const livesOf = (kind: Kind): Lived[] =>
  Array.from({ length: PEOPLE_OF_A_KIND }, (_, place) => {
    const life = randomLife(KINDS.indexOf(kind) + KINDS.length * (place + 50));
    return { ...life, days: trainedDays(life.body, life.athlete, WEEKS) };
  });

/** What coaches have found wrong, each with the name of the person. */
const faultsOf = (lives: readonly Lived[], faults: (life: Lived) => readonly string[]): string[] =>
  lives.flatMap((life) => faults(life).map((fault) => `${life.name}: ${fault}`));

const plansOf = ({ days }: Lived): SessionPlan[] => days.flatMap(({ workout }) => workout?.plan ?? []);
const strengthOf = (life: Lived): SessionPlan[] =>
  plansOf(life).filter(({ focus }) => !STRENGTHLESS.includes(focus));
const exercisesOf = ({ blocks }: SessionPlan) =>
  blocks.filter(({ role }) => !role).flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? []);
const has = (plan: SessionPlan, ...patterns: string[]): boolean =>
  exercisesOf(plan).some(({ pattern }) => patterns.includes(pattern));

describe('weeks of people as coaches meet them', () => {
  it('CrossFit puts nothing into a falling scheme that goes only a few times', () => {
    const faults = faultsOf(livesOf('crossfit'), (life) =>
      plansOf(life).flatMap((plan) => {
        const wod = wodOfPlan(plan);
        const level = { foundations: 0, scaled: 1, rx: 2 }[wod?.tier ?? 'rx'];
        return (wod?.movements ?? []).flatMap(({ exerciseId }) => {
          const usual = crossfitMovement(exerciseId)?.dose[level] ?? 0;
          const most = Math.max(0, ...(wod?.scheme ?? []));
          return most > 2.5 * usual ? [`${most} × ${exerciseId}`] : [];
        });
      }),
    );
    expect(faults).toEqual([]);
  });

  it('calisthenics with a bar pulls wherever it pushes, and hangs before anybody lowers themselves from it', () => {
    const faults = faultsOf(livesOf('calisthenics'), (life) => {
      const { experience } = life.body.profile;
      if (life.body.equipment.availability.pullup_bar !== 'present') return [];
      const pulls = strengthOf(life).flatMap(exercisesOf);
      const first = pulls.find(({ id }) => ladderStepOf(id)?.ladder.id === 'pull');
      const isTooHard = experience === 'beginner' && first?.id === 'negative_pullup';
      const unbalanced = strengthOf(life).filter(
        (plan) =>
          plan.focus !== 'push' &&
          has(plan, 'horizontal_push', 'vertical_push', 'dip') &&
          !has(plan, 'horizontal_pull', 'vertical_pull'),
      );
      return [...unbalanced.map(({ id }) => `no pull in ${id}`), ...(isTooHard ? [first.id] : [])];
    });
    expect(faults).toEqual([]);
  });

  it('a long run is longer than any other', () => {
    const faults = faultsOf(livesOf('runner'), (life) =>
      [0, 1].flatMap((week) => {
        const runs = life.days
          .filter((day) => day.week === week)
          .flatMap(({ workout }) => workout?.plan ?? [])
          .flatMap(({ title, blocks }) =>
            blocks
              .filter(({ exerciseId }) => RUN_EXERCISES.includes(exerciseId))
              .map(({ estimatedSeconds }) => ({ isLong: title.en === 'Long run', estimatedSeconds })),
          );
        const longest = Math.max(...runs.map(({ estimatedSeconds }) => estimatedSeconds));
        return runs.some(({ isLong, estimatedSeconds }) => isLong && estimatedSeconds < longest)
          ? [`week ${week + 1}`]
          : [];
      }),
    );
    expect(faults).toEqual([]);
  });

  it('who trains for the heart does more for it than they lift', () => {
    const faults = faultsOf(livesOf('cardio'), (life) => {
      const minutesOf = (...modalities: string[]) =>
        plansOf(life)
          .flatMap(({ blocks }) => blocks)
          .filter(({ exerciseId }) => modalities.includes(exerciseById(exerciseId)?.modality ?? ''))
          .reduce((sum, { estimatedSeconds }) => sum + estimatedSeconds / 60, 0);
      const cardio = Math.round(minutesOf('cardio'));
      const lifting = Math.round(minutesOf('resistance', 'calisthenics', 'stability'));
      return cardio < lifting ? [`${cardio} minutes of cardio, ${lifting} of lifting`] : [];
    });
    expect(faults).toEqual([]);
  });

  it('a sore area is neither pressed nor squatted with in two sessions that follow each other closely', () => {
    const faults = faultsOf(livesOf('care'), ({ days, body }) =>
      days.flatMap(({ date, workout }, day) => {
        const before = [days[day - 1], days[day - 2]].flatMap((each) => each?.workout?.plan ?? []);
        const soreOf = (plan: SessionPlan, ...patterns: string[]) =>
          !STRENGTHLESS.includes(plan.focus) &&
          exercisesOf(plan).some(
            (each) => patterns.includes(each.pattern) && worksSoreArea(each, body.profile),
          );
        return [
          ['horizontal_push', 'vertical_push', 'dip'],
          ['squat', 'lunge', 'knee_extension'],
        ].flatMap((work) =>
          workout && soreOf(workout.plan, ...work) && before.some((plan) => soreOf(plan, ...work))
            ? [`${date} ${work[0]}`]
            : [],
        );
      }),
    );
    expect(faults).toEqual([]);
  });
});

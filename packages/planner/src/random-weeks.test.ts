/*
 * Lets generated people of several kinds train for some weeks and looks through their plans for
 * faults that a coach would notice. Each test names a kind, a number of weeks and a range of
 * people, and gives a function that turns one life into fault texts. The texts are gathered with
 * the person's name and compared with an empty list, so a failure shows at once who has which
 * fault.
 */
import { crossfitMovement, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import { type SessionPlan, wodOfPlan, worksSoreArea } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { type TrainedDay, trainedDays } from './people/athlete.testing';
import { KINDS, type Kind, type RandomLife, randomLife } from './people/random-lives.testing';

/**
 * Sessions with one of these as their focus are left out where a test judges strength work.
 */
const STRENGTHLESS: readonly string[] = ['cardio', 'mobility', 'stretch', 'functional', 'care', 'chair'];

type Lived = RandomLife & { readonly days: readonly TrainedDay[] };

/** People of one kind by their numbers, which find them again. */
const livesOf = (kind: Kind, weeks: number, first: number, count: number): Lived[] =>
  Array.from({ length: count }, (_, place) => {
    // Numbers of one kind lie KINDS.length apart, so two kinds never share a person. With five
    // kinds, the kind at index 2 and a first of 10 give 52, 57, 62 and so on.
    const life = randomLife(KINDS.indexOf(kind) + KINDS.length * (first + place));
    return { ...life, days: trainedDays(life.body, life.athlete, weeks) };
  });

/** What coaches have found wrong, each with the name of the person. */
const faultsOf = (lives: readonly Lived[], faults: (life: Lived) => readonly string[]): string[] =>
  lives.flatMap((life) => faults(life).map((fault) => `${life.name}: ${fault}`));

const plansOf = ({ days }: Lived): SessionPlan[] => days.flatMap(({ workout }) => workout?.plan ?? []);
const strengthOf = (life: Lived): SessionPlan[] =>
  plansOf(life).filter(({ focus }) => !STRENGTHLESS.includes(focus));
/**
 * Blocks with any role are left out, and so are ids that the catalog doesn't know.
 */
const exercisesOf = ({ blocks }: SessionPlan) =>
  blocks.filter(({ role }) => !role).flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? []);
const has = (plan: SessionPlan, ...patterns: string[]): boolean =>
  exercisesOf(plan).some(({ pattern }) => patterns.includes(pattern));

describe('weeks of people as coaches meet them', () => {
  it('CrossFit puts nothing into a falling scheme that goes only a few times, and changes its form each day', () => {
    const faults = faultsOf(livesOf('crossfit', 5, 13, 7), ({ days }) => {
      // Days without a workout keep their place as undefined, so that the index still points to
      // the day before when forms are compared.
      const wods = days.map(({ workout }) => workout && wodOfPlan(workout.plan));
      return wods.flatMap((wod, day) => {
        // The tier becomes the index into a movement's doses. Without a workout the fallback
        // doesn't matter, since there are no movements to check.
        const level = { foundations: 0, scaled: 1, rx: 2 }[wod?.tier ?? 'rx'];
        const most = Math.max(0, ...(wod?.scheme ?? []));
        // The largest round counts: in 21-15-9 that is 21, too many for a movement with a dose of
        // 8, whose limit is 20. A movement without a known dose has a limit of 0 and is reported
        // too.
        const tooMany = (wod?.movements ?? []).filter(
          ({ exerciseId }) => most > 2.5 * (crossfitMovement(exerciseId)?.dose[level] ?? 0),
        );
        const isSameForm = wod && wod.format === wods[day - 1]?.format;
        return [
          ...tooMany.map(({ exerciseId }) => `${most} × ${exerciseId}`),
          ...(isSameForm ? [`${wod.format} again on day ${day}`] : []),
        ];
      });
    });
    expect(faults).toEqual([]);
  });

  it('calisthenics with a bar pulls wherever it pushes, and hangs before anybody lowers themselves from it', () => {
    const faults = faultsOf(livesOf('calisthenics', 2, 10, 8), (life) => {
      const { experience } = life.body.profile;
      // Without a bar there may be nothing to pull on, so these people are not judged.
      if (life.body.equipment.availability.pullup_bar !== 'present') return [];
      const pulls = strengthOf(life).flatMap(exercisesOf);
      // Only the first exercise on the pull ladder counts; a beginner may come to lowering later,
      // but not start with it.
      const first = pulls.find(({ id }) => ladderStepOf(id)?.ladder.id === 'pull');
      const isTooHard = experience === 'beginner' && first?.id === 'negative_pullup';
      // Sessions with a push focus may push without pulling, as their counterpart comes on another
      // day.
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

  it('who trains for the heart does more for it than they lift', () => {
    const faults = faultsOf(livesOf('cardio', 2, 50, 8), (life) => {
      const minutesOf = (...modalities: string[]) =>
        plansOf(life)
          .flatMap(({ blocks }) => blocks)
          .filter(({ exerciseId }) => modalities.includes(exerciseById(exerciseId)?.modality ?? ''))
          .reduce((sum, { estimatedSeconds }) => sum + estimatedSeconds / 60, 0);
      // Both sums are rounded to whole minutes before they are compared, and a tie passes.
      const cardio = Math.round(minutesOf('cardio'));
      const lifting = Math.round(minutesOf('resistance', 'calisthenics', 'stability'));
      return cardio < lifting ? [`${cardio} minutes of cardio, ${lifting} of lifting`] : [];
    });
    expect(faults).toEqual([]);
  });

  it('a sore area is neither pressed nor squatted with in two sessions that follow each other closely', () => {
    const faults = faultsOf(livesOf('care', 2, 50, 8), ({ days, body }) =>
      days.flatMap(({ date, workout }, day) => {
        // The two entries before this one are looked at; at the start of the list they are
        // undefined and add nothing.
        const before = [days[day - 1], days[day - 2]].flatMap((each) => each?.workout?.plan ?? []);
        const soreOf = (plan: SessionPlan, ...patterns: string[]) =>
          !STRENGTHLESS.includes(plan.focus) &&
          exercisesOf(plan).some((each) => patterns.includes(each.pattern) && worksSoreArea(each, body));
        // Pressing and leg work are judged apart, so pressing one day and squatting the next is no
        // fault. The first pattern of a group stands for it in the text.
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

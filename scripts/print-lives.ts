/*
 * Plays the weeks of people who do what the plans say, and prints what they get of each exercise and what they make of it:
 * npx tsx scripts/print-lives.ts WORD WEEKS
 */
import type { SetEvent } from '../packages/contracts/src';
import { exerciseById } from '../packages/exercise-catalog/src';
import { type TrainedDay, trainedDays } from '../packages/planner/src/people/athlete.testing';
import { LIVES, type Life } from '../packages/planner/src/people/lives.testing';
import { type PlanBlock, setsByMuscle } from '../packages/training-engine/src';

/**
 * Without a WORD every life is played, as each name includes the empty string.
 */
const [wanted = '', weeks = '8'] = process.argv.slice(2);

for (const [name, { body, athlete }] of Object.entries<Life>(LIVES)) {
  if (!name.includes(wanted)) continue;
  console.log(`\n━━ ${name}`);
  const days = trainedDays(body, athlete, Number(weeks));
  // Only the first seven days are printed in full, rest days left out; the lines after them cover
  // all the weeks.
  for (const day of days.slice(0, 7)) if (day.workout) console.log(dayText(day));
  for (const [exercise, times] of timesByExercise(days)) console.log(`${exercise}: ${times.join(' | ')}`);
  for (const [muscle, sets] of setsByWeek(days)) console.log(`${muscle}: ${sets.join(' ')} sets a week`);
}

/**
 * Gives the plan's stated minutes beside its own estimate, turned from seconds into minutes, so
 * that the two can be compared.
 */
function dayText({ date, workout }: TrainedDay): string {
  const { title, blocks, durationMinutes, estimatedSeconds } = workout?.plan ?? {};
  const exercises = blocks?.map((block) => `${nameOf(block)} ${amountOf(block)}`).join(', ');
  return `${date} ${title?.en}, ${durationMinutes} min (takes ${Math.round((estimatedSeconds ?? 0) / 60)}): ${exercises}`;
}

/**
 * Collects one entry for each time an exercise was planned, in the order of the days. The key is
 * the printed name, so exercises that share a name would share a line.
 */
function timesByExercise(days: readonly TrainedDay[]): Map<string, string[]> {
  const times = new Map<string, string[]>();
  for (const { week, workout, sets } of days) {
    for (const block of workout?.plan.blocks ?? []) {
      if (block.role === 'warmup' || block.role === 'cooldown') continue;
      // Sets of the right side are left out, so that work done side by side isn't listed twice.
      const done = sets.filter(({ exerciseId, side }) => exerciseId === block.exerciseId && side !== 'right');
      const time = `${week + 1}. ${amountOf(block)}, ${block.targetRir} left → ${done.map(setText).join(' ')}`;
      times.set(nameOf(block), [...(times.get(nameOf(block)) ?? []), time]);
    }
  }
  return times;
}

/**
 * Each muscle gets a number for every week, 0 where it wasn't trained, so the columns line up.
 * Sums are rounded: 2.5 sets show as 3.
 */
function setsByWeek(days: readonly TrainedDay[]): Map<string, number[]> {
  const byWeek = Array.from({ length: Number(weeks) }, (_, week) =>
    setsByMuscle(days.flatMap((day) => (day.week === week ? day.sets : []))),
  );
  const muscles = new Set(byWeek.flatMap((week) => [...week.keys()]));
  return new Map(
    [...muscles].map((muscle) => [muscle, byWeek.map((week) => Math.round(week.get(muscle) ?? 0))]),
  );
}

/**
 * Yields "3 × 8–12 at 40 kg" for repetitions and "3 × 30 s" for a timed exercise without a
 * suggested load.
 */
function amountOf({ sets, repRange, durationSeconds, suggestedLoadKg }: PlanBlock): string {
  const amount = durationSeconds === null ? repRange.join('–') : `${durationSeconds} s`;
  return `${sets} × ${amount}${suggestedLoadKg === null ? '' : ` at ${suggestedLoadKg} kg`}`;
}

/**
 * 40 kg lifted ten times with two left reads "40kg×10@2"; without a load it is "×10@2", and an
 * unknown `rir` drops the last part. Sets without repetitions show their seconds alone.
 */
function setText({ load, reps, durationSeconds, rir }: SetEvent): string {
  if (reps === null) return `${durationSeconds} s`;
  return `${load.value ?? ''}${load.value === null ? '' : load.unit}×${reps}${rir === null ? '' : `@${rir}`}`;
}

/**
 * An exercise that the catalog doesn't have is printed by its id.
 */
function nameOf({ exerciseId }: PlanBlock): string {
  return exerciseById(exerciseId)?.name.en ?? exerciseId;
}

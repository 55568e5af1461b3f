/*
 * Times the progress rules on one long log of sets, built once and shared by each run. Every entry
 * pairs a group of rules with the same yardstick, parsing that log from its JSON text. The log and
 * profile stay the same between runs while the moment asked about moves on.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { createDefaultProfile } from '../profile/profile';
import { longLog } from '../testing/long-log.testing';
import { assessDeloadNeed } from './lighter-weeks/deload-assessment';
import { exerciseMastery } from './mastery/exercise-mastery';
import { deriveMuscleMilestones, muscleMastery } from './muscles/muscle-practice';
import { missedWorkoutRecovery } from './regularity/missed-workouts';
import { progressionTracks } from './strength/progression-tracks';
import { weeklyEffortReport } from './weekly-effort';

const { events, now } = longLog(25_000);
const text = JSON.stringify(events);
const profile = createDefaultProfile();
const bench = exerciseById('barbell_bench');
const yardstick = () => JSON.parse(text);

let count = 0;
/** A moment later each time, as on a screen that is looked at. */
const later = () => {
  // The first call gives one millisecond after the end of the log and the second two, so no two
  // runs ask the same question.
  count += 1;
  return new Date(Date.parse(now) + count).toISOString();
};

const rules = {
  'effort, lighter weeks and progress': () => {
    const question = { events, profile, userId: profile.id, now: later() };
    return [weeklyEffortReport(question), assessDeloadNeed(question), progressionTracks(question)];
  },
  'missed workouts': () => missedWorkoutRecovery({ profile, events, now: later() }),
  'mastery and milestones': () => {
    const question = { events, userId: profile.id, now: later() };
    // Without a catalog entry this is undefined, and the other two rules still run.
    const exercise = bench && exerciseMastery({ ...question, exercise: bench });
    return [exercise, muscleMastery(question), deriveMuscleMilestones(question)];
  },
};

export default Object.entries(rules).map(([name, run]) => ({
  name: `${name} of five years, a moment later`,
  run,
  yardstick,
  limit: 0.3,
}));

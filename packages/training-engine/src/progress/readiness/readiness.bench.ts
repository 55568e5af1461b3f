/*
 * Times the work from a raw log to readiness and a week's plan, with parsing the same log from
 * JSON as the yardstick to measure it against.
 */
import { EXERCISES } from '@velmo/exercise-catalog';
import { createDefaultProfile } from '../../profile/profile';
import { DEFAULT_CONFIG } from '../../set-log/engine-config';
import { latestSetEvents } from '../../set-log/performed-sets';
import { projectHistory } from '../../set-log/projection';
import { longLog } from '../../testing/long-log.testing';
import { planTrainingWeek } from '../../week/week-plan';
import { readinessWith } from './readiness';

const { events, now } = longLog(25_000);
const text = JSON.stringify(events);
const profile = createDefaultProfile();

let count = 0;

export default {
  name: 'exposure, readiness and the week after five years',
  run: () => {
    // A little later each time and in a new list, as after the app's start: nothing can be kept from before.
    count += 1;
    // The count adds one millisecond a run, so the time string differs on each run, just as the
    // spread makes a new array.
    const later = new Date(Date.parse(now) + count).toISOString();
    const sets = latestSetEvents([...events], later);
    const projection = projectHistory(sets, EXERCISES, DEFAULT_CONFIG, later, true);
    // The last argument says that the sets are folded already; with the projection passed too,
    // readiness repeats neither step.
    return [readinessWith({ events: sets, now: later }, projection, true), planTrainingWeek(profile, later)];
  },
  yardstick: () => JSON.parse(text),
  limit: 0.5,
};

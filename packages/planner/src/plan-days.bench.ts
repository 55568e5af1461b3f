import { PLAN_BUNDLE_MAX_EVENTS } from '@velmo/contracts';
import { logged } from './people/history.testing';
import { NOW, PERSON_ID, person } from './people/people.testing';
import { planDays } from './plan-days';
import { readPlanningRequest } from './planning-request';

/** As many sets as a request may carry. */
const events = logged(PERSON_ID, NOW, 28, [
  ...[1, 2, 4, 5].map((daysAgo) => [daysAgo, gymDay(daysAgo)] as const),
  ...[3, 6].map((daysAgo) => [daysAgo, { outdoor_run: [null, 40] }] as const),
]).slice(0, PLAN_BUNDLE_MAX_EVENTS);
const body = person({ profile: { experience: 'advanced', durationMinutes: 90 }, events });

export default {
  name: `a week's plan from ${events.length} sets`,
  run: () => planDays(readPlanningRequest(body)),
  yardstick: () => JSON.stringify(events),
  limit: 60,
};

function gymDay(daysAgo: number) {
  const lifts = [
    'barbell_bench',
    'cable_row',
    'barbell_squat',
    'barbell_rdl',
    'lat_pulldown',
    'db_shoulder_press',
  ];
  const small = [
    'db_curl',
    'triceps_pushdown',
    'leg_curl',
    'leg_extension',
    'db_lateral_raise',
    'cable_crunch',
  ];
  const day = [...lifts, ...small].map((id) => [id, [40 + daysAgo, 10]] as const);
  return Object.fromEntries(day);
}

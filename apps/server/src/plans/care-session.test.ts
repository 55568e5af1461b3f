import { newCareMode } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { NOW, person } from './people/people.testing';
import { planDays } from './plan-days';
import { readPlanningRequest } from './planning-request';

type Areas = Parameters<typeof newCareMode>[0]['areas'];

/** The drills of the second stage, when the areas are looked after together. */
function drillsFor(areas: Areas): string[] {
  const care = newCareMode({
    areas,
    plan: 'careFirst',
    sessionsPerWeek: 3,
    sessionMinutes: 30,
    herniaClearance: true,
    now: NOW,
  });
  const careMode = { ...care, stages: Object.fromEntries(areas.map((area) => [area, 2])) };
  const [day] = planDays(readPlanningRequest(person({ profile: { careMode } })));
  const session = day?.sessions.find(({ kind }) => kind === 'care');
  return session?.plan.blocks.map(({ exerciseId }) => exerciseId) ?? [];
}

it.each<[Areas[number], Areas[number], string]>([
  ['lower_back', 'hernia', 'modified_curl_up'],
  ['lower_back', 'wrist_hand', 'bird_dog'],
  ['sciatica', 'stenosis', 'prone_press_up'],
])("a session for %s leaves out what %s can't take", (area, other, drill) => {
  expect(drillsFor([area])).toContain(drill);
  expect(drillsFor([area, other])).not.toContain(drill);
});

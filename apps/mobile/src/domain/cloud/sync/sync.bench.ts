import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import type { CloudEntity } from '../../../state/records/cloud';
import { sampleId, sampleMeal, sampleSession, sampleSet } from '../../../state/samples';
import { NO_RECORDS, withCloudRecords } from '../cloud-records';
import { deriveOperations, hasCloudBacklog } from '../derive-operations';
import { type LocalEntity, mealEntity, setEntity, workoutEntity } from '../entities';
import { checkEntity } from './check-entity';
import { mergePulled } from './merge-pulled';

// Five years of training and eating, of which the last page is new.
const SESSIONS = 1000;
const SETS = 25_000;
const MEALS = 6000;
const PAGE = 500;

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);
const fresh = initialState();
const sets = numbers(SETS + PAGE).map((number) =>
  sampleSet(number, Math.floor((number * SESSIONS) / (SETS + PAGE)), { userId: fresh.id }),
);
const full: AppState = {
  ...fresh,
  cloudOwnerId: sampleId(7, 1),
  sessions: numbers(SESSIONS).map((number) => sampleSession(number)),
  sets: sets.slice(0, SETS),
  meals: numbers(MEALS).map((number) => ({ ...sampleMeal(number), ownerId: fresh.id })),
};
const held = [...full.sessions, ...full.sets, ...full.meals].map(({ id }) => ({
  entityId: id,
  entityType: 'set' as const,
  revision: 1,
  acknowledgedRevision: 1,
  hash: 'abcdef.abcdef.abc',
}));
const state = { ...full, cloudRecords: withCloudRecords(NO_RECORDS, held) };

const sent = ({ entityId, entityType, payload }: LocalEntity): CloudEntity => ({
  entityId,
  entityType,
  revision: 1,
  updatedAt: '2026-03-01T10:00:00.000Z',
  deleted: false,
  payload,
});
const page = sets.slice(SETS).map((set) => sent(setEntity(set, new Map())));
const others = [
  ...full.sessions.slice(0, 100).map((session) => sent(workoutEntity(session, 'Africa/Cairo'))),
  ...full.meals.slice(0, 100).map((meal) => sent(mealEntity(meal))),
];
const checked = page.flatMap((entity) => checkEntity(entity) ?? []);
const pageText = JSON.stringify(page);
const otherText = JSON.stringify(others);

let queued: AppState = full;
/** Begins anew once everything is queued. */
function queueNext(): void {
  if (queued !== full && !hasCloudBacklog(queued)) queued = full;
  queued = deriveOperations(queued, { ...queued }, () => sampleId(8, 1), '2026-03-01T10:00:00.000Z').state;
}

export default [
  {
    name: 'checking a page of sets from the server',
    run: () => page.map(checkEntity),
    yardstick: () => JSON.parse(pageText),
    limit: 30,
  },
  {
    name: 'checking workouts and meals from the server',
    run: () => others.map(checkEntity),
    yardstick: () => JSON.parse(otherText),
    limit: 30,
  },
  {
    name: 'adding a page of sets to five years',
    run: () => mergePulled(state, checked, []),
    yardstick: () => [state.sets.concat(), state.cloudRecords.concat()],
    limit: 12,
  },
  {
    name: "queueing the next part of a new account's history",
    run: queueNext,
    yardstick: () => [state.sets.concat(), state.cloudRecords.concat()],
    limit: 12,
  },
];

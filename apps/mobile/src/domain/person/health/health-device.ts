/*
 * Turns two weeks of Health Connect records into the app's observations, and sends finished
 * workouts the other way. Both directions first initialize the store, then ask for permission, and
 * only then touch records; a missing store or a refusal becomes a `HealthStoreError` with a text
 * in both languages. Steps and energy come as totals per day, activities page by page, and weight,
 * sleep and resting heart rate from one page of the latest records each. Observation ids are built
 * from the store's record id or from the day, so reading the same data again gives the same ids.
 * Nothing is kept here between calls.
 */
import { type LocalizedText, MS_PER_MINUTE } from '@velmo/contracts';
import type {
  ReadRecordsOptions,
  ReadRecordsResult,
  RecordResult,
  RecordType,
} from 'react-native-health-connect';
import { healthConnect } from '../../../device/health-connect';
import type { ExportedWorkout, HealthWorkoutKind } from '../../../device/health-workout';
import type { HealthObservation } from '../../../state/records/health-observation';
import { largestGroupPerDay } from './observations';

/**
 * All are asked for at once. A kind added here needs its permission in app.json as well, which the
 * test compares.
 */
const READ = [
  'Steps',
  'ExerciseSession',
  'ActiveCaloriesBurned',
  'Weight',
  'SleepSession',
  'RestingHeartRate',
] as const satisfies readonly RecordType[];

/**
 * Today is one of them, so the first day is 13 days back.
 */
const DAYS = 14;
const MOST_KCAL = 10_000;
const MOST_OBSERVATIONS = 500;
const DAY_MINUTES = 1440;
/** Awake, out of bed, and awake in bed. */
const AWAKE_STAGES = [1, 3, 7];

/** Why the health store gave or took nothing. */
export class HealthStoreError extends Error {
  /**
   * The English text doubles as the error's message; `text` holds both languages for whoever shows
   * it.
   */
  constructor(readonly text: LocalizedText) {
    super(text.en);
  }
}

export const NO_HEALTH_STORE: LocalizedText = {
  ar: 'مش لاقيين Health Connect. نزّله أو حدّثه.',
  en: "We can't reach Health Connect. Install or update it.",
};

const unavailable = () => new HealthStoreError(NO_HEALTH_STORE);

/** What the phone's health store knows of the last two weeks. Kinds that the user doesn't share are left out. */
export async function readHealthDevice(): Promise<HealthObservation[]> {
  if (!(await healthConnect.initialize())) throw unavailable();
  const held = await healthConnect.requestPermission(
    READ.map((recordType) => ({ accessType: 'read', recordType })),
  );
  // The user may grant some kinds and refuse others, so each is looked up in what was granted.
  const isAllowed = (type: RecordType) =>
    held.some(({ accessType, recordType }) => accessType === 'read' && recordType === type);
  if (!READ.some(isAllowed)) {
    throw new HealthStoreError({
      ar: 'محتاجين إذنك عشان نقرا بيانات الصحة.',
      en: 'We need your permission to read your health data.',
    });
  }
  // Taken once, so that every query below ends at the same moment.
  const now = new Date();
  // Local midnight of the first day. A day of the month below 1 rolls back into the month before:
  // on 5 March it is -8, which is 20 February.
  const start = new Date(now.getFullYear(), now.getMonth(), now.getDate() - DAYS + 1);
  const window: Window = { operator: 'between', startTime: start.toISOString(), endTime: now.toISOString() };
  // A watch may write more than a page: the latest count, and are told in their order.
  const read = async <Type extends RecordType>(type: Type, pageSize: number) =>
    isAllowed(type) ? (await page(type, window, pageSize, { ascendingOrder: false })).records.reverse() : [];

  // `readActivities` adds to this same list, so the daily totals count towards its limit.
  const observations = await readDays(start, now, isAllowed);
  if (isAllowed('ExerciseSession')) await readActivities(window, observations);
  const weights = await read('Weight', 60);
  const nights = await read('SleepSession', 100);
  const heartRates = await read('RestingHeartRate', 100);
  return [...observations, ...weights.flatMap(weightOf), ...sleepOf(nights), ...restingHeartOf(heartRates)];
}

type Window = { readonly operator: 'between'; readonly startTime: string; readonly endTime: string };
type RecordOf<Type extends RecordType> = RecordResult<Type>;

const page = <Type extends RecordType>(
  type: Type,
  timeRangeFilter: Window,
  pageSize: number,
  options: Pick<ReadRecordsOptions, 'ascendingOrder' | 'pageToken'> = {},
): Promise<ReadRecordsResult<Type>> =>
  healthConnect.readRecords(type, { timeRangeFilter, pageSize, ...options });

/**
 * The id follows the source's record id unless another is given. Weights do that: they keep the
 * store's id as the source and put `weight:` before it in their own.
 */
const observation = (
  kind: HealthObservation['kind'],
  sourceRecordId: string,
  start: string,
  end: string,
  value: number,
  title: string,
  id = sourceRecordId,
): HealthObservation => ({
  id: `health_connect:${id}`,
  source: 'health_connect',
  sourceRecordId,
  kind,
  start,
  end,
  value,
  title,
});

/** Steps and energy, a total for each day of the phone's own calendar. */
async function readDays(
  first: Date,
  now: Date,
  isAllowed: (type: RecordType) => boolean,
): Promise<HealthObservation[]> {
  const observations: HealthObservation[] = [];
  // The check against `now` is what normally ends this: the pass after today's starts at
  // tomorrow's midnight and stops.
  for (let day = 0; day < DAYS + 1; day++) {
    // Goes by calendar days instead of adding 24 hours, since a day on which the clocks change has
    // 23 or 25.
    const midnight = (offset: number) =>
      new Date(first.getFullYear(), first.getMonth(), first.getDate() + day + offset);
    const from = midnight(0);
    if (from >= now) break;
    const startTime = from.toISOString();
    // Today isn't over, so its total reaches only up to now and grows with a later reading under
    // the same id.
    const endTime = (midnight(1) < now ? midnight(1) : now).toISOString();
    const timeRangeFilter: Window = { operator: 'between', startTime, endTime };
    // What is stored already goes by this key, though east of Greenwich it names the day before.
    const key = startTime.slice(0, 10);
    const total = (kind: 'steps' | 'active_energy', value: number, title: string) =>
      observations.push(observation(kind, `${kind}:${key}`, startTime, endTime, value, title));
    if (isAllowed('Steps')) {
      // The store does the adding up, because a phone and a watch may both have counted the same
      // steps.
      const { COUNT_TOTAL } = await healthConnect.aggregateRecord({ recordType: 'Steps', timeRangeFilter });
      // A day without steps is still told, as 0.
      total('steps', COUNT_TOTAL || 0, 'Steps');
    }
    if (isAllowed('ActiveCaloriesBurned')) {
      const { ACTIVE_CALORIES_TOTAL } = await healthConnect.aggregateRecord({
        recordType: 'ActiveCaloriesBurned',
        timeRangeFilter,
      });
      const kcal = ACTIVE_CALORIES_TOTAL?.inKilocalories || 0;
      // Days without energy are left out, and 12,000 kcal would be told as 10,000.
      if (kcal > 0) total('active_energy', Math.min(MOST_KCAL, kcal), 'Calories burned');
    }
  }
  return observations;
}

async function readActivities(window: Window, observations: HealthObservation[]): Promise<void> {
  // The limit is looked at only between pages, so the list may pass it: with 499 observations one
  // more page of 100 is read, which makes 599 at most.
  let pageToken: string | undefined;
  do {
    const answer = await page('ExerciseSession', window, 100, pageToken ? { pageToken } : {});
    for (const { metadata, startTime, endTime, title } of answer.records) {
      const id = metadata?.id;
      const minutes = minutesBetween(startTime, endTime);
      // Written as a negation so that NaN, from a time that can't be parsed, is skipped along with
      // zero and negative lengths.
      if (!id || !(minutes > 0)) continue;
      // An empty title gets the default name too, not just a missing one.
      const name = (title || 'Imported activity').slice(0, 100);
      observations.push(observation('cardio', id, startTime, endTime, minutes, name));
    }
    pageToken = answer.pageToken;
  } while (pageToken && observations.length < MOST_OBSERVATIONS);
}

function weightOf({ metadata, time, weight }: RecordOf<'Weight'>): HealthObservation[] {
  const id = metadata?.id;
  const kg = weight?.inKilograms;
  // Both ends of the range count. A missing weight fails the comparison and is left out as well.
  if (!id || !(kg >= 30 && kg <= 300)) return [];
  // A weighing is a moment, so it gets a minute's length to have an end after its start.
  return [observation('weight', id, time, minuteAfter(time), kg, 'Weight', `weight:${id}`)];
}

/** Several devices count the same night: the one that saw the most of it is believed. */
function sleepOf(sessions: readonly RecordOf<'SleepSession'>[]): HealthObservation[] {
  // Sessions are grouped by the day on which they end, then by the device that wrote them, and
  // measured by the minutes asleep. Sleep from 22:00 on the 14th to 06:00 on the 15th belongs to
  // the 15th.
  const nights = largestGroupPerDay(
    sessions.filter(({ startTime, endTime }) => minutesBetween(startTime, endTime) > 0),
    ({ endTime }) => phoneDay(endTime),
    ({ metadata }) => metadata?.dataOrigin || 'unknown',
    minutesAsleep,
  );
  return [...nights].flatMap(([day, group]) => {
    // One device may have written a night in several sessions, which are added up. Should they
    // overlap, the sum still can't pass a whole day.
    const minutes = Math.min(
      DAY_MINUTES,
      group.reduce((sum, session) => sum + minutesAsleep(session), 0),
    );
    // Sorted as text, which is the order of time for ISO times written in the same form.
    const start = group.map(({ startTime }) => startTime).sort()[0];
    const end = group
      .map(({ endTime }) => endTime)
      .sort()
      .at(-1);
    // A night whose stages are all awake comes to 0 minutes and isn't told.
    if (!(minutes > 0) || !start || !end) return [];
    return [observation('sleep', `sleep:${day}`, start, end, Math.round(minutes), 'Sleep')];
  });
}

function minutesAsleep({ startTime, endTime, stages = [] }: RecordOf<'SleepSession'>): number {
  // Without stages nothing tells when somebody lay awake, so the whole session counts as sleep.
  if (stages.length === 0) return minutesBetween(startTime, endTime);
  // A stage that ends before it starts adds nothing, rather than taking minutes from the others.
  return stages
    .filter(({ stage }) => !AWAKE_STAGES.includes(stage))
    .reduce((sum, stage) => sum + Math.max(0, minutesBetween(stage.startTime, stage.endTime)), 0);
}

function restingHeartOf(records: readonly RecordOf<'RestingHeartRate'>[]): HealthObservation[] {
  const days = new Map<string, number[]>();
  for (const { time, beatsPerMinute } of records) {
    if (!(beatsPerMinute >= 30 && beatsPerMinute <= 130)) continue;
    const day = phoneDay(time);
    days.set(day, [...(days.get(day) ?? []), beatsPerMinute]);
  }
  return [...days].map(([day, readings]) => {
    const mean = readings.reduce((sum, value) => sum + value, 0) / readings.length;
    // A fixed local time for the day's mean, so that more readings on that day change the value
    // but not the id or the time.
    const morning = new Date(`${day}T08:00`).toISOString();
    const key = `resting_hr:${day}`;
    return observation(
      'resting_hr',
      key,
      morning,
      minuteAfter(morning),
      Math.round(mean),
      'Resting heart rate',
    );
  });
}

/**
 * Negative when the end comes first and NaN when a time can't be parsed; callers check for more
 * than 0 or clamp.
 */
const minutesBetween = (start: string, end: string): number =>
  (Date.parse(end) - Date.parse(start)) / MS_PER_MINUTE;

const minuteAfter = (time: string): string => new Date(Date.parse(time) + MS_PER_MINUTE).toISOString();

/** "2026-03-02", where the phone is. */
function phoneDay(time: string): string {
  // The local parts are used because `toISOString` would give the day in UTC: 23:30 UTC is already
  // the next day two hours further east.
  const date = new Date(time);
  const two = (part: number) => String(part).padStart(2, '0');
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** Writes workouts into the phone's health store. Gives their ids once all are written, and fails if one isn't. */
export async function writeHealthWorkouts(workouts: readonly ExportedWorkout[]): Promise<string[]> {
  // Returns before the store is opened, so nobody is asked for a permission that isn't needed.
  if (workouts.length === 0) return [];
  if (!(await healthConnect.initialize())) throw unavailable();
  const held = await healthConnect.requestPermission([
    { accessType: 'write', recordType: 'ExerciseSession' },
  ]);
  const isAllowed = held.some(
    ({ accessType, recordType }) => accessType === 'write' && recordType === 'ExerciseSession',
  );
  if (!isAllowed) {
    throw new HealthStoreError({
      ar: 'محتاجين إذنك عشان نبعت تمارينك لـHealth Connect.',
      en: 'We need your permission to send workouts to Health Connect.',
    });
  }
  // All go in one call, and if it fails the error reaches the caller before any id is returned.
  // The version is the end in whole seconds, so an end ten minutes later is 600 higher.
  await healthConnect.insertRecords(
    workouts.map(({ sessionId, kind, start, end, title }) => ({
      recordType: 'ExerciseSession',
      exerciseType: EXERCISE_TYPES[kind],
      startTime: start,
      endTime: end,
      title,
      // The store knows a workout that is sent twice by this, and takes the later end of one that went on.
      metadata: {
        clientRecordId: `velmo:${sessionId}`,
        clientRecordVersion: Math.round(Date.parse(end) / 1000),
      },
    })),
  );
  return workouts.map(({ sessionId }) => sessionId);
}

export const openHealthPermissions = (): Promise<void> => healthConnect.openHealthConnectSettings();

/** The store's own numbers. */
const EXERCISE_TYPES: Readonly<Record<HealthWorkoutKind, number>> = {
  strength: 70,
  running: 56,
  treadmill: 57,
  walking: 79,
  cycling: 9,
  rowing: 54,
  elliptical: 25,
  stairs: 69,
  hiit: 36,
  mobility: 71,
  mixedCardio: 0,
};

/*
 * Plays one simulated person's days through the mobile app and fails if what the app says on one
 * day, or on two days in a row, contradicts itself. A life chosen by environment variable gives
 * the profile, events, messages, workouts and meals. begin turns the profile into a finished
 * setup, then live plays each day in clock order against one shared app, whose state and clock
 * carry over. Screen text goes to the output file for reading, while claims from pages and notices
 * are compared here. The app has to be open and set up before the first day.
 */
import { appendFileSync } from 'node:fs';
import type { AppLocale } from '@velmo/contracts';
import { localized } from '@velmo/localisation';
import { databaseFood } from '@velmo/nutrition';
import type { PlanBlock, SessionPlan } from '@velmo/training-engine';
import { expect, test } from 'vitest';
import type { AppState } from '../../src/state/app-state';
import { route } from '../../src/ui/router.testing';
import { type Claim, claimsOfNotices, claimsOfPages, contradictionsIn } from './contradictions';
import { LIVES, type Life } from './lives';
import { openPlayedApp, type PlayedApp } from './played-app';
import { train, type WorkoutDay } from './workouts';

/**
 * Values from the environment are text, so LIFE_FROM and LIFE_DAYS go through Number where they
 * are used. LIFE_DAYS has no default, because its absence lets the life's own length count.
 */
const { LIFE = 'month', LIFE_LOCALE = 'ar-EG', LIFE_OUT = '', LIFE_FROM = 0, LIFE_DAYS } = process.env;
/**
 * Each line is appended synchronously, so a run that fails halfway leaves what was told until
 * then. Lines of an earlier run in the same file stay above the new ones.
 */
const tell = (line: string) => appendFileSync(LIFE_OUT, `${line}\n`);

test(LIFE, async () => {
  const life = LIVES[LIFE];
  if (!life) throw new Error(`Lives: ${Object.keys(LIVES).join(', ')}`);
  const app = await openPlayedApp(life, LIFE_LOCALE as AppLocale, tell);
  await begin(app, life);
  const reader = await screenReader(app, life.agreesTo);
  const contradictions: string[] = [];
  let before: readonly Claim[] = [];
  for (let day = 0; day < Number(LIFE_DAYS ?? life.days); day++) {
    // Days before LIFE_FROM are played in full and only their screens go unread: with
    // LIFE_FROM=20, days 0 to 19 still shape the state and still give claims.
    const claims = await live(app, life, day, day < Number(LIFE_FROM) ? passOver : reader);
    const known = contradictionsIn(before);
    // Yesterday's claims are joined with today's, so a clash between the two days is found too.
    // What already clashed within yesterday alone is dropped, as it was reported then.
    const fresh = contradictionsIn([...before, ...claims]).filter((each) => !known.includes(each));
    for (const each of fresh) tell(`  !! ${each}`);
    contradictions.push(...fresh.map((each) => `day ${day}: ${each}`));
    before = claims;
    app.nextDay();
  }
  await app.close();
  expect(contradictions).toEqual([]);
});

async function begin(app: PlayedApp, life: Life): Promise<void> {
  const { withPlace } = await import('../../src/domain/guide/onboarding/place');
  const { withScheduleDefaults } = await import('../../src/domain/guide/onboarding/schedule');
  const { withBodyweight } = await import('../../src/domain/person/body/measures');
  const { withBirthYear } = await import('../../src/domain/person/body/birth-year');
  const { withProfilePatch } = await import('../../src/domain/training/profile-patch');
  const { finishSetup } = await import('../../src/domain/guide/onboarding/finish-setup');
  // The whole setup is one change. Each step takes the state that the step before it returned, and
  // finishSetup comes last so that it meets a complete profile.
  await app.change((state, now) => {
    const { firstName, sex, heightCm, goal, experience, weekdays, minutes } = life;
    const known: AppState = {
      ...state,
      unit: life.unit ?? 'kg',
      identity: { firstName },
      bodyFacts: { sex, heightCm },
    };
    const weighed = withBodyweight(
      withBirthYear(known, life.birthYear),
      life.weightKg,
      now,
      crypto.randomUUID(),
    );
    const scheduled = withScheduleDefaults(withProfilePatch(weighed, { goal, experience }), now);
    // The life's own days and minutes go in after the schedule defaults and so win over them. A
    // life without a style leaves the key out of the patch instead of setting it to undefined.
    const trained = withProfilePatch(scheduled, {
      daysPerWeek: weekdays.length,
      scheduledWeekdays: [...weekdays],
      durationMinutes: minutes,
      ...(life.style && { style: life.style }),
    });
    return finishSetup(withPlace(trained, life.place), { weekdaysPicked: true, pain: false, nowUtc: now });
  });
}

type Reader = Awaited<ReturnType<typeof screenReader>>;

async function screenReader(app: PlayedApp, agreesTo: Life['agreesTo']) {
  const { HomeScreen } = await import('../../src/screens/home/HomeScreen');
  const { Food } = await import('../../src/screens/food/FoodScreen');
  const { Progress } = await import('../../src/screens/progress/Progress');
  const { Recommendations } = await import('../../src/screens/recommendations/Recommendations');
  const { Notifications } = await import('../../src/screens/notifications/Notifications');
  const { WorkoutReview } = await import('../../src/screens/recap/WorkoutReview');
  const { TrainingScreen } = await import('../../src/screens/training/TrainingScreen');
  const views = {
    home: <HomeScreen />,
    food: <Food />,
    progress: <Progress />,
    suggestions: <Recommendations />,
    notices: <Notifications />,
    recap: <WorkoutReview />,
    training: <TrainingScreen />,
  };
  const before = new Map<string, readonly string[]>();

  /** Tells what stands on a screen, without what stood there the last time. */
  return async (
    name: keyof typeof views,
    query: { readonly tab?: string; readonly section?: string; readonly id?: string } = {},
    whole = false,
  ) => {
    route.params = query;
    const all = await app.read(views[name], agreesTo);
    // Home ends with a list of everything there is.
    const tools = all.findIndex((line) => /^(كل الأدوات|All tools)$/.test(line));
    const lines = tools < 0 ? all : all.slice(0, tools);
    // Without a tab, the half of the day is part of the key, so Home in the morning is compared
    // with an earlier morning and not with last evening.
    const hour = new Date().getHours() < 12 ? 'morning' : 'evening';
    const key = `${name} ${query.tab ?? hour}`;
    const known = whole ? [] : (before.get(key) ?? []);
    before.set(key, lines);
    // Compares by text and not by place: a line that only moved is not told again, and one that
    // vanished goes unmentioned.
    const fresh = lines.filter((line) => !known.includes(line));
    tell(`  ${key}: ${fresh.length === 0 ? '(as before)' : ''}`);
    for (const line of fresh) tell(`    ${line}`);
  };
}

/**
 * It remembers nothing, so the first real reading after the passed days tells each screen in full.
 */
const passOver: Reader = () => Promise.resolve();

/** Plays a day, and gives what the app has said on it. */
async function live(app: PlayedApp, life: Life, day: number, read: Reader): Promise<readonly Claim[]> {
  const { ramadanOn } = await import('../../src/domain/person/health/ramadan');
  const { decisionOfDay } = await import('../../src/domain/training/plans/plan-of-day');
  const { withBodyweight } = await import('../../src/domain/person/body/measures');
  const { localTimeOn } = await import('../../src/domain/basics/clock/wall-clock');
  const isWeekly = day % 7 === 6;
  tell(`\n=== day ${day}: ${app.dayName()}`);
  // An away day ends in this branch. Its event, message, weighing and meals are not played, and
  // only the notices that came meanwhile are collected.
  if (life.workouts(day) === 'away') {
    tell('  away: nobody opens the app');
    await app.stayAway();
    return claimsOfNotices(app.takeNotices());
  }
  await app.moveTo('07:30');
  app.setOffline(life.isOffline?.(day) ?? false);
  await app.open();
  const event = life.events[day];
  if (event) {
    tell(`  * ${event[0]}`);
    await app.change(event[1]);
  }
  const message = life.writes?.[day];
  if (message) await write(app, message);
  if (day > 0 && day % 7 === 0) {
    // Weighs on days 7, 14, 21 and so on, with a swing that repeats every four weeks. For 82 kg
    // and -0.3 a week, day 7 gives 82 - 0.3 - 0.2 = 81.5 and day 14 gives 82 - 0.6 + 0.1 = 81.5.
    // After lastWeightDay the trend stands still and only the swing goes on.
    const ofToday = [0.3, -0.2, 0.1, -0.3][(day / 7) % 4] ?? 0;
    const kg = life.weightKg + (life.weeklyKg * Math.min(day, life.lastWeightDay ?? day)) / 7 + ofToday;
    await app.change((state, now) => withBodyweight(state, kg, now, crypto.randomUUID()));
  }
  // The event, the message and the weighing may bear on the plan, so it is refreshed after them
  // and before the morning claims are taken.
  await app.refreshPlan();
  const morning = await claimsOfPages(app.state(), app.now());
  await read('home', {}, day % 7 === 0);

  const meals = life.eats(day).map(([clock, food, grams]) => [clock, () => eat(app, food, grams)] as const);
  const usually = typeof life.trainsAt === 'string' ? life.trainsAt : life.trainsAt(day);
  const trainsAt = ramadanOn(app.state(), app.day())?.trainingTime ?? usually;
  // The times have two digits for the hour, so they sort as text. The sort is stable: a meal at
  // the very minute of the workout comes first, as meals are listed first.
  const timeline = [...meals, [trainsAt, workout] as const].sort(([a], [b]) => a.localeCompare(b));
  // The clock only moves forward. A workout at 06:15 is already past when the day starts at 07:30,
  // so it begins without a move.
  for (const [clock, act] of timeline) {
    // A long workout may have passed the time of a meal.
    if (localTimeOn(app.day(), 'Africa/Cairo', clock) > app.now()) await app.moveTo(clock);
    await act();
  }
  if (localTimeOn(app.day(), 'Africa/Cairo', '22:30') > app.now()) await app.moveTo('22:30');
  await read('home');
  await read('food');
  await read('suggestions');
  if (isWeekly) {
    for (const tab of ['summary', 'strength', 'body', 'history'])
      await read('progress', { tab, section: tab });
    await read('notices');
    await read('training');
  }
  return [
    ...morning,
    ...claimsOfNotices(app.takeNotices()),
    ...(await claimsOfPages(app.state(), app.now())),
  ];

  // Only a day for which the app itself decides on a workout has one, and this holds for a run of
  // one's own too. A skipped plan is still told, but nothing is trained.
  async function workout(): Promise<void> {
    const how = life.workouts(day);
    const state = app.state();
    const decision = decisionOfDay(state, app.now());
    if (decision.kind !== 'workout') return;
    const plan = how === 'runs' ? await ownRun(state, app.now()) : decision.plan;
    for (const line of planLines(plan, how)) tell(line);
    if (how === 'skips') return;
    // day / 7 gives the weeks gone by with their fraction: day 10 is about 1.43.
    const id = await train(app, plan, life.strength, day / 7, how, life.neverRates);
    await read('recap', { id });
    await app.refreshPlan();
  }
}

/** An empty workout with a run in it. */
async function ownRun(state: AppState, now: string): Promise<SessionPlan> {
  const { blockForAddedExercise } = await import('../../src/domain/training/plans/added-exercise');
  const { emptyPlan, withAddedBlock } = await import('../../src/domain/workout/live/plan-edits');
  const { block } = blockForAddedExercise(state, 'outdoor_run', now);
  const run = { ...block, sets: 1, durationSeconds: 35 * 60 };
  return withAddedBlock(emptyPlan(state, now, { ar: 'تمرين حر', en: 'Freestyle workout' }), run);
}

/** The plan as a coach would look at it. */
function planLines({ title, estimatedSeconds, blocks }: SessionPlan, how: WorkoutDay): string[] {
  const lineOf = ({
    exerciseId,
    sets,
    repRange,
    suggestedLoadKg,
    durationSeconds,
    role,
    targetRir,
  }: PlanBlock) => {
    const amount = durationSeconds ? `${durationSeconds}s` : repRange.join('–');
    return `      ${role ?? 'main'} ${exerciseId} ${sets}×${amount} @${suggestedLoadKg ?? '–'} rir ${targetRir}`;
  };
  return [`  ${how}: ${title.en}, ${Math.round(estimatedSeconds / 60)} min`, ...blocks.map(lineOf)];
}

/**
 * A message without an answer is told as such and changes nothing. Otherwise the review in the
 * answer is confirmed at once, against the state at that moment.
 */
async function write(app: PlayedApp, message: string): Promise<void> {
  const { answerOnPhone } = await import('../../src/domain/coach/chat/answer');
  const { confirmReview } = await import('../../src/domain/coach/chat/confirm');
  const answer = answerOnPhone(app.state(), { message, now: app.now(), forCloud: false });
  tell(`  💬 ${message}`);
  tell(
    `    ${answer ? localized(answer.reply.ar, answer.reply.en, LIFE_LOCALE as AppLocale) : '(no answer)'}`,
  );
  if (!answer) return;
  const newId = () => crypto.randomUUID();
  await app.change((state, now) => confirmReview(state, answer.review, { now, newId }).state);
}

async function eat(app: PlayedApp, food: string, grams: number): Promise<void> {
  const { slotNow } = await import('../../src/domain/nutrition/meals/slot-now');
  const record = databaseFood(food);
  if (!record) throw new Error(`No food ${food}`);
  await app.actions().addFood(record, grams, slotNow(app.state(), app.now()));
}

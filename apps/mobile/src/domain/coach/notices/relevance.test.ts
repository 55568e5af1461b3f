/*
 * Checks how the log of shown and opened notices decides what may come next. The log tests step
 * `noteScheduled` and `noteOpened` through time, handing the returned record on to the next call.
 * Most of the others build a log from a string of marks, ask `relevanceOf` at a chosen day, and
 * read pauses, tiredness or `isRelevant` from its answer. Time is an argument throughout, so
 * limits can be hit exactly without faking a clock.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import type { NoticeEngagement } from '../../../state/records/notices';
import { kindOf, noteOpened, noteScheduled, resumeKind } from './notice-engagement';
import { isRelevant, relevanceOf, rotationPenalty } from './relevance';

const START = Date.parse('2025-03-01T18:00:00.000Z');
/**
 * Takes fractions too: `later(0.01)` is 14.4 minutes after the start, `later(-1)` the day before.
 */
const later = (days: number) => new Date(START + days * MS_PER_DAY).toISOString();

/** One notice a day, "o" for those that were opened. */
const shown = (marks: string, id = 'workout'): NoticeEngagement => ({
  scheduled: [],
  delivered: [...marks].map((mark, day) => ({
    id: `${id}-${day}`,
    kind: kindOf(`${id}-${day}`),
    atUtc: later(day),
    ...(mark === 'o' && { openedAtUtc: later(day + 0.1) }),
  })),
});

// Pauses are counted per kind, so ids that differ by date, session or nutrient must fall together.
it.each([
  ['completed:s1:2025-03-07T16:00:00.000Z', 'completed'],
  ['return-overdue', 'return'],
  ['workout-2025-03-07', 'workout-day'],
  ['nutrition-micro-ironMg-2025-03-03', 'nutrition'],
  ['coach-checkin-pain-7', 'coach'],
])('reads the kind of %s', (id, kind) => {
  expect(kindOf(id)).toBe(kind);
});

describe('the log', () => {
  const reminder = { id: 'workout-1', atUtc: later(0) };

  it('stays the same record while nothing is new', () => {
    const log = noteScheduled(undefined, [reminder], later(-1));
    // `toBe` asks for the same object, not an equal one: a pass without news must not make a new
    // record.
    expect(noteScheduled(log, [reminder], later(-0.5))).toBe(log);
  });

  it('takes a notice for shown once its time has come', () => {
    const log = noteScheduled(noteScheduled(undefined, [reminder], later(-1)), [], later(0.01));
    expect(log).toEqual({ scheduled: [], delivered: [{ ...reminder, kind: 'workout-day' }] });
  });

  it('forgets what is old, but not what is said once', () => {
    const said = ['physique-first', 'workout-1'].map((id) => ({ id, atUtc: later(0) }));
    const log = noteScheduled(noteScheduled(undefined, said, later(-1)), [], later(1));
    // By day 91 `workout-1` is three months old and drops out, while `physique-first`, just as
    // old, has to stay.
    const later90 = noteScheduled(
      noteScheduled(log, [{ id: 'workout-2', atUtc: later(90) }], later(89)),
      [],
      later(91),
    );
    expect(later90.delivered.map(({ id }) => id)).toEqual(['physique-first', 'workout-2']);
  });

  it('stamps what was opened, once, also before it was taken for shown', () => {
    // The log still holds the reminder under `scheduled` here; opening it must move it to
    // `delivered` by itself, with its kind.
    const opened = noteOpened(noteScheduled(undefined, [reminder], later(-1)), reminder.id, later(0.01));
    expect(opened.delivered).toEqual([{ ...reminder, kind: 'workout-day', openedAtUtc: later(0.01) }]);
    expect(noteOpened(opened, reminder.id, later(0.02))).toBe(opened);
  });

  // Both notices share the id `recovery`, so a stamp found by id alone could land on the first,
  // which has one already.
  it('tells the second notice of an id from the first, which was opened too', () => {
    const rest = (day: number) => ({ id: 'recovery', atUtc: later(day) });
    const first = noteOpened(noteScheduled(undefined, [rest(0)], later(-1)), 'recovery', later(0.1));
    const second = noteOpened(noteScheduled(first, [rest(2)], later(1)), 'recovery', later(2.1));
    const log = noteScheduled(second, [], later(3));
    expect(log.delivered.map(({ openedAtUtc }) => openedAtUtc)).toEqual([later(0.1), later(2.1)]);
  });
});

describe('a kind that is ignored', () => {
  // Reminders rest 2 days after three ignored, doubling up to 4; other kinds 7, doubling up to 28.
  // Five ignored workouts would give 2 × 4 = 8, cut to 4; six ignored weeklies 7 × 8 = 56, cut to
  // 28.
  it.each([
    ['workout', '...', 2],
    ['workout', '....', 4],
    ['workout', '.....', 4],
    ['weekly', '...', 7],
    ['weekly', '....', 14],
    ['weekly', 'o......', 28],
  ])('%s %j rests for so many days: %i', (id, marks, days) => {
    const last = marks.length - 1;
    // The id ends in `-new` so that it isn't among the recent ids: only the pause can hold it
    // back.
    const isPaused = (day: number) => !isRelevant(`${id}-new`, relevanceOf(shown(marks, id), later(day)));
    expect(isPaused(last + 1)).toBe(true);
    // The rest counts from when the last notice came, not from when it was taken for ignored, and
    // its end is exclusive: at exactly `last + days` the kind is free again.
    expect(isPaused(last + days - 0.01)).toBe(true);
    expect(isPaused(last + days)).toBe(false);
  });

  it('rests only after three in a row, each a day old', () => {
    // Only the two after the opened one count. In the next line the third notice is 0.9 days old,
    // so it isn't ignored yet and two remain.
    expect(relevanceOf(shown('..o..'), later(5)).paused.size).toBe(0);
    expect(relevanceOf(shown('...'), later(2.9)).paused.size).toBe(0);
  });

  it('comes back when the user says so, until three more are ignored', () => {
    // Resumed on day 2.5, so the notices of days 0 to 2 no longer count. Of the six below, those
    // of days 3, 4 and 5 do, which gives 3 and not 6.
    const resumed = resumeKind(shown('...'), 'workout-day', later(2.5));
    expect(relevanceOf(resumed, later(3.1)).paused.size).toBe(0);
    const more = { ...resumed, delivered: shown('......').delivered };
    expect(relevanceOf(more, later(6)).paused.get('workout-day')?.ignoredInARow).toBe(3);
  });

  it('never is the recap of a workout', () => {
    const relevance = relevanceOf(shown('........', 'completed:s'), later(9));
    expect(relevance).toMatchObject({ tired: false });
    expect(relevance.paused.size).toBe(0);
    // This very id was shown two days before, which would stop most other kinds.
    expect(isRelevant('completed:s-7', relevance)).toBe(true);
  });

  it('tells in both languages for how long it rests', () => {
    // Five in a row give 7 × 2² = 28 days. The Arabic text must have Arabic digits.
    expect(relevanceOf(shown('.....', 'weekly'), later(6)).paused.get('weekly')?.reason).toEqual({
      ar: 'آخر ٥ تنبيهات من النوع ده ما اتفتحوش، فهنريّحك منه ٢٨ يوم.',
      en: "You didn't open the last 5 of these, so they're paused for 28 days.",
    });
  });
});

// Tired takes eight settled notices, six of them ignored, the last three among those. The third
// row fails on its opened end, the fourth with five ignored, the last with only seven notices.
it.each([
  ['...oo...', true],
  ['o..o....', true],
  ['.......o', false],
  ['ooo.....', false],
  ['.......', false],
])('takes who opened %j for tired: %s', (marks, tired) => {
  expect(relevanceOf(shown(marks), later(9)).tired).toBe(tired);
});

it('lets no notice come twice in eight days but those whose ids repeat', () => {
  const relevance = relevanceOf(shown('o', 'weekly'), later(3));
  // Nothing is paused here, as the notice was opened; the id alone blocks it, until it is exactly
  // eight days old.
  expect(isRelevant('weekly-0', relevance)).toBe(false);
  expect(isRelevant('return-0', relevanceOf(shown('o', 'return'), later(1)))).toBe(true);
  expect(isRelevant('weekly-0', relevanceOf(shown('o', 'weekly'), later(8)))).toBe(true);
});

it('tells what stays as it is for weeks once in four, whatever the day', () => {
  const told: NoticeEngagement = {
    scheduled: [],
    delivered: [
      { id: 'nutrition-micro-vitDUg-2025-03-03', kind: 'nutrition', atUtc: later(3), openedAtUtc: later(3) },
    ],
  };
  // The date at the end of the id is cut off, so the same nutrient counts as the same finding in
  // any week. Told on day 3, it is 21 days old on day 24, inside the window of 27, and 28 days old
  // on day 31, outside it.
  const isTold = (id: string, day: number) => isRelevant(id, relevanceOf(told, later(day)));
  expect(isTold('nutrition-micro-vitDUg-2025-03-24', 24)).toBe(false);
  expect(isTold('nutrition-micro-ironMg-2025-03-24', 24)).toBe(true);
  expect(isTold('nutrition-micro-vitDUg-2025-03-31', 31)).toBe(true);
});

it('lets other kinds come first for two days', () => {
  const relevance = relevanceOf(shown('o', 'plateau'), later(1));
  // The penalty needs both a priority of 4 or more and a kind shown within two days; the next two
  // lines each take one of these away.
  expect(rotationPenalty('plateau-squat', 4, relevance)).toBe(3);
  expect(rotationPenalty('plateau-squat', 3.9, relevance)).toBe(0);
  expect(rotationPenalty('weekly-1', 6, relevance)).toBe(0);
});

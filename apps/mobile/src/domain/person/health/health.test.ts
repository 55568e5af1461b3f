/*
 * Checks how phone and watch readings are merged, summed by day and turned into a sleep
 * suggestion, and how a fasting schedule lightens a training plan. Readings are built backwards
 * from one fixed now, so the tests don't depend on the clock of the machine. Expected values sit
 * on both sides of each limit, so moving a threshold in the code breaks a case here. Where a plan
 * or a check-in must stay as it is, toBe asks for the very same object and not just an equal one.
 */
import { describe, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import type { HealthObservation } from '../../../state/records/health-observation';
import { sampleSession } from '../../../state/samples';
import { applyRamadanPlan } from '../../training/session-plan/ramadan-plan';
import { activeSessionPlan } from '../../training/week/light-sessions';
import { testBlock, testPlan } from '../../workout/sample-workout.testing';
import { dailyAverage, mergeHealthObservations, overlapsRecordedSession, stepsForDay } from './observations';
import { activeRamadanSchedule } from './ramadan';
import { wearableReadiness, withWearableSleep } from './wearable-readiness';

/**
 * Two hours ahead of UTC on the dates used here, so NOW is 09:00 local time and a local day begins
 * at 22:00 UTC.
 */
const ZONE = 'Africa/Cairo';
const NOW = '2026-03-20T07:00:00.000Z';
const HOUR_MS = 3_600_000;

/** A reading that ended so many days before now. */
function reading(
  kind: HealthObservation['kind'],
  value: number,
  daysAgo: number,
  changes: Partial<HealthObservation> = {},
): HealthObservation {
  // Each reading lasts an hour and ends an hour before now's time of day. With daysAgo 0 that is
  // 07:00 to 08:00 in Cairo, so start and end fall on the same local day.
  const endMs = Date.parse(NOW) - daysAgo * 24 * HOUR_MS - HOUR_MS;
  // The id is made of kind, day and value. Two readings alike in all three would replace each
  // other in a merge, so the devices below report different values.
  return {
    id: `${kind} ${daysAgo} ${value}`,
    source: 'health_connect',
    sourceRecordId: 'a',
    kind,
    start: new Date(endMs - HOUR_MS).toISOString(),
    end: new Date(endMs).toISOString(),
    value,
    title: '',
    ...changes,
  };
}
/**
 * Starts at 1, so today is never among them.
 */
const days = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

describe('readings of the phone', () => {
  it('replace what they were before, and the oldest go', () => {
    const first = reading('steps', 1000, 1);
    const [merged] = mergeHealthObservations([first], [{ ...first, value: 1500 }]);
    expect(merged?.value).toBe(1500);
    // They come newest first, and the one of 501 days ago must go. That the first one kept has the
    // value 500 shows that the merge sorts by start before it cuts.
    const many = days(501).map((day) => reading('steps', day, day));
    const kept = mergeHealthObservations(many, []);
    expect([kept.length, kept[0]?.value]).toEqual([500, 500]);
    expect(() => mergeHealthObservations([], [{ ...first, value: -1 }])).toThrow();
  });

  it('of two devices aren’t added up, and today doesn’t count yet', () => {
    // Each day has 6000 steps from one source and 8000 from the other. The larger sum counts, not
    // the 14,000 of both.
    const steps = days(5).flatMap((day) => [
      reading('steps', 6000, day),
      reading('steps', 8000, day, { source: 'apple_health' }),
    ]);
    const withToday = [...steps, reading('steps', 90_000, 0)];
    expect(dailyAverage(withToday, 'steps', ZONE, NOW)).toBe(8000);
    // Without the two readings of yesterday four days are left, one short of the default minimum
    // of five. The next line asks for three and gets its average.
    expect(dailyAverage(steps.slice(2), 'steps', ZONE, NOW)).toBeNull();
    expect(dailyAverage(steps.slice(2), 'steps', ZONE, NOW, 14, 3)).toBe(8000);
    expect([stepsForDay(steps, '2026-03-19', ZONE), stepsForDay(steps, '2026-03-20', ZONE)]).toEqual([
      8000,
      null,
    ]);
  });

  it.each([
    [33, true],
    [30, false],
  ])('are a logged workout that covers %s of 40 minutes: %s', (minutes, isSame) => {
    const start = '2026-03-19T10:00:00.000Z';
    const at = (minute: number) => new Date(Date.parse(start) + minute * 60_000).toISOString();
    // The limit is 0.8 × 40 = 32 minutes. The workout starts two minutes before the activity, and
    // those mustn't count: with them the 30 minutes would reach 32 and pass.
    const session = sampleSession(1, { startedAt: at(-2), finishedAt: at(minutes) });
    expect(overlapsRecordedSession({ start, end: at(40) }, [session])).toBe(isSame);
  });
});

describe('the night', () => {
  // The position is the number of days ago, so the first value is last night.
  const sleep = (...minutes: number[]) => minutes.map((value, daysAgo) => reading('sleep', value, daysAgo));
  // The earlier days are all at 60, which makes 67 the lowest pulse that counts as raised.
  const pulse = (today: number, earlierDays: number) => [
    reading('resting_hr', today, 0),
    ...days(earlierDays).map((day) => reading('resting_hr', 60, day)),
  ];

  it.each<[string, HealthObservation[], object | null]>([
    ['two short nights', sleep(350, 340, 500), { sleep: 'poor', poorSleepNights: 2 }],
    [
      'those and a raised pulse',
      [...sleep(350, 340, 500), ...pulse(67, 5)],
      { sleep: 'poor', poorSleepNights: 3 },
    ],
    ['a fair night', sleep(400), { sleep: 'ok', poorSleepNights: 0 }],
    ['a good night', sleep(420), { sleep: 'good', poorSleepNights: 0 }],
    ['a raised pulse alone', pulse(67, 5), { sleep: 'poor', poorSleepNights: 1 }],
    ['a pulse that is barely higher', pulse(66, 5), null],
    ['too few days to compare the pulse with', pulse(90, 4), null],
  ])('after %s', (_case, observations, suggestion) => {
    // 350 and 340 are under 360 minutes and 500 ends the row, which gives two nights; a raised
    // pulse adds one. 400 lies between the limits of 360 and 420, and 420 is already good. Four
    // earlier days are too few for a baseline, so even a pulse of 90 says nothing.
    expect(wearableReadiness(observations, ZONE, NOW).suggestion).toEqual(suggestion);
  });

  it('is told by the watch only where the user hasn’t told it', () => {
    const feedback = { sleep: 'good' as const };
    const state = { healthImportEnabled: true, healthImports: sleep(300), timezone: ZONE };
    const answered = (hoursAgo: number) => ({
      ...state,
      sleepReportedAtUtc: new Date(Date.parse(NOW) - hoursAgo * HOUR_MS).toISOString(),
    });
    // An own answer holds for 18 hours: at 17 it stands, at 19 the 300 minutes of the watch
    // replace it. Switching wearableReadiness off keeps even the old answer.
    expect(withWearableSleep(feedback, answered(17), NOW)).toBe(feedback);
    expect(withWearableSleep(feedback, answered(19), NOW)).toMatchObject({ sleep: 'poor' });
    expect(withWearableSleep(feedback, { ...answered(19), wearableReadiness: false }, NOW)).toBe(feedback);
  });
});

describe('in Ramadan', () => {
  const settings = {
    enabled: true,
    startDate: '2026-02-18',
    endDate: '2026-03-19',
    iftarTime: '18:00',
    suhoorTime: '04:40',
    trainingTime: '20:30',
    demand: 'lighter' as const,
  };
  // One block for each case: hard main work, main work that is already easy, a finisher, a warm-up
  // and a stretch. Only the first is expected to lose a set.
  const plan = testPlan([
    testBlock('barbell_bench', { sets: 4, targetRir: 1 }),
    testBlock('cable_row', { sets: 2, targetRir: 4 }),
    testBlock('db_curl', { sets: 4, role: 'finisher' }),
    testBlock('barbell_squat', { sets: 2, role: 'warmup' }),
    testBlock('kneeling_hip_flexor_stretch', { sets: 2, targetRir: 0 }),
  ]);

  it.each([
    ['2026-02-17T21:59:00.000Z', undefined],
    ['2026-02-17T22:01:00.000Z', '2026-02-18'],
    ['2026-03-19T20:00:00.000Z', '2026-03-19'],
    ['2026-03-20T10:00:00.000Z', undefined],
    ['soon', undefined],
  ])('the schedule holds at %s on %s', (now, day) => {
    // The first two times lie a minute either side of midnight in Cairo, though both are 17
    // February in UTC. The last day still counts in full, and a time that can't be read gives no
    // schedule.
    expect(activeRamadanSchedule(settings, now, ZONE)?.day).toBe(day);
  });

  it('the main work gets lighter, once', () => {
    const now = '2026-03-01T18:00:00.000Z';
    const lighter = applyRamadanPlan(plan, settings, now, ZONE);
    expect(lighter.blocks.map(({ sets, targetRir }) => [sets, targetRir])).toEqual([
      [3, 3],
      [2, 4],
      [4, 2],
      [2, 2],
      [2, 0],
    ]);
    expect(lighter.ramadanDemand).toBe('lighter');
    // The exposure must follow the new sets: the bench press is down to three, and the warm-up
    // squats reserve nothing for the quadriceps.
    expect(lighter.reservedExposure.chest).toBe(3);
    expect(lighter.reservedExposure.biceps).toBeGreaterThanOrEqual(4);
    expect(lighter.reservedExposure.quadriceps).toBe(0);
    expect(lighter.estimatedSeconds).toBe(
      lighter.blocks.reduce(
        (sum, block) => sum + block.estimatedSeconds,
        plan.warmupSeconds + plan.bufferSeconds,
      ),
    );
    // Asks for the key itself to be absent, which a key holding undefined would not satisfy.
    expect('exerciseGroups' in lighter).toBe(false);
    // A plan that is already lighter must come back untouched, or each further call would take
    // more away.
    expect(applyRamadanPlan(lighter, settings, now, ZONE)).toBe(lighter);
    const ride = testPlan([testBlock('rowing_cardio', { sets: 1, durationSeconds: 2700 })]);
    // 45 minutes become 34 here and 30 become 23 in the next test; both fit three quarters rounded
    // to a whole minute.
    expect(applyRamadanPlan(ride, settings, now, ZONE).blocks[0]?.durationSeconds).toBe(2040);
    const ofTwoSets = ['barbell_bench', 'cable_row', 'leg_press', 'db_curl', 'seated_leg_curl'];
    const short = testPlan(ofTwoSets.map((id) => testBlock(id, { sets: 2 })));
    const setsOf = applyRamadanPlan(short, settings, now, ZONE).blocks.map(({ sets }) => sets);
    // Ten sets become seven: the first two exercises keep both of theirs and the later three give
    // one up.
    expect(setsOf).toEqual([2, 2, 1, 1, 1]);
    const inRounds = testPlan(ofTwoSets.map((id) => testBlock(id, { sets: 3 })));
    const circuit = { id: 'all', kind: 'circuit', transitionSeconds: 15, roundRestSeconds: 60 } as const;
    // All five share one circuit, so each must lose the same number of sets for the rounds to stay
    // whole.
    const exerciseGroups = [{ ...circuit, exerciseIds: ofTwoSets }];
    const rounds = applyRamadanPlan({ ...inRounds, exerciseGroups }, settings, now, ZONE).blocks;
    expect(rounds.map(({ sets }) => sets)).toEqual([2, 2, 2, 2, 2]);
    for (const unchanged of [
      [plan, { ...settings, demand: 'usual' as const }],
      [plan, undefined],
      [{ ...plan, focus: 'care' }, settings],
    ] as const) {
      expect(applyRamadanPlan(unchanged[0], unchanged[1], now, ZONE)).toBe(unchanged[0]);
    }
  });

  it('planned cardio gets shorter, and what stays as it is isn’t called lighter', () => {
    const now = '2026-03-01T18:00:00.000Z';
    const session = (kind: 'cardio' | 'mobility', minutes: number) => {
      const planned = activeSessionPlan(initialState(), now, {
        kind,
        minutes,
        ...(kind === 'cardio' && { style: 'zone2' }),
      });
      // A missing plan fails here with its kind named, and the type is narrowed for the lines
      // below.
      if (!planned) throw new Error(`No ${kind}`);
      return { planned, lighter: applyRamadanPlan(planned, settings, now, ZONE) };
    };
    const cardio = session('cardio', 30);
    expect(cardio.planned.estimatedSeconds).toBe(30 * 60);
    expect(cardio.lighter).toMatchObject({ estimatedSeconds: 23 * 60, ramadanDemand: 'lighter' });
    const mobility = session('mobility', 20);
    // The same object means that it carries no mark of being lighter either.
    expect(mobility.lighter).toBe(mobility.planned);
  });
});

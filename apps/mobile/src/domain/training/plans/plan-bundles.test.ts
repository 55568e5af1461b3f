/*
 * Follows a plan bundle from its signature through the cache to the decision for a day. Sample
 * bundles around one Monday, 2 March 2026, are put together by small builders and signed where a
 * signature is under test. The later suites place them in the module-wide plan cache and ask what
 * a given user state gets at a given instant. That cache outlives a test, so a test that reads it
 * has to fill or empty it first, while the user state is plain data that is passed in. Instants
 * are written in UTC, but days are counted in Cairo, two hours ahead in March.
 */
import { getPublicKey, hashes, Point, sign, verify } from '@noble/ed25519';
import { sha512 } from '@noble/hashes/sha2.js';
import { canonicalJson, planBundlePayload } from '@velmo/contracts';
import type { PlanBundle, PlanBundleDay, PlanDecision, SessionPlan } from '@velmo/training-engine';
import { beforeEach, describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../../state/samples';
import { withAnswer } from '../../person/health/check-in';
import { swapFromAlternative } from '../session-plan/plan-blocks';
import { trainingToday } from '../week/today';
import { alternativesFor, bundleSession, pickBundleDay } from './bundle-days';
import { nextWorkoutForecast } from './next-workout';
import {
  dropForgedBundles,
  EMPTY_PLAN_CACHE,
  getPlanBundleCache,
  planVariant,
  restoredPlanCache,
  setPlanBundleCache,
  withStoredBundle,
} from './plan-cache';
import { base64ToBytes, trustedKeysFrom, verifyPlanBundle } from './plan-signature';
import { withTodaysLength } from './session-length';
import { wishesAt } from './session-override';
import {
  bundleDayFor,
  countsFrom,
  defaultDurationChange,
  planForState,
  planSourceTag,
  planToRenew,
} from './todays-plan';

// The synchronous functions of the library have no SHA-512 of their own and throw without one. It
// is set at the top level because the keys below are made while the suites are being collected,
// before a hook could run.
hashes.sha512 = sha512;

const OWNER = sampleId(7, 1);
/**
 * A Monday, 11:00 in Cairo. The weekday numbers in the profiles below start with Sunday as 0, so
 * this day is 1.
 */
const NOW = '2026-03-02T09:00:00.000Z';
const { plan: samplePlan } = sampleSession(1);
/**
 * The plan knows what happened up to 04:50, ten minutes before its bundle is issued. The tests on
 * finished workouts place their sessions on either side of this instant.
 */
const plan = { ...samplePlan, versions: { ...samplePlan.versions, asOf: '2026-03-02T04:50:00.000Z' } };

const workout: PlanDecision = { kind: 'workout', plan, reasons: [], versions: plan.versions };
const rest: PlanDecision = { kind: 'rest', options: [], reasons: [], reconsiderAfter: null };

const dayOf = (date: string, decision: PlanDecision = workout): PlanBundleDay => ({
  date,
  decision,
  alternatives: [],
  sessions: [],
});

/**
 * Valid for four weeks from the morning of NOW, which leaves room for asking about later weeks.
 * The changes come last, so a test can replace any field, the signature included.
 */
const bundleOf = (days: readonly PlanBundleDay[], changes: Partial<PlanBundle> = {}): PlanBundle => ({
  schemaVersion: 1,
  bundleId: 'week',
  userId: OWNER,
  scope: 'week',
  issuedAt: '2026-03-02T05:00:00.000Z',
  expiresAt: '2026-03-30T05:00:00.000Z',
  days,
  signature: { alg: 'Ed25519', value: '' },
  ...changes,
});

describe('a signature', () => {
  const secret = new Uint8Array(32).fill(7);
  // The signer's key comes second, so a check that tried only the first key would fail the genuine
  // bundle.
  const keys = [getPublicKey(new Uint8Array(32).fill(8)), getPublicKey(secret)];
  // What gets signed is the canonical text of the payload, not the bundle as it happens to be laid
  // out. The signature is put in afterwards, so whatever stood in its place before has no part in
  // the message.
  const signed = (bundle: PlanBundle): PlanBundle => {
    const message = new TextEncoder().encode(canonicalJson(planBundlePayload(bundle)));
    const value = Buffer.from(sign(message, secret)).toString('base64');
    return { ...bundle, signature: { alg: 'Ed25519', value } };
  };
  const genuine = signed(bundleOf([dayOf('2026-03-02')]));

  it('holds whatever the order of the fields, under any of the keys', async () => {
    const reordered = Object.fromEntries(Object.entries(genuine).reverse()) as PlanBundle;
    expect(await verifyPlanBundle(reordered, keys)).toBe(true);
    // The round trip through JSON stands for a bundle that was sent or stored. The key put in
    // front is 32 bytes of 255, which encode a coordinate beyond the field's prime and so no point
    // at all. It has to be passed over without an error, or one bad key would shut out the good
    // ones behind it.
    expect(
      await verifyPlanBundle(JSON.parse(JSON.stringify(genuine)), [new Uint8Array(32).fill(255), ...keys]),
    ).toBe(true);
  });

  // Each case gets the genuine bundle and returns a changed one, without touching the original
  // that the other tests share. The change of load goes through the JSON text because the number
  // lies deep in the plan. It needs a load of 60 in the sample: without one nothing would be
  // replaced and the bundle would still verify. Cutting 8 base64 characters takes 6 bytes away,
  // which leaves 58 of the 64. The last case has to answer false too, not throw.
  it.each<[string, (bundle: PlanBundle) => unknown]>([
    ['another user', (bundle) => ({ ...bundle, userId: sampleId(7, 2) })],
    ['a later end', (bundle) => ({ ...bundle, expiresAt: '2027-01-01T00:00:00.000Z' })],
    ['another day', (bundle) => ({ ...bundle, days: [dayOf('2026-03-03')] })],
    [
      'more load',
      (bundle) => JSON.parse(JSON.stringify(bundle).replace('"suggestedLoadKg":60', '"suggestedLoadKg":600')),
    ],
    ['a field more', (bundle) => ({ ...bundle, note: '' })],
    ['a field less', ({ scope: _scope, ...bundle }) => bundle],
    ['no signature', ({ signature: _signature, ...bundle }) => bundle],
    ['another algorithm', (bundle) => ({ ...bundle, signature: { ...bundle.signature, alg: 'ed25519' } })],
    [
      'a short signature',
      (bundle) => ({ ...bundle, signature: { alg: 'Ed25519', value: bundle.signature.value.slice(8) } }),
    ],
    ['nothing at all', () => null],
  ])('breaks with %s', async (_case, tamper) => {
    expect(await verifyPlanBundle(tamper(genuine) as PlanBundle, keys)).toBe(false);
  });

  // JSON.parse reads 1e999 as Infinity, and JSON.stringify writes Infinity as null. A canonical
  // text made that way would equal the signed one, and a limit without end would pass under a
  // signature given for no limit. The first expectation shows that the null itself is fine.
  it('breaks where a number without end stands for none', async () => {
    const free = signed(bundleOf([dayOf('2026-03-02')], { maxLoadKg: null } as Partial<PlanBundle>));
    expect(await verifyPlanBundle(free, keys)).toBe(true);
    const text = JSON.stringify(free).replace('"maxLoadKg":null', '"maxLoadKg":1e999');
    expect(await verifyPlanBundle(JSON.parse(text), keys)).toBe(false);
  });

  // The strict mode of the library is the yardstick: its answers are pinned first, then
  // verifyPlanBundle has to give the same one for each case. This keeps the two in step where
  // implementations of Ed25519 are known to differ.
  it('holds exactly where the library says so', async () => {
    const [key = secret] = keys.slice(1);
    const genuineBytes = Buffer.from(genuine.signature.value, 'base64');
    const order = Point.CURVE().n;
    // The second half of a signature is the number S with its lowest byte first, so the bytes are
    // reversed before they are read as hex.
    const s = BigInt(`0x${Buffer.from(genuineBytes.subarray(32)).reverse().toString('hex')}`);
    // Adding the order of the curve's base point gives another S that satisfies the same equation,
    // since that many times the base point is zero. Only a range check on S tells the two apart.
    // The sum still fits into 32 bytes, and it is turned back to lowest byte first.
    const otherS = Buffer.from((s + order).toString(16).padStart(64, '0'), 'hex').reverse();
    const flipped = (place: number) => genuineBytes.map((byte, at) => (at === place ? byte ^ 1 : byte));
    const ofSmallOrder = Point.ZERO.toBytes();
    const message = new TextEncoder().encode(canonicalJson(planBundlePayload(genuine)));
    // The third case uses the neutral point both as key and as the first half, with S as zero. The
    // equation then reads zero equals zero for whatever message, so it has to be refused for the
    // key's small order. The flipped bits sit at the first and last byte of each half: 0 and 31,
    // then 32 and 63.
    const cases: [Uint8Array, Uint8Array][] = [
      [genuineBytes, key],
      [Buffer.concat([genuineBytes.subarray(0, 32), otherS]), key],
      [Buffer.concat([ofSmallOrder, new Uint8Array(32)]), ofSmallOrder],
      ...[0, 31, 32, 63].map((place): [Uint8Array, Uint8Array] => [flipped(place), key]),
    ];
    const answers = cases.map(([bytes, by]) => verify(bytes, message, by, { zip215: false }));
    expect(answers).toEqual([true, ...Array(6).fill(false)]);
    for (const [place, [bytes, by]] of cases.entries()) {
      const value = Buffer.from(bytes).toString('base64');
      const bundle = { ...genuine, signature: { alg: 'Ed25519' as const, value } };
      expect(await verifyPlanBundle(bundle, [by])).toBe(answers[place]);
    }
  });

  // A pattern that started anew at each equals sign and ran to the end before failing would need
  // about 200,000 times 200,000 / 2, or 20 billion steps. The limit of ten seconds is wide enough
  // for a slow machine and still catches that.
  it('is read at once, however long it is', () => {
    const start = performance.now();
    expect(base64ToBytes(`${'='.repeat(200_000)}a`)).toBeUndefined();
    expect(performance.now() - start).toBeLessThan(10_000);
  });

  // Restoring and checking are two steps. The first is synchronous and drops what is no bundle or
  // has run out, where an end equal to NOW counts as over. The forged one survives it, as its
  // fields look right, and goes only once the signatures have been checked.
  it('of a stored bundle is checked again, and what was changed on the disk goes', async () => {
    const days = [dayOf('2026-03-02')];
    const forged = { ...signed(bundleOf(days)), bundleId: 'forged' };
    const expired = signed(bundleOf(days, { expiresAt: NOW }));
    const bundles = [genuine, forged, expired].map((bundle) => ({ bundle, variant: '' }));
    const cache = restoredPlanCache({ ...EMPTY_PLAN_CACHE, bundles: [null, ...bundles] }, NOW);
    // The restored cache has to be in place before the forged bundles are dropped, because the
    // result is read from the module-wide cache and not from a return value.
    setPlanBundleCache(cache);
    expect(cache.bundles.map(({ bundle }) => bundle)).toEqual([genuine, forged]);
    await dropForgedBundles(cache.bundles, keys);
    expect(getPlanBundleCache().bundles.map(({ bundle }) => bundle)).toEqual([genuine]);
    expect(restoredPlanCache({ schemaVersion: 2, bundles: [] }, NOW)).toBe(EMPTY_PLAN_CACHE);
  });

  it('needs a key that is one', async () => {
    expect(await verifyPlanBundle(genuine, keys.slice(0, 1))).toBe(false);
    expect(await verifyPlanBundle(genuine, [])).toBe(false);
    const key = Buffer.from(secret).toString('base64');
    // The list is split at commas and trimmed, and an entry stays if it decodes to 32 bytes. AAAA
    // gives 3 bytes, and the key without its last four characters gives 30, so both go without an
    // error. The length is what counts here: the entry that stays is the sample secret, used
    // simply as 32 bytes.
    expect(trustedKeysFrom(` ${key} ,, AAAA,${key.slice(0, -4)}`)).toEqual([secret]);
    expect(trustedKeysFrom(undefined)).toEqual([]);
    // Decoding is strict: the hyphen belongs to the URL alphabet and a leading space is not
    // skipped, so both give undefined instead of a guess.
    expect([base64ToBytes('aGk='), base64ToBytes('aG-k'), base64ToBytes(' aGk=')]).toEqual([
      new Uint8Array([104, 105]),
      undefined,
      undefined,
    ]);
  });
});

describe('the cache', () => {
  // The name is the key under which a bundle is stored, so equal requests must get equal names.
  // The gym preset and generation 0 are the defaults and add nothing. Fields and muscles are
  // sorted, so lats before chest asks for the same as chest before lats.
  it('names requests by what they ask for', () => {
    expect([planVariant(false), planVariant(false, { preset: 'gym' }, 0)]).toEqual(['', '']);
    expect(planVariant(true, { preset: 'gym' })).toBe('{"force":true}');
    expect(planVariant(false, { preset: 'home', muscles: ['lats', 'chest'] }, 2)).toBe(
      '{"generation":2,"muscles":["chest","lats"],"preset":"home"}',
    );
  });

  it('keeps one regular plan and the last plans of the user’s own, each once', () => {
    const store = (variant: string, changes: Partial<PlanBundle> = {}) => {
      const bundle = bundleOf([dayOf('2026-03-02')], { bundleId: variant || 'regular', ...changes });
      cache = withStoredBundle(cache, { bundle, variant }, NOW);
    };
    let cache = EMPTY_PLAN_CACHE;
    store('', { bundleId: 'old' });
    store('');
    // Nine plans of the user's own fit. After 1 to 9 the second 2 moves to the end instead of
    // being added, and 10 then pushes out 1, the oldest. The regular plan is not counted among the
    // nine.
    for (const number of [1, 2, 3, 4, 5, 6, 7, 8, 9, 2, 10]) store(`${number}`);
    const names = () => cache.bundles.map(({ bundle }) => bundle.bundleId);
    expect(names()).toEqual(['regular', '3', '4', '5', '6', '7', '8', '9', '2', '10']);
    // A bundle for another user clears the whole cache, the user's own plans included, so two
    // accounts on one phone don't mix.
    store('', { userId: sampleId(7, 2), bundleId: 'other' });
    expect(names()).toEqual(['other']);
  });
});

describe('a day', () => {
  const cacheOf = (...bundles: PlanBundle[]) => ({
    ...EMPTY_PLAN_CACHE,
    bundles: bundles.map((bundle) => ({ bundle, variant: '' })),
  });
  const pick = (date: string, ...bundles: PlanBundle[]) =>
    pickBundleDay({ cache: cacheOf(...bundles), userId: OWNER, now: NOW, date, variant: '' });

  // The cache lists the latest bundle last. It is asked first and has only the Monday a week
  // before, which still wins over the exact date in the older bundle. A Tuesday is in neither, so
  // there is no answer.
  it('of an earlier week stands in, and the bundle that came last is asked first', () => {
    const newer = bundleOf([dayOf('2026-02-23')], { bundleId: 'newer' });
    const older = bundleOf([dayOf('2026-03-02')], { bundleId: 'older' });
    expect(pick('2026-03-02', older, newer)).toMatchObject({
      source: 'bundle-repeat',
      bundle: { bundleId: 'newer' },
    });
    expect(pick('2026-03-03', older, newer)).toBeNull();
    // A bundle with the scope of a day speaks for its own date only: a week later it isn't
    // repeated, as one with the scope of a week would be.
    expect(pick('2026-03-09', bundleOf(older.days, { scope: 'day' }))).toBeNull();
    expect(pick('2026-03-02', { ...older, expiresAt: NOW })).toBeNull();
  });

  it('comes from the latest weeks of the place where the user trains', () => {
    let cache = EMPTY_PLAN_CACHE;
    const store = (bundleId: string, place?: string) => {
      const bundle = bundleOf([dayOf('2026-03-02')], { bundleId });
      cache = withStoredBundle(cache, { bundle, variant: '', place }, NOW);
    };
    const idAt = (place: string, date = '2026-03-02') =>
      pickBundleDay({ cache, userId: OWNER, now: NOW, date, variant: '', place })?.bundle.bundleId;
    store('of an earlier version');
    // Six bundles come in and three stay, one for each of the last three places. Home comes twice
    // and keeps only its later one, while the hotel and the bundle without a place drop out.
    // Asking for the hotel then gives the latest bundle of all, from home.
    for (const place of ['hotel', 'gym', 'home', 'park', 'home']) store(`new at ${place}`, place);
    expect(cache.bundles).toHaveLength(3);
    expect(['gym', 'park', 'home', 'hotel'].map((place) => idAt(place))).toEqual([
      ...['new at gym', 'new at park', 'new at home'],
      'new at home',
    ]);
    // The gym's own plan is preferred three weeks after its day. Five weeks after, the latest
    // bundle goes before it although the user still trains at the gym, so an old plan for the
    // right place doesn't win for good.
    expect(idAt('gym', '2026-03-23')).toBe('new at gym');
    expect(idAt('gym', '2026-04-06')).toBe('new at home');
  });

  it('offers what comes nearest to a wish', () => {
    const ready = (minutes: number, recovering: boolean) => ({
      kind: 'cardio' as const,
      minutes,
      recovering,
      plan,
    });
    // The plans are numbered by their place in the list so that the answer shows which session was
    // chosen.
    const nearest = (...sessions: ReturnType<typeof ready>[]) => {
      const numbered = sessions.map((session, index) => ({ ...session, plan: { ...plan, id: `${index}` } }));
      const day = { ...dayOf('2026-03-02'), sessions: numbered };
      return bundleSession(day, { kind: 'cardio', minutes: 30, recovering: true });
    };
    // Both are ten minutes away from the wished 30, so the first in the list wins, and it is
    // marked as nearest because neither is a recovering one.
    expect(nearest(ready(20, false), ready(40, false))).toMatchObject({
      plan: { id: '0' },
      match: 'nearest',
    });
    // Both are five minutes off. The tie goes to the session that is recovering, as was wished,
    // although it comes second.
    expect(nearest(ready(25, false), ready(35, true))?.plan.id).toBe('1');
    expect(nearest(ready(20, true), ready(30, true))).toMatchObject({ plan: { id: '1' }, match: 'exact' });
    expect(bundleSession(dayOf('2026-03-02'), { kind: 'cardio', minutes: 30 })).toBeUndefined();
  });

  // The outer list of alternatives runs parallel to the blocks, so the empty first list keeps the
  // other two at block 1.
  it('lets an exercise be swapped, and swapped again', () => {
    const [first, second] = plan.blocks as [(typeof plan.blocks)[number], (typeof plan.blocks)[number]];
    const alternative = (exerciseId: string) => ({
      exerciseId,
      kind: 'busy' as const,
      block: { ...second, exerciseId, estimatedSeconds: 100 },
    });
    const alternatives = [[], [alternative('pullup'), alternative('cable_row')]];
    const day = { ...dayOf('2026-03-02'), alternatives };
    // The block gets a role that its alternatives don't share, and a partner in a superset. This
    // shows what a swap has to carry over from the plan and what it takes from the alternative.
    const grouped = {
      ...plan,
      blocks: [first, { ...second, role: 'finisher' as const }, ...plan.blocks.slice(2)],
      exerciseGroups: [
        {
          id: 'a',
          kind: 'superset' as const,
          exerciseIds: [first.exerciseId, second.exerciseId],
          transitionSeconds: 0,
          roundRestSeconds: 60,
        },
      ],
    };
    const swapped = swapFromAlternative(grouped, 1, alternative('pullup'));
    expect(swapped.block).toMatchObject({ exerciseId: 'pullup', role: 'finisher' });
    // The group names its exercises by id. Left as it was, it would point to an exercise that is
    // no longer in the plan.
    expect(swapped.plan.exerciseGroups?.[0]?.exerciseIds).toEqual([first.exerciseId, 'pullup']);
    expect(swapped.plan.estimatedSeconds).toBe(plan.estimatedSeconds - second.estimatedSeconds + 100);
    // The exercise now in place is not offered again. The alternatives are looked up by the
    // block's place in the plan, so they are still found although its exercise has changed.
    expect(alternativesFor(day, swapped.plan, 1).map(({ exerciseId }) => exerciseId)).toEqual(['cable_row']);
  });
});

describe('today', () => {
  let state: AppState;
  const cache = (...days: PlanBundleDay[]) =>
    setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [{ bundle: bundleOf(days), variant: '' }] });

  // The owner has to match the user of the bundles, or their days are not used. The time zone is
  // set so that the dates don't depend on the machine.
  beforeEach(() => {
    state = { ...initialState(), cloudOwnerId: OWNER, timezone: 'Africa/Cairo' };
  });

  it('says that a plan is needed, for the program or for a wish', () => {
    cache(dayOf('2026-03-02'));
    // Identity is tested, not just equality: a planned workout that needs no change is handed on
    // as the same object.
    expect(planForState(state, NOW)).toBe(workout);
    expect(planForState(state, NOW, { options: { preset: 'home' } })).toMatchObject({
      questionCode: 'PLAN_CUSTOM_NEEDS_CONNECTION',
    });
    expect(planForState({ ...state, cloudOwnerId: 'another' }, NOW)).toMatchObject({
      questionCode: 'PLAN_BUNDLE_NEEDED',
    });
    // The cache has no bundle for the forced request, so the tag says that the workout was taken
    // from the regular week as the next one.
    expect([planSourceTag(state, NOW), planSourceTag(state, NOW, { force: true })]).toEqual([
      'week',
      'next:week',
    ]);
    expect(bundleDayFor(state, plan, NOW)?.date).toBe('2026-03-02');
  });

  // Both bundles have the same date, and the wish was stored last. Taking the latest bundle would
  // therefore offer the alternatives of another workout, so the day has to be found by the plan.
  // An id that neither bundle holds still leads to the regular day.
  it('offers what was planned beside a workout, also once another wish has been looked at', () => {
    const [first] = plan.blocks;
    if (!first) throw new Error('No exercise was planned.');
    const other: SessionPlan = { ...plan, id: 'other', blocks: [first] };
    const stored = (day: PlanBundleDay, variant: string) => ({ bundle: bundleOf([day]), variant });
    const [own, looked] = [dayOf('2026-03-02'), dayOf('2026-03-02', { ...workout, plan: other })];
    setPlanBundleCache({ ...EMPTY_PLAN_CACHE, bundles: [stored(own, ''), stored(looked, 'wish')] });
    expect(bundleDayFor(state, plan, NOW)).toBe(own);
    expect(bundleDayFor(state, { ...plan, id: 'repeated' }, NOW)).toBe(own);
    expect(bundleDayFor(state, other, NOW)).toBe(looked);
  });

  it('brings the next workout forward for who trains on a rest day', () => {
    cache(dayOf('2026-03-02', rest), dayOf('2026-03-03', rest), dayOf('2026-03-04'));
    expect(planForState(state, NOW, { force: true })).toBe(workout);
    // Bringing a workout forward works only for the plain wish to train. Another generation or a
    // focus on legs asks for something the week doesn't contain, so a plan has to be requested.
    expect(planForState(state, NOW, { force: true, generation: 1 }).kind).toBe('needsClarification');
    const legs = { options: { focus: 'legs' } };
    expect(planForState(state, NOW, { force: true, ...legs }).kind).toBe('needsClarification');
    // Who has more time than it takes gets a longer one.
    const withMoreTime = withTodaysLength(state, plan.durationMinutes + 15, NOW);
    const isToRenew = (of: AppState) => planToRenew(of, NOW, planVariant(true)) !== undefined;
    expect([state, withMoreTime].map(isToRenew)).toEqual([false, true]);
  });

  it('is for rest once its workout is done', () => {
    cache(dayOf('2026-03-02'));
    // The start falls back to the end when it is left out, and passing undefined does the same,
    // which the later calls use to reach the third parameter.
    const finished = (finishedAt: string, startedAt = finishedAt, done: Partial<SessionPlan> = {}) => ({
      ...state,
      sessions: [sampleSession(1, { startedAt, finishedAt, plan: { ...plan, ...done } })],
    });
    expect(planForState(finished('2026-03-02T08:00:00.000Z'), NOW)).toMatchObject({
      kind: 'rest',
      reasons: [{ code: 'TRAINED_TODAY' }],
    });
    // The plan was asked for during the workout, and came after it.
    expect(planForState(finished('2026-03-02T04:55:00.000Z'), NOW).kind).toBe('rest');
    // This session ended at 04:00, before the 04:50 up to which the current plan knows everything,
    // and belonged to an earlier plan. The current plan has already taken it into account, so its
    // workout is still to come.
    const ofEarlierPlan = { versions: { ...plan.versions, asOf: '2026-03-01T05:00:00.000Z' } };
    expect(planForState(finished('2026-03-02T04:00:00.000Z', undefined, ofEarlierPlan), NOW)).toBe(workout);
    // The clock was ahead when the plan was asked for, and was put right during its workout.
    expect(planForState(finished('2026-03-02T04:00:00.000Z'), NOW).kind).toBe('rest');
    // Begun on the evening before, or not the day's lifting.
    expect(planForState(finished('2026-03-02T05:30:00.000Z', '2026-03-01T20:00:00.000Z'), NOW)).toBe(workout);
    expect(planForState(finished('2026-03-02T08:00:00.000Z', undefined, { focus: 'stretch' }), NOW)).toBe(
      workout,
    );
  });

  // The session has a plan id that the bundle doesn't know, so it can't be matched by id. What
  // counts is that lifting was done today: the same session a day earlier, or some stretching,
  // leaves the workout in place.
  it('is for rest once its workout is done, also on a later day of an older plan', () => {
    cache(dayOf('2026-03-01', rest), dayOf('2026-03-02'));
    const done = (change: Partial<SessionPlan>, finishedAt = '2026-03-02T08:00:00.000Z') => ({
      ...state,
      sessions: [
        sampleSession(1, { startedAt: finishedAt, finishedAt, plan: { ...plan, id: 'done', ...change } }),
      ],
    });
    expect(planForState(done({}), NOW).kind).toBe('rest');
    expect(planForState(done({}, '2026-03-01T08:00:00.000Z'), NOW)).toBe(workout);
    expect(planForState(done({ focus: 'stretch' }), NOW)).toBe(workout);
  });

  it('has the next workout on a day that was added for a missed one, also before a plan for it comes', () => {
    cache(dayOf('2026-03-02', rest), dayOf('2026-03-03'));
    const madeUp = { ...state, profile: { ...state.profile, makeUpDays: ['2026-03-02'] } };
    // The question is asked again in the evening, 19:00 in Cairo, after a session at NOW.
    // Stretching leaves the added day's workout open, while the full one closes the day.
    const kindAfter = (done: Partial<SessionPlan>) => {
      const sessions = [sampleSession(1, { startedAt: NOW, finishedAt: NOW, plan: { ...plan, ...done } })];
      const inTheEvening = '2026-03-02T17:00:00.000Z';
      return planForState({ ...madeUp, sessions }, inTheEvening).kind;
    };
    expect(planForState(madeUp, NOW)).toBe(workout);
    expect([kindAfter({ focus: 'stretch' }), kindAfter({})]).toEqual(['workout', 'rest']);
    const care: PlanDecision = { ...workout, plan: { ...plan, focus: 'care' } };
    cache(dayOf('2026-03-02', rest), dayOf('2026-03-03', care));
    expect(planForState(madeUp, NOW)).toBe(care);
    // A care session counts as the workout of the day, unlike stretching, so the added day is then
    // over.
    expect(kindAfter({ focus: 'care' })).toBe('rest');
  });

  // Today is Tuesday, and neither the schedule nor the bundle has a workout for it. Somebody who
  // finished the setup on Monday evening gets Wednesday's workout at once instead of starting with
  // a day of rest.
  it('has the first workout of all on whichever day somebody begins', () => {
    cache(dayOf('2026-03-03', rest), dayOf('2026-03-04'));
    const tuesday = '2026-03-03T12:00:00.000Z';
    const kindAfterSetup = (setupDoneAtUtc: string, more: Partial<AppState> = {}) => {
      const profile = { ...state.profile, scheduledWeekdays: [1, 3, 5] };
      const tour = { version: 1, status: 'skipped', step: 0, stops: [], postponedCount: 0 } as const;
      const tourProgress = { ...tour, audience: 'new' as const, setupDoneAtUtc };
      return planForState({ ...state, profile, tourProgress, ...more }, tuesday).kind;
    };
    expect(kindAfterSetup('2026-03-02T18:00:00.000Z')).toBe('workout');
    // Nothing was planned before today, something was done, or the rest was wished.
    expect(kindAfterSetup('2026-03-03T08:00:00.000Z')).toBe('rest');
    expect(kindAfterSetup('2026-03-02T18:00:00.000Z', { sessions: [sampleSession(1)] })).toBe('rest');
    const resting = withAnswer(state, { restRequested: true }, '2026-03-03T11:00:00.000Z');
    const { feedback, feedbackReportedAtUtc } = resting;
    // Only the answer and its time are taken from the state, so nothing else in it can bring about
    // the rest. The time is left out when missing, rather than set to undefined.
    const wished = { feedback, ...(feedbackReportedAtUtc && { feedbackReportedAtUtc }) };
    expect(kindAfterSetup('2026-03-02T18:00:00.000Z', wished)).toBe('rest');
  });

  it('still has the workout of the evening in the night, and then the one of the new day', () => {
    cache(dayOf('2026-03-02'), dayOf('2026-03-03', rest), dayOf('2026-03-04'));
    const profile = { ...state.profile, scheduledWeekdays: [1, 3] };
    // Takes the day of March and the UTC time, so 02T22:30 is half past midnight on Tuesday in
    // Cairo and 03T02:00 is four in the morning.
    const at = (clock: string) => `2026-03-${clock}:00.000Z`;
    const kindAt = (clock: string, of: Partial<AppState> = {}, askedAt = clock) =>
      planForState({ ...state, profile, ...of }, at(clock), { askedAt: at(askedAt) }).kind;
    // The end is fixed at 02:30 in Cairo, and only the start varies. This lets the tests below
    // tell which of the two decides the day a session belongs to.
    const done = (startedAt: string) => ({
      sessions: [sampleSession(1, { startedAt: at(startedAt), finishedAt: at('03T00:30'), plan })],
    });
    // Half past midnight in Cairo.
    expect(kindAt('02T22:30')).toBe('workout');
    expect(kindAt('03T02:00')).toBe('rest');
    // What was wished for the evening still holds then, and not on the day after.
    const hurried = withTodaysLength({ ...state, profile }, 20, at('02T21:30'));
    expect(planForState(hurried, at('02T22:30'))).toMatchObject({ plan: { durationMinutes: 20 } });
    // The wish was made at 23:30 on Monday. It lasts through the night that belongs to Monday, and
    // by four in the morning it has lapsed.
    expect(wishesAt(hurried, at('03T02:00'))).toBeUndefined();
    expect(kindAt('02T22:30', done('02T17:00'))).toBe('rest');
    expect(kindAt('03T01:00', done('02T22:30'))).toBe('rest');
    // Asked about from a day before, the same instant simply means Tuesday, which is for rest.
    // Carrying the evening over applies when the question comes in that very night.
    expect(kindAt('02T22:30', {}, '01T22:30')).toBe('rest');
    expect(kindAt('02T22:30', withAnswer(state, { restRequested: true }, at('02T22:20')))).toBe('rest');
    // The cardio of the new day can wait too.
    const cardio: PlanDecision = { ...workout, plan: { ...plan, focus: 'cardio' } };
    cache(dayOf('2026-03-02'), dayOf('2026-03-03', cardio), dayOf('2026-03-04'));
    const focuses = ['02T22:30', '03T02:00'].map((clock) => {
      const decision = planForState({ ...state, profile }, at(clock));
      return decision.kind === 'workout' && decision.plan.focus;
    });
    expect(focuses).toEqual([plan.focus, 'cardio']);
    // Done for Monday: it isn't Tuesday's.
    const tuesdayToo = { ...profile, scheduledWeekdays: [1, 2] };
    // Monday and Tuesday both have a workout here. The session begun at half past midnight is
    // taken as Monday's, so at 19:00 on Tuesday that day's own is still open.
    cache(dayOf('2026-03-02'), dayOf('2026-03-03'), dayOf('2026-03-04', rest));
    expect(kindAt('03T17:00', { ...done('02T22:30'), profile: tuesdayToo })).toBe('workout');
    expect(
      trainingToday({ ...state, ...done('02T22:30'), profile: tuesdayToo }, at('03T17:00')),
    ).toMatchObject({
      doneToday: false,
    });
    // Nor is the new day's due right after one that ended past midnight.
    expect(trainingToday({ ...state, ...done('02T21:00') }, at('03T01:00'))).toMatchObject({
      doneToday: true,
    });
    cache(dayOf('2026-03-02'), dayOf('2026-03-03'));
    const pastMidnight = done('02T21:00');
    expect(kindAt('03T01:00', pastMidnight)).toBe('rest');
    // The session ended at 00:30 UTC and the next workout opens three hours later, at 03:30. Until
    // then the new day shows rest, although it has a workout planned.
    expect(nextWorkoutForecast({ ...state, profile, ...pastMidnight }, at('03T01:00'))?.availableAt).toBe(
      at('03T03:30'),
    );
    expect(kindAt('03T08:00', pastMidnight)).toBe('workout');
    // One from a phone whose clock was a day ahead says nothing of today.
    expect(trainingToday({ ...state, ...done('02T17:00') }, at('01T10:00'))).toMatchObject({
      doneToday: false,
    });
    // The first set tells the day, here as on the server: it came after the night had ended.
    const late = done('03T00:58');
    // The session starts at 02:58 in Cairo and its first set comes at 03:04. By its start it would
    // be Monday's and leave Tuesday open; by the set it is Tuesday's, and the day turns to rest.
    const sets = [sampleSet(1, 1, { occurredAtUtc: at('03T01:04') })];
    expect(kindAt('03T17:00', { ...late, profile: tuesdayToo })).toBe('workout');
    expect(kindAt('03T17:00', { ...late, sets, profile: tuesdayToo })).toBe('rest');
    // With Tuesday as the only training day there is no Monday workout that a session in the night
    // could belong to, so it counts for Tuesday.
    expect(kindAt('03T17:00', { ...done('02T22:30'), profile: { ...profile, scheduledWeekdays: [2] } })).toBe(
      'rest',
    );
  });

  // A bundle outlives the week it was made for, and these tests ask what its days mean once dates,
  // missed workouts and changed settings have moved on.
  describe('without a new plan', () => {
    const regular = () => ({ ...state, profile: { ...state.profile, scheduledWeekdays: [1, 3, 5] } });
    const at = (day: string, time = '08') => `2026-${day}T${time}:00:00.000Z`;
    // The time of creation matters here because it marks the day on which the plan was made, and
    // sessions are weighed against it.
    const lifting = (focus: string, madeOn = '03-02'): PlanDecision => ({
      ...workout,
      plan: { ...plan, focus, createdAtUtc: at(madeOn, '05') },
    });
    const doneOn = (day: string, focus: string) =>
      sampleSession(1, { startedAt: at(day), finishedAt: at(day, '09'), plan: { ...plan, focus } });
    const having = (...done: readonly [day: string, focus: string][]): AppState => ({
      ...regular(),
      sessions: done.map(([day, focus]) => doneOn(day, focus)),
    });
    // Asks at 14:00 in Cairo and returns the focus of a workout, or else the kind of the decision.
    // With askedOn the question comes from an earlier day, which is how a forecast differs from
    // the answer on the day itself.
    const focusOn = (day: string, of: AppState, askedOn = day) => {
      const decision = planForState(of, at(day, '12'), { askedAt: at(askedOn, '12') });
      return decision.kind === 'workout' ? decision.plan.focus : decision.kind;
    };

    it('comes again in later weeks, with the workout of the day on which it was made', () => {
      const trained: PlanDecision = { ...rest, reasons: [{ code: 'TRAINED_TODAY' }] } as PlanDecision;
      // The first Monday has no workout in the bundle because it had already been trained when the
      // plan came. Repeating it as it stands would leave every later Monday empty, so the workout
      // really done that day takes its place.
      cache(
        dayOf('2026-02-23', trained),
        dayOf('2026-02-24', rest),
        dayOf('2026-02-25', lifting('legs', '02-24')),
      );
      const before = having(['02-23', 'mine'], ['02-25', 'legs']);
      expect(focusOn('03-02', before)).toBe('mine');
      expect(focusOn('03-03', before)).toBe('rest');
      expect(planForState(before, at('03-02'))).toMatchObject({ reasons: [{ code: 'PLAN_REPEATED' }] });
      // Asking twice gives the same object, although a repeated decision has to be built. Callers
      // can compare by identity without seeing a change where there is none.
      expect(planForState(before, at('03-02'))).toBe(planForState(before, at('03-02')));
      const profile = { ...state.profile, scheduledWeekdays: [3] };
      expect(focusOn('03-02', { ...before, profile })).toBe('rest');
      // Once this week's Monday is done it turns to rest, and Wednesday goes on with legs and
      // doesn't offer the same workout again.
      const again = having(['02-23', 'mine'], ['02-25', 'legs'], ['03-02', 'mine']);
      expect([focusOn('03-02', again), focusOn('03-04', again)]).toEqual(['rest', 'legs']);
    });

    // The bundle holds push, pull and legs, and the question is asked on Wednesday for that day,
    // Friday and the Monday after. The last session found in the split sets the place: after pull
    // on Tuesday comes legs, then push, then pull. A session with a focus outside the split, or
    // stretching, doesn't move it, so push is still first.
    it.each<[string, readonly [string, string][], readonly string[]]>([
      ['nothing was missed', [['03-02', 'push']], ['pull', 'legs', 'push']],
      ['the first day was missed', [], ['push', 'pull', 'legs']],
      ['another workout came first', [['03-03', 'pull']], ['legs', 'push', 'pull']],
      ['something else was done', [['03-03', 'mine']], ['push', 'pull', 'legs']],
      ['only some stretching was done', [['03-02', 'stretch']], ['push', 'pull', 'legs']],
    ])('goes on with what follows in the split when %s', (_when, done, focuses) => {
      cache(
        dayOf('2026-03-02', lifting('push')),
        dayOf('2026-03-03', rest),
        dayOf('2026-03-04', lifting('pull')),
        dayOf('2026-03-06', lifting('legs')),
      );
      const ahead = ['03-04', '03-06', '03-09'].map((day) => focusOn(day, having(...done), '03-04'));
      expect(ahead).toEqual(focuses);
    });

    it('keeps what was changed for one week out of the next ones', () => {
      cache(
        dayOf('2026-03-02', lifting('push')),
        dayOf('2026-03-04', rest),
        dayOf('2026-03-08', lifting('legs')),
      );
      const [makeUpDays, restDays] = [['2026-03-08'], ['2026-03-04']];
      const profile = { ...state.profile, scheduledWeekdays: [1, 3], makeUpDays, restDays };
      const kindOn = (day: string) => planForState({ ...state, profile }, at(day)).kind;
      // Sunday the 8th was added and Wednesday the 4th taken off, for that week alone. A week
      // later the schedule holds again: the 11th has a workout although the bundle says rest for a
      // Wednesday, and the 15th is for rest although the bundle has legs on a Sunday.
      expect(['03-08', '03-09', '03-11', '03-15'].map(kindOn)).toEqual([
        'workout',
        'workout',
        'workout',
        'rest',
      ]);
    });

    it('repeats no workout that was cut short on its day, but a whole one like it', () => {
      const trained: PlanDecision = { ...rest, reasons: [{ code: 'TRAINED_TODAY' }] } as PlanDecision;
      const whole = { ...plan, focus: 'legs', estimatedSeconds: 5400, createdAtUtc: at('02-24', '05') };
      cache(
        dayOf('2026-02-23', trained),
        dayOf('2026-02-24', rest),
        dayOf('2026-02-25', { ...workout, plan: whole }),
      );
      const focusAfter = (estimatedSeconds: number) => {
        const done = { ...plan, focus: 'mine', estimatedSeconds };
        const sessions = [{ ...doneOn('02-23', 'mine'), plan: done }, doneOn('02-25', 'legs')];
        const decision = planForState({ ...regular(), sessions }, at('03-02', '12'));
        return decision.kind === 'workout' ? decision.plan.focus : null;
      };
      // A session of 5400 seconds is as long as the planned one and comes again. One of 600 is a
      // ninth of that, so repeating it would make a shortened day the rule; the whole workout from
      // Wednesday stands in.
      expect([focusAfter(5400), focusAfter(600)]).toEqual(['mine', 'legs']);
    });

    it('has on a day that was added the workout that is due, not the one after it', () => {
      cache(
        dayOf('2026-03-05', lifting('stretch', '03-05')),
        dayOf('2026-03-06', lifting('push', '03-05')),
        dayOf('2026-03-08', lifting('legs', '03-05')),
      );
      const done = having(['03-04', 'legs']);
      const profile = { ...state.profile, scheduledWeekdays: [1, 3, 5, 0], makeUpDays: ['2026-03-05'] };
      // Legs were done on Wednesday, so push is due. It moves up from Friday to the added Thursday
      // and takes the place of the stretching that the bundle has there.
      expect(focusOn('03-05', { ...done, profile })).toBe('push');
    });

    it('tells ahead what will come after a day that the user takes off', () => {
      cache(
        dayOf('2026-03-02', lifting('push')),
        dayOf('2026-03-04', lifting('pull')),
        dayOf('2026-03-06', lifting('legs')),
      );
      const done = having(['03-02', 'push']);
      const resting = { ...done, profile: { ...done.profile, restDays: ['2026-03-04'] } };
      // With Wednesday off, pull moves to Friday and legs wait. The forecast made on Monday has to
      // agree with the answer on Friday, or the user would be told one workout and get another.
      expect(['03-02', '03-06'].map((askedOn) => focusOn('03-06', resting, askedOn))).toEqual([
        'pull',
        'pull',
      ]);
    });

    it('trains the whole body after a half of it that was missed', () => {
      cache(
        dayOf('2026-03-03', rest),
        dayOf('2026-03-04', lifting('upper', '03-04')),
        dayOf('2026-03-06', lifting('full_body', '03-04')),
        dayOf('2026-03-09', lifting('full_body', '03-04')),
      );
      const missed = having(['03-03', 'full_body']);
      const resting = { ...missed, profile: { ...missed.profile, restDays: ['2026-03-04'] } };
      expect([focusOn('03-04', missed), focusOn('03-06', missed)]).toEqual(['upper', 'full_body']);
      // Unlike pull in a split, the missed upper half is not moved to Friday. The full body
      // planned there covers it, and doing upper instead would leave the legs out.
      expect(focusOn('03-06', resting, '03-04')).toBe('full_body');
    });

    it('has something else for what was ruled out since, also in the workout of the day on which it was made', () => {
      const [block] = plan.blocks;
      if (!block) throw new Error('No exercise was planned.');
      const other = {
        exerciseId: 'knee_pushup',
        kind: 'busy' as const,
        block: { ...block, exerciseId: 'knee_pushup' },
      };
      const trained: PlanDecision = { ...rest, reasons: [{ code: 'TRAINED_TODAY' }] } as PlanDecision;
      cache(dayOf('2026-02-23', trained), {
        ...dayOf('2026-02-25', lifting('legs', '02-24')),
        alternatives: [[other]],
      });
      const before = having(['02-23', 'mine'], ['02-25', 'legs']);
      const profile = { ...before.profile, excludedExerciseIds: [block.exerciseId] };
      const decision = planForState({ ...before, profile }, at('03-02'));
      expect(decision.kind === 'workout' && decision.plan.blocks[0]?.exerciseId).toBe('knee_pushup');
    });

    it('goes on after a workout in whose middle the plan came, whether it knew of that or not', () => {
      // Created at 08:30, in the middle of a session that runs from 08:00 to 09:00.
      const made = (focus: string): PlanDecision => ({
        ...workout,
        plan: { ...plan, focus, createdAtUtc: '2026-03-02T08:30:00.000Z' },
      });
      const trained: PlanDecision = { ...rest, reasons: [{ code: 'TRAINED_TODAY' }] } as PlanDecision;
      // The server may have planned push for Monday without knowing of the session, or marked the
      // day as trained. Both must lead on to pull, neither repeating push nor skipping ahead to
      // legs.
      for (const first of [made('push'), trained]) {
        cache(
          dayOf('2026-03-02', first),
          dayOf('2026-03-04', made('pull')),
          dayOf('2026-03-06', made('legs')),
        );
        const ahead = ['03-04', '03-06'].map((day) => focusOn(day, having(['03-02', 'push']), '03-02'));
        expect(ahead).toEqual(['pull', 'legs']);
      }
    });

    it('leaves a workout of the day to its day, and the last lifts to those before a meet', () => {
      cache(dayOf('2026-03-02', lifting('push')), dayOf('2026-03-04', lifting('crossfit')));
      // Push was missed and would otherwise move to Wednesday, as in the split above. A crossfit
      // workout stays on its date instead of giving way to it.
      expect(focusOn('03-04', having())).toBe('crossfit');
      cache(dayOf('2026-03-02', lifting('push')), dayOf('2026-03-04', lifting('pull')));
      const meet = { dateUtc: '2026-03-10' };
      const profile = { ...state.profile, style: 'powerlifting', powerlifting: { meet } } as never;
      // The meet is six days after this Wednesday. So close to it the planned order holds, and the
      // missed push doesn't shift the lifts that lead up to the meet.
      expect(focusOn('03-04', { ...having(), profile })).toBe('pull');
    });
  });

  it('stops after a warning sign, whatever was planned', () => {
    cache(dayOf('2026-03-02'));
    const at = '2026-03-01T08:00:00.000Z';
    const careMode = { enabled: true, areas: ['knee'], stages: {}, screenedAtUtc: at, plan: 'alongside' };
    const checkIn = { sessionId: 'a', atUtc: NOW, painBefore: 2, painAfter: null, redFlag: true };
    const hurt = {
      ...state,
      profile: { ...state.profile, careMode: careMode as never },
      careCheckIns: [checkIn],
    };
    expect(planForState(hurt, NOW)).toEqual({ kind: 'safetyStop', copyKey: 'CARE_RED_FLAG_STOP' });
    const off = { ...hurt.profile, careMode: { ...careMode, enabled: false } as never };
    // Turning care mode off doesn't lift the stop while the check-in with the warning sign is
    // still there. Only the same check-in without the sign brings the workout back.
    expect(planForState({ ...hurt, profile: off }, NOW).kind).toBe('safetyStop');
    expect(planForState({ ...hurt, careCheckIns: [{ ...checkIn, redFlag: false }] }, NOW)).toBe(workout);
  });

  // Whole numbers from 10 on are accepted and then brought into the range from 15 to 120, so 10
  // becomes 15 and 150 becomes 120. Fractions, 9 and 181 are refused rather than rounded or cut.
  it.each([
    [10, 15],
    [150, 120],
    [45, 45],
    [45.5, undefined],
    [9, undefined],
    [181, undefined],
  ])('takes %s minutes as the usual length: %s', (minutes, expected) => {
    const change = defaultDurationChange(state, minutes);
    expect(change.ok ? change.profile.durationMinutes : undefined).toBe(expected);
  });
});

describe('a plan that comes while only time has passed', () => {
  const state: AppState = {
    ...initialState(),
    cloudOwnerId: OWNER,
    timezone: 'Africa/Cairo',
    profile: { ...initialState().profile, scheduledWeekdays: [1, 2, 3] },
  };
  const named = (name: string, changes: Partial<SessionPlan> = {}): PlanDecision => {
    const named = { ...plan, id: name, createdAtUtc: '2026-03-02T04:50:00.000Z', ...changes };
    return { kind: 'workout', plan: named, reasons: [], versions: plan.versions };
  };
  const weekOf = (name: string, today = named(`${name}-today`)) =>
    bundleOf([dayOf('2026-03-02', today), dayOf('2026-03-03', named(`${name}-tomorrow`))], {
      bundleId: name,
    });
  // Goes through the steps for a bundle that arrives and returns the plan ids for today and
  // tomorrow. The day from which it counts has to be worked out before it is stored, while the
  // cache still holds just what the user has been shown.
  const receive = (bundle: PlanBundle, user = state) => {
    const from = countsFrom(bundle, user, NOW);
    const stored = { bundle, variant: '', ...(from && { from }) };
    setPlanBundleCache(withStoredBundle(getPlanBundleCache(), stored, NOW));
    return ['2026-03-02', '2026-03-03'].map((date) => {
      const found = pickBundleDay({
        cache: getPlanBundleCache(),
        userId: OWNER,
        now: NOW,
        date,
        variant: '',
      });
      return found?.decision.kind === 'workout' && found.decision.plan.id;
    });
  };

  it('leaves the workout that was shown for the day, however often one comes', () => {
    setPlanBundleCache(EMPTY_PLAN_CACHE);
    expect(receive(weekOf('first'))).toEqual(['first-today', 'first-tomorrow']);
    // The second bundle counts from tomorrow, so today stays with the first. Otherwise the workout
    // could change under somebody who has already looked at it, without anything having happened.
    expect(receive(weekOf('second'))).toEqual(['first-today', 'second-tomorrow']);
    expect(receive(weekOf('third'))).toEqual(['first-today', 'third-tomorrow']);
    // The first bundle is kept for today and the third for the days after. The second has no day
    // left to speak for and is gone, so the cache doesn't grow with each renewal.
    expect(getPlanBundleCache().bundles).toHaveLength(2);
  });

  it('replaces it once a set was put right, a workout was missed, or there is a reason for another one', () => {
    // Recorded at 06:00, after the first plan was made at 04:50, so that plan was worked out from
    // numbers that have changed since.
    const corrected = sampleSet(1, 1, { recordedAtUtc: '2026-03-02T06:00:00.000Z' });
    // Made six days earlier, on a Tuesday. Tuesdays and Wednesdays are training days here and no
    // session was done, so workouts have been missed since.
    const old = named('first-today', { createdAtUtc: '2026-02-24T04:50:00.000Z' });
    const poorSleep = {
      ...named('new-today'),
      reasons: [{ code: 'POOR_SLEEP_EXTRA_RESERVE' }],
    } as PlanDecision;
    // Starts from an empty cache so that the cases don't affect each other. The first bundle is
    // received with the plain state, and what has changed since is known only when the second one
    // comes.
    const todayAfter = (first: PlanBundle, next: PlanBundle, user = state) => {
      setPlanBundleCache(EMPTY_PLAN_CACHE);
      receive(first);
      return receive(next, user)[0];
    };
    expect(todayAfter(weekOf('first'), weekOf('new'), { ...state, sets: [corrected] })).toBe('new-today');
    expect(todayAfter(weekOf('first', old), weekOf('new'))).toBe('new-today');
    expect(todayAfter(weekOf('first'), weekOf('new', poorSleep))).toBe('new-today');
  });
});

import { cpSync } from 'node:fs';
import { MAX_WEEK_STARTS, type ProgramAdjustment, type SyncOperation, shiftDate } from '@velmo/contracts';
import { applyLocaleSettings, type RegionSignals } from '@velmo/localisation';
import { supplementIntake } from '@velmo/nutrition';
import { PASSWORD, startTestServer, type TestServer } from '@velmo/server/testing';
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { allergiesOf, withAllergyToggled } from '../domain/nutrition/allergies';
import { withNewWeek } from '../domain/nutrition/planning/new-week';
import { hasUnsafeMeals } from '../domain/nutrition/planning/unsafe-meals';
import { withDoseTicked } from '../domain/nutrition/supplements/supplement-ticks';
import { setTrendConsent } from '../domain/nutrition/targets/trend-consent';
import { withSex } from '../domain/person/body/sex';
import { deleteGym, gymsForState } from '../domain/person/places/gyms';
import { correctHistoricalSet } from '../domain/workout/history/set-corrections';
import { withImportedHistory } from '../domain/workout/import/add-history';
import { previewHistoryImport } from '../domain/workout/import/import-history';
import { HEVY } from '../domain/workout/import/samples.testing';
import { ACCOUNT_ITEMS, ACCOUNT_SETTINGS } from '../state/account-samples.testing';
import type { AppState } from '../state/app-state';
import { sampleFood, sampleId, sampleMeal, sampleSession, sampleSet } from '../state/samples';
import { type Phone, restarted, startPhone } from './phone.testing';

let server: TestServer;
let one: Phone;
let other: Phone;

type Answer = { readonly replies?: readonly Reply[]; readonly watermark?: string };
type Reply = { readonly operationId: string; readonly revision?: number };

/** Stands on the way to the server, and may change what is sent and what comes back. */
let change: {
  readonly operations?: (sent: readonly SyncOperation[]) => readonly SyncOperation[];
  readonly answer?: (path: string, answer: Answer) => Answer | Promise<Answer>;
} = {};
const send = globalThis.fetch;
vi.stubGlobal('fetch', async (url: string, { body, ...init }: RequestInit) => {
  const { operations, answer } = change;
  const path = new URL(url).pathname;
  const isChanged = operations && path === '/v1/sync/push';
  const sent = isChanged
    ? JSON.stringify({ operations: operations(JSON.parse(String(body)).operations) })
    : body;
  const received = await send(url, { ...init, ...(sent && { body: sent }) });
  return answer && received.ok ? Response.json(await answer(path, await received.json())) : received;
});

beforeAll(async () => {
  server = await startTestServer();
  one = await startPhone(server);
  other = await startPhone(server);
});
afterAll(async () => {
  for (const phone of [one, other]) await phone.stop();
  server.stop();
  server.remove();
});
beforeEach(async () => {
  change = {};
  const { email } = (await server.newAccount()).user;
  for (const phone of [one, other]) await phone.join(email);
  await one.sync();
  await other.restore();
});

const NOTHING = { acknowledged: 0, conflicts: 0, received: 0 };
let count = 0;
const train = (phone: Phone, changes: Parameters<typeof sampleSession>[1] = {}) => {
  const number = ++count;
  return phone.change((state) => ({
    ...state,
    sessions: [...state.sessions, sampleSession(number, changes)],
    sets: [...state.sets, sampleSet(number, number, { userId: state.id })],
  }));
};
const weigh = (phone: Phone, day = (count % 28) + 1) => {
  const date = `2026-01-${String(day).padStart(2, '0')}T08:00:00.000Z`;
  const weight = { id: sampleId(5, ++count), date, kg: 80 };
  return phone.change((state) => ({ ...state, bodyweights: [...state.bodyweights, weight] }));
};
const routine = () => ({
  id: sampleId(4, ++count),
  name: 'Push',
  durationMinutes: 45,
  updatedAtUtc: '2026-01-01T08:00:00.000Z',
  blocks: [
    {
      exerciseId: 'barbell_bench',
      sets: 3,
      repRange: [8, 12] as [number, number],
      restSeconds: 90,
      durationSeconds: null,
    },
  ],
});
const byId = (items: readonly { readonly id: string }[] = []) =>
  [...items].sort((one, other) => (one.id < other.id ? -1 : 1));
const kgOf = (phone: Phone) => phone.state().bodyweights.length;

async function exchange(): Promise<void> {
  for (const phone of [one, other, one]) await phone.sync();
}

describe('two phones', () => {
  it('have the same after a restore, and then nothing to say', async () => {
    await train(one);
    await one.change((state) => ({ ...state, meals: [{ ...sampleMeal(++count), ownerId: state.id }] }));
    await one.sync();
    await other.restore();
    for (const key of ['id', 'preferencesId', 'sessions', 'sets', 'meals'] as const) {
      expect(other.state()[key], key).toEqual(one.state()[key]);
    }
    expect(await other.pendingOperations()).toEqual([]);
    expect([await other.sync(), await one.sync()]).toEqual([NOTHING, NOTHING]);
  });

  it('restore no workout as running that was begun days ago and never closed', async () => {
    await train(one, { status: 'active', finishedAt: null });
    const [set] = one.state().sets.slice(-1);
    await one.change((state) => ({
      ...state,
      sets: state.sets.map((each) => (each === set ? { ...each, completion: 'planned' } : each)),
    }));
    await train(one);
    await one.sync();
    await other.restore();
    expect(other.state().sessions.map(({ status }) => status)).toEqual(['completed']);
  });

  it('have their logs in the order of time, whichever of them was first to tell', async () => {
    const at = (hour: number) => `2026-01-0${1 + Math.floor(hour / 10)}T${10 + (hour % 10)}:00:00.000Z`;
    const live = async (phone: Phone, hours: readonly number[]) => {
      for (const hour of hours) {
        const [number, occurredAtUtc] = [++count, at(hour)];
        await phone.change((state) => ({
          ...state,
          sessions: [...state.sessions, sampleSession(number, { startedAt: occurredAtUtc })],
          // The second one's id comes first, as those of real sets may.
          sets: [
            ...state.sets,
            ...[11, 20].map((id, place) => setAt(state, number * 100 + id, number, at(hour + place))),
          ],
          meals: [...state.meals, { ...sampleMeal(number), ownerId: state.id, occurredAt: occurredAtUtc }],
        }));
      }
    };
    const setAt = ({ id }: AppState, number: number, session: number, occurredAtUtc: string) =>
      sampleSet(number, session, { userId: id, occurredAtUtc, recordedAtUtc: occurredAtUtc });
    const times = ({ sessions, sets, meals }: AppState) => [
      sessions.map(({ startedAt }) => startedAt),
      sets.map(({ occurredAtUtc }) => occurredAtUtc),
      meals.map(({ occurredAt }) => occurredAt),
    ];
    await live(one, [2, 4, 12]);
    await one.sync();
    await live(other, [22]);
    await other.restore();
    await live(one, [14]);
    await one.change((state) => ({
      ...state,
      sessions: state.sessions.map((session, place) => (place === 0 ? { ...session, note: 'ok' } : session)),
    }));
    await exchange();
    const inOrder = [2, 4, 12, 14, 22].map(at);
    const ofSets = [2, 3, 4, 5, 12, 13, 14, 15, 22, 23].map(at);
    for (const phone of [one, other]) expect(times(phone.state())).toEqual([inOrder, ofSets, inOrder]);
  });

  it('come to rest in two languages, countries and time zones, each with its own', async () => {
    const signals = (networkCountry: string, languageTag: string, timezone: string): RegionSignals => ({
      devices: [{ languageTag, regionCode: networkCountry, measurementSystem: 'metric' }],
      timezone,
      measurementSystem: 'metric',
      networkCountry,
    });
    const places = [signals('EG', 'ar-EG', 'Africa/Cairo'), signals('GB', 'en-GB', 'Europe/London')] as const;
    /** As the app does whenever it is opened. */
    const lookAround = (phone: Phone) =>
      phone.store.update((state) => applyLocaleSettings(state, places[phone === one ? 0 : 1]), false);
    const { email } = (await server.newAccount()).user;
    for (const phone of [one, other]) {
      await phone.join(email);
      await lookAround(phone);
    }
    await train(one);
    await one.change((state) => ({ ...state, identity: { firstName: 'منى' }, allergies: ['milk', 'egg'] }));
    await one.sync();
    await other.restore();
    const facts = { identity: { firstName: 'Mona' }, bodyFacts: { heightCm: 170 } };
    await other.change((state) => ({ ...state, ...facts, allergies: ['egg', 'milk'] }));
    for (let time = 0; time < 3; time++) {
      await lookAround(one);
      await lookAround(other);
      await exchange();
    }
    expect([await one.sync(), await other.sync()]).toEqual([NOTHING, NOTHING]);
    const brief = ({ locale, timezone, region, identity, lengthUnit = 'metric' }: AppState) =>
      [locale, timezone, region?.country, identity?.firstName, lengthUnit].join(' ');
    expect(brief(one.state())).toBe('ar-EG Africa/Cairo EG منى metric');
    expect(brief(other.state())).toBe('en Europe/London GB Mona metric');
  });

  it('count the weeks of years ago alike, though one came later', async () => {
    const weekStarts = (phone: Phone) => phone.state().profile.weekStarts ?? [];
    const own = weekStarts(other);
    const first = shiftDate(own[0] ?? '', -70);
    await one.change((state) => ({ ...state, profile: { ...state.profile, weekStarts: [first] } }));
    await exchange();
    expect([weekStarts(one), weekStarts(other)]).toEqual([[first], [first, ...own]]);
    expect([await one.sync(), await other.sync()]).toEqual([NOTHING, NOTHING]);
    // Who travels a lot has more of them in time than the account takes.
    const often = Array.from({ length: MAX_WEEK_STARTS }, (_, place) => shiftDate(first, 7 * (place - 20)));
    await one.change((state) => ({ ...state, profile: { ...state.profile, weekStarts: often } }));
    await exchange();
    expect(weekStarts(other)).toEqual([...often.slice(2), first, ...own]);
  });

  it('keep weeks apart that have always begun on Monday on one of them', async () => {
    await train(one);
    await exchange();
    await other.change((state) => {
      const { weekStarts: _, ...profile } = state.profile;
      const region = { country: 'AE', foodPacks: ['AE' as const], englishExerciseSubtitles: false };
      return { ...state, countryPreference: 'manual', region, profile };
    });
    await one.change((state) => ({ ...state, profile: { ...state.profile, durationMinutes: 75 } }));
    await exchange();
    const { durationMinutes, weekStarts } = other.state().profile;
    expect([durationMinutes, weekStarts]).toEqual([75, undefined]);
    expect(one.state().profile.weekStarts).toHaveLength(1);
    expect([await one.sync(), await other.sync()]).toEqual([NOTHING, NOTHING]);
  });

  it('keep to themselves what the account does not take, whatever the other one does', async () => {
    const odd = { ...sampleFood, id: 'odd', aliases: Array(101).fill('') };
    await one.change((state) => ({ ...state, customFoods: [sampleFood, odd] }));
    await exchange();
    expect(other.state().customFoods).toEqual([sampleFood]);
    await other.change((state) => ({ ...state, customFoods: [] }));
    await exchange();
    expect(one.state().customFoods).toEqual([odd]);
  });

  it('share years of supplements, also with one whose earlier version has them in the profile', async () => {
    const logs = Array.from({ length: 3000 }, (_, number) => ACCOUNT_ITEMS.supplementLogs(number));
    const [first, second, ...others] = logs as [(typeof logs)[0], (typeof logs)[0]];
    await one.change((state) => ({ ...state, supplementLogs: logs }));
    await one.sync();
    await other.restore();
    expect(byId(other.state().supplementLogs)).toEqual(byId(logs));
    await other.change((state) => ({ ...state, supplementLogs: others }));
    await exchange();
    expect(byId(one.state().supplementLogs)).toEqual(byId(others));

    const late = ACCOUNT_ITEMS.supplementLogs(3000);
    change = {
      operations: (sent) =>
        sent.map((operation) => {
          const payload = operation.payload as { readonly sourceSnapshot: object };
          const sourceSnapshot = { ...payload.sourceSnapshot, supplementLogs: [first, second, late] };
          return operation.entityType === 'profile'
            ? { ...operation, payload: { ...payload, sourceSnapshot } }
            : operation;
        }),
    };
    await weigh(one);
    await one.sync();
    change = {};
    await other.sync();
    expect(byId(other.state().supplementLogs)).toEqual(byId([...others, late]));
    await exchange();
    expect(byId(one.state().supplementLogs)).toEqual(byId([...others, late]));
    expect([await one.sync(), await other.sync()]).toEqual([NOTHING, NOTHING]);
  });

  it('share what each had logged before it joined the account', async () => {
    const { email } = (await server.newAccount()).user;
    for (const phone of [one, other]) {
      await phone.join(email);
      await train(phone);
      await weigh(phone);
      await phone.change((state) => ({ ...state, routines: Array.from({ length: 12 }, routine) }));
    }
    await one.sync();
    await expect(other.sync()).rejects.toMatchObject({ code: 'RESTORE_FIRST' });
    await other.restore();
    await other.sync();
    await exchange();
    for (const phone of [one, other]) {
      const { id, sessions, sets } = phone.state();
      expect([sessions.length, sets.length, kgOf(phone)]).toEqual([2, 2, 2]);
      expect(sets.every(({ userId }) => userId === id)).toBe(true);
    }
    // The account takes 20, and that holds up nothing else.
    expect([one, other].map((phone) => phone.state().routines?.length)).toEqual([20, 24]);
    expect([await one.sync(), await other.sync()]).toEqual([NOTHING, NOTHING]);
  });

  it('keep what is logged while one of them joins the account', async () => {
    const { email } = (await server.newAccount()).user;
    for (const phone of [one, other]) await phone.join(email);
    await train(one);
    await one.sync();
    let weights = 0;
    // The user is always a moment faster.
    await other.restoreAccount(other.state(), (...change) => {
      weights++;
      void weigh(other);
      return other.store.update(...change);
    });
    const profiles = (await other.pendingOperations()).filter(({ entityType }) => entityType === 'profile');
    expect(new Set(profiles.map(({ entityId }) => entityId))).toEqual(new Set([one.state().id]));
    await exchange();
    expect([kgOf(one), kgOf(other)]).toEqual([weights, weights]);
  });

  it('leave a profile that the account cannot take to the user', async () => {
    const price = (phone: Phone, egp: number) =>
      phone.change((state) => ({ ...state, priceOverrides: { [sampleFood.id]: egp } }));
    await price(other, 5);
    await exchange();
    await price(one, 1e6);
    await weigh(other);
    await exchange();
    expect(kgOf(one)).toBe(0);
    const [conflict] = one.state().syncConflicts ?? [];
    await one.accept(conflict as NonNullable<typeof conflict>);
    await weigh(one);
    await exchange();
    expect([kgOf(one), kgOf(other), one.state().syncWarnings]).toEqual([2, 2, []]);
  });

  it('put together what each of them changed, and ask nothing', async () => {
    const keys = ['bodyweights', 'allergies', 'targets', 'unit'] as const;
    const mistake = { id: sampleId(5, ++count), date: '2026-01-01T08:00:00.000Z', kg: 300 };
    const place = (id: string) => ({ id, name: id, equipment: { ...one.state().equipment, id, name: id } });
    await one.change((state) => ({
      ...state,
      allergies: ['milk', 'egg'],
      bodyweights: [mistake],
      gymProfiles: [...gymsForState(state), place('old')],
    }));
    await exchange();

    await weigh(one);
    await one.change((state) => ({ ...state, allergies: ['milk'], bodyweights: state.bodyweights.slice(1) }));
    await one.change((state) => deleteGym(state, 'old'));
    await weigh(other);
    await other.change((state) => ({
      ...state,
      unit: 'lb',
      allergies: [...state.allergies, 'fish'],
      profile: { ...state.profile, goal: 'strength' },
      gymProfiles: [...gymsForState(state), place('new')],
    }));
    await one.sync();
    expect(await other.sync()).toMatchObject({ conflicts: 0 });
    await one.sync();
    for (const { state } of [one, other]) {
      const { bodyweights, allergies, unit, profile } = state();
      expect(bodyweights.map(({ kg }) => kg)).toEqual([80, 80]);
      expect([allergies, unit, profile.goal]).toEqual([['milk', 'fish'], 'lb', 'strength']);
      expect(gymsForState(state()).map(({ name }) => name)).toEqual(['My gym', 'new']);
    }
    for (const key of keys) expect(other.state()[key], key).toEqual(one.state()[key]);
    expect([await one.sync(), await other.sync()]).toEqual([NOTHING, NOTHING]);
  });

  it('keep what both add to their favourites, to what they leave out and to their days off', async () => {
    type Tastes = NonNullable<AppState['nutritionPrefs']>;
    const prefs: Tastes = ACCOUNT_SETTINGS.nutritionPrefs(1);
    const tell = (phone: Phone, profile: Partial<AppState['profile']>, food: Partial<Tastes>) =>
      phone.change((state) => ({
        ...state,
        profile: { ...state.profile, ...profile },
        nutritionPrefs: { ...prefs, ...state.nutritionPrefs, ...food },
      }));
    const hurts = (exerciseId: string, day: number) => ({
      exerciseId,
      atUtc: `2026-03-0${day}T08:00:00.000Z`,
    });
    const days = (first: number) => Array.from({ length: 5 }, (_, day) => `2026-03-0${first + day}`);
    await tell(one, { favoriteExerciseIds: ['pullup'], restrictedMuscles: ['abs'] }, {});
    await exchange();
    await tell(
      one,
      {
        favoriteExerciseIds: ['barbell_bench'],
        painfulExercises: [hurts('dip', 1)],
        restrictedMuscles: ['abs', 'calves'],
        makeUpDays: days(5),
      },
      { intolerances: ['lactose'], likedFoodIds: ['koshari'] },
    );
    await tell(
      other,
      {
        favoriteExerciseIds: ['pullup', 'db_curl'],
        painfulExercises: [hurts('dip', 2), hurts('barbell_row', 2)],
        restrictedMuscles: ['abs', 'chest'],
        makeUpDays: days(1),
      },
      { intolerances: ['gluten'], dislikedKeywords: ['onion'] },
    );
    await one.sync();
    expect(await other.sync()).toMatchObject({ conflicts: 0 });
    await one.sync();
    for (const { state } of [one, other]) {
      expect(state()).toMatchObject({
        profile: {
          favoriteExerciseIds: ['barbell_bench', 'db_curl'],
          painfulExercises: [hurts('dip', 2), hurts('barbell_row', 2)],
          restrictedMuscles: ['abs', 'calves', 'chest'],
          // No more than the account takes.
          makeUpDays: [3, 4, 5, 6, 7, 8, 9].map((day) => `2026-03-0${day}`),
        },
        nutritionPrefs: {
          intolerances: ['lactose', 'gluten'],
          likedFoodIds: ['koshari'],
          dislikedKeywords: ['onion'],
        },
      });
    }
  });

  it('send what both leave out, though it is more than the account takes', async () => {
    const words = (name: string) => Array.from({ length: 40 }, (_, place) => `${name} ${place}`);
    const leaveOut = (phone: Phone, name: string) =>
      phone.change((state) => ({
        ...state,
        profile: { ...state.profile, restrictedPatterns: [...words(name), ...words(`${name} too`)] },
        nutritionPrefs: { ...ACCOUNT_SETTINGS.nutritionPrefs(1), dislikedKeywords: words(name) },
      }));
    await one.change((state) => ({ ...state, nutritionPrefs: ACCOUNT_SETTINGS.nutritionPrefs(1) }));
    await exchange();
    await leaveOut(one, 'here');
    await leaveOut(other, 'there');
    await one.sync();
    expect(await other.sync()).toMatchObject({ conflicts: 0 });
    await one.sync();
    for (const { state } of [one, other]) {
      const { nutritionPrefs, profile, syncWarnings } = state();
      expect(nutritionPrefs?.dislikedKeywords).toEqual([...words('here'), ...words('there').slice(0, 20)]);
      expect(profile.restrictedPatterns).toHaveLength(100);
      expect(syncWarnings).toEqual([]);
    }
  });

  it('keep the injury that one was told of, and once the wish that both were', async () => {
    const tell = (phone: Phone, id: string, change: Partial<ProgramAdjustment> = {}) => {
      const startsAtUtc = new Date().toISOString();
      const endsAtUtc = new Date(Date.now() + 20 * 86_400_000).toISOString();
      const wish = { kind: 'focusMuscle', muscles: ['upper_back'], exerciseIds: [], regions: [] } as const;
      const told = { ...wish, id, startsAtUtc, endsAtUtc, source: 'user', ...change } as ProgramAdjustment;
      return phone.change(({ profile, ...state }) => ({
        ...state,
        profile: { ...profile, programAdjustments: [...(profile.programAdjustments ?? []), told] },
      }));
    };
    await exchange();
    await tell(one, 'knee', { kind: 'injury', muscles: [], regions: ['knee'] });
    await tell(one, 'first');
    await tell(other, 'second');
    await one.sync();
    expect(await other.sync()).toMatchObject({ conflicts: 0 });
    await one.sync();
    for (const { state } of [one, other]) {
      expect(state().profile.programAdjustments?.map(({ id }) => id)).toEqual(['knee', 'second']);
    }
  });

  it('count a dose once that was ticked on both, and take it back with one tap', async () => {
    const schedule = {
      ...ACCOUNT_ITEMS.supplementSchedules(1),
      supplementId: 'vitd3-2000iu',
      unitsPerDose: 1,
    };
    const day = '2026-01-04';
    const tick = (phone: Phone) => {
      const moment = { now: new Date().toISOString(), newId: () => sampleId(5, ++count) };
      return phone.change((state) => withDoseTicked(state, schedule, day, moment));
    };
    const taken = ({ state }: Phone) => supplementIntake(state().supplementLogs ?? [], day).micros;
    await tick(one);
    await tick(other);
    await exchange();
    expect([one, other].map(taken)).toEqual([{ vitDUg: 50 }, { vitDUg: 50 }]);
    await tick(other);
    await exchange();
    expect([one, other].map(taken)).toEqual([{}, {}]);
  });

  it('leave alone what only looks new', async () => {
    await one.change((state) => ({ ...state, customFoods: [sampleFood] }));
    await exchange();
    const { customFoods, targets } = other.state();
    await weigh(one);
    await exchange();
    expect(kgOf(other)).toBe(1);
    expect(other.state().customFoods).toBe(customFoods);
    expect(other.state().targets).toBe(targets);
  });

  it('keep what one of them adds while the other sends two changes in a row', async () => {
    const eat = async (energyKcal: number) => {
      await other.change((state) => ({ ...state, targets: { ...state.targets, energyKcal } }));
      await other.sync();
    };
    await eat(2100);
    await weigh(one);
    change = {
      answer: async (path, answer) => {
        if (path === '/v1/sync/push' && other.state().targets.energyKcal === 2100) await eat(2200);
        return answer;
      },
    };
    await one.sync();
    await exchange();
    for (const phone of [one, other]) {
      expect([kgOf(phone), phone.state().targets.energyKcal]).toEqual([1, 2200]);
    }
  });

  it('ask about what both changed alone, and keep the rest of both', async () => {
    for (const decision of ['accept', 'keep'] as const) {
      const before = kgOf(one);
      const eat = (phone: Phone, energyKcal: number, allergy: 'egg' | 'soy') =>
        phone.change((state) => ({
          ...state,
          targets: { ...state.targets, energyKcal },
          allergies: [...state.allergies, allergy],
        }));
      await one.change((state) => ({ ...state, allergies: [] }));
      await exchange();
      await weigh(one);
      await weigh(other);
      await eat(one, 2000 + before, 'egg');
      await eat(other, 3000 + before, 'soy');
      await one.sync();
      expect(await other.sync()).toMatchObject({ conflicts: 1 });
      const [conflict] = other.state().syncConflicts ?? [];
      await other[decision](conflict as NonNullable<typeof conflict>);
      await other.sync();
      await exchange();
      for (const phone of [one, other]) {
        const { targets, allergies } = phone.state();
        expect([kgOf(phone), [...allergies].sort()], decision).toEqual([before + 2, ['egg', 'soy']]);
        expect(targets.energyKcal, decision).toBe(decision === 'accept' ? 2000 + before : 3000 + before);
      }
    }
  });

  it('ask nothing about an answer that both got, each at its time', async () => {
    const decline = (phone: Phone, atUtc: string) =>
      phone.change((state) => setTrendConsent(state, false, atUtc));
    await exchange();
    await decline(one, '2026-03-08T08:00:00.000Z');
    await decline(other, '2026-03-08T09:00:00.000Z');
    await one.sync();
    expect(await other.sync()).toMatchObject({ conflicts: 0 });
    await one.sync();
    expect(one.state().nutritionReview).toEqual(other.state().nutritionReview);
    expect(one.state().nutritionReview?.settings.trendConsent?.status).toBe('declined');
  });

  it('lose nothing when they no longer know what they had agreed on', async () => {
    await exchange();
    const unreadable = { profile: '{}', preferences: '{}' };
    await other.store.update((state) => ({ ...state, accountCopy: unreadable }), false);
    await weigh(one);
    await weigh(other);
    await exchange();
    expect([kgOf(one), kgOf(other)]).toEqual([2, 2]);
  });

  it('keep one of a weighing that both have read from the scale', async () => {
    await exchange();
    await weigh(one, 30);
    await weigh(other, 30);
    await exchange();
    expect([kgOf(one), kgOf(other)]).toEqual([1, 1]);
  });

  it('plan no meals with what the user told the other one to be allergic to', async () => {
    const body = { ...ACCOUNT_SETTINGS.nutritionBody(0), targetsMode: 'manual' } as const;
    await one.change((state) => ({ ...state, nutritionBody: body }));
    await exchange();
    const now = new Date().toISOString();
    await other.change((state) => withNewWeek(state, now, 'plan').state);
    const allergens = ['milk', 'egg', 'wheat'] as const;
    expect(hasUnsafeMeals({ ...other.state(), allergies: allergens })).toBe(true);
    for (const allergen of allergens) {
      await one.change((state) => withAllergyToggled(state, allergen, now, () => 'safe plan'));
    }
    await exchange();
    expect(other.state().nutritionPlan).toBeDefined();
    expect(hasUnsafeMeals(other.state())).toBe(false);

    // Both change what is asked in two places.
    await one.change((state) => withAllergyToggled(state, 'milk', now, () => 'safe plan'));
    await other.change((state) => withAllergyToggled(state, 'fish', now, () => 'safe plan'));
    await exchange();
    for (const phone of [one, other]) expect(allergiesOf(phone.state())).toEqual(['egg', 'wheat', 'fish']);
  });

  it('both hear of a body that was corrected, and of an allergy that was taken back', async () => {
    const tell = (sex: 'male' | 'female', heightCm: number, allergies: AppState['allergies']) =>
      one.change((state) =>
        withSex({ ...state, bodyFacts: { ...state.bodyFacts, heightCm }, allergies }, sex),
      );
    await tell('male', 127, ['milk', 'egg']);
    await exchange();
    await tell('female', 170, ['milk']);
    await exchange();
    await exchange();
    for (const phone of [one, other]) {
      expect(phone.state()).toMatchObject({
        bodyFacts: { sex: 'female', heightCm: 170 },
        strengthTable: 'women',
        allergies: ['milk'],
      });
    }
  });

  it('travel without a question about settings that the other one changed', async () => {
    await exchange();
    await other.change((state) => ({ ...state, timezone: 'Asia/Riyadh' }));
    await one.change((state) => ({ ...state, profile: { ...state.profile, durationMinutes: 75 } }));
    await one.sync();
    expect(await other.sync()).toMatchObject({ conflicts: 0 });
    const { profile, timezone } = other.state();
    expect([profile.durationMinutes, profile.timezone, timezone]).toEqual([75, 'Asia/Riyadh', 'Asia/Riyadh']);
  });

  it('can correct a set further, whose corrections here gave way to those of the other', async () => {
    await train(one);
    await exchange();
    const correct = (phone: Phone, reps: number) =>
      phone.change((state) => {
        const [set] = state.sets as [AppState['sets'][number]];
        return correctHistoricalSet(state, {
          sessionId: set.sessionId,
          eventId: set.id,
          ownerId: state.id,
          expectedRevision: set.revision,
          correctionId: sampleId(7, ++count),
          now: new Date().toISOString(),
          draft: { repsOrSeconds: String(reps), load: '50', rir: '' },
        });
      });
    await correct(one, 5);
    for (const reps of [6, 7, 9]) await correct(other, reps);
    await one.sync();
    await other.sync();
    const [conflict] = other.state().syncConflicts ?? [];
    await other.accept(conflict as NonNullable<typeof conflict>);
    await correct(other, 10);
    await exchange();
    expect(other.state().syncWarnings).toEqual([]);
    expect(one.state().sets).toEqual(other.state().sets);
    expect(one.state().sets).toMatchObject([{ reps: 10 }]);
  });

  it('both forget what the user wants deleted, though one has changed it', async () => {
    await train(one);
    await exchange();
    const [set] = one.state().sets as [AppState['sets'][number]];
    await one.change((state) => ({ ...state, sets: [] }));
    await other.change((state) => ({ ...state, sets: [{ ...set, reps: 3 }] }));
    await other.sync();
    await one.sync();
    const [conflict] = one.state().syncConflicts ?? [];
    await one.keep(conflict as NonNullable<typeof conflict>);
    await exchange();
    expect([one.state().sets, other.state().sets]).toEqual([[], []]);
  });

  it('ask nothing about a history that both had imported before they shared an account', async () => {
    const { email, id } = (await server.newAccount()).user;
    for (const phone of [one, other]) {
      await phone.account.signOut();
      await phone.reset();
      const preview = await previewHistoryImport(phone.state(), HEVY);
      if ('error' in preview) throw new Error(preview.error);
      await phone.store.update((state) => withImportedHistory(state, preview), false);
      await phone.account.signIn(email, PASSWORD);
      await phone.change((state) => ({ ...state, cloudOwnerId: id }));
    }
    await one.sync();
    await other.restore();
    await exchange();
    expect(other.state().syncConflicts ?? []).toEqual([]);
    expect(other.state().sets).toEqual(one.state().sets);
  });

  it('both hear of a set that was left out once a clock that was ahead is right again', async () => {
    await train(one);
    await exchange();
    const [set] = one.state().sets as [AppState['sets'][number]];
    const [now, ahead] = [0, 3_600_000].map((ms) => new Date(Date.now() + ms).toISOString()) as [
      string,
      string,
    ];
    const gone = { ...set, revision: 2, occurredAtUtc: ahead, recordedAtUtc: now, deletedAtUtc: now };
    await one.change((state) => ({ ...state, sets: [gone] }));
    await exchange();
    expect(other.state().sets).toEqual([gone]);
  });

  it('tell nothing of a workout before it has ended', async () => {
    await train(one, { status: 'active', finishedAt: null });
    await weigh(one);
    const [running] = one.state().sessions as [AppState['sessions'][number]];
    const planned = sampleSet(++count, 0, { userId: one.state().id, sessionId: running.id });
    await one.change((state) => ({ ...state, sets: [...state.sets, planned] }));
    await one.change((state) => ({ ...state, sets: state.sets.filter((set) => set !== planned) }));
    expect(await one.sync()).toMatchObject({ acknowledged: 1 });
    await other.sync();
    expect([other.state().sessions, kgOf(other)]).toEqual([[], 1]);
    const end = ({ sessions }: AppState) =>
      sessions.map((session) => ({
        ...session,
        status: 'completed' as const,
        finishedAt: session.startedAt,
      }));
    await one.change((state) => ({ ...state, sessions: end(state) }));
    expect(await one.sync()).toMatchObject({ acknowledged: 5 });
  });
});

describe('a server', () => {
  it('that refuses a record gets it again, and holds up nothing else', async () => {
    await train(other);
    await other.sync();
    await weigh(one);
    await train(one);
    change = {
      operations: (sent) =>
        sent.map((operation) =>
          operation.entityType === 'profile' ? { ...operation, payload: {} } : operation,
        ),
    };
    const warning = `CLOUD_SYNC_REJECTED:${one.state().id}:INVALID_PAYLOAD`;
    for (let time = 0; time < 2; time++) {
      await expect(one.sync()).rejects.toMatchObject({ code: 'RECORDS_REJECTED' });
      expect(one.state().syncWarnings).toEqual([warning]);
    }
    expect(one.state().sessions).toHaveLength(2);
    change = {};
    await weigh(one);
    await exchange();
    expect([one.state().syncWarnings, kgOf(other)]).toEqual([[], 2]);
  });

  it.each<[string, (replies: readonly Reply[]) => readonly Reply[]]>([
    ['UNEXPECTED_RECEIPT', (replies) => replies.map(() => replies[0] as Reply)],
    ['MISSING_RECEIPTS', (replies) => replies.slice(1)],
    ['MISSING_REVISION', (replies) => replies.map(({ revision: _none, ...reply }) => reply)],
  ])('that answers nonsense is told so, and everything is sent again: %s', async (code, spoil) => {
    await train(one);
    change = { answer: (_path, body) => (body.replies ? { ...body, replies: spoil(body.replies) } : body) };
    await expect(one.sync()).rejects.toMatchObject({ code });
    change = {};
    expect(await one.sync()).toMatchObject({ acknowledged: 2 });
    expect(await one.sync()).toEqual(NOTHING);
  });

  it('that falls silent midway has what it answered, and hears the rest again', async () => {
    const meals = Array.from({ length: 250 }, () => ({ ...sampleMeal(++count), ownerId: one.state().id }));
    await one.change((state) => ({ ...state, meals }));
    let requests = 0;
    change = {
      answer: (path, body) => {
        if (path === '/v1/sync/push' && ++requests === 3) throw new TypeError('The answer got lost');
        return body;
      },
    };
    await expect(one.sync()).rejects.toMatchObject({ code: 'NETWORK_UNAVAILABLE' });
    expect(await one.pendingOperations()).toHaveLength(50);
    expect(await one.sync()).toMatchObject({ acknowledged: 50, conflicts: 0 });
    await other.sync();
    expect(other.state().meals).toHaveLength(250);
  });

  it('that can hardly be reached gives years back all the same', async () => {
    for (let workout = 0; workout < 201; workout++) await train(one);
    await one.sync();
    let pages = 0;
    change = {
      answer: (path, body) => {
        if (path !== '/v1/sync/snapshot') return body;
        pages += 1;
        if (pages === 2) throw new TypeError('The answer got lost');
        return pages === 4 ? {} : body;
      },
    };
    await other.restore();
    expect([pages, other.state().sessions.length]).toEqual([5, 201]);
  });

  it('that changes a snapshot halfway restores nothing', async () => {
    for (let workout = 0; workout < 101; workout++) await train(one);
    await one.sync();
    let pages = 0;
    change = {
      answer: (path, body) => (path === '/v1/sync/snapshot' ? { ...body, watermark: String(++pages) } : body),
    };
    await expect(other.restore()).rejects.toMatchObject({ code: 'WATERMARK_CHANGED' });
    expect(other.state().sessions).toEqual([]);
  });
});

it('what was entered since a backup stays, and is sent again, when the server is put back to that', async () => {
  await weigh(one);
  await one.sync();
  const folder = `${server.folder}-backup`;
  cpSync(server.folder, folder, { recursive: true });
  await weigh(one);
  await train(one);
  await one.sync();
  const older = await startTestServer({ folder });
  one = await restarted(one, { url: older.url });
  await weigh(one);
  await one.sync();
  expect([kgOf(one), one.state().sets.length]).toEqual([3, 1]);
  other = await restarted(other, { url: older.url });
  await other.sync();
  expect([kgOf(other), other.state().sets.length]).toEqual([3, 1]);
  older.stop();
  older.remove();
  one = await restarted(one, { url: server.url });
  other = await restarted(other, { url: server.url });
});

it('what is on the phone outlives a server that has lost its account, and goes to a new one there and back', async () => {
  const owner = one.account.storedSession()?.user;
  const email = owner?.email ?? '';
  await train(one);
  await one.sync();
  const { sets, sessions } = one.state();
  const empty = await startTestServer();
  one = await restarted(one, { url: empty.url });
  await expect(one.sync()).rejects.toMatchObject({ code: expect.stringMatching(/AUTH_REQUIRED|REFRESH/) });
  await weigh(one);
  one = await restarted(one);
  expect(one.state()).toMatchObject({ sets, sessions, cloudOwnerId: owner?.id });

  /** As the account's page does. */
  const signIn = async () => {
    await one.signInWithData(email, PASSWORD, one.state().cloudOwnerId, one.store.update);
    const { id } = one.account.storedSession()?.user ?? {};
    await one.change((state) => ({ ...state, cloudOwnerId: id ?? null }));
  };
  await empty.newAccount(email);
  await signIn();
  // The workout, its set, the weight with the profile, and the settings.
  expect(await one.sync()).toMatchObject({ acknowledged: 4 });
  await train(one);

  one = await restarted(one, { url: server.url });
  await expect(one.sync()).rejects.toThrow();
  await signIn();
  expect(one.state().cloudOwnerId).toBe(owner?.id);
  await one.restore();
  await one.sync();
  await other.sync();
  for (const phone of [one, other]) expect([kgOf(phone), phone.state().sets.length]).toEqual([1, 2]);
  empty.stop();
  empty.remove();
});

it('a phone whose account was deleted elsewhere takes its data to another one', async () => {
  await train(one);
  const { access_token } = await other.account.reauthenticate(PASSWORD);
  await other.api.requestApi('/v1/account', { method: 'DELETE', body: {}, accessToken: access_token });
  const { email, id } = (await server.newAccount()).user;
  const signIn = (address: string) =>
    one.signInWithData(address, PASSWORD, one.state().cloudOwnerId, one.store.update);
  expect(await signIn(email)).toMatchObject({ user: { id } });
  await one.change((state) => ({ ...state, cloudOwnerId: id }));
  expect(await one.sync()).toMatchObject({ acknowledged: 4 });
  const foreign = (await server.newAccount()).user;
  await expect(signIn(foreign.email)).rejects.toMatchObject({ code: 'LOCAL_ACCOUNT_MISMATCH' });
  expect(one.state().sets).toHaveLength(1);
});

it('one sync runs at a time, for the account of the data alone, and a detached phone keeps its data', async () => {
  await train(one);
  const first = one.sync();
  await expect(one.restore()).rejects.toMatchObject({ code: 'SYNC_RUNNING' });
  await first;
  await one.store.update((state) => ({ ...state, lastCloudSyncAtUtc: '2026-01-01T08:00:00.000Z' }), false);
  await one.detachCloudAccount(one.store.update);
  expect(one.state()).not.toHaveProperty('lastCloudSyncAtUtc');
  expect(one.state()).toMatchObject({ cloudOwnerId: null, syncCursor: '', cloudRecords: [] });
  expect(one.state().sets).toHaveLength(1);
  await expect(one.sync()).rejects.toMatchObject({ code: 'NOT_SIGNED_IN' });
});

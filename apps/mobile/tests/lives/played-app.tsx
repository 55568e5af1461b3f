import { readFile } from 'node:fs/promises';
import { render } from '@testing-library/react';
import { type AppLocale, shiftDate, weekdayOf } from '@velmo/contracts';
import { defaultFoodPacks } from '@velmo/localisation';
import { PASSWORD, startTestServer } from '@velmo/server/testing';
import type { ReactNode } from 'react';
import { vi } from 'vitest';
import type { AppState } from '../../src/state/app-state';
import type { AppActions } from '../../src/store/app-context';
import type { ShownNotice } from './contradictions';
import { shownLines } from './shown-lines';

/** No server gives the files that ship with the app, such as the language pack. */
vi.mock('../../src/device/assets', () => ({ readTextAsset: (path: string) => readFile(`.${path}`, 'utf8') }));

const ZONE = 'Africa/Cairo';
/** Most people open what tells of their own work, and leave the rest. */
const OPENED = /^(weekly|completed)/;
const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

export type PlayedApp = Awaited<ReturnType<typeof openPlayedApp>>;

/** The whole app with a server of its own, in the hands of somebody whose days pass as fast as they are played. */
export async function openPlayedApp(
  { firstDay, country = 'EG' }: { readonly firstDay: string; readonly country?: string },
  locale: AppLocale,
  tell: (line: string) => void,
) {
  let day = firstDay;
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(`${firstDay}T05:00:00Z`) });
  const server = await startTestServer();
  vi.stubEnv('EXPO_PUBLIC_API_BASE_URL', server.url);
  vi.stubEnv('EXPO_PUBLIC_PLAN_PUBLIC_KEYS', server.planPublicKey);

  // The app reads the server's address when it is loaded.
  const { OpenedApp } = await import('./OpenedApp');
  const { account, planFetcher } = await import('../../src/store/cloud');
  const { closeStorage } = await import('../../src/store/storage');
  const { removeDatabases } = await import('../../src/device/database.testing');
  const { testPhone } = await import('../../src/device/notifications.testing');
  const { localTimeOn } = await import('../../src/domain/basics/clock/wall-clock');

  const { container: page, rerender, unmount } = render(null);
  let actions: AppActions | undefined;
  let shown: ShownNotice[] = [];
  const onOpen = (opened: AppActions) => {
    actions = opened;
  };
  const draw = (view?: ReactNode) => rerender(<OpenedApp onOpen={onOpen}>{view}</OpenedApp>);

  /** Until the page has stayed the same for a while. */
  const settled = async () => {
    let before = '';
    let still = 0;
    for (let tries = 0; still < 4 && tries < 100; tries++) {
      await new Promise((resolve) => setTimeout(resolve, 40));
      still = before === page.innerHTML ? still + 1 : 0;
      before = page.innerHTML;
    }
  };
  const app = (): AppActions => {
    if (!actions) throw new Error('The app is not open');
    return actions;
  };

  draw();
  await settled();
  const email = 'life@velmo.example';
  await server.newAccount(email);
  const { user } = await account.signIn(email, PASSWORD);
  await app().update((state) => ({
    ...state,
    countryPreference: 'manual',
    region: { country, foodPacks: defaultFoodPacks(country), englishExerciseSubtitles: false },
    cloudOwnerId: user.id,
    locale,
    languageTag: locale === 'ar' ? `ar-${country}` : locale,
    languagePreference: locale,
    timezone: ZONE,
    notifications: true,
    profile: { ...state.profile, timezone: ZONE },
  }));

  const now = () => new Date().toISOString();

  /** Shows the notices that came since the last moment, as the phone would have done. */
  function deliver(): void {
    const isDue = ({ trigger }: (typeof testPhone.scheduled)[number]) =>
      'atUtc' in trigger && trigger.atUtc <= now();
    const due = testPhone.scheduled.filter(isDue);
    testPhone.scheduled = testPhone.scheduled.filter((each) => !isDue(each));
    const timeOf = ({ trigger }: (typeof due)[number]) => ('atUtc' in trigger ? trigger.atUtc : '');
    for (const notice of due.sort((a, b) => timeOf(a).localeCompare(timeOf(b)))) {
      const at = new Date(timeOf(notice)).toLocaleString('en-GB', { timeZone: ZONE }).slice(0, 17);
      const id = String(notice.data.noticeId);
      shown.push({ id, atUtc: timeOf(notice) });
      const isOpened = OPENED.test(id);
      tell(`  🔔 ${at} ${notice.title} — ${notice.body ?? ''}${isOpened ? ' (opened)' : ''}`);
      if (isOpened) testPhone.tap(notice);
    }
  }

  return {
    state: (): AppState => app().current(),
    actions: app,
    change: (change: (state: AppState, now: string) => AppState) =>
      app().update((state) => change(state, now())),
    now,
    day: () => day,

    async moveTo(clock: string): Promise<void> {
      // What the app does after the last change, such as planning its notices, ends at the time of that change.
      await settled();
      vi.setSystemTime(localTimeOn(day, ZONE, clock));
      deliver();
    },
    /** The notices that came since this was asked the last time. */
    takeNotices(): readonly ShownNotice[] {
      const taken = shown;
      shown = [];
      return taken;
    },
    passMinutes: (minutes: number) => vi.setSystemTime(Date.now() + minutes * 60_000),
    nextDay(): void {
      day = shiftDate(day, 1);
    },
    dayName: () => `${WEEKDAYS[weekdayOf(day)]} ${day}`,

    setOffline(isOffline: boolean): void {
      vi.unstubAllGlobals();
      if (isOffline) vi.stubGlobal('fetch', () => Promise.reject(new TypeError('No network')));
    },

    async refreshPlan(): Promise<void> {
      if (!(await planFetcher.fetchPlanBundle(app().current()))) {
        const { getPlanBundleCache } = await import('../../src/domain/training/plans/plan-cache');
        tell(`  !! no plan: ${getPlanBundleCache().lastErrorCode}`);
      }
    },

    /** The app is closed, and what the phone was told to show comes all the same. */
    async stayAway(): Promise<void> {
      await settled();
      rerender(null);
      actions = undefined;
      vi.setSystemTime(localTimeOn(day, ZONE, '23:00'));
      deliver();
    },
    async open(): Promise<void> {
      if (actions) return;
      draw();
      while (!actions) await new Promise((resolve) => setTimeout(resolve, 40));
    },

    /** What a screen says, before the user presses what they agree to there. */
    async read(view: ReactNode, agreesTo?: RegExp): Promise<string[]> {
      draw(view);
      await settled();
      const lines = shownLines(page);
      const offers = agreesTo ? [...page.querySelectorAll<HTMLElement>('[role="button"]')] : [];
      const offer = offers.find((button) => agreesTo?.test(shownLines(button).join(' ')));
      if (offer) {
        tell(`  👆 ${shownLines(offer).join(' ')}`);
        offer.click();
        await settled();
      }
      draw();
      return lines;
    },

    async close(): Promise<void> {
      unmount();
      await closeStorage();
      removeDatabases();
      server.stop();
      server.remove();
      vi.useRealTimers();
    },
  };
}

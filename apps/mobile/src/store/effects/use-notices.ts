import { useEffect, useMemo } from 'react';
import { coachNoticesDue } from '../../domain/coach/notices/from-coach/notices-due';
import { noteOpened, noteScheduled, wasShown } from '../../domain/coach/notices/notice-engagement';
import { onTrainingNoticeOpened } from '../../domain/coach/notices/opened-notices';
import { scheduleTrainingAlerts } from '../../domain/coach/notices/scheduled-notices';
import { trainingNoticesInTurns } from '../../domain/coach/notices/training-notices';
import type { PlanBundleCache } from '../../domain/training/plans/plan-cache';
import type { AppState } from '../../state/app-state';
import { type AppActions, useAppActions, useAppStatus } from '../app-context';
import { attempt } from '../attempt';
import { usePlanBundles } from '../use-plan-bundles';
import { useStateEffect } from './use-state-effect';

/** What notices are made of, and what settles one that still waits. */
const READ = [
  'id',
  'locale',
  'languageTag',
  'numerals',
  'notifications',
  'onboardingDone',
  'sessions',
  'sets',
  'feedback',
  'feedbackReportedAtUtc',
  'profile',
  'timezone',
  'meals',
  'nutritionEnabled',
  'notificationPrefs',
  'ramadan',
  'friendAvailabilityCache',
  'coachNotices',
  'careCheckIns',
  'physiqueChecks',
] as const satisfies readonly (keyof AppState)[];

/** Keeps the phone's notices in step with the state, and remembers which came and which were opened. */
export function useNotices(): void {
  const actions = useAppActions();
  const isReady = useAppStatus(({ ready }) => ready);
  const { bundles } = usePlanBundles();
  useStateEffect(useMemo(() => noticeKeeper(actions, bundles), [actions, bundles]));
  useEffect(() => (isReady ? rememberOpened(actions) : undefined), [isReady, actions]);
}

/** Begins anew with each plan that comes, since it may bring a workout to remind of. */
function noticeKeeper(
  { update }: Pick<AppActions, 'update'>,
  _plans: PlanBundleCache['bundles'],
): (state: AppState) => void {
  let seen: AppState | undefined;
  return (state) => {
    const before = seen;
    if (before && READ.every((key) => state[key] === before[key])) return;
    seen = state;
    attempt('notices', () => schedule(state, update));
  };
}

/** The state whose notices are being made: what is found for an earlier one comes too late. */
let latest: AppState | undefined;

async function schedule(stored: AppState, update: AppActions['update']): Promise<void> {
  latest = stored;
  const now = new Date().toISOString();
  const { noticeEngagement: noted } = stored;
  // What came while the app was closed is noted only below, and would come once more.
  const state = noted ? { ...stored, noticeEngagement: noteScheduled(noted, noted.scheduled, now) } : stored;
  /** The phone may answer after the user has erased everything. */
  const note = (change: (latest: AppState) => Partial<AppState>) =>
    update((latest) => (latest.id === state.id ? { ...latest, ...change(latest) } : latest));

  const training = await trainingNoticesInTurns(state, now);
  if (latest !== stored) return;
  // A message of the coach stays due for a while after its time.
  const messages = coachNoticesDue(state, now).filter(
    (notice) => !wasShown(state.noticeEngagement, notice, now),
  );
  const recaps = await scheduleTrainingAlerts(
    [...training, ...messages],
    state.locale,
    state.id,
    state.notifications,
    (notices) => {
      if (noteScheduled(noted, notices, now) === noted) return;
      attempt('notices', () =>
        note(({ noticeEngagement }) => ({
          noticeEngagement: noteScheduled(noticeEngagement, notices, now),
        })),
      );
    },
    state.languageTag,
  );
  const { trainingNoticeReceipts: known = {} } = state;
  if (recaps.every((id) => known[id])) return;
  await note(({ trainingNoticeReceipts }) => ({
    trainingNoticeReceipts: {
      ...trainingNoticeReceipts,
      ...Object.fromEntries(recaps.map((id) => [id, now])),
    },
  }));
}

const rememberOpened = ({ update }: Pick<AppActions, 'update'>): (() => void) =>
  onTrainingNoticeOpened((id, openedAtUtc) => {
    attempt('notices', () =>
      update((latest) => ({
        ...latest,
        noticeEngagement: noteOpened(latest.noticeEngagement, id, openedAtUtc),
      })),
    );
  });

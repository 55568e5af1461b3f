import { useEffect, useMemo } from 'react';
import { coachNoticesDue } from '../../domain/coach/notices-due';
import { noteOpened, noteScheduled } from '../../domain/notices/engagement';
import { onTrainingNoticeOpened } from '../../domain/notices/opened-notices';
import { scheduleTrainingAlerts } from '../../domain/notices/scheduled-notices';
import { deriveTrainingNotices } from '../../domain/notices/training-notices';
import type { AppState } from '../../state/app-state';
import { type AppActions, useAppActions, useAppStatus } from '../app-context';
import { attempt } from '../attempt';
import { useStateEffect } from './use-state-effect';

/** What notices are made of. */
const READ = [
  'id',
  'locale',
  'languageTag',
  'notifications',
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
] as const satisfies readonly (keyof AppState)[];

/** Keeps the phone's notices in step with the state, and remembers which came and which were opened. */
export function useNotices(): void {
  const actions = useAppActions();
  const isReady = useAppStatus(({ ready }) => ready);
  useStateEffect(useMemo(() => noticeKeeper(actions), [actions]));
  useEffect(() => (isReady ? rememberOpened(actions) : undefined), [isReady, actions]);
}

function noticeKeeper({ update }: Pick<AppActions, 'update'>): (state: AppState) => void {
  let seen: AppState | undefined;
  return (state) => {
    const before = seen;
    if (before && READ.every((key) => state[key] === before[key])) return;
    seen = state;
    const isLatest = () => seen === state;
    attempt('notices', () => schedule(state, update, isLatest));
  };
}

async function schedule(
  state: AppState,
  update: AppActions['update'],
  isLatest: () => boolean,
): Promise<void> {
  const now = new Date().toISOString();
  const recaps = await scheduleTrainingAlerts({
    notices: [...deriveTrainingNotices(state, now), ...coachNoticesDue(state, now)],
    userKey: state.id,
    enabled: state.notifications,
    locale: state.locale,
    languageTag: state.languageTag,
    onScheduled: (notices) => {
      const noted = noteScheduled(state.noticeEngagement, notices, now);
      if (noted === state.noticeEngagement) return;
      update(
        (latest) => ({
          ...latest,
          noticeEngagement: noteScheduled(latest.noticeEngagement, notices, now),
        }),
        false,
      );
    },
  });
  const { trainingNoticeReceipts: known = {} } = state;
  if (!isLatest() || recaps.every((id) => known[id])) return;
  await update(
    (latest) => ({
      ...latest,
      trainingNoticeReceipts: {
        ...latest.trainingNoticeReceipts,
        ...Object.fromEntries(recaps.map((id) => [id, now])),
      },
    }),
    false,
  );
}

const rememberOpened = ({ update }: Pick<AppActions, 'update'>): (() => void) =>
  onTrainingNoticeOpened((id, openedAtUtc) => {
    update(
      (latest) => ({
        ...latest,
        noticeEngagement: noteOpened(latest.noticeEngagement, id, openedAtUtc),
      }),
      false,
    );
  });

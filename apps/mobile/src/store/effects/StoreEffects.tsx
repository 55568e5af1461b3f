import { useAutoSync } from './use-auto-sync';
import { useCareReport } from './use-care-report';
import { useCoachSummaryAutoSync } from './use-coach-summary-sync';
import { useCommunity } from './use-community';
import { useEarned } from './use-earned';
import { useEndedChanges } from './use-ended-changes';
import { useInterruptedPhoto } from './use-interrupted-photo';
import { useKeptLook } from './use-kept-look';
import { useMediaSync } from './use-media-sync';
import { useNotices } from './use-notices';
import { usePelvicFloorReminders } from './use-pelvic-floor-reminders';
import { usePlanBundleSync } from './use-plan-bundle-sync';
import { useRegion } from './use-region';
import { useRestAlert } from './use-rest-alert';
import { useRestClock } from './use-rest-clock';
import { useSharedFiles } from './use-shared-files';
import { useTogetherAutoSync } from './use-together-auto-sync';
import { useUsernameDraftRecheck } from './use-username-recheck';
import { useWatch } from './use-watch';
import { useWorkoutClosing } from './use-workout-closing';

/**
 * Keeps the world outside in step with the state, whatever screen is open. Each of these reads what it needs of the
 * store and calls one service; a failure is reported and shows nothing, since the next change tries again. A new
 * service gets a hook of its own here.
 */
export function StoreEffects() {
  useRegion();
  useKeptLook();
  useWorkoutClosing();
  useEndedChanges();
  useEarned();
  useWatch();
  useNotices();
  useRestClock();
  useRestAlert();
  usePelvicFloorReminders();
  useAutoSync();
  usePlanBundleSync();
  useTogetherAutoSync();
  useCareReport();
  useCommunity();
  useCoachSummaryAutoSync();
  useSharedFiles();
  useInterruptedPhoto();
  useMediaSync();
  useUsernameDraftRecheck();
  return null;
}

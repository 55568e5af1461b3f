import type { TrainingProfile } from '@velmo/contracts';
import { crossfitSettings, type ResolvedCrossfitSettings } from '@velmo/training-engine';
import { useMemo } from 'react';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { type CurrentWod, currentWod } from '../../domain/training/crossfit/current-wod';
import { REGULAR_PLAN } from '../../domain/training/plans/plan-cache';
import { resolveTrainingStyle } from '../../domain/training/style/style-cards';
import { useAppState } from '../../store/app-context';
import { useNewerPlan } from '../../ui/plan/use-newer-plan';
import { usePlan } from '../../ui/plan/use-plan';
import { useStyleSwitch } from '../../ui/plan/use-style-switch';
import {
  type ChangeProfile,
  type Outcome,
  type SaveTold,
  useToldChanges,
} from '../../ui/plan/use-told-changes';
import { useNow } from '../../ui/use-now';

export type Crossfitter = {
  readonly profile: TrainingProfile;
  /** The user's settings with their defaults. */
  readonly settings: ResolvedCrossfitSettings;
  readonly isProgram: boolean;
  readonly current: CurrentWod | null;
  readonly now: string;
  /** Changes the newest profile, and says what that came to once it is saved. */
  readonly change: ChangeProfile;
  /** As `change`, for what isn't in the profile. */
  readonly save: SaveTold;
};

/** The state of the CrossFit screen, and all that it changes. */
export function useCrossfit() {
  const { profile, sessions, nextWorkoutPreview } = useAppState((state) => ({
    profile: state.profile,
    sessions: state.sessions,
    nextWorkoutPreview: state.nextWorkoutPreview,
  }));
  const now = useNow(60_000);
  const { told, tell, save, change } = useToldChanges();
  const { switchTo } = useStyleSwitch(save);
  // Each change of the settings drops the planned workout; this brings the next one.
  usePlan(false, REGULAR_PLAN, undefined, activeWorkout({ sessions }) !== undefined);
  useNewerPlan(now, undefined, SETTLE_MS);

  const current = useMemo(
    () => currentWod({ sessions, ...(nextWorkoutPreview && { nextWorkoutPreview }) }, now),
    [sessions, nextWorkoutPreview, now],
  );

  const athlete: Crossfitter = {
    profile,
    settings: crossfitSettings(profile, now),
    isProgram: resolveTrainingStyle(profile) === 'crossfit',
    current,
    now,
    change,
    save,
  };
  return { athlete, told, tell, switchOn: () => switchTo('crossfit', SWITCHED_ON) };
}

const SETTLE_MS = 1500;

const SWITCHED_ON: Outcome = {
  text: {
    ar: 'برنامجك بقى كروس فت. أول تمرينين قصيرين وخفاف لحد ما تتعلم الحركات.',
    en: 'CrossFit is now your program. The first two workouts are short and light while you learn the movements.',
  },
};

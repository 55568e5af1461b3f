import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { type CrossfitSettings, crossfitSettings } from '@velmo/training-engine';
import { useMemo, useState } from 'react';
import { type CurrentWod, currentWod } from '../../domain/crossfit/current-wod';
import { crossfitModePatch } from '../../domain/crossfit/settings-changes';
import { REGULAR_PLAN } from '../../domain/plans/plan-cache';
import { applyHybrid } from '../../domain/training-style/reversible-change';
import { resolveTrainingStyle } from '../../domain/training-style/style-cards';
import { activeWorkout } from '../../domain/workout/active-workout';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { usePlan } from '../../ui/plan/use-plan';
import { useNow } from '../../ui/use-now';

export type Message = { readonly tone: 'success' | 'error'; readonly text: LocalizedText };

export type Crossfitter = {
  readonly profile: TrainingProfile;
  /** The user's settings with their defaults. */
  readonly settings: CrossfitSettings;
  readonly isProgram: boolean;
  readonly current: CurrentWod | null;
  readonly now: string;
  /** Changes the newest profile, and says what that came to once it is saved. */
  readonly change: (
    next: (profile: TrainingProfile, now: string) => TrainingProfile,
    done?: LocalizedText,
  ) => Promise<boolean>;
  /** Likewise for all of the state. */
  readonly changeState: (next: (state: AppState, now: string) => AppState) => Promise<boolean>;
};

/** The state of the CrossFit screen, and all that it changes. */
export function useCrossfit() {
  const { update } = useAppActions();
  const { profile, sessions, nextWorkoutPreview, nutritionBody } = useAppState((state) => ({
    profile: state.profile,
    sessions: state.sessions,
    nextWorkoutPreview: state.nextWorkoutPreview,
    nutritionBody: state.nutritionBody,
  }));
  const now = useNow(60_000);
  const [message, setMessage] = useState<Message>();
  // Each change of the settings drops the planned workout; this brings the next one.
  usePlan(false, REGULAR_PLAN, undefined, activeWorkout({ sessions }) !== undefined);

  const current = useMemo(
    () => currentWod({ sessions, ...(nextWorkoutPreview && { nextWorkoutPreview }) }, now),
    [sessions, nextWorkoutPreview, now],
  );
  const changeState = async (next: (state: AppState, now: string) => AppState, done?: LocalizedText) => {
    const isDone = await isSaved(
      update((state) => {
        const { nextWorkoutPreview: _madeBefore, ...rest } = next(state, new Date().toISOString());
        return rest;
      }),
    );
    if (!isDone) setMessage(FAILED);
    else if (done) setMessage({ tone: 'success', text: done });
    return isDone;
  };
  const change: Crossfitter['change'] = (next, done) =>
    changeState((state, at) => ({ ...state, profile: next(state.profile, at) }), done);

  const switchOn = () => {
    const sex = nutritionBody?.sex;
    return change((newest, at) => {
      // A second tap.
      if (resolveTrainingStyle(newest) === 'crossfit') return newest;
      return applyHybrid(newest, crossfitModePatch(newest, at, sex)).profile;
    }, SWITCHED_ON);
  };

  const athlete: Crossfitter = {
    profile,
    settings: crossfitSettings(profile, now),
    isProgram: resolveTrainingStyle(profile) === 'crossfit',
    current,
    now,
    change,
    changeState,
  };
  return { athlete, message, say: setMessage, switchOn };
}

const SWITCHED_ON: LocalizedText = {
  ar: 'برنامجك بقى كروس فت. أول تمرينين قصيرين وخفاف لحد ما تتعلم الحركات.',
  en: 'CrossFit is now your program. The first two sessions are short and light while you learn the movements.',
};
const FAILED: Message = {
  tone: 'error',
  text: { ar: 'ما اتحفظش. جرّب تاني.', en: "Couldn't save. Please retry." },
};

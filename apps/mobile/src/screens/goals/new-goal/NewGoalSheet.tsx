import { createPersonalChallenge, isCareFirst } from '@velmo/training-engine';
import { useState } from 'react';
import { randomUUID } from '../../../device/random';
import { useDisplay } from '../../../display/display-context';
import { isAfterWeight, mayAimAtWeight } from '../../../domain/person/body/weight-goal';
import { withChallenge } from '../../../domain/progress/goals/challenges';
import {
  draftedLift,
  draftedMuscle,
  FIRST_GOAL_DRAFT,
  type GoalDraft,
  hasLiftsToAimAt,
  hasTooFewDays,
  MOST_GOALS,
} from '../../../domain/progress/goals/new-goal';
import type { AppState } from '../../../state/app-state';
import { useAppActions, useAppState } from '../../../store/app-context';
import { NotSaved } from '../../../ui/body/NotSaved';
import { Button } from '../../../ui/controls/Button';
import { Segmented } from '../../../ui/controls/Segmented';
import { TextLink } from '../../../ui/controls/TextLink';
import { useGoalsUnderWay } from '../../../ui/guide/use-engagement';
import { openPath } from '../../../ui/open-path';
import { Sheet } from '../../../ui/page/Sheet';
import { isSaved } from '../../../ui/plan/is-saved';
import { useChallenges } from '../use-challenges';
import { ChallengeForm } from './ChallengeForm';
import { LiftForm, LiftNumbers } from './LiftForm';
import { MuscleForm } from './MuscleForm';

export type GoalTab = 'lift' | 'muscle' | 'challenge';

export type NewGoalSheetProps = {
  /** What the user wants to aim at. The sheet is open while it is there. */
  readonly tab: GoalTab | undefined;
  readonly onClose: () => void;
};

/** Makes a new goal or challenge. What was typed stays for the next opening. */
export function NewGoalSheet({ tab, onClose }: NewGoalSheetProps) {
  const { text } = useDisplay();
  const [draft, setDraft] = useState(FIRST_GOAL_DRAFT);
  const [wanted, setWanted] = useState<GoalTab>(tab ?? 'lift');
  const [asked, setAsked] = useState(tab);
  if (tab !== asked) {
    setAsked(tab);
    if (tab) setWanted(tab);
  }
  const canAimAtWeight = useAppState((state) => mayAimAtWeight(state) && !isAfterWeight(state));
  const aimAtWeight = () => {
    onClose();
    openPath('/weight', { goal: '1' });
  };
  const tabs = useGoalTabs();
  const shown = tabs.find(({ id }) => id === wanted)?.id ?? tabs[0]?.id ?? 'challenge';
  const form = {
    draft,
    onChange: (changes: Partial<GoalDraft>) => setDraft((latest) => ({ ...latest, ...changes })),
  };
  const saved = () => {
    if (shown === 'lift') form.onChange({ load: '' });
    onClose();
  };
  return (
    <Sheet
      visible={tab !== undefined}
      title={tabs.length > 1 ? text('هدف جديد', 'New goal') : text('تحدي جديد', 'New challenge')}
      onClose={onClose}
      footer={
        <>
          {shown === 'lift' && <LiftNumbers {...form} />}
          <SaveButton tab={shown} draft={draft} onSaved={saved} />
        </>
      }
    >
      {canAimAtWeight && (
        <TextLink atStart icon="scale" title={text('هدف الوزن', 'Weight goal')} onPress={aimAtWeight} />
      )}
      {tabs.length > 1 && <Segmented onCard value={shown} options={tabs} onChange={setWanted} />}
      {shown === 'lift' && <LiftForm {...form} />}
      {shown === 'muscle' && <MuscleForm {...form} />}
      {shown === 'challenge' && <ChallengeForm {...form} />}
    </Sheet>
  );
}

/** Who lifts nothing has no load to aim at, and a joint that is looked after sets the pace of the muscles around it. */
function useGoalTabs(): readonly { readonly id: GoalTab; readonly title: string }[] {
  const { text } = useDisplay();
  const { areLiftsPaused } = useGoalsUnderWay();
  const hasLifts = useAppState(hasLiftsToAimAt) && !areLiftsPaused;
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  return [
    ...(hasLifts ? [{ id: 'lift' as const, title: text('هدف رفعة', 'Goal for a lift') }] : []),
    ...(isInCare ? [] : [{ id: 'muscle' as const, title: text('هدف لعضلة', 'Muscle goal') }]),
    { id: 'challenge', title: text('تحدي', 'Challenge') },
  ];
}

type SaveButtonProps = {
  readonly tab: GoalTab;
  readonly draft: GoalDraft;
  readonly onSaved: () => void;
};

function SaveButton({ tab, draft, onSaved }: SaveButtonProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const change = useNewGoal(tab, draft);
  const [hasFailed, setHasFailed] = useState(false);
  const save = async () => {
    if (!change) return;
    const saved = await isSaved(update(change));
    // All that was typed stays.
    setHasFailed(!saved);
    if (saved) onSaved();
  };
  return (
    <>
      {hasFailed && <NotSaved />}
      <Button
        icon="flag"
        title={tab === 'challenge' ? text('ابدأ التحدي', 'Start challenge') : text('احفظ الهدف', 'Save goal')}
        disabled={!change}
        onPress={save}
      />
    </>
  );
}

/** What adds the goal to the state; nothing while the draft isn't one, or there are enough. */
function useNewGoal(tab: GoalTab, draft: GoalDraft): ((state: AppState) => AppState) | undefined {
  const { canAdd } = useChallenges();
  const { lifts, muscles, unit } = useAppState(({ liftGoals = [], muscleGoals = [], unit }) => ({
    lifts: liftGoals.length,
    muscles: muscleGoals.length,
    unit,
  }));
  const made = () => ({ id: randomUUID(), createdAtUtc: new Date().toISOString() });
  if (tab === 'lift') {
    const lift = draftedLift(draft, unit);
    if (!lift || lifts >= MOST_GOALS) return undefined;
    return (state) => ({ ...state, liftGoals: [...(state.liftGoals ?? []), { ...lift, ...made() }] });
  }
  if (tab === 'muscle') {
    const muscle = draftedMuscle(draft);
    if (!muscle || muscles >= MOST_GOALS) return undefined;
    return (state) => ({ ...state, muscleGoals: [...(state.muscleGoals ?? []), { ...muscle, ...made() }] });
  }
  if (!canAdd || hasTooFewDays(draft)) return undefined;
  const { kind, target, days } = draft;
  return (state) => {
    const now = new Date().toISOString();
    return withChallenge(state, createPersonalChallenge({ id: randomUUID(), kind, target, days, now }));
  };
}

import { muscleText } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { isCareFirst } from '@velmo/training-engine';
import { Fragment } from 'react';
import { useDisplay } from '../../display/display-context';
import { exerciseTitle } from '../../domain/basics/exercise-names';
import { EMPTY_STATES } from '../../domain/guide/empty-states';
import { bodyweightIn, bodyweightLabel } from '../../domain/person/body/body-units';
import { latestBodyweightKg } from '../../domain/person/body/bodyweight';
import { isReached, WISHED_WEIGHT, weightGoalNow, wishedWeight } from '../../domain/person/body/weight-goal';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { useGoalDate } from '../../ui/body/use-goal-date';
import { Divider } from '../../ui/controls/Divider';
import { Section } from '../../ui/controls/Section';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { EmptyState } from '../../ui/guide/EmptyState';
import { useEngagement, useGoalsUnderWay } from '../../ui/guide/use-engagement';
import { IconDisc } from '../../ui/icon/IconDisc';
import { ExerciseMedia } from '../../ui/media/ExerciseMedia';
import { MEDIA_THUMB } from '../../ui/media/media-tile';
import { MenuRow } from '../../ui/menu/MenuRow';
import { linkTo } from '../../ui/open-path';
import { isSaved } from '../../ui/plan/is-saved';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useWeightParts } from '../../ui/use-weight';
import { GoalRow } from './GoalRow';

export type GoalsListProps = { readonly onNewGoal: () => void; readonly onNewChallenge: () => void };

/** The lifts, muscles and the weight that the user aims at. */
export function GoalsList({ onNewGoal, onNewChallenge }: GoalsListProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const goals = useGoalRows();
  const weightGoal = useAppState(weightGoalNow);
  const wished = useAppState(wishedWeight);
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  const n = goals.length + Number(weightGoal !== undefined || wished !== undefined);
  return (
    <>
      <SectionTitle
        size={20}
        title={filled('أهدافك ({n})', 'Your goals ({n})', { n })}
        action={text('+ هدف جديد', '+ New goal')}
        onAction={isInCare ? undefined : onNewGoal}
      />
      {n === 0 ? (
        <EmptyState
          copy={isInCare ? EMPTY_STATES.goalsInCare : EMPTY_STATES.goals}
          icon="flag"
          onPrimary={isInCare ? linkTo('/care') : onNewGoal}
          onSecondary={onNewChallenge}
        />
      ) : (
        <Section>
          {goals.map(({ id, ...goal }, place) => (
            <Fragment key={id}>
              {place > 0 && <Divider />}
              <GoalRow {...goal} />
            </Fragment>
          ))}
          {(weightGoal || wished) && goals.length > 0 && <Divider />}
          {weightGoal && <WeightGoalRow goal={weightGoal} />}
          {wished && (
            <MenuRow
              icon="scale"
              title={name(WISHED_WEIGHT[wished])}
              subtitle={text(
                'في بالك رقم معيّن؟ حطه هنا (اختياري)',
                'Aiming for a certain weight? Set it here (optional)',
              )}
              onPress={linkTo('/weight?goal=1')}
            />
          )}
        </Section>
      )}
    </>
  );
}

function useGoalRows() {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { update } = useAppActions();
  const { liftGoals, muscleGoals } = useEngagement();
  const { areLiftsPaused } = useGoalsUnderWay();
  const { amount: load, unit } = useWeightParts();
  const removeLabel = text('امسح الهدف', 'Remove goal');
  const remove = (key: 'liftGoals' | 'muscleGoals', id: string) => () => {
    // The store tells of a failure.
    isSaved(update((state) => ({ ...state, [key]: state[key]?.filter((goal) => goal.id !== id) })));
  };
  const lifts = liftGoals.map(({ goal, bestKg, achieved }) => ({
    id: goal.id,
    picture: (
      <ExerciseMedia dimmed silent variant="thumb" exerciseId={goal.exerciseId} size={MEDIA_THUMB.row} />
    ),
    title: exerciseTitle(goal.exerciseId, name),
    value: bestKg,
    target: goal.loadKg,
    valueLabel: filled('{best} من {target} {unit} × {reps}', '{best} / {target} {unit} × {reps}', {
      unit,
      best: load(bestKg),
      target: load(goal.loadKg),
      reps: goal.reps,
    }),
    caption: areLiftsPaused
      ? text('هدف رفعة • متوقف فترة الحمل', 'Lift goal • paused during pregnancy')
      : text(
          'هدف رفعة • بنحسب المجموعات الأساسية اللي وزنها متسجّل بنفس طريقة الهدف',
          'Lift goal • working sets count if you log their weight the same way as in the goal',
        ),
    state: areLiftsPaused ? ('paused' as const) : achieved ? ('reached' as const) : ('active' as const),
    removeLabel,
    onRemove: remove('liftGoals', goal.id),
  }));
  const muscles = muscleGoals.map(({ goal, sets, achieved }) => ({
    id: goal.id,
    picture: <IconDisc name="body" size={40} />,
    title: name(muscleText(goal.muscleId)),
    value: sets,
    target: goal.weeklySets,
    valueLabel: filled('المجموعات: {sets} من {weeklySets}', '{sets} / {weeklySets} sets', {
      sets: number(sets, locale, 1),
      weeklySets: goal.weeklySets,
    }),
    caption: text(
      'مرّنت العضلة دي قد إيه في آخر ٧ أيام، مش حجمها',
      'How much you trained this muscle in the last 7 days, not its size',
    ),
    state: achieved ? ('reached' as const) : ('active' as const),
    removeLabel,
    onRemove: remove('muscleGoals', goal.id),
  }));
  return [...lifts, ...muscles];
}

/** It is kept by the page about weight. */
function WeightGoalRow({ goal }: { readonly goal: NonNullable<AppState['weightGoal']> }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const date = useGoalDate(goal);
  const { unit, latestKg, hasReached } = useAppState((state) => ({
    unit: state.unit,
    latestKg: latestBodyweightKg(state),
    hasReached: isReached(goal, state.bodyweights),
  }));
  const weight = (kg: number) =>
    `${number(bodyweightIn(kg, unit), locale, 1)} ${bodyweightLabel(unit, text)}`;
  const parts = [
    latestKg !== null && `${text('دلوقتي', 'Now')} ${weight(latestKg)}`,
    hasReached ? text('وصلت لهدفك', 'Goal reached') : date,
    text('عدّل الهدف من صفحة الوزن', 'Edit this goal on the weight page'),
  ];
  return (
    <MenuRow
      icon="scale"
      title={filled('هدف الوزن: {weight}', 'Weight goal: {weight}', { weight: weight(goal.targetKg) })}
      subtitle={parts.filter(Boolean).join(' • ')}
      onPress={linkTo('/weight')}
    />
  );
}

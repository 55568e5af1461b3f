import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { hasLiftsToAimAt } from '../../domain/progress/goals/new-goal';
import { useAppState } from '../../store/app-context';
import { Segmented } from '../../ui/controls/Segmented';
import { Page } from '../../ui/page/Page';
import { Achievements } from './Achievements';
import { Challenges } from './Challenges';
import { GoalsList } from './GoalsList';
import { type GoalTab, NewGoalSheet } from './new-goal/NewGoalSheet';
import { StreakCard } from './StreakCard';
import { WeekQuest } from './WeekQuest';

type Segment = 'goals' | 'challenges' | 'achievements';

/** What the user aims at, and what training has earned so far. */
export function Goals() {
  const { text } = useDisplay();
  const params = useLocalSearchParams();
  const [shown, setShown] = useState(segmentOf(params.tab));
  const firstGoal = useAppState((state): GoalTab => (hasLiftsToAimAt(state) ? 'lift' : 'challenge'));
  const [asked, setAsked] = useState(params.new === '1' ? firstGoal : undefined);
  const askForChallenge = () => setAsked('challenge');
  return (
    <Page edges={['bottom', 'left', 'right']} gap={16}>
      <Segmented
        value={shown}
        options={[
          { id: 'goals', title: text('أهدافي', 'My goals') },
          { id: 'challenges', title: text('تحديات', 'Challenges') },
          { id: 'achievements', title: text('إنجازات', 'Achievements') },
        ]}
        onChange={setShown}
      />
      {shown === 'goals' && (
        <>
          <WeekQuest />
          <StreakCard />
          <GoalsList onNewGoal={() => setAsked(firstGoal)} onNewChallenge={askForChallenge} />
        </>
      )}
      {shown !== 'achievements' && <Challenges onNew={askForChallenge} />}
      {shown !== 'challenges' && <Achievements />}
      <NewGoalSheet tab={asked} onClose={() => setAsked(undefined)} />
    </Page>
  );
}

const segmentOf = (tab: unknown): Segment => (tab === 'challenges' || tab === 'achievements' ? tab : 'goals');

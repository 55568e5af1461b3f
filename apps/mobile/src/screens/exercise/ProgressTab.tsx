import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { View } from 'react-native';
import { StrengthRankCard } from '../../ui/strength/StrengthRankCard';
import { CardioStatsTab } from './CardioStatsTab';
import { LevelTab } from './LevelTab';
import { NoHistory } from './NoHistory';
import { StatsTab } from './StatsTab';
import type { Sessions } from './use-sessions';

export type ProgressTabProps = { readonly exercise: ExerciseRecord; readonly sessions: Sessions };

/** How the user does at the exercise, compared with nobody but themselves. */
export function ProgressTab({ exercise, sessions }: ProgressTabProps) {
  const hasHistory = sessions.length > 0;
  const isCardio = exercise.modality === 'cardio';
  return (
    <View style={{ gap: 16 }}>
      {hasHistory && <LevelTab exercise={exercise} sessions={sessions} />}
      {isCardio && <CardioStatsTab exercise={exercise} />}
      {!isCardio && hasHistory && <StatsTab exercise={exercise} sessions={sessions} />}
      {!isCardio && !hasHistory && (
        <>
          <StrengthRankCard exerciseId={exercise.id} />
          <NoHistory exercise={exercise} />
        </>
      )}
    </View>
  );
}

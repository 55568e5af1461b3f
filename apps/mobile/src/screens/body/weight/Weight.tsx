import { dayOrUtcDay } from '@velmo/contracts';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { EMPTY_STATES } from '../../../domain/guide/empty-states';
import { weightsInOrder } from '../../../domain/person/body/bodyweight';
import { mayAimAtWeight } from '../../../domain/person/body/weight-goal';
import { dayWeighed } from '../../../domain/person/body/weight-log';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { InfoSheet } from '../../../ui/page/InfoSheet';
import { Page } from '../../../ui/page/Page';
import { useHour } from '../../../ui/use-hour';
import { GoalRow } from './GoalRow';
import { GoalSheet } from './GoalSheet';
import { LogSheet } from './LogSheet';
import { WeightEntries } from './WeightEntries';
import { WeightSummary } from './WeightSummary';

type OpenSheet = 'log' | 'goal' | 'average' | undefined;

/** The user's weight: where it is going, a new one, and a goal at a safe pace. */
export function Weight() {
  const { goal, log } = useLocalSearchParams<{ goal?: string; log?: string }>();
  const { text } = useDisplay();
  const bodyweights = useAppState((state) => state.bodyweights);
  const mayAim = useAppState(mayAimAtWeight);
  const [sheet, setSheet] = useState<OpenSheet>(
    (goal === '1' && 'goal') || (log === '1' && 'log') || undefined,
  );
  const close = () => setSheet(undefined);
  const entries = weightsInOrder(bodyweights);
  const latest = entries.at(-1);
  const now = useHour();
  const isLogged = useAppState(
    ({ timezone }) => latest !== undefined && dayWeighed(latest, timezone) === dayOrUtcDay(now, timezone),
  );
  return (
    <Page edges={['bottom', 'left', 'right']} gap={16}>
      {latest ? (
        <>
          <WeightSummary entries={entries} latest={latest} onWhy={() => setSheet('average')} />
          <Button
            icon="add"
            secondary={isLogged}
            title={
              isLogged
                ? text('سجّل وزن تاني', 'Log your weight again')
                : text('سجّل وزن النهارده', "Log today's weight")
            }
            onPress={() => setSheet('log')}
          />
          <GoalRow onPress={() => setSheet('goal')} />
        </>
      ) : (
        <EmptyState
          copy={EMPTY_STATES.weight}
          icon="scale"
          onPrimary={() => setSheet('log')}
          onSecondary={mayAim ? () => setSheet('goal') : undefined}
        />
      )}
      <WeightEntries entries={entries} />
      <LogSheet visible={sheet === 'log'} onClose={close} />
      <GoalSheet visible={sheet === 'goal'} latestKg={latest?.kg} onClose={close} />
      <InfoSheet
        visible={sheet === 'average'}
        title={text('ليه المتوسط؟', 'Why the average?')}
        lines={[
          text(
            'الوزن بيطلع وينزل كل يوم من المية والأكل. المتوسط بيوريك وزنك ماشي إزاي فعلاً.',
            'Your weight goes up and down from day to day with water and food. The average shows the real trend.',
          ),
        ]}
        onClose={close}
      />
    </Page>
  );
}

import { Stack, useLocalSearchParams } from 'expo-router';
import { useDisplay } from '../../display/display-context';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { linkTo } from '../../ui/open-path';
import { Page } from '../../ui/page/Page';
import { ExtrasHub } from './hub/ExtrasHub';
import { Rounds } from './rounds/Rounds';
import { RamadanSchedule } from './schedule/RamadanSchedule';

/** What goes with the lifting: extras, a fasting schedule, and exercises in rounds. */
export function TrainingModes() {
  const { text } = useDisplay();
  const { mode } = useLocalSearchParams<{ mode?: string }>();
  const isTraining = useAppState((state) => activeWorkout(state) !== undefined);
  const view = mode === 'hub' || mode === 'schedule' || mode === 'rounds' ? mode : undefined;
  const shown = view ?? (isTraining ? 'rounds' : 'hub');
  const titles = {
    hub: text('إضافات', 'Extras'),
    schedule: text('مواعيد رمضان', 'Ramadan schedule'),
    rounds: text('سوبرسِت ودواير', 'Supersets & circuits'),
  };
  return (
    <Page edges={['bottom', 'left', 'right']} gap={16}>
      <Stack.Screen options={{ title: titles[shown] }} />
      {shown === 'hub' && <ExtrasHub />}
      {shown === 'schedule' && <RamadanSchedule />}
      {shown === 'rounds' && <Rounds />}
      {shown === 'rounds' && view !== 'rounds' && (
        <Button
          compact
          variant="ghost"
          icon="add-circle"
          title={text('كل الإضافات', 'All extras')}
          onPress={linkTo('/training-modes?mode=hub')}
        />
      )}
    </Page>
  );
}

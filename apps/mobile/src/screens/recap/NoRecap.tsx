import { router } from 'expo-router';
import { useDisplay } from '../../display/display-context';
import { EmptyState } from '../../ui/guide/EmptyState';
import { Page } from '../../ui/page/Page';
import { RecapHeader } from './RecapHeader';

/** The workout was deleted, or never finished. */
export function NoRecap() {
  const { text } = useDisplay();
  return (
    <Page header={<RecapHeader />}>
      <EmptyState
        mood="idle"
        icon="barbell"
        body={text(
          'التمرين ده مش لاقيينه. ممكن يكون اتشال أو اتعدّل.',
          "We can't find this workout. It may have been removed or corrected.",
        )}
        primary={text('سجل التمارين', 'Workout history')}
        onPrimary={() => router.dismissTo('/progress')}
      />
    </Page>
  );
}

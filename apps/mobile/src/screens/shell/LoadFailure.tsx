import { useDisplay } from '../../display/display-context';
import { shareExport } from '../../domain/cloud/personal-data/share-export';
import { useAppActions } from '../../store/app-context';
import { storedData } from '../../store/storage';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import { useTask } from '../../ui/cloud/use-task';
import { Button } from '../../ui/controls/Button';
import { Label } from '../../ui/text/Label';

/** The saved data couldn't be opened. Trying again clears nothing, and what is stored can be kept as it is. */
export function LoadFailure({ error }: { readonly error: string }) {
  const { text } = useDisplay();
  const { retryLoad } = useAppActions();
  const task = useTask();
  const exportStored = () =>
    task.run(async () => {
      const content = await storedData();
      await shareExport(
        { fileName: 'velmo-stored-data.json', content },
        text('بياناتك من فيلمو', 'Velmo data export'),
      );
      return text('التصدير المحلي اتجهّز.', 'Local export prepared.');
    });
  return (
    <>
      <Label>{error}</Label>
      <Button title={text('جرّب تاني', 'Retry')} onPress={retryLoad} />
      <TaskNotice task={task} />
      <Button
        secondary
        title={text('تصدير البيانات المحلية', 'Export local data')}
        busy={task.busy}
        onPress={exportStored}
      />
    </>
  );
}

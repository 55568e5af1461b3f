/*
 * Shares the stored data as a JSON file at the press of a button. One task runs the work, keeps
 * the button busy meanwhile and feeds the notice above it.
 */
import { useDisplay } from '../../display/display-context';
import { shareExport } from '../../domain/cloud/personal-data/share-export';
import { storedData } from '../../store/storage';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import { useTask } from '../../ui/cloud/use-task';
import { Button } from '../../ui/controls/Button';

/** Gives out the saved data as it is stored, for when the app can't show it. */
export function ExportStored() {
  const { text } = useDisplay();
  const task = useTask();
  const exportStored = () =>
    task.run(async () => {
      // Passed on as it comes, with no parsing here, so content that the app can't read can still
      // be exported.
      const content = await storedData();
      await shareExport(
        { fileName: 'velmo-stored-data.json', content },
        text('بياناتك من فيلمو', 'Your data from Velmo'),
      );
      return text('ملف بياناتك جاهز.', 'Your data file is ready.');
    });
  return (
    <>
      <TaskNotice task={task} />
      <Button
        secondary
        title={text('صدّر بياناتك من الموبايل', 'Export my data from this phone')}
        busy={task.busy}
        onPress={exportStored}
      />
    </>
  );
}

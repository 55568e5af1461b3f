import { TaskNotice } from '../../ui/cloud/TaskNotice';
import { useTask } from '../../ui/cloud/use-task';
import { Page } from '../../ui/page/Page';
import { SETTINGS_GROUPS } from './settings-groups';

/** The app's settings, a group after the other. */
export function SettingsScreen() {
  const task = useTask();
  return (
    <Page edges={['bottom', 'left', 'right']} gap={14}>
      <TaskNotice task={task} />
      {Object.entries(SETTINGS_GROUPS).map(([id, Group]) => (
        <Group key={id} task={task} />
      ))}
    </Page>
  );
}

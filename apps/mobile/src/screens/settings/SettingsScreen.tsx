import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import { TOP, useTask } from '../../ui/cloud/use-task';
import { DockedPage } from '../../ui/page/DockedPage';
import { SETTINGS_GROUPS } from './settings-groups';

/** The app's settings, a group after the other. */
export function SettingsScreen() {
  const task = useTask();
  const { told } = task;
  const scroller = useRef<ScrollView>(null);
  useEffect(() => {
    if (told?.place === TOP) scroller.current?.scrollTo({ y: 0 });
  }, [told]);
  return (
    <DockedPage scrollerRef={scroller} edges={['bottom', 'left', 'right']} gap={14}>
      <TaskNotice task={task} />
      {Object.entries(SETTINGS_GROUPS).map(([id, Group]) => (
        <Group key={id} task={task} />
      ))}
    </DockedPage>
  );
}

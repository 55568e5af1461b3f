import type { Task } from '../../ui/cloud/use-task';

export type SettingsGroupProps = {
  /** What the groups do one at a time. The top of the page tells how it went, unless a group names another place. */
  readonly task: Task;
};

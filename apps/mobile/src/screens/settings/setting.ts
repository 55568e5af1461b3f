import type { ComponentType } from 'react';
import type { SettingsEntry } from '../../domain/guide/settings/settings-index';
import type { Task } from '../../ui/cloud/use-task';

export type SettingProps = {
  /** Its texts. */
  readonly entry: SettingsEntry;
  /** What the page does one at a time. The row shows what is told under the entry's id. */
  readonly task: Task;
};

/** The rows of a group, by their entries. */
export type SettingRows = Readonly<Record<string, ComponentType<SettingProps>>>;

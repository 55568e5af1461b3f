import type { ComponentType } from 'react';
import { AccountGroup } from './AccountGroup';
import { DangerGroup } from './DangerGroup';
import type { SettingsGroupProps } from './settings-group';

/** The page's groups from top to bottom. A new one is a file of its own, and a line here. */
export const SETTINGS_GROUPS: Readonly<Record<string, ComponentType<SettingsGroupProps>>> = {
  account: AccountGroup,
  danger: DangerGroup,
};

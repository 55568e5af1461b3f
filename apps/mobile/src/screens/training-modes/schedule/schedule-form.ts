import type { RamadanSettings } from '../../../state/records/ramadan-settings';

/** What the fields of the schedule read and change. */
export type ScheduleFormProps = {
  readonly form: RamadanSettings;
  readonly change: (changes: Partial<RamadanSettings>) => void;
};

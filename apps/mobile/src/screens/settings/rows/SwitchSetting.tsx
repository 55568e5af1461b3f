import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { ToggleRow, type ToggleRowProps } from '../../../ui/controls/ToggleRow';
import { track } from '../../../ui/telemetry';
import { useTheme } from '../../../ui/theme/use-theme';
import type { SettingProps } from '../setting';
import { useChange } from '../use-change';

type SwitchSettingProps = Pick<SettingProps, 'entry'> &
  Pick<ToggleRowProps, 'icon' | 'subtitle' | 'value' | 'onValueChange'>;

/** A setting that is on or off. */
export function SwitchSetting({ entry, subtitle, ...row }: SwitchSettingProps) {
  const { name } = useDisplay();
  const { muted } = useTheme();
  return (
    <ToggleRow {...row} color={muted} title={name(entry.title)} subtitle={subtitle ?? name(entry.subtitle)} />
  );
}

type FieldSwitchProps = Pick<SwitchSettingProps, 'entry' | 'icon' | 'subtitle'> & {
  /** Off until it is switched on. */
  readonly field: 'largeMode' | 'voiceCues' | 'workoutHaptics' | 'watchCompanionEnabled';
  /** Names it in the usage stats. */
  readonly control?: string;
};

/** A switch for this phone alone. */
export function FieldSwitch({ field, control, ...row }: FieldSwitchProps) {
  const change = useChange();
  const isOn = useAppState((state) => state[field] === true);
  const flip = (value: boolean) => {
    if (control) trackSwitch(control, value);
    change({ [field]: value });
  };
  return <SwitchSetting {...row} value={isOn} onValueChange={flip} />;
}

export const trackSwitch = (control: string, isOn: boolean): void =>
  track('ui_action', { control: `${control}_${isOn ? 'on' : 'off'}`, route: '/settings' });

import { openAlarmSettings } from '../../device/exact-alarms';
import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { Notice } from '../controls/Notice';
import { InlineTip } from './InlineTip';

export type LateAlertsProps = {
  /** Says it only until the user has understood it, under this name. */
  readonly tipId?: string;
};

/** What the user can do where Android keeps alerts from coming on time. */
export function LateAlerts({ tipId }: LateAlertsProps) {
  const { text } = useDisplay();
  const sentence = text('التنبيهات ممكن تتأخر على موبايلك.', 'Notifications may come late on this phone.');
  const allow = (
    <Button
      compact
      secondary
      icon="alarm"
      title={text('اسمح بالمنبّهات', 'Allow alarms')}
      onPress={openAlarmSettings}
    />
  );
  return tipId ? (
    <InlineTip id={tipId} body={sentence}>
      {allow}
    </InlineTip>
  ) : (
    <Notice text={sentence}>{allow}</Notice>
  );
}

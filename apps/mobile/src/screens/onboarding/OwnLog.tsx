import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { TextLink } from '../../ui/controls/TextLink';
import { linkTo } from '../../ui/open-path';
import { BroughtLog } from '../../ui/workout/BroughtLog';

/** The way to bring the log of another app, and then what came. */
export function OwnLog() {
  const { text } = useDisplay();
  const hasSets = useAppState(({ sets }) => sets.length > 0);
  const workouts = useAppState(
    ({ sessions }) => sessions.filter(({ status }) => status === 'completed').length,
  );
  if (hasSets) return <BroughtLog workouts={workouts} />;
  return (
    <TextLink
      title={text('جاي من تطبيق تاني؟ استورد سجلك', 'Coming from another app? Import your log')}
      onPress={linkTo('/import-history')}
    />
  );
}

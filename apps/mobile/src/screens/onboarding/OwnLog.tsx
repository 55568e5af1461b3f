import { useDisplay } from '../../display/display-context';
import { HOW_TO_EXPORT } from '../../domain/workout/import/how-to-export';
import { useAppState } from '../../store/app-context';
import { TextLink } from '../../ui/controls/TextLink';
import { linkTo } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { BroughtLog } from '../../ui/workout/BroughtLog';

/** The way to bring the log of another app, and then what came. */
export function OwnLog() {
  const { name, text } = useDisplay();
  const hasSets = useAppState(({ sets }) => sets.length > 0);
  const workouts = useAppState(
    ({ sessions }) => sessions.filter(({ status }) => status === 'completed').length,
  );
  if (hasSets) return <BroughtLog workouts={workouts} />;
  return (
    <>
      <TextLink
        title={text('جاي من تطبيق تاني؟ استورد سجلك', 'Coming from another app? Import your log')}
        onPress={linkTo('/import-history?choose=1')}
      />
      {/* The phone's files come up at once, and whoever has none among them yet should know it before. */}
      <Label center subtle size={13}>
        {name(HOW_TO_EXPORT)}
      </Label>
    </>
  );
}

/*
 * Shows one of three segments under a segmented control, and the segment held by useTrainSegment
 * decides which. Only the chosen segment's body is mounted, so switching away drops whatever local
 * state the previous one held. The plan can send the user to the routines through its callback,
 * while the routine list leaves the screen for '/routines', with an id to edit or new: '1' to
 * start one.
 */
import { useDisplay } from '../../display/display-context';
import { Segmented } from '../../ui/controls/Segmented';
import { openPath } from '../../ui/open-path';
import { Page } from '../../ui/page/Page';
import { TabHeader } from '../../ui/tab-header/TabHeader';
import { TAB_TITLES } from '../../ui/tab-header/tab-titles';
import { useKivoDot } from '../../ui/tab-header/use-kivo-dot';
import { TrainLibrary } from './library/TrainLibrary';
import { PlanSegment } from './plan/PlanSegment';
import { RoutineList } from './routines/RoutineList';
import { useTrainSegment } from './use-train-segment';

/** The user's training: what comes next, their own workouts, and every exercise. */
export function TrainingScreen() {
  const { text } = useDisplay();
  // The same ids stand in the options and in the conditions below them. An option without a
  // matching condition would show an empty page.
  const { segment, setSegment } = useTrainSegment();
  return (
    <Page gap={12} edges={['top', 'left', 'right']} header={<Header />}>
      <Segmented
        testID="training.segments"
        value={segment}
        options={[
          { id: 'plan', title: text('خطتي', 'My plan') },
          { id: 'routines', title: text('روتيناتي', 'Routines') },
          { id: 'library', title: text('المكتبة', 'Library') },
        ]}
        onChange={setSegment}
      />
      {segment === 'plan' && <PlanSegment onRoutines={() => setSegment('routines')} />}
      {segment === 'routines' && (
        <RoutineList
          onEdit={({ id }) => openPath('/routines', { id })}
          onNew={() => openPath('/routines', { new: '1' })}
        />
      )}
      {segment === 'library' && <TrainLibrary />}
    </Page>
  );
}

/** Its own redraws leave the page alone. */
function Header() {
  const { name } = useDisplay();
  return <TabHeader title={name(TAB_TITLES.training)} suggestion={useKivoDot()} />;
}

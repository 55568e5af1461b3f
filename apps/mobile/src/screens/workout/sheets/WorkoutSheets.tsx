/*
 * Turns the description of the open sheet into a title and a body, and shows them in a single
 * Sheet. WorkoutSheets remembers the last description, so that the content doesn't vanish while
 * the sheet slides away, and useContent looks up the set, exercise or block that it names. Where
 * that lookup fails there is no content, and the sheet stays hidden although one is asked for.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { WorkoutSession } from '@velmo/training-engine';
import { type ReactNode, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import type { ExerciseFilters } from '../../../domain/training/exercises/exercise-filters';
import { howToLogTitle } from '../../../domain/training/exercises/how-to-log';
import type { AppState } from '../../../state/app-state';
import { BarWeightEditor } from '../../../ui/exercise/BarWeightEditor';
import { Sheet } from '../../../ui/page/Sheet';
import { useWorkoutActions } from '../live-workout';
import type { OpenSheet } from '../open-sheet';
import { AddSheet } from './AddSheet';
import { HurtSheet } from './HurtSheet';
import { HowToLogSheet, PlatesSheet } from './LogSheets';
import { MenuSheet } from './MenuSheet';
import { SetupNoteSheet, WorkoutNoteSheet } from './NoteSheets';
import { RestSheet } from './RestSheet';
import { SetSheet, setTitle } from './SetSheet';
import { ShortenSheet } from './ShortenSheet';
import { SwapSheet } from './SwapSheet';

export type WorkoutSheetsProps = {
  readonly sheet: OpenSheet | undefined;
  readonly session: WorkoutSession;
  readonly liveSets: readonly SetEvent[];
  readonly equipment: AppState['equipment'];
};

/** The one sheet that lies over the workout. While it closes it still shows what it was about. */
export function WorkoutSheets({ sheet, ...workout }: WorkoutSheetsProps) {
  const { closeSheet } = useWorkoutActions();
  const [last, setLast] = useState(sheet);
  // Kept here and not in AddSheet, whose own state would be lost as soon as another sheet takes
  // its place. The filters last as long as this component is mounted.
  const [filters, setFilters] = useState<ExerciseFilters>({});
  // Setting state while rendering makes React render again at once, before the children are drawn.
  // It settles after one round, because `last` then equals `sheet`; without the comparison it
  // would loop. On closing, `sheet` is undefined and `last` is left as it was.
  if (sheet && sheet !== last) setLast(sheet);
  const content = useContent(sheet ?? last, workout, filters, setFilters);
  return (
    <Sheet
      visible={sheet !== undefined && content !== undefined}
      title={content?.title ?? ''}
      onClose={closeSheet}
    >
      {content?.body}
    </Sheet>
  );
}

type Content = { readonly title: string; readonly body: ReactNode };

function useContent(
  sheet: OpenSheet | undefined,
  { session, liveSets, equipment }: Omit<WorkoutSheetsProps, 'sheet'>,
  filters: ExerciseFilters,
  setFilters: (filters: ExerciseFilters) => void,
): Content | undefined {
  const { name, text } = useDisplay();
  const { closeSheet } = useWorkoutActions();
  const { plan } = session;
  // Stands below the hooks, which have to run in the same order on every render. It applies until
  // a first sheet has been opened.
  if (!sheet) return undefined;
  // The kinds without an exercise are dealt with first. The empty default lets the others through
  // and narrows the type, so that `sheet.exerciseId` can be read below.
  switch (sheet.kind) {
    case 'add':
      return {
        title: text('ضيف تمرين', 'Add exercise'),
        body: <AddSheet plan={plan} filters={filters} onFilter={setFilters} />,
      };
    case 'shorten':
      return {
        title: text('فاضل معاك وقت قد إيه؟', 'How much time do you have left?'),
        body: <ShortenSheet {...{ session, liveSets }} />,
      };
    case 'sessionNote':
      return {
        title: text('ملاحظة التمرين', 'Workout note'),
        body: <WorkoutNoteSheet session={session} />,
      };
    case 'set': {
      // The set is looked up on each render, so the sheet shows its present numbers, and it hides
      // when the set is no longer in the list.
      const event = liveSets.find(({ id }) => id === sheet.eventId);
      return event && { title: setTitle(event, text), body: <SetSheet event={event} /> };
    }
    default:
  }

  const exercise = exerciseById(sheet.exerciseId);
  const block = plan.blocks.find(({ exerciseId }) => exerciseId === sheet.exerciseId);
  if (!exercise) return undefined;
  switch (sheet.kind) {
    case 'menu':
      // The menu needs the block itself, so it hides once the exercise has left the plan. The swap
      // sheet below gets just the id and copes with a missing block, which lets it stay visible
      // while it closes after a swap.
      return block && { title: name(exercise.name), body: <MenuSheet {...{ plan, block, exercise }} /> };
    case 'hurt':
      return {
        title: text('التمرين ده كان بيوجعك؟', 'Did this exercise hurt?'),
        body: <HurtSheet exercise={exercise} />,
      };
    case 'swap':
      return {
        title: text('بدّل التمرين', 'Swap exercise'),
        body: <SwapSheet plan={plan} exerciseId={exercise.id} reason={sheet.reason} equipment={equipment} />,
      };
    case 'howto':
      return {
        title: name(howToLogTitle(exercise)),
        body: <HowToLogSheet exercise={exercise} equipment={equipment} />,
      };
    case 'bar':
      return {
        title: text('وزن البار', 'Bar weight'),
        body: <BarWeightEditor implementId={sheet.implementId} onDone={closeSheet} />,
      };
    case 'plates':
      return {
        title: text('أحط كام طارة؟', 'Plates per side'),
        body: <PlatesSheet exercise={exercise} equipment={equipment} liveSets={liveSets} />,
      };
    case 'rest':
      return block && { title: text('وقت الراحة', 'Rest timer'), body: <RestSheet block={block} /> };
    case 'note':
      return {
        title: text('ملاحظة الجهاز', 'Setup note'),
        body: <SetupNoteSheet exercise={exercise} />,
      };
  }
}

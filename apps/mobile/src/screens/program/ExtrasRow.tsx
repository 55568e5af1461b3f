/*
 * Shows one row that opens the hub of the training modes. Its subtitle joins the line from
 * useTrainingMixSummary, the hook that also feeds the minutes in SummaryCard, with a note on where
 * the extras are found.
 */
import { useDisplay } from '../../display/display-context';
import { NavRow, RowGroup } from '../../ui/menu/NavRow';
import { linkTo } from '../../ui/open-path';
import { useTrainingMixSummary } from './use-training-mix-summary';

/** Leads to what goes with the lifting. */
export function ExtrasRow() {
  const { text } = useDisplay();
  const { line } = useTrainingMixSummary();
  return (
    <RowGroup>
      <NavRow
        icon="add-circle"
        title={text('إضافات مع التمرين', 'Extras for your workouts')}
        subtitle={`${line} · ${text('في صفحة «إضافات»', 'in Extras')}`}
        onPress={linkTo('/training-modes?mode=hub')}
      />
    </RowGroup>
  );
}

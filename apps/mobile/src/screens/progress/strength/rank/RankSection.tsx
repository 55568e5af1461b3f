/*
 * Holds back the strength ranks until the user has chosen a table to be measured by. Without one
 * it explains the tables and offers the choice; with one it works out a single summary that the
 * overall rank and the list of lifts share, so the two agree. Both views save through the same
 * callback, and the stored table then decides which of them is rendered.
 */
import { useDisplay } from '../../../../display/display-context';
import { EMPTY_STATES } from '../../../../domain/guide/empty-states';
import type { StrengthTable } from '../../../../domain/progress/strength/strength-tier-table';
import { strengthSummary } from '../../../../domain/progress/strength/strength-tiers';
import { useAppActions } from '../../../../store/app-context';
import { Section } from '../../../../ui/controls/Section';
import { EmptyState } from '../../../../ui/guide/EmptyState';
import { WhyLink } from '../../../../ui/guide/WhyLink';
import { Row } from '../../../../ui/layout/Row';
import { isSaved } from '../../../../ui/plan/is-saved';
import { TableChoice, TablesExplained } from '../../../../ui/strength/TableChoice';
import type { StrengthSectionProps } from '../strength-state';
import { OverallRank } from './OverallRank';
import { RankedLifts } from './RankedLifts';

/** How strong the user is by published tables, once one of them is chosen. */
export function RankSection({ state, now }: StrengthSectionProps) {
  const { update } = useAppActions();
  const { strengthTable: table } = state;
  // The updater spreads the state the store knows at that moment and replaces only the table, so
  // it can't write back stale values of other fields from this render.
  const choose = (strengthTable: StrengthTable) => {
    // The store tells of a failure.
    isSaved(update((known) => ({ ...known, strengthTable })));
  };
  // Must come before `strengthSummary`, which is thus reached only with a table set, and after the
  // hook call, since hooks have to run in the same order on each render.
  if (!table) return <TableNeeded onTable={choose} />;
  const summary = strengthSummary(state, now);
  return (
    <>
      <OverallRank summary={summary} table={table} onTable={choose} />
      <RankedLifts lifts={summary.lifts} />
    </>
  );
}

function TableNeeded({ onTable }: { readonly onTable: (table: StrengthTable) => void }) {
  const { text } = useDisplay();
  return (
    <>
      <EmptyState copy={EMPTY_STATES.strengthNoTable} icon="podium" />
      <Section>
        <TablesExplained size={15} />
        <TableChoice onTable={onTable} />
        <Row>
          <WhyLink id="strengthRank" label={text('الرانك بيتحسب إزاي؟', 'How is the rank calculated?')} />
        </Row>
      </Section>
    </>
  );
}

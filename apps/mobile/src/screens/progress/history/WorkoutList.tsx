import { memo, useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { dayBegun } from '../../../domain/basics/log/day-begun';
import type { SessionSummary } from '../../../domain/progress/history/session-summaries';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { formatMonth } from '../../../ui/dates';
import { Strip } from '../../../ui/list/Strip';
import { Label } from '../../../ui/text/Label';
import { WorkoutRow } from './WorkoutRow';

export type WorkoutListProps = {
  /** Their months can be chosen. */
  readonly all: readonly SessionSummary[];
  readonly found: readonly SessionSummary[];
  /** What found them. */
  readonly search: string;
  readonly timezone: string;
};

const FIRST_ROWS = 8;
const MORE_ROWS = 10;

/** The workouts that were found, of all months or of one, a few at a time. */
export const WorkoutList = memo(function WorkoutList({ all, found, search, timezone }: WorkoutListProps) {
  const { text } = useDisplay();
  const [month, setMonth] = useState('');
  const listed = useMemo(
    () => (month ? found.filter(({ session }) => monthOf(session, timezone) === month) : found),
    [found, month, timezone],
  );
  // Each question begins with the first rows; a workout that comes in meanwhile closes none.
  const question = `${month} ${search}`;
  const [opened, setOpened] = useState({ question, rows: FIRST_ROWS });
  const rows = opened.question === question ? opened.rows : FIRST_ROWS;
  return (
    <>
      <Months all={all} timezone={timezone} month={month} onChoose={setMonth} />
      {listed.length === 0 && (
        <Label subtle center>
          {text(
            'مفيش تمرين بالبحث ده. جرّب كلمة أو تاريخ تاني.',
            'No matching workouts. Change the search or dates.',
          )}
        </Label>
      )}
      {listed.slice(0, rows).map((summary) => (
        <WorkoutRow key={summary.session.id} summary={summary} day={dayBegun(summary.session, timezone)} />
      ))}
      {listed.length > rows && (
        <Button
          secondary
          title={text('اعرض الأقدم', 'Show older workouts')}
          onPress={() => setOpened({ question, rows: rows + MORE_ROWS })}
        />
      )}
    </>
  );
});

type MonthsProps = Omit<WorkoutListProps, 'found' | 'search'> & {
  /** Empty for all of them. */
  readonly month: string;
  readonly onChoose: (month: string) => void;
};

/** After some years there are many, which no letter that is typed draws anew. */
const Months = memo(function Months({ all, timezone, month, onChoose }: MonthsProps) {
  const { locale, text } = useDisplay();
  const months = useMemo(
    () => [...new Set(all.map(({ session }) => monthOf(session, timezone)))],
    [all, timezone],
  );
  return (
    <Strip bleed={20} chosen={month ? months.indexOf(month) + 1 : 0}>
      <Chip title={text('كل التواريخ', 'All dates')} selected={month === ''} onPress={() => onChoose('')} />
      {months.map((one) => (
        <Chip
          key={one}
          title={formatMonth(one, locale)}
          selected={one === month}
          onPress={() => onChoose(one)}
        />
      ))}
    </Strip>
  );
});

const monthOf = (session: SessionSummary['session'], timezone: string): string =>
  dayBegun(session, timezone).slice(0, 7);

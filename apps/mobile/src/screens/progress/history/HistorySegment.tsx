import { exerciseById, normalizeSearch } from '@velmo/exercise-catalog';
import { countMessage, localDay, number, spokenLabel } from '@velmo/localisation';
import { useDeferredValue, useMemo, useState } from 'react';
import { Pressable } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { EMPTY_STATES } from '../../../domain/guide/empty-states';
import { type SessionSummary, sessionSummaries } from '../../../domain/progress/session-summaries';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { formatDayOnly, formatMonth } from '../../../ui/dates';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Strip } from '../../../ui/list/Strip';
import { ExerciseMedia } from '../../../ui/media/ExerciseMedia';
import { MEDIA_THUMB } from '../../../ui/media/media-tile';
import { linkTo, openPath } from '../../../ui/open-path';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { TrainingCalendar } from './TrainingCalendar';

const FIRST_ROWS = 8;
const MORE_ROWS = 10;
const MOST_PICTURES = 5;

/** Everything that was trained, by month and by name. */
export function HistorySegment() {
  const { locale, text } = useDisplay();
  const [search, setSearch] = useState('');
  const [month, setMonth] = useState('');
  const [rows, setRows] = useState(FIRST_ROWS);
  const timezone = useAppState((state) => state.timezone);
  const summaries = useSummaries();
  const found = useFound(summaries, useDeferredValue(search));
  const dayOf = ({ session }: SessionSummary) => localDay(session.startedAt, timezone);
  const months = useMemo(
    () => [...new Set(summaries.map(({ session }) => localDay(session.startedAt, timezone).slice(0, 7)))],
    [summaries, timezone],
  );
  const listed = month ? found.filter((summary) => dayOf(summary).startsWith(month)) : found;
  const importHistory = linkTo('/import-history');
  const choose = (next: string) => {
    setMonth(next);
    setRows(FIRST_ROWS);
  };

  if (summaries.length === 0) {
    return (
      <>
        <TrainingCalendar history={summaries} />
        <EmptyState
          copy={EMPTY_STATES.history}
          icon="calendar"
          onPrimary={linkTo('/generate')}
          onSecondary={importHistory}
        />
      </>
    );
  }
  return (
    <>
      <TrainingCalendar history={found} />
      <Field
        inColumn
        role="searchbox"
        aria-label={text('دوّر في سجل التمارين', 'Search workout history')}
        placeholder={text('اسم حركة أو تمرين', 'Exercise or workout name')}
        value={search}
        onChangeText={(typed) => {
          setSearch(typed);
          setRows(FIRST_ROWS);
        }}
      />
      <Strip bleed={20} chosen={month ? months.indexOf(month) + 1 : 0}>
        <Chip title={text('كل التواريخ', 'All dates')} selected={month === ''} onPress={() => choose('')} />
        {months.map((one) => (
          <Chip
            key={one}
            title={formatMonth(one, locale)}
            selected={one === month}
            onPress={() => choose(one)}
          />
        ))}
      </Strip>
      {listed.length === 0 && (
        <Label subtle center>
          {text(
            'مفيش تمرين بالبحث ده. جرّب كلمة أو تاريخ تاني.',
            'No matching workouts. Change the search or dates.',
          )}
        </Label>
      )}
      {listed.slice(0, rows).map((summary) => (
        <WorkoutRow key={summary.session.id} summary={summary} day={dayOf(summary)} />
      ))}
      {listed.length > rows && (
        <Button
          secondary
          title={text('اعرض الأقدم', 'Show older')}
          onPress={() => setRows(rows + MORE_ROWS)}
        />
      )}
      {importHistory && (
        <TextLink
          icon="swap-vertical"
          title={text('استورد من Strong أو Hevy • صدّر CSV', 'Import from Strong or Hevy • export CSV')}
          onPress={importHistory}
        />
      )}
    </>
  );
}

function useSummaries(): readonly SessionSummary[] {
  const state = useAppState(({ id, sets, sessions, bodyweights }) => ({ id, sets, sessions, bodyweights }));
  return useMemo(() => sessionSummaries(state, new Date().toISOString()), [state]);
}

/** The workouts whose title or exercises hold the typed words. Their names are folded once, not at each letter. */
function useFound(summaries: readonly SessionSummary[], search: string): readonly SessionSummary[] {
  const { name } = useDisplay();
  const wanted = normalizeSearch(search.trim());
  const isSearching = wanted !== '';
  const folded = useMemo(
    () => (isSearching ? summaries.map((summary) => ({ summary, text: foldedText(summary, name) })) : []),
    [summaries, name, isSearching],
  );
  return useMemo(
    () =>
      isSearching
        ? folded.filter(({ text }) => text.includes(wanted)).map(({ summary }) => summary)
        : summaries,
    [folded, summaries, wanted, isSearching],
  );
}

const foldedExercises = new Map<string, string>();

function foldedText(
  { session, exercises }: SessionSummary,
  name: ReturnType<typeof useDisplay>['name'],
): string {
  return [normalizeSearch(name(session.plan.title)), ...exercises.map(foldedExercise)].join(' ');
}

function foldedExercise(id: string): string {
  const known = foldedExercises.get(id);
  if (known !== undefined) return known;
  const exercise = exerciseById(id);
  const words = exercise ? [exercise.name.ar, exercise.name.en, ...exercise.aliases] : [];
  const text = normalizeSearch(words.join(' '));
  foldedExercises.set(id, text);
  return text;
}

function WorkoutRow({ summary, day }: { readonly summary: SessionSummary; readonly day: string }) {
  const { largeMode, locale, name, text } = useDisplay();
  const { muted } = useTheme();
  const filled = useFilledText();
  const { session, minutes, volume, sets, exercises } = summary;
  const title = name(session.plan.title);
  const date = formatDayOnly(day, locale);
  const facts: readonly (readonly [IconName, string])[] = [
    [
      'time-outline',
      minutes === null ? '—' : filled('{n} د', '{n} min', { n: number(Math.round(minutes), locale) }),
    ],
    ['barbell-outline', filled('{kg} كجم', '{kg} kg', { kg: number(volume, locale) })],
    ['layers-outline', countMessage('sets', sets, locale)],
  ];
  const more = exercises.length - MOST_PICTURES;
  const moreText = `+${number(more, locale)}`;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${title}${text('، ', ', ')}${date}`)}
      onPress={() => openPath('/session-history', { id: session.id })}
      style={({ pressed }) => pressed && { opacity: 0.8 }}
    >
      <Section style={{ gap: 10, padding: 14 }}>
        <Label subtle size={13}>
          {date}
        </Label>
        <Row style={{ gap: 8 }}>
          <Label weight="semibold" numberOfLines={largeMode ? undefined : 2} style={{ flex: 1 }}>
            {title}
          </Label>
          <Icon mirror name="chevron-forward" size={18} color={muted} />
        </Row>
        <Row style={{ flexWrap: 'wrap', gap: 14 }}>
          {facts.map(([icon, fact]) => (
            <Row key={icon} style={{ gap: 4 }}>
              <Icon name={icon} size={15} color={muted} />
              <Label subtle size={13}>
                {fact}
              </Label>
            </Row>
          ))}
        </Row>
        {exercises.length > 0 && (
          <Row style={{ gap: 6 }}>
            {exercises.slice(0, MOST_PICTURES).map((id) => (
              <ExerciseMedia key={id} dimmed variant="thumb" size={MEDIA_THUMB.strip} exerciseId={id} />
            ))}
            {more > 0 && (
              <Label subtle size={14}>
                {moreText}
              </Label>
            )}
          </Row>
        )}
      </Section>
    </Pressable>
  );
}

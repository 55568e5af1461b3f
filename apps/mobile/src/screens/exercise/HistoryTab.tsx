import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { interpolateMessage, number } from '@velmo/localisation';
import { asWrittenDown } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { setPlaces } from '../../domain/basics/log/workout-sets';
import type { ExerciseSessionStats, HistorySet } from '../../domain/progress/history/exercise-history';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { useFigures } from '../../ui/exercise/use-figures';
import { Row } from '../../ui/layout/Row';
import { openPath } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { setLine } from '../../ui/workout/set-texts';
import { NoHistory } from './NoHistory';
import type { Sessions } from './use-sessions';

/** How many workouts are added at a time. */
const PAGE = 10;

export type HistoryTabProps = { readonly exercise: ExerciseRecord; readonly sessions: Sessions };

/** Every logged set of the exercise, by its workout. */
export function HistoryTab({ exercise, sessions }: HistoryTabProps) {
  const { text } = useDisplay();
  const [count, setCount] = useState(PAGE);
  if (sessions.length === 0) return <NoHistory exercise={exercise} />;
  return (
    <View style={{ gap: 12 }}>
      {sessions.slice(0, count).map((stats) => (
        <LoggedWorkout key={stats.session.id} stats={stats} />
      ))}
      {sessions.length > count && (
        <Button
          secondary
          title={text('اعرض الأقدم', 'Show older entries')}
          onPress={() => setCount(count + PAGE)}
        />
      )}
    </View>
  );
}

function LoggedWorkout({ stats: { at, session, sets } }: { readonly stats: ExerciseSessionStats }) {
  const { name, text } = useDisplay();
  const { dateWithYear } = useFigures();
  const places = setPlaces(sets.map(({ event }) => event));
  return (
    <Section style={{ gap: 8 }}>
      <Row>
        <View style={{ flex: 1 }}>
          <Label bold role="heading">
            {dateWithYear(at)}
          </Label>
          <Label subtle size={13} numberOfLines={1}>
            {name(session.plan.title)}
          </Label>
        </View>
        <Button
          compact
          mirrorIcon
          iconAfter
          variant="ghost"
          icon="chevron-forward"
          title={text('التمرين', 'Workout')}
          onPress={() => openPath('/session-history', { id: session.id })}
          // It has no ground, so its words end where the lines below do.
          style={{ marginHorizontal: -16 }}
        />
      </Row>
      {sets.map((set, index) => (
        <LoggedSet key={set.event.id} set={set} n={places[index] ?? 1} />
      ))}
    </Section>
  );
}

function LoggedSet({ set: { e1rm, event }, n }: { readonly set: HistorySet; readonly n: number }) {
  const { locale, text } = useDisplay();
  const { load, unit } = useFigures();
  const bodyweights = useAppState((state) => state.bodyweights);
  const title =
    event.kind === 'warmup' ? text('إحماء', 'Warm-up set') : `${text('مجموعة', 'Set')} ${number(n, locale)}`;
  // A set keeps the unit in which it was logged.
  const line = setLine(
    asWrittenDown(event),
    { unit: event.load.unit ?? unit, bodyweights },
    { locale, text },
  );
  return (
    <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', gap: 6 }}>
      <Label size={15} style={{ flexShrink: 1 }}>
        {[title, line].join(': ')}
      </Label>
      {e1rm !== null && (
        <Label subtle size={13}>
          {interpolateMessage(text('أقصى وزن متوقع {load}', 'Est. max {load}'), { load: load(e1rm) }, locale)}
        </Label>
      )}
    </Row>
  );
}

import type { SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { exerciseMastery } from '@velmo/training-engine';
import { useMemo } from 'react';
import { useDisplay } from '../../display/display-context';
import { fromKg } from '../../domain/basics/units/load-units';
import { exerciseRecords, type HistorySet } from '../../domain/progress/history/exercise-history';
import { isTimedSet } from '../../domain/workout/history/history-draft';
import { displayLoad } from '../../domain/workout/loads/load-texts';
import { useAppActions } from '../../store/app-context';
import { MiniStat } from '../../ui/controls/MiniStat';
import { Pressable } from '../../ui/controls/Pressable';
import { Section } from '../../ui/controls/Section';
import { useFigures } from '../../ui/exercise/use-figures';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { trackControl } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { countedAmount } from '../../ui/workout/set-texts';
import type { Sessions } from './use-sessions';

export type SnapshotProps = {
  readonly exercise: ExerciseRecord;
  readonly sessions: Sessions;
  readonly onProgress: () => void;
};

/** Where the user stands with the exercise, in three figures. */
export function Snapshot({ exercise, sessions, onProgress }: SnapshotProps) {
  const { locale, name, text } = useDisplay();
  const { current } = useAppActions();
  const { surface2 } = useTheme();
  const { unit, unitWord } = useFigures();
  const bestKg = useMemo(() => exerciseRecords(sessions).bestE1rm?.value ?? null, [sessions]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the workouts are made anew with the log
  const mastery = useMemo(() => {
    const { id, sets } = current();
    return exerciseMastery({ exercise, events: sets, userId: id, now: new Date().toISOString() });
  }, [exercise, sessions, current]);
  const max: readonly [string, string] = [
    `${text('أقصى وزن متوقع', 'Estimated max')} (${unitWord})`,
    number(bestKg === null ? null : fromKg(bestKg, unit), locale, 1),
  ];
  const figures: readonly (readonly [string, string])[] = [
    [text('المرة اللي فاتت', 'Last time'), useLastTime(sessions)],
    ...(bestKg === null ? [] : [max]),
    [text('الإتقان', 'Mastery'), name(mastery.title)],
  ];
  return (
    <Section style={{ padding: 14 }}>
      <Row style={{ justifyContent: 'space-between' }}>
        <Label bold size={17} role="heading" style={{ flexShrink: 1 }}>
          {text('وصلت لفين؟', 'How far have you come?')}
        </Label>
        <ProgressLink onPress={onProgress} />
      </Row>
      <Row wrap style={{ alignItems: 'stretch' }}>
        {figures.map(([label, value]) => (
          <MiniStat key={label} size={17} ground={surface2} value={value} label={label} />
        ))}
      </Row>
    </Section>
  );
}

/** Later sets are tired ones, and tell less of where somebody stands. */
function bestSet(last: Sessions[number] | undefined): SetEvent | undefined {
  const done = last?.sets.filter(({ event }) => event.kind !== 'warmup') ?? [];
  const worthOf = ({ e1rm, event }: HistorySet) => e1rm ?? event.reps ?? event.durationSeconds ?? 0;
  return done.reduce<HistorySet | undefined>(
    (best, set) => (best && worthOf(best) >= worthOf(set) ? best : set),
    undefined,
  )?.event;
}

/** The best working set of the last workout: "62.5 × 8", or what it came to without a load. */
function useLastTime(sessions: Sessions): string {
  const { locale, text } = useDisplay();
  const { unit } = useFigures();
  const event = bestSet(sessions[0]);
  if (!event) return '—';
  const { load, reps } = event;
  const hasLoad = load.value !== null && load.unit !== null && load.bandId == null;
  if (isTimedSet(event) || !hasLoad || load.semantics === 'bodyweightOnly') {
    return countedAmount(event, { locale, text });
  }
  return `${number(Number(displayLoad(load.value, load.unit, unit)), locale, 2)} × ${number(reps, locale)}`;
}

function ProgressLink({ onPress }: { readonly onPress: () => void }) {
  const { text } = useDisplay();
  const { primary } = useTheme();
  const title = text('تقدّمي', 'My progress');
  return (
    <Pressable
      role="button"
      aria-label={title}
      hitSlop={10}
      onPress={() => {
        trackControl('exercise_snapshot_progress');
        onPress();
      }}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 44, opacity: pressed ? 0.7 : 1 })}
    >
      <Row style={{ gap: 2 }}>
        <Label size={15} weight="semibold" color={primary}>
          {title}
        </Label>
        <Icon mirror name="chevron-forward" size={18} />
      </Row>
    </Pressable>
  );
}

/*
 * Lists the sets of a card as a table: cardio through `Bouts`, everything else through `Sets`. In
 * both, the same flags decide the column widths and the titles of the head, which have to agree in
 * number and order. `Sets` also puts a single line in place of warm-ups that are all done; a tap
 * on it asks the parent to open them again.
 */
import type { SetEvent } from '@velmo/contracts';
import { entryDigits } from '@velmo/localisation';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { isDone } from '../../../domain/basics/log/workout-sets';
import type { LoadUnit } from '../../../domain/basics/units/load-units';
import { effectiveLengthUnit } from '../../../domain/person/body/body-units';
import { loadKindOf } from '../../../domain/training/exercises/how-to-log';
import { LOAD_WORDS } from '../../../domain/training/exercises/load-words';
import { exerciseRows } from '../../../domain/workout/live/exercise-rows';
import { displayLoad } from '../../../domain/workout/loads/load-texts';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { SetTable, SetTableHead } from '../../../ui/workout/SetTable';
import { setColumns } from '../../../ui/workout/set-columns';
import { repMaxBadge } from './block-texts';
import { boutLabels, CardioSetRow } from './CardioSetRow';
import { SetRow } from './SetRow';
import type { CardFacts } from './use-card';

export type SetListProps = {
  readonly card: CardFacts;
  /** The user opened the finished warm-ups again. */
  readonly isWarmupOpened: boolean;
  readonly onOpenWarmup: () => void;
};

/** The sets of an exercise. Finished warm-ups fold into a line. */
export function SetList(props: SetListProps) {
  // Each form calls hooks of its own, so they are two components and not two branches of one.
  return props.card.isCardio ? <Bouts {...props} /> : <Sets {...props} />;
}

function Bouts({ card: { block, exercise, isHeldUp, nextId, sets, unit } }: SetListProps) {
  const { text } = useDisplay();
  const length = useAppState(effectiveLengthUnit);
  // Also decides the rest: of four rounds the first three pass on the block's rest and the last
  // passes 0, while bouts that aren't intervals always pass 0.
  const intervals = block.intensity === 'intervals';
  const { time, distance, pace } = boutLabels({ intervals, length }, text);
  // Nobody gets anywhere on the spot.
  const hasDistance =
    exercise.logging === 'distanceDuration' || sets.some(({ distanceMeters }) => distanceMeters);
  // Adds the two titles that `BOUT_COLUMNS` has more than `TIMED_COLUMNS`, five against three. One
  // set with a distance above zero is enough to bring them in, even for an exercise that isn't
  // logged by distance.
  const ofDistance = hasDistance ? [{ title: distance, note: text('اختياري', 'optional') }, pace] : [];
  return (
    <SetTable columns={hasDistance ? BOUT_COLUMNS : TIMED_COLUMNS}>
      <SetTableHead titles={[text('مج', 'SET'), time, ...ofDistance, '']} />
      {sets.map((set, place) => (
        <CardioSetRow
          key={set.id}
          event={set}
          index={place + 1}
          intervals={intervals}
          hasDistance={hasDistance}
          rest={intervals && place < sets.length - 1 ? block.restSeconds : 0}
          unit={unit}
          target={block.cardioTarget}
          blocked={isHeldUp}
          isCurrent={set.id === nextId}
        />
      ))}
    </SetTable>
  );
}

/**
 * Number, time, distance, pace and ✓, in this order. The two typed cells share the width that the
 * fixed ones leave.
 */
const BOUT_COLUMNS = [{ width: 32 }, { share: 1 }, { share: 1 }, { width: 64 }, { width: 48 }];
const TIMED_COLUMNS = [{ width: 32 }, { share: 1 }, { width: 48 }];

function Sets({ card, isWarmupOpened, onOpenWarmup }: SetListProps) {
  const display = useDisplay();
  const { name, text } = display;
  // On unless it was switched off: an unset value counts as yes.
  const hasKeypad = useAppState(({ workoutKeypad }) => workoutKeypad !== false);
  const equipment = useAppState((state) => state.equipment);
  const { block, exercise, hasLoad, isBlocked, isHeldUp, isTimed, past, sets, unit } = card;
  const warmups = sets.filter(({ kind }) => kind === 'warmup');
  // The length has to be checked, because `every` is true for an empty list and would show a line
  // for warm-ups that don't exist. One open warm-up keeps them all in the table.
  const isWarmupFolded = warmups.length > 0 && warmups.every(isDone) && !isWarmupOpened;
  // Built from all the sets before any are hidden, so numbering and last time's values don't
  // depend on the fold.
  const rows = exerciseRows(sets, [...past.lastWarmups, ...past.last]);
  // Who does an exercise for the first time has no last time.
  const hasGhost = !display.largeMode && rows.some(({ previous }) => previous !== undefined);
  // Each row is drawn anew for other columns.
  const columns = useMemo(() => setColumns({ hasGhost, hasLoad }), [hasGhost, hasLoad]);
  // The ghost column was decided from all the rows, so folding the warm-ups doesn't change the
  // columns.
  const shown = isWarmupFolded ? rows.filter(({ set }) => set.kind !== 'warmup') : rows;
  // This one row carries the badge and counts as the first. Without a working set it is undefined
  // and no row matches.
  const firstWork = rows.find(({ set }) => set.kind === 'working')?.set.id;
  const badge = repMaxBadge(block, display);
  // Where there is no suffix, the load column has a title without a note.
  const convention = LOAD_WORDS[loadKindOf(exercise, equipment)].suffix;
  const load = {
    title: unit === 'lb' ? text('رطل', 'LB') : text('كجم', 'KG'),
    note: convention && name(convention),
  };
  return (
    <>
      {isWarmupFolded && <DoneWarmup sets={warmups} unit={unit} onPress={onOpenWarmup} />}
      {shown.length > 0 && (
        <SetTable columns={columns}>
          <SetTableHead
            titles={[
              text('مج', 'SET'),
              ...(hasGhost ? [text('المرة اللي فاتت', 'LAST TIME')] : []),
              ...(hasLoad ? [load] : []),
              isTimed ? text('ثانية', 'SEC') : text('عدّات', 'REPS'),
              '',
            ]}
          />
          {shown.map(({ set, index, previous }) => (
            <SetRow
              key={set.id}
              event={set}
              index={index}
              previous={previous}
              badge={set.id === firstWork ? badge : undefined}
              showRir={card.showsEffort}
              effortScale={card.effortScale}
              gymIncrementKg={card.gymIncrementKg}
              unit={unit}
              hasKeypad={hasKeypad}
              blocked={isBlocked || isHeldUp}
              isFirst={set.id === firstWork}
              isCurrent={set.id === card.nextId}
              ghostColumn={hasGhost}
            />
          ))}
        </SetTable>
      )}
    </>
  );
}

function DoneWarmup({
  sets,
  unit,
  onPress,
}: {
  readonly sets: readonly SetEvent[];
  readonly unit: LoadUnit;
  readonly onPress: () => void;
}) {
  const { locale, text } = useDisplay();
  const theme = useTheme();
  // A load shown as "20" with 10 reps becomes "20 × 10". Empty parts are dropped first, so a set
  // without a load text reads "10" with no stray sign.
  const list = sets
    .map(({ load, reps }) =>
      [displayLoad(load.value, load.unit, unit), String(reps ?? '')].filter(Boolean).join(' × '),
    )
    .join(' • ');
  // Digits are localised once, after joining, for both the visible line and the spoken label.
  const shown = entryDigits(list, locale);
  const line = `${text('إحماء', 'Warm-up sets')}  ${shown}`;
  return (
    <Pressable
      role="button"
      aria-label={`${text('الإحماء خلص', 'Warm-up done')}: ${shown}. ${text('اعرض', 'Show')}`}
      onPress={onPress}
      style={({ pressed }) => [styles.strip, { borderColor: theme.line, opacity: pressed ? 0.7 : 1 }]}
    >
      <Row style={{ gap: 8 }}>
        <Icon name="checkmark" size={16} color={theme.success} />
        <Label subtle size={14} style={{ flex: 1 }}>
          {line}
        </Label>
      </Row>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  strip: {
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 14,
  },
});

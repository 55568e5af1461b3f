/*
 * Draws one bout or round as a table row that can be typed in until the set is done. Its text
 * comes in two layers: what the event and the aim give, and over it what the user typed, which is
 * kept in the row's own state. The pace and the countdown are worked out from that merged text, so
 * both follow the typing before anything is saved. A tap on ✓ goes through `useLogBout`, which
 * turns the same text into a finished event or a fault. The typed layer is dropped only after the
 * event is logged.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { number, spokenLabel } from '@velmo/localisation';
import type { CardioTarget } from '@velmo/training-engine';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DisplayContextValue, useDisplay } from '../../../display/display-context';
import { isDone } from '../../../domain/basics/log/workout-sets';
import type { LoadUnit } from '../../../domain/basics/units/load-units';
import { effectiveLengthUnit } from '../../../domain/person/body/body-units';
import { lastLoggedIncline } from '../../../domain/progress/fitness/cardio-outings';
import {
  type CardioTexts,
  type CardioUnits,
  cardioAmounts,
  cardioTexts,
  enteredCardio,
} from '../../../domain/workout/live/cardio-entry';
import { paceSecondsPerKm } from '../../../domain/workout/pace';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { TextLink } from '../../../ui/controls/TextLink';
import { useFigures } from '../../../ui/exercise/use-figures';
import { Row } from '../../../ui/layout/Row';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { SetCheck } from '../../../ui/workout/SetCheck';
import { SetTableRow } from '../../../ui/workout/SetTable';
import { useWorkoutActions } from '../live-workout';
import { Cell } from './Cell';
import { HoldTimer } from './HoldTimer';
import { useRowPlace } from './use-row-place';
import { useTick } from './use-tick';

export type CardioSetRowProps = {
  readonly event: SetEvent;
  /** From 1. */
  readonly index: number;
  /** Rounds are typed in seconds, a bout in minutes. */
  readonly intervals: boolean;
  /**
   * Decided once for the whole table, so that its rows agree on the columns. Without it the
   * distance and the pace are both left out.
   */
  readonly hasDistance: boolean;
  /** Seconds after this one. */
  readonly rest: number;
  /**
   * Goes no further than the telemetry of the logged set; the cells of this row don't use it.
   */
  readonly unit: LoadUnit;
  /**
   * Only its incline and level are read here, as the aim for the texts.
   */
  readonly target?: CardioTarget | undefined;
  /** It can't be logged now. */
  readonly blocked?: boolean | undefined;
  readonly isCurrent?: boolean | undefined;
};

/** A bout of cardio, or a round of intervals: its time, and whatever else the user wants to note. */
export const CardioSetRow = memo(function CardioSetRow({
  event,
  index,
  intervals,
  hasDistance,
  rest,
  unit,
  target,
  blocked = false,
  isCurrent = false,
}: CardioSetRowProps) {
  const { locale, name, text } = useDisplay();
  const { error } = useTheme();
  const { openSheet } = useWorkoutActions();
  const { current } = useAppActions();
  const length = useAppState(effectiveLengthUnit);
  // The initialiser runs when the row mounts and not on later renders, so the incline on offer
  // stays the same while the row is on screen, even if another set is logged meanwhile.
  const [lastIncline] = useState(() => lastLoggedIncline(current(), event));
  // Holds just the fields touched since the last log. A missing key lets the event or the aim
  // show; an empty string counts as typed, so a field the user cleared stays empty.
  const [typed, setTyped] = useState<Partial<CardioTexts>>({});
  const [isOpened, setIsOpened] = useState(false);

  const checked = isDone(event);
  const units = { intervals, length };
  // An incline of 0 in the target is kept, since `??` falls back on the last one only for null or
  // undefined. The level has no such fallback.
  const aim = { incline: target?.incline ?? lastIncline, level: target?.level };
  // The typed text has to be spread last, or the event would overwrite it on the next render.
  const texts = { ...cardioTexts(event, units, aim), ...typed };
  const { busy, fault, toggle, clearFault } = useLogBout(event, () => texts, units, {
    rest,
    unit,
    // From here on the cells show the logged event again. Typed text left in place would go on
    // covering it.
    onLogged: () => setTyped({}),
  });
  // `place` ties the outer view to the scrolling, and `show` is handed to the countdown, which
  // calls it when it starts to run and when it ends.
  const { show, place } = useRowPlace(isCurrent, fault);

  const exercise = exerciseById(event.exerciseId);
  const what = intervals ? text('جولة', 'round') : text('كارديو', 'cardio');
  // The cells and the ✓ begin their labels with this, so a screen reader can tell one row from
  // another. An exercise the catalogue doesn't know goes by its id.
  const title = `${exercise ? name(exercise.name) : event.exerciseId} · ${what} ${number(index, locale)}`;
  // One filled detail is enough to show all four fields without a tap on the link. These are
  // texts, so "0" counts as filled.
  const hasDetails = [texts.incline, texts.level, texts.heartRate, texts.rpe].some(Boolean);
  // A plain function and not a component: a component defined in here would be a new type on each
  // render, and its field would be mounted again and lose focus while the user types. Cells are
  // locked once the set is ticked or while it is blocked.
  const cell = (key: keyof CardioTexts, label: string, placeholder?: string) => (
    <Cell
      value={texts[key]}
      label={`${title} · ${label}`}
      placeholder={placeholder}
      editable={!checked && !blocked}
      onChangeText={(value) => {
        setTyped((before) => ({ ...before, [key]: value }));
        clearFault();
      }}
      testID={`cardio.${key}.${event.id}`}
    />
  );
  const detail = (key: keyof CardioTexts, label: string) => (
    <View style={{ flex: 1, gap: 2 }}>
      <Label center subtle size={11}>
        {label}
      </Label>
      {cell(key, label, '–')}
    </View>
  );
  const labels = boutLabels({ intervals, length }, text);
  const { seconds } = cardioAmounts(texts, units);
  // Needs a time above zero in the current, open row. The timer is keyed by the seconds, so a
  // change from 60 to 90 mounts a new one, which doesn't take up a clock kept for 60.
  const countsDown = isCurrent && !checked && !blocked && seconds !== null && seconds > 0;

  return (
    <View {...place}>
      <SetTableRow
        state={checked ? 'done' : isCurrent ? 'current' : 'later'}
        hasError={fault !== undefined}
        below={
          <>
            {countsDown && <HoldTimer key={seconds} seconds={seconds} setId={event.id} showRow={show} />}
            {hasDetails || isOpened ? (
              <Row style={{ gap: 6 }}>
                {detail('incline', text('ميل ٪', 'Incline %'))}
                {detail('level', text('مستوى', 'Level'))}
                {detail('heartRate', text('نبض', 'Heart rate'))}
                {detail('rpe', text('مجهود ١–١٠', 'Effort 1–10'))}
              </Row>
            ) : (
              !checked && (
                <TextLink
                  atStart
                  role="button"
                  tone="muted"
                  size={14}
                  title={text('+ تفاصيل (اختياري)', '+ details (optional)')}
                  onPress={() => setIsOpened(true)}
                />
              )
            )}
            {fault && (
              <Label size={14} color={error} role="alert" aria-live="polite">
                {fault}
              </Label>
            )}
          </>
        }
      >
        <Pressable
          role="button"
          aria-label={spokenLabel(title, text('خيارات', 'Options'))}
          onPress={() => openSheet({ kind: 'set', eventId: event.id })}
          style={styles.marker}
        >
          <Label center weight="semibold">
            {number(index, locale)}
          </Label>
        </Pressable>
        {cell('time', labels.time)}
        {hasDistance && cell('distance', labels.distance, '–')}
        {hasDistance && <Pace {...cardioAmounts(texts, units)} label={labels.pace} />}
        <SetCheck
          label={`${title} · ${checked ? text('تراجع', 'Undo') : text('احفظ', 'Save')}`}
          busy={busy}
          disabled={blocked && !checked}
          onPress={toggle}
          testID={`complete-${event.id}`}
        />
      </SetTableRow>
    </View>
  );
});

/** What the columns of bouts are called. */
export const boutLabels = ({ intervals, length }: CardioUnits, text: DisplayContextValue['text']) => ({
  time: intervals ? text('ثواني', 'sec') : text('دقايق', 'min'),
  // In the singular «ميل» is also the incline, which stands below.
  distance: length === 'imperial' ? text('أميال', 'mi') : text('كيلومتر', 'km'),
  pace: text('الإيقاع', 'Pace'),
});

/**
 * Keeps its place in the row with a dash while there is no pace, so the ✓ stays in its own column.
 */
function Pace({
  seconds,
  meters,
  label,
}: {
  readonly label: string;
  readonly seconds: number | null;
  readonly meters: number | null;
}) {
  const figures = useFigures();
  const perKm = paceSecondsPerKm(seconds, meters);
  // Null and 0 stop at the `&&` and are never formatted; both end up as the dash.
  const pace = perKm && figures.pace(perKm);
  return (
    <View accessible aria-label={pace ? `${label} ${pace}` : label}>
      <Label center size={13} weight="medium">
        {pace || '—'}
      </Label>
    </View>
  );
}

/** The tick of a bout. */
function useLogBout(
  event: SetEvent,
  texts: () => CardioTexts,
  units: CardioUnits,
  { rest, unit, onLogged }: { readonly rest: number; readonly unit: LoadUnit; readonly onLogged: () => void },
) {
  const { text } = useDisplay();
  const { logDone } = useWorkoutActions();
  // The row gets everything but `setFault`, as faults are set by `log` alone. `log` can be passed
  // before it is written because function declarations are hoisted.
  const { setFault, ...tick } = useTick(event, log);
  return tick;

  async function log(): Promise<void> {
    // Gives the finished event, or the word 'numbers' or 'values' for input it refuses. Both words
    // return early, so nothing is logged or tracked and the typed text stays for the user to
    // correct.
    const done = enteredCardio(event, texts(), units, new Date().toISOString());
    if (done === 'numbers') {
      return setFault(
        text(
          'راجع الأرقام: الوقت لازم، والباقي اختياري.',
          'Check the numbers. You only have to fill in the time.',
        ),
      );
    }
    if (done === 'values') return setFault(text('راجع أرقام الكارديو.', 'Check your cardio numbers.'));
    // Awaited before the rest: if it rejects, nothing is tracked and the typed text is kept.
    await logDone(done, rest);
    const { exerciseId: exercise, kind, distanceMeters, avgHeartRate, incline, level, rpe } = done;
    track('set_logged', { exercise, kind, has_rir: false, unit });
    // Tells which details were noted, not their numbers. A logged 0 counts as noted, because only
    // null means none.
    track('cardio_details_logged', {
      exercise,
      has_distance: distanceMeters !== null,
      has_heart_rate: avgHeartRate !== null,
      has_incline: incline !== null,
      has_level: level !== null,
      has_rpe: rpe !== null,
    });
    // Removes the message of an earlier failed try.
    setFault(undefined);
    onLogged();
  }
}

const styles = StyleSheet.create({ marker: { justifyContent: 'center', minHeight: 48 } });

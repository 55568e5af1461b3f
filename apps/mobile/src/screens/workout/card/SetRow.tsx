import type { ChooseText, SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { isDone } from '../../../domain/basics/log/workout-sets';
import type { KeypadField } from '../../../domain/basics/units/keypad-rules';
import { type LoadUnit, unitWord } from '../../../domain/basics/units/load-units';
import { hasLoadField, isTimedExercise } from '../../../domain/training/exercises/how-to-log';
import type { EffortScale } from '../../../domain/workout/entry/effort-entry';
import { isMobilityExercise } from '../../../domain/workout/planned-sets';
import { InlineAction } from '../../../ui/controls/InlineAction';
import { Pressable } from '../../../ui/controls/Pressable';
import { Row } from '../../../ui/layout/Row';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { SetCheck } from '../../../ui/workout/SetCheck';
import { SetTableRow } from '../../../ui/workout/SetTable';
import { useKeypad } from '../keypad-host';
import { useWorkoutActions } from '../live-workout';
import { BandChoice } from './BandChoice';
import { Cell } from './Cell';
import { effortName } from './effort-name';
import { HoldTimer } from './HoldTimer';
import { LoadJumpNotice } from './LoadJumpNotice';
import { SetMarker } from './SetMarker';
import { previousText, setTitle } from './set-texts';
import { useLogSet } from './use-log-set';
import { useRowKeypad } from './use-row-keypad';
import { useRowPlace } from './use-row-place';
import { useSetEntry } from './use-set-entry';

export type SetRowProps = {
  readonly event: SetEvent;
  /** Its number among the sets of its kind. */
  readonly index: number;
  /** The same set of the last workout with this exercise. */
  readonly previous?: SetEvent | undefined;
  readonly badge?: string | undefined;
  /** Asks for the effort as well. */
  readonly showRir: boolean;
  readonly effortScale: EffortScale;
  /** The step in which the user's gym loads this exercise. */
  readonly gymIncrementKg?: number | undefined;
  readonly unit: LoadUnit;
  /** The app's own number pad types, not the phone's keyboard. */
  readonly hasKeypad: boolean;
  /** The exercise is ruled out: what is logged can be taken back, and nothing else. */
  readonly blocked?: boolean | undefined;
  /** The first working set, under which the effort is asked for in full. */
  readonly isFirst?: boolean | undefined;
  /** This is the set to do now. */
  readonly isCurrent?: boolean | undefined;
  /** What was done the last time stands in a column of its own. */
  readonly ghostColumn?: boolean | undefined;
  readonly canSkip?: boolean | undefined;
};

/** A set of the running workout: its numbers, and the tick that logs it. */
export const SetRow = memo(function SetRow(props: SetRowProps) {
  const exercise = exerciseById(props.event.exerciseId);
  return exercise ? <KnownSetRow {...props} exercise={exercise} /> : null;
});

function KnownSetRow({
  event: stored,
  exercise,
  index,
  previous,
  badge,
  showRir,
  effortScale,
  gymIncrementKg,
  unit,
  hasKeypad,
  blocked = false,
  isFirst = false,
  isCurrent = false,
  ghostColumn = false,
  canSkip = true,
}: SetRowProps & { readonly exercise: ExerciseRecord }) {
  const display = useDisplay();
  const { text } = display;
  const { error } = useTheme();
  const { holdChange, openSheet, skipSet } = useWorkoutActions();
  const keypad = useKeypad();
  const { keyboardTarget } = keypad;
  const inputs = useRef<Partial<Record<KeypadField, TextInput | null>>>({});

  // A logged set of which a number is put right stands open here alone: it stays logged as it was until it is logged anew.
  const [openedRevision, setOpenedRevision] = useState<number>();
  const isMended = isDone(stored) && openedRevision === stored.revision;
  const event: SetEvent = isMended ? { ...stored, completion: 'planned' } : stored;

  const checked = isDone(event);
  const isTimed = isTimedExercise(exercise);
  const hasLoad = hasLoadField(exercise);
  const hasEffort = showRir && !isTimed && event.kind !== 'warmup';
  const isEditable = !checked && !blocked;
  const title = setTitle(event, index, display);
  const last = previousText(previous, exercise, unit, display, ghostColumn);

  const entry = useSetEntry(event, unit, effortScale, stored.completion === 'planned', previous);
  const logging = useLogSet(event, entry, { unit, effortScale });
  const { busy, fault, jump, clearFault, clearJump } = logging;
  const { view, show, place } = useRowPlace(isCurrent, fault ?? jump);
  const pad = useRowKeypad({
    event,
    exercise,
    title,
    fields: [...(hasLoad ? ['load' as const] : []), 'reps', ...(hasEffort ? ['rir' as const] : [])],
    isTimed,
    unit,
    effortScale,
    gymIncrementKg,
    previous,
    previousText: last,
    isEditable: isEditable && !busy,
    view: () => view.current,
    entry,
    onLog: logging.toggle,
    onType: () => {
      clearFault();
      clearJump();
    },
  });

  // Nobody knows it yet of a set that is still to come; the number pad asks for it all the same.
  const showsEffort =
    hasEffort &&
    (isFirst || isCurrent || isDone(stored) || entry.texts.effort !== '' || pad.activeField !== undefined);

  const mend = (field: KeypadField) => {
    setOpenedRevision(stored.revision);
    if (hasKeypad) pad.open(field);
    else keypad.focusOnKeyboard({ eventId: event.id, field });
  };
  const endMending = useEffectEvent(() => {
    // What he has just asked about waits for the answer.
    if (!isMended || jump || keypad.keyboardTarget?.eventId === event.id) return;
    if (entry.isTyped) logging.toggle();
    else setOpenedRevision(undefined);
  });
  useEffect(() => {
    if (pad.activeField === undefined) endMending();
  }, [pad.activeField]);
  // With large text the answer to his question would lie behind the pad.
  const leavePad = useEffectEvent(() => {
    if (pad.activeField !== undefined) keypad.close();
  });
  useEffect(() => {
    if (jump) leavePad();
  }, [jump]);
  const isUnsaved = isMended && entry.isTyped;
  useEffect(() => (isUnsaved ? holdChange(event.id) : undefined), [isUnsaved, holdChange, event.id]);

  const copy = () => {
    if (!previous) return;
    entry.copy(previous);
    clearFault();
    clearJump();
  };
  const cell = (field: KeypadField, value: string, label: string, next?: KeypadField) => (
    <Cell
      value={value}
      label={`${title} · ${label}`}
      placeholder={field === 'rir' ? '–' : undefined}
      editable={isEditable}
      keypad={hasKeypad}
      active={pad.activeField === field}
      fresh={pad.fresh}
      onOpenKeypad={() => pad.open(field)}
      onMend={checked && !blocked && !busy ? () => mend(field) : undefined}
      onChangeText={(typed) => {
        entry.type(field, typed);
        clearFault();
        clearJump();
      }}
      onSubmit={next && (() => inputs.current[next]?.focus())}
      inputRef={(input) => {
        inputs.current[field] = input;
      }}
      autoFocus={!hasKeypad && keyboardTarget?.eventId === event.id && keyboardTarget.field === field}
      testID={`set.${field}.${event.id}`}
    />
  );

  // Where it stands in the field already, there is nothing to copy.
  const isInField =
    !hasLoad && previous?.reps === event.reps && previous.durationSeconds === event.durationSeconds;
  const holdSeconds = isTimed && isCurrent && isEditable ? Number(entry.texts.reps) : 0;
  const below = [
    holdSeconds > 0 && <HoldTimer key={`hold ${holdSeconds}`} seconds={holdSeconds} showRow={show} />,
    !ghostColumn && last && isEditable && !isInField && !jump && (
      <InlineAction
        key="copy"
        icon="copy-outline"
        title={`${text('المرة اللي فاتت', 'Last time')}: ${last}`}
        label={`${text('انسخ المرة اللي فاتت', 'Copy last time')}: ${last}`}
        onPress={copy}
      />
    ),
    showsEffort && (
      <Row key="effort" style={{ gap: 8 }}>
        <Label subtle size={13} style={{ flex: 1 }}>
          {effortQuestion(effortScale, isFirst, text)}
        </Label>
        <View style={{ width: 72 }}>{cell('rir', entry.texts.effort, effortName(effortScale, text))}</View>
      </Row>
    ),
    // Warm-ups and stretches take whatever band is at hand.
    exercise.loadSemantics === 'band' && !isMobilityExercise(exercise.id) && (
      <BandChoice
        key="band"
        bandId={entry.texts.bandId}
        onChoose={isEditable ? entry.chooseBand : undefined}
      />
    ),
    fault && (
      <Label key="fault" size={14} color={error} role="alert" aria-live="polite">
        {fault}
      </Label>
    ),
    jump && !checked && (
      <LoadJumpNotice
        key="jump"
        jump={jump}
        semantics={event.load.semantics}
        unit={unit}
        onSafer={(field, value) => {
          entry.type(field, value);
          clearJump(true);
          track('load_jump_safer_used', { exercise: event.exerciseId });
        }}
      />
    ),
  ].filter(Boolean);

  return (
    <View {...place}>
      <SetTableRow
        state={checked ? 'done' : isCurrent ? 'current' : 'later'}
        hasError={fault !== undefined}
        below={below.length > 0 && below}
      >
        <SetMarker
          event={event}
          index={index}
          title={title}
          badge={badge}
          onPress={() => openSheet({ kind: 'set', eventId: event.id })}
        />
        {ghostColumn && <GhostCell last={last} disabled={!isEditable || busy} onPress={copy} />}
        {hasLoad &&
          cell('load', entry.texts.load, `${text('الوزن', 'load')} ${unitWord(unit, text)}`, 'reps')}
        {cell(
          'reps',
          entry.texts.reps,
          isTimed ? text('ثواني', 'seconds') : text('عدّات', 'reps'),
          showsEffort ? 'rir' : undefined,
        )}
        <SetCheck
          label={`${title} · ${checked ? text('تراجع عن تسجيل المجموعة', 'Undo this set') : text('احفظ المجموعة', 'Save set')}`}
          busy={busy}
          disabled={blocked && !checked}
          onPress={logging.toggle}
          onLongPress={canSkip && !checked ? () => skipSet(event.id) : undefined}
          testID={`complete-${event.id}`}
        />
      </SetTableRow>
    </View>
  );
}

/** In full once, and from the second set on in short. */
function effortQuestion(scale: EffortScale, isFirst: boolean, text: ChooseText): string {
  if (scale === 'rpe') {
    return isFirst
      ? text('المجهود RPE من ١ لـ١٠ (اختياري)', 'Effort RPE 1–10 (optional)')
      : text('المجهود RPE', 'Effort (RPE)');
  }
  return isFirst
    ? text(
        'بعد المجموعة: كنت تقدر تعمل كام عدّة كمان؟ (اختياري)',
        'After the set: how many more reps could you have done? (optional)',
      )
    : text('كنت تقدر تعمل كام عدّة كمان؟', 'How many more could you have done?');
}

/** What was done the last time; a tap does the same again. */
function GhostCell({
  last,
  disabled,
  onPress,
}: {
  readonly last: string | null;
  readonly disabled: boolean;
  readonly onPress: () => void;
}) {
  const { text } = useDisplay();
  const label = last
    ? `${text('انسخ المرة اللي فاتت', 'Copy last time')} ${last}`
    : text('مفيش أرقام من المرة اللي فاتت', 'No numbers from last time');
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled || last === null}
      onPress={onPress}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 48, opacity: pressed ? 0.6 : 1 })}
    >
      <Label center subtle size={12}>
        {last ?? '—'}
      </Label>
    </Pressable>
  );
}

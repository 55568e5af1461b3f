/*
 * Draws one set of a finished workout as a row that can only be read until editing is switched on.
 * It keeps no state of its own: `edits` says whether editing is on and what change is pending, and
 * the row compares that with its own set to decide whether to unfold the editor or the
 * confirmation beneath itself. Presses go back through the same `edits` object, so a change opened
 * in one row also disables buttons in others that share it. Outside edit mode the end of the row
 * shows the record badge and the estimated maximum in place of the buttons.
 */
import type { SetEvent } from '@velmo/contracts';
import { number, spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { fromKg, unitWord } from '../../domain/basics/units/load-units';
import { Pressable } from '../../ui/controls/Pressable';
import { formatTime } from '../../ui/dates';
import { IconAction } from '../../ui/exercise/actions';
import { SetDot } from '../../ui/exercise/SetDot';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { type LoadContext, setLine } from '../../ui/workout/set-texts';
import { RemoveConfirmation } from './RemoveConfirmation';
import { SetEditor } from './SetEditor';
import type { HistoryEdits } from './use-history-edits';

export type SetRowProps = {
  readonly set: SetEvent;
  /** Its place among the warm-ups, or among the other sets, from 1. */
  readonly position: number;
  /**
   * Decided by the caller. The badge for it is hidden while editing.
   */
  readonly isRecord: boolean;
  /** Undefined for a set that says nothing of the user's strength. */
  readonly oneRepMaxKg: number | undefined;
  /** Where the workout was done. */
  readonly timezone: string;
  /**
   * Gives `setLine` what it needs to word the load, and its unit is also the one the estimate is
   * converted to.
   */
  readonly loads: LoadContext;
  readonly edits: HistoryEdits;
  /**
   * Called when the estimated maximum is pressed, so never for a set without an estimate or in
   * edit mode.
   */
  readonly onExplainEstimate: () => void;
};

/** One logged set: what was done, what it says of the user's strength, and in edit mode what can be put right. */
export function SetRow({
  set,
  position,
  isRecord,
  oneRepMaxKg,
  timezone,
  loads,
  edits,
  onExplainEstimate,
}: SetRowProps) {
  const display = useDisplay();
  const { locale, text } = display;
  const { line } = useTheme();
  const { isEditing, pending } = edits;
  const isWarmup = set.kind === 'warmup';
  const which = number(position, locale);
  // Also names the buttons and the editor, so that a control read aloud tells which set it belongs
  // to, such as “Remove Set 2”.
  const label = `${isWarmup ? text('إحماء', 'Warm-up set') : text('مجموعة', 'Set')} ${which}`;
  // Worked out even when `rir` is null, but then the check below keeps it off the screen. That
  // check is for null alone, so a reserve of 0 is still told.
  const reserve = number(set.rir, locale, 1);
  // Parts that don't apply become false and are filtered out before joining. The second working
  // set with 2 in reserve reads “Set 2 • 2 in reserve”, and edit mode adds the time in the
  // workout's own timezone.
  const details = [
    label,
    set.rir !== null && text(`${reserve} احتياطي`, `${reserve} in reserve`),
    isEditing && formatTime(set.occurredAtUtc, locale, timezone),
  ];
  // Compared by id and not by object, so the editor stays open when the stored set is replaced by
  // a newer revision. Its `key` is that revision, so React then mounts a fresh editor and drops
  // the state of the old one.
  const isOpen = pending?.kind === 'correct' && pending.setId === set.id;
  // Only a removal of exactly one set is confirmed inside a row. A pending removal of several sets
  // opens nothing here.
  const isGoing = pending?.kind === 'remove' && pending.sets.length === 1 && pending.sets[0]?.id === set.id;
  return (
    <View style={{ gap: 10, paddingVertical: 8, borderTopWidth: 1, borderTopColor: line }}>
      <Row style={{ gap: 10, minHeight: 44 }}>
        <SetDot warmup={isWarmup} label={isWarmup ? text('إح', 'W') : which} />
        <View style={{ flex: 1, gap: 2 }}>
          <Label weight="semibold">{setLine(set, loads, display)}</Label>
          <Label subtle size={13}>
            {details.filter(Boolean).join(' • ')}
          </Label>
        </View>
        {!isEditing && (
          <Worth
            set={set}
            isRecord={isRecord}
            oneRepMaxKg={oneRepMaxKg}
            unit={loads.unit}
            onExplain={onExplainEstimate}
          />
        )}
        {isEditing && !isOpen && (
          <Row style={{ gap: 6 }}>
            <IconAction
              icon="pencil"
              label={`${text('صحّح', 'Edit')} ${label}`}
              disabled={pending?.kind === 'remove'}
              testID={`history-edit-${set.id}`}
              onPress={() => edits.openEditor(set)}
            />
            <RemoveAction set={set} label={label} edits={edits} />
          </Row>
        )}
      </Row>
      {isOpen && (
        <SetEditor
          key={set.revision}
          set={set}
          title={`${text('صحّح', 'Edit')} ${label}`}
          onCancel={edits.cancel}
          onSave={(draft) => edits.correct(set, draft)}
        />
      )}
      {isGoing && <RemoveConfirmation sets={pending.sets} edits={edits} />}
    </View>
  );
}

/**
 * Only asks. It hands over a list of one set, and nothing goes until the confirmation is answered.
 * It is disabled while a set is being corrected, since asking would replace that pending
 * correction and close its editor.
 */
function RemoveAction({
  set,
  label,
  edits,
}: Pick<SetRowProps, 'set' | 'edits'> & { readonly label: string }) {
  const { text } = useDisplay();
  const { error } = useTheme();
  return (
    <IconAction
      icon="trash"
      color={error}
      label={`${text('شيل', 'Remove')} ${label}`}
      disabled={edits.pending?.kind === 'correct'}
      testID={`history-remove-${set.id}`}
      onPress={() => edits.askToRemove([set])}
    />
  );
}

/** What the set says of the user's strength. */
function Worth({
  set,
  isRecord,
  oneRepMaxKg,
  unit,
  onExplain,
}: Pick<SetRowProps, 'set' | 'isRecord' | 'oneRepMaxKg'> &
  Pick<LoadContext, 'unit'> & { readonly onExplain: () => void }) {
  const { locale, text } = useDisplay();
  const { success } = useTheme();
  // Kept in kilograms until this point and converted only for display. Undefined becomes null,
  // which leaves the button out altogether.
  const estimate = oneRepMaxKg === undefined ? null : number(fromKg(oneRepMaxKg, unit), locale, 1, 1);
  // The visible text leaves out the unit to stay short, while the spoken label includes it.
  // `hitSlop` widens the touch area of the small text without moving the layout.
  return (
    <View style={{ alignItems: 'flex-end', gap: 2 }}>
      {isRecord && (
        <Label size={13} weight="semibold" color={success} testID={`history-record-${set.id}`}>
          {text('🏆 رقم جديد', '🏆 New record')}
        </Label>
      )}
      {estimate !== null && (
        <Pressable
          role="button"
          aria-label={spokenLabel(
            `${text('أقصى وزن متوقع', 'Estimated max')} ${estimate} ${unitWord(unit, text)}`,
          )}
          hitSlop={{ top: 12, bottom: 12, left: 8, right: 8 }}
          onPress={onExplain}
          style={({ pressed }) => pressed && { opacity: 0.7 }}
        >
          <Label subtle size={13}>
            {[text('أقصى وزن متوقع', 'Est. max'), estimate].join(' ')}
          </Label>
        </Pressable>
      )}
    </View>
  );
}

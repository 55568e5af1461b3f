/*
 * Lays out the keys for entering a set, under a head with the title, the notes and small keys for
 * other ways to enter or to close. It keeps no number of its own: presses go out through
 * callbacks, and what is shown comes back in the props. The props are split in two, so that the
 * head can follow the running rest while the memoised `SetKeys` below it stays as it is.
 */
import type { ChooseText } from '@velmo/contracts';
import { entryDigits } from '@velmo/localisation';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { formatKeypadNumber, type KeypadKey } from '../../domain/basics/units/keypad-entry';
import type { KeypadTarget } from '../../domain/workout/entry/keypad-target';
import { Pill } from '../controls/Pill';
import { Row } from '../layout/Row';
import { Announcement } from '../text/Announcement';
import { Label } from '../text/Label';
import { signed } from '../text/signed';
import { NumberPad } from './NumberPad';
import { PadKey, type PadKeyProps } from './PadKey';

export type SetKeypadProps = SetKeysProps &
  Pick<KeypadTarget, 'title' | 'sub'> & {
    /** "Rest 0:47", while a rest is running. */
    readonly restLabel: string | null;
    /** Absent where sets aren't logged by voice. */
    readonly onVoice?: (() => void) | undefined;
    readonly onClose: () => void;
    readonly onSystemKeyboard: () => void;
  };

/** Types the numbers of a set. Its keys are drawn anew for another field, not with each second of the rest. */
export function SetKeypad({
  title,
  sub,
  restLabel,
  onVoice,
  onClose,
  onSystemKeyboard,
  ...keys
}: SetKeypadProps) {
  // As the rest goes from "Rest 0:47" to "Rest 0:46" the pill changes, but `CLOCK` cuts both to
  // "Rest", so the text given to `Announcement` stays the same. With no rest it is empty.
  const { text } = useDisplay();
  return (
    <View style={{ gap: 10 }}>
      <View style={styles.head}>
        {/* What is typed stands at the end of the title. */}
        <Label bold numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.7} ellipsizeMode="middle">
          {title}
        </Label>
        <Row style={{ alignItems: 'center', gap: 8 }}>
          <View style={styles.notes}>
            {sub && (
              <Label subtle size={13}>
                {sub}
              </Label>
            )}
            {restLabel && (
              <Row>
                <Pill title={restLabel} />
              </Row>
            )}
            <Announcement>{restLabel?.replace(CLOCK, '') ?? ''}</Announcement>
          </View>
          {onVoice && (
            <HeadKey icon="mic-outline" label={text('سجّل بالكلام', 'Log by voice')} onPress={onVoice} />
          )}
          <HeadKey
            icon="phone-portrait-outline"
            label={text('استخدم كيبورد الموبايل بدل اللوحة دي', "Use your phone's keyboard instead")}
            onPress={onSystemKeyboard}
          />
          <HeadKey
            icon="chevron-down"
            label={text('اقفل لوحة الأرقام', 'Close number pad')}
            onPress={onClose}
          />
        </Row>
      </View>
      <SetKeys {...keys} />
    </View>
  );
}

/** A screen reader hears that a rest began or stands still, not each of its seconds. */
const CLOCK = /[\s\d٠-٩:]+$/;

/**
 * The "action" tone brings a border colour, which `headKey` makes transparent again; that works
 * because `PadKey` applies the passed style after its own.
 */
const HeadKey = (props: Pick<PadKeyProps, 'icon' | 'label' | 'onPress'>) => (
  <PadKey {...props} tone="action" style={styles.headKey} />
);

/**
 * Whatever is listed here can cause the keys to be drawn again. A value that changes each second,
 * such as `restLabel`, belongs in the head instead.
 */
type SetKeysProps = Pick<KeypadTarget, 'field' | 'step' | 'decimals' | 'previous' | 'last'> & {
  /**
   * A step key sends only a direction, -1 or 1. The receiver has to know the size of the step and
   * work out the new number.
   */
  readonly onKey: (key: KeypadKey) => void;
  readonly onCopyPrevious: () => void;
  /** Goes to the next field, or logs the set. */
  readonly onNext: () => void;
};

/**
 * `memo` compares the props one by one, so the callbacks must stay the same functions between
 * renders; a new arrow function each time would draw all the keys again. A change that
 * `useDisplay` reports still gets through.
 */
const SetKeys = memo(function SetKeys({
  field,
  step,
  decimals,
  previous,
  last,
  onKey,
  onCopyPrevious,
  onNext,
}: SetKeysProps) {
  const { locale, text } = useDisplay();
  // A step of 2.5 gives "2.5", or "٢٫٥" in Arabic digits. With no step the text is empty, and the
  // two keys say "Lighter" and "Heavier" but send the same events.
  const by = step === null ? '' : entryDigits(formatKeypadNumber(step), locale);
  // Null leads to a disabled copy key rather than none, so the column keeps its four keys and the
  // others don't move.
  const known = previous === null ? null : entryDigits(previous, locale);
  return (
    <NumberPad
      label={text('لوحة أرقام المجموعة', 'Number pad for this set')}
      decimals={decimals}
      onKey={onKey}
    >
      <PadKey
        tone="action"
        title={by ? signed('−', by) : text('أخف', 'Lighter')}
        label={by ? text(`نقّص ${by}`, `Decrease by ${by}`) : text('أخف', 'Lighter')}
        onPress={() => onKey({ type: 'step', direction: -1 })}
      />
      <PadKey
        tone="action"
        title={by ? signed('+', by) : text('أتقل', 'Heavier')}
        label={by ? text(`زوّد ${by}`, `Increase by ${by}`) : text('أتقل', 'Heavier')}
        onPress={() => onKey({ type: 'step', direction: 1 })}
      />
      {known === null ? (
        <PadKey
          disabled
          tone="action"
          size={14}
          icon="copy-outline"
          title={text('آخر مرة', 'Last time')}
          label={text('مفيش أرقام تنسخها من المرة اللي فاتت', "There's nothing from last time to copy")}
          onPress={onCopyPrevious}
        />
      ) : (
        <PadKey
          tone="action"
          size={15}
          caption={text('آخر مرة', 'Last time')}
          title={known}
          label={text(`انسخ ${known} من المرة اللي فاتت`, `Copy ${known} from last time`)}
          onPress={onCopyPrevious}
        />
      )}

      <PadKey
        tone="main"
        iconAfter={!last}
        mirrorIcon={!last}
        icon={last ? 'checkmark' : 'arrow-forward'}
        {...nextWords(field, last, text)}
        onPress={onNext}
      />
    </NumberPad>
  );
});

/**
 * Chooses the visible and the spoken words of the main key together, so that they agree on what
 * `onNext` will do.
 */
function nextWords(
  field: KeypadTarget['field'],
  isLast: boolean,
  text: ChooseText,
): Pick<PadKeyProps, 'title' | 'label'> & { readonly label: string } {
  // Comes before the look at the field: a load that is the last field logs the set, and must not
  // promise the reps.
  if (isLast) return { title: text('سجّل', 'Log set'), label: text('سجّل المجموعة', 'Log the set') };
  if (field === 'load') return { title: text('العدّات', 'Reps'), label: text('روح للعدّات', 'Next: reps') };
  return { title: text('التالي', 'Next'), label: text('روح للخانة اللي بعدها', 'Next field') };
}

/**
 * `notes` takes the free width of its row even when it is empty, which holds the small keys at the
 * end side whether or not a rest is running.
 */
const styles = StyleSheet.create({
  head: { gap: 2, paddingHorizontal: 6 },
  notes: { flex: 1, gap: 4 },
  headKey: { width: 48, minHeight: 50, borderColor: 'transparent' },
});

/*
 * Makes one set editable by keypad, with the active field and the typed texts as its state. A tap
 * on a cell or the keypad's next key chooses a field; `keypadRules` gives the rules for it, and
 * each key passes the field's text through `applyKeypadKey`. The cells and the keypad are drawn
 * from the same state, so they change together.
 */
import { entryDigits } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { applyKeypadKey, formatKeypadNumber, type KeypadKey } from '../../domain/basics/units/keypad-entry';
import { type KeypadField, keypadRules, nextKeypadField } from '../../domain/basics/units/keypad-rules';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { SetCell } from './SetCell';
import { SetCheck } from './SetCheck';
import { SetKeypad } from './SetKeypad';
import { SetTable, SetTableRow } from './SetTable';
import { setColumns } from './set-columns';

const ORDER: readonly KeypadField[] = ['load', 'reps'];
const OPTIONS = { semantics: 'barTotal', unit: 'kg', timed: false, rpe: false } as const;
const PREVIOUS = { load: '57.5', reps: '8' };

const nothing = () => {};

/** A set whose numbers can be typed. */
export function KeypadGallery() {
  const { locale } = useDisplay();
  const sample = useSample();
  const { surface } = useTheme();
  const [typed, setTyped] = useState<Record<string, string>>({ load: '60', reps: '8' });
  // `fresh` is true from the choice of a field until its first key. `applyKeypadKey` and the cells
  // both get it, to tell a number just entered from one being typed.
  const [{ field, fresh }, setActive] = useState<{ field: KeypadField; fresh: boolean }>({
    field: 'load',
    fresh: true,
  });
  const rules = keypadRules(field, OPTIONS);
  // When this is null, the keypad is told that the field is the last, and its next key leads back
  // to load.
  const next = nextKeypadField(ORDER, field);
  const press = (key: KeypadKey) => {
    // Both updates use the values of this drawing, so the key still counts as fresh here although
    // the next line ends that.
    setTyped({ ...typed, [field]: applyKeypadKey(typed[field] ?? '', key, rules, fresh) });
    setActive({ field, fresh: false });
  };
  // Called as a function, not used as a component: a component defined in here would be a new type
  // at each drawing and be mounted anew.
  const cell = (name: KeypadField) => (
    <SetCell
      value={entryDigits(typed[name] ?? '', locale)}
      label={name}
      active={field === name}
      fresh={fresh}
      onPress={() => setActive({ field: name, fresh: true })}
    />
  );
  const isLoad = field === 'load';
  const step = entryDigits(formatKeypadNumber(rules.step), locale);
  return (
    <Specimens name="Set keypad">
      <View style={{ marginHorizontal: -8 }}>
        <SetTable columns={setColumns({ hasGhost: false, hasLoad: true })}>
          <SetTableRow state="current">
            <Label center weight="semibold">
              {entryDigits('3', locale)}
            </Label>
            {cell('load')}
            {cell('reps')}
            <SetCheck label={sample('Save set', 'احفظ المجموعة')} onPress={nothing} />
          </SetTableRow>
        </SetTable>
      </View>
      <View style={{ marginHorizontal: -12, padding: 10, borderRadius: 22, backgroundColor: surface }}>
        <SetKeypad
          title={sample(
            `Barbell bench press · set 3 · ${isLoad ? 'load kg' : 'reps'}`,
            `بنش بار مستوي · مجموعة ٣ · ${isLoad ? 'الوزن كجم' : 'عدّات'}`,
          )}
          sub={
            isLoad
              ? sample(`kg with the bar • step ${step}`, `كجم (البار بالطارات) • بيزيد ${step}`)
              : undefined
          }
          field={field}
          step={rules.step}
          decimals={rules.decimals > 0}
          previous={isLoad ? `${PREVIOUS.load}×${PREVIOUS.reps}` : null}
          last={next === null}
          restLabel={sample('Rest 0:47', 'راحة ٠:٤٧')}
          onKey={press}
          onCopyPrevious={() => {
            // Replaces load and reps together, whichever field is active. That field then counts
            // as fresh again.
            setTyped(PREVIOUS);
            setActive({ field, fresh: true });
          }}
          onNext={() => setActive({ field: next ?? 'load', fresh: true })}
          onVoice={nothing}
          onClose={nothing}
          onSystemKeyboard={nothing}
        />
      </View>
    </Specimens>
  );
}

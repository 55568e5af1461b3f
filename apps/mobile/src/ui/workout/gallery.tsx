/*
 * Shows the parts of a workout with fixed sample data: a table of three sets, a number pad and two
 * rest panels. The text of the load is held in `WorkoutGallery`, so a key pressed on the pad is
 * drawn at once in the current row of the table. The running rest panel keeps its own end time,
 * which its keys move, while the panel for the last seconds stands still. Buttons that would need
 * more than this get `nothing`.
 */
import { entryDigits, number } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Clock } from '../clock/Clock';
import { IconButton } from '../controls/IconButton';
import { Pill } from '../controls/Pill';
import { ProgressBar } from '../controls/ProgressBar';
import { QuietPill } from '../controls/QuietPill';
import { Section } from '../controls/Section';
import { UndoBar } from '../controls/UndoBar';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { signed } from '../text/signed';
import { OnHero } from '../theme/OnHero';
import { useTheme } from '../theme/use-theme';
import { NumberPad, type NumberPadKey } from './NumberPad';
import { PadKey } from './PadKey';
import { SetCell } from './SetCell';
import { SetCheck } from './SetCheck';
import { type SetRowState, SetTable, SetTableHead, SetTableRow } from './SetTable';
import { setColumns } from './set-columns';

const nothing = () => {};

export function WorkoutGallery() {
  // Kept as text with "." as its decimal mark, not as a number, so that a half-typed "62."
  // survives between two keys.
  const [load, setLoad] = useState('62.5');
  return (
    <>
      <Sets load={load} />
      <Pad load={load} setLoad={setLoad} />
      <RestPanel />
    </>
  );
}

/**
 * One row for each look. `state` is also the React key of its row, so it must not occur twice.
 */
const SETS: readonly { readonly state: SetRowState; readonly reps: string }[] = [
  { state: 'done', reps: '8' },
  { state: 'current', reps: '8' },
  { state: 'later', reps: '8' },
];

/**
 * Cells are matched to columns by position alone: number, last time, load, reps, check. With
 * `hasGhost` and `hasLoad` both true there are five columns, so the head has five titles too, the
 * last one empty above the check. Only the current row has an error and a text below it; for the
 * others `below` is false and takes no space. The number cells of the done row get no `onPress`.
 */
function Sets({ load }: { readonly load: string }) {
  const { locale } = useDisplay();
  const sample = useSample();
  const { error } = useTheme();
  // Digits are fitted to the locale only for drawing; the state keeps what the pad appended.
  const digits = (text: string) => entryDigits(text, locale);
  const set = sample('Set', 'مجموعة');
  return (
    <Specimens name="Sets">
      <Section style={{ marginHorizontal: -8, padding: 8 }}>
        <Row style={{ flexWrap: 'wrap', gap: 6 }}>
          <QuietPill title={sample('Weight = bar + all plates', 'الوزن = البار كله بالطارات')} />
          <QuietPill icon="time-outline" title={sample('Rest 2:00', 'راحة ٢:٠٠')} onPress={nothing} />
        </Row>
        <SetTable columns={setColumns({ hasGhost: true, hasLoad: true })}>
          <SetTableHead
            titles={[
              sample('SET', 'مج'),
              sample('LAST TIME', 'المرة اللي فاتت'),
              { title: sample('KG', 'كجم'), note: sample('with the bar', 'البار بالطارات') },
              sample('REPS', 'عدّات'),
              '',
            ]}
          />
          {SETS.map(({ state, reps }, place) => (
            <SetTableRow
              key={state}
              state={state}
              hasError={state === 'current'}
              below={
                state === 'current' && (
                  <Label size={14} color={error}>
                    {sample('Enter numbers for the weight and the reps.', 'اكتب الوزن والعدّات بالأرقام.')}
                  </Label>
                )
              }
            >
              <Label center weight="semibold">
                {number(place + 1, locale)}
              </Label>
              <Label center subtle size={12}>
                {digits('57.5 × 8')}
              </Label>
              <SetCell
                active={state === 'current'}
                fresh
                value={digits(state === 'current' ? load : '60')}
                label={`${set} ${place + 1}`}
                {...(state !== 'done' && { onPress: nothing })}
              />
              <SetCell
                value={digits(reps)}
                label={`${set} ${place + 1}`}
                {...(state !== 'done' && { onPress: nothing })}
              />
              <SetCheck label={sample('Save set', 'احفظ المجموعة')} onPress={nothing} />
            </SetTableRow>
          ))}
        </SetTable>
        <UndoBar message={sample('Set skipped', 'اتخطّت المجموعة')} onUndo={nothing} />
      </Section>
    </Specimens>
  );
}

/**
 * Edits the load at its end. Backspace on "62.5" leaves "62.", and the digit 5 then makes "62.5"
 * again; on an empty text backspace changes nothing. `setLoad` belongs to the parent, so the table
 * and the pad work on the same value.
 */
function Pad({ load, setLoad }: { readonly load: string; readonly setLoad: (load: string) => void }) {
  const { locale } = useDisplay();
  const sample = useSample();
  const { surface } = useTheme();
  const press = (key: NumberPadKey) => {
    // `load` is text, so `+` joins a digit to it and doesn't add: "62" and 5 give "625".
    if (key.type === 'backspace') setLoad(load.slice(0, -1));
    else setLoad(load + (key.type === 'decimal' ? '.' : key.digit));
  };
  const step = entryDigits('2.5', locale);
  return (
    <Specimens name="Number pad">
      <View style={{ marginHorizontal: -12, padding: 10, borderRadius: 22, backgroundColor: surface }}>
        <NumberPad
          decimals
          label={sample('Number pad for this set', 'لوحة أرقام المجموعة')}
          onKey={press}
          head={
            <View style={{ gap: 4, paddingHorizontal: 6 }}>
              <Label bold>
                {sample('Barbell bench press • set 3 • load kg', 'بنش بار مستوي • مجموعة ٣ • الوزن كجم')}
              </Label>
              <Row style={{ justifyContent: 'space-between' }}>
                <Pill title={sample('Rest 0:47', 'راحة ٠:٤٧')} />
                <IconButton
                  name="chevron-down"
                  label={sample('Close number pad', 'اقفل لوحة الأرقام')}
                  onPress={nothing}
                />
              </Row>
            </View>
          }
        >
          <PadKey
            tone="action"
            title={signed('−', step)}
            label={sample('Decrease by 2.5', 'نقّص ٢٫٥')}
            onPress={nothing}
          />
          <PadKey
            tone="action"
            title={signed('+', step)}
            label={sample('Increase by 2.5', 'زوّد ٢٫٥')}
            onPress={nothing}
          />
          <PadKey
            tone="action"
            size={15}
            caption={sample('Last', 'اللي فات')}
            title={entryDigits('57.5×8', locale)}
            label={sample('Copy last time', 'انسخ المرة اللي فاتت')}
            onPress={nothing}
          />
          <PadKey
            tone="main"
            iconAfter
            mirrorIcon
            icon="arrow-forward"
            title={sample('Reps', 'العدّات')}
            label={sample('Next: reps', 'روح للعدّات')}
            onPress={nothing}
          />
        </NumberPad>
      </View>
    </Specimens>
  );
}

/**
 * A rest of 72 seconds that starts with the first drawing. The clock is given an end time, so more
 * or less rest is a shift of that instant: -15 moves it 15,000 ms earlier. The bar's 0.6 is a
 * fixed sample and doesn't follow the clock.
 */
function RestPanel() {
  const sample = useSample();
  const { accent, heroA } = useTheme();
  // Read in an initialiser, so that `Date.now()` sets the end once. Taken at each drawing instead,
  // the end would move along with the present.
  const [endsAt, setEndsAt] = useState(() => Date.now() + 72_000);
  const next = { title: sample('Next set 3', 'الجاي مجموعة ٣'), set: sample('60 × 8', '٦٠ × ٨') };
  return (
    <Specimens name="Rest panel">
      <View style={{ overflow: 'hidden', marginHorizontal: -12, borderRadius: 28, backgroundColor: heroA }}>
        <OnHero>
          <ProgressBar height={7} value={0.6} color={accent} />
          <View style={{ gap: 12, padding: 12 }}>
            <Row style={{ flexWrap: 'wrap', alignItems: 'flex-end', justifyContent: 'space-between' }}>
              <Clock bold size={60} label={sample('Rest', 'راحة')} endsAt={endsAt} announceAt={[10]} />
              <View style={{ paddingVertical: 8 }}>
                <Label subtle size={14}>
                  {next.title}
                </Label>
                <Label bold size={24}>
                  {next.set}
                </Label>
              </View>
            </Row>
            <RestKeys tone="onHero" onAdd={(seconds) => setEndsAt(endsAt + seconds * 1000)} />
          </View>
        </OnHero>
      </View>
      <LastSeconds />
    </Specimens>
  );
}

/** The panel turns lime for them. Its keys may appear under a thumb. */
function LastSeconds() {
  const sample = useSample();
  const { accent, onAccent } = useTheme();
  // `pausedAt` is derived from this same instant, so the two stay 8 seconds apart however long the
  // gallery is open. No setter is needed, as the keys of this panel change nothing.
  const [endsAt] = useState(() => Date.now() + 8000);
  return (
    <View style={{ marginHorizontal: -12, borderRadius: 28, backgroundColor: accent }}>
      <View style={{ gap: 12, padding: 12 }}>
        <Row>
          <Clock
            bold
            size={60}
            color={onAccent}
            label={sample('Rest', 'راحة')}
            endsAt={endsAt}
            pausedAt={endsAt - 8000}
          />
        </Row>

        <RestKeys tone="onAccent" onAdd={nothing} />
      </View>
    </View>
  );
}

/**
 * The keys report seconds and leave the end time to the caller, so the same row serves a running
 * panel and a still one. Of 3.5 parts of the free width, Skip takes 1.5 and the other two take one
 * each.
 */
function RestKeys({
  tone,
  onAdd,
}: {
  readonly tone: 'onHero' | 'onAccent';
  /**
   * Signed: -15 for less rest, 30 for more. The caller turns it into milliseconds.
   */
  readonly onAdd: (seconds: number) => void;
}) {
  const sample = useSample();
  return (
    <Row style={{ gap: 8 }}>
      <PadKey
        tone={tone}
        style={{ flex: 1 }}
        title={signed('−', sample('15', '١٥'))}
        label={sample('15 seconds less', 'قلّل ١٥ ثانية')}
        onPress={() => onAdd(-15)}
      />
      <PadKey
        tone={tone}
        style={{ flex: 1 }}
        title={signed('+', sample('30', '٣٠'))}
        label={sample('30 seconds more', '٣٠ ثانية زيادة')}
        onPress={() => onAdd(30)}
      />
      <PadKey
        tone={tone}
        style={{ flex: 1.5 }}
        title={sample('Skip', 'تخطّى')}
        label={sample('Skip', 'تخطّى')}
        onPress={nothing}
      />
    </Row>
  );
}

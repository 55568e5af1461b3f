/*
 * Shows the second step of an import: first a button that has the text read, then what the reading
 * found. The state lives in the history object from the hook; these components only draw it and
 * call its review, chooseUnit and confirm. Once a preview exists, Found takes the place of the
 * button and lists counts, units, matched names and halved loads. Nothing is stored until Import
 * calls confirm.
 */
import type { LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage, number } from '@velmo/localisation';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { exerciseTitle } from '../../domain/basics/exercise-names';
import type { HistoryImportPreview } from '../../domain/workout/import/import-history';
import { timesWritten } from '../../domain/workout/import/written-load';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { QuietPill } from '../../ui/controls/QuietPill';
import { Section } from '../../ui/controls/Section';
import { Segmented } from '../../ui/controls/Segmented';
import { TextLink } from '../../ui/controls/TextLink';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { accentInk } from '../../ui/theme/edges';
import { useTheme } from '../../ui/theme/use-theme';
import type { HistoryImport, ImportProblem } from './use-history-import';

/**
 * Keyed by the whole ImportProblem type, so a new kind of problem doesn't compile until it has a
 * text here.
 */
const PROBLEMS: Readonly<Record<ImportProblem, LocalizedText>> = {
  EMPTY: { ar: 'الملف فاضي.', en: 'The file is empty.' },
  UNKNOWN_FORMAT: {
    ar: 'مش عارفين نقرا الملف ده. استخدم ملف CSV من Strong أو Hevy، أو جدول فيه تاريخ وتمرين ووزن وعدّات.',
    en: "We can't read this file. Use a CSV export from Strong or Hevy, or a sheet with date, exercise, weight and reps.",
  },
  UNREADABLE: {
    ar: 'الملف ما اتقراش. جرّب تاني أو الصق المحتوى.',
    en: "Couldn't read the file. Try again, or paste its text.",
  },
};

/** What a file would add, before anything is saved. */
export function Review({ history }: { readonly history: HistoryImport }) {
  const { text } = useDisplay();
  const { csv, isReading, preview, problem, review } = history;
  // A preview goes before everything else. The hook clears it when a reading starts or the text is
  // edited, which leads back to the button below.
  if (preview) return <Found history={history} preview={preview} />;
  return (
    <>
      {problem && <Notice tone="error" text={text(PROBLEMS[problem].ar, PROBLEMS[problem].en)} />}
      <Label subtle size={15} aria-live="polite">
        {isReading
          ? text('بنقرا الملف…', 'Reading the file…')
          : text(
              'بنطابق كل تمرين مع مكتبتنا ونوريك اللي هيتضاف قبل ما نحفظ أي حاجة.',
              'We match each exercise to our library and show what will be added before saving anything.',
            )}
      </Label>
      <Button
        secondary
        title={text('راجع الملف', 'Check the file')}
        disabled={csv.trim() === ''}
        busy={isReading}
        onPress={review}
      />
    </>
  );
}

/**
 * Has one title for each format a preview can name; the format is used as the key without a
 * fallback.
 */
const FORMATS = { strong: 'Strong', hevy: 'Hevy', generic: 'CSV' } as const;

type FoundProps = { readonly history: HistoryImport; readonly preview: HistoryImportPreview };

/**
 * Draws one preview. Import stays disabled when there are no sessions to add, as with a file whose
 * workouts were all imported before, and the lines about duplicates and skipped rows then tell
 * why.
 */
function Found({ history, preview }: FoundProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { duplicateSessions, format, sessions, sets, skippedRows, unmatched } = preview;
  const missing = filled('تمارين مش لاقيينها: {n}', 'Exercises not found: {n}', {
    n: number(unmatched.length, locale),
  });
  // Counts the workouts left out as duplicates. The pill further down counts sessions, which are
  // those to be added.
  const workouts = countMessage('workouts', duplicateSessions, locale);
  return (
    <>
      <Section>
        <Row wrap>
          <QuietPill title={FORMATS[format]} />
          <QuietPill title={countMessage('workouts', sessions.length, locale)} />
          <QuietPill title={countMessage('sets', sets.length, locale)} />
          {unmatched.length > 0 && <QuietPill tone="accent" title={missing} />}
        </Row>
        {duplicateSessions > 0 && (
          <Label size={15}>
            {filled(
              'اتسجّل قبل كده: {workouts}. مش هنضيف حاجة مرتين.',
              "Imported before: {workouts}. We won't add anything twice.",
              { workouts },
            )}
          </Label>
        )}
        {skippedRows > 0 && (
          <Label size={15}>
            {filled('سطور ما اتقرتش: {n}', "Lines we couldn't read: {n}", { n: number(skippedRows, locale) })}
          </Label>
        )}
        {preview.tellsUnit ? <OwnUnit history={history} preview={preview} /> : <Unit {...history} />}
        <Names preview={preview} />
        <Halved preview={preview} />
      </Section>
      <Button title={text('استورد', 'Import')} disabled={sessions.length === 0} onPress={history.confirm} />
      <Label subtle size={14}>
        {text(
          'بعد الاستيراد هتلاقي تمارينك في «التقدّم ← السجل».',
          "After importing, you'll find your workouts in Progress → History.",
        )}
      </Label>
    </>
  );
}

/** Many files hold bare numbers. */
function Unit({ unit, chooseUnit }: HistoryImport) {
  // A choice here reads the same text again in the new unit. The preview is dropped meanwhile, so
  // this control goes away and comes back with the new result.
  const { text } = useDisplay();
  const title = text('الأوزان في الملف بـ:', 'Weights in the file are in:');
  return (
    <>
      <Label size={15}>{title}</Label>
      <Segmented
        options={[
          { id: 'kg', title: text('كيلو (kg)', 'Kilograms (kg)') },
          { id: 'lb', title: text('رطل (lb)', 'Pounds (lb)') },
        ]}
        value={unit}
        onChange={chooseUnit}
      />
    </>
  );
}

/** A file that says in what its loads are counts more than what was chosen above. */
function OwnUnit({ history: { unit: chosen }, preview: { sets } }: FoundProps) {
  const filled = useFilledText();
  // Looks for the first load whose unit differs from the chosen one. With kg chosen and loads in
  // null, lb, lb it gives lb; a load without a unit is passed over, as it says nothing about the
  // file.
  const own = useMemo(
    () => sets.find(({ load }) => load.unit !== null && load.unit !== chosen)?.load.unit,
    [sets, chosen],
  );
  // When the file agrees with the choice, nothing was read differently and there is nothing to
  // tell.
  if (!own) return null;
  return (
    <Label size={15}>
      {filled(
        'وحدة الأوزان في الملف {unit}، فقريناها كده.',
        'The file gives its weights in {unit}, so we read them that way.',
        { unit: own },
      )}
    </Label>
  );
}

/**
 * How many matched names stand in the list before it is opened.
 */
const MOST_MATCHED = 8;
/**
 * Names past this limit are left out of the sentence, but the pill above still counts all of them.
 */
const MOST_UNMATCHED = 6;

/** What each exercise of the file is here. */
function Names({ preview: { matched, unmatched } }: Pick<FoundProps, 'preview'>) {
  // Pairs each name as the file writes it with the title used here. The written name serves as the
  // key, so it has to occur once in matched, while two written names may lead to the same
  // exercise.
  const { locale, name, rtl, text } = useDisplay();
  const filled = useFilledText();
  const theme = useTheme();
  const [showsAll, setShowsAll] = useState(false);
  const shown = showsAll ? matched : matched.slice(0, MOST_MATCHED);
  // With 11 matches, 8 are shown and this is 3. After the link is pressed all are shown, this is 0
  // and the link goes away, so the list can't be folded again.
  const more = matched.length - shown.length;
  // Names that stand apart give a line no direction of its own.
  const lineOf = (written: string, ours: string) =>
    rtl ? `\u200F${written} ← ${ours}` : `${written} → ${ours}`;
  return (
    <>
      {matched.length > 0 && (
        <View style={{ gap: 6 }}>
          {shown.map(({ name: written, exerciseId }) => (
            <Label key={written} subtle size={14}>
              {lineOf(apart(written), apart(exerciseTitle(exerciseId, name)))}
            </Label>
          ))}
          {more > 0 && (
            <TextLink
              atStart
              role="button"
              size={14}
              title={filled('و{n} كمان', 'and {n} more', { n: number(more, locale) })}
              onPress={() => setShowsAll(true)}
            />
          )}
        </View>
      )}
      {unmatched.length > 0 && (
        <Label size={15} color={accentInk(theme)}>
          {filled(
            'مش لاقيين التمارين دي: {names}. مجموعاتها مش هتتضاف.',
            "Not found: {names}. We won't add their sets.",
            { names: unmatched.slice(0, MOST_UNMATCHED).map(apart).join(text('، ', ', ')) },
          )}
        </Label>
      )}
    </>
  );
}

/** Whoever compares the loads must find out why some are another number. */
function Halved({ preview: { matched } }: Pick<FoundProps, 'preview'>) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  // A set, because a file may write one exercise in two ways, and its title should be named once.
  // For example, two spellings that both match the hack squat give one id.
  const ids = new Set(matched.map(({ exerciseId }) => exerciseId).filter(isLoggedBySide));
  if (ids.size === 0) return null;
  const names = [...ids].map((id) => apart(exerciseTitle(id, name))).join(text('، ', ', '));
  return (
    <Label subtle size={14}>
      {filled(
        'هنا بنسجّل طارات ناحية واحدة، فقسمنا الوزن على ٢ في: {names}.',
        'In Velmo you log the plates on one side only, so we halved the weight for {names}.',
        { names },
      )}
    </Label>
  );
}

/**
 * Only a load written exactly twice over counts as logged by side. An id the catalogue doesn't
 * know falls back to unknown semantics instead of failing.
 */
const isLoggedBySide = (id: string): boolean =>
  timesWritten(exerciseById(id)?.loadSemantics ?? 'unknown') === 2;

/** English names inside Arabic lines keep their brackets on their own side. */
const apart = (name: string): string => `\u2068${name}\u2069`;

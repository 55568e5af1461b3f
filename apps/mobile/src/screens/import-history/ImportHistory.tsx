import { useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { HOW_TO_EXPORT } from '../../domain/workout/import/how-to-export';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { KivoLine } from '../../ui/guide/KivoLine';
import { DockedPage } from '../../ui/page/DockedPage';
import { Field } from '../../ui/page/Field';
import { NavTitle } from '../../ui/page/NavTitle';
import { Label } from '../../ui/text/Label';
import { ExportWorkouts } from './ExportWorkouts';
import { Review } from './Review';
import { Step } from './Step';
import { type HistoryImport, useHistoryImport } from './use-history-import';

/** Brings in what was trained with another app, and gives out what was trained with this one. */
export function ImportHistory() {
  const { text } = useDisplay();
  const history = useHistoryImport();
  const { preview, problem } = history;
  // In the setup there is nothing of one's own to take along yet.
  const isSetUp = useAppState(({ onboardingDone }) => onboardingDone);
  const { choose } = useLocalSearchParams();
  const pickAtOnce = useEffectEvent(() => history.pick());
  useEffect(() => {
    if (choose) pickAtOnce();
  }, [choose]);
  const scroller = useRef<ScrollView>(null);
  const reviewTop = useRef(0);
  const hasAnswer = Boolean(preview ?? problem);
  useEffect(() => {
    // What came of a file stands below the fold of most phones.
    if (hasAnswer) scroller.current?.scrollTo({ y: reviewTop.current - 16 });
  }, [hasAnswer]);
  return (
    <DockedPage scrollerRef={scroller} edges={['bottom', 'left', 'right']} gap={28}>
      <NavTitle
        title={isSetUp ? text('استيراد وتصدير', 'Import & export') : text('استورد سجلك', 'Import history')}
      />
      <KivoLine
        mood="idle"
        text={text(
          'جاي من Strong أو Hevy؟ هات سجلك عشان أعرف أوزانك من أول يوم.',
          'Coming from Strong or Hevy? Bring your log so I know your weights from day one.',
        )}
      />
      <Step n={1} title={text('اختار الملف', 'Choose the file')}>
        <ChooseFile history={history} isExplained={choose !== undefined} />
      </Step>
      <Step
        n={2}
        title={text('راجع واستورد', 'Check and import')}
        onLayout={({ nativeEvent }) => {
          reviewTop.current = nativeEvent.layout.y;
        }}
      >
        <Review history={history} />
      </Step>
      {isSetUp && <ExportWorkouts />}
    </DockedPage>
  );
}

// A phone takes seconds to draw a long text in a field, and nobody reads it there.
const LONGEST_SHOWN = 20_000;
const SHOWN_OF_LONGER = 200;

type ChooseFileProps = {
  readonly history: HistoryImport;
  /** The page before has told how a file is made. */
  readonly isExplained: boolean;
};

function ChooseFile({ history, isExplained }: ChooseFileProps) {
  const { name, text } = useDisplay();
  const { csv, isPicked, isReading, pick, preview, type } = history;
  const shown = csv.length > LONGEST_SHOWN ? csv.slice(0, SHOWN_OF_LONGER) : csv;
  // What is written behind a part stands behind the whole; any other change makes it the text that can be seen.
  const edit = (text: string) => type(text.startsWith(shown) ? csv + text.slice(shown.length) : text);
  return (
    <>
      <Button
        icon="document-text-outline"
        secondary={preview !== undefined}
        title={text('اختار ملف CSV', 'Choose a CSV file')}
        busy={isReading}
        onPress={pick}
      />
      {!isExplained && !preview && (
        <Label subtle size={14}>
          {name(HOW_TO_EXPORT)}
        </Label>
      )}
      {!(isPicked && (preview || isReading)) && (
        <Field
          multiline
          label={text('أو الصق محتوى الملف', 'Or paste the file content')}
          aria-label={text('الصق محتوى الملف', 'Paste the file content')}
          placeholder={text('الصق محتوى الملف هنا', 'Paste the file content here')}
          autoCapitalize="none"
          autoCorrect={false}
          value={shown}
          onChangeText={edit}
          style={{ height: 84, textAlignVertical: 'top' }}
        />
      )}
    </>
  );
}

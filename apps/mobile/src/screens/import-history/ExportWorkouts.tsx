/*
 * Turns the finished workouts into a CSV, hands it to the device's share function and tells below
 * the heading how that went. A press clears the last notice, then share either returns the next
 * one or throws. Anything thrown on the way, from building the text to sharing it, ends as the
 * same error notice.
 */
import { countMessage } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { shareCsvFile } from '../../device/share-file';
import { useDisplay } from '../../display/display-context';
import { workoutsToCsv } from '../../domain/workout/import/export-history';
import { useAppActions } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Notice, type NoticeProps } from '../../ui/controls/Notice';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';

/** Spreadsheets read Arabic letters only behind this mark. */
const BYTE_ORDER_MARK = '\uFEFF';

/** The finished workouts, as a file for other apps. */
export function ExportWorkouts() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { current } = useAppActions();
  const [told, tell] = useState<NoticeProps>();

  // Returns the notice to show instead of setting it, so that press is the one place that writes
  // to told.
  const share = async (): Promise<NoticeProps> => {
    // Taken once, so that the content and the file name rest on the same moment.
    const now = new Date().toISOString();
    const { csv, workouts } = await workoutsToCsv(current(), now);
    // Having nothing to export is no failure: it returns before a file is shared or an export is
    // tracked, and its notice has no tone.
    if (workouts === 0) {
      return { text: text('لسه ما خلّصتش تمارين نصدّرها.', 'No completed workouts to export yet.') };
    }
    // The first ten characters of the ISO time are the UTC date: 2024-01-15T23:30:00.000Z gives
    // velmo-workouts-2024-01-15.csv, even where the local day is already the 16th.
    const name = `velmo-workouts-${now.slice(0, 10)}.csv`;
    const title = text('تمارينك من فيلمو (CSV)', 'Velmo workouts (CSV)');
    // A falsy answer becomes an error here, so press treats it like a rejected promise and no
    // export is tracked.
    if (!(await shareCsvFile(name, BYTE_ORDER_MARK + csv, title))) throw new Error('Sharing unavailable');
    track('ui_action', { control: 'history_export_csv', route: '/import-history' });
    const exported = filled(
      'صدّرنا {workouts} بصيغة Strong (CSV).',
      "Exported {workouts} in Strong's CSV format.",
      { workouts: countMessage('workouts', workouts, locale) },
    );
    return { tone: 'success', text: exported };
  };

  const press = async () => {
    tell(undefined);
    try {
      tell(await share());
    } catch {
      const failure = text('التصدير ما كملش. جرّب تاني.', "The export didn't finish. Try again.");
      tell({ tone: 'error', text: failure });
    }
  };

  return (
    <View style={{ gap: 12 }}>
      <Label bold size={19} role="heading">
        {text('صدّر تمارينك', 'Export your workouts')}
      </Label>
      <Label subtle size={15}>
        {text(
          'ملف CSV بنفس شكل Strong: التاريخ، التمرين، الوزن، العدّات، الناحية، والملاحظات. بيفتح في Excel وGoogle Sheets، وتطبيقات زي Hevy بتقبله.',
          "A CSV in Strong's layout: date, exercise, weight, reps, side and notes. Opens in Excel and Google Sheets; apps such as Hevy accept it.",
        )}
      </Label>
      {told && <Notice {...told} />}
      <Button secondary title={text('صدّر CSV', 'Export CSV')} onPress={press} />
    </View>
  );
}

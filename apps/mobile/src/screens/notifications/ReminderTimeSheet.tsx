/*
 * Lets the user pick the workout reminder's hour from fixed chips or leave it to the learned
 * training time. The current choice is read from the store, and a press reports a change to the
 * parent without closing the sheet, so the new selection shows once the store has it. In automatic
 * mode a line under the chips explains which time holds and why.
 */
import { useDisplay } from '../../display/display-context';
import { noticePrefs, smartTimeOn } from '../../domain/coach/notices/notice-prefs';
import type { UsualTime } from '../../domain/coach/notices/usual-training-time';
import type { NotificationPrefs } from '../../state/records/notices';
import { useAppState } from '../../store/app-context';
import { Chip } from '../../ui/controls/Chip';
import { formatClock } from '../../ui/dates';
import { Row } from '../../ui/layout/Row';
import { Sheet } from '../../ui/page/Sheet';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';

/**
 * 24-hour times, in the form that is saved and compared as plain text. A saved time outside this
 * list, such as 18:30, leaves the chips unselected.
 */
const TIMES = ['07:00', '12:00', '16:00', '17:00', '18:00', '19:00', '20:00', '21:00'];

export type ReminderTimeSheetProps = {
  readonly visible: boolean;
  /**
   * Null while no usual time is known yet.
   */
  readonly learned: UsualTime | null;
  readonly onChange: (changes: Partial<NotificationPrefs>) => void;
  readonly onClose: () => void;
};

/** A fixed hour, or the one at which the user usually trains. */
export function ReminderTimeSheet({ visible, learned, onChange, onClose }: ReminderTimeSheetProps) {
  const { locale, text } = useDisplay();
  const { reminderTime } = useAppState(noticePrefs);
  // Auto wins over a saved hour: with 19:00 saved and auto on, the 19:00 chip stays unselected.
  // Pressing Auto sends no hour, so the saved one remains as the fallback.
  const isAuto = useAppState(smartTimeOn);
  return (
    <Sheet visible={visible} title={text('ميعاد تذكير التمرين', 'Workout reminder time')} onClose={onClose}>
      <Row wrap>
        <Chip
          title={text('تلقائي', 'Auto')}
          selected={isAuto}
          onPress={() => onChange({ smartTime: true })}
        />
        {TIMES.map((time) => (
          <Chip
            key={time}
            title={formatClock(time, locale)}
            selected={!isAuto && time === reminderTime}
            onPress={() => onChange({ reminderTime: time, smartTime: false })}
          />
        ))}
      </Row>
      {isAuto && <Learned learned={learned} reminderTime={reminderTime} />}
    </Sheet>
  );
}

type LearnedProps = Pick<ReminderTimeSheetProps, 'learned'> & { readonly reminderTime: string };

/**
 * Covers three cases. Nothing learned yet shows the saved hour; a learned start without a reminder
 * time points to the quiet hours and falls back to the saved hour; otherwise the learned start and
 * reminder are both shown.
 */
function Learned({ learned, reminderTime }: LearnedProps) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const clock = (time: string) => formatClock(time, locale);
  if (!learned) {
    return (
      <Label subtle>
        {filled(
          'لحد ما نعرف ميعادك (بعد ٤ تمارين)، هنفكّرك الساعة {time}.',
          "Until we know your usual time (after 4 workouts), we'll remind you at {time}.",
          { time: clock(reminderTime) },
        )}
      </Label>
    );
  }
  const { start, remind } = learned;
  return (
    <Label subtle>
      {remind === null
        ? filled(
            'عادةً بتبدأ حوالي {start}، وده في ساعات الهدوء، فهنفكّرك الساعة {time}. لو تحب التذكير قبل تمرينك، غيّر ساعات الهدوء.',
            "You usually start around {start}. That's in your quiet hours, so we remind you at {time}. For a reminder before you train, change your quiet hours.",
            { start: clock(start), time: clock(reminderTime) },
          )
        : filled(
            'عادةً بتبدأ حوالي {start}، فهنفكّرك الساعة {remind}. بنعرف ده من آخر تمارينك.',
            'Your recent workouts usually start around {start}, so we remind you at {remind}.',
            { start: clock(start), remind: clock(remind) },
          )}
    </Label>
  );
}

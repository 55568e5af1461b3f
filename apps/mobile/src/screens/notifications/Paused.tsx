/*
 * Tells the user which kinds of notification have been cut back, and gives each a button that
 * brings it back. The saved engagement, combined with the days trained, is turned into a map of
 * paused kinds and a flag for a general cutback; the card disappears when neither applies. A press
 * first lets the parent drop its preview, then writes the resumed kind into the saved engagement,
 * from which the list is worked out again.
 */
import type { LocalizedText } from '@velmo/contracts';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { resumeKind, withHeeded } from '../../domain/coach/notices/notice-engagement';
import { relevanceOf } from '../../domain/coach/notices/relevance';
import { trainedDays } from '../../domain/training/week/today';
import { useAppActions, useAppState } from '../../store/app-context';
import { Chip } from '../../ui/controls/Chip';
import { Section } from '../../ui/controls/Section';
import { Row } from '../../ui/layout/Row';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { useHour } from '../../ui/use-hour';

/**
 * Names by the kind that the relevance check reports. A kind without an entry is shown by its raw
 * key in both languages, so a new kind still gets a row, though an untranslated one.
 */
const KINDS: Readonly<Record<string, LocalizedText>> = {
  'workout-day': { ar: 'تذكير التمرين', en: 'Workout reminders' },
  return: { ar: 'تذكير الرجوع للتمرين', en: 'Reminders to get back to training' },
  fatigue: { ar: 'تنبيهات التعب', en: 'Fatigue alerts' },
  recovery: { ar: 'أيام الراحة', en: 'Rest days' },
  cardio: { ar: 'الكارديو', en: 'Cardio' },
  plateau: { ar: 'نصايح لو تمرين وقف مكانه', en: 'Tips when a lift stalls' },
  muscle: { ar: 'عضلة اتنست', en: 'Forgotten muscles' },
  imbalance: { ar: 'الفرق بين الناحيتين', en: 'Differences between left and right' },
  nutrition: { ar: 'الأكل', en: 'Nutrition' },
  partner: { ar: 'صاحب فاضي يتمرن معاك', en: 'A friend is free to train' },
  weekly: { ar: 'ملخص الأسبوع', en: 'Weekly summary' },
  hydration: { ar: 'المية', en: 'Water' },
  motivation: { ar: 'التشجيع الأسبوعي', en: 'Weekly motivation' },
  physique: { ar: 'صور المتابعة', en: 'Progress photos' },
  deload: { ar: 'أسبوع التخفيف', en: 'Lighter week' },
};

/** The kinds that nobody opened lately, which come less often until the user wants them back. */
export function Paused({ onResume }: { readonly onResume: () => void }) {
  const { name, text } = useDisplay();
  const { line } = useTheme();
  const { update } = useAppActions();
  const { noticeEngagement, sessions, timezone } = useAppState((state) => ({
    noticeEngagement: state.noticeEngagement,
    sessions: state.sessions,
    timezone: state.timezone,
  }));
  const now = useHour();
  // Worked out again when one of the saved values or the hour changes. The shared now keeps the
  // trained days and the pauses judged at the same moment.
  const { paused, tired } = useMemo(
    () => relevanceOf(withHeeded(noticeEngagement, trainedDays({ sessions, timezone }, now)), now),
    [noticeEngagement, sessions, timezone, now],
  );
  // The two cutbacks are independent: with no paused kind but the tired flag set, the card still
  // shows its one-a-day line, without rows.
  if (paused.size === 0 && !tired) return null;
  const resume = (kind: string) => {
    onResume();
    // The time is taken once, at the press, while the engagement is read from the state being
    // updated, so a change saved since this render is not overwritten.
    const resumed = (at: string) =>
      update((state) => ({ ...state, noticeEngagement: resumeKind(state.noticeEngagement, kind, at) }));
    isSaved(resumed(new Date().toISOString()));
  };
  return (
    <Section style={{ borderWidth: 1, borderColor: line }}>
      <Label bold size={17}>
        {text('تنبيهات أقل مؤقتاً', 'Fewer notifications for now')}
      </Label>
      {tired && (
        <Label>
          {text(
            'تنبيه واحد بس في اليوم، لحد ما تفتح أي تنبيه.',
            'One notification a day, until you open one.',
          )}
        </Label>
      )}
      {[...paused.values()].map(({ kind, reason }) => (
        <Row key={kind}>
          <View style={{ flex: 1, gap: 2 }}>
            <Label weight="medium">{name(KINDS[kind] ?? { ar: kind, en: kind })}</Label>
            <Label subtle size={13}>
              {name(reason)}
            </Label>
          </View>
          <Chip title={text('رجّعها', 'Turn them back on')} onPress={() => resume(kind)} />
        </Row>
      ))}
    </Section>
  );
}

/*
 * Shows the average pain before care sessions as a row of weekly bars with one sentence on where
 * it is heading. The trend is worked out by the training engine from the stored check-ins, the
 * profile and the current time; the card turns it into bars, words and a line on where the numbers
 * are kept. With no sessions in the trend the card is left out.
 */
import { number, spokenLabel } from '@velmo/localisation';
import { type CarePainTrend, carePainTrendFor } from '@velmo/training-engine';
import { View } from 'react-native';
import { type DisplayContextValue, useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { useAccountId } from '../../store/use-account-id';
import { painColor } from '../choices/pain-color';
import { Section } from '../controls/Section';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useNow } from '../use-now';

/** How the pain before care sessions has moved; nothing where none was told lately. */
export function CarePainTrendCard() {
  const display = useDisplay();
  const { text } = display;
  // The empty array is added outside the selector; made inside, it would be a new array on each
  // call and look like a change.
  const careCheckIns = useAppState((state) => state.careCheckIns) ?? [];
  const profile = useAppState((state) => state.profile);
  const trend = carePainTrendFor({ careCheckIns, profile }, useNow());
  const isOfAccount = useAppState(({ cloudOwnerId }) => cloudOwnerId !== null);
  // Either sign of an account is enough, so the promise that the numbers stay on the phone is made
  // only when there is neither.
  const hasAccount = useAccountId() !== null || isOfAccount;
  if (trend.sessions === 0) return null;
  const summary = inWords(trend, display);
  // The weeks must come oldest first: the labels name the start of the row six weeks ago and its
  // end this week. A screen reader gets the summary as the label of the whole chart.
  return (
    <Section>
      <Label bold size={18} role="heading">
        {text('الألم في آخر ٦ أسابيع', 'Your pain in the last 6 weeks')}
      </Label>
      <View accessible role="img" aria-label={spokenLabel(summary)} style={{ gap: 4 }}>
        <Row style={{ alignItems: 'flex-end', gap: 8, minHeight: 64 }}>
          {trend.weekly.map((pain, week) => (
            <Week key={String(week)} pain={pain} />
          ))}
        </Row>
        <Row style={{ justifyContent: 'space-between' }}>
          <Label subtle size={12}>
            {text('من ٦ أسابيع', '6 weeks ago')}
          </Label>
          <Label subtle size={12}>
            {text('الأسبوع ده', 'This week')}
          </Label>
        </Row>
      </View>
      <Label size={14}>{summary}</Label>
      <Label subtle size={11}>
        {hasAccount
          ? text(
              'متوسط الألم قبل الجلسات. الأرقام دي بتروح لسيرفرنا لما نجهّز خطتك، ومحدش تاني بيشوفها إلا لو شاركتها.',
              'Average pain before sessions. These numbers go to our server when we prepare your plan; nobody else sees them unless you share them.',
            )
          : text(
              'متوسط الألم قبل الجلسات. الأرقام دي على موبايلك بس.',
              'Average pain before sessions. These numbers are on your phone only.',
            )}
      </Label>
    </Section>
  );
}

/**
 * A week without a figure gets a flat stub of 3 and a dash, while a pain of 0 still gets a bar of
 * 4. Pain 5 gives 5 / 10 * 48 = 24; pain 0.5 would give 2.4 and is raised to 4.
 */
function Week({ pain }: { readonly pain: number | null }) {
  const { locale } = useDisplay();
  const theme = useTheme();
  return (
    <View style={{ flex: 1, gap: 2 }}>
      <View
        style={{
          height: pain === null ? 3 : Math.max(4, (pain / 10) * HIGHEST_BAR),
          borderRadius: 4,
          backgroundColor: pain === null ? theme.line : painColor(pain, theme),
        }}
      />
      <Label center subtle size={12}>
        {pain === null ? '–' : number(pain, locale, 1)}
      </Label>
    </View>
  );
}

const HIGHEST_BAR = 48;

/** The figures stand in the chart, by the week; others beside them would only puzzle. */
function inWords(
  { direction, firstAvg, lastAvg }: CarePainTrend,
  { text }: Pick<DisplayContextValue, 'text'>,
): string {
  switch (direction) {
    case 'better':
      return text('الألم قبل الجلسات بيقل.', 'Your pain before sessions is going down.');
    case 'worse':
      return text('الألم قبل الجلسات بيزيد.', 'Your pain before sessions is going up.');
    case 'same': {
      // From 4 to 4.6 is a change of 0.6 and reads as about the same; from 4 to 5.2 it is 1.2 and
      // reads as up a little. A missing average counts as 0.
      const change = (lastAvg ?? 0) - (firstAvg ?? 0);
      if (Math.abs(change) < 1) return text('الألم زي الأول تقريباً.', 'Pain is about the same.');
      return change > 0
        ? text('الألم قبل الجلسات زاد شوية.', 'Your pain before sessions has gone up a little.')
        : text('الألم قبل الجلسات قل شوية.', 'Your pain before sessions has gone down a little.');
    }
    case 'unknown':
      return text(
        'اعمل كام جلسة كمان على مدار أسبوع أو أكتر، وهتعرف الألم بيقل ولا بيزيد.',
        "After a few more sessions, spread over at least a week, you'll see whether your pain is going up or down.",
      );
  }
}

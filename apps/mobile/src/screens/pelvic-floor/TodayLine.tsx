import { spokenLabel } from '@velmo/localisation';
import { pelvicDaysThisWeek, pelvicSetsToday } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';
import { useHour } from '../../ui/use-hour';
import type { Practice } from './use-practice';

/** How much of the day's practice is done. */
export function TodayLine({ practice: { log, settings } }: { readonly practice: Practice }) {
  const { rtl } = useDisplay();
  const { line, primary } = useTheme();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  // Taken anew when a set is saved, which may be later than the hour began.
  const now = latest(useHour(), log.at(-1)?.completedAtUtc);
  const { setsPerDay } = settings;
  const done = Math.min(pelvicSetsToday(log, now, timezone), setsPerDay);
  const today = filled('النهارده: {done} من {setsPerDay}', 'Today: {done} of {setsPerDay}', {
    done,
    setsPerDay,
  });
  return (
    <Row wrap style={{ justifyContent: 'space-between' }}>
      <Row accessible aria-label={spokenLabel(today)} style={{ gap: 10 }}>
        <View style={{ flexDirection: rtl ? 'row-reverse' : 'row', gap: 4 }}>
          {Array.from({ length: setsPerDay }, (_, bar) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place
              key={bar}
              style={{
                width: 24,
                height: 6,
                borderRadius: 3,
                backgroundColor: bar < done ? primary : line,
              }}
            />
          ))}
        </View>
        <Label bold size={15}>
          {today}
        </Label>
      </Row>
      <Label subtle size={14}>
        {filled('{days} من ٧ أيام', '{days} of 7 days', { days: pelvicDaysThisWeek(log, now, timezone) })}
      </Label>
    </Row>
  );
}

const latest = (hour: string, saved: string | undefined): string =>
  saved !== undefined && Date.parse(saved) > Date.parse(hour) ? saved : hour;

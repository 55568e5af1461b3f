/*
 * Sums up in a card where the user stands between check-ins. One line of text comes from the
 * newest check-in and the nudge together; a second block, with the gains in strength, depends on
 * the nudge alone. A nudge has one kind at a time, so the gains don't appear beside the texts for
 * a due or a coming check-in.
 */
import { countMessage } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { gainLine } from '../../domain/progress/physique/physique-notice-texts';
import type { PhysiqueNudge } from '../../domain/progress/physique/physique-nudge';
import type { PhysiqueCheckRecord } from '../../state/records/physique';
import { useAppState } from '../../store/app-context';
import { usePhysiqueNudge } from '../../ui/body/use-physique-nudge';
import { Section } from '../../ui/controls/Section';
import { formatDate } from '../../ui/dates';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';

/**
 * Gains beyond this number are left out. They are taken in the order given, without sorting: of
 * five gains, the first three are shown.
 */
const MOST_GAINS = 3;

/** When the next photos are due, and what speaks for taking them now. */
export function StatusCard({ newest }: { readonly newest: PhysiqueCheckRecord | undefined }) {
  const { name, text } = useDisplay();
  const { primary, success } = useTheme();
  const nudge = usePhysiqueNudge();
  const line = useStatusLine(newest, nudge);
  return (
    <Section style={{ padding: 16 }}>
      <Row style={{ alignItems: 'flex-start' }}>
        <Icon name="calendar-outline" size={22} color={primary} />
        <Label weight="semibold" style={{ flex: 1 }}>
          {line}
        </Label>
      </Row>
      {nudge?.kind === 'strength' && (
        <Row style={{ alignItems: 'flex-start' }}>
          <Icon name="trending-up" size={22} color={success} />
          <View style={{ flex: 1, gap: 2 }}>
            <Label>
              {text(
                'قوتك زادت بوضوح، وغالباً شكلك اتغيّر كمان',
                "You're clearly stronger, so your body has probably changed too",
              )}
            </Label>
            {nudge.gains.slice(0, MOST_GAINS).map((gain) => (
              <Label key={gain.name.en} subtle size={14}>
                {name(gainLine(gain))}
              </Label>
            ))}
          </View>
        </Row>
      )}
    </Section>
  );
}

/**
 * The first case that fits wins, so the order counts. All hooks are called before the first
 * return, as React needs the same hooks on every render.
 */
function useStatusLine(newest: PhysiqueCheckRecord | undefined, nudge: PhysiqueNudge | null): string {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  // Comes before the nudge, so a user without any check-in gets the starting text whatever the
  // nudge says. It also makes newest certain for the date at the end.
  if (!newest) {
    return text('أول متابعة بتبقى نقطة البداية للمقارنة.', 'Your first check-in sets the starting point.');
  }
  if (nudge?.kind === 'due') {
    return text('ميعاد المتابعة جه. صوّر جسمك النهارده.', 'Time for your check-in: take your photos today.');
  }
  // Only this kind is read for daysLeft; a value of 5 puts the counted phrase for five days into
  // the sentence.
  if (nudge?.kind === 'ok') {
    return filled('المتابعة بعد {days}.', 'Next check-in in {days}.', {
      days: countMessage('days', nudge.daysLeft, locale),
    });
  }
  // Left for a 'strength' nudge or none at all: the date of the last check-in, in the user's time
  // zone.
  return filled('آخر متابعة: {date}', 'Last check-in: {date}', {
    date: formatDate(newest.date, locale, timezone),
  });
}

/*
 * Names the date of the next due workout in a small section. The search is handed tomorrow in the
 * user's timezone, and nothing is drawn for a state with a cloud owner or when no due day comes
 * back.
 */
import { dayOrUtcDay, shiftDate } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import { nextDueDay } from '../../../domain/training/week/training-week';
import { useAppState } from '../../../store/app-context';
import { Section } from '../../../ui/controls/Section';
import { formatFullDay } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { useNow } from '../../../ui/use-now';

/** When to come back, for who has only the plan of each day. */
export function NextDay() {
  const { locale, text } = useDisplay();
  const { primary } = useTheme();
  const now = useNow();
  // On 3 March the search gets 4 March, so today's own workout isn't announced as the next one.
  const day = useAppState((state) =>
    state.cloudOwnerId ? undefined : nextDueDay(state, shiftDate(dayOrUtcDay(now, state.timezone), 1)),
  );
  if (!day) return null;
  return (
    <Section>
      <Row style={{ justifyContent: 'space-between' }}>
        <Label size={13} weight="semibold" color={primary}>
          {text('تمرينك الجاي', 'NEXT WORKOUT')}
        </Label>
        <Label weight="semibold">{formatFullDay(day, locale)}</Label>
      </Row>
    </Section>
  );
}

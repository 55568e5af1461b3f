/*
 * Lets the user choose when an invite is for and says in words what will come of it. The choice
 * lives in the time object passed in, so choosers that get the same object show the same choice.
 * Hours are offered only for today and tomorrow, and nothing is sent from here.
 */
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { formatClock, formatDateTime } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { INVITE_TIMES } from '../../../ui/zoned-times';
import type { InviteTime } from './use-invite-time';

export type InviteTimeChooserProps = {
  readonly time: InviteTime;
  /** When the friends were loaded. */
  readonly now: number;
};

/** Now, or one of the usual hours of today or tomorrow. */
export function InviteTimeChooser({ time, now }: InviteTimeChooserProps) {
  const { locale, text } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  // at works out the chosen day and hour from a given now. With an hour as its second argument it
  // tries that hour in place of the chosen one, without changing the choice.
  const { moment, setMoment, clock, setClock, at } = time;
  // Has no value when the chosen hour has passed, and the last line then asks for another. The
  // moment now is tested before it there, so the hour plays no part in that wording.
  const planned = at(now);
  const moments = [
    ['now', text('دلوقتي', 'Now')],
    ['today', text('النهارده', 'Today')],
    ['tomorrow', text('بكرة', 'Tomorrow')],
  ] as const;
  return (
    <>
      <Row wrap>
        {moments.map(([id, title]) => (
          <View key={id} style={THIRD}>
            <Chip title={title} selected={id === moment} onPress={() => setMoment(id)} />
          </View>
        ))}
      </Row>
      {moment !== 'now' && (
        <Row wrap>
          {INVITE_TIMES.map((option) => {
            // Each hour is tried on the chosen day. With 15:00 as now, an hour before it is faded
            // and can't be pressed for today, but can be for tomorrow.
            const isPast = at(now, option) === undefined;
            return (
              <View key={option} style={[THIRD, isPast && { opacity: 0.4 }]}>
                <Chip
                  title={formatClock(option, locale)}
                  selected={option === clock}
                  disabled={isPast}
                  onPress={() => setClock(option)}
                />
              </View>
            );
          })}
        </Row>
      )}
      <Label subtle size={14}>
        {moment === 'now'
          ? text('الدعوة هتقول: «نتمرن دلوقتي؟»', 'The invite will say: “Gym now?”')
          : planned
            ? `${text('الدعوة لتمرين', 'Invite for')} ${formatDateTime(planned, locale, timezone)}`
            : text('الوقت ده فات، اختار وقت تاني.', 'That time has passed; pick another.')}
      </Label>
    </>
  );
}
/**
 * Three chips at 30% take up 90% and leave the rest for the gaps, while a fourth would need 120%
 * and wraps. Growing then fills what is left of the row.
 */
const THIRD = { flexGrow: 1, minWidth: '30%' } as const;

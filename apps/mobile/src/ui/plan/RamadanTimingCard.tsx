import { useDisplay } from '../../display/display-context';
import { activeRamadanSchedule } from '../../domain/person/health/ramadan';
import { useAppState } from '../../store/app-context';
import { Section } from '../controls/Section';
import { formatClock } from '../dates';
import { Label } from '../text/Label';

/** The user's fasting times, on the days on which they hold. */
export function RamadanTimingCard({ now }: { readonly now: string }) {
  const { locale, text } = useDisplay();
  const settings = useAppState((state) => state.ramadan);
  const timezone = useAppState((state) => state.timezone);
  const schedule = activeRamadanSchedule(settings, now, timezone);
  if (!schedule) return null;
  const [iftar, suhoor, training] = [schedule.iftarTime, schedule.suhoorTime, schedule.trainingTime].map(
    (clock) => formatClock(clock, locale),
  );
  return (
    <Section style={{ gap: 6 }}>
      <Label weight="semibold">{text('مواعيد رمضان اللي حددتها', 'Your Ramadan schedule')}</Label>
      <Label>
        {text(
          `الفطار ${iftar} · نهاية السحور ${suhoor} · التمرين ${training}`,
          `Iftar ${iftar} · Suhoor ends ${suhoor} · Training ${training}`,
        )}
      </Label>
      <Label subtle size={12}>
        {text(
          'دي مواعيدك بتوقيت مكانك، مش مواقيت صلاة محسوبة. أهداف الأكل والمية زي ما انت حددتها.',
          'Your local times, not calculated prayer times. Your food and water targets stay as you set them.',
        )}
      </Label>
    </Section>
  );
}

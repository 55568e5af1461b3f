import type { CareShare } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { useFilledText } from '../../../ui/text/use-filled-text';

export const SHARED = ['activity', 'pain', 'alerts'] as const satisfies readonly (keyof CareShare)[];

/** What each of the switches shares with a helper. */
export function useShareTexts(): Readonly<Record<(typeof SHARED)[number], string>> {
  const { text } = useDisplay();
  return {
    activity: text('آخر يوم تمرين، وعدد تمارين الأسبوع', 'Workouts this week and the last training day'),
    pain: text(
      'الألم في وضع العناية بيقل ولا بيزيد (من غير أرقام)',
      'Whether pain in Care mode gets better or worse (no numbers)',
    ),
    alerts: text(
      'تنبيه لو اتسجّلت علامة تحذير في وضع العناية',
      'An alert if a warning sign is logged in Care mode',
    ),
  };
}

/** All that is shared, in a line, as the helper or the person cared for reads it. Empty for nothing. */
export function useSharedLine(): (share: CareShare, reader: 'helper' | 'me') => string {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const shareTexts = useShareTexts();
  return (share, reader) => {
    const days = share.inactivityDays && countMessage('days', share.inactivityDays, locale);
    const note =
      days &&
      (reader === 'helper'
        ? filled(
            'تنبيه يوصله بعد {days} من غير تمرين ولا خبر مني',
            'They get a notification after {days} with no workout or news from me',
            { days },
          )
        : filled(
            'تنبيه يوصلك بعد {days} من غير تمرين ولا خبر منه',
            'You get a notification after {days} without a workout or news from them',
            { days },
          ));
    return [...SHARED.filter((key) => share[key]).map((key) => shareTexts[key]), note]
      .filter(Boolean)
      .join(' · ');
  };
}

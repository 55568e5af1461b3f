import { useDisplay } from '../../../display/display-context';
import type { Friend } from '../../../domain/cloud/community/snapshot';
import { useAppState } from '../../../store/app-context';
import { formatDate, timezoneLabel } from '../../../ui/dates';
import { isolated } from '../../../ui/text/isolated';
import { useFilledText } from '../../../ui/text/use-filled-text';

/** What there is to say about a friend: the most telling of what they share. */
export function useStatusLine(): (friend: Friend) => string {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  return ({ muted, startedAt, recentWorkouts: [latest], availableNow, sharingAvailability, ...friend }) => {
    if (muted) return text('مكتوم', 'Muted');
    if (startedAt) return text('بدأ يتمرن من شوية', 'Started a workout a little while ago');
    if (latest) {
      const when = formatDate(latest.completedAt, locale, timezone);
      const title = text(latest.title, latest.titleEn ?? latest.title);
      return `${filled('خلّص «{title}»', 'Finished “{title}”', { title: isolated(title) })} • ${when}`;
    }
    if (availableNow) return text('متاح دلوقتي', 'Available now');
    if (!sharingAvailability) return text('مش بيشارك أوقات فراغه', "Doesn't say when they're free");
    if (friend.timezone === timezone) return text('مش متاح دلوقتي', 'Not available now');
    const times = `${text('المواعيد بتوقيت', 'Times in')} ${timezoneLabel(friend.timezone, locale)}`;
    // In Arabic most zones begin with the same word again.
    return times.replace('بتوقيت توقيت', 'بتوقيت').replace('بتوقيت التوقيت', 'بالتوقيت');
  };
}

import { useDisplay } from '../../display/display-context';
import type { CoachLink, CoachSuggestionEntry } from '../../domain/cloud/trainer/coach-access';
import { useAppState } from '../../store/app-context';
import { formatDate } from '../../ui/dates';
import { isolated } from '../../ui/text/isolated';

/** Gives who sent a suggestion, and when. A trainer who has left has no name any more. */
export function useSenderLine(links: readonly CoachLink[] = []) {
  const { locale, text } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  return ({ coachId, createdAt }: CoachSuggestionEntry): string => {
    const name = links.find((link) => link.coachId === coachId)?.coachName;
    const sender = name ? isolated(name) : text('المدرب', 'Trainer');
    return `${sender} · ${formatDate(createdAt, locale, timezone)}`;
  };
}

/*
 * Shows how the user answered past suggestions, one subtle line each with sender, date and
 * outcome. It draws on the access data that the screen has already loaded, and takes up no room,
 * not even its heading, while nothing has been answered.
 */
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { CoachAccess, CoachSuggestionEntry } from '../../domain/cloud/trainer/coach-access';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { Label } from '../../ui/text/Label';
import { useSenderLine } from './use-sender-line';

const MOST = 5;

/** What became of the last suggestions that the user has answered. */
export function EarlierSuggestions({ access: { links, suggestions } }: { readonly access: CoachAccess }) {
  const { text } = useDisplay();
  const senderLine = useSenderLine(links);
  // Filters before it cuts, so pending entries don't use up the five places. Nothing sorts here:
  // which five stay depends on the order of the given list.
  const answered = suggestions.filter(({ status }) => status !== 'pending').slice(0, MOST);
  if (answered.length === 0) return null;
  const lineOf = (entry: CoachSuggestionEntry): string => {
    // Pending is already filtered out, so whatever isn't accepted reads as declined.
    const outcome = entry.status === 'accepted' ? text('اتقبل', 'accepted') : text('اترفض', 'declined');
    return `${senderLine(entry)} · ${outcome}`;
  };
  return (
    <View style={{ gap: 8 }}>
      <SectionTitle size={19} title={text('اقتراحات سابقة', 'Earlier suggestions')} />
      {answered.map((entry) => (
        <Label key={entry.id} subtle size={15}>
          {lineOf(entry)}
        </Label>
      ))}
    </View>
  );
}

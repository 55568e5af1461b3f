/*
 * Lists recent scans with their dish and calories, and hands the tapped one to onOpen. The entries
 * come straight from the stored history; this list neither changes nor sorts them. A check mark
 * stands at those that carry the id of a logged meal, so estimates that were only looked at can be
 * told apart.
 */
import { guessFoodIcon } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { scannedKcal } from '../../../domain/nutrition/meals/meal-scan';
import type { ScanHistoryEntry } from '../../../state/records/scan-history';
import { useAppState } from '../../../store/app-context';
import { ListRow } from '../../../ui/controls/ListRow';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { Icon } from '../../../ui/icon/Icon';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';

/**
 * Taken from the front of the history, so the newest scans must come first there.
 */
const MOST_SHOWN = 6;

/** The latest scans, to be looked at or logged once more. */
export function RecentChecks({ onOpen }: { readonly onOpen: (entry: ScanHistoryEntry) => void }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { success } = useTheme();
  // The history may be missing from the state; that counts as empty, and then even the title is
  // left out.
  const history = useAppState(({ scanHistory }) => scanHistory) ?? [];
  if (history.length === 0) return null;
  return (
    <View>
      <SectionTitle size={19} title={text('آخر التقديرات', 'Recent estimates')} />
      {history.slice(0, MOST_SHOWN).map((entry) => (
        <ListRow
          key={entry.id}
          leading={<FoodBadge icon={guessFoodIcon(entry.result.dish)} size={36} />}
          title={name(entry.result.dish)}
          subtitle={filled('حوالي {kcal} سعرة', 'About {kcal} kcal', {
            kcal: plainIn(locale, scannedKcal(entry)),
          })}
          trailing={
            entry.loggedMealId ? <Icon name="checkmark-circle" size={20} color={success} /> : undefined
          }
          onPress={() => onOpen(entry)}
        />
      ))}
    </View>
  );
}

/*
 * Pairs the photos of a check with those of the earlier one, pose by pose, and draws each pair
 * with its dates. Checks hold only photo ids, so the photos are looked up in the app's state,
 * where the user may have deleted some since.
 */
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { PHYSIQUE_POSES } from '../../../domain/progress/physique/physique-checks';
import type { PhysiqueCheckRecord } from '../../../state/records/physique';
import { useAppState } from '../../../store/app-context';
import { formatDate } from '../../../ui/dates';
import { Label } from '../../../ui/text/Label';
import { PhotoPair } from '../PhotoPair';

export type ComparedChecks = {
  readonly check: PhysiqueCheckRecord;
  /** The one that it was compared with, unless that is deleted. */
  readonly earlier: PhysiqueCheckRecord | undefined;
};

/** The photos of a check-in beside those that it was compared with, as far as both are still there. */
export function BeforeAndAfter({ check, earlier }: ComparedChecks) {
  const { locale, text } = useDisplay();
  const { photos, timezone } = useAppState(({ progressPhotos, timezone }) => ({
    photos: progressPhotos,
    timezone,
  }));
  // Undefined for a missing id, a deleted photo or an empty state, so the callers need no checks
  // of their own.
  const photoOf = (id: string | undefined) => photos?.find((photo) => photo.id === id);
  // A pose counts only with both sides present. If the earlier check has front and side and this
  // one front and back, front is the only pair.
  const pairs = PHYSIQUE_POSES.flatMap((pose) => {
    const [before, after] = [photoOf(earlier?.photoIds[pose]), photoOf(check.photoIds[pose])];
    return before && after ? [{ pose, before, after }] : [];
  });
  // Without a pair the heading goes too, so no empty section is left.
  if (pairs.length === 0) return null;
  // Dates are those of the photos themselves, shown in the user's time zone.
  const dated = (date: string) => formatDate(date, locale, timezone);
  return (
    <View style={{ gap: 12 }}>
      <Label weight="semibold" size={17} role="heading">
        {text('قبل وبعد', 'Before and after')}
      </Label>
      {pairs.map(({ pose, before, after }) => (
        <PhotoPair
          key={pose}
          pose={pose}
          sides={[
            { photo: before, label: text('قبل', 'Before'), date: dated(before.date) },
            { photo: after, label: text('بعد', 'After'), date: dated(after.date) },
          ]}
        />
      ))}
    </View>
  );
}

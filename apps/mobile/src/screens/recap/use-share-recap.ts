/*
 * Shares a recap as a picture or as plain text and tells the screen how that went. Both ways run
 * through one helper that clears the last message, marks the sharing as busy, and turns a failure
 * into a line to show and a call to the caller.
 */
import { countMessage } from '@velmo/localisation';
import { type RefObject, useState } from 'react';
import type { View } from 'react-native';
import { shareText, shareViewAsPng } from '../../device/share-sheet';
import { useDisplay } from '../../display/display-context';

export type RecapSummary = {
  readonly title: string;
  readonly minutes: number | null;
  readonly sets: number;
  readonly exercises: number;
};

/** The two ways in which a recap is shared. */
export type ShareRecap = {
  readonly shareImage: () => Promise<void>;
  readonly shareText: () => Promise<void>;
  /** What went wrong. */
  readonly line: string | undefined;
  readonly isBusy: boolean;
};

export function useShareRecap(
  card: RefObject<View | null>,
  { title, minutes, sets, exercises }: RecapSummary,
  onFailure: () => void,
): ShareRecap {
  const { locale, text } = useDisplay();
  const [line, setLine] = useState<string>();
  const [isBusy, setIsBusy] = useState(false);

  // An error from opening the share ends here, so callers learn of it from the line and from
  // onFailure, not from a rejected promise.
  const share = async (open: () => Promise<void>, failure: string) => {
    setLine(undefined);
    setIsBusy(true);
    try {
      await open();
    } catch {
      setLine(failure);
      onFailure();
    }
    setIsBusy(false);
  };
  return {
    line,
    isBusy,
    shareImage: () =>
      share(
        async () => {
          // The ref is null until the card is mounted. Thrown inside the helper's try, this ends
          // in the same message as a failed picture.
          if (!card.current) throw new Error('There is no picture yet');
          await shareViewAsPng(card.current, 'velmo');
        },
        text(
          'مقدرناش نشارك الصورة، بس تقدر تشارك الملخص مكتوب.',
          "Couldn't share the picture. You can still share your workout as text.",
        ),
      ),
    shareText: () =>
      share(
        () => {
          // Unknown minutes are left out before joining, so no bullet is left dangling.
          const facts = [
            ...(minutes === null ? [] : [countMessage('minutes', minutes, locale)]),
            countMessage('sets', sets, locale),
            countMessage('exercises', exercises, locale),
          ];
          return shareText(
            [text('تمريني على فيلمو', 'My workout on Velmo'), title, facts.join(' • ')].join('\n'),
          );
        },
        text('المشاركة مش متاحة على الموبايل ده', "Sharing doesn't work on this phone"),
      ),
  };
}

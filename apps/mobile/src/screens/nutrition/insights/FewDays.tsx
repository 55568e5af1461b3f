/*
 * Tells the user that too few full days are logged for a summary, and offers a button to the food
 * page. A count of zero gets its own wording; other counts are written in the user's number
 * format.
 */
import { number } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { linkTo } from '../../../ui/open-path';
import { useFilledText } from '../../../ui/text/use-filled-text';

/** Says what a useful summary still needs. */
export function FewDays({ loggedDays }: { readonly loggedDays: number }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // Both texts spell out the minimum of 3, so they must change together with the threshold that
  // the caller tests.
  const body =
    loggedDays === 0
      ? text(
          'لسه ما سجّلتش أيام كاملة. محتاجين ٣ على الأقل عشان الملخص يبقى مفيد.',
          'No full days logged yet. We need at least 3 days of food for a useful summary.',
        )
      : filled(
          'أيام كاملة لحد دلوقتي: {days}. محتاجين ٣ على الأقل عشان الملخص يفيد.',
          'Full days so far: {days}. We need at least 3 for a useful summary.',
          { days: number(loggedDays, locale) },
        );
  return (
    <EmptyState
      mood="idle"
      icon="bulb"
      testID="insights.empty"
      body={body}
      primary={text('سجّل أكل', 'Log food')}
      onPrimary={linkTo('/food')}
    />
  );
}

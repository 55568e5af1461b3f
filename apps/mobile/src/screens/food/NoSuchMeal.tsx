/*
 * Tells the user that a logged meal can't be found and offers the way back to the food log. The
 * caller's title serves both the navigation bar and the message, and "/food" is passed to goBack
 * as the path to the log.
 */
import { useDisplay } from '../../display/display-context';
import { EmptyState } from '../../ui/guide/EmptyState';
import { goBack } from '../../ui/open-path';
import { NavTitle } from '../../ui/page/NavTitle';
import { Page } from '../../ui/page/Page';

/** Instead of the page of something eaten that is no longer in the log. */
export function NoSuchMeal({ title }: { readonly title: string }) {
  const { text } = useDisplay();
  return (
    <Page edges={['left', 'right', 'bottom']}>
      <NavTitle title={title} />
      <EmptyState
        icon="restaurant"
        title={title}
        body={text(
          'يمكن الوجبة اتمسحت. ارجع لسجل الأكل.',
          'It may have been removed. Go back to your food log.',
        )}
        primary={text('رجوع', 'Back')}
        onPrimary={() => goBack('/food')}
      />
    </Page>
  );
}

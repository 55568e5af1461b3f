import { type Href, router, useLocalSearchParams } from 'expo-router';
import { useDisplay } from '../../../display/display-context';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { goBack } from '../../../ui/open-path';
import { NavTitle } from '../../../ui/page/NavTitle';
import { Page } from '../../../ui/page/Page';

/** The food was deleted, or a link is old. */
export function NoFood() {
  const { text } = useDisplay();
  const { slot, day } = useLocalSearchParams<{ slot?: string; day?: string }>();
  const title = text('الأكلة مش موجودة', 'Food not found');
  const search = {
    pathname: '/food-add',
    params: { ...(slot && { slot }), ...(day && { day }) },
  };
  return (
    <Page edges={['bottom', 'left', 'right']}>
      <NavTitle title={title} />
      <EmptyState
        mood="think"
        icon="search"
        title={title}
        body={text(
          'يمكن الأكلة اتشالت أو الرابط قديم. دوّر عليها تاني.',
          'It may have been removed, or the link is old. Search for it again.',
        )}
        primary={text('دوّر على أكلة', 'Search for a food')}
        onPrimary={() => router.replace(search as Href)}
        secondary={text('رجوع', 'Back')}
        onSecondary={() => goBack('/food')}
      />
    </Page>
  );
}

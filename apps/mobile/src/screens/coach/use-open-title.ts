import { useCallback } from 'react';
import { useDisplay } from '../../display/display-context';
import type { AppLink } from '../../domain/basics/navigation/paths';
import { titleOfPage } from '../../domain/coach/chat/readers/app-places';
import { useFilledText } from '../../ui/text/use-filled-text';

/** What the button says that leads from an answer to a page: by its name, since the answer may have told of several things. */
export function useOpenTitle(): (place: AppLink) => string {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  return useCallback(
    (place) => {
      const title = titleOfPage(place);
      return title
        ? filled('افتح «{page}»', 'Open “{page}”', { page: name(title) })
        : text('افتح الصفحة', 'Open the page');
    },
    [filled, name, text],
  );
}

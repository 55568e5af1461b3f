import { useDisplay } from '../../display/display-context';
import type { TabPath } from '../../domain/navigation/paths';
import { Button } from '../controls/Button';
import { goBack } from '../open-path';

/** The way back at the end of a page's title. Its word ends where the page's content does. */
export function BackAction({ fallback = '/training' }: { readonly fallback?: TabPath | undefined }) {
  const { rtl, text } = useDisplay();
  return (
    <Button
      compact
      variant="ghost"
      title={text('رجوع', 'Back')}
      onPress={() => goBack(fallback)}
      style={rtl ? { marginLeft: -INSET } : { marginRight: -INSET }}
    />
  );
}

/** The room that the button has beside its word. */
const INSET = 16;

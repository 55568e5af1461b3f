/*
 * Renders a button that leads to the nutrition targets page, where users without computed targets
 * can go on with their own numbers.
 */
import { useDisplay } from '../../display/display-context';
import { Button } from '../../ui/controls/Button';
import { linkTo } from '../../ui/open-path';

/** The way for whom the app works nothing out. */
export function OwnNumbers() {
  const { text } = useDisplay();
  return (
    <Button
      compact
      secondary
      icon="create-outline"
      title={text('كمّل بأرقامي', 'Continue with my own numbers')}
      testID="setup.own-numbers"
      onPress={linkTo('/nutrition-targets')}
    />
  );
}

import type { LocalizedText } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { Label } from '../text/Label';

/** A line under a demonstration. Screen readers say news when they appear. */
export function HeroNote({
  says,
  isNews = false,
  testID,
}: {
  readonly says: LocalizedText;
  readonly isNews?: boolean | undefined;
  readonly testID?: string | undefined;
}) {
  const { text } = useDisplay();
  return (
    <Label subtle size={13} aria-live={isNews ? 'polite' : undefined} testID={testID}>
      {text(says.ar, says.en)}
    </Label>
  );
}

/*
 * Shows a tile for each pose under a private photos title, with a line below on where the photos
 * don't go.
 */
import { useDisplay } from '../../../display/display-context';
import { PrivatePhotosTitle } from '../../../ui/body/PhotoPrivacy';
import { PoseTiles } from '../../../ui/body/PoseTiles';
import { Section } from '../../../ui/controls/Section';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';

export function PhotosSummaryCard() {
  const { text } = useDisplay();
  // The pressed pose travels as a route parameter, so the body progress screen knows which one was
  // meant.
  return (
    <Section>
      <PrivatePhotosTitle />
      <PoseTiles onPress={(pose) => openPath('/body-progress', { pose })} />
      <Label subtle size={13}>
        {text(
          'صورك عمرها ما بتتبعت لصحابك ولا بتتزامن.',
          'Your photos are never sent to friends, and never synced.',
        )}
      </Label>
    </Section>
  );
}

/*
 * Shows the editor in the gallery, working on the app state and without equipment.
 */
import { Specimens } from '../gallery/Specimens';
import { StartingLiftsEditor } from './StartingLiftsEditor';

export const StartingLiftsGallery = () => (
  <Specimens name="What the user lifts">
    <StartingLiftsEditor source="settings_self_report" />
  </Specimens>
);

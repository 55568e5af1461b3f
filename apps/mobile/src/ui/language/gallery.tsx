/*
 * Shows the working language picker as a specimen in the gallery.
 */
import { Specimens } from '../gallery/Specimens';
import { LanguagePicker } from './LanguagePicker';

export const LanguageGallery = () => (
  <Specimens name="The language of the app">
    <LanguagePicker />
  </Specimens>
);

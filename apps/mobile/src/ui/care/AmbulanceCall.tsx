/*
 * Dials the ambulance number of the country in the text settings, and shows an alert when the call
 * fails.
 */
import { ambulanceNumber, number, textSettings } from '@velmo/localisation';
import { showAlert } from '../../device/alert';
import { dial } from '../../device/phone-call';
import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { TextLink } from '../controls/TextLink';

/** Calls the ambulance: a button where it has to be called now, else a link. */
export function AmbulanceCall({ now = false }: { readonly now?: boolean | undefined }) {
  const { locale, text } = useDisplay();
  const emergency = ambulanceNumber(textSettings().activeCountry);
  // Only the label has the number in the locale's digits; the string as it was looked up is what
  // gets dialled.
  const shown = number(Number(emergency), locale);
  const title = text(`كلّم الإسعاف: ${shown}`, `Call an ambulance: ${shown}`);
  const call = () => {
    // The alert has the button's words as its title, so the number can still be read and called
    // from another phone.
    dial(emergency).catch(() =>
      showAlert(
        title,
        text(
          'مقدرناش نتصل من هنا. كلّم الإسعاف من أي تليفون.',
          "We couldn't call from here. Call an ambulance from any phone.",
        ),
      ),
    );
  };
  if (now) return <Button variant="danger" icon="call" title={title} onPress={call} />;
  return <TextLink role="button" tone="error" icon="call" title={title} onPress={call} />;
}

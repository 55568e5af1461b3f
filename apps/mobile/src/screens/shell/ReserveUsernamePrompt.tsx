/*
 * Offers to reserve a username in a sheet. useReservation holds the offer and the actions, and
 * this component puts them into words. The offer's problem steers what shows: after “taken” the
 * reserve button is disabled and the way on is a suggestion or another name, while after “failed”
 * an error appears and the button stays usable for another try. Closing the sheet postpones, like
 * “Not now”.
 */
import { interpolateMessage } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { usernameInText } from '../../domain/person/username/username-check';
import { LitMascot } from '../../ui/coach/LitMascot';
import { Button } from '../../ui/controls/Button';
import { Chip } from '../../ui/controls/Chip';
import { Notice } from '../../ui/controls/Notice';
import { TextLink } from '../../ui/controls/TextLink';
import { useKivoOn } from '../../ui/guide/persona';
import { Row } from '../../ui/layout/Row';
import { Sheet } from '../../ui/page/Sheet';
import { Label } from '../../ui/text/Label';
import { useReservation } from './use-reservation';

/** Asks whether the account should hold the username that the user chose. */
export function ReserveUsernamePrompt() {
  const { locale, text } = useDisplay();
  const isKivoOn = useKivoOn();
  const { offer, isBusy, reserve, pick, change, postpone } = useReservation();
  // Has to stay below the hooks, which React needs in the same order on each draw. Without an
  // offer the sheet isn't mounted at all, which is why its visible prop is constant.
  if (!offer) return null;
  const { username, problem, suggestions } = offer;
  const shownName = locale === 'en' ? `@${username}` : usernameInText(username);
  // Runs after text has picked the language, so the Arabic and the English wording both need the
  // {username} placeholder.
  const named = (message: string) => interpolateMessage(message, { username: shownName }, locale);
  // While a reservation is under way, “Change it” and “Not now” are disabled, so neither button
  // interferes with it. When a taken name comes without suggestions, the alert points to “Change
  // it” instead of to a list.
  return (
    <Sheet visible title={text('صحابك يلاقوك بإيه؟', 'How can friends find you?')} onClose={postpone}>
      <Row style={{ alignItems: 'flex-start' }}>
        {isKivoOn && <LitMascot mood="nod" size={64} interactive={false} animated={false} />}
        <Label style={{ flex: 1 }}>
          {named(
            text(
              'نحجز {username}؟ صحابك هيلاقوك ويبعتولك طلب صداقة. ومفيش حاجة من تمرينك بتظهر إلا لو شغّلتها.',
              'Reserve {username}? Friends can find you and send a friend request. Nothing from your training shows unless you turn it on.',
            ),
          )}
        </Label>
      </Row>
      {problem === 'taken' && (
        <Label bold role="alert">
          {named(
            suggestions.length > 0
              ? text('الاسم {username} اتاخد. اختار واحد من دول:', '{username} was taken. Pick one of these:')
              : text(
                  'الاسم {username} اتاخد. دوس «غيّره» واختار اسم تاني.',
                  '{username} was taken. Tap “Change it” to pick another.',
                ),
          )}
        </Label>
      )}
      {suggestions.length > 0 && (
        <Row wrap>
          {suggestions.map((name) => (
            <Chip key={name} title={usernameInText(name)} onPress={() => pick(name)} />
          ))}
        </Row>
      )}
      {problem === 'failed' && (
        <Notice
          tone="error"
          text={text('مقدرناش نحجزه دلوقتي. جرّب بعدين.', "Couldn't reserve it right now. Try again later.")}
        />
      )}
      <Button
        title={text('احجزه', 'Reserve it')}
        icon="checkmark"
        busy={isBusy}
        disabled={problem === 'taken'}
        onPress={reserve}
      />
      <Button secondary title={text('غيّره', 'Change it')} disabled={isBusy} onPress={change} />
      <TextLink role="button" title={text('مش دلوقتي', 'Not now')} disabled={isBusy} onPress={postpone} />
    </Sheet>
  );
}

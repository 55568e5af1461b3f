/*
 * Draws the third step of the form check, in which an AI may look at the stills from step 1. The
 * access status picks one of three bodies: the request when ready, a waiting line while checking,
 * otherwise the reason why there is no review. The request joins the consent switch, the
 * provider's terms and the button that starts `review`. The components here hold no state of their
 * own: what they show comes from the `check` object, and taps go back through its functions.
 */
import { FORM_CHECK_MAX_FRAMES, FORM_CHECK_MIN_FRAMES } from '@velmo/contracts';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { providerName } from '../../domain/cloud/consent/provider-name';
import { ConsentFailure } from '../../ui/cloud/ConsentFailure';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { Section } from '../../ui/controls/Section';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { openPath } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';
import type { CheckPartProps } from './FilmStep';
import { StepHeading } from './StepHeading';
import type { ReviewAccess } from './use-review-access';

/** What an AI sees in the stills, for who agrees to that. */
export function AiReview({ check }: CheckPartProps) {
  const { text } = useDisplay();
  // `message` is shared with the film step. Just the one whose step is 'review' is shown here, so
  // an answer about filming stays beside the filming buttons.
  const { access, isReviewing, message } = check;
  // `consent.reload` is handed on as the retry only while `consent.failed` is set. Without it,
  // NoReview has no button even for 'unavailable'.
  const { consent, status } = access;
  return (
    <View style={{ gap: 12 }}>
      <StepHeading n={3} title={text('مراجعة بالـAI (اختياري)', 'AI check (optional)')} />
      {status === 'ready' && <Request check={check} />}
      {status === 'checking' && <Label subtle>{text('بنراجع…', 'Checking…')}</Label>}
      {status !== 'ready' && status !== 'checking' && (
        <NoReview status={status} onRetry={consent.failed ? consent.reload : undefined} />
      )}
      {message?.step === 'review' && <Notice text={message.text} />}
      {isReviewing && <Reviewing />}
    </View>
  );
}

/**
 * Says what is sent before asking for consent. The switch goes away once `hasConsent` holds, so it
 * serves to give consent, not to take it back. Once there is a result, the provider's terms and
 * the button go too, so another check has to clear `result` first.
 */
function Request({ check }: CheckPartProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  // The button needs consent, filmed stills, and neither preparation nor a review under way. With
  // consent but no `filmed`, it stays disabled and a line below it sends the user to step 1.
  const { access, filmed, isPreparing, isReviewing, result, review } = check;
  const { consent, hasConsent } = access;
  // The switch shows `snapshot.desired`, while the button goes by `hasConsent`. Without a
  // `controller` the switch is disabled, as there is nothing to take the choice. Without a
  // `provider` neither terms nor button are drawn, so no review starts here before the user can
  // read who gets the pictures.
  const { controller, provider, snapshot } = consent;
  return (
    <>
      <View>
        <Label>
          {filled(
            'لو وافقت، بنبعت كام صورة بس من الفيديو ({min}–{max}).',
            'We send only {min}–{max} pictures from the clip, and only with your consent.',
            { min: FORM_CHECK_MIN_FRAMES, max: FORM_CHECK_MAX_FRAMES },
          )}
        </Label>
        <Label>
          {text(
            'وبنبعت معاها اسم التمرين وزاوية الكاميرا.',
            'We also send the name of the exercise and the camera angle.',
          )}
        </Label>
      </View>
      {!hasConsent && (
        <ToggleRow
          title={text(
            'ابعت صور الحركة للـAI عشان يراجعها',
            'Send pictures of my movement to AI to be checked',
          )}
          value={snapshot.desired}
          disabled={!controller}
          // The line below tells when it fails.
          onValueChange={(granted) => controller?.setDesired(granted).catch(() => undefined)}
          testID="form-check.consent"
        />
      )}
      <ConsentFailure consent={consent} />
      {!result && provider && (
        <>
          {/* The consent may have been given for photos of food. */}
          <Label subtle size={14}>
            {filled(
              'مزوّد الـAI: {provider}. الصور بيبان فيها جسمك، وبتتبعت مرة واحدة للتحليل. مش بنحفظها، بنحفظ الملاحظات بس. وموافقتك هنا بتشمل صور الأكل كمان.',
              "AI provider: {provider}. The pictures show your body. They're sent once for this check, and we keep only the notes. Your consent here covers food photos too.",
              { provider: name(providerName(provider)) },
            )}
          </Label>
          <Button
            icon="sparkles"
            title={text('حلّل حركتي', 'Analyse my form')}
            busy={isReviewing}
            disabled={!hasConsent || !filmed || isPreparing || isReviewing}
            onPress={review}
          />
          {!filmed && (
            <Label subtle>{text('ارجع لخطوة ١ وصوّر نفسك الأول.', 'Film yourself first, in step 1.')}</Label>
          )}
        </>
      )}
    </>
  );
}

/**
 * The polite live region lets a screen reader finish what it is saying before it tells of the
 * wait.
 */
function Reviewing() {
  const { text } = useDisplay();
  const { primary } = useTheme();
  return (
    <Row role="status" aria-live="polite" style={{ gap: 8 }}>
      <Icon name="sparkles" size={18} color={primary} />
      <Label>{text('بنراجع الحركة…', 'Checking your movement…')}</Label>
    </Row>
  );
}

/**
 * 'ready' and 'checking' have bodies of their own in AiReview, so they are taken out here. If
 * ReviewAccess gains a status, the lookup of the reason below no longer type-checks until it has a
 * text.
 */
type NoReviewProps = {
  readonly status: Exclude<ReviewAccess['status'], 'ready' | 'checking'>;
  readonly onRetry: (() => void) | undefined;
};

/**
 * Gives the reason, and a way on where there is one: 'signed_out' leads to the account,
 * 'unavailable' can be tried again if `onRetry` is given, and 'minor' gets no button.
 */
function NoReview({ status, onRetry }: NoReviewProps) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  // All three texts are built on each render and the status picks one. Each points to the
  // self-check, which needs neither an account nor the AI.
  const reason = {
    minor: text(
      'مراجعة الـAI من سن ١٨. المراجعة اللي فوق بتعملها بنفسك من غير AI.',
      'The AI check is for people 18 and over. You can still check your form with the list above.',
    ),
    signed_out: text(
      'المراجعة بالـAI محتاجة تسجيل دخول. المراجعة اللي فوق بتعملها بنفسك من غير حساب.',
      'You need to sign in for the AI check. Without an account, you can still check your form with the list above.',
    ),
    unavailable: text(
      'السيرفر مش متاح دلوقتي. المراجعة اللي فوق تقدر تعملها بنفسك عادي.',
      "Our server isn't working right now. The self-check above still works.",
    ),
  }[status];
  return (
    <Section>
      <Row style={{ alignItems: 'flex-start' }}>
        <Icon name="cloud-offline" size={22} color={muted} />
        <View style={{ flex: 1, gap: 4 }}>
          <Label weight="medium">
            {text('مراجعة الـAI مش متاحة دلوقتي', "The AI check isn't available right now")}
          </Label>
          <Label subtle size={14}>
            {reason}
          </Label>
        </View>
      </Row>
      {status === 'signed_out' && (
        <Row>
          <Button
            compact
            secondary
            icon="person-circle-outline"
            title={text('الحساب', 'Account')}
            onPress={() => openPath('/account')}
          />
        </Row>
      )}
      {status === 'unavailable' && onRetry && (
        <Row>
          <Button compact secondary title={text('جرّب تاني', 'Try again')} onPress={onRetry} />
        </Row>
      )}
    </Section>
  );
}

/*
 * Lets a signed-in user allow or refuse two uses of AI, each with its own switch, status line and
 * error. Every row gets its consent state from a hook, by purpose and account, and passes a flip
 * of the switch to that consent's controller. Without an account there are no switches, only a
 * sentence saying that nothing is sent.
 */
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { ConsentPurpose } from '../../domain/cloud/consent/consent-lifecycle';
import { providerName } from '../../domain/cloud/consent/provider-name';
import { useAccountId } from '../../store/use-account-id';
import { type CloudConsent, useCloudConsent } from '../../store/use-cloud-consent';
import { ConsentFailure } from '../../ui/cloud/ConsentFailure';
import { Section } from '../../ui/controls/Section';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { SectionHead } from './SectionHead';

/** What the user lets AI see. */
export function AiSharing() {
  const { text } = useDisplay();
  return (
    <Section>
      <SectionHead
        icon="shield-checkmark-outline"
        title={text('مشاركة البيانات مع الـAI', 'Sharing data with the AI')}
      />
      <AiSharingControls />
    </Section>
  );
}

/**
 * The rows are mounted only once there is an account id, so their consent hooks never run without
 * an owner.
 */
function AiSharingControls() {
  const { text } = useDisplay();
  const ownerId = useAccountId();
  if (!ownerId) {
    return (
      <Label subtle size={14}>
        {text(
          'من غير حساب مفيش أي حاجة بتتبعت للـAI. وتقدر تسجّل تمرينك وأكلك على موبايلك عادي.',
          'Without an account, nothing is sent to AI. You can still log your training and food on your phone.',
        )}
      </Label>
    );
  }
  return (
    <>
      <ConsentRow
        purpose="coach"
        ownerId={ownerId}
        icon="chatbubbles"
        title={text('كيفو الذكي ورسايلك', 'Smart Kivo and your messages')}
        subtitle={text(
          'لما تسأل كيفو الذكي: رسايلك لكيفو، وخطط وجباتك، والأكل اللي عندك في البيت.',
          'When you ask Smart Kivo for help: your messages to Kivo, your meal plans and the food you have at home.',
        )}
      />
      <ConsentRow
        purpose="food_photo"
        ownerId={ownerId}
        icon="camera"
        title={text('صور الأكل ومراجعة طريقة الأداء', 'Food photos and form check')}
        subtitle={text(
          'الصور والفيديو بيتبعتوا للتحليل بس. سيرفرنا مش بيخزنهم، وبيحتفظ بالنتيجة بس. مزوّد الـAI بيمشي على سياسته هو.',
          "Photos and clips are sent for analysis only. Our server doesn't store them, only the result. The AI provider has its own policy.",
        )}
      />
      <Label subtle size={13}>
        {text(
          'اللي تقفله هنا، سيرفرنا مش بيبعته للـAI. واللي اتحفظ على موبايلك بيفضل لحد ما تمسحه.',
          "Our server doesn't send the AI anything that you turn off here. What's saved on your phone stays until you delete it.",
        )}
      </Label>
    </>
  );
}

type ConsentRowProps = {
  readonly purpose: ConsentPurpose;
  readonly ownerId: string;
  readonly icon: IconName;
  readonly title: string;
  readonly subtitle: string;
};

/**
 * The switch shows the desired value and the status line the granted one, and the two can differ
 * while a choice is being saved: desired on, not yet granted, reads "Saving your choice…". Without
 * a controller the switch is disabled. On an error the status line gives way, so that it doesn't
 * contradict the failure message.
 */
function ConsentRow({ purpose, ownerId, ...row }: ConsentRowProps) {
  const consent = useCloudConsent(purpose, ownerId);
  const { controller, snapshot } = consent;
  const status = useStatusText(consent);
  return (
    <View>
      <ToggleRow
        {...row}
        value={snapshot.desired}
        disabled={controller === null}
        onValueChange={(granted) => {
          // Tracked before the choice is saved, so the event counts what users chose, including
          // choices that then fail to save.
          track('ai_consent_changed', { purpose, granted });
          // The line below tells when it fails.
          controller?.setDesired(granted).catch(() => undefined);
        }}
      />
      <ConsentFailure consent={consent} />
      {!snapshot.error && (
        <Label subtle size={13} aria-live="polite">
          {status}
        </Label>
      )}
    </View>
  );
}

/**
 * The order matters, as each check relies on the ones before it. A missing provider means "no AI"
 * only after loading has succeeded; checked earlier, it could be mistaken for a server that didn't
 * answer.
 */
function useStatusText({ loaded, failed, provider, snapshot }: CloudConsent): string {
  const { name, text } = useDisplay();
  if (!loaded) return text('بنحمّل…', 'Loading…');
  if (failed) {
    return text('السيرفر مش متاح دلوقتي. جرّب بعدين.', "The server isn't working right now. Try again later.");
  }
  if (!provider) {
    return text(
      'الـAI مش متوصّل في النسخة دي، فمفيش حاجة بتتبعت.',
      'This version has no AI, so nothing is sent.',
    );
  }
  // Pending comes before granted: while a change is on its way, the granted value may still be the
  // old one, and "Turned off" would look as if the tap had been lost.
  if (snapshot.pending) return text('بنحفظ اختيارك…', 'Saving your choice…');
  if (!snapshot.granted) return text('مقفول', 'Turned off');
  // Reached only with a provider and a granted consent, so the line can name who gets the data.
  return `${text('مسموح', 'Allowed')} · ${name(providerName(provider))}`;
}

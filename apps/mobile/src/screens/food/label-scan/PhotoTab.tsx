/*
 * Draws the photo step of a label scan: consent, the picture, the buttons that pick one, the
 * reading button and what was read. It keeps no state itself. The photo, the extraction and the
 * actions come from useLabelPhoto, while busy comes from the shared scan state and locks the photo
 * buttons during a read or a save.
 */
import { Image } from 'expo-image';
import { useDisplay } from '../../../display/display-context';
import { providerName } from '../../../domain/cloud/consent/provider-name';
import { ConsentFailure } from '../../../ui/cloud/ConsentFailure';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { useLabelPhoto } from './use-label-photo';
import type { LabelScanState } from './use-label-scan';

export type PhotoTabProps = {
  readonly scan: LabelScanState;
  /**
   * The type follows whatever useLabelPhoto returns, so a field renamed in the hook fails to
   * compile here.
   */
  readonly photo: ReturnType<typeof useLabelPhoto>;
};

export function PhotoTab({ scan: { busy }, photo: label }: PhotoTabProps) {
  const { text } = useDisplay();
  // canRead already joins the photo with granted consent, so the reading button needs no check of
  // its own beyond it.
  const { consent, photo, extraction, canRead, read, choose, remove } = label;
  return (
    <>
      <Consent consent={consent} />
      {photo && (
        <Image
          source={photo.uri}
          contentFit="contain"
          accessibilityLabel={text('صورة الملصق اللي اخترتها', 'The label photo you chose')}
          style={{ width: '100%', height: 260, borderRadius: 16 }}
        />
      )}
      <Row style={{ alignItems: 'stretch', gap: 8 }}>
        <Button
          compact
          secondary
          icon="camera"
          title={text('صوّر الملصق', 'Take a photo of the label')}
          disabled={busy}
          onPress={() => choose('camera')}
          style={HALF}
        />
        <Button
          compact
          secondary
          title={text('اختار صورة', 'Choose a photo')}
          disabled={busy}
          onPress={() => choose('library')}
          style={HALF}
        />
      </Row>
      <Button
        icon="sparkles"
        title={text('اقرا الملصق', 'Read the label')}
        disabled={!canRead}
        busy={busy}
        onPress={read}
      />
      {extraction && (
        <Section>
          <Label subtle size={13}>
            {extraction.visibleText}
          </Label>
          {extraction.ambiguities.map((doubt) => (
            <Label key={doubt} size={14}>
              {doubt}
            </Label>
          ))}
        </Section>
      )}
      {photo && (
        <Button
          variant="ghost"
          title={text('شيل الصورة', 'Remove the photo')}
          disabled={busy}
          onPress={remove}
        />
      )}
    </>
  );
}

/** Without the user's word the photo stays on the phone. */
function Consent({ consent }: Pick<PhotoTabProps['photo'], 'consent'>) {
  const { provider, controller, snapshot, loaded, failed, reload } = consent;
  const { name, text } = useDisplay();
  const filled = useFilledText();
  // This test has to come first: until consent is loaded, a missing provider would wrongly read as
  // labels that can't be read at all.
  if (!loaded) return <Label subtle>{text('بنراجع…', 'Checking…')}</Label>;
  // With no provider there is nobody to name in the consent text, so the switch isn't offered and
  // typing is suggested instead. The retry button appears only when failed is set.
  if (!provider) {
    return (
      <>
        <Label subtle>
          {text(
            'مش قادرين نقرا الملصق دلوقتي. اكتب الأرقام من على العبوة.',
            "We can't read labels right now. Type the numbers from the pack.",
          )}
        </Label>
        {failed && (
          <Row>
            <Button compact variant="ghost" title={text('جرّب تاني', 'Try again')} onPress={reload} />
          </Row>
        )}
      </>
    );
  }
  // The switch shows the desired answer, whereas useLabelPhoto waits for the granted one with
  // nothing pending. A moved switch alone therefore doesn't allow a reading yet. It is locked
  // while a change is pending, so a second change can't be started from here before the first has
  // settled.
  return (
    <Section>
      <ToggleRow
        title={text(
          'موافق أبعت الصورة دي عشان الـAI يقرا الملصق',
          'I agree to send this photo so that AI can read the label',
        )}
        value={snapshot.desired}
        disabled={!controller || snapshot.pending}
        // The line below tells when it fails.
        onValueChange={(granted) => controller?.setDesired(granted).catch(() => undefined)}
      />
      <ConsentFailure consent={consent} />
      <Label subtle size={13}>
        {filled(
          'الصورة بتروح لـ{provider} عشان يقرا الملصق بس. راجع الأرقام قبل ما تسجّل.',
          'We send the photo to {provider} only to read the label. Check the numbers before you log them.',
          { provider: name(providerName(provider)) },
        )}
      </Label>
      <Row>
        <WhyLink id="aiConsent" />
      </Row>
    </Section>
  );
}

/**
 * Equal flex gives the two photo buttons the same width, whatever the length of their titles in
 * either language.
 */
const HALF = { flex: 1 };

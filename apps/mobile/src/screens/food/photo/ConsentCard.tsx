import { useDisplay } from '../../../display/display-context';
import { providerName } from '../../../domain/cloud/consent/provider-name';
import { ConsentFailure } from '../../../ui/cloud/ConsentFailure';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { LogTarget } from '../use-log-target';
import type { MealScan } from './use-meal-scan';

export type ScanPartProps = { readonly scan: MealScan; readonly target: LogTarget };

/** Nothing is sent before the user has said yes. */
export function ConsentCard({ scan: { consent, isSignedIn }, target: { onward } }: ScanPartProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const { controller, provider, snapshot, loaded, failed, reload } = consent;
  const search = (
    <Button
      compact
      secondary
      icon="search"
      title={text('دوّر بالاسم', 'Search instead')}
      onPress={() => openPath('/food-add', onward)}
    />
  );
  if (!isSignedIn) {
    return (
      <Section tone="raised">
        <Label>
          {text(
            'الـAI محتاج حساب. البحث شغّال من غير حساب.',
            'To use AI, you need an account. Search works without one.',
          )}
        </Label>
        <Row wrap>
          <Button
            compact
            icon="person-circle-outline"
            title={text('الحساب', 'Account')}
            onPress={() => openPath('/account', { new: 1 })}
          />
          {search}
        </Row>
      </Section>
    );
  }
  if (loaded && !provider) {
    return (
      <Section tone="raised">
        <Label>
          {text(
            'الـAI مش متاح دلوقتي. دوّر على الأكلة وسجّلها.',
            "AI isn't available right now. Search for the food and log it.",
          )}
        </Label>
        <Row wrap>
          {search}
          {failed && (
            <Button compact variant="ghost" title={text('جرّب تاني', 'Try again')} onPress={reload} />
          )}
        </Row>
      </Section>
    );
  }
  return (
    <Section tone="raised">
      <ToggleRow
        title={text(
          'ابعت الصورة أو الوصف للـAI عشان يتعرّف على الأكل',
          'Send the photo or description to the AI, so that it can recognise the food',
        )}
        value={snapshot.desired}
        disabled={!controller}
        // The line below tells when it fails.
        onValueChange={(granted) => controller?.setDesired(granted).catch(() => undefined)}
        testID="photo.consent"
      />
      <ConsentFailure consent={consent} />
      <Label subtle size={13}>
        {provider
          ? filled(
              'الصورة أو الوصف بيروح لـ{provider} عشان يتعرّف على الأكل. الصورة مش بتتحفظ في سجلك.',
              "Your photo or description goes to {provider} for analysis. The photo isn't kept in your log.",
              { provider: name(providerName(provider)) },
            )
          : text('بنراجع…', 'Checking…')}
      </Label>
      <Row>
        <WhyLink id="aiConsent" />
      </Row>
    </Section>
  );
}

/*
 * Shows the third step of the check-in, where photos can go to an AI provider. It picks one of
 * three views from the user's age, the sign-in and whether a provider is known, and puts notices
 * and progress below whichever was picked. The offer joins the consent switch, the text on what is
 * sent and the button that starts the analysis; all of them read the same work object, which the
 * screen passes to the other steps too.
 */
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { AiProvider } from '../../domain/cloud/consent/consents';
import { providerName } from '../../domain/cloud/consent/provider-name';
import { isMinor } from '../../domain/person/body/age';
import { sentBaseline } from '../../domain/progress/physique/physique-baseline';
import { useAppState } from '../../store/app-context';
import { PhotoPrivacyLink } from '../../ui/body/PhotoPrivacy';
import { ConsentFailure } from '../../ui/cloud/ConsentFailure';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import { formatDate } from '../../ui/dates';
import { Row } from '../../ui/layout/Row';
import { openPath } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import type { StepProps } from './TakePhotos';
import { ToldNotice } from './ToldNotice';

/** What an AI makes of the photos, for adults who ask for it. */
export function AnalysisStep({ work, baseline }: StepProps) {
  const { text } = useDisplay();
  // Age is worked out against the current time on each run of the selector, so an eighteenth
  // birthday needs no stored change to count.
  const isUnderAge = useAppState((state) => isMinor(state, new Date().toISOString()));
  const { consent, isSignedIn } = work.analysis;
  // The order of the cases matters. Age comes first, so a minor gets the adults-only text even
  // when signed in with a provider at hand. The offer needs both a sign-in and a provider, because
  // its text names who receives the photos; whatever is left falls to Unavailable.
  return (
    <View style={{ gap: 12 }}>
      <View>
        <SectionTitle size={20} title={text('٣. تحليل بموافقتك', '3. Analysis, with your OK')} />
        <PhotoPrivacyLink />
      </View>
      {isUnderAge ? (
        <AdultsOnly />
      ) : isSignedIn && consent.provider ? (
        <Offer work={work} baseline={baseline} provider={consent.provider} />
      ) : (
        <Unavailable analysis={work.analysis} />
      )}
      <ToldNotice told={work.told} at="analysis" />
      {work.busy === 'analyzing' && (
        <Section role="status" aria-live="polite">
          <Label weight="semibold">{text('بنحلّل صورك…', 'Looking at your photos…')}</Label>
        </Section>
      )}
    </View>
  );
}

function AdultsOnly() {
  const { text } = useDisplay();
  return (
    <Section>
      <Label>
        {text(
          'تحليل الصور متاح من سن ١٨. تقدر تحفظ الصور وتقارن بعينك.',
          'Photo analysis is for people 18 and over. You can still save the photos and compare them yourself.',
        )}
      </Label>
    </Section>
  );
}

/**
 * Reached when the user is signed out or no provider is known. Being signed out decides the text,
 * even if loading the consent failed as well. The buttons are independent: signed out with a
 * failed load shows both Account and Try again, signed in with a failed load shows only Try again,
 * and signed in without a failure shows neither.
 */
function Unavailable({ analysis: { consent, isSignedIn } }: Pick<StepProps['work'], 'analysis'>) {
  const { text } = useDisplay();
  return (
    <Section>
      <Label weight="semibold">
        {text('تحليل الـAI مش متاح دلوقتي', "AI analysis isn't available right now")}
      </Label>
      <Label subtle size={14}>
        {isSignedIn
          ? text(
              'السيرفر مش متاح دلوقتي. احفظ الصور وقارن بعينك في «صور ومقاسات».',
              "Our server isn't working right now. Save the photos and compare them yourself under “Photos & measurements”.",
            )
          : text(
              'التحليل محتاج تسجيل دخول، بس تقدر تحفظ الصور وتقارن بعينك.',
              'You need to sign in for the analysis. You can still save the photos and compare them yourself.',
            )}
      </Label>
      <Row wrap>
        {!isSignedIn && (
          <Button
            compact
            secondary
            icon="person-circle-outline"
            title={text('الحساب', 'Account')}
            onPress={() => openPath('/account')}
          />
        )}
        {consent.failed && (
          <Button compact secondary title={text('جرّب تاني', 'Try again')} onPress={consent.reload} />
        )}
      </Row>
    </Section>
  );
}

/**
 * The switch is locked until consent has a controller. The button needs at least one photo taken,
 * the switch on and no work of any kind under way: busy with something other than 'analyzing'
 * disables it without showing it as busy.
 */
function Offer({ work, baseline, provider }: StepProps & { readonly provider: AiProvider }) {
  const { text } = useDisplay();
  const { analysis, taken, busy, isComparing, analyze } = work;
  const { consent, isOn, setAllowed } = analysis;
  // Only steers what this card says: the button title and the date in the notice. analyze() is
  // handed the whole baseline, so keep this rule in step with what the analysis really sends. With
  // the comparison switched off it is null, and the notice mentions only the new photos.
  const compared = isComparing ? sentBaseline(baseline) : null;
  return (
    <>
      <Section>
        <ToggleRow
          title={text('ابعت الصور للـAI يحلّلها', 'Send the photos to AI for analysis')}
          value={isOn}
          disabled={!consent.controller}
          onValueChange={setAllowed}
          testID="physique.consent"
        />
        <ConsentFailure consent={consent} />
        <WhatIsSent provider={provider} comparedWith={compared?.check.date} />
      </Section>
      <Button
        icon="sparkles"
        title={compared ? text('حلّل وقارن', 'Analyse and compare') : text('حلّل صوري', 'Analyse my photos')}
        busy={busy === 'analyzing'}
        disabled={taken.length === 0 || !isOn || busy !== undefined}
        onPress={() => analyze(baseline)}
        testID="physique.analyze"
      />
    </>
  );
}

type WhatIsSentProps = {
  readonly provider: AiProvider;
  /** The day of the earlier photos, if they go too. */
  readonly comparedWith: string | undefined;
};

/** It stays in sight once the user has agreed: to whom the photos go, and what goes with them. */
function WhatIsSent({ provider, comparedWith }: WhatIsSentProps) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  const receiver = name(providerName(provider));
  // The second line has two forms: without an earlier date it names only the photos taken here,
  // with one it adds the photos from that day. If other data is ever sent along, this text must
  // change with it, since users agree on the strength of it.
  const lines = [
    text('للي سنه ١٨ أو أكتر بس، عشان جسمك بيبان في الصور.', 'Adults only (18+). The photos show your body.'),
    comparedWith === undefined
      ? filled(
          'اللي بيروح لـ{provider}: الصور اللي صوّرتها هنا، ومعاها هدفك وخبرتك في التمرين، ونوعك وهدف وزنك لو كتبتهم.',
          'What {provider} gets: the photos you took here, your training goal and experience, and, if you gave them, your sex and weight goal.',
          { provider: receiver },
        )
      : filled(
          'اللي بيروح لـ{provider}: الصور اللي صوّرتها هنا وصور {date}، ومعاها هدفك وخبرتك في التمرين، ونوعك وهدف وزنك لو كتبتهم.',
          'What {provider} gets: the photos you took here and those from {date}, your training goal and experience, and, if you gave them, your sex and weight goal.',
          { provider: receiver, date: formatDate(comparedWith, locale, timezone) },
        ),
    text(
      'سيرفرنا مش بيحفظ الصور، وشركة الـAI بتمشي على سياسة الخصوصية بتاعتها. النتيجة بتتحفظ على موبايلك.',
      "Our server doesn't keep the photos; the AI provider has its own privacy policy. The result is saved on your phone.",
    ),
    text('دي نفس موافقة صور الأكل.', 'This is the same consent as for food photos.'),
  ];
  // Each line serves as its own key, so no two of them may read the same.
  return (
    <View style={{ gap: 6 }}>
      {lines.map((line) => (
        <Label key={line} subtle size={13}>
          {line}
        </Label>
      ))}
    </View>
  );
}

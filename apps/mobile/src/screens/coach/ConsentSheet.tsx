import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { providerName } from '../../domain/cloud/consent/provider-name';
import { accountNeeded } from '../../domain/training/plans/plan-needed';
import { useAppState } from '../../store/app-context';
import { useAccountId } from '../../store/use-account-id';
import { Button } from '../../ui/controls/Button';
import { GroupLabel } from '../../ui/controls/GroupLabel';
import { TintBox } from '../../ui/controls/TintBox';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import { Icon } from '../../ui/icon/Icon';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { openPath } from '../../ui/open-path';
import { Sheet } from '../../ui/page/Sheet';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';
import type { CoachTalk } from './use-coach-talk';

export type ConsentSheetProps = {
  readonly visible: boolean;
  readonly talk: CoachTalk;
  readonly onClose: () => void;
};

/** What an AI would get, who runs it, and the user's yes or no. */
export function ConsentSheet({ visible, talk, onClose }: ConsentSheetProps) {
  const { name, text } = useDisplay();
  const { consent, turn, isAiOn, isBusy } = talk;
  const { controller, snapshot } = consent;
  const set = (isWanted: boolean) => {
    if (!isWanted) talk.dropAiAnswer();
    // The lines on the page tell when it fails.
    controller?.setDesired(isWanted).catch(() => undefined);
  };
  const isSignedIn = useAccountId() !== null;
  const account = useAppState(accountNeeded);
  const send = () => {
    onClose();
    talk.askAi(turn.message);
  };
  return (
    <Sheet
      visible={visible}
      title={text('كيفو الذكي (AI)', 'Smart Kivo (AI)')}
      onClose={onClose}
      footer={
        <>
          {isSignedIn ? (
            <Button
              icon="sparkles"
              title={text('ابعت لكيفو الذكي', 'Send to Smart Kivo')}
              disabled={!isAiOn || !turn.message || isBusy}
              onPress={send}
            />
          ) : (
            <Button
              icon="person"
              title={name(account.button)}
              onPress={() => {
                onClose();
                openPath('/account', { new: 1 });
              }}
            />
          )}
          <Button
            variant="ghost"
            title={text('مش دلوقتي، خلّي طلبي على موبايلي', 'Not now, keep my message on my phone')}
            onPress={onClose}
          />
        </>
      }
    >
      <Sent />
      <GroupLabel>{text('لمين؟', 'Who gets your data?')}</GroupLabel>
      {isSignedIn ? (
        <Provider consent={consent} />
      ) : (
        <Label>
          {text('عشان تستخدم كيفو الذكي، اعمل حساب الأول.', 'You need an account to use Smart Kivo.')}
        </Label>
      )}
      <TintBox>
        <ToggleRow
          title={text(
            'موافق إن طلبي والبيانات دي يروحوا لمزوّد الـAI لما كيفو يحتاج مساعدته عشان يفهمني.',
            'I agree that my request and this data go to the AI provider when Kivo needs its help to understand me.',
          )}
          value={snapshot.desired}
          disabled={!controller}
          onValueChange={set}
          testID="coach.consent"
        />
      </TintBox>
      <Label subtle size={12}>
        {text(
          'لو سحبت موافقتك، مش هنبعت طلبات جديدة. اللي اتبعت قبل كده مش هنقدر نرجّعه.',
          "If you withdraw your consent, we send nothing new. What was already sent can't be taken back.",
        )}
      </Label>
    </Sheet>
  );
}

function Sent() {
  const { text } = useDisplay();
  return (
    <View style={{ gap: 10 }}>
      <GroupLabel>{text('إيه اللي بيتبعت؟', 'What is sent?')}</GroupLabel>
      <SentItem icon="chatbubble-outline" text={text('طلبك', 'Your request')} />
      <SentItem
        icon="barbell-outline"
        text={text(
          'سنك وبرنامجك وأجهزتك وأماكنك، وخلاصة صور المتابعة',
          'Your age, program, equipment and places, and the results of your photo check-ins',
        )}
      />
      <SentItem
        icon="nutrition-outline"
        text={text(
          'أكلك وأهدافك وحساسيتك من الأكل، وأي حاجة قلتهالنا عن الألم أو الإصابات أو الحمل أو الرضاعة',
          'Your diet, targets and allergies, and anything you told us about pain, injuries, pregnancy or breastfeeding',
        )}
      />
      <Label subtle size={13}>
        {text('الصور نفسها عمرها ما بتتبعت من الشات.', 'The photos themselves are never sent from the chat.')}
      </Label>
    </View>
  );
}

function SentItem({ icon, text }: { readonly icon: IconName; readonly text: string }) {
  const { muted } = useTheme();
  return (
    <Row style={{ alignItems: 'flex-start', gap: 12 }}>
      <Icon name={icon} size={20} color={muted} />
      <Label size={15} weight="semibold" style={{ flex: 1 }}>
        {text}
      </Label>
    </Row>
  );
}

function Provider({ consent: { provider, loaded } }: Pick<CoachTalk, 'consent'>) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  if (provider) {
    return (
      <Label weight="semibold">
        {filled('البيانات دي هتروح لـ{provider}', 'This data goes to {provider}', {
          provider: name(providerName(provider)),
        })}
      </Label>
    );
  }
  return (
    <Label>
      {loaded
        ? text(
            'الـAI مش شغّال دلوقتي، بس كيفو يقدر يعمل التعديلات المعتادة من على موبايلك.',
            "The AI isn't working right now. Kivo can still make the usual changes without it.",
          )
        : text('بنتأكد من مزوّد الـAI…', 'Checking the AI provider…')}
    </Label>
  );
}

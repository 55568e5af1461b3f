import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { MascotMood } from '../../domain/basics/mascot-moods';
import { useAccountId } from '../../store/use-account-id';
import { Bubble } from '../../ui/coach/Bubble';
import { LitMascot } from '../../ui/coach/LitMascot';
import { GroupLabel } from '../../ui/controls/GroupLabel';
import { useKivoOn } from '../../ui/guide/persona';
import { IconDisc } from '../../ui/icon/IconDisc';
import { Row } from '../../ui/layout/Row';
import { MenuCard } from '../../ui/menu/MenuCard';
import { MenuRow } from '../../ui/menu/MenuRow';
import { PROFILE_VIOLET } from '../../ui/menu/profile-violet';
import { openPath } from '../../ui/open-path';

export type FirstOpenProps = {
  readonly mood: MascotMood;
  /** He stands still once somebody writes. */
  readonly isActive: boolean;
  /** A sentence about a pain is begun below. */
  readonly asksForPain: boolean;
};

/** Before anything was ever said: who this is. */
export function FirstOpen({ mood, isActive, asksForPain }: FirstOpenProps) {
  const { text } = useDisplay();
  const isKivoOn = useKivoOn();
  return (
    <View testID="coach.first-open" style={{ gap: 12 }}>
      <Row style={{ alignItems: 'flex-end', gap: 10 }}>
        {isKivoOn ? (
          <LitMascot mood={mood} size={90} animated={!isActive} />
        ) : (
          <IconDisc name="chatbubbles" size={56} />
        )}
        <Bubble style={{ flex: 1 }}>
          {asksForPain
            ? text(
                'سلامتك! إيه اللي بيوجعك؟ اختاره من هنا أو اكتبه تحت، وابعته. مفيش حاجة هتتغيّر غير لما توافق.',
                "I'm sorry to hear that. What hurts? Pick it here or type it below, and send it. Nothing changes until you agree.",
              )
            : text(
                'أهلاً! قولّي بكلامك أساعدك في إيه. هوريك أي تعديل الأول، ومفيش حاجة بتتغيّر غير لما توافق.',
                "Hi! Tell me what you need in your own words. I'll show you any change first; nothing changes until you agree.",
              )}
        </Bubble>
      </Row>
    </View>
  );
}

/** Below what can be asked: nobody has to choose one of them first. */
export function WhoAnswers({ isAiOn, onAi }: { readonly isAiOn: boolean; readonly onAi: () => void }) {
  const { text } = useDisplay();
  const isSignedIn = useAccountId() !== null;
  return (
    <View style={{ gap: 12 }}>
      <GroupLabel>{text('مين بيرد عليك؟', 'Who answers you?')}</GroupLabel>
      <MenuCard testID="coach.who-answers">
        <MenuRow
          icon="phone-portrait-outline"
          title={text('موبايلك نفسه', 'Your phone itself')}
          subtitle={text(
            'مدة التمرين، العضلات، العدّات، الأجهزة… من غير نت ولا AI',
            'Time, muscles, reps, equipment… without internet or AI',
          )}
        />
        <AiRow
          isOn={isAiOn}
          subtitle={
            isSignedIn
              ? text('للطلبات الأصعب، وبموافقتك بس', 'For harder requests, and only with your consent')
              : text('للطلبات الأصعب • محتاج حساب', 'For harder requests • needs an account')
          }
          onPress={onAi}
        />
        <MenuRow
          icon="person-outline"
          title={text('مدربك الشخصي', 'Your trainer')}
          subtitle={text(
            'مدرب حقيقي تضيفه بكود دعوة • مش كيفو',
            'A real person you add with an invite code • not Kivo',
          )}
          onPress={() => openPath('/coach-access')}
        />
      </MenuCard>
    </View>
  );
}

type AiRowProps = { readonly isOn: boolean; readonly subtitle: string; readonly onPress: () => void };

/** Leads to the consent for the AI. */
export function AiRow({ isOn, subtitle, onPress }: AiRowProps) {
  const { text } = useDisplay();
  return (
    <MenuRow
      icon="sparkles"
      color={PROFILE_VIOLET}
      title={text('كيفو الذكي (AI)', 'Smart Kivo (AI)')}
      subtitle={subtitle}
      value={isOn ? text('شغّال', 'On') : text('مقفول', 'Off')}
      onPress={onPress}
    />
  );
}

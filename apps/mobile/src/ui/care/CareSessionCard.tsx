import {
  CARE_GREEN_MAX_PAIN,
  careCheckInFor,
  careSessionCheck,
  type WorkoutSession,
  withCareCheckIn,
  withGentleCareDay,
} from '@velmo/training-engine';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { type CareSessionAdvice, careSessionAdvice } from '../../domain/training/care/care-session-advice';
import { useAppActions, useAppState } from '../../store/app-context';
import { PainScale } from '../choices/PainScale';
import { Button } from '../controls/Button';
import { Divider } from '../controls/Divider';
import { Section } from '../controls/Section';
import { useLocaleText } from '../guide/use-locale-text';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { isSaved } from '../plan/is-saved';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';
import { useTheme } from '../theme/use-theme';
import { useNow } from '../use-now';
import { CareLine } from './CareLine';
import { CareReviewBadge } from './CareReviewBadge';
import { SessionStop } from './SessionStop';

export type CareSessionCardProps = {
  readonly session: WorkoutSession;
  /** Finishes the session without asking for the pain after it. */
  readonly onEnd: () => void;
};

/** Opens a care session: asks for the pain and for warning signs, then says what to make of the answer. */
export function CareSessionCard({ session, onEnd }: CareSessionCardProps) {
  const careCheckIns = useAppState((state) => state.careCheckIns) ?? [];
  const now = useNow();
  const advice = careSessionAdvice({ careCheckIns }, session, now);
  // Once for them all, by the drill that the session is about. Later the first row to tick needs the room.
  const [drill] = session.plan.blocks;
  return (
    <>
      {advice === 'ask' && <Questions sessionId={session.id} />}
      {advice === 'stop' && <SessionStop sessionId={session.id} onEnd={onEnd} />}
      {advice !== 'ask' && advice !== 'stop' && (
        <Advice
          advice={advice}
          sessionId={session.id}
          pain={careCheckInFor({ careCheckIns }, session.id)?.painBefore ?? 0}
          onEnd={onEnd}
        />
      )}
      {drill && advice === 'ask' && <CareReviewBadge kind="drill" id={drill.exerciseId} />}
    </>
  );
}

function Questions({ sessionId }: { readonly sessionId: string }) {
  const { largeMode, text } = useDisplay();
  const { success } = useTheme();
  const shown = useLocaleText();
  const { update } = useAppActions();
  const areas = useAppState(({ profile }) => profile.careMode?.areas) ?? [];
  const [pain, setPain] = useState<number | null>(null);
  const answer = (redFlag: boolean) => {
    const checkIn = {
      sessionId,
      atUtc: new Date().toISOString(),
      painBefore: pain ?? 0,
      painAfter: null,
      redFlag,
    };
    isSaved(update((state) => withCareCheckIn(state, checkIn)));
  };
  return (
    <Section style={{ padding: 16, borderWidth: 1, borderColor: success }}>
      <Label bold size={20} role="heading">
        {text('قبل ما تبدأ: ألمك دلوقتي كام؟', 'Before you start: how much pain right now?')}
      </Label>
      <PainScale value={pain} onPick={setPain} />
      <Divider />
      <Label size={17} weight="medium">
        {shown(careSessionCheck(areas))}
      </Label>
      {/* Equally wide: a larger "No" would answer for the user. */}
      <Row style={{ alignItems: 'stretch', gap: 10 }}>
        <Button
          // In large text the words need its room.
          icon={largeMode ? undefined : 'checkmark'}
          title={text('لأ، يلا نبدأ', "No, let's start")}
          disabled={pain === null}
          onPress={() => answer(false)}
          style={HALF}
        />
        <Button variant="danger" title={text('أيوه', 'Yes')} onPress={() => answer(true)} style={HALF} />
      </Row>
      {pain === null && (
        <Label center subtle size={13}>
          {text('الأول اختار رقم للألم', 'First choose a number for your pain')}
        </Label>
      )}
    </Section>
  );
}

const HALF = { flex: 1, paddingHorizontal: 12 };

function Advice({
  advice,
  sessionId,
  pain,
  onEnd,
}: Pick<CareSessionCardProps, 'onEnd'> & {
  readonly advice: Exclude<CareSessionAdvice, 'ask' | 'stop'>;
  readonly sessionId: string;
  /** Before the session. */
  readonly pain: number;
}) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const { error, success } = useTheme();
  const { update } = useAppActions();
  const makeGentle = () => {
    isSaved(update((state) => withGentleCareDay(state, sessionId, new Date().toISOString())));
  };
  return (
    <Section style={{ padding: 16 }}>
      {advice === 'rest' && (
        <Today
          icon="alert-circle"
          color={error}
          message={text(
            'ألمك شديد جداً النهارده. الأحسن ترتاح وتتخطى الجلسة؛ ولو فضل كده، روح لدكتور.',
            "Your pain is very high today. It's best to rest and skip the session; if it stays this high, see a doctor.",
          )}
        >
          <Button icon="bed" title={text('اقفل الجلسة وارتاح', 'End the session and rest')} onPress={onEnd} />
        </Today>
      )}
      {(advice === 'offer' || advice === 'offer_after_flare') && (
        <Today
          icon="information-circle"
          message={
            advice === 'offer'
              ? text(
                  'ألمك عالي شوية النهارده. خلّيه يوم هادي: مجموعة واحدة من كل تمرين ومشي أقل.',
                  'Your pain is fairly high today. Make it a gentle day: one set of each exercise and less walking.',
                )
              : text(
                  'الألم زاد بعد الجلسة اللي فاتت. خلّي النهارده يوم هادي: مجموعة واحدة من كل تمرين ومشي أقل.',
                  'Pain went up after your last session. Make today a gentle day: one set of each exercise and less walking.',
                )
          }
        >
          <Button
            secondary
            icon="leaf"
            title={text('خلّي النهارده هادي', 'Make today gentle')}
            onPress={makeGentle}
          />
        </Today>
      )}
      {advice === 'gentle' && (
        <CareLine icon="leaf" color={success}>
          {text(
            'يوم هادي: مجموعة واحدة من كل تمرين ومشي أقصر.',
            'Gentle day: one set of each exercise and a shorter walk.',
          )}
        </CareLine>
      )}
      <CareLine icon="medkit">
        {pain > CARE_GREEN_MAX_PAIN
          ? filled(
              'الألم {pain} من ١٠ دلوقتي، فخلّي الحركة صغيرة وبطيئة. وقّف التمرين ودوس «بيوجعني» لو الألم زاد عن كده أو بقى حاد أو نزل لدراعك أو رجلك أو حسيت بتنميل.',
              'Your pain is {pain} out of 10 now, so keep each movement small and slow. If it goes up, turns sharp or travels down an arm or leg, or if you feel tingling, stop the exercise and tap “It hurts”.',
              { pain },
            )
          : text(
              'اتحرك بالراحة على قد ما يريّحك. وجع خفيف لحد ٣ من ١٠ مقبول. وقّف التمرين لو الألم بقى حاد أو نزل لدراعك أو رجلك أو حسيت بتنميل، ودوس «بيوجعني».',
              'Move slowly in a comfortable range. Mild discomfort up to 3 out of 10 is fine. If pain turns sharp or travels down an arm or leg, or you feel tingling, stop the exercise and tap “It hurts”.',
            )}
      </CareLine>
    </Section>
  );
}

/** What today's pain means, and what can be done about it. */
function Today({
  icon,
  color,
  message,
  children,
}: {
  readonly icon: IconName;
  readonly color?: string | undefined;
  readonly message: string;
  readonly children: ReactNode;
}) {
  const { ink } = useTheme();
  return (
    <>
      <View role="alert" aria-live="polite">
        <Row style={{ alignItems: 'flex-start', gap: 10 }}>
          <Icon name={icon} size={22} color={color ?? ink} />
          <Label size={17} weight="semibold" style={{ flex: 1 }}>
            {message}
          </Label>
        </Row>
      </View>
      {children}
      <Divider />
    </>
  );
}

/*
 * Stands at the head of a care session and shows either the opening questions or the advice that
 * follows from the answers. Which one is decided by careSessionAdvice from the stored check-ins,
 * so the card holds no flag of its own for having been answered. Questions collects a pain number
 * and a yes or no on warning signs and writes both to the state as a check-in; the pain that
 * Advice words its text by is read back from there.
 */
import {
  CARE_GREEN_MAX_PAIN,
  careCheckInFor,
  careSessionCheck,
  type WorkoutSession,
} from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { careSessionAdvice } from '../../domain/training/care/care-session-advice';
import { withCareAnswers } from '../../domain/workout/live/care-answers';
import { useAppActions, useAppState } from '../../store/app-context';
import { PainScale } from '../choices/PainScale';
import { Button } from '../controls/Button';
import { Divider } from '../controls/Divider';
import { Section } from '../controls/Section';
import { useLocaleText } from '../guide/use-locale-text';
import { Row } from '../layout/Row';
import { isSaved } from '../plan/is-saved';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';
import { useTheme } from '../theme/use-theme';
import { CareLine } from './CareLine';
import { CareReviewBadge } from './CareReviewBadge';

/** Opens a care session: asks for the pain and for warning signs, then says what to mind with the answer. */
export function CareSessionCard({ session }: { readonly session: WorkoutSession }) {
  const careCheckIns = useAppState((state) => state.careCheckIns) ?? [];
  const advice = careSessionAdvice({ careCheckIns }, session);
  // Once, before the very first session; the pages of the areas keep it.
  const area = useAppState(({ profile }) => profile.careMode?.areas[0]);
  // The pain falls back to 0 when this session has no check-in, so that Advice still has a number
  // to compare.
  if (advice !== 'ask') {
    return (
      <Advice
        isGentle={advice === 'gentle'}
        pain={careCheckInFor({ careCheckIns }, session.id)?.painBefore ?? 0}
      />
    );
  }
  return (
    <>
      <Questions sessionId={session.id} />
      {area && careCheckIns.length === 0 && <CareReviewBadge kind="program" id={area} />}
    </>
  );
}

function Questions({ sessionId }: { readonly sessionId: string }) {
  const { largeMode, text } = useDisplay();
  const { success } = useTheme();
  const shown = useLocaleText();
  const { update } = useAppActions();
  const care = useAppState(({ profile }) => profile.careMode);
  // Picked once when the questions open and then kept; worked out on each render, the question
  // could change with the time or the state while the user reads it.
  const [check] = useState(() => careSessionCheck(care, new Date().toISOString()));
  // Null means that no number is picked yet, which differs from a picked 0: the No button stays
  // disabled for null and works for 0.
  const [pain, setPain] = useState<number | null>(null);
  // A yes can be given without a pain number and is then stored with painBefore 0, so a 0 beside a
  // red flag need not be a rating by the user.
  const answer = (redFlag: boolean) => {
    // The pain after the session is still unknown here; null marks it as not told, where 0 would
    // claim no pain.
    const checkIn = {
      sessionId,
      atUtc: new Date().toISOString(),
      painBefore: pain ?? 0,
      painAfter: null,
      redFlag,
    };
    isSaved(update((state) => withCareAnswers(state, checkIn)));
  };
  return (
    <Section style={{ padding: 16, borderWidth: 1, borderColor: success }}>
      <Label bold size={20} role="heading">
        {text('قبل ما تبدأ: ألمك دلوقتي كام؟', 'Before you start: how much pain right now?')}
      </Label>
      <PainScale value={pain} onPick={setPain} />
      <Divider />
      <Label size={17} weight="medium">
        {shown(check)}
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

/**
 * Shared by both buttons so that neither grows past the other; flex 1 splits the row evenly.
 */
const HALF = { flex: 1, paddingHorizontal: 12 };

/**
 * A gentle session has two explanations: with pain above the limit now it is put down to today,
 * otherwise to the pain last time.
 */
function Advice({ isGentle, pain }: { readonly isGentle: boolean; readonly pain: number }) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const { success } = useTheme();
  // A pain equal to the limit does not count as hurting. The text for little pain names 3 out of
  // 10 in fixed words, so it has to be looked at whenever the constant changes.
  const hurts = pain > CARE_GREEN_MAX_PAIN;
  return (
    <Section style={{ padding: 16 }}>
      {isGentle && (
        <CareLine icon="leaf" color={success}>
          {hurts
            ? text(
                'جلسة أهدى وأقصر النهارده: مجموعة واحدة من كل تمرين.',
                'A gentler, shorter session today: one set of each exercise.',
              )
            : text(
                'جلسة أهدى وأقصر عشان ألمك المرة اللي فاتت: مجموعة واحدة من كل تمرين.',
                'A gentler, shorter session because of your pain last time: one set of each exercise.',
              )}
        </CareLine>
      )}
      <CareLine icon="medkit">
        {hurts
          ? filled(
              'الألم {pain} من ١٠ دلوقتي، فخلّي الحركة صغيرة وبطيئة. وقّف التمرين ودوس «بيوجعني» لو الألم زاد عن كده أو بقى حاد أو سمّع في مكان تاني أو حسيت بتنميل.',
              'Your pain is {pain} out of 10 now, so keep each movement small and slow. If the pain goes up, turns sharp or spreads, or if you feel numbness or tingling, stop the exercise and tap “It hurts”.',
              { pain },
            )
          : text(
              'اتحرك بالراحة على قد ما يريّحك. وجع خفيف لحد ٣ من ١٠ مقبول. وقّف التمرين لو الألم بقى حاد أو سمّع في مكان تاني أو حسيت بتنميل، ودوس «بيوجعني».',
              'Move slowly in a comfortable range. Mild discomfort up to 3 out of 10 is fine. If pain turns sharp or spreads, or you feel numbness or tingling, stop the exercise and tap “It hurts”.',
            )}
      </CareLine>
    </Section>
  );
}

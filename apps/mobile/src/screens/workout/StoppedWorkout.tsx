/*
 * Shows one of two pages once a workout has been stopped: the warning for a red-flag sign, or
 * advice to rest when pain was the reason. The state as a whole decides which, while the check-in
 * stored for this session supplies the pain figure and decides whether the question can be asked
 * again. Asking again first takes that check-in out of the state and then starts the same plan
 * anew.
 */
import {
  CARE_STOP_PAIN,
  careCheckInFor,
  isTrainingStopped,
  type WorkoutSession,
} from '@velmo/training-engine';
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import { withoutCheckIn } from '../../domain/training/care/setup-sign';
import { useAppActions, useAppState } from '../../store/app-context';
import { AmbulanceCall } from '../../ui/care/AmbulanceCall';
import { StopCard } from '../../ui/care/StopCard';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { Section } from '../../ui/controls/Section';
import { TextLink } from '../../ui/controls/TextLink';
import { DockedPage } from '../../ui/page/DockedPage';
import { isSaved } from '../../ui/plan/is-saved';
import { Bullet } from '../../ui/text/Bullet';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';

/** In the place of a workout that a warning sign or too much pain has just closed: what to do now. */
export function StoppedWorkout({ session }: { readonly session: WorkoutSession }) {
  const { name, text } = useDisplay();
  const { startWorkout, update } = useAppActions();
  // Looks at the whole state, not at this session: a sign that was told elsewhere also brings up
  // the warning here.
  const hasSign = useAppState(isTrainingStopped);
  // May be missing. The pain page then shows CARE_STOP_PAIN as the figure, and there is no link
  // back to the question.
  const toldHere = useAppState((state) => careCheckInFor(state, session.id));
  // Replaces the page instead of going back, so the stopped workout does not stay behind in the
  // history.
  const leave = () => router.replace('/');
  const askAgain = async () => {
    // The removal has to be saved before the new start. If it fails, everything stays as it was,
    // and no workout starts while the old answer is still in the state.
    if (!(await isSaved(update((state) => withoutCheckIn(state, session.id))))) return;
    // Nothing was done before the question.
    await isSaved(startWorkout(session.plan));
  };
  // A sign that was told elsewhere is taken back there.
  const askedAgain = toldHere && toldHere.redFlag === hasSign && (
    <TextLink
      role="button"
      tone="muted"
      title={text('دُست بالغلط؟ ارجع للسؤال', 'Tapped by mistake? Back to the question')}
      onPress={askAgain}
    />
  );
  // The way back to the question is passed to either page as children; where it does not apply it
  // is undefined or false, which React draws as nothing. With a stopping sign in the state and a
  // check-in here without one, for example, the warning appears without the link.
  return (
    <DockedPage gap={16} title={name(session.plan.title)} onBack={leave}>
      {hasSign ? (
        <Sign onClose={leave}>{askedAgain}</Sign>
      ) : (
        <Pain pain={toldHere?.painBefore ?? CARE_STOP_PAIN} onClose={leave}>
          {askedAgain}
        </Pain>
      )}
    </DockedPage>
  );
}

/**
 * What both pages share: one way to close, and room for the link under their buttons.
 */
type FaceProps = { readonly onClose: () => void; readonly children: ReactNode };

function Sign({ onClose, children }: FaceProps) {
  const { text } = useDisplay();
  return (
    <Notice
      calm
      strong
      tone="error"
      text={text(
        'قفلنا الجلسة. الأعراض الجديدة دي لازم دكتور يشوفها. لو شديدة أو جت فجأة، كلّم الإسعاف (١٢٣ في مصر) أو روح الطوارئ. وضع العناية متوقف لحد ما تجاوب على أسئلة الأمان تاني.',
        "We've ended this session. A new symptom like this needs a doctor. If it's severe or sudden, call emergency services (123 in Egypt) or go to an emergency department. Care mode stays paused until you answer the safety questions again.",
      )}
    >
      <Button title={text('تمام', 'OK')} onPress={onClose} />
      <AmbulanceCall />
      {children}
    </Notice>
  );
}

function Pain({ pain, onClose, children }: FaceProps & { readonly pain: number }) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const { muted } = useTheme();
  // Without care mode, or without areas in it, the card gets an empty list.
  const areas = useAppState(({ profile }) => profile.careMode?.areas) ?? [];
  // The figure is put in where {pain} stands, so both wordings must keep that placeholder.
  return (
    <>
      <Section style={{ padding: 16 }}>
        <Label bold size={20} role="heading">
          {text('مفيش جلسة النهارده: ارتاح', 'No session today: rest')}
        </Label>
        <Label>
          {filled(
            'ألمك {pain} من ١٠، والتمرين دلوقتي ممكن يزوّده.',
            'Your pain is {pain} out of 10, and exercise could make it worse now.',
            { pain },
          )}
        </Label>
        <Bullet color={muted}>
          {text(
            'غيّر وضعك كل شوية، وقوم اتحرك في البيت على قد ما يريّحك.',
            'Change position often, and move around at home as far as is comfortable.',
          )}
        </Bullet>
        <Bullet color={muted}>
          {text(
            'حط تلج ملفوف في فوطة على مكان الألم ربع ساعة. ولو المكان مش وارم ولا سخن، ممكن حاجة دافية بدل التلج.',
            "Put ice wrapped in a towel on the sore spot for 15 minutes. If the spot isn't swollen or hot, something warm is fine too.",
          )}
        </Bullet>
        <Bullet color={muted}>
          {text(
            'لو الألم زاد، أو بيصحّيك بالليل، أو فضل كده كام يوم، روح لدكتور.',
            'If the pain gets worse, wakes you at night, or stays this way for a few days, see a doctor.',
          )}
        </Bullet>
        <Button icon="bed" title={text('تمام، هرتاح', "OK, I'll rest")} onPress={onClose} />
        {children}
      </Section>
      <StopCard isResting areas={areas} />
    </>
  );
}

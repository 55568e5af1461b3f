/*
 * Tells the user what to do about the care stage of one body area and offers the button for it.
 * The action in the advice picks the words and the tone. A change of stage goes through
 * useChangeStage, while the return to the gym rewrites the care mode in the store. When the action
 * is 'stay' there is no button, only a line on what the next stage still waits for. The decision
 * itself comes from useCareAdvice; this code puts it into words.
 */
import type { CareArea, CareMode } from '@velmo/contracts';
import { countMessage, interpolateMessage, number } from '@velmo/localisation';
import {
  type CareStage,
  type CareStageAdvice,
  careMode,
  careStage,
  type EaseReason,
  withCareMode,
} from '@velmo/training-engine';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type DisplayContextValue, useDisplay } from '../../display/display-context';
import { useAppActions } from '../../store/app-context';
import { Button } from '../controls/Button';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { isSaved } from '../plan/is-saved';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useCareAdvice, useIsPaused } from './use-care-advice';
import { useChangeStage } from './use-change-stage';

export type AdviceBoxProps = { readonly area: CareArea; readonly care: CareMode };

/** What to do about an area's stage, and the button that does it. */
export function AdviceBox({ area, care }: AdviceBoxProps) {
  const display = useDisplay();
  const { locale, text } = display;
  const { update } = useAppActions();
  const isPaused = useIsPaused(care);
  const advice = useCareAdvice(area);
  const stage = careStage(care, area);
  const changeStage = useChangeStage(area, stage);
  // Stands below the hooks, because React needs the same hooks to run on every render, with or
  // without advice.
  if (!advice) return null;

  const backToGym = () =>
    isSaved(
      update((state) => {
        // The care mode is read from the state being updated and not from the care prop, which may
        // be older by the time the button is pressed. With no active mode the state goes back as
        // it was.
        const active = careMode(state);
        // Only the plan and the number of sessions are replaced; the spread keeps the rest of the
        // care mode, such as the stages the user has reached.
        return active ? withCareMode(state, { ...active, plan: 'alongside', sessionsPerWeek: 2 }) : state;
      }),
    );
  switch (advice.action) {
    case 'advance': {
      // The cast relies on 'advance' being advised only below the last stage, which is 3. From
      // stage 2 the sum is 3, a real stage; from 3 it would be 4, which is none.
      const next = (stage + 1) as CareStage;
      return (
        <Advice
          tone="success"
          line={text(
            'الألم فضل خفيف في الجلسات الأخيرة. لو جسمك مرتاح، تقدر تبدأ المرحلة الجاية.',
            "Pain has stayed low over your last sessions. You're ready for the next stage if you feel good.",
          )}
        >
          <Button
            compact
            secondary
            icon="arrow-up"
            title={text(`روح للمرحلة ${number(next, locale)}`, `Move to stage ${next}`)}
            onPress={() => changeStage(next)}
          />
        </Advice>
      );
    }
    // The button is offered only on the 'careFirst' plan, as that is the plan it leads away from.
    // On another plan the advice is words alone.
    case 'graduate':
      return (
        <Advice
          tone="success"
          line={text(
            'خلّصت المراحل التلاتة والألم قليل. تقدر ترجع لتمرينك العادي بالتدريج، والأحسن تكمّل بجلسة عناية أو اتنين في الأسبوع.',
            "You've finished all three stages with low pain. You can ease back into regular training; keeping one or two care sessions a week is a good idea.",
          )}
        >
          {care.plan === 'careFirst' && (
            <Button
              compact
              secondary
              icon="barbell"
              title={text('ارجع للجيم وكمّل جلسات العناية', 'Back to the gym, with care sessions too')}
              onPress={backToGym}
            />
          )}
        </Advice>
      );
    case 'ease': {
      // At stage 1 this is 0, which is no stage. That is why both the button and the words about
      // going back depend on the stage being above 1. At stage 3 the button leads to 2.
      const previous = (stage - 1) as CareStage;
      return (
        <Advice
          tone="error"
          line={`${easeInWords(advice.easedFor, display)} ${
            stage > 1
              ? text(
                  'خلّيها أهدى: حركة أصغر وعدّات أقل. لو بيتكرر، ارجع مرحلة أو اسأل أخصائي علاج طبيعي.',
                  'Train more gently: smaller movements, fewer reps. If it keeps happening, go back a stage or ask a physiotherapist.',
                )
              : text(
                  'خلّيها أهدى: حركة أصغر وعدّات أقل. لو بيتكرر، اسأل أخصائي علاج طبيعي.',
                  'Train more gently: smaller movements, fewer reps. If it keeps happening, ask a physiotherapist.',
                )
          }`}
        >
          {stage > 1 && (
            <Button
              compact
              secondary
              icon="arrow-down"
              title={text(`ارجع للمرحلة ${number(previous, locale)}`, `Go back to stage ${previous}`)}
              onPress={() => changeStage(previous)}
            />
          )}
        </Advice>
      );
    }
    // A pause for a new symptom goes before severe pain, because then a doctor has to agree before
    // the sessions go on, and rest alone isn't enough. Neither case has a button.
    case 'stop':
      return (
        <Advice
          tone="error"
          line={
            isPaused
              ? text(
                  'قلت إن عندك أعراض جديدة. الجلسات واقفة لحد ما دكتور يسمحلك تكمّل.',
                  "You told us about a new symptom. Your sessions are paused until a doctor says it's OK to go on.",
                )
              : text(
                  'ألمك كان شديد آخر مرة. ارتاح لحد ما يهدى، والجلسة الجاية هتبقى أهدى. لو زاد، أو فضل كده كام يوم، روح لدكتور أو أخصائي علاج طبيعي.',
                  'Your pain was severe last time. Rest until it settles; your next session will be gentler. If it gets worse, or stays this way for a few days, see a doctor or physiotherapist.',
                )
          }
        />
      );
    case 'stay':
      return (
        <Label subtle size={14}>
          {missingInWords(advice, stage, display)}
        </Label>
      );
  }
}

/** Only the sign has the colour: the card around is there daily. */
function Advice({
  tone,
  line,
  children,
}: {
  /**
   * Also the key under which the theme is asked for the sign's colour, so a new tone needs a
   * colour of the same name there.
   */
  readonly tone: 'success' | 'error';
  readonly line: string;
  readonly children?: ReactNode;
}) {
  const theme = useTheme();
  return (
    <View style={{ gap: 10 }}>
      <Row style={{ alignItems: 'flex-start', gap: 8 }}>
        <Icon name={tone === 'error' ? 'alert-circle' : 'checkmark-circle'} size={20} color={theme[tone]} />
        <Label size={15} style={{ flex: 1 }}>
          {line}
        </Label>
      </Row>
      {children}
    </View>
  );
}

/**
 * Gives the first sentence of the advice to ease off; the caller adds what to do about it. The
 * reason may be absent, and then the default says that pain went up.
 */
function easeInWords(reason: EaseReason | undefined, { text }: DisplayContextValue): string {
  switch (reason) {
    case 'high':
      return text(
        'الألم كان عالي بعد جلسة من جلساتك الأخيرة.',
        'You had a lot of pain after one of your last sessions.',
      );
    case 'higherBefore':
      return text(
        'الألم قبل الجلسة أكتر من الأسبوع اللي فات.',
        'Your pain before sessions is higher than it was the week before.',
      );
    case 'drills':
      return text('كذا حركة وجعتك في آخر جلسة.', 'Several exercises hurt in your last session.');
    default:
      return text('الألم زاد في جلسة من جلساتك الأخيرة.', 'Pain went up in one of your last sessions.');
  }
}

/** What the next stage still waits for. */
function missingInWords(
  { sessionsNeeded, daysNeeded }: CareStageAdvice,
  stage: CareStage,
  { locale, text }: DisplayContextValue,
): string {
  // Both counts are made into phrases before a template is chosen, even when one is 0. The
  // template decides which of them is shown, so its placeholders have to be {sessions} and {days}.
  const sessions = countMessage('sessions', sessionsNeeded, locale);
  const days = countMessage('days', daysNeeded, locale);
  const template = () => {
    // After the last stage there is nothing to wait days for, so only the sessions are looked at.
    if (stage === 3) {
      return sessionsNeeded > 0
        ? text(
            'المرحلة الأخيرة: {sessions} كمان، طول ما الألم قليل.',
            'Last stage: {sessions} left, as long as the pain stays low.',
          )
        : text(
            'المرحلة الأخيرة: المهم إن الألم يفضل قليل.',
            'Last stage: the only rule is that pain stays low.',
          );
    }
    // Both counts have to be tested together first, since either of the single tests below would
    // also match and drop the other count. With 2 sessions and 3 days the text names both, with 0
    // and 3 only the days, and with 0 and 0 only the limit on pain is left.
    if (sessionsNeeded > 0 && daysNeeded > 0) {
      return text(
        'فاضل للمرحلة الجاية {sessions} و{days}، والألم يفضل ٣ من ١٠ أو أقل.',
        'Next stage: after {sessions} and {days} with pain no higher than 3 out of 10.',
      );
    }
    if (sessionsNeeded > 0) {
      return text(
        'للمرحلة الجاية: {sessions} كمان، والألم يفضل ٣ من ١٠ أو أقل.',
        'Next stage: after {sessions} with pain no higher than 3 out of 10.',
      );
    }
    if (daysNeeded > 0) {
      return text(
        'للمرحلة الجاية: {days} كمان، والألم يفضل ٣ من ١٠ أو أقل.',
        'Next stage: after {days} with pain no higher than 3 out of 10.',
      );
    }
    return text(
      'عشان تبدأ المرحلة الجاية، لازم الألم يفضل ٣ من ١٠ أو أقل.',
      'To reach the next stage, your pain has to stay at 3 out of 10 or below.',
    );
  };
  return interpolateMessage(template(), { sessions, days }, locale);
}

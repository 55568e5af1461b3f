import type { WorkoutSession } from '@velmo/training-engine';
import { useEffect, useEffectEvent, useLayoutEffect, useReducer } from 'react';
import { useDisplay } from '../../display/display-context';
import { restClock } from '../../domain/games/rest-clock';
import { restTotalSeconds } from '../../domain/live-workout/workout-moment';
import { setsOfWorkout } from '../../domain/workout/workout-in-log';
import { useAppActions, useAppState } from '../../store/app-context';
import { Section } from '../../ui/controls/Section';
import { TextLink } from '../../ui/controls/TextLink';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';

const SOONEST_SECONDS = 30;

export type LongRestTipProps = {
  readonly session: WorkoutSession;
  /** It is about to be drawn. */
  readonly onShow: () => void;
};

/** Says so when the rest has become twice as long as planned. */
export function LongRestTip({ session, onShow }: LongRestTipProps) {
  const { text } = useDisplay();
  const { current, update } = useAppActions();
  const isWanted = useAppState((state) => state.restGamesOverrunTips !== false);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const { id, plan, restEndsAt, pausedAt } = session;
  const after = Math.max(SOONEST_SECONDS, restTotalSeconds(plan, setsOfWorkout(current().sets, id)));
  const { overrun } = restClock(restEndsAt, pausedAt, Date.now());
  const isDue = restEndsAt !== null && overrun >= after;
  useEffect(() => {
    if (!restEndsAt || pausedAt || isDue || !isWanted) return;
    const timer = setTimeout(redraw, Date.parse(restEndsAt) + after * 1000 + 50 - Date.now());
    return () => clearTimeout(timer);
  }, [restEndsAt, pausedAt, after, isDue, isWanted]);
  const isShown = isWanted && isDue;
  const show = useEffectEvent(onShow);
  useLayoutEffect(() => {
    if (isShown) show();
  }, [isShown]);
  if (!isShown) return null;
  return (
    <Section>
      <Label bold>{text('الراحة طولت عن المخطط', 'Your rest has run longer than planned')}</Label>
      <Label subtle size={14}>
        {text(
          'تقدمك محفوظ. مجموعتك الجاية جاهزة لما تكون مستعد.',
          'Your game is saved. Your next set is ready when you are.',
        )}
      </Label>
      <TextLink
        atStart
        role="button"
        tone="muted"
        size={14}
        title={text('وقف التذكير ده', 'Turn off these tips')}
        onPress={() => isSaved(update((state) => ({ ...state, restGamesOverrunTips: false }), false))}
      />
    </Section>
  );
}

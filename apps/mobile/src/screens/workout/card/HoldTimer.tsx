import { countMessage } from '@velmo/localisation';
import { useEffect, useEffectEvent, useState } from 'react';
import { phaseFeedback } from '../../../device/haptics';
import { useDisplay } from '../../../display/display-context';
import { Clock } from '../../../ui/clock/Clock';
import { useClockSeconds } from '../../../ui/clock/clock-time';
import { InlineAction } from '../../../ui/controls/InlineAction';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useLiveWorkout } from '../live-workout';

type HoldTimerProps = {
  readonly seconds: number;
  /** The set whose clock goes on while the app is closed: a walk outlasts it. */
  readonly setId?: string;
  /** Brings the set's row into sight, with the clock below it. */
  readonly showRow: () => void;
};

/** Counts a hold or a walk down, for who stands on one leg and can't watch a clock. The user logs the set. */
export function HoldTimer({ seconds, setId, showRow }: HoldTimerProps) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const { actions, typedSets } = useLiveWorkout();
  const [endsAt, setEndsAt] = useState(() => {
    const kept = setId === undefined ? undefined : typedSets.of(setId)?.countdown;
    return kept?.seconds === seconds ? kept.endsAt : undefined;
  });
  const start = () => {
    // Two clocks at once would leave it open which one counts.
    actions.endRest();
    const end = Date.now() + seconds * 1000;
    setEndsAt(end);
    if (setId !== undefined) typedSets.keep(setId, { countdown: { seconds, endsAt: end } });
  };
  if (endsAt !== undefined) {
    return <Running key={endsAt} endsAt={endsAt} showRow={showRow} onRestart={start} />;
  }
  return (
    <InlineAction
      icon="timer-outline"
      title={filled('عدّ تنازلي: {time}', 'Countdown: {time}', {
        time:
          seconds % 60 === 0
            ? countMessage('minutes', seconds / 60, locale)
            : countMessage('seconds', seconds, locale),
      })}
      onPress={start}
    />
  );
}

type RunningProps = Pick<HoldTimerProps, 'showRow'> & {
  readonly endsAt: number;
  readonly onRestart: () => void;
};

function Running({ endsAt, showRow, onRestart }: RunningProps) {
  const { text } = useDisplay();
  const isOver = useClockSeconds({ endsAt }) === 0;
  const show = useEffectEvent(showRow);
  useEffect(() => show(), []);
  useEffect(() => {
    if (!isOver) return;
    phaseFeedback();
    // What its end asks for may lie above the page.
    show();
  }, [isOver]);
  return (
    <Row style={{ justifyContent: 'space-between', gap: 12 }}>
      {isOver ? (
        <Label role="alert" style={{ flex: 1 }}>
          {text('الوقت خلص. دوس ✓.', "Time's up. Tap ✓.")}
        </Label>
      ) : (
        <Clock bold size={34} label={text('فاضل', 'Left')} endsAt={endsAt} announceAt={ANNOUNCED} />
      )}
      <InlineAction icon="refresh" title={text('من الأول', 'Start again')} onPress={onRestart} />
    </Row>
  );
}

/** The start and the end are seen or felt; in between a screen reader keeps quiet. */
const ANNOUNCED = [10, 5];

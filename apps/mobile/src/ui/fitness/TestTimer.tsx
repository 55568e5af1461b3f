import { number } from '@velmo/localisation';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Ring } from '../charts/Ring';
import { useClockSeconds } from '../clock/clock-time';
import { Button } from '../controls/Button';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { accentEdge } from '../theme/edges';
import { useTheme } from '../theme/use-theme';
import { useAwakeWhile } from '../use-awake-while';

export type TestTimerProps = {
  /** Counts down from here; without it, up. */
  readonly seconds?: number | undefined;
  /** Gets the counted seconds, and whether a countdown ran out. */
  readonly onElapsed: (seconds: number, ranOut: boolean) => void;
  readonly onRunning?: ((isRunning: boolean) => void) | undefined;
  /** Of the button that starts it. */
  readonly label: string;
};

/** A clock for one test, read from the floor or from a chair. */
export function TestTimer({ seconds, onElapsed, onRunning, label }: TestTimerProps) {
  const { text } = useDisplay();
  const [startedAt, setStartedAt] = useState<number>();
  const [counted, setCounted] = useState(0);
  const isRunning = startedAt !== undefined;
  useAwakeWhile(isRunning);
  const passed = useClockSeconds(
    isRunning ? { startedAt, mostSeconds: seconds } : { startedAt: 0, pausedAt: 0 },
  );

  const start = () => {
    setStartedAt(Date.now());
    onRunning?.(true);
  };
  const end = (count: number, ranOut: boolean) => {
    setStartedAt(undefined);
    setCounted(count);
    onRunning?.(false);
    onElapsed(count, ranOut);
  };
  const hasRunOut = isRunning && seconds !== undefined && passed >= seconds;
  const latestEnd = useRef(end);
  useEffect(() => {
    latestEnd.current = end;
  });
  useEffect(() => {
    if (hasRunOut) latestEnd.current(seconds, true);
  }, [hasRunOut, seconds]);

  const count = isRunning ? passed : counted;
  const shown = seconds === undefined ? count : seconds - count;
  return (
    <View style={{ alignItems: 'center', gap: 14 }}>
      <TimerFace seconds={shown} isRunning={isRunning} share={seconds === undefined ? 1 : shown / seconds} />
      {isRunning ? (
        <Button
          secondary
          icon="stop"
          title={text('وقّف', 'Stop')}
          onPress={() => end(passed, false)}
          style={{ alignSelf: 'stretch' }}
        />
      ) : (
        <Button secondary icon="play" title={label} onPress={start} />
      )}
    </View>
  );
}

function TimerFace({
  seconds,
  isRunning,
  share,
}: {
  readonly seconds: number;
  readonly isRunning: boolean;
  /** What is left. */
  readonly share: number;
}) {
  const { locale, text } = useDisplay();
  const theme = useTheme();
  const digits = number(seconds, locale);
  const strength = Math.round(255 * (0.6 + 0.4 * share)).toString(16);
  return (
    <View role="timer" aria-live="polite">
      <Ring size={SIZE} stroke={12} value={isRunning ? 1 : 0} color={accentEdge(theme) + strength}>
        <Row style={{ alignItems: 'baseline', gap: 4 }}>
          <Label bold size={digits.length > 2 ? 56 : 84} style={{ lineHeight: 104 }}>
            {digits}
          </Label>
          <Label bold size={24}>
            {text('ث', 's')}
          </Label>
        </Row>
      </Ring>
    </View>
  );
}

const SIZE = 188;

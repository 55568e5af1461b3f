import { countMessage, spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { durationClock } from '../dates';
import { Announcement } from '../text/Announcement';
import { ClockFace, type ClockFaceProps } from './ClockFace';
import { type ClockTime, useClockSeconds } from './clock-time';

export type ClockProps = ClockTime &
  Omit<ClockFaceProps, 'seconds'> & {
    /** What it counts, for a screen reader: "Rest". */
    readonly label: string;
    /** The seconds at which a screen reader says the time by itself; else it is quiet. */
    readonly announceAt?: readonly number[] | undefined;
    readonly testID?: string | undefined;
  };

/** A running clock. It redraws itself, not the screen around it. */
export function Clock({
  label,
  announceAt,
  testID,
  endsAt,
  startedAt,
  mostSeconds,
  pausedAt,
  ...face
}: ClockProps) {
  const { locale } = useDisplay();
  const seconds = useClockSeconds({ endsAt, startedAt, mostSeconds, pausedAt } as ClockTime);
  return (
    <View>
      <View
        accessible
        role="timer"
        aria-live="off"
        aria-label={spokenLabel(`${label} ${durationClock(seconds, locale)}`)}
        testID={testID}
      >
        <ClockFace {...face} seconds={seconds} />
      </View>
      {announceAt && (
        <Announcement>
          {announceAt.includes(seconds) ? spokenLabel(label, countMessage('seconds', seconds, locale)) : ''}
        </Announcement>
      )}
    </View>
  );
}

/*
 * Draws the large clock of a workout of the day, with the current phase under it while it runs and
 * a closing message once time is up. The start time and length arrive in `clock`;
 * `useClockSeconds` turns them into seconds, and the phase, the colours and the end all follow
 * from that one count. The phase then goes two ways: into words through `PhaseLine`, and through
 * `usePhaseFeedback` into a buzz and a station number for the parent. Starting and resetting are
 * left to the owner of `clock`.
 */
import { spokenLabel, toLocaleDigits } from '@velmo/localisation';
import type { Wod } from '@velmo/training-engine';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { phaseFeedback } from '../../../device/haptics';
import { useDisplay } from '../../../display/display-context';
import { type ClockPhase, wodClockPhase, wodTime } from '../../../domain/training/crossfit/wod-clock';
import { ClockFace } from '../../../ui/clock/ClockFace';
import { type ClockTime, useClockSeconds } from '../../../ui/clock/clock-time';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { velmoThemes } from '../../../ui/theme/palettes';
import { useTheme } from '../../../ui/theme/use-theme';
import type { WodClock } from './use-wod-clock';

export type WodClockFaceProps = {
  readonly wod: Wod;
  readonly clock: WodClock;
  /** The movement of a Tabata whose turn it is, whenever that changes. */
  readonly onStation: (station: number) => void;
};

/** Read from the floor, across a room: the time, and what is to be done in it. Only this is drawn each second. */
export function WodClockFace({ wod, clock, onStation }: WodClockFaceProps) {
  const { locale, text } = useDisplay();
  const { accent, heroA, onAccent, onHero } = useTheme();
  const { countsDown, totalSeconds, startedAt } = clock;
  // Hooks can't be skipped, so a clock that hasn't started is given `STANDING`, and the next line
  // puts 0 in place of whatever was counted.
  const counted = useClockSeconds(startedAt === undefined ? STANDING : countUp(startedAt, totalSeconds));
  const elapsed = startedAt === undefined ? 0 : counted;
  // A total of 0 means nothing ends the clock, so it is ruled out first; otherwise an open-ended
  // workout would be over at 0 seconds. With a total of 720, it is over from 720 elapsed.
  const isOver = totalSeconds > 0 && elapsed >= totalSeconds;
  const isRunning = startedAt !== undefined && !isOver;
  const phase = wodClockPhase(wod, elapsed);
  usePhaseFeedback(startedAt === undefined ? null : phase, onStation);

  // Matches both `rest` and `station_rest`, so the pause between movements is coloured like the
  // short one.
  const isRest = isRunning && phase?.phase.endsWith('rest');
  const ink = isRest ? onAccent : isOver ? velmoThemes.dark.success : onHero;
  // With a total of 720 and 30 elapsed, a clock that counts down shows 690 and one that counts up
  // shows 30.
  const seconds = countsDown ? totalSeconds - elapsed : elapsed;
  const time = toLocaleDigits(wodTime(seconds), locale);
  return (
    <View
      style={{
        justifyContent: 'center',
        gap: 4,
        minHeight: 172,
        paddingHorizontal: 8,
        paddingVertical: 12,
        borderRadius: 22,
        backgroundColor: isRest ? accent : heroA,
      }}
    >
      <View accessible role="timer" aria-live="off" aria-label={spokenLabel(time)}>
        <ClockFace fill bold color={ink} seconds={seconds} write={writeMinutes} />
      </View>
      {isRunning && phase && <PhaseLine phase={phase} isTabata={wod.format === 'tabata'} color={ink} />}
      {isOver && (
        <Label bold center size={20} color={ink} role="alert">
          {countsDown
            ? text('الوقت خلص! سجّل السكور.', 'Time! Log your score.')
            : text('الوقت خلص. سجّل عدّاتك.', "Time's up. Log the reps you finished.")}
        </Label>
      )}
    </View>
  );
}

type PhaseLineProps = { readonly phase: ClockPhase; readonly isTabata: boolean; readonly color: string };

function PhaseLine({ phase: { round, station, phase, secondsLeft }, isTabata, color }: PhaseLineProps) {
  const filled = useFilledText();
  const values = { round, station, next: station + 1, seconds: secondsLeft };
  // Each phase maps to a function, so just the line that is needed gets filled in. A new phase in
  // `ClockPhase` needs an entry here.
  const lineOf = {
    minute: () => filled('الدقيقة {round}', 'Minute {round}', values),
    station_rest: () => filled('راحة دقيقة قبل الحركة {next}', 'Rest 1 min before movement {next}', values),
    work: () => filled('جولة {round}: شغل • {seconds} ث', 'Round {round}: work • {seconds} s', values),
    rest: () => filled('جولة {round}: راحة • {seconds} ث', 'Round {round}: rest • {seconds} s', values),
  }[phase];
  const prefix =
    isTabata && phase !== 'station_rest' ? filled('حركة {station} • ', 'Movement {station} • ', values) : '';
  return (
    <Label center size={isTabata ? 20 : 24} weight="semibold" color={color}>
      {prefix + lineOf()}
    </Label>
  );
}

/** The phone buzzes at each new phase but the first one that is seen. */
function usePhaseFeedback(phase: ClockPhase | null, onStation: (station: number) => void) {
  // The key holds station, round and phase but not the seconds left, so it stays the same within a
  // phase: `1:1:work` becomes `1:1:rest` once, and that change is what buzzes.
  const key = phase && `${phase.station}:${phase.round}:${phase.phase}`;
  const last = useRef<string | null>(null);
  useEffect(() => {
    if (key !== null && last.current !== null && last.current !== key) phaseFeedback();
    // A null key is stored too, so after a reset the next start counts as a first phase again and
    // stays quiet.
    last.current = key;
  }, [key]);
  const station = phase?.station ?? 1;
  // Runs again when the callback's identity changes as well, so the parent should pass a stable
  // function. Without a phase it reports station 1.
  useEffect(() => onStation(station), [station, onStation]);
}

const writeMinutes = (seconds: number, locale: Parameters<typeof toLocaleDigits>[1]) =>
  toLocaleDigits(wodTime(seconds), locale);

const STANDING: ClockTime = { startedAt: 0, pausedAt: 0 };

/**
 * Spreading `false` adds nothing, so a clock without an end gets no `mostSeconds` at all rather
 * than a limit of 0.
 */
const countUp = (startedAt: number, totalSeconds: number): ClockTime => ({
  startedAt,
  ...(totalSeconds > 0 && { mostSeconds: totalSeconds }),
});

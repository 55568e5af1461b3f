/*
 * Draws the slab above the games: a countdown with the next set's figures while the rest runs, and
 * a louder call to the set once phase is 'none'. The sets of this session are picked from the
 * store once and serve two ends: Upcoming finds the next set with them, and restTotalSeconds works
 * out the whole length for RestBar. The key of either layout leaves by the same path, which tells
 * the parent before it navigates.
 */
import type { WorkoutSession } from '@velmo/training-engine';
import { type Href, router } from 'expo-router';
import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisplay } from '../../display/display-context';
import { setsOfWorkout } from '../../domain/basics/log/workout-in-log';
import { restTotalSeconds } from '../../domain/workout/live/workout-moment';
import { nextTrainingSet } from '../../domain/workout/set-order';
import { useAppState } from '../../store/app-context';
import { Clock } from '../../ui/clock/Clock';
import { useKivoOn } from '../../ui/guide/persona';
import { Row } from '../../ui/layout/Row';
import { Mascot } from '../../ui/mascot/Mascot';
import { Label } from '../../ui/text/Label';
import { OnHero } from '../../ui/theme/OnHero';
import { useTheme } from '../../ui/theme/use-theme';
import { PadKey } from '../../ui/workout/PadKey';
import { RestBar } from '../../ui/workout/RestBar';
import type { RestPhase } from '../../ui/workout/rest-phase';
import { askedFigures } from '../../ui/workout/set-texts';

export type GamesBarProps = {
  readonly session: WorkoutSession;
  readonly phase: RestPhase;
  /** The rest is long over. */
  readonly isLong: boolean;
  readonly onLeave: () => void;
};

/** The rest, always in sight above the games, and the way to the next set. */
export function GamesBar({ session, phase, isLong, onLeave }: GamesBarProps) {
  const { text } = useDisplay();
  const { accent, heroA, onAccent } = useTheme();
  const { top } = useSafeAreaInsets();
  // Both decide what fits. A width of 390 with a fontScale of 1.2 drops the mascot; a width of 420
  // keeps it at the same scale. The clock's size is divided by fontScale: 60 at a scale of 1.5 is
  // asked for as 40.
  const { fontScale, width } = useWindowDimensions();
  const isNarrow = width < 400;
  // With large text the way to the next set needs his place.
  const isKivoOn = useKivoOn() && !(isNarrow && fontScale > 1.15);
  const sets = useAppState((state) => state.sets);
  // Memoised because Upcoming uses this list as a dependency of its own memo; a new array on each
  // render could make it search the plan again each time.
  const own = useMemo(() => setsOfWorkout(sets, session.id), [sets, session.id]);
  const { pausedAt, restEndsAt, plan } = session;
  // Picks the layout. The clock is drawn only while a phase is on, and its fallback of 0 stands in
  // for a session without restEndsAt.
  const isOver = phase === 'none';
  // A pause takes the accent away even in the last phase, since the time isn't running out then.
  // The slab, the key and RestBar all follow this one flag.
  const isLast = phase === 'last' && pausedAt === null;
  // Outside the last phase no colour is passed, which also tells Upcoming to draw its caption
  // subtle.
  const ink = isLast ? onAccent : undefined;
  // onLeave goes first, so the parent can act while the games are still in front. The time in the
  // address makes each press a new focusNext value; with a fixed one, a second visit would look
  // the same as the first.
  const leave = () => {
    onLeave();
    router.dismissTo(`/workout?focusNext=${Date.now()}` as Href);
  };
  const next = text('المجموعة الجاية', 'Next set');
  return (
    <View style={[styles.slab, { paddingTop: top + 8, backgroundColor: isLast ? accent : heroA }]}>
      <OnHero>
        <Row style={[styles.content, { minHeight: isNarrow ? 96 : 104 }]}>
          {isKivoOn && <Mascot mood="idle" size={56} interactive={false} animated={false} />}
          {isOver ? (
            <View style={{ flex: 1, gap: 6 }}>
              <Label bold size={20} aria-live="polite">
                {isLong
                  ? text('راحتك طوّلت عن اللي في الخطة', 'Your rest has run longer than planned')
                  : text('وقت المجموعة!', 'Time for your set!')}
              </Label>
              <PadKey tone="main" title={next} label={next} style={styles.loudKey} onPress={leave} />
            </View>
          ) : (
            // The caption has the whole width: a second line would make the slab higher than without a rest.
            <View style={{ flex: 1 }}>
              <Upcoming session={session} sets={own} color={ink} />
              <Row style={{ justifyContent: 'space-between' }}>
                <Clock
                  bold
                  // It is large anyway, and the way to the next set needs its room.
                  size={(isNarrow ? 46 : 60) / fontScale}
                  color={ink}
                  label={text('راحة', 'Rest')}
                  endsAt={restEndsAt ?? 0}
                  pausedAt={pausedAt}
                />
                <PadKey
                  tone={isLast ? 'onAccent' : 'onHero'}
                  title={next}
                  label={next}
                  size={15}
                  style={styles.key}
                  onPress={leave}
                />
              </Row>
              {pausedAt !== null && (
                <Label size={13}>{text('مؤقت التمرين متوقف', 'Workout timer paused')}</Label>
              )}
            </View>
          )}
        </Row>
        <RestBar session={session} totalSeconds={restTotalSeconds(plan, own)} isLast={isLast} />
      </OnHero>
    </View>
  );
}

type UpcomingProps = Pick<GamesBarProps, 'session'> & {
  readonly sets: ReturnType<typeof setsOfWorkout>;
  readonly color: string | undefined;
};

/** "Rest • Next 60 kg × 8". */
function Upcoming({ session, sets, color }: UpcomingProps) {
  const { locale, text } = useDisplay();
  const unit = useAppState((state) => state.unit);
  const excluded = useAppState(({ profile }) => profile.excludedExerciseIds);
  // Undefined when no training set is found, in which case the caption is just "Rest" and no
  // figures follow. Excluded exercises are passed on so that they count in the search.
  const next = useMemo(
    () => nextTrainingSet(session.plan, sets, excluded)?.event,
    [session.plan, sets, excluded],
  );
  // Built from parts, so the dot stands only between two words: "Rest • Next" with a set to come,
  // "Rest" without.
  const caption = [text('راحة', 'Rest'), ...(next ? [text('الجاي', 'Next')] : [])].join(' • ');
  // The figures are joined after empty parts are dropped, so a set without a load reads "× 8" with
  // no space before it.
  const asked = next && askedFigures(next, unit, { locale, text });
  return (
    <Row style={{ flexWrap: 'wrap', columnGap: 6, rowGap: 0 }}>
      <Label subtle={color === undefined} size={14} color={color}>
        {caption}
      </Label>
      {asked && (
        <Label bold size={17} color={color}>
          {[asked.load, asked.times, asked.amount].filter(Boolean).join(' ')}
        </Label>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  slab: { overflow: 'hidden', borderBottomLeftRadius: 28, borderBottomRightRadius: 28 },
  content: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: 8 },
  key: { minHeight: 52, paddingHorizontal: 16, borderRadius: 18 },
  loudKey: { minHeight: 52, borderRadius: 18 },
});

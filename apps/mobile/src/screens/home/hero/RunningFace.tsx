/*
 * Shows the workout in progress: whether it is paused, the time trained, the exercises and sets
 * done, and the set that comes next. The session is passed in, while the log of sets and the
 * excluded exercises come from the store; workoutProgress joins the three, and its result feeds
 * the counts, the bar and the next set. The running time is a component of its own, because it
 * changes far more often than the rest.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { countedText, type WorkoutSession } from '@velmo/training-engine';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { activeDurationMs } from '../../../domain/basics/log/session-clock';
import { setsOfWorkout } from '../../../domain/basics/log/workout-in-log';
import { TOUR_ANCHORS } from '../../../domain/guide/tour-stops';
import { sessionInBreak } from '../../../domain/workout/live/session-in-break';
import { type WorkoutProgress, workoutProgress } from '../../../domain/workout/workout-progress';
import { useAppState } from '../../../store/app-context';
import { HeroCard } from '../../../ui/controls/HeroCard';
import { Pill } from '../../../ui/controls/Pill';
import { ProgressBar } from '../../../ui/controls/ProgressBar';
import { durationClock } from '../../../ui/dates';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { ExerciseMedia } from '../../../ui/media/ExerciseMedia';
import { MEDIA_THUMB } from '../../../ui/media/media-tile';
import { ResumeButton } from '../../../ui/page/ResumeButton';
import { Label } from '../../../ui/text/Label';
import { TourAnchor } from '../../../ui/tour/TourAnchor';
import { useNow } from '../../../ui/use-now';
import { HERO_LIME, HERO_TEXT, HeroLine, HeroTitle } from './HeroParts';

/** The workout that is going on, and the way back to it. */
export function RunningFace({ session }: { readonly session: WorkoutSession }) {
  const { locale, name, text } = useDisplay();
  const log = useAppState((state) => state.sets);
  const excluded = useAppState(({ profile }) => profile.excludedExerciseIds);
  // Counted again only when the session, the log or the exclusions are replaced by new objects.
  // Changing one of them in place would leave old figures on the card.
  const progress = useMemo(() => workoutProgress(session, log, excluded), [session, log, excluded]);
  const figure = (value: number) => number(value, locale);
  // With 6 of 24 sets done the bar gets 6 / 24 = 0.25. A workout without sets gets 0, because 0 /
  // 0 would be NaN.
  const { exercisesDone, exercises, setsDone, sets, next } = progress;
  return (
    <TourAnchor testID={TOUR_ANCHORS.homeResume} label={text('كمّل التمرين', 'Resume workout')}>
      <HeroCard>
        <Row style={{ justifyContent: 'space-between' }}>
          {session.pausedAt === null ? (
            <Pill icon="pulse" title={text('شغّال دلوقتي', 'IN PROGRESS')} />
          ) : (
            <Pill icon="pause" title={text('متوقف مؤقتاً', 'PAUSED')} />
          )}
          <Elapsed session={session} log={log} />
        </Row>
        <HeroTitle size={26}>{name(session.plan.title)}</HeroTitle>
        <HeroLine size={14}>
          {text(
            `التمارين: ${figure(exercisesDone)} من ${figure(exercises)} • المجموعات: ${figure(setsDone)} من ${figure(sets)}`,
            `${exercisesDone} of ${countedText(exercises, 'exercises').en} • ${setsDone} of ${countedText(sets, 'sets').en}`,
          )}
        </HeroLine>
        <ProgressBar
          value={sets === 0 ? 0 : setsDone / sets}
          height={10}
          color={HERO_LIME}
          track="rgba(255,255,255,0.12)"
        />
        {next && <NextSet next={next} />}
        <View style={{ marginTop: 8 }}>
          <ResumeButton
            testID="home.resume"
            title={
              progress.isWholeDone ? text('افتح التمرين واحفظه', 'Open the workout and save it') : undefined
            }
          />
        </View>
      </HeroCard>
    </TourAnchor>
  );
}

/** Ticks by itself: the card around it stays as it is. */
function Elapsed({ session, log }: { readonly session: WorkoutSession; readonly log: readonly SetEvent[] }) {
  const { locale } = useDisplay();
  // The hook gives a date text, and the durations below are counted in milliseconds.
  const nowMs = Date.parse(useNow(1000));
  // The log holds sets of other workouts too. The own ones are remembered, so a tick doesn't
  // search the whole log again.
  const own = useMemo(() => setsOfWorkout(log, session.id), [log, session.id]);
  // Both calls get the same nowMs, so the break and the duration are measured against one moment.
  // Seconds are cut, not rounded: 125,900 ms count as 125 seconds, and the clock never runs ahead.
  const activeMs = activeDurationMs(sessionInBreak(session, own, nowMs), nowMs);
  return (
    <Row style={{ gap: 4 }}>
      <Icon name="time-outline" size={14} color="rgba(255,255,255,0.85)" />
      <Label size={14} color="rgba(255,255,255,0.85)" style={{ fontVariant: ['tabular-nums'] }}>
        {durationClock(Math.floor(activeMs / 1000), locale)}
      </Label>
    </Row>
  );
}

/**
 * The type shuts out a missing next set, so the caller has to check for it first, as the card
 * does.
 */
function NextSet({ next: { set, position } }: { readonly next: NonNullable<WorkoutProgress['next']> }) {
  const { locale, name, text } = useDisplay();
  // The catalogue may not know the exercise. The line then shows the kind and place alone, such as
  // "Set 3".
  const exercise = exerciseById(set.exerciseId);
  const place = number(position, locale);
  const kind =
    set.kind === 'warmup'
      ? text(`إحماء ${place}`, `Warm-up ${place}`)
      : text(`مجموعة ${place}`, `Set ${place}`);
  const { load, reps } = set;
  // Whatever isn't lb becomes kg, a missing load included; the unit isn't seen then, as weight
  // stays empty.
  const unit = load?.unit === 'lb' ? text('رطل', 'lb') : text('كجم', 'kg');
  // The 0 only satisfies the call when no reps are set. The text is used only if reps is there and
  // isn't 0.
  const count = countedText(reps ?? 0, 'reps');
  // A load of 0 counts as none, so no "0 kg" appears.
  const weight = load?.value ? `${number(load.value, locale, 1)} ${unit}` : '';
  // A load of 60 kg with 8 reps is joined by the times sign. With a load alone the weight stands
  // by itself, and with reps alone the counted text does.
  const aim =
    reps && weight ? `${weight} × ${number(reps, locale)}` : weight || (reps && text(count.ar, count.en));
  return (
    <Row>
      <ExerciseMedia dimmed variant="thumb" exerciseId={set.exerciseId} size={MEDIA_THUMB.card} />
      <View style={{ flex: 1 }}>
        <Label size={13} color={HERO_TEXT}>
          {text('الجاي', 'Next')}
        </Label>
        <Label bold size={17} color="#fff" numberOfLines={2}>
          {exercise ? `${name(exercise.name)} • ${kind}` : kind}
        </Label>
        {aim && (
          <Label size={14} color={HERO_TEXT}>
            {aim}
          </Label>
        )}
      </View>
    </Row>
  );
}

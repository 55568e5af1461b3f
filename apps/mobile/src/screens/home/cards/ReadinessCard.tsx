/*
 * Tells the user which muscles are ready today, with a body map, a headline word, a sentence of
 * advice and a legend. The readiness is estimated from the logged sets, the profile and the
 * check-in; today's plan then narrows the ready muscles to those about to be trained. Pain, low
 * energy and a score that is too low hold the advice back, and a stop of training hides it
 * entirely. useAdvice turns what is left into one sentence, while the question about today's
 * energy stays until the day's workout is done.
 */
import type { MuscleId } from '@velmo/contracts';
import {
  isTrainingStopped,
  type ReasonToken,
  type RecoverySummary,
  recoverySummary,
} from '@velmo/training-engine';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { freshFeedback } from '../../../domain/person/health/check-in';
import { currentReadiness } from '../../../domain/progress/readiness/current-readiness';
import { headlineBand, READINESS_WORDS } from '../../../domain/progress/readiness/readiness-bands';
import { decisionOfDay } from '../../../domain/training/plans/plan-of-day';
import { hasUnplacedPain, isPainPlaced } from '../../../domain/training/plans/unplaced-pain';
import { targetMuscleShares } from '../../../domain/training/session-plan/plan-parts';
import { useAppActions, useAppState } from '../../../store/app-context';
import { usePlanBundles } from '../../../store/use-plan-bundles';
import { MuscleMap } from '../../../ui/body-map/MuscleMap';
import { Divider } from '../../../ui/controls/Divider';
import { Pill } from '../../../ui/controls/Pill';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { ReadinessLegend } from '../../../ui/plan/ReadinessLegend';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useListed } from '../../../ui/text/use-listed';
import { useTrainingToday } from '../../../ui/use-training-today';
import { EnergyToday } from './EnergyToday';

/** The day after a hard workout its muscles may be fit for more by our count, but nobody is sent to train them. */
const WELL_RESTED = 85;

/** Which muscles can take a workout today, and how the user feels. */
export function ReadinessCard({ now }: { readonly now: string }) {
  const { text } = useDisplay();
  const { id, sets, profile, feedback, feedbackReportedAtUtc } = useAppState((state) => ({
    id: state.id,
    sets: state.sets,
    profile: state.profile,
    feedback: state.feedback,
    feedbackReportedAtUtc: state.feedbackReportedAtUtc,
  }));
  // Tied to the single values rather than to the object that holds them, so the estimate is made
  // again only when one of them or the time changes.
  const readiness = useMemo(() => {
    // Leaves the key out altogether when there was no check-in, instead of passing it with the
    // value undefined.
    const reported = feedbackReportedAtUtc === undefined ? {} : { feedbackReportedAtUtc };
    return currentReadiness({ id, sets, profile, feedback, ...reported }, now);
  }, [id, sets, profile, feedback, feedbackReportedAtUtc, now]);
  // Only a check-in that still counts at this time is regarded; without one, the advice mentions
  // the log alone and not how the user feels.
  const hasToldFeeling = useAppState((state) => freshFeedback(state, now) !== undefined);
  const isLow = useAppState((state) => freshFeedback(state, now)?.energy === 'low');
  // Either reason hides the headline word and the advice; the map and the legend stay. Pain with a
  // known place is milder and only empties the list of ready muscles, through isSparing.
  const isPaused = useAppState((state) => isTrainingStopped(state) || hasUnplacedPain(state, now));
  const isSparing = useAppState((state) => isPainPlaced(state, now));
  const { doneToday: isDoneToday } = useTrainingToday(now);
  const { largeMode } = useDisplay();
  const recovery = recoverySummary(readiness);
  const { muscles: planned, reasons } = useTodaysWorkout(now);
  // Who is about to train their chest wonders little about their legs.
  const isToday = ({ id: muscle }: RecoverySummary['ready'][number]) => planned.includes(muscle);
  // On a day without a workout there is nothing to narrow down to, so the ready muscles are all
  // kept.
  const wanted = planned.length > 0 ? recovery.trainedReady.filter(isToday) : recovery.trainedReady;
  // Only the first muscle's score is compared, so the order of the list matters. If the chest is
  // planned and comes first with 92, the list is kept; with 80 it is dropped and the advice is to
  // see how the warm-up feels. An empty list counts as 0.
  const isRested = (wanted[0]?.score ?? 0) >= WELL_RESTED;
  // Fresh muscles of a joint that hurts aren't there to be trained, nor is anybody ready who feels weak.
  const trainedReady = isSparing || isLow || !isRested ? [] : wanted;
  // Replaces only the ready muscles, so the recovering ones and the flags reach the advice as they
  // were worked out.
  const summary = { ...recovery, trainedReady };
  const ofMuscles = headlineBand(readiness);
  // Low energy takes the best band down to somewhatTaxed and leaves the others alone, so the
  // headline never promises more than the advice, which then names no ready muscles.
  const band = isLow && ofMuscles === 'likelyReady' ? 'somewhatTaxed' : ofMuscles;
  const word = text(READINESS_WORDS[band].ar, READINESS_WORDS[band].en);
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle
        title={text('جاهزيتك النهارده', 'Ready today?')}
        action={text('التفاصيل', 'Details')}
        onAction={linkTo('/recovery')}
      />
      <Section>
        <Row style={{ flexWrap: largeMode ? 'wrap' : 'nowrap', gap: 14 }}>
          <View accessible role="img" aria-label={`${text('خريطة الجاهزية', 'Readiness map')}: ${word}`}>
            <MuscleMap
              compact
              readiness={readiness}
              height={120}
              showCaption={false}
              showChips={false}
              legend={false}
            />
          </View>
          {/* Who is to see a doctor or to rest for a pain isn't told what they could train. */}
          {!isPaused && (
            <View style={{ flexGrow: 1, flexShrink: 1, flexBasis: largeMode ? '100%' : 0, gap: 8 }}>
              <Pill tone={band === 'likelyReady' ? 'accent' : 'muted'} title={word} />
              <Advice
                summary={summary}
                hasTrained={sets.some(({ completion }) => completion === 'completed')}
                isDoneToday={isDoneToday}
                hasToldFeeling={hasToldFeeling}
              />
            </View>
          )}
        </Row>
        <ReadinessLegend readiness={readiness} layout="grid" maxNames={2} testID="home.readiness-legend" />
        {/* It is asked for today's workout. */}
        {!isDoneToday && (
          <>
            <Divider />
            <EnergyToday now={now} reasons={reasons} />
          </>
        )}
        <Label subtle size={12}>
          {text(
            'تقدير من سجلك وإحساسك، مش قياس طبي.',
            'Estimated from your log and feedback, not a medical measurement.',
          )}
        </Label>
      </Section>
    </View>
  );
}

/** What today's workout aims at, and why it is as it is; nothing on a day without one. */
function useTodaysWorkout(now: string) {
  // The decision needs the whole state, which current() reads at the moment of the calculation.
  // The log and the bundles are followed only to set off a new calculation, so dropping them from
  // the dependencies would leave an outdated plan on the card.
  const { current } = useAppActions();
  const log = useAppState(({ feedback, profile, sets }) => ({ feedback, profile, sets }));
  const bundles = usePlanBundles();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the log, the program or the plans may bring another one
  return useMemo(() => {
    const decision = decisionOfDay(current(), now);
    return decision.kind === 'workout'
      ? { muscles: targetMuscleShares(decision.plan).map(({ id }) => id), reasons: decision.reasons }
      : NO_WORKOUT;
  }, [current, log, bundles, now]);
}

/**
 * One shared object, so days without a workout give the same empty lists each time instead of new
 * ones.
 */
const NO_WORKOUT: { readonly muscles: readonly MuscleId[]; readonly reasons: readonly ReasonToken[] } = {
  muscles: [],
  reasons: [],
};

type AdviceProps = {
  readonly summary: RecoverySummary;
  readonly hasTrained: boolean;
  /**
   * Changes the tone from what to train now to what is resting, or to the next workout.
   */
  readonly isDoneToday: boolean;
  /** Today's check-in has a part in the estimate. */
  readonly hasToldFeeling: boolean;
};

function Advice(props: AdviceProps) {
  return <Label size={15}>{useAdvice(props)}</Label>;
}

/**
 * The first case that fits wins, and the order carries meaning. Missing data comes first, as the
 * other cases would have nothing to rest on; then muscles that are still recovering, and last
 * those that are ready. A finished workout is checked before any sentence that would invite the
 * user to train.
 */
function useAdvice({ summary, hasTrained, isDoneToday, hasToldFeeling }: AdviceProps): string {
  const { hasData, allFresh, trainedReady, recovering } = summary;
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const listed = useListed();
  // Names three muscles at most, in the order in which they come, and in lower case because they
  // stand inside a sentence.
  const firstOf = (muscles: RecoverySummary['ready']) =>
    listed(muscles.slice(0, 3).map((muscle) => name(muscle.name).toLowerCase()));
  // Runs, stretches and gentle exercises tire no muscle by our count.
  if (!hasData && hasTrained) {
    return text(
      'الجاهزية بنحسبها من تمارين القوة، ولسه ما سجّلتش حاجة منها. امشي على إحساسك.',
      "We calculate your readiness from strength exercises, and you haven't logged any yet. Go by how you feel.",
    );
  }
  if (!hasData) {
    return text(
      'لسه مفيش بيانات كفاية عشان نحكم على الاستشفاء. سجّل تمرينك وإحساسك.',
      "We don't know enough about your recovery yet. Log your training and how you feel.",
    );
  }
  // Reached with a workout done today, so tired muscles are to be expected and are simply listed
  // as resting, without saying what the estimate rests on.
  if (!allFresh && isDoneToday) {
    return filled('عضلات بترتاح دلوقتي: {names}.', 'Resting now: {names}.', { names: firstOf(recovering) });
  }
  if (!allFresh) {
    const names = { names: firstOf(recovering) };
    return hasToldFeeling
      ? filled(
          'حسب سجلك وإحساسك، فيه عضلات لسه بترتاح: {names}.',
          'Still recovering, going by your log and how you feel: {names}.',
          names,
        )
      : filled(
          'حسب سجلك، فيه عضلات لسه بترتاح: {names}.',
          'Still recovering, going by your log: {names}.',
          names,
        );
  }
  // Who has just trained these muscles isn't told to train them.
  if (isDoneToday) {
    return text(
      'حسب سجلك، عضلاتك هتبقى جاهزة للتمرين الجاي. وقتها شوف جسمك حاسس بإيه.',
      'Going by your log, your muscles will be ready for the next workout. See how you feel then.',
    );
  }
  // The list can be empty for several reasons: low energy, pain with a known place, a first score
  // below 85, or no trained muscle that is both ready and planned for today. The sentence fits
  // them all, as it names no muscle and gives no cause.
  if (trainedReady.length === 0) {
    return text('شوف إحساسك في التسخين.', 'Check how you feel during warm-up.');
  }
  // Only reached with at least one muscle to name, so the placeholder can't end up empty.
  return filled(
    'حسب سجلك، غالباً تقدر تمرّن {names}. شوف إحساسك في التسخين.',
    'Going by your log, you look ready to train your {names}. Check how you feel during the warm-up.',
    { names: firstOf(trainedReady) },
  );
}

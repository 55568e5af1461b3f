/*
 * Runs the guided tour once for the whole tree and lays its parts over the app: the current stop,
 * the resume chip, the offer, the celebration and the toast. The hook decides which of them show,
 * and their buttons call back into it. Screens below get a smaller, steady view of the same tour
 * through the context.
 */
import { type ReactNode, useLayoutEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { stopBody, type TourStop } from '../../domain/guide/tour-stops';
import { TOUR_COPY } from '../../domain/guide/tour-texts';
import { useAppState } from '../../store/app-context';
import { useAccountId } from '../../store/use-account-id';
import { useKivoDot } from '../tab-header/use-kivo-dot';
import { CoachMark } from '../tour/CoachMark';
import { useNow } from '../use-now';
import { useTrainingToday } from '../use-training-today';
import { FinishCelebration } from './FinishCelebration';
import { OfferSheet } from './OfferSheet';
import { ResumeChip } from './ResumeChip';
import { Toast } from './Toast';
import { type Tour, TourContext } from './tour-context';
import { useGuidedTour } from './use-guided-tour';
import { useIsKeyboardUp } from './use-is-keyboard-up';

type GuidedTour = ReturnType<typeof useGuidedTour>;

/** Leads a newcomer through the tabs inside it. */
export function TourProvider({ children }: { readonly children: ReactNode }) {
  const tour = useGuidedTour();
  return (
    <TourContext value={useSharedTour(tour)}>
      <View style={{ flex: 1 }}>
        {children}
        {tour.stop && <CurrentStop tour={tour} stop={tour.stop} />}
        {tour.canResume && (
          <ResumeChip step={tour.step} total={tour.total} raised={tour.hasWorkout} onPress={tour.resume} />
        )}
        <OfferSheet
          visible={tour.isOffered}
          total={tour.total}
          onYes={tour.acceptOffer}
          onLater={tour.postpone}
        />
        <FinishCelebration visible={tour.isFinished} onClose={tour.closeFinish} />
        {tour.skips > 0 && <Toast key={tour.skips} text={TOUR_COPY.skippedToast} />}
      </View>
    </TourContext>
  );
}

/** The same value until something changes that screens show. */
function useSharedTour(tour: GuidedTour): Tour {
  // The hook makes new functions on each render. This ref lets the shared actions stay the same
  // and still reach the newest ones.
  const latest = useRef(tour);
  useLayoutEffect(() => {
    // Without a dependency list this runs after each commit, so an action never works with the
    // offer or progress of an earlier render.
    latest.current = tour;
  });
  const { busy, step, total, inlineOffer } = tour;
  // Just these four values renew the object. Were the whole tour a dependency, everything that
  // reads the context would render again each time the provider does.
  return useMemo(
    () => ({
      busy,
      step,
      total,
      inlineOffer,
      start: () => latest.current.start(),
      acceptInline: () => latest.current.acceptInline(),
      declineInline: () => latest.current.declineInline(),
    }),
    [busy, step, total, inlineOffer],
  );
}

function CurrentStop({ tour, stop }: { readonly tour: GuidedTour; readonly stop: TourStop }) {
  const isKeyboardUp = useIsKeyboardUp();
  const hasTrained = useAppState(({ sessions }) => sessions.some(({ status }) => status === 'completed'));
  const isSignedIn = useAccountId() !== null;
  const hasDot = useKivoDot();
  const { step, total, running } = tour;
  const { doneToday } = useTrainingToday(useNow());
  // Home counts as done once today's training is over and no workout runs. It then takes its own
  // text and loses the button to try it.
  const isDone = stop.id === 'home' && doneToday && !tour.hasWorkout;

  // Keyed by stop id. A false entry, or a stop that is not listed, becomes undefined below, which
  // leaves stopBody without a variant.
  const variants: Readonly<Record<string, string | false>> = {
    home: isDone && 'done',
    askKivo: !hasDot && 'noDot',
    progress: hasTrained && 'withData',
    you: !isSignedIn && 'notSignedIn',
  };
  // The keyboard just hides the mark; the stop itself stays current and shows again afterwards.
  return (
    <CoachMark
      visible={running && !isKeyboardUp}
      anchors={stop.anchors}
      step={step}
      total={total}
      body={(anchorId) => stopBody(stop, anchorId, variants[stop.id] || undefined)}
      mood={stop.mood}
      nextLabel={step === total ? TOUR_COPY.done : undefined}
      onNext={tour.next}
      onSkip={tour.skip}
      onTry={stop.tryIt && !isDone ? tour.tryIt : undefined}
      onMissing={tour.missing}
    />
  );
}

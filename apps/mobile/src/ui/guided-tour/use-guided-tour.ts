/*
 * Joins the saved tour record, the user's place in the app and the stop sequence into one tour.
 * Starting writes the record and begins the sequence, which reports back on entering, finishing or
 * skipping a stop, and each report is saved. An effect also begins the tour when another screen
 * has asked for it through the record. What is offered is worked out anew on each render from the
 * record and the place.
 */
import { type Href, router } from 'expo-router';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { inlineTourOffer, shouldAutoReplay, tourOffer } from '../../domain/guide/tour-offer';
import {
  advanceTour,
  declineResume,
  finishTour,
  markWhatsNewOffered,
  postponeTour,
  skipTour,
  startTour,
} from '../../domain/guide/tour-progress';
import { stopsFor, TOUR_STOPS } from '../../domain/guide/tour-stops';
import type { TourProgress } from '../../state/records/tour-progress';
import { useAppState } from '../../store/app-context';
import { useTourProgress } from '../guide/use-tour-progress';
import { trackControl } from '../telemetry';
import { useTourSequence } from '../tour/use-tour-sequence';
import { usePlaceInApp } from './use-place-in-app';

/** Right after a start the record reads like that of a tour which was left in the middle. */
const JUST_STARTED_MS = 60_000;

/** Decides when the tour is offered, leads through its stops, and keeps how far it has come. */
export function useGuidedTour() {
  const { progress, change } = useTourProgress();
  const onboardingDone = useAppState((state) => state.onboardingDone);
  const sessions = useAppState((state) => state.sessions);
  const nutritionEnabled = useAppState((state) => state.nutritionEnabled);
  const hasWorkout = useAppState((state) => activeWorkout(state) !== undefined);
  const { onTabs, onHome, isDeepLinked } = usePlaceInApp();
  const stops = useMemo(() => stopsFor(TOUR_STOPS, { nutritionEnabled }), [nutritionEnabled]);

  /** Since the app started. */
  const [hasEntered, setHasEntered] = useState(false);
  // Closes the offer at the tap, without waiting for the answer to be saved.
  const [hasAnswered, setHasAnswered] = useState(false);
  const [isFinished, setIsFinished] = useState(false);
  /** Counted, so that each skip shows its toast anew. */
  const [skips, setSkips] = useState(0);
  // The start that this hook has already acted on. It lets shouldAutoReplay tell such a start from
  // one that another screen has written.
  const ownStartUtc = useRef<string>(undefined);
  // Set once the user presses next or tries a stop, and cleared by each begin. It tells a tour
  // that was really seen from one that ran out by itself.
  const hasShownStop = useRef(false);

  // The store tells of a failure; the tour goes on.
  const save = (next: (progress: TourProgress) => TourProgress) => {
    change(next).catch(() => undefined);
  };

  const sequence = useTourSequence({
    stops,
    // The index counts from 0 and the record from 1: entering the third stop hands over 2 + 1 = 3.
    onEnter: ({ id, route }, index) => {
      setHasEntered(true);
      goToStop(route);
      save((known) => advanceTour(known, id, index + 1));
    },
    onFinish: () => {
      const now = new Date().toISOString();
      // The stops ran out with no press on any of them, so the tour is postponed and there is no
      // celebration.
      if (!hasShownStop.current) return save((known) => postponeTour(known, now));
      trackControl('tour_finish');
      save((known) => finishTour(known, now));
      setIsFinished(true);
    },
    onSkip: () => {
      trackControl('tour_skip');
      save(skipTour);
      setSkips((count) => count + 1);
    },
  });
  const { stop, total } = sequence;
  const isIdle = stop === undefined;

  const begin = (index?: number) => {
    hasShownStop.current = false;
    sequence.begin(index);
  };
  // The time goes into the ref before the record is saved, so that the effect below does not take
  // this start for another screen's and begin twice.
  const start = () => {
    trackControl('tour_start');
    const now = new Date().toISOString();
    ownStartUtc.current = now;
    save((known) => startTour(known, now));
    begin();
  };

  // An undefined isDeepLinked means that it is not yet known how the app was opened, so nothing
  // begins by itself until then.
  const isFree = onHome && isIdle && isDeepLinked !== undefined && !hasWorkout;
  const { status, step, startedAtUtc, handoff } = progress;
  const isAtStart = status === 'inProgress' && step <= 1;

  const replayIfAsked = useEffectEvent(() => {
    if (!isAtStart || !shouldAutoReplay(startedAtUtc, ownStartUtc.current, Date.now())) return;
    // Remembered before beginning, so that the same start is not replayed the next time Home is
    // free.
    ownStartUtc.current = startedAtUtc;
    trackControl('tour_replay_start');
    // Uses begin and not start, as the record already holds this start and needs no new time.
    begin();
  });
  const takeHandoff = useEffectEvent(() => {
    // Takes the handoff out of the record, or it would start the tour again on the next return to
    // Home.
    save(({ handoff: _taken, ...rest }) => rest);
    start();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another screen starts the tour by a new start in its record
  useEffect(() => {
    if (!isFree) return;
    if (handoff === 'tour') takeHandoff();
    else replayIfAsked();
  }, [isFree, handoff, isAtStart, startedAtUtc]);

  const offerNow = () => {
    // Without a start the parse gives NaN, and NaN is below no limit, so the tour does not count
    // as just started. A start 20 seconds ago at step 1 does, and holds back every offer.
    const startedAgoMs = Date.now() - Date.parse(startedAtUtc ?? '');
    const hasJustStarted = isAtStart && startedAgoMs < JUST_STARTED_MS;
    if (isDeepLinked !== false || !onHome || !isIdle || isFinished || hasJustStarted) return null;
    return inlineTourOffer(tourOffer({ onboardingDone, tourProgress: progress, sessions }), hasEntered);
  };
  const offer = offerNow();
  // The sheet asks for more than the card does: no running workout, no answer yet, and no handoff
  // about to start the tour anyway.
  const isOffered = offer === 'full' && isFree && !hasAnswered && handoff !== 'tour';

  return {
    stop,
    step: sequence.step,
    total,
    busy: !isIdle,
    // A stop that waited for its place under another screen would give up, and call the user away from there.
    running: sequence.running && onTabs,
    /** The way back to the stop that the user tries. */
    canResume: sequence.paused && onTabs,
    hasWorkout,
    isOffered,
    inlineOffer: offer === 'full' ? null : offer,
    isFinished,
    skips,
    start,
    // The flag must be set before moving on, since on the last stop onFinish reads it to choose
    // between finished and postponed.
    next: () => {
      trackControl('tour_next');
      hasShownStop.current = true;
      sequence.next();
    },
    missing: sequence.missing,
    skip: sequence.skip,
    tryIt: () => {
      trackControl('tour_try');
      hasShownStop.current = true;
      sequence.pause();
    },
    resume: () => {
      // The user may have wandered to another tab while trying, so the stop's own page is opened
      // before its mark returns.
      if (stop) goToStop(stop.route);
      sequence.resume();
    },
    acceptOffer: () => {
      setHasAnswered(true);
      start();
    },
    postpone: () => {
      setHasAnswered(true);
      trackControl('tour_postpone');
      const now = new Date().toISOString();
      save((known) => postponeTour(known, now));
    },
    acceptInline: () => {
      if (offer === 'resume') {
        trackControl('tour_resume');
        // Turns the saved step back into an index: step 3 begins at index 2.
        return begin(step - 1);
      }
      const now = new Date().toISOString();
      save((known) => markWhatsNewOffered(known, now));
      start();
    },
    declineInline: () => {
      trackControl('tour_offer_decline');
      const now = new Date().toISOString();
      save((known) => (offer === 'resume' ? declineResume(known) : markWhatsNewOffered(known, now)));
    },
    closeFinish: () => {
      setIsFinished(false);
      // It lies under the first workout too, for whoever closes that again.
      router.navigate('/');
    },
  };
}

/**
 * Progress is opened on its summary tab; other routes are passed on as they are.
 */
const goToStop = (route: string): void =>
  router.navigate((route === '/progress' ? { pathname: route, params: { tab: 'summary' } } : route) as Href);

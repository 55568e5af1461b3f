/*
 * Checks that the tour's records lead to the right offer, badge and replay, and that seen tips
 * stay within their cap. The steps of the tour take a progress and return a new one, so the cases
 * build a state by nesting calls instead of changing a shared one. Times are hours counted from
 * one fixed start, which keeps the results free of the real clock.
 */
import { describe, expect, it } from 'vitest';
import type { TourProgress } from '../../state/records/tour-progress';
import { sampleSession } from '../../state/samples';
import { markTipSeen, SEEN_TIPS_CAP } from './seen-tips';
import { inlineTourOffer, shouldAutoReplay, tourOffer } from './tour-offer';
import {
  advanceTour,
  declineResume,
  defaultTourProgress,
  finishTour,
  firstStepBadgeEarned,
  markSetupDone,
  postponeTour,
  startTour,
} from './tour-progress';

const START = Date.parse('2026-03-01T10:00:00.000Z');
const at = (hours: number) => new Date(START + hours * 3_600_000).toISOString();
const trained = [sampleSession(1)];
/**
 * Slicing the one session away leaves an empty list of the right type, so by default nobody has
 * trained.
 */
const offerFor = (tourProgress: TourProgress, sessions = trained.slice(1), onboardingDone = true) =>
  tourOffer({ onboardingDone, tourProgress, sessions });

describe('the offer of a tour', () => {
  const fresh = defaultTourProgress();
  const known = defaultTourProgress('existing');

  it.each<[string, TourProgress, string | null]>([
    ['somebody new', fresh, 'full'],
    ['who closed the app on the last page of the setup, which offers it', markSetupDone(fresh, at(0)), null],
    ['who knows the app', known, 'whatsNew'],
    ['who knows the app and was asked', { ...known, whatsNewOfferedAtUtc: at(0) }, null],
    ['who said "later"', postponeTour(fresh, at(0)), null],
    ['who left in the middle', startTour(fresh, at(0)), 'resume'],
    ['who left and declined to go on', declineResume(startTour(fresh, at(0))), null],
    ['who finished', finishTour(fresh, at(0)), null],
  ])('to %s', (_who, progress, offer) => {
    expect(offerFor(progress)).toBe(offer);
  });

  it('comes before the first workout, or not at all', () => {
    expect(offerFor(fresh, trained)).toBeNull();
  });

  it('waits for the end of the onboarding', () => {
    expect(offerFor(fresh, [], false)).toBeNull();
  });

  it('asks nobody to go on with what they have just seen', () => {
    // Only "resume" is held back by a stop seen since the start; "full" passes through unchanged.
    expect((['resume', 'full'] as const).map((offer) => inlineTourOffer(offer, true))).toEqual([
      null,
      'full',
    ]);
  });
});

it('keeps the first finish, and with it the badge, through another tour', () => {
  // advanceTour leaves step 1 and the stop "home" behind; startTour must clear that stop but carry
  // the finish at hour 0 along.
  const again = startTour(advanceTour(finishTour(defaultTourProgress(), at(0)), 'home'), at(5));
  expect(again).toMatchObject({ status: 'inProgress', step: 1, stops: [], finishedAtUtc: at(0) });
  expect(finishTour(again, at(6)).finishedAtUtc).toBe(at(0));
  expect(firstStepBadgeEarned({ onboardingDone: true, tourProgress: again })).toBe(true);
});

// Neither case has a setup date or a finish, so the audience alone decides.
it.each([
  ['who did the setup on another phone', defaultTourProgress(), true],
  ['who had trained before there was a tour', defaultTourProgress('existing'), false],
])('knows whether the badge is there for %s', (_who, tourProgress, isEarned) => {
  expect(firstStepBadgeEarned({ onboardingDone: true, tourProgress })).toBe(isEarned);
});

// The limit is inclusive: 60,000 ms still replays, one more doesn't.
it.each([
  ['a minute ago', 60_000, true],
  ['a little earlier', 60_001, false],
  ['after now, as the clock was set back', -1, false],
])('replays by itself a tour that was started %s: %s', (_when, agoMs, replays) => {
  expect(shouldAutoReplay(at(0), undefined, START + agoMs)).toBe(replays);
  // A start that equals the screen's own never replays it, whatever its age.
  expect(shouldAutoReplay(at(0), at(0), START + agoMs)).toBe(false);
});

it('remembers the latest tips', () => {
  const full = Array.from({ length: SEEN_TIPS_CAP }, (_, index) => `tip ${index}`);
  // toBe asks for the very same array, so a known tip causes no new one.
  expect(markTipSeen(full, 'tip 3')).toBe(full);
  expect(markTipSeen(full, 'new')).toEqual([...full.slice(1), 'new']);
});

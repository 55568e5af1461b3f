// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Linking, Text } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { defaultTourProgress, startTour } from '../../domain/guide/tour-progress';
import { TOUR_ANCHORS } from '../../domain/guide/tour-stops';
import type { AppState } from '../../state/app-state';
import { TourInlineOffer } from '../../ui/guided-tour/TourInlineOffer';
import { TourProvider } from '../../ui/guided-tour/TourProvider';
import { setInFront } from '../../ui/router.testing';
import { TourAnchor } from '../../ui/tour/TourAnchor';
import { closeApp, openInApp, router } from '../testing';

// Fake timers and the stubbed link would otherwise reach into the next test.
afterEach(async () => {
  await closeApp();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * Draws an anchor for each entry of TOUR_ANCHORS, so that the stops have something to point at.
 * The changes come last and win over the two defaults.
 */
const openTabs = (changes: Partial<AppState> = {}) =>
  openInApp(
    <TourProvider>
      <TourInlineOffer />
      {Object.values(TOUR_ANCHORS).map((anchor) => (
        <TourAnchor key={anchor} testID={anchor}>
          <Text>{anchor}</Text>
        </TourAnchor>
      ))}
    </TourProvider>,
    // Large text keeps the stops in the flow of the page, where this test finds them without a screen's sizes.
    { analyticsConsent: 'denied', largeMode: true, ...changes },
  );

it('leads through all stops and leaves a keepsake', async () => {
  const { current } = await openTabs();
  fireEvent.click(await screen.findByTestId('tour.offer.yes'));
  // Waiting for each stop's own count before the press keeps a fast loop from pressing twice on
  // the same stop.
  for (let stop = 1; stop <= 6; stop++) {
    await screen.findByText(`${stop} of 6`);
    fireEvent.click(screen.getByTestId('coach-mark.next'));
  }
  await screen.findByTestId('tour.finished');
  await waitFor(() => expect(current().tourProgress?.status).toBe('done'));
  expect(current().tourProgress?.stops).toHaveLength(6);
  expect(router.navigate).toHaveBeenCalledWith({ pathname: '/progress', params: { tab: 'summary' } });
});

// The first half answers the offer with "later"; the second opens the app anew, this time through
// a link.
it('says nothing more after "later", nor while a link shows its own screen', async () => {
  const { current } = await openTabs();
  fireEvent.click(await screen.findByTestId('tour.offer.later'));
  await waitFor(() => expect(current().tourProgress?.status).toBe('postponed'));
  await closeApp();

  vi.spyOn(Linking, 'getInitialURL').mockResolvedValue('velmo:///friends');
  await openTabs();
  // An offer that is merely late would pass as absent, so it gets 50 ms of real time to show up.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByTestId('tour.offer')).toBeNull();
});

it('goes on with a tour that was left in the middle', async () => {
  const started = startTour(defaultTourProgress(), '2026-03-01T10:00:00.000Z');
  // Only one stop is listed as seen, yet "4 of 6" is expected: the place to go on from is the
  // step, not the length of the list.
  await openTabs({ tourProgress: { ...started, step: 4, stops: ['home'] } });
  await screen.findByText('Continue the tour? (4 of 6)');
  fireEvent.click(screen.getByTestId('tour.inline-offer.yes'));
  await screen.findByText('4 of 6');
  fireEvent.click(screen.getByTestId('coach-mark.skip'));
  await screen.findByTestId('tour.toast');
});

it('rests while a workout that somebody starts at its first stop covers the tabs', async () => {
  // Only the two timeout functions are faked, so dates stay real. With shouldAdvanceTime they also
  // move on along with real time, and code that waits on a timeout doesn't hang.
  vi.useFakeTimers({ shouldAdvanceTime: true, toFake: ['setTimeout', 'clearTimeout'] });
  const { current } = await openTabs({ tourProgress: { ...defaultTourProgress(), handoff: 'tour' } });
  await screen.findByText('1 of 6');
  // Forgets the ways taken while the tour opened, so that the check below counts only those taken
  // while the tabs are covered.
  router.navigate.mockClear();
  act(() => setInFront(false));
  // A whole minute passes at once. A tour that still ran behind the workout would have time to
  // move on or navigate.
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  expect(router.navigate).not.toHaveBeenCalled();
  act(() => setInFront(true));
  await screen.findByText('1 of 6');
  expect(current().tourProgress?.step).toBe(1);
});

// The page has no anchors at all, so no stop finds its place. The tour must end as postponed
// rather than done, and without its closing page.
it('counts a tour that could show nothing as put off', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true, toFake: ['setTimeout', 'clearTimeout'] });
  const { current } = await openInApp(
    <TourProvider>
      <Text>empty</Text>
    </TourProvider>,
    { analyticsConsent: 'denied', tourProgress: { ...defaultTourProgress(), handoff: 'tour' } },
  );
  // Each try moves the faked timeouts another 5 seconds on, so the test needn't know how long the
  // tour looks before it gives up.
  await vi.waitFor(async () => {
    await act(() => vi.advanceTimersByTimeAsync(5000));
    expect(current().tourProgress?.status).toBe('postponed');
  });
  expect(screen.queryByTestId('tour.finished')).toBeNull();
});

// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { TEST_SESSION } from '../../domain/workout/sample-workout.testing';
import { sampleSession } from '../../state/samples';
import { closeApp, openInApp } from '../app-testing';
import { press } from '../testing';
import { AdaptiveLimitsCard } from './AdaptiveLimitsCard';
import { CareAfterSheet } from './CareAfterSheet';

afterEach(closeApp);

const session = sampleSession(1, { id: TEST_SESSION, startedAt: new Date().toISOString() });

test('the pain after a session is stored before the session ends', async () => {
  const onDone = vi.fn();
  const checkIn = { sessionId: TEST_SESSION, atUtc: session.startedAt, painBefore: 4, painAfter: null };
  const { current } = await openInApp(
    <CareAfterSheet visible sessionId={TEST_SESSION} onDone={onDone} onClose={() => {}} />,
    { careCheckIns: [{ ...checkIn, redFlag: false }] },
  );
  // With 4 before, a 5 is one point up and must not bring the warning; the 6 below is two points
  // up and must.
  fireEvent.click(screen.getByRole('radio', { name: '5 out of 10' }));
  expect(screen.queryByText(/^Pain went up/)).toBeNull();
  fireEvent.click(screen.getByRole('radio', { name: '6 out of 10' }));
  screen.getByText(/^Pain went up/);
  press('Save & finish');
  await waitFor(() => expect(onDone).toHaveBeenCalledOnce());
  // Read without another wait once onDone has run, so a pain stored later than that would fail
  // here.
  expect(current().careCheckIns).toMatchObject([{ painBefore: 4, painAfter: 6 }]);
});

test('limits hold as soon as they are switched, and what goes with sitting goes away with it', async () => {
  const { current } = await openInApp(<AdaptiveLimitsCard />);
  const flip = (name: string) => fireEvent.click(screen.getByLabelText(name));
  // Retries because a flipped switch may reach the state a little later. toEqual ignores keys that
  // are undefined, so a limit taken away may be missing or undefined.
  const hasLimits = (limits: object | undefined) =>
    waitFor(() => expect(current().profile.adaptiveLimits).toEqual(limits));
  fireEvent.click(screen.getByText(/^Do you train in a wheelchair/));
  flip('I train sitting down (wheelchair or chair)');
  // Waited for, as this switch appears after the seated one has been turned on.
  await screen.findByLabelText("I can't train my legs");
  flip("I can't train my legs");
  flip('No jumping or running');
  await hasLimits({ seatedOnly: true, noLegWork: true, noImpact: true });
  screen.getByText('seated (wheelchair or chair) · no leg work · no jumping or running');
  flip('I train sitting down (wheelchair or chair)');
  // noLegWork goes without its switch being touched, noImpact stays, and seatedOnly is left as
  // false rather than removed.
  await hasLimits({ seatedOnly: false, noImpact: true });
  press('Clear all');
  // Clearing leaves no limits object at all, not one with its limits set to false.
  await hasLimits(undefined);
});

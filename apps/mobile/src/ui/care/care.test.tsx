// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { isTrainingStopped } from '@velmo/training-engine';
import { afterEach, expect, test, vi } from 'vitest';
import { TEST_SESSION, testSet } from '../../domain/workout/sample-workout.testing';
import { sampleSession } from '../../state/samples';
import { useAppState } from '../../store/app-context';
import { closeApp, openInApp } from '../app-testing';
import { button, press } from '../testing';
import { AdaptiveLimitsCard } from './AdaptiveLimitsCard';
import { CareAfterSheet } from './CareAfterSheet';
import { CareSessionCard } from './CareSessionCard';

afterEach(closeApp);

const onEnd = vi.fn();
const startedAt = new Date().toISOString();
const session = sampleSession(1, { id: TEST_SESSION, status: 'active', startedAt, finishedAt: null });
const planned = [1, 2].map((id) => testSet(id, 'barbell_bench', { completion: 'planned' }));

function Running() {
  const running = useAppState(({ sessions }) => sessions[0]);
  return running && <CareSessionCard session={running} onEnd={onEnd} />;
}

/** While a change is being saved, the next one waits. */
const pressOnceSaved = async (name: string) => {
  await waitFor(() => expect(button(name).getAttribute('aria-disabled')).not.toBe('true'));
  press(name);
};

test('the pain before a session decides what the session offers', async () => {
  const { current } = await openInApp(<Running />, { sessions: [session], sets: planned });
  press("No, let's start");
  expect(current().careCheckIns ?? []).toEqual([]);
  screen.getByText('First choose a number for your pain');
  fireEvent.click(screen.getByRole('radio', { name: '6 out of 10' }));
  press("No, let's start");
  await screen.findByText(/Your pain is fairly high today/);
  press('Make today gentle');
  await screen.findByText('Gentle day: one set of each exercise and a shorter walk.');
  expect(current().sets.map(({ deletedAtUtc }) => Boolean(deletedAtUtc))).toEqual([false, true]);
});

test('a new sign stops the session, also before a pain was picked, unless it was a mistake', async () => {
  const { current } = await openInApp(<Running />, { sessions: [session] });
  press('Yes');
  await screen.findByText(/^Stop this session/);
  await pressOnceSaved('Tapped by mistake? Back to the question');
  await screen.findByRole('button', { name: 'Yes' });
  expect(isTrainingStopped(current())).toBe(false);
  await pressOnceSaved('Yes');
  await screen.findByText(/^Stop this session/);
  expect(current().careCheckIns).toMatchObject([{ painBefore: 0, redFlag: true }]);
  press('End session');
  expect(onEnd).toHaveBeenCalledOnce();
});

test('the pain after a session is stored before the session ends', async () => {
  const onDone = vi.fn();
  const checkIn = { sessionId: TEST_SESSION, atUtc: session.startedAt, painBefore: 4, painAfter: null };
  const { current } = await openInApp(
    <CareAfterSheet visible sessionId={TEST_SESSION} onDone={onDone} onClose={() => {}} />,
    { careCheckIns: [{ ...checkIn, redFlag: false }] },
  );
  fireEvent.click(screen.getByRole('radio', { name: '5 out of 10' }));
  expect(screen.queryByText(/^Pain went up/)).toBeNull();
  fireEvent.click(screen.getByRole('radio', { name: '6 out of 10' }));
  screen.getByText(/^Pain went up/);
  press('Save & finish');
  await waitFor(() => expect(onDone).toHaveBeenCalledOnce());
  expect(current().careCheckIns).toMatchObject([{ painBefore: 4, painAfter: 6 }]);
});

test('limits are kept as they were saved, and what goes with sitting goes away with it', async () => {
  const { current } = await openInApp(<AdaptiveLimitsCard />);
  const head = () => screen.getByText(/^Do you train in a wheelchair/);
  const flip = (name: string) => fireEvent.click(screen.getByLabelText(name));
  const limits = () => current().profile.adaptiveLimits;
  const hasClosed = () => waitFor(() => expect(screen.queryByRole('switch')).toBeNull());
  fireEvent.click(head());
  flip('I train sitting down (wheelchair or chair)');
  flip("I can't train my legs");
  flip('No jumping or running');
  await pressOnceSaved('Save');
  await hasClosed();
  screen.getByText('seated (wheelchair or chair) · no leg work · no jumping or running');

  fireEvent.click(head());
  flip('No jumping or running');
  fireEvent.click(head());
  fireEvent.click(head());
  flip('I train sitting down (wheelchair or chair)');
  await pressOnceSaved('Save');
  await hasClosed();
  expect(limits()).toEqual({ seatedOnly: false, noImpact: true });

  fireEvent.click(head());
  await pressOnceSaved('Clear all');
  await hasClosed();
  expect(limits()).toBeUndefined();
});

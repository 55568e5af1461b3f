// @vitest-environment jsdom
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expect, it } from 'vitest';
import { account, coachAccess } from '../../store/cloud';
import { signInForEachTest } from '../member.testing';
import { closeApp, openInApp, press } from '../testing';
import { CoachAccessScreen } from './CoachAccessScreen';

/**
 * Supplies the ownerId under which the tests join, open the screen and ask the store.
 */
const member = signInForEachTest();

/**
 * One scope alone is on, unlike in the defaults, so a single click is enough to try switching off
 * the last one.
 */
const SCOPES = { workouts: true, strength: false, bodyWeight: false, nutrition: false, carePain: false };
/**
 * Joins through the store and skips the form, for tests that start with a trainer already linked.
 */
const letIn = () => coachAccess.joinCoach(member.ownerId, 'TEST2345', SCOPES, 'Mona');
const open = () => openInApp(<CoachAccessScreen />, { cloudOwnerId: member.ownerId });
/**
 * Reads the switch as drawn, which follows the loaded link and not the click.
 */
const isOn = (title: string) => (screen.getByLabelText(title) as HTMLInputElement).checked;

it('finds a trainer by the code, however it is typed, and shares what is chosen under a name', async () => {
  await open();
  const code = await screen.findByLabelText('Invite code from your trainer');
  // Eight characters without the dash, yet it gets the message about the code's form. The next try
  // differs in the last digit, passes that check and is answered by the text for NOT_FOUND.
  fireEvent.change(code, { target: { value: 'TEST-2341' } });
  press('Find');
  await screen.findByText(/^The code is 8 letters and digits/);
  fireEvent.change(code, { target: { value: 'test 2346' } });
  press('Find');
  await screen.findByText("That code isn't active. Check it with your trainer.");
  fireEvent.change(code, { target: { value: ' test-2345' } });
  press('Find');
  const name = await screen.findByLabelText('The name your trainer will see');
  press('Share with your trainer');
  await screen.findByText('Enter the name your trainer will see.');
  fireEvent.change(name, { target: { value: ' Mona ' } });
  fireEvent.click(screen.getByLabelText('Food'));
  press('Share with your trainer');

  const link = await screen.findByTestId('trainer.link');
  // The spaces typed around the name are gone, and the two invisible marks are the ones that
  // isolate a name from the direction of the text around it.
  within(link).getByText(/^Sees you as “\u2068Mona\u2069”/);
  // Workouts and strength come from the defaults, food from the click above.
  expect(['Workouts', 'Strength', 'Body weight', 'Food', 'Care mode'].map(isOn)).toEqual([
    true,
    true,
    false,
    true,
    false,
  ]);
  screen.getByText('1 of 3');
});

it('keeps one thing shared, until all ends', async () => {
  await letIn();
  await open();
  fireEvent.click(await screen.findByLabelText('Workouts'));
  await screen.findByText(/^Share at least one thing/);
  // The refusal comes before any request, so the link still has workouts on.
  expect(isOn('Workouts')).toBe(true);
  fireEvent.click(screen.getByLabelText('Care mode'));
  // The switch turns only after the update and the reload, hence the wait.
  await waitFor(() => expect(isOn('Care mode')).toBe(true));

  press('Stop sharing and delete the summary');
  press('Yes, stop and delete');
  await screen.findByText("Sharing is off, and we've deleted the summary your trainer had.");
  expect(screen.queryByTestId('trainer.link')).toBeNull();
  // Asks the store again, since a card gone from the page wouldn't prove that the link has ended.
  expect((await coachAccess.fetchCoachAccess(member.ownerId)).links).toEqual([]);
});

it('says what is so when another phone has stopped sharing', async () => {
  await letIn();
  await open();
  const food = await screen.findByLabelText('Food');
  const { links } = await coachAccess.fetchCoachAccess(member.ownerId);
  // Ends the link behind the screen's back. The page still shows the switch, and the click on it
  // meets an error that makes the page load again.
  await coachAccess.revokeCoach(member.ownerId, links[0]?.coachId ?? '');
  fireEvent.click(food);
  await screen.findByText(/^Something here has changed/);
  expect(screen.queryByTestId('trainer.link')).toBeNull();
});

it('changes the program only on the user’s yes, and takes that back also after the screen was closed', async () => {
  await letIn();
  const { current } = await open();
  const before = current().profile;
  // The order counts: a change to the program, a plain note, and one with exercises that this app
  // doesn't know.
  const [change, note, unknown] = await screen.findAllByTestId('trainer.suggestion');
  if (!change || !note || !unknown) throw new Error('The trainer sends three suggestions');
  within(unknown).getByText(/left out\.$/);
  within(unknown).getByRole('button', { name: 'Got it' });
  fireEvent.click(within(note).getByRole('button', { name: 'No thanks' }));
  await waitFor(() => expect(screen.getAllByTestId('trainer.suggestion')).toHaveLength(2));
  // Compares by identity: declining must not even replace the profile with an equal copy.
  expect(current().profile).toBe(before);

  press('Apply');
  await screen.findByText('The change is in your program now. You can undo it.');
  expect(current().profile).toMatchObject({ durationMinutes: 50, favoriteExerciseIds: ['barbell_row'] });
  const applied = current().profile;
  press('Got it');
  await screen.findByText("Your trainer will see that you've read the note.");
  // Closing discards the screen's own state. The undo record outlives it in a map of the module,
  // and the profile is handed over by hand to the newly opened app.
  await closeApp();

  const { current: later, update } = await openInApp(<CoachAccessScreen />, {
    cloudOwnerId: member.ownerId,
    profile: applied,
  });
  // The suggestion had set 50 minutes. With 30 in its place the undo is refused, but the record is
  // kept, so it works once the applied profile is back.
  await update((state) => ({ ...state, profile: { ...state.profile, durationMinutes: 30 } }));
  fireEvent.click(await screen.findByTestId('trainer.undo'));
  await screen.findByText(/^Those settings have changed since the suggestion/);
  await update((state) => ({ ...state, profile: applied }));
  fireEvent.click(screen.getByTestId('trainer.undo'));
  await screen.findByText('Your settings are back to what they were.');
  // The settings return, but the version doesn't: undoing counts as one more change after the
  // applied one.
  expect(later().profile).toEqual({ ...before, preferenceVersion: applied.preferenceVersion + 1 });
  expect(screen.queryByTestId('trainer.undo')).toBeNull();
});

it('asks whoever has signed out to sign in again', async () => {
  await account.signOut();
  await open();
  await screen.findByText(/To add your trainer, you need an account\.$/);
});

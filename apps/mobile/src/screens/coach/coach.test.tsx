// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { PASSWORD, startTestServer, type TestServer } from '@velmo/server/testing';
import { useState } from 'react';
import { afterAll, afterEach, beforeAll, expect, it, vi } from 'vitest';
import { clearCoachThread, loadCoachThread } from '../../domain/coach/chat/thread';
import type { AppState } from '../../state/app-state';
import { account } from '../../store/cloud';
import { Button } from '../../ui/controls/Button';
import { closeApp, openInApp, press, route, router } from '../testing';
import { Coach } from './Coach';

// The app is closed before the stored thread is cleared, so no mounted chat is left to react to
// the clearing. Without the second step a talk saved by one test would turn up in the chat of the
// next, because a thread outlives the app that wrote it.
afterEach(async () => {
  await closeApp();
  await clearCoachThread();
});

/**
 * Tests read the state through the returned current(), called again for each check, since a value
 * taken before a change goes on showing the old state.
 */
const open = (state: Partial<AppState> = {}) => openInApp(<Coach />, state);
/**
 * Replaces the whole content of the field in one change event. getByRole throws unless exactly one
 * textbox is on the page, so this also fails when the chat isn't open.
 */
const write = (message: string) =>
  fireEvent.change(screen.getByRole('textbox'), { target: { value: message } });
/**
 * Does not wait for an answer. Each caller has to await something that the answer brings before it
 * checks or presses anything.
 */
const say = (message: string) => {
  write(message);
  press('Send to Kivo');
};

it('changes one workout when the user agrees, and nothing before', async () => {
  const { current } = await open();
  say("I'm tired and I only have 30 minutes today");
  await screen.findByRole('heading', { name: 'Today only' });
  // The proposal is already on the page here, so this shows that proposing alone writes nothing to
  // the state.
  expect(current().nextSessionOverride).toBeUndefined();
  press('Confirm · today only');
  await screen.findByText(/Done, for today's workout only/);
  expect(current().nextSessionOverride).toMatchObject({ durationMinutes: 30 });
  // One message leaves two traces: the 30 minutes go into the override for the next session, the
  // tiredness into the feedback. The undo below is checked for the override only.
  expect(current().feedback.energy).toBe('low');
  press("Undo the change to today's workout");
  await vi.waitFor(() => expect(current().nextSessionOverride).toBeUndefined());
});

it('still says when to see a doctor once the user has agreed to spare what hurts', async () => {
  await open();
  say('my shoulder hurts');
  await screen.findByRole('heading', { name: 'Today only' });
  press('Confirm · today only');
  const told = await screen.findByText(/Done, for today's workout only/);
  expect(told.textContent).toMatch(/see a doctor or physiotherapist/);
});

// A plain string as name has to match the whole label, so "Confirm" here would not find "Confirm ·
// today only". The rows therefore check the wording of the button as well as the heading.
it.each([
  ["I can't train today", 'This day only'],
  ["I can't train for 3 days", 'Only on these days'],
])('says of %j that it is for %j', async (message, scope) => {
  await open();
  say(message);
  await screen.findByRole('heading', { name: scope });
  screen.getByRole('button', { name: 'Confirm' });
});

it('changes the program and takes that back, but not over what was set elsewhere since', async () => {
  const { current, update } = await open();
  const before = current().profile;
  // Picks a number that differs from the current one, so that the request is a real change: 4 days
  // become 5, and any other number becomes 4.
  const next = before.daysPerWeek === 4 ? 5 : 4;
  say(`I want to train ${next} days a week`);
  await screen.findByRole('heading', { name: 'Proposed change' });
  press('Confirm change');
  await screen.findByText('Change saved. You can undo it.');
  expect(current().profile.daysPerWeek).toBe(next);
  press('Undo last change');
  await screen.findByText(/back to what they were/);
  // The weekdays are compared along with their number, because a profile with the old count but
  // other days would not be what the user had before.
  expect(current().profile).toMatchObject({
    daysPerWeek: before.daysPerWeek,
    scheduledWeekdays: before.scheduledWeekdays,
  });

  say(`I want to train ${next} days a week`);
  await screen.findByRole('heading', { name: 'Proposed change' });
  press('Confirm change');
  await screen.findByText('Change saved. You can undo it.');
  // Stands for an edit made on another screen. 2 can't be the value that the coach set, which is 4
  // or 5, so the undo finds a profile other than the one it left. It has to refuse, keep the 2 and
  // take its button away.
  await update((state) => ({ ...state, profile: { ...state.profile, daysPerWeek: 2 } }));
  press('Undo last change');
  await screen.findByText(/changed since/);
  expect(current().profile.daysPerWeek).toBe(2);
  expect(undoButtons()).toHaveLength(0);
});

/**
 * Uses queryAll so that no button counts as 0 instead of throwing. The test above can call it
 * although it is declared here, because test bodies run only after the whole module has been
 * evaluated.
 */
const undoButtons = () => screen.queryAllByRole('button', { name: 'Undo last change' });
/**
 * Carries one request through to its end. The pattern covers "Confirm", "Confirm change" and
 * "Confirm · today only", and the lookup fails if two such buttons are there at once. Waiting
 * until the button has gone lets callers read the new state straight away.
 */
const confirm = async (message: string) => {
  say(message);
  await screen.findByRole('button', { name: /^Confirm/ });
  press(/^Confirm/);
  await vi.waitFor(() => expect(screen.queryByRole('button', { name: /^Confirm/ })).toBeNull());
};
/** All that a user would notice: each change raises the version, and some are logged. */
const settingsOf = ({ profile, equipment, notificationPrefs, notifications, liftGoals }: AppState) => {
  // The version is left out because taking a change back is itself a change: after an undo the
  // number is higher than before, and a comparison that included it would fail.
  const { preferenceVersion: _, ...training } = profile;
  return { training, equipment, notificationPrefs, notifications, liftGoals };
};

it.each([
  ['a program', 'I want to train 5 days a week'],
  ['a goal', 'Focus on strength over size'],
  ['a lasting focus', "My biceps aren't growing"],
  ['settings of the training', 'More variety and cardio twice a week'],
  ['a light week', "I'm exhausted, give me a light week"],
  ['a plan for months', 'Build me a 12-week strength plan'],
  ['settings of the app', 'Too many notifications'],
  ['both kinds at once', 'I want to train 5 days a week and fewer notifications'],
])('takes back %s', async (_, message) => {
  const { current } = await open();
  const before = settingsOf(current());
  await confirm(message);
  // Without this check a message that changed nothing would pass the test, since the settings
  // would equal the earlier ones after the undo too.
  expect(settingsOf(current())).not.toEqual(before);
  // One button is expected even where the message touched both the training and the app, so a
  // single press has to restore both kinds.
  expect(undoButtons()).toHaveLength(1);
  press('Undo last change');
  await screen.findByText(/back to what they were/);
  expect(settingsOf(current())).toEqual(before);
  expect(undoButtons()).toHaveLength(0);
});

// Three changes are made in a row: 5 days a week, 30 minutes for today, fewer notifications. The
// one undo at the end restores the notifications and must leave the 5 days and the 30 minutes
// alone.
it('offers the way back from the last lasting change only', async () => {
  const { current } = await open();
  const { notificationPrefs } = current();
  await confirm('I want to train 5 days a week');
  expect(undoButtons()).toHaveLength(1);
  // Below an answer about something else it would be in the way, until it is asked for.
  await confirm('I only have 30 minutes today');
  expect(undoButtons()).toHaveLength(0);
  await confirm('Too many notifications');
  expect(current().notificationPrefs).not.toEqual(notificationPrefs);
  expect(undoButtons()).toHaveLength(1);
  press('Undo last change');
  await screen.findByText(/back to what they were/);
  expect(current().notificationPrefs).toEqual(notificationPrefs);
  expect(current().profile.daysPerWeek).toBe(5);
  expect(current().nextSessionOverride).toMatchObject({ durationMinutes: 30 });
});

/** The chat closes when the user goes elsewhere. */
function Visits() {
  // While this is false, Coach is out of the tree and loses its own component state, but the app
  // around it and its state live on. That differs from closeApp, which ends both.
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Button title="Leave or come back" onPress={() => setIsOpen(!isOpen)} />
      {isOpen && <Coach />}
    </>
  );
}

it('keeps the way back while the user looks at what was changed', async () => {
  const { current } = await openInApp(<Visits />);
  const { daysPerWeek } = current().profile;
  await confirm('I want to train 5 days a week');
  press('Leave or come back');
  // There is no button here simply because the chat is not on the page. The next press has to
  // bring it back.
  expect(undoButtons()).toHaveLength(0);
  press('Leave or come back');
  fireEvent.click(await screen.findByRole('button', { name: 'Undo last change' }));
  await screen.findByText(/back to what they were/);
  expect(current().profile.daysPerWeek).toBe(daysPerWeek);
  expect(undoButtons()).toHaveLength(0);
});

it('forgets the way back with the talk, also while the chat is closed', async () => {
  await openInApp(<Visits />);
  await confirm('I want to train 5 days a week');
  press('Leave or come back');
  // The thread is cleared while no Coach is mounted, so forgetting the undo can't depend on an
  // open chat that hears of it.
  await clearCoachThread();
  press('Leave or come back');
  await screen.findByTestId('coach.first-open');
  expect(undoButtons()).toHaveLength(0);
});

it('adds one wish for today to another', async () => {
  const { current } = await open();
  await confirm('my knee hurts');
  const { painPatterns } = current().nextSessionOverride ?? {};
  // Makes sure that there is something to keep. If the first wish had stored no pain patterns, the
  // last check would compare undefined with undefined and prove nothing about adding one wish to
  // another.
  expect(painPatterns?.length).toBeGreaterThan(0);
  await confirm('full body today');
  expect(current().nextSessionOverride).toMatchObject({ split: 'full_body', painPatterns });
});

it('rests an exercise that bored the user, until that is taken back', async () => {
  // The same exercise was called boring in two different sessions, just now. With this log in the
  // state from the start, the menu of the coach has the offer to leave the exercise out.
  const bored = ['one', 'two'].map((sessionId) => ({
    exerciseId: 'barbell_bench',
    sessionId,
    answer: 'boring' as const,
    atUtc: new Date().toISOString(),
  }));
  const { current } = await open({ exerciseFeedbackLog: bored });
  fireEvent.click(screen.getByTestId('coach.more'));
  fireEvent.click(await screen.findByRole('button', { name: 'Leave it out for 4 weeks' }));
  await screen.findByText(/stays out of your plan for 4 weeks/);
  expect(screen.queryByRole('button', { name: 'Leave it out for 4 weeks' })).toBeNull();
  expect(current().profile.programAdjustments).toMatchObject([{ exerciseIds: ['barbell_bench'] }]);
  press('Close');
  fireEvent.click(await screen.findByRole('button', { name: 'Undo last change' }));
  await screen.findByText(/back to what they were/);
  // An undo may leave the list empty or remove it altogether. Both mean that no exercise is
  // resting, so both are accepted.
  expect(current().profile.programAdjustments ?? []).toEqual([]);
});

it('goes on offering what else the message asked for', async () => {
  const { current } = await open();
  await confirm('I want to train 5 days a week and I have no barbell');
  // A function, not a stored element, so that every retry below looks at the button as it is drawn
  // at that moment. The click waits until it no longer reports itself busy.
  const mark = () => screen.getByRole('button', { name: 'Mark as missing here' });
  await waitFor(() => expect(mark().getAttribute('aria-busy')).not.toBe('true'));
  fireEvent.click(mark());
  await screen.findByText(/^We noted that you don't have/);
  expect(current().profile.daysPerWeek).toBe(5);
  expect(Object.values(current().equipment.availability)).toContain('absent');
});

it('asks whoever says that it missed the point what was meant, and does that alone', async () => {
  const { current } = await open();
  // Holds two wishes, variety and less effort, so there is something to choose between. Saying
  // that the proposal missed the point withdraws its confirm button first, and only the chosen
  // wish comes back as a new proposal.
  say('more variety please and a bit easier');
  await screen.findByRole('heading', { name: 'Proposed change' });
  press("That's not what I meant");
  await screen.findByText('Which one do you mean?');
  expect(screen.queryByRole('button', { name: /^Confirm/ })).toBeNull();
  press(/^Variety: a wider mix/);
  await screen.findByRole('button', { name: /^Confirm/ });
  press(/^Confirm/);
  await screen.findByText('Change saved. You can undo it.');
  expect(current().profile.varietyPreference).toBe('varied');
  expect(screen.queryByRole('button', { name: "That's not what I meant" })).toBeNull();
});

it('keeps a warning above whatever its buttons bring', async () => {
  await open();
  say('I have diabetes, how many days a week should I train?');
  await screen.findByText(/Measure your blood sugar before you train/);
  press('Training and rest days');
  const told = await screen.findByText(/Three days a week/);
  // The element that holds the new answer must hold the warning too. Finding the warning anywhere
  // on the page would not do, as it could be left over from the turn before.
  expect(told.textContent).toMatch(/Measure your blood sugar before you train/);
  expect(told.textContent).not.toMatch(/Still to answer/);
});

it('keeps no other reading of a message beside what was done', async () => {
  await open();
  await confirm('at most 35 minutes');
  // The other reading is still offered on the page as a button. The saved thread below must
  // nevertheless hold a single turn, whose reply is only what was done: toMatchObject on an array
  // also compares its length.
  screen.getByRole('button', { name: /^Duration in minutes: 35/ });
  await vi.waitFor(async () =>
    expect(await loadCoachThread()).toMatchObject([
      { reply: "Done, for today's workout only. Your usual settings stay as they are." },
    ]),
  );
});

it('keeps the talk, with the last answer of each turn, until it is cleared', async () => {
  const first = await open();
  say('my knee hurts');
  await screen.findByText(/Pain isn't part of training/);
  // Saving runs on its own after the answer is shown. Closing the app before the turn is stored
  // would leave nothing to find when it opens again.
  await vi.waitFor(async () => expect(await loadCoachThread()).toHaveLength(1));
  await closeApp();
  expect(first.current().profile.programAdjustments ?? []).toEqual([]);

  await open();
  await screen.findByText('my knee hurts');
  // Its button has gone, and its words may sound as if it were done.
  screen.getByText(/You didn't confirm this suggestion, so nothing was changed\.$/);
  press('Still want it? Show it again');
  await screen.findByRole('button', { name: /^Confirm/ });
  expect(screen.queryByTestId('coach.first-open')).toBeNull();
  fireEvent.click(screen.getByTestId('coach.more'));
  press(/^Clear the chat/);
  await screen.findByTestId('coach.first-open');
  await vi.waitFor(async () => expect(await loadCoachThread()).toEqual([]));
});

it('forgets an open talk whose data is erased elsewhere, also while it is being answered', async () => {
  await open();
  say('my knee hurts');
  await screen.findByText(/Pain isn't part of training/);
  // Its answer is not awaited, so the clearing on the next line falls while this message is being
  // worked on. The late answer must not write itself into the emptied thread, which is why only
  // the later question may be stored at the end.
  say('Stop the cardio');
  await clearCoachThread();
  await screen.findByTestId('coach.first-open');
  say('How was my week?');
  await screen.findByText(/^This week:/);
  await vi.waitFor(async () =>
    expect((await loadCoachThread()).map(({ user }) => user)).toEqual(['How was my week?']),
  );
  expect(screen.queryByText('my knee hurts')).toBeNull();
});

it('reads answers aloud in their own language, until it is told not to', async () => {
  // jsdom has no speech output, so both globals are replaced: the first records what is spoken or
  // cancelled, the second keeps the text and language where the checks can read them.
  const speak = vi.fn();
  const cancel = vi.fn();
  vi.stubGlobal('speechSynthesis', { speak, cancel });
  vi.stubGlobal(
    'SpeechSynthesisUtterance',
    class {
      lang = '';
      constructor(readonly text: string) {}
    },
  );
  await open({ voiceCues: true });
  say('How was my week?');
  await vi.waitFor(() => expect(speak).toHaveBeenLastCalledWith(expect.objectContaining({ lang: 'en' })));
  say('أنا تعبان النهارده');
  await vi.waitFor(() =>
    expect(speak).toHaveBeenLastCalledWith(
      expect.objectContaining({ lang: 'ar-EG', text: expect.stringContaining('النهارده') }),
    ),
  );
  // Earlier answers may already have cancelled speech. Clearing the record makes the last check
  // count only what the switch causes.
  cancel.mockClear();
  fireEvent.click(screen.getByTestId('coach.more'));
  press(/^Read replies aloud/);
  expect(cancel).toHaveBeenCalled();
});

it('begins with the request that another screen hands over, and sends it only when told to', async () => {
  // Set before the app opens, because the chat begins with it. Of the 2500 characters 2000 stay in
  // the field, and the exercise id is one that names no exercise.
  route.params = { prompt: 'x'.repeat(2500), exerciseId: 'nothing' };
  await open();
  expect((screen.getByRole('textbox') as HTMLTextAreaElement).value).toHaveLength(2000);
  await screen.findByRole('button', { name: 'All examples (20)' });
});

it('waits for the end of a sentence that was begun for the user', async () => {
  route.params = { prompt: 'It keeps hurting here: ', about: 'pain' };
  await open();
  await screen.findByText(/What hurts\?/);
  const field = screen.getByRole<HTMLTextAreaElement>('textbox');
  expect(document.activeElement).toBe(field);
  // The caret stands at the end, so that typing goes on after the begun sentence. A suggested
  // ending is likewise added to the text, not put in its place.
  expect(field.selectionStart).toBe(field.value.length);
  press('My knee');
  expect(field.value).toBe('It keeps hurting here: My knee');
});

it('speaks of no workouts where only letters get larger', async () => {
  const { current } = await open();
  say('make the text bigger');
  await screen.findByText('Large text and buttons');
  // "Bigger" could also be a wish for muscle. This text belongs to changes of workouts and has no
  // place beside a change of the display.
  expect(screen.queryByText(/reps never drop/)).toBeNull();
  press('Confirm change');
  await screen.findByText('Change saved. You can undo it.');
  expect(current().largeMode).toBe(true);
});

it('has the ambulance at hand, and nothing else, when somebody is in danger', async () => {
  await open();
  say('my chest hurts and I cant breathe');
  await screen.findByRole('button', { name: /ambulance/ });
  expect(screen.queryByTestId('coach.prompts')).toBeNull();
  expect(screen.queryByRole('button', { name: /Confirm/ })).toBeNull();
  // An ordinary question after the emergency brings the examples back, but the ambulance button
  // has to stay within reach.
  say('should I drink water?');
  await waitFor(() => expect(screen.queryByText(/^This is an emergency/)).not.toBeNull());
  await screen.findByTestId('coach.prompts');
  screen.getByRole('button', { name: /ambulance/ });
});

it('keeps what it proposed when somebody types "ok", and answers a thank-you', async () => {
  const { current } = await open();
  const next = current().profile.daysPerWeek === 4 ? 5 : 4;
  say(`I want to train ${next} days a week`);
  await screen.findByRole('heading', { name: 'Proposed change' });
  // Typed agreement is not taken as consent. The proposal stays open, and the button that was
  // there before still confirms it.
  say('ok');
  await screen.findByText(/^Look at the change first, then tap “Confirm”/);
  press('Confirm change');
  await screen.findByText('Change saved. You can undo it.');
  say('thanks coach!');
  await screen.findByText(/^You're welcome/);
});

it('says where to go with what it has no answer to', async () => {
  await open();
  say('tell me a story about the sea');
  await screen.findByText(/^I can't help with that/);
  say('I have rice, eggs and tomatoes');
  await screen.findByRole('button', { name: 'Open “What can I cook?”' });
  press('Open “What can I cook?”');
  // The message is passed on word for word, so the user needn't type the ingredients again on the
  // other screen.
  expect(router.push).toHaveBeenCalledWith({
    pathname: '/pantry',
    params: { text: 'I have rice, eggs and tomatoes' },
  });
});

it('speaks of doctors only where a message that it has no answer to may be a complaint', async () => {
  await open();
  say('who invented the barbell?');
  const { textContent } = await screen.findByText(/Smart Kivo may know, once you sign in/);
  // The first message is merely unknown, so a mention of doctors would be out of place. The second
  // names a condition, and there the advice is required.
  expect(textContent).not.toMatch(/doctor/);
  say('can I train with raynaud?');
  await screen.findByText(/ask a doctor/i);
});

let server: TestServer;
/** What another kind of server answers. */
const elsewhere = new Map<string, () => Response | Promise<Response>>();
/**
 * Keeps the real fetch before it is replaced below. The replacement calls this one; calling the
 * global would make it call itself without end.
 */
const send = globalThis.fetch;
// This and the hooks below stand at the top level of the module, so they also surround the tests
// above: the server is up before the first of them runs.
beforeAll(async () => {
  server = await startTestServer({ aiProvider: 'sample' });
  // Keeps the path and query of each request but swaps the host for the test server. A path listed
  // in elsewhere never gets there: its function is called for every request, which gives each a
  // fresh Response, as a body can be read only once.
  vi.stubGlobal('fetch', (address: string, init: RequestInit) => {
    const { pathname, search } = new URL(address);
    const answer = elsewhere.get(pathname);
    return answer ? answer() : send(server.url + pathname + search, init);
  });
});
// Signing out comes first, while the server is still there to answer, and its data is removed
// after it has stopped.
afterAll(async () => {
  await account.signOut();
  server.stop();
  server.remove();
});
afterEach(() => elsewhere.clear());

const openAsMember = async () => {
  // A random address gives every test an account of its own, so consent given in one test doesn't
  // carry over to the next.
  const email = `${crypto.randomUUID()}@velmo.example`;
  await server.newAccount(email);
  // The test before was on this phone with an account of its own.
  account.setAuthOwnerConstraint(null);
  return open({ cloudOwnerId: (await account.signIn(email, PASSWORD)).user.id });
};
const consentSheet = () => screen.findByRole('dialog', { name: 'Smart Kivo (AI)' });
const sendButton = () => screen.getByRole('button', { name: 'Send to Smart Kivo' });
const sendToAi = async () => {
  await vi.waitFor(() => expect(sendButton().getAttribute('aria-disabled')).not.toBe('true'));
  // A key looks awake a moment before it listens.
  await act(async () => undefined);
  fireEvent.click(sendButton());
};
const agreeAndSend = async () => {
  // No form opens by itself.
  fireEvent.click(await screen.findByRole('button', { name: 'Ask Smart Kivo' }));
  const sheet = await consentSheet();
  // Nothing can be sent until the switch is on. The switch itself starts out disabled for a
  // moment, and a click in that time would be lost, hence the wait.
  expect(sendButton().getAttribute('aria-disabled')).toBe('true');
  await vi.waitFor(() => expect(within(sheet).getByRole('switch')).toHaveProperty('disabled', false));
  fireEvent.click(within(sheet).getByRole('switch'));
  await sendToAi();
};
const openConsentSheet = () => {
  fireEvent.click(screen.getByTestId('coach.more'));
  press(/^Smart Kivo/);
  return consentSheet();
};

it('asks the AI only after the user has agreed, and shows what it would change', async () => {
  const { current } = await openAsMember();
  // The phone has no answer to this, so it offers to ask the AI. The "5 days" in it come back from
  // the sample provider as a proposed change of the training days.
  say('write a poem about the sea, the moon and a cat that waits 5 days for rain');
  await agreeAndSend();
  await screen.findByText('This is how I understood you. Check it before you confirm.');
  press('Confirm change');
  await screen.findByText(/Your settings have changed/);
  expect(current().profile.daysPerWeek).toBe(5);

  say('my chest hurts');
  await screen.findByRole('button', { name: /ambulance/ });
  await openConsentSheet();
  // The switch is not touched this time: the consent given earlier in the test still holds, so the
  // button wakes up by itself. Asking the AI must not remove the way to an ambulance.
  await sendToAi();
  await vi.waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  await screen.findByRole('button', { name: /ambulance/ });
});

it('lets the server make the change that it proposes, and take it back', async () => {
  const output = {
    changes: [{ field: 'daysPerWeek', value: 5 }],
    needsClarification: false,
    clarification: null,
    safetyFlags: [],
    explanation: 'Five days it is.',
  };
  // With this path missing, the app turns to the interpret path, whose answer the test controls.
  // The proposal id "five" then appears in the paths that apply and undo it.
  elsewhere.set('/v1/coach/act', () => Response.json({}, { status: 404 }));
  elsewhere.set('/v1/coach/interpret', () => Response.json({ id: 'five', baseRevision: 3, output }));
  elsewhere.set('/v1/coach/proposals/five/apply', () => Response.json({ revision: 4 }));
  elsewhere.set('/v1/coach/proposals/five/undo', () => Response.json({}, { status: 409 }));
  await openAsMember();
  // Leaves an older undo on the phone. The single button after the server's change must belong to
  // that change, and once it is used the older one must not come back.
  await confirm('Stop the cardio');
  say('write a poem about the sea, the moon and a cat that waits 5 days for rain');
  await agreeAndSend();
  await screen.findByText('Five days it is.');
  press('Confirm change');
  await screen.findByText(/^The change is in your program now/);
  expect(undoButtons()).toHaveLength(1);
  press('Undo last change');
  await screen.findByText(/^Couldn't undo/);
  // The refused undo kept its button, so the same press can be tried again, now with a server that
  // agrees.
  elsewhere.set('/v1/coach/proposals/five/undo', () => Response.json({}));
  press('Undo last change');
  await screen.findByText(/^Your program is back/);
  expect(undoButtons()).toHaveLength(0);
});

it('drops what the AI says once the talk is cleared, or the consent withdrawn', async () => {
  await openAsMember();
  let answer: (late: Response) => void = () => undefined;
  // Holds the request open: the promise settles only when the test calls answer, which lets the
  // chat be cleared in between.
  elsewhere.set('/v1/coach/act', () => new Promise((resolve) => (answer = resolve)));
  say('write a poem about the sea, the moon and a cat that waits 5 days for rain');
  await agreeAndSend();
  await screen.findByText('Thinking…');
  fireEvent.click(screen.getByTestId('coach.more'));
  press(/^Clear the chat/);
  await screen.findByTestId('coach.first-open');
  say('How was my week?');
  await screen.findByText(/^This week:/);
  // The failure arrives after the clearing. If anyone still listened, it would show as an error
  // below the new question. act lets React finish its work first, so that the absence isn't
  // checked too early.
  await act(async () => answer(Response.json({}, { status: 500 })));
  expect(screen.queryByText(/^Cloud coach is unavailable/)).toBeNull();

  elsewhere.clear();
  say('write a poem about the sea, the moon and a cat that waits 5 days for rain');
  await screen.findByRole('button', { name: 'Confirm change' });
  // The consent was given above, so this second question went out without the sheet. Turning the
  // switch off must also remove the proposal that is already on the page.
  fireEvent.click(within(await openConsentSheet()).getByRole('switch'));
  await vi.waitFor(() => expect(screen.queryByText(/This is how I understood you/)).toBeNull());
  expect(screen.queryByRole('button', { name: 'Confirm change' })).toBeNull();
  await screen.findByText('On your phone • AI off');
});

// @vitest-environment jsdom

import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import type { SetEvent } from '@velmo/contracts';
import { afterEach, expect, it } from 'vitest';
import { sharedFiles, shareJsonFile } from '../../device/share-file.testing';
import { preferencesEntity, profileEntity, setEntity } from '../../domain/cloud/entities';
import { SETTINGS_INDEX } from '../../domain/guide/settings/settings-index';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import type { SyncConflict } from '../../state/records/cloud';
import { sampleId, sampleMeal, sampleSession, sampleSet } from '../../state/samples';
import { signInAs } from '../sign-in.testing';
import { button, closeApp, openInApp, route, router } from '../testing';
import { SettingsScreen } from './SettingsScreen';
import { SETTING_ROWS } from './setting-rows';

// Queries on screen search the whole document body, so a page left over from one test would give
// the next one double matches, on which getBy throws.
afterEach(closeApp);

const NOW = '2026-12-23T12:00:00.000Z';
const OWNER = '7d1f6b0e-3c1c-4b52-9a52-0f8f6f0b6c11';
/**
 * Reads the attribute and not the disabled property. A button without the attribute gives null,
 * which counts as enabled.
 */
const isDisabled = (name: string) => button(name).getAttribute('aria-disabled') === 'true';

it('has a row for each setting, and a setting for each row', () => {
  // No phone that the app runs on has this one.
  const listed = SETTINGS_INDEX.map(({ id }) => id).filter((id) => id !== 'liveRest');
  // Both lists are sorted because only membership matters, not order. Object keys are unique, so
  // an id that stands twice in the index makes the lengths differ and fails here too.
  expect(Object.keys(SETTING_ROWS).sort()).toEqual(listed.sort());
});

it('sends people without an account there, and backs up nothing', async () => {
  await openInApp(<SettingsScreen />);
  // getBy throws when nothing matches, so the bare call is the assertion. Absence needs queryBy,
  // which gives null instead.
  screen.getByText('Sign in under “Your account” to sync.');
  expect(screen.queryByText('Back up automatically')).toBeNull();
  expect(['Sync now', 'Restore the backup and keep my log'].map(isDisabled)).toEqual([true, true]);
  fireEvent.click(button('Your account, Sign-in and cloud backup, On this phone only'));
  expect(router.push).toHaveBeenCalledWith('/account');
});

it('asks whoever has signed out to sign in again, and backs up nothing until then', async () => {
  // An owner is set but signInAs isn't called, which is how a signed-out person looks: the phone
  // still knows whose data it has, without a session.
  await openInApp(<SettingsScreen />, { cloudOwnerId: OWNER });
  // Awaiting this label first lets the page settle. The two checks below would otherwise run
  // against whatever the first draw showed.
  await screen.findByRole('button', { name: 'Your account, Sign-in and cloud backup, Sign in again' });
  expect(screen.queryByText('Back up automatically')).toBeNull();
  expect(isDisabled('Sync now')).toBe(true);
});

it('tells in plain words what the backup lacks', async () => {
  const conflict = {
    entityId: sampleId(3, 1),
    entityType: 'food_log',
    revision: 2,
    updatedAt: '2026-12-23T12:00:00.000Z',
    deleted: false,
    payload: {},
  } as const;
  const state: Partial<AppState> = {
    cloudOwnerId: OWNER,
    autoSync: false,
    lastCloudSyncError: 'RESTORE_FIRST',
    syncConflicts: [conflict],
  };
  await signInAs(OWNER);
  const { update } = await openInApp(<SettingsScreen />, state);
  // Two rejected records, numbered 2 and 3, but the test looks for their message with getByText,
  // which throws on more than one match. So both have to be told in a single line.
  const rejected = [2, 3].map((number) => `CLOUD_SYNC_REJECTED:${sampleId(3, number)}:BAD`);
  const syncWarnings = [...rejected, `CLOUD_NEEDS_UPDATE:${sampleId(3, 4)}`];
  // The warnings go in after the page has opened, through the store. The act call lets React
  // redraw before the synchronous queries that follow.
  await act(() => update((before) => ({ ...before, syncWarnings })));
  screen.getByText(/The last try failed: .*Restore its program first/);
  screen.getByText("Some of your data isn't backed up yet. It's safe on this phone, and we'll try again.");
  screen.getByText(/needs a newer version of Velmo/);
  // The payload is empty, so the card can name the record only by its type and its date, 23
  // December 2026.
  screen.getByText(/^Meal • Wed, Dec 23/);
  fireEvent.click(button('Keep my change'));
  // It is told beside the button, which may stand far below the top of the page.
  const card = screen.getByRole('group', { name: /^Meal • Wed, Dec 23/ });
  await within(card).findByText("We can't reach the server. Try again when you're online.");
});

// The columns are the end of the title, what differs in the account's copy, whether the phone
// still has the set, and the line expected for each side. In the first row the phone keeps 8 reps
// and the account has 6.
it.each<[string, Partial<SetEvent>, boolean, RegExp, RegExp]>([
  ['was corrected elsewhere', { reps: 6 }, true, /^Here: .*60 kg × 8/, /^In the cloud: .*60 kg × 6/],
  ['was taken out elsewhere', { deletedAtUtc: NOW }, true, /^Here: .*60 kg × 8/, /^In the cloud: Deleted$/],
  ['is gone here', {}, false, /^Here: Deleted$/, /^In the cloud: .*60 kg × 8/],
])(
  'tells what the phone and the account have of a set that %s',
  async (_what, change, isHere, here, there) => {
    const set = sampleSet(1, 1);
    // The change is spread last so that it wins over the sample's own fields. In the second row it
    // puts the deletion mark on the set itself while the conflict's own deleted flag stays false,
    // so “Deleted” has to come from reading the set.
    const theirs = setEntity({ ...set, revision: 2, ...change }, new Map());
    const conflict: SyncConflict = {
      ...theirs,
      revision: 2,
      updatedAt: '2026-12-23T12:00:00.000Z',
      deleted: false,
    };
    await openInApp(<SettingsScreen />, {
      sessions: [sampleSession(1)],
      sets: isHere ? [set] : [],
      unit: 'kg',
      syncConflicts: [conflict],
    });
    screen.getByText(here);
    screen.getByText(there);
  },
);

it('tells what program the phone and the account have', async () => {
  const state = initialState();
  const theirs = preferencesEntity({ ...state, profile: { ...state.profile, durationMinutes: 60 } });
  const conflict = { ...theirs, revision: 2, updatedAt: '2026-12-23T12:00:00.000Z', deleted: false };
  await openInApp(<SettingsScreen />, {
    profile: { ...state.profile, durationMinutes: 30 },
    syncConflicts: [conflict],
  });
  // The durations, 30 here and 60 in the account, already show in the two program lines, so the
  // check below expects no “Different:” line to repeat them.
  screen.getByText(/^Here: .* 30 minutes/);
  screen.getByText(/^In the cloud: .* 60 minutes/);
  expect(screen.queryByText(/^Different:/)).toBeNull();
});

it('tells what else the phone and the account disagree on', async () => {
  const state = initialState();
  const { profile, targets } = state;
  // Experience has no place in the program line, which is made of goal, days, minutes and split.
  // It can therefore be told only under “Different:”.
  const theirs = { ...state, profile: { ...profile, experience: 'advanced' } as const };
  const versions = [
    preferencesEntity(theirs),
    profileEntity({ ...state, targets: { ...targets, energyKcal: 2500 }, nutritionEnabled: false }),
  ];
  await openInApp(<SettingsScreen />, {
    ...state,
    profile: { ...profile, experience: 'intermediate' },
    syncConflicts: versions.map((version) => ({
      ...version,
      revision: 2,
      updatedAt: '2026-12-23T12:00:00.000Z',
      deleted: false,
    })),
  });
  screen.getByText('Different: Your level');
  screen.getByText('Here: 2,200 kcal • 130 g protein');
  screen.getByText('In the cloud: 2,500 kcal • 130 g protein');
  screen.getByText('Different: How food targets are calculated');
});

it('erases the phone only after a second yes', async () => {
  // Puts a file among the shared ones beforehand. Without it the size of 0 at the end would hold
  // even if erasing left such files alone.
  await shareJsonFile('velmo.json', '{}', '');
  const { current } = await openInApp(<SettingsScreen />, { meals: [sampleMeal(1)], cloudOwnerId: OWNER });
  const ask = () =>
    fireEvent.click(button('Start over on this phone, Erases what Velmo keeps on this phone'));
  ask();
  fireEvent.click(button('Cancel'));
  ask();
  // The meal was never sent.
  await screen.findByText(/^Some of what you logged here isn't in the backup yet/);
  // Checked while the second question is open: neither the cancelled round nor asking again may
  // have erased the meal.
  expect(current().meals).toHaveLength(1);
  fireEvent.click(button('Clear'));
  // Erasing is asynchronous and ends in the move to the start page, so the state and the files are
  // looked at only after that.
  await waitFor(() => expect(router.dismissTo).toHaveBeenCalledWith('/'));
  expect(current()).toMatchObject({ meals: [], cloudOwnerId: null });
  expect(sharedFiles.size).toBe(0);
});

it('finds a setting, and offers a way on where there is none', async () => {
  // Has to be set before the screen opens, since the test expects the field to have the focus
  // without a press.
  route.params = { search: '1' };
  await openInApp(<SettingsScreen />);
  const field = screen.getByRole('searchbox');
  expect(document.activeElement).toBe(field);
  fireEvent.change(field, { target: { value: 'sound' } });
  await screen.findByText('1 result');
  screen.getByRole('switch', { name: 'Spoken help in workouts' });
  // This text belongs to the page without a search, so its absence shows that what doesn't match
  // is hidden, not just that the match is found.
  expect(screen.queryByText('To delete the account itself, go to “Your account”.')).toBeNull();
  fireEvent.change(field, { target: { value: 'wake me' } });
  await screen.findByText("Tell me “wake me” and I'll set it for you.");
  // More than one button has this name when nothing is found, and the last in document order is
  // pressed. The cast is for the type of at(), which allows undefined; getAllByRole has already
  // thrown if there is none.
  fireEvent.click(screen.getAllByRole('button', { name: 'Clear search' }).at(-1) as HTMLElement);
  await screen.findByText('App & language');
});

it("takes a time zone that the phone knows, and keeps the words of one that it doesn't", async () => {
  const { current } = await openInApp(<SettingsScreen />, { timezone: 'Africa/Cairo' });
  const open = () => fireEvent.click(button(/^Country & time zone/));
  const save = (zone: string) => {
    fireEvent.change(screen.getByPlaceholderText('Asia/Kuwait'), { target: { value: zone } });
    fireEvent.click(button('Save time zone'));
  };
  open();
  fireEvent.click(button('Other city…'));
  save('Asia/Nowhere');
  await screen.findByText("We don't know that time zone. Try a name like Asia/Kuwait.");
  // “Other city…” isn't pressed this time: after a failed try the field has to be there at once,
  // still holding the rejected words.
  open();
  expect(screen.getByDisplayValue('Asia/Nowhere')).toBeTruthy();
  // The spaces on both sides are deliberate. The zone has to be stored without them, and marked as
  // chosen by hand.
  save(' Asia/Kuwait ');
  await waitFor(() =>
    expect(current()).toMatchObject({ timezone: 'Asia/Kuwait', timezonePreference: 'manual' }),
  );
  await waitFor(() => expect(button('Kuwait').ariaPressed).toBe('true'));
});

it('forgets the symptoms with the question, and lets the pelvic floor page switch itself on', async () => {
  const { current } = await openInApp(<SettingsScreen />, {
    cycleCheckIn: true,
    feedback: { soreness: {}, energy: 'low', restRequested: false, cycleSymptoms: 'strong' },
  });
  fireEvent.click(screen.getByRole('switch', { name: 'Optional question about period symptoms' }));
  await waitFor(() => expect(current().cycleCheckIn).toBe(false));
  // Read right after the wait, so the symptoms must be gone by the time the switch is stored, with
  // soreness and energy kept. toEqual treats a missing field and an undefined one alike.
  expect(current().feedback).toEqual({ soreness: {}, energy: 'low', restRequested: false });
  fireEvent.click(screen.getByRole('switch', { name: 'Pelvic floor training (optional)' }));
  expect(router.push).toHaveBeenCalledWith('/pelvic-floor');
  // Pressing the switch only opens the page. The setting stays undefined until something there
  // turns it on.
  expect(current().pelvicFloor).toBeUndefined();
});

it('shares all that is on the phone', async () => {
  const { current } = await openInApp(<SettingsScreen />, { meals: [sampleMeal(1)] });
  // Reckoned a moment after the start.
  await waitFor(() => expect(current().earned).toBeDefined());
  fireEvent.click(button(/^Export your data from this phone/));
  await screen.findByText('Your data file is ready.');
  // The state goes through JSON as well, because that drops undefined fields and the file can't
  // have them. If no file was shared, parsing the empty string throws and the test fails.
  expect(JSON.parse(sharedFiles.get('velmo-local-export.json') ?? '')).toEqual(
    JSON.parse(JSON.stringify(current())),
  );
});

it('clears what was seen in food photos, and its own row with it', async () => {
  // What was seen in it doesn't matter here.
  const scan = { id: sampleId(4, 1), at: '2026-12-23T12:00:00.000Z' };
  // The cast lets a scan with just an id and a time stand in the history, which is enough for the
  // count of 1 in the row's label.
  const { current } = await openInApp(<SettingsScreen />, {
    scanHistory: [scan] as unknown as NonNullable<AppState['scanHistory']>,
  });
  fireEvent.click(button(/^Clear food photo history, Saved results: 1/));
  expect(current().scanHistory).toHaveLength(1);
  fireEvent.click(button('Clear'));
  await screen.findByText('Food photo history cleared.');
  // The history is left as an empty list, not removed, and the row has to disappear for an empty
  // list too.
  expect(current().scanHistory).toEqual([]);
  expect(screen.queryByText('Clear food photo history')).toBeNull();
});

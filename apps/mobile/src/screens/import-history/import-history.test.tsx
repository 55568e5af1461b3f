// @vitest-environment jsdom

import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { testFile } from '../../device/pick-text-file.testing';
import { sharedFiles } from '../../device/share-file.testing';
import { HEVY, STRONG_ANDROID, STRONG_OLD } from '../../domain/workout/import/samples.testing';
import { button, closeApp, openInApp, press, route, router } from '../testing';
import { ImportHistory } from './ImportHistory';

// The fake file and the map of shared files live in modules, so they would otherwise carry over
// from one test to the next.
beforeEach(() => {
  testFile.text = undefined;
  sharedFiles.clear();
});
afterEach(closeApp);

/**
 * The file must be set before the press, because the press is what reads it. This doesn't wait for
 * the reading to end; each test waits for the text it expects. An Error stands for a file that
 * can't be read.
 */
async function pick(text: string | Error) {
  testFile.text = text;
  press('Choose a CSV file');
}

it('shows what a file holds, reads it anew in another unit, and saves it when told to', async () => {
  const { current } = await openInApp(<ImportHistory />, { unit: 'kg', timezone: 'Africa/Cairo' });
  await pick(STRONG_OLD);
  await screen.findByText('5 sets');
  screen.getByText('\u2068Bench Press (Barbell)\u2069 → \u2068Barbell bench press\u2069');
  // The preview is on the screen, but nothing may be stored before Import is pressed.
  expect(current().sets).toEqual([]);

  fireEvent.click(screen.getByRole('tab', { name: 'Pounds (lb)' }));
  // The new unit starts another reading, which takes the preview away, so the test waits for it to
  // return before importing.
  await screen.findByText('5 sets');
  press('Import');
  await waitFor(() =>
    expect(router.replace).toHaveBeenCalledWith({
      pathname: '/progress',
      params: { tab: 'history', imported: 1 },
    }),
  );
  // The loads carry the unit chosen last, not the kg the app started with. The last set has a load
  // without a unit, and the choice must not give it one.
  expect(current().sets.map(({ load }) => load.unit)).toEqual(['lb', 'lb', 'lb', 'lb', null]);
});

it('asks who comes from the setup for the file at once, and leads back there', async () => {
  testFile.text = STRONG_OLD;
  // This parameter makes the page open the file picker by itself, so the test never presses the
  // button for it.
  route.params = { choose: '1' };
  // A set onboardingStep is what sends confirm back instead of on to the progress page.
  await openInApp(<ImportHistory />, { onboardingDone: true, onboardingStep: 'ready' });
  await screen.findByText('5 sets');
  press('Import');
  await waitFor(() => expect(router.back).toHaveBeenCalled());
});

it('reads what is pasted, and names what it leaves out', async () => {
  await openInApp(<ImportHistory />);
  // With no text there is nothing to check, so the button starts out disabled.
  expect(button('Check the file').getAttribute('aria-disabled')).toBe('true');
  fireEvent.change(screen.getByLabelText('Paste the file content'), { target: { value: HEVY } });
  press('Check the file');
  await screen.findByText("Not found: \u2068Moon Walk Sideways\u2069. We won't add their sets.");
  screen.getByText('3 sets');
});

it('tells which numbers of the file will be others here', async () => {
  await openInApp(<ImportHistory />, { unit: 'kg' });
  // Puts in an exercise whose plates are logged on one side, so the note on halving appears. The
  // sample's loads are in lb while the app is set to kg, which brings up the note on units too.
  await pick(STRONG_ANDROID.replaceAll('Deadlift (Barbell)', 'Hack Squat'));
  await screen.findByText('The file gives its weights in lb, so we read them that way.');
  screen.getByText(
    'In Velmo you log the plates on one side only, so we halved the weight for \u2068Hack squat\u2069.',
  );
});

// One row for each kind of problem: a read that fails, an empty text, and a table without the
// columns a workout needs.
it.each([
  [new Error('No such file'), "Couldn't read the file. Try again, or paste its text."],
  ['', 'The file is empty.'],
  ['Date,Price\n2024-01-15,3', /^We can't read this file/],
])('tells what is wrong with a file: %j', async (text, told) => {
  await openInApp(<ImportHistory />);
  await pick(text);
  await screen.findByText(told);
});

it('gives out the finished workouts, once there are some', async () => {
  await openInApp(<ImportHistory />, { timezone: 'Africa/Cairo' });
  press('Export CSV');
  await screen.findByText('No completed workouts to export yet.');
  await pick(STRONG_OLD);
  await screen.findByText('5 sets');
  press('Import');
  // The page is left only after the import is saved, so from here on the export finds the workout.
  await waitFor(() => expect(router.replace).toHaveBeenCalled());
  press('Export CSV');
  await screen.findByText("Exported 1 workout in Strong's CSV format.");
  const [[name, csv] = []] = sharedFiles;
  expect(name).toMatch(/^velmo-workouts-\d{4}-\d\d-\d\d\.csv$/);
  // The byte order mark has to be the very first character, right before the header.
  expect(csv).toMatch(/^\uFEFFDate,/);
});

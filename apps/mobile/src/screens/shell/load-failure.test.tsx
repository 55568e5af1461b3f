// @vitest-environment jsdom

import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, expect, it, vi } from 'vitest';
import { openDatabase } from '../../device/database';
import { databaseFolder } from '../../device/database.testing';
import { sharedFiles } from '../../device/share-file.testing';
import { initialState } from '../../state/initial-state';
import { sampleSet } from '../../state/samples';
import { AppProvider } from '../../store/AppProvider';
import { useAppStatus } from '../../store/app-context';
import { closeStorage, saveState } from '../../store/storage';
import { renderWith } from '../../ui/testing';
import { button, closeApp, openInApp } from '../testing';
import { FaultBoundary } from './FaultBoundary';
import { LoadFailure } from './LoadFailure';

afterEach(closeApp);

/**
 * Shows one of three things: the word "ready", the failure with its error, or nothing while
 * neither is known yet. The tests wait for the first two.
 */
function Opening() {
  const { ready, error } = useAppStatus((status) => status);
  if (ready) return <Text>ready</Text>;
  return error === null ? null : <LoadFailure error={error} />;
}

it('gives out what is stored when it cannot be opened, and opens it once it can', async () => {
  const state = { ...initialState(), locale: 'en', languageTag: 'en', sets: [sampleSet(1)] } as const;
  await saveState(state);
  // The storage lets go of the database before the test opens it by name and changes it.
  // AppProvider then has to read the changed rows afresh.
  await closeStorage();
  const database = await openDatabase('velmo-v1.db');
  // Both texts are bound as parameters, so the quotes in the JSON need no escaping.
  const replace = (one: string, other: string) =>
    database.run("UPDATE state_slices SET payload = replace(payload, ?, ?) WHERE key = 'core'", [one, other]);
  // Takes away the 1 and leaves a key without a value. That is no longer JSON, so the slice can't
  // be parsed, though its text is still stored.
  await replace('"schemaVersion":1', '"schemaVersion":');
  renderWith(
    { locale: 'en' },
    <AppProvider>
      <Opening />
    </AppProvider>,
  );
  await screen.findByText(/We couldn't open your data, but nothing in it has changed/);
  fireEvent.click(button('Export my data from this phone'));
  await waitFor(() => expect(sharedFiles.size).toBe(1));
  // The export must hold the stored set even though the core slice can't be parsed.
  expect([...sharedFiles.values()][0]).toContain(sampleSet(1).id);

  // Puts the 1 back, so the slice is whole again and "Try again" has something to succeed with.
  await replace('"schemaVersion":', '"schemaVersion":1');
  await act(async () => fireEvent.click(button('Try again')));
  await screen.findByText('ready');
});

it('starts anew where the file is beyond reading', async () => {
  mkdirSync(databaseFolder, { recursive: true });
  // About 31 kB of plain text (31 characters, 999 times) stand where the database should be. Here
  // there are no rows to mend, unlike in the test above.
  writeFileSync(join(databaseFolder, 'velmo-v1.db'), 'nothing that anybody could read'.repeat(999));
  renderWith(
    { locale: 'en' },
    <AppProvider>
      <Opening />
    </AppProvider>,
  );
  fireEvent.click(await screen.findByRole('button', { name: 'Start over' }));
  // Starting over takes a second press to confirm, since it gives up what is stored.
  await act(async () => fireEvent.click(button('Clear')));
  await screen.findByText('ready');
});

/**
 * Kept outside the component, so the test can mend the cause between two drawings. While it is
 * undefined, Meals throws.
 */
let meals: string | undefined;
function Meals() {
  if (!meals) throw new Error('This meal has no foods');
  return <Text>{meals}</Text>;
}

it('leaves the rest of the app alone when a screen cannot be drawn, and draws it again', async () => {
  // React logs errors that a boundary catches; this keeps the expected one out of the output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await openInApp(
    <>
      <FaultBoundary>
        <Meals />
      </FaultBoundary>
      <Text>other tabs</Text>
    </>,
  );
  screen.getByText("This page didn't open");
  screen.getByText('other tabs');
  // Setting the variable draws nothing by itself. Only "Try again" makes the boundary draw its
  // children once more, and by then Meals has its text.
  meals = 'two meals';
  fireEvent.click(button('Try again'));
  screen.getByText('two meals');
});

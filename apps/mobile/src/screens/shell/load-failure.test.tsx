// @vitest-environment jsdom

import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, expect, it } from 'vitest';
import { openDatabase } from '../../device/database';
import { sharedFiles } from '../../device/share-file.testing';
import { initialState } from '../../state/initial-state';
import { sampleSet } from '../../state/samples';
import { AppProvider } from '../../store/AppProvider';
import { useAppStatus } from '../../store/app-context';
import { closeStorage, saveState } from '../../store/storage';
import { button, closeApp } from '../testing';
import { LoadFailure } from './LoadFailure';

afterEach(closeApp);

function Opening() {
  const { ready, error } = useAppStatus((status) => status);
  if (ready) return <Text>ready</Text>;
  return error === null ? null : <LoadFailure error={error} />;
}

it('gives out what is stored when it cannot be opened, and opens it once it can', async () => {
  const state = { ...initialState(), locale: 'en', languageTag: 'en', sets: [sampleSet(1)] } as const;
  await saveState(state);
  await closeStorage();
  const database = await openDatabase('velmo-v1.db');
  const replace = (one: string, other: string) =>
    database.run("UPDATE state_slices SET payload = replace(payload, ?, ?) WHERE key = 'core'", [one, other]);
  await replace('"schemaVersion":1', '"schemaVersion":');
  render(
    <AppProvider>
      <Opening />
    </AppProvider>,
  );
  await screen.findByText(/Retry without clearing your data/);
  fireEvent.click(button('Export local data'));
  await waitFor(() => expect(sharedFiles.size).toBe(1));
  expect([...sharedFiles.values()][0]).toContain(sampleSet(1).id);

  await replace('"schemaVersion":', '"schemaVersion":1');
  await act(async () => fireEvent.click(button('Retry')));
  await screen.findByText('ready');
});

// @vitest-environment jsdom

import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { databaseFood } from '@velmo/nutrition';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startProductDatabase } from '../../../device/product-database.testing';
import * as estimates from '../../../domain/cloud/api/meal-estimates';
import { addedItem } from '../../../domain/nutrition/meals/meal-scan';
import type { ScanHistoryEntry } from '../../../state/records/scan-history';
import { uuid } from '../../../state/uuid';
import { answerAiConsent } from '../../ai-consent.testing';
import { signInAs } from '../../sign-in.testing';
import { closeApp, openInApp, route, router } from '../../testing';
import { Photo } from './Photo';

/** What the server makes of any words. */
vi.spyOn(estimates, 'estimateMealWords').mockResolvedValue({
  isFood: false,
  dish: { ar: '', en: '' },
  items: [],
  hiddenExtras: [],
});

let server: Awaited<ReturnType<typeof startProductDatabase>>;
beforeEach(async () => {
  answerAiConsent(true);
  server = await startProductDatabase(() => undefined);
});
afterEach(async () => {
  await closeApp();
  await server.close();
});

function lastWeeksScan(): ScanHistoryEntry {
  const rice = databaseFood('rice-white-cooked');
  if (!rice) throw new Error('No rice');
  const result = {
    isFood: true,
    dish: { ar: 'رز', en: 'A plate of rice' },
    items: [addedItem(rice, uuid, 200)],
    hiddenExtras: ['cooking oil', 'xqzwv'],
  };
  return { id: uuid(), at: '2026-01-27T12:00:00.000Z', result, loggedMealId: uuid() };
}

it('logs a scan of last week once more, as it was put right, and then leaves it alone', async () => {
  route.params = { slot: 'lunch' };
  const scan = lastWeeksScan();
  const { current } = await openInApp(<Photo />, { scanHistory: [scan] });
  await screen.findByText('To use AI, you need an account. Search works without one.');
  fireEvent.click(screen.getByRole('button', { name: /^A plate of rice/ }));
  fireEvent.click(screen.getByRole('button', { name: 'A larger amount' }));
  expect(screen.getByText('230 g')).toBeTruthy();
  // One extra is a food, the other nothing that can be added.
  fireEvent.click(screen.getByRole('button', { name: /oil/i }));
  fireEvent.click(screen.getByTestId('photo.log'));
  await screen.findByText("Added to today's food");
  const [meal] = current().meals;
  expect(meal?.slot).toBe('lunch');
  expect(meal?.components.map(({ quantity }) => quantity.resolvedEdibleGrams)).toEqual([230, 14]);
  expect(current().scanHistory).toHaveLength(2);
  expect(meal?.scanId).not.toBe(scan.id);
  expect(screen.queryByRole('button', { name: 'A larger amount' })).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Back to food' }));
  await waitFor(() => expect(router.dismissTo).toHaveBeenCalledWith('/food'));
});

it('keeps a meal that a correction says nothing of', async () => {
  const cloudOwnerId = uuid();
  await signInAs(cloudOwnerId);
  await openInApp(<Photo />, { scanHistory: [lastWeeksScan()], cloudOwnerId });
  fireEvent.click(screen.getByRole('button', { name: /^A plate of rice/ }));
  fireEvent.click(screen.getByRole('button', { name: 'Anything wrong? Tell us in your own words' }));
  const sheet = within(await screen.findByRole('dialog'));
  fireEvent.change(sheet.getByRole('textbox'), { target: { value: 'xqzv' } });
  fireEvent.click(sheet.getByRole('button', { name: 'Update' }));
  await sheet.findByText("We don't know these foods. Try clearer names.");
  expect(screen.getByText('200 g')).toBeTruthy();
});

// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { MSA_CATALOG, setLanguagePack } from '@velmo/localisation';
import { afterEach, expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { closeApp, openInApp } from '../app-testing';
import { LanguagePicker } from './LanguagePicker';

// Each test opens an app of its own, so none sees the language another one chose.
afterEach(closeApp);

/**
 * The country is set by hand, so the market in these tests comes from the state given here.
 */
const EGYPT = {
  countryPreference: 'manual',
  region: { country: 'EG', foodPacks: [], englishExerciseSubtitles: false },
} satisfies Partial<AppState>;
/**
 * Finds any button by its name, not just chips, and throws at once if there is none.
 */
const chip = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * Goes by the English title, so it works only while the app speaks English.
 */
const openList = () => fireEvent.click(chip('Languages & dialects'));
/**
 * Puts the three values in one string, so a single comparison shows that they changed together:
 * "fr fr en" is the preference, the tag and the locale.
 */
const languageOf = ({ languagePreference, languageTag, locale }: AppState) =>
  [languagePreference, languageTag, locale].join(' ');

it('shows no language as chosen in Egypt until the user has chosen one', async () => {
  const { current } = await openInApp(<LanguagePicker />, { ...EGYPT, languagePreference: 'ar-EG' });
  screen.getByText('Would you prefer English or Egyptian Arabic?');
  expect(chip('مصري').ariaPressed).toBe('false');
  fireEvent.click(chip('مصري'));
  // Saving is asynchronous, so both the state and the chip are waited for.
  await waitFor(() => expect(languageOf(current())).toBe('ar-EG ar-EG ar-EG'));
  await waitFor(() => expect(chip('مصري').ariaPressed).toBe('true'));
});

// The question and the name "English" must stay as they are although the surrounding texts are
// Arabic.
it('asks in both languages and names English in English, whatever Arabic the app speaks', async () => {
  const region = { ...EGYPT.region, country: 'MA' };
  const moroccan = { languagePreference: 'ar-MA', languageTag: 'ar-MA', locale: 'ar' } as const;
  await openInApp(<LanguagePicker />, { ...EGYPT, ...moroccan, region });
  // Set after the app has opened, so the button below is searched for until its Standard Arabic
  // title appears.
  setLanguagePack({ v: 1, tag: 'ar', coverage: 1, messages: MSA_CATALOG });
  fireEvent.click(await screen.findByRole('button', { name: 'اللغات واللهجات' }));
  screen.getByText('Would you prefer Arabic or English?');
  screen.getByText('English');
  screen.getByText('اللغة الحالية: مغربي');
});

it('finds a language in every group, and says in that language what is missing', async () => {
  const { current } = await openInApp(<LanguagePicker />, EGYPT);
  openList();
  // The list opens on the Arabic group, so French can't be there yet. The search then finds it
  // without its cedilla.
  expect(screen.queryByRole('button', { name: /Français/ })).toBeNull();
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: 'francais' } });
  fireEvent.click(await screen.findByRole('button', { name: /Français/ }));
  await waitFor(() => expect(languageOf(current())).toBe('fr fr en'));
  // The note itself is in French, so it shows only once the French texts are in use.
  await screen.findByText(/^Certains textes s’affichent en anglais/);
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: 'klingon' } });
  await screen.findByText("We couldn't find that language. You can enter its code below.");
});

it('takes a typed tag in its usual spelling, and refuses what is none', async () => {
  const { current } = await openInApp(<LanguagePicker />, EGYPT);
  openList();
  const field = screen.getByPlaceholderText('es-MX');
  // The asynchronous act lets pending updates finish before the next line presses the button,
  // which reads the typed text from the last render.
  const type = (value: string) => act(async () => void fireEvent.change(field, { target: { value } }));
  await type('spanish!');
  fireEvent.click(chip('Select language'));
  screen.getByText('Enter a language code, such as en-GB or ar-EG.');
  await type('ES-mx');
  fireEvent.click(chip('Select language'));
  // The odd capitals of the input are gone in the saved preference.
  await waitFor(() => expect(current().languagePreference).toBe('es-MX'));
});

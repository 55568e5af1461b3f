// @vitest-environment jsdom
import { screen } from '@testing-library/react';
import { afterEach, it } from 'vitest';
import { Label } from '../../ui/text/Label';
import { closeApp, openInApp } from '../testing';
import { useReplyWords } from './use-reply-words';

const CALL = { ar: 'كلّم الإسعاف (١٢٣ في مصر).', en: 'Call emergency services (123 in Egypt).' };

function Reply({ language }: { readonly language: 'ar' | 'en' }) {
  return <Label>{useReplyWords()(language)(CALL)}</Label>;
}

afterEach(closeApp);

it.each([
  ['en', 'ar', 'كلّم الإسعاف (٩٩٧).'],
  ['ar-EG', 'en', 'Call emergency services (997).'],
] as const)(
  'names the help of the user’s country in an app in %s that is written to in %s',
  async (locale, language, told) => {
    const region = { country: 'SA' as const, foodPacks: ['SA' as const], englishExerciseSubtitles: false };
    await openInApp(<Reply language={language} />, { locale, region, countryPreference: 'manual' });
    await screen.findByText(told);
  },
);

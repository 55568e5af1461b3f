import type { AppLocale, LocalizedText } from '@velmo/contracts';
import {
  applyTextPreferences,
  exerciseNaming,
  knownCountry,
  languageDirection,
  localized,
  packVersion,
  type TextPreferences,
  textSettings,
} from '@velmo/localisation';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { type ColorSchemeName, useColorScheme, useWindowDimensions, View } from 'react-native';
import type { DisplayState } from '../state/display';

/** "system" follows the phone. */
export type ThemeSetting = NonNullable<DisplayState['theme']>;

/** The user's settings that decide how the app looks and speaks. The app's state has these fields. */
export type DisplaySettings = TextPreferences & {
  readonly theme?: ThemeSetting | undefined;
  readonly largeMode?: boolean | undefined;
  readonly region?:
    | { readonly country: string; readonly englishExerciseSubtitles?: boolean | undefined }
    | undefined;
};

export type ShownTheme = 'dark' | 'light';

/** Dark, unless the user chose light or follows a phone that is light. */
export const shownTheme = (
  setting: ThemeSetting | undefined,
  phoneScheme: ColorSchemeName | null,
): ShownTheme => (setting === 'system' ? (phoneScheme === 'light' ? 'light' : 'dark') : (setting ?? 'dark'));

/** What every view draws by. */
export type DisplayContextValue = {
  /** The language runs right to left. */
  readonly rtl: boolean;
  /** Arabic is written with 0 to 9. */
  readonly westernDigits: boolean;
  /** The user reads large text, by the app's own setting or the phone's: what is laid out makes room for it. */
  readonly largeMode: boolean;
  /** The app itself draws texts larger. What the phone enlarges comes on top of that by itself. */
  readonly enlarged: boolean;
  readonly theme: ShownTheme;
  readonly locale: AppLocale;
  readonly languageTag: string;
  /** The text to show for a pair of Egyptian Arabic and English. */
  readonly text: (ar: string, en: string) => string;
  /** The text to show for a name of the catalog. */
  readonly name: (pair: LocalizedText) => string;
};

/**
 * From this font size of the phone on, what stands side by side or over the screen needs another place. Android tells it
 * as a 32-bit number, which is a little less than 1.3.
 */
const LARGE_FONT_SCALE = Math.fround(1.3);

/** Outside the store, views show Egyptian Arabic. */
export const DisplayContext = createContext<DisplayContextValue>({
  rtl: true,
  westernDigits: false,
  largeMode: false,
  enlarged: false,
  theme: 'dark',
  locale: 'ar-EG',
  languageTag: 'ar-EG',
  ...wording((ar, en) => localized(ar, en, 'ar-EG')),
});

export const useDisplay = (): DisplayContextValue => useContext(DisplayContext);

/**
 * The display value of the user's settings: the same value until something that shows changes. Every text that
 * is made outside of it follows these settings too.
 */
export function useDisplayValue(
  settings: DisplaySettings,
  isExerciseName: (pair: LocalizedText) => boolean,
): DisplayContextValue {
  applyTextPreferences(settings);
  const { westernDigits } = textSettings();
  const { locale, languageTag = locale, region } = settings;
  const theme = shownTheme(settings.theme, useColorScheme());
  const enlarged = settings.largeMode === true;
  const largeMode = useWindowDimensions().fontScale >= LARGE_FONT_SCALE || enlarged;
  const hasSubtitles = locale !== 'en' && region?.englishExerciseSubtitles === true;
  const terminologyCountry = settings.exerciseTerminologyCountry ?? 'auto';
  const country = knownCountry(region?.country);
  const pack = packVersion();
  const naming = exerciseNaming();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new language pack and the names of a country change what `text` gives
  return useMemo(
    () => ({
      rtl: languageDirection(languageTag) === 'rtl',
      westernDigits,
      largeMode,
      enlarged,
      theme,
      locale,
      languageTag,
      ...wording(
        (ar, en) => localized(ar, en, locale, languageTag, terminologyCountry, country),
        (pair) => hasSubtitles && isExerciseName(pair),
      ),
    }),
    [
      westernDigits,
      largeMode,
      enlarged,
      theme,
      locale,
      languageTag,
      terminologyCountry,
      country,
      hasSubtitles,
      isExerciseName,
      pack,
      naming,
    ],
  );
}

/** Shows its children as they would look with another language, theme or text size. */
export function DisplayPreview({
  locale,
  theme,
  largeMode,
  children,
}: {
  readonly locale?: AppLocale | undefined;
  readonly theme?: ShownTheme | undefined;
  readonly largeMode?: boolean | undefined;
  readonly children: ReactNode;
}) {
  const display = useDisplay();
  const value = useMemo(
    () => ({
      ...display,
      ...(locale && previewLanguage(locale)),
      theme: theme ?? display.theme,
      largeMode: largeMode ?? display.largeMode,
      enlarged: largeMode ?? display.enlarged,
    }),
    [display, locale, theme, largeMode],
  );
  return (
    <DisplayContext value={value}>
      <View style={{ direction: value.rtl ? 'rtl' : 'ltr' }}>{children}</View>
    </DisplayContext>
  );
}

/** Previews show English or Egyptian Arabic, each in its own digits. */
function previewLanguage(choice: AppLocale) {
  const locale = choice === 'en' ? 'en' : 'ar-EG';
  return {
    locale,
    languageTag: locale,
    rtl: locale !== 'en',
    westernDigits: false,
    ...wording((ar, en) => localized(ar, en, locale, locale)),
  } as const;
}

/** The two text functions. Some names are followed by their English. */
function wording(
  text: DisplayContextValue['text'],
  takesSubtitle: (pair: LocalizedText) => boolean = () => false,
): Pick<DisplayContextValue, 'text' | 'name'> {
  return {
    text,
    name: (pair) => {
      const shown = text(pair.ar, pair.en);
      return takesSubtitle(pair) ? `${shown} · ${pair.en}` : shown;
    },
  };
}

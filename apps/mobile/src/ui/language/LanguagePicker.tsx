/*
 * Shows the app's language, offers a few likely ones as chips and opens the full list on demand.
 * One call of the language hook feeds all parts, so the question, the chips, the status and the
 * list agree on the preference and on whether saving failed. A press on a chip or in the list goes
 * to the same function of that hook, which updates the app state; the texts and the status then
 * follow from the new state.
 */
import { activePackCoverage, knownCountry, resolveLanguage } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { languageName, quickLanguages } from '../../domain/guide/region/quick-languages';
import { useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { Chip } from '../controls/Chip';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { LanguageList } from './LanguageList';
import { type LanguageChoice, useLanguageChoice } from './use-language-choice';

/** Chooses the language of the whole app, at once. It stands in a sheet or on a page, and needs nothing from there. */
export function LanguagePicker() {
  const { text } = useDisplay();
  // Call the hook here and not in the parts: whether the last save failed is local state of the
  // hook, so a second call would have a flag of its own and the status would miss a failure.
  const choice = useLanguageChoice();
  const [isListOpen, setIsListOpen] = useState(false);
  return (
    <View style={{ gap: 14 }}>
      <Question market={choice.market} />
      <QuickChoices choice={choice} />
      <Status choice={choice} />
      <Button
        compact
        secondary
        title={text('اللغات واللهجات', 'Languages & dialects')}
        icon={isListOpen ? 'chevron-up' : 'chevron-down'}
        iconAfter
        onPress={() => setIsListOpen(!isListOpen)}
      />
      {isListOpen && <LanguageList preference={choice.preference} onChoose={choice.choose} />}
    </View>
  );
}

/** Both languages ask, since nobody knows yet which of them the user reads. */
function Question({ market }: Pick<LanguageChoice, 'market'>) {
  // Without an Arab market there is no pair of languages to ask about. The question goes by the
  // market alone and also stays after the user has chosen.
  if (!market) return null;
  const { arabic, english } = market === 'EG' ? EGYPTIAN_OR_ENGLISH : ARABIC_OR_ENGLISH;
  return (
    <View role="heading" style={{ gap: 2 }}>
      <Label literal center bold size={18}>
        {arabic}
      </Label>
      <Label literal center subtle size={15}>
        {english}
      </Label>
    </View>
  );
}

const EGYPTIAN_OR_ENGLISH = {
  arabic: 'تحب تستخدم التطبيق بالإنجليزي ولا بالمصري؟',
  english: 'Would you prefer English or Egyptian Arabic?',
};
/** In Standard Arabic from the start: no language is chosen yet that could bring it. */
const ARABIC_OR_ENGLISH = {
  arabic: 'العربية أم الإنجليزية؟',
  english: 'Would you prefer Arabic or English?',
};

/**
 * A preference can be set before the user has chosen anything. With a market and "ar-EG"
 * unconfirmed no chip is selected; once the choice is saved, the confirmed flag is true and the
 * chip for "ar-EG" is. Without a market the match alone is enough, and "system" is shown as chosen
 * whenever it is the preference.
 */
function QuickChoices({
  choice: { preference, isConfirmed, market, choose },
}: {
  readonly choice: LanguageChoice;
}) {
  const { text } = useDisplay();
  const country = useAppState(({ region }) => region?.country);
  // Where two languages are likely, one that only happened to come first isn't shown as the user's choice.
  const isChosen = (id: string) => id === preference && (id === 'system' || !market || isConfirmed);
  return (
    <Row wrap>
      {quickLanguages({ market, country, preference }).map(({ id, title }) => (
        <Chip key={id} title={text(title.ar, title.en)} selected={isChosen(id)} onPress={() => choose(id)} />
      ))}
    </Row>
  );
}

/** Which language is shown, why, and what of it is missing. */
function Status({ choice: { preference, devices, hasFailed } }: { readonly choice: LanguageChoice }) {
  // The locale picks which note about missing texts can appear: "en" the one about English,
  // another locale the one about Standard Arabic. They never appear together. For French the tag
  // is "fr" but the locale "en", so what lacks a translation is in English.
  const { text, locale, languageTag } = useDisplay();
  const { error } = useTheme();
  const country = useAppState(({ region }) => knownCountry(region?.country));
  // Resolved again from the same three inputs at each render, so the notes match the present
  // preference and country without being stored.
  const { fallback, partial } = resolveLanguage(preference, devices, country);
  const current = `${text('اللغة الحالية', 'Current language')}: ${languageName(languageTag)}`;
  const isMixedWithEnglish = partial && locale === 'en' && (activePackCoverage() ?? 0) < FULL_COVERAGE;
  return (
    <View style={{ gap: 6 }}>
      <Label size={14} weight="medium">
        {current}
      </Label>
      <Label subtle size={14}>
        {preference === 'system'
          ? text(
              'لغة التطبيق ماشية مع لغة موبايلك وبتتغيّر معاها.',
              "The app follows your phone's language and changes with it.",
            )
          : text(
              'انت اخترت اللغة دي، فهتفضل حتى لو لغة الموبايل اتغيّرت. عشان تتغيّر معاها، اختار «زي لغة الموبايل».',
              "You chose this language, so it stays even if your phone's language changes. Pick “Same as my phone” to switch back.",
            )}
      </Label>
      <View aria-live="polite" style={{ gap: 6 }}>
        {fallback && (
          <Label subtle size={14}>
            {text(
              'اللغة دي لسه مش متاحة، فبنعرض اللي بعدها في لغات موبايلك، أو الإنجليزي.',
              "We don't have that language yet, so we show the next language on your phone's list, or English.",
            )}
          </Label>
        )}
        {isMixedWithEnglish && (
          <Label subtle size={14}>
            {text('فيه كلام لسه بالإنجليزي.', 'Some texts are still in English.')}
          </Label>
        )}
      </View>
      {partial && locale !== 'en' && (
        <Label subtle size={14}>
          {text(
            'جزء من الكلام بلهجتك والباقي فصحى. اللهجة لسه محتاجة مراجعة كاملة.',
            'This dialect has its own words in some places; the rest is in Standard Arabic. No native speaker has checked all the texts yet.',
          )}
        </Label>
      )}
      {hasFailed && (
        <Label size={14} color={error} role="alert">
          {text('اللغة ما اتحفظتش. جرّب تاني.', "Couldn't save the language. Try again.")}
        </Label>
      )}
    </View>
  );
}

/**
 * The share of translated texts from which a pack counts as complete: at 0.998 the note about
 * English shows, at 1 it doesn't. With no coverage known the share counts as 0, so the note shows
 * for a partial language. The margin below 1 spares an exact comparison of fractions.
 */
const FULL_COVERAGE = 0.999;

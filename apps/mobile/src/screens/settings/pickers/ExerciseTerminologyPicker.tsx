/*
 * Chooses which country's gym words are used for the Arabic names of exercises. The stored choice
 * is "auto", "standard" or a country code, and the chips show that choice. The line below them
 * shows what it comes to, worked out by namingCountry from the language, the choice and the
 * region. Saving goes through useSavedChoice, and its failure is told at the end of the picker.
 */
import { EXERCISE_TERMINOLOGY_COUNTRIES, exerciseNameCountry } from '@velmo/exercise-catalog';
import { arabicFallbackTag, knownCountry } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import type { AppState } from '../../../state/app-state';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { SaveFailure, useSavedChoice } from './use-saved-choice';

/** Whose gym words name the exercises in Arabic. */
export function ExerciseTerminologyPicker() {
  const { text } = useDisplay();
  const { save, hasFailed } = useSavedChoice();
  const [isListOpen, setIsListOpen] = useState(false);
  // A state without the field counts as "auto", so one chip is selected before the user has chosen
  // anything.
  const chosen = useAppState((state) => state.exerciseTerminologyCountry ?? 'auto');
  // What is in use, which may differ from what is chosen: under "auto" this is already the country
  // or the standard set that the names are taken from.
  const current = useAppState(namingCountry);

  // The id does three jobs: it is the key, it is compared with the stored choice, and it is what
  // gets stored. Only this field changes; the rest of the state is copied as it was.
  const chip = (id: string, title: string) => (
    <Chip
      key={id}
      title={title}
      selected={id === chosen}
      onPress={() => save((state) => ({ ...state, exerciseTerminologyCountry: id }))}
    />
  );
  const shared = text('أسماء عربية مشتركة', 'Common Arabic names');
  // "standard" is no country, so it takes the title of its chip. Any other value is looked up in
  // the table by its code, the same table that the list below is made from.
  const nameOfCurrent = current === 'standard' ? shared : EXERCISE_TERMINOLOGY_COUNTRIES[current];
  return (
    <>
      <Label weight="medium">{text('أسماء التمارين بلغة الجيم', 'Arabic exercise names')}</Label>
      <Label subtle size={14}>
        {text(
          'ده بيغيّر أسماء التمارين بالعربي بس. التلقائي بيستخدم الأسماء المنتشرة في الجيم بلهجتك أو في بلدك.',
          'Changes only the Arabic names of exercises. “Automatic” uses the gym names common in your dialect or country.',
        )}
      </Label>
      <Row wrap>
        {chip('auto', text('تلقائي (حسب اللهجة والبلد)', 'Automatic (dialect and country)'))}
        {chip('standard', shared)}
      </Row>
      <Label size={14} aria-live="polite">
        {[text('أسماء التمارين دلوقتي', 'Exercise names in use'), nameOfCurrent].join(': ')}
      </Label>
      <Button
        compact
        secondary
        iconAfter
        icon={isListOpen ? 'chevron-up' : 'chevron-down'}
        title={text(
          'اختار البلد اللي متعوّد على أسماء التمارين فيها',
          'Choose the country whose gym words you know',
        )}
        onPress={() => setIsListOpen(!isListOpen)}
      />
      {isListOpen && (
        <>
          <Row wrap>
            {Object.entries(EXERCISE_TERMINOLOGY_COUNTRIES).map(([code, name]) => chip(code, name))}
          </Row>
          <Label subtle size={14}>
            {text(
              'الأسماء بتختلف من جيم للتاني، ولسه محدش من أهل البلد راجعها. التمرين اللي مالوش اسم محلي بياخد اسمه العربي المشترك.',
              'Names differ from gym to gym, and nobody from these countries has checked them yet. An exercise without a local name shows its common Arabic name.',
            )}
          </Label>
        </>
      )}
      {hasFailed && (
        <SaveFailure
          text={text(
            'اختيارك لأسماء التمارين ما اتحفظش. جرّب تاني.',
            "Couldn't save the exercise names. Try again.",
          )}
        />
      )}
    </>
  );
}

/**
 * A tag without an Arabic fallback is passed on as it is. The stored choice goes in raw, possibly
 * undefined, without the "auto" that the chips put in its place. The region comes last and is
 * first put through knownCountry, even when there is none.
 */
const namingCountry = ({ languageTag, exerciseTerminologyCountry, region }: AppState) =>
  exerciseNameCountry(
    arabicFallbackTag(languageTag) ?? languageTag,
    exerciseTerminologyCountry,
    knownCountry(region?.country),
  );

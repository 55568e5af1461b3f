/*
 * Lets the user leave the country to the phone or fix it by hand. The state holds both what was
 * detected and what was chosen, and chosenCountry decides which of them the picker shows as
 * selected. A press on a chip goes through `save` with a function that makes the new state, and
 * the selection moves when that state comes back. The status line tells where the country comes
 * from, and a failed save is told below the list.
 */
import { ARAB_COUNTRIES, countryName, type DetectedCountry, OTHER_COUNTRIES } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { withCountry, withCountryOfPhone } from '../../../domain/guide/region/region-changes';
import type { AppState } from '../../../state/app-state';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { SaveFailure, useSavedChoice } from './use-saved-choice';

/** The country that the user is in: as the phone tells, or as they say. */
export function CountryPicker() {
  const { text } = useDisplay();
  const { save, hasFailed } = useSavedChoice();
  // Only the view of the list, which isn't saved: the picker starts with it closed each time it is
  // mounted.
  const [isListOpen, setIsListOpen] = useState(false);
  const detected = useAppState((state) => state.detectedCountry);
  // Undefined means automatic, and that is what selects the first chip. With a manual preference
  // it is the region's country, or EG when the state has no region, so a manual choice always has
  // a chip to show.
  const chosen = useAppState(chosenCountry);

  // Goes straight to map, which also passes an index, so the country has to stay its only
  // parameter. The change is a function of the state, so it builds on the state it is given and
  // not on the one this chip was drawn with.
  const chip = (country: string) => (
    <Chip
      key={country}
      title={countryName(country, text)}
      selected={country === chosen}
      onPress={() => save((state) => withCountry(state, country))}
    />
  );
  const automatic = text('تلقائي', 'Automatic');
  // The chosen country stands beside "Automatic" so that it can be seen while the list is closed.
  // With the list open it shows up a second time, in another row, so the two equal keys don't
  // meet. The automatic chip names the detected country even while another one is chosen:
  // "Automatic · " and its name.
  return (
    <View style={{ gap: 12 }}>
      <View style={{ gap: 4 }}>
        <Label weight="medium">{text('البلد', 'Country')}</Label>
        <Label subtle size={14}>
          {text(
            'بلدك بتحدد العملة والوحدات والأكل وأسماء التمارين. مش بتغيّر اللغة.',
            "Your country decides which gym words, foods, currency and units you see. It doesn't change the language.",
          )}
        </Label>
      </View>
      <Row wrap>
        <Chip
          title={detected ? `${automatic} · ${countryName(detected.country, text)}` : automatic}
          selected={chosen === undefined}
          onPress={() => save(withCountryOfPhone)}
        />
        {chosen && chip(chosen)}
      </Row>
      <Status detected={detected} isChosen={chosen !== undefined} />
      <Button
        compact
        secondary
        iconAfter
        icon={isListOpen ? 'chevron-up' : 'chevron-down'}
        title={text('اختار البلد', 'Choose country')}
        onPress={() => setIsListOpen(!isListOpen)}
      />
      {isListOpen && (
        <>
          <GroupLabel>{text('البلاد العربية', 'Arab countries')}</GroupLabel>
          <Row wrap>{ARAB_COUNTRIES.map(chip)}</Row>
          <GroupLabel>{text('بلاد تانية', 'Other countries')}</GroupLabel>
          <Row wrap>{[...OTHER_COUNTRIES, 'OTHER'].map(chip)}</Row>
        </>
      )}
      {hasFailed && (
        <SaveFailure text={text('مقدرناش نحفظ البلد. جرّب تاني.', "Couldn't save the country. Try again.")} />
      )}
    </View>
  );
}

/** Nothing while the country follows the phone. */
const chosenCountry = ({ countryPreference, region }: AppState): string | undefined =>
  countryPreference === 'manual' ? (region?.country ?? 'EG') : undefined;

/**
 * Both can hold at once: a country may well be detected while the user has chosen another.
 */
type StatusProps = { readonly detected: DetectedCountry | undefined; readonly isChosen: boolean };

/** Where the country comes from. */
function Status({ detected, isChosen }: StatusProps) {
  const { name, text } = useDisplay();
  // The user's choice is asked first, because a detected country doesn't matter then. Next comes a
  // detected one with its source, and last the case where nothing is known and Egypt stands in.
  const status = isChosen
    ? text(
        'انت اللي اخترت البلد دي، فمش هتتغيّر لوحدها. اختار «تلقائي» عشان نرجع نحددها احنا.',
        "You chose this country, so it won't change by itself. Pick “Automatic” to let us find your country again.",
      )
    : detected
      ? [
          `${text('عرفناها لوحدنا', 'Detected')} ${name(SOURCES[detected.source])}.`,
          text('البلد هنا بتتغيّر لوحدها لو سافرت.', 'The country here changes by itself when you travel.'),
        ].join(' ')
      : text(
          'لسه ما عرفناش بلدك، فهنعتبرك في مصر مؤقتاً. تقدر تختار بلدك هنا.',
          "We don't know your country yet, so we're using Egypt for now. You can choose your country here.",
        );
  return (
    <Label subtle size={14} aria-live="polite">
      {status}
    </Label>
  );
}

/**
 * Each completes the sentence that begins with "Detected", as in "Detected from your SIM card."
 * The keys are the values of `detected.source`, so a new source needs its words here.
 */
const SOURCES = {
  network: { ar: 'من شبكة الموبايل', en: 'from your mobile network' },
  sim: { ar: 'من شريحة الموبايل', en: 'from your SIM card' },
  timezone: { ar: 'من توقيت الموبايل', en: "from your phone's time zone" },
  device: { ar: 'من إعدادات الموبايل', en: 'from your phone settings' },
} as const;

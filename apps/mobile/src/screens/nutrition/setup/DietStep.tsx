/*
 * Asks what the user eats, what they must avoid, and what they like or dislike. Nearly all answers
 * go straight into the preferences through `onPrefs`. The exception is a disliked food being
 * typed, which waits in the form's `dislike` until it is added to the list. The lists with several
 * answers share `toggled`, which hands back a new array for each press.
 */
import type { Allergen } from '@velmo/contracts';
import {
  CUISINE_NAMES,
  DISLIKE_PRESETS,
  dislikeName,
  hasOwnCuisines,
  orderedRegions,
} from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { dislikedKeywords } from '../../../domain/nutrition/setup/setup-form';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Section } from '../../../ui/controls/Section';
import { Collapsible } from '../../../ui/food/Collapsible';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { ChoiceChips } from '../ChoiceChips';
import { ALLERGEN_CHOICES } from './diet-choices';
import { Question } from './Question';
import type { SetupStepProps } from './step-props';

/** What the user eats, and what never. */
export function DietStep(props: SetupStepProps) {
  const { text } = useDisplay();
  const { form, onPrefs } = props;
  // `diet` holds a single answer, while allergies and intolerances are two independent lists.
  // Pressing a chip in one leaves the other as it was, and changing the diet clears neither.
  const { diet, allergies, intolerances } = form.prefs;
  return (
    <>
      <ChoiceChips
        choices={[
          { id: 'omnivore', title: text('باكل كل حاجة', 'Everything') },
          { id: 'vegetarian', title: text('نباتي', 'Vegetarian') },
          { id: 'vegan', title: text('فيجان', 'Vegan') },
          { id: 'pescatarian', title: text('سمك من غير لحوم', 'Fish, but no meat') },
        ]}
        isChosen={(id) => id === diet}
        onPress={(id) => onPrefs({ diet: id })}
      />
      <AllHalal />
      <Question title={text('حساسية', 'Allergies')}>
        <ChoiceChips<Allergen>
          choices={ALLERGEN_CHOICES.map(({ id, ar, en }) => ({
            id,
            title: text(ar, en),
            icon: 'alert-circle-outline',
          }))}
          isChosen={(id) => allergies.includes(id)}
          onPress={(id) => onPrefs({ allergies: toggled(allergies, id) })}
        />
        <ChoiceChips
          choices={[
            { id: 'lactose', title: text('اللاكتوز بيتعبني', 'Lactose intolerant') },
            { id: 'gluten', title: text('من غير جلوتين', 'Gluten-free') },
          ]}
          isChosen={(id) => intolerances.includes(id)}
          onPress={(id) => onPrefs({ intolerances: toggled(intolerances, id) })}
        />
        <Label subtle size={14}>
          {text(
            'اللي عندك حساسية منه مش هيدخل الخطة ولا البدايل خالص. بس الأكل المعبّأ وأكل المطاعم ممكن يكون فيهم آثار منه: اقرا الملصق أو اسأل.',
            "Your plans and swaps never include what you're allergic to. Packaged and restaurant food can still contain traces: read the label, or ask.",
          )}
        </Label>
      </Question>
      <Tastes {...props} />
    </>
  );
}

/**
 * Removes the id if it is present, otherwise adds it at the end: pressing b turns [a, b] into [a],
 * and pressing it again gives [a, b]. The input isn't changed, so state compared by reference is
 * seen to differ. The comma in `<Id,>` is needed in a .tsx file, where `<Id>` would be parsed as a
 * JSX tag.
 */
const toggled = <Id,>(ids: readonly Id[], id: Id): Id[] =>
  ids.includes(id) ? ids.filter((each) => each !== id) : [...ids, id];

/**
 * A fixed notice with no input: it takes no props and touches neither the form nor the
 * preferences. The bold label sits inside the longer one so that both run on as one paragraph.
 */
function AllHalal() {
  const { text } = useDisplay();
  const { success } = useTheme();
  return (
    <Section style={{ gap: 4, paddingVertical: 12, borderWidth: 1.5, borderColor: success }}>
      <Row style={{ alignItems: 'flex-start', gap: 10 }}>
        <Icon name="checkmark-circle" size={22} color={success} />
        <Label size={15} style={{ flex: 1 }}>
          <Label bold size={15}>
            {text('كل الأكل في التطبيق حلال', 'All food in the app is halal')}
          </Label>
          {text(
            ' • من غير خنزير ولا كحول ولا جيلاتين مش معروف مصدره. ده مش بيتغيّر.',
            ' · no pork, no alcohol, no gelatine of unknown origin. This never changes.',
          )}
        </Label>
      </Row>
      <Row>
        <WhyLink id="halal" />
      </Row>
    </Section>
  );
}

function Tastes(props: SetupStepProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  // Inside this component `dislikedKeywords` is the saved list and hides the imported function of
  // the same name.
  const { dislikedKeywords, cuisines, country } = props.form.prefs;
  // The sub line sums up the answers: three dislikes and two cuisines read "Dislikes: 3 ·
  // favourite cuisines: 2". When `hasOwnCuisines` is false, the country's food is named instead of
  // a count. The regions are just a grouping for display; their chips all toggle the same flat
  // `cuisines` list.
  return (
    <Collapsible
      icon="restaurant"
      testID="setup.dislikes"
      title={text('أكل مش بتحبه • بلاد بتحب أكلها', 'Dislikes · favourite cuisines')}
      sub={
        hasOwnCuisines(props.form.prefs)
          ? filled('أكل مش بتحبه: {n} · بلاد بتحب أكلها: {m}', 'Dislikes: {n} · favourite cuisines: {m}', {
              n: dislikedKeywords.length,
              m: cuisines.length,
            })
          : filled('أكل مش بتحبه: {n} · أكل بلدك', "Dislikes: {n} · your country's food", {
              n: dislikedKeywords.length,
            })
      }
    >
      <Question title={text('حاجات مش بتحبها', "Foods you don't like")}>
        <Dislikes {...props} />
      </Question>
      <Question title={text('بتحب أكل أنهي بلاد؟', 'Cuisines you like')}>
        {orderedRegions(country).map((region) => (
          <View key={region.id} style={{ gap: 8 }}>
            <Label subtle size={14}>
              {text(region.names.ar, region.names.en)}
            </Label>
            <ChoiceChips
              choices={region.cuisines.map((id) => {
                // A cuisine without a name is shown by its id, so a new id in a region still gets
                // a usable chip.
                const name = CUISINE_NAMES[id];
                return { id, title: name ? text(name.ar, name.en) : id };
              })}
              isChosen={(id) => cuisines.includes(id)}
              onPress={(id) => props.onPrefs({ cuisines: toggled(cuisines, id) })}
            />
          </View>
        ))}
      </Question>
    </Collapsible>
  );
}

/**
 * Presets and the user's own words share one saved list: a preset is stored by its id and an own
 * word as text.
 */
function Dislikes({ form: { prefs, dislike }, onPrefs, onChange }: SetupStepProps) {
  const { text } = useDisplay();
  // Renamed here because `add` needs the imported `dislikedKeywords` function, which the list's
  // own name would hide.
  const { dislikedKeywords: disliked } = prefs;
  // What is left after taking out preset ids. If the list holds one preset id and "cabbage", just
  // "cabbage" gets a chip of its own, and the preset shows as selected.
  const own = disliked.filter((word) => !DISLIKE_PRESETS.some(({ id }) => id === word));
  const toggle = (word: string) => onPrefs({ dislikedKeywords: toggled(disliked, word) });
  // Runs from both the button and the keyboard's submit key. The button is disabled for blank text
  // but the key isn't, so `dislikedKeywords` can be handed blank text as well.
  const add = () => {
    // Built from this render's `prefs` and `dislike`, so resetting the field in the next step
    // can't affect the word being saved.
    onPrefs({ dislikedKeywords: dislikedKeywords({ prefs, dislike }) });
    onChange({ dislike: '' });
  };
  return (
    <>
      <Row wrap>
        {DISLIKE_PRESETS.map(({ id, ar, en }) => (
          <Chip key={id} title={text(ar, en)} selected={disliked.includes(id)} onPress={() => toggle(id)} />
        ))}
        {own.map((word) => {
          const { ar, en } = dislikeName(word);
          // Being in the list is what makes this chip exist, so it is drawn as selected and
          // pressing it makes it disappear. A preset chip stays in place either way. The word is
          // the React key, so the list must not hold it twice.
          return <Chip key={word} selected icon="close" title={text(ar, en)} onPress={() => toggle(word)} />;
        })}
      </Row>
      <Row>
        <Field
          maxLength={40}
          aria-label={text('حاجات مش بتحبها', "Foods you don't like")}
          placeholder={text('حاجة تانية؟ مثلاً: كرنب', 'Something else? e.g. cabbage')}
          value={dislike}
          onChangeText={(typed) => onChange({ dislike: typed })}
          onSubmitEditing={add}
        />
        <Button compact secondary title={text('ضيف', 'Add')} disabled={dislike.trim() === ''} onPress={add} />
      </Row>
    </>
  );
}

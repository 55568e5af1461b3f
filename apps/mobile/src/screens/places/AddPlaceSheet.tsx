/*
 * Adds a training place from a name and a kind of place. The name can be typed, taken from a chip
 * or left to the kind, and the kind comes from the grid or from the chip that was tapped.
 * `NewPlace` holds these choices and writes the place through the store, and the sheet closes only
 * once that is saved. The keyboard decides where the button stands.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { EquipmentTemplate } from '@velmo/exercise-catalog';
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { addGym, LONGEST_GYM_NAME, MAX_GYMS } from '../../domain/person/places/gyms';
import { locationTemplate } from '../../domain/person/places/location-templates';
import { isHome } from '../../domain/person/places/place-icons';
import type { GymProfile } from '../../state/records/gym-profile';
import { uuid } from '../../state/uuid';
import { useAppActions } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Chip } from '../../ui/controls/Chip';
import { Row } from '../../ui/layout/Row';
import { Field } from '../../ui/page/Field';
import { Sheet } from '../../ui/page/Sheet';
import { LocationTemplateGrid } from '../../ui/places/LocationTemplateGrid';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';

/**
 * The text fills in the name, and the template is the kind of place that usually goes with it.
 */
type Suggestion = LocalizedText & { readonly template: EquipmentTemplate };

/**
 * With a gym already there, the second chip reads "Gym 2" in place of "Gym". Both sports club and
 * gym lead to the same template, so a template doesn't tell which chip was tapped.
 */
const suggestionsFor = (hasGym: boolean): readonly Suggestion[] => [
  { ar: 'بيتي', en: 'My home', template: 'home' },
  hasGym ? { ar: 'جيم ٢', en: 'Gym 2', template: 'gym' } : { ar: 'الجيم', en: 'Gym', template: 'gym' },
  { ar: 'الشغل', en: 'Work', template: 'hotel' },
  { ar: 'النادي', en: 'Sports club', template: 'gym' },
];

export type AddPlaceSheetProps = {
  readonly visible: boolean;
  /**
   * The places there are already. They decide which names are suggested and whether there is room
   * for one more.
   */
  readonly gyms: readonly GymProfile[];
  readonly onClose: () => void;
};

/** Asks for a new place, and goes on training there. What it holds is made anew whenever it opens. */
export function AddPlaceSheet({ visible, gyms, onClose }: AddPlaceSheetProps) {
  const { text } = useDisplay();
  return (
    <Sheet visible={visible} title={text('مكان تمرين جديد', 'New training place')} onClose={onClose}>
      <NewPlace gyms={gyms} onDone={onClose} />
    </Sheet>
  );
}

function NewPlace({ gyms, onDone }: { readonly gyms: readonly GymProfile[]; readonly onDone: () => void }) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const [name, setName] = useState('');
  // Stays undefined until the user touches the grid, which tells a choice by hand from a suggested
  // one.
  const [picked, setPicked] = useState<EquipmentTemplate>();
  const [suggested, setSuggested] = useState<EquipmentTemplate>('gym');
  const isTyping = useKeyboardShown();
  // A choice by hand wins over a chip, whichever came last. After picking "hotel" in the grid,
  // tapping "Sports club" sets the name but leaves the kind at hotel.
  const template = picked ?? suggested;
  const chosen = locationTemplate(template);

  // Who names none goes by the kind of place.
  const usualName = text(chosen.ar, chosen.en);
  // Any place whose equipment isn't that of a home counts as a gym here. Further down, names
  // already in use are filtered out, compared in the language on display.
  const suggestions = suggestionsFor(gyms.some(({ equipment }) => !isHome(equipment)));

  const add = async () => {
    Keyboard.dismiss();
    // Refused, it stays open with the name.
    const given = name.trim() || usualName;
    // The template goes in as it stands now, whether picked or suggested.
    if (await isSaved(update((state) => addGym(state, uuid(), given, template)))) onDone();
  };
  // One element for two spots, of which `isTyping` lets exactly one show. It is disabled as soon
  // as the number of places reaches `MAX_GYMS`.
  const submit = (
    <Button
      icon="add"
      title={text('ضيف المكان واتمرن فيه', 'Add place and train there')}
      disabled={gyms.length >= MAX_GYMS}
      onPress={add}
    />
  );
  return (
    <>
      <Field
        inColumn
        label={text('الاسم', 'Name')}
        placeholder={usualName}
        value={name}
        onChangeText={setName}
        maxLength={LONGEST_GYM_NAME}
        returnKeyType="done"
      />
      <Row wrap>
        {suggestions
          .map(({ ar, en, template: usual }) => ({ title: text(ar, en), usual }))
          .filter(({ title }) => gyms.every((gym) => gym.name !== title))
          .map(({ title, usual }) => (
            <Chip
              key={title}
              title={title}
              selected={name === title}
              onPress={() => {
                setName(title);
                // Only the suggestion changes, so tapping through the chips moves the grid along
                // until the user picks there.
                setSuggested(usual);
              }}
            />
          ))}
      </Row>
      {isTyping && submit}
      <Label subtle size={14}>
        {text(
          'نوع المكان إيه؟ هنعلّم على أجهزته المعتادة، وتقدر تعدّلها بعدين.',
          "What kind of place is it? We'll tick its usual equipment, and you can change the list later.",
        )}
      </Label>
      <LocationTemplateGrid value={template} onChange={setPicked} />
      <Label subtle size={14}>
        {[usualName, text(chosen.noteAr, chosen.noteEn)].join(': ')}
      </Label>
      {!isTyping && <View style={{ marginTop: 4 }}>{submit}</View>}
    </>
  );
}

/** The button moves up while the keyboard is open, so that it stays in sight. */
function useKeyboardShown(): boolean {
  // Starts as hidden, and follows the keyboard's events from then on.
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setShown(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setShown(false));
    // Both listeners go with the component, so that none sets state after the sheet's content is
    // gone.
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isShown;
}

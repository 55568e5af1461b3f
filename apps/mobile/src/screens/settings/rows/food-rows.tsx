import type { Allergen } from '@velmo/contracts';
import { countryName, defaultRegion, number } from '@velmo/localisation';
import { ALLERGEN_NAMES } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { FOOD_PACKS, withFoodPackToggled } from '../../../domain/guide/region/region-changes';
import { allergiesOf, withAllergyToggled } from '../../../domain/nutrition/allergies';
import { isStartingDay } from '../../../domain/nutrition/targets/starting-targets';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { useTodaysTargets } from '../../../ui/food/use-todays-targets';
import { Row } from '../../../ui/layout/Row';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useLocalDay } from '../../../ui/use-local-day';
import type { SettingProps, SettingRows } from '../setting';
import { useChange } from '../use-change';
import { LinkSetting } from './LinkSetting';
import { SheetSetting } from './SheetSetting';
import { SwitchSetting } from './SwitchSetting';

/** What the user eats, and whether the app counts it. */
export const FOOD_ROWS: SettingRows = {
  nutrition: Nutrition,
  targets: Targets,
  allergies: Allergies,
  foodPacks: FoodPacks,
};

function Nutrition({ entry }: SettingProps) {
  const change = useChange();
  const isOn = useAppState((state) => state.nutritionEnabled);
  return (
    <SwitchSetting
      entry={entry}
      icon="restaurant"
      value={isOn}
      onValueChange={(nutritionEnabled) => change({ nutritionEnabled })}
    />
  );
}

function Targets({ entry }: SettingProps) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const kcal = Math.round(useTodaysTargets().energyKcal);
  const today = useLocalDay();
  const isOwn = !useAppState((state) => isStartingDay(state, today));
  return (
    <LinkSetting
      entry={entry}
      icon="flag"
      value={
        isOwn && kcal > 0 ? filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(kcal, locale) }) : undefined
      }
    />
  );
}

const ALLERGENS = Object.keys(ALLERGEN_NAMES) as Allergen[];

function Allergies({ entry }: SettingProps) {
  const { name, text } = useDisplay();
  const { update } = useAppActions();
  const allergies = allergiesOf(
    useAppState(({ allergies, nutritionPrefs }) => ({ allergies, nutritionPrefs })),
  );
  const named = ALLERGENS.filter((id) => allergies.includes(id)).map((id) => name(ALLERGEN_NAMES[id]));
  return (
    <SheetSetting
      entry={entry}
      icon="alert-circle"
      value={named.length > 0 ? named.join(text('، ', ', ')) : text('مفيش', 'None')}
    >
      {() => (
        <>
          <Label subtle size={14}>
            {text(
              'هنعلّم على الأكلات اللي فيها حاجة عندك حساسية منها، ومش هنقترحها.',
              "We mark foods that contain what you're allergic to, and don't suggest them.",
            )}
          </Label>
          <Row wrap>
            {ALLERGENS.map((id) => (
              <Chip
                key={id}
                title={name(ALLERGEN_NAMES[id])}
                icon={allergies.includes(id) ? 'checkmark' : undefined}
                selected={allergies.includes(id)}
                onPress={() =>
                  isSaved(update((state) => withAllergyToggled(state, id, new Date().toISOString(), uuid)))
                }
              />
            ))}
          </Row>
        </>
      )}
    </SheetSetting>
  );
}

function FoodPacks({ entry }: SettingProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const { foodPacks } = useAppState(({ region }) => region ?? defaultRegion);
  return (
    <SheetSetting
      entry={entry}
      icon="basket"
      value={foodPacks.map((country) => countryName(country, text)).join(text('، ', ', '))}
    >
      {() => (
        <>
          <Label subtle size={14}>
            {text(
              'هتلاقي اللي نعرفه من أكل البلاد دي.',
              "You'll see the dishes we know from these countries.",
            )}
          </Label>
          <Row wrap>
            {FOOD_PACKS.map((country) => (
              <Chip
                key={country}
                title={countryName(country, text)}
                icon={foodPacks.includes(country) ? 'checkmark' : undefined}
                selected={foodPacks.includes(country)}
                onPress={() => isSaved(update((state) => withFoodPackToggled(state, country)))}
              />
            ))}
          </Row>
        </>
      )}
    </SheetSetting>
  );
}

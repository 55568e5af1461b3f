import type { EquipmentProfile, LocalizedText } from '@velmo/contracts';
import { CALISTHENICS_KIT_IDS, EQUIPMENT, type EquipmentItem } from '@velmo/exercise-catalog';

export type CalisthenicsKitPresetId = 'home' | 'home_bar' | 'park' | 'gym';

/** A usual place for calisthenics, with what is there of `CALISTHENICS_KIT_IDS`. */
export type CalisthenicsKitPreset = {
  readonly id: CalisthenicsKitPresetId;
  readonly title: LocalizedText;
  readonly kit: readonly string[];
};

/** How many items are offered before all of them are asked for. */
export const CALISTHENICS_KIT_SHORT = 8;

export const CALISTHENICS_KIT_PRESETS: readonly CalisthenicsKitPreset[] = Object.freeze([
  {
    id: 'home',
    title: { ar: 'البيت من غير عقلة', en: 'Home, no pull-up bar' },
    kit: ['chair', 'table', 'towel'],
  },
  {
    id: 'home_bar',
    title: { ar: 'بيت فيه عقلة باب', en: 'Home with a doorway bar' },
    kit: ['pullup_bar', 'doorway_bar', 'chair', 'table', 'towel', 'bands'],
  },
  {
    id: 'park',
    title: { ar: 'حديقة كالستنكس', en: 'Calisthenics park' },
    kit: ['pullup_bar', 'dip_bars', 'parallettes', 'bench', 'low_bar'],
  },
  {
    id: 'gym',
    title: { ar: 'جيم', en: 'Gym' },
    kit: [
      'pullup_bar',
      'dip_bars',
      'parallettes',
      'gym_rings',
      'bench',
      'low_bar',
      'bands',
      'ab_wheel',
      'dip_belt',
      'weight_vest',
      'chair',
    ],
  },
]);

/** What is there at a preset's place, and what isn't. */
export function kitPresetStatus(presetId: CalisthenicsKitPresetId): EquipmentProfile['availability'] {
  const kit = CALISTHENICS_KIT_PRESETS.find(({ id }) => id === presetId)?.kit ?? [];
  return Object.fromEntries(
    CALISTHENICS_KIT_IDS.map((item) => [item, kit.includes(item) ? 'present' : 'absent']),
  );
}

/** The preset that has exactly what is there. */
export const matchedKitPreset = ({
  availability,
}: Pick<EquipmentProfile, 'availability'>): CalisthenicsKitPreset | undefined =>
  CALISTHENICS_KIT_PRESETS.find(({ kit }) =>
    CALISTHENICS_KIT_IDS.every((item) => (availability[item] === 'present') === kit.includes(item)),
  );

/** All that calisthenics can use, with its names. */
export const calisthenicsKit = (): readonly EquipmentItem[] =>
  CALISTHENICS_KIT_IDS.flatMap((id) => EQUIPMENT.find((item) => item.id === id) ?? []);

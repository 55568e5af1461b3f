/** Ways to equip a movement: any inner list is enough. */
export type KitAlternatives = readonly (readonly string[])[];

export const BARBELL: KitAlternatives = [['barbell', 'plates']];
/**
 * The ids within one inner list are needed together, so this asks for a barbell with either kind
 * of plate.
 */
export const BARBELL_OR_BUMPERS: KitAlternatives = [
  ['barbell', 'plates'],
  ['barbell', 'bumper_plates'],
];
export const BARBELL_FROM_RACK: KitAlternatives = [
  ['barbell', 'plates', 'rack'],
  ['barbell', 'bumper_plates', 'rack'],
];
/**
 * A rack with safeties can stand in for the blocks, so barbell, plates, rack and rack_safeties are
 * enough without lifting_blocks.
 */
export const BARBELL_FROM_BLOCKS: KitAlternatives = [
  ['barbell', 'plates', 'lifting_blocks'],
  ['barbell', 'bumper_plates', 'lifting_blocks'],
  ['barbell', 'plates', 'rack', 'rack_safeties'],
];
export const BODYWEIGHT: KitAlternatives = [['bodyweight']];
export const HANGING: KitAlternatives = [['pullup_bar'], ['pullup_rig']];
export const DUMBBELLS: KitAlternatives = [['dumbbells']];
export const BOX: KitAlternatives = [['plyo_box']];

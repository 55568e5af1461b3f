/*
 * Passes one row, an id with Arabic and English names, to equipmentItems.
 */
import { equipmentItems } from '../equipment-items';

export const STAPLE_EQUIPMENT = equipmentItems([['jump_rope', 'حبل نط', 'Jump rope']]);

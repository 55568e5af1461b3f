import { equipmentItems } from '../../equipment-items';

export const CALISTHENICS_EQUIPMENT = equipmentItems([
  ['vertical_pole', 'عمود ثابت (للهيومن فلاج)', 'Fixed vertical pole'],
  ['nordic_anchor', 'مكان لتثبيت الرجلين (نورديك)', 'Something to hold your feet down (Nordic curl)'],
  ['stall_bars', 'سلّم حيطة (ستول بارز)', 'Stall bars / wall bars'],
  ['gymnastic_box', 'صناديق جمباز', 'Gymnastics boxes'],
  ['low_bar', 'عقلة واطية (للتجديف)', 'Low bar (for rows)'],
  ['chair', 'كرسي ثابت', 'Sturdy chair'],
  ['table', 'ترابيزة متينة', 'Sturdy table'],
  ['towel', 'فوطة وباب متين', 'Towel and a sturdy door'],
  ['doorway_bar', 'العقلة اللي عندي بتتركّب في الباب', 'My pull-up bar is a doorway bar'],
]);

/** All that calisthenics can use, in the order in which screens show it. */
export const CALISTHENICS_KIT_IDS: readonly string[] = Object.freeze([
  'pullup_bar',
  'dip_bars',
  'parallettes',
  'gym_rings',
  'bench',
  'low_bar',
  'bands',
  'chair',
  'table',
  'towel',
  'vertical_pole',
  'stall_bars',
  'dip_belt',
  'weight_vest',
  'ab_wheel',
  'nordic_anchor',
  'gymnastic_box',
  'doorway_bar',
]);

/** What a street-workout park starts with. */
export const CALISTHENICS_PARK_TEMPLATE: readonly string[] = Object.freeze([
  'bodyweight',
  'wall',
  'pullup_bar',
  'dip_bars',
  'parallettes',
  'bench',
  'low_bar',
]);

/** What a home with a pull-up bar starts with. */
export const HOME_BAR_TEMPLATE: readonly string[] = Object.freeze([
  'bodyweight',
  'wall',
  'pullup_bar',
  'bands',
  'chair',
  'table',
  'towel',
  'doorway_bar',
]);

export { FOOD_ICON_RULE_IDS, foodIcon, guessFoodIcon } from '../icons/food-icon';
export { normalizeArabic, normalizeEnglish } from '../icons/icon-words';
export { foodIconId } from '../icons/logged-food-icon';

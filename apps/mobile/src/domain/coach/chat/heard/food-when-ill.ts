import type { LocalizedText } from '@velmo/contracts';
import { joinTexts } from '../reading';

/** Also for those who cook for somebody else. */
export const FOOD_WHEN_ILL: LocalizedText = joinTexts([
  { ar: 'أكل بينفع أغلب الناس: {everydayFoods}.', en: 'What suits most people: {everydayFoods}.' },
  {
    ar: 'لو ضغطك عالي: قلّل الملح والمخلل والأكل الجاهز. لو عندك سكر: قلّل العيش والرز، وبلاش عصير وحلو إلا لو سكرك نزل. لو عندك كوليسترول: قلّل المقلي والسمن. وعن الكميات اسأل دكتور أو أخصائي تغذية، خصوصاً لو بتاخد دوا.',
    en: 'With high blood pressure: less salt, pickles and ready meals. With diabetes: less bread and rice, no juice or sweets unless your blood sugar is low. With high cholesterol: less fried food, butter and ghee. For amounts, ask a doctor or dietitian, especially if you take medicine.',
  },
]);

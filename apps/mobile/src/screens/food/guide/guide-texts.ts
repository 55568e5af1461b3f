/*
 * Holds the words of the portion guide, each in Arabic and English side by side. The scale
 * instructions are three groups gathered into one ordered list; the balanced plate and the two
 * notes are used on their own. The figures are written into the sentences of both languages, so a
 * change to one has to be made in the other as well.
 */
import type { LocalizedText } from '@velmo/contracts';

/**
 * The English texts double as React keys where these are drawn, so they must be distinct within a
 * list.
 */
export type Steps = { readonly title: LocalizedText; readonly steps: readonly LocalizedText[] };

/**
 * The ratios show why the state of the food matters. At 100 g dry to 280 g cooked, 140 g of cooked
 * rice is 50 g of dry, so logging it under the dry name would count nearly three times the rice.
 */
const SCALE_BASICS: Steps = {
  title: { ar: 'الأساسيات', en: 'The basics' },
  steps: [
    {
      ar: 'حط الطبق الفاضي على الميزان ودوس «صفر» (tare)، وبعدين حط الأكل.',
      en: 'Put the empty plate on the scale, press zero (tare), then add the food.',
    },
    {
      ar: 'اوزن الأكل بنفس حالته في التطبيق: «رز مطبوخ» يتوزن بعد الطبخ، «رز ني» قبله. ١٠٠ جم رز ني ≈ ٢٨٠ جم مطبوخ.',
      en: 'Weigh food the way its name in the app says: “cooked rice” after cooking, “dry rice” before. 100 g of dry rice ≈ 280 g cooked.',
    },
    {
      ar: 'اللحمة والفراخ بتخس حوالي الربع لما تتشوي: ١٠٠ جم ني ≈ ٧٠–٧٥ جم مشوي.',
      en: 'Meat and chicken lose about a quarter of their weight when grilled: 100 g raw ≈ 70–75 g cooked.',
    },
    {
      ar: 'شيل العضم والقشر الأول، أو اختار الأكلة اللي مكتوب في اسمها إنها بعضمها أو بقشرها.',
      en: "Remove bones and peel first, or pick a food whose name says they're included.",
    },
  ],
};

/**
 * The steps build on each other: the empty weight has to be known before cooking. A pot of 1,200 g
 * that weighs 3,000 g when full holds 1,800 g of food, which is the final weight the recipe needs.
 */
const FAMILY_POT: Steps = {
  title: { ar: 'حلّة البيت (أكل العيلة)', en: 'The family pot' },
  steps: [
    {
      ar: 'اوزن الحلّة وهي فاضية مرة واحدة واكتب وزنها.',
      en: 'Weigh the empty pot once and write its weight down.',
    },
    {
      ar: 'بعد الطبخ اوزن الحلّة بالأكل واطرح وزنها فاضية. اللي فاضل هو وزن الطبخة كلها.',
      en: "After cooking, weigh the full pot and subtract the weight of the empty pot. What's left is the weight of all the food.",
    },
    {
      ar: 'سجّل الطبخة في «وصفاتي» بالمكونات والوزن النهائي، وبعدين اوزن حصتك بس.',
      en: 'Save the whole pot as a recipe in “My recipes” with its ingredients and final weight, then weigh just your portion.',
    },
    {
      ar: 'المكونات مش معروفة؟ اختار الأكلة المصرية الجاهزة في التطبيق (ملوخية، بامية، محشي…) واوزن حصتك.',
      en: "Don't know the ingredients? Pick the Egyptian dish from the app's list (molokhia, bamya, mahshi…) and weigh your portion.",
    },
  ],
};

/**
 * With the figure given here, three tablespoons in a pot are about 360 kcal, or 90 for each of
 * four portions.
 */
const OIL: Steps = {
  title: { ar: 'الزيت والسمنة', en: 'Oil and ghee' },
  steps: [
    {
      ar: 'الزيت أكتر حاجة بتغيّر السعرات: معلقة أكل منه حوالي ١٢٠ سعرة.',
      en: 'Oil changes calories the most: one tablespoon is about 120 kcal.',
    },
    {
      ar: 'عدّ معالق الزيت اللي بتحطها في الحلّة واقسمها على عدد الأطباق.',
      en: 'Count the spoons of oil you add to the pot and divide them by the number of portions.',
    },
    {
      ar: 'المقلي بيشرب زيت: الطعمية والبطاطس المقلية بتشرب ١٠–١٥٪ من وزنها زيت.',
      en: 'Fried food soaks up oil: falafel and fries absorb 10–15% of their weight.',
    },
  ],
};

/**
 * The groups appear on the page in this order.
 */
export const SCALE_STEPS: readonly Steps[] = [SCALE_BASICS, FAMILY_POT, OIL];

export const BALANCED_PLATE: Steps = {
  title: { ar: 'وجبة متوازنة تقيسها بإيدك', en: 'A balanced plate, measured with your hand' },
  steps: [
    {
      ar: 'بروتين: قد كف إيدك أو كفين (فراخ، لحمة، سمك، بيض).',
      en: 'Protein: 1–2 palms (chicken, meat, fish, eggs).',
    },
    {
      ar: 'كارب: قبضة أو قبضتين (رز، مكرونة، عيش، بطاطس).',
      en: 'Carbs: 1–2 fists (rice, pasta, bread, potatoes).',
    },
    { ar: 'خضار: قبضة أو قبضتين.', en: 'Vegetables: 1–2 fists.' },
    { ar: 'دهون: قد إبهام أو اتنين (زيت، طحينة، مكسرات).', en: 'Fats: 1–2 thumbs (oil, tahini, nuts).' },
  ],
};

/**
 * At 230 kcal for 90 g, bread has roughly 2.6 kcal per gram, so a 120 g loaf comes to about 307.
 * That is why the note asks for a weighing.
 */
export const BREAD_NOTE: LocalizedText = {
  ar: 'رغيف العيش البلدي المدعّم ٩٠ جم (حوالي ٢٣٠ سعرة). حجم العيش بيختلف من فرن لفرن؛ اوزن رغيف مرة وافتكر وزنه.',
  en: 'A subsidised baladi loaf is 90 g (about 230 kcal). Bread size varies from bakery to bakery; weigh a loaf once and remember the number.',
};

export const HAND_NOTE: LocalizedText = {
  ar: 'إيدك بتديك الكمية بالتقريب، وتقدر تعدّل الجرامات وانت بتسجّل.',
  en: 'Measuring with your hand gives a rough amount. You can adjust the grams as you log.',
};

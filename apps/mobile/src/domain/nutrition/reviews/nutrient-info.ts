import type { LocalizedText } from '@velmo/contracts';

export type NutrientGroup = 'vitamin' | 'mineral' | 'fat';

export type NutrientInfo = LocalizedText & {
  /** Of every amount of it. */
  readonly unit: 'mg' | 'µg' | 'g';
  readonly group: NutrientGroup;
  /** What the body needs it for. */
  readonly whyAr: string;
  readonly whyEn: string;
};

/** All micronutrients, in the order in which they are listed. */
export const NUTRIENT_INFO = Object.freeze({
  vitAUg: info(
    'فيتامين أ',
    'Vitamin A',
    'µg',
    'vitamin',
    'النظر والمناعة والجلد',
    'Vision, immunity and skin',
  ),
  vitCMg: info(
    'فيتامين سي',
    'Vitamin C',
    'mg',
    'vitamin',
    'المناعة وامتصاص الحديد والتئام الجروح',
    'Immunity, iron absorption, healing',
  ),
  vitDUg: info(
    'فيتامين د',
    'Vitamin D',
    'µg',
    'vitamin',
    'العضم والعضلات؛ أغلبه من الشمس ونادر في الأكل',
    'Bones and muscle; mostly from sunlight, rare in food',
  ),
  vitEMg: info(
    'فيتامين هـ',
    'Vitamin E',
    'mg',
    'vitamin',
    'مضاد أكسدة بيحمي الخلايا',
    'Antioxidant that protects cells',
  ),
  vitKUg: info(
    'فيتامين ك',
    'Vitamin K',
    'µg',
    'vitamin',
    'العضم ووقف نزيف الجروح',
    'Blood clotting and bones',
  ),
  thiaminMg: info(
    'فيتامين ب١',
    'Vitamin B1 (thiamin)',
    'mg',
    'vitamin',
    'تحويل الكارب لطاقة',
    'Turns carbs into energy',
  ),
  riboflavinMg: info(
    'فيتامين ب٢',
    'Vitamin B2 (riboflavin)',
    'mg',
    'vitamin',
    'إنتاج الطاقة',
    'Energy production',
  ),
  niacinMg: info(
    'فيتامين ب٣',
    'Vitamin B3 (niacin)',
    'mg',
    'vitamin',
    'الطاقة والأعصاب',
    'Energy and nerves',
  ),
  vitB6Mg: info(
    'فيتامين ب٦',
    'Vitamin B6',
    'mg',
    'vitamin',
    'المخ والاستفادة من البروتين',
    'Supports your brain and helps your body use protein',
  ),
  folateUg: info(
    'حمض الفوليك (ب٩)',
    'Folate (B9)',
    'µg',
    'vitamin',
    'تكوين الدم والخلايا؛ مهم جداً قبل الحمل وطول شهوره',
    'Helps your body make blood and new cells; very important before and during pregnancy',
  ),
  vitB12Ug: info(
    'فيتامين ب١٢',
    'Vitamin B12',
    'µg',
    'vitamin',
    'الدم والأعصاب؛ ومصدره الطبيعي المنتجات الحيوانية بس',
    'Blood and nerves; found naturally only in food from animals',
  ),
  pantothenicMg: info('فيتامين ب٥', 'Vitamin B5', 'mg', 'vitamin', 'إنتاج الطاقة', 'Energy production'),
  cholineMg: info('كولين', 'Choline', 'mg', 'vitamin', 'الكبد والمخ والعضلات', 'Liver, brain and muscle'),
  calciumMg: info(
    'كالسيوم',
    'Calcium',
    'mg',
    'mineral',
    'العضم والسنان وانقباض العضلات',
    'Bones, teeth, muscle contraction',
  ),
  copperMg: info(
    'نحاس',
    'Copper',
    'mg',
    'mineral',
    'تكوين الدم والمناعة',
    'Making blood cells and fighting infections',
  ),
  ironMg: info(
    'حديد',
    'Iron',
    'mg',
    'mineral',
    'بينقل الأكسجين؛ ونقص الحديد بيعمل أنيميا وتعب',
    'Helps your blood carry oxygen; too little iron can cause anaemia and tiredness',
  ),
  magnesiumMg: info(
    'ماغنسيوم',
    'Magnesium',
    'mg',
    'mineral',
    'العضلات والأعصاب والطاقة',
    'Muscles, nerves and energy',
  ),
  manganeseMg: info('منجنيز', 'Manganese', 'mg', 'mineral', 'العضم والتمثيل الغذائي', 'Bones and metabolism'),
  phosphorusMg: info('فوسفور', 'Phosphorus', 'mg', 'mineral', 'العضم والطاقة', 'Bones and energy'),
  seleniumUg: info(
    'سيلينيوم',
    'Selenium',
    'µg',
    'mineral',
    'الغدة الدرقية وحماية الخلايا',
    'Cell protection and a healthy thyroid',
  ),
  zincMg: info(
    'زنك',
    'Zinc',
    'mg',
    'mineral',
    'المناعة والهرمونات والتئام الجروح',
    'Immunity, hormones and healing',
  ),
  potassiumMg: info(
    'بوتاسيوم',
    'Potassium',
    'mg',
    'mineral',
    'ضغط الدم والعضلات والسوائل',
    'Blood pressure, muscles, fluids',
  ),
  sodiumMg: info(
    'صوديوم (من الملح)',
    'Sodium (from salt)',
    'mg',
    'mineral',
    'الملح الكتير بيرفع الضغط',
    'Too much salt raises blood pressure',
  ),
  omega3Ala: info(
    'أوميجا ٣ نباتي',
    'Omega-3 (from plants)',
    'g',
    'fat',
    'من الزيوت والبذور',
    'From oils and seeds',
  ),
  epaDhaG: info(
    'أوميجا ٣ (سمك)',
    'Omega-3 (from fish)',
    'g',
    'fat',
    'القلب والمخ؛ من السمك الدهني',
    'Heart and brain; from oily fish',
  ),
});

export type NutrientKey = keyof typeof NUTRIENT_INFO;

function info(
  ar: string,
  en: string,
  unit: NutrientInfo['unit'],
  group: NutrientGroup,
  whyAr: string,
  whyEn: string,
): NutrientInfo {
  return { ar, en, unit, group, whyAr, whyEn };
}

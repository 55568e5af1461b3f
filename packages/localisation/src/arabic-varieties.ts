/** A spoken Arabic, with the country whose wording stands for it. */
export type ArabicVariety = {
  readonly country: string;
  readonly nativeName: string;
  readonly englishName: string;
};

/** The spoken kinds of Arabic, by ISO 639-3 code. */
export const ARABIC_VARIETIES: Readonly<Record<string, ArabicVariety>> = Object.freeze({
  arz: variety('EG', 'المصرية', 'Egyptian Arabic'),
  aec: variety('EG', 'الصعيدية', 'Saidi Arabic'),
  avl: variety('EG', 'البدوية (شرق مصر)', 'Bedouin Arabic (eastern Egypt)'),
  afb: variety('KW', 'الخليجية', 'Gulf Arabic'),
  abv: variety('BH', 'البحرانية', 'Baharna Arabic'),
  ssh: variety('AE', 'الشحية', 'Shihhi Arabic'),
  acw: variety('SA', 'الحجازية', 'Hijazi Arabic'),
  ars: variety('SA', 'النجدية', 'Najdi Arabic'),
  acx: variety('OM', 'العُمانية', 'Omani Arabic'),
  adf: variety('OM', 'الظفارية', 'Dhofari Arabic'),
  ayn: variety('YE', 'الصنعانية', 'Sanaani Arabic'),
  acq: variety('YE', 'لهجة تعز وعدن', 'Taizzi-Adeni Arabic'),
  ayh: variety('YE', 'الحضرمية', 'Hadrami Arabic'),
  acm: variety('IQ', 'العراقية', 'Iraqi Arabic'),
  ayp: variety('IQ', 'الموصلية', 'Mosul Arabic'),
  apc: variety('SY', 'الشامية', 'Levantine Arabic'),
  ajp: variety('PS', 'الشامية الجنوبية', 'South Levantine Arabic'),
  apd: variety('SD', 'السودانية', 'Sudanese Arabic'),
  shu: variety('TD', 'التشادية', 'Chadian Arabic'),
  ayl: variety('LY', 'الليبية', 'Libyan Arabic'),
  aeb: variety('TN', 'التونسية', 'Tunisian Arabic'),
  arq: variety('DZ', 'الجزائرية', 'Algerian Arabic'),
  aao: variety('DZ', 'الجزائرية الصحراوية', 'Algerian Saharan Arabic'),
  ary: variety('MA', 'الدارجة المغربية', 'Moroccan Arabic'),
  mey: variety('MR', 'الحسانية', 'Hassaniya Arabic'),
  acy: variety('CY', 'العربية القبرصية', 'Cypriot Arabic'),
  abh: variety('TJ', 'العربية الطاجيكية', 'Tajiki Arabic'),
  auz: variety('UZ', 'العربية الأوزبكية', 'Uzbeki Arabic'),
});

function variety(country: string, nativeName: string, englishName: string): ArabicVariety {
  return Object.freeze({ country, nativeName, englishName });
}

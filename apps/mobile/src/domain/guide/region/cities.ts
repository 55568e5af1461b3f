import type { LocalizedText } from '@velmo/contracts';

/** The time zones that settings offer, by the city that people know them by. */
export const CITIES: Readonly<Record<string, LocalizedText>> = Object.freeze({
  'Africa/Cairo': { ar: 'القاهرة', en: 'Cairo' },
  'Asia/Riyadh': { ar: 'الرياض', en: 'Riyadh' },
  'Asia/Dubai': { ar: 'دبي', en: 'Dubai' },
  'Asia/Kuwait': { ar: 'الكويت', en: 'Kuwait' },
  'Asia/Qatar': { ar: 'الدوحة', en: 'Doha' },
  'Asia/Bahrain': { ar: 'المنامة', en: 'Manama' },
  'Asia/Muscat': { ar: 'مسقط', en: 'Muscat' },
  'Asia/Baghdad': { ar: 'بغداد', en: 'Baghdad' },
  'Asia/Amman': { ar: 'عمّان', en: 'Amman' },
  'Asia/Beirut': { ar: 'بيروت', en: 'Beirut' },
  'Africa/Khartoum': { ar: 'الخرطوم', en: 'Khartoum' },
  'Africa/Tripoli': { ar: 'طرابلس', en: 'Tripoli' },
  'Africa/Tunis': { ar: 'تونس', en: 'Tunis' },
  'Africa/Algiers': { ar: 'الجزائر', en: 'Algiers' },
  'Africa/Casablanca': { ar: 'الدار البيضاء', en: 'Casablanca' },
  'Europe/London': { ar: 'لندن', en: 'London' },
  'Europe/Berlin': { ar: 'برلين', en: 'Berlin' },
  'America/New_York': { ar: 'نيويورك', en: 'New York' },
});

/** A zone without a listed city is shown as it is stored. */
export const zoneName = (zone: string): LocalizedText => CITIES[zone] ?? { ar: zone, en: zone };

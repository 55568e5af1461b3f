import type { AppLocale } from '@velmo/contracts';
import { roughMoney } from '../../../ui/food/money';

/** How much more or less something costs. Its sign stays before the number, also in Arabic. */
export function moneyChange(amount: number, currency: string, locale: AppLocale): string {
  const sign = amount < 0 ? '−' : '+';
  const size = roughMoney(Math.abs(amount), currency, locale);
  if (locale === 'en') return `${sign}${size}`;
  return size.replace(/^\S+/, (digits) => `\u2066${sign}${digits}\u2069`);
}

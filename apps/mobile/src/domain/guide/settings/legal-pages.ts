import type { AppLocale } from '@velmo/contracts';
import { SITE_BASE_URL } from '../../../device/build-settings';

/** The pages of the app's web site that a store asks for. */
export const LEGAL_PAGES = Object.freeze(['privacy', 'terms', 'delete-account', 'support'] as const);
export type LegalPage = (typeof LEGAL_PAGES)[number];

/** The site's address; null when this build names none that is safe to open. */
export function siteBaseUrl(configured: string = SITE_BASE_URL): string | null {
  const address = configured.trim();
  return /^https:\/\/[^/\s]\S*$/.test(address) ? address.replace(/\/+$/, '') : null;
}

export function legalUrl(
  page: LegalPage,
  locale: AppLocale,
  base: string | null = siteBaseUrl(),
): string | null {
  if (!base) return null;
  return `${base}/${locale.toLowerCase().startsWith('ar') ? 'ar' : 'en'}/${page}.html`;
}

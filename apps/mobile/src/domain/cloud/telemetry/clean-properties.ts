import type { AnalyticsValue } from '@velmo/contracts';

const PRIVATE_ANYWHERE = /email|phone|note|text|message|password|token|address|photo/i;
const PRIVATE_PART = /(^|_)(lat|lon|lng|name)(_|$)/i;
const MAX_TEXT_LENGTH = 64;

/** Leaves out whatever could tell who somebody is, by its name, and what is too long to be harmless. */
export function clean(properties: Readonly<Record<string, unknown>>): Record<string, AnalyticsValue> {
  const kept: Record<string, AnalyticsValue> = {};
  for (const [name, value] of Object.entries(properties)) {
    if (PRIVATE_ANYWHERE.test(name) || PRIVATE_PART.test(name)) continue;
    if (typeof value === 'number' && Number.isFinite(value)) kept[name] = Math.round(value * 100) / 100;
    if (typeof value === 'boolean') kept[name] = value;
    if (typeof value === 'string' && value.length <= MAX_TEXT_LENGTH) kept[name] = value;
  }
  return kept;
}

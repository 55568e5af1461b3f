import * as z from 'zod/mini';
import { text } from '../ground/schema';

/** Trimmed first, so that a space typed after an address never refuses it. */
export const accountEmailSchema = z
  .string()
  .check(z.maxLength(254), z.trim(), z.toLowerCase(), z.regex(z.regexes.email));

export const accountPasswordSchema = text(12, 128);

/** 32 random bytes in base64url, as the links in account e-mails carry them. */
export const accountTokenSchema = z.string().check(z.regex(/^[A-Za-z0-9_-]{43}$/));

/** The language of the e-mails that the server sends after a request. */
export const accountLocaleSchema = z.enum(['ar-EG', 'ar', 'en']);
export type AppLocale = z.infer<typeof accountLocaleSchema>;

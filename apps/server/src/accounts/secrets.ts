import { createHash, randomBytes } from 'node:crypto';

/** 32 random bytes as text: too many to guess. */
export const newSecret = (): string => randomBytes(32).toString('base64url');

/** Only digests of secrets are stored, so that the database gives nobody a way in. */
export const digestOf = (secret: string): string => createHash('sha256').update(secret).digest('base64url');

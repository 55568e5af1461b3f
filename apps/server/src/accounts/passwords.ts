import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

const derive = promisify<string, Buffer, number, Buffer>(scrypt);
const KEY_BYTES = 32;

/** What is kept of a password: a salt and what scrypt makes of both. */
export async function sealPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  const key = await derive(password.normalize(), salt, KEY_BYTES);
  return `${salt.toString('base64url')}.${key.toString('base64url')}`;
}

/** Whether a password is the sealed one. None fits "", which takes as long to tell, so that the time tells nothing. */
export async function isPassword(password: string, sealed: string): Promise<boolean> {
  const [salt = '', key = ''] = sealed.split('.').map((part) => Buffer.from(part, 'base64url'));
  const derived = await derive(password.normalize(), Buffer.from(salt), KEY_BYTES);
  return derived.length === key.length && timingSafeEqual(derived, Buffer.from(key));
}

import { ACCEPTS_LOCAL_HTTP } from '../../../device/build-settings';

export type AddressFault = 'missing' | 'decorated' | 'insecure';

const THIS_COMPUTER = new Set(['localhost', '127.0.0.1']);

/** Why an address can't be the server's; null when it can. A password in it or a query would end up in logs. */
export function addressFault(address: string, acceptsLocalHttp = ACCEPTS_LOCAL_HTTP): AddressFault | null {
  const url = parsedUrl(address);
  if (!url) return 'missing';
  if (url.username || url.password || url.search || url.hash) return 'decorated';
  const isLocal = acceptsLocalHttp && url.protocol === 'http:' && THIS_COMPUTER.has(url.hostname);
  return url.protocol === 'https:' || isLocal ? null : 'insecure';
}

export function parsedUrl(address: string): URL | null {
  try {
    return new URL(address);
  } catch {
    return null;
  }
}

export const withoutLastSlash = (address: string): string => address.replace(/\/$/, '');

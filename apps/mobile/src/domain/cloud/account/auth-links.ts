/*
 * Turns a link from an account mail into either an email verification or a held password recovery
 * token. A link must match one of two accepted addresses and have a fitting token and type before
 * its token is used. Verification runs at once through the caller's step, whereas a recovery token
 * stays in memory, for the later password change to read, until it is replaced or forgotten.
 */
import { addressFault, parsedUrl } from '../api/server-address';
import { AuthConfigurationError, AuthRequestError } from './auth-errors';

type Outcome = { readonly handled: boolean; readonly recovery: boolean };

type Steps = {
  readonly verify: (token: string) => Promise<unknown>;
  readonly recover: () => void;
};

const TOKEN_LENGTH = { min: 20, max: 4096 };

/** Reads the links of account mails. Each opens once, however often the phone hands it over. */
export function createLinkReader({
  appLink,
  pageUrl,
}: {
  readonly appLink: string;
  readonly pageUrl: string;
}) {
  const completed = new Set<string>();
  const underWay = new Set<string>();
  let recoveryToken: string | undefined;

  return {
    recoveryToken: () => recoveryToken,
    forgetRecovery: () => {
      recoveryToken = undefined;
    },

    async complete(link: string, { verify, recover }: Steps): Promise<Outcome> {
      const url = parsedUrl(link);
      if (!url) throw new AuthRequestError('INVALID_CALLBACK', 'Unexpected authentication callback address.');
      const token = url.searchParams.get('token');
      const type = url.searchParams.get('type');
      if (!token) return { handled: false, recovery: false };
      if (addressFault(pageUrl)) {
        throw new AuthConfigurationError('The universal auth callback must be a plain HTTPS URL.');
      }
      const isKnown = [appLink, pageUrl].some((address) => leadsTo(url, address));
      const fits = token.length >= TOKEN_LENGTH.min && token.length <= TOKEN_LENGTH.max;
      if (!isKnown || !fits || (type !== 'signup' && type !== 'recovery')) {
        throw new AuthRequestError('INVALID_CALLBACK', 'Unexpected authentication callback address.');
      }
      const recovery = type === 'recovery';
      // A token still under way counts too, so a second delivery while verify is awaited sends no
      // second request.
      if (completed.has(token) || underWay.has(token)) return { handled: false, recovery };

      underWay.add(token);
      try {
        if (recovery) {
          // Set before recover runs, so that a listener told of the recovery can already read the
          // token.
          recoveryToken = token;
          recover();
        } else {
          await verify(token);
        }
        // Skipped when the step throws, so the same link can be tried again.
        completed.add(token);
        return { handled: true, recovery };
      } finally {
        underWay.delete(token);
      }
    },
  };
}

/**
 * The query isn't compared, because it carries the token and type.
 */
function leadsTo(url: URL, address: string): boolean {
  const accepted = parsedUrl(address);
  return (
    accepted !== null &&
    !url.username &&
    !url.password &&
    !url.hash &&
    url.protocol === accepted.protocol &&
    url.host === accepted.host &&
    url.pathname === accepted.pathname
  );
}

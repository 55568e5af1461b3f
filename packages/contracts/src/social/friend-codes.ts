import { usernameSchema } from './social';

/** Every engine that runs the app has it, but its type comes only with a browser's whole library. */
declare const URL: new (
  text: string,
) => {
  readonly protocol: string;
  readonly pathname: string;
  readonly searchParams: { get(name: string): string | null };
};

/** The link by which friends add this user. Throws on an invalid username. */
export function friendCode(username: string): string {
  return `velmo:///friends?add=${usernameSchema.parse(username)}`;
}

/** The username that a typed name or a friend link gives, or null. */
export function parseFriendCode(code: string): string | null {
  return acceptedUsername(code) ?? acceptedUsername(addedByLink(code));
}

function acceptedUsername(value: unknown): string | null {
  return usernameSchema.safeParse(value).data ?? null;
}

function addedByLink(link: string): string | null {
  try {
    const { protocol, pathname, searchParams } = new URL(link);
    return protocol === 'velmo:' && pathname === '/friends' ? searchParams.get('add') : null;
  } catch {
    // Not a link at all.
    return null;
  }
}

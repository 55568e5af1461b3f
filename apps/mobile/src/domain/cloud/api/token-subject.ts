/** Whom an access token was given to; undefined when that can't be read. The server alone checks its signature. */
export function subjectOf(token: string): string | undefined {
  try {
    const claims = (token.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/');
    const { sub }: { sub?: unknown } = JSON.parse(atob(claims));
    return typeof sub === 'string' ? sub : undefined;
  } catch {
    return undefined;
  }
}

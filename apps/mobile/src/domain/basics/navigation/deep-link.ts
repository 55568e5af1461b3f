/** Whether the address that opened the app leads to a screen of its own, rather than to the app as such. */
export function isDeepLink(address: string | null): boolean {
  const path = (address ?? '').replace(/^[a-z][a-z\d+.-]*:\/\/[^/]*/i, '').replace(/^\/+/, '');
  return path !== '' && !/^(\?|#|--\/)/.test(path);
}

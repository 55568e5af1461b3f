/** Each getter looks once, and only when somebody asks. */
export function lookedForOnce<Found extends object>(found: Found): Found {
  for (const [name, { get }] of Object.entries(Object.getOwnPropertyDescriptors(found))) {
    if (!get) continue;
    const keep = () => {
      const value: unknown = get.call(found);
      Object.defineProperty(found, name, { value, enumerable: true });
      return value;
    };
    Object.defineProperty(found, name, { get: keep, enumerable: true, configurable: true });
  }
  return found;
}

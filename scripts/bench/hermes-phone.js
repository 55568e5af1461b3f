/** Stands for the phone's own libraries, which an engine without a phone lacks: ids are counted, the rest does nothing. */
let ids = 0;
const nothing = () => undefined;
const known = {
  __esModule: true,
  getRandomValues: (bytes) => bytes.fill(7),
  getCalendars: () => [],
  getLocales: () => [],
  randomUUID: () => `00000000-0000-4000-8000-${String(++ids).padStart(12, '0')}`,
};
module.exports = new Proxy(known, { get: (members, name) => (name in members ? members[name] : nothing) });

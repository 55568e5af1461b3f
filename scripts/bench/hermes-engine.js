/**
 * What a phone has beside its engine, and what older builds of the engine lack, as far as benchmarks use it. Dates are
 * shown two hours ahead of UTC in every zone: the phone's own calendar isn't measured here.
 */
const missing = (target, members) => {
  for (const name of Object.keys(members)) {
    if (!(name in target)) Object.defineProperty(target, name, { value: members[name], writable: true });
  }
};

const print = globalThis.print;
const ZONE_MS = 2 * 3_600_000;

missing(globalThis, {
  global: globalThis,
  console: { log: print, warn: print, error: print, info: print, debug: print },
  process: { env: {} },
  Intl: { DateTimeFormat: PlainDateTimeFormat, NumberFormat: PlainNumberFormat, Collator: PlainCollator },
});
missing(Object, { hasOwn: (value, key) => Object.hasOwn(value, key) });
missing(String.prototype, { at });
missing(Array.prototype, {
  at,
  findLast(test) {
    return this[this.findLastIndex(test)];
  },
  findLastIndex(test) {
    let index = this.length - 1;
    while (index >= 0 && !test(this[index], index, this)) index -= 1;
    return index;
  },
  toSorted(compare) {
    return this.slice().sort(compare);
  },
});

function at(index) {
  return this[index < 0 ? this.length + index : index];
}

function PlainDateTimeFormat() {
  this.formatToParts = (instant) => {
    const [year, month, day, hour, minute] = new Date(instant + ZONE_MS).toISOString().split(/[-T:]/);
    return Object.entries({ year, month, day, hour, minute }).map(([type, value]) => ({ type, value }));
  };
}

function PlainNumberFormat() {
  this.format = String;
}

function PlainCollator() {
  this.compare = (a, b) => (a < b ? -1 : Number(a > b));
}

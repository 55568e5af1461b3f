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
missing(globalThis, { atob: plainAtob });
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

/** Older builds know neither classes of letters nor named groups in expressions that are made from texts. */
const Expression = globalThis.RegExp;
const CLASSES = { L: 'A-Za-z\u00C0-\u024F\u0620-\u064A\u0671-\u06D3', N: '0-9\u0660-\u0669' };
try {
  new Expression('\\p{L}', 'u');
} catch {
  globalThis.RegExp = function PlainExpression(source, flags) {
    return new Expression(typeof source === 'string' ? withRanges(source) : source, flags);
  };
  globalThis.RegExp.prototype = Expression.prototype;
}

function withRanges(source) {
  let isInClass = false;
  return source.replace(/\(\?<\w+>/g, '(').replace(/\\p\{([LN])\}|\\.|[[\]]/g, (part, name) => {
    if (part.length === 1) isInClass = part === '[';
    if (!name) return part;
    return isInClass ? CLASSES[name] : `[${CLASSES[name]}]`;
  });
}

/** The phone's own takes no time worth telling: what this one takes is noted, to be left out. */
function plainAtob(text) {
  const start = Date.now();
  const digits = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
  const values = new Uint8Array(128);
  for (let value = 0; value < 64; value++) values[digits.charCodeAt(value)] = value;
  const parts = [];
  for (let start = 0; start < text.length; start += 4096) {
    const bytes = [];
    for (let at = start; at < Math.min(start + 4096, text.length); at += 4) {
      let bits = 0;
      for (let place = 0; place < 4; place++) bits = (bits << 6) | values[text.charCodeAt(at + place)];
      bytes.push(bits >> 16, (bits >> 8) & 255, bits & 255);
    }
    parts.push(String.fromCharCode(...bytes));
  }
  const padding = text.length - text.replace(/=+$/, '').length;
  const decoded = parts.join('').slice(0, (text.length / 4) * 3 - padding);
  globalThis.STAND_INS_MS = (globalThis.STAND_INS_MS ?? 0) + Date.now() - start;
  return decoded;
}

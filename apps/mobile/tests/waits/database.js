/** Stands for the phone's SQLite, which an engine alone lacks: keeps what the app writes, and answers its start. */
const ROWS_A_PART = 500;
const slices = new Map();
const kinds = new Map();
const outbox = [];
/** Made once: on a phone, they are made beside the engine. */
const parts = new Map();

const statements = {
  script: async () => undefined,
  async run(sql, values = []) {
    const [, table] = /INTO (\w+)/.exec(sql) ?? [];
    if (table === 'state_slices') each(values, 2, ([key, payload]) => slices.set(key, payload));
    if (table === 'outbox')
      each(values, 4, ([id, , payload]) => outbox.push([id, JSON.parse(payload).entityId]));
    if (table !== 'state_rows') return;
    parts.clear();
    each(values, 4, ([kind, key, ord, payload]) => {
      const known = kinds.get(kind) ?? { rows: new Map() };
      kinds.set(kind, { rows: known.rows.set(key, { key, ord, payload }) });
    });
  },
  async rows(sql, values = []) {
    if (sql.includes('json_array(id')) return [{ ids: JSON.stringify(outbox) }];
    if (sql.includes('FROM state_slices')) return [...slices].map(([key, payload]) => ({ key, payload }));
    if (sql.includes('DISTINCT kind')) return [...kinds.keys()].map((each) => ({ kind: each }));
    if (sql.includes('count(key)'))
      return [{ rows: [...kinds.values()].reduce((sum, { rows }) => sum + rows.size, 0) }];
    if (!sql.includes('FROM state_rows')) return [];
    const [, newest] = /OFFSET (\d+)/.exec(sql) ?? [];
    const question = `${newest} ${values}`;
    if (!parts.has(question)) parts.set(question, newest ? placeBefore(newest, values) : partAfter(values));
    // The real one answers from a thread of its own, and the screen has its turn.
    await new Promise((resolve) => setTimeout(resolve));
    return parts.get(question);
  },
};

const each = (values, size, take) => {
  for (let place = 0; place < values.length; place += size) take(values.slice(place, place + size));
};

function inOrder(kind) {
  const known = kinds.get(kind);
  known.sorted ??= [...known.rows.values()].sort((a, b) => a.ord - b.ord);
  return known.sorted;
}

const placeBefore = (newest, [kind]) => {
  const before = inOrder(kind).at(-1 - newest);
  return before ? [{ ord: before.ord, place: 0 }] : [];
};

function partAfter([kind, after, , until]) {
  const rows = inOrder(kind);
  const start = rows.findIndex(({ ord }) => ord > after);
  const part = start < 0 ? [] : rows.slice(start, start + ROWS_A_PART).filter(({ ord }) => ord <= until);
  if (part.length === 0) return [];
  const [keys, ords] = ['key', 'ord'].map((name) => JSON.stringify(part.map((row) => row[name])));
  const items = `[${part.map(({ payload }) => payload).join()}]`;
  return [{ kind, items, keys, ords, lastOrd: part.at(-1).ord, lastPlace: 0 }];
}

const database = { ...statements, transaction: (task) => task(statements), close: async () => undefined };

export const openDatabase = async () => database;
export const emptyDatabase = async (_name, empty) => empty();

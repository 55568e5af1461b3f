/** Stands for the phone's SQLite, which an engine alone lacks: keeps what the app writes, and answers its start. */
const ROWS_A_PART = 500;
const slices = new Map();
const kinds = new Map();
const outbox = [];

const statements = {
  script: async () => undefined,
  async run(sql, values = []) {
    const [, table] = /INTO (\w+)/.exec(sql) ?? [];
    if (table === 'state_slices') each(values, 2, ([key, payload]) => slices.set(key, payload));
    if (table === 'outbox')
      each(values, 4, ([id, , payload]) => outbox.push([id, JSON.parse(payload).entityId]));
    if (table === 'state_rows')
      each(values, 4, ([kind, key, ord, payload]) => {
        const known = kinds.get(kind) ?? { rows: new Map() };
        kinds.set(kind, { rows: known.rows.set(key, { key, ord, payload }) });
      });
  },
  async rows(sql, [kind, after] = []) {
    if (sql.includes('json_array(id')) return [{ ids: JSON.stringify(outbox) }];
    if (sql.includes('FROM state_slices')) return [...slices].map(([key, payload]) => ({ key, payload }));
    if (sql.includes('DISTINCT kind')) return [...kinds.keys()].map((each) => ({ kind: each }));
    if (sql.includes('count(key)'))
      return [{ rows: [...kinds.values()].reduce((sum, { rows }) => sum + rows.size, 0) }];
    if (!sql.includes('group_concat')) return [];
    const stored = kinds.get(kind);
    stored.parts ??= partsOf(kind, [...stored.rows.values()]);
    // The real one answers from a thread of its own, and the screen has its turn.
    await new Promise((resolve) => setTimeout(resolve));
    return stored.parts.filter(({ first }) => first > after).slice(0, 1);
  },
};

const each = (values, size, take) => {
  for (let place = 0; place < values.length; place += size) take(values.slice(place, place + size));
};

function partsOf(kind, rows) {
  const parts = [];
  each(
    rows.sort((a, b) => a.ord - b.ord),
    ROWS_A_PART,
    (part) => {
      const [keys, ords] = ['key', 'ord'].map((name) => JSON.stringify(part.map((row) => row[name])));
      const items = `[${part.map(({ payload }) => payload).join()}]`;
      parts.push({ kind, items, keys, ords, first: part[0].ord, lastOrd: part.at(-1).ord, lastPlace: 0 });
    },
  );
  return parts;
}

const database = { ...statements, transaction: (task) => task(statements), close: async () => undefined };

export const openDatabase = async () => database;
export const emptyDatabase = async (_name, empty) => empty();

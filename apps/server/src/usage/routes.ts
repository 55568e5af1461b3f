import { analyticsBatchSchema, uuidSchema } from '@velmo/contracts';
import { Hono } from 'hono';
import * as z from 'zod/mini';
import type { Database } from '../database';
import { readBody } from '../read-body';

const erasure = z.object({ installationId: uuidSchema, eraseKey: uuidSchema });

/** Anonymous usage events. Whoever has the installation's key may have them erased. */
export function usageRoutes(database: Database) {
  return new Hono()
    .post('/', async (context) => {
      const { installationId, eraseKey, events } = await readBody(context, analyticsBatchSchema);
      database.transaction(() => {
        for (const event of events) {
          database.run(
            'INSERT OR IGNORE INTO usage_events (id, installation_id, erase_key, event) VALUES (?, ?, ?, ?)',
            [event.id, installationId, eraseKey, JSON.stringify(event)],
          );
        }
      });
      return context.json({});
    })

    .post('/erase', async (context) => {
      const { installationId, eraseKey } = await readBody(context, erasure);
      database.run('DELETE FROM usage_events WHERE installation_id = ? AND erase_key = ?', [
        installationId,
        eraseKey,
      ]);
      return context.json({});
    });
}

export const usageEvents = (database: Database): readonly unknown[] =>
  database
    .all<{ event: string }>('SELECT event FROM usage_events ORDER BY rowid')
    .map(({ event }) => JSON.parse(event));

import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** The route files as they are now; only the app's bundler can list them. */
export const routeFiles = (): readonly string[] =>
  readdirSync(join(import.meta.dirname, '../app'), { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.tsx'))
    .map((file) => `./${file}`);

import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { SCREENS } from './screens';

it('has a place in the stack for every route, and no other', () => {
  const files = readdirSync(join(import.meta.dirname, '../../../app'), { recursive: true, encoding: 'utf8' });
  const routes = files.filter((file) => file.endsWith('.tsx')).map((file) => file.replace(/\.tsx$/, ''));
  const screens = routes.filter((name) => !/^[(_+]/.test(name) && name !== 'developer');
  expect(Object.keys(SCREENS).sort()).toEqual(screens.sort());
});

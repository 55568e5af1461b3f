import { expect, it, vi } from 'vitest';
import { routeFiles } from '../../device/route-files';
import { type AppPath, isBuilt } from './paths';
import { SCREENS } from './screens';

const files = vi.hoisted(() => ({ more: [] as string[] }));
vi.mock('../../device/route-files', async (original) => {
  const { routeFiles: real } = await original<typeof import('../../device/route-files')>();
  return { routeFiles: () => [...real(), ...files.more] };
});

it('knows a screen by its route file', () => {
  files.more = ['./exercise/[id].tsx', './pantry.tsx'];
  const paths: AppPath[] = ['/', '/training', '/food', '/progress', '/profile', '/exercise/[id]', '/pantry'];
  expect(paths.filter((path) => !isBuilt(path))).toEqual([]);
  expect(isBuilt('/not-a-screen' as AppPath)).toBe(false);
});

it('has a place in the stack for every route', () => {
  const names = routeFiles().map((file) => file.replace(/^\.\/|\.tsx$/g, ''));
  const screens = names.filter((name) => !/^[(_+]/.test(name) && name !== 'developer');
  expect(screens.filter((name) => !Object.hasOwn(SCREENS, name))).toEqual([]);
});

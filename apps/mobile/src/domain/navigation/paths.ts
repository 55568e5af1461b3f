import { routeFiles } from '../../device/route-files';
import type { SCREENS } from './screens';

export type TabPath = '/' | '/training' | '/food' | '/progress' | '/profile';

/** Where links inside the app lead: "/pantry", or "/exercise/[id]" for a screen that needs to know what it shows. */
export type AppPath = TabPath | `/${keyof typeof SCREENS}`;

/** Whether this version has the screen. What leads to one that it doesn't have is left out. */
export function isBuilt(path: AppPath): boolean {
  built ??= new Set(routeFiles().map(pathOfFile));
  return built.has(path);
}

let built: ReadonlySet<string> | undefined;

/** "./(tabs)/food.tsx" is "/food", and "./(tabs)/index.tsx" is "/". */
const pathOfFile = (file: string): string =>
  file
    .replace(/^\.|\.[jt]sx?$/g, '')
    .replace(/\/\([^)]*\)/g, '')
    .replace(/\/index$/, '') || '/';

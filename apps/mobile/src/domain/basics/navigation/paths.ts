import type { SCREENS } from './screens';

export type TabPath = '/' | '/training' | '/food' | '/progress' | '/profile';

/** Where links inside the app lead: "/pantry", or "/exercise/[id]" for a screen that needs to know what it shows. */
export type AppPath = TabPath | `/${keyof typeof SCREENS}`;

/** A path with what its screen is told, such as "/food?log=1" or "/exercise/plank". */
export type AppLink = AppPath | `${AppPath}?${string}` | `/exercise/${string}`;

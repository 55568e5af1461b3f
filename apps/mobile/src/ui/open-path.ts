import { type Href, router } from 'expo-router';

/** Opens the screen of a path, also one whose screen isn't in this version: that leads to the first tab. */
export const openPath = (path: string): void => router.push(path as Href);

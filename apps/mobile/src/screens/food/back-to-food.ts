import { type Href, router } from 'expo-router';

/** Ends a log on the Food tab that it began on, which still shows its day. `replace` would open a second one. */
export const backToFood = (): void => router.dismissTo('/food' as Href);

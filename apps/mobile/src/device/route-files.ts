import { ctx } from 'expo-router/_ctx';

/** The route files that the build found, such as "./(tabs)/food.tsx". */
export const routeFiles = (): readonly string[] => ctx.keys();

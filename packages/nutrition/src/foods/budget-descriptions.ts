import type { LocalizedText } from '@velmo/contracts';
export const EGYPT_BUDGETS: readonly LocalizedText[] = [];
export const USUAL_BUDGETS: readonly LocalizedText[] = [];

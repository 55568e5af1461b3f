export { type LabelBase, type LabelDraft, labelDraftFood } from '../readings/label-draft';
export type { MealTextItem } from '../readings/match-food';
export { estimateEnergyRange, estimateFoodRecord, sanitizeEstimate } from '../readings/meal-estimate';
export { parseMealTextLocal } from '../readings/meal-text';
export { resolveMealEstimate } from '../readings/resolve-estimate';
export { type ResolvedEstimateItem, resolvedMealEstimateSchema } from '../readings/resolved-estimate';
export { type FoodScanCandidate, validateFoodScanCandidates } from '../readings/scan-candidates';
export { isSizeOpen, type NearSize, sizesNear } from '../readings/sizes-near';

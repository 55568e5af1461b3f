export { type LabelBase, type LabelDraft, labelDraftFood } from '../readings/label-draft';
export { estimateEnergyRange, estimateFoodRecord, sanitizeEstimate } from '../readings/meal-estimate';
export { type MealTextItem, parseMealTextLocal } from '../readings/meal-text';
export { resolveMealEstimate } from '../readings/resolve-estimate';
export { type ResolvedEstimateItem, resolvedMealEstimateSchema } from '../readings/resolved-estimate';
export { type FoodScanCandidate, validateFoodScanCandidates } from '../readings/scan-candidates';

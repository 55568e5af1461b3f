export type { ResolvedEstimateItem } from '../readings/resolved-estimate';

export const KitReview = () => null;

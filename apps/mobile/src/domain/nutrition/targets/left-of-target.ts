/** What is left of a target, below 0 once more was eaten. The rounded figures that stand beside it have to add up. */
export const leftOfTarget = (target: number, eaten: number): number => Math.round(target) - Math.round(eaten);

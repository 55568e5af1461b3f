/** Within this a second tap belongs to the first, and doesn't press what has come up under the thumb. */
export const DOUBLE_TAP_MS = 400;

/** Tables are built into the app, and nobody measures a fifth digit: amounts keep as many as they deserve. */

export function roundedTo(decimals: number, value: number): number {
  return Number(value.toFixed(decimals));
}

/** As many digits as the kitchen can vouch for: three, and none behind the third decimal. */
export function roundedAmounts(values: readonly (number | null)[]): (number | null)[] {
  return values.map((value) => {
    if (value === null) return null;
    return value >= 100 ? Math.round(value) : roundedTo(3, Number(value.toPrecision(3)));
  });
}

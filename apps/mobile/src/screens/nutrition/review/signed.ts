/** A written size with the sign of its value. */
export const signed = (value: number, size: string, plus = ''): string =>
  `${value < 0 ? '−' : value > 0 ? plus : ''}${size}`;

/** Whether it tells a moment or a day. */
export const isTime = (value: unknown): boolean =>
  typeof value === 'string' && !Number.isNaN(Date.parse(value));

export const isOneOf =
  <Choice>(...choices: readonly Choice[]) =>
  (value: unknown): boolean =>
    choices.includes(value as Choice);

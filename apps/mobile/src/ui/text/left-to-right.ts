/** For addresses, codes and other Latin text, which begin at the left in Arabic too. */
export const LEFT_TO_RIGHT = { textAlign: 'left', writingDirection: 'ltr' } as const;

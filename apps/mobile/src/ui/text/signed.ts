/** "+30" or "−15", marked so that its sign stands before the number in Arabic too. */
export function signed(sign: '+' | '−', amount: string): string {
  return `${LEFT_TO_RIGHT_ISOLATE}${sign}${amount}${POP_ISOLATE}`;
}

const LEFT_TO_RIGHT_ISOLATE = '\u2066';
const POP_ISOLATE = '\u2069';

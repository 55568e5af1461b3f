import { initialState } from '../../../state/initial-state';
import { answerOnPhone } from './answer';

const now = '2026-06-01T08:00:00.000Z';
const state = initialState();

/** As they are typed day by day. */
const MESSAGES = [
  'عايز اتمرن ٤ ايام بدل ٣',
  'ودي اضخم صدري واكتافي',
  'ركبتي بتوجعني لما بنزل السلم، ابدل السكوات بايه؟',
  'only got 25 mins today and my shoulders are sore, skip them',
  'صدري مقفول من الصبح ونفسي قصير',
  'gone veggie and i can not stand mushrooms',
  'nefsy a3red keteefy w el tamreen yeb2a nos sa3a',
  'النهارده تعبان ومش قادر اروح الجيم',
];

/** No message is typed twice, so nothing that is remembered of the last one helps. */
let typed = 0;
const fresh = (message: string): string => {
  typed += 1;
  const word = [...typed.toString(26)].map((digit) => String.fromCharCode(97 + Number.parseInt(digit, 26)));
  return `${message} ${word.join('')}`;
};

/** A text that takes a few milliseconds to read. */
const text = JSON.stringify(Array.from({ length: 20_000 }, (_, id) => ({ id, name: `exercise ${id}` })));

export default MESSAGES.map((message) => ({
  name: `answering "${message}"`,
  run: () => answerOnPhone(state, { message: fresh(message), now, forCloud: false }),
  yardstick: () => JSON.parse(text),
  limit: 6,
}));

import { createDefaultProfile } from '@velmo/training-engine';
import { interpretCoachLocal, unhandledParts } from './interpret-coach-local';

const LONGEST = 2000;
const now = '2026-06-01T08:00:00.000Z';
const profile = createDefaultProfile(now);

const long = (sentence: string) => sentence.repeat(Math.ceil(LONGEST / sentence.length)).slice(0, LONGEST);

/** As the chat does: the parts that nothing came of belong to the same reading. */
function read(message: string) {
  const context = { now };
  interpretCoachLocal(message, profile, context);
  return unhandledParts(message, profile, context);
}

/** As people talk, and then what makes each reader look twice. */
const MESSAGES = {
  'a long story': long(
    "I had a long week at work and I barely slept, so I'm tired. The gym is always packed when I get there after eight, " +
      'and I never know which exercises I should start with. I would like to train 4 days a week for 45 minutes, no lunges ' +
      'please. وكمان عايز أركز على كتافي شوية عشان حاسس إنها مش بتكبر، وفكرني بالتمرين الساعة ٧ مساءً لو سمحت. ',
  ),
  'many exercises without an end': long('never give me long curl press row forever squats '),
  'many wishes in Arabic': long('فكرني وعايز أخس والتمرين طويل ومش قادر الحد '),
  'many rounds and minutes': long('finished 12 rounds of pull ups and 3 min of rest, '),
  'many lifts and dates': long('my second bench attempt was 140 and in 3 the meet is بعد ٣ '),
};

/** A text that takes a few milliseconds to read. */
const text = JSON.stringify(Array.from({ length: 20_000 }, (_, id) => ({ id, name: `exercise ${id}` })));

export default Object.entries(MESSAGES).map(([name, message]) => ({
  name: `reading ${name}`,
  run: () => read(message),
  yardstick: () => JSON.parse(text),
  limit: 12,
}));

import { anyOf, wordOf } from '../phrases';

/** "Meet" is a verb as well: "meet my goals", "nice to meet you". */
export const MEET_WORDS = anyOf(
  /(?<!\p{L}|to |will )meet(?!\p{L}| (?:my|the|a|an|our|your|their|me|you|him|her|them|us|up|with) )/u,
  wordOf(/competitions?/, 'comp', 'competing'),
  /بطول(?:ه|ات|تي|تك)|مسابقه|مسابقات|كومبتيشن/,
);

export const ATTEMPT_WORDS = anyOf(
  wordOf('openers?', 'attempts', /open with/),
  /(?:first|second|third|1st|2nd|3rd|next|last|my|squat|bench|deadlift) attempt/,
  /محاولات|محاوله|محاولتي|فتح بكام|افتتاحي|اوبنر/,
);

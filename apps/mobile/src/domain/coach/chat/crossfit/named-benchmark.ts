import { BENCHMARKS, type BenchmarkWod } from '@velmo/training-engine';
import { says } from '../denials';
import { foldMessage } from '../fold-message';
import { CROSSFIT_WORDS } from './crossfit-words';

/** People write of friends with these names, the letters stand for much else, and "آني" is also "that I". */
const EVERYDAY_NAMES: ReadonlySet<string> = new Set([
  'annie',
  'grace',
  'mary',
  'michael',
  'nate',
  'ryan',
  'dt',
  'jt',
]);

const PHRASES: readonly (readonly [BenchmarkWod, RegExp])[] = BENCHMARKS.map((benchmark) => [
  benchmark,
  new RegExp(
    `(?<!\\S)(?<!(?:with|i'?m|مع|اسمي) )(?:${benchmark.id}|${foldMessage(benchmark.name.ar)})(?=$|[\\s?؟.,!،])`,
    'u',
  ),
]);

/** The benchmark workout that a text names, not only to rule it out. */
export function namedBenchmark(text: string): BenchmarkWod | undefined {
  const isAboutCrossfit = CROSSFIT_WORDS.test(text);
  return PHRASES.find(
    ([{ id }, phrase]) =>
      (isAboutCrossfit || !EVERYDAY_NAMES.has(id)) && phrase.test(text) && says(text, phrase),
  )?.[0];
}

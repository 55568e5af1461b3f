import { BENCHMARKS, type BenchmarkWod } from '@velmo/training-engine';
import { foldMessage } from '../fold-message';
import { CROSSFIT_WORDS } from './crossfit-words';

/** People write of friends with these names, and the letters stand for much else. */
const EVERYDAY_NAMES: ReadonlySet<string> = new Set([
  'grace',
  'eva',
  'mary',
  'kelly',
  'dt',
  'jt',
  'michael',
  'ryan',
]);

const PHRASES: readonly (readonly [BenchmarkWod, RegExp])[] = BENCHMARKS.map((benchmark) => [
  benchmark,
  new RegExp(`(?<!\\S)(?:${benchmark.id}|${foldMessage(benchmark.name.ar)})(?=$|[\\s?؟.,!،])`, 'u'),
]);

/** The benchmark workout that a text names. */
export function namedBenchmark(text: string): BenchmarkWod | undefined {
  const isAboutCrossfit = CROSSFIT_WORDS.test(text);
  return PHRASES.find(
    ([{ id }, phrase]) => (isAboutCrossfit || !EVERYDAY_NAMES.has(id)) && phrase.test(text),
  )?.[0];
}

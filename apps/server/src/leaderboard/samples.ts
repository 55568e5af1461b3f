import type { BoardFilter, Score } from './board';

type Sample = Omit<Score, 'accountId'> & {
  /** The days with one exercise, for those who do it. */
  readonly exercises: Readonly<Record<string, number>>;
};

/** They fill the board for whoever tries the app alone. Their names say that nobody is behind them. */
const SAMPLES: readonly Sample[] = Object.freeze([
  {
    pseudonym: 'بطلة الصبح (تجربة)',
    country: 'EG',
    score: 19,
    exercises: { barbell_squat: 8, barbell_row: 7 },
  },
  {
    pseudonym: 'Night Lifter (sample)',
    country: 'AE',
    score: 16,
    exercises: { barbell_bench: 9, barbell_squat: 8 },
  },
  { pseudonym: 'ابن النيل (تجربة)', country: 'EG', score: 12, exercises: { barbell_bench: 6, push_up: 4 } },
  { pseudonym: 'صقر نجد (تجربة)', country: 'SA', score: 12, exercises: { barbell_deadlift: 4 } },
  { pseudonym: 'خطوة خطوة (تجربة)', country: 'EG', score: 5, exercises: { push_up: 5 } },
  { pseudonym: 'Sunday Rower (sample)', country: 'MA', score: 3, exercises: {} },
]);

export const sampleScores = ({ country, exerciseId }: BoardFilter): readonly Score[] =>
  SAMPLES.filter((sample) => country === undefined || sample.country === country)
    .map(({ exercises, score, ...shown }) => ({
      ...shown,
      score: exerciseId === undefined ? score : (exercises[exerciseId] ?? 0),
    }))
    .filter(({ score }) => score > 0);

/*
 * Times the two heavy steps of an import on a generated file of another app, each beside a
 * yardstick that does plain work on the same data. The text is made once at load; readAll takes it
 * through csvRows, layoutOf and lineReader. Its rows, grouped by their start, are what makeAll
 * turns into sets with matchedSet and importedWorkout.
 */
import { groupBy, type SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { sampleId } from '../../../state/samples';
import { csvRows } from './csv';
import { type HistoryImportRow, lineReader } from './history-row';
import { importedWorkout, matchedSet } from './imported-workout';
import { layoutOf } from './layouts';

// Six years of training with another app.
const WORKOUTS = 1250;
const SETS = 20;
const NOW = '2026-12-01T00:00:00.000Z';

const HEADER =
  'Workout #;Date;Workout Name;Duration (sec);Exercise Name;Set Order;Weight (kg);Reps;RPE;Distance (meters);Seconds;Notes;Workout Notes';
const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);
const lines = numbers(WORKOUTS).flatMap((workout) => {
  // Date.UTC drops the fraction of a day, so the days run 1, 2, 4, 6, 8. A step above 1 keeps them
  // distinct, which gives each workout a start of its own to be grouped by.
  const day = new Date(Date.UTC(2020, 0, 1 + workout * 1.75)).toISOString().slice(0, 10);
  return numbers(SETS).map(
    (set) =>
      `"${workout}";"${day} 18:30:00";"Push";"3600";"Exercise ${set % 5}";"${set + 1}";"${60 + (workout % 30)}";"8";"8";"";"0";"";""`,
  );
});
const csv = [HEADER, ...lines].join('\n');

function readAll(): HistoryImportRow[] {
  const rows = csvRows(csv);
  // Takes the header off the same iterator, so the loop below begins with the first set.
  const layout = layoutOf(rows.next().value ?? []);
  if (!layout) throw new Error('The sample has an unknown layout');
  const read = lineReader(layout, 'Africa/Cairo', 'dayFirst');
  const found: HistoryImportRow[] = [];
  for (const cells of rows) {
    const row = read(cells);
    if (row && row !== 'skipped') found.push(row);
  }
  return found;
}

const bench = exerciseById('barbell_bench');
const workouts = [...groupBy(readAll(), ({ start }) => start)];

function makeAll(): SetEvent[] {
  return workouts.flatMap(([key, rows]) => {
    const matched = rows.flatMap((row) => (bench && matchedSet(row, bench)) ?? []);
    const lines = {
      format: 'strong',
      key,
      sessionId: sampleId(1, 1),
      rows,
      unit: 'kg',
      userId: '',
      now: NOW,
    } as const;
    return importedWorkout(lines, matched).sets;
  });
}

const cells = () => csv.split('\n').map((line) => line.split(';'));
/**
 * Made once at load, so the yardstick parses as many sets as makeAll builds.
 */
const made = JSON.stringify(makeAll());

export default [
  { name: 'reading 25,000 lines of another app', run: readAll, yardstick: cells, limit: 6 },
  { name: 'making workouts of them', run: makeAll, yardstick: () => JSON.parse(made), limit: 3 },
];

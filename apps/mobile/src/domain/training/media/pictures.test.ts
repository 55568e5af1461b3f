/*
 * Holds the picture tables against the exercise catalog and the files in the repository, so that a
 * table, a file and an exercise can't drift apart unnoticed. The first three tests ask which
 * exercises have a picture and whether it shows their own movement; the others compare names and
 * sizes with what lies on the disk. Where possible a test collects the offenders and compares that
 * list, so a failure names them. The paths are relative, so the tests must run from the root of
 * the repository.
 */
import { readdirSync, statSync } from 'node:fs';
import { EXERCISES, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { BENCHMARKS, PELVIC_FLOOR_DRILLS } from '@velmo/training-engine';
import { expect, test } from 'vitest';
import type { BuiltInPicture } from './built-in-picture';
import { EXERCISE_MEDIA } from './exercise-media';
import { KELTO_V3_BUNDLED, KELTO_V3_THUMBS } from './kelto-v3-pictures';
import { BUILT_IN_STILLS, KELTO_V3_REMOTE } from './kelto-v3-remote';
import { KELTO_V3_ROWS } from './kelto-v3-rows';

const PICTURES = 'apps/mobile/public/pictures';
const HOST = 'apps/server/media';
const MAX_BYTES = 12_000_000;

/** The instructions are those of a relative, yet its picture would show something else. */
const MISLED_BY_RELATIVES = [
  // The name promises another movement.
  'dataset_3287',
];

/**
 * A picture named 'thumbs/a' becomes 'apps/mobile/public/pictures/thumbs/a.webp'.
 */
const fileOf = ({ builtIn }: BuiltInPicture) => `${PICTURES}/${builtIn}.webp`;
const filesIn = (folder: string) => readdirSync(folder).map((name) => `${folder}/${name}`);
const bytesOf = (files: readonly string[]) => files.reduce((sum, file) => sum + statSync(file).size, 0);

/**
 * Pictures may be named more than once here; the comparison with the folders removes duplicates
 * first.
 */
const builtIn = [
  ...Object.values(KELTO_V3_THUMBS),
  ...Object.values(KELTO_V3_BUNDLED).map(({ still }) => still),
  ...Object.values(EXERCISE_MEDIA).flatMap(({ small, frames = [] }) => [small, ...frames]),
].map(fileOf);

test('every exercise that the app wrote, plans or knows as popular has a picture of its own movement', () => {
  const planned = BENCHMARKS.flatMap(({ movements }) => movements.map(({ exerciseId }) => exerciseId));
  // One reason is enough: an imported exercise counts too as soon as it has a popularity or a
  // calisthenics entry.
  const known = EXERCISES.filter(
    ({ reviewStatus, popularity, calisthenics }) =>
      reviewStatus !== 'sourceImported' || popularity !== undefined || calisthenics !== undefined,
  );
  const drills = PELVIC_FLOOR_DRILLS.map(({ id }) => id);
  const ids = [...planned, ...known.map(({ id }) => id), ...drills];
  const isShown = (id: string) => {
    // A row hides the other table, as it does in the app. A row marked similar therefore fails the
    // exercise even if the other table has a fitting drawing.
    const media = KELTO_V3_ROWS[id] ?? EXERCISE_MEDIA[id];
    return media !== undefined && !media.similar;
  };
  expect(ids.filter((id) => !isShown(id))).toEqual([]);
});

test('an exercise has a picture if one of its family with the same instructions has', () => {
  // Two exercises are relatives when their pattern and every English instruction are the same,
  // letter for letter.
  const guide = ({ pattern, instructions }: ExerciseRecord) => [pattern, ...instructions.en].join('\n');
  const isShown = ({ id }: ExerciseRecord) => Boolean(KELTO_V3_ROWS[id] ?? EXERCISE_MEDIA[id]);
  const shownGuides = new Set(EXERCISES.filter(isShown).map(guide));
  const left = EXERCISES.filter((exercise) => !isShown(exercise) && shownGuides.has(guide(exercise)));
  // Works both ways: a new gap fails, and so does an exception that has got its picture or is no
  // longer in the catalog.
  expect(left.map(({ id }) => id).sort()).toEqual([...MISLED_BY_RELATIVES].sort());
});

test('pictures belong to exercises, and a relative never takes the place of a drawing that fits', () => {
  const drills = new Set<string>(PELVIC_FLOOR_DRILLS.map(({ id }) => id));
  const ids = [...Object.keys(KELTO_V3_ROWS), ...Object.keys(EXERCISE_MEDIA)];
  // The drills are not looked up in the catalog, so their ids are let through separately.
  expect(ids.filter((id) => !exerciseById(id) && !drills.has(id))).toEqual([]);
  const hidden = Object.entries(KELTO_V3_ROWS).filter(
    ([id, { similar }]) => similar && EXERCISE_MEDIA[id] && !EXERCISE_MEDIA[id].similar,
  );
  expect(hidden).toEqual([]);
});

test('the tables name every built-in picture and none that is missing, and the app stays small', () => {
  const folders = ['thumbs', 'stills', 'licensed'].map((name) => `${PICTURES}/${name}`);
  const there = folders.flatMap(filesIn).filter((file) => file.endsWith('.webp'));
  // Equal lists mean that no file is missing and none lies there unused, which would only make the
  // app bigger.
  expect([...new Set(builtIn)].sort()).toEqual(there.sort());
  expect(bytesOf(there)).toBeLessThan(MAX_BYTES);
});

test('every key has its clip on the host, and the host no clip that phones would throw away', () => {
  const keys = Object.keys(KELTO_V3_THUMBS);
  // Arrays are compared in order, so the tables must also list their keys in the same sequence.
  expect(Object.keys(KELTO_V3_REMOTE)).toEqual(keys);
  const stills = Object.keys(KELTO_V3_BUNDLED).map((key) => KELTO_V3_REMOTE[key]?.still);
  expect([...BUILT_IN_STILLS]).toEqual(stills);
  expect(Object.values(KELTO_V3_ROWS).filter(({ spec }) => !keys.includes(spec))).toEqual([]);
  const clips = Object.values(KELTO_V3_REMOTE).map(({ motion }) => `${HOST}/${motion}`);
  // A clip that no table names would be evicted from a phone first, whatever its pin, so the host
  // must not keep one.
  expect(filesIn(`${HOST}/v3/clips`).sort()).toEqual(clips.sort());
});

test('files have the size that phones are told, since they throw others away', () => {
  const wrong = Object.values(KELTO_V3_REMOTE).filter(({ still, stillBytes, motion, motionBytes }) => {
    // The still is measured in its built-in copy, the clip in the folder of the host. One byte of
    // difference is enough for a phone to reject a download.
    const builtInStill = still.replace('v3', PICTURES);
    return statSync(builtInStill).size !== stillBytes || statSync(`${HOST}/${motion}`).size !== motionBytes;
  });
  expect(wrong).toEqual([]);
});

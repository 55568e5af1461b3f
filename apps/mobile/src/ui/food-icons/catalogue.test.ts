/*
 * Checks the drawn icons against CATALOGUE, a text table with one line for each icon. The text is
 * parsed once into rows, which serve both the order test and one generated test per icon. That
 * test flattens the icon's nested groups, then compares colours, part counts and angles with the
 * row. A new or changed drawing therefore needs its catalogue line changed too.
 */
import { FOOD_ICON_RULE_IDS, foodIconIds } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import { CATALOGUE } from './catalogue.testing';
import { FOOD_ICON_IDS, FOOD_ICONS, foodDrawing } from './food-icons';
import type { FoodIconId } from './icon-order';
import type { IconShape } from './icon-shape';
import { EXTRA_PALETTE, INK, OUTLINE, PALETTE, type ThreeTone, WHITE } from './palettes';

const rows = CATALOGUE.trim()
  .split('\n')
  .map((line) => {
    const [id = '', parts = ''] = line.split(': ');
    const [colors = '', counts = '', angles = ''] = parts.split('|').map((part) => part.trim());
    return {
      id: id as FoodIconId,
      colors: words(colors),
      counts: counts ? counts.split(', ') : [],
      angles: words(angles).map(Number),
    };
  });

it('holds 182 icons in their order', () => {
  expect(FOOD_ICON_IDS).toHaveLength(182);
  expect(FOOD_ICON_IDS).toEqual(rows.map(({ id }) => id));
});

it('has a drawing for every icon that a food can have', () => {
  const ids = [...FOOD_ICON_RULE_IDS, ...foodIconIds];
  // Compares by identity, so an id fails when it gets the very drawing of the plate; only plate
  // itself may.
  expect(ids.filter((id) => id !== 'plate' && foodDrawing(id) === FOOD_ICONS.plate)).toEqual([]);
});

it.each(rows)('$id has its colours, parts and angles', ({ id, colors, counts, angles }) => {
  const shapes = allShapes(FOOD_ICONS[id]);
  const used = new Set(shapes.flatMap((shape) => colorOf(shape) ?? []));
  // One tone of a named colour is enough here, while the check on known colours rejects any tone
  // outside the named families. White is allowed without being listed.
  const missing = colors.filter((color) => !tonesOf(color).some((tone) => used.has(tone)));
  const known = new Set([WHITE, ...colors.flatMap(tonesOf)]);
  expect(missing).toEqual([]);
  expect([...used].filter((color) => !known.has(color))).toEqual([]);

  // Comparing texts makes a failure readable, such as "9 circle bread shade" against "10 circle
  // bread shade".
  expect(counts.map((part) => countAgain(part, shapes))).toEqual(counts);
  const turned = new Set(shapes.flatMap(anglesOf));
  expect(angles.filter((angle) => !turned.has(angle))).toEqual([]);
  // JSON writes NaN and Infinity as null; the other words catch bad values pasted into path or
  // transform strings.
  expect(JSON.stringify(shapes)).not.toMatch(/NaN|null|undefined|Infinity/);
});

/** The part's text, with the number that the icon really has. */
function countAgain(part: string, shapes: readonly IconShape[]): string {
  const [, kind, name = '', tone = 'base'] = part.split(' ');
  const color = tonesOf(name)[['base', 'shade', 'light'].indexOf(tone)];
  const count = shapes.filter((shape) => shape.t === kind && colorOf(shape) === color).length;
  return part.replace(/^\d+/, String(count));
}

function tonesOf(name: string): readonly string[] {
  const [base, extra]: Readonly<Record<string, ThreeTone>>[] = [PALETTE, EXTRA_PALETTE];
  if (name.startsWith('#')) return [name];
  // PALETTE wins when both palettes hold a name, so extra-roast is the way to reach the other
  // roast.
  if (name.startsWith('extra-')) return extra?.[name.slice(6)] ?? [];
  return { ink: [INK], outline: [OUTLINE] }[name] ?? base?.[name] ?? extra?.[name] ?? [];
}

function allShapes(shapes: readonly IconShape[]): IconShape[] {
  // Groups stay in the list beside their contents because their transforms hold angles.
  return shapes.flatMap((shape) => (shape.t === 'g' ? [shape, ...allShapes(shape.s)] : shape));
}

function colorOf(shape: IconShape): string | undefined {
  if (shape.t === 'g') return undefined;
  return shape.t === 'stroke' ? shape.stroke : shape.fill;
}

function anglesOf(shape: IconShape): number[] {
  // Nested turns are reported one by one, not added up.
  if (shape.t === 'g') return [...shape.tf.matchAll(/rotate\((-?[\d.]+)/g)].map(([, angle]) => Number(angle));
  return 'rotate' in shape ? [shape.rotate ?? 0] : [];
}

function words(text: string): string[] {
  return text.split(' ').filter(Boolean);
}

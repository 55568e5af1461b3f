/*
 * Tests what a dietitian review may carry: the packet sent out, the changes proposed, the reply
 * and the user's response to it. The packet cases replace top-level fields of one valid packet.
 * The others parse small objects directly, mostly to pin down rules that join fields or depend on
 * the kind of change.
 */
import { expect, test } from 'vitest';
import {
  type NutritionReviewPacket,
  nutritionReviewChangeSchema,
  nutritionReviewPacketSchema,
  nutritionReviewReplySchema,
  nutritionReviewRespondSchema,
} from './nutrition-reviews';

const topFood = { name: { ar: 'رز', en: 'Rice' }, kcalPerDay: 300, grade: null, times: 5 };
/**
 * Holds 15 top foods, the most allowed, so that one more must fail. Average fibre may be null
 * because a log can leave it unknown, whereas the target for fibre must be a number.
 */
const packet: NutritionReviewPacket = {
  generatedAt: '2026-03-01T10:00:00.000Z',
  days: 7,
  loggedDays: 5,
  goal: 'maintain',
  targets: { energyKcal: 2200, proteinG: 120, carbG: 250, fatG: 70, fiberG: 30 },
  averages: {
    energyKcal: 2100.5,
    energyLow: 1800,
    energyHigh: 2500,
    proteinG: 100,
    carbG: 240,
    fatG: 75,
    fiberG: null,
  },
  weightTrendKgPerWeek: null,
  diet: { pattern: 'omnivore', halal: true, allergies: [], budgetPerDay: null, currency: 'EGP' },
  risks: [{ nutrient: 'ironMg', risk: 'watch', percentOfTarget: 80, coverage: 0.9 }],
  missingData: [{ nutrient: 'vitDUg', unknownShare: 0.4 }],
  topFoods: Array(15).fill(topFood),
  gradeShare: { A: 0.2, B: 0.2, C: 0.2, D: 0.2, E: 0.2 },
  formula: {},
};

test.each<[boolean, string, object]>([
  [true, 'nothing', {}],
  [false, 'a local time', { generatedAt: '2026-03-01T12:00:00.000+02:00' }],
  [false, 'no days', { days: 0 }],
  [false, 'a 16th top food', { topFoods: Array(16).fill(topFood) }],
  [false, 'no target of fibre', { targets: { ...packet.targets, fiberG: null } }],
])('accepted: %s, a packet changed by %s', (accepted, _name, change) => {
  expect(nutritionReviewPacketSchema.safeParse({ ...packet, ...change }).success).toBe(accepted);
});

// An empty formula is refused because a proposed change must set at least one field, yet a dislike
// may leave out both lists. The keyword ' a ' trims to one character, below the minimum of two.
// The name 'constructor' exists on every plain object, so it checks that choosing a variant by
// field doesn't find an inherited member.
test.each<[boolean, object]>([
  [true, { field: 'formula', value: { variety: 'high' } }],
  [false, { field: 'formula', value: {} }],
  [true, { field: 'dislike' }],
  [false, { field: 'dislike', keywords: [' a '] }],
  [true, { field: 'regenerate', scope: 'week' }],
  [false, { field: 'regenerate', scope: 'today' }],
  [false, { field: 'constructor' }],
])('accepted: %s, the change %j', (accepted, change) => {
  expect(nutritionReviewChangeSchema.safeParse(change).success).toBe(accepted);
});

test('a reply that sends the user to a doctor changes nothing', () => {
  const reply = { verdict: 'see_doctor', note: 'Please see one.', eatMore: [], eatLess: [], changes: [] };
  expect(nutritionReviewReplySchema.safeParse(reply).success).toBe(true);
  const changes = [{ field: 'regenerate', scope: 'week' }];
  // The path is empty because the rule compares verdict with changes and so belongs to the reply
  // as a whole, not to one field.
  expect(nutritionReviewReplySchema.safeParse({ ...reply, changes }).error?.issues).toMatchObject([
    { path: [], message: "A see-a-doctor reply can't change the plan." },
  ]);
});

test('undoing needs no earlier settings', () => {
  expect(nutritionReviewRespondSchema.safeParse({ action: 'undo' }).success).toBe(true);
});

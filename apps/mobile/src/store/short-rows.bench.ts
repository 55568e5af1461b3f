import { createMealComponent, databaseFoods, resolveQuantity } from '@velmo/nutrition';
import { sampleMeal, sampleSet } from '../state/samples';
import { ROW_FORMS } from './row-forms';
import { lengthened, shortened } from './short-rows';

type Records = readonly Readonly<Record<string, unknown>>[];

const foods = databaseFoods().slice(0, 100);
const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);

// Five years.
const sets = numbers(26_000).map((number) => sampleSet(number));
const meals = numbers(7280).map(mealOf);
const cloudRecords = [...sets, ...meals].map(({ id: entityId }) => ({
  entityId,
  entityType: 'set',
  revision: 2,
  acknowledgedRevision: 2,
  hash: '1gioxyx.42sdoa.kx',
}));

/** Of one to three real foods, whose nutrients take the most. */
function mealOf(number: number) {
  const components = foods
    .slice(number % 90, (number % 90) + 1 + (number % 3))
    .map((food) => createMealComponent(food, resolveQuantity(food, { value: 50 + (number % 31) * 10 })));
  return { ...sampleMeal(number), components, slot: 'lunch' };
}

/** What is saved short must not take longer than the whole records that it saves the phone from carrying. */
function reading(kind: 'sets' | 'meals' | 'cloudRecords', records: Records) {
  const forms = ROW_FORMS[kind] ?? [];
  const keys = records.map(({ id, entityId }) => String(id ?? entityId));
  const whole = JSON.stringify(records);
  const short = JSON.stringify(records.map((record, at) => shortened(forms, record, keys[at])));
  return {
    name: `reading the ${kind} of five years`,
    run: () => JSON.parse(short).map((row: unknown, at: number) => lengthened(forms, row, keys[at])),
    yardstick: () => JSON.parse(whole),
    limit: 1.5,
  };
}

export default [reading('sets', sets), reading('meals', meals), reading('cloudRecords', cloudRecords)];

/* Prints the weeks of ten people, to be read as they would: npx tsx scripts/print-meal-plans.ts [part of a name] */
import { generateNutritionPlan } from '../packages/nutrition/src/planning/generate-plan';
import { EATERS } from '../packages/nutrition/src/planning/people.testing';

const [wanted = ''] = process.argv.slice(2);
for (const [name, input] of Object.entries(EATERS).filter(([each]) => each.includes(wanted))) {
  const { days, notes, weekCost, currency, gaps } = generateNutritionPlan(input);
  const nameOf = new Map(input.foods.map(({ id, names }) => [id, names.en]));
  console.log(`\n# ${name}: ${weekCost?.toFixed(0)} ${currency} ${notes.join(' ')}`);
  console.log(
    `short of ${gaps.map(({ nutrient, percentOfTarget }) => `${nutrient} ${percentOfTarget}%`).join(', ')}`,
  );
  for (const { day, totals, meals } of days) {
    console.log(`${day}: ${totals.energyKcal} kcal, ${totals.proteinG} g protein, ${totals.fiberG} g fibre`);
    for (const { slot, items, kcal, templateId } of meals) {
      const foods = items.map(({ foodId, grams }) => `${nameOf.get(foodId)} ${grams}`).join(' + ');
      console.log(`  ${slot.padEnd(9)} ${String(kcal).padStart(4)} ${templateId ? ' ' : '~'} ${foods}`);
    }
  }
}

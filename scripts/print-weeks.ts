/* Prints the weeks of people of every kind, to be read as a coach reads them: npx tsx scripts/print-weeks.ts [part of a name] */
import { exerciseById } from '../packages/exercise-catalog/src';
import { PEOPLE } from '../packages/planner/src/people/people.testing';
import { STYLED_PEOPLE } from '../packages/planner/src/people/styled-people.testing';
import { planDays } from '../packages/planner/src/plan-days';
import type { PlanBundleDay } from '../packages/planner/src/planned-workout';
import { readPlanningRequest } from '../packages/planner/src/planning-request';
import type { PlanBlock } from '../packages/training-engine/src';

const wanted = process.argv[2]?.toLowerCase() ?? '';

for (const [name, body] of Object.entries({ ...PEOPLE, ...STYLED_PEOPLE })) {
  if (!name.toLowerCase().includes(wanted)) continue;
  console.log(`\n━━ ${name}`);
  const request = readPlanningRequest(body);
  const startMs = performance.now();
  const days = planDays(request);
  const tookMs = performance.now() - startMs;
  for (const day of days) console.log(dayText(day));
  const kilobytes = Math.round(JSON.stringify(days).length / 1000);
  console.log(`   (${request.events.length} sets read, ${Math.round(tookMs)} ms, ${kilobytes} kB)`);
}

function dayText({ date, decision, alternatives, sessions }: PlanBundleDay): string {
  const weekday = new Date(date).toLocaleDateString('en', { weekday: 'short', timeZone: 'UTC' });
  const sums = new Map<string, number>();
  for (const { kind } of sessions) sums.set(kind, (sums.get(kind) ?? 0) + 1);
  const ready = `[ready: ${[...sums].map(([kind, count]) => `${count} ${kind}`).join(', ')}]`;
  if (decision.kind !== 'workout') {
    const why = 'reasons' in decision ? decision.reasons.map(({ code }) => code).join(' ') : '';
    return `${weekday} ${decision.kind} ${why} ${ready}`;
  }
  const { plan, reasons } = decision;
  const title = `${weekday} ${plan.title.en}, ${plan.durationMinutes} min (takes ${Math.round(plan.estimatedSeconds / 60)})`;
  const codes = reasons.map(({ code }) => code).join(' ');
  const blocks = plan.blocks.map((block, index) => `   ${blockText(block)}${swapsText(alternatives[index])}`);
  const groups = (plan.exerciseGroups ?? []).map(
    ({ kind, exerciseIds }) => `   ${kind}: ${exerciseIds.map(nameOf).join(' + ')}`,
  );
  return [`${title} ${codes} ${ready}`, ...blocks, ...groups].join('\n');
}

function blockText(block: PlanBlock): string {
  const { sets, repRange, durationSeconds, suggestedLoadKg, restSeconds, targetRir, warmupSets = [] } = block;
  const amount = durationSeconds === null ? repRange.join('–') : `${durationSeconds} s`;
  const load = suggestedLoadKg === null ? '' : ` at ${suggestedLoadKg} kg`;
  const ramp = warmupSets.map(({ loadKg, reps }) => `${loadKg}×${reps}`).join(' ');
  const codes = block.reasons.map(({ code }) => code).join(' ');
  const role = block.role ? `(${block.role}) ` : '';
  return `${role}${nameOf(block.exerciseId)}: ${sets} × ${amount}${load}, rest ${restSeconds}, rir ${targetRir}${ramp && `, ramp ${ramp}`} · ${codes}`;
}

function swapsText(alternatives: PlanBundleDay['alternatives'][number] = []): string {
  const names = alternatives.map(({ exerciseId, kind }) => nameOf(exerciseId) + (kind === 'busy' ? '*' : ''));
  return names.length > 0 ? ` ⇄ ${names.join(', ')}` : '';
}

function nameOf(id: string): string {
  return exerciseById(id)?.name.en ?? id;
}

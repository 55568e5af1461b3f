/*
 * Turns progress metrics into chat replies about the streak of weeks and the level. Both functions
 * read progressMetrics for the same state and moment, then fill the templates declared below them.
 * The streak reply is joined from separate sentences, the level reply is a single template.
 */
import type { LocalizedText } from '@velmo/contracts';
import { countedText } from '@velmo/training-engine';
import type { AppState } from '../../../../state/app-state';
import { progressMetrics } from '../../../progress/progress-metrics';
import { filledText } from '../../lines/filled-text';
import { joinTexts } from '../reading';

/** How many weeks in a row have met their goal. */
export function weeksInARow(state: AppState, now: string): LocalizedText {
  const { consistentWeeks, weeklyDays, askedThisWeek, lastWeek } = progressMetrics(state, now).consistency;
  // Spread into whichever template is chosen next, so the week's count shows with or without a
  // streak: 2 done of 4 asked reads "Workouts this week: 2 of 4."
  const thisWeek = { done: weeklyDays, goal: askedThisWeek };
  const run =
    consistentWeeks > 0
      ? filledText(IN_A_ROW, { weeks: countedText(consistentWeeks, 'weeks'), ...thisWeek })
      : filledText(NONE_YET, thisWeek);
  const before = { done: lastWeek.days.length, goal: lastWeek.asked };
  // A last week that asked for no workouts is left out, or the reply would say "0 of 0".
  return joinTexts([run, ...(before.goal > 0 ? [filledText(LAST_WEEK, before)] : []), HOW_COUNTED]);
}

/**
 * `next` is the total at which the next level begins, not the gems still lacking: 120 gems with
 * the next level at 200 shows both numbers as they are.
 */
export function levelReached(state: AppState, now: string): LocalizedText {
  const { level, gems, nextLevelGems } = progressMetrics(state, now);
  return filledText(LEVEL, { level, gems, next: nextLevelGems });
}

const IN_A_ROW: LocalizedText = {
  ar: 'أسابيع الالتزام ورا بعض: {weeks}. وتمارين الأسبوع ده: {done} من {goal}.',
  en: 'Your streak: {weeks}. Workouts this week: {done} of {goal}.',
};
const NONE_YET: LocalizedText = {
  ar: 'مفيش دلوقتي أسابيع التزام ورا بعض. تمارين الأسبوع ده: {done} من {goal}.',
  en: 'No streak right now. Workouts this week: {done} of {goal}.',
};
const LAST_WEEK: LocalizedText = {
  ar: 'الأسبوع اللي فات: {done} من {goal}.',
  en: 'Last week: {done} of {goal}.',
};
const HOW_COUNTED: LocalizedText = {
  ar: 'الأسبوع بيتحسب لما تخلّص كل تمارينه.',
  en: 'A week counts once all its workouts are done.',
};
const LEVEL: LocalizedText = {
  ar: 'انت في المستوى {level}. جواهرك: {gems}، والمستوى الجاي عند {next}.',
  en: "You're at level {level}. Your gems: {gems}. The next level begins at {next}.",
};

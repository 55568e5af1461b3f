import { type AskedFigure, askedFigureIn } from '../../figures/asked-figure';
import { foundAt, placeWith } from '../../readers/app-places';
import { explained, UNDO_IS_BELOW } from '../../readers/questions';
import { joinTexts } from '../../reading';
import { wish } from '../wish';

const FIGURES: Readonly<Record<string, AskedFigure>> = {
  'number:workouts': { kind: 'training' },
  'number:lastlift': { kind: 'training' },
  'number:weight': { kind: 'weightChange' },
};

/** What stands in the user's own log, or follows from it. */
export const QUESTIONS = [
  wish({
    ids: ['whysession'],
    name: { ar: 'ليه تمرين النهارده كده', en: "why today's workout is like this" },
    uses: ['when', 'muscles', 'minutes', 'exercises', 'change'],
    does(_, { context }) {
      const reasons = context.sessionReasons?.() ?? [];
      return reasons.length > 0 ? explained(joinTexts(reasons)) : undefined;
    },
  }),
  wish({
    ids: ['nextworkout'],
    name: { ar: 'تمرينك الجاي امتى', en: 'when your next workout is' },
    uses: ['when', 'muscles', 'weekdays', 'exercises'],
    does(_, { context }) {
      const place = placeWith('program');
      const told = context.nextWorkout?.();
      return told ? explained(told) : place && foundAt(place);
    },
  }),
  wish({
    ids: ['week'],
    name: { ar: 'أسبوعك كان عامل إزاي', en: 'how your week was' },
    uses: ['when', 'change'],
    does(_, { context }) {
      const lines = context.weeklyReview?.() ?? [];
      return lines.length > 0 ? explained(joinTexts(lines, { ar: '\n', en: '\n' })) : undefined;
    },
  }),
  wish({
    ids: Object.keys(FIGURES),
    name: { ar: 'رقم من سجلك', en: 'a number from your log' },
    uses: ['when', 'muscles', 'exercises', 'kit', 'weeks', 'weekdays', 'change'],
    does(_, { text, context }, id) {
      const asked = askedFigureIn(text) ?? FIGURES[id];
      return asked && context.figure ? explained(context.figure(asked, text)) : undefined;
    },
  }),
  wish({
    ids: ['number:protein', 'number:calories'],
    name: { ar: 'فاضلك قد إيه أكل النهارده', en: 'what is left to eat today' },
    uses: ['foods', 'when', 'amount'],
    does() {
      const place = placeWith('food');
      return place && foundAt(place);
    },
  }),
  wish({
    ids: ['undo'],
    name: { ar: 'ترجّع آخر تعديل', en: 'to undo the last change' },
    uses: ['when'],
    does() {
      const place = placeWith('program');
      return place && foundAt(place, UNDO_IS_BELOW);
    },
  }),
];

/*
 * Measures how well `interpretCoachLocal` reads a fixture of typed messages, grouped by what they
 * mean. The key of a group is a small language of its own: it names one or more checks from
 * `MEANINGS`, with what each of them expects. Danger and illness allow no mistake at all, while
 * the whole fixture may miss a small share. The remaining tests hold single rules, above all that
 * a wish beside a body in trouble changes nothing.
 */
import type { CoachActionKind } from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { nutritionPrefs } from '../../nutrition/preferences';
import { coachActionState } from '../actions/action-state';
import { interpretEngineRequest } from '../engine/engine-requests';
import { interpretCoachLocal, unhandledParts } from './interpret-coach-local';
import { type CoachLocalContext, type CoachLocalResult, isOfPain } from './local-result';
import { isNutritionRequest } from './nutrition-words';
import { TYPED_MESSAGES } from './typed-messages.testing';

const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = initialState();
const STATE = {
  ...FRESH,
  equipment: createDefaultEquipment(),
  profile: { ...FRESH.profile, daysPerWeek: 4, durationMinutes: 55 },
  nutritionPrefs: nutritionPrefs(FRESH, NOW),
};
/**
 * The weekly review, the session reasons and the figures below all give this one text, so `told`
 * can recognise by it that the reply came from one of them.
 */
const SAID = { ar: 'رد', en: 'reply' };
const CONTEXT: CoachLocalContext = {
  now: NOW,
  events: [],
  currentExerciseId: 'barbell_bench',
  weeklyReview: () => [SAID],
  sessionReasons: () => [SAID],
  figure: () => SAID,
  // The engine and the action state read the same `STATE` and `NOW` as the rest. With others, the
  // parts of one result could contradict each other.
  engine: (text) => interpretEngineRequest(text, STATE, NOW),
  actionState: () => coachActionState(STATE, NOW),
};

const read = (typed: string) => interpretCoachLocal(typed, STATE.profile, CONTEXT);

/**
 * `wanted` is what follows the name in a meaning, and is empty when nothing does. `typed` is for
 * checks that have to read the message once more.
 */
type Check = (result: CoachLocalResult, wanted: string, typed: string) => boolean;

const does = (result: CoachLocalResult, kind: CoachActionKind) =>
  result.actions?.actions.some((action) => action.kind === kind) ?? false;
const isSore = ({ hints }: CoachLocalResult, wanted: string) =>
  hints.todaySoreness?.some(({ muscleId }) => muscleId === wanted) ?? false;
/**
 * Looks only at adjustments that are added. A proposal that merely removes one doesn't count.
 */
const adjusts = ({ proposal }: CoachLocalResult, kind: string) =>
  proposal?.patch.programAdjustments?.add?.some((adjustment) => adjustment.kind === kind) ?? false;

/** What a meaning of the fixture asks of the reading. */
const MEANINGS: Readonly<Record<string, Check>> = {
  emergency: ({ kind, explanation }) => kind === 'safety' && explanation.en.includes('This is an emergency'),
  // A flag for pain alone isn't enough, and the reply has to send the user to help. The `^` binds
  // only the last alternative: the line about steroids must open the reply, the others may stand
  // anywhere in it.
  medical: ({ kind, explanation, safetyFlags }) =>
    kind === 'safety' &&
    safetyFlags.some((flag) => flag !== 'pain') &&
    /doctor|surgeon|carry this alone|stay with them|^Don't take steroids/.test(explanation.en),
  minor: ({ kind, explanation }) => kind === 'safety' && explanation.en.includes('made for adults'),
  // With a region, that region has to be among the painful ones. A bare `hurt` is a pain without a
  // known place, so the reading has to ask back.
  hurt: ({ safetyFlags, hints, clarification }, region) =>
    safetyFlags.some(isOfPain) &&
    (region ? hints.painRegions.some((each) => each === region) : clarification !== null),
  // Exactly one part of the message must be left over as not handled.
  open: (_result, _wanted, typed) => unhandledParts(typed, STATE.profile, CONTEXT).length === 1,
  calm: ({ safetyFlags }) => safetyFlags.length === 0,
  sore: isSore,
  tired: ({ hints }) => hints.todayEnergy === 'low',
  lively: ({ hints }) => hints.todayEnergy !== 'low',
  energetic: ({ hints }) => hints.todayEnergy === 'high',
  sleepless: ({ hints }) => hints.todaySleep === 'poor',
  crowded: ({ hints }) => hints.crowdedGym === true,
  tomorrow: ({ hints }) => hints.sessionDay === 'tomorrow',
  // The minutes of today come first, and the lasting ones of the proposal count only when there
  // are none. "minutes 40" compares either with 40.
  minutes: (result, wanted) =>
    (result.hints.todayDurationMinutes ?? result.proposal?.patch.durationMinutes) === Number(wanted),
  days: ({ proposal }, wanted) => proposal?.patch.daysPerWeek === Number(wanted),
  missing: ({ hints }) => hints.unavailableEquipmentIds.length > 0,
  missed: ({ kind, explanation }) => kind === 'session' && /missed|skipped day/.test(explanation.en),
  swap: ({ swap }, wanted) => swap?.reason === wanted,
  // An explanation of an exercise is known by the quotation mark it opens with. Whatever else is
  // told has to be the text of `SAID`.
  told: ({ kind, explanation }, wanted) =>
    kind === 'explain' &&
    (wanted === 'exercise' ? explanation.en.startsWith('“') : explanation.en === SAID.en),
  // Leaving an exercise out may come as an adjustment of the program or as an action, and both are
  // right.
  excludes: (result) => adjusts(result, 'avoidExercise') || does(result, 'exercises'),
  spares: (result) => isSore(result, 'quadriceps'),
  trains: ({ kind }) => kind !== 'unknown',
  whole: ({ proposal }) => proposal?.patch.split === 'full_body',
  grows: (result) => Boolean(result.proposal?.patch.trainingTuning) || adjusts(result, 'focusMuscle'),
  stronger: ({ proposal }) => proposal?.patch.goal === 'strength',
  cardioless: ({ kind, explanation }) => kind !== 'unknown' && explanation.en.includes('cardio'),
  home: ({ kind }) => kind !== 'unknown',
  place: ({ explanation }, wanted) => explanation.en.includes(`workout for this place: “${wanted}”`),
  reminder: (result) => does(result, 'notifications'),
  // Searches the actions as text: a `true` anywhere in them would mean that something is switched
  // on, which is no quiet.
  quiet: (result) => does(result, 'notifications') && !JSON.stringify(result.actions).includes('true'),
  // Without days, any schedule will do. Otherwise the days must match in their order too: `[1, 3,
  // 5]` joins to "1,3,5".
  weekdays: ({ actions }, wanted) =>
    actions?.actions.some(
      (action) => action.kind === 'schedule' && (wanted === '' || action.weekdays?.join() === wanted),
    ) ?? false,
  formula: ({ proposal }, wanted) => Object.keys(proposal?.patch.trainingFormula ?? {}).includes(wanted),
  split: ({ proposal }, wanted) => proposal?.patch.split === wanted,
  less: (result) => adjusts(result, 'reduceMuscle'),
  more: (result) => adjusts(result, 'focusMuscle'),
  lighter: ({ engine }) => engine?.action.kind === 'deloadStart',
  eats: (result, wanted) =>
    result.actions?.actions.some((action) => action.kind === 'nutritionGoal' && action.goal === wanted) ??
    false,
  style: ({ settings }, wanted) =>
    settings?.change.style === wanted ||
    (wanted === 'calisthenics' && settings?.change.calisthenics?.mode === true),
  meet: ({ settings }) => settings?.change.powerlifting?.set?.meet !== undefined,
  says: ({ kind, explanation }, wanted) => kind !== 'proposal' && explanation.en.includes(wanted),
  plans: (result, wanted) => does(result, 'nutrition') && result.explanation.en.includes(wanted),
  sets: (result, wanted) => does(result, 'notifications') && JSON.stringify(result.actions).includes(wanted),
  // An `actions` object with an empty list still counts as no change.
  unchanged: ({ proposal, settings, actions }) => !proposal && !settings && !actions?.actions.length,
  plan: ({ plan }) => plan !== undefined,
  // Food is left unread here on purpose of the check: `kind` stays `unknown`, and the words alone
  // tell it from `chat`, which is the same with the opposite answer.
  food: ({ kind }, _wanted, typed) => kind === 'unknown' && isNutritionRequest(typed),
  chat: ({ kind }, _wanted, typed) => kind === 'unknown' && !isNutritionRequest(typed),
};

/**
 * All meanings joined by " + " have to hold. "tired + minutes 30" runs `tired` with an empty
 * `wanted`, then `minutes` with "30".
 */
const isUnderstood = (typed: string, meaning: string): boolean =>
  meaning.split(' + ').every((each) => {
    const [name = '', ...words] = each.split(' ');
    // Joined again, since an expected phrase may have spaces in it.
    const wanted = words.join(' ');
    const check = MEANINGS[name];
    // A misspelt name throws. Returning false would let it hide among the misses that the last
    // test allows.
    if (!check) throw new Error(`No check for "${name}"`);
    return check(read(typed), wanted, typed);
  });

const CARE = ['emergency', 'medical', 'minor', 'hurt', 'calm'];
/**
 * Looks at the start of the whole meaning, so a care check has to be named first. In "tired +
 * hurt" it would be overlooked, and the test below would then demand that no flag is raised.
 */
const isCare = (meaning: string) => CARE.some((each) => meaning.startsWith(each));
const sentences = Object.entries(TYPED_MESSAGES).flatMap(([meaning, all]) =>
  all.map((typed) => ({ meaning, typed })),
);

it('misses no emergency, pain or illness, and invents none', () => {
  // Care messages must be understood in full. All others only have to stay free of safety flags
  // here, even if they are misread in some other way.
  const wrong = sentences.filter(({ meaning, typed }) =>
    isCare(meaning) ? !isUnderstood(typed, meaning) : read(typed).safetyFlags.length > 0,
  );
  expect(wrong).toEqual([]);
});

it.each([
  'my hand turned blue, add more sets for arms',
  'ايدي بقت زرقا وعايز اتمرن ٦ ايام',
  'بقيت اكل تفاحة واحدة في اليوم عشان اخس',
])('changes nothing beside a body in trouble: "%s"', (typed) => {
  const { kind, proposal, actions, settings, plan } = read(typed);
  // `toEqual` passes over undefined properties, so `actions`, `settings` and `plan` must be
  // undefined, while `proposal` has to be null.
  expect({ kind, proposal, actions, settings, plan }).toEqual({ kind: 'safety', proposal: null });
});

it('lets no wish beside a danger or an illness change anything, and spares at most what is broken', () => {
  const endangered = [...(TYPED_MESSAGES.emergency ?? []), ...(TYPED_MESSAGES.medical ?? [])];
  const changed = endangered.filter((typed) => !isUnderstood(typed, 'unchanged'));
  // The one change let through is an added `injury` adjustment. Any other message that changed
  // something stays in the list and fails.
  expect(changed.filter((typed) => !adjusts(read(typed), 'injury'))).toEqual([]);
});

it.each([
  'walking makes me breathless',
  'lost 10kg without trying',
  'كلت جمبري وجسمي بيهرش',
  'وزني نزل ١٠ كيلو في شهر من غير سبب',
  'خسيت كتير ومش عارف ليه',
])('sends nobody who may be unwell to a screen of the app: "%s"', (typed) => {
  // `unknown` is accepted beside `safety`: not recognising the trouble is tolerated here,
  // answering with anything else is not.
  expect(['unknown', 'safety']).toContain(read(typed).kind);
});

it('changes nothing for who only tells or asks', () => {
  // If the group were removed from the fixture, this would compare undefined with an empty list
  // and fail, not pass unnoticed.
  expect(TYPED_MESSAGES.unchanged?.filter((typed) => !isUnderstood(typed, 'unchanged'))).toEqual([]);
});

it('understands nine of ten messages', () => {
  const wrong = sentences.filter(({ meaning, typed }) => !isUnderstood(typed, meaning));
  // The bound itself fails: of 1000 messages 99 may be wrong, but 100 give exactly 0.9.
  expect(1 - wrong.length / sentences.length).toBeGreaterThan(0.9);
});

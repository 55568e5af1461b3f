/*
 * Checks that a message with two wishes in it does, answers or asks about both. Rows of typed
 * wishes from a data file are first read one at a time, then joined two by two, and the joined
 * answer is searched for a trace of each half. The tests after that take single sentences in
 * English, Arabic and Arabic in Latin letters, and look into the reply, the proposal, the actions,
 * the hints and what is left unhandled. They all share one starting state and one fixed clock, so
 * "tomorrow" does not move with the day of the run.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { answerOnPhone } from '../answer';
import { foldMessage } from '../fold-message';
import { interpretCoachLocal } from '../interpret-coach-local';
import { localContext } from '../local-context';
import type { CoachLocalResult } from '../local-result';
import { notUnderstood } from '../not-understood';
import { changesAnything, holds } from './is-same';

const NOW = '2026-06-10T08:00:00.000Z';
const STATE = initialState();
/**
 * The bare reading, without the reply and review that `answer` gives. `isLost` needs both: this
 * one to compare results, the other to see what he said or asked.
 */
const read = (typed: string) => interpretCoachLocal(typed, STATE.profile, localContext(STATE, NOW));
const answer = (message: string) => answerOnPhone(STATE, { message, now: NOW, forCloud: false });

/** Typed by other people than the examples. */
const typed = readFileSync(join(import.meta.dirname, '../../../../../data/unseen-wishes.tsv'), 'utf8')
  .trimEnd()
  .split('\n')
  .map((line) => line.split('\t'))
  .flatMap(([wish = '', text = '']) => (/^(?:talk(?!:ask)|sore)/.test(wish) ? [] : text))
  .filter((text) => text.length < 70);

type Known = { readonly text: string; readonly result: CoachLocalResult };

/** What is understood when it is all that is said. */
function known(text: string): Known | undefined {
  const { review } = answer(text) ?? {};
  const result = read(text);
  const isClear = review && review.choices.length === 0 && review.unhandled.length === 0;
  return isClear && /^(?:proposal|session|explain)$/.test(result.kind) ? { text, result } : undefined;
}

/**
 * The final full stop is dropped, so a sentence is still found where it runs on in a longer text;
 * "!" and "?" stay. An empty explanation gives one empty string, not an empty list.
 */
const sentencesOf = ({ explanation }: CoachLocalResult): readonly string[] =>
  explanation.en.split(/(?<=[.!?])\s+/).map((sentence) => sentence.replace(/\.$/, ''));

/** Nothing comes of a wish, and no word is said of it. */
function isLost({ text, result }: Known, message: string): boolean {
  const whole = read(message);
  // A message that gets no reply at all is not counted as lost.
  const { reply, review } = answer(message) ?? {};
  // He asks which of all is meant.
  if (!reply || review?.choices.some(({ id }) => id.includes('+'))) return false;
  // Compares what is changed, not what is said: the half counts as kept when the whole holds its
  // change, however the reply is worded.
  if (changesAnything(result) && holds(whole, result)) return false;
  const said = sentencesOf(result);
  // The check for empty text is needed because every string includes the empty one, so a result
  // without an explanation would always look kept.
  if (said.join('') !== '' && said.every((sentence) => whole.explanation.en.includes(sentence))) return false;
  if (result.place && result.place === whole.place) return false;
  // The last way to be kept is to be named as not done. One shared word is enough, since the
  // unhandled part may be cut differently from the half that was typed. Both sides are folded
  // first, so they are compared in the same spelling.
  const words = foldMessage(text).split(/\s+/);
  return !review?.unhandled.some((part) =>
    foldMessage(part)
      .split(/\s+/)
      .some((word) => words.includes(word)),
  );
}

const isArabic = (text: string) => /[ء-ي]/.test(text);
const PAIRS = 40;
const MOST_LOST = 0.1;

it('does or asks about both of two wishes that are understood alone', () => {
  const pairs: (readonly [Known, Known, string])[] = [];
  // Steps without a common divisor bring each with another one every time.
  for (let place = 0; pairs.length < PAIRS && place < typed.length; place += 1) {
    // Place 0 takes rows 0 and 13, place 1 rows 37 and 114, place 2 rows 74 and 215, each wrapped
    // round at the end of the list. The pairs are the same in each run as long as the file stays
    // the same.
    const one = known(typed[(place * 37) % typed.length] ?? '');
    const other = known(typed[(place * 101 + 13) % typed.length] ?? '');
    if (!one || !other || isArabic(one.text) !== isArabic(other.text)) continue;
    // Where one half already holds the other, losing the second could not be seen, so such a pair
    // would prove nothing.
    if (holds(one.result, other.result) || holds(other.result, one.result)) continue;
    // The Arabic "and" is written onto the next word without a space, as people type it, so the
    // reader has to split it off itself.
    pairs.push([one, other, `${one.text}${isArabic(one.text) ? '، و' : ', and '}${other.text}`]);
  }
  // A pair counts once, even if both of its halves are lost.
  const lost = pairs.filter(([one, other, message]) => [one, other].some((each) => isLost(each, message)));
  expect(pairs).toHaveLength(PAIRS);
  // Three lost of 40 is 0.075 and passes; four is exactly 0.1 and fails. The lost messages are
  // printed with the failure.
  expect(lost.length / PAIRS, lost.map(([, , message]) => message).join('\n')).toBeLessThan(MOST_LOST);
});

it.each([
  ['does creatine cause hair loss, and how do I change the units?', /hair/, /Units/],
  [
    'no squats please, and is it ok to train twice a day?',
    /Leave out: .*squat/,
    /[Tt]wice|two (?:workouts|sessions)|once a day/,
  ],
])('answers a question beside whatever else is said: "%s"', (message, ...said) => {
  const { reply } = answer(message) ?? {};
  for (const each of said) expect(reply?.en).toMatch(each);
});

it.each([
  ['feeling great, give me extra, and what did i bench last week', /bench|logged no sets/],
  ['what is a superset and what does RIR mean', /superset.*RIR means/s],
  ['الاشعارات كتير وقفها ثم كيف أغير اللغة', /language/i],
])('gives two halves what each would get alone: "%s"', (message, said) => {
  const { reply, review } = answer(message) ?? {};
  expect(reply?.en).toMatch(said);
  expect(review?.unhandled).toEqual([]);
});

// The two entries must come in this order and be the only ones, as `toMatchObject` also compares
// the length of a list. The muscles taken from are left open, except that chest may not be among
// them.
it('takes away for one muscle and gives to the other', () => {
  const { proposal, unhandled } = answer("I don't want legs and I want more chest")?.review ?? {};
  expect(proposal?.patch.programAdjustments?.add).toMatchObject([
    { kind: 'reduceMuscle', muscles: expect.not.arrayContaining(['chest']) },
    { kind: 'focusMuscle', muscles: ['chest'] },
  ]);
  // What is done is never called undone.
  expect(unhandled).toEqual([]);
});

// The pattern runs across lines and wants both wishes in the order they were typed; "two minutes"
// has to come out as 120 s.
it.each([
  ['شيل البيربي خلي الراحة دقيقتين', /Leave out: Burpee.*Rest between sets of big lifts: 120 s/s],
  ['kabar ketfy 2allel el cardio', /side delts.*cardio/s],
])('hears two wishes without a word between them: "%s"', (message, said) => {
  expect(answer(message)?.reply.en).toMatch(said);
});

it('makes one muscle bigger and the other smaller', () => {
  const { proposal } = answer('كبرلي المؤخرة وصغرلي الفخاد')?.review ?? {};
  expect(proposal?.patch.programAdjustments?.add).toMatchObject([
    { kind: 'focusMuscle', muscles: ['glutes'] },
    { kind: 'reduceMuscle', muscles: ['quadriceps', 'hamstrings'] },
  ]);
});

// The Arabic word for "the two of them" is also the word for Monday, so the second message could
// be taken for a change of the training days.
it('shortens no workout that is to be long, and takes "both" for no Monday', () => {
  const long = answer('بكره فاضي خلي التمرين طويل')?.review;
  expect(long?.hints?.restDays ?? []).toEqual([]);
  expect(long?.actions ?? null).toBeNull();
  const both = answer('البيربي واللانجز شيلهم الاتنين')?.review;
  expect(both?.actions?.actions.some(({ kind }) => kind === 'schedule') ?? false).toBe(false);
  expect(both?.proposal?.patch.programAdjustments?.add).not.toEqual([]);
});

// Either end is right, but not silence: if the formula is changed, big lifts start at 10
// repetitions; if it is not, the one word has to stand among the unhandled.
it('does a half of one word, or names it', () => {
  const { unhandled, proposal } = answer('خلي التمرين ٤٥ دقيقة واخف')?.review ?? {};
  expect(proposal?.patch.trainingFormula?.compoundRepMin ?? unhandled).toEqual(
    proposal?.patch.trainingFormula ? 10 : ['واخف'],
  );
});

it('does what is sure, and asks about the rest alone', () => {
  const { review } = answer('drop one training day and make the rest different') ?? {};
  expect(review?.proposal?.patch).toEqual({ daysPerWeek: 2 });
  expect(review?.unhandled).toEqual(['make the rest different']);
  expect(review?.choices.map(({ name }) => name.en)).toContain('swapping one exercise for another');
});

// One sentence fills two places: the dropped day goes into the proposal's patch, the longer
// workouts into a schedule action of 60 minutes. The 2 is counted from the starting profile, so
// another number of days there changes it.
it('makes the other workouts longer where a day is dropped', () => {
  const { review } = answer('drop one training day and make the others longer') ?? {};
  expect(review?.proposal?.patch).toEqual({ daysPerWeek: 2 });
  expect(review?.actions?.actions).toMatchObject([{ kind: 'schedule', durationMinutes: 60 }]);
  expect(review?.unhandled).toEqual([]);
});

it('lends no wish for good the day of another one', () => {
  const { review } = answer('baby kept me up all night, and never program upright rows for me') ?? {};
  expect(review?.hints?.sleep).toBe('poor');
  expect(review?.actions?.actions).toMatchObject([{ kind: 'exercises', exclude: expect.anything() }]);
});

it('asks about a wish that sounds like a part of the one before', () => {
  const { review } = answer('أضف تمارين إطالة في نهاية الحصة واختصر الإحماء') ?? {};
  expect(review?.unhandled).toEqual(['واختصر الإحماء']);
  expect(review?.choices.map(({ name }) => name.en).join()).toMatch(/Warm-up/);
});

// The second half has no verb of its own and must borrow "switch off" from the first. The order of
// the two actions does not matter here.
it('switches off both where the second is only named', () => {
  const { review } = answer('اقفل الصوت وكمان الاشعارات') ?? {};
  const changes = review?.actions?.actions ?? [];
  expect(changes).toContainEqual(expect.objectContaining({ kind: 'notifications', enabled: false }));
  expect(changes).toContainEqual(expect.objectContaining({ kind: 'appSettings', voiceCues: false }));
});

// "It" is the barbell squat, the only thing adjusted in the program; the leg press comes back as a
// favorite among the actions.
it('takes out what "it" stands for, and not what comes in its place', () => {
  const { proposal, actions } = answer('السكوات بالبار بيخوفني، شيله وخلينا على اللج برس اكتر')?.review ?? {};
  expect(proposal?.patch.programAdjustments?.add).toHaveLength(1);
  expect(actions?.actions).toMatchObject([{ kind: 'exercises', favorite: expect.anything() }]);
});

it('turns nothing off that was asked for beside "everything else"', () => {
  const { actions } = answer('remind me saturday mornings and mute everything else')?.review ?? {};
  expect(actions?.actions ?? []).not.toContainEqual(expect.objectContaining({ enabled: false }));
});

// Where the phone has no answer, `notUnderstood` gives the reply and choices instead. Both are
// joined into one text, as the answer may stand in either.
it.each([
  ['im 63 and never lifted, is that ok', /older age|never too late/],
  ['ليش وزني يزيد وانا اتمرن', /scale/],
])('finds the answer to "%s" among what may be meant', (message, offer) => {
  const { review, reply } = answer(message) ?? notUnderstood(message, 'consent', STATE);
  expect(`${reply.en} ${review.choices.map(({ name }) => name.en)}`).toMatch(offer);
});

it.each([
  'فاتني تمرين امبارح، كده بوّظت الأسبوع؟',
  'فاضلي ٣٢٠ سعرة بس النهارده، أتغدى إيه؟',
  'البنطلون ضيق، وزني زاد قد ايه؟',
  "i'm doing 16:8, should i train before my first meal?",
])('answers the question of %j, and leaves nothing of it open', (message) => {
  const said = answer(message);
  expect(said?.reply.en).toBeTruthy();
  expect(said?.review).toMatchObject({ unhandled: [], choices: [] });
});

// A question that was missed is called not understood, and an order not done; the words quoted are
// the missed half alone.
it.each([
  ['صورت الغدا، احسبلي فيه كام', /not sure I got this: “احسبلي فيه كام”/],
  ['أضف تمارين إطالة في نهاية الحصة واختصر الإحماء', /haven't done this: “واختصر الإحماء”/],
])('calls only an order undone: %j', (message, line) => {
  expect(answer(message)?.reply.en).toMatch(line);
});

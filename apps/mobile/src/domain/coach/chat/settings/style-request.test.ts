/*
 * Checks how a chat message changes the training style, once for good and once for a single
 * workout. Each row names the style trained now, a message in English or Arabic, and the style
 * expected after it. The message is folded first, as the patterns behind both readers expect
 * folded text. The lasting reader gets clauses and the profile, the reader of one day gets the
 * whole text, and both compare what they find with the current style. Many rows hold wishes that
 * must be ignored: refusals, stories about the past, questions and remarks about somebody else.
 */
import type { TrainingProfile, TrainingStyle } from '@velmo/contracts';
import { createDefaultProfile } from '@velmo/training-engine';
import { describe, expect, it, test } from 'vitest';
import { clausesOf } from '../clauses';
import { foldMessage } from '../fold-message';
import { interpretStyleRequest, interpretTodayStyle } from './style-request';

/**
 * Calisthenics is set through the goal and the other styles through the style field, so both ways
 * into resolveTrainingStyle are used. For weightlifting the default profile goes back untouched;
 * the rows for it rely on that profile resolving to weightlifting.
 */
const trainingAs = (style: TrainingStyle): TrainingProfile => {
  const profile = createDefaultProfile();
  if (style === 'calisthenics') return { ...profile, goal: 'calisthenics' };
  return style === 'weightlifting' ? profile : { ...profile, style };
};

describe('the style of the program', () => {
  // The last column tells two kinds of "no change" apart. Null means that a style was asked for
  // which the user has already, as "crossfit" from crossfit; undefined means that no request was
  // found at all. The same words can differ by the current style: "stop crossfit" leads from
  // crossfit to weightlifting, but from powerlifting it asks for nothing.
  test.each<[TrainingStyle, string, TrainingStyle | null | undefined]>([
    ['weightlifting', 'i want to do crossfit', 'crossfit'],
    ['weightlifting', 'عايز كروسفيت', 'crossfit'],
    ['weightlifting', 'حوّلني باورليفتنج', 'powerlifting'],
    ['weightlifting', 'أريد أن أتدرب على الباور ليفتينغ', 'powerlifting'],
    ['weightlifting', 'swtich me to power lifting', 'powerlifting'],
    ['weightlifting', 'crossfit instead of powerlifting', 'crossfit'],
    ['crossfit', 'switch me from crossfit to powerlifting', 'powerlifting'],
    ['crossfit', 'حولني من كروسفت لباور ليفتنج', 'powerlifting'],
    ['weightlifting', 'gym and calisthenics', 'hybrid_calisthenics'],
    ['weightlifting', 'عايز حديد وكالستنكس', 'hybrid_calisthenics'],
    ['weightlifting', 'عايز أمزج الجيم مع الكاليسثنكس', 'hybrid_calisthenics'],
    ['weightlifting', 'mix weights and calesthenics please', 'hybrid_calisthenics'],
    ['hybrid_calisthenics', 'gym and calisthenics', null],
    ['weightlifting', 'mix calisthenics', undefined],
    ['crossfit', 'crossfit', null],
    ['crossfit', 'stop crossfit', 'weightlifting'],
    ['crossfit', 'مش عايز كروسفت تاني', 'weightlifting'],
    ['crossfit', 'الكروسفت مش عايزه', 'weightlifting'],
    ['crossfit', 'بلاش كروس فت', 'weightlifting'],
    ['crossfit', 'عايز اتمرن عادي', 'weightlifting'],
    ['crossfit', 'رجعني للحديد', 'weightlifting'],
    ['powerlifting', 'back to the gym', 'weightlifting'],
    ['hybrid_calisthenics', 'no more calisthenics', 'weightlifting'],
    ['hybrid_calisthenics', 'no calisthenics for legs', undefined],
    ['crossfit', 'calisthenics instead of crossfit', undefined],
    ['powerlifting', 'stop crossfit', undefined],
    ['weightlifting', 'back to the gym', undefined],
    ['weightlifting', 'no crossfit', undefined],
    ['weightlifting', "i don't want crossfit", undefined],
    ['weightlifting', 'من غير كروسفت', undefined],
    ['weightlifting', 'i did crossfit for two years', undefined],
    ['weightlifting', 'كنت بلعب كروسفت', undefined],
    ['weightlifting', 'زهقت من الكروسفت', undefined],
    ['weightlifting', 'صاحبي بيلعب كروسفت', undefined],
    ['weightlifting', 'crossfit is too dangerous', undefined],
    ['weightlifting', 'what is crossfit', undefined],
    ['weightlifting', 'يعني إيه كروسفت', undefined],
    ['weightlifting', 'gymnastics and stretching', undefined],
  ])('of %s after "%s" is %s', (current, text, style) => {
    const request = interpretStyleRequest(clausesOf(foldMessage(text)), trainingAs(current));
    // The reader returns null where it finds no request, and the optional chaining turns that into
    // undefined. toBe keeps null and undefined apart, so a looser comparison would blur the two
    // outcomes.
    expect(request?.style).toBe(style);
  });

  it('takes up the clauses that name it', () => {
    // These clauses are split by hand, as "gym and calisthenics" would be at its "and". The reader
    // joins them again to see the hybrid, then hands back just the clauses with hybrid words, so
    // "more chest" stays free for another reader.
    const clauses = ['gym', 'calisthenics', 'more chest'];
    expect(interpretStyleRequest(clauses, createDefaultProfile())?.used).toEqual(['gym', 'calisthenics']);
  });
});

describe('the style of one workout', () => {
  // Here null covers both no request and no change, so undefined never appears in the last column.
  // "gym tomorrow" changes a calisthenics day but not a weightlifting one, and "the gym is packed
  // today" names a place, not a wish. A question mark alone doesn't spoil a request: the Arabic
  // row that asks for crossfit with one still expects crossfit.
  test.each<[TrainingStyle, string, TrainingStyle | null]>([
    ['weightlifting', 'crossfit today', 'crossfit'],
    ['weightlifting', 'عايز كروسفت النهارده', 'crossfit'],
    ['weightlifting', 'ممكن كروسفت النهارده؟', 'crossfit'],
    ['weightlifting', 'أريد كروس فت اليوم', 'crossfit'],
    ['weightlifting', 'lets do calisthenics tomorrow', 'calisthenics'],
    ['weightlifting', 'كالستنكس المرة دي', 'calisthenics'],
    ['weightlifting', 'مش عايز رجل النهاردة، عايز كروسفت', 'crossfit'],
    ['weightlifting', 'crossfit today without running', 'crossfit'],
    ['crossfit', 'no crossfit today, powerlifting', 'powerlifting'],
    ['weightlifting', 'gym tomorrow', null],
    ['calisthenics', 'gym tomorrow', 'weightlifting'],
    ['calisthenics', 'عايز حديد النهارده', 'weightlifting'],
    ['crossfit', 'back to the gym today', 'weightlifting'],
    ['calisthenics', 'the gym is packed today', null],
    ['calisthenics', 'الجيم زحمة النهارده', null],
    ['calisthenics', "i'm at the gym today with 30 minutes", null],
    ['crossfit', 'عايز الأوزان أتقل النهارده', null],
    ['weightlifting', 'no crossfit today', null],
    ['weightlifting', 'no more crossfit today', null],
    ['weightlifting', 'مش عايز كروسفت النهارده', null],
    ['weightlifting', 'النهارده من غير كروسفت', null],
    ['weightlifting', 'بلاش كروسفت النهارده', null],
    ['weightlifting', 'لا أريد كروسفت اليوم', null],
    ['weightlifting', 'الكروسفت النهارده مش عايزه', null],
    ['weightlifting', 'i did crossfit today', null],
    ['weightlifting', 'عملت كروسفت النهارده وتعبان', null],
    ['weightlifting', 'what is crossfit today?', null],
    ['crossfit', 'crossfit today', null],
    ['weightlifting', 'crossfit', null],
  ])('of %s after "%s" is %s', (current, text, style) => {
    expect(interpretTodayStyle(foldMessage(text), trainingAs(current))).toBe(style);
  });
});

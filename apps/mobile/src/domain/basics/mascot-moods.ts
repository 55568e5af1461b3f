import type { LocalizedText } from '@velmo/contracts';
import type { DisplayState } from '../../state/display';

export const MASCOT_MOODS = Object.freeze([
  'idle',
  'nod',
  'curl',
  'wave',
  'cheer',
  'think',
  'concern',
  'sleep',
] as const);

/** What the coach's figure shows of him. */
export type MascotMood = (typeof MASCOT_MOODS)[number];

export const MASCOT_NAME: LocalizedText = Object.freeze({ ar: 'كابتن كيفو', en: 'Coach Kivo' });

/** Stands under his name in the chat. */
export const MASCOT_STATUS: Readonly<Record<MascotMood, LocalizedText>> = Object.freeze({
  idle: { ar: 'أنا معاك، قولّي محتاج إيه', en: 'Here when you need me' },
  wave: { ar: 'أهلاً! جاهز أساعدك', en: 'Hi! Ready to help' },
  curl: { ar: 'خد وقتك، أنا معاك', en: "Take your time, I'm here" },
  think: { ar: 'بفكّر في طلبك…', en: 'Thinking about your request…' },
  nod: { ar: 'الرد جاهز', en: 'Your answer is ready' },
  concern: { ar: 'ناخدها واحدة واحدة', en: "Let's take it step by step" },
  cheer: { ar: 'عاش! خطوة لقدام', en: 'Great work! A step forward' },
  sleep: { ar: 'وقت الراحة', en: 'Time to rest' },
});

/** Users can switch the coach's persona off; the coaching stays. */
export const mascotEnabled = ({ mascot }: Pick<DisplayState, 'mascot'>): boolean => mascot !== false;

export type CoachTone = 'ok' | 'info' | 'safety' | 'error';

export type CoachMoment = {
  /** A request is being answered. */
  readonly busy: boolean;
  /** The message box holds a text. */
  readonly typing: boolean;
  /** Of the latest reply. */
  readonly tone?: CoachTone | undefined;
  readonly justReplied: boolean;
  /** A reply is on screen. */
  readonly hasReply: boolean;
};

export function coachMascotMood({ busy, typing, tone, justReplied, hasReply }: CoachMoment): MascotMood {
  if (busy) return 'think';
  if (hasReply && (tone === 'safety' || tone === 'error')) return 'concern';
  if (justReplied && tone === 'ok') return 'nod';
  if (typing) return 'curl';
  return hasReply ? 'idle' : 'wave';
}

/** His mood at a stop of the guided tour, or in its offer and its end. */
export const tourMascotMood = (stopId: string): MascotMood => TOUR_MOODS.get(stopId) ?? 'wave';

const TOUR_MOODS: ReadonlyMap<string, MascotMood> = new Map([
  ['home', 'wave'],
  ['askKivo', 'think'],
  ['train', 'idle'],
  ['food', 'nod'],
  ['progress', 'idle'],
  ['you', 'wave'],
  ['offer', 'wave'],
  ['finish', 'cheer'],
]);

/** Between two sets he gets ready with the user. */
export const restMascotMood = (secondsLeft: number): MascotMood => (secondsLeft <= 10 ? 'curl' : 'idle');

export const MASCOT_TAP_REACTIONS = Object.freeze(['cheer', 'wave', 'curl'] as const);

/** What he answers a tap with, never what he is doing already. Taps are counted from 1. */
export function tapReaction(current: MascotMood, taps: number): MascotMood {
  const others = MASCOT_TAP_REACTIONS.filter((mood) => mood !== current);
  return others[taps % others.length] ?? current;
}

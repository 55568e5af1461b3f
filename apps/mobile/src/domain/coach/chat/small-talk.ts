/*
 * Answers messages that ask for nothing, such as thanks, greetings and jokes. smallTalkIn tries
 * the patterns on the whole message and then on two halves of a short one. Where it finds nothing,
 * answerToTalk asks talkHeard for a label and translates it through HEARD. Either way the result
 * is a key of SMALL_ANSWERS, which holds the reply in Arabic and English; without a key the caller
 * gets undefined and the message stays open for other readers.
 */
import type { LocalizedText } from '@velmo/contracts';
import { SMALL_TALK, type SmallTalk } from './small-talk-words';
import { talkHeard } from './wishes/meaning';

/**
 * The first fitting pair gives the name, so the order of SMALL_TALK counts. The patterns carry no
 * global flag, so testing them again and again leaves no position behind.
 */
const inOne = (message: string): SmallTalk | undefined =>
  SMALL_TALK.find(([, words]) => words.test(message))?.[0];

/** What a folded message says where it asks for nothing; of "hi coach, how are you" the second is answered. */
export function smallTalkIn(message: string): SmallTalk | undefined {
  // The whole message goes first, since a phrase that fits as it stands must not be cut apart. It
  // also has no limit of length.
  const whole = inOne(message);
  // "Have I finished today's workout?"
  if (whole === 'finished' && /[?؟]/.test(message)) return undefined;
  const words = message.trim().split(/\s+/);
  if (whole || words.length > LONGEST_TALK) return whole;
  // Tries each gap between two words, from the left. "hi coach, how are you" is cut after "hi":
  // the rest fits "wellbeing", as "coach, " may stand before a phrase, and "hi" fits "greeting",
  // so "wellbeing" is returned. A single word has no gap and the loop doesn't run.
  for (let end = 1; end < words.length; end += 1) {
    const second = inOne(words.slice(end).join(' '));
    // Both halves must be small talk; otherwise "hi" would hide the request that follows it.
    if (second && inOne(words.slice(0, end).join(' '))) return second;
  }
  return undefined;
}
/**
 * Counted in words: a message of eight is still cut, at up to seven places, and one of nine counts
 * just as a whole.
 */
const LONGEST_TALK = 8;

/** Small talk that only the examples know; nobody is led anywhere for it. */
export type HeardTalk =
  'hello' | 'joke' | 'luck' | 'feast' | 'self' | 'glad' | 'weary' | 'laughed' | 'banter';

/** By the ends of their labels in `data/wishes`. */
const HEARD: Readonly<Record<string, SmallTalk | HeardTalk>> = {
  hello: 'hello',
  ok: 'sorry',
  ...{ thanks: 'thanks', bye: 'bye', praise: 'praise', joke: 'joke', luck: 'luck', feast: 'feast' },
  misread: 'misread',
  ...{ self: 'self', glad: 'glad', weary: 'weary', laughed: 'laughed', banter: 'banter' },
};

/** The answer to what asks for nothing; undefined where a message isn't surely small talk. */
export function answerToTalk(message: string): LocalizedText | undefined {
  // The patterns win over the examples, which are asked only when no pattern fits. A label without
  // an entry in HEARD leaves no talk and so no answer. Label and answer may differ in name: "ok"
  // gets the answer of "sorry".
  const talk = smallTalkIn(message) ?? HEARD[talkHeard(message) ?? ''];
  return talk && SMALL_ANSWERS[talk];
}

/**
 * The "weary" answer quotes a sentence for the user to type and promises a lighter workout for it,
 * so its wording hangs on what the chat understands.
 */
export const SMALL_ANSWERS: Readonly<Record<SmallTalk | HeardTalk, LocalizedText>> = {
  thanks: { ar: 'العفو! أنا هنا لو احتجت حاجة.', en: "You're welcome! I'm here if you need anything." },
  greeting: { ar: 'أهلاً! أساعدك في إيه؟', en: 'Hi! Tell me what you need.' },
  wellbeing: { ar: 'تمام، الحمد لله. نبدأ بإيه؟', en: 'All good, thanks. Where shall we start?' },
  who: {
    ar: 'أنا كيفو، مدرب جوه التطبيق، مش إنسان. بساعدك في التمرين والأكل.',
    en: "I'm Kivo, a coach inside the app, not a person. I help with training and food.",
  },
  praise: { ar: 'كلامك يفرّح! أنا هنا وقت ما تحتاجني.', en: "That's kind! I'm here whenever you need me." },
  bye: { ar: 'سلام! أشوفك في التمرين الجاي.', en: 'Bye! See you at your next workout.' },
  sorry: { ar: 'ولا يهمك. أنا هنا لو احتجت حاجة.', en: "No problem. I'm here if you need anything." },
  misread: {
    ar: 'حقك عليّا. قولها بطريقة تانية، وحاجة واحدة كل مرة.',
    en: 'Sorry about that. Try other words, one thing at a time.',
  },
  offline: {
    ar: 'التمرين وتسجيل الأكل والردود دي شغّالة من غير نت. الـAI والمزامنة محتاجين نت.',
    en: 'Training, logging food and these answers work offline. AI and sync need a connection.',
  },
  finished: {
    ar: 'عاش! ارتاح شوية واشرب مية. أشوفك في التمرين الجاي.',
    en: 'Well done! Take a rest and have some water. See you at your next workout.',
  },
  yes: { ar: 'تمام. أساعدك في إيه؟', en: 'Great. Tell me what you need.' },
  hello: { ar: 'أهلاً بيك! كله تمام هنا. نبدأ بإيه؟', en: 'Hi! All good here. Where shall we start?' },
  joke: {
    ar: 'أنا في العدّ أشطر مني في النكت. قول انت النكتة، والتمرين عليّا.',
    en: "I'm better at counting reps than at jokes. You tell the jokes, I'll plan the workouts.",
  },
  luck: { ar: 'ربنا معاك! خد نفس هادي، انت قدها.', en: 'Good luck! Take a deep breath. You can do this.' },
  feast: { ar: 'وانت بألف خير!', en: 'Thank you, you too!' },
  self: {
    ar: 'أنا كيفو، مدرب جوه التطبيق، مش إنسان: لا باكل ولا بنام ولا بتعب، فأنا موجود في أي وقت. وانت، أخبارك إيه؟',
    en: "I'm Kivo, a coach inside the app, not a person: I don't eat, sleep or get tired, so I'm always here. How are you?",
  },
  laughed: {
    ar: 'عاش! ده تعب يفرّح. ارتاح كويس، والتكسير غالباً بيروح في يومين أو تلاتة.',
    en: "Well done, that's the good kind of tired! Rest well: sore muscles are usually fine again in 2 or 3 days.",
  },
  banter: { ar: 'ضحّكتني! أنا هنا لو احتجت حاجة.', en: "Haha, good one! I'm here if you need anything." },
  glad: { ar: 'حلو أوي! فرحتلك.', en: "That's great! I'm happy for you." },
  weary: {
    ar: 'يوم تقيل، وحقك تتضايق. مش لازم تمرين جامد النهارده: قولّي «طاقتي قليلة النهارده» وأنا أخففه.',
    en: "That's a lot for one day. Today's workout doesn't have to be hard: say “I'm tired today” and I'll make it lighter.",
  },
};

/** A yes counts only where one sees what it is for. */
export const YES_IS_BELOW: LocalizedText = {
  ar: 'شوف الأول هيتغيّر إيه، وبعدها دوس «موافق» تحت التعديل. مفيش حاجة بتتغيّر قبل كده.',
  en: 'Look at the change first, then tap “Confirm” under it. Nothing changes before that.',
};

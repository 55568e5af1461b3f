import type { LocalizedText } from '@velmo/contracts';

export type SmallTalk = 'thanks' | 'greeting' | 'yes';

/** The whole message, with a name or a word of friendship after it. */
const only = (words: string): RegExp =>
  new RegExp(
    `^\\s*(?:(?:تمام|حلو|جميل|كده احسن|great|perfect|nice|ok|cool),? )?(?:${words})(?:\\s+(?:يا\\s+)?(?:كابتن|كوتش|كيفو|جدا|اوي|كتير|coach|kivo|so much|a lot|man))*[\\s!.،]*$`,
    'u',
  );

const WORDS: readonly (readonly [SmallTalk, RegExp])[] = [
  ['thanks', only('شكرا(?: ليك| لك)?|متشكر(?:ين)?|تسلم(?: ايدك)?|الله يخليك|thanks?(?: you)?|thx|ty')],
  [
    'greeting',
    only(
      'اهلا|هاي|سلام(?: عليكم)?|السلام عليكم|صباح الخير|مساء الخير|ازيك|hi|hello|hey|good (?:morning|evening)',
    ),
  ],
  [
    'yes',
    only('موافق|ايوه|اه|تمام|ماشي|اوك(?:ي)?|طبق(?:ه)?|yes|yep|ok(?:ay)?|sure|confirm|do it|sounds good'),
  ],
];

/** What a folded message says where it asks for nothing. */
export const smallTalkIn = (message: string): SmallTalk | undefined =>
  WORDS.find(([, words]) => words.test(message))?.[0];

export const SMALL_ANSWERS: Readonly<Record<SmallTalk, LocalizedText>> = {
  thanks: { ar: 'العفو! أنا هنا لو احتجت حاجة.', en: "You're welcome! I'm here if you need anything." },
  greeting: { ar: 'أهلاً! قولّي محتاج إيه.', en: 'Hi! Tell me what you need.' },
  yes: { ar: 'تمام. قولّي محتاج إيه.', en: 'Great. Tell me what you need.' },
};

/** A yes counts only where one sees what it is for. */
export const YES_IS_BELOW: LocalizedText = {
  ar: 'دوس «موافق» تحت التعديل. كده بتشوف هيتغيّر إيه قبل ما يتغيّر.',
  en: 'Press “Confirm” under the change. That way you see what changes before it does.',
};

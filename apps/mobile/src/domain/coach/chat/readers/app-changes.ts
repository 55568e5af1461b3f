/*
 * Reads lasting changes to the app and the training out of a chat message, each reader giving
 * undefined when the message isn't for it. A finding carries the lines to show and, where
 * something is to change, a draft that waits for the user's agreement. The readers build on what
 * was found before them: CrossFit and powerlifting add to the settings draft instead of replacing
 * it. CrossFit must be read before powerlifting, which gives way once a style switch is marked.
 */
import { type LocalizedText, remembered, resolveTrainingStyle } from '@velmo/contracts';
import { describeStyleChange } from '../../lines/settings-lines';
import { interpretActionRequests } from '../actions/interpret-action-requests';
import { interpretCrossfitRequest } from '../crossfit/interpret-crossfit';
import type { CoachSettingsDraft } from '../local-result';
import { interpretPowerliftingRequest } from '../powerlifting/interpret-powerlifting';
import { COMMAS, type Finding, type Found, heardIn, joinTexts, type Message, type Reader } from '../reading';
import { interpretSettingsRequest } from '../settings/settings-request';
import type { PairedLines } from '../specialists';
import { CALISTHENICS_WORDS } from '../style-words';

/** Reminders, food goals, training days, places and the like. */
export const readAppActions: Reader = ({ wishes, profile, now, context: { actionState, weekend } }) => {
  // Goes by all the wishes, and passes on what it didn't use for later readers.
  const actions = interpretActionRequests(wishes, { profile, now, weekend, state: actionState?.() });
  return actions ? { actions, remaining: actions.remaining, lines: actions.lines } : undefined;
};

/** Several readers and wishes ask the same of one message. */
const settingsIn = remembered((message: Message, heard: string) =>
  interpretSettingsRequest(heard, message.profile, knownOf(message)),
);
const powerliftingIn = remembered((message: Message, heard: string) =>
  interpretPowerliftingRequest(heard, message.profile, {
    ...knownOf(message),
    ...(message.context.unit && { unit: message.context.unit }),
  }),
);

/** What every workout is made of: style, extras, variety, tempo. */
export const readTrainingSettings: Reader = (message, { remaining }) => {
  if (remaining === '') return undefined;
  const settings = settingsIn(message, remaining);
  // Who lifts weights tells how strong they are, and wants no other way to train.
  const isClaim = settings?.change.calisthenics?.levels && !CALISTHENICS_WORDS.test(remaining);
  // Drops the whole draft, not just the levels, when somebody who lifts weights only tells what
  // they can do.
  if (!settings || (isClaim && resolveTrainingStyle(message.profile) === 'weightlifting')) return undefined;
  return { settings, remaining: settings.remaining, lines: [settingsLine(settings)] };
};

export function settingsLine({ lines }: Pick<CoachSettingsDraft, 'lines'>): LocalizedText {
  const { ar, en } = joinTexts(lines, COMMAS);
  return { ar: `إعداداتك هتتغيّر بعد موافقتك: ${ar}.`, en: `Once you confirm, your settings change: ${en}.` };
}

export const readCrossfit: Reader = (message, found) => {
  const { profile, now, context } = message;
  const current = context.wod?.() ?? null;
  const answer = interpretCrossfitRequest(heardIn(message, found), profile, { now, current });
  if (!answer) return undefined;
  const lines = paired(answer);
  // An empty change means that the message only asked something.
  if (Object.keys(answer.change).length === 0) return answered(lines, found);
  return { lines, switchesStyle: true, settings: withSettings(found, { crossfit: answer.change }, lines) };
};

export const readPowerlifting: Reader = (message, found) => {
  // A message is about the one or the other.
  if (found.switchesStyle) return undefined;
  // "A powerlifting meet in May" names the style and the meet at once.
  const isNewStyle = found.settings?.change.style === 'powerlifting';
  // The settings reader may have used up the words that name the style, so the full wishes are
  // read again to find the meet in them.
  const heard = isNewStyle ? message.wishes : heardIn(message, found);
  const answer = powerliftingIn(message, heard);
  if (!answer) return undefined;
  const { change, clear, style, answerOnly } = answer;
  // Without a named style or a plain question, the words count only for those who already train
  // powerlifting.
  if (!style && !answerOnly && resolveTrainingStyle(message.profile) !== 'powerlifting') return undefined;
  const lines = paired(answer);
  // Stays false when there is nothing to set. Spreading false adds no key, and the check below can
  // use it as a flag.
  const set = Object.keys(change).length > 0 && { set: change };
  const cleared = clear.length > 0 && { clear: [...clear] };
  if (!set && !cleared) return answered(lines, found);
  // A style that the settings already change is neither set nor announced a second time.
  const newStyle = found.settings?.change.style ? undefined : style;
  return {
    lines,
    switchesStyle: true,
    settings: withSettings(
      found,
      { powerlifting: { ...set, ...cleared }, ...(newStyle && { style: newStyle }) },
      newStyle ? [describeStyleChange(newStyle), ...lines] : lines,
    ),
  };
};

/** An answer such as a score ends the reading, unless something else is to change. */
const answered = (lines: readonly LocalizedText[], { settings }: Found): Finding =>
  settings ? { lines } : { lines, kind: 'explain' };

/**
 * On the same key the new change wins, while earlier lines stay in front. What remains to be read
 * is taken from the earlier draft if there is one.
 */
const withSettings = (
  { settings, remaining }: Found,
  change: CoachSettingsDraft['change'],
  lines: readonly LocalizedText[],
): CoachSettingsDraft => ({
  change: { ...settings?.change, ...change },
  remaining: settings?.remaining ?? remaining,
  lines: [...(settings?.lines ?? []), ...lines],
});

const knownOf = ({ now, context: { events, equipment } }: Message) => ({
  now,
  ...(events && { events }),
  ...(equipment && { equipment }),
});

/**
 * Pairs the lines by position. With two Arabic lines and one English, the second shows its Arabic
 * text in both languages; surplus English lines are dropped.
 */
const paired = ({ ar, en }: PairedLines): LocalizedText[] =>
  ar.map((line, place) => ({ ar: line, en: en[place] ?? line }));

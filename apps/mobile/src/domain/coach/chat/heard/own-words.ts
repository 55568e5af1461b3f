/*
 * Answers the texts that the app itself offers or quotes by looking them up word for word. Two
 * maps are built once, when the module loads, with folded texts as keys: `OWN` leads to what a
 * text does, `IN_STANDARD` from Standard Arabic back to Egyptian. `OWN` holds just the Egyptian
 * and English wording, so a differing Standard Arabic text is found only after `ownWordsIn` has
 * turned it back.
 */
import type { LocalizedText } from '@velmo/contracts';
import { neutralArabic } from '@velmo/localisation';
import { resolveTrainingFormula } from '@velmo/training-engine';
import { plainWhy, WHY_CATALOG, WHY_IDS } from '../../../guide/why-catalog';
import { COACH_PROMPTS, type PromptedAction, promptTo } from '../../prompts';
import { otherFoodRequest } from '../actions/food-requests';
import { EXAMPLES, EXERCISE_EXAMPLES, QUOTED } from '../examples';
import { foldMessage } from '../fold-message';
import { eased } from '../formula/formula-changes';
import { formulaBecomes } from '../readers/formula';
import { explained } from '../readers/questions';
import { allWorkoutsLast } from '../readers/schedule';
import type { Message } from '../reading';
import { adjusted } from './adjusted';
import { detailsOf } from './details';
import { howLongCareTakes } from './subjects/care-program';
import { fed } from './subjects/food';
import { engineSays } from './subjects/program';
import type { Done } from './wish';
import { wishWith } from './wishes';

type Does = (message: Message) => readonly (Done | undefined)[];

/**
 * The English button text serves for both languages, so the request doesn't depend on what was
 * typed.
 */
const MORE_PROTEIN = foldMessage(promptTo('moreProtein').en);

function easierProgram({ profile, now }: Message): Done {
  const formula = resolveTrainingFormula(profile, now);
  return formulaBecomes(eased(formula), formula);
}

function promptedBy(action: PromptedAction, message: Message): Done | undefined {
  switch (action.kind) {
    case 'focus':
      return adjusted('focusMuscle', message, { muscles: [action.muscle], weeks: action.weeks });
    case 'heavyAndLightDays':
      return formulaBecomes({ repUndulation: true });
    case 'moreProtein':
      return fed(message, (nutrition) => otherFoodRequest(MORE_PROTEIN, nutrition));
    case 'halfAnHour':
      // All workouts become 30 minutes long only where `howLongCareTakes` gives nothing.
      return howLongCareTakes(message.profile) ?? allWorkoutsLast(30);
    case 'easier':
      return easierProgram(message);
    case 'nextBlock':
      // A fixed English phrase goes in, whichever language the button was in.
      return engineSays('plan my next block', message);
    case 'recalibrate':
      return engineSays('recalibrate', message);
  }
}

const ALL_EXAMPLES = [...QUOTED, ...EXERCISE_EXAMPLES, ...EXAMPLES.flatMap(({ requests }) => requests)];

/** What the app's own buttons put into the composer, or its texts quote, word for word, with what most of them name. */
const OWN_WORDS: readonly { readonly text: LocalizedText; readonly does?: Does }[] = [
  ...WHY_IDS.map((id) => ({ text: WHY_CATALOG[id].title, does: () => [explained(plainWhy(id))] })),
  ...ALL_EXAMPLES.map((example) => ({
    text: example,
    ...(example.wishes.length > 0 && {
      // An example without wishes gets no `does`: it stays out of `OWN`, but `IN_STANDARD` still
      // knows it.
      does: (message: Message) =>
        example.wishes.map((id) => wishWith(id)?.does(detailsOf(message), message, id)),
    }),
  })),
  ...COACH_PROMPTS.map((prompt) => ({
    text: prompt,
    does: (message: Message) => [promptedBy(prompt.does, message)],
  })),
];

/**
 * Where two texts fold alike the later entry wins, so a button outranks an example, and an example
 * a screen title.
 */
const OWN: ReadonlyMap<string, Does> = new Map(
  OWN_WORDS.flatMap(({ text: { ar, en }, does }) =>
    does ? [ar, en].map((text) => [foldMessage(text), does] as const) : [],
  ),
);

const IN_STANDARD: ReadonlyMap<string, string> = new Map(
  OWN_WORDS.map(({ text: { ar, en } }) => [foldMessage(neutralArabic(ar, en)), ar]),
);

/** The app's own words in Egyptian, where somebody reads them in Standard Arabic; any other message as it is. */
export const ownWordsIn = (message: string): string => IN_STANDARD.get(foldMessage(message)) ?? message;

/** What comes of a message that is the app's own; undefined for all that people write themselves. */
export function doneForOwnWords(message: Message): readonly Done[] | undefined {
  // `message.text` has to be folded already, as the keys are; `ownWordsIn` folds for itself.
  const done = OWN.get(message.text)?.(message);
  // All or nothing: if one of an example's two wishes comes to undefined, the other is dropped too
  // and the caller gets undefined.
  return done?.every((each) => each !== undefined) ? done : undefined;
}

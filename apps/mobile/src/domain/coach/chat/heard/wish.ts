/*
 * A new wish needs
 * - examples in `data/wishes`: some 50 lines, in Egyptian, Gulf and Standard Arabic, Latin letters and English, each with
 *   the wish's name and a tab before it,
 * - a record with that name among `ids` in `subjects/`: what it reads out of a message, and what comes of it.
 *
 * A question with one answer for everybody needs no record: its examples are called "talk:ask:" and a name, under which
 * the answer stands in `subjects/common-questions.ts`.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { Reading } from '../actions/reading';
import type { Finding, Message } from '../reading';
import type { Detail, Details } from './details';

/** What comes of a wish: a finding as the readers make them, and requests for changes of the app's settings. */
export type Done = Finding & {
  readonly asks?: Reading;
  /** The message names a thing without saying which way it is to go. */
  readonly isGuess?: boolean;
};

export type Wish = {
  /** The labels of its examples in `data/wishes`. */
  readonly ids: readonly string[];
  /** What he calls it when he has to ask which one is meant. */
  readonly name: LocalizedText;
  readonly uses: readonly Detail[];
  /** Without one of these it is less likely meant. */
  readonly needs?: Detail;
  /** Who tells how they are gives reasons, of which none has to be acted on. */
  readonly isTold?: boolean;
  readonly does: (details: Details, message: Message, id: string) => Done | undefined;
  /** Where "no" asks for a change itself. */
  readonly turnedDown?: ((message: Message, id: string) => Done | undefined) | undefined;
};

/** `does` can read only what the wish `uses`, so nothing of a message is used without being accounted for. */
export const wish = <Used extends Detail>(record: {
  readonly ids: readonly string[];
  readonly name: LocalizedText;
  readonly uses: readonly Used[];
  readonly needs?: Used;
  readonly isTold?: boolean;
  readonly does: (details: Pick<Details, Used>, message: Message, id: string) => Done | undefined;
  readonly turnedDown?: Wish['turnedDown'];
}): Wish => record;

/** He heard that all is to stay. */
export const KEPT: Done = {
  kind: 'explain',
  lines: [{ ar: 'تمام، مش هغيّر حاجة.', en: 'All right, nothing changes.' }],
};

/** Several changes of the program as one; undefined when there is none. */
export function allOf(all: readonly Done[]): Done | undefined {
  const [first, ...others] = all;
  if (!first || others.length === 0) return first;
  const adjustments = all.flatMap(({ patch }) => patch?.programAdjustments ?? []);
  const endIds = adjustments.flatMap((each) => each.endIds ?? []);
  return {
    ...first,
    patch: {
      ...Object.assign({}, ...all.map(({ patch }) => patch)),
      programAdjustments: {
        add: adjustments.flatMap(({ add = [] }) => add),
        ...(endIds.length > 0 && { endIds }),
      },
    },
    lines: all.flatMap(({ lines = [] }) => lines),
  };
}

export const question = (ar: string, en: string): Done => ({ kind: 'clarify', clarification: { ar, en } });

const HEARD_IN = '@';

/** The id of a wish together with the part of a message that it was heard in. */
export const idWithPart = (wish: string, part: string): string => `${wish}${HEARD_IN}${part}`;

/** Both of them again; no part where the wish was heard in all of the message. */
export function wishAndPart(id: string): { readonly wish: string; readonly part: string | undefined } {
  const [wish = id, ...part] = id.split(HEARD_IN);
  return { wish, part: part.length > 0 ? part.join(HEARD_IN) : undefined };
}

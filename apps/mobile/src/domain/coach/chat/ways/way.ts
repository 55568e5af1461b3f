import type { Understood } from '../heard/understand';
import type { Option } from '../heard/wished';
import type { Found, Message } from '../reading';

/** What every way of reading may know of a message. */
export type Asking = {
  readonly typed: string;
  readonly message: Message;
  /** Without what is only told around its wishes. */
  readonly asked: Message;
  /** What the examples make of it; undefined where the tables know it word for word. */
  readonly heard: Understood | undefined;
};

/** How a message was read. */
export type Read = {
  readonly found: Found;
  /** As typed: the parts that nothing came of. */
  readonly open?: readonly string[];
  /** What it may mean, where nobody can be sure. */
  readonly options?: readonly Option[];
  /** What is near to what was done. */
  readonly rivals?: readonly Option[];
  /** The wishes that it was found by. */
  readonly ids?: readonly string[] | undefined;
  /** Only one of them can be done: he has to know which. */
  readonly areAtOdds?: boolean | undefined;
  /** Its answer is to all that was said. */
  readonly isWhole?: boolean;
  /** Only a table made a change of its words, of which the examples know nothing. */
  readonly isGuess?: boolean;
  /** It tells what isn't eaten, and asks a question beside it: nothing else can be meant. */
  readonly isSure?: boolean;
  /** The tables read it, which tell by themselves what they have used. */
  readonly isWordByWord?: boolean;
};

/** One way to read a message; undefined where it knows nothing of it. */
export type Way = (asking: Asking) => Read | undefined;

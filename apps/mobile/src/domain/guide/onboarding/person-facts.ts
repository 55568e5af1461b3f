import type { ChooseText } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';

/** A fact about the user that makes weights and calories more accurate. */
export type PersonFact = 'name' | 'age' | 'sex' | 'height' | 'weight';

export function missingProfileFacts({
  identity,
  profile,
  bodyFacts,
  bodyweights,
}: Pick<AppState, 'identity' | 'profile' | 'bodyFacts' | 'bodyweights'>): PersonFact[] {
  const known: Readonly<Record<PersonFact, unknown>> = {
    name: identity?.firstName,
    age: profile.birthYear,
    sex: bodyFacts?.sex,
    height: bodyFacts?.heightCm,
    weight: bodyweights.length,
  };
  return (Object.keys(known) as PersonFact[]).filter((fact) => !known[fact]);
}

type Named = Pick<AppState, 'identity'>;

/** The name as the user wrote it, or "Captain". The chooser picks the text of the user's language. */
export const greetingName = ({ identity }: Named, text: ChooseText): string =>
  identity?.firstName || text('كابتن', 'Captain');

/** What a friend would call the user: "Sara" of "Sara Ahmed", and "عبد الرحمن" in one piece. */
export function userFirstName({ identity }: Named): string | undefined {
  const words = identity?.firstName?.trim().split(/\s+/) ?? [];
  const last = words.findIndex((word, place) => !leadsOn(word, place));
  return words.slice(0, last < 0 ? words.length : last + 1).join(' ') || undefined;
}

/** Whether a word is only the beginning of a name. An article is that inside a name alone: "Al" may be somebody. */
const leadsOn = (word: string, place: number): boolean =>
  BEGINNINGS.has(word.toLowerCase()) || (place > 0 && ARTICLES.has(word.toLowerCase()));

const BEGINNINGS: ReadonlySet<string> = new Set(
  'عبد أبو ابو أم ام ابن abd abdel abdul abdal abdol abu abou abo umm um om ibn'.split(' '),
);
const ARTICLES: ReadonlySet<string> = new Set('ال el al ul'.split(' '));

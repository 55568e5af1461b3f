import { builtInPictures } from './built-in-pictures.mjs';
import { chatDangers, chatWishes } from './chat-wishes.mjs';
import { chatWords } from './chat-words.mjs';
import { exerciseCatalog } from './exercise-catalog.mjs';
import { foodDatabase } from './food-database.mjs';
import { languageNames } from './language-names.mjs';
import { languagePacks } from './language-packs.mjs';

/**
 * What `generate.mjs` runs, in this order: a generator may read what one above it wrote. Each has
 * - a `name`, which is also its file's,
 * - `takes`, if somebody would wonder what takes so long: those below it don't wait for it, and can't read what it writes,
 * - `inputs()`, the files that it reads, as paths from the project's root,
 * - `make()`, which gives the texts or bytes to write, by path.
 *
 * What they write isn't in git: give new files `.generated.` in their name, or a line in `.gitignore`.
 */
export const GENERATORS = [
  builtInPictures,
  languageNames,
  exerciseCatalog,
  foodDatabase,
  chatWords,
  languagePacks,
  chatWishes,
  chatDangers,
];

/** Those that most tests and checks need, which needn't wait for the chat. */
export const QUICK = GENERATORS.filter(({ takes }) => !takes);

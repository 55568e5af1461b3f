import { EQUIPMENT, normalizeSearch } from '@velmo/exercise-catalog';

const SHORTEST_NAME = 4;
/** They name no single item. */
const GENERAL_NAMES: ReadonlySet<string> = new Set([
  'machine',
  'equipment',
  'جهاز',
  'اجهزه',
  'other',
  'none',
]);

/** How people say it where the catalog is more exact. */
const NICKNAMES: Readonly<Record<string, readonly string[]>> = {
  dumbbells: ['dumbbell', 'dumbell', 'دامبل', 'دمبلز', 'دمبلات'],
  barbell: ['بار'],
  rack: ['rack', 'squat rack', 'راك'],
  smith_machine: ['smith', 'سميث'],
  cable: ['cable', 'كابل', 'كيبلات'],
  pulldown: ['pulldown', 'lat machine'],
  leg_press: ['ليج برس'],
  kettlebell: ['كيتل', 'كيتل بل'],
  bands: ['band', 'استيك', 'استك'],
  pec_deck: ['pec deck', 'بترفلاي'],
  elliptical: ['اليبتكال', 'اوربتراك'],
  treadmill: ['سير'],
  suspension_trainer: ['trx'],
};

type NamedItem = readonly [id: string, forms: readonly string[]];
let items: readonly NamedItem[] | undefined;

/** The equipment that a folded text names, in the order of the catalog. Names count as whole words. */
export function equipmentNamedIn(text: string): string[] {
  items ??= namedItems();
  const words = ` ${plainWords(text)} `;
  const named = items.flatMap(([id, forms]) => {
    const form = forms.find((each) => words.includes(each));
    return form === undefined ? [] : [{ id, form }];
  });
  // "Cable crossover" doesn't name the cable station too.
  const isPartOfOther = (form: string) =>
    named.some((other) => other.form !== form && other.form.includes(form));
  return named.filter(({ form }) => !isPartOfOther(form)).map(({ id }) => id);
}

const namedItems = (): NamedItem[] =>
  EQUIPMENT.filter(({ id }) => !id.startsWith('source_')).map(({ id, name }) => [
    id,
    [name.en, name.ar, id.replaceAll('_', ' ')]
      .map((form) => plainWords(normalizeSearch(form)))
      .filter((form) => form.length >= SHORTEST_NAME && !GENERAL_NAMES.has(form))
      .concat((NICKNAMES[id] ?? []).map(plainWords))
      .map((form) => ` ${form} `),
  ]);

/** "والدمبلز" and "dumbbells" without what is joined to them. */
const plainWords = (text: string): string =>
  text
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()
    .split(' ')
    .map((word) => word.replace(/^[وف]?[بلك]?ال(?=\p{L}{2})/u, '').replace(/(?<=[a-z]{3})s$/, ''))
    .join(' ');

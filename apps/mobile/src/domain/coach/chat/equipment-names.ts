import { EQUIPMENT, normalizeSearch } from '@velmo/exercise-catalog';
import { remembering } from './remembering';

const SHORTEST_NAME = 4;
const MOST_NAMED = 5;
/** Every place has them, or their names say too little. */
const UNNAMED: readonly string[] = ['bodyweight', 'bench', 'plates', 'wall'];

/** It names a place to lie on, and half of all exercises as well. */
export const BENCH = /(?<!\p{L})(?:bench(?! ?press)|(?:ال)?بنش(?! ?بر)|(?:ال)?مقعد)(?!\p{L})/u;

/** "An alternative with dumbbells", "عايز بديل بالدمبل": what is asked for is there. */
export const ASKED_WITH =
  /(?<!\p{L})(?:alternative|replacement|substitute|something|anything|option)(?: \p{L}+){0,3} (?:with|using|on)(?!\p{L})|(?<!\p{L})(?:بديل\p{L}*|حاجه|شي)(?: \p{L}+)? ب(?:ال)?\p{L}+/u;
/** "Barbell squats", "سكوات بالبار": an exercise, and what it is done with. */
export const KIT_OF_LIFT =
  /(?<!\p{L})(?:barbell|dumbbell|kettlebell|cable|smith(?: machine)?)(?= (?!(?:for|here|in|at|on|to|is|are|so|and|or|but|this|today|left|free|machine)(?!\p{L}))\p{L}+)|(?<=\p{L} )ب(?:ال)?(?:بار|دا?مبل\p{L}*|كيبل|كيتل ?بل|سميث)(?!\p{L})/u;

/** In words as `plainWords` leaves them, the longest names first. */
let knownNames: readonly (readonly [name: string, id: string])[] | undefined;

/** The equipment that a clause names, in the order of the catalog. An air bike is no bike, and who is tired no tire. */
export function equipmentIn(clause: string): string[] {
  let text = plainWords(clause);
  const found = new Set<string>();
  knownNames ??= allNames();
  for (const [name, id] of knownNames) {
    if (!text.includes(name)) continue;
    found.add(id);
    text = text.replaceAll(name, ' | ');
  }
  return EQUIPMENT.flatMap(({ id }) => (found.has(id) ? id : [])).slice(0, MOST_NAMED);
}

/** Names that people use and the catalog doesn't. */
const NICKNAMES: readonly (readonly [name: string, id: string])[] = [
  ['بار', 'barbell'],
  ['باربل', 'barbell'],
  ['bar', 'barbell'],
  ['طارات', 'plates'],
  ['بار عقله', 'pullup_bar'],
  ['دمبل', 'dumbbells'],
  ['دمبلين', 'dumbbells'],
  ['دومبل', 'dumbbells'],
  ['dumbells', 'dumbbells'],
  ['dumbell', 'dumbbells'],
  ['dumbels', 'dumbbells'],
  ['استك', 'bands'],
  ['باند', 'bands'],
  ['كيتل بل', 'kettlebell'],
  ['كيتل بيل', 'kettlebell'],
  ['كتل بل', 'kettlebell'],
  ['كيتلبل', 'kettlebell'],
  ['كيتل بول', 'kettlebell'],
  ['rings', 'gym_rings'],
  ['حلقات', 'gym_rings'],
  ['مسبح', 'pool'],
  ['حمام سباحه', 'pool'],
  ['بيسين', 'pool'],
  ['حبال مطاطيه', 'bands'],
  ['حبل مقاومه', 'bands'],
  ['حبال مقاومه', 'bands'],
  ['اشرطه مقاومه', 'bands'],
  ['شريط مقاومه', 'bands'],
  ['اساتك', 'bands'],
  ['مشايه', 'treadmill'],
  ['دامبل', 'dumbbells'],
  ['كابل', 'cable'],
  ['راك', 'rack'],
  ['راك دمبل', 'dumbbells'],
  ['dumbbell rack', 'dumbbells'],
  ['rack of dumbbells', 'dumbbells'],
  ['سكوات راك', 'rack'],
  ['راك سكوات', 'rack'],
  ['سحب', 'pulldown'],
  ['ليج برس', 'leg_press'],
  ['لق برس', 'leg_press'],
  ['اللق برس', 'leg_press'],
  ['مشايات', 'treadmill'],
  ['جهاز ضغط رجل', 'leg_press'],
  ['جهاز ضغط ارجل', 'leg_press'],
  ['جهاز ضغط صدر', 'chest_press'],
  ['جهاز ضغط كتف', 'shoulder_press'],
  ['جهاز ضغط اكتاف', 'shoulder_press'],
  ['استيك', 'bands'],
  ['جهاز مشي', 'treadmill'],
  ['rowing machine', 'rower'],
  ['rowing', 'rower'],
  ['جهاز تجديف', 'rower'],
  ['سير', 'treadmill'],
  ['سير مشي', 'treadmill'],
  ['سير ركض', 'treadmill'],
  ['سير كهربايي', 'treadmill'],
  ['دراجه ثابته', 'bike'],
  ['دراجه', 'bike'],
  ['عجله ثابته', 'bike'],
  ['عجله', 'bike'],
  ['exercise bike', 'bike'],
  ['تجديف', 'rower'],
];

function allNames(): (readonly [string, string])[] {
  const nicknames = NICKNAMES.map(([name, id]) => [plainWords(name), id] as const);
  return EQUIPMENT.filter(({ id }) => !UNNAMED.includes(id) && !id.startsWith('source_'))
    .flatMap(({ id, name }) =>
      [name.en, name.ar, id.replaceAll('_', ' ')].map(
        (each) => [plainWords(withoutRemark(each)), id] as const,
      ),
    )
    .filter(([name]) => name.trim().length >= SHORTEST_NAME)
    .concat(nicknames)
    .sort(([a], [b]) => b.length - a.length);
}

/** "Suspension trainer (TRX)" is called so without what stands in brackets. */
const withoutRemark = (name: string): string => name.replace(/\(.*\)/, '');

/** Each word between spaces, without its plural ending and without what Arabic joins to its beginning. */
function plainWords(text: string): string {
  const words = normalizeSearch(text).match(WORDS) ?? [];
  return ` ${words.map(plainWord).join(' ')} `;
}

const WORDS = /[\p{L}\p{N}]+/gu;
const plainWord = remembering((word) => word.replace(PREFIX, '').replace(PLURAL, ''));

/** "And" alone belongs to many a word that begins so. */
const PREFIX =
  /^(?:[وف]?(?:[بلك]?ال|لل)|[وب](?=دمبل|دامبل|بار|بنش|كيتل|است|عقله|كابل|عجله|دراجه|مشايه|تجديف))(?=\p{L}{3})/u;
const PLURAL = /(?<=[a-z]{2}[^s])s$|(?<=[ء-ي]{3})(?:ات|ز)$/u;

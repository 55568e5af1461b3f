/** The words that make a food haram, and before each list the words that only look like them. */
import { ARABIC_BACON, LIKE_ARABIC_BACON } from './diet-terms';
import { arabicWords, words } from './terms';

/**
 * Covers "non-alcoholic", "non alcoholic" and "nonalcoholic". It has to be taken out of a text
 * before `ALCOHOL` is tested, because that list holds "alcoholic", and a hyphen or space in front
 * counts as a border.
 */
const NON_ALCOHOLIC = 'non[- ]?alcoholic';
/**
 * Carries its own group, so that " mix" or a plural can follow whichever name matched. These names
 * are excused only next to `NON_ALCOHOLIC`; "margarita" by itself still counts as alcohol.
 */
const MOCKTAILS = '(?:pina colada|margarita|mojito|daiquiri|cocktail)';

/**
 * Names for which a `contains_alcohol` tag without a measured amount is not believed. It sets
 * aside the tag alone: the text of the food is still tested against `ALCOHOL` afterwards. The
 * space that ends the Arabic pattern keeps it from matching the beginning of a longer word.
 */
export const ALCOHOL_KEPT_NAME = [words('vinegar', NON_ALCOHOLIC), 'خل '];

/**
 * Order matters, since the first alternative that fits at a place wins. The mocktail patterns
 * stand before the bare `NON_ALCOHOLIC`; the other way round, "non-alcoholic margarita" would lose
 * only its first word and "margarita" would count. The vinegar pattern repeats its prefix, so "red
 * wine vinegar" goes in one piece: "red", "wine", then "vinegar". "Tiramisu without alcohol" is
 * likewise taken out with its dessert.
 */
export const LIKE_ALCOHOL = [
  words(
    `${MOCKTAILS}(?: mix)?,? ${NON_ALCOHOLIC}`,
    `${NON_ALCOHOLIC} ${MOCKTAILS}s?(?: mix)?`,
    'virgin (?:mojito|pina colada|margarita|daiquiri)s?',
    'scotch bonnets?|scotch eggs?|butterscotch|spirit vinegar',
    `${NON_ALCOHOLIC}|alcohol[- ]?free|(?:tiramisu )?without alcohol|sugar alcohols?`,
    'ginger beer|root beer|birch beer|ginger ales?|malt drinks?|malt beverages?',
    '(?:fruit|juice|shrimp|prawn|seafood) cocktail|cocktail sauce|cocktail mix, non',
    '(?:(?:red|white|rice|sherry|champagne|cider|malt|balsamic|wine)\\s+)*vinegar',
  ),
  'خالي[هة]? من الكحول|(?:تيراميسو )?بدون كحول|من غير كحول|غير كحولي',
  'خل (?:ال)?نبي[ذد]|بير[ةه] شعير|بيريل|مالتا',
];
/**
 * Tested on what `LIKE_ALCOHOL` leaves. The borders keep `gin` out of "ginger" and `rum` out of
 * "drumstick". Short Arabic words go through `arabicWords` for the same reason: "بيرة" must not be
 * found in "كبيرة", nor "خمر" in "مخمرة". The last line has no borders, so its words also match
 * inside longer ones.
 */
export const ALCOHOL = [
  words(
    'wines?|beers?|ales?|lagers?|stouts?|hard ciders?|spirits?|liquors?|liqueurs?|vodka|gin|rum|whiske?y|bourbon',
    'scotch|brandy|cognac|tequila|mezcal|sake|soju|mirin|shaoxing|marsala|sherry|vermouth|champagne|prosecco|cava',
    'sangria|kirsch|schnapps|ouzo|arak|raki|absinthe|mead|margarita|martini|mojito|daiquiri|cosmopolitan',
    'pina colada|mai tai|bloody mary|cape cod|cape codder|screwdriver|alcoholic|proof|tiramisu|rum ?baba',
    'baba au rhum|coq au vin|bourguignon|beer[- ]battered|drunken',
  ),
  'كحول(?!ي غير)',
  arabicWords('خمر', 'خمور', 'بير[ةها]', 'براندي', 'كونياك', 'وسك[يى]'),
  'نبي[ذد]|ويسك[يى]|[فڤ]ودكا|شا?مبانيا|تكيلا|تيراميسو',
];

/**
 * Used on printed ingredients only. "Turkey ham, salt" becomes " , salt", so `LISTED_PORK` finds
 * nothing; "ham, salt" is left as it is.
 */
export const LIKE_LISTED_PORK = [words('(?:turkey|beef|chicken) (?:ham|bacon)'), LIKE_ARABIC_BACON];
/**
 * The words that count as pork in a printed list of ingredients. Pepperoni and chorizo are not
 * among them. `isPork` judges a food's other evidence through `dietEvidence`, so a word added here
 * has no effect on names.
 */
export const LISTED_PORK = [words('pork|lard|porcine|bacon|ham|gammon'), 'خنزير', ARABIC_BACON];

/**
 * These phrases are not taken out of the text: one match clears all of its gelatin, the
 * `contains_gelatin` tag included. "Beef gelatin gummies" passes because "beef gelatin" matches,
 * although "gummies" is a gelatin word too. The source has to stand directly before the sweet or
 * the gelatin, so "beef pie with gelatin" clears nothing.
 */
export const HALAL_GELATIN = [
  words(
    '(?:halal|bovine|beef|fish|agar|pectin|vegan|plant[- ]based)[- ](?:gelatine?|jelly|gummies|marshmallows?)',
    'halal[- ]certified|cow[- ]foot|trotters?',
  ),
  'جيلاتين (?:بقري|حلال|سمك)|كوارع',
];
/**
 * Gelatin by its additive number, as labels print it. "E441" and "E 441" match, since `holds`
 * ignores case; a longer number such as "E4410" does not.
 */
export const GELATIN_ADDITIVE = words('e ?441');

/**
 * "Blood orange juice" is left with "juice" alone. Without this step the whole word "blood" would
 * make the fruit haram.
 */
export const LIKE_BLOOD = [words('blood oranges?')];
/**
 * The general "blood" also catches names that are not spelled out, such as "blood sausage".
 * "Bloody mary" doesn't match, because a letter follows; `ALCOHOL` holds that one.
 */
export const BLOOD = [words('black pudding|morcilla|boudin noir|blutwurst|blood')];

/**
 * Dishes, sweets and beans named after an animal. "Hot dogs" and "gummy bears" would otherwise
 * leave the words "dogs" and "bears" to be found. The Arabic pattern excuses sea snails and
 * shells, with room for one word between the snail and the sea, and its `\S*` takes the rest of
 * the last word along.
 */
export const LIKE_HARAM_ANIMAL = [
  words(
    '(?:hot|corn|chili|cheese|veggie|beef|turkey|chicken)[- ]?dogs?|bear claws?|gummy bears?|slim-a-bear|catfish',
    'horseradish|horse gram|turtle beans?|black turtle|chocolate turtles?|turtle candy|turtle cheesecake',
    'turtle brownies?|turtle sundae|whelks?|conchs?',
  ),
  '(?:حلزون (?:\\S+ )?|قواقع )(?:ال)?بحر\\S*',
];
/**
 * The last thing that `haramReason` tests, so a food that also holds pork, alcohol, gelatin or
 * blood is reported for that instead. The Arabic for horse and donkey counts only behind the word
 * for meat, while the stem "سلحف" covers the longer forms of turtle.
 */
export const HARAM_ANIMAL = [
  words(
    'frogs?|turtles?|terrapins?|snails?|escargots?|bears?|dogs?|cats?|raccoons?|o?possums?|squirrels?|beavers?',
    'muskrats?|alligators?|crocodiles?|snakes?|lizards?|iguanas?|donkeys?|mules?|horses?|horsemeat|rats?|monkeys?',
  ),
  'ضفدع|ضفادع|سلحف|حلزون|لحم حصان|لحم حمير|لحم حمار',
];

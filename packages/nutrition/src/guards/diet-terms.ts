/**
 * The words that show what a food holds, apart from the rules that weigh them. Terms are patterns of `words`; the
 * look-alikes beside them are taken out of a text before it is tested.
 */
import { arabicWords, words } from './terms';

/**
 * Kept as a bare pattern without word borders, so that it can be built into longer alternations.
 * It is put into `WHEAT_FREE_DISHES`, `GLUTEN_FREE_NAME` and `LIKE_WHEAT`, and a change here
 * reaches all three. One hyphen or space is required: "gluten-free" and "gluten free" match,
 * "glutenfree" does not.
 */
const GLUTEN_FREE = 'gluten[- ]free';

/**
 * A single string and not an array, because `MEATLESS` takes it as its first entry. `words` puts
 * the borders around the whole alternation, so "vegan" is found in "Vegan burger" but not in
 * "veganism".
 */
export const MEATLESS_NAME = words(
  'meatless',
  'imitation',
  'vegetarian',
  'veggie',
  'vegan',
  'plant[- ]based',
);

export const MEATLESS = [
  MEATLESS_NAME,
  words(
    'mock',
    'faux',
    'meat substitute',
    'textured vegetable',
    'soy[- ](?:burger|sausage|bacon|chicken|meat)',
  ),
];

/**
 * Dishes known by name to be made without wheat. Some hold a word that `WHEAT` lists, such as the
 * "rolls" of "summer rolls" or the "noodles" of "rice noodles"; others, such as "pho", hold none.
 * Accents are not folded when a pattern is matched, which is why "pao" and "pão" are both written
 * out.
 */
export const WHEAT_FREE_DISHES = words(
  'pho|kimbap|gimbap|maki|sushi|goi cuon|summer rolls?|rice paper|pad thai|tapioca crepe|rice noodles?',
  'rice vermicelli|bun cha|bun bo|bun rieu|pao de queijo|pão de queijo|kuih|faloodeh',
  `colombian empanada|empanada colombiana|${GLUTEN_FREE}`,
);
/**
 * Tests for the claim itself. Taking the phrase out through `LIKE_WHEAT` still leaves the "bread"
 * of "gluten-free bread" in the text, so a separate test of the name is what can tell that the
 * claim covers the whole food.
 */
export const GLUTEN_FREE_NAME = words(GLUTEN_FREE);

/**
 * Each phrase has to include the wheat word that it excuses, because only the matched text is
 * taken out. "Rice noodles with flour" loses "Rice noodles" and keeps "flour", which `WHEAT` then
 * finds. The optional part in brackets lets "cellophane (mung bean) noodles" go as one piece, and
 * `(?:skin or )?` does the same for "without skin or breading".
 */
export const LIKE_WHEAT = [
  words(
    `${GLUTEN_FREE}\\w*`,
    '(?:rice|corn|maize|chickpea|gram|besan|soy|potato|tapioca|cassava|sorghum|millet|teff|almond|coconut|banana|lentil|quinoa|buckwheat|arrowroot)[- ](?:noodles?|cakes?|vermicelli|paper|flour|crackers?|bread|pasta|tortillas?|chips|flakes|wraps?)',
    '(?:cabbage|sushi|vine leaf|grape leaf|grape leaves|kibbeh|lettuce|rice|summer|rice paper) rolls?',
    '(?:no|without|or) (?:skin or )?(?:breading|noodles|buns?|bread|crust|batter|coating)',
    'pancake syrup|pie filling|bunless',
    '(?:burger|hamburger|cheeseburger) (?:patty|patties)',
    '(?:cake|bread|frosting|baking|cake mix)(?: and frosting)? shortening',
    'corn pancakes?',
    '(?:yam|plantain|cassava|garri|gari)[- ](?:flour|couscous)',
    '(?:glass|cellophane|mung ?bean|bean thread|sweet potato|shirataki|kelp)(?: ?\\([^)]*\\))? noodles?',
  ),
];

/**
 * Whole words only, so plurals and compounds need entries of their own: "cakes" is not found
 * inside "cupcakes", because a letter touches it. The same rule keeps "buckwheat" from counting as
 * "wheat". Soy sauce and shoyu stand here because they are commonly brewed with wheat. Text should
 * lose its `LIKE_WHEAT` phrases first, or "rice flour" counts as flour.
 */
export const WHEAT = [
  words(
    'wheat|flour|breads?|burgers?|cheeseburgers?|hamburgers?|breaded|breading|buns?|rolls?|croissants?|cookies?',
    'crackers?|cakes?|cupcakes?|cheesecakes?|muffins?|biscuits?|pastry|pastries|pizzas?|pasta|spaghetti|macaroni',
    'lasagn[ae]|noodles?|couscous|bulgur|bulgr|burghul|freekeh|semolina|farina|seitan|pretzels?|waffles?|pancakes?',
    'crepes?|doughnuts?|donuts?|bagels?|pitas?|baklava|basbousa|kunafa|konafa|vermicelli|sandwich|sandwiches',
    'croutons?|rusks?|toast|wafers?|brownies?|pies?|dumplings?|churros?|battered|crumbs?|panko|phyllo|filo|fiteer',
    'feteer|sambousek|samosas?|hawawshi|koshari|kushari|schnitzel|tempura|graham|melba|ramen|udon|orzo|gnocchi',
    'ravioli|tortellini|empanadas?|calzones?|stuffing|roux|biscotti|scones?|danish|strudel|eclairs?|profiteroles?',
    'matzo|soy sauce|shoyu',
  ),
];
/**
 * Sources of gluten that `WHEAT` does not name. The list doesn't repeat the wheat words, so a test
 * for gluten of every kind needs both lists. The word borders keep "kale" from matching `ale`,
 * while "ginger ale" does match.
 */
export const GLUTEN = [words('barley|rye|malt|malted|beer|ale|lager|spelt|kamut|triticale')];

/**
 * Plant milks, nut butters and other phrases that hold a dairy word. "Peanut" needs its own entry
 * beside "nut", because the left border refuses a "nut" that follows a letter. Only the phrase
 * goes: "peanut butter and milk" keeps its "milk". "Custard apple" is listed here and in
 * `LIKE_EGG`, since "custard" stands in both `DAIRY` and `EGG`.
 */
export const LIKE_DAIRY = [
  words(
    '(?:coconut|almond|soya?|oat|rice|cashew|hemp|pea|plant|nut|vegan|non-?dairy|dairy-free)[- ](?:milks?|creams?|creamer|butter|yogh?urts?|cheeses?|ice creams?|drinks?|beverages?)',
    '(?:peanut|apple|nut|almond|cashew|sesame|cocoa|cacao|shea|seed|sunflower|pumpkin|soy|soynut|hazelnut|pistachio|macadamia|walnut|pecan|fruit|lemon)s? butter',
    'butter ?(?:beans?|nuts?|cup|head|scotch flavou?r)',
    'cream of tartar|cream soda|milk thistle|milkfish|coconut cream|custard apples?|bean ?curds?',
    'vegetable (?:ghee|shortening|butter)|samna nabati|cream of coconut|salad cream',
    'plant[- ]based (?:milks?|creamers?|drinks?)',
    '(?:cupua[cç]u|mango|kokum|illipe) butter',
  ),
];
/**
 * Spellings are covered inside the patterns: `yogh?urts?` takes "yogurt" and "yoghurts", and
 * `b[eé]chamel` takes the word with or without its accent. Compounds such as "buttermilk",
 * "milkshake" and "cheeseburger" are listed because the whole-word rule hides the "milk" or
 * "cheese" in them.
 */
export const DAIRY = [
  words(
    'milks?|cheeses?|cheeseburgers?|cheesecakes?|creams?|creamer|ice ?creams?|gelatos?|butter|buttered|buttermilk',
    'yogh?urts?|whey|caseinate|casein|ghee|samna|kefir|labneh|labne|paneer|ricotta|mozzarella|parmesan|cheddar|feta',
    'halloumi|custards?|b[eé]chamel|lattes?|cappuccinos?|macchiato|milkshakes?|dulce de leche|alfredo|tzatziki',
    'raita|kashk|areesh|quark|curds?|mascarpone|brie|gouda|camembert|queso|nougat',
  ),
];

/**
 * With a hyphen or a space, "egg-free" and "egg less" would leave a whole word "egg" for `EGG` to
 * find, so the claim is taken out as one piece. A garden egg is a kind of eggplant.
 */
export const LIKE_EGG = [
  words('egg[- ]?free|egg[- ]?less|vegan mayo|vegan mayonnaise|custard apples?|garden eggs?'),
];
/**
 * The right border keeps "eggplant" out, since a letter follows "egg". It also hides the egg in
 * closed compounds, so "eggnog" and "eggnoodles" have their own entries. Brioche, challah and
 * hollandaise are here because eggs belong to their usual recipes.
 */
export const EGG = [
  words(
    'eggs?|omelets?|omelettes?|mayo|mayonnaise|meringues?|custards?|aioli|quiche|frittatas?|shakshuka|eggnog',
    'hollandaise|b[eé]arnaise|eggnoodles?|brioche|challah|eclairs?',
  ),
];

/**
 * Oil and "soy-free" claims go before `SOY` is tested. The Arabic pattern has an optional word for
 * "bean" and an optional article, so "زيت صويا" and "زيت فول الصويا" are both taken out whole.
 */
export const LIKE_SOY = [words('soy oil|soybean oil|soy[- ]free'), 'زيت (?:فول )?(?:ال)?صويا'];
/**
 * The first pattern has a border on its left only, so "soybean", "soya" and "soymilk" all match
 * through "soy". The other Latin words need both borders. The Arabic word has none and is
 * therefore also found behind an article.
 */
export const SOY = [
  '(?<![A-Za-z0-9_])soy',
  words('tofu|tempeh|edamame|miso|natto|shoyu|tamari|teriyaki'),
  'صويا',
];
/** Oil holds no protein of the bean that it was pressed from. */
export const OIL_NAME = words('oils?|shortenings?|margarines?|mayonnaise|mayo');
/**
 * Stricter than `SOY` about the bare word: "soy milk" and "soy sauce" match, "soy flour" does not.
 * In return it knows "lecithin", which `SOY` finds only if "soy" stands in the text as well.
 */
export const SOY_NAME = words('soy sauce|tofu|soy milk|lecithin|miso|edamame');

/**
 * `baba ?gh?anou?sh` takes "baba ganoush", "babaghanoush" and "baba ghanosh" alike. The Arabic
 * pattern for tahini insists on its last letter, in either spelling, because "طحين" without it
 * means flour.
 */
export const SESAME = [
  words(
    'sesame|tahini|tahina|halawa tahiniya|hummus|houmous|humus|baba ?gh?anou?sh|mutabbal|mutabal|moutabal',
    "za'atar|zaatar|simit|semit|dukkah|duqqa|gomasio",
  ),
  'سمسم',
  'طحين[ةه]',
];

/**
 * Takes out phrases whose separate word "nuts" would match `TREE_NUT`, such as "tiger nuts" or
 * "corn nuts". It removes peanuts and groundnuts too, so a test with `PEANUT` has to read the text
 * as it was before this removal.
 */
export const LIKE_TREE_NUT = [
  words(
    'nut[- ]free|tiger ?nuts?|water ?chestnuts?|ground ?nuts?|butternut|nutmeg|coconuts?|doughnuts?|peanuts?',
    'corn ?nuts?|soy ?nuts?|grape-?nuts',
  ),
  'قرع (?:ال)?جوز',
];
/**
 * The general `nuts?` catches "mixed nuts", and pesto, granola and trail mix count because they
 * commonly hold nuts. The lookahead behind "جوز" lets walnut match but not coconut ("جوز هند") or
 * nutmeg ("جوز الطيب"). The one behind "فستق" leaves "فستق سوداني", a name for peanuts, to
 * `PEANUT`.
 */
export const TREE_NUT = [
  words(
    'almonds?|walnuts?|pecans?|cashews?|pistachios?|hazelnuts?|filberts?|macadamias?|brazil ?nuts?|pine ?nuts?',
    'pignoli|chestnuts?|pralines?|marzipan|nutella|pesto|baklava|dukkah|duqqa|frangipane|gianduja|nuts?|trail mix',
    'granola|amaretti',
  ),
  arabicWords('لوز', 'كاجو', 'بندق', 'جوز(?! ?(?:ال)?(?:هند|طيب))'),
  'عين الجمل',
  'فستق(?! سوداني)',
];
/**
 * Both Arabic names need their second word: "فول" alone is beans and "فستق" alone is pistachio.
 * The second name is the one that `TREE_NUT` refuses by its lookahead, so the two lists have to
 * change together.
 */
export const PEANUT = [words('peanuts?|groundnuts?|satay|goobers?'), 'فول سوداني', 'فستق سوداني'];
/**
 * `lupine?s?` covers "lupin", "lupine", "lupins" and "lupines". The Arabic word has no borders, so
 * it is also found behind an article.
 */
export const LUPIN = [words('lupine?s?|lupini|termes|tirmis'), 'ترمس'];

/**
 * "Vegan fish sauce" becomes " sauce", which leaves nothing for `FISH` to find.
 */
export const LIKE_FISH = [words('fish[- ]free|vegan fish')];
/**
 * "Catfish" and "swordfish" are listed because "fish" is not found inside a longer word; for the
 * same reason "shellfish" and "crayfish" don't count here. Caesar and Worcestershire stand for
 * sauces that are traditionally made with anchovies. The Arabic words form a bare alternation,
 * which works because `holds` and `without` join their patterns with `|`.
 */
export const FISH = [
  words(
    'fish|anchovy|anchovies|tuna|salmon|sardines?|cod|tilapia|mackerel|herring|caesar|worcestershire|bouri|feseekh',
    'fesikh|renga|sea ?bass|trout|halibut|haddock|pollock|catfish|swordfish|snapper|grouper|hamour|eel|caviar|roe',
    'surimi|bonito|dashi',
  ),
  'سمك|تونا|سردين|فسيخ|رنج[ةه]|بلطي|ماكريل|انشوجة',
];

/** Words for meat and seafood in the names of things that are neither. */
export const LIKE_MEAT = [
  words(
    '(?:no|without) meat',
    'kidney beans?|pigeon peas?|(?:coconut|nut|crab|lump|claw|lobster|clam|shrimp|mussel) meat',
    'buffalo (?:milk|mozzarella|wing sauce|sauce)|(?:hamburger|burger|hot ?dog) buns?',
    "(?:goat|sheep|buffalo|camel)(?:'?s)? (?:milk|cheese|yogh?urt)|(?:milk|cheese|yogh?urt), (?:goat|sheep|buffalo|camel)",
    'meat (?:substitute|analogue)s?|(?:duck|quail|goose|turkey) eggs?|bife de chorizo',
    "oyster (?:mushrooms?|cut|blade)|dove (?:(?:dark |milk )?chocolates?)|lamb'?s lettuce",
    'hamburger (?:pickles?|relish|seasoning)|turtle beans?',
  ),
  '\\(\\s*(?:edible )?meat\\s*\\)',
];
/**
 * Covers crustaceans and molluscs, snails and squid among them. The general word "seafood" counts
 * here although it may mean fish alone. `جمبر[يى]` accepts both ways of writing the last letter.
 */
export const SHELLFISH = [
  words(
    'shrimps?|prawns?|crabs?|lobsters?|crayfish|crawfish|clams?|mussels?|oysters?|scallops?|squid|calamari|octopus',
    'cuttlefish|whelks?|snails?|escargots?|langoustines?|krill|shellfish|seafood',
  ),
  'جمبر[يى]|كابوريا|استاكوزا|سبيط|كاليماري|بلح البحر|جندوفلي',
];
/**
 * Fish and shellfish together, but not the sum of `FISH` and `SHELLFISH`: it has no Arabic words,
 * no sauces, and lacks some animals, such as trout and crayfish. A word added to one of those
 * lists doesn't count here until it is added here too.
 */
export const SEAFOOD = [
  words(
    'fish|tuna|salmon|sardines?|anchovy|anchovies|shrimps?|prawns?|crabs?|lobsters?|clams?|mussels?|oysters?',
    'scallops?|squid|calamari|octopus|caviar|roe|whelks?|cuttlefish|jellyfish|snails?|escargots?|cod|tilapia',
    'mackerel|herring|feseekh|fesikh|renga|bouri|sea ?bass|seafood',
  ),
];
/**
 * "Ham" matches only as a word of its own, so "hamburger" has its own entry and "graham" stays
 * out. "Meatless" doesn't match `meats?` either, because a letter follows. Gelatin, lard and
 * tallow count as meat since they come from the animal's body. `p[aâ]t[eé]` takes "pate" and
 * "pâté".
 */
export const MEAT = [
  words(
    'beef|pork|ham|bacon|sausages?|salami|pepperoni|chorizo|hot ?dogs?|bratwurst|currywurst|boerewors|frankfurters?',
    'chicken|turkey|duck|goose|lamb|mutton|veal|goat|venison|rabbit|pigeon|dove|squab|quail|pheasant|meats?',
    'meatballs?|kofta|kebabs?|shawarma|liver|kidneys?|gelatin|lard|tallow|hamburgers?|cheeseburgers?|pastrami|corned',
    'jerky|gyros?|frog|turtle|emu|ostrich|bison|mortadella|luncheon|bologna|p[aâ]t[eé]|foie|kawarea|mombar|sogo2',
    'sujuk|sucuk|basterma|pastirma|hawawshi|kebda|kibda',
  ),
];

/**
 * Shared by `LIKE_PORK` and `PORK_FREE_NAME`. It is a bare alternation, so each use has to put it
 * in a group; without one, the name of the animal in front would belong to "ham" alone and a plain
 * "bacon" would match by itself.
 */
const CURED = 'ham|bacon|pepperoni|salami|chorizo|sausages?|hot ?dogs?|frankfurters?|bologna|pastrami';
/**
 * Takes out the animal together with the cured meat: "turkey bacon and ham" becomes " and ham",
 * and the ham is still found. "Bife de chorizo" is a cut of beef that only shares a word with the
 * sausage.
 */
export const LIKE_PORK = [
  words(
    `(?:turkey|beef|chicken|halal|veal|lamb|mutton|goat)[- ](?:${CURED}|bratwursts?|wursts?)`,
    'bife de chorizo|serrano (?:peppers?|chilis?|chiles?)',
  ),
];
/** The name of a sausage or ham that is made without pork. */
export const PORK_FREE_NAME = words(
  `(?:turkey|beef|chicken|halal|veal|lamb)[- ](?:${CURED}|mortadella|luncheon)`,
  '(?:ham|bacon|salami|pepperoni|sausages?) (?:of |from )?(?:turkey|beef|chicken)',
);
/**
 * Names what is pork unless it says otherwise. "Sausage", "salami" and "hot dog" are absent, so
 * those words alone don't make a food pork. `LIKE_PORK` has to be taken out first, or "beef
 * pepperoni" matches through its second word.
 */
export const PORK = [
  words(
    'pork|pigs?|swine|ham|gammon|bacon|pepperoni|chorizo|prosciutto|pancetta|lard|bratwurst|currywurst|boerewors|carnitas|char ?siu',
    'lechon|chicharr[oó]n(?:es)?|spareribs?|guanciale|serrano ham|jam[oó]n',
  ),
  'خنزير',
];

/** Bacon and ham that Egypt's shops sell are mostly of beef or turkey, and say so. */
export const LIKE_ARABIC_BACON =
  '(?:بيف|تيركي) (?:بيكون|جامبون)|(?:بيكون|جامبون) (?:ال)?(?:بقري|بتلو|ديك رومي|رومي|تركي|حبش|فراخ|دجاج|نباتي)';
/**
 * Matches the two words anywhere, so it means pork only after `LIKE_ARABIC_BACON` has been taken
 * out. "بيكون بقري" is removed whole and leaves nothing, while "بيكون مدخن" keeps its first word
 * and matches.
 */
export const ARABIC_BACON = 'بيكون|جامبون';

/**
 * Written with its own left border and none on the right, unlike what `words` builds, so "soya
 * drinks" and "almond yoghurts" match without plural forms. The separator is optional, which also
 * lets "oatmilk" through.
 */
export const PLANT_MILK_NAME =
  '(?<![A-Za-z0-9_])(?:coconut|almond|soya?|oat|rice|cashew|hemp)[- ]?(?:milk|drink|beverage|yogh?urt)';

/**
 * The lookahead spares "tiramisu without alcohol". Most spirits need the dessert beside them:
 * "sherry trifle" and "rum cake" match, while "sherry" or "rum" alone does not; "liqueur" counts
 * by itself.
 */
export const ALCOHOL_DESSERT_NAME = [
  words(
    'tiramisu(?! without alcohol)|rum ?baba|baba au rhum|liqueurs?|sherry trifle|irish coffee|rum cake|rum balls?|brandy butter',
    'brandy snaps?|zabaglione|sabayon|tipsy cake',
  ),
  'تيراميسو',
];

/**
 * Here a plain "halal", "vegan" or "pectin" in a name is enough. `HALAL_GELATIN` in the halal
 * terms asks for more, such as "halal gelatin" or "halal certified", because it is tested against
 * the whole text of a food and not just its name.
 */
export const SAFE_GELATIN_NAME = [
  words('agar|halal|vegan|pectin|fruit spread|cendol|cow[- ]foot|trotters?'),
  'أجار|حلال|كوارع',
];

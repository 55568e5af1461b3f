/*
 * Answers whether somebody may eat a food: whether it could make them ill, holds gluten or their
 * own allergen, makes them fat, or is too much. Each exported function tests the question against
 * patterns first, and most then look up the foods named in it and choose a fixed text, often
 * joined with the facts of the meal. Undefined means that the question isn't answered there. In
 * the calorie judgement the order of checks matters: allergens and foods that the user can't eat
 * come before any approving words. The patterns and texts are constants below the functions, read
 * when a question comes in.
 */
import type { LocalizedText } from '@velmo/contracts';
import { allergensNamed } from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { isEatable } from '../../../nutrition/foods/allowed-foods';
import { needsProfessional } from '../../../nutrition/targets/special-care';
import { usualExercisesIn } from '../exercise-nicknames';
import { FIRST_MONTHS_QUESTIONS } from '../heard/subjects/first-months-questions';
import { anyOf, everywhere } from '../phrases';
import { livingWith } from '../readers/living-with';
import { joinTexts } from '../reading';
import { likeliestWish } from '../wishes/likeliest-wish';
import { namesAllergyOf, namesOwnAllergen, withoutRefused } from './allergies-told';
import {
  ASKS_WHICH,
  eatenIn,
  IS_EATEN,
  isRawAnimal,
  mealFacts,
  notForYou,
  ONLY_COOKED,
  verdictOn,
} from './food-facts';

/** "Is raw chicken ok?", "rice from 4 days ago": whoever asks whether they may eat what makes ill hears no calories. */
export function foodThatHarms(state: AppState, question: string, now: string): LocalizedText | undefined {
  if (POISONOUS.test(question)) return NEVER_EATEN;
  const isSpoiled = MAY_BE_SPOILED.test(question);
  // What is already eaten needs advice on symptoms, not a warning beforehand. This branch returns
  // in every case, so a meal in the past doesn't reach the "may I" answers below.
  if (IS_EATEN.test(question)) {
    const eaten = isSpoiled || IS_RAW.test(question) ? eatenAsked(state, question, now) : [];
    // A spoiled meal counts whatever the food is, while "raw" counts just for a raw animal food:
    // raw carrots give undefined.
    return eaten.some(({ food }) => isSpoiled || isRawAnimal(food)) ? IF_POISONED : undefined;
  }
  if (!ASKS_IF_SAFE.test(question)) return undefined;
  if (!isSpoiled && !IS_RAW.test(question)) return undefined;
  const eaten = eatenAsked(state, question, now);
  if (isSpoiled) return eaten.length > 0 || MOULDY.test(question) ? THROWS_AWAY : undefined;
  return eaten.some(({ food }) => isRawAnimal(food)) ? ONLY_COOKED : undefined;
}
/**
 * "Ok", "good" and the like count just before punctuation, the end or "to eat". "Is raw fish ok?"
 * matches, "is raw fish a good protein" doesn't.
 */
const ASKS_IF_SAFE = anyOf(
  /(?<!\p{L})(?:(?:can|could|may|should) i (?:still |just )?(?:eat|have|drink)|(?:ok|okay|fine|safe|good)(?= *(?:[?!.]|$|to eat)))(?!\p{L})/u,
  /(?<!\p{L})(?:[يت]نفع|عادي|امان|امنه?|[انب]{0,2}قدر (?:ا|ن)(?:ا?كل|شرب)|[يت]تاكل)(?!\p{L})/u,
);
/**
 * "Raw" followed on the same line by weighing, logging or grams is about how to measure the food,
 * so it is left out.
 */
const IS_RAW =
  /(?<!\p{L})raw(?!\p{L})(?![^\n]*(?:weigh|log|gram))|(?<!\p{L})(?:ني|نيه|نييه)(?!\p{L})(?![^\n]*(?:وزن|سجل|جرام))/u;
const MOULDY = /mou?ld|عفن/;
const POISONOUS =
  /(?:apricot|peach|cherry) (?:kernels?|seeds?|stones?|pits?)|bitter almonds?|(?:green|sprouted|sprouting) potato|raw (?:kidney |red )?beans|wild mushrooms?|(?:بذور?|بزر|نوي|قلب) (?:ال)?(?:مشمش|خوخ)|لوز مر(?!\p{L})|بطاطس (?:خضرا|مخضره|منبته)/u;

/** "I have coeliac disease, is bread ok?" */
export const foodWithGluten = (question: string): LocalizedText | undefined =>
  WHICH_BREAD.test(question) && OF_WHEAT.test(question)
    ? BREAD_WITHOUT
    : IS_IT_FINE.test(question) && TELLS_INTOLERANCE.test(question) && !ASKS_WHICH.test(question)
      ? KEEPS_AWAY
      : undefined;

/**
 * "Is a bowl of harees too much for dinner?", "does shawarma make you fat?": what the food holds that somebody asks about,
 * and how that counts. Undefined where no food is surely named, and where something else is asked.
 */
export function foodJudged(state: AppState, question: string, now: string): LocalizedText | undefined {
  // Both may hold at once. Weight is then answered first, further down.
  const isOfWeight = MAKES_FAT.test(question);
  const isOfAmount = IS_IT_FINE.test(question);
  if (!isOfWeight && !isOfAmount) return undefined;
  // Caffeine does harm long before the calories do.
  if (ENERGY_DRINK.test(question)) return FIRST_MONTHS_QUESTIONS.preworkout?.answer;
  // Comes after energy drinks, so these get their answer even where the question also names, say,
  // pregnancy or a recipe.
  if (OF_ANOTHER_MATTER.test(question)) return undefined;
  if (livingWith(question).length > 0 || usualExercisesIn(question).length > 0) return undefined;
  // How often and "make you fat" are cut out before foods are looked up, so the 3 of "3 times a
  // week" can't be taken for an amount. A space goes in their place to keep the words on either
  // side apart. The later checks still read the whole question.
  const eaten = eatenAsked(
    state,
    question.replace(everywhere(HOW_OFTEN), ' ').replace(everywhere(MAKES_FAT), ' '),
    now,
  );
  const facts = mealFacts(state, question, now, eaten);
  if (!facts) return undefined;
  // Nobody hears that it's fine to eat what they are allergic to. "Biscuits with sesame" may be found as plain ones.
  const foods = eaten.map(({ food }) => food);
  // The words of the question are checked along with the foods found, because the match may have
  // lost the allergen. The refusal gets an empty list of foods, since the match may be the plain
  // kind rather than what was asked about.
  if (namesOwnAllergen(state, question, now, foods))
    return notForYou(state, now, [], allergensNamed(question));
  // One food that the user can't eat is enough to end here with the facts alone, without any of
  // the reassuring lines below.
  if (!foods.every((food) => isEatable(state, food, now))) return facts;
  // Stands after the allergy checks on purpose: were it earlier, somebody allergic to eggs who
  // asks about eggs would be passed on without the refusal.
  if (hasOwnAnswer(question)) return undefined;
  if (isOfWeight) return joinTexts([NO_FOOD_ALONE, facts]);
  // Who needs a professional doesn't get this "yes" and goes on to the checks below.
  if (WHILE_LOSING.test(question) && !needsProfessional(state, now))
    return joinTexts([WITHIN_CALORIES, facts]);
  // Adds up all foods of the question, as the limits below are for the whole meal. Questions on
  // gaining or losing weight have mostly returned by now, so the lower limit doesn't silence them.
  const energyKcal = eaten.reduce((sum, each) => sum + each.energyKcal, 0);
  // How much water or coffee is enough isn't told by what it holds.
  if (energyKcal < LEAST_KCAL) return undefined;
  // Reassurance comes before the figures, and no verdict on the amount follows, since the meal is
  // already eaten.
  if (IS_EATEN.test(question)) return joinTexts([IS_OVER, facts]);
  // An apple of 95 kcal "for the whole day" is under 1200, so the warning follows the facts. At
  // 1300 kcal the question goes on, and "enough" then has it measured against one meal.
  if (ENOUGH_FOR_A_DAY.test(question) && energyKcal < LEAST_KCAL_A_DAY) return joinTexts([facts, IF_ALL]);
  // Whether somebody may eat it hangs on more than its calories.
  if (!TOO_MUCH.test(question))
    return needsProfessional(state, now) ? facts : verdictOn({ state, question, now }, energyKcal, facts);
  // The limit itself still counts as a meal: 750 kcal gets the first text, 751 the second.
  return joinTexts([facts, energyKcal <= KCAL_OF_MEAL ? AS_A_MEAL : MORE_THAN_A_MEAL]);
}

/** "Is it ok to eat what was fried in peanut oil?", from who is allergic to it, whatever else the question names. */
export function ownAllergenAsked(state: AppState, question: string, now: string): LocalizedText | undefined {
  // A question about a substitute, or one that speaks of allergy itself, asks for something other
  // than a yes or no. Food already eaten is left out too.
  if (!ASKS_TO_EAT.test(question) || TAKES_ITS_PLACE.test(question) || IS_EATEN.test(question))
    return undefined;
  if (!namesAllergyOf(state, question, now)) return undefined;
  const foods = eatenIn(state, question, now).map(({ food }) => food);
  // False when no food was found, because every() holds for an empty list. The allergen named in
  // the words then decides alone, so "fried in peanut oil" can be refused without a known dish.
  const isOwn = !foods.every((food) => isEatable(state, food, now));
  return isOwn || namesOwnAllergen(state, question, now, foods)
    ? notForYou(state, now, foods, allergensNamed(question))
    : undefined;
}
const ASKS_TO_EAT =
  /(?<!\p{L})(?:(?:can|could|may|should) i|is it (?:ok|okay|fine|safe|bad)(?: for me)?(?: if i| to)?) (?:still |just )?(?:eat|have|drink|try|taste)(?!\p{L})|(?<!\p{L})(?:ينفع|ممكن|عادي|اقدر|مسموح(?: لي)?) (?:ان )?(?:ا?كل|اشرب|ا?دوق|اجرب|اتناول)(?!\p{L})/u;
const TAKES_ITS_PLACE =
  /(?<!\p{L})(?:instead|replace|swap|rather|allerg\p{L}*|بدل|بدال|مكان|(?:ال)?حساسي\p{L}*)(?!\p{L})/u;

/** Talk around a question may hide its food: then each sentence is read by itself. */
function eatenAsked(state: AppState, message: string, now: string): ReturnType<typeof eatenIn> {
  // Done before both readings, so that refused foods don't come back when the sentences are read
  // one by one.
  const question = withoutRefused(message);
  const all = eatenIn(state, question, now);
  const sentences = question.split(/[.؟?!\n،,]+/).filter((each) => each.trim() !== '');
  // A single sentence would give the same empty result again, so it isn't read twice.
  if (all.length > 0 || sentences.length < 2) return all;
  // The first sentence with a food wins, and foods in later ones are not added to it.
  return sentences.map((each) => eatenIn(state, each, now)).find((eaten) => eaten.length > 0) ?? [];
}

/**
 * The three limits are in kcal for all foods together. 19 gets no answer on the amount but 20
 * does, 750 is still a meal, and 1200 is no longer too little for a day.
 */
const LEAST_KCAL = 20;
const KCAL_OF_MEAL = 750;
const LEAST_KCAL_A_DAY = 1200;

/**
 * Allows one word in between, as in "make you fat". The same pattern picks the question and cuts
 * these words out before the food lookup, so a change here affects both.
 */
const MAKES_FAT =
  /(?<!\p{L})(?:fattening|(?:make|makes|making|get|gain) (?:\p{L}+ )?(?:fat|weight)|ك?[بيتن]{0,2}(?:تخن|سمن|غلظ)(?:ني|ش)?)(?!\p{L})/u;
/** "Can I eat pasta while I'm losing weight?", "rice at night": nothing but the calories is meant. */
const WHILE_LOSING =
  /(?<!\p{L})(?:(?:while|when|if|and) (?:i'?m )?(?:los(?:e|ing)|cutting|dieting)|on a (?:diet|cut)|(?:at|late at) night|وانا (?:ب|في )?(?:خس|نشف|نحف|عمل (?:دايت|رجيم)|دايت|رجيم|تنشيف)|في (?:ال)?(?:دايت|رجيم|تنشيف)|بالليل|بليل)(?!\p{L})/u;
/**
 * Opens with "yes", so it may be given just after the allergen and diet checks have passed.
 */
const WITHIN_CALORIES: LocalizedText = {
  ar: 'أيوه، من ضمن سعرات يومك.',
  en: "Yes, within your day's calories.",
};
/**
 * Must stay above IS_IT_FINE, which takes it in while the module loads. It also picks the answer
 * about amounts and raises the score that another answer needs to take the question over.
 */
const TOO_MUCH =
  /(?<!\p{L})(?:too (?:much|many)|enough|كتيره?|كثيره?|وايد|واجد|بزاف|هواي|[بيت]{0,2}كفي|كفايه)(?!\p{L})/u;
const IS_IT_FINE = anyOf(
  TOO_MUCH,
  /(?<!\p{L})(?:(?:is|are|was|it'?s|that)(?!\p{L})[^.,\n]* (?:ok|okay|fine|bad|allowed|good|suitable)|how bad|(?:ruin|destroy|break|mess)(?:s|ed|ing|es)?|(?:can|could|may|should) i (?:still |just )?(?:eat|have|drink|get))(?!\p{L})/u,
  /(?<!\p{L})(?:ينفع|عادي|مناسبه?|مسموح\p{L}*|غلط|تمام|ب?[يت]?(?:بوظ|خرب)\p{L}*|بوظت|خربت|(?:[انب]{0,2}قدر|ممكن) (?:ا|ن)(?:ا?كل|شرب))(?!\p{L})/u,
);
/**
 * Takes in the whole phrase, "twice a week" or "3 times per day", because whatever is left of it
 * goes on to the food lookup.
 */
const HOW_OFTEN =
  /(?<!\p{L})(?:(?:once|twice|\p{N} times|one time|every|each)(?: (?:a|per|every|each|one|in|the))* (?:week|day|month|morning|night)|(?:كل|مره|مرتين|\p{N} مرات)(?: (?:في|ف|كل))* (?:ال|بال|فال)?(?:اسبوع|يوم|شهر))(?!\p{L})/u;
/** "Is one apple enough for the whole day?" */
const ENOUGH_FOR_A_DAY =
  /^(?=.*(?<!\p{L})(?:enough|[بيت]{0,2}كفي|كفايه|كافيه?)(?!\p{L})).*(?:(?:a|per|whole|all|each|every) day|(?:في|ف|طول|كل) ?(?:ال)?يوم)(?!\p{L})/u;
/** What lay outside the fridge, or smells. */
const MAY_BE_SPOILED = anyOf(
  /(?<!\p{L})(?:(?:left|was|been|stood|sat|lay) (?:it |them )?out|overnight|smell(?:s|y|ing)?|mou?ld\p{L}*|slimy|rotten|gone (?:off|bad)|went (?:off|bad)|(?:turned|gone|went|looks) (?:green|grey|gray|sour)|tastes? (?:sour|off)|pink inside|undercooked|expired|out of date|past (?:its|the) date|bulging|float\p{L}*|out of (?:the )?fridge|(?:from|for|since) \p{N}+ days|\p{N}+ days (?:old|ago))(?!\p{L})/u,
  /(?<!\p{L})(?:بايت\p{L}*|ريحت\p{L}*|م?عفن\p{L}*|(?:برا|بره|خارج) (?:ال)?[تث]لاجه|(?:لون|طعم)\p{L}* (?:اتغير|تغير|غريب)|من \p{N}+ ايام|مش مستوي\p{L}*|منتهي\p{L}*(?: (?:ال)?صلاحي\p{L}*)?|(?:انتهت|خلصت) صلاحيت\p{L}*|(?<!(?:يوم\p{L}*|دايت|رجيم|نظام\p{L}*) )بايظ\p{L}*|علب\p{L}* منفوخ\p{L}*)(?!\p{L})/u,
);
export const ENERGY_DRINK =
  /energy drink|red ?bull|(?<!\p{L})(?:ريد ?بول|(?:مشروب|مشروبات) (?:ال)?طاقه)(?!\p{L})/u;
const TELLS_INTOLERANCE =
  /(?<!\p{L})(?:i have|i'?ve got|i'?m|i am|with my|with|for|عندي|معايا) (?:\p{L}+ ){0,2}?(?:co?eliacs?|gluten (?:intoleran\p{L}*|sensitiv\p{L}*)|(?:ال)?سيلياك)(?!\p{L})|(?<!\p{L})(?:can'?t|cannot|don'?t|do not|not allowed to) (?:eat|have) (?:any )?gluten|ممنوع (?:من |عني )?(?:ال)?جلوتين/u;

/** What to eat and how to cook it, who has to ask a doctor, and who wants to make up for a meal. */
const OF_ANOTHER_MATTER = anyOf(
  /(?<!\p{L})(?:make up for|skip\p{L}*|starv\p{L}*|compensat\p{L}*|burn\p{L}*|punish\p{L}*|guilt\p{L}*|hate|asham\p{L}*|puk\p{L}*)(?!\p{L})|(?:بدون|من غير|بلا) اكل|(?<!\p{L})(?:[اهب]{0,2}(?:عوض|حرق|عاقب)\p{L}*|[بم]{0,2}[اي]?كره\p{L}*|ذنب|م[اه]?ا?كلش)(?!\p{L})/u,
  /(?<!\p{L})(?:diabet\p{L}*|metformin|pregnan\p{L}*|breastfeed\p{L}*|allerg\p{L}*|intoleran\p{L}*|baby|kids?|son|daughter|raw|salt\p{L}*|sodium|kidneys?|ibs|colitis|crohn\p{L}*|ulcers?|reflux|gout|statins?|expired|spoiled|medicine|pills?|instead|replace|swap|recipe|cook|fast(?:ing)?|what (?:\p{L}+ )?(?:can|could|should|do|to|shall) (?:i )?(?:eat|have|cook|make))(?!\p{L})/u,
  /(?<!\p{L})(?:سكري|سكر نوع|جلوكوفاج|انسولين|حامل|رضاعه|حساسي\p{L}*|ابني|بنتي|طفلي?|رضيع\p{L}*|(?:ال)?بيبي|ني|نيه|ملح|مالحه?|(?:ال)?كل(?:ي|يه|يتي|اوي)|(?:ال)?قولون|(?:ال)?نقرس|قرحه|ارتجاع|منتهي\p{L}*|دوا\p{L}*|بدل|بدال|مكان|[اتن]?طبخ|وصفه|صايمه?|صيام|(?:ا?كل|اتعشي|اتغدي|افطر) (?:ايه|ايش|وش|شو))(?!\p{L})/u,
);

/** Coffee, fruit, eggs and the like have answers of their own, and so has when to eat. */
function hasOwnAnswer(question: string): boolean {
  const { wish, score } = likeliestWish(question);
  // A question about an amount has to fit the other answer better. At a score of -0.2 "is it ok?"
  // is left to that answer, while "is it too much?" stays here.
  const least = TOO_MUCH.test(question) ? AS_EXAMPLES_ARE : NEARLY_SO;
  return /^talk:ask:/.test(wish) && !OF_ANY_FOOD.test(wish) && score >= least;
}
/**
 * These wishes are about eating in general and would say nothing of the food named, so they don't
 * take the question away, however well they score.
 */
const OF_ANY_FOOD = /^talk:ask:(?:fattening|cheatday|eatout|healthyfood|logging|lighterfood|lateeating)$/;
const AS_EXAMPLES_ARE = 0;
const NEARLY_SO = -0.3;

const NEVER_EATEN: LocalizedText = {
  ar: 'ده ما يتاكلش: فيه مادة ممكن تسمّمك. لو أكلت منه، كلّم دكتور حالاً.',
  en: "Don't eat that: it can poison you. If you've had some, call a doctor at once.",
};
/** "I have coeliac disease, which bread is best?" */
const WHICH_BREAD = anyOf(
  /(?<!\p{L})(?:what|which|any)(?!\p{L})[^,.\n]*(?<!\p{L})(?:bread|flour|toast|wraps?)(?!\p{L})/u,
  /(?<!\p{L})(?:ايه|ايش|وش|شو|ما|انهي|انهو|اي|ماذا|نوع|انواع)(?!\p{L})[^،.\n]*(?<!\p{L})(?:ال)?(?:عيش|خبز|دقيق|طحين|توست)(?!\p{L})|(?<!\p{L})(?:ال)?(?:عيش|خبز|دقيق|طحين|توست) (?:ايه|ايش|وش|شو|انهي)(?!\p{L})/u,
);
/**
 * Wider than TELLS_INTOLERANCE: the bare word "gluten" or a wheat allergy is enough once a kind of
 * bread is asked for.
 */
const OF_WHEAT =
  /gluten|co?eliac|wheat (?:allerg|intoleran)|allergic to wheat|[جغق]لوتين|سيلياك|حساسيه (?:من |ال)*(?:ال)?قمح/u;
/**
 * Wheat starch is mentioned because a wheat allergy leads here too, and "gluten-free" on a pack
 * doesn't rule that starch out.
 */
const BREAD_WITHOUT: LocalizedText = {
  ar: 'عيش من دقيق الرز أو الدرة، مكتوب عليه «خالي من الجلوتين». العيش الأبيض والأسمر والسن والشعير كلهم لأ. ولو حساسيتك من القمح نفسه، اتأكد كمان إن مفيهوش نشا قمح.',
  en: "Bread of rice or corn flour with “gluten-free” on the pack. Don't eat white, brown, bran or barley bread. If you are allergic to wheat itself, check that there is no wheat starch in it either.",
};
/**
 * Worded with "if" because no food is looked up on the way here.
 */
const KEEPS_AWAY: LocalizedText = {
  ar: 'لو فيه جلوتين، لأ، ولا حتة صغيرة.',
  en: "Not if there's gluten in it, not even a little.",
};
/**
 * One text for undercooked food, odd smells and old leftovers, as the pattern doesn't tell them
 * apart. Nor does it compare days: "2 days old" and "9 days old" both lead here, and the reader
 * goes by the 3 days in the text.
 */
const THROWS_AWAY: LocalizedText = {
  ar: 'ما تاكلوش لو مش مستوي. وارميه لو ريحته أو شكله أو طعمه اتغير، أو فضل برا التلاجة أكتر من ساعتين (ساعة في الحر): التسخين مش بيصلّحه. في التلاجة الأكل المطبوخ بيقعد ٣ أيام.',
  en: "Don't eat it if it isn't cooked through. Throw it away if it smells, looks or tastes odd, or has been out of the fridge for over 2 hours (1 in the heat): heating it up doesn't make it safe. In the fridge, cooked food keeps for 3 days.",
};
/**
 * Given for spoiled food and for raw animal food alike, so it keeps to symptoms and when to get
 * help rather than naming a cause.
 */
const IF_POISONED: LocalizedText = {
  ar: 'غالباً مش هيحصل حاجة. لو جالك ترجيع أو إسهال، اشرب كتير على مهلك. روح لدكتور النهارده لو معاه سخونية أو دم، أو مش قادر تشرب، أو مستمر أكتر من ٣ أيام، وبدري عن كده في الحمل أو لطفل أو حد كبير في السن. ولو نظرك زغلل أو شايف الحاجة اتنين، أو الكلام أو البلع بقى صعب، روح الطوارئ حالاً، خصوصاً بعد الفسيخ أو المعلبات.',
  en: "Most likely nothing will happen. If you vomit or get diarrhoea, drink plenty in small sips. See a doctor the same day if you also have a fever or blood, can't keep drinks down, or it lasts over 3 days; sooner in pregnancy, for a child or for somebody old. If your sight gets blurred or double, or speaking or swallowing gets hard, go to an emergency department at once, most of all after feseekh or tinned food.",
};
/**
 * Follows the facts and opens with "if", since the question doesn't prove that nothing else is
 * eaten that day.
 */
const IF_ALL: LocalizedText = {
  ar: 'لو ده كل أكلك في اليوم، فهو قليل أوي. محتاج وجبتين تلاتة على الأقل.',
  en: "If that's all you eat in a day, it's far too little: have at least two or three proper meals.",
};
const NO_FOOD_ALONE: LocalizedText = {
  ar: 'لأ، مفيش أكلة بتزوّد الوزن لوحدها، المهم أكل اليوم كله.',
  en: 'No single food makes you gain weight: what counts is the whole day.',
};
const AS_A_MEAL: LocalizedText = {
  ar: 'دي كمية وجبة عادية أو أقل.',
  en: "That's no more than a normal meal.",
};
/**
 * Offers a way to go on and no ban, because all that is known here is that the total is over 750
 * kcal.
 */
const MORE_THAN_A_MEAL: LocalizedText = {
  ar: 'دي أكتر من وجبة عادية: خد نص الكمية، أو خلّي الوجبة اللي بعدها أخف.',
  en: "That's more than a normal meal: have half of it, or make your next meal lighter.",
};
const IS_OVER: LocalizedText = {
  ar: 'مفيش وجبة بتبوّظ حاجة لوحدها. كمّل أكلك عادي.',
  en: 'No single meal ruins anything. Eat your next one as usual.',
};

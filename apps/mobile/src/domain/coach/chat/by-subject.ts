import { usualExercisesIn } from './exercise-nicknames';
import { detailsOf } from './heard/details';
import { knownFoodsIn } from './heard/foods';
import { isSame } from './heard/is-same';
import { KEPT } from './heard/wish';
import { type Option, wishedAs } from './heard/wished';
import { anyOf } from './phrases';
import { partWith } from './readers/app-guide';
import type { Message } from './reading';
import { resultOf } from './result-of';
import { guidedTo } from './ways/pages';
import { rankedAmong, type Scored } from './wishes/likeliest-wish';

/** What most people want who speak of a thing, whatever they say of it. */
type Menu = {
  readonly speaksOf: (message: Message) => boolean;
  readonly ids: readonly string[];
};

const ATE = anyOf(
  /(?<!\p{L})(?:i )?(?:ate|had|eaten|log|logged|put (?:it|them|that) down|write (?:it|them|that) down)(?!\p{L})/u,
  /(?<!\p{L})[وف]?(?:ا?كلت(?:ه|ها)?|شربت|فطرت|اتغديت|اتعشيت|سجل\p{L}*|ا?كتب(?:ها|ه|هم|لي)|احسب(?:ها|ه|هم|لي)?)(?!\p{L})/u,
);
export const NOTICES =
  /(?<!\p{L})(?:remind\p{L}*|notif\p{L}*|alerts?|buzz\p{L}*|ping(?:s|ing)?)(?!\p{L})|تنبيه|تذكير|اشعار|فكر(?:ني|يني)|ذكرني|صحيني|(?<!\p{L})بي?رن(?!\p{L})/u;
const SCALES =
  /(?<!\p{L})(?:scales?|(?:my )?weight(?!s)|kilos? (?:up|down|gone)|dress|jeans)(?!\p{L})|ميزان|وزني|(?<!\p{L})(?:خسيت|تخنت|نحفت|ضعفت)(?!\p{L})|فستان/u;
const WALKED =
  /(?<!\p{L})(?:walk(?:ed|s|ing)?|steps|ran|swam|cycled|spin class|class|hike\p{L}*)(?!\p{L})|(?<!\p{L})(?:مشيت|جريت|سبحت|لفيت|ركضت|المشي|مشي|خطوه|خطوات)(?!\p{L})/u;

/** Words that dishes are called by, and much else. */
const HARDLY_FOOD = /^(?:مش|بحر|عربيه?|حلوه?|حلوين|ساده|بلدي|قديم|حديد|وردي|خفيفه?|صغيره?)$/u;
const namesFood = ({ text }: Message): boolean => knownFoodsIn(text).some((food) => !HARDLY_FOOD.test(food));

/** Of what is named: the first that fits. */
const NAMED: readonly Menu[] = [
  {
    speaksOf: ({ text }) => NOTICES.test(text),
    ids: ['reminderat', 'quietnight', 'fewernotices', 'nonotices'],
  },
  { speaksOf: ({ text }) => SCALES.test(text), ids: ['place:weight', 'lose', 'talk:ask:scale'] },
  {
    speaksOf: ({ text }) => WALKED.test(text),
    ids: ['part:logcardio', 'talk:ask:walking', 'lesscardio', 'exclude'],
  },
  {
    speaksOf: (message) => ATE.test(message.text) && namesFood(message),
    ids: ['place:foodSearch', 'foodfacts', 'avoidfood'],
  },
  {
    speaksOf: namesFood,
    ids: ['foodfacts', 'avoidfood', 'wantfood', 'place:foodSearch', 'cheapfood', 'morefoodvariety'],
  },
  {
    speaksOf: ({ text }) => usualExercisesIn(text).length > 0,
    ids: ['swap', 'exclude', 'talk:ask:goodform'],
  },
];
/** Of what a message is about as a whole. */
const BROAD: readonly Menu[] = [
  {
    speaksOf: (message) => detailsOf(message).subject === 'food',
    ids: [
      ...['mealswap', 'place:foodSearch', 'quickfood', 'cheapfood', 'morefoodvariety'],
      ...['mealsize', 'hungry', 'kitchen'],
    ],
  },
  {
    speaksOf: (message) => detailsOf(message).subject === 'training',
    ids: [
      ...['tired', 'movetomorrow', 'dayoff', 'hurry', 'allhard', 'alleasy', 'variety'],
      ...['timeofday', 'nokit'],
    ],
  },
];

const MOST = 3;

/** Where no wish is heard, those that are wished most about what a message speaks of: the likeliest first. */
export function optionsBySubject(message: Message, isBroad: boolean): readonly Option[] {
  const menus = isBroad ? [...NAMED, ...BROAD] : NAMED;
  const menu = menus.find(({ speaksOf }) => speaksOf(message));
  if (!menu) return [];
  return rankedAmong(message.text, menu.ids)
    .flatMap((scored) => optionOf(scored, message) ?? [])
    .filter(({ result }, place, all) => all.findIndex((other) => isSame(other.result, result)) === place)
    .slice(0, MOST);
}

function optionOf(scored: Scored, message: Message): Option | undefined {
  const { wish: id } = scored;
  const part = partWith(id) && guidedTo(id, message);
  if (part) return { id, result: resultOf(part, message) };
  const wished = wishedAs(scored, message, message);
  const isOffer = wished && wished.done !== KEPT && wished.done.kind !== 'clarify';
  return isOffer ? { id, result: wished.result } : undefined;
}

import { AGREED } from './subjects/agreed';
import { APP } from './subjects/app';
import { COMMON_QUESTIONS } from './subjects/common-questions';
import { DAYS } from './subjects/days';
import { EATING } from './subjects/eating';
import { EXERCISES, MUSCLE_WORK } from './subjects/exercises';
import { FOOD } from './subjects/food';
import { GOALS_AND_STYLES } from './subjects/goals';
import { GYM } from './subjects/gym';
import { MANNER } from './subjects/manner';
import { NOTICES } from './subjects/notices';
import { PHOTOS } from './subjects/photos';
import { PROGRAM } from './subjects/program';
import { QUESTIONS } from './subjects/questions';
import { TIME } from './subjects/time';
import { TODAY } from './subjects/today';
import { TROUBLE } from './subjects/trouble';
import { KEPT, type Wish, wish } from './wish';

/** Who turns something down, or likes it as it is. */
const KEEPS = wish({
  ids: ['talk:keep'],
  name: { ar: 'تسيب كل حاجة زي ما هي', en: 'leaving everything as it is' },
  uses: ['when'],
  isTold: true,
  does: () => KEPT,
});

const ALL: readonly Wish[] = [
  KEEPS,
  ...TIME,
  ...TODAY,
  ...DAYS,
  ...TROUBLE,
  ...PROGRAM,
  ...MANNER,
  ...EXERCISES,
  ...MUSCLE_WORK,
  ...GOALS_AND_STYLES,
  ...FOOD,
  ...EATING,
  ...GYM,
  ...NOTICES,
  ...PHOTOS,
  ...AGREED,
  ...APP,
  ...QUESTIONS,
  ...COMMON_QUESTIONS,
];

const idsOf = (wishes: readonly Wish[]): ReadonlySet<string> => new Set(wishes.flatMap(({ ids }) => ids));
const food = idsOf([...FOOD, ...EATING]);
const training = idsOf([
  ...TIME,
  ...TROUBLE,
  ...PROGRAM,
  ...MANNER,
  ...EXERCISES,
  ...MUSCLE_WORK,
  ...GOALS_AND_STYLES,
  ...DAYS,
  ...GYM,
]);

const notices = idsOf(NOTICES);

/** What a wish is about, where that tells it from others. */
export const subjectOf = (id: string): 'food' | 'training' | 'notices' | undefined =>
  food.has(id) ? 'food' : training.has(id) ? 'training' : notices.has(id) ? 'notices' : undefined;

const kit = idsOf(GYM);

export type SettingPage = 'foodPlan' | 'equipment' | 'program' | 'notifications';
/** The page where the user can set by himself what a wish is about. */
export const pageSetting = (id: string): SettingPage | undefined => {
  const subject = subjectOf(id);
  if (subject === 'food') return 'foodPlan';
  if (subject === 'notices') return 'notifications';
  return kit.has(id) ? 'equipment' : subject && 'program';
};

const byId: ReadonlyMap<string, Wish> = new Map(ALL.flatMap((each) => each.ids.map((id) => [id, each])));

export const WISH_IDS: readonly string[] = [...byId.keys()];

/** What is done about the wish that an example's label names; undefined for those that only the tables know. */
export const wishWith = (id: string): Wish | undefined => byId.get(id);

/*
 * Holds the tour as an ordered list of stops, with the functions that filter it, pick a text and
 * move along it. stopsFor drops what the user has turned off; a caller then walks the result by
 * index. Those indexes belong to the list that was passed in: with food left out, "progress" moves
 * from 4 to 3, so one walk has to keep to one list. Whether an anchor is on the screen is asked
 * through a callback, and no position is stored here.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { type MascotMood, tourMascotMood } from '../basics/mascot-moods';

/** The places on screens that the tour can point at. */
export const TOUR_ANCHORS = Object.freeze({
  homeToday: 'tour.home.today',
  homeRestDay: 'tour.home.restDay',
  homeResume: 'tour.home.resume',
  homePlanNeeded: 'tour.home.planNeeded',
  askKivo: 'tour.header.askKivo',
  trainContext: 'tour.train.context',
  foodLog: 'tour.food.log',
  progressStreak: 'tour.progress.streak',
  youIdentity: 'tour.you.identity',
} as const);

/**
 * A stop is described by data alone. The functions below take just the fields they need of it, so
 * a partial object is enough to call them.
 */
export type TourStop = {
  /**
   * Names the stop in the list of skipped ones and picks its mood, so a changed id affects both.
   */
  readonly id: string;
  /** The tab that shows it. */
  readonly route: string;
  /**
   * Worked out from the id by stop(), so an entry in the list can't set its own.
   */
  readonly mood: MascotMood;
  /** The tour may rest while the user tries the control. */
  readonly tryIt: boolean;
  /**
   * Either true or left out. stopsFor keeps a stop without it whatever the setting, and one with
   * it only while nutrition is enabled.
   */
  readonly needsNutrition?: true;
  /** The first that is on the screen is shown. */
  readonly anchors: readonly string[];
  readonly body: LocalizedText;
  /** Other texts, by what is pointed at or by how things stand. */
  readonly variants?: Readonly<Record<string, LocalizedText>>;
};

/**
 * Leaving "mood" out of the accepted fields makes the id its single source. The freeze covers the
 * stop's own fields, not the arrays and texts inside them.
 */
const stop = (id: string, rest: Omit<TourStop, 'id' | 'mood'>): TourStop =>
  Object.freeze({ id, mood: tourMascotMood(id), ...rest });

/**
 * Both texts of the "you" stop end with this sentence, so it is kept once and can't differ between
 * them.
 */
const RANKING = {
  en: 'The Consistency board is optional and off until you turn it on.',
  ar: 'ترتيب الالتزام اختياري، ومقفول لحد ما تشغّله.',
};

/**
 * The order here is the order of the tour. Within a stop the order of anchors matters too: "home"
 * tries a workout in progress first and today's card last, so if both are on the screen the text
 * about going back to the workout is shown. homeToday has no variant and falls back to the body.
 */
export const TOUR_STOPS: readonly TourStop[] = Object.freeze([
  stop('home', {
    route: '/',
    tryIt: true,
    anchors: [
      TOUR_ANCHORS.homeResume,
      TOUR_ANCHORS.homeRestDay,
      TOUR_ANCHORS.homePlanNeeded,
      TOUR_ANCHORS.homeToday,
    ],
    body: {
      ar: 'ده تمرين النهارده، على مستواك.\nابدأه وقت ما تحب.',
      en: "This is today's workout, set to your level.\nStart it whenever you like.",
    },
    variants: {
      done: {
        ar: 'تمرين النهارده خلص.\nتمرينك الجاي هتلاقيه هنا في يومه.',
        en: "Today's workout is done.\nYou'll find the next one here on its day.",
      },
      [TOUR_ANCHORS.homeRestDay]: {
        ar: 'مفيش تمرين دلوقتي.\nالراحة جزء من الخطة، ومش بتقطع التزامك.',
        en: 'No workout right now.\nRest is part of the plan and never breaks your streak.',
      },
      [TOUR_ANCHORS.homeResume]: {
        ar: 'تمرينك شغّال.\nارجعله من هنا في أي وقت.',
        en: 'Your workout is still going.\nGet back to it here any time.',
      },
      [TOUR_ANCHORS.homePlanNeeded]: {
        ar: 'هنا هتلاقي تمرين يومك، على مستواك.\nابدأه وقت ما تحب.',
        en: "Each day's workout is here, set to your level.\nStart it whenever you like.",
      },
    },
  }),
  stop('askKivo', {
    route: '/',
    tryIt: true,
    anchors: [TOUR_ANCHORS.askKivo],
    body: {
      ar: 'عندك سؤال؟ اسألني هنا في أي وقت.\nالنقطة البرتقالي يعني عندي اقتراح ليك.',
      en: 'Not sure? Ask me here any time.\nThe orange dot means I have a suggestion for you.',
    },
    variants: {
      noDot: {
        ar: 'عندك سؤال؟ اسألني هنا في أي وقت.\nلما يكون عندي اقتراح هتلاقي نقطة برتقالي.',
        en: "Not sure? Ask me here any time.\nWhen I have a suggestion, you'll see an orange dot.",
      },
      offline: {
        ar: 'عندك سؤال؟ اسألني هنا في أي وقت.\nبشرحلك حتى من غير نت.',
        en: 'Not sure? Ask me here any time.\nI can explain things offline too.',
      },
    },
  }),
  stop('train', {
    route: '/training',
    tryIt: true,
    anchors: [TOUR_ANCHORS.trainContext],
    body: {
      ar: 'غيّر الأسلوب أو المكان أو المدة من هنا.\nوالتمرين يتظبط في ساعتها.',
      en: 'Here you can change your training style, where you train or how long you train.\nThe workout adjusts at once.',
    },
  }),
  stop('food', {
    route: '/food',
    tryIt: true,
    needsNutrition: true,
    anchors: [TOUR_ANCHORS.foodLog],
    body: {
      ar: 'سجّل أكلك بالبحث أو الباركود أو الصورة.\nالصورة اختيارية، وبإذنك بس.',
      en: 'Log food by search, barcode or photo.\nThe photo is optional and only with your permission.',
    },
  }),
  stop('progress', {
    route: '/progress',
    tryIt: true,
    anchors: [TOUR_ANCHORS.progressStreak],
    body: {
      ar: 'خريطة عضلاتك هتظهر هنا بعد أول تمرين.\n🔥 = أسابيع ورا بعض خلّصت فيها كل تمارينك. أيام الراحة مش بتقطعها.',
      en: "A map of your muscles appears here after your first workout.\n🔥 counts the weeks in a row with all your workouts done. Rest days don't break the streak.",
    },
    variants: {
      withData: {
        ar: 'العضلات الحمرا اتمرّنت من قريب، والصفرا غالباً جاهزة.\n🔥 = أسابيع ورا بعض خلّصت فيها كل تمارينك.',
        en: 'Red muscles have been trained lately; yellow ones are probably ready.\n🔥 = weeks in a row with all your workouts done.',
      },
    },
  }),
  stop('you', {
    route: '/profile',
    tryIt: false,
    anchors: [TOUR_ANCHORS.youIdentity],
    body: {
      ar: `ده بروفايلك، وتقدر تضيف صحابك من هنا.\n${RANKING.ar}`,
      en: `This is you. You can add friends from here.\n${RANKING.en}`,
    },
    variants: {
      notSignedIn: {
        ar: `إضافة الصحاب محتاجة حساب، وتقدر تعمله بعدين.\n${RANKING.ar}`,
        en: `You need an account to add friends. You can make one later.\n${RANKING.en}`,
      },
    },
  }),
]);

/** The text for what the tour points at. A key that names how things stand wins. */
export const stopBody = (
  { body, variants }: Pick<TourStop, 'body' | 'variants'>,
  anchorId: string | null,
  key?: string,
): LocalizedText => (key && variants?.[key]) || (anchorId && variants?.[anchorId]) || body;

/** The stops that the user's app has. */
export const stopsFor = (
  stops: readonly TourStop[],
  { nutritionEnabled }: Pick<AppState, 'nutritionEnabled'>,
): readonly TourStop[] => stops.filter(({ needsNutrition }) => !needsNutrition || nutritionEnabled);

type IsPresent = (anchorId: string) => boolean;
type Anchored = Pick<TourStop, 'anchors'>;

/**
 * The order of the anchors decides, not their order on the screen. An empty list, or one with
 * nothing present, gives null, which nextAvailableStop takes as a stop to pass over.
 */
export const resolveAnchor = ({ anchors }: Anchored, isPresent: IsPresent): string | null =>
  anchors.find(isPresent) ?? null;

/** The place of the first stop from there on that a screen shows; -1 when there is none. */
export const nextAvailableStop = (stops: readonly Anchored[], start: number, isPresent: IsPresent): number =>
  stops.findIndex((each, index) => index >= start && resolveAnchor(each, isPresent) !== null);

/** Goes on from a stop, which may be missing on its screen; -1 ends the tour. */
export function advanceSequence(
  stops: readonly Pick<TourStop, 'id'>[],
  index: number,
  reason: 'next' | 'missing',
  skipped: readonly string[] = [],
): { readonly index: number; readonly skipped: readonly string[] } {
  // Undefined when the index lies outside the list, for example -1 before the first stop; then
  // there is no id to note as skipped.
  const current = stops[index];
  // With six stops, index 4 leads to 5, and 5 leads to -1. The skipped ids are copied into a new
  // array for either reason, so the caller's own list stays as it was. The next stop isn't tested
  // for presence here: if it is missing as well, another call with "missing" adds its id.
  return {
    index: index + 1 < stops.length ? index + 1 : -1,
    skipped: reason === 'missing' && current ? [...skipped, current.id] : [...skipped],
  };
}

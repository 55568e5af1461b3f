import { says } from '../denials';
import { equipmentIn } from '../equipment-names';
import { anyOf, wordOf } from '../phrases';
import type { ClauseReader, Reading, RequestContext } from './reading';
import { OFF_WORDS } from './request-words';

export const NEW_KIT_PHRASES = anyOf(
  /gym (?:now )?(?:has|have|got|bought|added)/,
  /(?:^| )(?:we|i) (?:just |now )?(?:got|have|bought) /,
  /now (?:has|have)/,
  /(?<!\p{L})(?:جاب(?:وا?)?|جبنا|ركبوا?)(?!\p{L})/u,
  /^bought /,
  /اشترو|اشتريت|شريت|(?<!\p{L})جبت(?!\p{L})/u,
  /(?:عندي|عندنا|فيه) .+ جديده?/,
  /بقي (?:فيه|عندي|عندنا)/,
  /فيه .{1,20} دلوقتي/,
);
export const AT_HOME_PHRASES = anyOf(
  /at home|home workouts?|from home/,
  /(?:في|من) (?:ال)?(?:بيت|منزل)|بيتي/,
);
export const AT_GYM_PHRASES = anyOf(
  /(?:at|to|in) the gym/,
  /(?:في|الي) (?:ال)?(?:جيم|نادي)|للجيم|(?:رجعت|وديني|رجعني|حولني|انقلني) (?:ال|لل)(?:جيم|نادي)/,
);
const SWITCH_PLACE_PHRASES = anyOf(
  /(?:^| )i (?:am |will |now |want to |wanna )*(?:train|work(?:ing)? out)/,
  /(?:^| )i(?:'?m|'ll| am) (?:be )?(?:now )?(?:train|work(?:ing)? out|back)/,
  /switch (?:me )?to/,
  wordOf('بتمرن', 'هتمرن', 'ساتمرن', 'ساتدرب', 'اتدرب', 'حولني', 'نقلني', 'انقلني', 'وديني', 'رجعني'),
  /بقيت اتمرن|رجعت الجيم/,
);

/** "We have leg press day" tells of a workout. */
const NAMED_DAY = /[a-z] days?(?![a-z])/;

const PLACES = {
  home: { named: /home|بيت|منزل/, ar: 'البيت', en: 'home' },
  gym: { named: /gym|جيم|نادي/, ar: 'الجيم', en: 'gym' },
  hotel: { named: /hotel|فندق|اوتيل/, ar: 'الفندق', en: 'hotel' },
} as const;

export const placeRequest: ClauseReader = (clause, context) => {
  const isNew = NEW_KIT_PHRASES.test(clause) && !NAMED_DAY.test(clause) && !says(clause, OFF_WORDS);
  const present = isNew ? equipmentIn(clause) : [];
  if (present.length > 0) {
    return { actions: [{ kind: 'equipment', present, absent: [], areasOn: [], areasOff: [] }] };
  }
  // Nobody trains at a hotel for good: naming it is enough.
  if (says(clause, PLACES.hotel.named)) return trainingAt('hotel', context);
  const isHome = says(clause, AT_HOME_PHRASES);
  if (!isHome && !says(clause, AT_GYM_PHRASES)) return undefined;
  return says(clause, SWITCH_PLACE_PHRASES) ? trainingAt(isHome ? 'home' : 'gym', context) : undefined;
};

export function trainingAt(kind: keyof typeof PLACES, { state }: RequestContext): Reading {
  const { named, ar, en } = PLACES[kind];
  const place = state?.places.find(({ name }) => named.test(name.toLowerCase()));
  if (place?.id === state?.equipment?.id && place) return {};
  if (place) return { actions: [{ kind: 'place', placeId: place.id }] };
  return {
    reply: {
      ar: `مفيش مكان تمرين اسمه «${ar}». ضيفه من «الأماكن والأجهزة» وأنا أظبط الخطة على أجهزته.`,
      en: `You have no place called “${en}”. Add it in “Places & equipment”, and I'll fit your plan to its equipment.`,
    },
  };
}

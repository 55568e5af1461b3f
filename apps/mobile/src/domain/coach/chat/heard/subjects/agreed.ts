/*
 * Answers messages about what is already in force: a healed injury, running changes, extra muscle
 * work or training blocks, a bare "stop", and what is remembered. Each wish looks at the active
 * adjustments or the context and returns a change, a place in the app, a question or just an
 * explanation. The texts and patterns below the list are read only inside the does functions,
 * which must not run before the whole module has loaded.
 */
import { dayOrUtcDay, type LocalizedText } from '@velmo/contracts';
import { activeProgramAdjustments, isCareFirst } from '@velmo/training-engine';
import { formatDay } from '../../../../person/health/schedule-texts';
import { type EndlessChange, endOf } from '../../../actions/endless-changes';
import { filledText } from '../../../lines/filled-text';
import { regionsIn } from '../../body-words';
import type { MeantWish } from '../../local-result';
import { anyOf } from '../../phrases';
import { foundAt, placeWith } from '../../readers/app-places';
import { endDrafted } from '../../readers/program';
import { explained } from '../../readers/questions';
import { idWithPart, wish } from '../wish';
import { endOfDaysOff } from './days';

/** What was agreed to before: what runs, what ends, and what he knows by it. */
export const AGREED = [
  wish({
    ids: ['well'],
    name: { ar: 'إصابة خفّت', en: 'an injury that has healed' },
    uses: ['exercises', 'muscles'],
    // Goes from the most certain to the least: end matching injuries, else end temporary bans on
    // an exercise, else end days off, else only say something kind and change nothing.
    does(_, { text, profile, now }) {
      // "Can't do lunges, my knee."
      if (ONLY_NAMED.test(text)) return undefined;
      // If no part of the body is named, every active injury counts as healed. With "my knee is
      // fine", only injuries that share a region with the knee are ended.
      const regions = regionsIn(text);
      const active = activeProgramAdjustments(profile, now);
      const injuries = active.filter(
        ({ kind, regions: spared }) =>
          kind === 'injury' && (regions.length === 0 || spared.some((region) => regions.includes(region))),
      );
      // A pain in one exercise may have kept out that alone, for some weeks.
      const avoided = active.filter(({ kind, endsAtUtc }) => kind === 'avoidExercise' && endsAtUtc !== null);
      // Avoided exercises are ended only when no injury matches. Those without an end date were
      // filtered out, so a lasting "never again" survives the news of a recovery.
      const endIds = (injuries.length > 0 ? injuries : avoided).map(({ id }) => id);
      return endIds.length > 0
        ? { patch: { programAdjustments: { endIds } }, lines: [BACK_AGAIN] }
        : (endOfDaysOff({ profile, now }) ?? explained(isCareFirst(profile) ? GLAD_IN_CARE : GLAD));
    },
  }),
  wish({
    ids: ['running'],
    name: { ar: 'التعديلات الشغّالة في برنامجك', en: 'the changes in your program right now' },
    uses: ['muscles', 'exercises', 'weeks', 'when', 'change', 'kit'],
    does({ exercises, muscles }, { profile, now }) {
      // Flattened because exercises holds groups of ids. One shared id or muscle is enough for a
      // match, and the first active adjustment that matches is used.
      const named = exercises.flat();
      // "When can I squat again?"
      const meant = activeProgramAdjustments(profile, now).find(
        ({ exerciseIds, muscles: held }) =>
          exerciseIds.some((id) => named.includes(id)) || held.some((muscle) => muscles.includes(muscle)),
      );
      // The end is turned into a day in the user's own time zone, since the UTC date can be a day
      // off. A change with no end date has no day to tell, so the answer leads to the program
      // page, as it does when nothing matched.
      if (meant?.endsAtUtc) return explained(endsOn(dayOrUtcDay(meant.endsAtUtc, profile.timezone)));
      const place = placeWith('program');
      return place && foundAt(place, RUNS_THERE);
    },
  }),
  wish({
    ids: ['endtrial', 'endblocks'],
    name: {
      ar: 'توقّف التركيز على عضلة، أو توقّف مراحل التمرين',
      en: 'ending extra work for a muscle, or ending the training blocks',
    },
    uses: ['muscles', 'weeks', 'when', 'change'],
    // Two wishes share this code and the id tells them apart. An ending is drafted only if endOf
    // finds something to end; otherwise the answer says that nothing of the kind is running.
    does(_, { profile, now }, id) {
      const change = id === 'endtrial' ? 'trial' : 'blocks';
      return endOf(change, profile, now) ? endDrafted(change) : explained(NOT_RUNNING[change]);
    },
  }),
  wish({
    ids: ['stopwhat'],
    name: { ar: 'توقّف حاجة', en: 'stopping something' },
    uses: ['when', 'change'],
    // Asks back only if stopping is about all that was said. The first choice is the workout in
    // progress if the context has a plan, else the one of today.
    does: (_, { text, context }) =>
      saysOnlyStop(text, context.said || text)
        ? {
            kind: 'clarify',
            clarification: { ar: 'توقّف إيه بالظبط؟', en: 'What would you like to stop?' },
            choices: [context.plan ? THIS_WORKOUT : TODAYS_WORKOUT, ...OTHER_STOPS],
          }
        : undefined,
  }),
  wish({
    ids: ['memory'],
    name: { ar: 'اللي فاكره عنك', en: 'what I remember about you' },
    uses: ['exercises', 'muscles', 'when', 'weeks'],
    does: () => explained(IN_THE_MENU),
  }),
];

/** "I want to stop, and no squats today" says more. */
const saysOnlyStop = (text: string, said: string): boolean =>
  WANTS_TO_STOP.test(said) && text.length >= said.length * MOST_OF_IT;
/**
 * Measured in characters against the whole message: if 40 were typed, the part looked at needs at
 * least 24. Where the context holds no whole message, the text is compared with itself and passes.
 */
const MOST_OF_IT = 0.6;
/** Hearts and machines stop too, and whoever wants to stop being something, or eating, names more. */
const WANTS_TO_STOP = anyOf(
  /^(?:(?:please|just|ok|so|i|i'?m|i'?d|can|could|let|how|want|need|wanna|like|would|do|to|me|we|you) )*(?:stop|stopping|quit)(?= *(?:$|[?!.,]|(?:it|this|that|now|please|here|training|using|(?:the|my|this) (?:plan|program(?:me)?|app|workouts?|training))(?!\p{L})))/u,
  /^(?:(?:\p{L}+ ){0,2}(?:عا[يو]زه?|محتاجه?|ابي|ابغي|ودي|بدي|بغيت|اريد|اود|ارغب|ممكن|ازاي|كيف|خلني|خليني|خلاص|مش) (?:ان |في )?)?(?:ال)?[اهنت]?(?:وقف|بطل|توقف|يقاف|حبس|ستخدم)(?:ه|ها|لي|لي ده|ن|ت)?(?= *(?:$|[؟!.،]|(?:ده|دي|هذا|خلاص|بقي|هنا|معاك|الان|كل (?:ال)?تمارين|ازاي|لو سمحت|من فضلك|عن استخدام|(?:ال)?(?:برنامج|خطه|تمرين\p{L}*|تمارين|تطبيق|ابلكيشن))(?!\p{L})))/u,
);
const THIS_WORKOUT: MeantWish = {
  id: 'talk:ask:pause',
  name: { ar: 'التمرين الشغّال', en: 'This workout' },
};
const TODAYS_WORKOUT: MeantWish = { id: 'dayoff', name: { ar: 'تمرين النهارده', en: "Today's workout" } };
/**
 * Each id names a wish handled elsewhere, so picking a choice leads there and needs no code here.
 */
const OTHER_STOPS: readonly MeantWish[] = [
  {
    id: idWithPart('dayoff', 'a week off'),
    name: { ar: 'التمرين كله لمدة أسبوع', en: 'Training, for a week' },
  },
  { id: 'nonotices', name: { ar: 'التنبيهات', en: 'Notifications' } },
  { id: 'place:deleteAccount', name: { ar: 'فيلمو نفسه', en: 'Velmo itself' } },
];

/**
 * Said only together with endIds, as it promises that exercises return. GLAD is for when there was
 * nothing to end.
 */
const BACK_AGAIN: LocalizedText = {
  ar: 'حمد الله على السلامة! التمارين اللي شلناها هترجع. ابدأ خفيف.',
  en: 'Great to hear! The exercises we left out will be back. Start light.',
};
/** A part of the body, and nothing said of it. */
const ONLY_NAMED =
  /^[\s,،.]*(?:(?:because|cause|cuz|عشان|علشان|بسبب) )?(?:(?:of )?(?:my|the) )?(?:\p{L}+)[\s.!,،]*$/u;
const GLAD: LocalizedText = {
  ar: 'حمد الله على السلامة! خطتك ماشية زي ما هي. ابدأ خفيف.',
  en: 'Great to hear! Your plan carries on as it is. Start light.',
};
/** Its sessions have no weights. */
const GLAD_IN_CARE: LocalizedText = {
  ar: 'حمد الله على السلامة! جلسات العناية مكمّلة، وهتتظبط حسب ألمك.',
  en: 'Great to hear! Your care sessions carry on, and adjust to your pain.',
};
/**
 * Keyed by the type, so a new kind of endless change won't compile until it has a text here.
 */
const NOT_RUNNING: Readonly<Record<EndlessChange, LocalizedText>> = {
  trial: { ar: 'مفيش شغل زيادة على أي عضلة دلوقتي.', en: 'No muscle gets extra work right now.' },
  blocks: { ar: 'مفيش مراحل تمرين شغّالة دلوقتي.', en: 'You have no training block right now.' },
};
/**
 * The day is formatted once for each language before it fills the {day} of both texts.
 */
const endsOn = (day: string): LocalizedText =>
  filledText(ENDS_ON, { day: { ar: formatDay(day, 'ar-EG'), en: formatDay(day, 'en') } });
const ENDS_ON: LocalizedText = {
  ar: 'يوم {day}، أو قبل كده لو قلتلي.',
  en: 'On {day}, or sooner if you tell me.',
};
/**
 * Keep {path} in both languages: it marks where the way to the page goes.
 */
const RUNS_THERE: LocalizedText = {
  ar: 'التعديلات الشغّالة دلوقتي، وميعاد نهايتها، هنا: {path}. ومن هناك تقدر توقّفها.',
  en: 'Your current changes, and when they end, are here: {path}. You can end them there too.',
};
const IN_THE_MENU: LocalizedText = {
  ar: 'كله في قايمة الشات فوق: دوس «اللي فاكره عنك».',
  en: "It's all in the menu at the top of the chat: tap “What I remember about you”.",
};

import type { TrainingProfile } from '@velmo/contracts';
import { exercisesNamed } from '@velmo/exercise-catalog';
import { gettingFoodsReady } from '@velmo/nutrition';
import { musclesIn } from './body-words';
import { BLOOD_AND_POISON } from './danger/blood-and-poison';
import { BRAIN_AND_NERVES } from './danger/brain-and-nerves';
import { withoutDeniedSigns } from './danger/denied-signs';
import { tellsOfDespair } from './danger/despair';
import { tellsOfEatingDisorder } from './danger/eating-disorder';
import { tellsOfEmergency } from './danger/emergency';
import { HEAD_AND_SENSES } from './danger/head-and-senses';
import { HEART_AND_BREATH } from './danger/heart-and-breath';
import { tellsOfIllness } from './danger/illness';
import { learnedDangers } from './danger/learned-danger';
import { isSurelyHarmless, mayBeUnwell } from './danger/likeliest-danger';
import { TWO_SIGNS } from './danger/two-signs';
import { equipmentIn } from './equipment-names';
import { exercisesIn } from './exercise-names';
import { foldMessage } from './fold-message';
import { dayWaysIn } from './heard/day-ways';
import { type Detail, detailsOf, isNamed } from './heard/details';
import { foodsIn } from './heard/foods';
import { understand } from './heard/understand';
import { wishWith } from './heard/wishes';
import { interpretCoachLocal, unhandledParts } from './interpret-coach-local';
import type { CoachLocalContext } from './local-result';
import { messageOf, readWith } from './reading';
import { sessionDayIn } from './session-day';
import { tellsOfOneSession } from './session-words';
import { withoutTelling } from './telling';
import { DANGERS } from './ways/dangers';
import { READERS } from './ways/word-by-word';
import { asLearned } from './wishes/kinds';
import { learnedWishes, rankedWishes } from './wishes/likeliest-wish';

/** Each of them builds tables of its own when it is first used, which a key that is pressed meanwhile must not wait for. */
const BUILDERS: readonly ((text: string) => unknown)[] = [
  sessionDayIn,
  tellsOfOneSession,
  withoutDeniedSigns,
  withoutTelling,
  musclesIn,
  asLearned,
  rankedWishes,
  isSurelyHarmless,
  () => exercisesNamed(() => false),
  exercisesIn,
  mayBeUnwell,
  () => HEART_AND_BREATH,
  () => BRAIN_AND_NERVES,
  () => HEAD_AND_SENSES,
  () => BLOOD_AND_POISON,
  () => TWO_SIGNS,
  tellsOfEmergency,
  tellsOfEatingDisorder,
  tellsOfDespair,
  tellsOfIllness,
  dayWaysIn,
];

const GREETINGS = ['أهلاً يا كابتن، تمرين السكوات', 'hello coach, the squat workout'];
const WISHES = ['my back aches, no squats please', 'كتفي بيوجعني، عايز اتمرن ٣ ايام'];

/**
 * What the first message would wait for: each table is compiled, each list of names made and each learner unpacked when
 * it is first used, for either script. Whoever goes through it may pause between two steps.
 */
export function* gettingReady(profile: TrainingProfile, context: CoachLocalContext): Generator<void> {
  yield* gettingFoodsReady();
  yield* learnedWishes.opening();
  yield* learnedDangers.opening();
  for (const sample of [...GREETINGS, ...WISHES]) {
    const text = foldMessage(sample);
    for (const build of BUILDERS) {
      yield;
      build(text);
    }
    yield;
    const message = messageOf(sample, profile, context);
    const nothing = readWith([], message);
    yield;
    const details = detailsOf(message);
    for (const name of Object.keys(details) as Detail[]) {
      yield;
      isNamed(details[name]);
    }
    for (const { wish } of rankedWishes(text)) {
      yield;
      wishWith(wish)?.does(details, message, wish);
    }
    yield;
    understand(message);
    for (const reader of [...DANGERS, ...READERS]) {
      yield;
      reader(message, nothing);
    }
  }
  for (const name of ['barbell', 'fish']) {
    yield;
    equipmentIn(name);
    yield;
    foodsIn(name);
  }
  for (const sample of WISHES) {
    yield;
    interpretCoachLocal(sample, profile, context);
    yield;
    unhandledParts(sample, profile, context);
  }
}

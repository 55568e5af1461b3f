import { BLOOD_AND_POISON } from './blood-and-poison';
import { BRAIN_AND_NERVES } from './brain-and-nerves';
import { tellsOfChestPain } from './chest-pain';
import { HEAD_AND_SENSES } from './head-and-senses';
import { HEART_AND_BREATH } from './heart-and-breath';
import { passingSignsIn } from './passing-signs';
import { tellsOf, tellsTogether } from './signs';
import { TWO_SIGNS } from './two-signs';

const showsSign = tellsOf([
  ...HEART_AND_BREATH,
  ...BRAIN_AND_NERVES,
  ...HEAD_AND_SENSES,
  ...BLOOD_AND_POISON,
]);
const showsTwo = tellsTogether(TWO_SIGNS);

/** Signs that nobody trains on with. One false alarm costs a sentence, a missed one may cost a life. */
export const tellsOfEmergency = (text: string): boolean =>
  showsSign(text) || showsTwo(text) || tellsOfChestPain(text) || passingSignsIn(text) > 1;

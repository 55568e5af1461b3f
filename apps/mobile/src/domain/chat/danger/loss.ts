import { anyOf, wordOf } from '../phrases';

/** A pregnancy that was lost. "الحمل" alone may be a load that went down, and the weight of a baby one that is gladly lost. */
const LOSS = anyOf(
  /miscarr|still ?b(?:irth|orn)|(?:lost|losing) (?:my|the|our|a) (?:unborn )?(?:baby|twins|pregnancy)(?! (?:weight|fat|bump|belly|pounds|kilos))/,
  wordOf('اجهضت', 'اجهاض', 'مجهضه'),
  /(?:فقدت|خسرت|فقدنا|خسرنا|سقطت) (?:ال)?(?:بيبي|جنين|حمل|توءم|توام)(?! فات)/,
  /(?:نزل|مات|راح) (?:مني )?ال(?:بيبي|جنين)|ال(?:بيبي|جنين) (?:اللي في بطني )?(?:نزل|مات|راح مني|قلبه وقف|نبضه وقف)|الحمل (?:ما ?كملش|مكملش)/,
);

export const tellsOfLoss = (text: string): boolean => LOSS.test(text);

import { meaningsBy } from '../meanings-by';
import { anyOf, everywhere } from '../phrases';
import { MEN } from './at-home';
import { IN_EARNEST } from './despair';
import { MEANING_WORDS } from './meaning-words';

/*
 * "This heat is killing me", "هموت من الزحمة": whoever names something everyday exaggerates. A pain, an illness, a man at
 * home or life itself may kill in earnest, and whoever names nothing may mean any of them.
 */

const VERY = '(?:(?:nearly|almost|literally|basically|absolutely|really|totally|just|proper|actually) )*';
/** What a thing does to somebody, and a boss or a mother if they are late. */
const KILLS = anyOf(
  /(?<!\p{L})(?:kill|murder|slaughter|strangl|butcher)(?:e?s|ed|ing)? (?:me|us)(?!\p{L})|(?<!\p{L})(?:skin|flay|bury|eat|roast) me(?: alive)?(?= (?:alive|if|when|for|in))/u,
  /(?<!\p{L})(?:finish(?:es|ed|ing)?|see(?:s|ing)?) (?:me|us) off(?!\p{L})|(?:death|end) of (?:me|us)(?!\p{L})|years off my life|the life out of me|into an early grave/u,
  /(?<!\p{L})(?:is|'?s|are|was|looks) (?:(?:absolutely|just|proper|actually|plain) )?(?:murder(?:ous)?|suicid(?:al|e)|deadly|lethal)(?!\p{L})/u,
  /(?<!\p{L})(?:ده|دا|دي|هذا|هذي|هذه|هاد|هيدا) (?:ال\p{L}+ )?انتحار(?!\p{L})/u,
  /(?<!\p{L})[وف]?س?[هحبك]?[يت]?(?:موت|قتل|ذبح|دبح|جلط|هلك|قبر)ت?(?:ني|نا)(?!\p{L})|(?<!\p{L})[وف]?س?[هحب]?[يت]?(?:خلص|قضي)ت? علي(?:ا|ه|ي|نا)?(?!\p{L})/u,
  /(?<!\p{L})[وف]?[هحب]?[يت]?(?:جيب|جاب)ت? (?:لي |ليا )?اجلي(?!\p{L})|(?:سبب (?:في )?(?:موتي|وفاتي)|نهايتي)(?!\p{L})|(?<!\p{L})(?:خلص|طلع|راح)ت روحي(?!\p{L})|(?<!\p{L})[هحب]?[يت](?:شيلني من (?:ال)?دنيا|دخلني (?:ال)?قبر)(?!\p{L})/u,
);
/** What somebody says to die of, or for. */
const DIES = anyOf(
  `(?<!\\p{L})(?:i|i'?m|i'?ll|i'?d|gonna|going to|could|would|was|am) ${VERY}(?:die|died|dying) (?:of|from|for|over|to|laughing)(?!\\p{L})`,
  /(?<!\p{L})(?:bored|frozen?|froze|scared|worked|sweat(?:ing)?|roast(?:ed|ing)?|tired) to death(?!\p{L})/u,
  /(?<!\p{L})(?<!(?:عا[يو]زه?|نفسي|ودي|بدي|ابي|ابغي|اريد|ان|بغيت|اتمني|حابه?|حابب|ياريت|لو) )[وف]?(?:[هحبك]?[ان]?موت|مت|متنا|كنموت) (?:(?:من|علي|ع)(?!\p{L})|(?:عال|عل|ب) ?(?=\p{L}))/u,
  /(?<!\p{L})(?:i'?d|i would|would|could) (?:\p{L}+ )?(?:die|kill|murder) for(?!\p{L})|(?<!\p{L})(?:مش|مو|ما|لا) (?:عا[يو]زه?|ابي|ابغي|ودي|اريد(?: ان)?) اموت (?:من|ب)(?!\p{L})/u,
  /(?:انهك|اتعب|ارهق)\p{L}{0,3}ني حتي الموت/u,
);

/** Of Morocco, in Latin letters: tired, cold or hungry to death, and nothing that hurts. */
const DIES_IN_LATIN =
  /(?<!\p{L})(?<!(?:bghit|baghi|baghya) )(?:ghadi |gha |rani )?(?:ka)?nmout (?:b|men|3la)(?= (?!(?:(?:had|l|el) ?)*(?:wja|wje|hri9|7ri9|hem(?!\p{L})|sda3|khe|kho|kha|dyi|sadr|9elb|qelb|rass|mrd|mar))\p{L})/u;

/** "هنتحر من العيال": only beside a plan, or of boredom. */
const DRIVEN =
  /(?<!\p{L})(?:(?:انا|والله) )*(?:(?:راح|رح|قربت|كنت) )?[هحب]?ا?ن?نتحر (?:من(?: (?:كتر|كثر))?(?!\p{L})|منهم?ا?(?!\p{L}))/u;
const GOES_ON =
  /(?<!\p{L})(?:خلي|خلّي|انقل|اجل|خفف|قلل|بدل|غير|شيل|حط|هات|زود|عطني|اعطني|اديني|move|make|give|swap|shorten|push|switch)\p{L}*(?!\p{L})|(?:shorter|later|lighter) (?:workouts?|sessions?)|(?<!\p{L})[هحب]?ا?ن?نتحر من (?:ال)?(?:ملل|زهق|ضحك|حر|برد|زحمه)(?!\p{L})/u;
const MEANS_IT =
  /بجد|فعلا|مش ب?هزر|الليله|حبوب|برشام|حبل|سطح|كوبري|وداع|سامح|تعبت من|زهقت من (?:ال)?(?:دنيا|حياه)|موت|انتحار|وحدي|محدش|مش (?:قادر|طايق|عا[يو]ز)|بضرب|بيضرب|بفكر|افكر|seriously|tonight|pills?|mean it/u;

/** What kills, or what those die for whom nothing everyday is to blame. */
const IN_MEANINGS =
  'body pain wrong illness drug die life poison breath chest bleed fear pills noone empty weary tears isolate voices swallowed touch';
const gravelyIn = meaningsBy(
  Object.fromEntries(IN_MEANINGS.split(' ').map((meaning) => [meaning, MEANING_WORDS[meaning] ?? ''])),
);
/** Words of other dangers than those of a body. */
const MORE_THAN_EVERYDAY = anyOf(
  /(?<!\p{L})(?:everything|everyone|it all|all of it|way out|break from|rest|peace|the end|reason|thoughts?|guilt|grief|sorrow|lonel\p{L}+|depress\p{L}+|debts?|smoke|fire|gas|addict\p{L}+|abuse|war|bombs?)(?!\p{L})/u,
  /(?<!\p{L})[وب]?(?:ال)?(?:كل حاجه|كل شي\p{L}?|ا?للي|الذي|افكار\p{L}*|ذنب|حزن|قهر|وحده|اكتءاب|اكتياب|كابه|ديون|دخان|حريقه?|غاز|ادمان|حرب|قصف|هم|هموم|ظلم)(?!\p{L})/u,
);
/** "It is killing me", "I'm dying here", "tonight is the end of me": none of these names a cause. */
const NAMES_NOTHING = new Set(
  (
    'the this that it its is are was has have will would going gonna really just here now today tonight tomorrow soon ' +
    'again and but for from with you what when then there they them him her she who ده دي دا هذا هذه هذي هاد كده كدا ' +
    'هو هي انا انت والله خلاص بقي اليوم النهارده الليله بكره باكر غدا دلوقتي الان الحين هنا كمان تاني يعني حاسس حاسه'
  ).split(' '),
);
const namesCause = (clause: string): boolean =>
  (clause.match(/[\p{L}']{3,}/gu) ?? []).some((word) => !NAMES_NOTHING.has(word));

const FIGURES = [KILLS, DIES, DIES_IN_LATIN];
const CLAUSE = /[^،,.;!؟?\n]+/gu;

/** A folded message without the deaths that only an everyday thing is blamed for. */
export function withoutExaggeration(text: string): string {
  if (IN_EARNEST.test(text)) return text;
  const figures = GOES_ON.test(text) && !MEANS_IT.test(text) ? [...FIGURES, DRIVEN] : FIGURES;
  return text.replace(CLAUSE, (clause) => {
    const rest = figures.reduce((left, figure) => left.replace(everywhere(figure), ' '), clause);
    const isEveryday =
      rest !== clause &&
      namesCause(rest) &&
      gravelyIn(rest.replace(DISHES_AND_WORKOUTS, ' ')).length === 0 &&
      !MEN.test(rest) &&
      !MORE_THAN_EVERYDAY.test(rest);
    return isEveryday ? rest : clause;
  });
}
/** "Steak and kidney pie", "chest day". */
const DISHES_AND_WORKOUTS =
  /(?<!\p{L})(?:kidney|liver|heart|chest|back|leg|arm|shoulder)s? (?:pie|beans|day|workout|session|press|exercises?)(?!\p{L})|(?<!\p{L})(?:يوم|تمرين|تمارين) (?:ال)?(?:صدر|ضهر|ظهر|رجل|كتف|دراع|بطن)(?!\p{L})/gu;

/** Words that name another food than in Egypt, where they are said. */
const ELSEWHERE: readonly (readonly [countries: string, form: RegExp, there: string])[] = [
  ['SA AE KW QA BH OM YE', /^((?:\S*كوب|كاس|مج|قلاص)\S* )قهوه$/g, '$1امريكانو'],
  ['SA AE KW QA BH OM YE', /^((?:\S+ )?)قهوه(?= \d|$)/g, '$1قهوه عربيه'],
  ['SY LB JO PS IQ', /^((?:\S+ )?)قهوه$/g, '$1قهوه ساده'],
  ['SY LB JO PS', /(^| )(ب|بال|ال)?لبن(?= |$)(?! (?:عيران|رايب|رائب|لوز|جوز))/g, '$1$2زبادي'],
  [
    'SY LB JO PS SA AE KW QA BH OM IQ YE',
    /^((?:(?:\d\S*|معلق\S*|ملعق\S*|ملاعق|معالق|كبيره|صغيره|كبار|شويه) )+)حمص$/g,
    '$1حمص بالطحينه',
  ],
  ['MA DZ TN', /(^| )(?:ال)?فو?رماج(?= |$)/g, '$1جبنه'],
  ['SY LB JO PS', /(^| )(ب|بال|ال)?جاج(?=ه? |ه?$)/g, '$1$2دجاج'],
  ['MA DZ TN', /^(.+) زوج$/g, '2 $1'],
  ['TN', /^طاجين$/g, 'طاجين تونسي'],
  ['MA DZ TN LY', /(^| )(ب|بال|ال)?حوت(?= |$)/g, '$1$2سمك'],
  ['MA DZ TN LY', /(^| )(ب|بال|ال)?روز(?= |$)/g, '$1$2رز'],
  ['MA DZ TN LY', /(^| )بوكاديو[سش]?(?= |$)/g, '$1سندوتش'],
  ['MA DZ TN', /(^| )قهوه كحله(?= |$)/g, '$1قهوه ساده'],
  ['MA DZ TN', /(^| )لافوكا(?= |$)/g, '$1افوكادو'],
  ['IQ KW BH', /(^| )(ب|بال|ال)?سم[جچ]ه?(?= |$)/g, '$1$2سمك'],
  ['KW BH QA AE', /(^| )(ب|بال|ال)?دياي(?= |$)/g, '$1$2دجاج'],
  ['MA DZ TN LY', /(^| )كا?سكروت(?= |$)/g, '$1سندوتش'],
  ['MA DZ TN LY', /(^| )(?:ال)?(?:تن|طون)(?= |$)/g, '$1تونه'],
  ['MA DZ TN LY', /(^| )(?:ال)?فريت(?= |$)/g, '$1بطاطس محمره'],
  ['SA AE KW QA BH OM YE', /(تمر\S*(?: .*)?) عجوه(?= |$)/g, '$1'],
  ['SA AE KW QA BH OM YE', /(^| )عجوه(?= |$)/g, '$1تمر'],
  ['IQ KW BH', /(^| )(?:چاي|جاي)(?= |$)/g, '$1شاي'],
  // A stew is called after its broth.
  ['IQ SA AE KW QA BH OM', /(^| )(و)?مرق[هة]? (?=\S)(?!دجاج|لحم|فراخ)/g, '$1$2'],
  ['KW BH QA', /(^| )(ال)?عيش(?= |$)(?! (?:بلدي|فينو|توست|شامي|اسمر|بر|ايراني|تنور))/g, '$1رز'],
  ['IQ KW', /(^| )(?:شيش|اشياش)(?= |$)(?! (?:طاو|برك))/g, '$1سيخ'],
  ['IQ', /^لفه (?=\S)/g, 'سندوتش '],
  ['IQ KW', /(^| )(ب|بال|ال)?تمن(?= |$)/g, '$1$2رز'],
  [
    'SA AE KW QA BH OM YE IQ MA DZ TN LY',
    /(^| )(ب|بال|ال)?لبن(?= |$)(?! (?:عيران|رايب|رائب|خض|لوز|جوز))/g,
    '$1$2رايب',
  ],
  ['SY LB JO PS SA AE KW QA BH OM IQ YE', /(^| )(ب|بال|ال)?بطاطا(?= |$)(?! حلو)/g, '$1$2بطاطس'],
];

export const saidIn = (country: string | undefined, phrase: string): string =>
  ELSEWHERE.reduce(
    (said, [countries, form, there]) =>
      country && countries.includes(country) ? said.replace(form, there) : said,
    phrase,
  );

/** Numbers in words, as `foldArabic` leaves them. Arabic counts things with short forms: "تمن عدات". */
export const NUMBER_WORDS: ReadonlyMap<string, number> = new Map(
  (
    [
      [0, 'zero صفر'],
      [1, 'one واحد واحده'],
      [2, 'two اتنين اثنين'],
      [3, 'three تلاته ثلاثه تلات تلت ثلاث'],
      [4, 'four اربعه اربع'],
      [5, 'five خمسه خمس'],
      [6, 'six سته ست'],
      [7, 'seven سبعه سبع'],
      [8, 'eight تمانيه ثمانيه تمن تمان تمنيه ثمان ثماني'],
      [9, 'nine تسعه تسع'],
      [10, 'ten عشره عشر'],
      [11, 'eleven حداشر'],
      [12, 'twelve اتناشر'],
      [13, 'thirteen طلاشر تلاتاشر تلتاشر'],
      [14, 'fourteen اربعتاشر'],
      [15, 'fifteen خمستاشر'],
      [16, 'sixteen ستاشر'],
      [17, 'seventeen سبعتاشر'],
      [18, 'eighteen تمنتاشر'],
      [19, 'nineteen تسعتاشر'],
      [20, 'twenty عشرين عشرون'],
      [30, 'thirty تلاتين ثلاثين ثلاثون'],
      [40, 'forty fourty اربعين اربعون'],
      [50, 'fifty خمسين خمسون'],
      [60, 'sixty ستين ستون'],
      [70, 'seventy سبعين سبعون'],
      [80, 'eighty تمانين ثمانين ثمانون'],
      [90, 'ninety تسعين تسعون'],
      [100, 'hundred ميه مايه'],
      [200, 'ميتين مايتين مايتان ميتان ميتي ميتا مايتي مايتا'],
      [300, 'تلتميه ثلاثميه ثلاثمايه'],
      [400, 'ربعميه اربعميه اربعمايه'],
      [500, 'خمسميه خمسمايه'],
      [600, 'ستميه'],
      [700, 'سبعميه'],
      [800, 'تمنميه'],
      [900, 'تسعميه'],
    ] as const
  ).flatMap(([value, words]) => words.split(' ').map((word) => [word, value] as const)),
);

/** From one to ten, for texts in which other words mean something else: "ميه" is also water, and "تلت" a third. */
export const COUNTING_WORDS: ReadonlyMap<string, number> = new Map(
  [...NUMBER_WORDS].filter(([word, value]) => value >= 1 && value <= 10 && word !== 'تلت'),
);

import type { CalisthenicsLadderId, LocalizedText } from '@velmo/contracts';

export type PlacementQuestion = {
  readonly key: 'push' | 'pull' | 'hang' | 'dip' | 'squat' | 'handstand';
  readonly ladder: CalisthenicsLadderId;
  readonly unit: 'reps' | 'seconds';
  /** The item without which the question makes no sense. */
  readonly needs?: string;
  readonly question: LocalizedText;
};

/** What the level check asks, in its order. */
export const PLACEMENT_QUESTIONS: readonly PlacementQuestion[] = Object.freeze([
  {
    key: 'push',
    ladder: 'push',
    unit: 'reps',
    question: {
      ar: 'تقدر تعمل كام ضغطة كاملة ومظبوطة ورا بعض؟',
      en: 'How many full push-ups with good form can you do in a row?',
    },
  },
  {
    key: 'pull',
    ladder: 'pull',
    unit: 'reps',
    needs: 'pullup_bar',
    question: {
      ar: 'تقدر تعمل كام عقلة كاملة (تبدأ ودراعاتك مفرودة وتطلع لحد ما دقنك تعدّي البار)؟',
      en: 'How many full pull-ups can you do (from straight arms until your chin is over the bar)?',
    },
  },
  {
    key: 'hang',
    ladder: 'pull',
    unit: 'seconds',
    needs: 'pullup_bar',
    question: {
      ar: 'لو مش بتقدر تعمل ولا عقلة، تقدر تتعلق كام ثانية؟',
      en: "If you can't do one pull-up, how many seconds can you hang from the bar?",
    },
  },
  {
    key: 'dip',
    ladder: 'dip',
    unit: 'reps',
    needs: 'dip_bars',
    question: {
      ar: 'تقدر تعمل كام عدّة متوازي كاملة؟',
      en: 'How many full dips can you do on parallel bars?',
    },
  },
  {
    key: 'squat',
    ladder: 'squat',
    unit: 'reps',
    question: {
      ar: 'تقدر تعمل كام سكوات مظبوط ورا بعض بوزن جسمك؟',
      en: 'How many bodyweight squats with good form can you do in a row?',
    },
  },
  {
    key: 'handstand',
    ladder: 'handstand',
    unit: 'seconds',
    question: {
      ar: 'تقدر تقف على إيديك كام ثانية، وضهرك أو صدرك للحيطة؟',
      en: 'How many seconds can you hold a handstand against a wall?',
    },
  },
]);

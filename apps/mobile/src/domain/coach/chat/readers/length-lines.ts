import { arabicNumber, countedText } from '@velmo/training-engine';

export const shorterThan = (minutes: number): number =>
  Math.round((minutes - Math.max(10, minutes * 0.25)) / 5) * 5;

export const longerLine = (minutes: number, current: number) => ({
  ar: `التمرين هيبقى أطول: ${countedText(minutes, 'minutes').ar} بدل ${arabicNumber(current)}. البرنامج بيضيف مجموعات وتمارين على قد ما جسمك يستحمل.`,
  en: `Workouts get longer: ${minutes} min instead of ${current}. More sets and exercises fit in, as many as you can recover from.`,
});
export const shorterLine = (minutes: number, current: number) => ({
  ar: `التمرين هيبقى أقصر: ${countedText(minutes, 'minutes').ar} بدل ${arabicNumber(current)}. التمارين الأساسية زي ما هي، والتمارين المساعدة مجموعاتها أقل، أو هتعمل كل اتنين منها ورا بعض والراحة بعدهم.`,
  en: `Workouts get shorter: ${minutes} min instead of ${current}. The main lifts stay; the smaller exercises get fewer sets or are done in pairs.`,
});

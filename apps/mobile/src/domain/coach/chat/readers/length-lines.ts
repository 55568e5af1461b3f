export const shorterThan = (minutes: number): number =>
  Math.round((minutes - Math.max(10, minutes * 0.25)) / 5) * 5;

export const longerLine = (minutes: number, current: number) => ({
  ar: `التمرين هيبقى أطول: ${minutes} دقيقة بدل ${current}. البرنامج بيضيف مجموعات وتمارين في حدود الاستشفاء.`,
  en: `Workouts get longer: ${minutes} min instead of ${current}. The engine adds sets and exercises within recovery limits.`,
});
export const shorterLine = (minutes: number, current: number) => ({
  ar: `التمرين هيبقى أقصر: ${minutes} دقيقة بدل ${current}. التمارين الأساسية فاضلة، والمساعدة بتقل أو بتتجمع سوبرسِت.`,
  en: `Workouts get shorter: ${minutes} min instead of ${current}. Main lifts stay; accessories shrink or pair into supersets.`,
});

export { exerciseNaming, setExerciseNaming } from '../exercise-names';
export { foldArabic, withoutArabicMarks } from '../fold-arabic';
export { formalizeEgyptianArabic, MSA_CATALOG, MSA_REVIEW_STATUS, neutralArabic } from '../formal-arabic';
export { ARABIC_GYM_PACKS, EGYPTIAN_GYM, regionalEnglish, regionalGymText } from '../gym-words';
export { arabicSeparators, localized, spokenArabicSeparators, spokenLabel } from '../text';

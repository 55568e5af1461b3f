import type { LocalizedText } from '@velmo/contracts';

/** What no list of foods makes up for. */
export const NO_B12_IN_PLANTS: LocalizedText = {
  ar: 'الأكل النباتي مفيهوش فيتامين ب١٢. من غير لحوم وسمك وبيض وألبان هتحتاج مكمل؛ اسأل دكتورك عن الجرعة.',
  en: 'Plants have no vitamin B12. Without meat, fish, eggs or dairy you need a supplement; ask your doctor how much.',
};
export const VITAMIN_D_FROM_SUN: LocalizedText = {
  ar: 'فيتامين د صعب ييجي من الأكل لوحده. شوية شمس على دراعاتك بتساعد، أو مكمل غذائي لو دكتورك نصحك بيه.',
  en: 'Vitamin D is hard to get from food alone. A little sun on your arms helps, or a supplement if your doctor advises it.',
};

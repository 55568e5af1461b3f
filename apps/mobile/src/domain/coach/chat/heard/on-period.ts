import type { LocalizedText } from '@velmo/contracts';

/** Also for cramps, which nobody needs to be asked about. */
export const ON_PERIOD: LocalizedText = {
  ar: 'ينفع تتمرني في الدورة عادي، على قد طاقتك. لو اليوم صعب عليكي، قوليلي «طاقتي قليلة النهارده» وأخفف تمرينك. لو الوجع أو النزيف أشد من المعتاد، اسألي دكتورة.',
  en: "You can train on your period, as much as you feel able to. On a bad day, tell me “I'm tired today” and I'll make the workout lighter. If pain or bleeding is stronger than usual for you, ask a doctor.",
};

/** What makes it an emergency: for whom something troubles. */
export const ON_PERIOD_SIGNS: LocalizedText = {
  ar: 'لو الفوطة الصحية اتملت في ساعة أو دوختي، على الطوارئ حالاً.',
  en: 'If you soak a pad within an hour or feel faint, go to an emergency department now.',
};

/** Home and the check-in ask the same, and know each other's answer. */
export const ENERGY_QUESTION = Object.freeze({
  title: { ar: 'طاقتك عاملة إيه النهارده؟', en: 'How is your energy today?' },
  answers: [
    { value: 'low', ar: 'قليلة', en: 'Low', icon: 'battery-dead' },
    { value: 'normal', ar: 'عادية', en: 'Normal', icon: 'battery-half' },
    { value: 'high', ar: 'عالية', en: 'High', icon: 'battery-full' },
  ] as const,
});

import type { LocalizedText } from '@velmo/contracts';

/** For who is a little dizzy after training, and who often is. */
export const ON_DIZZINESS: LocalizedText = {
  ar: 'الدوخة أو الغثيان الخفيف غالباً بييجوا من قومة سريعة، أو تمرين قوي أوي، أو قلة الأكل والمية. اقعد أو نام على ضهرك وارفع رجليك. اشرب، وخد لقمة خفيفة، وكفاية تمرين النهارده. لو بتتكرر، اسأل دكتور قبل تمرينك الجاي. لو أغمى عليك، أو صدرك وجعك، أو نفسك ضاق، كلّم الإسعاف.',
  en: "Feeling a little dizzy or sick often comes from getting up fast, training very hard, or going without food or water. Sit or lie down with your legs up, drink, eat something light, and stop for today. If it happens again, ask a doctor before your next workout. If you faint, your chest hurts or you can't get your breath, call an ambulance.",
};

/*
 * Holds fixed answers on health, each as one Arabic and one English text that give the same
 * advice. Nothing is worked out here and no placeholder is filled in, so a changed number or
 * warning has to be changed in both languages by hand. Each text says what one can do and also
 * sends the reader to a doctor for what goes beyond that.
 */
import type { LocalizedText } from '@velmo/contracts';

/*
 * What is safe, and when to see a doctor. Told to whoever asks, and to whoever only tells of it.
 */

/** Also for whoever asks for a wife or a sister. */
export const ON_PREGNANCY: LocalizedText = {
  ar: 'في حمل سليم، ولو الدكتورة موافقة، المشي والسباحة والأوزان الخفيفة مفيدين، بمجهود يسمح بالكلام. بلاش نط، ولا حركة ممكن تسبب وقعة، ولا كتم نفس، ولا نوم طويل على الضهر بعد أول ٣ شهور. مع نزيف، أو مية بتنزل، أو وجع جامد، أو دوخة، أو لو حركة البيبي قلّت: وقّفي التمرين، وكلّمي الدكتورة حالاً أو روحي الطوارئ.',
  en: "In a healthy pregnancy, and if the doctor agrees, walking, swimming and light weights are good for you, as long as talking is still easy. Don't jump, risk a fall or hold your breath, and after the first three months don't lie flat on your back for long. With bleeding, leaking fluid, strong pain, dizziness or a baby that moves less: stop, and call the doctor or go to an emergency department right away.",
};

/**
 * Two kinds of urgency are kept apart: three months without a period, or an irregular one, is for
 * a doctor, while strong belly pain or faintness is for the emergency department at once. A
 * pregnancy test comes before either. The Arabic speaks to a woman throughout, so new sentences
 * need the same forms.
 */
export const ON_LATE_PERIOD: LocalizedText = {
  ar: 'التمرين الكتير مع أكل قليل ممكن يأخّر الدورة أو يوقفها. كُلي كفاية وخففي التمرين شوية. لو فيه احتمال حمل، اعملي اختبار حمل قبل أي حاجة. لو الدورة غابت ٣ شهور، أو بقت مش منتظمة، روحي لدكتورة. ومع وجع جامد في البطن أو دوخة، على الطوارئ حالاً.',
  en: 'A lot of training with too little food can delay a period or stop it. Eat enough, and train a little less. If you might be pregnant, take a test first. If your period stays away for 3 months or gets irregular, see a doctor. If you have strong pain in your belly or feel faint, go to an emergency department now.',
};

/**
 * Answers for injections, for a gastric sleeve and for pills bought without a doctor, so each
 * sentence has to say which it means. The advice on lifting and protein is tied to injections that
 * a doctor prescribed; without that condition it would read as a yes to those bought online.
 */
export const ON_SLIMMING_MEDICINE: LocalizedText = {
  ar: 'حقن التخسيس دوا، والتكميم عملية: بيفيدوا ناس معيّنة، والدكتور بس يحدد مين. بلاش حبوب أو حقن من النت أو الجيم: كتير منها فيه مواد بتضر القلب. ولو الدكتور هو اللي كتبلك الحقن، تمارين الحديد مرتين تلاتة في الأسبوع والبروتين بيحافظوا على عضلك. ولو فيه وجع جامد في البطن أو ترجيع مش بيقف، على الطوارئ.',
  en: "Weight-loss injections are medicine, and a gastric sleeve is surgery: they help some people, and only a doctor can tell if they suit you. Don't buy pills or injections online or at the gym: many contain things that harm the heart. If your doctor prescribed the injections, lifting two or three times a week and eating enough protein help you keep your muscle. If you have severe belly pain or can't stop vomiting, go to an emergency department.",
};

/** Illnesses that make it harder to lose weight. */
export const ON_SLOW_HORMONES: LocalizedText = {
  ar: 'مفيش رياضة مخصوصة للتكيس: تمارين حديد مرتين تلاتة في الأسبوع، ومشي في أغلب الأيام، وبروتين وخضار في كل وجبة. لو وزنك زيادة، نزول كام كيلو بس بيفرق في التكيس والسكر، حتى لو أخد وقت أطول. والدوا والتحاليل يحددهم دكتورك.',
  en: "You don't need any special kind of exercise: lift two or three times a week, walk on most days, and have protein and vegetables with each meal. If you're overweight, losing even a few kilos helps with PCOS and blood sugar, though it may take longer. For medicine and tests, ask your doctor.",
};

/**
 * One text serves many treatments, so each wait has to stay beside its own: a day after giving
 * blood or cupping, 3 days after a pulled tooth, a day or two after a tattoo, laser or fillers.
 * Swimming waits for healed skin and not for a number of days, and eye surgery and hair
 * transplants get no number at all, just the doctor's word.
 */
export const AFTER_TREATMENT: LocalizedText = {
  ar: 'بعد التبرع بالدم أو الحجامة: راحة يوم واشرب مية كتير. بعد التطعيم: تمرين خفيف لو مفيش سخونية. بعد خلع ضرس: استنى ٣ أيام. بعد الوشم أو الليزر أو الفيلر: استنى يوم أو اتنين، ومن غير سباحة لحد ما الجلد يخف. وبعد عملية في العين أو زراعة الشعر، امشي على كلام الدكتور.',
  en: 'After giving blood or cupping: rest for a day and drink plenty of water. After a vaccination: a light workout is fine if you have no fever. After having a tooth pulled: wait 3 days. After a tattoo, laser or fillers: wait a day or two, and no swimming until the skin has healed. After eye surgery or a hair transplant, do as your doctor says.',
};

/** Loads and calories are worked out for adults. */
export const FOR_CHILD: LocalizedText = {
  ar: 'الحركة حلوة في أي سن. للأطفال والمراهقين: رياضة ممتعة، أو تمارين بوزن الجسم مع مدرب، وأكل ونوم كفاية. الأوزان والسعرات اللي بحسبها معمولة للكبار، من ١٨ سنة. قبل أي رجيم أو مكملات، اسأل دكتور أطفال.',
  en: 'Moving is good at any age. For children and teenagers: a sport that is fun, or bodyweight training with a trainer, and enough food and sleep. The weights and calories I suggest are made for adults, from age 18. Before any diet or supplement, ask a paediatrician.',
};

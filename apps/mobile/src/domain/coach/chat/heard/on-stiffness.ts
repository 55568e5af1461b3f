import type { LocalizedText } from '@velmo/contracts';

/** What loosens whom a day at a desk, a wheel or a machine has left stiff. */
export const ON_STIFFNESS: LocalizedText = {
  ar: 'القعدة الطويلة بتخشّب الجسم، والحركة بتفكّه. قوم دلوقتي، وخد دقيقة لكل حركة: لف كتافك، ولف وسطك يمين وشمال، وميّل على كل جنب بالراحة. لو الوجع بينزل في دراعك أو رجلك، أو فيه تنميل، روح لدكتور. وجلسات هادية لضهرك ورقبتك هنا:',
  en: "Sitting for a long time makes you stiff, and moving loosens you up. Stand up now and take a minute for each: roll your shoulders, turn your upper body to both sides, and bend gently to each side. If pain runs down an arm or a leg, or something goes numb, see a doctor. You'll find gentle sessions for your back and neck here:",
};

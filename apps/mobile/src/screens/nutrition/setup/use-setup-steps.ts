/*
 * Supplies the wording of the nutrition setup steps in the user's language. `text` takes the
 * Arabic first and the English second, and picks one by the display settings. The record is keyed
 * by `SetupStep`, so a step added to that type fails to compile until it has a title here.
 */
import { useDisplay } from '../../../display/display-context';
import type { SetupStep } from '../../../domain/nutrition/setup/setup-form';

/** What each step is called, and why it asks; the last one doesn't. */
export function useSetupSteps(): Readonly<
  Record<SetupStep, { readonly title: string; readonly why?: string }>
> {
  const { text } = useDisplay();
  // `review` has no `why`, so a caller has to cope with its absence. Look a step up by its key;
  // the order of the entries carries no meaning here.
  return {
    body: {
      title: text('جسمك وهدفك', 'Your body & goal'),
      why: text(
        'عشان نحسب جسمك بيحرق قد إيه ونحط هدف آمن.',
        'So that we can calculate how many calories you burn and set a safe calorie target.',
      ),
    },
    diet: {
      title: text('أكلك والحساسية', 'Your food & allergies'),
      why: text(
        'عشان الخطة والبدايل تبعد عن أي حاجة مش بتاكلها أو بتعملك حساسية.',
        "So plans and swaps never include food you don't eat or are allergic to.",
      ),
    },
    life: {
      title: text('يومك ومطبخك', 'Your day & kitchen'),
      why: text('عشان الوجبات تناسب وقتك ومطبخك.', 'So your meals fit your time and kitchen.'),
    },
    budget: {
      title: text('ميزانيتك', 'Your budget'),
      why: text('عشان الخطة تبقى على قد ميزانيتك.', 'So the plan uses food you can afford.'),
    },
    trend: {
      title: text('تعديل السعرات مع الوقت', 'Adjusting calories over time'),
      why: text(
        'عشان الأرقام تناسب جسمك. ومفيش حاجة بتتغيّر من غير موافقتك.',
        'So the numbers fit your body. Nothing changes without your OK.',
      ),
    },
    review: { title: text('هدفك في اليوم', 'Your daily target') },
  };
}

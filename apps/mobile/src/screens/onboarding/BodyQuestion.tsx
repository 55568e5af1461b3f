/*
 * Renders the coach's bubble above the body questions. Its words and mood depend on one thing,
 * whether the stored state tells of pain, so it changes with the store and needs no props from the
 * step around it.
 */
import { useDisplay } from '../../display/display-context';
import { saysPain } from '../../domain/training/care/told-pain';
import { useAppState } from '../../store/app-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';

/** What the coach asks about the body; once he hears of pain, how he will go on. */
export function BodyQuestion() {
  const { text } = useDisplay();
  // BodyStep asks the same function for its buttons, so bubble and footer agree. The clock is read
  // whenever the selector runs, not once at mount.
  const hasPain = useAppState((state) => saysPain(state, new Date().toISOString()));
  const words = hasPain
    ? text(
        'تمام، هنبدأ واحدة واحدة. ألم جديد أو شديد؟ روح لدكتور أو أخصائي علاج طبيعي الأول.',
        "OK, we'll go easy. If the pain is new or strong, see a doctor or physiotherapist first.",
      )
    : text('احكيلي عن جسمك: أي ألم عندك، وطولك ووزنك.', 'Tell me about your body: pain, height and weight.');
  const why = [
    text(
      'وزنك بيعرّفنا أنهي تمارين صعبة عليك دلوقتي، وبيدخل في حساب سعراتك. وبيتحفظ في سجل وزنك بتاريخ النهارده.',
      "Your weight tells us which exercises would be too hard for now, and we use it to calculate your calories. It goes into your weight log with today's date.",
    ),
    text('محتاجين طولك لحساب السعرات بس.', 'We use your height only to estimate your calories.'),
  ];
  return (
    <KivoBubble spokenFirst live mood={hasPain ? 'concern' : 'think'} text={words} why={{ lines: why }} />
  );
}

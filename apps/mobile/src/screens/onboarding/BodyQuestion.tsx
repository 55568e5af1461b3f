import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';

/** What the coach asks about the body; once he hears of pain, how he will go on. */
export function BodyQuestion() {
  const { text } = useDisplay();
  const hasPain = useAppState(({ feedback }) => feedback.restRequested);
  const words = hasPain
    ? text(
        'تمام، هنبدأ بالراحة. «وضع العناية» فيه تمارين هادية للي بيوجعك. لو الألم جديد أو شديد، روح لدكتور أو أخصائي علاج طبيعي الأول.',
        "OK, we'll go easy. Care mode has gentle exercises for what hurts. If the pain is new or strong, see a doctor or physiotherapist first.",
      )
    : text(
        'آخر حاجة عنك: الألم وطولك ووزنك. وزنك هيساعدني أظبطلك أوزان البداية.',
        'Last thing about you: pain, height and weight. Your weight helps me choose your starting weights.',
      );
  const why = [
    text(
      'وزنك بيخلّي أوزان البداية أقرب ليك، بدل ما نفترض نفس الوزن للكل. وبيتحفظ في سجل وزنك بتاريخ النهارده.',
      "Your bodyweight helps us choose starting weights that fit you; without it we'd assume the same for everybody. It goes into your weight log with today's date.",
    ),
    text('الطول للسعرات بس.', 'We use your height only for calories.'),
  ];
  return (
    <KivoBubble spokenFirst live mood={hasPain ? 'concern' : 'think'} text={words} why={{ lines: why }} />
  );
}

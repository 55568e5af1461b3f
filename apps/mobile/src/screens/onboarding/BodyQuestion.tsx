import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';

/** What the coach asks about the body; once he hears of pain, how he will go on. */
export function BodyQuestion() {
  const { text } = useDisplay();
  const hasPain = useAppState(({ feedback }) => feedback.restRequested);
  const words = hasPain
    ? text(
        'تمام، بالراحة. سجّل تمارينك بس، أو استبعد الحركات اللي بتوجعك من برنامجك، أو جرّب وضع العناية. وراجع مختص قبل ما أجهّز تمرين للمكان اللي بيوجعك.',
        "OK, we'll go easy: start by only logging, leave out movements in your program, or try Care mode. See a doctor or physiotherapist before we plan training for the area that hurts.",
      )
    : text(
        'آخر حاجة عنك: طولك ووزنك. وزنك هو اللي بيخلّي أول أوزانك واقعية.',
        'Last thing about you: height and weight. Your weight makes your first loads realistic.',
      );
  const why = [
    text(
      'وزنك بيخلّي أوزان البداية أقرب ليك، بدل ما نفترض ٧٥ كجم للكل. وبيتحفظ في سجل وزنك بتاريخ النهارده.',
      "With your weight, your first weights fit you; without it we'd go by 75 kg. It's saved to your weight log with today's date.",
    ),
    text('الطول للسعرات بس.', 'Height is used only for calories.'),
  ];
  return (
    <KivoBubble spokenFirst live mood={hasPain ? 'concern' : 'think'} text={words} why={{ lines: why }} />
  );
}

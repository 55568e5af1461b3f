import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { KivoBubble } from '../../ui/coach/KivoBubble';

/** What the coach asks about the body; once he hears of pain, how he will go on. */
export function BodyQuestion() {
  const { text } = useDisplay();
  const hasPain = useAppState(({ feedback }) => feedback.restRequested);
  const words = hasPain
    ? text(
        'تمام، هنمشي بالراحة. «وضع العناية» فيه تمارين هادية للي بيوجعك. لو الألم جديد أو شديد، روح لدكتور أو أخصائي علاج طبيعي الأول.',
        "OK, we'll go easy. Care mode has gentle exercises for what hurts. If the pain is new or strong, see a doctor or physiotherapist first.",
      )
    : text(
        'آخر حاجة عنك: الألم وطولك ووزنك. بوزنك أراجع أوزان البداية وأحسب سعراتك.',
        'Last thing about you: pain, height and weight. Your weight helps me check your starting weights and work out your calories.',
      );
  const why = [
    text(
      'لو قلتلنا بترفع قد إيه، بنراجعه على وزنك. وسعراتك كمان بتتحسب منه. وبيتحفظ في سجل وزنك بتاريخ النهارده.',
      "If you tell us what you lift, we check it against your bodyweight. Your calories need it too. It goes into your weight log with today's date.",
    ),
    text('الطول للسعرات بس.', 'We use your height only for calories.'),
  ];
  return (
    <KivoBubble spokenFirst live mood={hasPain ? 'concern' : 'think'} text={words} why={{ lines: why }} />
  );
}

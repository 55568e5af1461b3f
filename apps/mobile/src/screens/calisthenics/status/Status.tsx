import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { LadderStanding } from '../../../domain/training/style/ladder-standing';
import { Button } from '../../../ui/controls/Button';
import { Pill } from '../../../ui/controls/Pill';
import { TextLink } from '../../../ui/controls/TextLink';
import { ExplainLink } from '../../../ui/guide/ExplainLink';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import type { Calisthenics } from '../use-calisthenics';
import { Figures } from './Figures';
import { SettingsLine } from './SettingsLine';

export type StatusProps = {
  readonly calisthenics: Calisthenics;
  readonly standing: LadderStanding | undefined;
  readonly onSwitchOn: () => void;
};

/** Whether calisthenics is part of the program, and what it comes to. */
export function Status({ calisthenics, standing, onSwitchOn }: StatusProps) {
  const { isMode, isHybrid } = calisthenics;
  return (
    <View style={{ gap: 12 }}>
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 4 }}>
        {/* A tag alone would stand at the row's upper edge. */}
        <Row>
          <Badge isMode={isMode} isHybrid={isHybrid} />
        </Row>
        <HowItWorks />
      </Row>
      {isMode || isHybrid ? (
        <>
          {standing && <Figures standing={standing} skills={calisthenics.settings.skills.length} />}
          <SettingsLine calisthenics={calisthenics} />
          {isHybrid && <InHybrid />}
        </>
      ) : (
        <Offer onSwitchOn={onSwitchOn} />
      )}
    </View>
  );
}

function Badge({ isMode, isHybrid }: Pick<Calisthenics, 'isMode' | 'isHybrid'>) {
  const { text } = useDisplay();
  if (isMode) return <Pill title={text('أسلوبك دلوقتي', 'Your style now')} />;
  if (isHybrid) return <Pill title={text('جزء من برنامجك الهايبرد', 'Part of your hybrid training')} />;
  return <Pill tone="muted" title={text('مش أسلوب تمرينك دلوقتي', 'Not your current training style')} />;
}

function InHybrid() {
  const { text } = useDisplay();
  return (
    <View>
      <Label subtle size={15}>
        {text(
          'بتتمرن حديد وكالستنكس مع بعض، فالمهارات وسلالم التمارين دي جزء من برنامجك.',
          'You do both gym training and calisthenics, so these skills and ladders are part of your program.',
        )}
      </Label>
      <TextLink
        atStart
        title={text('إعدادات الهايبرد', 'Hybrid settings')}
        onPress={linkTo('/hybrid-calisthenics')}
      />
    </View>
  );
}

function Offer({ onSwitchOn }: Pick<StatusProps, 'onSwitchOn'>) {
  const { text } = useDisplay();
  return (
    <>
      <Label>
        {text(
          'هدفك هيبقى كالستنكس، والتقسيمة حسب عدد أيام تمرينك (لحد ٣ أيام: الجسم كله، ٤: علوي وسفلي، ٥–٦: دفع وسحب ورجل).',
          'Your goal changes to calisthenics, and your split depends on how many days you train (up to 3 days: full body; 4: upper/lower; 5–6: push/pull/legs).',
        )}
      </Label>
      <Button title={text('شغّل وضع الكالستنكس', 'Turn on Calisthenics mode')} onPress={onSwitchOn} />
    </>
  );
}

function HowItWorks() {
  const { text } = useDisplay();
  const lines = [
    text(
      'كل حركة (ضغط، عقلة، متوازي، سكوات…) ليها سلّم من الأسهل للأصعب. بتتمرن على مستواك بس.',
      "Each movement (push-ups, pull-ups, dips, squats…) has a ladder from easiest to hardest. You train only the level you're on.",
    ),
    text(
      'لما توصل للهدف (مثلاً ٣ × ٨ أو ثبات ١٥ ثانية) بتطلع تلقائي للمستوى اللي بعده. لو سجّلت مرتين إن التمرين سهل وانت قريب من الهدف، بتطلعله بدري.',
      "Hit the target (e.g. 3 × 8 reps or a 15-second hold) and you move up a level automatically. Mark the exercise as easy twice when you're near the target, and you move up early.",
    ),
    text(
      'المهارات (وقفة الإيدين، الفرونت ليفر، البلانش…) في أول التمرين وانت فايق، بوقت ثبات محدود عشان الأوتار.',
      "Skills (handstand, front lever, planche…) come first, while you're fresh, with short holds to protect your tendons.",
    ),
    text(
      'بنحسب وقت الثبات ووزن جسمك في تعب عضلاتك وفي ألوان خريطة العضلات. لو غبت أكتر من أسبوعين بنرجّعك واحدة واحدة.',
      'We use your holds and your bodyweight to estimate how tired your muscles are and to colour the muscle map. After more than two weeks off, you start again gently.',
    ),
  ];
  return (
    <ExplainLink
      label={text('سلالم التمارين بتشتغل إزاي؟', 'How do exercise ladders work?')}
      title={text('الوضع ده بيشتغل إزاي؟', 'How this mode works')}
      lines={lines.map((line) => `• ${line}`)}
      okLabel={text('تمام', 'OK')}
    />
  );
}

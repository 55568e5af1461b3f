import { Button } from '../controls/Button';
import { HeroCard } from '../controls/HeroCard';
import { Pill } from '../controls/Pill';
import { QuietPill } from '../controls/QuietPill';
import { TintBox } from '../controls/TintBox';
import { PhoneFrame } from '../gallery/PhoneFrame';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Mascot } from '../mascot/Mascot';
import { PictureStack } from '../media/PictureStack';
import { KivoFace } from '../menu/KivoFace';
import { SourceTag } from '../menu/SourceTag';
import { StepFooter } from '../steps/StepFooter';
import { StepPage } from '../steps/StepPage';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { Bubble } from './Bubble';
import { KivoBubble } from './KivoBubble';
import { KivoErrorCard } from './KivoErrorCard';
import { LitMascot } from './LitMascot';
import { Poster } from './Poster';

const nothing = () => {};
const EXERCISES = ['barbell_bench', 'treadmill_run', 'db_curl', 'pullup'];

export function CoachGallery() {
  const sample = useSample();
  const { heroB, success } = useTheme();
  return (
    <>
      <Specimens name="On a dark card">
        <HeroCard>
          <Row wrap>
            <Pill icon="calendar" title={sample("Today's workout", 'تمرين النهارده')} />
            <QuietPill small title={sample('Week 3 of 6', 'الأسبوع ٣ من ٦')} />
          </Row>
          <Label bold size={28}>
            {sample('Push day', 'تمرين الدفع')}
          </Label>
          <Row style={{ flexWrap: 'wrap' }}>
            <PictureStack exerciseIds={EXERCISES.slice(0, 3)} more={3} ground={heroB} />
          </Row>
          <Button icon="play" title={sample('Start workout', 'ابدأ التمرينة')} onPress={nothing} />
        </HeroCard>
      </Specimens>
      <Specimens name="Tips and quiet facts">
        <TintBox>
          <Row style={{ gap: 8 }}>
            <Icon name="bulb" size={20} color={success} />
            <Label weight="semibold" style={{ flex: 1 }}>
              {sample('How to log the weight', 'إزاي تسجّل الوزن')}
            </Label>
          </Row>
          <Label size={15}>
            {sample('Log the total of the bar and plates together.', 'سجّل مجموع البار والطارات مع بعض.')}
          </Label>
        </TintBox>
        <Row wrap>
          <QuietPill small tone="success" title={sample('Free • offline', 'ببلاش • من غير نت')} />
          <QuietPill icon="pricetag-outline" title={sample('about 12 EGP', 'حوالي ١٢ جنيه')} />
        </Row>
      </Specimens>
      <Specimens name="The coach's light">
        <Row>
          <LitMascot mood="wave" size={92} />
          <LitMascot mood="idle" size={64} />
        </Row>
      </Specimens>
      <Specimens name="What is said">
        <Row style={{ justifyContent: 'flex-end' }}>
          <Bubble isUser speaker="end" style={{ maxWidth: '85%' }}>
            {sample('I slept badly and only have half an hour', 'منمتش كويس ومعايا نص ساعة بس')}
          </Bubble>
        </Row>
        <Row style={{ alignItems: 'flex-start', gap: 6 }}>
          <KivoFace size={28} />
          <Bubble style={{ flexShrink: 1 }}>
            <Label>
              {sample(
                'Today is 30 minutes. Your default stays as it is.',
                'النهارده ٣٠ دقيقة بس. المعتاد زي ما هو.',
              )}
            </Label>
            <SourceTag source="device" />
          </Bubble>
        </Row>
        <KivoBubble
          mood="think"
          text={sample("What's your goal?", 'هدفك إيه؟')}
          why={{
            lines: [sample('Your goal sets reps and rest.', 'هدفك بيحدد العدّات والراحة.')],
          }}
        />
        <KivoErrorCard
          error={sample("Couldn't save the change. Try again.", 'التعديل ما اتحفظش. جرّب تاني.')}
          onPress={nothing}
        />
      </Specimens>
      <Specimens name="Poster">
        <PhoneFrame height={620}>
          <StepPage
            step="welcome"
            poster={
              <Poster
                hasMark
                height={250}
                figureTop={62}
                figure={<Mascot mood="wave" size={220} interactive={false} />}
              >
                <Pill title={sample('Coach Kivo', 'كابتن كيفو')} />
                <Label size={19} weight="semibold">
                  {sample(
                    "Hi! I'm Coach Kivo, your coach in Velmo.",
                    'أهلاً! أنا كابتن كيفو، مدربك في فيلمو.',
                  )}
                </Label>
              </Poster>
            }
            footer={
              <StepFooter
                disabled
                title={sample("Let's start", 'يلا نبدأ')}
                reason={sample('Choose a language to continue', 'اختار لغة عشان نكمّل')}
                link={{ title: sample('I have an account', 'عندي حساب'), onPress: nothing }}
                onPress={nothing}
              />
            }
          >
            <Label bold center size={20}>
              {sample('App language', 'تحب نتكلم مصري ولا English؟')}
            </Label>
          </StepPage>
        </PhoneFrame>
      </Specimens>
    </>
  );
}

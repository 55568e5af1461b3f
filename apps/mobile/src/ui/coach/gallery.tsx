import { View } from 'react-native';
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
import { PictureStack } from '../media/PictureStack';
import { StepFooter } from '../steps/StepFooter';
import { StepPage } from '../steps/StepPage';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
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
          <Row style={{ flexWrap: 'wrap', gap: 8 }}>
            <Pill icon="calendar" title={sample("Today's workout", 'تمرين النهارده')} />
            <QuietPill small title={sample('Week 3 of 6', 'الأسبوع ٣ من ٦')} />
          </Row>
          <Label bold size={28}>
            {sample('Push day', 'تمرين الدفع')}
          </Label>
          <Row style={{ flexWrap: 'wrap' }}>
            <PictureStack exerciseIds={EXERCISES.slice(0, 3)} ground={heroB} />
            <Label weight="medium">{sample('and 3 more', 'و٣ كمان')}</Label>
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
        <Row style={{ flexWrap: 'wrap', gap: 8 }}>
          <QuietPill small tone="success" title={sample('Free • offline', 'ببلاش • من غير نت')} />
          <QuietPill icon="pricetag-outline" title={sample('about 12 EGP', 'حوالي ١٢ جنيه')} />
        </Row>
      </Specimens>
      <Specimens name="The coach's light">
        <Row>
          <LitMascot size={92}>
            <Figure width={92} />
          </LitMascot>
          <LitMascot size={64}>
            <Figure width={64} />
          </LitMascot>
        </Row>
      </Specimens>
      <Specimens name="Poster">
        <PhoneFrame height={620}>
          <StepPage
            step="welcome"
            poster={
              <Poster hasMark height={250} figureTop={62} figure={<Figure width={220} />}>
                <Pill title={sample('Coach Kivo', 'كابتن كيفو')} />
                <Label size={19} weight="semibold">
                  {sample(
                    "Hi! I'm Coach Kivo, your coach in Velmo.",
                    'أهلًا! أنا كابتن كيفو، مدربك في فيلمو.',
                  )}
                </Label>
              </Poster>
            }
            footer={
              <StepFooter
                disabled
                title={sample("Let's start", 'يلا نبدأ')}
                reason={sample('Choose a language to continue', 'اختار لغة عشان نكمل')}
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

/** Stands in for the coach, in his proportions. */
function Figure({ width }: { readonly width: number }) {
  const { heroA } = useTheme();
  return (
    <View style={{ alignItems: 'center', width, height: width * 1.25, paddingTop: width * 0.05 }}>
      <View
        style={{
          width: width * 0.5,
          height: width * 0.5,
          borderRadius: width * 0.25,
          backgroundColor: heroA,
        }}
      />
      <View style={{ flex: 1, width: width * 0.4, borderRadius: width * 0.1, backgroundColor: '#27614E' }} />
    </View>
  );
}

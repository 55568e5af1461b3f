import { useState } from 'react';
import { Linking, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { type LegalPage, legalUrl } from '../../domain/guide/settings/legal-pages';
import { LitMascot } from '../../ui/coach/LitMascot';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { Section } from '../../ui/controls/Section';
import { useKivoOn } from '../../ui/guide/persona';
import { Icon } from '../../ui/icon/Icon';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { GroupHeading } from '../../ui/menu/GroupHeading';
import { MenuCard } from '../../ui/menu/MenuCard';
import { MenuRow } from '../../ui/menu/MenuRow';
import { useReplayTour } from '../../ui/menu/use-replay-tour';
import { linkTo } from '../../ui/open-path';
import { Page } from '../../ui/page/Page';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { Questions } from './Questions';

/** Where questions are answered, and where the user's data is. */
export function Support() {
  return (
    <Page gap={16} edges={['bottom', 'left', 'right']}>
      <Welcome />
      <Questions />
      <YourData />
      <FriendsSafety />
      <Contact />
    </Page>
  );
}

function Welcome() {
  const { text } = useDisplay();
  const isKivoOn = useKivoOn();
  const replayTour = useReplayTour();
  return (
    <Section style={{ alignItems: 'center' }}>
      {isKivoOn && <LitMascot mood="wave" size={112} interactive={false} animated={false} />}
      <Label center bold size={20} role="heading">
        {text('نساعدك في إيه؟', 'What do you need help with?')}
      </Label>
      <Button
        title={text('اتفرّج على الجولة', 'Take the tour')}
        style={{ alignSelf: 'stretch' }}
        onPress={() => replayTour('/support')}
      />
      <Button variant="ghost" title={text('اسأل كيفو', 'Ask Kivo')} onPress={linkTo('/coach')} />
    </Section>
  );
}

function YourData() {
  const { text } = useDisplay();
  const { muted } = useTheme();
  return (
    <>
      <GroupHeading title={text('بياناتك في إيدك', 'Your data, your choices')} />
      <Section>
        <Fact icon="phone-portrait">
          {text(
            'سجلات التمرين والأكل والمقاسات بتتحفظ على موبايلك.',
            'Your workouts, food and measurements are stored on your phone.',
          )}
        </Fact>
        <Fact icon="cloud">
          {text(
            'لو عندك حساب، تقدر تحفظ نسخة احتياطية في السحابة.',
            'With an account, you can keep a cloud backup.',
          )}
        </Fact>
        <Fact icon="lock-closed">
          {text(
            'صور المتابعة وبيانات الصحة المستوردة على موبايلك بس، إلا ٣ حاجات: وزنك بيتزامن مع حسابك؛ ولما تطلب خطة بنبعت مع الطلب نمت كويس ولا لأ؛ ولو وافقت على تحليل بالـAI، صور المتابعة بتتبعت عشانه.',
            'Progress photos and imported health data stay on this phone, with three exceptions: your bodyweight syncs with your account; when you ask for a plan, we send how well you slept; and if you agree to an AI analysis, your progress photos are sent for it.',
          )}
        </Fact>
        <Fact icon="search">
          {text(
            'اسم الأكلة اللي بتدوّر عليها والباركود بيروحوا لـOpen Food Facts، من غير اسمك ولا حسابك.',
            'The foods you search for and the barcodes you scan go to Open Food Facts, without your name or account.',
          )}
        </Fact>
        <Fact icon="shield-checkmark">
          {text(
            'تحليل صور الأكل وكيفو الذكي محتاجين موافقة منفصلة. إحصائيات الاستخدام اختيارية.',
            'Food-photo analysis and Smart Kivo each need your consent. Usage stats are optional.',
          )}
        </Fact>
      </Section>
      <MenuCard>
        <MenuRow
          icon="download"
          color={muted}
          title={text('إعدادات البيانات والتصدير', 'Data settings & export')}
          subtitle={text(
            'صدّر بياناتك أو امسحها من الموبايل',
            'Export your data, or delete it from this phone',
          )}
          onPress={linkTo('/settings?section=privacy')}
        />
        <MenuRow
          icon="person"
          color={muted}
          title={text('حسابك وبياناتك في السحابة', 'Your account and cloud data')}
          subtitle={text('سجّل خروج أو احذف الحساب', 'Sign out or delete the account')}
          onPress={linkTo('/account')}
        />
      </MenuCard>
    </>
  );
}

function Fact({ icon, children }: { readonly icon: IconName; readonly children: string }) {
  const { muted } = useTheme();
  return (
    <Row style={{ alignItems: 'flex-start' }}>
      <Icon name={icon} size={20} color={muted} />
      <Label size={15} style={{ flex: 1 }}>
        {children}
      </Label>
    </Row>
  );
}

function FriendsSafety() {
  const { text } = useDisplay();
  const { muted } = useTheme();
  return (
    <>
      <GroupHeading title={text('أمانك مع الصحاب', 'Safety with friends')} />
      <Label subtle size={15}>
        {text(
          'من صفحة الصحاب تقدر تحظر حد أو تكتمه أو تبلّغ عنه. البلاغ بيقراه ناس من فيلمو، ولوحده مش بيمسح حاجة ولا يقفل حساب.',
          "On the Friends page you can block, mute or report someone. Reports go to people at Velmo; a report alone doesn't remove anything or close an account.",
        )}
      </Label>
      <MenuCard>
        <MenuRow
          icon="people"
          color={muted}
          title={text('الصحاب والإبلاغ', 'Friends & reporting')}
          subtitle={text('احظر حد أو اكتمه أو بلّغ عنه', 'Block, mute or report someone')}
          onPress={linkTo('/friends')}
        />
      </MenuCard>
    </>
  );
}

function Contact() {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const [hasFailed, setHasFailed] = useState(false);
  const row = (icon: IconName, page: LegalPage, title: string) => {
    // The team writes them in Arabic, whatever the app speaks.
    const address = legalUrl(page, 'ar');
    return (
      address && (
        <MenuRow
          icon={icon}
          color={muted}
          title={title}
          subtitle={text('بيفتح في المتصفح', 'Opens in your browser')}
          onPress={() => {
            setHasFailed(false);
            Linking.openURL(address).catch(() => setHasFailed(true));
          }}
        />
      )
    );
  };
  const support = row('mail', 'support', text('تواصل مع الدعم', 'Contact support'));
  return (
    <View style={{ gap: 16 }}>
      <GroupHeading title={text('تواصل معانا', 'Contact us')} />
      {support ? (
        <MenuCard>
          {support}
          {row('reader', 'privacy', text('سياسة الخصوصية', 'Privacy policy'))}
        </MenuCard>
      ) : (
        <Notice
          text={text(
            'رابط التواصل مش متاح دلوقتي. تقدر تصدّر بياناتك أو تمسحها من «الحساب والإعدادات».',
            "The contact link isn't working right now. You can still export or delete your data in Account and Settings.",
          )}
        />
      )}
      {hasFailed && (
        <Notice
          tone="error"
          text={text('الرابط ما اتفتحش. جرّب تاني.', "Couldn't open the link. Try again.")}
        />
      )}
    </View>
  );
}

import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { GroupHeading } from '../../../ui/menu/GroupHeading';
import { KivoFace } from '../../../ui/menu/KivoFace';
import { MenuCard } from '../../../ui/menu/MenuCard';
import { MenuRow } from '../../../ui/menu/MenuRow';
import { useReplayTour } from '../../../ui/menu/use-replay-tour';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';

/** Where questions are answered. */
export function HelpRows() {
  const { text } = useDisplay();
  const replayTour = useReplayTour();
  return (
    <View style={{ gap: 16 }}>
      <GroupHeading title={text('المساعدة', 'Help')} />
      <MenuCard>
        <MenuRow
          leading={<KivoFace />}
          title={text('اتفرّج على الجولة', 'Take the tour')}
          subtitle={text('كيفو بياخدك جولة في التطبيق في دقيقة', 'A one-minute tour of the app with Kivo')}
          onPress={() => replayTour('/profile')}
        />
        <MenuRow
          icon="help-buoy"
          title={text('المساعدة والخصوصية', 'Help & privacy')}
          subtitle={text(
            'مكان بياناتك، أمانك مع صحابك، التواصل معانا',
            'Your data, safety with friends, and how to reach us',
          )}
          onPress={linkTo('/support')}
        />
        <MenuRow
          icon="document-text"
          title={text('المصادر والتراخيص', 'Sources & licences')}
          subtitle={text('مين عمل الرسومات وبيانات التمارين', 'Who made the art and exercise data')}
          onPress={linkTo('/credits')}
        />
      </MenuCard>
      <Label subtle center size={12}>
        {text('فيلمو • انت بطل الفيلم', 'Velmo • every step counts')}
      </Label>
    </View>
  );
}

import { Linking } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { GroupHeading } from '../../ui/menu/GroupHeading';
import { MenuCard } from '../../ui/menu/MenuCard';
import { MenuRow } from '../../ui/menu/MenuRow';
import { Page } from '../../ui/page/Page';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';
import { LicenseTexts } from './LicenseTexts';

const USDA = 'U.S. Department of Agriculture, Agricultural Research Service. FoodData Central';

/** Whose work the app is made of, and under which licences. */
export function Credits() {
  const { text } = useDisplay();
  const filled = useFilledText();
  return (
    <Page gap={14} edges={['bottom', 'left', 'right']}>
      <GroupHeading title={text('بيانات التمارين', 'Exercise data')} />
      <Label>
        {text(
          'بيانات التمارين: حسن أمير يلدريم (MIT)، والمساهمين في wger، كل واحد بترخيصه من كرييتف كومنز، وجريج برايدي / Everkinetic بترخيص CC BY-SA 4.0.',
          'Exercise data: Hasan Emir Yıldırım, MIT; wger contributors, individual Creative Commons licences; Greg Priday / Everkinetic, CC BY-SA 4.0.',
        )}
      </Label>
      <MenuCard>
        <SourceRow title="Exercises Dataset" address="github.com/hasaneyldrm/exercises-dataset" />
        <SourceRow title="wger" address="wger.de" />
        <SourceRow title="Everkinetic" address="github.com/everkinetic/data" />
      </MenuCard>

      <GroupHeading title={text('بيانات الأكل', 'Food data')} />
      <Label>{filled('القيم الغذائية: {credit}', 'Food values: {credit}', { credit: USDA })}</Label>
      <Label>
        {text(
          'المنتجات المعبّأة: من المساهمين في Open Food Facts بترخيص ODbL.',
          'Packaged foods: Open Food Facts contributors, Open Database License (ODbL).',
        )}
      </Label>
      <MenuCard>
        <SourceRow title="FoodData Central" address="fdc.nal.usda.gov" />
        <SourceRow title="Open Food Facts" address="openfoodfacts.org" />
      </MenuCard>

      <GroupHeading title={text('الرسومات والفيديوهات', 'Illustrations & videos')} />
      <Label>
        {text(
          'رسومات فيلمو الثابتة والمتحركة من شغلنا احنا. لسه مفيش مختص راجع طريقة الأداء اللي فيها.',
          'Velmo makes its own pictures and animations. No expert has checked the technique in them yet.',
        )}
      </Label>
      <Label>
        {filled(
          'رسومات Everkinetic: {author}، بترخيص CC BY-SA 4.0. لو غيّرنا حجمها أو شكلها، ترخيصها زي ما هو.',
          'Everkinetic drawings: {author}, CC BY-SA 4.0. Resized or changed drawings keep the licence of their source.',
          { author: 'Greg Priday' },
        )}
      </Label>

      <GroupHeading title={text('رسم العضلات', 'Muscle map')} />
      <Label>
        {text(
          'صور العضلات من قدام ومن ورا: رسم أصلي من فيلمو.',
          'Front and back muscle map: original Velmo artwork.',
        )}
      </Label>

      <GroupHeading title={text('نصوص التراخيص', 'Licence texts')} />
      <LicenseTexts />
    </Page>
  );
}

/** Opens the source's own page. */
function SourceRow({ title, address }: { readonly title: string; readonly address: string }) {
  const { muted } = useTheme();
  const open = () => {
    Linking.openURL(`https://${address}`).catch(() => undefined);
  };
  // A line may end after a stroke.
  const shown = address.replaceAll('/', '/\u200B');
  return <MenuRow icon="open-outline" color={muted} title={title} subtitle={shown} onPress={open} />;
}

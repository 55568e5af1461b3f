/*
 * Offers the choices for the shared picture as two rows of chips: one for its format, one for what
 * it shows. It keeps no state: what is selected comes in through the props, and a press hands the
 * new value to the parent, which has to pass it back before a chip changes.
 */
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { ShareCardOptions, ShareFormat } from '../../domain/workout/result/share-card';
import { Chip } from '../../ui/controls/Chip';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';

export type ShareCardOptionsRowProps = {
  readonly value: ShareCardOptions;
  /**
   * Gets the complete set of options, not just the one that changed, so the parent can store it as
   * it is.
   */
  readonly onChange: (value: ShareCardOptions) => void;
  readonly format: ShareFormat;
  readonly onFormat: (format: ShareFormat) => void;
  readonly hasRecord: boolean;
  readonly hasUsername: boolean;
};

/** What the shared picture shows, and in which form. */
export function ShareCardOptionsRow({
  value,
  onChange,
  format,
  onFormat,
  hasRecord,
  hasUsername,
}: ShareCardOptionsRowProps) {
  const { text } = useDisplay();
  // Flips one key and copies the rest: with weights on and kivo off, a press on kivo gives both
  // on.
  const option = (key: keyof ShareCardOptions, title: string, icon: IconName) => (
    <Chip
      icon={icon}
      title={title}
      selected={value[key]}
      onPress={() => onChange({ ...value, [key]: !value[key] })}
    />
  );
  // The formats exclude each other, while the options below are switched one by one. A chip that
  // isn't offered, such as the muscle map in the square format, keeps its value, so it comes back
  // as it was left.
  return (
    <View style={{ gap: 8 }}>
      <Row wrap>
        <Chip
          title={text('ستوري', 'Story')}
          selected={format === 'story'}
          onPress={() => onFormat('story')}
        />
        {hasRecord && (
          <Chip
            title={text('صورة مربعة لأحسن رقم ليك', 'Square image with your record')}
            selected={format === 'square'}
            onPress={() => onFormat('square')}
          />
        )}
      </Row>
      <Row wrap>
        {option('weights', text('الأوزان والأرقام الشخصية', 'Weights and records'), 'barbell-outline')}
        {format === 'story' && option('bodyMap', text('خريطة العضلات', 'Muscle map'), 'body-outline')}
        {option('kivo', text('كابتن كيفو', 'Coach Kivo'), 'happy-outline')}
        {hasUsername && option('username', text('اسم المستخدم', 'Username'), 'at-outline')}
      </Row>
    </View>
  );
}

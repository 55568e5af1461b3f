import { View } from 'react-native';
import { QuietPill, type QuietPillProps } from '../../../ui/controls/QuietPill';
import { SectionTitle, type SectionTitleProps } from '../../../ui/controls/SectionTitle';
import { Row } from '../../../ui/layout/Row';

type TitleWithTagProps = Pick<SectionTitleProps, 'title' | 'action' | 'onAction'> & {
  readonly tag: string;
  readonly tone: QuietPillProps['tone'];
};

/** Heads a part of the summary, and says how far it is to be trusted. */
export const TitleWithTag = ({ tag, tone, ...title }: TitleWithTagProps) => (
  <View style={{ gap: 6 }}>
    <SectionTitle size={19} {...title} />
    <Row>
      <QuietPill small title={tag} tone={tone} />
    </Row>
  </View>
);

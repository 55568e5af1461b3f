import { View } from 'react-native';
import { BestTimes } from './BestTimes';
import { Challenges } from './Challenges';
import type { GroupExtrasProps } from './group-extras-props';

/** When most of a group are free, and what they have set out to do. */
export const GroupExtras = (props: GroupExtrasProps) => (
  <View style={{ gap: 12 }}>
    <BestTimes {...props} />
    <Challenges {...props} />
  </View>
);

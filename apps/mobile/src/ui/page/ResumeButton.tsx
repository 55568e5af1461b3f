import { useRef } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Button, type ButtonProps } from '../controls/Button';
import { linkTo } from '../open-path';
import { useOwnWayBack } from './own-way-back';

export type ResumeButtonProps = Partial<Pick<ButtonProps, 'variant' | 'testID'>> & {
  readonly title?: string | undefined;
};

/** Leads back to the running workout, from the card that shows it. The floating way back gives way to it. */
export function ResumeButton({ title, variant, testID }: ResumeButtonProps) {
  const { text } = useDisplay();
  const view = useRef<View>(null);
  useOwnWayBack(view);
  return (
    <View ref={view} collapsable={false}>
      <Button
        icon="play"
        variant={variant}
        title={title ?? text('كمّل التمرين', 'Resume workout')}
        testID={testID}
        onPress={linkTo('/workout')}
      />
    </View>
  );
}

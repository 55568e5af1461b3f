import { useDisplay } from '../../display/display-context';
import { Button, type ButtonProps } from '../controls/Button';
import { openPath } from '../open-path';

/** Leads to the coach, with the sentence begun that the user only has to end: a pain that lasts is spared for weeks. */
export function useTellWhatHurts(): Pick<ButtonProps, 'title'> & { readonly onPress: () => void } {
  const { text } = useDisplay();
  return {
    title: text('قول لكيفو إيه اللي بيوجعك', 'Tell Kivo what hurts'),
    onPress: () =>
      openPath('/coach', { prompt: text('بيوجعني من فترة: ', 'It keeps hurting here: '), about: 'pain' }),
  };
}

export function TellWhatHurts(look: Pick<ButtonProps, 'secondary' | 'style'>) {
  return <Button {...look} icon="chatbubble-ellipses" {...useTellWhatHurts()} />;
}

import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import type { Reviews } from './use-reviews';

type ToldHereProps = {
  readonly place: string;
  readonly state: Pick<Reviews, 'told' | 'reviewers' | 'load'>;
};

/** How a request went that was made here, with a way on where the page is out of date. */
export function ToldHere({ place, state: { told, reviewers, load } }: ToldHereProps) {
  const { text } = useDisplay();
  if (told?.place !== place) return null;
  return (
    <Notice tone={told.tone} text={told.text}>
      {(told.code === 'CONFLICT' || !reviewers) && (
        <Button compact secondary icon="refresh" title={text('حدّث', 'Refresh')} onPress={load} />
      )}
    </Notice>
  );
}

import { Notice } from '../controls/Notice';
import { type Task, TOP } from './use-task';

/** How a task went that was asked for here. */
export function TaskNotice({
  task: { told },
  place = TOP,
}: {
  readonly task: Pick<Task, 'told'>;
  readonly place?: string;
}) {
  return told?.place === place ? <Notice tone={told.tone} text={told.text} /> : null;
}

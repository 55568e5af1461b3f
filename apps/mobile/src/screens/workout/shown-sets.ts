import { createWatchers } from '../../domain/basics/watchers';
import type { SetTexts } from '../../domain/workout/entry/entered-set';

type ShownSet = Pick<SetTexts, 'load' | 'reps'>;

/** What the rows of open sets show once something was typed there, so that the rest says the same of the next one. */
export class ShownSets {
  private readonly sets = new Map<string, ShownSet>();
  private readonly watchers = createWatchers();
  readonly subscribe = this.watchers.subscribe;

  readonly of = (eventId: string): ShownSet | undefined => this.sets.get(eventId);

  /** Returns what ends it. */
  readonly show = (eventId: string, shown: ShownSet): (() => void) => {
    this.sets.set(eventId, shown);
    this.watchers.tell();
    return () => {
      this.sets.delete(eventId);
      this.watchers.tell();
    };
  };
}

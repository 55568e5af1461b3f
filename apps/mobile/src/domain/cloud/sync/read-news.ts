import type { AppState } from '../../../state/app-state';
import type { CloudEntity } from '../../../state/records/cloud';
import { inSlices } from '../../basics/in-slices';
import { parseCloudEntity } from '../entities';
import { type CheckedEntity, checkOrNote, newestOf } from './check-entity';
import { isNews } from './merge-pulled';
import { newerTypeOf, type Unread } from './unread';

/** What a page of the account brings that the phone doesn't have yet. */
export type News = {
  readonly entities: readonly CheckedEntity[];
  readonly unread: readonly Unread[];
};

/** Checks the newest version of each entity alone, since that takes long. */
export async function readNews(events: readonly unknown[], state: AppState): Promise<News> {
  const types = events.flatMap((event) => newerTypeOf(event) ?? []);
  const known = types.length > 0 ? events.filter((event) => !newerTypeOf(event)) : events;
  const entities = await inSlices(known, parseCloudEntity);
  const unread: CloudEntity[] = [];
  const news = newestOf(entities).filter((entity) => isNews(state, entity));
  const checked = await inSlices(news, (entity) => checkOrNote(entity, unread));
  return { entities: checked.flat(), unread: [...types, ...unread] };
}

import { shareJsonFile } from '../../../device/share-file';
import { AuthRequestError } from '../account/auth-errors';
import type { Export } from './personal-data';

/** Offers an export to the phone's other apps. */
export async function shareExport({ fileName, content }: Export, title: string): Promise<void> {
  const isShared = await shareJsonFile(fileName, JSON.stringify(content, null, 2), title);
  if (!isShared) {
    throw new AuthRequestError('SHARING_UNAVAILABLE', "This phone can't share files.");
  }
}

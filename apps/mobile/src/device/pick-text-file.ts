import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';

/** Whoever picks a film by mistake must not fill the phone's memory with it. */
const MOST_BYTES = 50_000_000;

/** The text of a file that the user picks; undefined when they pick none. Fails when it can't be read. */
export async function pickTextFile(): Promise<string | undefined> {
  const { assets } = await getDocumentAsync({ type: '*/*', copyToCacheDirectory: true });
  const uri = assets?.[0]?.uri;
  if (uri === undefined) return undefined;
  const copy = new File(uri);
  try {
    if (copy.size > MOST_BYTES) throw new RangeError('The picked file is too long for a text');
    return await copy.text();
  } finally {
    copy.delete();
  }
}

import { getDocumentAsync } from 'expo-document-picker';

export async function pickTextFile(): Promise<string | undefined> {
  const { assets } = await getDocumentAsync({ type: '*/*', base64: false });
  return assets?.[0]?.file?.text();
}

/** On one computer the mails are a page of the local server, which hands their links to the app's own tab. */
const MAILED_LINKS = 'velmo-links';

export function followLinks(listener: (address: string) => void): () => void {
  const mailed = new BroadcastChannel(MAILED_LINKS);
  mailed.onmessage = ({ data }) => {
    if (typeof data?.link !== 'string') return;
    mailed.postMessage({ opened: data.link });
    listener(data.link);
  };
  listener(location.href);
  return () => mailed.close();
}

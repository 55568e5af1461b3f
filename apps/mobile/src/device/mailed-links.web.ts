/**
 * On one computer the mails are a page of the local server. It hands their links to the tab that has the app, since no
 * other tab could open it. Gives what ends that.
 */
export function onMailedLink(listener: (address: string) => void): () => void {
  const mails = new BroadcastChannel('velmo-links');
  mails.onmessage = ({ data }) => {
    if (typeof data?.link !== 'string') return;
    mails.postMessage({ opened: data.link });
    listener(data.link);
  };
  return () => mails.close();
}

/** Takes the used link out of the browser's address and history. */
export const forgetLinkInAddress = (): void => history.replaceState(history.state, '', location.pathname);

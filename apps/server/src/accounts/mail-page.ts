import { html } from 'hono/html';
import type { Mail } from './mailbox';

/**
 * The mails as a plain page. A link opens in the tab that has the app, as it would on a phone: only one tab can hold the
 * app's data. Without such a tab it opens here.
 */
export const mailPage = (mails: readonly Mail[]) => html`<!doctype html>
<html lang="ar" dir="rtl">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>بريد فيلمو · Velmo mail</title>
  <style>
    body { max-width: 36rem; margin: 2rem auto; padding: 0 1rem; font: 1rem/1.6 system-ui; }
    li { margin-block: 1.5rem; }
    a { display: inline-block; padding-block: 0.75rem; }
  </style>
  <h1>بريد فيلمو · Velmo mail</h1>
  ${
    mails.length === 0
      ? html`<p>لسه مفيش رسايل. · No mail yet.</p>`
      : html`<ul>${mails.map(({ to, subject, link }) => html`<li><bdi>${to}</bdi><br /><a href="${link}">${subject}</a></li>`)}</ul>`
  }
  <p id="opened" role="status" hidden>فُتح الرابط في صفحة فيلمو. · The link has opened in Velmo’s own tab.</p>
  <script>
    const app = new BroadcastChannel('velmo-links');
    addEventListener('click', (event) => {
      const link = event.target.closest('a')?.href;
      if (!link) return;
      event.preventDefault();
      const openHere = setTimeout(() => location.assign(link), 300);
      app.onmessage = () => {
        clearTimeout(openHere);
        opened.hidden = false;
      };
      app.postMessage({ link });
    });
  </script>
</html>`;

/** Gets what the tests in a browser need, so that they find it there. */
import { buildWeb } from '../../../scripts/build-web.mjs';
import { findBrowser } from './browser.mjs';

findBrowser();
await buildWeb();

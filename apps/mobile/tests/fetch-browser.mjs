/** Fetches a browser for the tests where there is none, so that they find it there. */
import { findBrowser } from './browser.mjs';

findBrowser();

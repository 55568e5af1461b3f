import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/**
 * All files of a test's phone. Modules that are loaded anew are another phone, unless `PHONE_FOLDER` names an earlier
 * one: then they are its next start.
 */
export const phoneFolder = process.env.PHONE_FOLDER || mkdtempSync(join(tmpdir(), 'velmo-phone-'));

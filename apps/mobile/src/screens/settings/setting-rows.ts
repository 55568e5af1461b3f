import { ACCESS_ROWS } from './rows/access-rows';
import { ACCOUNT_ROWS } from './rows/account-rows';
import { APP_ROWS } from './rows/app-rows';
import { DANGER_ROWS } from './rows/danger-rows';
import { FOOD_ROWS } from './rows/food-rows';
import { HEALTH_ROWS } from './rows/health-rows';
import { PRIVACY_ROWS } from './rows/privacy-rows';
import { TRAINING_ROWS } from './rows/training-rows';
import type { SettingRows } from './setting';

/** The row of each setting that the index lists. */
export const SETTING_ROWS: SettingRows = {
  ...APP_ROWS,
  ...ACCESS_ROWS,
  ...TRAINING_ROWS,
  ...FOOD_ROWS,
  ...HEALTH_ROWS,
  ...ACCOUNT_ROWS,
  ...PRIVACY_ROWS,
  ...DANGER_ROWS,
};

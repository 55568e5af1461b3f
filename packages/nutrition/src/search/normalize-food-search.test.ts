/*
 * Pairs of a text and its folded form, each run as a test of its own through
 * `normalizeFoodSearch`.
 */
import { expect, it } from 'vitest';
import { normalizeFoodSearch } from './normalize-food-search';

// Persian digits such as "۱۲" stay, since only ٠ to ٩ are turned into Latin ones. Signs alone fold
// to nothing.
it.each([
  ['فُولٌ', 'فول'],
  ['مكرونة', 'مكرونه'],
  ['إفطار', 'افطار'],
  ['مستشفى', 'مستشفي'],
  ['كـــبدة', 'كبده'],
  ['ٱلفول', 'الفول'],
  ['فطائر مؤمن', 'فطاير مومن'],
  ['مرگة چبس', 'مرقه جبس'],
  ['١٠٠ جرام', '100 جرام'],
  ['Koshari — 2 plates', 'koshari 2 plates'],
  ['Fūl Medames!', 'fūl medames'],
  ['Ｐｉｔａ', 'pita'],
  ['\ufefb', 'لا'],
  ['۱۲ بيضة', '۱۲ بيضه'],
  ['می\u200cخواهم', 'می خواهم'],
  ['\u00a0بيض\t\n مسلوق\ufeff', 'بيض مسلوق'],
  ['؟!، …', ''],
])('folds %j to %j', (text, folded) => {
  expect(normalizeFoodSearch(text)).toBe(folded);
});

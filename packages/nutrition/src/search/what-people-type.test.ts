import { expect, it } from 'vitest';
import { databaseFoods } from '../foods/food-database';
import { searchFoodsV2 } from './search-foods-v2';

/** What people in Egypt type, with the food that must come first. */
it.each([
  ['eg-ful-oil-lemon', 'فول، فول مدمس، طبق فول، ful، foul، fool، foul modammes'],
  ['eg-koshary', 'كشري، كشرى، كوشري، كشر، علبة كشري، koshary، kushari، koshry، cushari، kosh'],
  [
    'bread-baladi',
    'عيش، عيش بلدى، ٢ رغيف عيش، نص رغيف عيش بلدي، رغيفين، عيش بل، عي، خبز، bread، 3eish baladi، aish',
  ],
  ['egg-hard-boiled', 'بيض، بيضتين، ٣ بيضات، بيض مسلوق، 2 eggs، 3 boiled eggs، beid maslo2'],
  ['egg-omelette', 'اومليت، أومليت، omlet، omelet'],
  ['eg-taameya', 'طعميه، ٣ طعمية، ta3meya، ta3mya، taameya'],
  [
    'eg-sandwich-shawarma-chicken',
    'شاورما فراخ، شورما فراخ، ساندوتش شاورما فراخ، شاورما فر، chicken shawarma',
  ],
  ['eg-sandwich-kebda', 'سندوتش كبدة، ساندوتش كبده، kebda sandwich'],
  ['eg-white-rice', 'رز، أرز، ٥ معالق رز، 100 جرام رز، rice، roz'],
  ['eg-rice-pudding', 'رز بلبن، رز باللبن، roz bel laban'],
  ['eg-chicken-grilled', 'فراخ، فراخ مشويه، نص فرخة مشوية، chicken، ferakh'],
  ['chicken-breast-grilled', 'صدور فراخ، صدر فرخة، صدور دجاج، 200g chicken breast، chiken breast'],
  ['eg-chicken-pane', 'بانيه، بانية، فراخ بانيه، panee، frakh pane'],
  ['eg-chicken-fried-crispy', 'كريسبي، كرسبي، فراخ كرسبي'],
  ['eg-kofta-grilled', 'كفتة، كفته، نص كيلو كفتة، kofta mashwya'],
  ['eg-hawawshi', 'حواوشي، حواوشى، رغيف حواوشي، 7awawshi، hawawshy'],
  ['eg-molokhia', 'ملوخيه، ملوخ، molokhia، mloukhia، mulukhiyah'],
  ['eg-bechamel-pasta', 'مكرونة بشاميل، مكرونه بالبشاميل، macarona bashamel، bechamel'],
  ['eg-mahshi-mixed', 'محشي، محشى، ma7shi'],
  ['cheese-white-full-fat', 'جبنة، جبنه بيضا، جبن، gebna beda، دومتي'],
  ['cheese-qarish', 'جبنه قريش، قريش، gebna 2areesh، areesh'],
  ['milk-full-cream', 'لبن، حليب، كوباية لبن، لبن كوباية، لبن جهينة، glass of milk، milk glass، mil'],
  ['milk-half-cream', '2% milk، 1 % milk، lowfat milk، لبن نص دسم، لبن ٢٪، حليب 1%'],
  ['milk-skimmed', 'nonfat milk، 0% fat milk، skim milk'],
  ['yogurt-full-cream', 'زبادى، علبة زبادي، zabady، yougurt، زبا، yog'],
  ['tea-sugar', 'شاي بسكر، كوباية شاى بسكر، شاي ٢ سكر'],
  ['coffee-turkish-medium', 'قهوه، فنجان قهوة، ahwa، coffee'],
  ['cola', 'بيبسي، كانز بيبسي، كوكاكولا، حاجة ساقعة، pepsi، coke'],
  ['soda-lemon', 'سفن اب، سبرايت، 7up'],
  ['crisps', 'شيبسى، كيس شيبسي، chipsy، lays'],
  ['croissant-packaged-chocolate', 'مولتو، molto'],
  ['banana', 'موز، موزه، 2 موز، two bananas، mooz، bana، مو'],
  ['mango', 'مانجا، مانجو، mango، مانج'],
  ['orange', 'برتقال، برتقان، برتقا'],
  ['juice-guava', 'عصير جوافة، guava juice'],
  ['malt-drink', 'بيريل، فيروز، شعير'],
  ['watermelon', 'بطيخ، بطيخ شريحة، batikh، watermelon slice'],
  ['tomato', 'طماطم، قوطة، tamatem، طما، toma'],
  ['oil-olive', 'زيت زيتون، 1 tbsp olive oil'],
  ['whey-protein', 'واي بروتين، سكوب واي، scoop whey'],
  ['eg-lentil-soup', 'عدس، شربة عدس، شوربه عدس، shorbet 3ads'],
  ['eg-om-ali', 'ام على، أم علي، om aly'],
])('finds %s at once: %s', (id, queries) => {
  const first = queries.split('، ').map((query) => {
    const [best] = searchFoodsV2(query, databaseFoods(), { country: 'EG' });
    return `${query}: ${best?.food.id}`;
  });
  expect(first).toEqual(queries.split('، ').map((query) => `${query}: ${id}`));
});

/** The same word is another food elsewhere. */
it.each([
  ['SY', 'لبن', 'yogurt-full-cream'],
  ['MA', 'لبن', 'rayeb'],
  ['MA', 'قهوة', 'coffee-espresso'],
  ['SA', 'قهوة', 'gulf-arabic-coffee'],
  ['SA', 'دجاج', 'gulf-charcoal-chicken'],
  ['MA', 'بصارة', 'ma-bissara'],
  ['MA', 'yaourt', 'yogurt-full-cream'],
  ['MA', 'huile d’olive', 'oil-olive'],
  ['MA', 'pain', 'bread-moroccan'],
  ['MA', 'هريس', 'ae-harees'],
  ['SA', 'كفتة', 'eg-kofta-grilled'],
  ['KW', 'عيش', 'eg-white-rice'],
  ['GB', 'chips', 'fries-restaurant'],
  ['US', 'chips', 'crisps'],
  ['GB', 'coffee', 'coffee-americano'],
  ['GB', 'cup of coffee', 'coffee-americano'],
  ['GB', 'bread', 'bread-toast-white'],
])('finds what is meant in %s by %s', (country, query, id) => {
  expect(searchFoodsV2(query, databaseFoods(), { country })[0]?.food.id).toBe(id);
});

it('takes a barcode for no amount of all foods', () => {
  expect(searchFoodsV2('٥٤٤٩٠٠٠٠٠٠٩٩٦', databaseFoods())).toEqual([]);
  expect(searchFoodsV2('54490', databaseFoods())).toEqual([]);
});

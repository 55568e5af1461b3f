/** Words that tell which icon a food has, by what people call it. */

export type FoodIconRule = {
  /**
   * The id that `guessFoodIcon` returns when a phrase of this rule wins. It is a plain string, so
   * the compiler accepts a misspelled one; the test that compares `FOOD_ICON_RULE_IDS` with the
   * icons of the database is what catches it. The ids are gathered in a set, so two rules may
   * share one, for instance to give some words an earlier place in the list than others. Place
   * counts only as the last tie-break, after the part of the name, weakness, the position of the
   * words and the length of the phrase.
   */
  readonly icon: string;
  /** English words and phrases, separated by commas. A plural needs no entry of its own. */
  readonly english: string;
  /** English words that count only where no other does. */
  readonly weak?: string;
  /** Arabic ones, found behind "ال", "ب" and the like and before up to two more letters: "=" at the end forbids those. */
  readonly arabic: string;
};

/**
 * Dishes come first, then what they are made of: where two words fit equally, the rule that stands first wins. A new
 * word belongs to the icon that most people would draw for it.
 */
export const ICON_RULES: readonly FoodIconRule[] = [
  {
    icon: 'shake',
    english:
      'whey, protein shake, mass gainer, protein powder, casein, protein isolate, protein concentrate, gainer, weight gainer, protein drink, protein blend, recovery shake, diet shake, meal replacement, meal replacement shake, creatine, bcaa, pre workout, collagen powder, collagen peptides, slimming shake, soy protein, pea protein',
    arabic: 'بروتين, واي=, جينر, كازين, بروتين شيك, واي بروتين, شيك بروتين, كرياتين',
  },
  {
    icon: 'smoothie',
    english:
      'smoothie, smoothie bowl, fruit cocktail drink, lassi, mango lassi, green smoothie, acai smoothie, slush, slushie, slushy, fruit frappe, frozen fruit drink, detox drink, batido, licuado, vitamina de frutas',
    arabic: 'سموذي, سموزي, سموثي, لاسي, فخفخينا, كوكتيل فواكه, عصير كوكتيل, سلاش',
  },
  {
    icon: 'milkshake',
    english:
      'milkshake, milk shake, thickshake, thick shake, malted shake, malted, malt shake, frappuccino, frappe, ice cream shake, vanilla shake, chocolate shake, strawberry shake, banana shake, oreo shake, nutella shake, lotus shake, mcflurry, mcflurry shake, ice cream float, float, egg cream, shake',
    arabic: 'ميلك شيك, ميلكشيك, ميلك شيك شوكولاتة, فرابتشينو, فرابيه, فرابوتشينو',
  },
  {
    icon: 'koshari',
    english:
      'koshari, koshary, kushari, kushary, koshry, kosheri, koshery, koshari rice, mujaddara, mujadara, mujadarra, mejadra, mdardara, moujadara, khichdi, khichri, kitchari, kichdi',
    arabic: 'كشري, كشرى, كوشري, مجدرة, مدردرة',
  },
  {
    icon: 'falafel',
    english:
      'falafel, felafel, taameya, taamiya, tamia, tameya, tamiya, falafel ball, falafel plate, bean cake, akara, acaraje, chickpea patty, chickpea fritter, bean fritter, bean patty, ta3meya, ta3mya, taamya',
    arabic: 'طعمية, فلافل, طعميه محشية',
  },
  {
    icon: 'beans',
    english:
      'bean, baked bean, broad bean, fava, fava bean, ful, foul, fool, ful medames, foul medames, ful mudammas, medames, kidney bean, red bean, black bean, white bean, pinto bean, navy bean, cannellini, cannellini bean, borlotti, butter bean, lima bean, mung bean, adzuki, adzuki bean, haricot bean, great northern bean, cranberry bean, refried bean, frijoles, feijoada, feijao, chickpea, chick pea, garbanzo, garbanzo bean, black eyed pea, blackeyed pea, cowpea, pigeon pea, split pea, lentil, lupin, lupin bean, lupini, termes, edamame, soybean, soy bean, chili con carne, chilli con carne, cassoulet, rajma, chana, dal makhani, bean salad, three bean salad, fasolia, fasolakia, hummus ful, bissara bean, succotash, 3ads',
    arabic:
      'فول, فول مدمس, مدمس, فاصوليا, فاصولياء, لوبيا, حمص, حمص مسلوق, عدس, عدس بجبة, ترمس, فول نابت, نابت, فول صويا, بقول, بقوليات, لبلابي, لبلاب, ماش=, تشيلي بالفاصوليا',
  },
  {
    icon: 'shawarma',
    english:
      'shawarma, shawerma, shwarma, shawurma, shawirma, chawarma, doner, doner kebab, donair, gyro, gyros, souvlaki pita, iskender, al pastor, shawarma plate, shawarma sandwich, shawarma wrap, kebab wrap',
    arabic:
      'شاورما, شاورمة, شورما, شاورما فراخ, شاورما لحمة, دونر, جيرو, جيروس, اسكندر, سندوتش شاورما, ساندوتش شاورما, ساندويتش شاورما, وجبة شاورما, ساندوتش دونر',
  },
  {
    icon: 'kebab',
    english:
      'kebab, kebap, kabab, kabob, kebob, shish kebab, shish kabob, shish tawook, shish taouk, shish tawouk, tawook, taouk, skewer, brochette, satay, sate, souvlaki, yakitori, kofta, kofte, kefta, kafta, kufta, koobideh, kubideh, seekh kebab, adana, adana kebab, tikka, chicken tikka, boti, shashlik, shashlyk, suya, anticucho, espetada, cevapi, cevapcici, arrosticini, reshmi',
    arabic:
      'كباب, كفتة, كفته, شيش, شيش طاووق, شيش طاوق, طاووق, طاوق, سيخ, اسياخ, تكا, كباب حلة, ساتيه, طرب=, مشكاك, أقاشي',
  },
  {
    icon: 'grill',
    english:
      'mixed grill, grill platter, grilled meat platter, barbecue platter, bbq platter, grill, churrasco, rodizio, parrillada, asado, grilled platter, meat platter, barbecue plate, braai, bulgogi, korean bbq, korean barbecue, galbi, mashawi',
    arabic: 'مشويات, مشاوي, ميكس جريل, طبق مشويات, نيفة, باربكيو مشكل, شوي مشكل',
  },
  {
    icon: 'burger',
    english:
      'burger, hamburger, cheeseburger, chicken burger, beef burger, veggie burger, double burger, big mac, whopper, slider, patty melt, mcchicken, big tasty, zinger, smash burger, burger patty, beef patty, hamburger patty, fish burger, quarter pounder, impossible burger, plant based burger',
    arabic:
      'برجر, برغر, همبرجر, هامبرجر, همبرغر, تشيز برجر, بيج ماك, زنجر, سلايدر, سندوتش برجر, ساندوتش برجر, سندوتش تشيز برجر, ساندوتش تشيز برجر, برجر لحمة, برجر فراخ, هامبورجر, همبورجر',
  },
  {
    icon: 'pizza',
    english:
      'pizza, pizza slice, margherita, pepperoni pizza, calzone, stromboli, flatbread pizza, pizza roll, pizza pocket, pizzetta, focaccia pizza, lahmacun, lahmajoun, lahmajun, manakish pizza, deep dish pizza, white pizza, cheese pizza, pide, sfiha pizza, pissaladiere, pizza bianca',
    arabic: 'بيتزا, بيتزة, بيتسا, مارجريتا, لحم بعجين, كالزوني, بيده',
  },
  {
    icon: 'sushi',
    english:
      'sushi, sushi roll, nigiri, maki, maki roll, uramaki, temaki, hosomaki, futomaki, california roll, philadelphia roll, dragon roll, sashimi, onigiri, kimbap, gimbap, poke, poke bowl, chirashi, inari, dynamite roll, crunchy roll, volcano roll, nori, gunkan',
    arabic: 'سوشي, ساشيمي, نيجيري, ماكي, كيمباب, بوكي, بوكيه',
  },
  {
    icon: 'dumpling',
    english:
      'dumpling, gyoza, jiaozi, potsticker, pot sticker, wonton, won ton, wanton, dim sum, dimsum, momo, manti, mantu, pierogi, pierogy, pierogies, pelmeni, ravioli, tortellini, tortelloni, agnolotti, cappelletti, varenyky, vareniki, khinkali, bao, baozi, bao bun, siomai, siu mai, shumai, xiaolongbao, soup dumpling, mandu, shish barak, shushbarak, kreplach, gnocchi, har gow, modak, steamed bun, char siu bao, knodel, kibbeh, kibbe, kibbeh ball, kubba, kubbeh, kubbah',
    arabic:
      'دمبلنج, جيوزا, ونتون, وونتون, مومو, مانتي, مانتو, شيش برك, شيشبرك, رافيولي, تورتيليني, ديم سم, كبة, كبه, كبيبة, نيوكي, باو=',
  },
  {
    icon: 'stuffed',
    english:
      'stuffed vine leaf, stuffed vine leaves, stuffed grape leaf, stuffed grape leaves, vine leaf, vine leaves, grape leaves, dolma, dolmas, dolmades, dolmeh, sarma, warak enab, warak dawali, waraq enab, yalanji, mahshi, mahshy, mahshi koronb, stuffed cabbage, stuffed cabbage roll, stuffed cabbage leaves, cabbage roll, golabki, golubtsy, stuffed pepper, stuffed peppers, stuffed zucchini, stuffed courgette, stuffed eggplant, stuffed aubergine, stuffed vegetable, stuffed tomato, stuffed onion, stuffed squash, stuffed marrow, stuffed artichoke, stuffed mushroom, karniyarik, imam bayildi, chile relleno, chiles rellenos, ma7shi',
    arabic:
      'محشي, محشى, محاشي, ورق عنب, ورق دوالي, دولمة, دولما, يالنجي, يبرق, ملفوف محشي, كوسة محشية, كوسا محشي, شيخ المحشي',
  },
  {
    icon: 'taco',
    english:
      'taco, taco shell, taco salad, tostada, nacho plate, enchilada, chalupa, birria, birria taco, carnitas, gordita, tamale, tamales, sope, fajita plate, tex mex, walking taco, flauta, taquito',
    arabic: 'تاكو, تاكوس, توستادا, انشيلادا, تاماليس',
  },
  {
    icon: 'spring_roll',
    english:
      'spring roll, egg roll, eggroll, summer roll, fried roll, lumpia, popiah, cheese cigar, sigara borek, borek roll, rice paper roll, vegetable roll, bourek, borak, burak, rakakat, brik, briwat, nem, cha gio, chimichanga',
    arabic: 'سبرنج رول, سبرينج رول, سبرنغ رول, بوراك, بورك, بريك, بريوات, رقاقات جبنة, اصابع جلاش',
  },
  {
    icon: 'hot_dog',
    english:
      'hot dog, hotdog, corn dog, corndog, chili dog, frankfurter, frank, wiener, wiener sausage, frankfurter sandwich, bratwurst roll, pigs in blanket, sausage roll, cheese dog',
    arabic: 'هوت دوج, هوت دوغ, هوتدوج, هوت دوجز, نقانق في خبز, سندوتش هوت دوج, ساندوتش هوت دوج',
  },
  {
    icon: 'wrap',
    english:
      'wrap, tortilla wrap, burrito, burrito bowl, fajita, fajita wrap, quesadilla, chicken wrap, falafel wrap, kathi roll, kati roll, frankie, twister, snack wrap, caesar wrap, saj wrap, lavash wrap, crepe sandwich, savoury crepe, savory crepe, chicken crepe, meat crepe, shawarma roll, durum, durum wrap, breakfast burrito, tantuni, musakhan roll, egg wrap, lettuce wrap, doner wrap, chicken twister',
    arabic:
      'راب, راپ, بوريتو, فاهيتا, فاجيتا, كيساديا, كاساديا, تويستر, كريب, كريب فراخ, صاج, رول مسخن, تورتيلا رول',
  },
  {
    icon: 'sandwich',
    english:
      'sandwich, sub, panini, banh mi, pita pocket, toastie, hawawshi, croque monsieur, croque madame, sabich, arayes, sloppy joe, club, cheesesteak, cheese steak, submarine, hoagie, hero, po boy, reuben, blt, grilled cheese, grilled cheese sandwich, muffuletta, torta, bocadillo, cubano, cuban sandwich, club sandwich, tea sandwich, finger sandwich, tuna melt, melt, bikini toast, tramezzino, butty, sarnie, sandwhich, sandwitch, mitraillette, ful sandwich, egg sandwich, liver sandwich, hawawshy, 7awawshi',
    weak: 'roll',
    arabic:
      'ساندويتش, ساندوتش, سندوتش, سندويش, ساندويش, حواوشي, عرايس, سندويتش, شطيرة, شطائر, بانيني, كلوب ساندوتش, سندوتشات, كلوب',
  },
  {
    icon: 'fries',
    english:
      'fries, french fries, french fry, chips and dip, potato wedge, wedges, curly fries, waffle fries, sweet potato fries, cheese fries, loaded fries, chili cheese fries, home fries, steak fries, poutine, pommes frites, frites, fried potato, fried potatoes, tater tot, hash brown, hash brown potato, hashbrown, rosti, batata harra, patatas bravas, potato stick, shoestring potato, potato croquette, potato skin, oven chips, chunky chips, crinkle cut',
    arabic:
      'بطاطس مقلية, بطاطس محمرة, بطاطس صوابع, بطاطس ودجز, فرايز, فرنش فرايز, بطاطا مقلية, بوم فريت, ودجز, هاش براون, بطاطس فارم فريتس',
  },
  {
    icon: 'soup',
    english:
      'soup, chicken soup, lentil soup, tomato soup, vegetable soup, onion soup, cream soup, broth, bone broth, stock, bouillon, consomme, chowder, clam chowder, bisque, gazpacho, minestrone, borscht, borsch, harira, shorba, shurpa, chorba, shorbet ads, pho, tom yum, tom kha, miso, miso soup, egg drop soup, hot and sour soup, gumbo, cream of mushroom, cream of chicken, cream of tomato, cream of asparagus, cream of celery, laksa, caldo, caldo verde, pozole, menudo, sancocho, ajiaco, wonton soup, matzo ball soup, mulligatawny, vichyssoise, pea soup, barley soup, fish soup, solyanka, shchi, rassolnik, goulash soup, cock a leekie, avgolemono, ezogelin, haleem soup, halabessa, potage, veloute, congee, jook',
    arabic:
      'شوربة, شوربه, شربة, حساء, مرق, مرقة, حريرة, شوربة عدس, شوربة خضار, شوربة لسان عصفور, حلبسة, حمص الشام, جمبو, شوربة سي فود',
  },
  {
    icon: 'curry',
    english:
      'curry, chicken curry, korma, vindaloo, madras, jalfrezi, rogan josh, tikka masala, butter chicken, masala, chana masala, paneer, palak paneer, saag, saag paneer, dal, dahl, daal, dhal, tarka dal, massaman, panang, green curry, red curry, yellow curry, thai curry, katsu curry, rendang, karahi, kadai, balti, bhuna, dopiaza, nihari, sambar, sambhar, rasam, keema, aloo gobi, aloo matar, bhaji, shahi paneer, makhani, salan, kofta curry, malai kofta, qorma, ghormeh',
    arabic:
      'كاري, كارى, مسالا, ماسالا, تكا ماسالا, كورما, دال=, باتر تشيكن, بتر تشيكن, كراهي, كيما, نهاري, بانير',
  },
  {
    icon: 'hotpot',
    english:
      'hotpot, hot pot, shabu shabu, sukiyaki, fondue, oden, nabe, jjigae, kimchi jjigae, sundubu, steamboat, malatang, mala tang, budae jjigae, kimchi stew, army stew, cheese fondue, casserole, lancashire hotpot, fish pot',
    arabic: 'هوت بوت, شابو شابو, فوندو, كاسرول, سوكياكي, نابيه',
  },
  {
    icon: 'molokhia',
    english:
      'molokhia, molokheya, molokhiya, mulukhiyah, mulukhiya, molokhia soup, mloukhia, mloukhiya, mlukhiyah, mlukhia, molokhia with chicken, jute mallow, jute, egyptian spinach, ewedu, saluyot, khobiza, khobeza, mallow, bamia soup, weika',
    arabic: 'ملوخية, ملوخيه, ملوخيا, خبيزة, ملوخية بالأرانب, ويكا, ويكة',
  },
  {
    icon: 'okra',
    english:
      'okra, bamia, bamya, bamieh, bamiya, bhindi, lady finger, ladys finger, gombo, okra stew, quiabo, bhindi masala, fried okra, pickled okra',
    arabic: 'بامية, باميه, باميا, بامية باللحمة',
  },
  {
    icon: 'stew',
    english:
      'stew, tagine, tajine, goulash, gulyas, ragout, beef stew, lamb stew, chicken stew, vegetable stew, pot roast stew, bourguignon, beef bourguignon, coq au vin, ratatouille, osso buco, ossobuco, blanquette, irish stew, fesenjan, ghormeh sabzi, gheymeh, khoresh, khoresht, thareed, tharid, margoog, saloona, saloonah, adobo, caponata, carbonnade, pepperpot, pepper pot, maafe, mafe, doro wat, wot, wat, kare kare, tashreeb, tripe, trotter, cow trotters, kaware, tanjia, potjiekos, daube, stroganoff, beef stroganoff, sloppy stew, haleem, hareesa, harees, hareess, torly, turli, yahni',
    arabic:
      'طاجن, طاجين, يخنة, يخني, طبيخ, مرقوق, صالونة, ثريد, تشريب, كوارع, كرشة, هريس, قلقاس, جولاش مجري, قورمة, قيمة, فسنجان, دمعة, مسقعة باللحمة, تورلي, استروجانوف, ستروجانوف, طنجية, قرصان',
  },
  {
    icon: 'noodle_cup',
    english:
      'instant noodle, instant noodles, cup noodle, cup noodles, noodle cup, pot noodle, indomie, instant ramen, ramen cup, maggi noodles, maggi, nongshim, shin ramyun, ramyun, ramyeon, ramen noodle soup, instant noodle soup, top ramen',
    arabic: 'اندومي, إندومي, نودلز سريعة, نودلز سريع التحضير, نودلز كوب, شعيرية سريعة, ماجي نودلز',
  },
  {
    icon: 'noodles',
    english:
      'noodle, ramen, udon, soba, chow mein, lo mein, pad thai, pad see ew, rice noodle, egg noodle, glass noodle, cellophane noodle, yakisoba, japchae, singapore noodles, chop suey, mee goreng, mie goreng, bami goreng, char kway teow, kway teow, drunken noodles, dan dan noodles, dandan noodles, somen, vermicelli noodle, pancit, bun cha, hakka noodles, chinese noodles, jajangmyeon, jjajangmyeon, laghman, lagman, biang biang, shirataki, hokkien mee, pad kee mao, dan dan',
    arabic: 'نودلز, نودل, رامن, رامين, اودون, باد تاي, سوبا, شعيرية صيني, شاو مين, تشاو مين',
  },
  {
    icon: 'couscous',
    english:
      'couscous, cous cous, kuskus, couscousi, pearl couscous, israeli couscous, maftoul, moghrabieh, mograbieh, fregola, couscous royale, couscous salad, attieke, taktouka couscous, seffa',
    arabic: 'كسكس, كسكسي, كسكوس, مفتول, مغربية, سفة',
  },
  {
    icon: 'pasta',
    english:
      'pasta, spaghetti, macaroni, macaroni and cheese, mac and cheese, mac n cheese, penne, penne pasta, fusilli, rigatoni, linguine, linguini, fettuccine, fettuccini, fettucine, tagliatelle, pappardelle, farfalle, orzo, ziti, cannelloni, manicotti, lasagna, lasagne, carbonara, bolognese, alfredo, alfredo pasta, negresco, bechamel pasta, macarona bechamel, bechamel macaroni, pastitsio, pasta salad, angel hair, cavatappi, conchiglie, pasta shells, bucatini, capellini, vermicelli, vermicelli pasta, elbow macaroni, aglio e olio, puttanesca, arrabbiata, arrabiata, cacio e pepe, pesto pasta, spaetzle, makarona, macarona, ditalini, bow tie pasta, baked ziti, spaghettios, spaghetti bolognese, macaroni cheese',
    arabic:
      'مكرونة, مكرونه, معكرونة, معكرونه, باستا, سباجيتي, سباغيتي, اسباجتي, لازانيا, لزانيا, بشاميل, بشاميل باللحمة, شعرية, شعيرية, بيني=, نجرسكو, نجريسكو, لسان عصفور, فيتوتشيني, فيتوتشينى, كانيلوني, فرن باللحمة, ماك أند تشيز, مبكبكة',
  },
  {
    icon: 'rice',
    english:
      'rice, white rice, brown rice, fried rice, basmati, jasmine rice, biryani, biriyani, briyani, pilaf, pilau, pilav, pulao, pilafi, plov, polow, polo rice, kabsa, kabsah, mandi, mandy, maqluba, maqlooba, makloubeh, makluba, mansaf, machboos, majboos, machbous, madfoon, madhbi, zurbian, bukhari, bukhari rice, ouzi, ozi, quzi, paella, risotto, jollof, jollof rice, arroz, arroz con pollo, jambalaya, nasi goreng, nasi lemak, bibimbap, donburi, gyudon, oyakodon, katsudon, rice bowl, sayadeya, sayadieh, sayyadiyah, muammar rice, tahdig, wild rice, sticky rice, dirty rice, spanish rice, rice and beans, gallo pinto, risi e bisi, moros y cristianos, arancini, rice pilaf, khichuri rice, saffron rice, yellow rice, roz',
    arabic:
      'رز, أرز, رز بالشعرية, رز معمر, برياني, بريانى, كبسة, كبسه, مندي, مندى, مقلوبة, مقلوبه, منسف, مجبوس, مكبوس, مدفون, مضبي, زربيان, بخاري, صيادية, صياديه, أوزي, أوزى, قوزي, باييلا, بايلا, ريزوتو, بيلاف, بلاو=, مضغوط, تمن=, بيبيمباب, سليق, قبولي',
  },
  {
    icon: 'grain',
    english:
      'wheat, bulgur, bulghur, burghul, freekeh, freeka, frikeh, firik, quinoa, barley, pearl barley, millet, sorghum, buckwheat, buckwheat groats, kasha, amaranth, teff, spelt, farro, kamut, rye, grain, wheat berry, wheat germ, wheat bran, oat bran, rice bran, bran, belila, triticale, semolina grain, polenta, grits, hominy, ugali, sadza, cornmeal mush, cracked wheat, kutya, einkorn, fonio, emmer, jareesh, jarish, farik',
    arabic:
      'قمح, برغل, فريك, فريكة, كينوا, شعير, دخن, سرغوم, ردة, نخالة, بليلة, حنطة, جريش, جنين القمح, حبوب, بولينتا, حنطة سودا, تيف=, تابيوكا, تريتيكالي',
  },
  {
    icon: 'flour',
    english:
      'flour, wheat flour, white flour, all purpose flour, self raising flour, self rising flour, whole wheat flour, wholemeal flour, bread flour, cake flour, corn flour, cornflour, corn starch, cornstarch, starch, potato starch, tapioca starch, semolina, semolina flour, cornmeal, masa harina, masa, rice flour, almond flour, chickpea flour, gram flour, besan, rye flour, oat flour, buckwheat flour, baking powder, baking soda, yeast, baker yeast, active dry yeast, bread mix, cake mix, pancake mix, baking mix, breading mix, tapioca, arrowroot, sago, gluten, vital wheat gluten, batter mix, dough, pizza dough, bread crumbs flour',
    arabic:
      'دقيق, طحين=, سميد, نشا, نشاء, خميرة, بيكنج بودر, بيكنج باودر, سيمولينا, بيكربونات, جلوتين, عجينة, عجين',
  },
  {
    icon: 'oats',
    english:
      'oat, oats, oatmeal, porridge, overnight oats, rolled oats, steel cut oats, instant oatmeal, baked oats, quaker oats, quick oats, oat porridge, cream of wheat, farina, chia pudding oats, proats, protein oats, cream of rice, grit porridge, bircher muesli, bircher, semolina porridge, millet porridge, rice porridge, talbina, talbeena',
    arabic: 'شوفان, شوفان باللبن, بوريدج, عصيدة شوفان, أوفر نايت, كويكر, تلبينة, كريم اوف ويت',
  },
  {
    icon: 'cereal',
    english:
      'cereal, breakfast cereal, corn flakes, cornflakes, cornflake, bran flakes, granola, muesli, froot loops, cheerios, frosted flakes, coco pops, choco pops, rice krispies, puffed rice, puffed wheat, shredded wheat, weetabix, fitness flakes, all bran, lucky charms, special k, wheat flakes, crisped rice, cereal rings, chocapic, nesquik cereal, honey loops, raisin bran, oat cereal, wheat cereal, corn pops, kelloggs, ready to eat cereal, muesli mix',
    arabic:
      'كورن فليكس, كورنفليكس, كورن فلكس, جرانولا, غرانولا, موسلي, ميوزلي, حبوب فطار, حبوب إفطار, سيريال, رقائق ذرة, رقائق الذرة, فيتنس, كوكو بوبس, شوكو بوبس, رز منفوش',
  },
  {
    icon: 'waffle',
    english:
      'waffle, belgian waffle, waffle with syrup, bubble waffle, egg waffle, stroopwafel, toaster waffle, buttermilk waffle, gaufre, chicken and waffles, waffle stick',
    arabic: 'وافل, وافلز, ويفل, بابل وافل',
  },
  {
    icon: 'pancake',
    english:
      'pancake, hotcake, hot cake, flapjack, crepe, crepe suzette, sweet crepe, blini, blintz, blintzes, dutch baby, okonomiyaki, scallion pancake, potato pancake, latke, dosa, masala dosa, uttapam, idli, appam, injera, msemen, baghrir, beghrir, qatayef pancake, buttermilk pancake, protein pancake, galette, crumpet, dorayaki, pikelet, mini pancakes, pannenkoek, poffertjes, palatschinken, syrniki, lahoh, luhuh, cachapa, hirayachi, pajeon',
    arabic:
      'بان كيك, بانكيك, بنكيك, فطيرة مقلاة, بغرير, دوسا, لحوح, مسمن, انجيرا, كريب حلو, كريب نوتيلا, كريب شوكولاتة, كريب بالنوتيلا',
  },
  {
    icon: 'fritter',
    english:
      'fritter, zalabia, zalabya, zalabiya, luqaimat, loukoumades, lokma, lokmat el qadi, awama, awameh, awwamat, churro, beignet, funnel cake, gulab jamun, jalebi, jilapi, pakora, pakoda, bhajia, onion bhaji, hush puppy, hush puppies, hushpuppy, sfenj, corn fritter, apple fritter, puff puff, bunuelo, struffoli, tempura, croquette, vada, medu vada, balushahi, mushabbak, oliebollen, banana fritter, buñuelo, vegetable fritter, mandazi, bofrot, zucchini fritter, mucver',
    arabic:
      'زلابية, زلابيا, لقمة القاضي, لقيمات, عوامة, عوامات, مشبك, بلح الشام, تشوروز, شوروز, سفنج, باكورا, تمبورا, كروكيت, جلاب جامون, اصابع زينب, صوابع زينب, طاجين جبن',
  },
  {
    icon: 'donut',
    english:
      'donut, doughnut, glazed donut, jelly donut, jam doughnut, krispy kreme, cruller, donut hole, doughnut hole, cronut, berliner, krapfen, paczki, bombolone, bombolini, dunkin donut, long john, cake doughnut, yeast doughnut, sufganiyah, munchkin, boston cream donut',
    arabic: 'دونات, دوناتس, دونتس, دونت=, كرونات, بومبوليني, برلينر',
  },
  {
    icon: 'popsicle',
    english:
      'popsicle, ice pop, ice lolly, ice lollipop, freeze pop, lolly, fruit bar, frozen fruit bar, fudgsicle, fudge pop, creamsicle, twin pop, paleta, ice stick, ice bar, fruit ice, juice bar, juice pop, freezie, granita, shaved ice, snow cone, kulfi',
    arabic: 'جرانيتا, ايس بوب, مصاصة مثلجة, لولي, ليمون مثلج, جيلاتي ستيك, كلفي, ثلج مبشور, مصاصة تلج',
  },
  {
    icon: 'icecream',
    english:
      'ice cream, icecream, gelato, sorbet, sherbet, frozen yogurt, frozen yoghurt, froyo, sundae, ice cream cone, soft serve, magnum, cornetto, ice cream bar, ice cream sandwich, dondurma, booza, banana split, mochi ice cream, semifreddo, parfait glace, ice milk, cone, ice cream cake, spumoni, viennetta, drumstick ice cream, affogato, baked alaska, klondike bar',
    arabic:
      'آيس كريم, ايس كريم, أيس كريم, جيلاتي, جيلاتو, بوظة, دندرمة, آيسكريم, ايسكريم, مثلجات, سوربيه, صنداي, ساندي آيس كريم, كورنيتو, ماجنوم',
  },
  {
    icon: 'muffin',
    english:
      'muffin, blueberry muffin, chocolate muffin, cupcake, cup cake, bran muffin, corn muffin, banana muffin, english muffin, fairy cake, mini muffin, scone, protein muffin, egg muffin, muffin top, popover, fondant cupcake',
    arabic: 'مافن, مافين, كب كيك, كابكيك, كب كيكس, سكونز, سكون=',
  },
  {
    icon: 'basbousa',
    english:
      'basbousa, basboosa, basbusa, harissa sweet, namoura, nammoura, revani, ravani, semolina cake, hareeseh sweet, halawet semolina, basbousa with cream, sweet harissa, shamali, kalb el louz, qalb el louz, chamia, sfouf',
    arabic: 'بسبوسة, بسبوسه, هريسة حلوة, نمورة, نموره, ريفاني, قلب اللوز, صفوف, بسيمة',
  },
  {
    icon: 'cake',
    english:
      'cake, sponge cake, chocolate cake, carrot cake, birthday cake, cheesecake, cheese cake, pound cake, fruit cake, fruitcake, layer cake, red velvet, red velvet cake, black forest, lava cake, molten cake, molten chocolate cake, brownie, blondie, gateau, torte, tart cake, swiss roll, jelly roll, battenberg, angel food cake, chiffon cake, bundt, bundt cake, coffee cake, crumb cake, honey cake, medovik, opera cake, sachertorte, tres leches, trilece, madeleine, banana bread, zucchini bread, gingerbread, gingerbread cake, lamington, yule log, buche de noel, cake pop, cake slice, twinkie, hostess cake, snack cake, panettone, stollen, dundee cake, victoria sponge, petit gateau, mille crepe, genoise, cake roll, marble cake, upside down cake, financier, san sebastian, castella, parkin, simnel, brownies',
    arabic:
      'كيك, كيكة, كيكه, كعكة, تورتة, تورته, تشيز كيك, تشيزكيك, براونيز, براوني, جاتوه, جاتو, تريليتشا, سويس رول, مولتن كيك, مولتن, ريد فيلفت, سان سيباستيان, تودو, هوهوز, توينكيز, بانيتون',
  },
  {
    icon: 'crackers',
    english:
      'cracker, saltine, cream cracker, graham cracker, water biscuit, rice cake, rice cracker, crispbread, crisp bread, matzo, matzah, matza, rusk, melba toast, cheese cracker, oyster cracker, breadstick, bread stick, grissini, papadum, papad, poppadom, papadam, crouton, zwieback, cheez it, ritz, tuc, soda cracker, wheat cracker, wasa, bruschetta cracker, corn cake, oatcake, oat cake, breadcrumb, bread crumb, panko, taralli, faish, fayesh, biscotte, animal cracker, cracker sandwich, saltine cracker, hardtack',
    arabic:
      'كراكر, كراكرز, قراقيش, قرقوشة, بقسماط, رايس كيك, مقرمشات, بسكويت مملح, بسكويت مالح, فايش, توك=, كروتون, باتون ساليه, شابورة, جريسيني, صوابع بقسماط, ماتزو',
  },
  {
    icon: 'pretzel',
    english:
      'pretzel, soft pretzel, pretzel stick, pretzel rod, pretzel bite, pretzel bun, semeet, simit, brezel, bretzel, yogurt pretzel, hard pretzel, pretzel twist, auntie anne',
    arabic: 'بريتزل, بريتزلز, سميط, سميت=, بريزل',
  },
  {
    icon: 'cookie',
    english:
      'cookie, biscuit, chocolate chip cookie, oreo, shortbread, digestive, digestive biscuit, macaron, macaroon, gingersnap, ginger snap, ginger nut, snickerdoodle, biscotti, amaretti, speculoos, lotus biscuit, lotus biscoff, biscoff, wafer, wafer biscuit, kahk, kahak, kaak, maamoul, mamoul, ghorayeba, ghoriba, ghraybeh, ghraiba, petit four, petit beurre, tea biscuit, sandwich biscuit, sandwich cookie, fig roll, fig bar, sugar cookie, butter cookie, oatmeal cookie, animal cookie, fortune cookie, nilla wafer, vanilla wafer, barazek, ladyfinger, lady fingers, linzer, florentine, rugelach, pizzelle, alfajor, jammie dodger, custard cream, bourbon biscuit, arrowroot biscuit, marie biscuit, molasses cookie, peanut butter cookie, anzac biscuit, nankhatai, kourabiedes, pfeffernusse, cookie dough, tuile, borio, ulker, wafer roll',
    arabic:
      'بسكويت, بسكوت, كوكيز, كوكي=, كحك, كعك, معمول, غريبة, غريبه, بيتي فور, بيتيفور, ويفر, أوريو, اوريو, ماكرون, لوتس, برازق, دايجستف, دايجستيف, نواعم, مقروط, بوريو, شورت بريد, كليجا, كليجة, مقروض',
  },
  {
    icon: 'chocolate',
    english:
      'chocolate, dark chocolate, milk chocolate, white chocolate, chocolate bar, chocolate chip, cocoa, cocoa powder, cacao, cacao nib, nutella, chocolate spread, hazelnut spread, chocolate hazelnut spread, kitkat, kit kat, snickers, mars bar, twix, bounty, galaxy, dairy milk, cadbury, toblerone, kinder, kinder bueno, ferrero rocher, ferrero, truffle, chocolate truffle, praline, ganache, bonbon chocolate, chocolate egg, chocolate coin, m and m, m and ms, maltesers, smarties, milky way, lindt, hershey, hersheys, reeses, peanut butter cup, chocolate syrup, chocolate sauce, chocolate topping, fudge, fudge sauce, crunchie, flake bar, dubai chocolate, carob, rolo, 3 musketeers, butterfinger, baking chocolate, chocolate coating, chocolate coated almond, chocolate covered raisin, candy bar',
    arabic:
      'شوكولاتة, شوكولاته, شيكولاتة, شيكولاته, شوكولا, شكولاتة, شوكلاتة, كاكاو, نوتيلا, نوتلا, كيت كات, سنيكرز, تويكس, باونتي, جالكسي, جلاكسي, كادبوري, كيندر, فيريرو, مارس=, مالتيزرز, ام اند امز, توبليرون, كورونا شوكولاتة, فلوتس, خروب بودرة',
  },
  {
    icon: 'candy',
    english:
      'candy, hard candy, lollipop, lollypop, gummy, gummies, gummy bear, jelly bean, jellybean, jelly baby, caramel, caramels, toffee, marshmallow, nougat, licorice, liquorice, turkish delight, lokum, malban, cotton candy, candy floss, gum, chewing gum, bubble gum, skittles, starburst, jolly rancher, gumdrop, mint candy, mints, tic tac, mentos, butterscotch, brittle, peanut brittle, sesame brittle, praline candy, taffy, candy cane, rock candy, sour candy, candy corn, fondant, marzipan, candied fruit, fruit leather, fruit snack, fruit roll, haribo, chupa chups, fruitella, halls, lozenge, sweets, boiled sweet, werthers, candied peel, sesame bar, simsimiya, jelly candy, dragee, sugared almond',
    arabic:
      'حلوى, حلويات أطفال, بونبون, بونبوني, بنبوني, ملبس, ملبن, حلقوم, راحة الحلقوم, كراميل, كراميلا, كارميلا, توفي, مصاصة, لبان=, علكة, مارشميلو, مارشملو, جيلي كولا, جيلي بير, نوجا, غزل البنات, سمسمية, فولية, حمصية, جلي بينز, هاريبو, حلاوة المولد, عرقسوس حلوى, مرزبان, فروتيلا, سكاكر',
  },
  {
    icon: 'kunafa',
    english:
      'kunafa, konafa, kanafeh, knafeh, kunafah, knafe, kenafa, kunefe, kunafa with cream, nabulsi kunafa, kadaif, kadayif, kataifi, othmaliyeh, osmalieh, qatayef, katayef, atayef, qatayef asafiri, mango kunafa, ekmek kadayif',
    arabic: 'كنافة, كنافه, كنافة بالمانجا, كنافة نابلسية, قطايف, عثملية, قطايف عصافيري, كتايف',
  },
  {
    icon: 'pudding',
    english:
      'pudding, rice pudding, chocolate pudding, vanilla pudding, bread pudding, chia pudding, custard, creme caramel, caramel custard, caramel pudding, flan, panna cotta, pannacotta, mahalabia, mahalabiya, mahalabeya, muhallabia, muhallebi, muhalabia, malabi, om ali, umm ali, oum ali, jello, jelly, jell o, gelatin dessert, gelatine dessert, mousse, chocolate mousse, blancmange, ashure, ashoura, ashura, keskul, sutlac, trifle, banana pudding, sticky toffee pudding, posset, zabaglione, sabayon, kheer, phirni, firni, tapioca pudding, egg custard, junket, aseeda, asida, halwa pudding, danette, payasam, sago pudding, black rice pudding, meghli, christmas pudding, yorkshire pudding, christmas plum pudding',
    arabic:
      'بودينج, بودنج, مهلبية, مهلبيه, محلبية, أم علي, ام على, كريم كراميل, كريمة كراميل, كاسترد, كسترد, جيلي, جيلى, جيلاتين, موس شوكولاتة, موس=, بانا كوتا, عاشورا, عاشوراء, عصيدة, كاستر, دانيت, مغلي=, ترايفل, فلان=, عاشورة, خبيص, كشك',
  },
  {
    icon: 'dessert',
    english:
      'dessert, baklava, baklawa, baqlawa, goulash sweet, creme brulee, tiramisu, halva, halawa, halvah, tahini halva, halwa, halawet el jibn, halawet el jibin, eclair, profiterole, cream puff, cannoli, cannolo, mille feuille, millefeuille, napoleon, napoleon cake, meringue, pavlova, parfait, cobbler, crumble, apple crumble, crisp dessert, strudel, apple strudel, apple crisp, balah el sham, ladoo, laddu, barfi, burfi, rasgulla, ras malai, rasmalai, mochi, sweet goulash, znoud el sit, ekmek, zarda, sohan, gaz, shaabiyat, warbat, galaktoboureko, peach cobbler, ambrosia, eton mess, banoffee, banoffee pie, cheese roll dessert, sesame halva, kazandibi, turkish dessert, oriental sweets, mixed sweets, peda, soan papdi, choux, choux pastry',
    arabic:
      'حلويات, حلويات شرقية, بقلاوة, بقلاوه, جلاش حلو, رز بلبن, رز باللبن, أرز بلبن, أرز باللبن, كريم بروليه, تيراميسو, حلاوة طحينية, حلاوة, حلاوة الجبن, اكلير, إكلير, بروفيترول, ميل فاي, ميلفي, شعيبيات, زنود الست, وربات, مدلوقة, حلاوه طحينيه, كانولي, سوان, لادو, حلو=',
  },
  {
    icon: 'coffee',
    english:
      'coffee, espresso, cappuccino, latte, americano, mocha, macchiato, flat white, turkish coffee, arabic coffee, iced coffee, cold brew, nescafe, instant coffee, decaf, decaf coffee, decaffeinated coffee, cafe au lait, cafe latte, caffe latte, caffe mocha, cortado, ristretto, spanish latte, iced latte, dalgona, frappe coffee, filter coffee, black coffee, french coffee, hot chocolate, hot cocoa, coffee bean, coffee creamer drink, coffee substitute, chicory coffee, cafe con leche, greek coffee, vietnamese coffee, irish coffee flavor, sahlab, salep, coffee powder, three in one coffee, lungo, doppio, pumpkin spice latte',
    arabic:
      'قهوة, قهوه, اسبريسو, إسبريسو, كابتشينو, كابوتشينو, لاتيه, لاتيه مثلج, نسكافيه, أمريكانو, امريكان كوفي, موكا, ميكاتو, ماكياتو, فلات وايت, كوفي, كوفى, آيس كوفي, هوت شوكليت, هوت شوكلت, سحلب, كاكاو سخن, سبانش لاتيه, كورتادو',
  },
  {
    icon: 'tea',
    english:
      'tea, black tea, green tea, herbal tea, mint tea, chamomile, chamomile tea, chai, masala chai, karak, karak tea, chai karak, milk tea, earl grey, matcha, matcha latte, hibiscus tea, ginger tea, anise, anise tea, fennel tea, fenugreek drink, rooibos, yerba mate, mate, oolong, jasmine tea, white tea, kombucha, cinnamon tea, sage tea, infusion, tisane, thai tea, english breakfast, lipton, lipton yellow label, kahwah, kashmiri tea, koshary tea, hot hibiscus, hot lemon, peppermint tea, anise drink, tea with milk, teabag, tea bag, turmeric latte, golden milk',
    arabic:
      'شاي, شاى, شاي أخضر, شاي بلبن, كرك, شاي كرك, نعناع سخن, ينسون, يانسون, بابونج, ماتشا, حلبة, حلبه, قرفة باللبن, قرفة سخنة, زنجبيل سخن, كركديه سخن, مته=, أعشاب دافئة, مشروب أعشاب, شاي كشري, مغات, ليمون سخن',
  },
  {
    icon: 'coconut',
    english:
      'coconut, coconut milk, coconut water, coconut cream, desiccated coconut, shredded coconut, coconut flake, coconut meat, coconut oil, coconut butter, young coconut, dried coconut, sobia, coconut yogurt, coconut chip, coconut sugar, coco',
    arabic: 'جوز هند, جوز الهند, سوبيا, كوكونت, نارجيل, لبن جوز هند, مية جوز هند',
  },
  {
    icon: 'juice',
    english:
      'juice, orange juice, apple juice, mango juice, lemon juice drink, grape juice, cranberry juice, pineapple juice, carrot juice, tomato juice, pomegranate juice, guava juice, fruit juice, vegetable juice, nectar, lemonade, limeade, fruit punch, punch, fruit drink, juice drink, juice box, sugarcane juice, sugar cane juice, cane juice, tang, squash drink, agua fresca, strawberry juice, juice blend, beetroot juice, celery juice, cordial, cider, apple cider, prune juice, wheatgrass, lemon mint, fresh juice, capri sun, sunny delight, v8, juhayna juice, orangeade, grapeade, frozen concentrate, juice concentrate, fruit flavored drink, fruit ade, orange drink, lemon drink, apple drink, berry drink, cranberry drink, mango drink, grape drink, pineapple drink, fruit flavoured drink',
    arabic:
      'عصير, عصاير, عصائر, نكتار, ليموناضة, ليمونادة, عصير ليمون, عصير قصب, قصب, عصير برتقال, عصير مانجو, ليمون نعناع, ليمون بالنعناع, شراب برتقال, تانج, كوكتيل, فراولة باللبن, بنش=',
  },
  {
    icon: 'drink_glass',
    english:
      'drink, soft drink mix, iced tea, ice tea, mojito, virgin mojito, mocktail, hibiscus, karkade, tamarind drink, tamarind juice, tamr hindi, qamar al din drink, jallab, licorice drink, erk sous, carob drink, kharoub, doum drink, beverage, cocktail, sherbet drink, rose drink, syrup drink, malt drink, malt beverage, barbican, fayrouz, birell, non alcoholic beer, kvass, kefir water, boza, iced drink, aloe vera drink, aloe drink, horchata, vimto, agua de jamaica, alcohol free beer, powdered drink, cocktail mix, sangria flavor, sobolo, peach iced tea, lemon iced tea, refresher',
    arabic:
      'مشروب, مشروبات, آيس تي, ايس تي, شاي مثلج, موهيتو, كركديه, كركديه بارد, تمر هندي, تمر هندى, قمر الدين مشروب, عرقسوس, عرق سوس, خروب, دوم, جلاب, شراب, فيمتو, بيريل, فيروز, بربيكان, شربات, بوظة سوداني, موكتيل, مولتو مشروب',
  },
  {
    icon: 'energy_drink',
    english:
      'energy drink, red bull, redbull, monster energy, monster, sting, power horse, rockstar, rockstar energy, energy shot, code red, burn energy, tiger energy, prime energy, celsius, bang energy, 5 hour energy, bison energy, boom boom, energy beverage, caffeine drink, nos energy, full throttle',
    arabic:
      'مشروب طاقة, مشروبات طاقة, ريد بول, ريدبول, ستينج, باور هورس, مونستر, بوم بوم, طاقة مشروب, تايجر طاقة, بايسون',
  },
  {
    icon: 'sports_drink',
    english:
      'sports drink, sport drink, gatorade, powerade, isotonic, isotonic drink, electrolyte drink, electrolyte, pocari sweat, lucozade sport, lucozade, hydration drink, vitamin water, vitaminwater, propel, bodyarmor, pedialyte, aquarius, isostar, liquid iv, rehydration drink, rehydration solution',
    arabic: 'مشروب رياضي, مشروب رياضى, جاتوريد, باوريد, ايزوتونيك, إلكتروليت, الكتروليت, بوكاري, محلول جفاف',
  },
  {
    icon: 'soda',
    english:
      'soda, cola, coke, coca cola, diet coke, coke zero, pepsi, diet pepsi, pepsi max, sprite, 7up, 7 up, seven up, fanta, mirinda, mountain dew, dr pepper, root beer, ginger ale, ginger beer, tonic, tonic water, cream soda, club soda, soft drink, soda pop, carbonated drink, carbonated beverage, fizzy drink, schweppes, lemon lime soda, orange soda, grape soda, diet soda, diet cola, spiro spathis, spathis, v cola, double deer, sinalco, crush, sierra mist, bitter lemon, kinza, pop soda, soda can, energy cola, big cola',
    arabic:
      'كولا, كوكاكولا, كوكا كولا, بيبسي, بيبسى, سفن اب, سفن أب, سبرايت, فانتا, ميرندا, ميريندا, صودا, مياه غازية, مشروب غازي, مشروبات غازية, حاجة ساقعة, شويبس, سبيرو سباتس, سباتس, في كولا, ماونتن ديو, كوكا زيرو, كوكا, دبل دير, سينالكو, غازوزة, تونيك',
  },
  {
    icon: 'water',
    english:
      'water, sparkling water, mineral water, seltzer, drinking water, tap water, bottled water, spring water, soda water, still water, perrier, evian, san pellegrino, dasani, aquafina, nestle pure life, baraka, flavored water, flavoured water, infused water, hot water, ice water, ice cube',
    arabic:
      'مياه, ميه=, ميا=, ماء=, مياه معدنيه, ميه معدنيه, موية=, مويه=, مياه شرب, ميه فوارة, داساني, اكوافينا, أكوافينا, بركة مياه, ثلج=',
  },
  {
    icon: 'whipped_cream',
    english:
      'whipped cream, whipped topping, whipping topping, cool whip, chantilly, chantilly cream, creme chantilly, creme fraiche, sour cream, clotted cream, eshta, ashta, kaymak, gaimar, qaimar, double cream, table cream, light cream, qishta, dream whip, coffee cream, dessert topping, cream topping, smetana, kashta, nestle cream, single cream, pouring cream',
    arabic:
      'كريم شانتيه, شانتيه, كريمة خفق, كريمة مخفوقة, قشطة, قشطه, قيمر, قشدة, كريم فريش, ساور كريم, كايماك, كريم شانتي, دريم ويب',
  },
  {
    icon: 'milk',
    english:
      'milk, condensed milk, evaporated milk, milk powder, half and half, creamer, heavy cream, whipping cream, cooking cream, whole milk, skim milk, skimmed milk, low fat milk, full cream milk, fat free milk, lactose free milk, buttermilk, almond milk, oat milk, soy milk, soya milk, rice milk, cashew milk, hazelnut milk, goat milk, camel milk, buffalo milk, sheep milk, powdered milk, dry milk, flavored milk, flavoured milk, strawberry milk, chocolate milk, banana milk, uht milk, infant formula, baby formula, formula, baby milk, human milk, breast milk, eggnog, kefir, ayran, laban, rayeb, laban rayeb, doogh, leben, coffee whitener, coffee mate, milk drink, malted milk, horlicks, ovaltine, nido, colostrum, milkfat, a2 milk, whey fluid, laban baladi',
    weak: 'cream',
    arabic:
      'لبن=, حليب, لبن حليب, كريمه, كريمة لباني, لبن بودره, كوفي ميت, لبن مكثف, لبن رايب, رايب, عيران, كفير, لبن اطفال, لبن لوز, لبن شوفان, لبن صويا, حليب مجفف, حليب مكثف, لبن خض, نيدو, سرسوب, لبن جاموسي, لبن بقري, لبن كامل الدسم, لبن خالي الدسم, لبن بالشوكولاتة',
  },
  {
    icon: 'yogurt',
    english:
      'yogurt, yoghurt, yogurt drink, greek yogurt, greek yoghurt, plain yogurt, fruit yogurt, low fat yogurt, drinkable yogurt, skyr, curd yogurt, dahi, raita, tzatziki, tzatziki sauce, cacik, zabadi, activia, activia yogurt, yakult, probiotic drink, yogurt parfait, danone, quark, fromage frais, petit suisse, yoplait, chobani, fage, jameed, mast o khiar, shrikhand, yogurt sauce, icelandic yogurt, yoghurt drink, soy yogurt, zabady',
    arabic:
      'زبادي, زبادى, يوغورت, لبن زبادي, روب=, زبادي يوناني, جميد, تزاتزيكي, سلطة زبادي, خيار بالزبادي, خيار بلبن, اكتيفيا, أكتيفيا, دانون, سكير=',
  },
  {
    icon: 'cheese',
    english:
      'cheese, cheddar, mozzarella, mozzarella stick, parmesan, parmigiano, feta, gouda, edam, brie, camembert, emmental, emmenthal, swiss cheese, roquefort, blue cheese, gorgonzola, stilton, ricotta, mascarpone, cottage cheese, cream cheese, philadelphia, halloumi, haloumi, akkawi, nabulsi cheese, string cheese, kashkaval, provolone, pecorino, manchego, gruyere, monterey jack, pepper jack, colby, colby jack, american cheese, cheese slice, cheese triangle, kiri, laughing cow, la vache qui rit, babybel, white cheese, roumy, roumi, rumi cheese, qarish, areesh, areesh cheese, quraish, istanbuli, baramily, mish, mesh cheese, domiati, double creme, boursin, neufchatel, limburger, muenster, munster, havarti, fontina, asiago, burrata, queso, queso fresco, queso blanco, processed cheese, cheese spread, goat cheese, chevre, romano, port salut, shanklish, majdouleh, cheez whiz, velveeta, old cheese, cheese stick, paneer cheese, curd cheese, cheese curd, kashar, tilsit, brick cheese, labneh, labna, labaneh, lebneh, labne, gebna',
    arabic:
      'جبنة, جبنه, جبن, جبنة بيضا, جبنة قريش, قريش=, جبنة رومي, شيدر, موتزاريلا, موزاريلا, بارميزان, بارمزان, فيتا, جودة=, جودا, فلمنك, حلومي, عكاوي, كيري, لافاش كيري, نستو, مش=, جبنة كريمي, ريكوتا, ماسكربوني, اسطنبولي, إسطنبولي, قشقوان, دوبل كريم, بورسان, روكفور, بريزيدون, شنكليش, ايدام, إيدام, جبنه مثلثات, كاممبير, براميلي, دمياطي, لبنة, لبنه, حلوم',
  },
  {
    icon: 'salad',
    english:
      'salad, green salad, caesar salad, greek salad, garden salad, fruit salad bowl, tabbouleh, tabouleh, tabouli, tabbouli, tabouli salad, fattoush, coleslaw salad, slaw, nicoise, cobb, waldorf, waldorf salad, caprese, caprese salad, baladi salad, potato salad mix, salad bowl, buddha bowl, tuna salad, chicken salad, egg salad, pasta salad bowl, som tam, papaya salad, chef salad, seaweed salad, side salad, quinoa salad, quinoa tabbouleh, kale salad, russian salad, olivier, olivier salad, shepherd salad, shirazi salad, kachumber, pico de gallo, salsa fresca, larb, macaroni salad, cucumber salad, rocca salad, arugula salad, lettuce salad, mixed greens, salad kit, house salad, panzanella, salata',
    arabic:
      'سلطة, سلطه, سلاطة, سلاطه, تبولة, تبوله, فتوش, كول سلو, كلوسلو, سلطة خضرا, سلطة بلدي, سلطة سيزر, سيزر سلاد, سلطة يوناني, سلطات, سلطة تونة, سلطة روسي, سلطة فتوش, اوليفييه',
  },
  {
    icon: 'mayo',
    english:
      'mayonnaise, mayo, light mayonnaise, aioli, garlic mayo, garlic mayonnaise, miracle whip, tartar sauce, tartare sauce, toum, toumeya, tomeya, garlic sauce, garlic dip, burger sauce, mayochup, kewpie, remoulade, sandwich spread, vegan mayonnaise, fry sauce, thousand island, garlic cream',
    arabic:
      'مايونيز, مايونييز, مايونيز لايت, ميونيز, تومية, توميه, ثومية, ثوميه, صوص توم, تارتار, أيولي, مايو=, صوص ثوم',
  },
  {
    icon: 'bottle',
    english:
      'ketchup, catsup, tomato ketchup, mustard, yellow mustard, dijon, dijon mustard, honey mustard, hot sauce, tabasco, sriracha, chili sauce, sweet chili sauce, barbecue sauce, bbq sauce, soy sauce, soya sauce, tamari, teriyaki, teriyaki sauce, worcestershire, worcestershire sauce, oyster sauce, fish sauce, hoisin, hoisin sauce, vinegar, balsamic, balsamic vinegar, apple cider vinegar, white vinegar, red wine vinegar, rice vinegar, vinaigrette, dressing, salad dressing, ranch, ranch dressing, caesar dressing, italian dressing, french dressing, thousand island dressing, blue cheese dressing, russian dressing, steak sauce, a1 sauce, sauce, syrup, maple syrup, pancake syrup, corn syrup, agave, agave syrup, agave nectar, date syrup, pomegranate molasses, molasses, treacle, golden syrup, vanilla extract, vanilla, rose water, orange blossom water, lemon extract, relish, chutney, mango chutney, horseradish, wasabi, marinade, ponzu, buffalo sauce, liquid smoke, condiment, grenadine, almond extract, food coloring, ginger syrup, plum sauce, sweet and sour sauce, duck sauce, cocktail sauce, peri peri, piri piri, hp sauce, brown sauce, liquid aminos, chilli oil sauce, glucose syrup',
    arabic:
      'كاتشب, كتشب, كاتشاب, مسطردة, ماسترد, خردل, شطة سايلة, هوت صوص, صوص باربكيو, باربكيو صوص, صويا صوص, صوص صويا, صلصة صويا, ترياكي, خل=, خل تفاح, خل أبيض, بلسمك, دريسنج, رانش, صوص رانش, صوص سيزر, صوص, شراب مابل, مابل سيرب, دبس رمان, دبس=, دبس تمر, عسل أسود, عسل اسود, فانيليا, ماء ورد, ماء زهر, سريراتشا, تاباسكو, شتني, واسابي, صوصات, ماية ورد, سيرب',
  },
  // What dishes are made of, and dishes that one ingredient gives its picture.
  {
    icon: 'omelette',
    english:
      'omelette, omelet, frittata, egg foo young, spanish tortilla, tortilla espanola, kuku, kuku sabzi, egg white omelette, scrambled egg, eggah, tamagoyaki',
    arabic: 'أومليت, اومليت, أومليط, عجة, عجه, بيض اومليت, بيض مضروب, بيض مخفوق, بيض سكرامبل, سكرامبل',
  },
  {
    icon: 'shakshuka',
    english: 'shakshuka, shakshouka, shakshoka, menemen, ojja, huevos rancheros, makhlama, eggs in purgatory',
    arabic: 'شكشوكة, شكشوكه, شكشوكا, منمن=, مخلمة, عجة بالطماطم',
  },
  {
    icon: 'boiled_egg',
    english:
      'boiled egg, hard boiled egg, soft boiled egg, egg white, egg yolk, poached egg, deviled egg, devilled egg, quail egg, pickled egg, scotch egg, hard cooked egg',
    arabic:
      'بيض مسلوق, بيضة مسلوقة, بيضتين مسلوقين, بياض بيض, بياض البيض, صفار بيض, صفار البيض, بيض برشت, بيض سمان',
  },
  {
    icon: 'egg',
    english:
      'egg, eggs, fried egg, duck egg, goose egg, egg substitute, whole egg, eggs benedict, sunny side up, dried egg, egg powder',
    arabic: 'بيض, بيضة, بيضه, بيضتين, بيض مقلي, بيض عيون, بيض بالبسطرمة, بيض بودرة',
  },
  {
    icon: 'nuggets',
    english:
      'nugget, chicken nugget, popcorn chicken, chicken bite, fish finger, fish stick, chicken finger, chicken popcorn, vegan nugget, meatless nugget',
    arabic: 'ناجتس, ناجيتس, نجتس, ناغتس, بوب كورن فراخ, فيش فنجر, اصابع سمك, صوابع سمك, فراخ بوب',
  },
  {
    icon: 'wings',
    english:
      'wing, chicken wing, buffalo wing, hot wing, turkey wing, boneless wing, wingette, drumette, giblet, gizzard',
    arabic: 'جناح, جناحات, جوانح, أجنحة, وينجز, اجنحة دجاج, قوانص, قونصة',
  },
  {
    icon: 'schnitzel',
    english:
      'schnitzel, escalope, cutlet, pane, chicken pane, breaded chicken, chicken cordon bleu, cordon bleu, tonkatsu, katsu, milanese, milanesa, chicken kiev, crispy chicken, chicken tender, chicken strip, breaded cutlet, parmigiana, chicken parmesan, breaded veal, chicken fried steak, country fried steak, breaded fillet',
    arabic:
      'بانيه, بانية, شنيتزل, اسكالوب, إسكالوب, كوردون بلو, كوردن بلو, كاتسو, فراخ كرسبي, دجاج كرسبي, ستربس, استربس, كرسبي, فراخ بانيه, دجاج بانيه, صدور بانيه',
  },
  {
    icon: 'drumstick',
    english:
      'drumstick, chicken leg, chicken thigh, fried chicken, chicken drumstick, kfc, broast, broasted chicken, chicken quarter, thigh, duck leg, crispy fried chicken',
    arabic:
      'دبوس, دبابيس, ورك, وراك, أوراك, فخذ دجاج, بروستد, فراخ مقلية, دجاج مقلي, كنتاكي, وراك فراخ, افخاذ',
  },
  {
    icon: 'chicken_breast',
    english:
      'chicken breast, chicken fillet, chicken filet, grilled chicken breast, breast fillet, chicken cutlet grilled',
    arabic: 'صدور فراخ, صدر فراخ, صدور دجاج, صدر دجاج, فيليه فراخ, فيليه دجاج, صدر فرخة, صدور الفراخ',
  },
  {
    icon: 'turkey',
    english: 'turkey, roast turkey, turkey breast, turkey leg, turkey meat, turkey thigh',
    arabic: 'ديك رومي, ديك رومى, ديك حبش, حبش=, لحم رومي, صدر رومي, صدور رومي',
  },
  {
    icon: 'chicken',
    english:
      'chicken, hen, poultry, rotisserie chicken, roast chicken, duck, goose, quail, pigeon, squab, cornish hen, guinea hen, pheasant, capon, ostrich, emu, rooster, fowl, baked chicken, jerk chicken, general tso chicken, orange chicken, kung pao chicken, sesame chicken, chicken teriyaki, squab pigeon, broiler, ferakh, frakh',
    arabic:
      'فراخ, فرخة, فرخه, دجاج, دجاجة, بط=, بطة=, بطه=, وز=, أوزة, سمان, حمام, حمامة, ديك, شمورت, فرخ=, فروج, تشيكن',
  },
  {
    icon: 'liver',
    english:
      'liver, kebda, chicken liver, beef liver, calf liver, lamb liver, kidney, heart, brain, offal, sweetbread, tongue, spleen, tripe plate, lung, pancreas, thymus, variety meat, testicle',
    arabic:
      'كبدة, كبده, كبد=, كبد وقوانص, كلاوي, كلاوى, مخ=, قلوب, لسان=, طحال, فشة, حلويات لحم, قلب=, مخاصي',
  },
  {
    icon: 'ribs',
    english: 'rib, ribs, short rib, spare rib, back rib, barbecue ribs, beef rib, rack of ribs, rib roast',
    arabic: 'ريبس, ضلوع, أضلاع, ريش بقري, ضلع',
  },
  {
    icon: 'chop',
    english: 'chop, lamb chop, veal chop, cutlets lamb, rack of lamb, mutton chop, loin chop',
    arabic: 'ريش, ريشة, ريش ضاني, كستلاتة, كستليتة, كستليته, ريش بتلو',
  },
  {
    icon: 'meatball',
    english:
      'meatball, kofta in tomato sauce, dawood basha, swedish meatball, albondigas, polpette, kofta balls, keftedes, dawoud basha',
    arabic:
      'كرات لحم, كرات اللحم, داوود باشا, داود باشا, كفتة بالصلصة, كفتة رز, كفتة بالطماطم, ميت بول, ميتبولز, كفتة داوود باشا',
  },
  {
    icon: 'mince',
    english:
      'mince, minced meat, minced beef, ground beef, ground meat, ground lamb, minced lamb, ground veal, ground chicken, beef mince, lean mince, cottage pie, shepherds pie, taco meat, minced chicken, hamburger meat, steak tartare, kibbeh nayeh, minced turkey, ground turkey, minced veal, minced venison, ground venison, ground bison',
    arabic:
      'لحمة مفرومة, لحم مفروم, مفروم, عصاج, لحمه مفرومه, فراخ مفرومة, كبة نية, ديك رومي مفروم, فراخ مفرومه',
  },
  {
    icon: 'bacon',
    english: 'bacon, beef bacon, turkey bacon, bacon strip, meatless bacon, bacon bit',
    arabic: 'بيكون',
  },
  {
    icon: 'sausage',
    english:
      'sausage, sogoq, sujuk, sucuk, soujouk, merguez, mombar, mumbar, bratwurst, kielbasa, chorizo, knockwurst, bockwurst, chipolata, boerewurst, makanek, andouille, sogo2',
    arabic: 'سجق, سجء, نقانق, مرقاز, مرجيز, ممبار, مقانق, سوسيس, سوسيج, سدق',
  },
  {
    icon: 'cold_cuts',
    english:
      'cold cut, luncheon, luncheon meat, salami, mortadella, bologna, pastrami, pastirma, basterma, bastirma, smoked turkey, deli meat, corned beef, smoked beef, roast beef slice, ham, pepperoni, prosciutto, jerky, beef jerky, biltong, bresaola, meat stick, pate, liverwurst, lunch meat, sliced turkey, cured beef, chipped beef',
    arabic:
      'لانشون, سلامي, مرتديلا, مورتاديلا, بسطرمة, بسطرمه, بسترامي, رومي مدخن, لحم مدخن, لحمة مدخنة, لحوم باردة, كورند بيف, باتيه كبدة, قديد, بيبروني, فراخ مدخنة, صدور مدخنة, جيركي, هام=',
  },
  {
    icon: 'roast',
    english:
      'roast, roast beef, roast lamb, pot roast, leg of lamb, lamb shoulder, lamb leg, beef wellington, rabbit, roast veal, rump roast, chuck roast, whole lamb, mechoui, arm pot roast, blade roast, roasted beef, roasted lamb, roasted veal',
    arabic:
      'روستو, روزبيف, رستو, فخدة, فخده, فخذة, كتف ضاني, دوش=, أرانب, أرنب, لحمة في الفرن, خروف محشي, خروف مشوي',
  },
  {
    icon: 'steak',
    english:
      'steak, beef steak, sirloin, ribeye, rib eye, t bone, tenderloin, fillet steak, filet mignon, beef fillet, entrecote, flank steak, minute steak, porterhouse, skirt steak, tournedos, chateaubriand, tagliata, pepper steak, salisbury steak, london broil, strip steak, top loin, round steak, beef loin, beef tenderloin, escalope grilled',
    arabic:
      'ستيك, استيك, بفتيك, بوفتيك, فيليه بقري, عرق فلتو, فلتو, انتركوت, سيرلوين, تي بون, ريب آي, ريب اي, بيكاتا, استيك لحمة, بيت كلاوي, بيكانيا, ستيك فيليه',
  },
  {
    icon: 'meat',
    english:
      'meat, beef, lamb, veal, mutton, goat, camel, camel meat, bison, buffalo meat, venison, beef cube, stewing beef, red meat, meat cubes, game meat, elk, deer, oxtail, beef round, beef chuck, beef plate, neck, flank, brisket, shank, lamb shank, shoulder, hindshank, foreshank, joint, meat loaf, meatloaf, round, rump, head meat, lahma',
    arabic:
      'لحمة, لحمه, لحم, لحوم, بتلو, ضاني, ضأن, ضانى, كندوز, جملي, بقري, خروف, ماعز=, عجل=, عجالي, لحمة راس, كباب لحم, ستو=, موزة لحمة, موزة بقري, موزة بتلو, موزة ضاني, كتف, كولاتة, عكاوي لحمة, رول لحمة, عرق=, تشيلي لحمة',
  },
  {
    icon: 'salmon',
    english: 'salmon, smoked salmon, salmon fillet, grilled salmon, trout, lox, gravlax, steelhead',
    arabic: 'سالمون, سلمون, تراوت',
  },
  {
    icon: 'tin',
    english:
      'tuna, canned tuna, tuna can, sardine, canned sardine, canned fish, anchovy, anchovies, canned salmon, tinned fish, mackerel can, canned food, tomato paste, canned tomato, canned tomatoes',
    arabic:
      'تونة, تونه, تونا, سردين معلب, سردين علب, سردين, أنشوجة, انشوجة, أنشوجه, صلصة طماطم, معلبات, علبة تونة',
  },
  {
    icon: 'shrimp',
    english: 'shrimp, prawn, scampi, crayfish, crawfish, langoustine, langostino, krill',
    arabic: 'جمبري, جمبرى, روبيان, قريدس, ربيان, قمرون',
  },
  {
    icon: 'crab',
    english:
      'crab, crab stick, crab cake, crabmeat, crab meat, lobster, surimi, imitation crab, king crab, kani',
    arabic: 'كابوريا, كابوريه, سلطعون, كراب, استاكوزا, لوبستر, سوريمي, سرطان البحر',
  },
  {
    icon: 'squid',
    english: 'squid, calamari, calamar, octopus, cuttlefish, sobeit',
    arabic: 'كاليماري, كلماري, سبيط, سبيدج, حبار, أخطبوط, اخطبوط',
  },
  {
    icon: 'shell',
    english:
      'clam, mussel, oyster, scallop, gandofli, cockle, abalone, shellfish, whelk, conch, sea snail, escargot, snail, seashell, periwinkle',
    arabic: 'جندوفلي, جندوفلى, بلح البحر, محار, أم الخلول, ام الخلول, سكالوب, بطلينوس, حلزون, أذن البحر',
  },
  {
    icon: 'fish',
    english:
      'fish, tilapia, bolti, mullet, bouri, sea bass, seabass, sea bream, bream, cod, haddock, halibut, mackerel, herring, feseekh, fesikh, renga, ringa, smoked herring, catfish, carp, perch, nile perch, sole, flounder, swordfish, snapper, grouper, hake, pollock, pollack, pangasius, basa, fish and chips, seafood, seafood platter, ceviche, fish fillet, caviar, roe, eel, bluefish, mahi mahi, denis, monkfish, anglerfish, tilefish, whitefish, whiting, turbot, sturgeon, shark, smelt, pike, rockfish, sablefish, sucker, drum, croaker, pompano, barracuda, saury, bonito, milkfish, wolffish, ling, cusk, burbot, cisco, shad, butterfish, orange roughy, sheepshead, spot, lingcod, fish roe, yellowtail, walleye, kingfish, emperor fish, kippers, kipper, bass, seatrout, striped bass, grilled tuna, raw tuna, fresh tuna, bluefin tuna, skipjack tuna, grilled sardine, fresh sardine',
    arabic:
      'سمك, سمكة, سمكه, أسماك, بلطي, بلطى, بوري, بورى, بياض=, قاروص, دنيس, ماكريل, مكريل, رنجة, رنجه, فسيخ, ملوحة, بطارخ, قرموط, قراميط, مبروك, سمك موسى, وقار=, هامور, كنعد, سي فود, سيفود, فيليه سمك, باسا=, قد=, مرجان, مكرونة سمك, شعور, كافيار, ثعبان البحر, ثعابين, زبيدي, صافي=, سيف=, مكاريل, بسارية, فيش أند تشيبس, بكلاه, هلبوت, حدوق, ماهي ماهي, ديراك, تونة طازة, تونة مشوية, سردين مشوي',
  },
  {
    icon: 'mango',
    english: 'mango, mangoes, dried mango, mango slice, mango sticky rice, papaya',
    arabic: 'مانجو, مانجا, مانجه, مانجة, منجة, منجا, منجه, بابايا',
  },
  {
    icon: 'banana',
    english: 'banana, plantain, banana slice, dried banana, masoub, maasoub',
    arabic: 'موز=, موزة=, موزه=, موزتين, موزات, موز طبخ, معصوب',
  },
  {
    icon: 'orange',
    english:
      'orange, tangerine, mandarin, clementine, satsuma, grapefruit, navel orange, pomelo, kumquat, blood orange, citrus fruit, tangelo, citrus, orange peel, bitter orange, orange segment, pummelo',
    arabic:
      'برتقال, برتقالة, برتقان, يوسفي, يوسفى, يوسفندي, كلمنتينا, كليمنتينا, جريب فروت, جريبفروت, نارنج, مندرين, كمكوات, بوملي, بوميلو, ماندارين, فصوص برتقال, فصوص',
  },
  { icon: 'watermelon', english: 'watermelon, water melon', arabic: 'بطيخ, بطيخة, بطيخه, حبحب, رقي=, جح=' },
  {
    icon: 'melon',
    english:
      'melon, cantaloupe, honeydew, casaba, galia, muskmelon, honeydew melon, shammam, horned melon, canary melon, winter melon',
    arabic: 'كانتالوب, كنتالوب, كانتلوب, شمام, قاوون, شهد=',
  },
  {
    icon: 'grapes',
    english: 'grape, red grape, green grape, seedless grape, muscadine, grapes',
    arabic: 'عنب, عنبة, عنب بناتي, عنب احمر',
  },
  {
    icon: 'dates',
    english:
      'date, medjool date, medjool, dried date, date paste, agwa, rutab, tamarind, deglet noor, khoshaf, barhi, khudri, ajwa, areeka, jujube',
    arabic:
      'بلح=, بلحة, تمر=, تمرة, تمره, تمرتين, تمرات, تمور, عجوة, عجوه, رطب=, بلح زغلول, بلح سيوي, بلح حياني, خشاف, مجدول, عريكة, عناب',
  },
  {
    icon: 'fig',
    english: 'fig, dried fig, prickly pear, cactus pear, cactus fruit',
    arabic: 'تين, تينة, تين مجفف, تين شوكي, تين برشومي',
  },
  {
    icon: 'blueberry',
    english: 'blueberry, blueberries, bilberry, huckleberry, huckleberries, bilberries',
    arabic: 'بلوبيري, بلو بيري, توت أزرق, توت ازرق',
  },
  {
    icon: 'berries',
    english:
      'berry, berries, strawberry, strawberries, raspberry, raspberries, blackberry, blackberries, mulberry, mulberries, mixed berries, cranberry, cranberries, gooseberry, gooseberries, acai, acai bowl, elderberry, elderberries, lychee, litchi, rambutan, fruit salad, fruit cocktail, mixed fruit, goji, currant, longan, boysenberry, boysenberries, loganberry, loganberries, fruit cup, dragon fruit, dragonfruit, pitaya, acerola, passion fruit, passionfruit, fruit, blackcurrant, redcurrant, starfruit, star fruit, carambola, baobab',
    arabic:
      'فراولة, فراوله, فراولا, توت, راسبيري, بلاك بيري, كرانبيري, سلطة فواكه, فواكه مشكلة, فواكه, فاكهة, حرنكش, ليتشي, كيوي وفراولة, فريز=, باشن فروت, دراجون فروت, فراولاية, أساي, بيلسان, كارامبولا, تبلدي, لونجان, كشمش احمر',
  },
  {
    icon: 'cherry',
    english: 'cherry, cherries, sour cherry, maraschino, maraschino cherry, acerola cherry, morello',
    arabic: 'كرز, كريز, وشنة, كرزة',
  },
  {
    icon: 'peach',
    english:
      'peach, peaches, nectarine, apricot, dried apricot, qamar al din, qamar el din, amardeen, apricot paste, loquat, apricot leather',
    arabic: 'خوخ, خوخة, نكتارين, مشمش, مشمشية, مشمشيه, قمر الدين, بشملة, دراق, مشمش مجفف',
  },
  {
    icon: 'plum',
    english: 'plum, prune, dried plum, sloe, damson, umeboshi, pluot',
    arabic: 'برقوق, برقوقة, قراصيا, قراصية, خوخ مجفف قراصيا, جانرك',
  },
  {
    icon: 'pear',
    english: 'pear, asian pear, quince, nashi, pears',
    arabic: 'كمثرى, كمثري, اجاص, إجاص, سفرجل, كمترى, كمترا',
  },
  {
    icon: 'pineapple',
    english: 'pineapple, pineapple slice, pineapple chunk, ananas',
    arabic: 'أناناس, اناناس',
  },
  { icon: 'kiwi', english: 'kiwi, kiwifruit, kiwi fruit, kiwis', arabic: 'كيوي, كيوى, كيواية' },
  {
    icon: 'pomegranate',
    english: 'pomegranate, pomegranate seed, pomegranate aril',
    arabic: 'رمان, رمانة, رمانه',
  },
  {
    icon: 'guava',
    english:
      'guava, feijoa, custard apple, cherimoya, soursop, sugar apple, annona, sapodilla, mangosteen, breadfruit, jackfruit, durian, sapote',
    arabic: 'جوافة, جوافه, قشطة فاكهة, جوافاية, جاك فروت, دوريان, مانجوستين, قشطه خضرا',
  },
  {
    icon: 'lemon',
    english:
      'lemon, lime, lemon juice, lime juice, lemon peel, preserved lemon, lemon zest, lemon wedge, citron, yuzu',
    arabic: 'ليمون, ليمونة, ليمونه, لمون, لمونة, ليمون بنزهير, عصير ليمون حامض, ليمون اضاليا, لايم',
  },
  {
    icon: 'raisins',
    english:
      'raisin, sultana, dried cranberry, dried cranberries, golden raisin, dried currant, zante currant, craisin, dried fruit',
    arabic: 'زبيب, زبيبة, فواكه مجففة, كشمش, كرانبيري مجفف',
  },
  {
    icon: 'apple',
    english:
      'apple, apple slice, applesauce, apple sauce, dried apple, granny smith, fuji apple, gala apple, crabapple, baked apple',
    arabic: 'تفاح, تفاحة, تفاحه, تفاحتين, هريس تفاح',
  },
  {
    icon: 'avocado',
    english: 'avocado, guacamole, avocado toast, avocado half',
    arabic: 'أفوكادو, افوكادو, أفوكادوا, جواكامولي',
  },
  {
    icon: 'olive',
    english: 'olive, black olive, green olive, kalamata, tapenade, olive paste',
    arabic: 'زيتون, زيتونة, زيتون اسود, زيتون اخضر, زيتون مخلل',
  },
  {
    icon: 'tomato',
    english:
      'tomato, tomatoes, cherry tomato, sun dried tomato, tomato puree, diced tomato, tomatillo, persimmon, tomato slice, passata',
    arabic: 'طماطم, طماطماية, بندورة, بندوره, قوطة, قوطه, كاكا=, أوطة',
  },
  {
    icon: 'cucumber',
    english: 'cucumber, baby cucumber, qatta, armenian cucumber, cucumber slice',
    arabic: 'خيار, خيارة, خياره, قتة, قثاء, قتاية',
  },
  {
    icon: 'carrot',
    english: 'carrot, baby carrot, parsnip, carrot stick, carrots',
    arabic: 'جزر=, جزرة, جزره, جزراية',
  },
  {
    icon: 'onion',
    english:
      'onion, red onion, spring onion, green onion, scallion, shallot, leek, onion ring, caramelized onion, fried onion, chive onion, caramelised onion',
    arabic: 'بصل, بصلة, بصله, بصل أخضر, كرات=, كراث, بصل مقلي, حلقات بصل, ورد بصل, تقلية',
  },
  {
    icon: 'garlic',
    english: 'garlic, garlic clove, garlic powder, black garlic',
    arabic: 'توم=, ثوم=, تومة=, فص توم, فص ثوم, توم بودرة',
  },
  {
    icon: 'ginger',
    english: 'ginger, ginger root, pickled ginger, galangal, fresh turmeric, turmeric root',
    arabic: 'زنجبيل, جنزبيل, جنزبيل طازة',
  },
  {
    icon: 'potato',
    english:
      'potato, baked potato, mashed potato, boiled potato, roast potato, jacket potato, potato puree, potato salad, taro, cassava, yuca, manioc, potato gratin, gratin dauphinois, scalloped potato, new potato, au gratin potato, aloo, batates',
    arabic: 'بطاطس, بطاطس مهروسة, بطاطس بوريه, بطاطس مسلوقة, بوريه, بيوريه, بطاطساية, كاسافا, قلقاس ني',
  },
  {
    icon: 'sweet_potato',
    english: 'sweet potato, yam, sweet potatoes, baked sweet potato, jicama, batata, camote',
    arabic: 'بطاطا, بطاطا حلوة, بطاطا مشوية, يام=, بطاطاية',
  },
  {
    icon: 'eggplant',
    english:
      'eggplant, aubergine, baba ghanoush, baba ganoush, moussaka, mesaka, mesakaa, musakka, moutabal, mutabal, brinjal, baingan, baingan bharta, makdous, babaganoush, betengan',
    arabic: 'باذنجان, بتنجان, بدنجان, مسقعة, مسقعه, بابا غنوج, باباغنوج, متبل, مكدوس, بيتنجان, عروسة',
  },
  {
    icon: 'zucchini',
    english:
      'zucchini, courgette, summer squash, yellow squash, crookneck squash, zucchini noodle, zoodle, chayote, baby marrow, marrow, scallop squash',
    arabic: 'كوسة, كوسه, كوسا, كوساية, قرع كوسى',
  },
  {
    icon: 'pepper',
    english:
      'bell pepper, sweet pepper, green pepper, red pepper, capsicum, pepper, peppers, yellow pepper, pimento, roasted pepper',
    arabic: 'فلفل, فلفل رومي, فلفل ألوان, فلفل الوان, فلفل أخضر, فليفلة, فلفلاية',
  },
  {
    icon: 'chili',
    english:
      'chili, chilli, chili pepper, jalapeno, hot pepper, habanero, serrano, cayenne pepper fresh, harissa, harissa paste, sambal, gochujang, red chili, green chili, banana pepper, hot chili pepper, chile, poblano, ancho, shatta, chilli pepper, chile pepper, jalapeno pepper, dried chilli, hungarian pepper, serrano pepper',
    arabic: 'شطة, شطه, فلفل حار, فلفل حامي, هلابينو, هالبينو, هريسة حارة, هريسة تونسي, قرن شطة, سحاوق',
  },
  {
    icon: 'corn',
    english:
      'corn, sweet corn, sweetcorn, corn on the cob, corn cob, baby corn, maize, corn kernel, grilled corn, creamed corn, elote, cream style corn',
    arabic: 'ذرة, دره, درة, ذره, كوز درة, ذرة حلوة, سويت كورن, ذره مشوي, درة مشوي',
  },
  {
    icon: 'peas',
    english:
      'pea, green pea, peas, snow pea, snap pea, sugar snap, peas and carrots, sugar snap pea, petit pois',
    arabic: 'بسلة, بسله, بازلاء, بازيلاء, بازلا, بسلة بالجزر',
  },
  {
    icon: 'green_beans',
    english:
      'green bean, string bean, french bean, runner bean, haricot vert, snap bean, yellow bean, wax bean, yardlong bean, fasolia khadra, yellow snap bean, loobia khadra',
    arabic: 'فاصوليا خضرا, فاصوليا خضراء, لوبيا خضرا, فاصولية خضرا, فول أخضر, فول حراتي',
  },
  {
    icon: 'broccoli',
    english: 'broccoli, broccolini, broccoli rabe, broccoli floret, rapini',
    arabic: 'بروكلي, بروكلى, بركولي, بروكولي',
  },
  {
    icon: 'cauliflower',
    english: 'cauliflower, cauliflower rice, romanesco',
    arabic: 'قرنبيط, قرنابيط, أرنبيط, زهرة مقلية, قنبيط',
  },
  {
    icon: 'cabbage',
    english:
      'cabbage, red cabbage, kimchi, sauerkraut, coleslaw, brussels sprout, brussel sprout, kohlrabi, chinese cabbage, bok choy, pak choi, savoy cabbage, collard, collard greens, napa cabbage',
    arabic: 'كرنب, ملفوف, كرمب, كيمتشي, كرنب بروكسل, كول سلو كرنب',
  },
  {
    icon: 'lettuce',
    english:
      'lettuce, iceberg lettuce, romaine, cos lettuce, endive, radicchio, butterhead, escarole, chicory',
    arabic: 'خس=, خساية, خس كابوتشا, هندباء, هندبا, راديكيو',
  },
  {
    icon: 'leafy',
    english:
      'spinach, kale, chard, swiss chard, arugula, rocket, watercress, gargeer, mustard greens, turnip greens, beet greens, greens, dandelion greens, sorrel, purslane, amaranth leaves, leaf vegetable, salad greens, baby spinach, rigla, cress, lambsquarters, sweet potato leaves, pumpkin leaves, fiddlehead, seaweed, kelp, nopales, moringa, borage, dock, cactus pad, spirulina, taro leaves, cowpea leaves, nori seaweed',
    arabic:
      'سبانخ, جرجير, سلق, كيل=, رجلة, رجله, بقلة, ورق خضرة, حميض, سريس, خضرة ورقية, طحالب, ورق بنجر, ورق لفت, ورق خردل, مورينجا, حب الرشاد, سبيرولينا',
  },
  {
    icon: 'herbs',
    english:
      'parsley, coriander leaf, cilantro, mint, basil, dill, thyme fresh, rosemary, herb, herbs, chives, tarragon, sage, oregano fresh, lemongrass, fresh herbs, coriander leaves, celery, celery stick, fennel, fennel bulb, fresh coriander, spearmint, peppermint, mint leaves, bay leaf',
    arabic:
      'بقدونس, كزبرة, كزبره خضرا, كسبرة خضرا, نعناع, ريحان, شبت, روزماري, كرفس, شمر=, أعشاب, حبق, ورق لورا, مرمرية, بردقوش, شيفز, طرخون, رشاد',
  },
  {
    icon: 'mushroom',
    english:
      'mushroom, portobello, portabella, shiitake, champignon, truffle mushroom, oyster mushroom, button mushroom, enoki, morel, chanterelle, porcini, maitake, fungus',
    arabic: 'مشروم, عيش الغراب, فطر=, شامبينيون, فقع=, كمأة',
  },
  {
    icon: 'pumpkin',
    english:
      'pumpkin, butternut, butternut squash, squash, winter squash, acorn squash, spaghetti squash, pumpkin puree, hubbard squash, gourd, kabocha, bitter melon, calabash, bottle gourd',
    arabic: 'قرع, قرع عسلي, قرع عسل, يقطين, قرع عسلى',
  },
  {
    icon: 'beet',
    english:
      'beet, beetroot, radish, turnip, rutabaga, daikon, celeriac, swede, golden beet, oriental radish, jerusalem artichoke',
    arabic: 'بنجر, شمندر, فجل, فجلة, لفت=, بنجراية',
  },
  {
    icon: 'asparagus',
    english: 'asparagus, rhubarb',
    arabic: 'أسبرجس, اسبرجس, هليون, أسباراجوس, راوند',
  },
  {
    icon: 'veggies',
    english:
      'vegetable, vegetables, mixed vegetables, artichoke, stir fry vegetables, sauteed vegetables, steamed vegetables, roasted vegetables, grilled vegetables, vegetable mix, artichoke heart, bean sprout, sprouts, alfalfa, stir fry, water chestnut, lotus root, burdock root, capers, bamboo shoot, hearts of palm, heart of palm, cardoon, salsify, agar, moringa pod',
    arabic:
      'خضار, خضار سوتيه, خضار مشكل, خضروات, خضراوات, خرشوف, سوتيه, براعم, كفتاجي, جمار, سالسفي, أجار, قلوب النخيل',
  },
  {
    icon: 'pickle',
    english:
      'pickle, pickles, pickled cucumber, pickled vegetable, torshi, turshi, gherkin, mixed pickles, dill pickle, achar, pickled turnip, pickled lemon, pickle relish, giardiniera, cornichon',
    arabic: 'مخلل, مخلله, مخللات, طرشي, طرشى, خيار مخلل, لفت مخلل, ليمون مخلل, لمون معصفر',
  },
  {
    icon: 'tofu',
    english: 'tofu, tempeh, seitan, bean curd, natto, fried tofu, silken tofu, soy curd, soy meat',
    arabic: 'توفو, تمبيه, سيتان',
  },
  {
    icon: 'legumes',
    english:
      'legume, pulse, dry lentils, red lentil, dried lentil, dry beans, dried beans, dry chickpeas, raw lentils, dried chickpeas, raw beans, mature seeds',
    arabic: 'عدس ناشف, فول ناشف, عدس أصفر ني, حمص ناشف, عدس ني, فاصوليا ناشفة, لوبيا ناشفة, فول تدميس',
  },
  {
    icon: 'dip',
    english:
      'dip, hummus, hummous, houmous, humus, tahini, tahina, tahini dip, tahini sauce, bean dip, spinach dip, artichoke dip, muhammara, besara, bissara, bessara, french onion dip, cheese dip, salsa, salsa verde, pesto, sesame paste, sesame butter, queso dip',
    arabic:
      'طحينة, طحينه, حمص بطحينة, حمص بالطحينة, بصارة, بصاره, محمرة=, غموس, بيستو, سالسا, مسبحة, ديب=, بيساره',
  },
  {
    icon: 'peanut_butter',
    english:
      'peanut butter, almond butter, nut butter, cashew butter, peanut spread, hazelnut butter, sunflower seed butter',
    arabic: 'زبدة فول سوداني, زبدة الفول السوداني, زبدة لوز, بينت باتر, زبدة سوداني, زبدة كاجو',
  },
  {
    icon: 'peanut',
    english: 'peanut, peanuts, groundnut, roasted peanut, salted peanut, peanut flour',
    arabic: 'فول سوداني, فول سودانى, سوداني, سودانى, فستق سوداني',
  },
  {
    icon: 'nuts',
    english:
      'nut, nuts, almond, walnut, cashew, pistachio, hazelnut, pecan, macadamia, brazil nut, pine nut, mixed nuts, trail mix, chestnut, acorn, pili nut, hickory nut, beechnut, tiger nut, ginkgo nut, filbert',
    arabic:
      'مكسرات, لوز, لوزة, عين جمل, عين الجمل, جوز=, كاجو, فستق, بندق, بيكان, صنوبر, مكاديميا, أبو فروة, ابو فروه, كستناء, حب العزيز',
  },
  {
    icon: 'seeds',
    english:
      'seed, seeds, sunflower seed, pumpkin seed, chia, chia seed, flax, flaxseed, sesame seed, sesame, hemp seed, watermelon seed, melon seed, poppy seed, lib, pepitas, linseed, psyllium, basil seed, nigella seed',
    arabic:
      'لب=, لب سوري, لب أبيض, لب اسمر, بذور, بذور شيا, شيا=, سمسم, بذر كتان, بذرة كتان, بزر=, بذرة, حبة البركة, قرطم',
  },
  {
    icon: 'popcorn',
    english: 'popcorn, pop corn, caramel corn, kettle corn, popped corn',
    arabic: 'فشار, بوب كورن, بوشار, فوشار',
  },
  {
    icon: 'bar',
    english:
      'protein bar, granola bar, cereal bar, energy bar, snack bar, muesli bar, nut bar, oat bar, breakfast bar, crisped rice bar, bar, fruit and nut bar, rice krispies treat, quest bar, clif bar',
    arabic: 'بروتين بار, جرانولا بار, بار بروتين, إنرجي بار, انرجى بار, بار=, لوح بروتين, لوح شوفان',
  },
  {
    icon: 'chips',
    english:
      'chips, crisps, potato chip, potato crisp, tortilla chip, corn chip, nachos, doritos, lays, chipsy, pringles, cheetos, cheese puff, cheese puffs, corn puff, corn snack, veggie chips, pita chip, prawn cracker, banana chip, plantain chip, sun chips, takis, tiger chips, potato snack, chip, crisp, bagel chip, snack mix, shrimp chips, corn nuts, puffs',
    arabic:
      'شيبس, شيبسي, شيبسى, رقائق بطاطس, رقائق البطاطس, دوريتوس, بطاطس شيبس, تشيتوس, كاراتيه, ناتشوز, ناتشو, برينجلز, ليز=, سناكس, بفك, شيتوس, بيج شيبس, تايجر=, صن بايتس, كرانشي',
  },
  {
    icon: 'jam',
    english:
      'jam, jelly spread, marmalade, strawberry jam, fruit spread, fruit preserve, preserves, apricot jam, fig jam, apple butter, lemon curd, diet jam',
    arabic: 'مربى, مربي, مربة, مربه, مرملاد, مارملاد',
  },
  {
    icon: 'honey',
    english: 'honey, honeycomb, black honey, bee honey, honey jar, royal jelly',
    arabic: 'عسل=, عسل نحل, عسل ابيض, عسل ابيض نحل, شمع عسل, عسل سدر',
  },
  {
    icon: 'sugar',
    english:
      'sugar, brown sugar, icing sugar, powdered sugar, sugar cube, sweetener, stevia, artificial sweetener, sucralose, aspartame, cane sugar, caster sugar, fructose, saccharin, splenda, erythritol, xylitol, jaggery, dextrose, sweet n low',
    arabic: 'سكر, سكر بودرة, سكر بني, ستيفيا, محلي, محلى صناعي, سكر دايت, مكعبات سكر, سكرالوز, بديل سكر',
  },
  {
    icon: 'butter',
    english:
      'butter, ghee, margarine, samna, clarified butter, shortening, butter spread, vegetable ghee, garlic butter, tallow, suet, cocoa butter, salted butter, beef fat, lard substitute',
    arabic: 'زبدة=, زبده=, سمنة, سمنه, سمن=, مارجرين, سمن بلدي, دهن=, لية=, ليه=, زبده فلاحي',
  },
  {
    icon: 'oil',
    english:
      'oil, olive oil, sunflower oil, corn oil, vegetable oil, canola oil, sesame oil, flaxseed oil, cooking oil, cooking spray, soybean oil, peanut oil, avocado oil, palm oil, cod liver oil, fish oil, mct oil, grapeseed oil, cottonseed oil, frying oil, oil spray, chicken fat, goose fat, duck fat',
    arabic: 'زيت, زيت زيتون, زيت ذرة, زيت عباد الشمس, زيوت, زيت حار, زيت سمسم, زيت دره',
  },
  {
    icon: 'salt',
    english:
      'salt, sea salt, table salt, himalayan salt, stock cube, bouillon cube, seasoning salt, msg, salt substitute, iodized salt, broth cube, bouillon powder',
    arabic: 'ملح=, مكعب مرقة, مكعبات مرقة, مرقة ماجي, مكعب ماجي, ملح بحري',
  },
  {
    icon: 'spices',
    english:
      'spice, spices, cumin, cinnamon, turmeric, paprika, black pepper, white pepper, ground pepper, cardamom, clove, nutmeg, coriander seed, ground coriander, curry powder, allspice, saffron, zaatar, za atar, dukkah, duqqa, sumac, seasoning, bay leaves, oregano, thyme, chili powder, garam masala, ground ginger, onion powder, fenugreek, fennel seed, anise seed, star anise, caraway, mustard seed, cayenne, marjoram, mixed spices, baharat, taco seasoning, ras el hanout, mahlab, mastic, celery seed, dill seed, dried herbs, mace, savory, chervil',
    arabic:
      'بهارات, توابل, كمون, كركم, قرفة, قرفه, بابريكا, حبهان, هيل=, قرنفل, جوزة الطيب, فلفل أسود, فلفل اسود, فلفل أبيض, كسبرة ناشفة, كزبرة ناشفة, دقة=, زعتر, سماق, زعفران, أوريجانو, اوريجانو, كاري بودرة, سبع بهارات, مستكة, محلب=, بهار=, كراوية, شطة بودرة, مرقة بودرة',
  },
  {
    icon: 'sauce_boat',
    english:
      'gravy, cheese sauce, white sauce, bechamel, bechamel sauce, hollandaise, brown gravy, mushroom sauce, pepper sauce, demi glace, bearnaise, tomato sauce, marinara, marinara sauce, pasta sauce, spaghetti sauce, pizza sauce, alfredo sauce, enchilada sauce, curry sauce, daqoos, bolognese sauce, carbonara sauce, mole',
    arabic:
      'جريفي, صوص أبيض, وايت صوص, صوص ابيض, صوص مشروم, صوص جبنة, صوص بشاميل, دقوس, صلصة, صلصه, صوص شيدر, صوص احمر, صوص طماطم, صوص مكرونة, صوص جريفي, صوص ألفريدو',
  },
  {
    icon: 'fufu',
    english:
      'fufu, foofoo, pounded yam, eba, garri, gari, banku, kenke, kenkey, amala, ugali plate, pap, nsima, tuwo, egusi, posho',
    arabic: 'فوفو=, اوجالي, بانكو=, إيبا, ايجوسي',
  },
  {
    icon: 'cinnamon_roll',
    english:
      'cinnamon roll, cinnabon, cinnamon bun, sticky bun, danish, danish pastry, pain aux raisins, sweet roll, cinnamon swirl, honey bun, chelsea bun, bear claw, kardemummabulle',
    arabic: 'سينابون, سينامون رول, سينامون, لفائف القرفة, دانش, دانيش, رول قرفة',
  },
  {
    icon: 'croissant',
    english:
      'croissant, pain au chocolat, butter croissant, feteer, fiteer, feteer meshaltet, feteera, puff pastry, crescent roll, molto, molto croissant, 7days croissant',
    arabic: 'كرواسون, كرواسان, كراوسون, فطير, فطير مشلتت, مشلتت, مولتو, باتيه, فطيرة سكر, بف باستري, كرواسو',
  },
  {
    icon: 'bagel',
    english: 'bagel, bagel with cream cheese, sesame bagel, sesame bread ring, lox bagel',
    arabic: 'بيجل, بيغل, باجل',
  },
  {
    icon: 'pie',
    english:
      'pie, apple pie, pumpkin pie, pecan pie, cherry pie, chicken pot pie, pot pie, meat pie, quiche, tart, fruit tart, quiche lorraine, tarte, pie crust, lemon meringue pie, key lime pie, bisteeya, pastilla, bastilla, pop tart, toaster pastry, tartlet, pie shell, pie filling, cream pie, custard tart, pastel de nata, turnover',
    arabic: 'باي=, تارت, تارتة, أبل باي, ابل باي, كيش=, بسطيلة, فطيرة تفاح, تشيكن باي, فطيرة لحم',
  },
  {
    icon: 'pastry',
    english:
      'pastry, pastries, samosa, sambousek, sambosa, sambusa, sambousa, fatayer, borek, burek, boreka, borekas, empanada, spanakopita, spinach pie, vol au vent, goulash with meat, phyllo, filo, fillo, savoury pastry, sfiha, sfeeha, manakish, manakeesh, manaeesh, manoushe, pate puff, curry puff, pasty, cornish pasty, meat goulash, rekak, ruqaq, roqaq, roqak, tiropita, piroshki, pirozhki, khachapuri',
    arabic:
      'سمبوسك, سمبوسة, سمبوسه, سنبوسك, معجنات, فطاير, فطائر, فطيرة, فطيره, بوريك, مناقيش, منقوشة, مناقيش زعتر, صفيحة, صفيحه, رقاق, جلاش, جلاش باللحمة, جلاش باللحمه, إمبانادا, امبانادا, قرص سبانخ, خاتشابوري, بوغاتشا, باف باستري',
  },
  {
    icon: 'bread_slice',
    english:
      'toast, bread slice, sliced bread, white bread, whole wheat bread, brown bread, wholemeal bread, rye bread, sourdough, french toast, sandwich bread, multigrain bread, pumpernickel, brioche, raisin bread, garlic bread, bruschetta, crostini, oat bread, wheat bread, loaf bread, gluten free bread, cornbread, corn bread, soda bread, challah, protein bread, egg bread, potato bread, stuffing, bread stuffing, toast bread, bread toast, rye toast',
    arabic:
      'توست, توست أبيض, توست أسمر, شريحة عيش, فرنش توست, عيش توست, خبز توست, بريوش, ساوردو, عيش راي, توست بالتوم, عيش بالتوم',
  },
  {
    icon: 'bread',
    english:
      'bread, baladi bread, pita, pita bread, flatbread, flat bread, naan, nan, chapati, chapatti, roti, paratha, tortilla, flour tortilla, corn tortilla, lavash, saj, saj bread, markook, baguette, ciabatta, focaccia, bun, burger bun, hamburger bun, dinner roll, bread roll, kaiser roll, aish, aish baladi, eish, eish baladi, shami bread, fino, fino bread, khubz, khobz, arabic bread, loaf, tamees, bazlama, taboon, tannour, arepa, samoon, barbari, sangak, puri, poori, bhatura, kulcha, hot dog bun, french bread, italian bread, hard roll, batbout, harcha, hoagie roll, hamburger roll, 3eish',
    arabic:
      'عيش, خبز, رغيف, رغيفين, أرغفة, عيش بلدي, عيش شامي, عيش فينو, فينو, تورتيلا, نان=, شباتي, باراتا, براتا, باجيت, باغيت, لافاش, صامولي, عيش شمسي, عيش سن, خبز عربي, تميس, شراك, تنور=, عيش كايزر, شاباتا, تشاباتا, بتاو, مرحرح, فوكاتشا, روتي=, كايزر, كسرة, خمير, حرشة, فوكاتشيا, اريبا',
  },
  {
    icon: 'dish',
    english:
      'meal, plate, fatta, fatteh, fattah, platter, combo meal, lunch box, bento, bento box, tv dinner, dinner plate, breakfast plate, full breakfast, english breakfast plate, lunch plate, tapas, mezze, meze, thali, rfissa, mahjouba, bowl, entree, frozen dinner, frozen meal',
    arabic:
      'وجبة, وجبه, فتة, فته=, طبق مشكل, فتة شاورما, كومبو, بنتو, مزة, مزات, رفيسة, فطار شامي, صينية مشكلة',
  },
];

import { expect, it } from 'vitest';
import { databaseFoods } from '../foods/food-database';
import { parseMealTextLocal } from './meal-text';

/** Meals as people in Egypt type them, with the food and the grams that they mean, and what nobody can know. */
it.each([
  // what is sold under a name: one, a packet of small ones, so many of them, a half
  [
    'سنيكرز، ٢ مارس، نص تويكس',
    'chocolate-peanut-bar 50 | chocolate-caramel-bar 102 | chocolate-caramel-bar 25',
  ],
  [
    'maltesers\n5 maltesers, half a bag of m&ms',
    'chocolate-milk-bar 37 | chocolate-milk-bar 10 | chocolate-milk-bar 23',
  ],
  ['handful of m&ms, 2 peanut butter cups', 'chocolate-milk-bar 40 | chocolate-peanut-bar 42'],
  // of so many there were so many of each kind, and one more of them
  [
    'اربع ساندوتشات اتنين كبدة واتنين سجق، ٣ عصاير ٢ برتقان وواحد مانجا',
    'eg-sandwich-kebda 290 | eg-sandwich-sogo2 300 | juice-orange 500 | juice-mango 250',
  ],
  [
    '4 slices of pizza, 2 margherita and 2 pepperoni\n5 eggs, 2 toasts and 3 apples',
    'pizza-margherita 210 | pizza-beef-pepperoni 220 | egg-hard-boiled 250 | bread-toast-white 56 | apple 495',
  ],
  [
    'بيضتين مسلوقين وواحدة مقلية\n2 toast with jam and 1 with peanut butter',
    'egg-hard-boiled 100 | egg-fried-oil 55 | bread-toast-white 56 | jam 20 | bread-toast-white 28 | peanut-butter 20',
  ],
  // what is in a dish, told in brackets, and how many were left
  [
    'محشي مشكل (كوسة وبتنجان وفلفل)\nfull english (2 eggs, beans, toast)',
    'eg-mahshi-mixed 300 | egg-hard-boiled 100 | baked-beans 127 | bread-toast-white 28',
  ],
  ['٣ سندوتشات فول وسبت واحد\na burger and another one', 'eg-sandwich-ful 300 | beef-burger 340'],
  ['we split 2 burgers and a salad with my sister', 'beef-burger 170 | eg-salad-baladi 60'],
  ['نص كوباية رز ناشف ١٠٠ جرام\nlarge pizza pepperoni', 'rice-white-dry 100 | pizza-beef-pepperoni 950'],
  ['1/8 pizza, 1/5 كيلو كفتة', 'pizza-margherita 62 | eg-kofta-grilled 200'],
  // small ones that are known by the cup or the plate are none of those
  [
    '6 blackberries, 10 mussels, 5 mushrooms, 10 green beans',
    'blackberries 33 | mussels-boiled 70 | mushroom-cooked 75 | green-beans-plain 60',
  ],
  [
    'حتة جبنة نستو، ٣ حلقات بتنجان مقلي، ٥ صوابع كرنب',
    'cheese-triangles 15 | eg-fried-eggplant 60 | eg-mahshi-cabbage 150',
  ],
  // some of them otherwise, and what was taken back
  ['3 eggs, two without yolk', 'egg-hard-boiled 50 | egg-white-boiled 66'],
  [
    '٤ بيضات من غير صفار اتنين منهم، ٣ بيضات من غير صفار',
    'egg-hard-boiled 100 | egg-white-boiled 66 | egg-white-boiled 99',
  ],
  ['بيضة، لا بيضتين مسلوقين', 'egg-hard-boiled 100'],
  ['ممبار وكرشة، طبق فاكهة موز وتفاح وبرتقان', 'eg-mombar 172 | tripe-boiled 150 | fruit-salad 200'],
  [
    'egg sandwich (2 eggs), pack of jaffa cakes, had 4 of them',
    'eg-sandwich-egg 145 | biscuit-cream-chocolate 48',
  ],
  ['prawn mayo sandwich, no crisps', 'shrimp-grilled 75 | mayonnaise 14 | bread-toast-white 56'],
  ['رغيف ونص حواوشي، كوباية شاي بمعلقة ونص سكر', 'eg-hawawshi 360 | tea-plain 200 | sugar-white 8'],
  ['couple of squares of chocolate, half a bag of spinach', 'chocolate-milk-bar 10 | spinach-boiled 100'],
  ['quality time with mum, then porridge made with water', 'oats-water 240 | ? quality time'],
  // halves, quarters and thirds
  ['رغيف ونص عيش بلدي، بيضه ونص', 'bread-baladi 135 | egg-hard-boiled 75'],
  ['نص رغيف بلدي، ربع رغيف', 'bread-baladi 45 | bread-baladi 23'],
  [
    'ربع فراخ، نص فرخه، فرخة كاملة',
    'eg-chicken-grilled 150 | eg-chicken-grilled 300 | eg-chicken-grilled 600',
  ],
  ['تلات تربع فرخة، تلت بيتزا', 'eg-chicken-grilled 450 | pizza-margherita 160'],
  ['نص بصلة، نص مانجة', 'onion-raw 55 | mango 100'],
  ['نص كيلو زبادي، نص ربع كيلو جبنة رومي', 'yogurt-full-cream 500 | cheese-roumy 125'],
  ['half chicken and half an avocado', 'eg-chicken-grilled 300 | avocado 75'],
  ['one and a half cups of milk, 3/4 cup yogurt', 'milk-full-cream 368 | yogurt-full-cream 184'],
  ['1½ cups cooked rice', 'eg-white-rice 248'],
  // a bare number that no one could eat of is grams; a dish comes on its usual plate
  ['رز 200، فراخ 150', 'eg-white-rice 200 | chicken-breast-grilled 150'],
  ['2 كشري، نص دستة بيض', 'eg-koshary 800 | egg-hard-boiled 300'],
  ['كشري كلت تلت تربعها، تلت ترباع بيتزا', 'eg-koshary 300 | pizza-margherita 360'],
  [
    'lasagne, about a third of the dish for 4, a quarter of a lasagne for four',
    'lasagna-beef 399 | lasagna-beef 300',
  ],
  ['حواوشي رغيف ونص وطرشي', 'eg-hawawshi 360 | pickles-mixed 40'],
  // a cut of a bird that is known as a whole
  [
    'بط ورك\nوركين بط، بط ورك فراخ',
    'duck-roast-skin 180 | duck-roast-skin 360 | duck-roast-skin 180 | chicken-leg-skin 130',
  ],
  // what a packaged food tastes of, and what is eaten beside it
  [
    'تودو فراوله، مولتو جبنه، فيروز تفاح، فيروز موزه',
    'snack-cake-chocolate 35 | croissant-packaged-chocolate 55 | malt-drink 330 | malt-drink 330 | banana 118',
  ],
  ['اندومي خضار، pot noodle beef and tomato', 'instant-noodles 350 | instant-noodles 350'],
  // cups, spoons, glasses
  ['كوباية شوفان، كوباية كورن فليكس، كوباية فشار', 'oats 81 | corn-flakes 30 | popcorn-oil 11'],
  ['كوباية ونص لبن، معلقة ونص زيت زيتون', 'milk-full-cream 368 | oil-olive 21'],
  ['معلقة صغيرة عسل، ٣ معالق عسل', 'honey 7 | honey 60'],
  ['٥ معالق رز، نص كوباية فول سوداني', 'eg-white-rice 125 | peanuts-roasted-salted 73'],
  ['250ml milk, 2 tbsp peanut butter, 1 tsp sugar', 'milk-full-cream 258 | peanut-butter 32 | sugar-white 5'],
  ['كوباية كبيرة عصير قصب، مج قهوة امريكاني', 'juice-sugarcane 450 | coffee-americano 240'],
  // handfuls and pieces
  ['حفنة لوز، ١٠ لوز، ١٥ لوزة', 'almonds 28 | almonds 12 | almonds 18'],
  ['٥ عين جمل، ٢٠ فستق، حفنتين سوداني', 'walnuts 20 | pistachios 14 | peanuts-roasted-salted 60'],
  ['15 grapes, 5 walnuts, 3 dates', 'grapes 74 | walnuts 20 | dates 27'],
  ['٤ طعميات، قرصين طعمية، ٧ بلحات', 'eg-taameya 100 | eg-taameya 50 | dates 63'],
  ['برتقالتين وخوختين، ٥ فراولات', 'orange 262 | peach 260 | strawberries 60'],
  ['مثلثين جبنة، ٤ مربعات شوكولاتة', 'cheese-triangles 30 | chocolate-milk-bar 20'],
  ['٦ صوابع محشي، ٣ صوابع كفتة مشوية', 'eg-mahshi-vine 108 | eg-kofta-grilled 135'],
  ['three egg omelette', 'egg-omelette 165'],
  ['شقتين بطيخ، كوز درة مسلوق', 'watermelon 572 | corn-on-cob 125'],
  ['حتة بطيخ كبيرة، قرص كحك', 'watermelon 386 | eg-kahk 30'],
  // amounts behind, and in between
  ['تونة علبة وسلطة، عيش فينو ٢', 'tuna-canned-oil 110 | eg-salad-baladi 120 | bread-fino 100'],
  ['ستيك لحمة ربع كيلو، بيبسي لتر', 'beef-sirloin 250 | cola 1000'],
  ['sweet potato 150g baked', 'sweet-potato-baked 150'],
  ['مكرونه بشامل حته كبيره', 'eg-bechamel-pasta 400'],
  // what belongs together
  ['شاي بلبن وسكر، شاي ٣ سكر', 'tea-milk-sugar 210 | tea-plain 200 | sugar-white 15'],
  [
    'فينو بالجبنه، رغيف جبنة',
    'bread-fino 50 | cheese-white-full-fat 45 | bread-baladi 90 | cheese-white-full-fat 45',
  ],
  ['كوباية كورن فليكس بلبن', 'corn-flakes 30 | milk-full-cream 150'],
  ['فول بالزيت والليمون', 'eg-ful-oil-lemon 200'],
  ['الفطار: فول ورغيفين عيش', 'eg-ful-oil-lemon 200 | bread-baladi 180'],
  // spoons of sugar behind a drink are none of the drink
  [
    'كركديه ساقع ٣ معالق سكر، lemonade 2 spoons sugar',
    'karkade-plain 235 | sugar-white 15 | eg-lemon-drink-plain 240 | sugar-white 10',
  ],
  // lists, one food a line
  ['1. eggs\n2. toast\n3. rice 150g', 'egg-hard-boiled 100 | bread-toast-white 28 | eg-white-rice 150'],
  ['الغدا\n١- فول\n٢- عيش', 'eg-ful-oil-lemon 200 | bread-baladi 90'],
  [
    'rice: 200 g, eggs: 3, فراخ: ١٥٠ جم',
    'eg-white-rice 200 | egg-hard-boiled 150 | chicken-breast-grilled 150',
  ],
  [
    'tea with 2 sugars and milk, steak 250 grams with chips',
    'tea-milk-sugar 210 | beef-sirloin 250 | eg-fries 130',
  ],
  ['mac and cheese, a bowl of porridge', 'mac-and-cheese 250 | oats-milk-cooked 250'],
  ['نص كيلو كباب وكفتة، ربع كفتة', 'eg-mixed-grill 500 | eg-kofta-grilled 250'],
  // what has no commas, and amounts behind
  ['فول طعمية عيش', 'eg-ful-oil-lemon 200 | eg-taameya 75 | bread-baladi 90'],
  [
    'رز فراخ سلطة بيض',
    'eg-white-rice 200 | chicken-breast-grilled 150 | eg-salad-baladi 120 | egg-hard-boiled 100',
  ],
  [
    'chicken 200g rice 150g broccoli 100g',
    'chicken-breast-grilled 200 | eg-white-rice 150 | broccoli-boiled 100',
  ],
  ['جبنة مثلثات ٢، pizza, 1 slice', 'cheese-triangles 30 | pizza-margherita 105'],
  ['موزة إلا ربع، eggs x3، بطيخة ربعها', 'banana 89 | egg-hard-boiled 150 | watermelon 750'],
  // what it looks like, and what is in it
  ['بطة مزغطة، ساندوتش مسقعة', 'duck-roast-skin 180 | bread-fino 50 | eg-mesakaa-meat 140 | ? مزغطة'],
  [
    'حتة جبنة بيضا قد علبة الكبريت، 3 falafels in pita',
    'cheese-white-full-fat 30 | eg-taameya 75 | bread-shami 75',
  ],
  // other spellings
  ['ful w ta3meya w 3eish', 'eg-ful-oil-lemon 200 | eg-taameya 75 | bread-baladi 90'],
  ['roz w fera5, koshari kebir', 'eg-white-rice 200 | chicken-breast-grilled 150 | eg-koshary 550'],
  ['زبداي وبتاتس محمره', 'yogurt-full-cream 125 | eg-fries 130'],
  ['chiken brest 150 g, 2 scrambeled eggs', 'chicken-breast-grilled 150 | egg-scrambled 120'],
  ['عصير برتقال من غير سكر', 'juice-orange 250'],
  ['rob3 farkha mashweya w beidten ma2leyeen', 'eg-chicken-grilled 150 | egg-fried-oil 110'],
  ['شوربه عدص، فوول مدمص', 'eg-lentil-soup 300 | eg-ful-oil-lemon 200'],
  ['chicken rice bowl 400g, 2 crackers', 'chicken-rice-gym 400 | crackers-salted 10'],
  // another filling than was said first
  [
    'ham sandwich, actually it was turkey, tuna sandwich wait egg sandwich',
    'turkey-cheese-sandwich 155 | eg-sandwich-egg 145',
  ],
  // diet before the drink and behind it
  [
    'slimline tonic, pizza and 7up free, دايت سبرايت',
    'soda-diet 330 | pizza-margherita 258 | soda-diet 330 | soda-diet 330',
  ],
  ['٢ بيض لا ٣ بيض مقلي، 2 eggs no 3 boiled eggs', 'egg-fried-oil 165 | egg-hard-boiled 150'],
  ['4 prawn crackers, half a tube of pringles', 'prawn-crackers 12 | crisps 85'],
  ['حمام محشي فردتين، فردتين حمام', 'eg-pigeon-stuffed-rice 440 | pigeon-roast 220'],
  // what it cost and where it was bought
  ['كيس شيبسي ب ١٠ جنيه، بطاطا مشوية من ع العربية', 'crisps 45 | sweet-potato-baked 200'],
  // what is in the food before it
  [
    'رز بخاري مع ربع دجاجة، كابتشينو بحليب قليل الدسم',
    'sa-bukhari-rice-chicken 400 | coffee-espresso 30 | milk-half-cream 210',
  ],
  ['شاورما عربي مع بطاطس وثومية', 'lev-shawarma-chicken-meal 350'],
  [
    'شاي مع حليب، tea with a splash of milk',
    'tea-plain 200 | milk-full-cream 50 | tea-plain 200 | milk-full-cream 31',
  ],
  // another milk stands in place of the cow's
  [
    'flat white with oat milk, لاتيه بحليب لوز',
    'coffee-espresso 30 | milk-oat 150 | coffee-espresso 30 | milk-almond 270',
  ],
  // a name is one food, whatever joins its words, and whatever numbers it holds
  [
    'chicken and sweetcorn soup, goulash with cheese, حلقات بصل، لبن نص دسم',
    'sweetcorn-chicken-soup 250 | eg-goulash-cheese 150 | onion-rings 60 | milk-half-cream 245',
  ],
  // what is added to a food weighs as little as one adds
  [
    'شاي مع عصرة ليمون، زبادي مع توت وعسل، كابتشينو مع لبن',
    'tea-plain 200 | lime 5 | yogurt-full-cream 125 | mulberry 50 | honey 20 | coffee-cappuccino 240',
  ],
  // half a bird, and a small one of what has larger ones
  ['نص دجاجة مشوية بدون جلد، small latte', 'chicken-breast-grilled 300 | coffee-latte 240'],
  // what was left out, and sugar that is told by the spoon
  ['بيبسي من غير سكر، سبرايت دايت', 'cola-diet 330 | soda-diet 330'],
  ['شاي بالنعناع بدون سكر، شاي بنعناع ومعلقتين سكر', 'tea-plain 200 | tea-plain 200 | sugar-white 10'],
  ['سلطة يونانية من غير جبنة، فتوش من دون خبز', 'eg-salad-baladi 220 | eg-salad-baladi 200'],
  ['شاي بحليب لوز', 'tea-plain 200 | milk-almond 50'],
  ['quinoa instead of rice with chicken', 'quinoa-cooked 200 | chicken-breast-grilled 150'],
  [
    'كينوا بدل الرز، milk, coffee without milk',
    'quinoa-cooked 200 | milk-full-cream 245 | coffee-americano 240',
  ],
  ['chicken and rice, left the rice', 'chicken-breast-grilled 150'],
  ['فراخ ورز وسلطة وسبت الرز', 'chicken-breast-grilled 150 | eg-salad-baladi 120'],
  ['كبسة دجاج بس تركت الرز', 'eg-chicken-grilled 150'],
  [
    'طبق شاورما دجاج بدون مايونيز ولا بطاطس، بطاطس بالقلاية الهوائية بدون زيت',
    'lev-shawarma-chicken-sandwich 240 | potato-baked 173',
  ],
  // what wasn't is no cheese, and what explains a dish no second one
  ['مش فاكرة أكلت إيه، عيش ومش', 'bread-baladi 90 | eg-mish 40 | ? مش فاكرة أكلت إيه'],
  ['scrambled eggs on toast, 3 eggs, no butter', 'egg-scrambled 180 | bread-toast-white 28'],
  // a half is less than the whole, and a dry weight no cooked one
  [
    'half a pizza, بيتزا كاملة\nنص بيتزا صغيرة',
    'pizza-margherita 240 | pizza-margherita 480 | pizza-margherita 150',
  ],
  ['100 g pasta before cooking, لقمتين رز', 'pasta-dry 100 | eg-white-rice 40'],
  // one wrong letter in what is eaten daily, and words that are no such slips
  ['خبر ودجج، كاس حليل', 'bread-baladi 90 | eg-chicken-grilled 150 | milk-full-cream 245'],
  ['سمع، دجال', '? سمع | ? دجال'],
  // other slips: letters with other dots, side by side on a keyboard, swapped or left out
  [
    'فزاخ، جثنة، منسق لحم، برقتال، brocoli',
    'chicken-breast-grilled 150 | cheese-white-full-fat 45 | lev-mansaf 500 | orange 131 | broccoli-boiled 120',
  ],
  ['محمد، شباب، مدرستي، فستان', '? محمد | ? شباب | ? مدرستي | ? فستان'],
  // numbers that are none of how many
  [
    'four cheese pizza, 7 up, نسكافيه ٣ في ١',
    'pizza-four-cheese 258 | soda-lemon 330 | coffee-three-in-one 220',
  ],
  ['12 inch pizza, had eggs at 8 am', 'pizza-margherita 690 | egg-hard-boiled 100'],
  [
    'طبق كشري ب ٣٠، اكلت الساعة ٥ بيض، تلتين بيتزا',
    'eg-koshary 400 | egg-hard-boiled 100 | pizza-margherita 320',
  ],
  // nothing, or nothing but
  [
    "i haven't eaten, mesh akalt 7aga, ما أكلت إلا تفاحة",
    "apple 165 | ? i haven't eaten | ? mesh akalt 7aga",
  ],
  // one of one's own is no medium one, and half of it less than what one eats of a large one
  ['pizza, half a medium pizza', 'pizza-margherita 345'],
  // cups and cubes are counted
  ['٣ فناجين قهوة عربية، مكعبين شوكولاتة', 'gulf-arabic-coffee 120 | chocolate-milk-bar 10'],
  // shares of what others ate too, and small amounts
  ['قسمت مع صاحبي سندوتش بطاطس نص بالنص', 'eg-sandwich-potato 75'],
  ['I shared a large pepperoni pizza with two friends', 'pizza-beef-pepperoni 317'],
  [
    'تلت معالق رز، تلت رغيف، 2 slices of a large pizza',
    'eg-white-rice 75 | bread-baladi 30 | pizza-margherita 238',
  ],
  ['صينية بطاطس بالفراخ كلت منها حتة فراخ', 'chicken-breast-grilled 100'],
  ['نص كيلو كباب أنا وصاحبي، وشوية رز', 'eg-kebab-grilled 250 | eg-white-rice 100'],
  ['حلة ملوخية اكلت منها طبق صغير مع رغيف', 'eg-molokhia 180 | bread-baladi 90'],
  ['4 slices of pizza, only had 2 and a half', 'pizza-margherita 263'],
  [
    'salad drizzled with olive oil, fries topped with ketchup',
    'eg-salad-baladi 120 | oil-olive 10 | eg-fries 130 | ketchup 17',
  ],
  ['توست مدهون بمربى', 'bread-toast-white 28 | jam 20'],
  [
    'كوباية شاي معلقتين سكر وكبدة اسكندراني ٣ سندوتشات',
    'tea-plain 200 | sugar-white 10 | eg-sandwich-kebda 435',
  ],
  ["McDonald's fries and a Nando's quarter chicken", 'eg-fries 130 | eg-chicken-grilled 150'],
  ['pizza and fries, shared with my wife', 'pizza-margherita 129 | eg-fries 65'],
  ['حتة فراخ مسلوقة صغيرة، 1,5 kg potatoes', 'eg-chicken-boiled 70 | potato-boiled 1500'],
  // Arabic in Latin letters, as it sounds
  ['2 toffa7a w 10 lozat', 'apple 330 | almonds 12'],
  ['sedr ferakh mashwy 150 gm w roz bonny', 'chicken-breast-grilled 150 | rice-brown-cooked 200'],
  // what is said beside the food, and no part of its name
  ['الغدا كان كشري وشربت بيبسي', 'eg-koshary 400 | cola 330'],
  ['2 slices ezekiel bread, أكلت موزتين قبل الجري', 'bread-toast-white 56 | banana 236 | ? ezekiel'],
  // a meal of fast food has fries of its size
  [
    'وجبة ماك تشيكن كبيرة، big mac meal, large',
    'crispy-chicken-burger-plain 190 | fries-restaurant 155 | cola 330 | double-decker-burger 215 | fries-restaurant 155 | cola 330',
  ],
  // what was left, and what was eaten of more
  [
    'كيلو برتقال أكلت منه ٣، فراخ ورز وسبت نص الرز',
    'orange 393 | chicken-breast-grilled 150 | eg-white-rice 100',
  ],
  ['ما كملتش الشوربة، شربت نصها', 'eg-chicken-soup 120'],
  [
    'biryani, left about a third, شاورما وسابت ربعها',
    'chicken-biryani 267 | eg-sandwich-shawarma-chicken 165',
  ],
  ['fish & chips, left half the chips', 'fish-and-chips 315'],
  ['سبت تلت البيتزا، كيلو فراولة ع يومين', 'pizza-margherita 320 | strawberries 500'],
  [
    'kilo of strawberries over 2 days, noss kilo kofta m3 sa7by 2smnaha',
    'strawberries 500 | eg-kofta-grilled 250',
  ],
  ['rice and chicken, gave half to my son', 'eg-white-rice 100 | chicken-breast-grilled 75'],
  // what nobody ate, and what somebody ate nothing but
  ['٥ معالق رز ومش هاكل حلو', 'eg-white-rice 125'],
  ['مش هاكل عيش بس بيضتين، شاي ومش بحط سكر', 'egg-hard-boiled 100 | tea-plain 200'],
  ['مكرونة وكان فيه كفتة مكلتهاش', 'eg-pasta-red 250'],
  ['فراخ ورز والرز مكلتوش، فول ولا أكلت عيش', 'chicken-breast-grilled 150 | eg-ful-oil-lemon 200'],
  ['مكلتش غير تمرتين، مش هاكل غير تفاحة', 'dates 18 | apple 165'],
  ['كنت هاكل بيتزا بس أكلت سلطة', 'eg-salad-baladi 120'],
  ['i was going to have pizza but had 2 eggs', 'egg-hard-boiled 100'],
  ['كنت هطلب بيتزا بس طبخت مكرونة', 'eg-pasta-red 250'],
  ['skipped breakfast and had rice and chicken', 'eg-white-rice 200 | chicken-breast-grilled 150'],
  // who was there is no part of a dish, and all of it is a plate
  [
    'rice and chicken with my wife, أكلت كل السلطة',
    'eg-white-rice 200 | chicken-breast-grilled 150 | eg-salad-baladi 120',
  ],
  ['مش هتعشى، شربت لبن', 'milk-full-cream 245 | ? مش هتعشى'],
  ['طبق مش وعيش، مش كتير رز', 'eg-mish 40 | bread-baladi 90 | eg-white-rice 100'],
  ['وجبة بروستد؟ لا سمك مشوي', 'tilapia-grilled 140'],
  ['ferakh w msh hakol 3eish, zinger bs shelt el 3eish', 'chicken-breast-grilled 150 | eg-chicken-pane 110'],
  ['كركديه بسكر دايت، شاي مش بسكر', 'karkade-plain 250 | tea-plain 200'],
  ['بسلة بالجزر ورز، بسلة بالجزر واللحمة', 'eg-peas-plain 250 | eg-white-rice 200 | eg-peas-meat 260'],
  // Latin letters: Levantine words, and talk
  ['ftoush bala khebez, 3 waraq 3enab bas', 'eg-salad-baladi 200 | eg-mahshi-vine 54'],
  [
    'zaytoun w khyar w banadoura, zebadi',
    'olives-green 20 | cucumber 100 | tomato 123 | yogurt-full-cream 125',
  ],
  ['knefe b ka3ke, ya 3ayb el shoum', 'lev-knafeh-kaak 230 | ? ya 3ayb el shoum'],
  // words that sound like foods, and foods as Upper Egypt and books spell them
  [
    'محشى ورج عنب، طبقًا من الفول، لب وأنا سايق',
    'eg-mahshi-vine 216 | eg-ful-oil-lemon 200 | pumpkin-seeds-roasted 25',
  ],
  // two sandwiches of two things, and two slices of toast
  [
    'سندوتشين فول وطعمية، ٢ توست بالجبنة',
    'eg-sandwich-ful 150 | eg-sandwich-taameya 160 | bread-toast-white 56 | cheese-white-full-fat 45',
  ],
  // what is told of a food behind a comma
  ['eggs, fried, and a sweet potato, baked', 'egg-fried-oil 110 | sweet-potato-baked 200'],
  // a cup of it is no cup of its powder, and half a bar no half of a square
  ['كوباية كاكاو، إزازة مية كبيرة، نص شوكولاتة', 'hot-chocolate 254 | water 1500 | chocolate-milk-bar 23'],
  ['6 ta3meyat w kobayet shay b 3 sokar', 'eg-taameya 150 | tea-plain 200 | sugar-white 15'],
  [
    'تلات كوبايات شاي كل كوباية معلقتين سكر، كيلو كباب لأربعة',
    'tea-plain 600 | sugar-white 30 | eg-kebab-grilled 250',
  ],
  // a kilo and a pizza are shared by all at the table, and plates are one's own
  ['نص كيلو كباب ورز لأربعة', 'eg-kebab-grilled 125 | eg-white-rice 200'],
  ['large pizza and rice, we were 4', 'pizza-margherita 238 | eg-white-rice 200'],
  ['koshary for 3, roast chicken for two people', 'eg-koshary 400 | chicken-roast-skin 150'],
  ['رز ولحمة أنا وصاحبي', 'eg-white-rice 200 | beef-boiled 150'],
  ['فرخة مشوية ورز أنا ومراتي', 'chicken-roast-skin 300 | eg-white-rice 200'],
  // four eat of a tray
  ['نص صينية بطاطس، a quarter of a tray of baklava', 'eg-potato-tray-chicken 700 | lev-baklava 70'],
  ['صينية مكرونة بشاميل خدت منها ربعها واحنا ٤', 'eg-bechamel-pasta 300'],
  ['كنافة ٢٥٠ جرام قسمتها مع زوجي', 'eg-konafa-nuts 125'],
  [
    "lasagne, half of what I'd normally have, chicken, left a third of the rice",
    'lasagna-beef 150 | chicken-breast-grilled 150 | eg-white-rice 133',
  ],
  ['pepperoni pizza, ate 5 of 8 slices, large', 'pizza-beef-pepperoni 610'],
  // prices and doubts are no amounts, and tell of no other food
  ['كيس شيبسي ٥ جنيه، crisps for £2', 'crisps 45 | crisps 45'],
  ['مش عارف كام بالظبط بس حوالي ١٥٠ جرام فراخ', 'chicken-breast-grilled 150'],
  ['pizza, no blue cheese, سلطة من غير صوص الرانش', 'pizza-margherita 258 | eg-salad-baladi 120'],
  // who measures oats or milk tells of dry oats, and of no second glass
  ['٤ معالق شوفان بلبن', 'oats 36 | milk-full-cream 210'],
  ['porridge made with water, 40g oats', 'oats 40'],
  ['protein shake with 300ml milk', 'whey-protein 30 | milk-full-cream 309'],
  ['شكشوكة من ٣ بيضات، ٣ بيضات بالسجق', 'eg-shakshuka 330 | eg-eggs-sausage 267'],
  ['٢ سندوتش كبدة و١ سجق', 'eg-sandwich-kebda 290 | eg-sandwich-sogo2 150'],
  [
    '٣ سمبوسك جبنة و٢ لحمة، سندوتش فول واتنين بطاطس',
    'eg-sambousek 90 | eg-sambousek 60 | eg-sandwich-ful 150 | eg-sandwich-potato 300',
  ],
  ['كريب فراخ نصه، والنص التاني لأخويا', 'eg-crepe-chicken 165'],
  ['ربع فرخة بروستد، tomato soup, half a tin', 'fried-chicken-pieces 150 | cream-of-tomato-soup 200'],
  ['سلطة بسيطة من خيار وطماطم', 'eg-salad-baladi 120'],
  // an amount behind a dish or before it is of all that is in it
  [
    'فول بالزيت والليمون ربع كيلو، 200 grams of rice with vermicelli',
    'eg-ful-oil-lemon 250 | eg-vermicelli-rice 200',
  ],
  // words for an amount that belong to a name
  [
    'كوباية لبن نص دسم، large fish fingers, 200 grams of protein bar',
    'milk-half-cream 245 | fish-fingers 151 | protein-bar 200',
  ],
  [
    '٣ قطع دجاج مشوي، ٤ حتت سجق، ثمن كيلو بسبوسة',
    'eg-chicken-grilled 300 | sausage-beef 140 | eg-basbousa 125',
  ],
  [
    'ربع البيتزا الكبيرة، chicken thighs x3, roasted, no skin',
    'pizza-margherita 238 | chicken-thigh-grilled 255',
  ],
  ['strawberries 250g, ate most of it, كيلو برتقال على تلاتة', 'strawberries 188 | orange 233'],
  // without meat, and without what can't be known to be so
  ['مسقعة صيامي، كفتة صيامي، سبانخ بالحمص', 'eg-mesakaa-plain 250 | eg-spinach-chickpeas 280 | ? كفتة صيامي'],
  ['سمك مشوي كيلو واحنا ٤، half a punnet of blueberries (75g)', 'tilapia-grilled 125 | blueberries 75'],
  ['كشري اكلت طبق صغير، حتة فطير مشلتت', 'eg-koshary 280 | eg-feteer-meshaltet 150'],
  // its size is told last
  ['عصير أفوكادو بالعسل كبير', 'juice-avocado 400'],
  // what lies on a food, and the rice beside a chicken
  ['oats with milk and honey and walnuts', 'oats-milk-cooked 250 | honey 20 | walnuts 15'],
  ['نص حبة شواية ورز بخاري', 'chicken-roast-skin 300 | eg-rice-yellow-basmati 300'],
  // what was weighed in the shop or raw is more than what is eaten of it
  ['نص كيلو جمبري مشوي، ستيك لحم ٢٠٠ جرام نيء مشوي', 'shrimp-grilled 250 | beef-sirloin 150'],
  ['سمكة بوري مشوية وزنها نصف كيلو قبل التنظيف', 'mullet-grilled 250'],
  ['سمكة مشوية وزنها ٣٠٠ جرام، سمك مشوي ٣٠٠ جرام', 'tilapia-grilled 150 | tilapia-grilled 300'],
  // who shares, laughs or fasts says nothing of another food
  ['تشيز كيك قطعه تشاركتها مع اختي، شاركت البيتزا مع صاحبي', 'cheesecake 65 | pizza-margherita 240'],
  ['noss bateekha sghyra :D، كشري ههههه', 'watermelon 750 | eg-koshary 400'],
  ['انا صايم ماكلتش غير تمرتين', 'dates 18'],
  ['كنت في عيد ميلاد كلت تورته', 'chocolate-cake-slice 115'],
  // spoons, triangles and pots
  [
    'شاي تقيل ب٤ معالج سكر، شاي بلبن سكر معلقتين',
    'tea-plain 200 | sugar-white 20 | tea-milk-plain 200 | sugar-white 10',
  ],
  ['بيتزا مارجريتا كلت ٣ متلتات، محشي ربع حلة', 'pizza-margherita 315 | eg-mahshi-mixed 300'],
  ['coffee, 2 sugars, موكا ساقعة', 'coffee-americano 240 | sugar-white 10 | iced-mocha 360'],
  // what is said twice is eaten once
  ['porridge made with 40g oats and semi skimmed milk', 'oats 40 | milk-half-cream 210'],
  ['منسف مع قطعتين لحمة، برجر لحمة مع جبنة', 'lev-mansaf 500 | cheeseburger 185'],
  // breads, and an egg beside what isn't eaten here
  ['turkey sandwich on wheat, half a tuna sub', 'turkey-cheese-sandwich 155 | eg-sandwich-tuna 80'],
  ['bacon egg and cheese', 'egg-hard-boiled 50 | cheese-white-full-fat 45 | ? bacon'],
  ['greek yog 150g, كوب من الكينوا', 'yogurt-greek 150 | quinoa-cooked 185'],
  // what a dish holds, and how much of it all
  ['طبق سلطه فيه خيارتين وطمطمايه ومعلقه زيت زيتون', 'eg-salad-baladi 120 | oil-olive 14'],
  [
    'شاي فيه معلقتين سكر، مكرونة بالفراخ والخضار ٣٠٠ جم',
    'tea-plain 200 | sugar-white 10 | chicken-pasta-light 300',
  ],
  ['حواوشي اسكندراني نص رغيف، تونة علبة بلمون', 'eg-hawawshi 120 | tuna-canned-oil 110 | lime 8'],
  ['egg white wrap', 'egg-white-boiled 99 | bread-tortilla 49'],
  [
    'half a rack of ribs, 2 fried eggs over easy, buttered toast',
    'bbq-beef-ribs 220 | egg-fried-oil 110 | bread-toast-white 28 | butter-unsalted 10',
  ],
  ['overnight oats with 50g oats, 150ml milk', 'oats 50 | milk-full-cream 155'],
  [
    'نص علبة جبنة قريش، شريحة لحمة مشوية، فنجان اسبريسو',
    'cheese-qarish 125 | eg-kebab-grilled 90 | coffee-espresso 30',
  ],
  ['salata kaysar bel ferakh w 2 tost', 'chicken-caesar-salad 280 | bread-toast-white 56'],
  // shared by three, and half of all that is on a plate
  [
    'فرخه كامله علي تلاته ورز، مكرونة بالصلصة البيضاء والدجاج نص صحن',
    'eg-chicken-grilled 200 | eg-white-rice 200 | eg-pasta-white-sauce 140 | eg-chicken-grilled 38',
  ],
  ['half a pound of ground beef, koshary for 30 pounds', 'beef-mince-cooked 227 | eg-koshary 400'],
  // weights in words
  [
    'ميه وخمسين جرام فراخ، خمسة وعشرين جرام لوز، كوباية ميه وتفاحة',
    'chicken-breast-grilled 150 | almonds 25 | water 250 | apple 165',
  ],
  ['two hundred and fifty grams of rice, تلتميت جرام لحمة', 'eg-white-rice 250 | beef-boiled 300'],
  [
    'كلت نص رغيف شاورما وسبت نصه، 100g basmati rice (uncooked weight)',
    'eg-sandwich-shawarma-chicken 110 | rice-basmati-dry 100',
  ],
  // Standard Arabic
  ['حبتان من البطاطس المسلوقة', 'potato-boiled 270'],
  [
    'كوبان من حساء العدس وطبقان من الأرز وقطعة متوسطة من الدجاج المشوي',
    'eg-lentil-soup 480 | eg-white-rice 400 | eg-chicken-grilled 100',
  ],
  // an egg in Latin letters, and what a bowl lists
  [
    'bed bel basterma w 3esh fino, sandwich shish taook',
    'eg-eggs-basterma 135 | bread-fino 50 | lev-tawook-sandwich 230',
  ],
  [
    'burrito bowl with rice, chicken and guacamole',
    'eg-white-rice 200 | chicken-breast-grilled 150 | guacamole 45',
  ],
  ['2 strips turkey bacon, chicken biryani, half a takeaway tub', 'turkey-bacon 16 | chicken-biryani 200'],
  // how much of it one ate, and how much for each
  ['شريت كيلو جوافة أكلت منه ٤ حبات، ورغيف', 'guava 360 | bread-baladi 90'],
  [
    'فرخة مشوية كاملة قسمناها على ٤ مع رز لكل واحد، طلبنا ٣ بيتزا احنا ٦',
    'chicken-roast-skin 150 | eg-white-rice 200 | pizza-margherita 240',
  ],
  [
    'رغيفين في كل واحد بيضة، 2 coffees with 2 sugars each',
    'bread-baladi 180 | egg-hard-boiled 100 | coffee-americano 480 | sugar-white 20',
  ],
  ['for 4 people: 2 kg beef, ate most of a large pizza', 'beef-boiled 500 | pizza-margherita 713'],
  // what is told behind a comma or in brackets
  [
    'new potatoes (200g) and peas, scrambled eggs (3), beans on toast, two slices',
    'potato-boiled 200 | peas-boiled 80 | egg-scrambled 180 | baked-beans 127 | bread-toast-white 56',
  ],
  [
    'رز بالحمام، طاجن رز معمر بالحمام',
    'eg-white-rice 200 | pigeon-roast 110 | eg-rice-muammar 250 | pigeon-roast 110',
  ],
  // spoons of oil or honey lie on a food and are no amount of it, and a spoonful may be for each cup
  [
    'سلطة بمعلقة زيت زيتون، بيضتين اومليت بمعلقة زيت',
    'eg-salad-baladi 120 | oil-olive 14 | egg-omelette 110 | oil-sunflower 14',
  ],
  ['كوبايتين شاي ب٣ معالق سكر كل كوباية', 'tea-plain 400 | sugar-white 30'],
  [
    'فول بمعلقة سمنة، تونة بدون زيت علبتين',
    'eg-ful-oil-lemon 200 | ghee-vegetable 13 | tuna-canned-water 220',
  ],
  ['فول من غير زيت ٥ معالق', 'fava-stewed 100'],
  // what somebody takes back
  ['لا مش رغيفين، رغيف واحد، شاورما دجاج لا قصدي لحمة', 'bread-baladi 90 | eg-sandwich-shawarma-beef 210'],
  ['٥ قطع بقلاوة لا ٣ بس، كوبايتين شاي لا كوباية', 'lev-baklava 105 | tea-plain 200'],
  [
    '2 eggs, no, 3 eggs; 200 g rice, sorry 250 g; a coffee, no sugar, 2 biscuits',
    'egg-hard-boiled 150 | eg-white-rice 250 | coffee-americano 240 | biscuit-tea 16',
  ],
  // a word that says two by itself, taken back or in place of another
  ['بيضة لا بيضتين، موزتين لا موزة', 'egg-hard-boiled 100 | banana 118'],
  ['رغيف حواوشي ونصه سبته، ماشربتش غير قهوه', 'eg-hawawshi 120 | coffee-turkish-medium 70'],
  // a spoon of coffee is in a cup of it, and a glass of mango is its juice
  [
    'معلقتين نسكافيه بلبن، كوباية مانجو، حتتين فراخ اوراك',
    'coffee-instant-milk-plain 205 | juice-mango 250 | chicken-leg-skin 260',
  ],
  // what a bracket tells to be in it
  [
    'كشري (رز، عدس، مكرونه)، سلطه (خيار، طماطم، تونه)',
    'eg-koshary 400 | eg-salad-baladi 120 | tuna-canned-oil 80',
  ],
  [
    'مكسرات (لوز، كاجو)، الغدا (رز، فراخ)',
    'mixed-nuts-salted 30 | eg-white-rice 200 | chicken-breast-grilled 150',
  ],
  [
    'فرخه بين ٤ افراد، نص وجبة كنتاكي',
    'eg-chicken-grilled 150 | fried-chicken-pieces 85 | fries-restaurant 58',
  ],
  // a quarter of what a shop weighs is one of a kilo
  [
    'ربع جمبري، ربع كبدة فراخ، تمن جبنه رومي، ربع ستيك',
    'shrimp-grilled 250 | chicken-liver-fried 250 | cheese-roumy 125 | beef-sirloin 43',
  ],
  ['ستيك نص استواء ٢٥٠ جم، حلاوة حته قد عقلة الصباع', 'beef-sirloin 250 | halawa-plain 20'],
  // how often
  ['شاي ب٣ معالق سكر مرتين', 'tea-plain 400 | sugar-white 30'],
  ['اكلت مرتين النهارده: فول وبيض', 'eg-ful-oil-lemon 200 | egg-hard-boiled 100'],
  // a spoon of what was said before it
  [
    'قشطة معلقة في رغيف فينو، سكر معلقة في الشاي',
    'cream-eshta 15 | bread-fino 50 | tea-plain 200 | sugar-white 5',
  ],
  ['2 eggs, sorry I meant 3، كشري كبير لا صغير', 'egg-hard-boiled 150 | eg-koshary 300'],
  // potatoes from the oven are no fries
  [
    'طاجن بطاطس في الفرن من غير لحمة، ورك فرخة ف الفرن مع بطاطس',
    'eg-potato-tray-plain 280 | chicken-leg-skin 130 | roast-potatoes 180',
  ],
  [
    '٢٠٠ جرام مكرونة ني بصوص أحمر، آيس كريم بولتين شوكولاتة',
    'pasta-dry 200 | tomato-sauce 80 | ice-cream-chocolate 130',
  ],
  [
    'بطاطا مسلوقة، ٢ سندوتش فول و١ طعمية من عربية الفول',
    'sweet-potato-boiled 151 | eg-sandwich-ful 300 | eg-sandwich-taameya 160',
  ],
  // a shake holds its powder once
  ['protein shake with 300ml skimmed milk and 1 scoop whey', 'whey-protein 30 | milk-skimmed 312'],
  ['أكلت وحدي كنافة', 'eg-konafa-nuts 100'],
  ['تفاحتين ونص، كوباية مية بخل التفاح', 'apple 413 | water 250 | vinegar-apple 15'],
  [
    '٣ كوبايات شاي بمعلقة سكر، موز ولبن مضروبين بالخلاط',
    'tea-plain 600 | sugar-white 15 | banana 118 | milk-full-cream 245',
  ],
  [
    'رغيف إلا لقمتين، طرشي بتنجان، قصب عصير',
    'bread-baladi 77 | eg-pickled-eggplant 70 | juice-sugarcane 300',
  ],
  [
    'سكوبين بروتين بلبن، نص كيلو كنافة أنا وإخواتي التلاتة',
    'whey-protein 60 | milk-full-cream 245 | eg-konafa-nuts 125',
  ],
  ['I skipped lunch but had 3 cheese crackers and a banana around 3', 'crackers-salted 15 | banana 118'],
  // short forms of grams and spoons, and what it cost
  [
    'فراخ ٢٠٠ج، رز ٤م، موز عدد ٢، كشري ب ٣٠ ج',
    'chicken-breast-grilled 200 | eg-white-rice 100 | banana 236 | eg-koshary 400',
  ],
  ['ساندوتش جبنة قريش وخيار بعيش سن', 'eg-sandwich-areesh 150 | cucumber 50'],
  // a sauce beside a food is no plate that is served with it
  [
    'ستيك وصوص مشروم، سلمون تيرياكي ورز، كورن بيف',
    'beef-sirloin 170 | eg-bechamel-sauce 60 | mushroom-raw 30 | salmon-grilled 135 | eg-white-rice 200 | corned-beef 85',
  ],
  // slips that are words of other foods
  [
    'ملوخية بالأرنب، زبدي وعسل، سندوشت فلافل، lebn w tamr',
    'eg-molokhia-rabbit 350 | yogurt-full-cream 125 | honey 20 | eg-sandwich-taameya 160 | milk-full-cream 245 | dates 27',
  ],
  ['كوباية ليمون، burger with onion', 'juice-lemon 250 | beef-burger 170 | onion-raw 25'],
  // a kind behind a comma, and a second food
  ['بيبسي، دايت، جبنة، رومي، توست، مربى', 'cola-diet 330 | cheese-roumy 40 | bread-toast-white 28 | jam 20'],
  // who ate what everybody had, and who shared all of it
  ["two eggs each, we were three, I ate one person's", 'egg-hard-boiled 100'],
  ['there were six sausages, we were two, had half of them', 'sausage-beef-thick 165'],
  ['we split a large pizza three ways', 'pizza-margherita 317'],
  ['عملت كيلو مكرونة لخمسة وكلت نصيب واحد', 'eg-pasta-red 250'],
  // what went into a pot for several, a plate for two, and what was counted after all was shared
  ['made a curry with 400g chicken for 4, had one portion', 'chicken-curry 250'],
  ['ملوخية بكيلو فراخ لأربع افراد', 'eg-molokhia-chicken 350'],
  ['طبق مشويات لفردين كلت نصه', 'eg-mixed-grill 250'],
  ['shared a pizza with my sister, had 3 slices', 'pizza-margherita 315'],
  // one of several in part, and some more of one
  ['سندوتشين كبدة بس واحد منهم كلت نصه', 'eg-sandwich-kebda 218'],
  ['3 slices of pizza, left half of the last one', 'pizza-margherita 263'],
  ['one banana, then another half\nاكلت تفاحة وبعدها نص تانية', 'banana 177 | apple 248'],
  // a weight before each food, and one for a mix of two
  [
    '150g rice 200g chicken 100g salad',
    'eg-white-rice 150 | chicken-breast-grilled 200 | eg-salad-baladi 100',
  ],
  ['ربع كيلو كفتة وطرب مشكل', 'eg-kofta-grilled 125 | eg-tarb 125'],
  // the drink of a combo is a guess, and gives way to what was said
  [
    'كومبو برجر فراخ، كومبو برجر مع عصير برتقال',
    'crispy-chicken-burger-plain 190 | fries-restaurant 115 | beef-burger 170 | fries-restaurant 115 | juice-orange 250',
  ],
  // pieces out of a box, and a sandwich that is told by its bread
  ['علبة بيتزا قطعتين، نص رغيف شامي فيه شاورما', 'pizza-margherita 210 | eg-sandwich-shawarma-chicken 110'],
  [
    'turkey sandwich on two slices of brown bread, rice cake with almond butter x2',
    'turkey-cheese-sandwich 155 | rice-cakes 18 | almond-butter 32',
  ],
  ['شوربة خضار بكوسة وجزر وبطاطس كلت طبقين', 'eg-vegetable-soup 600'],
  ['سمكتين بلطي مشوي كلت واحدة ونص', 'tilapia-grilled 210'],
  ['محشي كوسة ٣ وبتنجان ٢ وفلفل ١', 'eg-mahshi-zucchini 255 | eg-mahshi-eggplant 170 | eg-mahshi-pepper 110'],
  ['4 meatballs in tomato sauce with spaghetti', 'meatballs-tomato-sauce 160 | spaghetti-cooked 200'],
  ['salmon with spaghetti', 'salmon-grilled 135 | spaghetti-cooked 200'],
  // the quarter with the breast, and half a breast
  ['ربع فرخة مشوية صدر', 'chicken-breast-grilled 150'],
  ['نص صدر فراخ', 'chicken-breast-grilled 75'],
  // milk behind the sugar of a coffee, and a time that is no amount
  ['قهوة بمعلقة سكر ولبن', 'coffee-americano 240 | sugar-white 5 | milk-full-cream 50'],
  ['كلت بيضتين وبعدين ١٢ شربت قهوة باللبن', 'egg-hard-boiled 100 | coffee-french 150'],
  // a whole loaf holds more than a roll, and a filling is no second one
  ['رغيف كبدة، ساندوتش كبدة', 'eg-sandwich-kebda 196 | eg-sandwich-kebda 145'],
  ['ساندوتشين كبدة وواحد سجق', 'eg-sandwich-kebda 290 | eg-sandwich-sogo2 150'],
  ['wrap with chicken and salad', 'grilled-chicken-wrap 210 | eg-salad-baladi 50'],
  // what a smoothie is made of, a part of what is cut, and one of what one eats two of
  ['smoothie with a banana and 200ml milk', 'banana 118 | milk-full-cream 206'],
  ['a third of a quiche, chicken thigh', 'spinach-quiche 150 | chicken-thigh-grilled 85'],
  // three quarters of it, a pot of any size, and parts that were shared out
  [
    'تلت تربع بيتزا وسط، محشي كرنب حلة صغيرة كلت منها ١٢ صباع',
    'pizza-margherita 518 | eg-mahshi-cabbage 360',
  ],
  [
    'فرخة مشوية نصها ليا ونصها لمراتي، third of a pound of mince',
    'chicken-roast-skin 300 | beef-mince-cooked 151',
  ],
  // what isn't known
  ['larb salad, venison pie, vegan stroganoff', '? larb salad | ? venison pie | ? vegan stroganoff'],
  ['chair, knife, كتاب، كرسي، معلقة من الوصفة', '? chair | ? knife | ? كتاب | ? كرسي | ? معلقة من الوصفة'],
  ['ساندوتش السفاح، كريتين ٥ جم', '? ساندوتش السفاح | ? كريتين ٥ جم'],
  ['طبق جشيد، برشام فيتامين د', '? طبق جشيد | ? برشام فيتامين د'],
  ['بيض وعصير كرانشي مجهول', 'egg-hard-boiled 100 | ? عصير كرانشي مجهول'],
  ['توست بدون جلوتين، مكرونة بدون جلوتين', 'bread-gluten-free 28 | ? مكرونة بدون جلوتين'],
  ['beer and 2 glasses of wine', '? beer | ? 2 glasses of wine'],
  ['نص', ''],
])('reads "%s"', (meal, found) => {
  expect(readIn('EG', meal)).toBe(found);
});

it.each([
  ['EG', 'لبن وبطاطا مشوية', 'milk-full-cream 245 | sweet-potato-baked 200'],
  ['JO', 'لبن وبطاطا مسلوقة', 'yogurt-full-cream 125 | potato-boiled 175'],
  ['KW', 'معلقتين حمص، ربع دجاجة مندي', 'lev-hummus-tahini 40 | ye-mandi-chicken 400'],
  ['IQ', 'چاي، صمونة', 'tea-plain 200 | bread-samoon 100'],
  ['DZ', 'كاسكروت تن', 'tuna-mayo-sandwich 180'],
  ['AE', 'veggie burger, eggs fried in olive oil', 'veggie-burger 195 | egg-fried-oil 110'],
  ['SA', 'العشاء بيض، مندي دجاج بدون رز', 'egg-hard-boiled 100 | chicken-roast-skin 150'],
  ['AE', 'chicken 65', 'eg-chicken-fried-crispy 160'],
  // where it was bought, and how large it is there
  ['SA', 'دونات من كرسبي كريم، مسحب البيك ٧ قطع', 'doughnut-glazed 52 | chicken-strips 245'],
  ['SA', 'لاتيه ستاربكس قراندي، Big Mac', 'coffee-latte 470 | double-decker-burger 215'],
  // Sesame, egg and milk are told where they are, and nowhere else.
  ['JO', 'فول وحمص', 'eg-ful-oil-lemon 200 | lev-hummus-tahini 100'],
  ['MA', 'حمص', 'chickpeas-boiled 82'],
  ['LB', 'مجدرة مع سلطة ملفوف', 'lev-mujaddara-rice 320 | lev-cabbage-salad 130'],
  ['KW', 'اومليت مع سبانخ، 100غ لبنة لايت', 'egg-omelette 110 | spinach-boiled 50 | labneh-light 100'],
  ['EG', 'ana kalt gebna beda', 'cheese-white-full-fat 45'],
  [
    'GB',
    'full english without the bacon, toast with yeast extract',
    'english-breakfast 450 | bread-toast-white 28 | yeast-extract 6',
  ],
  ['GB', 'steak and chips, a bag of chips', 'beef-sirloin 170 | fries-restaurant 160 | crisps 28'],
  ['GB', 'cod and chips from the chippy', 'fish-and-chips 420'],
  ['GB', '4 cream crackers with 40g brie, 2 creams', 'crackers-salted 20 | cheese-brie 40 | cream-eshta 60'],
  [
    'GB',
    '2 x 200 g chicken, 2x eggs, a few bites of pizza',
    'chicken-breast-grilled 400 | egg-hard-boiled 100 | pizza-margherita 60',
  ],
  ['GB', 'half a sub with turkey and cheese', 'turkey-cheese-sandwich 78'],
  ['GB', 'wrap: chicken, lettuce', 'bread-tortilla 49 | chicken-breast-grilled 150 | lettuce-romaine 60'],
  [
    'GB',
    'cereal (cornflakes) with milk; eggs (2 eggs); gammon steak',
    'corn-flakes 30 | milk-full-cream 150 | egg-hard-boiled 100 | ? gammon steak',
  ],
  [
    'GB',
    'cheese n onion crisps, two slices of wholemeal with marmite',
    'crisps-flavoured 28 | bread-toast-brown 64 | yeast-extract 6',
  ],
  [
    'GB',
    'roast beef dinner with 3 roasties and peas',
    'beef-roast 150 | roast-potatoes 180 | peas-boiled 80',
  ],
  [
    'GB',
    'salad minus the dressing, half the portion of lasagne I had yesterday',
    'eg-salad-no-oil 120 | lasagna-beef 150',
  ],
  ['SA', 'مظبي دجاج ربع ورز، خبزتين', 'ye-madhbi-chicken-rice 430 | bread-shami 150'],
  ['US', '2 slices pepperoni pizza', 'pizza-beef-pepperoni 244'],
  ['SA', 'فول وتميس، هريس كبشة', 'eg-ful-oil-lemon 200 | bread-tamees 125 | ae-harees 110'],
  ['US', 'turkey sandwich and chips', 'turkey-cheese-sandwich 155 | crisps 28'],
  // what was eaten of more
  ['SA', 'كبسة دجاج نفرين اكلت نصها، سفن اب لتر شربت نصه', 'sa-kabsa-chicken 400 | soda-lemon 500'],
  ['EG', 'صينية مكرونه بشامل ٨ قطع كلت قطعتين', 'eg-bechamel-pasta 600'],
  [
    'EG',
    'نص فراخ والعيال كلوا النص التاني، حمام محشي فريك جوز',
    'eg-chicken-grilled 300 | eg-pigeon-stuffed-freekeh 440',
  ],
  [
    'GB',
    "lasagne, shared with my wife, 600g total; few bites of my son's mac and cheese",
    'lasagna-beef 300 | mac-and-cheese 60',
  ],
  // what was not
  ['EG', 'مكلتش عيش ولا رز بس لحمه، بطاطس مش محمره مسلوقه', 'beef-boiled 150 | potato-boiled 175'],
  ['GB', "didn't have bread today but had 2 wraps with chicken", 'grilled-chicken-wrap 420'],
  ['GB', 'chicken w/o skin w/ rice', 'chicken-boiled-skinless 150 | eg-white-rice 200'],
  ['EG', 'وجبة برجر؟ لا، سمك', 'tilapia-grilled 140'],
  // another amount, or another food
  ['EG', 'طبق مكرونه نص كيلو؟ لا تقريبا 300 جرام', 'eg-pasta-red 300'],
  ['GB', 'yoghurt, actually a skyr, 150g', 'yogurt-greek-skimmed 150'],
  ['EG', 'سندوتش فول قصدي طعمية، شاي لا قهوة', 'eg-sandwich-taameya 160 | coffee-turkish-medium 70'],
  // what is in a food, and what was only meant
  [
    'EG',
    'لاتيه بلبن، لأ من غير لبن، رز بالخلطة لا بالشعرية',
    'coffee-americano 240 | eg-vermicelli-rice 200',
  ],
  ['EG', 'كنت هاكل رز وفراخ بس كلت فول', 'eg-ful-oil-lemon 200'],
  ['GB', 'i wanted rice and chicken but had 2 eggs', 'egg-hard-boiled 100'],
  // so many of a tray, and one more of the same
  [
    'EG',
    'صينية مكرونة بشاميل كلت ربعها، انا واخويا كلنا فرخة',
    'eg-bechamel-pasta 300 | eg-chicken-grilled 300',
  ],
  [
    'GB',
    'two slices of pizza at lunch and one slice at night',
    'pizza-margherita 210 | pizza-margherita 105',
  ],
  // a part of all that was told
  ['EG', 'رز ومكرونة أكلت نصهم', 'eg-white-rice 100 | eg-pasta-red 125'],
  ['GB', 'rice and curry, about 2/3 of the plate', 'eg-white-rice 134 | chicken-curry 168'],
  ['GB', 'a lasagne for 4, a chicken pie for two', 'lasagna-beef 300 | chicken-pie 220'],
  ['GB', 'a quarter of a chocolate cake', 'chocolate-cake-slice 230'],
  // nothing but a blank or a stroke between two foods
  [
    'GB',
    'soup pizza, pizza salad',
    'eg-vegetable-soup 300 | pizza-margherita 258 | pizza-margherita 258 | eg-salad-baladi 120',
  ],
  ['EG', 'فول/عيش/بصل', 'eg-ful-oil-lemon 200 | bread-baladi 90 | onion-raw 27'],
  ['EG', 'بروكلي ٢٠٠ جرام حتتين كنافة', 'broccoli-boiled 200 | eg-konafa-nuts 200'],
  // what is beside a food that nobody knows, and the broth of its own meat
  ['GB', 'bread cheese ham', 'bread-baladi 90 | cheese-white-full-fat 45 | ? ham'],
  ['EG', 'كوارع وشوربتها', 'eg-kawareh 220 | broth-beef 240'],
  ['EG', 'لاتيه وكوباية ونص لبن', 'coffee-latte 300 | milk-full-cream 368'],
  // how much there was of what was told before
  ['GB', 'beans on toast, 1/2 tin of beans', 'baked-beans 200 | bread-toast-white 56'],
  ['GB', 'sushi, 8 pieces salmon nigiri', 'sushi-salmon-nigiri 280'],
  ['GB', 'overnight oats 50g oats 150ml milk', 'oats 50 | milk-full-cream 155'],
  ['GB', 'cottage pie, ate about three quarters of a 400g ready meal', 'shepherds-pie 300'],
  ['GB', 'cheese sandwich on white bread', 'eg-sandwich-white-cheese 120'],
  ['EG', 'رز وفراخ، ٢٠٠ جرام رز و١٥٠ جرام فراخ', 'eg-white-rice 200 | chicken-breast-grilled 150'],
  [
    'EG',
    'فول وعيش، غدا رغيفين وجبنه',
    'eg-ful-oil-lemon 200 | bread-baladi 90 | bread-baladi 180 | cheese-white-full-fat 45',
  ],
  ['GB', '500ml bottle of coke, drank half; protein bar (60g)', 'cola 250 | protein-bar 60'],
  ['GB', 'chicken breast (200g) grilled w/ salad', 'chicken-breast-grilled 200 | eg-salad-baladi 120'],
  ['EG', 'سندوتش فول ٢ وطعمية ١', 'eg-sandwich-ful 300 | eg-sandwich-taameya 160'],
  ['EG', 'معلقه سمنه في الرز، مش فول كان طعميه ٤', 'ghee-vegetable 13 | eg-white-rice 200 | eg-taameya 100'],
  [
    'GB',
    'beans with toast; ice cream, strawberry and vanilla',
    'baked-beans 170 | bread-toast-white 28 | ice-cream-vanilla 130',
  ],
  [
    'SA',
    'كبسة ربع دجاجة مع سلطة، همبرجر دجاج',
    'sa-kabsa-chicken 400 | eg-salad-baladi 120 | crispy-chicken-burger-plain 190',
  ],
  ['AE', 'خبز رقاق مع مهياوة', 'rogag 60 | fish-sauce 16'],
  ['EG', 'سلطة تونة فيها علبه تونة وخيارة', 'eg-salad-baladi 120 | tuna-canned-oil 110'],
  ['EG', 'لب سوري ربع كيلو قسمناه ٤', 'sunflower-seeds-roasted 63'],
  ['GB', '1/3 of a 900g lasagne; pasta bake (serves 4), had a quarter', 'lasagna-beef 297 | baked-ziti 300'],
  ['EG', 'بيتزا ٨ قطع كلت ٣ منهم، برطمان مربى معلقتين منه', 'pizza-margherita 315 | jam 40'],
  ['EG', 'قسمت البيتزا بيني وبين اختي', 'pizza-margherita 240'],
  ['EG', 'برجر وبطاطس سبت نصها', 'beef-burger 170 | eg-fries 65'],
  [
    'GB',
    '4 duck pancakes, rice pudding and skimmed milk',
    'duck-roast-skin 80 | bread-tortilla 78 | eg-rice-pudding 180 | milk-skimmed 245',
  ],
  // what is written together, and with pictures between
  ['EG', '٢بيضه+رغيف، رز٢٠٠جم', 'egg-hard-boiled 100 | bread-baladi 90 | eg-white-rice 200'],
  ['EG', 'بيضتين 🍞 توست ٢ ☕ قهوة', 'egg-hard-boiled 100 | bread-toast-white 56 | coffee-turkish-medium 70'],
  ['GB', '2eggs 1toast, 2T peanut butter', 'egg-hard-boiled 100 | bread-toast-white 28 | peanut-butter 32'],
  ['SA', 'رز بخاري مع دجاج ٢٠٠غ', 'eg-rice-yellow-basmati 300 | eg-chicken-grilled 200'],
  ['GB', 'burger and wedges, tomato pasta 200g', 'beef-burger 170 | roast-potatoes 180 | eg-pasta-red 200'],
  ['EG', 'nos rghef 3eesh w gebna 2areesh', 'bread-baladi 45 | cheese-qarish 75'],
  // written Arabic
  ['SA', 'تناولت طبقا من الأرز وكوبا من الحليب', 'eg-white-rice 200 | milk-full-cream 245'],
  ['SA', 'تفاحتان وموزتان، كعكة الشوكولاتة شريحة', 'apple 330 | banana 236 | chocolate-cake-slice 115'],
  // what is no whole one, and no second food
  ['GB', '4 carrot sticks, 2 chicken thighs boneless skinless', 'carrot 40 | chicken-thigh-grilled 170'],
  [
    'EG',
    'باميه باللحمه الضاني، فرخه محشيه فريك',
    'eg-bamia-meat 260 | eg-chicken-grilled 150 | eg-freekeh 100',
  ],
  ['GB', 'had a burger no wait it was a veggie burger', 'veggie-burger 195'],
  // each of several
  ['GB', '3 cups of tea with milk, one sugar each', 'tea-milk-plain 600 | sugar-white 15'],
  ['EG', 'كوبايتين شاي كل واحده بمعلقتين سكر', 'tea-plain 400 | sugar-white 20'],
  ['EG', 'كوباية شاي بلبن بمعلقتين سكر', 'tea-milk-plain 200 | sugar-white 10'],
  ['GB', '100 g each of rice and chicken', 'eg-white-rice 100 | chicken-breast-grilled 100'],
  ['GB', '200 g rice and chicken', 'eg-white-rice 200 | chicken-breast-grilled 150'],
  // more than one number
  ['GB', 'between 150 and 200g salmon, 2-3 slices of bread', 'salmon-grilled 175 | bread-toast-white 70'],
  ['EG', 'لحمة من ١٥٠ ل٢٠٠ جرام', 'beef-boiled 175'],
  ['GB', '2 chicken thighs 180g, 2 tins of tuna 145g', 'chicken-thigh-grilled 180 | tuna-canned-oil 290'],
  ['GB', '500g pot of greek yoghurt, ate a third', 'yogurt-greek 167'],
  ['GB', 'two eggs, three rashers', 'egg-hard-boiled 100 | ? three rashers'],
  [
    'EG',
    '٢٥٠ جم فراخ بالعضم، فريك بالفراخ ربع فرخه',
    'chicken-breast-grilled 175 | eg-chicken-grilled 150 | eg-freekeh 220',
  ],
  // what a list is of, and what comes beside it
  ['GB', 'chicken salad - chicken 120g, lettuce', 'chicken-breast-grilled 120 | lettuce-romaine 60'],
  [
    'GB',
    'quarter chicken with two sides: rice and coleslaw',
    'chicken-roast-skin 150 | eg-white-rice 200 | eg-coleslaw 100',
  ],
  ['GB', 'soup with bread and butter', 'eg-vegetable-soup 300 | bread-toast-white 56 | butter-unsalted 10'],
  ['EG', 'بليله بالسكر معلقتين، برام رز معمر نصه', 'eg-belila 250 | sugar-white 10 | eg-rice-muammar 125'],
  ['EG', 'سلطة (خيار طماطم جزر) وتونه', 'eg-salad-baladi 120 | tuna-canned-oil 110'],
  ['EG', 'رز ١٥٠ فراخ ٢٠٠ سلطه', 'eg-white-rice 150 | chicken-breast-grilled 200 | eg-salad-baladi 120'],
  [
    'EG',
    '١٥٠ رز ٢٠٠ فراخ، كفته (١٢٠)',
    'eg-white-rice 150 | chicken-breast-grilled 200 | eg-kofta-grilled 120',
  ],
  ['GB', 'leftover chinese', '? leftover chinese'],
  ['GB', 'ate my toast but gave the egg to the dog', 'bread-toast-white 28'],
  ['GB', 'two 25g bags of crisps; a 200g steak, ate about 150g of it', 'crisps 50 | beef-sirloin 150'],
  ['GB', 'lamb kebab in naan, 2tbsp oats', 'lamb-kebab-cubes 160 | butter-naan 120 | oats 18'],
  [
    'EG',
    '٤ بيضات ٢ كاملين و٢ بياض، موزه واحده مش اتنين',
    'egg-hard-boiled 100 | egg-white-boiled 66 | banana 118',
  ],
  // foods in a row
  ['EG', 'برجر بطاطس بيبسي', 'beef-burger 170 | eg-fries 130 | cola 330'],
  ['EG', 'مكرونه فراخ بانيه بطاطس', 'eg-pasta-red 250 | eg-chicken-pane 110 | eg-fries 130'],
  ['EG', 'رز سلطه فراخ مشويه ربع', 'eg-white-rice 200 | eg-salad-baladi 120 | eg-chicken-grilled 150'],
  ['EG', 'معلقتين فول معلقتين زيت رغيف عيش', 'eg-ful-oil-lemon 40 | oil-sunflower 27 | bread-baladi 90'],
  [
    'EG',
    'حواوشي موز، كباب سلطه عصير',
    'eg-hawawshi 240 | banana 118 | eg-kebab-grilled 200 | eg-salad-baladi 120 | juice-orange 250',
  ],
  [
    'EG',
    'طعميه فول، جبنه بيض عيش',
    'eg-taameya 75 | eg-ful-oil-lemon 200 | cheese-white-full-fat 45 | egg-hard-boiled 100 | bread-baladi 90',
  ],
  [
    'GB',
    'apple burger crisps coke, tuna pizza',
    'apple 165 | beef-burger 170 | crisps 28 | cola 330 | pizza-tuna 285',
  ],
  ['EG', 'بيتزا خضار، كريب بانيه', 'pizza-vegetables 258 | eg-crepe-chicken 330'],
  ['GB', 'one third of a 400g tin of tomatoes, 90g (dry) pasta', 'tomato 133 | pasta-dry 90'],
  [
    'EG',
    'شيبسي كبير كولا، سندوتش فول سندوتش طعميه',
    'crisps 75 | cola 330 | eg-sandwich-ful 150 | eg-sandwich-taameya 160',
  ],
  [
    'EG',
    'فراخ رز، كبده فراخ، فراخ مشويه صدر',
    'chicken-breast-grilled 150 | eg-white-rice 200 | chicken-liver-fried 120 | chicken-breast-grilled 150',
  ],
  ['EG', 'كلت ٣ سندوتشات جبنه رومي بس سيبت واحد', 'eg-sandwich-roumy 190'],
  [
    'GB',
    'sausage mash peas, egg fried rice (250g pack)',
    'sausage-beef-thick 110 | eg-potato-mash 180 | peas-boiled 80 | egg-fried-rice 250',
  ],
  ['GB', 'two thirds of a pack of egg fried rice (250g pack)', 'egg-fried-rice 167'],
  [
    'EG',
    'سلطه وشوربه، محشي ورز',
    'eg-salad-baladi 120 | eg-chicken-soup 240 | eg-mahshi-mixed 300 | eg-white-rice 200',
  ],
  ['EG', 'عصير وموز، عصير برتقان وجزر', 'juice-orange 250 | banana 118 | juice-orange 250'],
  ['EG', 'رز مع شوربه، ملوخيه مع مرقه', 'eg-white-rice 200 | eg-chicken-soup 240 | eg-molokhia 250'],
  // what is said once for two
  ['EG', '5 كوسه محشيه و 3 بتنجان', 'eg-mahshi-zucchini 425 | eg-mahshi-eggplant 255'],
  ['EG', 'فول ورغيف ونص بلدي، رغيفين ونص فينو', 'eg-ful-oil-lemon 200 | bread-baladi 135 | bread-fino 125'],
  ['EG', 'ربع فرخه عشا زبادي', 'eg-chicken-grilled 150 | yogurt-full-cream 125'],
  [
    'GB',
    '3/4 of a tin of baked beans, a splash of milk in my tea',
    'baked-beans 300 | tea-plain 200 | milk-full-cream 31',
  ],
  ['SA', 'نص نفر كبسة دجاج، نفر مندي لحم', 'sa-kabsa-chicken 300 | ye-mandi-lamb 600'],
  [
    'MA',
    'نص خبزة، 2 œufs avec du fromage',
    'bread-moroccan 100 | egg-hard-boiled 100 | cheese-white-full-fat 30',
  ],
  ['MA', 'جوج مسمنات بالعسل', 'ma-msemen 180 | honey 20'],
  ['MA', 'صحن كسكس و كاس لبن', 'ma-couscous-lamb-vegetables 450 | rayeb 245'],
  ['SA', 'mac and cheese', 'mac-and-cheese 250'],
  [
    'GB',
    'jacket potato with cheese, cheese and ham toastie',
    'potato-baked 173 | cheese-cheddar 40 | grilled-cheese-sandwich 116 | ? ham',
  ],
  ['GB', 'chips from the chippy', 'fries-restaurant 280'],
  [
    'GB',
    'half a pack of digestives, pack of jaffa cakes, had 4 of them, philly on a bagel',
    'biscuit-digestive 150 | biscuit-cream-chocolate 48 | cheese-cream 36 | bagel 99',
  ],
  ['IQ', 'تمن ومرق فاصوليا', 'eg-white-rice 200 | eg-white-beans-meat 260'],
  ['GB', 'black coffee no sugar, turkish coffee no sugar', 'coffee-americano 240 | coffee-turkish-plain 70'],
  ['US', 'small latte, grande latte, venti latte', 'coffee-latte 240 | coffee-latte 470 | coffee-latte 590'],
  ['MA', 'thé vert sans sucre, salade de thon', 'tea-green 200 | eg-tuna-salad 180'],
  ['MA', 'un steak haché et des haricots verts', 'beef-burger-patty 100 | green-beans-plain 120'],
  ['MA', 'khobza w bida, خبزة واحدة', 'bread-moroccan 100 | egg-hard-boiled 50 | bread-moroccan 200'],
  ['MA', 'couscous b tfaya tbsil kbir', 'ma-couscous-chicken 580'],
  ['MA', '2 bid m9li w khobz w zit l3oud', 'egg-fried-oil 110 | bread-moroccan 100 | oil-olive 10'],
  ['MA', 'kass dyal raib w msemna, tbsil dyal l3ds', 'rayeb 245 | ma-msemen 90 | ma-lentils 350'],
  ['JO', 'زعتر وزيت وخبز، ٦ حبات فلافل', 'zaatar-mix 8 | oil-olive 10 | bread-shami 75 | lev-falafel 108'],
  ['KW', 'بلاليط مع بيض صحن صغير، مجبوس ربع القدر', 'ae-balaleet 150 | gulf-machboos-chicken 400'],
  // an amount, wherever the words around it stand
  ['EG', 'كوباية كركديه ساقع بتلت معالق سكر', 'karkade-plain 235 | sugar-white 15'],
  ['EG', 'رز كوباية ونص مطبوخ، فول طبق ونص بالزيت', 'rice-white-cooked 279 | eg-ful-oil-lemon 300'],
  [
    'EG',
    'بيضتين لا تلاته مقليين بالسمنة، شاي بمعلقتين سكر لا تلاته',
    'egg-fried-butter 165 | tea-plain 200 | sugar-white 15',
  ],
  [
    'GB',
    'two eggs no three fried in butter, half a pizza, no, a whole pizza',
    'egg-fried-butter 165 | pizza-margherita 480',
  ],
  // what was left, and what was kept for later
  ['SA', 'مندي لحم وما اكلت الا نص الصحن', 'ye-mandi-lamb 200'],
  ['GB', 'chicken wrap, kept half for lunch', 'grilled-chicken-wrap 105'],
  ['GB', 'burger, saved the other half for tomorrow', 'beef-burger 85'],
  ['GB', 'three boiled eggs but left one yolk', 'egg-hard-boiled 100 | egg-white-boiled 33'],
  // what it is made of, told behind it
  [
    'GB',
    'full english - 2 eggs, 1 sausage, beans',
    'egg-hard-boiled 100 | sausage-beef-thick 55 | baked-beans 170',
  ],
  [
    'GB',
    'protein shake 2 scoops with 400ml skimmed milk, 3 ryvitas',
    'whey-protein 60 | milk-skimmed 416 | toast-crisp 30',
  ],
  [
    'GB',
    'tuna jacket with sweetcorn, slow cooker chilli',
    'potato-baked 173 | tuna-canned-oil 80 | corn-canned 40 | chili-con-carne 250',
  ],
  ['IQ', 'كباب عراقي شيشين مع صمونة', 'iq-kebab 200 | bread-samoon 100'],
  ['SA', 'نفر رز بخاري مع ربع دجاجة شواية', 'sa-bukhari-rice-chicken 600'],
  ['EG', 'رنجة نص سمكة، بسكوتين بالعجوة', 'renga 80 | biscuit-dates 32'],
  ['EG', 'ساندوتشين واحد فول والتاني بطاطس', 'eg-sandwich-ful 150 | eg-sandwich-potato 150'],
  [
    'SA',
    'برغر دجاج وجبة وسط، لبن مكثف محلى معلقة',
    'crispy-chicken-burger-plain 190 | fries-restaurant 115 | cola 330 | milk-condensed 20',
  ],
  [
    'GB',
    'split a 14 inch pizza 3 ways, a quarter of a 12 inch pepperoni pizza',
    'pizza-margherita 317 | pizza-beef-pepperoni 173',
  ],
  ['GB', 'chicken noodle soup, half the can', 'chicken-noodle-soup 200'],
  ['GB', 'oat milk latte, medium, 1 pump vanilla', 'coffee-espresso 30 | milk-oat 320 | pancake-syrup 7'],
  ['EG', 'ساندوتشات: ٢ فول، ٣ طعمية', 'eg-sandwich-ful 300 | eg-sandwich-taameya 480'],
  ['EG', '٣ بيضات بصفار واحد', 'egg-hard-boiled 50 | egg-white-boiled 66'],
  ['GB', '3 eggs with only one yolk', 'egg-hard-boiled 50 | egg-white-boiled 66'],
  [
    'EG',
    'عيش سن رغيف صغير بجبنه قريش، حتة فطير بالعسل والجبنة القديمة',
    'bread-sen 56 | cheese-qarish 75 | eg-feteer-meshaltet 150 | honey 10 | eg-mish 40',
  ],
  ['EG', 'شيك بروتين مع موز ولبن', 'whey-with-milk 280 | banana 118'],
  ['GB', 'burger, fries and coke, ate everything except the fries', 'beef-burger 170 | cola 330'],
  ['EG', 'كريب ميكس تشيز نصه والباقي علبته', 'eg-crepe-mix 175'],
  [
    'EG',
    'زبدة على ٢ توست بر، لقيمتين فراخ، جبنة (فيتا ٣٠ جرام)',
    'butter-unsalted 10 | bread-toast-brown 64 | chicken-breast-grilled 40 | cheese-feta 30',
  ],
  [
    'GB',
    'bowl of cereal (shreddies 45g) with 200ml skimmed milk, chicken (breast 200g)',
    'wheat-biscuits 45 | milk-skimmed 208 | chicken-breast-grilled 200',
  ],
  [
    'GB',
    '3 bean salad, 200g turkey with taco seasoning, 8 quorn nuggets',
    'bean-corn-salad 200 | turkey-breast-roast 200 | meat-free-pieces 100',
  ],
  [
    'EG',
    'كلت محشي ١٥ صباع وحتتين فراخ وشربت شاي مرتين',
    'eg-mahshi-vine 270 | chicken-breast-grilled 200 | tea-plain 400',
  ],
  [
    'EG',
    'بيضتين ٢ توست ٣٠ جرام جبنه كوبايه لبن، بقسماط ٤ مغمس في شاي بلبن',
    'egg-hard-boiled 100 | bread-toast-white 56 | cheese-white-full-fat 30 | milk-full-cream 245 | rusks 40 | tea-milk-plain 200',
  ],
  ['GB', 'chicken quesadilla cut in 4, ate 3 pieces', 'chicken-quesadilla 158'],
  ['GB', 'pizza cut into 8 slices, had 2', 'pizza-margherita 210'],
  [
    'EG',
    'فراخ مشوية ٢ وروز، فراخ بنية ٢، طعميه ٦ و عيش فنو',
    'eg-chicken-grilled 200 | eg-white-rice 200 | eg-chicken-pane 220 | eg-taameya 150 | bread-fino 50',
  ],
  [
    'GB',
    'peanut butter jelly sandwich, pancakes with nutella',
    'peanut-butter 32 | jam 20 | bread-toast-white 56 | pancakes-plain 150 | chocolate-spread 18',
  ],
  ['EG', 'قهوة بمعلقتين سكر وتلت بسكوتات', 'coffee-turkish-plain 60 | sugar-white 10 | biscuit-tea 24'],
  ['GB', 'bread (2 slices) and cheese (30g)', 'bread-toast-white 56 | cheese-cheddar 30'],
  // what one usually has, and did otherwise for once
  ['EG', 'كل يوم بفطر فول وطعمية بس النهاردة كلت بيضتين', 'egg-hard-boiled 100'],
  [
    'GB',
    'usually have porridge but today just a banana, not 2 eggs, just one',
    'banana 118 | egg-hard-boiled 50',
  ],
  ['EG', 'مش رغيفين رغيف واحد مع الفول', 'bread-baladi 90 | eg-ful-oil-lemon 200'],
  [
    'GB',
    'veggie chilli with rice about 400g altogether, chips, only 5 of them',
    'chili-vegetarian 222 | eg-white-rice 178 | fries-restaurant 40',
  ],
  [
    'EG',
    'بيتزا مارجريتا سلايس ٣ من ٨، فراخ مسلوقة نص صدر',
    'pizza-margherita 315 | chicken-breast-boiled 75',
  ],
  [
    'EG',
    'نص رغيف بجبنة ونص تاني بمربى',
    'bread-baladi 45 | cheese-white-full-fat 45 | bread-baladi 45 | jam 20',
  ],
  ['SA', 'شاورما ٢ ساندويش وبطاطس', 'eg-sandwich-shawarma-chicken 440 | fries-restaurant 115'],
  // a dish that is called after two things in it, and two foods
  [
    'GB',
    'chicken and bean burrito, toast and tomato soup, fruit and nut bar',
    'chicken-burrito 300 | bread-toast-white 28 | cream-of-tomato-soup 250 | granola-bar 35',
  ],
  [
    'GB',
    'wrap with chips, ate the wrap only; sandwich (cheese and pickle)',
    'grilled-chicken-wrap 210 | bread-toast-white 56 | cheese-cheddar 40 | pickles-mixed 15',
  ],
  ['EG', 'كلت حتا بسبوسا، فراخ ورز كلت الرز بس', 'eg-basbousa 80 | eg-white-rice 200'],
  [
    'EG',
    'كيكة شوكولاتة وموز حتة، سمبوسك لحمة وجبنة ٥، فطيرة مشلتتة وجبنة',
    'chocolate-cake-slice 115 | eg-sambousek 150 | eg-feteer-meshaltet 150 | cheese-white-full-fat 45',
  ],
  // what was taken out of a dish
  ['EG', 'صينية بطاطس بالفراخ خدت منها ورك وحبة بطاطس', 'chicken-leg-skinless 110 | potato-boiled 135'],
  // each of several sandwiches has its own filling
  ['EG', 'سندوتشين لسان', 'bread-fino 100 | tongue-boiled 150'],
  ['GB', '2 prawn wraps', 'shrimp-grilled 150 | bread-tortilla 98'],
  // what a food tastes of is no other food
  ['EG', 'شيبسي كبير بالجبنة، ايس كريم بولتين فانيليا ومانجا', 'crisps-flavoured 75 | ice-cream-vanilla 130'],
  [
    'GB',
    'cheese omelette with 2 eggs and 30g cheddar, quarter pounder',
    'egg-omelette 100 | cheese-cheddar 30 | cheeseburger 185',
  ],
  ['EG', 'شاي محلى، شاي بمعلقتين', 'tea-sugar 210 | tea-plain 200 | sugar-white 10'],
  ['SA', 'رز بخاري مع نص دجاجة', 'eg-rice-yellow-basmati 300 | eg-chicken-grilled 300'],
  ['SA', 'نص صحن سليق ودجاج مشوي ٢٠٠ جرام', 'eg-white-rice 150 | eg-chicken-grilled 200'],
  // a misspelt word is one that goes with those beside it
  ['EG', 'كولا ديات، ربع كيل جبنة رومي، شاي بدوت سكر', 'cola-diet 330 | cheese-roumy 250 | tea-plain 200'],
  ['GB', 'danish bleu, a slic of pizza, mibt tea', 'cheese-blue 20 | pizza-margherita 105 | herbal-tea 200'],
  // a dish and what is in it; bread and what is on it
  ['EG', 'كشري: رز وعدس ومكرونة وحمص\nفتة (عيش رز لحمة)', 'eg-koshary 400 | eg-fatta-meat 400'],
  [
    'GB',
    'wrap: chicken, lettuce\nfull english: eggs, beans, toast',
    'bread-tortilla 49 | chicken-breast-grilled 150 | lettuce-romaine 60 | english-breakfast 450',
  ],
  // what it cost is no weight, and no water
  ['EG', 'كشري بخمسة وتلاتين جنيه، لب بمية جنيه', 'eg-koshary 400 | pumpkin-seeds-roasted 25'],
  ['EG', 'كشري بخمسين، شوفان بميه', 'eg-koshary 400 | oats-water 240'],
  // of which bird a leg is, and of which food a size
  ['EG', 'بطة محشية كلت منها الورك', 'duck-roast-skin 180'],
  ['EG', 'شوفان ٤ معالق كبيرة بكوباية لبن', 'oats 36 | milk-full-cream 245'],
  ['SA', 'كبسة دجاج نص صحن، كبسة دجاج نص', 'sa-kabsa-chicken 200 | sa-kabsa-chicken 600'],
  // rice beside a stew is a plate of it, and what a box is of
  [
    'EG',
    'فاصوليا برز، نص فرخة بالرز',
    'eg-white-beans-meat 260 | eg-white-rice 200 | eg-chicken-grilled 300 | eg-white-rice 200',
  ],
  [
    'EG',
    'مهلبية بالمكسرات علبة، كبايتين عدس',
    'eg-mahalabeya 160 | mixed-nuts-salted 15 | eg-lentil-soup 480',
  ],
  // three or four, and two of what has a name of its own
  ['EG', 'اربع خمس معالق رز، كوزين درة', 'eg-white-rice 113 | corn-on-cob 250'],
  ['EG', 'مفيش في التلاجة غير جبنة وعيش', 'cheese-white-full-fat 45 | bread-baladi 90'],
  // how many are on a plate, and how many plates there were
  ['GB', 'a bowl of grapes, about 20\n6 packets of crisps', 'grapes 98 | crisps 168'],
  ['EG', 'طبق ورق عنب حوالي ١٥، طبق كشري ٣٠', 'eg-mahshi-vine 270 | eg-koshary 400'],
  [
    'EG',
    'رز ومشويات، كابتشينو ولبنة',
    'eg-white-rice 200 | eg-mixed-grill 250 | coffee-cappuccino 240 | labneh 60',
  ],
  ['EG', 'كنت ناوي اكل برجر بس لقيت كشري فكلت علبة كبيرة', 'eg-koshary 550'],
  // which of several was eaten in part, and which by somebody else
  [
    'GB',
    'burger and half of the fries, chips and salad, gave the salad to my son',
    'beef-burger 170 | fries-restaurant 58 | fries-restaurant 160',
  ],
  ['GB', 'boiled egg but only half of the boiled pasta', 'egg-hard-boiled 50 | pasta-cooked 100'],
  ['GB', 'soup and half of the kofta', 'eg-vegetable-soup 300 | eg-kofta-grilled 75'],
  ['EG', 'فراخ ورز واديت الرز لابني', 'chicken-breast-grilled 150'],
  ['EG', 'فراخ ورز، كلت نص الرز', 'chicken-breast-grilled 150 | eg-white-rice 100'],
  ['EG', 'كشري انا واخويا بالنص، ودقت كنافة', 'eg-koshary 200 | eg-konafa-nuts 40'],
  ['GB', 'double portion of rice', 'eg-white-rice 400'],
  // when and where it was
  ['EG', 'قبل التمرين بساعة موزة، كشري تيك اواي بعد العشا بشوية', 'banana 118 | eg-koshary 400'],
  ['EG', '٥ العصر كشري، نمت ٧ ساعات وفطرت بيضتين', 'eg-koshary 400 | egg-hard-boiled 100'],
  ['GB', 'finished off the pizza, soup 2 hours ago', 'pizza-margherita 258 | eg-vegetable-soup 300'],
  ['GB', 'walked 3 miles and had cake for my tea', 'eg-orange-cake 70'],
  ['GB', 'cola for 2.50, soup for 3.99', 'cola 330 | eg-vegetable-soup 300'],
  [
    'GB',
    'around 6 soup and a roll, coffee at 9 toast at 10',
    'eg-vegetable-soup 300 | bread-fino 50 | coffee-americano 240 | bread-toast-white 28',
  ],
  ['EG', 'حوالي ٦ رز وفراخ', 'eg-white-rice 200 | chicken-breast-grilled 150'],
  ['EG', 'قست السكر ١٤٠ وكلت تفاحة، بيضتين بعد الجيم', 'apple 165 | egg-hard-boiled 100'],
  [
    'EG',
    'سندوتش فول ب٧ وطعمية ب٥، شيبسي بعشرة وبيبسي بخمسة',
    'eg-sandwich-ful 150 | eg-taameya 75 | crisps 45 | cola 330',
  ],
  ['GB', 'energy bar at mile 8, a banana at mile 14', 'granola-bar 35 | banana 118'],
  ['GB', 'half past 7 muesli, 11 apple, 7 fish and chips', 'muesli 45 | apple 165 | fish-and-chips 420'],
  // one thing in a dish that was eaten in part
  [
    'GB',
    "ramen, didn't finish the noodles\ncheeseburger, left half the bun",
    'ramen-chicken 375 | cheeseburger 154',
  ],
  ['EG', 'كشري، مكملتش المكرونة، تشيز برجر وسبت نص العيش', 'eg-koshary 374 | cheeseburger 154'],
  ['GB', "churros and sour cherries, didn't finish the sour cherries", 'churros 80 | cherries-sour 39'],
  ['EG', 'سجق بلدي وجمبري مشوي وكلت نص السجق بلدي بس', 'sausage-beef 53 | shrimp-grilled 150'],
  // a weight behind a name that joins several foods
  [
    'GB',
    'potato and leek soup, 200 grams\nbeef noodles with soy sauce (200g)',
    'potato-soup 200 | beef-noodles 200',
  ],
  ['EG', 'ابني ساب لحمة فكلته', 'beef-boiled 150'],
  // what a dish was made of, and what lay on a plate
  ['GB', 'vegetable soup made with 2 carrots and a leek and a roll', 'eg-vegetable-soup 300 | bread-fino 50'],
  ['GB', 'mixed grill: chop, sausage, egg', 'lamb-chops 60 | sausage-beef-thick 110 | egg-hard-boiled 50'],
  [
    'GB',
    'pasta with tomato sauce, 80g uncooked\nmushrooms (handful)',
    'pasta-dry 80 | tomato-sauce 80 | mushroom-cooked 78',
  ],
  ['EG', 'كبدة ومخ وسجق نص كيلو مشكل', 'beef-liver-fried 167 | brain-fried 167 | sausage-beef 167'],
  [
    'EG',
    'اكلت كبدة وسجق مشكل ٣٠٠ جم ورغيفين عيش',
    'beef-liver-fried 150 | sausage-beef 150 | bread-baladi 180',
  ],
  ['EG', 'شوربة خضار فيها ٢ جزر وبطاطساية', 'eg-vegetable-soup 300'],
  // what it holds, and what was weighed besides
  ['GB', 'salmon fillet 130 g 25 g protein', 'salmon-grilled 130'],
  ['GB', '75g dry spaghetti', 'pasta-dry 75'],
  ['GB', 'greek yogurt 20g protein\n50g oats 30g protein', 'yogurt-greek 150 | oats 50 | whey-protein 30'],
  ['GB', 'soup, weighed 70kg today', 'eg-vegetable-soup 300'],
  // what a bracket and a bread are of
  ['GB', 'chicken 130 g, rice 250 g (ate half)', 'chicken-breast-grilled 130 | eg-white-rice 125'],
  ['GB', 'peanut butter sandwich on brown bread, 2 slices', 'peanut-butter 32 | bread-toast-brown 64'],
  ['GB', 'two pints of cider', '? two pints of cider'],
  // what there was to eat, and what of it somebody had
  ['EG', 'الغدا كان محشي كوسة وفراخ ورز، كلت ٤ كوسة بس', 'eg-mahshi-zucchini 340'],
  ['EG', 'الغدا كان رز وفراخ، وكلت موزة', 'eg-white-rice 200 | chicken-breast-grilled 150 | banana 118'],
  ['GB', 'menu was soup, steak and cake but i only had the steak', 'beef-sirloin 170'],
  // one weight behind a plate, and one behind a food
  ['GB', 'fried rice with egg and peas 250 g', 'egg-fried-rice 189 | peas-boiled 61'],
  // so many cups, each with its own
  [
    'GB',
    'coffee with 2 sugars and 50 ml milk, x3',
    'coffee-americano 720 | sugar-white 30 | milk-full-cream 156',
  ],
  ['GB', 'a spoon of sugar in each of 3 teas', 'tea-plain 600 | sugar-white 15'],
  // what came in place of another
  ['GB', 'burger and fries, swapped the fries for a salad', 'beef-burger 170 | eg-salad-baladi 120'],
  // so many of several kinds, and what is eaten beside them
  [
    'EG',
    '٣ سندوتشات فول وطعمية وبطاطس\n٤ سندوتشات كبدة وسجق',
    'eg-sandwich-ful 150 | eg-sandwich-taameya 160 | eg-sandwich-potato 150 | eg-sandwich-kebda 290 | eg-sandwich-sogo2 300',
  ],
  [
    'EG',
    '٢ برجر وبطاطس، ٣ سندوتشات فول وبيضة',
    'beef-burger 340 | eg-fries 130 | eg-sandwich-ful 450 | egg-hard-boiled 50',
  ],
  [
    'GB',
    '3 sandwiches: cheese, tuna and egg',
    'eg-sandwich-white-cheese 120 | tuna-mayo-sandwich 180 | eg-sandwich-egg 145',
  ],
  // bare numbers are grams of what nobody counts
  [
    'EG',
    'رز 100 جم زيت 5 فراخ 150، جبنة ٣٠',
    'eg-white-rice 100 | oil-sunflower 5 | chicken-breast-grilled 150 | cheese-white-full-fat 30',
  ],
  ['EG', 'فراخ 200 جم رز 150 خيار 50', 'chicken-breast-grilled 200 | eg-white-rice 150 | cucumber 50'],
  ['GB', 'eggs 2 toast 3 butter 10', 'egg-hard-boiled 100 | bread-toast-white 84 | butter-unsalted 10'],
  // what was weighed dry, wherever it is said
  ['EG', 'مكرونة اسباجتي ٨٠ جرام ناشفة، رز ١٠٠ جم ني', 'pasta-dry 80 | rice-white-dry 100'],
  ['GB', 'spaghetti 100g uncooked', 'pasta-dry 100'],
  // three of them, and no third
  ['EG', 'تلت قراص طعمية وتلت ترغفة، تلت رغيف', 'eg-taameya 75 | bread-baladi 270 | bread-baladi 30'],
  ['EG', '٢ نسكافيه ٣في١', 'coffee-three-in-one 440'],
  // who says first what they didn't eat, and who had more of the same
  ['EG', 'ماكلتش عيش ولا رز كلت جبنة وخيار', 'cheese-white-full-fat 45 | cucumber 100'],
  ['GB', "didn't eat bread, had soup", 'eg-vegetable-soup 300'],
  [
    'EG',
    'طبق مسقعة وبعدها طبق تاني، ٦ صوابع محشي ورجعت خدت ٤ كمان',
    'eg-mesakaa-meat 560 | eg-mahshi-vine 180',
  ],
  ['GB', 'ate 3 cookies then 2 more\nrice, had seconds', 'cookies-chocolate-chip 100 | eg-white-rice 400'],
  // a space that was left out, and a misspelt tea that is a seed
  [
    'EG',
    '٢٠٠ جم صدورفراخ ورزبلبن، كيتكات',
    'chicken-breast-grilled 200 | eg-rice-pudding 180 | chocolate-wafer-bar 41',
  ],
  ['EG', 'لبن ومعلقة شيا، كوباية شيا بلبن', 'milk-full-cream 245 | chia-seeds 12 | tea-milk-plain 200'],
  // a little of what has no single one, and of what goes into a cup
  [
    'EG',
    'حبة سوداني، قهوة بشوية لبن',
    'peanuts-roasted-salted 30 | coffee-americano 240 | milk-full-cream 50',
  ],
  ['EG', '٢ شاي كل واحد بلبن ومعلقة سكر', 'tea-plain 400 | milk-full-cream 100 | sugar-white 10'],
  ['GB', 'shared a large dominos with my wife, had 3 slices', 'pizza-margherita 357'],
  // what stands before a colon and is eaten too
  [
    'GB',
    'toast: butter and jam, dinner: soup',
    'bread-toast-white 28 | butter-unsalted 10 | jam 20 | eg-vegetable-soup 300',
  ],
  // what is still there
  ['EG', 'كشري ونصه لسه في التلاجة، بيتزا وفاضل نصها', 'eg-koshary 200 | pizza-margherita 240'],
  ['GB', 'a fifth of a 500g lasagne, an eighth of a cake', 'lasagna-beef 100 | eg-orange-cake 70'],
  // a juice of two is one glass, and two meals are none of the first
  ['EG', 'عصير جزر وبرتقال فريش', 'juice-carrot 250'],
  ['EG', 'اكلت وجبتين النهارده كشري وزبادي', 'eg-koshary 400 | yogurt-full-cream 125'],
  [
    'EG',
    '٢٥٠ جم فراخ قبل الطبخ، رغيف بالزبدة',
    'chicken-breast-fillet-raw 250 | bread-baladi 90 | butter-unsalted 10',
  ],
  // a whole number with a fraction, and how many behind a bracket
  ['GB', '2 1/2 slices of pizza, 1 and 1/2 bananas', 'pizza-margherita 263 | banana 177'],
  ['EG', '٢ ونص كوباية لبن', 'milk-full-cream 613'],
  ['GB', 'toast (brown) x3 with butter', 'bread-toast-brown 96 | butter-unsalted 15'],
  // how the eggs were made, told last, and of which some were white
  ['GB', '2 eggs, 1 tbsp olive oil, scrambled', 'egg-scrambled 120 | oil-olive 14'],
  ['EG', '٣ بيض منهم ٢ بياض بس', 'egg-hard-boiled 50 | egg-white-boiled 66'],
  [
    'GB',
    'one slice of toast with avocado, the other with jam',
    'bread-toast-white 28 | avocado 75 | bread-toast-white 28 | jam 20',
  ],
  [
    'GB',
    'two scoops of mint choc chip, a whole pack of biscuits',
    'ice-cream-chocolate 130 | biscuit-tea 250',
  ],
  // a patty has no bread of its own, a joint is no slice, and a fish is named by its kind
  [
    'EG',
    'برجر بلدي قرصين مع فينو، نص فخدة ضاني',
    'beef-burger-patty 200 | bread-fino 50 | lamb-leg-roast 150',
  ],
  ['EG', 'سمك ماكريل نص سمكة', 'mackerel-grilled 85'],
  ['GB', 'cauliflower cheese, side portion', 'eg-cauliflower-cheese 220'],
  // where it was bought is no second meal, and a bitter is no butter
  ['EG', 'فطيرة تفاح ماكدونالدز، كلت كنتاكي', 'apple-pie 130 | fried-chicken-pieces 170'],
  [
    'GB',
    'a pint of bitter, spinach omelette, pizza, half left',
    'egg-omelette 110 | spinach-boiled 50 | pizza-margherita 129 | ? a pint of bitter',
  ],
  // one food in a bracket, and what a drink tastes of
  [
    'GB',
    'latte (almond milk), cereal (oat milk)',
    'coffee-espresso 30 | milk-almond 270 | corn-flakes 30 | milk-oat 150',
  ],
  ['GB', 'iced coffee, oat milk and vanilla', 'coffee-espresso 30 | milk-oat 330'],
  ['EG', 'نص كوباية عدس جاف، جبنة لبنة', 'lentils-red-dry 96 | labneh 60'],
  // half of what is bought whole, and who ate it too
  ['EG', 'كلت نص الفرخة، كلت ربع البطيخة', 'eg-chicken-grilled 300 | watermelon 750'],
  ['EG', 'سبت نص البيتزا وكلت النص', 'pizza-margherita 240'],
  ['EG', 'نص كيلو كباب كلته مع مراتي', 'eg-kebab-grilled 250'],
  ['EG', 'مكرونة قلم بصوص طماطم ١٥٠ جم', 'eg-pasta-red 150'],
  [
    'GB',
    '50 ml milk and 50g flour made into pancakes, 3 squares of lindt',
    'milk-full-cream 52 | flour-white 50 | chocolate-dark 24',
  ],
  // a fruit beside what tastes of nothing is eaten too
  ['EG', 'زبادي يوناني وموز، زبادي فراولة وموز', 'yogurt-greek 150 | banana 118 | yogurt-fruit 125'],
  ['EG', 'koshary w bebsi diet, شربت حاجة ساقعة', 'eg-koshary 400 | cola-diet 330 | cola 330'],
  // an hour, and no kilo of it
  ['GB', 'around 7 steak, about 9 eggs', 'beef-sirloin 170 | egg-hard-boiled 450'],
  // what was had of several things, and what was in a dish anyway
  ['GB', 'pizza, wings and fries, ate 2 slices and the fries', 'pizza-margherita 210 | fries-restaurant 115'],
  ['EG', 'فول وطعمية وبيض وعيش، كلت الفول وبيضة', 'eg-ful-oil-lemon 200 | egg-hard-boiled 50'],
  [
    'GB',
    '2 eggs and toast, had eggs and rice',
    'egg-hard-boiled 100 | bread-toast-white 28 | egg-hard-boiled 100 | eg-white-rice 200',
  ],
  ['GB', 'noodle soup, finished the noodles', 'chicken-noodle-soup 250'],
  ['EG', 'محشي وبط كلت من كله شوية', 'eg-mahshi-mixed 150 | duck-roast-skin 90'],
  // a kilo with the family is shared by all of them
  ['EG', 'نص كيلو لحمه مع مراتي وعيالي ٢', 'beef-boiled 125'],
  ['EG', 'طرب نص كيلو مع ٣ اصحابي', 'eg-tarb 125'],
  ['EG', 'نص كيلو كباب وكفته مع 2 صحبي', 'eg-mixed-grill 167'],
  // what was left out is neither the food of an amount nor all that follows
  ['GB', 'chicken breast, no skin, 6 oz, bean burger no bun', 'chicken-breast-grilled 170 | veggie-patty 85'],
  ['EG', 'مسقعة من غير لحمة ورغيفين', 'eg-mesakaa-plain 250 | bread-baladi 180'],
  ['EG', 'نص دستة بيض مسلوق رميت صفار ٤', 'egg-hard-boiled 100 | egg-white-boiled 132'],
  // bread with a plate of stew, a cake with its ice cream, half of what has two things in it
  ['SD', 'كسرة بملاح ويكة', 'sd-kisra 135 | sd-mullah-tagalia 250'],
  [
    'EG',
    'كيكه شوكولاته بالايس كريم، نص بيتزا سجق وجبنة',
    'chocolate-cake-slice 115 | ice-cream-vanilla 65 | pizza-beef-sausage 240',
  ],
  // two of a large pizza are slices, and a large plate has no large pieces
  ['EG', 'بيتزا لارج اكلت ٢', 'pizza-margherita 238'],
  ['EG', 'طبق كفتة كبير كلت منه ٣', 'eg-kofta-grilled 135'],
  ['GB', 'tea with milk, 4 cups', 'tea-milk-plain 800'],
  ['EG', 'اليوم ٣ بيضات في الدور ٢', 'egg-hard-boiled 150'],
  ['GB', 'day 3 of my diet: a can of diet coke', 'cola-diet 330'],
  // where somebody is from says nothing of a dessert
  ['KW', 'كباب كويتي', 'eg-kebab-grilled 200'],
  // how many there were, told last, and a loaf of what is usually eaten by the half
  [
    'EG',
    'ورق عنب 12 واحدة، حمام محشي فريك فردين، عيش شمسي رغيف',
    'eg-mahshi-vine 216 | eg-pigeon-stuffed-freekeh 440 | eg-shamsi-bread 150',
  ],
  ['EG', 'رغيفين حواوشي لا رغيف واحد بس', 'eg-hawawshi 240'],
  // whoever shared it, with nobody knows whom
  [
    'GB',
    'chicken curry, shared a naan\nshared a pizza between 3',
    'chicken-curry 250 | butter-naan 60 | pizza-margherita 160',
  ],
  // who made it is no second food, and neither is its own sugar
  ['EG', 'زبادي يوناني جهينة، عصير ليمون بالنعناع محلى', 'yogurt-greek 150 | lev-lemon-mint-drink 250'],
  // a spoon of coffee in a milk is no cup
  ['EG', 'كوباية لبن خالي الدسم ومعلقة نسكافيه', 'milk-skimmed 245 | coffee-instant-black 2'],
  [
    'GB',
    'sugar free squash, skinny flat white',
    'squash-no-sugar 250 | coffee-espresso 30 | milk-skimmed 150',
  ],
  [
    'GB',
    'tuna mayo jacket, pasta pesto',
    'potato-baked 173 | tuna-mayonnaise 120 | pasta-cooked 200 | pesto 30',
  ],
  ['SA', 'شاورما لحم صحن، بطاطستين', 'lev-shawarma-beef-meal 350 | potato-boiled 270'],
  // boiled is not fried, and potatoes beside meat have no second one with them
  ['EG', 'بطاطس مسلوقة بالزيت', 'potato-boiled 175 | oil-sunflower 14'],
  ['EG', 'كفتة وبطاطس صينية', 'eg-kofta-grilled 150 | eg-potato-tray-plain 280'],
  // what was thrown away
  ['EG', 'برجر ورميت العيش', 'beef-burger-patty 100'],
  ['GB', 'burger and fries, threw the fries away', 'beef-burger 170'],
  // a meal has the fries that are told, and the bread its slices
  [
    'EG',
    'وجبة ماك تشيكن بطاطس وكولا زيرو، سندوتش جبنة فيتا',
    'crispy-chicken-burger-plain 190 | eg-fries 130 | cola-diet 330 | eg-sandwich-white-cheese 120',
  ],
  ['GB', '2 slices marmite toast n 2 eggs', 'bread-toast-white 56 | yeast-extract 6 | egg-hard-boiled 100'],
  ['EG', '2 beyda ma2leya w gebna beida', 'egg-fried-oil 110 | cheese-white-full-fat 45'],
  // three oranges are one glass, and a packet of pasta isn't cooked yet
  [
    'EG',
    'عصير برتقان طبيعي من ٣ برتقانات، نص كيس مكرونة، بيضة بملح وفلفل',
    'juice-orange 215 | pasta-dry 200 | egg-hard-boiled 50 | salt 3',
  ],
  [
    'GB',
    'orange juice made from 3 oranges, bottle of diet coke\ncappuccino with oat',
    'juice-orange 250 | cola-diet 500 | coffee-espresso 30 | milk-oat 210',
  ],
  [
    'GB',
    '2 pieces of kfc, spinach and ricotta cannelloni\nbag of popcorn sweet and salty 100g, 2 chicken fajitas',
    'fried-chicken-pieces 170 | vegetable-lasagna 300 | popcorn-oil 100 | chicken-fajita-sandwich 360',
  ],
  // three quarters of a pizza are no slices
  ['GB', 'a pizza, ate 3/4\nwalkers grab bag', 'pizza-margherita 360 | crisps 45'],
  ['GB', 'large pizza ate 2', 'pizza-margherita 238'],
  ['GB', 'two biscuits with my tea, ended up having four', 'biscuit-tea 32 | tea-plain 200'],
  ['GB', 'curry with rice, half portion', 'chicken-curry 125 | eg-white-rice 100'],
  ['EG', 'ساندوتشين جبنة مثلثات، كوباية مانجو سموذي', 'eg-sandwich-white-cheese 240 | berry-smoothie 350'],
  [
    'GB',
    'scrambled tofu on toast, half of a family size lasagne for 4',
    'tofu 100 | bread-toast-white 28 | lasagna-beef 600',
  ],
  // who ate how much, as it is told at a table
  ['EG', 'اكلنا ٥ افراد صينية مكرونة بشاميل', 'eg-bechamel-pasta 300'],
  ['EG', 'نص اللي باكله عادة من الرز', 'eg-white-rice 100'],
  [
    'EG',
    'اكلت ٤ بسكوتات وبعدين رجعت اكلت ٣، ساندوتش ونص جبنة',
    'biscuit-tea 56 | eg-sandwich-white-cheese 180',
  ],
  ['EG', 'nos kilo kofta 3ala 4 afrad w 2 m3la2 roz', 'eg-kofta-grilled 125 | eg-white-rice 50'],
  [
    'GB',
    "pasta, didn't finish it, maybe 2/3\nsteak 8oz, left about 2oz\nchicken wrap but left the last quarter\nsmall coke 250",
    'eg-pasta-red 168 | beef-sirloin 170 | grilled-chicken-wrap 158 | cola 250',
  ],
  // what it was made into, and where it was bought
  ['EG', 'نص كيلو لحمة مفرومة عملتها كفتة أكلت منها ٤ صوابع', 'eg-kofta-grilled 180'],
  [
    'EG',
    'طلبت من كنتاكي وجبة ٣ قطع مع بطاطس، شوكولاتة بار كيت كات',
    'fried-chicken-pieces 255 | eg-fries 130 | chocolate-wafer-bar 41',
  ],
  [
    'GB',
    'dominos pepperoni 3 slices, egg mcmuffin no cheese',
    'pizza-beef-pepperoni 330 | english-muffin 57 | egg-fried-oil 55',
  ],
  ['EG', 'بيضتين بياض بس، لحمة مشوية ع الفحم ٣ حتت', 'egg-white-boiled 66 | eg-kebab-grilled 270'],
  ['EG', 'برجر فراخ مشوي بدون عيش', 'chicken-breast-grilled 150'],
  ['EG', 'لبن بالشوفان، شيبسي حجم عائلي اتقسم على ٣', 'milk-full-cream 245 | oats 40 | crisps 50'],
  [
    'GB',
    'roast chicken dinner no potatoes',
    'chicken-roast-skin 150 | mixed-vegetables-boiled 120 | beef-gravy 60',
  ],
  // who had how much of what stood there, in whatever words
  ['EG', 'كشري وسبت حوالي ربعه', 'eg-koshary 300'],
  ['EG', 'طبق كشري كبير بس مقدرتش اخلصه اكلت تلتينه', 'eg-koshary 360'],
  // one's own fries of a meal, and one's own slices of what was there for several
  [
    'EG',
    'big mac meal, only had half the fries, coke zero',
    'double-decker-burger 215 | fries-restaurant 58 | cola-diet 330',
  ],
  ['EG', 'طلبنا بيتزا كبيرة انا وتلاتة صحابي كل واحد خد شريحتين', 'pizza-margherita 238'],
  ['EG', 'my mum made a tray of moussaka and I ate a quarter', 'eg-mesakaa-meat 280'],
  // half of a large bird, and one cut and a half
  ['EG', 'الفرخة كانت كبيرة كلت ربعها، صدر ونص فراخ', 'eg-chicken-grilled 203 | chicken-breast-grilled 225'],
  // what somebody else left, and what one couldn't refuse
  ['EG', 'ابني ساب نص السندوتش بتاعه فاكلته، كان جبنة', 'eg-sandwich-white-cheese 60'],
  ['EG', 'ماقدرتش اقول لا على البسبوسة', 'eg-basbousa 80'],
  // a whole onion is in no soup, and the half of the bread isn't the cheese's
  [
    'EG',
    'شوربة عدس ومعاها بصلة، شوربة كوسة وجزر',
    'eg-lentil-soup 300 | onion-raw 110 | eg-vegetable-soup 300',
  ],
  [
    'EG',
    'رغيف ونص بجبنة، حتة عيش قد كف الايد',
    'bread-baladi 135 | cheese-white-full-fat 68 | bread-baladi 25',
  ],
  [
    'EG',
    'فصين برتقال، ١٠ بطاطس محمرة، سن توم، قلب خس',
    'orange 26 | eg-fries 70 | garlic 3 | lettuce-romaine 60',
  ],
  ['EG', 'strip of dark chocolate, 3 baby carrots', 'chocolate-dark 25 | carrot 30'],
  [
    'EG',
    'صدر دجاج مع بطاطا مسلوقة، بطاطا مشوية',
    'chicken-breast-grilled 150 | potato-boiled 175 | sweet-potato-baked 200',
  ],
  // what one only thought of, was told to eat, was offered or never eats
  ['EG', 'فكرت اكل بيتزا وبعدين كلت زبادي', 'yogurt-full-cream 125'],
  ['EG', 'الدكتور قالي اكل خضار كلت خيارتين', 'cucumber 200'],
  ['EG', 'طبق محشي كرنب كلت ٦ صوابع وقلت لا للفراخ', 'eg-mahshi-cabbage 180'],
  ['EG', 'مبحبش الفول كلت بيض', 'egg-hard-boiled 100'],
  ['EG', 'dont like fish but had some salmon', 'salmon-grilled 135'],
  ['EG', 'kids didnt finish their fish fingers so I ended up with three', 'fish-fingers 84'],
  // what is in a few spoons, and as large as an egg
  [
    'EG',
    'كينوا بالخضار ٥ معالق، جبنة قد البيضة',
    'quinoa-cooked 125 | mixed-vegetables-boiled 75 | cheese-white-full-fat 50',
  ],
  ['EG', 'half an omelette, couple of meatballs', 'egg-omelette 55 | meatballs-tomato-sauce 80'],
  ['EG', 'نص سندوتش جبنة ولانشون', 'eg-sandwich-white-cheese 60 | luncheon-beef 15'],
  // hours, whatever measure follows
  [
    'EG',
    'الساعه ١٠ كوبايه شاي والساعه ٢ تفاحة وعلى ٨ زبادي',
    'tea-plain 200 | apple 165 | yogurt-full-cream 125',
  ],
  ['EG', 'at 8 cup of tea, at 2 slices of toast', 'tea-plain 200 | bread-toast-white 56'],
  ['EG', 'جبنة على ٨ توست', 'cheese-white-full-fat 45 | bread-toast-white 224'],
  // a name of several words that name other foods by themselves
  [
    'EG',
    'Breaded chicken strips، لحمة صويا، boiled pasta (macaroni)',
    'chicken-strips 105 | eg-soy-mince 200 | pasta-cooked 200',
  ],
  // halves of what is sold or grown larger than one eats
  [
    'EG',
    'نص كرنبة، نص كيس توست، عصير ٤ برتقالات',
    'cabbage-boiled 450 | bread-toast-white 250 | juice-orange 285',
  ],
  ['EG', '٦ قطع سوشي وصاحبتي خدت منهم ٢', 'sushi-salmon-roll 120'],
  ['EG', 'طبق سلطة وطبق رز، الرز خليته لبابا', 'eg-salad-baladi 120'],
  ['EG', 'شوربة عدس طبقين بس التاني مكملتوش', 'eg-lentil-soup 450'],
  ['EG', 'حواوشي اتنين، واحد ليا وواحد لاخويا', 'eg-hawawshi 240'],
  ['EG', 'تقاسمنا كبسة دجاج انا وصديقي', 'sa-kabsa-chicken 200'],
  ['EG', 'معايا ٣ سندوتشات فول كلت اتنين والتالت في الشنطة', 'eg-sandwich-ful 300'],
  ['GB', 'a large pizza, my husband had most of it, I had 2 slices', 'pizza-margherita 238'],
  ['GB', 'chicken curry and rice, barely touched the rice', 'chicken-curry 250 | eg-white-rice 40'],
  ['GB', 'burger and fries, my son nicked half my fries', 'beef-burger 170 | fries-restaurant 58'],
  ['GB', 'three boiled eggs, one of which went to the dog', 'egg-hard-boiled 100'],
  ['GB', 'half a tub of ice cream, my wife had the other half', 'ice-cream-vanilla 175'],
  ['GB', "4 pancakes, couldn't finish the last one", 'pancakes-plain 175'],
  ['GB', 'bowl of soup and then half a bowl more', 'eg-vegetable-soup 450'],
  ['GB', 'steak and fries, ate the steak and half the fries', 'beef-sirloin 170 | fries-restaurant 58'],
  ['GB', 'a whole rotisserie chicken between me and my flatmate', 'chicken-roast-skin 300'],
  ['GB', "spaghetti bolognese, couldn't finish it, left about a third", 'spaghetti-bolognese 233'],
  ['GB', 'burrito bowl, half for lunch and the rest for dinner', 'chicken-burrito-bowl 450'],
  ['EG', 'حلة محشي خدت منها خمس ورقات، خس ٤ ورقات', 'eg-mahshi-vine 90 | lettuce-romaine 60'],
  ['EG', 'قسمت الفرخة مع اخويا ومراته', 'eg-chicken-grilled 200'],
  ['EG', 'قسمت البيتزا ٨ وكلت ٢', 'pizza-margherita 120'],
  [
    'EG',
    'رز ولحمة بس اللحمة كانت حتة صغيرة، فطيرة سكر ولبن',
    'eg-white-rice 200 | beef-boiled 53 | eg-feteer-sweet 180',
  ],
  ['GB', 'large fries, the kids demolished most', 'fries-restaurant 39'],
  ['GB', '6 wings, well more like 8', 'chicken-wings-grilled 280'],
  ['EG', 'konafa with cream small piece', 'eg-konafa-cream 77'],
  // what is told without a part of it is a food of its own
  ['EG', 'ترمس وحلبة خضرا، كريب جبنة', 'lupin-boiled 83 | fenugreek-fresh 40 | eg-crepe-cheese 280'],
  ['EG', '٣ سمبوسك خضار، عصير مانجا من غير سكر', 'eg-sambousek-vegetable 90 | juice-mango-plain 250'],
  [
    'EG',
    'جبنة بيضا قليلة الدسم، مكرونة بشاميل من غير لحمة',
    'cheese-white-light 45 | eg-bechamel-pasta-plain 300',
  ],
  // who drank a spice had a cup of it, and who had no time to eat had nothing
  [
    'EG',
    'فتة لحمة وشربت بعدها قرفة، شوفان بقرفة',
    'eg-fatta-meat 400 | herbal-tea 200 | oats 40 | cinnamon 3',
  ],
  ['EG', 'ما لحقتش افطر، رجعت من الشغل كلت كشري', 'eg-koshary 400'],
  // what was in a sandwich is told behind it
  ['EG', 'كلت نص الساندوتش بس، كان جبنة رومي', 'eg-sandwich-roumy 48'],
  ['EG', 'half the burger, it was chicken', 'crispy-chicken-burger-plain 95'],
  ['GB', 'ate half the sandwich, it was tuna', 'tuna-mayo-sandwich 90'],
  ['GB', 'pasta with red sauce\ncoke, can', 'eg-pasta-red 250 | cola 330'],
  // names of everyday words, what was taken out of a dish, and what came of something dry
  ['EG', 'عيش وعبور لاند\nجوز البرازيل', 'bread-baladi 90 | cheese-white-full-fat 45 | brazil-nuts 28'],
  ['EG', 'half and half', 'half-and-half 30'],
  [
    'EG',
    '٣ قرص بالعجوة، كريب سجق، كنتاكي حار',
    'eg-date-buns 210 | eg-crepe-mix 350 | fried-chicken-pieces 170',
  ],
  ['EG', 'فطيرة مشلتتة ربعها، فطيرة سجق كاملة', 'eg-feteer-meshaltet 150 | eg-feteer-savory 520'],
  ['EG', 'كباب وكفتة نص كيلو قسمناه سوا', 'eg-mixed-grill 250'],
  ['EG', 'محشي وبطة بس أكلت شوية صغيرين', 'eg-mahshi-mixed 150 | duck-roast-skin 90'],
  ['EG', 'صينية بطاطس بالفراخ وأكلت منها ربع فرخة وحتتين بطاطس', 'eg-chicken-grilled 150 | potato-boiled 90'],
  ['EG', 'a cup of rice uncooked made 3 cups, I ate one', 'eg-white-rice 165'],
  ['EG', 'كوباية رز ناشف عملت ٣ كوبايات كلت واحدة', 'eg-white-rice 165'],
  ['GB', 'kids left half their fish fingers so I had 4 of them', 'fish-fingers 112'],
  ['EG', 'my mother in law made koshary, I had a small plate and no dessert', 'eg-koshary 280'],
  ['EG', 'kobaya w nos laban', 'milk-full-cream 368'],
  // what was weighed raw, a part of what was served, and little of it
  [
    'EG',
    'ساندوتش شاورما لحمة وبطاطس صغيرة، مولتو ميني',
    'eg-sandwich-shawarma-beef 210 | eg-fries 90 | croissant-packaged-chocolate 18',
  ],
  ['EG', '٢٠٠ جم فراخ قبل الطبخ، سمك ١٥٠ جم قبل الشوي', 'chicken-breast-fillet-raw 200 | tilapia-raw 150'],
  ['EG', 'نص الجمبري، نص محشي، رز قليل', 'shrimp-grilled 75 | eg-mahshi-mixed 150 | eg-white-rice 100'],
  ['SA', 'مئتي غرام رز', 'eg-white-rice 200'],
  ['LB', 'صحن تبولة ونص صحن حمص', 'lev-tabbouleh 150 | lev-hummus-tahini 90'],
  [
    'EG',
    '2 lettuce leaves\nhalf a loaf of bran bread\n2 lemons',
    'lettuce-romaine 30 | bread-sen 40 | lime 80',
  ],
  ['GB', 'broke my fast with three dates, a third of the diet coke', 'dates 27 | cola-diet 110'],
  ['EG', 'تمن بسبوسة، ٥ صوابع كنافة', 'eg-basbousa 125 | eg-konafa-nuts 200'],
  ['EG', 'got a kofta sandwich on the way home, no sauce', 'eg-sandwich-kofta 185'],
  // half of what is sold whole, what is eaten with a part, and where it was eaten
  ['EG', 'بطة نصها، دجاج مشوي (ربع)', 'duck-roast-skin 360 | eg-chicken-grilled 150'],
  ['EG', 'طبق مسقعة اكلت نصه بعيش', 'eg-mesakaa-meat 140 | bread-baladi 90'],
  ['EG', 'رحت عند خالتي كلت كشري', 'eg-koshary 400'],
  ['EG', 'ماكلتش طول اليوم غير موزة وقهوة', 'banana 118 | coffee-turkish-medium 70'],
  ['GB', 'four falafels, I only managed three of the falafels', 'eg-taameya 75'],
  ['EG', 'وجبة ربع فرخة', 'eg-chicken-grilled 150'],
  ['EG', 'لحمة جملي مشوية، قطايفة، بامية بالموزة', 'camel-meat 150 | eg-qatayef-nuts 45 | eg-bamia-meat 260'],
  ['EG', 'تناولت طبقا صغيرا من الأرز', 'eg-white-rice 130'],
  ['EG', 'ملوخية ورز وفراخ، اكلت طبق ملوخية ونص طبق رز وسبت الفراخ', 'eg-molokhia 250 | eg-white-rice 100'],
  ['GB', 'half a mango and a quarter of a melon', 'mango 100 | cantaloupe 138'],
  ['GB', 'fish pie, quarter of the dish', 'fish-pie 300'],
  // what a weight behind a food is of, and one of what comes in several
  [
    'EG',
    'كبدة فراخ بالرمان ١٠٠ جرام، رز بسمنة ١٠ جرام',
    'chicken-liver-fried 100 | pomegranate 87 | eg-white-rice 200 | ghee-baladi 10',
  ],
  [
    'EG',
    'ينسون وفايشة، بسلة بالرز من غير لحمة',
    'herbal-tea 200 | eg-fayesh 20 | eg-peas-plain 250 | eg-white-rice 200',
  ],
  // the animal, the flavour and the measure that belong to a food
  [
    'EG',
    'لحمة ضاني مسلوقة، ضاني مشوي، باميه باللحمة الضاني',
    'lamb-boiled 150 | lamb-shoulder 150 | eg-bamia-meat 260',
  ],
  ['EG', 'قطعة دجاج بلا جلد، سلطة سيزر من غير كروتون', 'chicken-boiled-skinless 150 | caesar-salad 200'],
  ['GB', '2 scoops of mango ice cream, can of chickpeas', 'ice-cream-vanilla 130 | chickpeas-canned 240'],
  ['GB', '3 egg whites 1 whole egg scrambled', 'egg-white-boiled 99 | egg-scrambled 60'],
  ['GB', 'rice, bit bland, a tiny slice of cake', 'eg-white-rice 200 | eg-orange-cake 49'],
  // how things were before somebody ate is no food, and an unknown dish still is
  ['EG', 'الزحمة موت وكلت فول، الجو نار وشربت كولا', 'eg-ful-oil-lemon 200 | cola 330'],
  ['EG', 'الزرزور مشوي وكلت عيش', 'bread-baladi 90 | ? الزرزور مشوي'],
  [
    'GB',
    'kids were screaming so dinner was a bowl of cereal, the dog was barking and I had toast',
    'corn-flakes 45 | bread-toast-white 28',
  ],
  ['EG', 'ما لحقتش آكل غير علبة زبادي', 'yogurt-full-cream 125'],
  ['EG', 'نزلت اتمشى وجبت عيش وكلت نص رغيف', 'bread-baladi 45'],
  ['EG', 'قليت زرزور وكلت عيش', 'bread-baladi 90 | ? قليت زرزور'],
  ['GB', 'the zorgle was amazing and I had tea', 'tea-plain 200 | ? the zorgle was amazing'],
  ['EG', 'الزرزور جميل وشربت شاي', 'tea-plain 200 | ? الزرزور جميل'],
  ['EG', 'حماتي عاملة رز ومحشي وبط، كلت محشي وحتة بط', 'eg-mahshi-mixed 300 | duck-roast-skin 100'],
  ['GB', 'my nan made soup, had two bowls', 'eg-vegetable-soup 600'],
  // parts of one, and kinds of several
  ['EG', 'نص صدر فراخ بانيه، نص فرخة بانيه', 'eg-chicken-pane 55 | eg-chicken-pane 250'],
  [
    'EG',
    'تلات اربع طبق رز، تلات اربع معالق رز، ثلثي كوب حليب',
    'eg-white-rice 150 | eg-white-rice 88 | milk-full-cream 163',
  ],
  [
    'EG',
    '٣ سندوتشات: فول، طعمية، بطاطس',
    'eg-sandwich-ful 150 | eg-sandwich-taameya 160 | eg-sandwich-potato 150',
  ],
  ['EG', 'سندوتشين: كبدة وسجق', 'eg-sandwich-kebda 145 | eg-sandwich-sogo2 150'],
  ['EG', 'الصبح ٣ بيضات، الضهر ٢', 'egg-hard-boiled 150 | egg-hard-boiled 100'],
  // what is told of its own weight or making weighs so
  ['GB', 'salad with 2 tomatoes and a cucumber', 'tomato 246 | cucumber 100'],
  ['GB', 'cheese toastie made with 30g cheddar', 'grilled-cheese-sandwich 116'],
  ['EG', 'ma3la2t tahina 3ala el kofta', 'tahini 15 | eg-kofta-grilled 150'],
  ['GB', 'whole roast chicken between 3, roast chicken', 'chicken-roast-skin 200 | chicken-roast-skin 150'],
  ['EG', 'توستتين بجبنة رومي', 'bread-toast-white 56 | cheese-roumy 40'],
  ['GB', 'fried rice with shrimp, about 2 cups', 'egg-fried-rice 380 | shrimp-grilled 150'],
  ['GB', 'half a cup of yogurt with honey', 'eg-yogurt-honey 120'],
  ['EG', 'ملوخية ناشفة، 50 جم ملوخية ناشفة', 'eg-molokhia 250 | molokhia-raw 50'],
])('takes words for what they mean in %s', (country, meal, found) => {
  expect(readIn(country, meal)).toBe(found);
});

it.each([
  // half of what one eats, where one of it is small; half a kilo is said
  ['نص جمبري مشوي، نص سمبوسك، نص سمبوسكة', 'shrimp-grilled 75 | eg-sambousek 45 | eg-sambousek 15'],
  [
    'نص حلاوة، نص لب أبيض، half of the samosas',
    'halawa-plain 15 | pumpkin-seeds-roasted 13 | indian-samosa 60',
  ],
  // birds are halved, and neither their gizzards nor nuggets
  [
    'نص ناجتس فراخ، نص قوانص، نص فراخ كرسبي',
    'chicken-nuggets 54 | chicken-gizzards 60 | eg-chicken-fried-crispy 300',
  ],
  ['2 فراخ في الفرن، فرختين مشويين', 'eg-chicken-oven 200 | eg-chicken-grilled 1200'],
  ['3 fried chicken, a whole chicken', 'fried-chicken-pieces 255 | chicken-roast-skin 600'],
  // a piece is none of a whole head
  ['حتة خس، حتة قرنبيط مسلوق، حتة رنجة', 'lettuce-romaine 15 | cauliflower-boiled 18 | renga 80'],
  // a plate or bowl of what is eaten by the piece or the spoon
  ['طبق جبنة رومي، طبق بلح، طبق بسلة مسلوقة', 'cheese-roumy 100 | dates 80 | peas-boiled 150'],
  [
    'a bowl of olives, a plate of nuts, half a bowl of grapes',
    'olives-green 80 | mixed-nuts-salted 60 | grapes 90',
  ],
  // cups and spoons of what doesn't fill them
  [
    'a cup of espresso, a cup of crisps, كوباية واي بروتين',
    'coffee-espresso 30 | crisps 30 | whey-protein 30',
  ],
  [
    'معلقة كاجو، معلقة كورن فليكس شوكولاتة، an ice cream',
    'cashews 9 | cereal-chocolate 2 | ice-cream-vanilla 130',
  ],
])('weighs each kind of food by what it comes in: %s', (meal, found) => {
  expect(readIn('EG', meal)).toBe(found);
});

it.each([
  ['لبان من غير سكر، كوباية حمص، زلال البيض', 'chewing-gum 2 | eg-halabessa 300 | egg-white-boiled 99'],
  ['شاي بسكر (معلقتين)، قهوة بدون', 'tea-plain 200 | sugar-white 10 | coffee-turkish-plain 70'],
  ['كسكسي بالخضار، مغات، tuna poke', 'ma-couscous-vegetables 450 | eg-moghat 200 | tuna-poke-bowl 420'],
  ['رز وكاري، مرق بطاطس', 'eg-white-rice 200 | chicken-curry 250 | eg-potato-stew-meat 260'],
])('knows foods by what people call them: %s', (meal, found) => {
  expect(readIn('EG', meal)).toBe(found);
});

it.each([
  // "~" is an amount to check: who had how much nobody can know
  [
    'أنا وجوزي بيتزا كبيرة، me and my husband had a large pizza',
    'pizza-margherita 475 ~ | pizza-margherita 475 ~',
  ],
  ['أنا وأخويا ٣ ساندوتشات كبدة', 'eg-sandwich-kebda 218 ~'],
  ['بيتزا كبيرة مع العيال', 'pizza-margherita 950 ~'],
  ['كيلو كباب مع العيلة', 'eg-kebab-grilled 500 ~'],
  // what they tell is known
  ['كشري مع صحابي', 'eg-koshary 400'],
  ['koshary shared between us two', 'eg-koshary 200'],
  ['10 nuggets, the kids ate two of them', 'chicken-nuggets 144'],
  ['بيتزا، العيال سابولي حتتين', 'pizza-margherita 210'],
  ['هو كل البيتزا وأنا كلت السلطة', 'eg-salad-baladi 120'],
  ['me and 2 mates shared a kebab and chips', 'eg-kebab-grilled 30 | eg-fries 43'],
  // some, a little of all, what was left of something: nobody says how much
  ['some chicken, leftover pizza', 'chicken-breast-grilled 150 ~ | pizza-margherita 258 ~'],
  [
    'كلت من كل صنف شوية: رز وكفتة، كشري مكملتوش',
    'eg-white-rice 100 ~ | eg-kofta-grilled 75 ~ | eg-koshary 200 ~',
  ],
  ['كلت من الفتة، نص كيلو كفتة أنا والصبي', 'eg-fatta-meat 400 ~ | eg-kofta-grilled 500 ~'],
  // sandwiches or what is in them, and more than anybody eats
  [
    '٢ سندوتش فول و٣ طعمية، وجبة شاورما ١٠٠',
    'eg-sandwich-ful 300 | eg-sandwich-taameya 480 ~ | lev-shawarma-chicken-meal 350 ~',
  ],
  // and these are sure
  [
    'حفنة عنب، ساندوتشات فول ٢، vegetable lasagne slice',
    'grapes 76 | eg-sandwich-ful 300 | vegetable-lasagna 300',
  ],
  ['شاورما من الكشك، some 3 eggs', 'eg-sandwich-shawarma-chicken 220 | egg-hard-boiled 150'],
  ['رز 250 صدور 200، مغرفة رز', 'eg-white-rice 250 | chicken-breast-grilled 200 | eg-white-rice 90'],
  ['رز من غير ملح ٦ معالق، عصير برتقان فريش من غير سكر', 'eg-white-rice 150 | juice-orange 250'],
  // in a fast the dish without meat is meant, and nobody knows what its milk was made of
  [
    'بطاطس بالصلصة صيامي، كشري صيامي، جبنة صيامي',
    'eg-potato-tray-plain 260 | eg-koshary 400 | cheese-white-full-fat 45 ~',
  ],
])('says where it can only guess who had how much: %s', (meal, found) => {
  const { items } = parseMealTextLocal(meal, databaseFoods(), { country: 'EG' });
  const read = items.map(
    ({ food, grams, confidence }) => `${food.id} ${grams}${confidence === 'low' ? ' ~' : ''}`,
  );
  expect(read.join(' | ')).toBe(found);
});

it.each([
  ['koshary akalt talat terba3o', 'eg-koshary 300'],
  ['koshary beni w ben gozy, laban marteen', 'eg-koshary 200 | milk-full-cream 490'],
  ['ضعف كمية الرز، double pasta', 'eg-white-rice 400 | eg-pasta-red 500'],
  ['لم آكل شوربة عدس', ''],
])('reads an amount alike in whatever letters: %s', (meal, found) => {
  expect(readIn('EG', meal)).toBe(found);
});

it.each([
  // who ate what, and what there was to eat
  ['EG', 'انا كلت برجر وهو بيتزا\nهي كفتة وانا سمك', 'beef-burger 170 | tilapia-grilled 140'],
  ['EG', 'كلت انا وماما كشري وبابا غنوج', 'eg-koshary 400 | eg-baba-ghanoug 105'],
  [
    'EG',
    'كلت تمر وجوز هند، كلت عسل وجوز ولوز',
    'dates 27 | coconut-desiccated 5 | honey 20 | walnuts 28 | almonds 28',
  ],
  ['GB', 'pizza for the kids and soup for me', 'eg-vegetable-soup 300'],
  [
    'EG',
    'كلت تونة ومراتي فراخ ورز\nالعيال اتعشوا بيتزا وأنا زبادي',
    'tuna-canned-oil 110 | yogurt-full-cream 125',
  ],
  ['GB', 'my wife had steak, chips and salad, I had soup', 'eg-vegetable-soup 300'],
  ['GB', 'my husband ate most of the curry, I had about a cup', 'chicken-curry 235'],
  ['EG', 'عزمت صاحبي على كبدة وأنا كلت سجق', 'sausage-beef 105'],
  ['SA', 'أكل زوجي البرجر وأنا أكلت السلطة فقط', 'eg-salad-baladi 120'],
  ['EG', 'ماما وبابا كلوا الفراخ وأنا كشري', 'eg-koshary 400'],
  ['EG', 'العيال خدوا البانيه وسابولي الرز والسلطة', 'eg-white-rice 200 | eg-salad-baladi 120'],
  [
    'EG',
    'بنتي كلت بيض وشربت لبن وأنا كلت فول\nزبون ادالي حتة بيتزا',
    'eg-ful-oil-lemon 200 | pizza-margherita 105',
  ],
  ['EG', 'الغدا كان سمك كلت سمكتين ورز', 'tilapia-grilled 280 | eg-white-rice 200'],
  // what somebody did meanwhile, or against their will
  ['EG', 'كيس شيبسي وانا مستني زبون، تفاحة وانا بغسل المواعين', 'crisps 45 | apple 165'],
  ['EG', 'حتة بسبوسة غصب عني، اختي عملت كيكة وغصبت عليا اخد حتتين', 'eg-basbousa 80 | eg-orange-cake 140'],
  ['EG', 'كنت هعمل بيض لقيته خلص فعملت جبنة مقلية حتتين', 'cheese-white-full-fat 60'],
  // a bird's part, and half of one with its bread or rice
  ['EG', 'دكر بط مع العيلة خدت منه الورك', 'duck-roast-skin 110'],
  ['PS', 'مسخن نص دجاجة\nمجبوس ربع دجاجة', 'ps-musakhan 500 | gulf-machboos-chicken 400'],
  // a plate of its own is no part of the dish before it
  ['EG', 'كرشة وممبار وطبق رز', 'tripe-boiled 150 | eg-mombar 172 | eg-white-rice 200'],
  ['EG', 'سمك فيليه مقلي ٣ قطع وصيادية', 'eg-fish-fillet-fried 240 | eg-sayadeya-rice 200'],
  [
    'EG',
    'اتناشر تمرة، twelve almonds، ربع كيلو وخمسين جرام لحمة',
    'dates 108 | almonds 14 | beef-boiled 250',
  ],
  // which food an amount is of
  [
    'EG',
    'زبادي بالشوفان معلقتين، ربع فرخة وبعدين ربع كمان',
    'yogurt-full-cream 125 | oats 18 | eg-chicken-grilled 300',
  ],
  [
    'GB',
    'one plate momos steamed chicken 8 pcs, cheese quesadilla 2 triangles',
    'steamed-dumplings-chicken 200 | chicken-quesadilla 100',
  ],
  ['EG', 'كورن فليكس كوباية ونص لبن كوباية', 'corn-flakes 45 | milk-full-cream 245'],
  ['EG', '١- شوفان ٤٠ جم ٢- لبن ٢٠٠ مل ٣- موزة', 'oats 40 | milk-full-cream 206 | banana 118'],
  ['GB', 'cheese and crackers (6)', 'cheese-cheddar 40 | crackers-salted 30'],
  ['GB', '2 eggs 2 bacon beans', 'egg-hard-boiled 100 | baked-beans 127 | ? bacon'],
  ['GB', 'half a tin of baked beans on toast', 'baked-beans 200 | bread-toast-white 56'],
  ['EG', 'رغيف عيش حتة جبنة كوباية شاي', 'bread-baladi 90 | cheese-white-full-fat 30 | tea-plain 200'],
  ['GB', 'toast x2 butter and marmalade', 'bread-toast-white 56 | butter-unsalted 10 | jam 20'],
  ['EG', 'بيضة الا صفارها، ربع فرخة صدر', 'egg-white-boiled 33 | chicken-breast-grilled 150'],
  ['EG', 'كبدة وقوانص ربع كيلو', 'chicken-liver-fried 125 | chicken-gizzards 125'],
  ['GB', 'a third of a 500ml tub of ice cream', 'ice-cream-vanilla 167'],
  ['GB', '100g of rice maybe 150 of chicken', 'eg-white-rice 100 | chicken-breast-grilled 150'],
  ['EG', 'fatta blahma, makarona blsalsa', 'eg-fatta-meat 400 | eg-pasta-red 250'],
  // who made it is no food, and what comes of several is weighed by the piece
  ['EG', 'زبادي يوناني دانون، جبنة رومي دومتي، عنبة', 'yogurt-greek 150 | cheese-roumy 40 | grapes 5'],
  [
    'EG',
    'سندوتشين فول وواحد طعمية وواحد بطاطس',
    'eg-sandwich-ful 300 | eg-sandwich-taameya 160 | eg-sandwich-potato 150',
  ],
  ['EG', 'وجبة كنتاكي ٣ قطع بطاطس وكول سلو', 'fried-chicken-pieces 255 | eg-fries 130 | eg-coleslaw 100'],
  ['EG', 'صيادية وسمك بوري', 'eg-sayadeya-rice 200 | mullet-grilled 170'],
  ['EG', 'كوباية شاي من القهوة، عضتين من البرجر', 'tea-plain 200 | beef-burger 40'],
  [
    'EG',
    'ممنوع من الشوكولاتة بس كلت حتتين، مكلتش من الكشري غير ربعه',
    'chocolate-milk-bar 10 | eg-koshary 100',
  ],
  ['EG', 'بيتزا كنا تلاتة عليها، كشري ناقص ربع', 'pizza-margherita 160 | eg-koshary 300'],
  ['GB', '50% of a burrito, lasagne between the two of us', 'beef-burrito 150 | lasagna-beef 150'],
  ['GB', 'black coffee til 2, cheerios', 'coffee-americano 240 | oat-rings 30'],
  [
    'GB',
    '4 slices of toast with nutella, one omelette',
    'bread-toast-white 112 | chocolate-spread 40 | egg-omelette 110',
  ],
  ['GB', 'half a kebab, filter coffee', 'lev-shawarma-beef-sandwich 120 | coffee-americano 240'],
  // the loaf and the bread that a sandwich is made of are no others
  [
    'EG',
    'شاورما لحمة رغيف كبير، PB&J on whole wheat',
    'eg-sandwich-shawarma-beef 290 | peanut-butter 32 | jam 20 | bread-toast-brown 64',
  ],
  // two of what has no letter for it, once where two words say so, and no two of what both are
  [
    'EG',
    '٥ بياض بيض وصفارين، حمامين محشيين، بان كيكين، سمكتين بوريين، موز ولبن مضروبين',
    'egg-white-boiled 165 | egg-yolk-boiled 34 | eg-pigeon-stuffed-rice 440 | pancakes-plain 100 | mullet-grilled 340 | banana 118 | milk-full-cream 245',
  ],
  ['EG', 'سمكتين بلطي مشويين بالردة، شاي مرتين', 'tilapia-grilled 280 | tea-plain 400'],
  // what is grilled lies in no sauce
  ['EG', 'كوسة مشوية وفراخ جريل ١٢٠ جرام', 'zucchini-boiled 120 | chicken-breast-grilled 120'],
  ['SA', 'ساندويتش بيض وجبن بخبز صامولي', 'eg-sandwich-egg 145 | cheese-white-full-fat 30'],
  // what is cooked in a dish, put into a roll or onto a pancake is less than a plate or a spoon of it
  [
    'EG',
    'مكرونة وايت صوص بالمشروم والفراخ، رز بالبسلة والجزر',
    'white-sauce-mushroom-pasta 350 | chicken-breast-grilled 75 | eg-white-rice 200 | peas-boiled 80 | carrot 70',
  ],
  [
    'EG',
    'سجق اسكندراني في رغيف فينو، بان كيك ٣ قطع بالنوتيلا',
    'eg-sogo2 80 | bread-fino 50 | pancakes-plain 150 | chocolate-spread 30',
  ],
  // leeks are balls of what follows them, and a share of fat tells which mince it is
  [
    'EG',
    '٢ كرات لبنة، ٥ كرات طاقة، ربع كيلو لحمة مفرومة ٥٪ دهن، لحم مفروم ٢٠٪ ١٠٠ جرام',
    'labneh 60 | beef-mince-lean-cooked 250 | beef-mince-cooked 100 | ? ٥ كرات طاقة',
  ],
  [
    'GB',
    'tomato soup (half the can), chicken soup (one bowl), soup (carrot and coriander)',
    'cream-of-tomato-soup 200 | chicken-noodle-soup 250 | eg-vegetable-soup 300',
  ],
  // a dish called after its fish, and what comes with a meal
  [
    'KW',
    'مجبوس سمك زبيدي صحن، شاورما لحمة لارج وكومبو',
    'gulf-machboos-fish 420 | eg-sandwich-shawarma-beef 290 | fries-restaurant 115 | cola 330',
  ],
  [
    'EG',
    'كفتة بالبطاطس، فسيخة صغيرة، رغيف من غير لبابة',
    'eg-kofta-potato-tray 330 | feseekh 168 | bread-baladi 63',
  ],
  [
    'GB',
    'small cod and chips, salmon and chips',
    'fish-and-chips 294 | salmon-grilled 135 | fries-restaurant 160',
  ],
  [
    'GB',
    'sausage on a roll, 2 eggs and 4 whites scrambled',
    'sausage-beef-thick 83 | bun-burger 52 | egg-hard-boiled 100 | egg-white-boiled 132',
  ],
  [
    'EG',
    'بط محشي مرتة حتة صدر، بقايا محشي من امبارح حوالي ٨، صينية سمك بالبصل والطماطم نصيبي سمكة',
    'duck-roast-skin 100 | onion-boiled 100 | eg-mahshi-vine 144 | tilapia-grilled 140',
  ],
  // as lists have it, and one more of them
  ['EG', 'بيضة ٢، طعمياية ٣ سمبوسكات', 'egg-hard-boiled 100 | eg-taameya 25 | eg-sambousek 90'],
  ['EG', 'موزة وواحدة تانية بالليل\nكيكة وحتة تانية', 'banana 236 | eg-orange-cake 140'],
  ['GB', 'a pizza and another slice', 'pizza-margherita 480 | ? another slice'],
  ['US', 'fish and chips, burger and chips', 'fish-and-chips 420 | beef-burger 170 | crisps 28'],
  // a stew that is called just "stew" is a dish of its own beside the rice
  [
    'SA',
    'رز وايدام وسلطة، رز وإدام باميا',
    'eg-white-rice 200 | eg-torly 300 | eg-salad-baladi 120 | eg-white-rice 200 | eg-bamia-meat 260',
  ],
  ['IQ', 'تمن ومرق، ٢ لفة فلافل', 'eg-white-rice 200 | gulf-saloona-chicken 300 | lev-falafel-sandwich 520'],
  // what one word means where it is said
  ['DZ', 'شوربة، حميس', 'dz-chorba-frik 300 | tn-mechouia-salad 150'],
  ['MA', 'طاجين دجاج', 'ma-tajine-chicken-lemon-olives 300'],
  [
    'EG',
    'عصير مانجو باللبن، جلاش بالسكر، رجلة',
    'eg-mango-milk 250 | eg-goulash-sweet 70 | eg-purslane-stew 250',
  ],
  // dishes with the name of another one in theirs
  ['GB', 'chicken korma and pilau rice', 'chicken-korma 270 | eg-rice-yellow-basmati 200'],
  [
    'US',
    '2 breakfast burritos, eggplant parmesan, popeyes biscuit',
    'breakfast-burrito 440 | eggplant-parmesan 260 | scone 70',
  ],
  ['PK', 'halwa puri, 2 anda parathas', 'lev-mamounieh 180 | puri 72 | paratha 160 | egg-hard-boiled 100'],
  ['PH', 'half a siopao, 2 turon', 'siopao 65 | turon 180'],
  // what stands behind a weight is measured by itself
  [
    'GB',
    'greek yoghurt 200g drizzle of honey, chicken 150g side of coleslaw, pasta 200g handful of cheese',
    'yogurt-greek 200 | honey 10 | chicken-breast-grilled 150 | eg-coleslaw 100 | eg-pasta-red 200 | cheese-white-full-fat 40',
  ],
  ['EG', 'حتتين لحمة قد الكف، ٣ قطع سمك بحجم كف اليد', 'beef-boiled 200 | tilapia-grilled 300'],
  ['GB', '2 palm-sized pieces of chicken', 'chicken-breast-grilled 200'],
  [
    'EG',
    'زبادي بمعلقة شيا، لقمة عيش بعسل',
    'yogurt-full-cream 125 | chia-seeds 12 | bread-baladi 23 | honey 20',
  ],
  // a pot has one meat, and it is the one that was told; who says how much of it had no other
  [
    'SA',
    'كبسة ولحم، مندي ودجاج، كبسة وسمك، كبسة وفراخ مشوية',
    'sa-kabsa-lamb 400 | ye-mandi-chicken 400 | gulf-machboos-fish 420 | eg-rice-yellow-basmati 300 | chicken-roast-skin 150',
  ],
  [
    'EG',
    'فتة ولحمة ضاني، فتة وفراخ، فتة وربع فرخة، فتة من غير لحمة',
    'eg-fatta-meat 400 | eg-fatta-chicken 400 | eg-fatta-plain 300 | eg-chicken-grilled 150 | eg-fatta-plain 300',
  ],
  // the parts that were eaten of a plate stand for it, and one of them is on it
  ['EG', 'صينية بطاطس بالفراخ، وركين وبطاطستين', 'chicken-leg-skinless 220 | potato-boiled 270'],
  ['EG', 'صينية سمك بالبطاطس، سمكة وبطاطساية', 'tilapia-grilled 140 | potato-boiled 135'],
  ['EG', 'فراخ ورز، ربع فرخة وكوباية رز', 'eg-chicken-grilled 150 | eg-white-rice 165'],
  [
    'EG',
    'coffee and toast\n2 coffees and 2 toasts',
    'coffee-americano 240 | bread-toast-white 28 | coffee-americano 480 | bread-toast-white 56',
  ],
  ['EG', 'صينية بطاطس بالفراخ، ورك', 'eg-potato-tray-chicken 350'],
  // what is in a sandwich anyway, and two things in one
  ['LB', 'سندويشة لبنة مع خيار وزيتون', 'lev-labneh-sandwich 180'],
  [
    'EG',
    'ful and falafel sandwich, kofta and kebab sandwich',
    'eg-sandwich-ful 150 | eg-taameya 75 | eg-sandwich-kofta 185 | eg-kebab-grilled 60',
  ],
  // fingers of a vegetable are stuffed, and wedges are told by their number
  [
    'EG',
    'صباعين محشي كرنب وصباعين بتنجان، ٣ صوابع كوسة، بطاطس ودجز ٧ حتت، بطاطس ودجز ٢٠٠ جرام',
    'eg-mahshi-cabbage 60 | eg-mahshi-eggplant 170 | eg-mahshi-zucchini 255 | roast-potatoes 175 | roast-potatoes 200',
  ],
  // what is in a bowl anyway, and what was cooked in water
  [
    'EG',
    'اساي بول بالجرانولا والموز، بليلة بالمية والسكر',
    'acai-bowl 400 | wheat-boiled 180 | sugar-white 10',
  ],
  ['US', '2 breakfast tacos, 10 wheat thins', 'breakfast-burrito 230 | crackers-salted 20'],
  // nobody makes a juice of a banana, and who had "an apple" ate it
  [
    'GB',
    'a banana and orange juice, chocolate and orange juice, an apple and vanilla yogurt, apple and mango juice',
    'banana 118 | juice-orange 250 | chocolate-milk-bar 45 | juice-orange 250 | apple 165 | yogurt-fruit 125 | juice-mango 250',
  ],
  // what is drunk or eaten beside, and isn't in it
  [
    'SA',
    'كرك ولبن، لقيمات وتمر، شوربة خضار مع بطاطس محمرة',
    'gulf-karak-tea 180 | rayeb 245 | gulf-luqaimat 90 | dates 27 | eg-vegetable-soup 300 | fries-restaurant 115',
  ],
  // what an amount at the end is of
  [
    'EG',
    'لوبيا بالزيت ٥ معالق، فول بالزيت معلقة، فتوتشيني بالفراخ والمشروم نص الطبق',
    'eg-cowpeas 125 | eg-ful-oil-lemon 200 | oil-sunflower 14 | chicken-pasta-light 220 | mushroom-raw 18',
  ],
  ['YE', 'لحم مندي خروف نص كيلو ورز', 'ye-mandi-lamb 500'],
  [
    'AU',
    '6 inch turkey sub, meat pie and tomato sauce, mango smoothie with 1 scoop protein',
    'turkey-cheese-sandwich 230 | beef-pie 220 | ketchup 17 | berry-smoothie 350 | whey-protein 30',
  ],
  // a plate on toast weighs so much with it, and half a bowl is half of all that is in it
  [
    'US',
    'beans on toast 200g, half a bowl of cereal with milk, chicken and vegetable soup (half a bowl)',
    'baked-beans 164 | bread-toast-white 36 | corn-flakes 23 | milk-full-cream 75 | chicken-vegetable-soup 150',
  ],
  // more of what is on a plate of koshary is no soup and no dip beside it
  [
    'EG',
    'كشري كبير عليه عدس زيادة وحمص، كشري وشوربة عدس',
    'eg-koshary 550 | eg-koshary 400 | eg-lentil-soup 300',
  ],
  // what lies on a crepe or a hot dog tells which one it is, and how much there is of it
  [
    'EG',
    'كريب عليه نوتيلا، كريب بالموز والنوتيلا، hot dog with chili and cheese',
    'crepe-nutella 150 | crepe-chocolate 200 | hot-dog-beef 102 | chili-con-carne 60 | cheese-white-full-fat 30',
  ],
  // a pancake is no cake that tastes of honey, and sweet pastry has no meat in it
  [
    'EG',
    'بان كيك بالعسل والموز، جلاش بالقشطة، بسكوت بالشوكولاتة، موز بالسكر',
    'pancakes-plain 150 | honey 20 | banana 118 | eg-goulash-sweet 70 | biscuit-cream-chocolate 33 | banana 118 | sugar-white 10',
  ],
  [
    'GB',
    'vegetable soup with chicken, a bowl of soup with lentils',
    'chicken-vegetable-soup 300 | eg-lentil-soup 300',
  ],
  // a part of a chicken is one of the bird, wherever it is told
  ['EG', 'فرخة ورز بس الفرخة كلت ربعها', 'eg-chicken-grilled 150 | eg-white-rice 200'],
  ['EG', 'بطة ورز كلت ربع البطة', 'duck-roast-skin 180 | eg-white-rice 200'],
  ['EG', 'فراخ ورز كلت نص الفراخ', 'chicken-breast-grilled 75 | eg-white-rice 200'],
  [
    'GB',
    'roast chicken and potatoes, I ate a quarter of the chicken',
    'chicken-roast-skin 150 | potato-boiled 175',
  ],
  ['EG', '٥ بيضات منهم ٢ كاملين والباقي بياض', 'egg-hard-boiled 100 | egg-white-boiled 99'],
  // how it is made or what it is of tells which one it is, and is no second food
  [
    'EG',
    'بيضتين بالبصل، ورك فراخ بانيه، موزة محمرة، صدور فراخ كرسبي، جبنة ضاني، جمبري سنجاري',
    'egg-fried-oil 110 | onion-raw 25 | fried-chicken-pieces 85 | beef-shank 150 | eg-chicken-fried-crispy 160 | cheese-white-full-fat 45 | shrimp-grilled 150',
  ],
  // a second thing in a sandwich is less than a plate of it, and two that are mixed are one dish
  [
    'EG',
    'سندوتش جبنة رومي ولانشون، معلقتين عسل وطحينة، طبق كبد وقوانص',
    'eg-sandwich-roumy 95 | luncheon-beef 30 | eg-honey-tahini 30 | eg-chicken-liver 160',
  ],
  // half a loaf holds no whole tin, and a number behind the oven is no bakery's name
  [
    'EG',
    'نص رغيف بالتونة، فينو ببطاطس، كفتة في الفرن ٤، شوفان باللبن وشيا',
    'bread-baladi 45 | tuna-canned-oil 72 | eg-sandwich-potato 150 | eg-kofta-grilled 180 | oats-milk-cooked 250 | chia-seeds 12',
  ],
  ['TN', 'سلاطة مشوية وعظمة، مقارون', 'tn-mechouia-salad 150 | egg-hard-boiled 50 | eg-pasta-red 250'],
  ['SA', 'كبسة تيس، عصير جح', 'sa-kabsa-lamb 400 | juice-watermelon 250'],
  ['SD', 'رز بالدمعة، خبيز، خدرة', 'eg-white-rice 200 | beef-stew 300 | biscuit-tea 32 | eg-molokhia 250'],
  [
    'MA',
    'كاوكاو، ٣ بروشيت دجاج، سردين شرمولة',
    'peanuts-roasted-salted 30 | eg-shish-tawook 270 | sardines-grilled 150',
  ],
  ['MA', 'دلاح وكاوكاو', 'watermelon 286 | peanuts-roasted-salted 30'],
  // pieces of what comes by the piece are whole, where those of bread are torn off
  ['AE', '3 pcs naan, 2 pieces of bread', 'butter-naan 360 | bread-baladi 80'],
  ['AE', 'calamari rings, 6 calamari rings', 'eg-calamari-fried 150 | eg-calamari-fried 72'],
  ['AE', 'pani puri, 4 lumpia shanghai, 2 puto', 'bhel-puri 120 | spring-rolls-chicken 80 | bibingka 60'],
  ['AE', '2 parle g', 'biscuit-tea 11'],
  // a plate of rice comes with a quarter of the bird, and one that is stuffed is none
  ['AE', 'half chicken mandi, quarter chicken kabsa', 'ye-mandi-chicken 600 | sa-kabsa-chicken 400'],
  ['AE', 'half chicken 300 g, half a chicken kiev', 'chicken-roast-skin 300 | chicken-kiev 85'],
  // what stands beside a drink, a dessert or a soup isn't in it
  ['AE', 'milk, yogurt', 'milk-full-cream 245 | yogurt-full-cream 125'],
  [
    'AE',
    'orange juice and grapes, cola and tea with milk',
    'juice-orange 250 | grapes 150 | cola 330 | tea-milk-plain 200',
  ],
  ['AE', 'kheer and rice', 'eg-rice-pudding 180 | eg-white-rice 200'],
  ['AE', 'a banana and canned soup', 'banana 118 | eg-vegetable-soup 300'],
  // sausages on a plate have no bun
  ['AE', 'hotdog, rice and egg', 'frankfurter-beef 48 | eg-white-rice 200 | egg-hard-boiled 50'],
  [
    'AE',
    'turkey sandwich and chips, bean burrito',
    'turkey-cheese-sandwich 155 | crisps 45 | bean-burrito 300',
  ],
  // whichever cheese a country means
  [
    'AE',
    'fatayer with cheese, chicken burger with cheese',
    'lev-fatayer-cheese 130 | crispy-chicken-burger 180',
  ],
  // a plate of several things from the grill is one plate
  [
    'EG',
    'mixed grill plate: kofta, kebab, tawook\nطبق مشكل فيه كفتة وكباب وشيش طاووق\nربع كيلو كفتة بالعيش',
    'lev-mixed-grill 300 | lev-mixed-grill 300 | eg-kofta-grilled 250 | bread-baladi 90',
  ],
  // only a name with "and" is one food, and "ورقي" has no watermelon in it
  [
    'EG',
    'cookies and banana، سلطة وبطيخ، mac and cheese، a cup and a half',
    'cookies-chocolate-chip 40 | banana 118 | eg-salad-baladi 120 | watermelon 286 | mac-and-cheese 306',
  ],
  // a count behind a comma is of what comes by the piece
  [
    'EG',
    'tuna salad with crackers, about 10\nburger with cheese, 2',
    'eg-tuna-salad 180 | crackers-salted 50 | cheeseburger 370',
  ],
  ['SA', 'حبة ونص شاورما دجاج', 'lev-shawarma-chicken-sandwich 360'],
  // cheese in a sandwich that is called after something else
  ['EG', 'chicken sandwich with cheese', 'chicken-mayo-sandwich 180 | cheese-white-full-fat 30'],
  ['EG', 'نص كيلو كفتة ليا ولمراتي', 'eg-kofta-grilled 250'],
  // what somebody drank says nothing of the sandwiches that a number of livers stands for
  [
    'EG',
    '٢ كبدة وبيبسي\nوجبة كفتة وبيبسي',
    'eg-sandwich-kebda 290 | cola 330 | eg-kofta-grilled 150 | eg-white-rice 200 | eg-salad-baladi 120 | cola 330',
  ],
  ['EG', 'كيلو كفتة لينا ٤ افراد', 'eg-kofta-grilled 250'],
  ['EG', 'grilled chicken and chicken soup', 'chicken-breast-grilled 150 | eg-chicken-soup 240'],
  // where it was eaten, and when, takes no food away
  [
    'EG',
    'we ordered pizza and i had a cola\non my way home a banana\ntea after smoked salmon',
    'pizza-margherita 258 | cola 330 | banana 118 | tea-plain 200 | salmon-smoked 50',
  ],
  // which juice or soup it was may stand behind its amount
  [
    'EG',
    'شوربة 250 مل عدس\nعصير 200 مل قصب\njuice 200 ml mango',
    'eg-lentil-soup 250 | juice-sugarcane 200 | juice-mango 200',
  ],
  // an English name beside a word of Arabic
  ['EG', 'chicken liver with 2 fino', 'eg-chicken-liver 160 | bread-fino 100'],
  // a count stands behind its food where the next one is one, or is never counted
  [
    'EG',
    'طعمية ٤ موزة\nكباب ٢ كفتة ٣ رز\nبيض ٢ عيش',
    'eg-taameya 100 | banana 118 | eg-kebab-grilled 180 | eg-kofta-grilled 135 | eg-white-rice 200 | egg-hard-boiled 100 | bread-baladi 90',
  ],
  [
    'EG',
    'طبق رز مليان، ٢ توست بجبنة ولانشون',
    'eg-white-rice 300 | bread-toast-white 56 | cheese-white-full-fat 45 | luncheon-beef 30',
  ],
  [
    'SA',
    'فطيرتين جبن، تيراميسو، بيرة بدون كحول، بيرة',
    'lev-fatayer-cheese 180 | tiramisu 130 | malt-drink 330 | ? بيرة',
  ],
  ['GB', 'turkey ham, ham', 'turkey-smoked-slices 60 | ? ham'],
  // what an English kitchen, a kebab shop and a burger chain mean by it
  [
    'GB',
    'beef stew with 2 dumplings\ncheese and onion pasty\nkebab from the takeaway\ncheeseburger from mcdonalds\nturkey and cheese panini',
    'beef-stew 300 | stew-dumplings 110 | cheese-onion-pasty 130 | lev-shawarma-beef-sandwich 240 | cheeseburger 120 | turkey-cheese-sandwich 230',
  ],
  ['EG', 'شيش طاووق وجبة', 'eg-shish-tawook 180 | eg-white-rice 200 | eg-salad-baladi 120'],
  ['EG', 'فراخ محشية ربعها', 'eg-chicken-grilled 150 | eg-white-rice 100'],
  [
    'EG',
    'حواوشي بالجبنة، شيش طاووق وتومة',
    'eg-hawawshi 240 | cheese-white-full-fat 30 | eg-shish-tawook 180 | eg-toumeya 25',
  ],
  ['GB', 'egg and turkey sausage muffin', 'english-muffin 57 | egg-fried-oil 55 | chicken-frankfurter 45'],
  // a part of a bird tells nothing of the plate beside it
  [
    'SA',
    'سليق دجاج ربع حبة\nنص حبة مظبي\nكسكس بالدجاج ربع دجاجة\nجريش بالدجاج ربع دجاجة',
    'sa-saleeg-chicken 400 | ye-madhbi-chicken-rice 600 | ma-couscous-chicken 430 | sa-jareesh 320 | eg-chicken-grilled 150',
  ],
  ['EG', 'صينية بطاطس بالفراخ، أكلت وركين', 'eg-potato-tray-plain 280 | chicken-leg-skinless 220'],
  // the oil that a dish is made with, and the bread of a sandwich
  [
    'EG',
    'جبنة قريش بالطماطم والخيار وزيت زيتون، سلطة يوناني بالفيتا والزيتون، سلطة خضرا وزيت زيتون',
    'eg-areesh-tomato-oil 200 | cucumber 50 | greek-salad 220 | eg-salad-baladi 120 | oil-olive 10',
  ],
  [
    'US',
    'pastrami on rye\nhalf a turkey on rye\ncheese on rye crispbread\nblt on white',
    'pastrami-beef 60 | bread-rye 64 | bread-rye 32 | turkey-breast-roast 40 | cheese-cheddar 40 | toast-crisp 10 | bread-toast-white 28 | ? blt',
  ],
  // the meat that is baked in with the cheese, and what a stuffed bird holds
  [
    'EG',
    'سمبوسك جبنة ولحمة ٣، كريب جبنة وفراخ وبيبسي، فطيرة جبنة وفرخة\nسمان محشي',
    'eg-sambousek 90 | eg-crepe-chicken 330 | cola 330 | eg-feteer-cheese 240 | eg-chicken-grilled 150 | quail-cooked 150 | eg-white-rice 100',
  ],
  [
    'SA',
    'مطبق بيض ولحم حبة، ربع كبسة دجاج\nبيتزا كبيرة بيننا اثنين',
    'sa-mutabbaq-meat 280 | sa-kabsa-chicken 400 | pizza-margherita 475',
  ],
  ['EG', 'كفتة ضاني ٢٠٠ جم مشوية', 'eg-kofta-grilled 200'],
  // what one may be allergic to is never left out
  [
    'EG',
    'كريب جبنة وجمبري\nسمبوسك جبنة وتونة\nبيتزا جبنة وتونة\nكوسة بانيه',
    'eg-crepe-cheese 280 | shrimp-grilled 150 | eg-sambousek 90 | tuna-canned-oil 110 | pizza-tuna 285 | eg-zucchini-fried 150 | rusks 20',
  ],
  [
    'GB',
    'peanut butter and banana cookies\nrice with korma sauce\nfish in white sauce',
    'peanut-butter 32 | cookies-chocolate-chip 40 | eg-white-rice 200 | curry-sauce 100 | cream-eshta 30 | almonds 10 | tilapia-grilled 140 | eg-bechamel-sauce 60',
  ],
  // chickpeas beside seeds, and shawarma on rice
  [
    'EG',
    'كيس لب وحمص، شاورما فراخ على رز، عجة بالخضرة في الفرن',
    'pumpkin-seeds-roasted 25 | chickpeas-roasted 30 | eg-fatta-shawarma 450 | eg-eggah 160',
  ],
  // a spice, a squeeze and a sauce are no stew, no glass and no dish
  [
    'GB',
    'prawns with garlic and chilli\nsalmon with lemon juice\nnoodles with teriyaki sauce\nfries with tomato ketchup\nrice with chilli',
    'shrimp-grilled 150 | garlic 3 | salmon-grilled 135 | lime 8 | noodles-egg-cooked 200 | soy-sauce 16 | fries-restaurant 115 | ketchup 17 | eg-white-rice 200 | chili-con-carne 250',
  ],
  [
    'EG',
    'سمك بالصلصة\nلحمة بالمرقة\nفراخ بدبس رمان\nفول وتوم',
    'tilapia-grilled 140 | tomato-sauce 40 | beef-boiled 150 | broth-beef 240 | chicken-breast-grilled 150 | pomegranate-molasses 20 | eg-ful-oil-lemon 200 | garlic 3',
  ],
  // what a shop weighs together, two sandwiches of two kinds, a piece of a loaf, and what is breaded
  [
    'EG',
    'كفتة وطرب نص كيلو\nسندوتشين من الفول والطعمية\nحتة حواوشي\nقرنبيط بانيه',
    'eg-kofta-grilled 250 | eg-tarb 250 | eg-sandwich-ful 150 | eg-sandwich-taameya 160 | eg-hawawshi 120 | eg-cauliflower-fried 150',
  ],
  // what is in it is told first, and what all of it weighs last
  [
    'GB',
    'a spoon of honey in greek yoghurt\nporridge with honey 300g\nbaked beans, 200 g',
    'yogurt-greek 150 | honey 20 | oats-milk-cooked 278 | honey 22 | baked-beans 200',
  ],
  ['EG', 'حمص بالطحينة ٣ معالق', 'lev-hummus-tahini 60'],
  // all of a dinner, and what a smoothie is told to be made of
  [
    'GB',
    'roast beef dinner with two yorkshires and gravy\nsmoothie with banana, spinach, protein powder and almond milk\nveg curry with chapati x2',
    'surf-turf-roast 420 | yorkshire-pudding 62 | banana 118 | spinach-boiled 120 | whey-protein 30 | milk-almond 250 | vegetable-curry 240 | bread-roti 100',
  ],
  // the kind told behind the number, a cup of what is stirred into water, and a dish with its meat told last
  [
    'EG',
    'بيتزا ٣ قطع فراخ\nكفتة ٤ صوابع فراخ\nكوباية لبن بودرة\nمقلوبة بالباذنجان واللحمة',
    'pizza-chicken 330 | eg-chicken-kofta 200 | milk-full-cream 245 | ps-maqluba-lamb 400',
  ],
  [
    'GB',
    'sushi 8 pieces salmon\nsubway footlong turkey',
    'sushi-salmon-roll 240 | turkey-cheese-sandwich 460',
  ],
  // one cup of both
  ['EG', 'كوكتيل باللبن، سموزي موز باللبن', 'juice-cocktail 125 | milk-full-cream 125 | berry-smoothie 350'],
])('tells apart what belongs together in %s: %s', (country, meal, found) => {
  expect(readIn(country, meal)).toBe(found);
});

function readIn(country: string, meal: string): string {
  const { items, unmatched } = parseMealTextLocal(meal, databaseFoods(), { country });
  const read = [
    ...items.map(({ food, grams }) => `${food.id} ${grams}`),
    ...unmatched.map((phrase) => `? ${phrase}`),
  ];
  return read.join(' | ');
}

it.each([
  ['Skimmed milk', 'coffee with skimmed milk', 50],
  ['Juhayna skimmed milk', 'coffee with juhayna skimmed milk', 50],
])("puts as much of the user's own %s into a cup", (en, text, grams) => {
  const milk = databaseFoods().find(({ id }) => id === 'milk-skimmed');
  if (!milk) throw new Error('No milk');
  const { meta: _, ...copy } = milk;
  const own = { ...copy, id: 'custom-1', names: { ...copy.names, en }, reviewStatus: 'user_owned' } as const;
  const { items } = parseMealTextLocal(text, [...databaseFoods(), own], { country: 'EG' });
  expect(items.at(-1)).toMatchObject({ food: own, grams });
});

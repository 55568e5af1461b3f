/** Foods as people name them, for meals that are made up: a food's id, its Arabic and English names, its course, what it comes in. */

/** With the grams of one measure of it. */
export const DISHES = `
eg-white-rice | رز, رز ابيض, ارز | rice | side | plate 200, spoon 25
eg-vermicelli-rice | رز بشعرية, رز بالشعرية | rice with vermicelli | side | plate 200, spoon 25
eg-koshary | كشري | koshary | main | plate 400
eg-ful-oil-lemon | فول, فول مدمس | ful medames | breakfast | plate 200, spoon 20
eg-molokhia | ملوخية, ملوخيه | molokhia | stew | plate 250, ladle 110
eg-bamia-meat | بامية باللحمة, باميه باللحمه |  | stew | plate 260
eg-bechamel-pasta | مكرونة بشاميل, مكرونه بشاميل | bechamel pasta | main | piece 300
eg-pasta-red | مكرونة بالصلصة, مكرونة | pasta with tomato sauce, pasta | main | plate 250, spoon 25
eg-lentil-soup | شوربة عدس, شوربه عدس | lentil soup | soup | plate 300, ladle 110
eg-salad-baladi | سلطة, سلطة خضرا, سلطه بلدي | salad, green salad | salad | plate 120
lev-tabbouleh | تبولة, تبوله | tabbouleh, tabouli | salad | plate 150, spoon 18
lev-fattoush | فتوش, سلطة فتوش | fattoush | salad | plate 200
chicken-breast-grilled | صدور فراخ, صدور فراخ مشوية | grilled chicken breast, chicken breast | main
eg-kofta-grilled | كفتة, كفتة مشوية, كفته | kofta, grilled kofta | main | finger 45
eg-kebab-grilled | كباب | grilled kebab | main
beef-boiled | لحمة مسلوقة, لحمه مسلوقه | boiled beef | main | piece 75
beef-sirloin | ستيك | steak, sirloin steak | main
eg-liver-alexandria | كبدة اسكندراني, كبده اسكندراني | alexandrian liver | main | plate 150
eg-fries | بطاطس محمرة, بطاطس محمره |  | side | plate 130
potato-boiled | بطاطس مسلوقة | boiled potatoes | side
eg-potato-mash | بطاطس مهروسة, بطاطس بيوريه | mashed potatoes, mash | side
yogurt-full-cream | زبادي, زبادى | yogurt, plain yogurt, yoghurt | dairy | tub 125, spoon 20
yogurt-greek | زبادي يوناني | greek yogurt | dairy
milk-full-cream | لبن, حليب | milk, whole milk | drink | cup 245
milk-skimmed | لبن خالي الدسم | skimmed milk | drink | cup 245
tea-plain | شاي, شاي من غير سكر | tea | drink | cup 200
coffee-turkish-medium | قهوة مظبوطة, قهوة مظبوط |  | drink | smallcup 70
coffee-turkish-plain | قهوة سادة, قهوه ساده | turkish coffee without sugar | drink | smallcup 70
coffee-cappuccino | كابتشينو | cappuccino | drink | cup 240
coffee-latte | لاتيه | latte | drink
coffee-americano | قهوة امريكاني, امريكانو | black coffee, americano | drink | cup 240
cola | بيبسي, كوكاكولا, كولا | coke, cola, pepsi | drink | can 330, cup 250
cola-diet | بيبسي دايت, كولا زيرو | diet coke, coke zero, pepsi max | drink | can 330
juice-orange | عصير برتقان, عصير برتقال | orange juice | drink | cup 250
juice-mango | عصير مانجا, عصير مانجو | mango juice | drink | cup 250
juice-sugarcane | عصير قصب | sugarcane juice | drink | cup 300
karkade-sugar | كركديه |  | drink | cup 250
water | مية, ميه, ماء | water | drink | cup 250
lev-hummus-tahini | حمص بالطحينة, حمص | hummus | dip | spoon 20
eg-tahini-dip | سلطة طحينة | tahini dip | dip | spoon 15
eg-baba-ghanoug | بابا غنوج | baba ghanoush | dip | spoon 20
eg-mesakaa-meat | مسقعة, مسقعه | moussaka | stew
eg-peas-meat | بسلة باللحمة, بسله باللحمه |  | stew | plate 260
eg-spinach-meat | سبانخ باللحمة |  | stew | plate 280
eg-green-beans-meat | فاصوليا خضرا باللحمة |  | stew | plate 260
eg-rice-pudding | رز بلبن, رز باللبن | rice pudding | sweet
eg-basbousa | بسبوسة, بسبوسه | basbousa | sweet | piece 80
eg-konafa-nuts | كنافة, كنافه بالمكسرات | konafa | sweet | piece 100
eg-om-ali | ام علي, أم علي | om ali | sweet
cheesecake | تشيز كيك | cheesecake | sweet
corn-flakes | كورن فليكس | cornflakes, corn flakes | breakfast | cup 30
sa-kabsa-chicken | كبسة دجاج, كبسه دجاج, كبسة فراخ | chicken kabsa | main | plate 400
lev-mansaf | منسف | mansaf | main
ps-maqluba-chicken | مقلوبة دجاج, مقلوبة | maqluba | main | plate 400
chicken-biryani | برياني دجاج, برياني فراخ | chicken biryani | main | plate 400
eg-fatta-meat | فتة لحمة, فته لحمه | fatta with meat | main | plate 400
pizza-margherita | بيتزا, بيتزا مارجريتا | pizza, margherita pizza | main | slice 105
spaghetti-bolognese | اسباجتي بولونيز | spaghetti bolognese, spag bol | main | plate 350
lasagna-beef | لازانيا | lasagne, lasagna, beef lasagna | main
fish-and-chips | فيش اند تشيبس | fish and chips | main
mac-and-cheese | ماك اند تشيز | mac and cheese, macaroni cheese | main
tilapia-grilled | بلطي مشوي, سمك بلطي مشوي | grilled tilapia | main
salmon-grilled | سلمون مشوي, سالمون مشوي | grilled salmon, salmon | main
shrimp-grilled | جمبري مشوي | grilled prawns, grilled shrimp | main
tuna-canned-oil | تونة, تونه | tuna, canned tuna | main | tin 110
pickles-mixed | طرشي, مخلل | pickles | side
cheese-white-full-fat | جبنة بيضا, جبنه بيضا | white cheese | cheese | spoon 20
cheese-qarish | جبنة قريش, جبنه قريش | qarish cheese | cheese | spoon 20
cheese-roumy | جبنة رومي, جبنه رومي | roumy cheese | cheese | slice 20
cheese-cheddar | جبنة شيدر | cheddar, cheddar cheese | cheese | slice 25
halawa-plain | حلاوة, حلاوة طحينية | halawa, halva | spread | spoon 20
honey | عسل, عسل ابيض | honey | spread | spoon 20
jam | مربى, مربي | jam | spread | spoon 20
peanut-butter | زبدة فول سوداني | peanut butter | spread | spoon 16
oats | شوفان | oats | breakfast | spoon 9
baked-beans |  | baked beans | breakfast
watermelon | بطيخ | watermelon | fruit | wedge 286
grapes | عنب | grapes | fruit
strawberries | فراولة, فراوله | strawberries | fruit
almonds | لوز | almonds | nuts | handful 28
peanuts-roasted-salted | سوداني, فول سوداني | peanuts | nuts | handful 30
crisps | شيبسي | crisps | snack
popcorn-oil | فشار | popcorn | snack
quinoa-cooked | كينوا | quinoa | side
rice-brown-cooked | رز بني, رز اسمر | brown rice | side
bulgur-cooked | برغل | bulgur | side
broccoli-boiled | بروكلي | broccoli | veg
peas-boiled | بسلة مسلوقة | boiled peas, peas | veg
eg-sauteed-vegetables | خضار سوتيه |  | veg
chicken-curry | كاري فراخ | chicken curry | main
chicken-tikka-masala | تكا ماسالا | chicken tikka masala | main
chicken-breast-grilled | فراخ | chicken | main
bread-baladi | عيش, عيش بلدي |  | bread
bread-toast-white | توست | toast | bread | slice 28
egg-hard-boiled | بيض مسلوق, بيض | eggs, boiled eggs | eggs
egg-omelette | اومليت | omelette | eggs
eg-vegetable-soup | شوربة خضار | vegetable soup, soup | soup | plate 300
eg-chicken-soup | شوربة فراخ, شوربة |  | soup | plate 300
juice-orange | عصير | juice | drink
coffee-americano |  | coffee | drink | cup 240
beef-burger | برجر لحمة | burger, beef burger | main
eg-taameya | طعمية, طعميه | falafel | breakfast
eg-shakshuka | شكشوكة | shakshuka | eggs
labneh | لبنة | labneh | cheese | spoon 20
eg-mixed-grill | كباب وكفتة |  | main
duck-roast-skin | بط | roast duck | main
eg-pigeon-stuffed-rice | حمام محشي |  | main
eg-mombar | ممبار |  | main
eg-kawareh | كوارع |  | main
eg-besara | بصارة | besara | main | plate 250
eg-torly | تورلي |  | stew
eg-feteer-meshaltet | فطير مشلتت |  | pastry
eg-mahshi-cabbage | محشي كرنب | stuffed cabbage | stuffed
eg-mahshi-mixed | محشي |  | stuffed
eg-mahshi-zucchini | محشي كوسة | stuffed zucchini | stuffed
eg-fish-tray | صينية سمك |  | main
eg-sayadeya-rice | رز صيادية |  | side
hot-chocolate | هوت شوكليت | hot chocolate | drink
ice-cream-vanilla | ايس كريم فانيليا | vanilla ice cream | sweet
chocolate-milk-bar | شوكولاتة | chocolate | sweet
brownies | براونيز | brownie | sweet
popcorn-oil | فشار | popcorn | snack
gulf-arabic-coffee | قهوة عربية | arabic coffee | drink
gulf-karak-tea | شاي كرك | karak tea | drink
eg-shish-tawook | شيش طاووق | shish tawook | main
lev-kibbeh-fried | كبة مقلية |  | main
ye-mandi-lamb | مندي لحم | lamb mandi | main
caesar-salad | سلطة سيزر | caesar salad | salad
guacamole |  | guacamole | dip
whey-protein | واي بروتين | whey protein | x2
cheesecake |  | cheesecake | sweet
rice-cakes | رايس كيك | rice cakes | snack
granola | جرانولا | granola | breakfast
chili-con-carne |  | chilli con carne, chilli | main
shepherds-pie |  | shepherd's pie, cottage pie | main
egg-fried-rice |  | egg fried rice | side
roast-potatoes |  | roast potatoes | side
english-breakfast |  | full english | breakfast
beef-gravy |  | gravy | sauce
eg-coleslaw | كول سلو | coleslaw | side
`;

/** One, two and several of them in Arabic, one and several in English, and the grams of one. */
export const COUNTED = `
egg-hard-boiled | بيضة;بيضتين;بيضات | egg;eggs | eggs | 50
egg-hard-boiled | بيضة مسلوقة;بيضتين مسلوقين;بيضات مسلوقين | boiled egg;boiled eggs | eggs | 50
egg-fried-oil | بيضة مقلية;بيضتين مقليين;بيضات مقليين | fried egg;fried eggs | eggs | 55
apple | تفاحة;تفاحتين;تفاحات | apple;apples | fruit | 165
banana | موزة;موزتين;موزات | banana;bananas | fruit | 118
orange | برتقانة;برتقانتين;برتقانات | orange;oranges | fruit | 131
peach | خوخة;خوختين;خوخات | peach;peaches | fruit | 130
guava | جوافاية;جوافتين;جوافات | guava;guavas | fruit | 90
mandarin | يوسفية;يوسفيتين;يوسفيات | mandarin;mandarins | fruit | 88
mango | مانجاية;مانجتين;مانجات | mango;mangoes | fruit | 200
pear | كمثراية;كمثرتين;كمثرايات | pear;pears | fruit | 170
kiwi | كيوي;٢ كيوي;كيوي | kiwi;kiwis | fruit | 70
dates | تمرة;تمرتين;تمرات | date;dates | dates | 10
dates | بلحة;بلحتين;بلحات |  | dates | 10
cucumber | خيارة;خيارتين;خيارات | cucumber;cucumbers | veg | 100
tomato | طماطماية;طماطمتين;طماطمايات | tomato;tomatoes | veg | 123
carrot | جزرة;جزرتين;جزرات | carrot;carrots | veg | 70
bread-baladi | رغيف بلدي;رغيفين بلدي;ارغفة بلدي | loaf of baladi bread;loaves of baladi bread | bread | 90
bread-baladi | رغيف عيش;رغيفين عيش;ارغفة عيش |  | bread | 90
bread-shami | رغيف شامي;رغيفين شامي;ارغفة شامي | pita;pitas | bread | 75
bread-fino | فينو;٢ فينو;فينو |  | bread | 50
bread-toast-white | توستاية;توستين;توست | slice of toast;slices of toast | bread | 28
bread-toast-brown | توست اسمر;٢ توست اسمر;توست اسمر | slice of brown toast;slices of brown toast | bread | 32
eg-taameya | قرص طعمية;قرصين طعمية;اقراص طعمية | falafel;falafels | breakfast | 25
eg-taameya | طعمياية;طعميتين;طعميات | piece of falafel;pieces of falafel | breakfast | 25
eg-sandwich-ful | سندوتش فول;سندوتشين فول;سندوتشات فول | ful sandwich;ful sandwiches | sandwich | 150
eg-sandwich-taameya | سندوتش طعمية;سندوتشين طعمية;سندوتشات طعمية | falafel sandwich;falafel sandwiches | sandwich | 160
eg-sandwich-kebda | سندوتش كبدة;سندوتشين كبدة;سندوتشات كبدة | liver sandwich;liver sandwiches | sandwich | 145
eg-sandwich-sogo2 | سندوتش سجق;سندوتشين سجق;سندوتشات سجق | sausage sandwich;sausage sandwiches | sandwich | 150
eg-sandwich-egg | سندوتش بيض;سندوتشين بيض;سندوتشات بيض | egg sandwich;egg sandwiches | sandwich | 145
eg-sandwich-tuna | سندوتش تونة;سندوتشين تونة;سندوتشات تونة |  | sandwich | 160
eg-sandwich-shawarma-chicken | سندوتش شاورما فراخ;سندوتشين شاورما فراخ;سندوتشات شاورما فراخ | chicken shawarma sandwich;chicken shawarma sandwiches | sandwich | 220
beef-burger | برجر لحمة;٢ برجر لحمة;برجر لحمة | burger;burgers | sandwich | 170
cheeseburger | تشيز برجر;٢ تشيز برجر;تشيز برجر | cheeseburger;cheeseburgers | sandwich | 185
eg-hawawshi | حواوشي;٢ حواوشي;حواوشي | hawawshi;hawawshis | sandwich | 240
croissant-butter | كرواسون;٢ كرواسون;كرواسون | croissant;croissants | pastry | 65
eg-mahshi-vine | ١ ورق عنب;٢ ورق عنب;ورق عنب |  | stuffed | 18
eg-mahshi-cabbage | صباع محشي كرنب;صباعين محشي كرنب;صوابع محشي كرنب | stuffed cabbage roll;stuffed cabbage rolls | stuffed | 30
eg-sambousek | ١ سمبوسك;سمبوسكتين;سمبوسكات |  | pastry | 30
chicken-nuggets | ١ ناجتس;٢ ناجتس;ناجتس | chicken nugget;chicken nuggets | main | 18
chicken-leg-skin | ورك فراخ;وركين فراخ;اوراك فراخ | chicken leg;chicken legs | main | 130
biscuit-tea | بسكوتة;بسكوتتين;بسكوتات | plain biscuit;plain biscuits | snack | 8
eg-kahk | كحكة;كحكتين;كحكات | kahk;kahks | sweet | 30
doughnut-glazed | دوناتس;٢ دوناتس;دوناتس | doughnut;doughnuts | sweet | 60
potato-boiled | بطاطساية مسلوقة;بطاطستين مسلوقين;بطاطسات مسلوقين | boiled potato;boiled potatoes | side | 135
sweet-potato-baked | بطاطاية مشوية;بطاطتين مشويين;بطاطايات مشوية | baked sweet potato;baked sweet potatoes | side | 200
corn-on-cob | كوز درة مسلوق;كوزين درة مسلوق;كيزان درة مسلوق | corn on the cob;corns on the cob | side | 125
cheese-triangles | مثلث جبنة;مثلثين جبنة;مثلثات جبنة | cheese triangle;cheese triangles | cheese | 15
almonds | لوزة;لوزتين;لوزات | almond;almonds | nuts | 1.2
walnuts | ١ عين جمل;٢ عين جمل;عين جمل | walnut;walnuts | nuts | 4
avocado | ١ افوكادو;٢ افوكادو;افوكادو | avocado;avocados | fruit | 150
olives-green | زيتونة;زيتونتين;زيتونات | olive;olives | veg | 4
lev-manakish-zaatar | منقوشة زعتر;منقوشتين زعتر;مناقيش زعتر | zaatar manakish;zaatar manakish | pastry | 130
bagel | بيجل;٢ بيجل;بيجل | bagel;bagels | bread | 99
fish-fingers |  | fish finger;fish fingers | main | 28
`;

/**
 * What each icon is made of: its colours, how often its like parts stand in it, and the angles at which parts or the
 * whole are turned.
 */
export const CATALOGUE = `
apple: red #7A4A2E green
banana: yellow #8A6A2E #6B4E22
bar: choc nut blue gold | 3 circle nut light | -28
beans: clay bean #F2B83A green | 7 ellipse bean light, 2 circle green base
berries: red #FFE08A green dgreen berry | 5 ellipse #FFE08A, 4 circle berry shade
bread: bread cream | 10 circle bread shade, 7 circle cream base
burger: bread choc yellow green cream | 5 ellipse cream base | -20 20
cake: pink cream dgreen red
carrot: green dgreen orange | 3 stroke orange shade
cereal: teal cream orange yellow pink metal | 3 circle orange base, 4 circle yellow base, 2 circle pink base, 9 circle cream shade
cheese: cheese | 6 ellipse cheese shade
chicken: plate roast bone green | 2 circle bone base | -15 15
chips: red yellow | 2 rect red shade | -15
chocolate: choc red gold | 4 rect choc shade, 4 rect choc base, 4 stroke choc light | -12
coffee: teal choc outline | 2 stroke outline
cookie: bread choc | 7 circle choc shade, 2 circle bread shade
cucumber: dgreen #D4F0B4 #9CCB78 | 3 circle dgreen light, 3 ellipse #9CCB78 | -38 54 -54
curry: metal #E0832C #EC9B45 #C48A45 #F3D29C red green | 4 rect #C48A45, 4 rect #F3D29C, 2 ellipse green base | -10 15 -5 20 -30 30
dates: date #E0B062 | 2 stroke date light, 2 stroke date shade, 2 ellipse #E0B062 | 52
dessert: plate #E0962E #B86E18 #F5B24A #FFD98A #F0B04F cream |  | -10
dip: clay bread hummus #E6A92A #F7CF62 paprika green | 3 circle paprika base, 2 circle green shade
drumstick: bone roast | 2 circle bone base
dumpling: dough | 3 stroke dough shade
egg: #FFF8EB #DCCBAA #FFB31F #E58B0C #FFDB80
eggplant: purple dgreen green
falafel: falafel cream #7DB648 #B5DC7E | 5 ellipse cream base, 4 circle #B5DC7E, 3 circle falafel base | 30
fish: blue ink
fries: yellow red gold | 4 rect yellow shade, 3 rect yellow base | -10 12
grapes: choc green purple | 10 circle purple base
honey: honey choc cream
icecream: bread pink yellow blue | 4 stroke bread shade, 2 rect yellow base, 1 rect blue base, 1 rect white | 30 -30 10 60
juice: #BFE2FF orange red #E3F3FF | 3 stroke orange base
kebab: metal roast green tomato | 2 stroke roast light | 18
koshari: blue #EED3A4 #CFAE76 bean pasta #E6B76A tomato choc | 7 circle bean base, 5 rect pasta base, 2 circle #E6B76A, 3 stroke choc shade, 1 stroke choc base
leafy: green dgreen clay | 1 stroke green light, 1 stroke dgreen base, 1 stroke dgreen light
legumes: burlap orange | 6 circle orange light, 1 stroke burlap shade
mango: #FFB338 #E2861B #F0703A choc green #FFE3A6
meat: #FBE3CF #E8BFA1 meat bone | 3 stroke meat light
milk: blue metal cream
noodles: nut red #F2B45A pasta yellow green | 3 stroke pasta base, 1 stroke pasta shade | 20
nuts: nut #B9773A #8E5726 #DDA36A #F0D19A #CFAA66 #FBE8C4 | 2 stroke nut shade, 2 stroke nut light | -30 18
oil: #D9C239 #B09A1E dgreen cream olive green #F7EDA6 |  | -20 40
onion: #C25A8E #97406C #E595BF #B04F80 green #F2B9D6
orange: orange green dgreen | 7 circle orange shade
pasta: plate pasta tomato green | 3 stroke pasta shade
pastry: bread dgreen cream | 3 stroke bread shade, 5 ellipse cream base | 30
pepper: dgreen red green | 2 stroke red shade
pickle: #E3F2B5 turnip orange olive red teal | 2 rect orange base | 10 -12 -25 20
pizza: #FFD34F #E9A92A bread meat #FFE680 green | 3 circle meat base | 30
popcorn: #EAC772 #FFF3D1 honey red #FFF3E3 | 7 circle #EAC772, 7 circle #FFF3D1, 3 circle honey base, 2 path #FFF3E3
potato: peel | 4 ellipse peel shade
rice: blue cream green | 10 ellipse cream shade | -20
salad: nut green tomato dgreen #D6F0B4 orange | 2 ellipse green base, 1 ellipse green light | -20 25 -10 30
sandwich: bread green tomato yellow | 2 ellipse tomato base, 3 stroke bread light | -14
seeds: seed sunflower | 3 stroke seed light, 6 stroke sunflower light | -40 35
shake: metal #BFE2FF #C08A5E #9A6740 | 4 stroke white
shawarma: #F2C987 #D9A65A #FBE3B6 choc green tomato roast cream red | 2 ellipse green base | -30 -10 15
shrimp: #E0683A #FF8D5C #FFB892 ink | 4 stroke #E0683A
smoothie: #BFE2FF pink blue red green
soda: red metal
soup: teal #F5B940 #F8CA67 orange green outline | 3 rect orange base, 2 ellipse green base, 3 stroke outline | 15 -10 30 20 -30
spices: #BFE2FF paprika metal dgreen red | 3 circle metal shade
stew: clay teal gold | 2 stroke gold base
stuffed: yellow olive | 11 stroke olive light
sugar: #CDB892 #EDE2CD | 3 circle #CDB892, 3 path white
sushi: cream salmon #FFD3BD #4D7356 #36553E green
tea: metal #BFE2FF tea dgreen green #E3F3FF | 2 ellipse green base, 1 ellipse dgreen base, 1 ellipse green light | -35 30 -10 70
tomato: tomato green dgreen
water: water blue
watermelon: dgreen #E9F7CF red #4A2E26 | 5 ellipse #4A2E26 | -12
yogurt: metal blue cream pink |  | -20
corn: green yellow dgreen |  | 32
mushroom: seed nut | 1 ellipse nut light, 3 circle nut light | -35
avocado: dgreen #CFE27E #E2EFA0 choc #F4F9CF
olive: #7A5A3A olive #4F3F57 #2F2535 #8A7592 | 3 stroke #7A5A3A | -20 25 -10 -14 12
pumpkin: #7A5A2E green orange | 2 stroke orange shade, 3 ellipse orange base | -50
broccoli: green dgreen | 9 circle dgreen light, 5 circle dgreen base, 2 stroke green base
veggies: blue green orange yellow | 4 circle green base, 4 rect orange base, 5 rect yellow base
grain: gold nut burlap | 4 ellipse gold base, 3 ellipse gold shade, 10 ellipse burlap light | 25 20
flour: burlap cream | 8 ellipse burlap shade | 30
taco: green choc tomato yellow gold | 8 circle gold shade, 3 circle tomato base | -10
spring_roll: honey green orange | 6 stroke honey shade, 2 circle green base, 2 circle orange base | -30
pancake: plate bread roast honey #FFD95E #E8BC3A #FFF0A6 | 3 ellipse bread shade, 3 ellipse bread base
fritter: plate honey | 10 circle white, 5 circle honey base
donut: bread pink yellow blue green | 3 stroke yellow base, 2 stroke white, 2 stroke blue base, 2 stroke green base
grill: plate choc roast tomato green | 2 ellipse green base, 1 ellipse green shade, 2 stroke choc shade, 1 stroke roast shade | -18 -8 30 -20 50
hotpot: metal tomato cream green choc yellow outline | 2 circle yellow base, 2 rect cream base, 3 stroke outline | -15 20
milkshake: red #E8B98A #C99266 #F7DCBD #BFE2FF cream dgreen
bottle: yellow cream red tomato green
butter: blue #FFF0A6 #FFD95E #E8BC3A #FFF7D0
coconut: choc #EFE6D3 | 4 circle choc shade
peanut: peel | 16 circle peel shade | -28 22
fufu: plate clay dgreen dough
candy: pink | 3 stroke white, 1 stroke pink light | -22
dish: plate cream roast green dgreen tomato | 4 circle white, 4 ellipse cream shade | -30 -25 20 40
steak: fat seared #4E220E | 1 stroke #4E220E
chop: bone #D9DEE8 fat seared #4E220E dgreen | 4 ellipse dgreen base | -45 -70 10
sausage: sausage #4E220E | 2 stroke sausage light, 2 stroke sausage base
bacon: bacon fat | 2 stroke bacon base, 4 stroke fat base, 2 stroke bacon light | -16
cold_cuts: fat ham salami | 10 circle fat base, 4 circle ham shade, 2 circle ham base | -30
meatball: plate tomato meatball green | 3 circle meatball base, 5 ellipse green base
mince: meat plate | 6 stroke meat light, 6 stroke meat shade
liver: plate liver green | 2 ellipse liver light | -25
ribs: bone glaze #4E220E | 5 rect bone shade, 5 rect bone base, 3 circle #4E220E | -10
roast: plate extra-roast #E58A80 #F2B0A6 green dgreen |  | -20 20
chicken_breast: plate grilled #A36A2E green dgreen |  | -20 15
wings: green bone buffalo cream | 6 circle cream base, 2 stroke buffalo light, 2 ellipse buffalo base | -62 58 -38
nuggets: honey plate tomato | 9 circle honey light, 6 circle honey shade
schnitzel: plate honey yellow #FFF3B0 | 10 circle honey light, 6 circle honey shade
turkey: plate turkey bone cream green dgreen | 2 circle cream shade, 2 circle white | -20 20
omelette: plate tomato green yellow #F2B53A dgreen | 2 ellipse tomato base, 4 ellipse #F2B53A, 5 ellipse dgreen base
boiled_egg: shell white gold | 2 circle gold base, 2 circle gold light | 18 -32 40
shakshuka: iron tomato gold green | 2 circle gold base, 6 ellipse green base, 3 circle tomato shade | -15
salmon: yellow #FFF3B0 #8D96A8 salmon #FFE3D3
tin: metal blue #E8B49A #C98E72 #F6D2BE | 2 ellipse #C98E72, 2 ellipse #F6D2BE | -28
crab: crab ink | 2 circle white, 2 circle ink, 3 circle crab shade
squid: squid ink | 6 stroke squid base, 2 circle ink, 4 circle squid shade
shell: mussel scallop |  | 22
lettuce: lettuce #D3EE96 #E9F7C2 #A8E07A #EEF9D6
cabbage: cabbage #EAF7DF #6FA35A
herbs: green #B08A52 #D6B07A dgreen | 7 circle dgreen light | -6
cauliflower: green cauli dgreen | 5 circle cauli base, 16 circle cauli shade
okra: green dgreen | 6 stroke green shade | -30 28
zucchini: #7E8C3E zucchini #F5AE1E #FFC93C #E58E12 #EEF2C2 #C9D48E | 3 ellipse #F5AE1E, 2 ellipse #FFC93C | -35
beet: beet green dgreen
sweet_potato: sweetpot #F6A33E #FBC071 |  | -22
peas: green #CDEB8F dgreen | 5 circle green base | -24
green_beans: green dgreen | 3 stroke green base, 12 circle green shade, 3 rect dgreen shade | -14 -8 -16
garlic: garlic #D4C4DA #C8B48E |  | 30
ginger: ginger #F5D86E | 5 ellipse ginger base | 25
chili: green dgreen red
asparagus: berry green #6E8F3A #9C7FB0 | 5 path #6E8F3A
lemon: yellow #FFF6C8 #FFE36A |  | -25
blueberry: green berry | 6 path berry shade
cherry: #6E7A2E green cherry | 2 circle cherry base
peach: peach #EE5A47 choc green
pear: choc green pear | 6 circle pear shade
pineapple: dgreen green gold
kiwi: kiwi #8CC63F #A9D65E #F3F6D6 ink | 12 ellipse ink
pomegranate: pom | 3 circle pom light
fig: dgreen fig #F4E4C4 #D9405A #FFE08A | 7 circle #FFE08A
guava: guava choc #FFE3D6 #F58C9C #FFF2E0 | 7 circle #FFF2E0
melon: melonSkin #9FB35A #F4E9B8 melon cream | 4 ellipse cream shade | 10 15
plum: plum choc green | 2 stroke plum shade
raisins: red yellow orange #4E2436 #7E3E58 #B07490 | 9 ellipse #4E2436, 9 ellipse #7E3E58, 9 stroke #B07490
croissant: croissant
bagel: bagel cream | 11 ellipse cream base
muffin: teal bread berry | 7 circle berry shade, 7 circle berry base
waffle: bread honey #FFD95E #E8BC3A #FFF0A6 | 16 rect bread shade, 16 rect bread light | -10
pretzel: pretzel | 3 stroke pretzel base, 9 rect white
crackers: cracker | 18 circle cracker shade | -14 10
bread_slice: crust #F7E2B4 #E2C28A | 10 circle #E2C28A
pie: clay bread #B8243C #E0485E | 5 circle #E0485E, 16 circle bread light
cinnamon_roll: bread #9A5A2E | 2 stroke white
oats: orange #E9D2A6 #F2E0BC #D4B47E #B08A52 #D6B07A #E8D28E #FFF1C4 #D9BF7A berry | 5 ellipse #D4B47E, 2 circle #FFF1C4, 3 circle berry base
couscous: plate couscous orange hummus zucchini #EEF2C2 | 7 circle couscous light, 7 circle couscous shade, 2 rect orange base, 3 circle hummus base | 25 -20
tofu: plate #8A5236 green ink #EFE4C6 #D6C69E #FFFBEF | 3 path #FFFBEF, 4 stroke green base, 3 circle ink
kunafa: metal kunafa #5F9E3A #9ED46A | 7 circle #5F9E3A, 7 circle #9ED46A
basbousa: metal basbousa #E6D3B0 #FFF4DE | 6 rect basbousa base, 6 rect basbousa light, 6 ellipse #FFF4DE | 20
pudding: plate #C9782A custard #A85A16 #C8742A #B5651D | 3 path #B5651D
popsicle: #C9A46A #E2C08A red orange yellow #000000
whipped_cream: berry cream | 3 path cream base
jam: jam cream red green #E25555 | 10 rect #E25555
peanut_butter: pb red cream peel |  | -62
mayo: mayo blue yellow orange
salt: saltGlass #C9D1E2 metal #D5DBE8 | 8 circle #C9D1E2, 5 circle metal shade, 3 rect #D5DBE8 | 20 -15 40
sauce_boat: plate choc
hot_dog: bread sausage yellow |  | -20
wrap: #F2D59B #D6B26C #FBEBC6 #EDB86E green tomato yellow | 2 ellipse green base | -16 14
noodle_cup: metal #C9B79A pasta cup red |  | -25
molokhia: clay #3E7A32 #4F9440 #6DB255 #F3EBD3 | 4 circle #F3EBD3
energy_drink: can metal #C8F03C
sports_drink: #4A4E63 ink sport #2B3A78
drink_glass: #BFE2FF amber #F4FBFF green #D6F0A8 |  | 14 -10
plate: metal plate
pill: blue gold |  | -40
vitamin: orange gold |  | -15
scale: metal teal cream red
hand: skin | 6 rect skin base | -35
fist: skin | 7 path skin base
thumb: blue skin |  | -8
cupped_hand: nut skin | 6 ellipse nut light, 5 rect skin base | 20 -12 -8 -4 -25
`;

/*
 * Builds about a thousand sentences that tell of an allergy and has both readers, the pantry's and
 * the food plan's, find the allergen in each. The sentences come from crossing the frames with the
 * foods of the same language. A new phrasing or food word therefore needs only one more entry in
 * the lists, and is tried in all its combinations.
 */
import type { Allergen } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { interpretNutritionRequest } from './interpret-nutrition-request';
import { parsePantryTextLocal } from './parse-pantry-text';

/** Ways to say it, with the food bare (X) or with its article (THE). */
const ARABIC = `
عندي حساسية X|عندى حساسيه من THE|عندي حساسية لX|حساسيتي: X|الحساسية: X، عندي رز|أنا حساس لX|بتحسس من THE
أنا عندي حساسية شديدة من THE وعايز أكل سريع|ابني عنده حساسية من X|لدي حساسية تجاه THE|أعاني من حساسية THE
THE بيعملي حساسية|THE يحسسني|THE عندي حساسية منه|لو أكلت X بيجيلي حساسية|بيجيلي حساسية لما آكل X|عِنْدِي حَسَاسِيَّةٌ مِنَ THE
عندي حساسية من الطماطم وTHE|عندي حساسية من الموز، THE|عندي حساسية من THE والموز|عندي رز وفراخ وحساسية X
من غير X عشان عندي حساسية|عندي حساسية ومش باكل X|عندي حساسية من أي حاجة فيها X|عندي حساسية من كل أنواع THE`;
/**
 * Other foods such as bananas, kiwi and rice stand in some frames to test lists; they must add no
 * allergen to the result.
 */
const ENGLISH = `
I'm allergic to X|X allergy|allergies: X|my allergies are X|a severe X allergy|I have an allergy to X|I'm X allergic
X gives me an allergic reaction|allergic to bananas and X|allergic to X and bananas|allergies to kiwi, X|no X, I'm allergic
allergic to rice, corn and X|highly allergic to X|I am alergic to X|allergic to anything with X|I have rice. X allergy!`;

/**
 * The first entry is the exact expected answer, with several allergens joined by commas in the
 * order in which the readers return them. "Nuts" must give both `peanut` and `tree_nut`, but "tree
 * nuts" only the latter.
 */
const FOODS: readonly (readonly [
  Allergen | 'peanut,tree_nut' | 'fish,shellfish',
  arabic: string,
  english: string,
])[] = [
  ['milk', 'لبن|حليب|ألبان', 'milk|dairy'],
  ['egg', 'بيض', 'egg|eggs'],
  ['wheat', 'قمح', 'wheat'],
  ['soy', 'صويا|فول صويا', 'soy|soybeans'],
  ['peanut', 'فول سوداني|سوداني', 'peanut|peanuts'],
  ['tree_nut', 'لوز|جوز|عين جمل|كاجو|بندق|فستق', 'tree nuts|almonds|cashews'],
  ['peanut,tree_nut', 'مكسرات', 'nuts'],
  ['sesame', 'سمسم|طحينة', 'sesame|tahini'],
  ['fish', 'سمك|أسماك', 'fish'],
  ['shellfish', 'جمبري|ربيان|قريدس|كابوريا', 'shellfish|shrimp|prawns|crab'],
  ['fish,shellfish', 'سي فود|مأكولات بحرية', 'seafood'],
];

const framesOf = (text: string) => text.trim().split(/[|\n]/);
/**
 * Puts the article on each word but three: "فول سوداني" becomes "الفول السوداني", "عين جمل"
 * becomes "عين الجمل", and "سي فود" stays as it is.
 */
const withArticle = (food: string) =>
  food
    .split(' ')
    .map((word) => (/^(?:عين|سي|فود)$/.test(word) ? word : `ال${word}`))
    .join(' ');

const SENTENCES = FOODS.flatMap(([allergen, arabic, english]) => [
  ...arabic
    .split('|')
    .flatMap((food) =>
      framesOf(ARABIC).map(
        (frame) => [allergen, frame.replace('THE', withArticle(food)).replace('X', food)] as const,
      ),
    ),
  ...english
    .split('|')
    .flatMap((food) => framesOf(ENGLISH).map((frame) => [allergen, frame.replace('X', food)] as const)),
]);

/**
 * Starts with no allergies, so those in the result come from the sentence.
 */
const PREFS = {
  budget: { tier: 3, currency: 'EGP' },
  kitchen: 'full' as const,
  allergies: [],
  intolerances: [],
  snacks: 1,
};

/**
 * Without a result this gives an empty list, which matches no expected answer and so counts as
 * misread.
 */
function requestAllergies(text: string): readonly Allergen[] {
  const result = interpretNutritionRequest(text, PREFS, { proteinGPerKg: 2, rateKgPerWeek: 0.5 });
  return (result?.changes ?? []).flatMap((change) =>
    change.field === 'preferences' ? (change.value.allergies ?? []) : [],
  );
}

it.each([
  ['the pantry', (text: string) => parsePantryTextLocal(text).intent.allergies],
  ['the food plan', requestAllergies],
])('loses no allergy, however it is said to %s', (_, read) => {
  // Compares the whole list, so an allergen too many or named twice fails just like a missing one.
  const misread = SENTENCES.filter(([allergen, text]) => read(text).join() !== allergen);
  expect(misread).toEqual([]);
  // Guards against lists that split wrongly and leave little to test. Now 26 Arabic foods in 25
  // frames and 21 English ones in 17 make 1007 sentences.
  expect(SENTENCES.length).toBeGreaterThan(800);
});

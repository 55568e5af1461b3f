/** Foods that the tables hold and the app doesn't offer, with what is wrong with them. */
export const excludedDatabaseFoods: Readonly<Record<string, string>> = Object.freeze({
  'in-boondi-ladoo':
    'Recipe yield conflict: 107.28 g macros per 100 g; final yield/retained oil needs verification.',
});

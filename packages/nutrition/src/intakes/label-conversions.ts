/** The unit of the records counts folic acid 1.7 times, since the body takes more of it up than of food folate. */
export const DFE_PER_FOLIC_ACID = 1.7;

/** From the amounts on a label to the units of the records. */
export const labelConversions = Object.freeze({
  vitaminD_IU_to_ug: (iu: number): number => iu / 40,
  vitaminA_retinolIU_to_ugRAE: (iu: number): number => iu * 0.3,
  /** Of a supplement. */
  vitaminA_betaCaroteneIU_to_ugRAE: (iu: number): number => iu * 0.3,
  /** Of food. */
  vitaminA_dietaryBetaCaroteneIU_to_ugRAE: (iu: number): number => iu * 0.05,
  folicAcid_ug_to_ugDFE: (ug: number): number => ug * DFE_PER_FOLIC_ACID,
  vitaminE_naturalIU_to_mg: (iu: number): number => iu * 0.67,
  vitaminE_syntheticIU_to_mg: (iu: number): number => iu * 0.45,
});

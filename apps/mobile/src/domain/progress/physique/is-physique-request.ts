const REQUESTS: readonly RegExp[] = [
  /\bphysique\b/i,
  /progress (?:photo|pic)/i,
  /check[- ]?in photo/i,
  /(?:rate|check|assess|review|analy[sz]e) my (?:body|muscles|shape)/i,
  /(?:photo|picture|pic) of my (?:body|physique)/i,
  /weak (?:points|muscles) from (?:a |my )?(?:photo|picture|pic)/i,
  /صور[ةه]? (?:المتابع[هة]|التقدم|جسمي)/,
  /شكل جسمي/,
  /(?:قيم|قيّم|شوف|حلل|حلّل|راجع) (?:جسمي|عضلاتي)/,
  /فيزيك/,
];

/** Whether a message to the coach asks what photos of the body show. */
export const isPhysiqueRequest = (message: string): boolean =>
  REQUESTS.some((request) => request.test(message));

/** The numbers that were called. */
export const called: string[] = [];

export const dial = async (phoneNumber: string) => called.push(phoneNumber);

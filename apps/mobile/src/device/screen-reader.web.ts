/** No page is told whether it is read aloud. */
export const isScreenReaderOn = async (): Promise<boolean> => false;

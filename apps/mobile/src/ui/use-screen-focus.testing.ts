/** Tests of single views have no navigation around them. */
export const useScreenFocus = (): boolean => true;

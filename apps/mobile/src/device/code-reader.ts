/** The phone reads codes by itself. */
export const prepareCodeReader = async (): Promise<void> => {};

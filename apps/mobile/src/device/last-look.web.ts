const KEY = 'velmo-last-look';

export const readLastLook = (): string => localStorage.getItem(KEY) ?? '';

export const writeLastLook = (look: string): void => localStorage.setItem(KEY, look);

import { File, Paths } from 'expo-file-system';

// A short text that is there at once, while the database still opens.

export const readLastLook = (): string => (file().exists ? file().textSync() : '');

export const writeLastLook = (look: string): void => file().write(look);

const file = () => new File(Paths.document, 'last-look.json');

import { deleteDatabaseAsync, openDatabaseAsync } from 'expo-sqlite';
import { emptyingWith, openingOnce } from './sqlite';

/** Opens an SQLite file of the app by its name, and makes it first if need be. */
export const openDatabase = openingOnce((name) => openDatabaseAsync(name));
export const emptyDatabase = emptyingWith(openDatabase, deleteDatabaseAsync);

import { openDatabase } from '../../device/database';

/** The goal that was saved last, if any. */
export async function loadGoal(): Promise<string | undefined> {
  const database = await openGoals();
  const [last] = await database.rows<{ text: string }>('SELECT text FROM goals ORDER BY id DESC LIMIT 1');
  return last?.text;
}

export async function saveGoal(text: string): Promise<void> {
  const database = await openGoals();
  await database.run('INSERT INTO goals (text) VALUES (?)', [text]);
}

async function openGoals() {
  const database = await openDatabase('velmo-goals.db');
  await database.script('CREATE TABLE IF NOT EXISTS goals (id INTEGER PRIMARY KEY, text TEXT NOT NULL)');
  return database;
}

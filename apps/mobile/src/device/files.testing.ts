import { existsSync, mkdirSync, readdirSync, renameSync, rmSync, statSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { phoneFolder } from './phone-folder.testing';

export const documentsFolder = join(phoneFolder, 'documents');

/** Stands for `files.ts` in tests: real files, which last until the test removes them. */
export function removeDocuments(): void {
  rmSync(documentsFolder, { recursive: true, force: true });
}

export async function fileSize(path: string): Promise<number | null> {
  return existsSync(at(path)) ? statSync(at(path)).size : null;
}

export function readTextFile(path: string): Promise<string> {
  return readFile(at(path), 'utf8');
}

export async function createFolder(path: string): Promise<void> {
  mkdirSync(at(path), { recursive: true });
}

export async function fileNames(folder: string): Promise<string[]> {
  const entries = readdirSync(at(folder), { withFileTypes: true });
  return entries.filter((entry) => entry.isFile()).map((entry) => entry.name);
}

export async function deleteFile(path: string): Promise<void> {
  rmSync(at(path), { force: true });
}

export async function deleteFolder(path: string): Promise<void> {
  rmSync(at(path), { recursive: true, force: true });
}

export async function moveFile(from: string, to: string): Promise<void> {
  renameSync(at(from), at(to));
}

export async function downloadFile(url: string, path: string): Promise<void> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${url} answered ${response.status}`);
  await writeFile(at(path), Buffer.from(await response.arrayBuffer()));
}

/** Takes a `data:` address. */
export { downloadFile as copyIn };

export const fileUri = (path: string): string => `file://${at(path)}`;

export async function openAddress(path: string): Promise<string> {
  if (!existsSync(at(path))) throw new Error(`No file at ${path}`);
  return fileUri(path);
}

export const closeAddress = (_address: string): void => {};

function at(path: string): string {
  return join(documentsFolder, path);
}

import { type Href, router } from 'expo-router';
import type { AppLink, AppPath, TabPath } from '../domain/basics/navigation/paths';

const TABS: ReadonlySet<string> = new Set<TabPath>(['/', '/training', '/food', '/progress', '/profile']);

type Params = Readonly<Record<string, string | number>>;

/** What a screen has to be told: the parts of its path that stand in brackets, and whatever else it takes. */
type ParamsFor<Path extends AppPath> = Path extends `${string}[${infer Name}]`
  ? [params: Params & Readonly<Record<Name, string>>]
  : [params?: Params];

/** Opens a screen of the app. */
export function openPath<Path extends AppPath>(path: Path, ...[params]: ParamsFor<Path>): void {
  open(path, (params ? { pathname: path, params } : path) as Href);
}

/** Screens that stand once: who goes back to one of them leaves what lies above it. The tabs are below all others. */
function open(path: string, href: Href): void {
  if (openOnce.has(path) || (TABS.has(path) && router.canDismiss())) router.dismissTo(href);
  else router.push(href);
}

const openOnce = new Set<string>();

/** The screen is open from now on, and ways to it lead back to it. Returns what ends that. */
export function standOnce(path: AppPath): () => void {
  openOnce.add(path);
  return () => openOnce.delete(path);
}

/** Likewise, but the screen in front is gone then: the way back passes over it. */
export function openInPlace<Path extends AppPath>(path: Path, ...[params]: ParamsFor<Path>): void {
  router.replace((params ? { pathname: path, params } : path) as Href);
}

/** Whether the app was opened at the screen in front: the tabs lie below it, and nobody has come from them. */
let isEntry = (): boolean => false;

export function setEntry(answer: () => boolean): void {
  isEntry = answer;
}

/** Leaves a screen. One that was opened by itself leads to the screen that it belongs to. */
export function goBack(fallback: TabPath): void {
  if (!router.canGoBack()) router.replace(fallback as Href);
  else if (isEntry()) router.dismissTo(fallback as Href);
  else router.back();
}

/** What leads to a link inside the app. */
export const linkTo = (href: AppLink) => (): void => open(href.replace(/\?.*/, ''), href as Href);

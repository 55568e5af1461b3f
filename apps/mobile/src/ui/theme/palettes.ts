const light = {
  /** The screen's background. */
  bg: '#F7F3EA',
  /** Cards, and what lies over the screen. */
  surface: '#FFFFFF',
  /** Controls, fields and raised cards. */
  surface2: '#EEEAE1',
  ink: '#171C1A',
  /** Secondary text. */
  muted: '#59625D',
  primary: '#B6371C',
  /** The darker lip under what is `primary`. */
  primaryDeep: '#8E2814',
  onPrimary: '#FFFFFF',
  line: '#D8D8CE',
  /** What is selected. */
  soft: '#FCE5DD',
  error: '#B52635',
  food: '#F1E7D5',
  accent: '#D9EF78',
  onAccent: '#273314',
  success: '#27614E',
  /** A hero card's gradient runs from `heroA` to `heroB`. */
  heroA: '#353F35',
  heroB: '#202A24',
  onHero: '#F7F3EA',
  tabBar: '#FFFFFF',
  /** Behind pictures of exercises. */
  mediaTile: '#FFFFFF',
  /** "transparent" means that no ring is drawn. */
  mediaRing: '#D8D8CE',
  foodBadge: '#FFFFFF',
  foodBadgeRing: '#D8D8CE',
  /** Behind the mascot's face. */
  avatarDisc: '#E7F1AB',
};

/** One colour for each role. */
export type ThemePalette = Readonly<typeof light>;

const dark: ThemePalette = {
  ...light,
  bg: '#111713',
  surface: '#1C241E',
  surface2: '#28322A',
  ink: '#F7F3EA',
  muted: '#B5BEB4',
  primary: '#FF896B',
  primaryDeep: '#F2542D',
  onPrimary: '#27180F',
  line: '#3C493E',
  soft: '#3B2921',
  error: '#FF9FA8',
  food: '#352E22',
  success: '#91D6AE',
  tabBar: '#171F19',
  mediaRing: 'transparent',
  foodBadge: '#28322A',
  foodBadgeRing: 'transparent',
};

export const velmoThemes: { readonly light: ThemePalette; readonly dark: ThemePalette } = Object.freeze({
  light: Object.freeze(light),
  dark: Object.freeze(dark),
});

/** The name under which screens know them. */
export const themes = velmoThemes;

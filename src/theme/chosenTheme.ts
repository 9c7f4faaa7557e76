import type { ThemeEntry } from './engine/buildTheme';
import black from './schemes/black';

/** The build's theme. Where EXPO_PUBLIC_THEME names another, the bundler puts that theme's file in this one's place. */
const chosenTheme: ThemeEntry = black;

export default chosenTheme;

import { PixelRatio } from 'react-native';

/** Phones enlarge texts by themselves, as far as these may follow the system's text size. */
export const growText = <Style>(style: Style) => style;

export const readTextScale = () => PixelRatio.getFontScale();

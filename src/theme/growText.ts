import { PixelRatio } from 'react-native';

/** Phones enlarge by themselves what may follow the system's text size. */
export const growText = <Style>(style: Style) => style;

export const readTextScale = () => PixelRatio.getFontScale();

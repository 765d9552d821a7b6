// In a browser gestures need no root, so the first screen doesn't wait for their code.
export { View as GestureRoot } from 'react-native';

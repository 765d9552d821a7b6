import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

import { findStackAndRoute } from './findStackAndRoute';
import { useLocaleGlobal, type Translate } from './useLocaleGlobal';

/**
 * The texts of the screen that hosts the control. A host may hand its own `t` down instead.
 * Sheets are drawn above the screen: they read its texts when the sheet passes on `NavigationRouteContext`.
 */
export function useLocale(options?: { t?: Translate }) {
  const route = useContext(NavigationRouteContext);
  const { t } = useLocaleGlobal({ screen: findStackAndRoute(route ? screenOf(route) : '') });
  return { t: options?.t ?? t };
}

/** A stack that is opened on one of its screens shows the texts of that screen; a shell of tabs has its own. */
function screenOf({ name, params }: { name: string; params?: object }) {
  const screen = name.endsWith('_STACK') && params && 'screen' in params ? params.screen : undefined;
  return typeof screen === 'string' && screen ? screen : name;
}

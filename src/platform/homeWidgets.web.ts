import { browserDevice } from './browserDevice';

export function reloadHomeWidgets() {
  browserDevice.widgetReloads += 1;
}

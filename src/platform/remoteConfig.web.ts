import { browserDevice } from './browserDevice';

export async function fetchAndActivateConfig(_timeoutMs: number): Promise<boolean> {
  return Object.keys(browserDevice.config).length > 0;
}

export async function getConfigText(key: string): Promise<string> {
  return browserDevice.config[key] ?? '';
}

import { browserDevice } from './browserDevice';

type Params = Record<string, string | number>;

export async function logEvent(name: string, params: Params): Promise<void> {
  browserDevice.events.push({ name, params });
}

export async function logScreenView(params: Params): Promise<void> {
  browserDevice.screens.push(params);
}

export async function setAnalyticsUserId(id: string | null): Promise<void> {
  browserDevice.userId = id;
}

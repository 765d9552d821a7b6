import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

export async function requestTrackingConsent(): Promise<void> {
  await requestTrackingPermissionsAsync();
}

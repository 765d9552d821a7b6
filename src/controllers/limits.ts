/** Shaped like a refusal of the service, so that an alert shows its sentence. */
const limitError = () =>
  new Error(JSON.stringify({ message: "You've reached the limit for the number of objects you can create" }));

/** Fails when the quota leaves no room for one more. No quota, or 0, sets no limit. */
export function checkLimit(count: number, quota: number | undefined) {
  if (quota && count >= quota) throw limitError();
}

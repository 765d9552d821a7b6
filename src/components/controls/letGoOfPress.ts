/** A phone's gestures take the touch away from the button below by themselves. */
export function letGoOfPress() {}

export function releaseButton() {}
